// What further requests about analysis tasks send, and what their replies tell: each record with the
// description of its members in "params".
#pragma once

#include "protocol/convert/rule_words.h"
#include "protocol/request/analyse_task_manager.h"

namespace devcodec {

inline constexpr auto taskID = [](auto& io, auto& id) { io.num("TaskID", id); };

inline constexpr auto taskIDs = [](auto& io, auto& ids) { io.list("TaskInfo", ids, taskID, Empty::written); };

inline constexpr auto taskChannelNumbers = [](auto& io, auto& channels) { io.nums("Channels", channels); };

// The channel on which a device shows what it analyses.
struct TaskVirtualChannel {
    std::uint32_t task = 0;
    std::uint32_t channel = 0;
    std::string path;
};
inline constexpr auto taskVirtualChannel = [](auto& io, auto& r) {
    io.num("TaskID", r.task);
    io.num("VirtualChannel", r.channel);
    io.text("Path", r.path);
};

struct TaskChannels {
    std::uint32_t task = 0;
    std::vector<std::int32_t> channels;
    std::int32_t virtualChannel = 0;
    std::string path;
};
inline constexpr auto taskChannels = [](auto& io, auto& r) {
    io.num("TaskID", r.task);
    io.nums("Channels", r.channels);
    io.num("VirtualChannel", r.virtualChannel);
    io.text("Path", r.path);
};
inline constexpr auto taskChannelsInfo = [](auto& io, auto& tasks) {
    io.list("TaskChannelsInfo", tasks, taskChannels);
};

struct TaskEnable {
    std::int32_t task = 0;
    bool enable = false;
};
inline constexpr auto taskEnable = [](auto& io, auto& r) {
    io.num("TaskId", r.task);
    io.flag("Enable", r.enable);
};

// Who gets a task's results.
struct TaskReceiver {
    std::uint32_t task = 0;
    std::string clientIP;
    std::string deviceID;
};
inline constexpr auto taskReceiver = [](auto& io, auto& r) {
    io.num("TaskID", r.task);
    io.inside("Data", [&](auto& data) {
        data.text("ClientIP", r.clientIP);
        data.text("DeviceID", r.deviceID);
    });
};

// The groups of faces that a channel compares with, and how alike faces must be for each. False, with
// nothing written, unless both lists have something.
struct FaceGroupMatch {
    bool add = false;
    std::vector<std::string> groups;
    std::vector<std::uint8_t> similarities;
};
bool PacketFaceGroupMatch(json::Builder params, const FaceGroupMatch& record);

// One more than each of the device's error codes; 0 where it tells none.
std::vector<std::uint32_t> ParseTaskErrorCodes(json::Value params);

struct AlgorithmInfo {
    std::string version;
    std::string type;
    std::vector<std::string> rules;
    std::vector<std::vector<std::string>> subTypes; // of each rule
};
void PacketAlgorithmInfo(json::Builder params, const AlgorithmInfo& record);

// A scheme of analysis as the device's own JSON texts, in UTF-8.
struct IsdRule {
    std::string type;
    std::string config;
};
struct IsdScheme {
    std::string message;
    std::string global;
    std::string module;
    std::vector<IsdRule> rules;
    std::string schemaVersion;
};
void ParseIsdScheme(json::Value params, IsdScheme& record);

// "Tasks" as a reply lists them, without their files.
void ParseAnalyseTaskStates(json::Value params, std::vector<AnalyseTaskState>& states);

// A task that gets its pictures together with their rules.
struct PushPictureByRuleTask {
    bool start = true;
    std::string userData;
    std::int32_t analysisType = 0;
    bool remoteVisionModel = false;
    std::uint32_t fileCount = 0;

    // What a model is told to look for, and what not to take for it.
    struct Content {
        std::uint32_t similarity = 0;
        std::uint32_t auxSimilarity = 0;
        std::string alarm;
        std::vector<std::string> negative;
    };
    std::optional<Content> content;
};
void PacketPushPictureByRuleTask(json::Builder task, const PushPictureByRuleTask& record);

// Asks for tasks of one kind of source, by TaskSourceNames, or for all where those have their last one.
inline constexpr auto AskedSourceNames = [] {
    auto names = std::to_array(TaskSourceNames);
    names.back() = "AllSourceType";
    return names;
}();
inline constexpr auto taskSourceFilter = [](auto& io, auto& source) {
    io.inside("TaskInfo", [&](auto& info) { info.word("SourceType", source, Names(AskedSourceNames)); });
};

// Which scene a channel analyses.
struct ChannelScene {
    std::int32_t channel = 0;
    std::int32_t scene = 0; // of AnalyseClassNames
    bool enable = false;
};
inline constexpr auto channelScene = [](auto& io, auto& r) {
    io.num("Channel", r.channel);
    io.word("AlgorithmClass", r.scene, AnalyseClassNames);
    io.flag("Enable", r.enable);
};
inline constexpr auto channelScenes = [](auto& io, auto& channels) {
    io.list("Info", channels, channelScene);
};

} // namespace devcodec
