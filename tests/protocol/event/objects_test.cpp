#include "protocol/event/events.h"

#include <devcodec/event/objects.h>

using namespace devcodec::test;

namespace {

TEST(ObjectEvents, TakeEveryMemberOfTheirStructure) {
    expectEvent<DEV_EVENT_OBJECT_DETECTION_INFO>(
        "ObjectDetection", 0x141, R"({"Objects": [{"ObjectID": 4}, {"ObjectID": 5}]})",
        [](const auto& e) { EXPECT_EQ(numbers(e.nObjectNum, e.pstuObjects[1].nObjectID), numbers(2, 5)); });
    expectEvent<NET_DEV_EVENT_ANTI_COUNTERFEIT_INFO>(
        "AntiCounterfeit", 0x439,
        R"({"DetectRegion": [[1, 2, 3], [70000, 4]], "Direction": "Left", "Action": "Appear", "EventSeq": 5})",
        [](const auto& e) {
            const IntPoint* region = e.stuDetectRegion;
            EXPECT_EQ(numbers(e.nDetectRegionNum, region[0].nx, region[1].nx, region[1].ny, e.nEventSeq),
                      numbers(2, 0, 70000, 4, 5));
            EXPECT_EQ(e.stuObject.rgbaMainColor, 0xfefefc00); // unknown
            EXPECT_STREQ(e.szDirection, "Left");
            EXPECT_STREQ(e.szAction, "Appear");
        });
    expectEvent<DEV_EVENT_OBJECT_CHANGE_DETECTION_INFO>(
        "ObjectChangeDetection", 0x490, R"({"AlgId": 4, "AlgName": "Change"})", [](const auto& e) {
            EXPECT_EQ(e.nAlgId, 4U);
            EXPECT_STREQ(e.szAlgName, "Change");
        });
    expectEvent<DEV_EVENT_RULE_CORRELATION_ALARM_INFO>(
        "RuleCorrelationAlarm", 0x496, R"({"AlarmID": 4, "Sequence": -5})",
        [](const auto& e) { EXPECT_EQ(numbers(e.nAlarmID, e.nSequence), numbers(4, -5)); });
}

TEST(ObjectEvents, FindTheSameObjectAgain) {
    const std::string members = R"({
        "AlgId": 4, "AlgName": "Buckets", "ObjectType": "Bucket", "ObjectTypeID": 5, "AlarmId": 6,
        "Image": {"Offset": 7, "Height": 8}, "Objects": [{"ObjectID": 9}], "Threshold": 10,
        "ZUPK": {"EventType": 11, "ExtraInfo": "extra", "CameraChannelId": "channel", "CameraDeviceId": "device",
                 "Counts": {"BlackBucket": 12, "MaterialBag": 13}}})";
    const auto expectFound = [](const auto& e, int indexInData) {
        EXPECT_EQ(numbers(e.nAlgId, e.nObjectTypeID, e.nAlarmId, e.nObjectNum, e.stuObjects[0].nObjectID),
                  numbers(4, 5, 6, 1, 9));
        EXPECT_EQ(numbers(e.stuImage.nOffset, e.stuImage.nHeight, e.stuImage.nIndexInData),
                  numbers(7, 8, indexInData));
        EXPECT_STREQ(e.szAlgName, "Buckets");
        EXPECT_STREQ(e.szObjectType, "Bucket");
    };
    expectEvent<DEV_EVENT_SAME_OBJECT_SEARCH_DETECT_INFO>("SameObjectSearchDetect", 0x472, members,
                                                          [&](const auto& e) { expectFound(e, -1); });

    using Counted = DEV_EVENT_SAME_OBJECT_SEARCH_COUNT_INFO;
    expectEvent("SameObjectSearchCount", 0x480, members, sizeof(Counted), [&](const void* structure) {
        const auto& e = *static_cast<const Counted*>(structure);
        expectFound(e, 0);
        const DateTimeUtc& real = e.stuExtension.stuRealUTC;
        EXPECT_EQ(numbers(e.stuUTC.millisecond, e.stuExtension.bRealUTC, real.second, real.millisecond),
                  numbers(250, 1, 21, 0));
        EXPECT_EQ(numbers(e.nCount, e.nThreshold, e.nEventType, e.nBlackBucket, e.nMaterialBag),
                  numbers(4, 10, 11, 12, 13));
        EXPECT_STREQ(e.szExtraInfo, "extra");
        EXPECT_STREQ(e.szCameraChannelId, "channel");
        EXPECT_STREQ(e.szCameraDeviceId, "device");
    });
}

TEST(ObjectEvents, TellWhatIsWrongWithARegion) {
    using Event = DEV_EVENT_REGION_PROPORTION_DETECTION_INFO;
    const std::string members =
        R"({"Ratio": 4, "AlarmMode": 5, "TriggerType": 6, "AlarmLevel": -7, "AlarmType": 8,
        "RegionProportionType": "Coal", "DefectType": [9, -10]})";
    expectEvent<Event>("RegionProportionDetection", 0x485, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nRatio, e.nAlarmMode, e.nTriggerType, e.nAlarmLevel, e.nAlarmType),
                  numbers(4, 5, 6, -7, 8));
        EXPECT_STREQ(e.szRegionProportionType, "Coal");
        EXPECT_EQ(numbers(e.nDefectTypeNum, e.pnDefectTypes[0], e.pnDefectTypes[1]), numbers(2, 9, -10));
    });

    std::string many = "0";
    for (int i = 1; i < 300; ++i) many += ", " + std::to_string(i);
    const struct {
        std::string members;
        int count;
        bool listed;
    } cases[] = {
        {R"("DefectType": [)" + many + "]", 256, true}, {R"("DefectType": [])", 0, true}, {"", 0, false}};
    for (const auto& c : cases)
        expectEvent<Event>("RegionProportionDetection", 0x485,
                           "{\"Ratio\": 0" + (c.members.empty() ? "" : ", " + c.members) + "}",
                           [&](const Event& e) {
                               EXPECT_EQ(e.nDefectTypeNum, c.count);
                               EXPECT_EQ(e.pnDefectTypes != nullptr, c.listed);
                           });
}

} // namespace
