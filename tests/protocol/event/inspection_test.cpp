#include "protocol/event/events.h"

#include <devcodec/event/inspection.h>

using namespace devcodec::test;

namespace {

TEST(InspectionEvents, TakeEveryMemberOfTheirStructure) {
    using Panorama = DEV_EVENT_PANORAMA_SHOT_INFO;
    expectEvent<Panorama>(
        "PanoramaShot", 0x278, R"({"StationID": "s1", "PictureID": "p1",
        "Time": "2024-05-06 07:08:09.10", "Pitch": -1, "Heading": 2, "TriggerSource": "MoveAbsolutely", "FSID": 3,
        "BoundingBox": [4, 5, 6, 7]})",
        [](const Panorama& e) {
            EXPECT_STREQ(e.szStationID, "s1");
            EXPECT_STREQ(e.szPictureID, "p1");
            EXPECT_EQ(numbers(e.stuTime.year, e.stuTime.second, e.stuTime.millisecond), numbers(2024, 9, 10));
            EXPECT_EQ(numbers(e.nPitch, e.nHeading, e.emTriggerSource, e.nFSID), numbers(-1, 2, 3, 3));
            EXPECT_EQ(numbers(e.stuBoundingBox), numbers(4, 5, 6, 7));
        });

    using Leakage = DEV_EVENT_LEAKAGE_DETECTION_INFO;
    expectEvent<Leakage>(
        "LeakageDetection", 0x38e, R"({"Class": "Normal", "Objects": [{"ObjectID": 1}],
        "Ratio": 2.5, "SceneImage": {"Offset": 3},
        "Image": [{"Type": "Unheard"}, {"Type": "HeatMap", "Offset": 4, "Length": 5, "Path": "/a.jpg"}]})",
        [](const Leakage& e) {
            EXPECT_STREQ(e.szClass, "Normal");
            EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].nObjectID, e.fRatio), numbers(1, 1, 2.5));
            EXPECT_EQ(numbers(e.stuSceneImage.nOffset, e.stuSceneImage.nIndexInData), numbers(3, -1));
            const EventImageItem& image = e.stuImage[1];
            EXPECT_EQ(numbers(e.nImageNum, e.stuImage[0].nTypeIndex, image.nTypeIndex, image.nOffset,
                              image.nLength),
                      numbers(2, 0, 20, 4, 5));
            EXPECT_STREQ(image.szPath, "/a.jpg");
            EXPECT_EQ(e.nImageInfoNum, 0); // of the notification
        });

    using Failure = DEV_EVENT_PATROL_TASK_FAILURE_INFO;
    expectEvent<Failure>(
        "PatrolTaskFailure", 0x4c7,
        R"({"PresetNo": -1, "Error": "Stuck", "TaskID": "t1", "SceneImage": {"IndexInData": 2}})",
        [](const Failure& e) {
            EXPECT_EQ(numbers(e.nPresetNo, e.nSceneImageIndexInData), numbers(-1, 2));
            EXPECT_STREQ(e.szError, "Stuck");
            EXPECT_STREQ(e.szTaskID, "t1");
        });
}

TEST(InspectionEvents, KnowAPassageThatChanged) {
    using Event = DEV_EVENT_PASS_CHANGE_INFO;
    for (const auto& [word, type] : {std::pair{"Pass", 1}, {"Real", 2}, {"real", 0}})
        expectEvent<Event>(
            "PassChange", 0x232, std::string(R"({"PresetID": -4, "PictureType": ")") + word + "\"}",
            [type = type](const Event& e) {
                EXPECT_EQ(numbers(e.nPresetID, e.nGroupID, e.nCountInGroup, e.nIndexInGroup, e.emPictureType),
                          numbers(-4, 7, 3, 2, type));
            });
}

TEST(InspectionEvents, ReadADial) {
    const std::string members = R"({
        "Channel": 1, "PresetID": 2, "PresetName": "Boiler", "TaskID": "t1", "PlanName": "Daily", "PlanID": 3,
        "Type": "Swiiden", "AlarmType": 4, "DialSubType": "Round", "DialResult": "0.4", "DialCustomResult": "low",
        "Unit": "MPa", "UpperThreshold": 0.75, "LowerThreshold": 0.5,
        "OriginalImageInfo": {"Offset": 5, "Length": 6}, "BoundingBox": [[1, 2, 3], [4, 5, 6, 7]],
        "ImageInfo": [{}, {"PicType": 8, "Offset": 9, "Length": 10, "FilePath": "/dial.jpg"}],
        "DialObjects": [{"ObjectType": "Pointer", "ObjectDialResult": "0.41", "ObjectConfidence": 11,
                         "ObjectBoundingBox": [1, 2, 3, 4]}]})";
    using Dial = DEV_EVENT_DIALRECOGNITION_INFO;
    expectEvent<Dial>("DialRecognition", 0x398, members, [](const Dial& e) {
        EXPECT_EQ(numbers(e.nChannel, e.nPresetID, e.nPlanID, e.emType, e.nAlarmType),
                  numbers(1, 2, 3, 6, 4));
        EXPECT_EQ(numbers(e.fUpperThreshold, e.fLowerThreshold), numbers(0.75, 0.5));
        EXPECT_EQ(numbers(e.nOriginalImageInfoOffset, e.nOriginalImageInfoLength), numbers(5, 6));
        EXPECT_STREQ(e.szPresetName, "Boiler");
        EXPECT_STREQ(e.szTaskID, "t1");
        EXPECT_STREQ(e.szPlanName, "Daily");
        EXPECT_STREQ(e.szDialSubType, "Round");
        EXPECT_STREQ(e.szDialResult, "0.4");
        EXPECT_STREQ(e.szDialCustomResult, "low");
        EXPECT_STREQ(e.szUnit, "MPa");
        EXPECT_EQ(numbers(e.nBoundingBoxNum, e.stuBoundingBoxes[0], e.stuBoundingBoxes[1]),
                  numbers(2, 0, 0, 0, 0, 4, 5, 6, 7));
        const DialImageInfo& image = e.stuImageInfo[1];
        EXPECT_EQ(numbers(e.nImageInfoNum, image.nPicType, image.nOffset, image.nLength),
                  numbers(2, 8, 9, 10));
        EXPECT_STREQ(image.szFilePath, "/dial.jpg");
        ASSERT_EQ(e.nDialObjectNum, 1U);
        const DialObjectInfo& object = e.pstuDialObjects[0];
        EXPECT_EQ(numbers(object.nObjectConfidence, object.stuObjectBoundingBox.bottom), numbers(11, 4));
        EXPECT_STREQ(object.szObjectType, "Pointer");
        EXPECT_STREQ(object.szObjectDialResult, "0.41");
    });
}

TEST(InspectionEvents, ComparePictures) {
    using Event = DEV_EVENT_PIC_COMPARE_DETECTION_INFO;
    const std::string members = R"({"PresetID": 1, "TaskID": "t2", "IsAlarm": true, "ImageInfo": [{},
        {"IndexInData": 3, "PicType": 4, "Offset": 5, "Length": 6, "FilePath": "/a.jpg", "BoundingBox": [7, 8, 9, 10],
         "URL": "/b.jpg"}]})";
    expectEvent<Event>("PicCompareDetection", 0x41f, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nPresetID, e.bIsAlarm, e.nImageInfoNum, e.stuImageInfo[0].nIndexInData),
                  numbers(1, 1, 2, -1));
        EXPECT_STREQ(e.szTaskID, "t2");
        const ComparedImageInfo& image = e.stuImageInfo[1];
        EXPECT_EQ(
            numbers(image.nIndexInData, image.nPicType, image.nOffset, image.nLength, image.stuBoundingBox),
            numbers(3, 4, 5, 6, 7, 8, 9, 10));
        EXPECT_STREQ(image.szFilePath, "/a.jpg");
        EXPECT_STREQ(image.szURL, "/b.jpg");
    });
}

TEST(InspectionEvents, FindGas) {
    using Event = DEV_EVENT_GAS_CLOUD_DETECTION_INFO;
    const std::string members =
        R"({"DetectRegion": [0, [1, 2]], "Object": {"ObjectID": 4}, "Objects": [{"ObjectID": 5}]})";
    expectEvent<Event>("GasCloudDetection", 0x4bc, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1], e.stuObject.nObjectID, e.nObjectNum,
                          e.stuObjects[0].nObjectID),
                  numbers(2, 1, 2, 4, 1, 5));
    });
}

} // namespace
