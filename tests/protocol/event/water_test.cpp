#include "protocol/event/events.h"

#include <devcodec/event/water.h>

using namespace devcodec::test;

namespace {

TEST(WaterEvents, TakeEveryMemberOfTheirStructure) {
    using Speed = DEV_EVENT_WATER_SPEED_DETECTION_INFO;
    const std::string members = R"({
        "EventType": "Alarm", "PresetID": 1, "PresetName": "Weir", "Status": 3, "WaterLevel": 4.5, "AlarmLevel": 5,
        "WaterFlow": {"Value": 6.5, "SecSpeedValue": 7.5}, "OriginalImage": {"Offset": 8},
        "SceneImage": {"Offset": 9, "IndexInData": 10},
        "WaterSpeed": [null, {"Speed": 1.5, "Distance": 2.5, "StartPoint": [-5, 7], "EndPoint": [8],
                              "PhysicalCoordinates": [0.5, 1.5]}]})";
    expectEvent<Speed>("WaterSpeedDetection", 0x37b, members, [](const Speed& e) {
        EXPECT_EQ(numbers(e.nGroupID, e.nCountInGroup, e.nIndexInGroup), numbers(7, 3, 2));
        EXPECT_EQ(numbers(e.emEventType, e.nPresetID, e.emStatus, e.fWaterLevel, e.nAlarmLevel),
                  numbers(2, 1, 3, 4.5, 5));
        EXPECT_STREQ(e.szPresetName, "Weir");
        EXPECT_EQ(numbers(e.fWaterFlowValue, e.fSecSpeedValue), numbers(6.5, 7.5));
        EXPECT_EQ(numbers(e.stuOriginalImage.nOffset, e.stuOriginalImage.nIndexInData), numbers(8, -1));
        EXPECT_EQ(numbers(e.stuSceneImage.nOffset, e.stuSceneImage.nIndexInData), numbers(9, 10));
        const WaterSpeedInfo& speed = e.stuWaterSpeeds[1];
        EXPECT_EQ(numbers(e.nWaterSpeedNum, speed.fSpeed, speed.fDistance), numbers(2, 1.5, 2.5));
        EXPECT_EQ(numbers(speed.stuStartPoint, speed.stuEndPoint, speed.fPhysicalCoordinates),
                  numbers(0, 7, 8, 0, 0.5, 1.5, 0));
    });

    using Garbage = DEV_EVENT_RIVERSIDE_GARBAGE_DETECTION_INFO;
    expectEvent<Garbage>("RiversideGarbageDetection", 0x4e6, R"({"Class": "WaterMonitor", "PresetID": -1,
        "Objects": [{"ObjectID": 2}], "DetectRegion": [[3, 4], [5, 6, 7], [8, 65535]]})",
                         [](const Garbage& e) {
                             EXPECT_STREQ(e.szClass, "WaterMonitor");
                             EXPECT_EQ(numbers(e.nGroupID, e.nPresetID, e.nObjectNum), numbers(7, -1, 1));
                             EXPECT_EQ(e.stuObjects[0].nObjectID, 2);
                             EXPECT_EQ(
                                 numbers(e.nDetectRegionNum, e.stuDetectRegion[1], e.stuDetectRegion[2]),
                                 numbers(3, 0, 0, 8, -1));
                         });
}

} // namespace
