#include "protocol/request/door_face.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

json::Document sent(const CReqOpenDoorFace& request) { return json::Document::read(request.Serialize()); }

// One block of the person that was recognised.
void expectMatch(const CReqOpenDoorFace& request, std::string_view block, const std::string& text) {
    const json::Document document = sent(request);
    EXPECT_EQ(json::write(document["params"]["MatchInfo"][block]), normal(text));
}

TEST(DoorFace, NeedsAStatusAndAUser) {
    CReqOpenDoorFace request;
    request.status = -1;
    EXPECT_EQ(request.Serialize(), "");
    request.status = 0;
    request.userType = -1;
    EXPECT_EQ(request.Serialize(), "");
}

TEST(DoorFace, SendsWhatIsKnownOfAPerson) {
    CReqOpenDoorFace request;
    request.status = 1;
    request.userID = "7";
    request.userName = "Ann";
    request.openDoorType = 2;
    request.expiryTime = {2026, 5, 6, 7, 8, 9};
    request.snapImage = "jpg";
    expectParams(request, "accessControl.openDoorFace",
                 R"({"Status": 1, "ImageInfo": {"LibImage": null, "SnapImage": "anBn"}, "MatchInfo": {
        "UserID": "7", "UserName": "Ann", "UserType": 0, "Name": "", "MatchRate": 0, "OpenDoorType": "RemoteQRCode",
        "ActivationTime": "0000-00-00 00:00:00", "ExpiryTime": "2026-05-06 07:08:09", "Score": 0, "CompanyName": "",
        "CompanionName": "", "CompanionCompany": "", "PermissibleArea": "", "Section": "", "RoomNo": "",
        "RemoteQRCodeType": 0}})");
}

TEST(DoorFace, IdentityCards) {
    CReqOpenDoorFace request;
    request.idCard.emplace();
    expectMatch(request, "IDCardInfo", "null");
    request.idCard->type = 1;
    request.idCard->sex = 3;
    request.idCard->birthDay = {1990, 2, 3, 0, 0, 0};
    expectMatch(request, "IDCardInfo", R"({"Type": 0, "CitizenName": "", "Sex": 9, "BirthDay": "1990-02-03",
        "Address": "", "CitizenID": "", "Authority": "", "BeginValidTime": "0000-00-00",
        "EndValidTime": "0000-00-00", "EventGroupID": 0})");
    request.newProtocol = true;
    EXPECT_TRUE(sent(request)["params"]["MatchInfo"]["IDCardInfo"]["ArgFS"].present());
}

TEST(DoorFace, HealthAndTravel) {
    CReqOpenDoorFace request;
    request.healthCode.emplace();
    request.healthCode->citizenID = "c";
    request.healthCode->status = 5;
    request.healthCode->epidemicAreas = {{"Harbour", {2026, 1, 2, 3, 4, 5}}};
    expectMatch(request, "HealthCode",
                R"({"CitizenID": "c", "CitizenName": "", "PermanentAddr": "", "CurrentAddr": "",
        "HealthCodeStatus": "Grey", "PhoneNumber": "", "AbnormalCodeReason": "", "QueryTime": "0000-00-00-00-00-00",
        "EpidemicAreaExperience": [{"EpidemicAreaAddr": "Harbour", "EpidemicAreaTime": "2026-01-02-03-04-05"}]})");
    request.vaccine = FaceVaccine{.vaccinateFlag = 1, .name = "v", .dates = {"a", "b"}, .intensifyFlag = 2};
    expectMatch(
        request, "VaccineInfo",
        R"({"VaccinateFlag": 1, "VaccineName": "v", "VaccinateDate": ["a", "b"], "VaccineIntensifyFlag": 1})");
    request.travel = FaceTravel{4, {"Here"}};
    expectMatch(request, "TravelInfo", R"({"TravelCodeColor": "Orange", "PassingCity": ["Here"]})");
}

TEST(DoorFace, ExtensionsStandBesideTheOtherBlocks) {
    CReqOpenDoorFace request;
    request.education = FaceEducationInfo{.infoType = 1, .studentSeatNumber = 2, .infoContent = "i"};
    request.extension.emplace();
    request.extension->medicalVoiceType = 3;
    request.extension->ttsMessage = "Welcome";
    request.extension->uniqueID = "u";
    expectMatch(
        request, "CustomEducationInfo",
        R"({"InfoType": 1, "StudentSeatNumber": 2, "InfoContent": "i", "VoiceTTSMessage": "Welcome"})");
    expectMatch(request, "CustomMedicalInfo", R"({"VoiceType": 3})");
    expectMatch(request, "AntigenInfo",
                R"({"AntigenStatus": 0, "AntigenReportDate": "", "AntigenExpiresIn": 0})");
    expectMatch(request, "UniqueID", R"("u")");
    expectMatch(request, "TransmissionUuid", "null");
    expectMatch(request, "CheckLocal", "0");
}

} // namespace
