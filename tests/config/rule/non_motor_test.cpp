// Rules about vehicles without a motor and their riders.

#include "config/rule/rules.h"

#include <devcodec/rule/non_motor.h>

using namespace devcodec::test;

namespace {

TEST(NonMotorRules, ComeBackAsTheyWereSent) {
    expectRules({
        {"NonMotorDetect", R"({"FeatureList": ["Category", "Helmet", "Sex"]})"},
        {"TrafficNonMotorOverload", R"({"LaneNumber": 1})"},
        {"TrafficNonMotorWithoutSafehat", R"({"LaneNumber": 2})"},
        {"TrafficNonMotorHoldUmbrella", R"({"LaneNumber": 3, "SnapInterval": -4, "SnapMotorcycle": true})"},
        {"NonMotorEntrying", R"({"DetectRegion": [[1, 2], [3, 4]], "MinDuration": 4000000000,
            "ReportInterval": 5, "Sensitivity": -6})"},
    });
}

// The first word of the list is a feature like any other.
TEST(NonMotorRules, DontTakeUnknownFeaturesForHelmets) {
    RuleBuffer rules = readRules(
        listOf({rule("NonMotorDetect", R"({"FeatureList": ["Sex", "Wings", null, "sex", "Category"]})")}));
    auto& body = rules.body<NonMotorDetectRuleInfo>();
    EXPECT_EQ(body.nFeatureListNum, 2U);
    EXPECT_EQ(body.emFeatureList[1], 13);
    body.emFeatureList[0] = 14;
    EXPECT_EQ(writtenConfig(rules), normal(R"({"FeatureList": [null, "Category"]})"));
}

} // namespace
