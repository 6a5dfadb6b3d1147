// Rules about animals.

#include "config/rule/rules.h"

#include <devcodec/rule/animal.h>

using namespace devcodec::test;

namespace {

// The pairs of type and config go through expectRules, which gets no check of single fields here.
// The numbers are picked for their range: 4000000000 lies above 2147483647, so it can't pass
// through a signed 32-bit int unchanged, while -9 and -12 need a sign.
TEST(AnimalRules, ComeBackAsTheyWereSent) {
    expectRules({
        {"AnimalDetection",
         R"({"DetectRegion": [[1, 2]], "ReportInterval": 4000000000, "DetectionSceneType": "BirdScene"})"},
        {"PigTempDetection",
         R"({"DetectRegion": [[1, 2]], "Sensitivity": 4000000000, "MaxTempNum": 3, "SizeFilter": null})"},
        {"FishStateDetection", R"({"DetectRegion": [[1, 2]], "MinAlarmSecond": 3, "RepeatAlarmSecond": 4,
            "Sensitivity": 5, "CameraDeep": 6, "Temperature": 7, "FishType": [8, -9, 10], "NumEnable": 11,
            "ActualQuantity": 4000000000, "LowFish": -12})"},
    });
    expectRule<BreedDetectionRuleInfo>(
        "BreedDetection", R"({"Sensitivity": 1, "MinDuration": 2, "CameraHeight": 3.5, "HeightMultiple": 4.5,
            "DetectRegion": [[[1, 2], [3, 4], [5, 6]], null, [[7, 8]]], "SizeFilter": null})",
        "", [](const auto& body) {
            // The null between the two polygons counts as a region with no points. It keeps its
            // place, so [7, 8] is still found at index 2.
            EXPECT_EQ(body.nDetectRegionNum, 3U);
            EXPECT_EQ(body.stuDetectRegion[0].nPointNum, 3U);
            EXPECT_EQ(body.stuDetectRegion[1].nPointNum, 0U);
            EXPECT_EQ(body.stuDetectRegion[2].stuPoints[0].ny, 8);
        });
}

} // namespace
