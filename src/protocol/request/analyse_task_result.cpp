#include "protocol/request/analyse_task_result.h"

#include "protocol/event/blocks.h"
#include "protocol/event/walk.h"
#include "protocol/names/event_names.h"
#include "protocol/request/query.h"

namespace devcodec {

namespace {

constexpr std::size_t mostImages = 32;
constexpr std::string_view imageTypeNames[] = {"", "ObjectImage", "SceneImage"};

constexpr Both seconds{[](json::Value value, DateTimeUtc& time) { time = MakeDateTimeUtc(value.u32()); },
                       nullptr};

constexpr auto messageQueue = [](const Reader& io, TaskMessageQueueInfo& r) {
    io.text("ip", r.ip);
    io.num("port", r.port);
    io.num("channelSeq", r.channel);
    io.text("deviceCode", r.deviceCode);
    io.text("taskCode", r.taskCode);
    io.text("imgUrl", r.imageUrl);
    io.text("sceneImgUrl", r.sceneImageUrl);
    io.text("plateImgUrl", r.plateImageUrl);
    io.text("humanFaceUrl", r.faceUrl);
    io.as("beginTime", r.beginTime, seconds);
    io.as("endTime", r.endTime, seconds);
    io.as("captureTime", r.captureTime, seconds);
};

constexpr auto image = [](const Reader& io, TaskImage& r) {
    readImageItem(io.json, r.item);
    io.num("Width", r.width);
    io.num("Height", r.height);
};

constexpr auto taskResult = [](const Reader& io, AnalyseTaskResult& r) {
    io.num("TaskID", r.task);
    io.text("FileID", r.fileID);
    r.fileState = GetJsonIntInRange(io.json["FileState"], 0, 29, -1);
    io.text("FileAnalyseMsg", r.fileMessage);
    io.num("FailedFileSize", r.failedFileSize);
    io.text("UserData", r.userData);
    io.text("TaskUserData", r.taskUserData);
    io.text("UserDefineData", r.userDefineData);
    io.inside("TaskCustomData", [&](const Reader& custom) {
        custom.text("ClientIP", r.clientIP);
        custom.text("DeviceID", r.deviceID);
        custom.inside("ActiveMqInfo",
                      [&](const Reader& queue) { queue.object("info", r.messageQueue, messageQueue); });
    });
    readRecords(io.json["Image"], r.images, image, mostImages);
    for (const json::Value code : io.json["FaceFgeErrCode"])
        r.faceErrors.push_back(GetJsonIntInRange(code, 0, 29, -1));
};

} // namespace

void CReqAttachAnalyseTaskResult::write(json::Builder params) const {
    const Writer io(params);
    io.nums("TaskID", tasks);
    const json::Builder filters = params["Filters"];
    for (const std::uint32_t code : events) filters["Events"].append() = GetEventFilterName(code);
    filters["ImageDataFlag"] = imageDataFlag;
    Writer(filters).words("ImageDataType", imageTypes, imageTypeNames);
}

bool CReqAttachAnalyseTaskResult::complete(json::Value params) const {
    return params["Infos"].isNull() || params["Infos"].isArray();
}

void CReqAttachAnalyseTaskResult::read(json::Value params) {
    heap_.clear();
    const auto result = [this](const Reader& io, AnalyseTaskResult& r) {
        taskResult(io, r);
        for (const json::Value event : io.json["Events"]) {
            const ReadEvent read = readTaskEvent(event, attachmentSize, heap_);
            if (read.structure) r.events.push_back({read.row->code, read.row->size, read.structure});
        }
    };
    readObjects(params["Infos"], results, result);
}

} // namespace devcodec
