// Rules about vehicles that are not where they belong.

#include "config/rule/rules.h"

#include <devcodec/rule/lane.h>

using namespace devcodec::test;

namespace {

// Left without its closing brace, so that each rule can add members of its own. inConfig below
// ends in that brace and so must come last.
const std::string region = R"({"LaneNumber": 1, "DetectRegion": [[0, 0], [0, 8191], [8191, 8191]])";

// "TrackEnable" where devices get it.
const char* const inConfig = R"(, "TrackEnable": true})";
// No comma and no brace here, since this is passed as a separate argument for the members around
// the config. The last test in this file shows which of the two places counts when they disagree.
const char* const beside = R"("TrackEnable": true)";

// Lane and region come from the config text above. The time sections don't; the helpers add them
// around it. Day 6 and section 9 are the last of a week with ten sections a day, so a schedule cut
// short would fail here.
const auto expectRegion = [](const auto& body) {
    EXPECT_EQ(body.nLaneNumber, 1U);
    EXPECT_EQ(body.nDetectRegionNum, 3U);
    EXPECT_EQ(body.stuDetectRegion[2].nx, 8191);
    EXPECT_EQ(body.stuTimeSection[6][9].endHour, 19);
};

TEST(LaneRules, ComeBackAsTheyWereSent) {
    // Eight types share one struct, so each of them is tried with the full set of members,
    // including those that may matter to one type only, such as BackCarDisplacement.
    for (const char* type :
         {"TrafficWrongRoute", "TrafficCrossLane", "TrafficOverLine", "TrafficTurnLeft", "TrafficTurnRight",
          "TrafficYellowInRoute", "TrafficVehicleInRoute", "TrafficBacking"})
        expectRule<TrafficWrongRouteRuleInfo>(
            type,
            region + R"(, "Sensitivity": 200, "Direction": [[1, 2], [3, 4]], "DelayTime": 4000000000,
                "SnapWhiteSolidLine": 2, "BackCarDisplacement": 3)" +
                inConfig,
            beside, [](const auto& body) {
                expectRegion(body);
                EXPECT_EQ(body.bTrackEnable, 1);
                // 200 is above 127 and would come out negative from a signed byte.
                EXPECT_EQ(body.nSensitivity, 200);
                EXPECT_EQ(body.stuDirection[1].nx, 3);
                EXPECT_EQ(body.nDelayTime, 4000000000U);
                EXPECT_EQ(body.nBackCarDisplacement, 3U);
            });
    // A null direction must come back as null, unlike in the rules above, which have both points.
    expectRule<TrafficRetrogradeRuleInfo>("TrafficRetrograde",
                                          region + R"(, "Legal": true, "Direction": null, "MinDuration": 2,
                                              "ReverseDisplacement": 3)" +
                                              inConfig,
                                          beside, [](const auto& body) {
                                              expectRegion(body);
                                              EXPECT_EQ(body.bLegal, 1);
                                              EXPECT_EQ(body.nReverseDisplacement, 3U);
                                          });
    // The type as text has a hyphen, which a C++ name can't have, so it can't be made from the
    // name of the struct.
    expectRule<TrafficUTurnRuleInfo>("TrafficU-Turn",
                                     region + R"(, "TriggerAngle": 45, "SizeFilter": {"BySize": true,
                                         "CalibrateBoxs": null, "AreaCalibrateBoxs": null,
                                         "RatioCalibrateBoxs": null})" +
                                         inConfig,
                                     beside, [](const auto& body) {
                                         expectRegion(body);
                                         EXPECT_EQ(body.nTriggerAngle, 45);
                                         EXPECT_EQ(body.stuSizeFilter.bBySize, 1);
                                     });
    // 200, 201 and 202 sit in members that are easily confused. They differ by one, so an exchange
    // is seen, and each is too large for a signed byte.
    expectRule<TrafficVehicleInBusRouteRuleInfo>(
        "TrafficVehicleInBusRoute",
        region + R"(, "Sensitivity": 200, "CarTypeInBusLane": 201, "Enclosure": 202)" + inConfig, beside,
        [](const auto& body) {
            expectRegion(body);
            EXPECT_EQ(body.nCarTypeInBusLane, 201);
            EXPECT_EQ(body.nEnclosure, 202);
        });
    // "TrackEnable" is given in neither place here, which is why the config closes its own brace
    // and the third argument is empty.
    expectRule<TrafficOverYellowLineRuleInfo>(
        "TrafficOverYellowLine", region + R"(, "Sensitivity": 2, "OverWhiteLine": true, "DelayTime": 3})", "",
        [](const auto& body) {
            expectRegion(body);
            EXPECT_EQ(body.bOverWhiteLine, 1);
        });
    // This config has no region, so expectRegion, which asks for three points, can't be used; the
    // direction is checked instead.
    expectRule<TrafficNonMotorInMotorRouteRuleInfo>(
        "TrafficNonMotorInMotorRoute",
        R"({"LaneNumber": 1, "SnapMotorcycle": true, "Direction": [[1, 2], [3, 4]]})", "",
        [](const auto& body) { EXPECT_EQ(body.stuDirection[1].ny, 4); });
    // The threshold is signed and must keep its -4.
    expectRule<TrafficPassNotInOrderRuleInfo>(
        "TrafficPassNotInOrder",
        R"({"LaneNumber": 1, "FollowTime": 2, "SnapMode": 3, "SpaceOccThreshold": -4})", "",
        [](const auto& body) { EXPECT_EQ(body.nSpaceOccThreshold, -4); });
}

TEST(LaneRules, AreTrackedWhereverTheDeviceSaysSo) {
    // Each row gives the config, the members around it and the expected flag. The value beside the
    // config wins when both are there: true inside with false outside gives 0, and the reverse
    // gives 1. The one inside counts only when there is none outside, as in the first row.
    const struct {
        const char* config;
        const char* around;
        int tracked;
    } cases[] = {
        {R"({"TrackEnable": true})", "", 1},
        {"{}", R"("TrackEnable": true)", 1},
        {R"({"TrackEnable": true})", R"("TrackEnable": false)", 0},
        {R"({"TrackEnable": false})", R"("TrackEnable": true)", 1},
    };
    // Both texts are added to the message, because without them a failure would not tell which row
    // it came from.
    for (const auto& [config, around, tracked] : cases) {
        RuleBuffer rules = readRules(listOf({rule("TrafficRetrograde", config, around)}));
        EXPECT_EQ(rules.body<TrafficRetrogradeRuleInfo>().bTrackEnable, tracked) << config << around;
    }
}

} // namespace
