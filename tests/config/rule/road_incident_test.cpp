// Rules about what blocks a road.

#include "config/rule/rules.h"

#include <devcodec/rule/road_incident.h>

using namespace devcodec::test;

namespace {

// Goes through the rules one body type at a time. Types that share a body run in a loop with the
// same text, and the checks prefer values that a narrower or signed field, or a neighbouring one,
// would not show.
TEST(RoadIncidentRules, ComeBackAsTheyWereSent) {
    // Both texts leave the brace open for the members that each rule adds. Rules without a lane
    // start from the first.
    const std::string region = R"({"DetectRegion": [[0, 0], [0, 8191], [8191, 8191]])",
                      onLane = region + R"(, "LaneNumber": 1)";
    // Used with bodies of different types. The cast gives the comparison with 3 the same sign on
    // both sides, whichever integer type a body counts in.
    const auto expectRegion = [](const auto& body) {
        EXPECT_EQ(static_cast<int>(body.nDetectRegionNum), 3);
        EXPECT_EQ(body.stuDetectRegion[2].nx, 8191);
    };
    // The two large numbers are above 2147483647, so they need unsigned fields, and differ by one,
    // so that neither can pass for the other.
    expectRule<TrafficAccidentRuleInfo>(
        "TrafficAccident",
        onLane + R"(, "MinDuration": 4000000000, "ZoomEnable": true, "ZoomStayTime": 2, "VehicleDelayTime": 3,
            "PersonDelayTime": 4, "MaxDelayTime": 5, "VehicleNumberThreshold": 4000000001})",
        "", [&](const auto& body) {
            expectRegion(body);
            EXPECT_EQ(body.nMinDuration, 4000000000U);
            EXPECT_EQ(body.nPersonDelayTime, 4U);
            EXPECT_EQ(body.nVehicleNumberThreshold, 4000000001U);
        });
    // 200 and 201 are beyond a signed byte, whose most is 127.
    for (const char* type : {"TrafficJam", "TrafficIdle"})
        expectRule<TrafficJamRuleInfo>(
            type,
            onLane +
                R"(, "JamLineMargin": 200, "Sensitivity": 201, "Delay": 2, "Interval": 3, "ReportTimes": 4,
                "DiscontinuousTimeThreshold": 5})",
            "", [&](const auto& body) {
                expectRegion(body);
                EXPECT_EQ(body.nJamLineMargin, 200);
                EXPECT_EQ(body.nSensitivity, 201);
                EXPECT_EQ(body.nInterval, 3);
            });
    // Has a line in place of a region, here with a single point. An origin of 1 is one that the
    // field takes; others are tried in the test below.
    expectRule<TrafficJamForbidIntoRuleInfo>(
        "TrafficJamForbidInto",
        R"({"LaneNumber": 1, "TriggerTime": 2, "FollowTime": 3, "DelayTime": 4, "EventOrigin": 1,
            "JamForbidIntoLine": [[1, 2]]})",
        "", [](const auto& body) {
            EXPECT_EQ(body.nFollowTime, 3);
            EXPECT_EQ(body.nEventOrigin, 1);
            EXPECT_EQ(body.stuJamForbidIntoLine[0].ny, 2);
        });
    expectRule<TrafficJamStopOnZebraCrossingRuleInfo>(
        "TrafficJamStopOnZebraCrossing",
        onLane + R"(, "JamStopDelay": 2, "SnapInterval": 3, "SnapMotorcycle": true})", "",
        [&](const auto& body) {
            expectRegion(body);
            EXPECT_EQ(body.nSnapInterval, 3);
        });
    // One alarm is on and the other off, so a mix-up of the two switches shows.
    expectRule<CongestionDetectionRuleInfo>(
        "CongestionDetection",
        region + R"(, "CongestionAlarmEnable": true, "QueueAlarmEnable": false, "CongestionThreshold": 1,
            "QueueLengthThreshold": 2, "CongestionDuration": 3, "AlarmInterval": 4})",
        "", [&](const auto& body) {
            expectRegion(body);
            EXPECT_EQ(body.bCongestionAlarmEnable, 1);
            EXPECT_EQ(body.nCongestionDuration, 3U);
        });
    // The threshold is 1 and the interval 2, so the check tells them apart.
    expectRule<VehicleLimitDetectionRuleInfo>(
        "VehicleLimitDetection",
        region + R"(, "LimitAlarmEnable": true, "VehicleThreshold": 1, "AlarmInterval": 2})", "",
        [&](const auto& body) {
            expectRegion(body);
            EXPECT_EQ(body.nVehicleThreshold, 1U);
        });
    // These add no field that needs a look of its own, so the region check is passed directly.
    for (const char* type : {"RoadConstruction", "RoadBlock"})
        expectRule<RoadConstructionRuleInfo>(type, region + R"(, "MinDuration": 1, "Sensitivity": 2})", "",
                                             expectRegion);
    // The variants with a lane have a body of their own, with the repeat time as the last of four
    // different numbers.
    for (const char* type : {"TrafficRoadConstruction", "TrafficRoadBlock"})
        expectRule<TrafficRoadConstructionRuleInfo>(
            type,
            onLane + R"(, "MinDuration": 2, "Sensitivity": 3, "ZoomEnable": true, "RepeatAlarmTime": 4})", "",
            [&](const auto& body) {
                expectRegion(body);
                EXPECT_EQ(body.nRepeatAlarmTime, 4U);
            });
    // Much like the ones above, but without sensitivity and zoom, and with a third body.
    for (const char* type : {"TrafficPedestrain", "TrafficThrow"})
        expectRule<TrafficPedestrainRuleInfo>(type, onLane + R"(, "MinDuration": 2, "RepeatAlarmTime": 3})",
                                              "", [&](const auto& body) {
                                                  expectRegion(body);
                                                  EXPECT_EQ(body.nRepeatAlarmTime, 3U);
                                              });
}

TEST(RoadIncidentRules, KeepNoOriginThatTheyDontKnow) {
    // The first pair is written out because it sets the type for the two in braces. 0 is an origin
    // like 1; "2" and "-3" lie on either side of the two and are both held as -1.
    for (const auto& [origin, held] : {std::pair("0", 0), {"2", -1}, {"-3", -1}}) {
        const std::string config = std::string(R"({"EventOrigin": )") + origin + "}";
        RuleBuffer rules = readRules(listOf({rule("TrafficJamForbidInto", config)}));
        EXPECT_EQ(rules.body<TrafficJamForbidIntoRuleInfo>().nEventOrigin, held) << origin;
        const auto written = devcodec::json::Document::read(fieldsAlone(rules));
        // -1 stands for an origin that isn't known and must not reach the device as a number, so
        // the member reads as null. For 0 it must be there, although 0 often means that nothing
        // was set.
        EXPECT_EQ(written["EventOrigin"].isNull(), held == -1) << origin;
    }
}

} // namespace
