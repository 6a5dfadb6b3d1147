/*
 * Decodes events that recognise a vehicle, read its tag or watch it at a filling station. A shared
 * JSON list of candidates is inserted into the texts of the first and last tests, and
 * expectCandidates then checks the result in both structures, so the two have to treat candidates
 * alike. The texts mix valid members with ones that are too long, too short or in the wrong place.
 */
#include "protocol/event/events.h"

#include <devcodec/event/vehicle_recognition.h>

using namespace devcodec::test;

namespace {

// The second candidate is no object.
const std::string candidates = R"([
    {"DifferentAttributres": ["Brand", "Smell", "PlateColor"], "GroupType": "WhiteListDB", "Vehicle": {
        "UID": 1, "GroupID": "g1", "GroupName": "Staff", "PlateNumber": "K 1", "PlateCountry": "ABCD", "PlateType": 2,
        "Type": 3, "Brand": 4, "Serie": 5, "CarSeriesModelYearIndex": 6, "VehicleColor": [7, 8, 9, 10],
        "PlateColor": [11, 12, 13], "Name": "Ann", "Sex": "Female", "CertificateType": "Passport", "ID": "i1",
        "Country": "XX", "Province": "p1", "City": "c1", "HomeAddress": "h1", "Email": "e1", "PhoneNo": "n1",
        "VehicleColorState": 14, "PlateColorState": 15, "UUID": "u1", "ModifyTime": "2026-05-06 07:08:09",
        "RegisterStorageTime": "2026-05-06 07:08:10"}},
    7])";

// The list is taken as a reference to an array of exactly 50, so a structure with another length
// would not compile. The count is asserted first, because the entries mean nothing when it is
// wrong.
void expectCandidates(std::int32_t count, const CarCandidateInfo (&list)[50]) {
    ASSERT_EQ(count, 2);
    const CarCandidateInfo& r = list[0];
    // "Smell" is not a known attribute, but it keeps its place as 0 between 2 for the brand and 5
    // for the plate colour. The count therefore stays at 3.
    EXPECT_EQ(numbers(r.nDifferentAttributeNum, r.emDifferentAttributes[0], r.emDifferentAttributes[1],
                      r.emDifferentAttributes[2], r.emGroupType),
              numbers(3, 2, 0, 5, 2));
    // Each colour gives four numbers. The vehicle's has four and is copied as 7 to 10, but the
    // plate's has just three, so it is dropped whole and gives four zeros.
    EXPECT_EQ(numbers(r.nUID, r.nPlateType, r.nVehicleType, r.nBrand, r.nSerie, r.nCarSeriesModelYearIndex,
                      r.nVehicleColor, r.nPlateColor),
              numbers(1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 0, 0, 0, 0));
    EXPECT_EQ(numbers(r.emSex, r.emCertificateType, r.nVehicleColorState, r.nPlateColorState,
                      r.stuModifyTime.second, r.stuRegisterStorageTime.second),
              numbers(2, 2, 14, 15, 9, 10));
    // The texts are nearly all different, so a member filled from the wrong key is noticed. The
    // country of the plate is cut from "ABCD" to three characters.
    const std::pair<const char*, const char*> texts[] = {
        {r.szGroupID, "g1"},    {r.szGroupName, "Staff"}, {r.szPlateNumber, "K 1"}, {r.szPlateCountry, "ABC"},
        {r.szOwnerName, "Ann"}, {r.szOwnerID, "i1"},      {r.szCountry, "XX"},      {r.szProvince, "p1"},
        {r.szCity, "c1"},       {r.szHomeAddress, "h1"},  {r.szEmail, "e1"},        {r.szPhoneNo, "n1"},
        {r.szUUID, "u1"}};
    for (const auto& [got, expected] : texts) EXPECT_STREQ(got, expected);
    // The 7 in the list still takes a place as the second candidate. Its members are 0 except the
    // type of certificate, which defaults to 4.
    EXPECT_EQ(numbers(list[1].nUID, list[1].emSex, list[1].emCertificateType), numbers(0, 0, 4));
}

TEST(VehicleRecognitionEvents, KnowTheVehicleAndWhoSitsInIt) {
    using Event = DEV_EVENT_VEHICLE_RECOGNITION_INFO;
    // The text stops after the CarCandidate key, so that the list and a closing brace can be
    // added. Several members appear twice on purpose: GPS also stands in "Custom", and Country in
    // both CommInfo and Object.
    const std::string members = R"({
        "SourceID": "s1", "GPS": {"Longitude": [120, 30, 0]}, "Custom": {"GPS": {"Speed": 9}},
        "CommInfo": {"Country": "XX"}, "Object": {"ObjectID": 1, "Country": "YY"},
        "Vehicle": {"ObjectID": 2, "Action": "Disappear", "MainFace": [3, 4, 5, 6], "SlaveFace": [7, 8, 9],
            "MainSeat": {"SunShade": 1, "DriverCalling": 2, "DriverSmoking": 3, "SafeBelt": 260},
            "SlaveSeat": {"SafeBelt": 1}, "VehicleAttachs": [{"Type": "Pendant", "BoundingBox": [1, 2, 3, 4]}, {}]},
        "CarCandidate": )" + candidates +
                                "}";
    expectEvent<Event>("VehicleRecognition", 0x231, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.stuObject.nObjectID, e.stuVehicle.nObjectID, e.emVehicleAction),
                  numbers(1, 2, 2));
        const VehicleSeatInfo& r = e.stuMainSeat;
        // The face comes from MainFace, which lies beside MainSeat in the text, but it is stored
        // within the seat. The seat belt is kept in a byte, so 260 becomes 260 - 256 = 4.
        EXPECT_EQ(numbers(r.stuFace, r.bySunShade, r.byDriverCalling, r.byDriverSmoking, r.bySafeBelt),
                  numbers(3, 4, 5, 6, 1, 2, 3, 4));
        // SlaveFace has three numbers where a rectangle needs four, so it gives zeros. The seat's
        // own members are still read.
        EXPECT_EQ(numbers(e.stuSlaveSeat.stuFace, e.stuSlaveSeat.bySafeBelt), numbers(0, 0, 0, 0, 1));
        // The count is 2 although the second attachment is an empty object.
        EXPECT_EQ(
            numbers(e.nCabinObjectNum, e.stuCabinObjects[0].emType, e.stuCabinObjects[0].stuBoundingBox),
            numbers(2, 2, 1, 2, 3, 4));
        // 120 degrees and 30 minutes are 120.5 degrees, kept as 120500000 millionths. The speed
        // stays 0, because the 9 was sent under "Custom" and this event reads the outer GPS.
        EXPECT_EQ(numbers(e.stuGPS.nLongitude, double{e.stuGPS.dbSpeed}), numbers(120500000, 0));
        // The country at the top of the structure comes from Object, and the one in CommInfo stays
        // separate.
        EXPECT_STREQ(e.szCountry, "YY");
        EXPECT_STREQ(e.stuCommInfo.szCountry, "XX");
        EXPECT_STREQ(e.szSourceID, "s1");
        expectCandidates(e.nCarCandidateNum, e.stuCarCandidate);
    });
}

TEST(VehicleRecognitionEvents, ReadATag) {
    using Event = DEV_EVENT_TRAFFIC_ELE_TAG_INFO;
    const std::string members =
        R"({"RFIDEleTagInfo": {"CardID": "c1"}, "LinkChannel": [1, -2], "EventSource": 3})";
    expectEvent<Event>("TrafficEleTagInfo", 0x206, members, [](const Event& e) {
        // The channels are signed, so -2 comes through unchanged, and the count covers both of
        // them.
        EXPECT_EQ(numbers(e.nLinkChannelNum, e.nLinkChannels[1], e.nEventSource), numbers(2, -2, 3));
        EXPECT_STREQ(e.stuRFIDEleTagInfo.szCardID, "c1");
    });
}

TEST(VehicleRecognitionEvents, KnowWhoFillsUp) {
    using Event = DEV_EVENT_GAS_STATION_VEHICLE_DETECTION_INFO;
    // The outer object is left open, so that each call below can add its own IsGlobalScene and the
    // closing brace. Both calls therefore send the same GlobalScene.
    const std::string members = R"({
        "RuleID": 1, "Class": "Normal", "GlobalScene": {"Offset": 2, "Length": 3}, "OilGun": {"OilGunColor": "Red"},
        "OilGunDetectionType": "t1", "TrafficCar": {"PlateNumber": "K 1"},
        "FuelDispenser": {"FuelingStartTime": 4, "FuelingEndTime": 5, "Money": 6, "Litre": 7, "OilType": "Diesel B7"},
        "Vehicle": {"Action": "Stay", "ObjectID": 8, "Image": {"Offset": 9, "Length": 10}, "MainColor": [1, 2, 3, 4],
            "Category": "SUV-MPV", "FrameSequence": 11, "CarLogoIndex": 12, "SubBrand": 13, "BrandYear": 14,
            "Confidence": 15, "BoundingBox": [5, 6, 7, 8], "Text": "v1", "Speed": 16, "Direction": -17,
            "RegionName": "r1"},
        "Plate": {"ObjectID": 18, "RelativeID": 19, "Image": {"Offset": 20, "Length": 21}, "Category": "Police",
            "Color": "Blue", "Confidence": 22, "Country": "ABC", "Text": "K 2"},
        "CarCandidate": )" + candidates;
    // IsGlobalScene is sent as the number 1 and counts as true, which lets the scene's offset and
    // length through.
    expectEvent<Event>("GasStationVehicleDetection", 0x283, members + R"(, "IsGlobalScene": 1})",
                       [](const Event& e) {
                           EXPECT_EQ(numbers(e.nRuleID, e.emClass, e.bIsGlobalScene, e.nGlobalSceneOffset,
                                             e.nGlobalSceneLength, e.nFuelingStartTime, e.nFuelingEndTime,
                                             e.nMoney, e.nLitre),
                                     numbers(1, 7, 1, 2, 3, 4, 5, 6, 7));
                           EXPECT_STREQ(e.szOilGunColor, "Red");
                           EXPECT_STREQ(e.szOilGunDetectionType, "t1");
                           // "Diesel B7" is cut after seven characters, so the space stays and the
                           // grade is lost.
                           EXPECT_STREQ(e.szOilType, "Diesel ");
                           EXPECT_STREQ(e.stuTrafficCar.szPlateNumber, "K 1");
                           const GasStationVehicleObject& v = e.stuVehicle;
                           // nMainColor gives four numbers, 1 to 4, so six arguments stand against
                           // nine expected values.
                           EXPECT_EQ(numbers(v.emAction, v.nObjectID, v.nImageOffset, v.nImageLength,
                                             v.nMainColor, v.emCategory),
                                     numbers(3, 8, 9, 10, 1, 2, 3, 4, 26));
                           EXPECT_EQ(numbers(v.nFrameSequence, v.nCarLogoIndex, v.nSubBrand, v.nBrandYear,
                                             v.nConfidence, v.stuBoundingBox, v.nSpeed, v.nDirection),
                                     numbers(11, 12, 13, 14, 15, 5, 6, 7, 8, 16, -17));
                           EXPECT_STREQ(v.szText, "v1");
                           EXPECT_STREQ(v.szRegionName, "r1");
                           const GasStationPlate& p = e.stuPlate;
                           EXPECT_EQ(numbers(p.nObjectID, p.nRelativeID, p.nImageOffset, p.nImageLength,
                                             p.emCategory, p.emColor, p.nConfidence),
                                     numbers(18, 19, 20, 21, 4, 1, 22));
                           // The plate keeps two characters of its country, whereas a candidate's
                           // PlateCountry keeps three. The same "ABC" would thus fit there but not
                           // here.
                           EXPECT_STREQ(p.szCountry, "AB");
                           EXPECT_STREQ(p.szText, "K 2");
                           expectCandidates(e.nCarCandidateNum, e.stuCarCandidate);
                       });
    // The scene is still in the text with offset 2, but the false flag keeps it out of the
    // structure and the offset reads 0.
    expectEvent<Event>(
        "GasStationVehicleDetection", 0x283, members + R"(, "IsGlobalScene": false})",
        [](const Event& e) { EXPECT_EQ(numbers(e.bIsGlobalScene, e.nGlobalSceneOffset), numbers(0, 0)); });
}

} // namespace
