// Rules that recognise vehicles, and watch them at fuel pumps and on airports.

#include "config/rule/rules.h"

#include <devcodec/rule/vehicle.h>

using namespace devcodec::test;

namespace {

// Checks rules about vehicles, on the road, at fuel pumps and on airports. Simple configs go
// through expectRules, which compares the text before and after. Those with groups or regions go
// through expectRule, which also looks at the parsed body. `linkGroup` holds the members of one
// group without the braces around them, so a test can put others in front, as VehicleCompare does
// with its Similarity.
TEST(VehicleRules, ComeBackAsTheyWereSent) {
    expectRules({
        {"VehicleAnalyse", R"({"DetectRegion": [[1, 2]], "SizeFilter": null})"},
        {"VehicleDetect", R"({"SnapThreshold": 4000000000})"},
        {"AirportVehicleDetect", R"({"DetectRegion": [[1, 2]]})"},
        {"AirplaneDetect",
         R"({"GuideLine": [[1, 2], [3, 4]], "StopLine": [[[5, 6], [7, 8]], [[9, 10], [11, 12]]]})"},
    });
}

// Each group of known vehicles has its own linkage, with the schedule in it.
const std::string linkGroup = R"("Enable": true, "GroupID": "17", "Color": "Red", "ShowTitle": true,
    "ShowPlate": false, "EventHandler": )" +
                              deviceFile("event_handler.json");

TEST(VehicleRules, CompareVehiclesWithGroups) {
    expectRule<VehicleCompareRuleInfo>("VehicleCompare",
                                       R"({"LinkGroup": [{"Similarity": 80, )" + linkGroup + "}]}", "",
                                       [](const auto& body) {
                                           EXPECT_EQ(body.stuLinkGroup[0].nSimilarity, 80);
                                           EXPECT_STREQ(body.stuLinkGroup[0].szColor, "Red");
                                           // The 11 is not in the config above: it comes from
                                           // event_handler.json, and shows that each group gets a
                                           // linkage of its own beside that of the rule.
                                           EXPECT_EQ(body.stuLinkGroup[0].stuEventHandler.nRecordLatch, 11);
                                       });
    // Without groups the member is still there, as null.
    expectRules({{"VehicleCompare", R"({"LinkGroup": null})"}});
}

TEST(VehicleRules, KnowThePumpsOfAGasStation) {
    // The two regions differ on purpose in what they have: the second has neither a DetectRegion
    // nor nozzles, and must not take over those of the first.
    const std::string config = R"({"LinkGroup": [{)" + linkGroup + R"(}], "SizeFilter": null,
        "EmptyPlaceDetect": {"Enable": true, "MinDuration": 4000000000}, "Regions": [
            {"DetectRegion": [[1, 2], [3, 4]], "MinDuration": 5, "RegionName": "Pump 6", "GasPumpNozzleInfo":
                [{"SurfaceNumber": 7, "NodeNumber": 8, "OilType": "95"}]},
            {"MinDuration": 9, "RegionName": ""}]})";
    expectRule<GasStationVehicleDetectionRuleInfo>(
        "GasStationVehicleDetection", config, "", [](const auto& body) {
            EXPECT_STREQ(body.stuLinkGroup[0].szGroupID, "17");
            EXPECT_EQ(body.nRegionsNum, 2U);
            EXPECT_EQ(body.stuRegions[0].stuDetectRegion[1].ny, 4);
            EXPECT_STREQ(body.stuRegions[0].stuGasPumpNozzleInfo[0].szOilType, "95");
            EXPECT_EQ(body.stuRegions[1].nMinDuration, 9U);
            // Needs an unsigned field, as 4000000000 is above 2147483647.
            EXPECT_EQ(body.nEmptyPlaceDetectMinDuration, 4000000000U);
        });
}

} // namespace
