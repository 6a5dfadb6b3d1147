#include "protocol/event/events.h"

#include <devcodec/event/behaviour.h>
#include <devcodec/event/crossing.h>
#include <devcodec/event/open_algorithm.h>
#include <devcodec/event/vision_model.h>

using namespace devcodec::test;

namespace {

// The open data of a rule type, as its structure.
template <class Data>
void expectOpen(const std::string& type, const std::string& data,
                const std::function<void(const Data&)>& look) {
    using Event = DEV_EVENT_OPEN_INTELLI_INFO;
    const std::string members = R"({"RuleType": ")" + type + R"(", "OpenData": )" + data + "}";
    expectEvent<Event>("OpenIntelli", 0x39d, members, [&](const Event& e) {
        SCOPED_TRACE(type);
        EXPECT_EQ(e.szRuleType, type);
        ASSERT_NE(e.pstuOpenData, nullptr);
        look(*static_cast<const Data*>(e.pstuOpenData));
    });
}

TEST(OpenAlgorithmEvents, TellWhatTheyFound) {
    using Event = DEV_EVENT_OPEN_INTELLI_INFO;
    const std::string members = R"({
        "OpenCode": "c1", "OpenName": "Kites", "RuleType": "crosslinedetection", "UserData": {"AlarmId": -1},
        "Objects": [{"ObjectId": 2, "BoundingBox": [1, 2, 3, 4], "ObjectTypeName": "Kite",
                     "ObjectAttribute": [{}, {"AttrTypeName": "Colour", "AttrValueName": "Red"}]}, {}]})";
    expectEvent<Event>("OpenIntelli", 0x39d, members, [](const Event& e) {
        EXPECT_EQ(e.pstuOpenData, nullptr); // there is no such type
        const OpenIntelliObjectInfo& object = e.stuObjects[0];
        EXPECT_EQ(
            numbers(e.nAlarmId, e.nObjectNum, object.nObjectId, object.stuBoundingBox, object.nAttributeNum),
            numbers(-1, 2, 2, 1, 2, 3, 4, 2));
        EXPECT_STREQ(e.szOpenCode, "c1");
        EXPECT_STREQ(e.szOpenName, "Kites");
        EXPECT_STREQ(object.szObjectTypeName, "Kite");
        EXPECT_STREQ(object.stuAttributes[1].szAttrTypeName, "Colour");
        EXPECT_STREQ(object.stuAttributes[1].szAttrValueName, "Red");
    });
}

TEST(OpenAlgorithmEvents, BringTheEventOfARule) {
    const std::string data =
        R"({"Name": "Inner", "EventID": 1, "UTC": 1700000005, "RealUTC": 1700000006, "RuleID": 2,
        "GroupID": -3, "Objects": [{"ObjectID": 4}, {"ObjectID": 5}]})";
    const auto look = [](const auto& e) {
        EXPECT_STREQ(e.szName, "Inner");
        EXPECT_EQ(numbers(e.nChannelID, e.nEventID, e.stuUTC.second, e.nRuleID), numbers(0, 1, 25, 2));
        if constexpr (requires { e.bRealUTC; }) {
            EXPECT_EQ(numbers(e.bRealUTC, e.stuRealUTC.second), numbers(1, 26));
        }
        if constexpr (requires { e.stuFileInfo; }) {
            EXPECT_EQ(numbers(e.stuFileInfo.nGroupID, e.stuFileInfo.byCountInGroup), numbers(4294967293, 0));
        }
        if constexpr (requires { e.nObjectNum; }) {
            EXPECT_EQ(e.nObjectNum, 2);
        }
    };
    expectOpen<DEV_EVENT_CROSSLINE_INFO>("CrossLineDetection", data, look);
    expectOpen<DEV_EVENT_CROSSREGION_INFO>("CrossRegionDetection", data, look);
    expectOpen<DEV_EVENT_STAY_INFO>("StayDetection", data, look);
    expectOpen<DEV_EVENT_WANDER_INFO>("WanderDetection", data, look);
    expectOpen<DEV_EVENT_ANYTHING_DETECT_INFO>("AnythingDetect", data, look);
    expectOpen<NET_DEV_EVENT_TARGET_PROPORTION_INFO>("TargetProportion", data, look);
    expectOpen<NET_DEV_EVENT_OPEN_ALG_ARRANGE_INFO>("OpenAlgArrange", data, look);
}

TEST(OpenAlgorithmEvents, BringCountsOfObjects) {
    using Number = DEV_EVENT_OBJECT_NUM_DETECTION_INFO;
    const std::string number = R"({
        "Class": "Normal", "UTCMS": 1, "AreaID": 2, "PresetID": 3, "Number": -4, "Image": {"Offset": 5}, "Threshold": 6,
        "ZUPK": {"EventType": 7, "Counts": {"BlackBucket": 8, "MaterialBag": 9}, "ExtraInfo": "extra",
                 "CameraChannelId": "channel", "CameraDeviceId": "device"}})";
    expectOpen<Number>("ObjectNumDetection", number, [](const Number& e) {
        EXPECT_EQ(numbers(e.nUTCMS, e.nAreaID, e.nPresetID, e.nNumber, e.stuImage.nOffset, e.nThreshold),
                  numbers(1, 2, 3, -4, 5, 6));
        EXPECT_EQ(numbers(e.nProjectEventType, e.nBlackBucketNum, e.nMaterialBagNum), numbers(7, 8, 9));
        EXPECT_STREQ(e.szClass, "Normal");
        EXPECT_STREQ(e.szExtraInfo, "extra");
        EXPECT_STREQ(e.szCameraChannelId, "channel");
        EXPECT_STREQ(e.szCameraDeviceId, "device");
    });
    expectOpen<Number>("ObjectNumDetection", "null",
                       [](const Number& e) { EXPECT_EQ(e.stuImage.nIndexInData, -1); });

    using Statistics = NET_DEV_EVENT_CROSSLINE_STAT_INFO;
    const std::string statistics = R"({
        "Class": "Normal", "RuleID": 1, "AreaID": 2, "Direction": "Both", "Number": -3, "StatDetail": [{}, {
            "Type": "Vehicle", "TypeID": 4, "Number": 5, "Attribute": [{}, {
                "Number": 6, "AttrMap": [{}, {"AttrTypeID": 7, "ValueID": 8, "AttrType": "Colour", "Value": "Red"}]}]}]})";
    const auto look = [](const Statistics& e) {
        EXPECT_EQ(numbers(e.nRuleID, e.nAreaID, e.emDirection, e.nNumber, e.nStatDetailNum),
                  numbers(1, 2, 3, -3, 2));
        EXPECT_STREQ(e.szClass, "Normal");
        const StatDetailInfo& detail = e.stuStatDetails[1];
        EXPECT_EQ(numbers(detail.nTypeID, detail.nNumber, detail.nAttributeNum), numbers(4, 5, 2));
        EXPECT_STREQ(detail.szType, "Vehicle");
        const StatAttributeInfo& attribute = detail.stuAttributes[1];
        const StatAttrMapInfo& map = attribute.stuAttrMap[1];
        EXPECT_EQ(numbers(attribute.nNumber, attribute.nAttrMapNum, map.nAttrTypeID, map.nValueID),
                  numbers(6, 2, 7, 8));
        EXPECT_STREQ(map.szAttrType, "Colour");
        EXPECT_STREQ(map.szValue, "Red");
    };
    expectOpen<Statistics>("CrossLineStat", statistics, look);
    expectOpen<Statistics>("RegionNumStat", statistics, look);
}

TEST(OpenAlgorithmEvents, BringSounds) {
    using Mutation = NET_DEV_EVENT_AUDIO_MUTATION_INFO;
    const std::string mutation = R"({
        "Name": "Yard", "StartTime": "2026-05-06 07:08:09", "ACK": 1, "GroupID": -2, "PTS": 2.5, "Type": "AudioGunshot",
        "MaxEnergyValue": 3.5, "MinEnergyValue": 4.5, "AverageEnergyValue": 5.5})";
    expectOpen<Mutation>("AudioMutation", mutation, [](const Mutation& e) {
        EXPECT_EQ(numbers(e.stuStartTime.second, e.nACK, e.nGroupID, double{e.dbPTS}, e.emType),
                  numbers(9, 1, -2, 2.5, 3));
        EXPECT_EQ(numbers(e.fMaxEnergyValue, e.fMinEnergyValue, e.fAverageEnergyValue),
                  numbers(3.5, 4.5, 5.5));
        EXPECT_STREQ(e.szSoundName, "Yard");
    });
    using Sample = NET_DEV_EVENT_AUDIO_SAMPLE_INFO;
    const std::string sample = R"({
        "EventID": 1, "RealUTC": 1700000001, "StartTime": "2026-05-06 07:08:09", "EndTime": "2026-05-06 07:08:10",
        "AudioRtsp": "rtsp://a", "AudioDownload": "/b.wav"})";
    expectOpen<Sample>("AudioSample", sample, [](const Sample& e) {
        EXPECT_EQ(
            numbers(e.nEventID, e.stuExtension.stuRealUTC.second, e.stuStartTime.second, e.stuEndTime.second),
            numbers(1, 21, 9, 10));
        EXPECT_STREQ(e.szAudioRtsp, "rtsp://a");
        EXPECT_STREQ(e.szAudioDownload, "/b.wav");
    });
}

TEST(OpenAlgorithmEvents, TellOfTheirObjects) {
    const std::string members = R"({"Class": "Normal", "RuleID": 1, "Ratio": 2.5, "Level": 3,
        "SceneImage": {"Offset": 4, "IndexInData": 5}, "Objects": [{}, {"ObjectID": 6}]})";
    const auto look = [](const auto& e) {
        EXPECT_EQ(numbers(e.nRuleID, e.stuSceneImage.nOffset, e.stuSceneImage.nIndexInData, e.nObjectNum,
                          e.stuObjects[1].nObjectID),
                  numbers(1, 0, 5, 2, 6));
        EXPECT_STREQ(e.szClass, "Normal");
        if constexpr (requires { e.fRatio; }) {
            EXPECT_EQ(numbers(e.fRatio, e.nLevel), numbers(2.5, 3));
        }
    };
    expectEvent<NET_DEV_EVENT_TARGET_PROPORTION_INFO>("TargetProportion", 0x4c2, members, look);
    expectEvent<NET_DEV_EVENT_OPEN_ALG_ARRANGE_INFO>("OpenAlgArrange", 0x4c3, members, look);
}

TEST(OpenAlgorithmEvents, TellTheStepsOfATask) {
    using Event = DEV_EVENT_INTELLI_TASK_CUSTOM_EVENT_INFO;
    const std::string members =
        R"({"AlarmID": 1, "FlowTaskInfo": {"FlowID": "f1", "FlowName": "Gate", "LinkNode": [
        {"Class": "Normal", "Code": "FaceDetection", "EventUUID": 9007199254740993, "UTC": 2, "Channel": 3,
         "SceneImage": {"IndexInData": 4}, "Name": "First", "Occur": true}, {}]}})";
    expectEvent<Event>("IntelliTaskCustomEvent", 0x4c9, members, [](const Event& e) {
        const NET_INTELLI_TASK_LINK_NODE &first = e.stuLinkNodes[0], &second = e.stuLinkNodes[1];
        EXPECT_EQ(numbers(e.nAlarmID, e.nLinkNodeNum, first.nUTC, first.nChannel,
                          first.nSceneImageIndexInData, first.pstuDetail->bOccur),
                  numbers(1, 2, 2, 3, 4, 1));
        EXPECT_EQ(std::uint64_t{first.nEventUUID}, 9007199254740993U);
        EXPECT_EQ(numbers(second.nSceneImageIndexInData, second.pstuDetail->bOccur), numbers(-1, 0));
        EXPECT_STREQ(e.szFlowID, "f1");
        EXPECT_STREQ(e.szFlowName, "Gate");
        EXPECT_STREQ(first.szClass, "Normal");
        EXPECT_STREQ(first.szCode, "FaceDetection");
        EXPECT_STREQ(first.pstuDetail->szName, "First");
    });
}

} // namespace
