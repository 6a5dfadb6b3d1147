// Rules that guard a place such as a cash machine, and the camera and the microphone there.

#include "config/rule/rules.h"

#include <devcodec/rule/guard.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

TEST(GuardRules, ComeBackAsTheyWereSent) {
    expectRules({
        {"PasteDetection", R"({"DetectRegion": [[1, 2]], "MinDuration": 3, "Sensitivity": 4})"},
        {"Preservation", R"({"DetectRegion": [[1, 2]], "MinDuration": 3})"},
        {"TailDetection", R"({"DetectRegion": [[1, 2]], "MinDuration": 3, "Sensitivity": 4, "Distance": 5})"},
        {"VideoAbnormalDetection",
         R"({"DetectRegion": null, "MinDuration": 3, "Sensitivity": 200, "DetectType": ["Loss", "NoVideoData"],
             "Threshold": [5, -6]})"},
    });
}

// It has neither a preset nor kinds of objects.
TEST(GuardRules, HearWhatIsUnusual) {
    // The whole rule is written out here, because the rule helper would add the members that this
    // one lacks. The name stands outside "Config", yet it is found in the body's szName.
    RuleBuffer rules = readRules(R"([{"Type": "AudioAbnormalDetection", "Name": "Hall", "Enable": true,
                       "Config": {"Decibel": 60, "Frequency": -5, "MinDuration": 3}}])");
    EXPECT_STREQ(rules.body<AudioAbnormalDetectionRuleInfo>().szName, "Hall");
    EXPECT_EQ(writtenConfig(rules), normal(R"({"Decibel": 60, "Frequency": -5, "MinDuration": 3})"));
}

TEST(GuardRules, KeepEachThresholdWithItsDisturbance) {
    RuleBuffer rules = readRules(listOf(
        {rule("VideoAbnormalDetection",
              R"({"DetectType": ["cover", "Ghosts", null, "Blur"], "Threshold": [10, 20, 30, 40]})")}));
    const auto& body = rules.body<VideoAbnormalDetectionRuleInfo>();
    // "Ghosts" and null are passed over, while "cover" is known although it begins with a small
    // letter. Their places in the list were 0 and 3, so of the thresholds 10, 20, 30, 40 only 10
    // and 40 may remain.
    EXPECT_EQ(body.nDetectTypeNum, 2U);
    EXPECT_EQ(body.byDetectType[1], 9);
    // ASSERT ends the test if the count is wrong, since the next two lines are of no use without
    // two thresholds.
    ASSERT_EQ(body.nThresholdNum, 2U);
    EXPECT_EQ(body.nThreshold[0], 10);
    EXPECT_EQ(body.nThreshold[1], 40);

    // body still refers to the earlier rules, so the new ones must be asked for their body again.
    // "Blur" is at index 1, where the list of thresholds has no number.
    rules = readRules(
        listOf({rule("VideoAbnormalDetection", R"({"DetectType": ["Ghosts", "Blur"], "Threshold": [10]})")}));
    EXPECT_EQ(rules.body<VideoAbnormalDetectionRuleInfo>().nThresholdNum, 1U);
}

} // namespace
