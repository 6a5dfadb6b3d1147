// The manager of a device's analysis tasks: tasks are added and removed, get pictures and other rules, and
// tell how far they are.
#pragma once

#include "protocol/request/analyse_task.h"
#include "protocol/request/query.h"
#include "protocol/request/subscription.h"
#include "utils/heap.h"

#include <devcodec/request/analyse_task.h>
#include <devcodec/request/record_file.h>

#include <array>
#include <optional>

namespace devcodec {

inline constexpr std::string_view AnalyseTaskStateNames[] = {
    "", "Idle", "Analysing", "AnalysingWaitPush", "Finish", "Error", "Removed", "RoundFinish", "Starting"};

// Where a task's pictures come from, as devices tell it.
inline constexpr std::string_view TaskSourceNames[] = {"",
                                                       "RemoteStream",
                                                       "PushPictureFile",
                                                       "RemoteVideoFile",
                                                       "RemotePictureFile",
                                                       "OffLineVideoFile",
                                                       "PushPictureFileByRule",
                                                       "LocalStream",
                                                       "SecondEvaluationPictureFile"};

// Capabilities ---------------------------------------------------------------------------------------------

struct RuleTypeExtension {
    std::vector<std::string> subTypes;
    std::vector<std::int32_t> analysisTypes;
};
// What tasks can look for in one scene.
struct TaskSceneCaps {
    std::int32_t scene = 0;           // of AnalyseClassNames
    std::vector<std::uint32_t> rules; // event codes; the lists below have an item for each
    std::vector<std::int32_t> mostRules;
    std::vector<bool> supportsISD;
    std::vector<RuleTypeExtension> extensions;
    std::int32_t mostRulesTotal = 0;
    std::string algorithmLibVersion;
};

struct CReqAnalyseTaskManagerCaps : Query<"analyseTaskManager.getCaps"> {
    std::vector<std::int32_t> sources;          // the reply; of TaskSourceNames
    std::vector<std::int32_t> streamProtocols;  // of TaskStreamProtocolNames
    std::vector<std::int32_t> pictureProtocols; // of TaskFileProtocolNames
    std::vector<TaskSceneCaps> scenes;
    std::vector<std::int32_t> compressions; // 0 MPEG4, 1 MS-MPEG4, 2 MPEG2, 3 MPEG1, 4 H.263, 5 MJPG,
                                            // 6 FCC-MPEG4, 7 H.264, 8 H.265, 9 SVAC

    void read(json::Value params) override;
};

// Tasks come and go ----------------------------------------------------------------------------------------

struct AddedTask {
    std::string path;
    bool done = false;
    std::uint32_t task = 0;
    std::optional<std::uint32_t> virtualChannel;
};

struct CAddMultiAnalyseTask : Request<"analyseTaskManager.addMulti"> {
    std::vector<NamedStreamTask> tasks; // at least one
    std::vector<AddedTask> results;     // the reply

    bool sendable() const override;
    void write(json::Builder params) const override;
    void read(json::Value params) override;
};

struct RemovedTask {
    std::uint32_t task = 0;
    bool done = false;
};

struct CRemoveMultiAnalyseTask : Request<"analyseTaskManager.removeMulti"> {
    std::vector<std::uint32_t> tasks; // at least one
    std::vector<RemovedTask> results; // the reply

    bool sendable() const override { return !tasks.empty(); }
    void write(json::Builder params) const override;
    void read(json::Value params) override;
};

struct CReqUpdateAnalyseTaskRules : Request<"analyseTaskManager.updateRules", resultRequired> {
    std::uint32_t task = 0;
    TaskRules rules;       // none: the device isn't told; to take the last one away, rulesText is "[]"
    std::string rulesText; // JSON in UTF-8 in place of the rules, unless it is empty

    bool sendable() const override;
    void write(json::Builder params) const override;
};

// Pictures -------------------------------------------------------------------------------------------------

// A picture that is sent behind the request, or lies at an address.
struct PushedPicture {
    std::string fileID;
    std::string url;
    std::uint32_t offset = 0;
    std::uint32_t length = 0;
    std::int32_t viewType = -1; // -1 none
    std::string serialNumber;
    std::int32_t indexInData = 0;
    std::int32_t pictureType = 0;
    std::string modelPath;
    std::string citizenID;
};

struct CReqPushAnalysePictureFile : Request<"analyseTaskManager.analysePushPictureFile", resultRequired> {
    std::uint32_t task = 0;
    std::vector<PushedPicture> files;

    void write(json::Builder params) const override;
};

struct RuledPicture {
    StreamAddress stream;
    std::string fileID;
    std::string userData;
    std::uint32_t offset = 0;
    std::uint32_t length = 0;
    std::uint32_t detectType = 0;
    std::string modelUrl;
    std::vector<std::string> urls;
    TaskRules rules;
    std::int32_t pictureOffset = 0;
    std::int32_t pictureLength = 0;
    std::int32_t pictureChannel = 0;
    bool localStore = false;
};

struct CReqPushAnalysePictureFileByRule
    : Request<"analyseTaskManager.analysePushPictureFileByRule", resultRequired> {
    std::uint32_t task = 0;
    std::vector<RuledPicture> files;

    void write(json::Builder params) const override;
};

// How far tasks are ----------------------------------------------------------------------------------------

struct AnalyseTaskState {
    std::uint32_t task = 0;
    std::int32_t state = 0; // of AnalyseTaskStateNames
    std::int32_t code = 1;  // 1 to 9
    std::string userData;
    std::int32_t progress = 0; // of a video
    std::string url;
    std::int32_t scene = 0;  // of AnalyseClassNames
    std::int32_t source = 0; // of TaskSourceNames
    std::int32_t chip = 0;
    std::vector<NET_EMERGENCY_FILE_INFO> files; // what they point to belongs to the request
};
void readTaskState(const Reader& io, AnalyseTaskState& r); // all but the files

struct CReqAttachAnalyseTaskState : Attach<"analyseTaskManager.attachTaskState", "client.notifyTaskState"> {
    std::vector<std::uint32_t> tasks;     // that are followed; none: all
    std::vector<AnalyseTaskState> states; // of the last notification

    void write(json::Builder params) const override;
    void read(json::Value params) override;

private:
    Heap heap_;
};
using CReqDetachAnalyseTaskState = Detach<"analyseTaskManager.detachTaskState", CReqAttachAnalyseTaskState>;

struct AnalyseTaskInfo {
    std::uint32_t task = 0;
    bool started = false;
    std::string name;
    std::string userData; // of the source
    std::string taskUserData;
    std::string source;
    RemoteStreamInfo stream = {};
    std::vector<AnalyseTaskRule> rules;
};

struct CReqQueryAnalyseTask : Query<"analyseTaskManager.query"> {
    std::vector<std::uint32_t> ids;
    std::vector<AnalyseTaskInfo> tasks; // the reply

    void write(json::Builder params) const override;
    void read(json::Value params) override;
};

// Tasks whose sources take turns.

struct CReqQueryPollingTaskDetail : Query<"analyseTaskManager.queryPollingTaskDetail"> {
    std::uint32_t task = 0;
    std::vector<AnalyseTaskInfo> sources; // the reply; they have no numbers of their own

    void write(json::Builder params) const override;
    void read(json::Value params) override;
};

struct PollingRule {
    std::string type;
    std::uint32_t code = 0; // of the events that it raises; 0 for a type that the library doesn't know
    std::string subType;
    std::string openCode;
};
struct PollingTaskState {
    std::uint32_t task = 0;
    std::string name;
    bool started = false;
    std::uint32_t interval = 0;
    std::int32_t loopCount = -1; // -1 not told
    std::int32_t loopProgress = 0;
    std::int32_t concurrent = 0;
    std::int32_t channelNum = 0;
    std::int32_t channelProgress = 0;
    std::vector<std::uint32_t> channels;
    std::vector<PollingRule> rules;
    std::array<std::vector<TimeSection>, 8> schedule; // of the weekdays, and of holidays
};

struct CReqQueryPollingTaskList : Query<"analyseTaskManager.queryPollingTaskList"> {
    std::vector<std::uint32_t> ids;
    std::vector<PollingTaskState> tasks; // the reply

    void write(json::Builder params) const override;
    void read(json::Value params) override;
};

} // namespace devcodec
