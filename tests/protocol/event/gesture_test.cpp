#include "protocol/event/events.h"

#include <devcodec/event/gesture.h>

using namespace devcodec::test;

namespace {

TEST(GestureEvents, KnowPosturesAndGestures) {
    using Attitude = DEV_EVENT_GENEAL_ATTITUDE_INFO;
    expectEvent<Attitude>("GenealAttitude", 0x38c, R"({"Class": "Normal", "Objects": [{"ObjectID": 1}],
        "SceneImage": {"Offset": 2}, "AttitudeType": "InspectArms", "RuleID": 3, "AlgorithmName": "algorithm",
        "AlarmID": "0a", "ActionName": "action", "PersonAction": 4, "SourceID": "1b"})",
                          [](const Attitude& e) {
                              EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].nObjectID, e.nRuleID,
                                                e.stuSceneImage.nOffset, e.emAttitudeType, e.nPersonAction),
                                        numbers(1, 1, 3, 2, 26, 4));
                              EXPECT_STREQ(e.szClass, "Normal");
                              EXPECT_STREQ(e.szAlgorithmName, "algorithm");
                              EXPECT_STREQ(e.szAlarmID, "0a");
                              EXPECT_STREQ(e.szActionName, "action");
                              EXPECT_STREQ(e.szSourceID, "1b");
                          });
}

TEST(GestureEvents, KnowAClassroom) {
    const std::string members =
        R"({"Class": "ClassroomAnalyse", "PresetID": 1, "FaceCount": 2, "HumanCount": 3})";
    using Write = DEV_EVENT_WRITE_ON_THE_BOARD_DETECTION_INFO;
    expectEvent<Write>("WriteOnTheBoardDetection", 0x29c, members,
                       [](const Write& e) { EXPECT_EQ(numbers(e.emClass, e.nPresetID), numbers(51, 1)); });
    using Lift = DEV_EVENT_HEAD_LIFT_DETECTION_INFO;
    expectEvent<Lift>("HeadLiftDetection", 0x406, members, [](const Lift& e) {
        EXPECT_EQ(numbers(e.emClass, e.nPresetID, e.nFaceCount, e.nHumanCount), numbers(48, 1, 2, 3));
    });
}

TEST(GestureEvents, KnowWhatIsHandedThroughAWindow) {
    using Delivery = DEV_EVENT_PASS_WINDOW_DELIVERY_INFO;
    expectEvent<Delivery>(
        "PassWindowDelivery", 0x423, R"({"Class": "Normal", "RuleID": 1,
        "Objects": [{"ObjectID": 2}], "DetectRegion": [[3], [4, 5]], "DeliveryRegion": [[6, 7]],
        "SceneImage": {"IndexInData": 8}})",
        [](const Delivery& e) {
            EXPECT_EQ(numbers(e.nRuleID, e.nGroupID, e.nObjectNum, e.stuObjects[0].nObjectID),
                      numbers(1, 7, 1, 2));
            EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1]), numbers(2, 4, 5));
            EXPECT_EQ(numbers(e.nDeliveryRegionNum, e.stuDeliveryRegion[0]), numbers(1, 6, 7));
            EXPECT_EQ(e.nSceneImageIndexInData, 8);
        });
}

TEST(GestureEvents, KnowPhonesThatMayNotTakePictures) {
    const std::string members = R"({"Class": "Normal", "RuleID": 1, "PresetID": 2, "DriverID": "driver",
        "DetectRegion": [[3, 4], [5], [70000, 6]], "Objects": [{"ObjectID": 7}], "SceneImage": {"Offset": 8},
        "Custom": {"GPS": {"Longitude": [9, 10, 11]}}})";
    using Photograph = DEV_EVENT_PHOTOGRAPH_DETECTION_INFO;
    expectEvent<Photograph>("PhotographDetection", 0x45c, members, [](const Photograph& e) {
        EXPECT_EQ(numbers(e.nRuleID, e.nPresetID, e.stuSceneImage.nOffset), numbers(1, 2, 8));
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1], e.stuDetectRegion[2]),
                  numbers(3, 0, 0, 4464, 6));
        EXPECT_EQ(numbers(e.nObjectNum, e.pstuObjects[0].nObjectID), numbers(1, 7));
        EXPECT_STREQ(e.szDriverID, "driver");
    });
    using Sticker = DEV_EVENT_PHONE_SECURITY_STICKER_DETECTION_INFO;
    expectEvent<Sticker>("PhoneSecurityStickerDetection", 0x471, members, [](const Sticker& e) {
        EXPECT_EQ(numbers(e.nRuleID, e.stuSceneImage.nOffset), numbers(1, 8));
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1]), numbers(2, 4464, 6));
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].nObjectID), numbers(1, 7));
    });
}

} // namespace
