#include "protocol/event/events.h"

#include <devcodec/event/object_state.h>

using namespace devcodec::test;

namespace {

// Whatever the structure has of the device's text.
template <class Event>
void expectObjects(const std::string& name, std::uint32_t code) {
    const std::string members = R"({
        "Class": "Normal", "RuleID": 1, "Sequence": 2, "FrameSequence": 3, "DetectRegion": [[4, 5], [6], [7, 65535]],
        "Objects": [null, {"ObjectID": 8}], "SceneImage": {"Offset": 9}, "AlgId": 10, "AlarmId": 11,
        "AlgName": "algorithm", "AlarmGroupInfo": {"GroupName": "group", "GroupID": "0a"}, "EventType": 12,
        "ObjectStatus": 13, "PresetID": -14, "TaskID": "task",
        "ZUPK": {"EventType": 15, "Counts": {"ChannelBlock": 16}, "ExtraInfo": "extra"}})";
    expectEvent<Event>(name, code, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nRuleID, e.nSequence, e.nFrameSequence, e.nGroupID, e.nObjectNum),
                  numbers(1, 2, 3, 7, 2));
        EXPECT_EQ(numbers(e.pstuObjects[1].nObjectID, e.stuSceneImage.nOffset, e.nAlgId, e.nAlarmId),
                  numbers(8, 9, 10, 11));
        EXPECT_STREQ(e.szClass, "Normal");
        EXPECT_STREQ(e.szAlgName, "algorithm");
        if constexpr (requires { e.stuDetectRegion; }) {
            EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1], e.stuDetectRegion[2]),
                      numbers(3, 0, 0, 7, -1));
        }
        if constexpr (requires { e.szAlarmGroupID; }) {
            EXPECT_STREQ(e.szAlarmGroupName, "group");
            EXPECT_STREQ(e.szAlarmGroupID, "0a");
        }
        if constexpr (requires { e.nChannelBlock; }) {
            EXPECT_EQ(numbers(e.nEventType, e.nChannelBlock), numbers(15, 16));
            EXPECT_STREQ(e.szExtraInfo, "extra");
        }
        if constexpr (requires { e.szTaskID; }) {
            EXPECT_EQ(numbers(e.nObjectStatus, e.nPresetID), numbers(13, -14));
            EXPECT_STREQ(e.szTaskID, "task");
        }
    });
    expectEvent<Event>(name, code, R"({"Objects": []})", [](const Event& e) {
        EXPECT_EQ(e.nObjectNum, 0);
        EXPECT_EQ(e.pstuObjects, nullptr);
    });
}

TEST(ObjectStateEvents, TellWhichObjectsChanged) {
    expectObjects<DEV_EVENT_OBJECT_APPEAR_DETECTION_INFO>("ObjectAppearDetection", 0x45f);
    expectObjects<DEV_EVENT_OBJECT_DISAPPEAR_DETECTION_INFO>("ObjectDisappearDetection", 0x460);
    expectObjects<DEV_EVENT_OBJECT_STATE_DETECTION_INFO>("ObjectStateDetection", 0x461);
}

TEST(ObjectStateEvents, KnowWhatIsCovered) {
    using Covering = DEV_EVENT_COVERING_DETECTION_INFO;
    expectEvent<Covering>("CoveringDetection", 0x464,
                          R"({"Class": "Normal", "EventType": "Alarm", "ObjectType": "Lens"})",
                          [](const Covering& e) {
                              EXPECT_EQ(numbers(e.emEventType, e.nIndexInGroup), numbers(2, 2));
                              EXPECT_STREQ(e.szClass, "Normal");
                              EXPECT_STREQ(e.szObjectType, "Lens");
                          });
}

TEST(ObjectStateEvents, KnowWhoComesTooNear) {
    using Near = DEV_EVENT_NEAR_OBJECT_DETECT_INFO;
    expectEvent<Near>("NearObjectDetect", 0x39b, R"({"Class": "Normal", "RuleID": -1, "Sequence": 2,
        "DetectRegion": [[3], [4, 5]], "DetectObject": "Animal", "NearObjectType": "PouringSiliconPackage",
        "SceneImage": {"Offset": 6}, "Objects": [{"ObjectID": 7}]})",
                      [](const Near& e) {
                          EXPECT_EQ(numbers(e.nRuleID, e.nSequence, e.emDetectObject, e.emNearObjectType),
                                    numbers(-1, 2, 2, 4));
                          EXPECT_EQ(
                              numbers(e.nDetectRegionNum, e.stuDetectRegion[1], e.stuSceneImage.nOffset),
                              numbers(2, 4, 5, 6));
                          EXPECT_EQ(numbers(e.nObjectNum, e.pstuObjects[0].nObjectID), numbers(1, 7));
                      });
}

} // namespace
