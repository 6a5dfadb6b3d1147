/*
 * Checks how JSON events about water levels, flow, colour, floating objects and people near water
 * fill their structures. A test passes a members text with an event name and code to expectEvent
 * or expectTaskEvent and compares fields in the callback. Some tests feed one text to several
 * structures, because the same key is read by different rules. Detection regions differ most:
 * depending on the structure, a point without exactly two numbers is padded or cut, zeroed in
 * place, or left out, and a negative coordinate is kept or becomes 0. An expectation for one
 * structure therefore does not carry over to another.
 */
#include "protocol/event/tasks.h"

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
        // The group values are not in the members text above, so a change to that text does not
        // move them.
        EXPECT_EQ(numbers(e.nGroupID, e.nCountInGroup, e.nIndexInGroup), numbers(7, 3, 2));
        EXPECT_EQ(numbers(e.emEventType, e.nPresetID, e.emStatus, e.fWaterLevel, e.nAlarmLevel),
                  numbers(2, 1, 3, 4.5, 5));
        EXPECT_STREQ(e.szPresetName, "Weir");
        EXPECT_EQ(numbers(e.fWaterFlowValue, e.fSecSpeedValue), numbers(6.5, 7.5));
        // A picture given without IndexInData reads as -1, which keeps it apart from a real index
        // 0; the scene image below does give one.
        EXPECT_EQ(numbers(e.stuOriginalImage.nOffset, e.stuOriginalImage.nIndexInData), numbers(8, -1));
        EXPECT_EQ(numbers(e.stuSceneImage.nOffset, e.stuSceneImage.nIndexInData), numbers(9, 10));
        const WaterSpeedInfo& speed = e.stuWaterSpeeds[1];
        // The null before it still takes a slot, so the count is 2 and the filled item sits at
        // index 1.
        EXPECT_EQ(numbers(e.nWaterSpeedNum, speed.fSpeed, speed.fDistance), numbers(2, 1.5, 2.5));
        // A negative coordinate becomes 0 here, so [-5, 7] gives (0, 7), while [8] is padded to
        // (8, 0). The third physical coordinate is missing and stays 0.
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
                             // This region wants exactly two numbers in a point: [5, 6, 7] is
                             // zeroed rather than cut, but keeps its slot, so [8, 65535] is still
                             // at index 2 and reads as (8, -1).
                             EXPECT_EQ(
                                 numbers(e.nDetectRegionNum, e.stuDetectRegion[1], e.stuDetectRegion[2]),
                                 numbers(3, 0, 0, 8, -1));
                         });
}

TEST(WaterEvents, KnowWhatFloats) {
    const std::string members = R"({
        "Class": "BoatDetection", "PresetID": -1, "PresetName": "Pier", "Objects": [{}, {"ObjectID": 2}],
        "DetectRegion": [[1, 2], 3, [4], [-5, 6, 7]], "SceneImage": {"Offset": 8}, "OriginalImage": {"Offset": 9},
        "ExistFloatingObject": true, "EventType": "Alarm", "CurrentRatio": 0.5, "AlarmThreshold": 1.5,
        "Mask": {"ColNum": 10, "Offset": 11, "Length": 12}, "DetectSenceType": "Bubble",
        "ExistShip": true, "Direction": "Leave", "Action": "Disappear", "Object": {"ObjectID": 13},
        "Track": [[14, 15], [16]], "Tracks": [[], [[17, 18], [19, 20]]]})";
    // Generic, so that it can check the fields that two unrelated structures have under the same
    // names. Both callbacks below capture it by reference and run it first.
    const auto look = [](const auto& e) {
        EXPECT_EQ(numbers(e.emClass, e.nPresetID, e.nObjectNum, e.stuObjects[1].nObjectID),
                  numbers(44, -1, 2, 2));
        EXPECT_STREQ(e.szPresetName, "Pier");
        const Point* region = e.stuDetectRegion; // every item has its place
        // The plain 3 is no point and gives (0, 0), [4] is padded to (4, 0), and [-5, 6, 7] loses
        // its 7 but keeps the negative coordinate.
        EXPECT_EQ(numbers(e.nDetectRegionNum, region[0], region[1], region[2], region[3]),
                  numbers(4, 1, 2, 0, 0, 4, 0, -5, 6));
    };
    using Floating = DEV_EVENT_FLOATING_OBJECT_DETECTION_INFO;
    expectEvent<Floating>("FloatingObjectDetection", 0x257, members, [&](const Floating& e) {
        look(e);
        // The text also carries keys meant for the ship structure; they do not disturb this one,
        // and the reverse holds below.
        EXPECT_EQ(numbers(e.bExistFloatingObject, e.emEventType, e.fCurrentRatio, e.fAlarmThreshold),
                  numbers(1, 2, 0.5, 1.5));
        EXPECT_EQ(numbers(e.stuSceneImage.nOffset, e.stuOriginalImage.nOffset), numbers(8, 9));
        EXPECT_EQ(numbers(e.nMaskColNum, e.nMaskOffset, e.nMaskLength, e.emDetectSenceType),
                  numbers(10, 11, 12, 2));
    });
    using Ship = DEV_EVENT_SHIP_DETECTION_INFO;
    expectEvent<Ship>("ShipDetection", 0x258, members, [&](const Ship& e) {
        look(e);
        EXPECT_EQ(numbers(e.bExistShip, e.emDirection, e.emAction, e.stuObject.nObjectID),
                  numbers(1, 2, 4, 13));
        // The short point [16] is padded to (16, 0), as in the region.
        EXPECT_EQ(numbers(e.nTrackPointNum, e.stuTrack[0], e.stuTrack[1]), numbers(2, 14, 15, 16, 0));
        // An empty track still counts, so the track with points is the second one.
        EXPECT_EQ(numbers(e.nTrackNum, e.stuTracks[1].nPointNum, e.stuTracks[1].stuPoints[1]),
                  numbers(2, 2, 19, 20));
    });
}

TEST(WaterEvents, ReadAGauge) {
    using Event = DEV_EVENT_WATER_LEVEL_DETECTION_INFO;
    const std::string members = R"({
        "Class": "WaterMonitor", "PresetID": 1, "PresetName": "Weir", "ObjectUUID": "0a1b", "EventType": "Real",
        "Status": -2, "WaterRuler": {"RulerColor": "Red", "RulerNum": "r 3", "WaterLevel": 4.5, "HighLevel": 5.5,
        "LowLevel": 6.5}, "OriginalImage": {"Offset": 7}, "SceneImage": {"Offset": 8}, "Manual": true,
        "ChannelName": "Bridge", "DetectMethod": 9, "AlarmLevel": 10, "DetectRegion": [[1, 2], [3], [4, 5]]})";
    expectEvent<Event>("WaterLevelDetection", 0x25d, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.emClass, e.nPresetID, e.emEventType, e.nStatus, e.bManual, e.nDetectMethod,
                          e.nAlarmLevel),
                  numbers(46, 1, 1, -2, 1, 9, 10));
        EXPECT_EQ(numbers(e.emRulerColor, e.fWaterLevel, e.fHighLevel, e.fLowLevel),
                  numbers(2, 4.5, 5.5, 6.5));
        EXPECT_EQ(numbers(e.stuOriginalImage.nOffset, e.stuSceneImage.nOffset), numbers(7, 8));
        // Here a point without two numbers is left out instead of zeroed: [3] vanishes, the count
        // is 2, and (4, 5) moves up to index 1.
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1]), numbers(2, 4, 5));
        EXPECT_STREQ(e.szPresetName, "Weir");
        EXPECT_STREQ(e.szObjectUUID, "0a1b");
        EXPECT_STREQ(e.szRulerNum, "r 3");
        EXPECT_STREQ(e.szChannelName, "Bridge");
    });
}

TEST(WaterEvents, KnowWhatPeopleDoToAWater) {
    // The region mixes a short point, a good one and one with a negative coordinate, so that the
    // four structures below show their different rules on the same text.
    const std::string members = R"({
        "Class": "WaterMonitor", "PresetID": 1, "WaterColor": "Orangered", "OriginalImage": {"Offset": 2},
        "SceneImage": {"Offset": 3, "IndexInData": 4}, "DetectRegion": [[5], [6, 7], [-8, 9]],
        "Objects": [{"ObjectID": 10}], "AlarmRatio": 0.5, "AlarmStatus": "Start"})";
    using Color = DEV_EVENT_WATER_COLOR_DETECTION_INFO;
    expectEvent<Color>("WaterColorDetection", 0x363, members, [](const Color& e) {
        // "Orangered" is 35 in this structure but 36 as a helmet colour in the work safety tests,
        // so the colour numbering is not shared between the two.
        EXPECT_EQ(numbers(e.emClass, e.nPresetID, e.nUTC, e.emWaterColor), numbers(46, 1, 1700000000, 35));
        EXPECT_EQ(numbers(e.stuOriginalImage.nOffset, e.stuSceneImage.nOffset), numbers(2, 3));
        // Padding and clamping: [5] becomes (5, 0) and [-8, 9] becomes (0, 9), with all three
        // slots kept.
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[2]),
                  numbers(3, 5, 0, 0, 9));
    });
    using Fishing = DEV_EVENT_FISHING_DETECTION_INFO;
    expectEvent<Fishing>("FishingDetection", 0x390, members, [](const Fishing& e) {
        EXPECT_EQ(numbers(e.nPresetID, e.nObjectNum, e.stuObjects[0].nObjectID, e.stuSceneImage.nOffset),
                  numbers(1, 1, 10, 3));
        // Same text, other rule: [5] is zeroed in its slot, and -8 survives.
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[2]),
                  numbers(3, 0, 0, -8, 9));
    });
    using Draining = DEV_EVENT_DRAINING_DETECTION_INFO;
    expectEvent<Draining>("DrainingDetection", 0x407, members, [](const Draining& e) {
        EXPECT_EQ(numbers(e.nPresetID, e.nObjectNum, e.stuObjects[0].nObjectID), numbers(1, 1, 10));
        // Here [5] is dropped, so the count is 2 and (-8, 9) is found at index 1 instead of 2.
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1]), numbers(2, -8, 9));
    });
    using Wading = DEV_EVENT_WADING_DETECTION_INFO;
    expectEvent<Wading>("WadingDetection", 0x46f, members, [](const Wading& e) {
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].nObjectID, e.fAlarmRatio, e.nSceneImageIndexInData),
                  numbers(1, 10, 0.5, 4));
        // The count of 3 shows that the short point keeps its slot, which leaves (6, 7) at index
        // 1.
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1]), numbers(3, 6, 7));
        // The region is also given through a pointer with its own count; for a short region both
        // agree.
        EXPECT_EQ(numbers(e.nFullRegionNum, e.pstuFullRegion[1]), numbers(3, 6, 7));
        EXPECT_STREQ(e.szAlarmStatus, "Start");
    });
}

TEST(WaterEvents, KeepALongRegionWhole) {
    // Builds 25 points from (1, 1) to (25, 1), so the first coordinate tells the position of a
    // point and a shifted or cut list shows at once.
    std::string region = "[1, 1]";
    for (int i = 2; i <= 25; ++i) region += ", [" + std::to_string(i) + ", 1]";
    using Wading = DEV_EVENT_WADING_DETECTION_INFO;
    expectEvent<Wading>("WadingDetection", 0x46f, R"({"DetectRegion": [)" + region + "]}",
                        [](const Wading& e) {
                            // The fixed array stops at 20 points and its count says 20, not 25.
                            // The list behind the pointer has all 25, and its last item, index 24,
                            // is (25, 1).
                            EXPECT_EQ(numbers(e.nDetectRegionNum, e.nFullRegionNum, e.pstuFullRegion[24]),
                                      numbers(20, 25, 25, 1));
                            // With no SceneImage in the text, the index is -1 and not 0.
                            EXPECT_EQ(e.nSceneImageIndexInData, -1);
                        });
}

TEST(WaterEvents, TellWhereTheWaterStands) {
    using Stage = DEV_EVENT_WATER_STAGE_MONITOR_INFO;
    const std::string members = R"({
        "Name": "Weir", "RuleID": 1, "Class": "WaterMonitor", "SceneType": 4.0, "Mark": 2.5, "CrossPoint": [3, -4],
        "Mask": {"ColNum": 5, "Offset": 6, "Length": 7}})";
    expectTaskEvent<Stage>("WaterStageMonitor", 0x30d, members, [](const Stage& e) {
        // The leading 1 for nAction is not in the members text. SceneType is written as 4.0 and
        // still read as 4, and the cross point keeps its negative coordinate, unlike the speed
        // points above.
        EXPECT_EQ(numbers(e.nAction, e.nRuleID, e.emClass, e.emSceneType, e.dbMark, e.stuCrossPoint),
                  numbers(1, 1, 46, 4, 2.5, 3, -4));
        EXPECT_EQ(numbers(e.nMaskColNum, e.nMaskOffset, e.nMaskLength), numbers(5, 6, 7));
        EXPECT_STREQ(e.szName, "Weir");
    });
    // A scene type of 7 is not taken over as a number; it falls back to 0.
    expectTaskEvent<Stage>("WaterStageMonitor", 0x30d, R"({"SceneType": 7})",
                           [](const Stage& e) { EXPECT_EQ(e.emSceneType, 0); });
}

} // namespace
