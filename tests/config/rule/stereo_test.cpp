// Rules of stereo cameras.

#include "config/rule/rules.h"

#include <devcodec/rule/stereo.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

// Checks the rules of stereo cameras field by field. Each expectRule parses a config into the body
// type named in its template argument, lets a lambda look at the fields, and then packs the rule
// and compares the text with what was sent. The configs grow out of shared beginnings, `people`
// and then `lasting`, and expectPeople checks the fields that come from the first of these.
// Several pairs of types share one body struct and are therefore run through a loop.
const std::string tracked = R"("TrackEnable": true)";
// The object is left open, so whoever uses `people` or `lasting` has to add the closing brace,
// even if no other member follows.
const std::string people = R"({"DetectRegion": [[0, 0], [0, 8191], [8191, 8191]], "Sensitivity": 5,
    "MinHeight": 60, "MaxHeight": 190)";
const std::string lasting = people + R"(, "MinDuration": 10, "ReportInterval": 30)";

// Fits any body that has fields of these names. The preset 3 is not in the config: it comes from
// the rule that rule() builds around it.
const auto expectPeople = [](const auto& body) {
    EXPECT_EQ(body.nPtzPresetId, 3);
    EXPECT_EQ(body.nDetectRegionNum, 3U);
    EXPECT_EQ(body.stuDetectRegion[1].ny, 8191);
    EXPECT_EQ(body.nMinHeight, 60);
    EXPECT_EQ(body.nMaxHeight, 190);
};

TEST(StereoRules, ComeBackAsTheyWereSent) {
    // `tracked` goes beside "Config" and not into it, since the flag is a member of the rule
    // itself.
    for (const char* type : {"ManStandDetection", "NearDistanceDetection"})
        expectRule<ManStandDetectionRuleInfo>(
            type, lasting + R"(, "DetectLine": [[1, 2], [3, 4]], "Threshold": 7, "DetectType": 2})", tracked,
            [](const auto& body) {
                expectPeople(body);
                EXPECT_EQ(body.bTrackEnable, 1);
                EXPECT_EQ(body.stuDetectLine[1].nx, 3);
                EXPECT_EQ(body.nDetectType, 2);
            });
    // PlanId is 0 here and still has to be in the written text, just like the numbers that aren't
    // 0.
    expectRule<ManNumDetectionRuleInfo>(
        "ManNumDetection",
        people + R"(, "Threshold": 7, "DetectType": 2, "StayDetectEnable": true, "StayMinDuration": 20,
            "ManNumAlarmEnable": true, "AreaID": 8, "PlanId": 0})",
        tracked, [](const auto& body) {
            expectPeople(body);
            EXPECT_EQ(body.nStayMinDuration, 20);
            EXPECT_EQ(body.nAreaID, 8U);
        });
    expectRule<StereoNumberStatRuleInfo>(
        "StereoNumberStat",
        people + R"(, "DetectLine": [[1, 2], [3, 4]], "EnterThreshold": 1, "ExitThreshold": 2,
            "InsideThreshold": 3, "Direction": "Both"})",
        tracked, [](const auto& body) {
            expectPeople(body);
            EXPECT_EQ(body.nExitThreshold, 2);
            // "Both" fits into the field. What happens to a longer word is tested with the whole
            // members.
            EXPECT_STREQ(body.szDirection, "Both");
        });
    expectRule<StereoFightDetectionRuleInfo>(
        "StereoFightDetection", people + R"(, "ActionType": "SingleFight"})", tracked, [](const auto& body) {
            expectPeople(body);
            // The word is stored as a number, "SingleFight" as 2, and the comparison of the texts
            // then needs the same word back.
            EXPECT_EQ(body.emActionType, 2);
        });
    for (const char* type : {"StereoFallDetection", "StereoStayDetection"})
        expectRule<StereoFallDetectionRuleInfo>(type, lasting + "}", tracked, [](const auto& body) {
            expectPeople(body);
            EXPECT_EQ(body.nReportInterval, 30);
        });
    expectRule<StereoDistanceDetectionRuleInfo>("StereoDistanceDetection",
                                                lasting + R"(, "DetectType": 1, "Distance": 150})", tracked,
                                                [](const auto& body) {
                                                    expectPeople(body);
                                                    EXPECT_EQ(body.nDistance, 150);
                                                });
    expectRule<StereoManNumDetectionRuleInfo>("StereoManNumDetection",
                                              lasting + R"(, "DetectType": 1, "Threshold": 4})", tracked,
                                              [](const auto& body) {
                                                  expectPeople(body);
                                                  EXPECT_EQ(body.nThreshold, 4);
                                              });
    // These two send no "TrackEnable", and they have nothing to check beyond the shared fields, so
    // expectPeople itself is the look.
    for (const char* type : {"StereoPramDetection", "StereoBigBaggageDetection"})
        expectRule<StereoPramDetectionRuleInfo>(type, lasting + "}", "", expectPeople);
    expectRule<StereoTicketEvadeDetectionRuleInfo>(
        "StereoTicketEvadeDetection", lasting + R"(, "ActionType": ["Climb", "Follow"]})", "",
        [](const auto& body) {
            expectPeople(body);
            // The words keep the order of the text, "Climb" as 3 before "Follow" as 1, and the
            // unused places up to eight are 0.
            EXPECT_THAT(body.emActionType, ElementsAre(3, 1, 0, 0, 0, 0, 0, 0));
        });
}

} // namespace
