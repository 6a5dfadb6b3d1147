#include "protocol/convert/candidate.h"
#include "protocol/convert/records.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

const std::string human = R"({
    "CoatColor": "Navy", "CoatType": 2, "TrousersColor": "White", "TrousersType": 3, "HasHat": 1, "HasBag": 2,
    "BoundingBox": [1, 2, 3, 4], "Age": 5, "Sex": "Man", "Angle": 6, "HasUmbrella": 7, "Bag": 8,
    "UpperPattern": 9, "HairStyle": 10, "Cap": 11, "BackBag": 12, "CarrierBag": 13, "ShoulderBag": 14,
    "MessengerBag": 15, "UID": "u", "ObjectID": 16)";
const std::string vehicle = R"({
    "UID": "v", "BoundingBox": [1, 2, 3, 4], "PlateNumber": "A1", "PlateType": "t", "PlateColor": "Blue",
    "VehicleColor": "Red", "Category": "Bus", "SpecialCar": "Taxi", "VehicleSign": "s", "SubBrand": 1,
    "BrandYear": 2, "FurnitureCount": 3, "PendantCount": 4, "AnnualInspectionCount": 5,
    "AnnualInspectionShape": 6, "SunShade": "WithoutSunShade", "SlaveSeatSunShade": "WithSunShade",
    "CardCount": 7, "SafeBelt": "WithSafeBelt", "Calling": 8, "PlayPhone": 9, "Smoking": 10,
    "SlaveSeatPeople": 11, "SlaveSeatSafeBelt": "WithoutSafeBelt", "HoldBaby": 12, "Sunroof": 13,
    "LuggageRack": 14, "VehicleCollision": 15, "VehiclePrint": 16, "BackupTire": 17, "Trunk": 18,
    "PlateAttribute": 19, "MuskHide": 20, "PressParkingStatus": 21)";

using Candidates = Records;

TEST_F(Candidates, ComeBackAsTheyWere) {
    const auto h = read(ParseCandidateHuman,
                        deviceJson(human + R"(, "Image": {"Length": 17}, "FaceImage": {"FilePath": "f"}})"));
    EXPECT_EQ(written(PacketCandidateHuman, h), normal(human + "}"));
    EXPECT_EQ(numbers(h.emCoatColor, h.emSex, h.stuImage.nLength), numbers(33, 1, 17));
    EXPECT_STREQ(h.stuFaceImage.szFilePath, "f");

    const auto v = read(ParseCandidateVehicle, deviceJson(vehicle + R"(, "Image": {"Width": 22}})"));
    EXPECT_EQ(written(PacketCandidateVehicle, v), normal(vehicle + "}"));
    EXPECT_EQ(numbers(v.emSunShade, v.emSafeBelt, v.stuImage.nWidth), numbers(2, 1, 22));
}

TEST_F(Candidates, TellWhoWasSeenAndWhere) {
    const auto candidate =
        deviceJson(R"({
        "Similarity": 300, "Range": 1, "Time": "2026-01-02 03:04:05", "Address": "gate", "IsHit": true,
        "SceneImage": {"Offset": 2, "FilePath": "/scene.jpg"}, "Channel": 3, "ChannelString": "c",
        "Person": {"Name": "Ann", "GroupID": "g"}, "TimeRealUTC": "later", "TaskID": 4, "SourceID": "s",
        "Similarity2": 4294967295, "Human": )" +
                   human + R"(}, "TrafficCar": )" + vehicle + R"(}, "NonMotor": {"Helmet": 5}})");
    const auto r = read(ParseFaceCandidate, candidate);
    EXPECT_EQ(
        numbers(r.bySimilarity, r.byRange, r.stTime.second, r.bIsHit, r.stuSceneImage.nOffset, r.nChannelID),
        numbers(44, 1, 5, 1, 2, 3));
    EXPECT_STREQ(r.szAddress, "gate");
    EXPECT_STREQ(r.szChannelString, "c");
    EXPECT_STREQ(r.stPersonInfo.szPersonName, "Ann");
    EXPECT_STREQ(r.stPersonInfo.pszGroupID, "g");

    const auto x = read(ParseFaceCandidateEx2, candidate);
    const FaceCandidateEx& ex = x.stuCandidate;
    EXPECT_EQ(numbers(ex.bySimilarity, ex.bRealUTC, ex.stuTimeRealUTC.year, ex.nTaskID, ex.nSimilarity2,
                      ex.stuHuman.nObjectID, ex.pstuTrafficCar->nTrunk),
              numbers(44, 1, 0, 4, 4294967295, 16, 18));
    EXPECT_STREQ(ex.szSceneImagePath, "/scene.jpg");
    EXPECT_STREQ(ex.szSourceID, "s");
    EXPECT_STREQ(ex.stPersonInfo.szGroupID, "g");
    EXPECT_EQ(numbers(x.nSimilarity2Ex, x.nTaskIDEx, x.stuNonMotor.nHelmet, x.stuTrafficCar.nTrunk),
              numbers(-1, 4, 5, 18));

    const auto unknown = read(ParseFaceCandidateEx, deviceJson("{}"));
    EXPECT_TRUE(unknown.stPersonInfo.pstuPersonInfoEx2);
    EXPECT_FALSE(unknown.pstuTrafficCar);
}

} // namespace
