#include "protocol/event/events.h"

#include <devcodec/event/conduct.h>

using namespace devcodec::test;

namespace {

TEST(ConductEvents, TellWhoFights) {
    using Event = DEV_EVENT_FIGHT_INFO;
    const std::string members = R"({
        "Objects": [{}, {"ObjectID": 1}], "DetectRegion": [[1, 2], null, [3, 4]], "Class": "Prison",
        "Extension": {"EventLongID": "0a1b"}, "SourceID": "2c3d", "ActionType": "MultiFight",
        "SceneImage": {"Offset": 2}, "HumanImage": {"IndexInData": 3}, "FaceImage": {"IndexInData": 4},
        "FaceSceneImage": {}, "HumanAttributes": {"Age": 5}, "FaceAttributes": {"Age": 6}})";
    expectEvent<Event>("FightDetection", 0xe, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[1].nObjectID, e.emClass, e.emActionType),
                  numbers(2, 1, 8, 3));
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1], e.stuSceneImage.nOffset),
                  numbers(2, 3, 4, 2));
        EXPECT_EQ(numbers(e.nHumanImageIndexInData, e.nFaceImageIndexInData, e.nFaceSceneImageIndexInData),
                  numbers(3, 4, -1));
        EXPECT_EQ(numbers(e.pstuHumanAttributes->nAge, e.pstuFaceAttributes->nAge), numbers(5, 6));
        EXPECT_NE(e.pstuHumanAttributesEx, nullptr);
        EXPECT_STREQ(e.szEventLongID, "0a1b");
        EXPECT_STREQ(e.szSourceID, "2c3d");
    });
    expectEvent<Event>("FightDetection", 0xe, "{}", [](const Event& e) {
        EXPECT_FALSE(e.pstuHumanAttributes || e.pstuHumanAttributesEx || e.pstuFaceAttributes);
    });
}

TEST(ConductEvents, TellWhoPhonesWhoSmokesAndWhoGetsUp) {
    const std::string members = R"({
        "Object": {"ObjectID": 1, "SerialUUID": "0123456789012345678901234"}, "DetectRegion": [[1, 2], [3], [4, 5, 6]],
        "Class": "Prison", "PresetID": 2, "RuleID": 3, "SceneImage": {"Offset": 4}, "UserName": "guard",
        "SourceID": "0a1b", "InitialUTC": 5.5})";
    const auto look = [](const auto& e) {
        EXPECT_EQ(numbers(e.stuObject.nObjectID, e.emClass, e.stuSceneImage.nOffset), numbers(1, 8, 4));
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1]), numbers(2, 4, 5));
        if constexpr (requires { e.szUserName; }) {
            EXPECT_EQ(numbers(e.nGroupID, e.nCountInGroup, e.nIndexInGroup, e.nPresetID),
                      numbers(7, 3, 2, 2));
            EXPECT_STREQ(e.szUserName, "guard");
            EXPECT_STREQ(e.szSourceID, "0a1b");
        }
        const std::string_view uuid = reinterpret_cast<const char*>(&e.szSerialUUID);
        EXPECT_EQ(uuid, "012345678901234567890"); // what fits
    };
    expectEvent<DEV_EVENT_PHONECALL_DETECT_INFO>("PhoneCallDetect", 0x25a, members, [&](const auto& e) {
        look(e);
        EXPECT_EQ(numbers(e.nRuleID, e.bSceneImage, e.nObjectNum, e.nSerialUUIDNum), numbers(3, 1, 0, 1));
    });
    expectEvent<DEV_EVENT_SMOKING_DETECT_INFO>("SmokingDetect", 0x25b, members, look);
    expectEvent<DEV_EVENT_PRISONERRISEDETECTION_INFO>("PrisonerRiseDetection", 0x11e, members,
                                                      [&](const auto& e) {
                                                          look(e);
                                                          EXPECT_EQ(double{e.dbInitialUTC}, 5.5);
                                                      });
}

TEST(ConductEvents, ListWhoPhones) {
    std::string objects = R"([{"ObjectID": 2, "SerialUUID": "second"})";
    for (int i = 1; i < 200; ++i) objects += R"(, {"ObjectID": 3, "SerialUUID": "third"})";
    const std::string members =
        R"({"Object": {"ObjectID": 1, "SerialUUID": "first"}, "Objects": )" + objects + "]}";
    expectEvent<DEV_EVENT_PHONECALL_DETECT_INFO>("PhoneCallDetect", 0x25a, members, [](const auto& e) {
        EXPECT_EQ(numbers(e.stuObject.nObjectID, e.nObjectNum, e.nSerialUUIDNum, e.stuObjects[127].nObjectID),
                  numbers(1, 128, 128, 3));
        EXPECT_STREQ(e.szSerialUUID[0], "second");
        EXPECT_STREQ(e.szSerialUUID[127], "third");
    });
}

TEST(ConductEvents, MissHelmets) {
    using Event = DEV_EVENT_HELMET_DETECTION_INFO;
    const std::string members =
        R"({"Class": "Normal", "RuleID": 1, "ObjectID": 2, "HumanImage": {"Offset": 3},
        "SceneImage": {"Offset": 4}, "HelmetEventType ": )";
    for (const int type : {0, 1, 2})
        expectEvent<Event>(
            "HelmetDetection", 0x266, members + std::to_string(type) + "}", [&](const Event& e) {
                EXPECT_EQ(numbers(e.emClass, e.nRuleID, e.nObjectID), numbers(7, 1, 2));
                EXPECT_EQ(numbers(e.stuHumanImage.nOffset, e.stuSceneImage.nOffset), numbers(3, 4));
                EXPECT_EQ(e.emHelmetEventType, type == 0);
            });
}

TEST(ConductEvents, FollowPupils) {
    using Event = DEV_EVENT_CLASSROOM_BEHAVIOR_INFO;
    const std::string members = R"({
        "Class": "ClassroomAnalyse", "RuleID": 1, "ObjectID": 2, "Sequence": 3, "Action": "HandsUp",
        "DetectRegion": [[1, 2], [3], [4, 5]], "PresetID": 4, "PresetName": "Room", "SerialUUID": "0a1b",
        "BoundingBox": [5, 6, 7, 8], "SceneImage": {"Offset": 9}, "FaceImage": {"Offset": 10},
        "FaceAttributes": {"Age": 11}})";
    expectEvent<Event>("ClassroomBehavior", 0x26a, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.emClass, e.nRuleID, e.nObjectID, e.nSequence, e.emClassroomAction, e.nPresetID),
                  numbers(51, 1, 2, 3, 2, 4));
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1], e.stuDetectRegion[2]),
                  numbers(3, 0, 0, 4, 5));
        EXPECT_EQ(numbers(e.stuBoundingBox, e.stuSceneImage.nOffset, e.stuFaceImage.nOffset,
                          e.stuFaceAttributes.nAge),
                  numbers(5, 6, 7, 8, 9, 10, 11));
        EXPECT_STREQ(e.szPresetName, "Room");
        EXPECT_STREQ(e.szSerialUUID, "0a1b");
    });
}

TEST(ConductEvents, TellWhoStandsAndWhoThrows) {
    using Standing = DEV_EVENT_MANSTAND_DETECTION_INFO;
    std::string men = R"([{}, {"Center": [1, -2], "SerialUUID": "0a1b", "BoundingBox": [3, 4, 5, 6]})";
    for (int i = 2; i < 70; ++i) men += R"(, {"Center": [7, 8]})";
    expectEvent<Standing>(
        "ManStandDetection", 0x20d, R"({"Class": "Prison", "ManList": )" + men + "]}", [](const Standing& e) {
            EXPECT_EQ(numbers(e.emClass, e.nManNum, e.stuManList[0].stuBoundingBox),
                      numbers(8, 64, 0, 0, 0, 0));
            const StandingManInfo& man = e.stuManList[1];
            EXPECT_EQ(numbers(man.stuCenter, man.stuBoundingBox), numbers(1, -2, 3, 4, 5, 6));
            EXPECT_STREQ(man.szSerialUUID, "0a1b");
        });
    using Throw = DEV_EVENT_VIOLENT_THROW_DETECTION_INFO;
    const std::string members = R"({"FrameSequence": -1, "RegionName": "Yard",
        "SceneImage": {"Offset": 2, "FilePath": "/a.jpg"}})";
    expectEvent<Throw>("ViolentThrowDetection", 0x27d, members, [](const Throw& e) {
        EXPECT_EQ(numbers(e.nFrameSequence, e.stuSceneImage.nOffset, e.stuSceneImage.nIndexInData),
                  numbers(-1, 2, -1));
        EXPECT_STREQ(e.szRegionName, "Yard");
        EXPECT_STREQ(e.stuSceneImage.szFilePath, "/a.jpg");
    });
}

TEST(ConductEvents, TellWhichPrisonersRise) {
    using Event = DEV_EVENT_PRISONER_STAND_RISE_DETECTION_INFO;
    for (const auto& [name, code] :
         {std::pair("PrisonerStandRiseDetection", 0x4acU), std::pair("PrisonerKeyPeoRiseDetection", 0x4adU)})
        expectEvent<Event>(name, code,
                           R"({"Object": {"ObjectID": 1}, "DetectRegion": [[1, 2], [3], [-4, 5]]})",
                           [](const Event& e) {
                               EXPECT_EQ(e.stuObject.nObjectID, 1);
                               EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0],
                                                 e.stuDetectRegion[1], e.stuDetectRegion[2]),
                                         numbers(3, 1, 2, 0, 0, 0, 5));
                           });
}

TEST(ConductEvents, FindAPersonWhoFell) {
    using Event = DEV_EVENT_TUMBLE_DETECTION_INFO;
    const std::string members = R"({
        "Object": {"ObjectID": 4, "ObjectType": "Human", "BoundingBox": [1, 2, 3, 4], "SerialUUID": "0a1b"},
        "DetectRegion": [[1, 2], [3], [4, 5]], "HumanImage": {"IndexInData": 5}, "FaceSceneImage": {},
        "HumanAttributes": {"Sex": "Woman", "CapColor": "Red"}})";
    expectEvent<Event>("TumbleDetection", 0x177, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nObjectID, e.stuBoundingBox), numbers(4, 1, 2, 3, 4));
        EXPECT_STREQ(e.szObjectType, "Human");
        EXPECT_STREQ(e.szSerialUUID, "0a1b");
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[2]), numbers(3, 4, 5));
        EXPECT_EQ(numbers(e.nHumanImageIndexInData, e.nFaceImageIndexInData, e.nFaceSceneImageIndexInData),
                  numbers(5, -1, -1));
        EXPECT_EQ(numbers(e.pstuHumanAttributes->emSex, e.pstuHumanAttributesEx->emCapColor), numbers(2, 5));
        EXPECT_EQ(e.pstuFaceAttributes, nullptr);
    });
}

TEST(ConductEvents, KnowAttitudesAndGestures) {
    using Attitude = DEV_EVENT_GENERAL_ATTITUDE_DETECTION_INFO;
    const std::string members = R"({"SceneImage": {"Offset": 4, "Length": 5}, "Object": {"ObjectID": -6,
        "ObjectType": "Human", "AttitudeType": "Squat", "BoundingBox": [1, 2, 3, 4, 5], "SerialUUID": "0a1b"}})";
    expectEvent<Attitude>("GeneralAttitudeDetection", 0x385, members, [](const Attitude& e) {
        EXPECT_EQ(numbers(e.nSceneImageOffset, e.nSceneImageLength, e.nObjectID, e.stuBoundingBox),
                  numbers(4, 5, -6, 1, 2, 3, 4));
        EXPECT_STREQ(e.szObjectType, "Human");
        EXPECT_STREQ(e.szAttitudeType, "Squat");
        EXPECT_STREQ(e.szSerialUUID, "0a1b");
    });
    using Gesture = DEV_EVENT_GESTURE_DETECTION_INFO;
    expectEvent<Gesture>("GestureDetection", 0x405, R"({"GestureInfo": {"Type": "Wave", "Count": 4}})",
                         [](const Gesture& e) {
                             EXPECT_STREQ(e.szGestureType, "Wave");
                             EXPECT_EQ(e.nGestureCount, 4U);
                         });
}

TEST(ConductEvents, GuardPublicPlaces) {
    using Abnormal = DEV_EVENT_PUBLIC_SECURITY_ABNORMAL_INFO;
    const std::string members = R"({"PublicSecurityAbnormalType": "Climb", "SceneImage": {},
        "HumanImage": {"IndexInData": 4}, "Humans": [{"ObjectID": 5}]})";
    expectEvent<Abnormal>("PublicSecurityAbnormal", 0x4c6, members, [](const Abnormal& e) {
        EXPECT_STREQ(e.szPublicSecurityAbnormalType, "Climb");
        EXPECT_EQ(numbers(e.nSceneImageIndexInData, e.nHumanImageIndexInData, e.nHumanNum,
                          e.stuHumans[0].nObjectID),
                  numbers(-1, 4, 1, 5));
    });
    using Phone = DEV_EVENT_CARRY_MOBILEPHONE_INFO;
    expectEvent<Phone>("CarryMobilephone", 0x4ce, R"({"DetectRegion": [0, [1, 2]]})", [](const Phone& e) {
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1]), numbers(2, 1, 2));
    });
}

} // namespace
