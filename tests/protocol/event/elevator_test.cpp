/*
 * Checks how texts about elevators and doors become structures, from plain members to nested
 * groups, points, time sections and state words. Each test hands a text and a checker to
 * expectEvent, which adds the shared items, parses the result and runs the checker inside the
 * callback. The expected numbers also fix what happens to incomplete points and absent states.
 */
#include "protocol/event/events.h"

#include <devcodec/event/elevator.h>

using namespace devcodec::test;

namespace {

TEST(ElevatorEvents, TakeEveryMemberOfTheirStructure) {
    // Members with distinct values make a mix-up between two neighbours visible. The first of the
    // two objects is empty and must still hold its place, so that ObjectID 11 is found at index 1.
    expectEvent<DEV_EVENT_ELEVATOR_WORK_INFO>(
        "ElevatorWorkInfo", 0x493, R"({"Class": "Normal", "Sequence": 1, "RuleID": 2, "ElevatorFloor": "3F",
            "ElevatorWorkState": 4, "ElevatorWorkSpeed": 5, "IsCheckFloor": true, "Temperature": 6.5,
            "TemperatureUnit": "C", "AlarmButtonStat": 7, "DoorState": 8, "CurrentNumber": 9,
            "LevelingStat": 10, "Objects": [{}, {"ObjectID": 11}], "Brightness": "dim"})",
        [](const auto& e) {
            // The text has no SceneImage, so its index must be -1 rather than 0, which could be
            // taken for a real index. The flag true compares as 1.
            EXPECT_EQ(numbers(e.nSequence, e.nRuleID, e.nElevatorWorkState, e.nElevatorWorkSpeed,
                              e.bIsCheckFloor, e.fTemperature, e.nAlarmButtonStat, e.nDoorState,
                              e.nCurrentNumber, e.nLevelingStat, e.nObjectNum, e.stuObjects[1].nObjectID,
                              e.stuSceneImage.nIndexInData),
                      numbers(1, 2, 4, 5, 1, 6.5, 7, 8, 9, 10, 2, 11, -1));
            EXPECT_STREQ(e.szClass, "Normal");
            EXPECT_STREQ(e.szElevatorFloor, "3F");
            EXPECT_STREQ(e.szTemperatureUnit, "C");
            EXPECT_STREQ(e.szBrightness, "dim");
        });
    // The measurements are nested under Data in the text but lie directly in the structure, beside
    // the type and preset from the outer level.
    expectEvent<DEV_EVENT_ELEVATOR_ALARM_INFO>(
        "ElevatorAlarm", 0x494,
        R"({"AlarmType": "fast", "PresetID": 1, "Data": {"MaxAccel": 2.5, "MaxSpeed": 3.5,
            "Speed": 4.5, "Accel": 5.5, "UnderFloor": "6F", "UpFloor": "7F", "CurrentTemperature": -8,
            "PeripheralData": 9.5, "PeripheralAddress": 10}})",
        [](const auto& e) {
            EXPECT_EQ(numbers(e.nPresetID, e.dbMaxAccel, e.dbMaxSpeed, e.dbSpeed, e.dbAccel,
                              e.nCurrentTemperature, e.dbPeripheralData, e.nPeripheralAddress),
                      numbers(1, 2.5, 3.5, 4.5, 5.5, -8, 9.5, 10));
            EXPECT_STREQ(e.szAlarmType, "fast");
            EXPECT_STREQ(e.szUnderFloor, "6F");
            EXPECT_STREQ(e.szUpFloor, "7F");
        });
    expectEvent<DEV_EVENT_DOOR_STATE_DETECTION_INFO>(
        "DoorStateDetection", 0x424, R"({"Class": "Normal", "RuleId": 1, "PresetID": 2, "AlarmType": "open",
            "DetectRegion": [[1, 2], [3], [4, 5]], "Objects": [{"ObjectID": 3}],
            "DoorStateAbnormal": {"DSTimeSection": [["1 01:00:00-02:00:00"]], "DoorState": 4},
            "OpenDoorAbnormal": {"ODTimeSection": [["1 03:00:00-04:00:00"]], "LongTime": 5}})",
        [](const auto& e) {
            // The incomplete point [3] is not dropped here: the count stays 3, index 1 reads 0, 0
            // and [4, 5] stays at index 2. The group values 7, 3 and 2 are not in this text; they
            // come from sharedItems.
            EXPECT_EQ(numbers(e.nRuleId, e.nGroupID, e.nCountInGroup, e.nIndexInGroup, e.nPresetID,
                              e.nDetectRegionNum, e.stuDetectRegion[1], e.stuDetectRegion[2],
                              e.stuSceneImage.nIndexInData, e.nObjectNum, e.pstuObjects[0].nObjectID),
                      numbers(1, 7, 3, 2, 2, 3, 0, 0, 4, 5, -1, 1, 3));
            const DoorStateAbnormalInfo& state = e.stuDoorStateAbnormal;
            const OpenDoorAbnormalInfo& open = e.stuOpenDoorAbnormal;
            // The hour is cut out of the section string: "1 01:00:00-02:00:00" gives beginHour 1
            // and "1 03:00:00-04:00:00" gives 3, both in the first slot of the first row.
            EXPECT_EQ(numbers(state.stuDSTimeSection.sections[0][0].beginHour, state.nDoorState,
                              open.stuODTimeSection.sections[0][0].beginHour, open.nLongTime),
                      numbers(1, 4, 3, 5));
            EXPECT_STREQ(e.szClass, "Normal");
            EXPECT_STREQ(e.szAlarmType, "open");
        });
}

TEST(ElevatorEvents, TellWhichWayIsAbnormal) {
    using Event = DEV_EVENT_ELEVATOR_ABNORMAL_INFO;
    const std::string members =
        R"({"Class": "Normal", "DetectRegion": [[1, 2]], "Direction": [[3, 4], [5, 6]]})";
    expectEvent<Event>("ElevatorAbnormal", 0x23d, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.emClass, e.nDetectRegionNum, e.stuDetectRegion[0]), numbers(7, 1, 1, 2));
        // Direction is a list of two points that is split over two members: the first point [3, 4]
        // is the start and the second [5, 6] the end.
        EXPECT_EQ(numbers(e.stuDirectionStart, e.stuDirectionEnd), numbers(3, 4, 5, 6));
    });
}

TEST(ElevatorEvents, TellTheStatusOfADoor) {
    using Event = DEV_EVENT_DOOR_STATUS_INFO;
    expectEvent<Event>("DoorStatus", 0x305, R"({"SN": "s1", "Status": "OpenAlways"})", [](const Event& e) {
        EXPECT_STREQ(e.szSN, "s1");
        // The status arrives as a word and is stored as a number; "OpenAlways" must give 4.
        EXPECT_EQ(e.emStatus, 4U);
    });
}

TEST(ElevatorEvents, KnowWhoIsTrapped) {
    using Event = DEV_EVENT_TRAPPED_IN_LIFT_DETECTION_INFO;
    const std::string members = R"({
        "Class": "Normal", "RuleId": 1, "PresetID": 2, "TrappedTime": 3, "CurrentNumber": 4, "ElevatorWorkState": 0,
        "ElevatorFloor": "B1", "DetectRegion": [[5], [6, 7]], "Objects": [{"ObjectID": 8}],
        "SceneImage": {"Offset": 9}})";
    expectEvent<Event>("TrappedInLiftDetection", 0x462, members, [](const Event& e) {
        // ElevatorWorkState 0 in the text becomes 1, because the stored value is one higher. That
        // keeps 0 free for a text that tells no state, as the second call below checks.
        EXPECT_EQ(numbers(e.nRuleId, e.nPresetID, e.nTrappedTime, e.nCurrentNumber, e.emElevatorWorkState),
                  numbers(1, 2, 3, 4, 1));
        // The point [5] lacks a coordinate but still counts, so the region has 2 points and [6, 7]
        // stays at index 1.
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1]), numbers(2, 6, 7));
        EXPECT_EQ(numbers(e.nObjectNum, e.pstuObjects[0].nObjectID, e.stuSceneImage.nOffset),
                  numbers(1, 8, 9));
        EXPECT_STREQ(e.szElevatorFloor, "B1");
    });
    // Without the member the state must be 0, which differs from the 1 that a told 0 gives.
    expectEvent<Event>("TrappedInLiftDetection", 0x462, "{}",
                       [](const Event& e) { EXPECT_EQ(e.emElevatorWorkState, 0U); });
}

} // namespace
