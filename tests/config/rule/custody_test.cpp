// Rules about guards and the people they watch.

#include "config/rule/rules.h"

#include <devcodec/rule/custody.h>

using namespace devcodec::test;

namespace {

// Left open, as is lasting, which is built from it and so must come after it. Each user adds the
// closing brace.
const std::string region = R"({"DetectRegion": [[0, 0], [0, 8191], [8191, 8191]])";
const std::string lasting = region + R"(, "MinDuration": 10, "ReportInterval": 30)";
const std::string noSize = R"("SizeFilter": null)";

const auto expectLasting = [](const auto& body) {
    EXPECT_EQ(body.nDetectRegionNum, 3U);
    EXPECT_EQ(body.stuDetectRegion[1].ny, 8191);
    // The cast makes this a comparison of two ints, whichever integer type a body uses for the
    // interval.
    EXPECT_EQ(static_cast<int>(body.nReportInterval), 30);
};

TEST(CustodyRules, ComeBackAsTheyWereSent) {
    // The direction and the middle of the bed are both given as two points, each in an array of
    // its own.
    expectRule<PrisonerRiseDetectionRuleInfo>(
        "PrisonerRiseDetection",
        lasting + R"(, "Direction": [[1, 2], [3, 4]], "BedMiddleLine": [[5, 6], [7, 8]], "BedSide": 1, )" +
            noSize + "}",
        "", [](const auto& body) {
            expectLasting(body);
            EXPECT_EQ(body.stuDirection[1].nx, 3);
            EXPECT_EQ(body.stuBedMiddleLine[0].ny, 6);
        });
    // "BySentry" is held as 2 and "OutPersonLimit" as 4. PersonLimit is a pair of numbers, and
    // index 1 is the 4 of [1, 4].
    expectRule<LeaveDetectionRuleInfo>(
        "LeaveDetection",
        lasting +
            R"(, "Mode": "BySentry", "TriggerMode": ["OutPersonLimit", "NoPerson"], "PersonLimit": [1, 4], )" +
            noSize + "}",
        "", [](const auto& body) {
            expectLasting(body);
            EXPECT_EQ(body.emMode, 2);
            EXPECT_EQ(body.emTriggerMode[0], 4);
            EXPECT_EQ(body.nPersonLimit[1], 4);
        });
    expectRule<OnDutyDetectionRuleInfo>(
        "OnDutyDetection", lasting + R"(, "TemplateRegion": [[[1, 2], [3, 4]], [[5, 6], [7, 8]]]})", "",
        [](const auto& body) {
            expectLasting(body);
            EXPECT_EQ(body.nTemplateRegionNum, 2U);
            // The templates are a list of point lists: the first index picks the template, the
            // second the point. The second template begins with [5, 6].
            EXPECT_EQ(body.stuTemplateRegion[1][0].nx, 5);
        });
    expectRules({
        {"GetOutBedDetection", lasting + R"(, "AssisDectLine": [[1, 2]]})"},
        {"PatrolDetection", lasting + R"(, "PatrolTime": 600, )" + noSize + "}"},
        {"ShootingScoreRecognition", region + R"(, "Round": 10, "Sensitivity": 5, "Caliber": 9})"},
        {"SleepDetect", lasting + R"(, "Sensitivity": 5})"},
    });
}

// What newer devices may say.
TEST(CustodyRules, TellUnknownWordsFromNone) {
    // Reads one LeaveDetection rule, so that the cases differ in their config alone.
    const auto read = [](const std::string& config) {
        return readRules(listOf({rule("LeaveDetection", config)}));
    };
    RuleBuffer newer = read(R"({"Mode": "ByRobot", "TriggerMode": ["static", "Asleep"]})");
    const auto& body = newer.body<LeaveDetectionRuleInfo>();
    // An unknown mode is 255, apart from the 0 of a missing one. On writing, Mode is then left out
    // and not given a wrong word.
    EXPECT_EQ(body.emMode, 255);
    // Unknown trigger modes keep their place, unlike unknown actions of CrossRegionDetection,
    // which are dropped. "Asleep" becomes 0 and is written as "Unknown"; "static" becomes 3 and
    // comes back in its usual spelling, "Static".
    EXPECT_EQ(body.nTriggerModeNum, 2);
    EXPECT_EQ(body.emTriggerMode[0], 3);
    EXPECT_EQ(body.emTriggerMode[1], 0);
    EXPECT_THAT(fieldsAlone(newer), testing::HasSubstr(R"([ "Static", "Unknown" ])"));
    EXPECT_THAT(fieldsAlone(newer), testing::Not(testing::HasSubstr(R"("Mode")")));

    // No mode at all gives 0, and a known word is found whatever its case: "bypatrol" gives 1.
    EXPECT_EQ(read("{}").body<LeaveDetectionRuleInfo>().emMode, 0);
    EXPECT_EQ(read(R"({"Mode": "bypatrol"})").body<LeaveDetectionRuleInfo>().emMode, 1);
}

} // namespace
