// Rules that count people, and show where they are and which seats are taken.

#include "config/rule/rules.h"

#include <devcodec/rule/counting.h>

using namespace devcodec::test;

namespace {

// A complete config with its closing brace, unlike the open pieces in other tests. The word
// "Entrance" must stay in it, because a later step looks for it and puts another word in its
// place.
const std::string numberStat = R"({"DetectRegion": [[0, 0], [0, 8191]], "DetectLine": [[1, 2], [3, 4]],
    "Direction": [[5, 6], [7, 8]], "Type": "Entrance", "UpperLimit": 11, "ReportInterval": 12,
    "RecordInterval": 13, "EnterThreshold": 14, "ExitThreshold": 15, "InsideThreshold": 16, "PlanId": 17,
    "AreaID": 18, "StayMinDuration": 1800, "AttrEnable": true, "DuplicateRemove": {"Enable": true,
    "Sensitivity": 19, "Type": 20, "BeginTime": {"Hour": 7, "Minute": 30}, "EndTime": {"Hour": 19, "Minute": 0}}})";

// This goes beside the config and not into it, as the third argument of expectRule. It has no
// outer braces.
const std::string remote = R"("RemoteEventHandler": {"AlarmOutEnable": true, "AlarmOutChannels": [2],
    "RecordEnable": false, "TimeSection": )" +
                           ruleSchedule() + "}";

TEST(CountingRules, ComeBackAsTheyWereSent) {
    expectRule<FlowStatRuleInfo>("FlowStat",
                                 R"({"UpperLimit": 1, "Period": 2, "DetectLine": [[1, 2], [3, 4]]})", "",
                                 [](const auto& body) {
                                     EXPECT_EQ(body.nPeriod, 2);
                                     EXPECT_EQ(body.stuDetectLine[1].nx, 3);
                                 });
    // Both type names are read into the same body, from the same config and the same remote
    // linkage.
    for (const char* type : {"NumberStat", "NumberStatPlan"})
        expectRule<NumberStatRuleInfo>(type, numberStat, remote, [](const auto& body) {
            EXPECT_EQ(body.emType, 1);
            EXPECT_EQ(body.stuDirection[1].nx, 7);
            EXPECT_EQ(body.nInsideThreshold, 16);
            EXPECT_EQ(body.stuRemoteEventHandler.bAlarmOutEnable, 1);
            // The first index is the day and the second the section within it, so this looks at
            // the tenth section of the seventh day.
            EXPECT_EQ(body.stuRemoteTimeSection[6][9].beginHour, 9);
            EXPECT_EQ(body.stuDuplicateRemove.stuEndTime.nHour, 19);
            EXPECT_EQ(body.bAttrEnable, 1);
        });
    std::string inRegion = numberStat;
    // The 8 is the length of "Entrance". If the word were gone from numberStat, find would return
    // npos and replace would throw std::out_of_range.
    inRegion.replace(inRegion.find("Entrance"), 8, "Region");
    // "Region" is held as 0, the same number that a config without a Type gives.
    expectRule<NumberStatRuleInfo>("NumberStat", inRegion, remote,
                                   [](const auto& body) { EXPECT_EQ(body.emType, 0); });
    expectRules({{"GenerateGraphDetection", R"({"PlanId": 4000000000})"}});
    // A plain and a plan rule share this body too. PlanId is unsigned here, and a null SizeFilter
    // is part of what is sent.
    for (const char* type : {"HeatMap", "HeatMapPlan"})
        expectRule<HeatMapRuleInfo>(type, R"({"DetectRegion": [[1, 2]], "PlanId": 17, "SizeFilter": null})",
                                    "", [](const auto& body) {
                                        EXPECT_EQ(body.nDetectRegionNum, 1U);
                                        EXPECT_EQ(body.nPlanId, 17U);
                                    });
    // The interval of -2 needs a signed field, while points and seat counts are compared as
    // unsigned numbers. ExcludeRegion is an empty list, not null.
    expectRule<SeatingRateDetectionRuleInfo>(
        "SeatingRateDetection",
        R"({"DetectRegion": [[1, 2], [3, 4], [5, 6]], "ExcludeRegion": [], "MinDuration": 1, "ReportInterval": -2,
            "Sensitivity": 3, "DetectType": 4, "MinHeight": 5, "MaxHeight": 6, "PeriodicReportInterval": 7,
            "Threshold": 8, "DetectionDuration": 9, "RecordedSceneType": 10, "SeatCount": 11})",
        "", [](const auto& body) {
            EXPECT_EQ(body.stuDetectRegion[2].ny, 6U);
            EXPECT_EQ(body.nReportInterval, -2);
            EXPECT_EQ(body.nSeatCount, 11U);
        });
}

TEST(CountingRules, AreReadFromWhatIsThere) {
    // Reads a single NumberStat rule from the given config, so that each case below differs in its
    // config alone.
    const auto number = [](const std::string& config) {
        return readRules(listOf({rule("NumberStat", config)}));
    };
    // A missing Type gives 0, and "entrance" gives 1 although its case differs from the usual
    // spelling.
    EXPECT_EQ(number("{}").body<NumberStatRuleInfo>().emType, 0);
    EXPECT_EQ(number(R"({"Type": "entrance"})").body<NumberStatRuleInfo>().emType, 1);
    // An unknown word gets a number of its own, 2, and is written back as an empty string, so
    // "Gate" itself is lost. The end time has an hour but no minute, and its hour of 5 isn't
    // taken: nHour stays 0.
    RuleBuffer other = number(R"({"Type": "Gate", "DuplicateRemove": {"EndTime": {"Hour": 5}}})");
    EXPECT_EQ(other.body<NumberStatRuleInfo>().emType, 2);
    EXPECT_EQ(other.body<NumberStatRuleInfo>().stuDuplicateRemove.stuEndTime.nHour, 0);
    EXPECT_THAT(fieldsAlone(other), testing::HasSubstr(R"("Type" : "")"));

    // Thirty items, two of which aren't points. They are passed over without using up room: 28
    // points remain and the field takes 20 of them, the first being [3, 4]. CrossRegionDetection
    // counts differently, since there such items use up places among the first 20.
    std::vector<std::string> points(30, "[3, 4]");
    points[0] = "null";
    points[1] = "[5]";
    RuleBuffer seats =
        readRules(listOf({rule("SeatingRateDetection", R"({"ExcludeRegion": )" + listOf(points) + "}")}));
    const auto& body = seats.body<SeatingRateDetectionRuleInfo>();
    EXPECT_EQ(body.nExcludeRegionNum, 20U);
    EXPECT_EQ(body.stuExcludeRegion[0].ny, 4U);
    EXPECT_EQ(body.nDetectRegionNum, 0U);
}

TEST(CountingRules, HaveNoLineWithANegativeCount) {
    RuleBuffer rules = readRules(listOf({rule("FlowStat", R"({"DetectLine": [[1, 2], [3, 4]]})")}));
    // A negative count is treated as no points, and the key is left out altogether. Taken as an
    // unsigned number, -1 would be a huge count.
    rules.body<FlowStatRuleInfo>().nDetectLineNum = -1;
    EXPECT_THAT(writtenConfig(rules), testing::Not(testing::HasSubstr("DetectLine")));
}

} // namespace
