// Rules about vehicles that park where they may not, and about parking spaces.

#include "config/rule/rules.h"

#include <devcodec/rule/parking.h>

using namespace devcodec::test;

namespace {

// The texts are built in steps: a lane with a triangle, then what vehicles or parking spaces add
// to it. Each is handed to the body type of its rule, and the check looks at a few fields whose
// values can't be mistaken for those of their neighbours.
TEST(ParkingRules, ComeBackAsTheyWereSent) {
    // The brace stays open here and in the two texts below, for each rule to add its last members
    // and close it.
    const std::string region =
        R"({"LaneNumber": 1, "Delay": 2, "DetectRegion": [[0, 0], [0, 8191], [8191, 8191]])";
    // 200 is more than a signed byte holds (127), so a field that took it for one would show a
    // negative number.
    const std::string vehicle =
        region + R"(, "TrackEnable": true, "Sensitivity": 200, "ParkingAllowedTime": 3,
        "ReportTimes": 4)";
    const std::string space = region + R"(, "PlateSensitivity": 3, "NoPlateSensitivity": 4,
        "LightPlateSensitivity": 5, "LightNoPlateSensitivity": 6)";

    // Five types share one body. "TrackEnable" is in the config and again in the argument after
    // it; the parking space rules further down send it in neither place and pass an empty text.
    for (const char* type :
         {"TrafficParking", "TrafficParkingB", "TrafficParkingC", "TrafficParkingD", "TrafficParkingManual"})
        expectRule<TrafficParkingRuleInfo>(
            type,
            vehicle +
                R"(, "ParkingNumThreshold": 201, "ControlMoreAlerts": 4000000000, "ReduceUnderreporting": 5})",
            R"("TrackEnable": true)", [](const auto& body) {
                EXPECT_EQ(body.bTrackEnable, 1);
                EXPECT_EQ(body.nSensitivity, 200);
                EXPECT_EQ(body.nParkingNumThreshold, 201);
                EXPECT_EQ(body.nReportTimes, 4);
                EXPECT_EQ(body.stuDetectRegion[2].nx, 8191);
                // 4000000000 is above 2147483647, the most that a signed 32-bit number holds, but
                // fits an unsigned one.
                EXPECT_EQ(body.nControlMoreAlerts, 4000000000U);
            });
    expectRule<TrafficParkingSpaceDetectionRuleInfo>(
        "TrafficParkingSpaceDetection", vehicle + "}", R"("TrackEnable": true)",
        [](const auto& body) { EXPECT_EQ(body.nParkingAllowedTime, 3); });
    // The four sensitivities run from 3 to 6, so 5 can only come from "LightPlateSensitivity".
    expectRule<TrafficParkingSpaceParkingRuleInfo>(
        "TrafficParkingSpaceParking", space + R"(, "ForbidParkingEnable": true})", "", [](const auto& body) {
            EXPECT_EQ(body.nLightPlateSensitivity, 5);
            EXPECT_EQ(body.bForbidParkingEnable, 1);
        });
    // Takes the same members without "ForbidParkingEnable", and looks at the last of the four
    // sensitivities instead.
    expectRule<TrafficParkingSpaceNoParkingRuleInfo>(
        "TrafficParkingSpaceNoParking", space + "}", "",
        [](const auto& body) { EXPECT_EQ(body.nLightNoPlateSensitivity, 6); });
    expectRule<TrafficParkingSpaceOverLineRuleInfo>(
        "TrafficParkingSpaceOverLine", R"({"LaneNumber": 1, "AllowParkingSpaceParkingSnap": true})", "",
        [](const auto& body) { EXPECT_EQ(body.bAllowParkingSpaceParkingSnap, 1); });
    // The two intervals differ, so 3 shows that the second wasn't filled from the first.
    expectRule<TrafficParkingOnYellowBoxRuleInfo>(
        "TrafficParkingOnYellowBox", R"({"LaneNumber": 1, "Interval1": 2, "Interval2": 3, "FollowTime": 4})",
        "", [](const auto& body) { EXPECT_EQ(body.nInterval2, 3); });
}

} // namespace
