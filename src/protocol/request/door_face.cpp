#include "protocol/request/door_face.h"

#include "protocol/convert/access.h"
#include "protocol/convert/members.h"
#include "utils/base64.h"
#include "utils/log.h"

namespace devcodec {

namespace {

constexpr std::string_view openDoorTypeNames[] = {"", "RemoteFace", "RemoteQRCode"};
constexpr std::string_view healthCodeNames[] = {"",        "Red",  "Green",  "Yellow",
                                                "Invalid", "Grey", "Orange", "Purple"};

constexpr auto educationInfo = [](const Writer& io, const FaceEducationInfo& r) {
    io.num("InfoType", r.infoType);
    io.num("StudentSeatNumber", r.studentSeatNumber);
    io.text("InfoContent", r.infoContent);
    io.num("VoiceType", r.voiceType, Absent{0});
};

constexpr auto epidemicArea = [](const Writer& io, const FaceEpidemicArea& r) {
    io.text("EpidemicAreaAddr", r.address);
    PacketDashedTimeText(io.json["EpidemicAreaTime"], r.time);
};
constexpr auto healthCodeInfo = [](const Writer& io, const FaceHealthCode& r) {
    io.text("CitizenID", r.citizenID);
    io.text("CitizenName", r.citizenName);
    io.text("PermanentAddr", r.permanentAddr);
    io.text("CurrentAddr", r.currentAddr);
    io.word("HealthCodeStatus", r.status, healthCodeNames);
    io.text("PhoneNumber", r.phoneNumber);
    io.text("AbnormalCodeReason", r.abnormalCodeReason);
    PacketDashedTimeText(io.json["QueryTime"], r.queryTime);
    io.list("EpidemicAreaExperience", r.epidemicAreas, epidemicArea);
};

constexpr auto busStationInfo = [](const Writer& io, const FaceBusStation& r) {
    io.text("BusNumber", r.busNumber);
    io.text("ParkPosition", r.parkPosition);
    io.num("AlcoholState", r.alcoholState);
    io.num("RepairState", r.repairState);
    io.num("OilState", r.oilState);
    io.num("WashState", r.washState);
    io.num("CashState", r.cashState);
    io.num("ScheduleState", r.scheduleState);
};

constexpr auto workerInfo = [](const Writer& io, const FaceWorker& r) {
    io.text("Sex", r.sex);
    io.text("Role", r.role);
    io.text("ProjNo", r.projNo);
    io.text("ProjName", r.projName);
    io.text("BuilderName", r.builderName);
    io.text("BuilderID", r.builderID);
    io.text("BuilderType", r.builderType);
    io.text("BuilderTypeID", r.builderTypeID);
    io.text("PictureID", r.pictureID);
    io.text("ContractID", r.contractID);
    io.text("WorkerTypeID", r.workerTypeID);
    io.text("WorkerTypeName", r.workerTypeName);
    io.flag("PersonStatus", r.personStatus, Flag::number);
};

constexpr auto nucleicAcidTestInfo = [](const Writer& io, const FaceNucleicAcidTest& r) {
    io.text("HSJCReportDate", r.reportDate);
    io.num("HSJCExpiresIn", r.expiresIn);
    io.num("HSJCResult", r.result);
    io.text("HSJCInstitution", r.institution);
};

constexpr auto vaccineInfo = [](const Writer& io, const FaceVaccine& r) {
    io.num("VaccinateFlag", r.vaccinateFlag);
    io.text("VaccineName", r.name);
    io.texts("VaccinateDate", r.dates);
    if (r.intensifyFlag <= 2) io.as({"VaccineIntensifyFlag", r.intensifyFlag}, r.intensifyFlag, oneMore);
};

constexpr auto travelInfo = [](const Writer& io, const FaceTravel& r) {
    io.word("TravelCodeColor", r.codeColor, TravelCodeColorNames);
    io.texts("PassingCity", r.passingCities);
};

constexpr auto visitorInfo = [](const Writer& io, const FaceVisitor& r) {
    io.text("VisitorName", r.name);
    io.text("VisitorTel", r.tel);
    io.text("VisitorStartTime", r.startTime);
    io.text("VisitorEndTime", r.endTime);
    io.text("VisitorAccessFor", r.accessFor);
    io.text("VisitorCitizenID", r.citizenID);
    io.text("RespondentName", r.respondentName);
    io.text("RespondentTel", r.respondentTel);
    io.text("RespondentCompany", r.respondentCompany);
    io.text("RespondentSection", r.respondentSection);
};

constexpr auto antigenInfo = [](const Writer& io, const FaceAntigenTest& r) {
    io.num("AntigenStatus", r.status);
    io.text("AntigenReportDate", r.reportDate);
    io.num("AntigenExpiresIn", r.expiresIn);
};
constexpr auto extensionMembers = [](const Writer& io, const FaceExtension& r) {
    io.json["CustomMedicalInfo"]["VoiceType"] = r.medicalVoiceType;
    io.object("AntigenInfo", r.antigen, antigenInfo);
    io.json["CustomEducationInfo"]["VoiceTTSMessage"].text(r.ttsMessage);
    io.num("CheckLocal", r.checkLocal);
    io.text("TransmissionUuid", r.transmissionUuid, Empty::left);
    io.text("UniqueID", r.uniqueID, Empty::left);
    io.text("CustomPromptInfo", r.promptInfo, Empty::left);
    io.text("CustomVoiceMessage", r.voiceMessage, Empty::left);
};

void writeIDCard(json::Builder to, const FaceIDCard& card, bool newProtocol) {
    if (card.type == 0) return; // null
    const Writer io(to);
    io.as("Type", card.type, oneMore);
    io.text("CitizenName", card.citizenName);
    io.num("Sex", card.sex == 3 ? 9 : card.sex);
    if (newProtocol)
        io.num("ArgFS", card.argFS);
    else
        log::trace()("The device knows the old protocol: ArgFS is not sent");
    PacketDateText(to["BirthDay"], card.birthDay);
    io.text("Address", card.address);
    io.text("CitizenID", card.citizenID);
    io.text("Authority", card.authority);
    PacketDateText(to["BeginValidTime"], card.beginValidTime);
    PacketDateText(to["EndValidTime"], card.endValidTime);
    io.num("EventGroupID", card.eventGroupID);
}

void writeImage(json::Builder to, const std::string& image) {
    if (!image.empty()) to = std::string_view(base64::encode(image)); // else null
}

} // namespace

void CReqOpenDoorFace::write(json::Builder params) const {
    params["Status"] = status;
    writeImage(params["ImageInfo"]["LibImage"], libImage);
    writeImage(params["ImageInfo"]["SnapImage"], snapImage);

    const json::Builder match = params["MatchInfo"];
    const Writer io(match);
    io.text("UserID", userID);
    io.text("UserName", userName);
    io.num("UserType", userType);
    io.text("Name", name);
    io.num("MatchRate", matchRate);
    io.word("OpenDoorType", openDoorType, openDoorTypeNames);
    io.as("ActivationTime", activationTime, timeText);
    io.as("ExpiryTime", expiryTime, timeText);
    io.num("Score", score);
    io.text("CompanyName", companyName);
    io.text("CompanionName", companionName);
    io.text("CompanionCompany", companionCompany);
    io.text("PermissibleArea", permissibleArea);
    io.text("Section", section);
    io.text("RoomNo", roomNo);
    io.num("RemoteQRCodeType", remoteQRCodeType);

    io.object("CustomEducationInfo", education, educationInfo);
    io.object("HealthCode", healthCode, healthCodeInfo);
    if (idCard) writeIDCard(match["IDCardInfo"], *idCard, newProtocol);
    io.object("CustomBusStation", busStation, busStationInfo);
    io.object("CustomWorkerInfo", worker, workerInfo);
    io.object("HSJCInfo", nucleicAcidTest, nucleicAcidTestInfo);
    io.object("VaccineInfo", vaccine, vaccineInfo);
    io.object("TravelInfo", travel, travelInfo);
    io.object("CustomVisitorInfo", visitor, visitorInfo);
    if (extension) extensionMembers(io, *extension);
}

} // namespace devcodec
