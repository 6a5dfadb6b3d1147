// The tasks that a device analyses: where their pictures come from, and what is looked for in them.
//
//     RemoteStreamTask task;
//     task.stream.ip = "10.0.0.7";
//     task.rules = {line}; // see task_rule/rule.h
//     if (!PacketAnalyseTask(params["Task"], task)) return error;
//
// Each kind of source has a class of its own. Passwords and keys are sent as they are: devices need them.
#pragma once

#include "protocol/convert/rule_words.h"
#include "protocol/request/task_rule/rule.h"

#include <devcodec/common.h>

#include <memory>
#include <string>
#include <vector>

namespace devcodec {

inline constexpr std::string_view LaneLineTypeNames[] = {"",       "WhiteSolid",        "WhiteDotted",
                                                         "Yellow", "UpSolidDownDotted", "UpDottedDownSolid"};
inline constexpr std::string_view ObjectAreaTypeNames[] = {"", "SignalLight", "LEDScreen"};

struct TaskLane {
    bool enable = false;
    std::int32_t number = 0;
    std::vector<IntPoint> leftLine;
    std::int32_t leftLineType = 0; // of LaneLineTypeNames
    std::vector<IntPoint> rightLine;
    std::int32_t rightLineType = 0;
};
struct CalibrateStaff {
    std::int32_t type = 0; // of CalibrateStaffTypeNames
    IntPoint start = {};
    IntPoint end = {};
    float length = 0;
};
struct TaskCalibration {
    std::vector<IntPoint> area;
    std::vector<CalibrateStaff> staffs;
};
struct ObjectArea {
    std::vector<IntPoint> area;
    std::int32_t type = 0; // of ObjectAreaTypeNames
};

// The scene that a task looks at.
struct TaskGlobal {
    std::vector<TaskLane> lanes;
    std::vector<TaskCalibration> calibrations;
    std::vector<ObjectArea> objectAreas;
};
void PacketTaskGlobal(json::Builder global, const TaskGlobal& record);

struct AnalyseTask {
    virtual ~AnalyseTask() = default;

    bool start = true; // at once
    std::string userData;
    TaskRules rules;

    // The application's own JSON, in UTF-8; each text that isn't empty replaces what the task says otherwise.
    std::string rulesText;
    std::string globalText;
    std::string moduleText;
    bool hasValidTexts() const;

    virtual void writeSource(const Writer& task) const = 0;
    virtual void writeSettings(const Writer& /*task*/) const {} // what a source that changes leaves alone
};

// False, with nothing written, when one of the task's texts isn't JSON.
bool PacketAnalyseTask(json::Builder task, const AnalyseTask& record);

// Live pictures --------------------------------------------------------------------------------------------

struct LiveTask : AnalyseTask {
    TaskGlobal global;
    TaskModule module;

    void writeSettings(const Writer& task) const override;
};

// Gives a running task another source and other rules; writes into "params".
bool PacketTaskSourceUpdate(json::Builder params, std::uint32_t id, const LiveTask& source);

struct PushPictureFileTask : LiveTask {
    void writeSource(const Writer& task) const override;
};

struct StreamTask : LiveTask {};

// Where a stream or a file is, and how the device gets it.
struct TaskServer {
    std::int32_t protocol = 0; // of TaskStreamProtocolNames, or of TaskFileProtocolNames for files
    std::string ip;
    std::uint32_t port = 0;
    std::string userName;
    std::string password;
};
inline constexpr std::string_view TaskStreamProtocolNames[] = {"",      "Private", "Vireo3",    "RTSP",
                                                               "Onvif", "GB28181", "HIKVISION", "BSCP"};
inline constexpr std::string_view TaskFileProtocolNames[] = {
    "", "RTSP", "RabbitMq", "HTTP", "Private", "Onvif", "GB28181", "HIKVISION", "BSCP", "ActiveMq"};

struct StreamAddress : TaskServer {
    std::string path;
    std::int32_t channel = 0;
    std::uint32_t subtype = 0;
};
void PacketStreamAddress(const Writer& stream, const StreamAddress& record);

struct RemoteStream : StreamAddress {
    std::string channelID;
};

struct RemoteStreamTask : StreamTask {
    RemoteStream stream;
    bool persistent = false;

    void writeSource(const Writer& task) const override;
    void writeSettings(const Writer& task) const override;
};

struct LocalStreamTask : StreamTask {
    std::int32_t channel = 0;
    std::uint32_t subtype = 0;
    std::int32_t repeat = 0;

    void writeSource(const Writer& task) const override;
    void writeSettings(const Writer& task) const override;
};

// One of several tasks that are added together.
struct NamedStreamTask : LiveTask {
    std::string name;
    RemoteStream stream;
    bool saveIntelliFrame = false;
    std::int32_t repeat = 0;
    std::int32_t width = 0;
    std::int32_t height = 0;
    std::int32_t frameRate = 0;

    void writeSource(const Writer& task) const override;
    void writeSettings(const Writer& task) const override;
};

// Streams that a device analyses in turn, each for a while.
struct PollingSource {
    std::string userData;
    std::shared_ptr<const StreamTask> stream;
};
struct PollingTask {
    std::int32_t interval = 0;
    std::int32_t loopCount = 0;
    std::vector<PollingSource> sources;
};
bool PacketPollingTask(json::Builder task, const PollingTask& record); // as PacketAnalyseTask

// Files ----------------------------------------------------------------------------------------------------

// With which an enciphered video is read.
struct VideoKey {
    std::string id;
    std::string key;
};

struct RemoteVideoFileTask : AnalyseTask {
    TaskServer server; // any protocol but ActiveMq
    std::string path;
    std::string fileID;
    std::uint32_t progress = 0; // where the analysis goes on
    DateTime startTime = {};
    DateTime endTime = {};
    std::int32_t channel = 0;
    std::uint32_t subtype = 0;
    std::string channelID;
    std::string mqConfig; // for RabbitMq
    std::int32_t repeat = 0;
    bool persistent = false;
    std::vector<VideoKey> keys;

    void writeSource(const Writer& task) const override;
    void writeSettings(const Writer& task) const override;
};

struct TaskPicture {
    std::string path;
    std::string fileID;
};
struct RemotePictureFileTask : AnalyseTask {
    TaskServer server; // by RabbitMq, HTTP or ActiveMq
    std::vector<TaskPicture> files;
    std::string mqConfig; // for RabbitMq and ActiveMq
    std::int32_t repeat = 0;

    void writeSource(const Writer& task) const override;
    void writeSettings(const Writer& task) const override;
};

struct OffLineVideoFileTask : AnalyseTask {
    TaskServer server; // by RTSP
    std::string path;
    std::string fileID;
    std::uint32_t progress = 0;
    std::uint64_t fileSize = 0;
    bool reportPTS = false;
    std::int32_t repeat = 0;
    bool persistent = false;
    std::vector<VideoKey> keys;

    void writeSource(const Writer& task) const override;
    void writeSettings(const Writer& task) const override;
};

// Pictures that are looked at once more.
struct SecondEvaluationTask : AnalyseTask {
    std::string name;
    std::string protocol;
    std::string ip;
    std::int32_t port = 0;
    std::string userName;
    std::string password;
    std::int32_t analysisType = 0;
    std::string mqConfig;
    std::int32_t repeat = 0;
    bool persistent = false;
    TaskGlobal global;
    TaskModule module;

    void writeSource(const Writer& task) const override;
    void writeSettings(const Writer& task) const override;
};

} // namespace devcodec
