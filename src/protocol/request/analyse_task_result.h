// What a device's analysis tasks find. Their results bring the same events, in the same structures, as
// devices send live.
//
//     for (const AnalyseTaskResult& result : attach.results)
//         for (const TaskEvent& event : result.events)
//             if (event.code == EventCode("FaceDetection"))
//                 show(*static_cast<const DEV_EVENT_FACE_DETECTION_INFO*>(event.structure));
#pragma once

#include "protocol/request/subscription.h"
#include "utils/heap.h"

#include <devcodec/event/common.h>

#include <string>
#include <vector>

namespace devcodec {

struct TaskEvent {
    std::uint32_t code = 0;
    std::uint32_t size = 0;
    const void* structure = nullptr;
};

struct TaskImage {
    EventImageItem item = {};
    std::uint32_t width = 0;
    std::uint32_t height = 0;
};

// How the application that gave the picture knows it.
struct TaskMessageQueueInfo {
    std::string ip;
    std::int32_t port = 0;
    std::int32_t channel = -1; // -1 not told
    std::string deviceCode;
    std::string taskCode;
    std::string imageUrl;
    std::string sceneImageUrl;
    std::string plateImageUrl;
    std::string faceUrl;
    DateTimeUtc beginTime = {};
    DateTimeUtc endTime = {};
    DateTimeUtc captureTime = {};
};

struct AnalyseTaskResult {
    std::uint32_t task = 0;
    std::string fileID;
    std::int32_t fileState = -1; // 0 to 29, -1 not told
    std::string fileMessage;
    std::uint32_t failedFileSize = 0;
    std::string userData;
    std::string taskUserData;
    std::string userDefineData;
    std::string clientIP;
    std::string deviceID;
    TaskMessageQueueInfo messageQueue;
    std::vector<TaskImage> images;
    std::vector<std::int32_t> faceErrors; // 0 to 29, -1 unknown
    std::vector<TaskEvent> events;
};

struct CReqAttachAnalyseTaskResult : Attach<"analyseTaskManager.attachResult", "client.notifyTaskResult"> {
    std::vector<std::uint32_t> tasks;     // that are followed; none: all
    std::vector<std::uint32_t> events;    // their codes; none: all
    std::int32_t imageDataFlag = 0;       // whether pictures come along
    std::vector<std::int32_t> imageTypes; // 1 ObjectImage, 2 SceneImage

    std::uint32_t attachmentSize = 0; // of the data that came behind the text that is read next

    // Of the last notification. The structures of the events live until the next one is read.
    std::vector<AnalyseTaskResult> results;

    void write(json::Builder params) const override;
    bool complete(json::Value params) const override;
    void read(json::Value params) override;

private:
    Heap heap_;
};
using CReqDetachAnalyseTaskResult = Detach<"analyseTaskManager.detachResult", CReqAttachAnalyseTaskResult>;

} // namespace devcodec
