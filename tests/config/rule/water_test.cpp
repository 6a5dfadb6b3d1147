// Rules about rivers and other waters.

#include "config/rule/rules.h"

using namespace devcodec::test;

namespace {

// Sends two rules about waters through expectRules; their fractions, such as 75.5 and 0.5, are
// exact in binary, so they can come back without rounding.
TEST(WaterRules, ComeBackAsTheyWereSent) {
    expectRules({
        {"FloatingObjectDetection",
         R"({"DetectRegion": [[1, 2]], "AlarmThreshold": 75.5, "AlarmInterval": 3, "DataUpload": true,
             "UpdateInterval": 4})"},
        {"WaterLevelDetection",
         R"({"BaseLine": [[1, 2], [3, 4]], "BaseLevel": 1.5, "HighLevel": 2.5, "LowLevel": 0.5,
             "AlarmInterval": 3, "DataUpload": true, "UploadInterval": 4})"},
    });
}

} // namespace
