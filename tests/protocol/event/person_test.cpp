#include "protocol/event/events.h"

#include <devcodec/event/person.h>

using namespace devcodec::test;

namespace {

template <class Event>
void expectFeature(const std::string& name, std::uint32_t code) {
    const std::string members = R"({
        "PlateNumber": "K 1", "Sex": "Female", "Age": 300, "Call": 1, "Hat": 2, "Bag": 3, "Umbrella": 4,
        "Glasses": 5, "Emotion": "Smile", "UpperBodyColor": [1, 2, 3, 4], "LowerBodyColor": [5, 6, 7],
        "BoundingBox": [8, 9, 10, 11], "Image": {"FilePath": "/a.jpg", "Width": 12, "Height": 13}})";
    expectEvent<Event>(name, code, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.emSex, e.byAge, e.byCall, e.byHat, e.byBag, e.byUmbrella, e.byGlasses),
                  numbers(2, 44, 1, 2, 3, 4, 5));
        EXPECT_EQ(numbers(e.emEmotion, e.nUpperBodyColor, e.nLowerBodyColor, e.stuBoundingBox),
                  numbers(2, 1, 2, 3, 4, 0, 0, 0, 0, 8, 9, 10, 11));
        EXPECT_EQ(numbers(e.nImageWidth, e.nImageHeight), numbers(12, 13));
        EXPECT_STREQ(e.szImageFilePath, "/a.jpg");
        if constexpr (requires { e.szPlateNumber; }) {
            EXPECT_STREQ(e.szPlateNumber, "K 1");
        }
    });
}

TEST(PersonEvents, TellWhatSomebodyLooksLike) {
    expectFeature<DEV_EVENT_PERSON_FEATURE_INFO>("PersonFeature", 0x175);
    expectFeature<DEV_EVENT_NON_MOTOR_FEATURE_INFO>("NonMotorFeature", 0x176);
}

TEST(PersonEvents, TellTheTraitsOfABodyAndItsFace) {
    using Event = DEV_EVENT_HUMAN_TRAIT_INFO;
    const std::string members = R"({
        "Class": "HumanDetect", "DetectObject": 2, "Extension": {"EventLongID": "long"},
        "HumanTraitExtension": {"AdditionalCode": "code"}, "SceneImage": {"Offset": 1, "IndexInData": 2},
        "HumanImage": {"Offset": 3}, "FaceImage": {"Offset": 4}, "FaceSceneImage": {"Offset": 5},
        "AlongWithFaceHumanImage": {"Offset": 6}, "AlongWithFaceHumanSceneImage": {"Offset": 7},
        "HumanAttributes": {"Age": 8, "QeScore": 9}, "AlongWithFaceHumanAttributes": {"Age": 10, "QeScore": 11},
        "FaceAttributes": {"Age": 12, "ObjectID": 13, "Glass": 1},
        "FeatureVector": {"Offset": 14}, "FeatureVersion": "1003001001001",
        "FaceFeatureVector": {"Offset": 15}, "FaceFeatureVersion": "1003001002001",
        "AlongWithFaceHumanFeatureVector": {"Offset": 16}, "AlongWithFaceHumanFeatureVersion": "1003001003001",
        "CompliantMark": 17, "CompliantDetails": ["Helmet", "helmet", "TrousersColor"], "CompliantMode": 0,
        "HumanPostureType": ["postureAlongWithFace"], "AlarmCompliance": 18, "StartSequence": 19,
        "EndSequence": 20, "ImageLightType": 1, "ObjectUUID": {"uuid": "object"}, "SerialUUID": "serial",
        "DetectMode": 21, "StaffType": -22, "RoomId": "R 1", "UniqueID": -5000000000,
        "PortraitGather": {"InOutStatus": 23, "ObjTraceRectList": [{"OriginalBoundingBox": [1, 2, 3],
                                                                    "ObjCaptureTime": 24.5}]},
        "DirectionStatsResult": 25, "ObjectID": 26, "EventUUID": 5000000000, "SourceID": "s1",
        "GMIDNumber": "gm", "FaceKeyVersion": "k1", "FaceDataHmac": "h1", "CameraType": "c1",
        "EventUUIDStr": "uuid", "VideoStatSummary": {"EnteredSubtotal": {"Total": 27}}})";
    expectEvent<Event>("HumanTrait", 0x215, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.emClass, e.nGroupID, e.nCountInGroup, e.nIndexInGroup, e.emDetectObject),
                  numbers(29, 7, 3, 2, 3));
        EXPECT_EQ(numbers(e.stuSceneImage.nOffset, e.stuSceneImage.nIndexInData, e.stuHumanImage.nOffset,
                          e.stuHumanImage.nIndexInData, e.stuFaceImage.nOffset, e.stuFaceSceneImage.nOffset,
                          e.stuAlongWithFaceHumanImage.nOffset, e.stuAlongWithFaceHumanSceneImage.nOffset),
                  numbers(1, 2, 3, -1, 4, 5, 6, 7));
        EXPECT_EQ(numbers(e.stuHumanAttributes.nAge, e.stuHumanAttributesEx.nQeScore,
                          e.stuAlongWithFaceHumanAttributes.nAge,
                          e.stuAlongWithFaceHumanAttributesEx.nQeScore),
                  numbers(8, 9, 10, 11));
        EXPECT_EQ(numbers(e.stuFaceAttributes.nAge, e.stuFaceAttributes.nObjectID,
                          e.stuFaceAttributes.emGlass, e.stuFaceAttributes.nAngle),
                  numbers(12, 13, 2, 999, 999, 999));
        EXPECT_EQ(numbers(e.stuFeatureVector.nFeatureOffset, e.stuFaceFeatureVector.nFeatureOffset,
                          e.stuAlongWithFaceHumanFeatureVector.nFeatureOffset),
                  numbers(14, 15, 16));
        EXPECT_EQ(numbers(e.emFeatureVersion, e.emFaceFeatureVersion, e.emAlongWithFaceHumanFeatureVersion),
                  numbers(1, 2, 3));
        EXPECT_EQ(numbers(e.nCompliantMark, e.nCompliantDetailsNum, e.emCompliantDetails[0],
                          e.emCompliantDetails[1], e.emCompliantDetails[2]),
                  numbers(17, 3, 2, 0, 6));
        EXPECT_EQ(
            numbers(e.bCompliantMode, e.nCompliantMode, e.nHumanPostureTypeNum, e.emHumanPostureTypes[0]),
            numbers(1, 0, 1, 1));
        EXPECT_EQ(numbers(e.nAlarmCompliance, e.nStartSequence, e.nEndSequence, e.nImageLightType,
                          e.nDetectMode, e.nStaffType, e.nDirectionStatsResult, e.nObjectID),
                  numbers(18, 19, 20, 1, 21, -22, 25, 26));
        EXPECT_EQ(e.nUniqueID, -5000000000);
        EXPECT_EQ(e.nEventUUID, 5000000000U);
        const PortraitGatherInfo& gather = *e.pstuPortraitGather;
        EXPECT_EQ(numbers(gather.nInOutStatus, gather.nObjTraceRectNum), numbers(23, 1));
        EXPECT_EQ(numbers(gather.stuObjTraceRects[0].nOriginalBoundingBox,
                          double{gather.stuObjTraceRects[0].dbObjCaptureTime}),
                  numbers(1, 2, 3, 0, 24.5));
        EXPECT_EQ(e.pstuVideoStatSummary->stuEnteredSubtotal.nTotal, 27U);
        for (const auto& [got, expected] : {std::pair{e.szEventLongID, "long"},
                                            {e.szAdditionalCode, "code"},
                                            {e.szObjectUUID, "object"},
                                            {e.szSerialUUID, "serial"},
                                            {e.szRoomId, "R 1"},
                                            {e.szFeatureVersion, "1003001001001"},
                                            {e.szFaceFeatureVersion, "1003001002001"},
                                            {e.szAlongWithFaceHumanFeatureVersion, "1003001003001"},
                                            {e.szSourceID, "s1"},
                                            {e.szGMIDNumber, "gm"},
                                            {e.szFaceKeyVersion, "k1"},
                                            {e.szFaceDataHmac, "h1"},
                                            {e.szCameraType, "c1"},
                                            {e.szEventUUIDStr, "uuid"}})
            EXPECT_STREQ(got, expected);
    });
    expectEvent<Event>(
        "HumanTrait", 0x215, R"({"GroupID": "7", "CountInGroup": 2.0, "DetectObject": "2",
        "ImageLightType": 2, "FeatureVersion": 1})",
        [](const Event& e) {
            EXPECT_EQ(numbers(e.nGroupID, e.emDetectObject, e.nImageLightType, e.bCompliantMode),
                      numbers(0, 0, 0, 0));
            EXPECT_EQ(numbers(e.stuHumanImage.nIndexInData, e.stuFaceAttributes.nAge), numbers(-1, 0));
            EXPECT_STREQ(e.szFeatureVersion, "");
            EXPECT_TRUE(!e.pstuPortraitGather && !e.pstuVideoStatSummary);
        });
}

TEST(PersonEvents, FindHeads) {
    expectEvent<DEV_EVENT_KU_HEAD_DETECTION_INFO>("KuHeadDetection", 0x216, "{}", [](const auto&) {});
}

TEST(PersonEvents, TellTheWaysOfPersons) {
    using Event = DEV_EVENT_PERSON_SPACE_TRACK_INFO;
    const std::string members = R"({"MapID": 1, "ObjectNum": 2, "Objects": [
        {"ObjectID": 2, "FusionId": 3, "TrackPoint": [1.5], "CameraId": 4, "ChannelCode": "c1",
         "Candidates": [{"Similarity": 5}, {"Similarity": 6, "Person": {"Name": "Ann"}}],
         "FaceImage": {"Offset": 7}, "UTC": 1700000000, "ActionType": 8,
         "ActiveChannels": [{"ChannelCode": "c2", "CameraId": 9, "ObjectID": 10}]}, {"ObjectID": 11}]})";
    expectEvent<Event>("PersonSpaceTrack", 0x4a5, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nMapID, e.nObjectNum, e.stuObjects[1].nObjectID), numbers(1, 2, 11));
        const PersonSpaceTrackObject& o = e.stuObjects[0];
        EXPECT_EQ(numbers(o.nObjectID, o.nFusionId, o.dbTrackPoint, o.nCameraId, o.nActionType),
                  numbers(2, 3, 1.5, 0, 0, 4, 8));
        EXPECT_EQ(numbers(o.nCandidateNum, o.stuCandidates[0].nSimilarity, o.stuCandidates[1].nSimilarity),
                  numbers(2, 5, 6));
        EXPECT_STREQ(o.stuCandidates[1].stuPerson.szPersonName, "Ann");
        EXPECT_EQ(o.stuCandidates[0].stuPerson.pstuPersonInfoEx2, nullptr);
        EXPECT_EQ(numbers(o.stuFaceImage.nOffset, o.stuHumanImage.nIndexInData, o.stuTime.second),
                  numbers(7, -1, 20));
        EXPECT_EQ(
            numbers(o.nActiveChannelNum, o.stuActiveChannels[0].nCameraId, o.stuActiveChannels[0].nObjectID),
            numbers(1, 9, 10));
        EXPECT_STREQ(o.szChannelCode, "c1");
        EXPECT_STREQ(o.stuActiveChannels[0].szChannelCode, "c2");
    });
    for (const auto& [sent, count] : {std::pair{"9", 8}, {"-1", 0}, {"null", 0}})
        expectEvent<Event>("PersonSpaceTrack", 0x4a5, std::string(R"({"ObjectNum": )") + sent + "}",
                           [count = count](const Event& e) { EXPECT_EQ(e.nObjectNum, count); });
}

TEST(PersonEvents, KnowWhoHoldsAFuelNozzle) {
    using Event = DEV_EVENT_REFUELING_GUN_PERSON_INFO;
    const std::string members = R"({
        "Class": "Normal", "Objects": [{"ObjectID": 1}, {"ObjectID": 2}, 3, 4, 5, 6, 7, 8, 9],
        "DetectRegion": [[1, 2]], "UserName": "Ann", "PresetID": 3, "Type": 4, "Sex": 5, "AgeSeg": 6,
        "SceneImage": {"Offset": 7}})";
    expectEvent<Event>("RefuelingGunPerson", 0x45d, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nGroupID, e.nObjectNum, e.stuObjects[1].nObjectID), numbers(7, 8, 2));
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.nPresetID), numbers(1, 1, 2, 3));
        EXPECT_EQ(numbers(e.nType, e.nSex, e.nAgeSeg, e.stuSceneImage.nOffset), numbers(4, 5, 6, 7));
        EXPECT_STREQ(e.szUserName, "Ann");
    });
}

} // namespace
