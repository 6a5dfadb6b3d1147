/*
 * Decodes events about bare or damaged ground, growing crops and maps of the ground, and checks
 * how members turn into fields. Words become numbers or are copied as text, a picture without an
 * index gets -1, and lists of masks and mappings fill arrays whose counts are kept within bounds.
 * The tests go through expectEvent, which takes the structure type, the event name, its code and
 * the members, and passes the decoded structure to a check.
 */
#include "protocol/event/events.h"

#include <devcodec/event/land.h>

using namespace devcodec::test;

namespace {

TEST(LandEvents, KnowWhatIsBareOrDamaged) {
    // One text feeds both events, so their structures are compared on the same input.
    const std::string members = R"({
        "Class": "City", "PresetID": -1, "PresetName": "Hill", "Ratio": 30, "OriginalImage": {"Offset": 2},
        "SceneImage": {"Offset": 3, "Length": 4}})";
    using Bare = DEV_EVENT_BARELAND_DETECTION_INFO;
    expectEvent<Bare>("BarelandDetection", 0x380, members, [](const Bare& e) {
        // None of these four values is in the members above; they arrive with the event that
        // expectEvent builds around them.
        EXPECT_EQ(numbers(e.nUTC, e.nGroupID, e.nCountInGroup, e.nIndexInGroup),
                  numbers(1700000000, 7, 3, 2));
        EXPECT_EQ(numbers(e.nRatio, e.nPresetID, e.nSceneImageOffset, e.nSceneImageLength),
                  numbers(30, -1, 3, 4));
        // The original image is sent with an offset but no index, hence -1.
        EXPECT_EQ(numbers(e.stuOriginalImage.nOffset, e.stuOriginalImage.nIndexInData), numbers(2, -1));
        EXPECT_STREQ(e.szClass, "City");
        EXPECT_STREQ(e.szPresetName, "Hill");
    });
    using Belt = DEV_EVENT_GREEN_BELT_INFO;
    expectEvent<Belt>("GreenBelt", 0x40d, members, [](const Belt& e) {
        EXPECT_STREQ(e.szClass, "City");
        EXPECT_EQ(numbers(e.nRatio, e.nGroupID), numbers(30, 7));
    });
}

TEST(LandEvents, KnowHowCropsGrow) {
    using Crop = DEV_EVENT_CROP_DETECTION_INFO;
    const struct {
        std::string members;
        // The second row holds the fallbacks: the word rice in lower case is expected to give 0, a
        // growth that is not sent also gives 0, and a missing scene image has the index -1.
        int type, growth, indexInData;
    } cases[] = {
        {R"("CropType": "Other", "CropGrowthAttitude": "YellowRipening", "SceneImage": {"IndexInData": 1})",
         18, 21, 1},
        {R"("CropType": "rice")", 0, 0, -1},
    };
    for (const auto& c : cases)
        expectEvent<Crop>("CropDetection", 0x49e, R"({"RuleID": 4, "PresetID": 5, )" + c.members + "}",
                          [&](const Crop& e) {
                              EXPECT_EQ(numbers(e.nRuleID, e.nPresetID, e.emCropType, e.emCropGrowthAttitude,
                                                e.stuSceneImage.nIndexInData),
                                        numbers(4, 5, c.type, c.growth, c.indexInData));
                          });
}

TEST(LandEvents, MapTheGround) {
    using Ground = DEV_EVENT_GROUND_THING_DETECTION_INFO;
    // The null entry keeps its place in the list, so the filled mask lands at index 1 and the
    // count stays 2.
    expectEvent<Ground>("GroundThingDetection", 0x4a4, R"({"RuleID": 1, "SceneImage": {"Offset": 2},
        "MaskNum": 2, "MaskInfo": [null, {"Width": 3, "Height": 4, "Depth": 5, "Stride": 6, "RegionID": 7,
                                          "Data": {"Offset": 8589934592, "Length": 9}}],
        "MapInfoNum": 1, "MapInfo": [{"PixelValue": 10, "CoarseType": 11, "SubType": 12}]})",
                        [](const Ground& e) {
                            EXPECT_EQ(numbers(e.nRuleID, e.stuSceneImage.nOffset, e.nMaskNum, e.nMappingNum),
                                      numbers(1, 2, 2, 1));
                            const GroundMask& mask = e.stuMasks[1];
                            EXPECT_EQ(numbers(mask.nWidth, mask.nHeight, mask.nDepth, mask.nStride,
                                              mask.nRegionID, mask.nDataLength),
                                      numbers(3, 4, 5, 6, 7, 9));
                            // The offset is 2 to the power of 33, so a decoder that kept only the
                            // low 32 bits would give 0 here.
                            EXPECT_EQ(std::uint64_t{mask.nDataOffset}, 8589934592U);
                            const GroundMapping& mapping = e.stuMappings[0];
                            EXPECT_EQ(numbers(mapping.nPixelValue, mapping.nCoarseType, mapping.nSubType),
                                      numbers(10, 11, 12));
                        });
    // The device's own counts end where the arrays do.
    expectEvent<Ground>(
        "GroundThingDetection", 0x4a4, R"({"MaskNum": 100, "MapInfoNum": -1})",
        [](const Ground& e) { EXPECT_EQ(numbers(e.nMaskNum, e.nMappingNum), numbers(64, 0)); });
}

} // namespace
