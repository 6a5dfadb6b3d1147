// Rules about crowds and queues.

#include "config/rule/rules.h"
#include "config/rule/type.h"

#include <devcodec/rule/crowd.h>

using namespace devcodec::test;

namespace {

// An open object: each config below adds its members and the closing brace.
const std::string region = R"({"DetectRegion": [[0, 0], [0, 8191], [8191, 8191]])";

// Works for any body with these two field names, and checks the points of region.
const auto expectRegion = [](const auto& body) {
    EXPECT_EQ(body.nDetectRegionNum, 3U);
    EXPECT_EQ(body.stuDetectRegion[1].ny, 8191);
};

TEST(CrowdRules, ComeBackAsTheyWereSent) {
    // TrackEnable goes beside the config, the rest into it. The empty polygon in ExcludeRegion is
    // counted, so the one with points stays at index 1. ArriveTimeout lies within Preset in the
    // config but directly in the body's patrol linkage.
    expectRule<RioterDetectionRuleInfo>(
        "RioterDetection",
        region + R"(, "AreaPercent": 200, "Sensitivity": 5, "MinDuration": 10, "ReportInterval": 30,
            "MinDetectRect": [[1, 2], [3, 4]], "TrackDuration": 40, "RioterThreshold": 50, "DetectModes": [6, 7],
            "CompareMode": "Above", "CompositeMode": 1, "RioterSecondThreshold": 60, "SecondCompareMode": "Below",
            "ExcludeRegion": [[], [[1, 2], [3, 4]]], "PatrolLinkage": {"Enable": true, "PatrolType": "Preset",
            "Preset": {"ArriveTimeout": 70}}})",
        R"("TrackEnable": true)", [](const auto& body) {
            expectRegion(body);
            EXPECT_EQ(body.nAreaPercent, 200);
            EXPECT_EQ(body.bTrackEnable, 1);
            EXPECT_EQ(body.stuMinDetectRect[1].nx, 3);
            EXPECT_EQ(body.nDetectModes[1], 7U);
            EXPECT_STREQ(body.szSecondCompareMode, "Below");
            EXPECT_EQ(body.nExcludeRegionNum, 2U);
            EXPECT_EQ(body.stuExcludeRegion[1].stuPoints[1].ny, 4U);
            EXPECT_EQ(body.stuPatrolLinkage.nArriveTimeout, 70U);
        });
    expectRule<DensityDetectionRuleInfo>(
        "DensityDetection",
        region + R"(, "Unit": 1, "Sensitivity": 5, "MinAlarmDensity": 250, "MinDuration": 10})", "",
        [](const auto& body) {
            expectRegion(body);
            EXPECT_EQ(body.nMinAlarmDensity, 250);
            EXPECT_EQ(body.nMinDuration, 10);
        });
    // The queue has a line besides its region, and the two are held in separate arrays.
    expectRule<QueueDetectionRuleInfo>(
        "QueueDetection",
        region + R"(, "DetectLine": [[1, 2], [3, 4]], "OccupyLineMargin": 1, "TriggerTime": 2, "Threshold": 3,
            "DetectType": 4, "PlanId": 5, "AreaID": 6, "StayDetectEnable": true, "StayMinDuration": 7,
            "ManNumAlarmEnable": true})",
        "", [](const auto& body) {
            expectRegion(body);
            EXPECT_EQ(body.stuDetectLine[1].ny, 4);
            EXPECT_EQ(body.nAreaID, 6);
            EXPECT_EQ(body.nStayMinDuration, 7);
        });
    expectRule<CrowdDetectionRuleInfo>(
        "CrowdDistriMap", R"({"GeneralAlarmEnable": true, "CrowdDensity": 1, "RegionAlarmEnable": true,
            "SlaveTrackEnable": true, "MinDuration": 2, "ReportInterval": 3, "Sensitivity": 4, "PeopleStatRegions": [
            {"Name": "The square before the main entrance", "Region": [[1, 2], [3, 4]], "PeopleNumLimit": 5,
             "MinDuration": 6, "ReportInterval": 7, "Sensitivity": 8}]})",
        R"("TrackEnable": true)", [](const auto& body) {
            EXPECT_EQ(body.bSlaveTrackEnable, 1);
            EXPECT_EQ(body.nPeopleStatRegionsNum, 1);
            // The name has 35 characters, but szName holds 31 and the terminating zero, so it is
            // cut after "entr".
            EXPECT_STREQ(body.stuPeopleStatRegions[0].szName, "The square before the main entr");
            EXPECT_EQ(body.stuPeopleStatRegions[0].stuRegion[1].ny, 4);
            EXPECT_EQ(body.stuPeopleStatRegions[0].nReportInterval, 7U);
        });
}

// A rule by itself is read into the caller's array of presets. All of it is written when nobody says how many
// it holds.
TEST(CrowdRules, KeepPresetsInTheCallersArray) {
    // Three entries, of which the rule is told of two. The spare one shows whether reading goes
    // past the capacity.
    PatrolPresetEntry presets[3] = {};
    RuleBuffer rules = readRules(listOf({rule("RioterDetection")}));
    auto& body = rules.body<RioterDetectionRuleInfo>();
    auto& linkage = body.stuPatrolLinkage;
    // The array and its capacity must be set before the body is parsed, since the parser fills the
    // caller's memory through this pointer. The array has to outlive its use through the body.
    linkage.pstuPresetList = presets;
    linkage.nPresetListCapacity = 2;
    const std::string list = R"([{"Index": 1, "StayTime": 10}, {"Index": 2, "StayTime": 20}, {"Index": 3}])";
    const auto text = devcodec::json::Document::read(
        R"({"Config": {"PatrolLinkage": {"Preset": {"ArriveTimeout": 5, "List": )" + list + "}}}}");
    // Reads into the body that already exists, so the pointer set above is still there when the
    // list is met. The root holds a Config member; it isn't the config itself.
    devcodec::config::ParseRuleBody(*devcodec::config::findRuleType(0xb), text.root(), &body, sizeof body);
    EXPECT_EQ(linkage.pstuPresetList, presets);
    // Three presets are sent and two fit. The count tells how many were stored, and the spare
    // entry keeps its zeros.
    EXPECT_EQ(linkage.nPresetListNum, 2U);
    EXPECT_EQ(presets[1].nStayTime, 20U);
    EXPECT_EQ(presets[2].nIndex, 0U);

    linkage.nPresetListCapacity = 3;
    // Pairs of the count that is told and the number of presets written, for a capacity of 3. A
    // count of 0 stands for not told and gives 3, a count of 2 is taken as it is, and 4 is cut to
    // the capacity.
    for (const auto& [told, written] : {std::pair(0U, 3), std::pair(2U, 2), std::pair(4U, 3)}) {
        linkage.nPresetListNum = told;
        const auto config = devcodec::json::Document::read(writtenConfig(rules));
        EXPECT_EQ(config.root()["PatrolLinkage"]["Preset"]["List"].size(), written) << told;
    }
}

} // namespace
