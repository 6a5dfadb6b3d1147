#include "protocol/request/diagnosis.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(VideoDiagnosis, IsSearched) {
    CReqVideoDiagnosisStartFind find;
    expectSent(find, R"({"id": 0, "method": "videoDiagnosisServer.startFind", "object": 0,
                         "params": {"condition": null}, "session": 0})");
    DiagnosisCondition& condition = find.condition.emplace();
    condition.startTime = {2026, 5, 6, 7, 8, 9};
    condition.endTime = {2026, 5, 7, 0, 0, 0};
    condition.videoChannel = 3;
    expectParams(find, "videoDiagnosisServer.startFind",
                 R"({"condition": {"Device": null, "StartTime": "2026-05-06 07:08:09",
        "EndTime": "2026-05-07 00:00:00", "VideoChannel": 3, "Detection": null, "Project": ""}})");
    condition.device = "cam";
    condition.detections = {"VideoDelay", "PTZMoving"};
    condition.project = "P";
    condition.states = {1, 0};
    expectParams(find, R"({"condition": {"Device": "cam", "StartTime": "2026-05-06 07:08:09",
        "EndTime": "2026-05-07 00:00:00", "VideoChannel": 3, "Detection": ["VideoDelay", "PTZMoving"],
        "Project": "P", "CollectivityState": ["Failed", "Successed"]}})");
    answer(find, R"({"token": 7, "totalCount": 25})");
    EXPECT_EQ(find.token, 7U);
    EXPECT_EQ(find.totalCount, 25U);

    CReqVideoDiagnosisManagerDoFind next;
    next.token = 7;
    next.count = 2;
    next.beginNumber = 40;
    expectSent(next, R"({"id": 0, "method": "videoDiagnosisServerManager.doFind", "object": 0,
                         "params": {"token": 7, "count": 2, "beginNumber": 40}, "session": 0})");
    const auto channels = [&] {
        std::vector<int> all;
        for (const DiagnosisResult& result : next.results) all.push_back(result.record.nChannel);
        return all;
    };
    answer(next, R"({"found": 25, "results": [{"Channel": 1}, null, {"Channel": 2}, {"Channel": 3}]})");
    EXPECT_THAT(channels(), ElementsAre(1, 2));
    answer(next, R"({"found": 1, "results": [{"Channel": 4}, {"Channel": 5}]})");
    EXPECT_THAT(channels(), ElementsAre(4));
    answer(next, R"({"found": 0})");
    EXPECT_THAT(channels(), IsEmpty());

    CReqVideoDiagnosisStopFind stop;
    stop.token = 7;
    expectParams(stop, "videoDiagnosisServer.stopFind", R"({"token": 7})");
}

// A notification with this result.
DiagnosisResult notified(const std::string& result) {
    CReqVideoDiagnosisAttach attach;
    EXPECT_EQ(attach.Deserialize(R"({"method": "client.notify", "params": {"result": )" + result + "}}"), 0U);
    return attach.result;
}

TEST(VideoDiagnosis, IsFollowed) {
    CReqVideoDiagnosisAttach attach;
    attach.diagnosis = 6;
    attach.proc = 7;
    expectSent(attach, R"({"id": 0, "method": "videoDiagnosisServer.attach", "object": 0,
                           "params": {"object": 6, "proc": 7}, "session": 0})");
    expectParams(CReqVideoDiagnosisDetach(attach), "videoDiagnosisServer.detach",
                 R"({"object": 6, "proc": 7})");

    const std::string address(200, 'x');
    const DiagnosisResult result = notified(R"({"Channel": 1, "Project": "P", "Task": "T", "Profile": "F",
        "Device": "D", "StartTime": "2026-05-06 07:08:09", "EndTime": "2026-05-06 07:08:10", "VideoChannel": 2,
        "VideoStream": "Extra1", "ResultType": "RealTime", "CollectivityState": "Failed",
        "FailedCause": "NoVideo", "ResultAddress": ")" +
                                            address + R"(", "FrameRate": 25.0, "FrameWidth": 1920,
        "FrameHeight": 1080, "BackPicAddress": ["a", null, "b"], "StreamStartTime": "2026-05-06 07:08:11",
        "StreamEndTime": "2026-05-06 07:08:12"})");
    const DiagnosisResultRecord& r = result.record;
    EXPECT_EQ(r.dwSize, sizeof r);
    EXPECT_THAT((std::array{r.nChannel, r.nVideoChannel, r.emVideoStream, r.emResultType, r.bSuccessed,
                            r.emFailedCause, r.nFrameRate, r.nFrameWidth, r.nFrameHeight, r.nBackPicNum}),
                ElementsAre(1, 2, 2, 1, 0, 4, 25, 1920, 1080, 3));
    EXPECT_THAT((std::array{r.stuStartTime.second, r.stuEndTime.second, r.stuStreamStartTime.second,
                            r.stuStreamEndTime.second}),
                ElementsAre(9, 10, 11, 12));
    EXPECT_STREQ(r.szFailedCause, "NoVideo");
    EXPECT_EQ(r.szResultAddress, address.substr(0, 127));
    EXPECT_EQ(r.szResultAddressEx, address);
    EXPECT_STREQ(r.szBackPicAddresses[2], "b");

    // An application gets the texts into its own memory.
    char project[8] = {};
    char device[2] = {};
    DiagnosisResultRecord own;
    versions::clear(own);
    own.stuProject.dwSize = 0; // applications may forget it
    own.stuProject.pszText = project;
    own.stuProject.nLength = sizeof project;
    own.stuDevice.pszText = device;
    own.stuDevice.nLength = 1;
    EXPECT_TRUE(result.copyTo(std::as_writable_bytes(std::span(&own, 1))));
    EXPECT_STREQ(project, "P");
    EXPECT_STREQ(device, "");
    EXPECT_EQ(own.stuProject.pszText, project);
    EXPECT_EQ(own.stuTask.pszText, nullptr);
    EXPECT_EQ(own.nFrameHeight, 1080);

    const DiagnosisResultRecord good =
        notified(R"({"CollectivityState": "successed", "FailedCause": "x"})").record;
    EXPECT_EQ(good.bSuccessed, 1);
    EXPECT_EQ(good.emFailedCause, 0);
    EXPECT_STREQ(good.szFailedCause, "");
    EXPECT_EQ(notified("{}").record.emFailedCause, 12);
}

TEST(VideoDiagnosis, TellsWhatWasLookedFor) {
    const DiagnosisDetails details = notified(R"({"Detail": {
        "VideoBlurDetection": {"Value": 1, "State": "abnormal", "Duration": 2, "PicUrl": "u"},
        "VideoLossDetection": {"State": "Warning", "Duration": 5},
        "videodelay": {"Signal": 1, "Stream": 2, "IFrame": 3},
        "PTZMoving": {"Up": "normal", "Down": "NotMove", "Left": "Normal", "Right": "NotObey",
                      "ZoomWide": "NotDetect", "ZoomTele": "Normal"},
        "VideoAlgorithmType": {"FaceAlgorithm": 1, "FaceAlgorithmValue": 2, "HumanBodyAlgorithm": true,
                               "HumanBodyAlgorithmValue": 3, "VehicleAlgorithm": 0, "VehicleAlgorithmValue": 4,
                               "PlateNumAlgorithm": 1, "PlateNumAlgorithmValue": 5},
        "VideoNoiseDetection": null, "Unknown": {}}})")
                                         .details;

    ASSERT_TRUE(details.blur && details.loss && details.delay && details.ptzMoving && details.algorithmType);
    EXPECT_FALSE(details.noise || details.dither || details.availability);
    EXPECT_EQ(details.blur->dwSize, sizeof(DiagnosisStateDetail));
    EXPECT_THAT((std::array{details.blur->nValue, details.blur->emState, details.blur->nDuration}),
                ElementsAre(1, 3, 2));
    EXPECT_STREQ(details.blur->szPicUrl, "u");
    EXPECT_THAT((std::array{details.loss->emState, details.loss->nDuration}), ElementsAre(2, 5));
    EXPECT_THAT((std::array{details.delay->nSignal, details.delay->nStream, details.delay->nIFrame}),
                ElementsAre(1, 2, 3));
    const DiagnosisPtzDetail& ptz = *details.ptzMoving;
    EXPECT_THAT((std::array{ptz.emUp, ptz.emDown, ptz.emLeft, ptz.emRight, ptz.emZoomWide, ptz.emZoomTele}),
                ElementsAre(0, 3, 1, 2, 4, 1));
    const DiagnosisAlgorithmDetail& a = *details.algorithmType;
    EXPECT_THAT((std::array{a.bFaceAlgorithm, a.nFaceAlgorithmValue, a.bHumanBodyAlgorithm,
                            a.nHumanBodyAlgorithmValue, a.bVehicleAlgorithm, a.nVehicleAlgorithmValue,
                            a.bPlateNumAlgorithm, a.nPlateNumAlgorithmValue}),
                ElementsAre(1, 2, 1, 3, 0, 4, 1, 5));
}

} // namespace
