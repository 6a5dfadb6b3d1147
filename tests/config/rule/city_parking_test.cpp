// Rules about vehicles that stand in a city.

#include "config/rule/rules.h"

#include <devcodec/rule/city_parking.h>

using namespace devcodec::test;

namespace {

// The same key can have another range in another rule: Sensitivity is 4000000000 for the two
// parking rules but -5 for the fire lane, so their fields can't share one 32-bit type.
// DetectRegion is a list in two of the rules and null in the third.
TEST(CityParkingRules, ComeBackAsTheyWereSent) {
    expectRules({
        {"CityMotorParking",
         R"({"DetectRegion": [[1, 2]], "MinDuration": 3, "TrackDuration": -4, "Sensitivity": 4000000000})"},
        {"CityNonMotorParking", R"({"DetectRegion": null, "AlarmNum": 2, "MinDuration": 3, "TrackDuration": 4,
            "Sensitivity": 4000000000})"},
        {"FireLaneDetection", R"({"DetectRegion": [[1, 2]], "MinDuration": 3, "ReportInterval": 4000000000,
            "Sensitivity": -5, "SizeFilter": {"BySize": true, "CalibrateBoxs": null,
            "AreaCalibrateBoxs": null, "RatioCalibrateBoxs": null}})"},
    });
}

// Groups hold lots, and lots hold a region, so counts are kept at two levels: two groups, the
// second with two lots. The lots 8 and 9 have no Region, and lot 8 and the second group carry
// empty words.
TEST(CityParkingRules, LayParkingLotsOutInGroups) {
    const std::string config = R"({"ReportInterval": 1, "ConfirmTime": 2, "SubscribePicture": true,
        "ParkingGroup": [
            {"Direction": "Vertical", "ParkingArray": [{"ID": 7, "Name": "A7", "Region": [[1, 2], [3, 4]]}]},
            {"Direction": "", "ParkingArray": [{"ID": 8, "Name": ""}, {"ID": 9, "Name": "A9"}]}]})";
    expectRule<ParkingLotStatusDetectionRuleInfo>(
        "ParkingLotStatusDetection", config, "", [](const auto& body) {
            EXPECT_EQ(body.nParkingGroupNum, 2U);
            // The word "Vertical" is held as the number 2.
            EXPECT_EQ(body.stuParkingGroup[0].emDirection, 2);
            EXPECT_EQ(body.stuParkingGroup[0].stuParkingArray[0].stuRegion[1].nx, 3);
            EXPECT_EQ(body.stuParkingGroup[1].nParkingArrayNum, 2U);
            EXPECT_STREQ(body.stuParkingGroup[1].stuParkingArray[1].szName, "A9");
        });
    // Without a ParkingGroup key the count of groups is 0.
    expectRule<ParkingLotStatusDetectionRuleInfo>(
        "ParkingLotStatusDetection", R"({"ReportInterval": 1, "ConfirmTime": 2, "SubscribePicture": false})",
        "", [](const auto& body) { EXPECT_EQ(body.nParkingGroupNum, 0U); });
}

} // namespace
