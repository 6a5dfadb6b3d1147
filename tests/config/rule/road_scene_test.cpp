// Rules that watch a stretch of road.

#include "config/rule/rules.h"

#include <devcodec/rule/road_scene.h>

using namespace devcodec::test;

namespace {

// Sends road rules through expectRules, which wraps each config in a full rule, parses that into a
// buffer, packs it again and compares the two texts. Nothing is looked at in between, so a member
// that is lost or changed shows up as a difference in the text. The tail `filter` closes both the
// SizeFilter and the config around it, so a config that uses it stops after a comma and has no
// closing brace of its own.
const std::string filter = R"("SizeFilter": {"BySize": true, "CalibrateBoxs": null, "AreaCalibrateBoxs": null,
    "RatioCalibrateBoxs": null}})";

TEST(RoadSceneRules, ComeBackAsTheyWereSent) {
    // 4000000000 lies above 2147483647, the largest signed 32-bit number, so it must not come back
    // as -294967296.
    for (const char* type : {"TrafficNonmotorDetect", "TrafficBoardDetect", "TrafficVisibilityDetect",
                             "TrafficVehicleCleanlinessDetect"})
        expectRules({{type, R"({"DetectRegion": [[1, 2]], "MinDuration": 3, "Sensitivity": 4000000000})"}});
    // The numbers within a config differ, so that two swapped members don't go unnoticed.
    expectRules({
        {"ParkingDetectionForKVLO", R"({"DetectRegion": [[1, 2]], "MinDuration": 3, "MaxVehicleNums": 4,
            "AlarmInterval": 5, )" + filter},
        {"TrafficJamForKVLO", R"({"DetectRegion": [[1, 2]], "DetectLine": [[3, 4], [5, 6]],
            "MinVehicleNums": 7, "AlarmInterval": 8, "MaxVehicleFlow": {"BySpeed": {"Speed": 9},
            "ByTimeAndNums": {"Nums": 10, "Time": 11}}, )" +
                                  filter},
        {"TrafficAccidentForKVLO",
         R"({"DetectRegion": [[1, 2]], "MinDuration": 3, "AlarmInterval": 4, )" + filter},
        {"TrafficSpecialVehicleDetect", R"({"DetectRegion": [[1, 2]], "MinDuration": 3,
            "Sensitivity": 4000000000, "VehicleType": ["Escort", "Bus"]})"},
        {"TrafficFlowForKVLO", R"({"DetectLine": [[1, 2], [3, 4]], "Lane": -5, "Period": 6,
            "Direction": "RightToLeft", "MaxVehicleNums": 7, )" +
                                   filter},
        {"TruckNotCleanForKVLO", R"({"DetectRegion": [[1, 2]], "CleanTime": 3, )" + filter},
        {"RoadOccupationByForeignObject", R"({"DetectRegion": [[1, 2]], "AlarmInterval": 3, )" + filter},
    });
}

// Limits that a device doesn't know are not sent to it, and 0 is a limit as well.
TEST(RoadSceneRules, KeepWhatADeviceDidntSendApartFromZero) {
    // The first two cases differ in MinDuration alone: left out it stays out, and 0 is written as
    // 0. In the last one ByTimeAndNums comes back without a BySpeed beside it.
    expectRules({
        {"ParkingDetectionForKVLO", R"({"DetectRegion": null})"},
        {"ParkingDetectionForKVLO", R"({"DetectRegion": null, "MinDuration": 0})"},
        {"TrafficAccidentForKVLO", R"({"DetectRegion": null, "AlarmInterval": 0})"},
        {"TrafficJamForKVLO", R"({"DetectRegion": null, "DetectLine": null})"},
        {"TrafficJamForKVLO", R"({"DetectRegion": null, "DetectLine": null, "MaxVehicleFlow":
            {"ByTimeAndNums": {"Nums": 0, "Time": 0}}})"},
    });
}

} // namespace
