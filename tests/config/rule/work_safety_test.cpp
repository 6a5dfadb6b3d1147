// Rules about places of work.

#include "config/rule/rules.h"

#include <devcodec/rule/work_safety.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

// What a device sends about one garment, or about all four.
const std::string garment = R"({"Enable": true, "Weared": false, "DetectColor": true, "Color": "Gray"})";
// The leading comma lets these members follow others in an object that is still open; whoever
// appends them has to close it. AlarmTime is above 2147483647, the largest signed 32-bit number,
// so it comes back whole just if it is kept unsigned or in a wider type.
const std::string times = R"(, "AlarmTime": 4000000000, "AlarmRepeatTime": 2, "Sensitivity": 3)";
const std::string vest = R"({"WorkVest": )" + garment + times + "}";
// Left without its closing brace, unlike vest, so that a test can put NoHat behind it or close it
// at once with a brace of its own.
const std::string all = R"({"Helmet": )" + garment + R"(, "WorkClothes": )" + garment + R"(, "WorkVest": )" +
                        garment + R"(, "WorkPants": )" + garment + times;

TEST(WorkSafetyRules, ComeBackAsTheyWereSent) {
    // The empty name between two chef's colours has to keep its place, or Red would move up from
    // the third to the second.
    expectRules({
        {"HelmetDetection", R"({"DetectRegion": [[1, 2]], "DectRegionNumber": 3})"},
        {"SmartKitchenClothesDetection", R"({"DetectRegion": [[1, 2]], "MaskEnable": true,
            "ChefHatEnable": false, "ChefClothesEnable": true, "ChefClothesColors": ["White", "", "Red"],
            "ReportInterval": 4000000000, "Sensitivity": 3, "MinDuration": 4, "SizeFilter": null})"},
    });
    // Three descriptions go in: a vest alone, then the four garments twice. The second NoHat lacks
    // TypeLegal, Type, AlarmType and AlarmOriented, so the record has to tell a missing member
    // from one that was sent.
    expectRule<WorkClothesDetectionRuleInfo>(
        "WorkClothesDetection",
        R"({"DetectRegion": null, "WorkClothesDescription": [)" + vest + ", " + all +
            R"(, "NoHat": {"Enable": true, "TypeLegal": 0, "Type": "cap", "MinDuration": 4,
                "ReportInterval": 5, "Sensitivity": 6, "AlarmType": 7, "AlarmOrder": 8, "AlarmOriented": 9}},
            )" +
            all + R"(, "NoHat": {"Enable": false, "MinDuration": 4, "ReportInterval": 5,
                "Sensitivity": 6, "AlarmOrder": 8}}]})",
        "", [](const auto& body) {
            // No member of the text holds this number; it follows from which garments are there.
            // WorkVest alone gives 3, the four together give 0.
            EXPECT_EQ(body.stuWorkClothesDescription[0].emClothesType, 3);
            EXPECT_EQ(body.stuWorkClothesDescription[0].stuWorkVest.emColor, 7);
            EXPECT_EQ(body.stuWorkClothesDescription[1].emClothesType, 0);
            // The TypeLegal of 0 that was sent is held as 1. The third description has a NoHat
            // without TypeLegal, and its field is 0, which keeps the two cases apart when the
            // record is written.
            EXPECT_EQ(body.stuWorkClothesDescription[1].stuNoHat.nTypeLegal, 1U); // 0 stands for none
            EXPECT_EQ(body.stuWorkClothesDescription[2].stuNoHat.nTypeLegal, 0U);
        });
    // Here WorkClothesDescription is one object inside a statistic, not a list as in the rule
    // above. The second statistic leaves out ConditionExpr, and the brace before its TriggerNum
    // closes the garments.
    expectRule<WorkStatDetectionRuleInfo>("WorkStatDetection",
                                          R"({"DetectRegion": [[1, 2]], "DectRegionNumber": 3,
            "RuleType": ["SingleWorker", "NoWorkLeader"], "WorkStatDescription": [
            {"WorkClothesDescription": )" + vest +
                                              R"(, "TriggerNum": 4, "ConditionExpr": 2,
                "StatInterval": 5, "AlarmTime": 6, "AlarmRepeatTime": 7, "Sensitivity": 8},
            {"WorkClothesDescription": )" + all +
                                              R"(}, "TriggerNum": 4, "StatInterval": 5, "AlarmTime": 6,
                "AlarmRepeatTime": 7, "Sensitivity": 8}]})",
                                          "", [](const auto& body) {
                                              EXPECT_EQ(body.emRuleType[1], 3);
                                              EXPECT_EQ(body.nWorkStatDescriptionNum, 2U);
                                              EXPECT_EQ(body.stuWorkStatDescription[0].nConditionExpr, 2);
                                              EXPECT_EQ(body.stuWorkStatDescription[1].nSensitivity, 8U);
                                          });
}

TEST(WorkSafetyRules, WatchConveyorBelts) {
    // A MaxThreshold of -19 needs a signed field and a LoadingThreshold of 4000000000 an unsigned
    // or wider one, so the two can't share one 32-bit type.
    expectRule<ConveyerBeltDetectionRuleInfo>(
        "ConveyerBeltDetection", R"({"DetectRegion": [[1, 2]], "RuleType": "Bulk", "MinDuration": 3,
            "ReportInterval": 4, "Sensitivity": 5, "ComparetLine": [[6, 7], [8, 9]],
            "SizeFilterThreshold": 10, "WarningThreshold": 11, "DowntimeThreshold": 12,
            "CoalRatioLevel": [{"CoalLevelMin": 0.5, "CoalLevelMax": 1.5, "AlarmOutMode": 2}],
            "ClogThreshold": 13, "IsMoveAlarm": 14, "RunOffFlag": 15, "ArticleType": "AnchorRod",
            "ConveyorBeltWidth": 16, "LoadingRateReportInterval": 17, "LoadingThreshold": 4000000000,
            "AlarmLevelThreshold": [{"MinThreshold": 18, "MaxThreshold": -19, "MinCmpType": 20,
                "MaxCmpType": 21, "AlarmLevel": 22, "AlarmRuleType": "Bulk"}]})",
        "", [](const auto& body) {
            // Bulk stands for 5 here but for 4 in AlarmRuleType below: the two members number
            // their words separately, and one list of words can't serve both.
            EXPECT_EQ(body.emRuleType, 5);
            EXPECT_EQ(body.stuComparetLine[1].nx, 8);
            EXPECT_EQ(body.stuCoalRatioLevel[0].nAlarmOutMode, 2);
            EXPECT_EQ(body.stuAlarmLevelThreshold[0].emAlarmRuleType, 4);
        });
}

// The first point is null and the second is [8, 9]. If the reader skipped the null, 8 would land
// in place 0 and the end of the line would become its start.
TEST(WorkSafetyRules, KeepThePlacesOfAComparedLine) {
    RuleBuffer rules =
        readRules(listOf({rule("ConveyerBeltDetection", R"({"ComparetLine": [null, [8, 9]]})")}));
    EXPECT_EQ(rules.body<ConveyerBeltDetectionRuleInfo>().stuComparetLine[1].nx, 8);
}

TEST(WorkSafetyRules, WatchSafetyBelts) {
    // The two conditions differ in Exist as well as in WearType, so members that end up in the
    // wrong place show.
    expectRule<ElectricBeltDetectionRuleInfo>(
        "ElectricBeltDetection",
        R"({"DetectRegion": [[1, 2]], "SizeFilter": null, "DetectCond": [
            {"Exist": true, "Description": {"WearType": "LowHanging"}},
            {"Exist": false, "Description": {"WearType": "Normal"}}]})",
        "", [](const auto& body) {
            EXPECT_EQ(body.nDetectCondNum, 2);
            EXPECT_EQ(body.stuDetectCond[0].emWearType, 4);
        });
}

// Colours of a caller who counts more than there are: the record itself stays as it is.
TEST(WorkSafetyRules, DontWriteToTheCallersRecord) {
    RuleBuffer rules = readRules(listOf({rule("SmartKitchenClothesDetection")}));
    auto& body = rules.body<SmartKitchenClothesDetectionRuleInfo>();
    // Of the ten that are claimed, eight are written. The limit has to be applied to a copy of the
    // count, because the caller's own number must still be 10 afterwards.
    body.nChefClothesColorsNum = 10;
    const auto written = devcodec::json::Document::read(writtenConfig(rules));
    EXPECT_EQ(written["ChefClothesColors"].size(), 8);
    EXPECT_EQ(body.nChefClothesColorsNum, 10U);
}

} // namespace
