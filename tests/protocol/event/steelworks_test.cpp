/*
 * Checks events from steelworks: furnaces, ladles, torpedoes and scrap. Related events are fed the
 * same JSON members, so that differences in what their structures take show up side by side. The
 * differences lie mostly in detection regions, where negative, short and overlong points are
 * treated in a way that depends on the event, and in whether objects are read from Object or
 * Objects. Expected values therefore must not be carried over from one event to another.
 */
#include "protocol/event/events.h"

#include <devcodec/event/steelworks.h>

using namespace devcodec::test;

namespace {

TEST(SteelworksEvents, WatchFurnaces) {
    // Each event has its own way with points that aren't two numbers.
    const std::string members = R"({"RuleID": 1, "Sequence": 2, "SceneImage": {"Offset": 3, "ImageID": "s3"},
        "Object": [{"ObjectID": 4}, {"ObjectID": 5}], "Objects": [{"ObjectID": 6}],
        "DetectRegion": [[-3, 4], null, [5, 6, 7], [8]]})";
    // The region is a parameter because the two events disagree on it, while the rest of the
    // expectations hold for both. The lambda is generic since the structures are separate types.
    const auto look = [](const auto& e, const Numbers& region) {
        EXPECT_EQ(numbers(e.nRuleID, e.nSequence, e.stuSceneImage.nOffset), numbers(1, 2, 3));
        // The objects come from the list under Object, which has two entries; the single entry
        // under Objects with the ID 6 is not used.
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObject[1].nObjectID), numbers(2, 5));
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[1],
                          e.stuDetectRegion[2], e.stuDetectRegion[3]),
                  region);
    };
    using Fire = DEV_EVENT_SILICON_FIRE_DETECTION_INFO;
    // Here a negative coordinate becomes 0, so [-3, 4] gives 0, 4, and the lone [8] is dropped to
    // 0, 0. The count still covers four entries.
    expectEvent<Fire>("SiliconFireDetection", 0x389, members,
                      [&](const Fire& e) { look(e, numbers(4, 0, 4, 0, 0, 5, 6, 0, 0)); });
    using Putter = DEV_EVENT_SILICON_FIRE_PUTTER_DETECTION_INFO;
    expectEvent<Putter>("SiliconFirePutterDetection", 0x430, members, [&](const Putter& e) {
        // The same text gives other points here: -3 is kept, and [8] fills the first coordinate
        // and leaves the second at 0.
        look(e, numbers(4, -3, 4, 0, 0, 5, 6, 8, 0));
        EXPECT_STREQ(e.stuSceneImage.szImageID, "s3");
    });
}

TEST(SteelworksEvents, FollowLadles) {
    using Number = DEV_EVENT_LADLE_NO_DETECTION_INFO;
    // Object is a single object here, not a list as in the furnace events, and it stands beside
    // Objects because each of the two ladle events reads a different one.
    const std::string members = R"({"Objects": [{"ObjectID": 1}, {"ObjectID": 2}], "PresetID": 3,
        "DetectRegion": [[1, 2, 3], [-4, 5]], "Object": {"ObjectID": 6}, "LadleHangingState": 7,
        "SceneImage": {"Offset": 8}})";
    expectEvent<Number>("LadleNoDetection", 0x38f, members, [](const Number& e) {
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[1].nObjectID, e.nPresetID), numbers(2, 2, 3));
        // Three numbers are no point for this event, so [1, 2, 3] becomes 0, 0 where other events
        // would take 1, 2. It still counts.
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[1]),
                  numbers(2, 0, 0, -4, 5));
    });
    using Hanging = DEV_EVENT_LADLE_HANGING_DETECTION_INFO;
    expectEvent<Hanging>("LadleHangingDetection", 0x4a8, members, [](const Hanging& e) {
        // A scene image that is sent without IndexInData gets -1, which tells a missing index from
        // index 0.
        EXPECT_EQ(numbers(e.stuObject.nObjectID, e.nLadleHangingState, e.stuSceneImage.nOffset,
                          e.stuSceneImage.nIndexInData),
                  numbers(6, 7, 8, -1));
    });
    // With no scene image at all the index stays 0, so the -1 is set only once the image is there.
    expectEvent<Hanging>("LadleHangingDetection", 0x4a8, "{}",
                         [](const Hanging& e) { EXPECT_EQ(e.stuSceneImage.nIndexInData, 0); });
}

TEST(SteelworksEvents, FollowTorpedoes) {
    using Event = DEV_EVENT_TORPEDO_DETECT_INFO;
    const std::string members = R"({"Object": {"ObjectID": 1}, "PresetID": 2, "Sequence": -3,
        "DetectRegion": [[70000, -1], [3], null, [4, 5, 6]],
        "TorpedoInfo": {"TorpedoNumber": "t4", "Temp": 1350.5, "TempUnit": -5, "IsOverTemp": true,
                        "BoundingBox": [6, 7, 8], "AlarmState": 9}})";
    expectEvent<Event>("TorpedoDetect", 0x432, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.stuObject.nObjectID, e.nPresetID, e.nSequence), numbers(1, 2, -3));
        const auto point = [&](int i) { return numbers(e.stuDetectRegion[i].nx, e.stuDetectRegion[i].ny); };
        // The coordinates are wider than 16 bits, as 70000 survives, but they do not go below
        // zero: -1 becomes 0.
        EXPECT_EQ(point(0), numbers(70000, 0));
        // A lone number is kept as the first coordinate.
        EXPECT_EQ(point(1), numbers(3, 0));
        EXPECT_EQ(point(3), numbers(4, 5));
        EXPECT_STREQ(e.szTorpedoNumber, "t4");
        // The box was sent with three of its four numbers; they are kept in order and the last one
        // is 0.
        EXPECT_EQ(numbers(e.fTemp, e.nTempUnit, e.bIsOverTemp, e.stuBoundingBox, e.nAlarmState),
                  numbers(1350.5, -5, 1, 6, 7, 8, 0, 9));
    });
    // Each of these values has a type close to the right one: a fraction and a text for integers,
    // a fraction for the unit and a number for a truth value.
    const std::string unfit =
        R"({"PresetID": 2.0, "Sequence": "3", "TorpedoInfo": {"TempUnit": 1.0, "IsOverTemp": 1}})";
    expectEvent<Event>("TorpedoDetect", 0x432, unfit, [](const Event& e) {
        // None of them is converted. The 1 for IsOverTemp counts for nothing, as this event wants
        // true or false.
        EXPECT_EQ(numbers(e.nPresetID, e.nSequence, e.nTempUnit, e.bIsOverTemp), numbers(0, 0, 0, 0));
    });
    deliver(events(event("TorpedoDetect", R"({"EventID": -1294967296})")), [](const Delivery& got) {
        // The ID is unsigned with 32 bits, so a negative number wraps around: 4294967296 -
        // 1294967296 = 3000000000.
        EXPECT_EQ(static_cast<const Event*>(got.structure)->nEventID, 3000000000U);
    });
}

TEST(SteelworksEvents, SortScrap) {
    const std::string members = R"({"Sequence": 1, "PlateNum": "K 1", "PlateChannelCode": "c2",
        "DetectRegion": {"value": [[-3, 4], [5], [6, 7, 8]], "cross": "Both"},
        "OrgImage": {"IndexInData": 1, "Width": 2, "Height": 3, "ImageID": "o3"}, "Objects": [{"ObjectID": 4}],
        "ScrapsteelResult": {"ScrapsteelState": 5, "ScrapsteelType": -6, "ConsistConfidence": 0.5, "Similarity": 0.25,
            "Statistics": [{}, {"Type": 7, "SubType": 8, "Num": 9, "NumRatio": 0.125, "AreaRatio": 0.75,
                                "Area": 10}]}})";
    const auto look = [](const auto& e) {
        // The region is an object here, with its points under value and the direction under cross.
        // Negative numbers are kept, [5] becomes 5, 0, the third number of [6, 7, 8] is passed
        // over, and "Both" maps to 4.
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[1],
                          e.stuDetectRegion[2], e.emCross),
                  numbers(3, -3, 4, 5, 0, 6, 7, 4));
        const ScrapsteelImageInfo& image = e.stuOrgImage;
        EXPECT_EQ(numbers(image.nIndexInData, image.nWidth, image.nHeight), numbers(1, 2, 3));
        EXPECT_STREQ(image.szImageID, "o3");
        // RenderImage is not in the text, yet its index is -1. That is unlike the scene image of
        // the ladles, which stays zero when it is missing.
        EXPECT_EQ(numbers(e.stuRenderImage.nIndexInData, e.stuRenderImage.nWidth), numbers(-1, 0));
    };
    using Scrap = DEV_EVENT_SCRAPSTEEL_DETECT_INFO;
    expectEvent<Scrap>("ScrapsteelDetect", 0x417, members, [&](const Scrap& e) {
        look(e);
        EXPECT_STREQ(e.szPlateNum, "K 1");
        EXPECT_STREQ(e.szPlateChannelCode, "c2");
        EXPECT_EQ(
            numbers(e.nSequence, e.nScrapsteelState, e.nScrapsteelType, e.fConsistConfidence, e.fSimilarity),
            numbers(1, 5, -6, 0.5, 0.25));
        // The first entry of Statistics is empty but takes its place and counts, so the filled one
        // is at index 1 and the number is 2.
        const ScrapsteelStatisticsInfo& kind = e.stuStatistics[1];
        EXPECT_EQ(numbers(e.nStatisticNum, kind.nType, kind.nSubType, kind.nNum, kind.fNumRatio,
                          kind.fAreaRatio, kind.nArea),
                  numbers(2, 7, 8, 9, 0.125, 0.75, 10));
    });
    using Danger = DEV_EVENT_SCRAPSTEEL_DANGER_DETECT_INFO;
    expectEvent<Danger>("ScrapsteelDangerDetect", 0x434, members, [&](const Danger& e) {
        look(e);
        // Only this structure of the two is checked for objects, and it reads them from Objects.
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].nObjectID), numbers(1, 4));
    });
}

} // namespace
