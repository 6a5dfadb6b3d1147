// Rules about people in danger.

#include "config/rule/rules.h"

#include <devcodec/rule/danger.h>

using namespace devcodec::test;

namespace {

// The object is left open on purpose: it has no closing brace, so whoever uses this text adds
// further members and then the "}". Printed alone it is not valid JSON. The lasting text below
// keeps the same rule.
const std::string region = R"({"DetectRegion": [[0, 0], [0, 8191], [8191, 8191]])";
const std::string lasting = region + R"(, "MinDuration": 10)";
// One member only, with neither a comma before it nor a brace after it, so the place that uses it
// must supply both. The boxes are null, which leaves BySize as the one value to check.
const std::string size = R"("SizeFilter": {"BySize": true, "CalibrateBoxs": null, "AreaCalibrateBoxs": null,
    "RatioCalibrateBoxs": null})";

// Point 1 is [0, 8191], so a reader that mixed up x and y would find 0 here and fail. The preset 3
// is in none of these configs; it comes from what the helpers put around them. The parameter is
// auto because each rule has a struct of its own with the same field names.
const auto expectRegion = [](const auto& body) {
    EXPECT_EQ(body.nPtzPresetId, 3);
    EXPECT_EQ(body.nDetectRegionNum, 3U);
    EXPECT_EQ(body.stuDetectRegion[1].ny, 8191);
};
// This runs expectRegion first, so it suits only rules whose config has both the three points and
// the size filter. bSizeFilter tells that a filter was there, bBySize what it said.
const auto expectSize = [](const auto& body) {
    expectRegion(body);
    EXPECT_EQ(body.bSizeFilter, 1);
    EXPECT_EQ(body.stuSizeFilter.bBySize, 1);
};

// Each call gives the rule's type, its config, the members that stand beside the config, and a
// check of the struct that was read. The checks catch a value that lands in the wrong field, which
// comparing text alone might not show.
TEST(DangerRules, ComeBackAsTheyWereSent) {
    expectRule<FightDetectionRuleInfo>(
        "FightDetection", lasting + R"(, "Sensitivity": 5, "DetectMode": "Both"})", "", [](const auto& body) {
            expectRegion(body);
            // The word is held as a number: "Both" is 3 here, and "ByAudio" is 2 in
            // NormalFightDetection below.
            EXPECT_EQ(body.emDetectMode, 3);
        });
    expectRule<TumbleDetectionRuleInfo>(
        "TumbleDetection",
        lasting + R"(, "ReportInterval": 30, "MinHeight": 60, "MaxHeight": 190, "Sensitivity": 5})", "",
        [](const auto& body) {
            expectRegion(body);
            EXPECT_EQ(body.nMaxHeight, 190);
        });
    expectRule<StayAloneDetectionRuleInfo>("StayAloneDetection",
                                           lasting + R"(, "ReportInterval": 4000000000, )" + size + "}", "",
                                           [](const auto& body) {
                                               expectSize(body);
                                               // 4000000000 is above 2147483647, the most a signed
                                               // 32-bit field can hold, so this fails if the field
                                               // loses its unsigned type.
                                               EXPECT_EQ(body.nReportInterval, 4000000000U);
                                           });
    expectRule<NormalFightDetectionRuleInfo>(
        "NormalFightDetection",
        lasting + R"(, "TrackDuration": 4, "Sensitivity": 5, "DetectMode": "ByAudio"})", "",
        [](const auto& body) { EXPECT_EQ(body.emDetectMode, 2); });
    expectRule<ElevatorAbnormalRuleInfo>(
        "ElevatorAbnormal",
        lasting + R"(, "ReportInterval": 30, "Sensitivity": 5, "Direction": [[1, 2], [3, 4]],
            "AbnormalAction": ["Reverse", "Stop"]})",
        R"("TrackEnable": true)", [](const auto& body) {
            EXPECT_EQ(body.stuDirection[1].nx, 3);
            // "Reverse" is 2 and stays first, in the order in which it was sent.
            EXPECT_EQ(body.emAbnormalAction[0], 2);
        });
    expectRule<ViolentThrowDetectionRuleInfo>(
        "ViolentThrowDetection",
        R"({"Sensitivity": 5, "Regions": [{"RegionName": "Yard", "DetectRegion": null},
            {"RegionName": "Gate", "DetectRegion": [[1, 2], [3, 4], [5, 6], [7, 8]]}]})",
        "", [](const auto& body) {
            // A region whose points are null still counts, so "Yard" keeps index 0 and "Gate"
            // index 1.
            EXPECT_EQ(body.nRegionsNum, 2);
            EXPECT_STREQ(body.stuRegions[0].szRegionName, "Yard");
            EXPECT_EQ(body.stuRegions[1].stuDetectRegion[3].ny, 8);
        });
    expectRule<HighTossDetectionRuleInfo>(
        "HighTossDetection",
        region + R"(, "Sensitivity": 5, "TrackEnable": true, "TrackPointNum": 6, "TrackLineLevel": 7,
            "Color": "White", )" +
            size + "}",
        "", [](const auto& body) {
            expectSize(body);
            EXPECT_EQ(body.bTrackEnable, 1);
            EXPECT_EQ(body.nTrackLineLevel, 7U);
            EXPECT_EQ(body.emColor, 6);
        });
    // The filter is optional, so the rule is tried without it and with it. The empty text adds
    // nothing to the config, not even a comma.
    for (const std::string& filter : {std::string(), ", " + size})
        expectRule<DistressDetectionRuleInfo>(
            "DistressDetection", lasting + R"(, "ReportInterval": 30, "Sensitivity": 5)" + filter + "}", "",
            [&](const auto& body) {
                expectRegion(body);
                // Expected are 0 for the empty text and 1 for the other, so a missing filter can
                // be told from one that is there.
                EXPECT_EQ(body.bSizeFilter, !filter.empty());
            });
}

// Of an escalator's two actions either may be none.
TEST(DangerRules, KeepActionsInTheirPlaces) {
    RuleBuffer rules =
        readRules(listOf({rule("ElevatorAbnormal", R"({"AbnormalAction": ["Halt", "Reverse"]})")}));
    auto& body = rules.body<ElevatorAbnormalRuleInfo>();
    // "Halt" is not a known action, yet "Reverse" stays at index 1 instead of moving up to 0.
    EXPECT_EQ(body.emAbnormalAction[1], 2);
    // The gap is written as null, since leaving it out would make "Reverse" the first action.
    EXPECT_THAT(fieldsAlone(rules), testing::HasSubstr(R"("AbnormalAction" : [ null, "Reverse" ])"));
    // body refers into the buffer, so these two assignments change what is written next. The
    // values {1, 0} give just "Stop": a zero at the end is dropped, while a zero before another
    // action becomes null.
    body.emAbnormalAction[0] = 1;
    body.emAbnormalAction[1] = 0;
    EXPECT_THAT(writtenConfig(rules), testing::HasSubstr(R"("AbnormalAction" : [ "Stop" ])"));
}

} // namespace
