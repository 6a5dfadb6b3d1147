#include "protocol/event/events.h"

#include <devcodec/event/duty.h>

using namespace devcodec::test;

namespace {

TEST(DutyEvents, KnowWhoLeaves) {
    using Event = DEV_EVENT_LEAVE_DETECTION_INFO;
    const std::string members = R"({
        "Object": {"ObjectID": 1}, "DetectRegion": [[1, 2], null, [3, 4, 5]], "Class": "Prison", "PresetID": 2,
        "TriggerMode": "OnTable", "State": 3, "SceneImage": {"Offset": 4}, "UserName": "guard", "Threshold": -5,
        "ZUPK": {"EventType": 6, "Counts": {"PersonNum": 7}, "ExtraInfo": "extra"}})";
    expectEvent<Event>("LeaveDetection", 0x129, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.stuObject.nObjectID, e.emClass, e.nPresetID, e.emTriggerMode, e.nState),
                  numbers(1, 8, 2, 6, 3));
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1]), numbers(2, 3, 4));
        EXPECT_EQ(numbers(e.bSceneImage, e.stuSceneImage.nOffset), numbers(1, 4));
        EXPECT_STREQ(e.szUserName, "guard");
        EXPECT_EQ(numbers(e.pstuZUPK->nThreshold, e.pstuZUPK->nEventType, e.pstuZUPK->nCount),
                  numbers(-5, 100, 7));
        EXPECT_STREQ(e.pstuZUPK->szExtraInfo, "extra");
    });
    expectEvent<Event>("LeaveDetection", 0x129, R"({"TriggerMode": "leave", "Threshold": 1})",
                       [](const Event& e) {
                           EXPECT_EQ(numbers(e.emTriggerMode, e.pstuZUPK->nThreshold, e.pstuZUPK->nEventType),
                                     numbers(0, 1, 0));
                       });
    expectEvent<Event>("LeaveDetection", 0x129, "{}", [](const Event& e) { EXPECT_FALSE(e.pstuZUPK); });
}

TEST(DutyEvents, FollowAProcedure) {
    using Event = DEV_EVENT_SOP_BEHAVIOR_DETECT_INFO;
    const std::string members = R"({
        "Class": "Normal", "Sequence": 1, "FrameSequence": 2, "AlarmID": 3, "AlgID": 4, "AlgName": "n1",
        "SceneImage": {"IndexInData": 5},
        "ObjectInfos": [{}, {"StepID": 6, "StepName": "Screw", "ProcessName": "Assembly", "ProcessID": 7,
                             "BoundingBox": [1, 2, 3, 4], "SampleType": -8}]})";
    expectEvent<Event>("SOPBehaviorDetect", 0x4f4, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nGroupID, e.nSequence, e.nFrameSequence, e.nAlarmID, e.nAlgID,
                          e.nSceneImageIndexInData),
                  numbers(7, 1, 2, 3, 4, 5));
        const NET_SOP_OBJECT_INFO& step = e.stuObjectInfos[1];
        EXPECT_EQ(numbers(e.nObjectNum, step.nStepID, step.nProcessID, step.stuBoundingBox.bottom,
                          step.nSampleType),
                  numbers(2, 6, 7, 4, -8));
        EXPECT_STREQ(e.szClass, "Normal");
        EXPECT_STREQ(e.szAlgName, "n1");
        EXPECT_STREQ(step.szStepName, "Screw");
        EXPECT_STREQ(step.szProcessName, "Assembly");
    });
}

TEST(DutyEvents, MayComeBare) {
    const std::vector<std::uint32_t> codes = {0x46c, 0x46d};
    EXPECT_EQ(deliver(events(R"({"Code": "WorkCheck"}, {"Code": "PersonPeccancy"})")), codes);
    expectEvent<NET_DEV_EVENT_WORK_CHECK_INFO>("WorkCheck", 0x46c, "{}", [](const auto&) {});
    expectEvent<NET_DEV_EVENT_PERSON_PECCANCY_INFO>("PersonPeccancy", 0x46d, "{}", [](const auto&) {});
}

TEST(DutyEvents, KnowWhatSomebodyDoesInstead) {
    std::string types = R"("RuleType": ["Head", "Arm")";
    for (int i = 2; i < 20; ++i) types += R"(, "more")";
    const std::string members = R"({
        "Class": "Normal", "RuleID": 1, "PresetID": 2, "DetectRegion": [[1, 2], [3], [4, 5]], "SceneImage": {},
        "Objects": [{"ObjectID": 3}], "SourceID": "s4", "MisReport": "yes", "Custom": {"GPS": {"Speed": 5.5}}, )" +
                                types + "]}";
    const auto look = [](const auto& e) {
        EXPECT_EQ(numbers(e.emClass, e.nRuleID, e.nPresetID, e.bSceneImage), numbers(7, 1, 2, 1));
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1]), numbers(2, 4, 5));
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].nObjectID), numbers(1, 3));
        if constexpr (requires { e.szSourceID; }) {
            EXPECT_STREQ(e.szSourceID, "s4");
        }
    };
    expectEvent<DEV_EVENT_SLEEP_DETECT_INFO>("SleepDetect", 0x29e, members, [&](const auto& e) {
        look(e);
        EXPECT_EQ(numbers(e.bMisReport, e.nRuleTypeNum), numbers(1, 16));
        EXPECT_STREQ(e.szRuleType[1], "Arm");
        EXPECT_STREQ(e.szRuleType[15], "more");
    });
    expectEvent<DEV_EVENT_WALK_AROUND_DETECT_INFO>("WalkAroundDetect", 0x29f, members, look);
    expectEvent<DEV_EVENT_PLAY_MOBILEPHONE_INFO>("PlayMobilephone", 0x300, members, [&](const auto& e) {
        look(e);
        EXPECT_EQ(double{e.stuGPS.dbSpeed}, 5.5);
    });
}

} // namespace
