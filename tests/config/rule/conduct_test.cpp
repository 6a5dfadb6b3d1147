// Rules about what single people do, and how warm they are.

#include "config/rule/rules.h"

#include <devcodec/rule/conduct.h>

using namespace devcodec::test;

namespace {

// A piece of a config without braces of its own. It has to stand last in an object, after a comma,
// and whoever appends it adds the closing brace.
const std::string filter = R"("SizeFilter": {"BySize": true, "CalibrateBoxs": null, "AreaCalibrateBoxs": null,
    "RatioCalibrateBoxs": null})";

TEST(ConductRules, ComeBackAsTheyWereSent) {
    // MinDuration is -3 for phone calls and smoking but 4000000000 for PlayMobilephone, so the key
    // needs a signed field in some bodies and an unsigned or wider one in another.
    expectRules({
        {"PhoneCallDetect", R"({"DetectRegion": [[1, 2]], "MinDuration": -3, "Sensitivity": 4,
            "ReportInterval": 5, "RelateFace": true, )" +
                                filter + "}"},
        {"SmokingDetect",
         R"({"DetectRegion": [[1, 2]], "MinDuration": -3, "Sensitivity": 4, "ReportInterval": 5})"},
        {"HoldUmbrella", R"({"DetectRegion": [[1, 2]], "Sensitivity": -3, "MinDuration": 4,
            "TrackDuration": 5, "DetectRegionNumber": 4000000000})"},
        {"PlayMobilephone", R"({"DetectRegion": [[1, 2]], "MinDuration": 4000000000, "ReportInterval": 3,
            "Sensitivity": 4, "SizeFilter": null})"},
    });
    // Two type names share one body, so a change to FinanceContrabandDetectRuleInfo touches both
    // rules. The people's region has its own points, apart from DetectRegion: its second point is
    // [5, 6], hence ny 6.
    for (const char* type : {"FinanceContrabandDetect", "FinanceCashTransaction"})
        expectRule<FinanceContrabandDetectRuleInfo>(
            type, R"({"DetectRegion": [[1, 2]], "HumanDetectRegion": [[3, 4], [5, 6]],
                "MinDuration": 4000000000, "ReportInterval": 7})",
            "", [](const auto& body) { EXPECT_EQ(body.stuHumanDetectRegion[1].ny, 6); });
    // TempPickTime sits inside HumanTempParam in the config but directly in the body, as
    // nTempPickTime. The low threshold of -3 needs a signed field.
    expectRule<AnatomyTempDetectRuleInfo>(
        "AnatomyTempDetect",
        R"({"DetectRegion": [[1, 2]], "HighEnable": true, "LowEnable": false,
            "HighThresholdTemp": 38, "LowThresholdTemp": -3, "IsAutoStudy": true, "HighAutoOffset": 4,
            "LowAutoOffset": 5, "Sensitivity": 6, "IsCaptureNormal": true,
            "HumanTempParam": {"TempPickTime": 7}, )" +
            filter + "}",
        "", [](const auto& body) {
            EXPECT_EQ(body.stuDetectRegion[0].ny, 2);
            EXPECT_EQ(body.nHighThresholdTemp, 38);
            EXPECT_EQ(body.nTempPickTime, 7);
        });
}

} // namespace
