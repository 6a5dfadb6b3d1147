// Rules about fire, smoke and sparks.

#include "config/rule/rules.h"

#include <devcodec/rule/fire.h>

using namespace devcodec::test;

namespace {

TEST(FireRules, ComeBackAsTheyWereSent) {
    // Fire and smoke share one struct, so both types run through the same config. Sensitivity is
    // negative and RepeatAlarmTime is above the signed 32-bit range, which holds the one field to
    // a signed type and the other to an unsigned one.
    for (const char* type : {"FireDetection", "SmokeDetection"})
        expectRule<FireDetectionRuleInfo>(
            type, R"({"DetectRegion": [[1, 2], [3, 4], [5, 6]], "MinDuration": 7, "Sensitivity": -8,
                "RepeatAlarmTime": 4000000000, "RepeatAlarmEnable": true, "OverlapThreshold": 9})",
            "", [](const auto& body) {
                EXPECT_EQ(body.nDetectRegionNum, 3U);
                EXPECT_EQ(body.nRepeatAlarmTime, 4000000000U);
            });
    expectRules({{"ElectroSparkDetection", R"({"DetectRegion": [[1, 2]], "MinDuration": 7})"}});
}

} // namespace
