/*
 * Checks how analysis results are subscribed to, cancelled and parsed. One attach object first
 * sends its filters, then takes a session number from the answer, and later fills its results from
 * notifications; the detach request is built from it to reuse that number. Each result carries
 * file data, pictures and a list of events, and an event pairs a code with an untyped structure
 * that must be cast according to that code. A well-formed notification replaces the previous
 * results, while one without a result list fails and leaves them alone.
 */
#include "protocol/request/analyse_task_result.h"
#include "requests.h"

#include <devcodec/event/behaviour.h>
#include <devcodec/event/conduct.h>
#include <devcodec/event/crossing.h>
#include <devcodec/event/water.h>
#include <devcodec/event/xray.h>

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

// Wraps a list of results in the notification around it, so that the tests spell out only the
// Infos value. The fixed SID of 5 is what TellsOfItsPicture expects to read back.
std::string results(const std::string& infos) {
    return R"({"method": "client.notifyTaskResult", "params": {"SID": 5, "Infos": )" + infos + "}}";
}

TEST(AnalyseTaskResult, IsAskedForByTaskAndEvent) {
    CReqAttachAnalyseTaskResult attach;
    // ImageDataFlag is sent even when nothing is set, while empty task, event and image type lists
    // are left out.
    expectParams(attach, "analyseTaskManager.attachResult", R"({"Filters": {"ImageDataFlag": 0}})");
    attach.tasks = {3, 4};
    // Codes are sent as event names in the order given, and 0xFFFF stands for "All" instead of a
    // single event.
    attach.events = {0x151, 0x232, 0x4ed, 0xFFFF};
    attach.imageDataFlag = 1;
    attach.imageTypes = {2, 1};
    expectParams(attach, R"({"TaskID": [3, 4], "Filters": {"ImageDataFlag": 1,
        "ImageDataType": ["SceneImage", "ObjectImage"],
        "Events": ["CrossLineDetection", "PassChange", "TrafficNotAllowlistCar", "All"]}})");
    // The plain answer brings the SID but is no notification, so notified stays false. The detach
    // request below needs this 7, so the answer has to be read before it is built.
    answer(attach, R"({"SID": 7})");
    EXPECT_FALSE(attach.notified);
    expectSent(
        CReqDetachAnalyseTaskResult(attach),
        R"({"id": 0, "method": "analyseTaskManager.detachResult", "params": {"SID": 7}, "session": 0})");
}

TEST(AnalyseTaskResult, TellsOfItsPicture) {
    CReqAttachAnalyseTaskResult attach;
    EXPECT_EQ(
        attach.Deserialize(results(R"([{"TaskID": 3, "FileID": "f", "FileState": 29, "FileAnalyseMsg": "m",
        "FailedFileSize": 4, "UserData": "a", "TaskUserData": "b", "UserDefineData": "c",
        "TaskCustomData": {"ClientIP": "10.0.0.7", "DeviceID": "d", "ActiveMqInfo": {"info": {"ip": "10.0.0.8",
            "port": 61616, "channelSeq": 0, "deviceCode": "e", "taskCode": "g", "imgUrl": "h", "sceneImgUrl": "i",
            "plateImgUrl": "j", "humanFaceUrl": "k", "beginTime": 1700000000, "endTime": 1700000001,
            "captureTime": 1700000002}}},
        "Image": [{"Type": "Plate", "Path": "p", "Offset": 1, "Length": 2, "Width": 3, "Height": 4}, {"Type": "plate"}],
        "FaceFgeErrCode": [3, 31, "x"]}, {"FileState": 30}])")),
        0u);
    EXPECT_TRUE(attach.notified);
    EXPECT_EQ(attach.SID, 5);
    ASSERT_EQ(attach.results.size(), 2u);
    const AnalyseTaskResult& result = attach.results[0];
    EXPECT_EQ(result.task, 3u);
    EXPECT_EQ(result.fileID, "f");
    EXPECT_EQ(result.fileState, 29);
    // FileState 29 is kept, but the 30 in the second result reads as -1, the same as an unknown
    // state.
    EXPECT_EQ(result.fileMessage, "m");
    EXPECT_EQ(result.failedFileSize, 4u);
    EXPECT_EQ(result.userData + result.taskUserData + result.userDefineData, "abc");
    EXPECT_EQ(result.clientIP, "10.0.0.7");
    EXPECT_EQ(result.deviceID, "d");
    const TaskMessageQueueInfo& queue = result.messageQueue;
    EXPECT_EQ(queue.ip, "10.0.0.8");
    EXPECT_EQ(queue.port, 61616);
    EXPECT_EQ(queue.channel, 0);
    EXPECT_EQ(queue.deviceCode + queue.taskCode + queue.imageUrl, "egh");
    EXPECT_EQ(queue.sceneImageUrl + queue.plateImageUrl + queue.faceUrl, "ijk");
    // 1700000000 is 22:13:20 UTC, hence second 20, and the next two times follow one second apart
    // each. Only the seconds are compared, as they stay the same in time zones offset by whole
    // minutes.
    EXPECT_EQ(queue.beginTime.second, 20);
    EXPECT_EQ(queue.endTime.second, 21);
    EXPECT_EQ(queue.captureTime.second, 22);
    ASSERT_EQ(result.images.size(), 2u);
    EXPECT_EQ(result.images[0].item.nTypeIndex, 13u);
    EXPECT_STREQ(result.images[0].item.szPath, "p");
    EXPECT_EQ(result.images[0].item.nOffset, 1u);
    EXPECT_EQ(result.images[0].item.nLength, 2u);
    EXPECT_EQ(result.images[0].width, 3u);
    EXPECT_EQ(result.images[0].height, 4u);
    // Image type names are case-sensitive: "Plate" gives 13, "plate" gives 0. The picture is kept
    // even so.
    EXPECT_EQ(result.images[1].item.nTypeIndex, 0u);
    // The list keeps its length: 3 is accepted, while 31 and the text "x" each become -1 in their
    // own place.
    EXPECT_THAT(result.faceErrors, ElementsAre(3, -1, -1));
    EXPECT_EQ(attach.results[1].fileState, -1);
    // The first result has channelSeq 0, so a missing one is marked by -1 to keep channel 0
    // recognizable.
    EXPECT_EQ(attach.results[1].messageQueue.channel, -1);
}

TEST(AnalyseTaskResult, BringsEvents) {
    CReqAttachAnalyseTaskResult attach;
    // Set before parsing because it ends up in the event structures: the X-ray event at the end
    // reports it as the length of its first view image.
    attach.attachmentSize = 1234;
    EXPECT_EQ(attach.Deserialize(results(R"([
        {"Events": "none"},
        {"Events": [
            {"Code": "CrossLineDetection", "Action": "Start", "Data": {"Name": "gate", "EventID": 6,
                "UTC": 1700000000, "DetectLine": [[1, 2], [3, 4]]}},
            {"Code": "CrossLineDetection", "Data": {"Objects": [{"ObjectID": 9}]}},
            {"Code": "crosslinedetection", "Data": {}},
            {"Code": "StayDetection"},
            {"Code": "StayDetection", "Data": {"Name": "bench", "PTS": 7.5, "AreaID": 8}},
            {"Code": "WaterStageMonitor", "Data": {"Name": "river"}},
            {"Code": "XRayDetection", "Data": {"Name": "scanner"}}]}])")),
              0u);
    ASSERT_EQ(attach.results.size(), 2u);
    EXPECT_TRUE(attach.results[0].events.empty());
    const std::vector<TaskEvent>& events = attach.results[1].events;
    std::vector<std::uint32_t> codes;
    for (const TaskEvent& event : events) codes.push_back(event.code);
    // Seven entries give five events. The lower-case name and the StayDetection without Data are
    // dropped. The same name CrossLineDetection yields 2 with a plain line but 0x151 once Data
    // holds Objects. The assertion must come before the casts, since the code alone tells which
    // structure lies behind the pointer.
    ASSERT_THAT(codes, ElementsAre(2, 0x151, 6, 0x30d, 0x223));

    const auto& line = *static_cast<const DEV_EVENT_CROSSLINE_INFO*>(events[0].structure);
    EXPECT_EQ(events[0].size, sizeof line);
    EXPECT_EQ(line.nChannelID, 0);
    EXPECT_STREQ(line.szName, "gate");
    EXPECT_EQ(line.nEventID, 6);
    EXPECT_EQ(line.stuUTC.second, 20);
    // The action "Start" becomes 1.
    EXPECT_EQ(line.byEventAction, 1);
    EXPECT_EQ(line.nDetectLineNum, 2);
    EXPECT_EQ(line.stuDetectLine[1].ny, 4);

    const auto& objects = *static_cast<const DEV_EVENT_CROSSLINE_INFO_EX*>(events[1].structure);
    EXPECT_EQ(objects.dwSize, sizeof objects);
    EXPECT_EQ(objects.byEventAction, 0); // each event begins anew

    const auto& stay = *static_cast<const DEV_EVENT_STAY_INFO*>(events[2].structure);
    EXPECT_STREQ(stay.szName, "bench");
    EXPECT_EQ(stay.dbPTS, 7.5);
    EXPECT_EQ(stay.nAreaID, 8u);

    const auto& river = *static_cast<const DEV_EVENT_WATER_STAGE_MONITOR_INFO*>(events[3].structure);
    EXPECT_EQ(events[3].size, sizeof river);
    EXPECT_STREQ(river.szName, "river");

    const auto& scanner = *static_cast<const DEV_EVENT_XRAY_DETECTION_INFO*>(events[4].structure);
    EXPECT_EQ(scanner.stuViewImages[0].nLength, 1234u);

    // Infos that is not an array is an error, and the two results of the earlier notification
    // remain.
    EXPECT_NE(attach.Deserialize(results("5")), 0u);
    EXPECT_EQ(attach.results.size(), 2u);
    // Entries that are not objects are skipped without failing the notification, so one result is
    // left of four entries.
    EXPECT_EQ(attach.Deserialize(results(R"([null, 0, {"TaskID": 4}, []])")), 0u);
    ASSERT_EQ(attach.results.size(), 1u) << "only objects are results";
    EXPECT_EQ(attach.results[0].task, 4u);
    // An empty array is valid and, unlike the failure above, clears the results.
    EXPECT_EQ(attach.Deserialize(results("[]")), 0u);
    EXPECT_TRUE(attach.results.empty());
}

TEST(AnalyseTaskResult, BringsEventsWithPicturesOfTheirOwn) {
    CReqAttachAnalyseTaskResult attach;
    EXPECT_EQ(attach.Deserialize(results(R"([{"Events": [
        {"Code": "SmokingDetect", "Data": {"Image": [{"Type": "ThumImage", "Offset": 4, "Path": "p"}]}},
        {"Code": "TumbleDetection", "Data": {"ObjectID": 5, "Object": {"ObjectType": "Human"}}}]}])")),
              0u);
    // Using at() makes a missing result throw and fail the test instead of reading past the end.
    ASSERT_EQ(attach.results.at(0).events.size(), 2u);
    const std::vector<TaskEvent>& events = attach.results[0].events;
    const auto& smoking = *static_cast<const DEV_EVENT_SMOKING_DETECT_INFO*>(events[0].structure);
    ASSERT_EQ(smoking.nImageNum, 1);
    // "ThumImage" maps to 3 in the event's own image array, which is filled from Image inside Data
    // rather than from the result's Image list.
    EXPECT_EQ(smoking.stuImages[0].nTypeIndex, 3u);
    EXPECT_EQ(smoking.stuImages[0].nOffset, 4u);
    EXPECT_STREQ(smoking.stuImages[0].szPath, "p");
    EXPECT_EQ(static_cast<const DEV_EVENT_TUMBLE_DETECTION_INFO*>(events[1].structure)->nObjectID, 5u);
}

} // namespace
