#include "protocol/request/analyse_task_manager.h"

#include "protocol/convert/analyse_task.h"
#include "protocol/convert/encode_words.h"
#include "protocol/convert/record_file.h"
#include "protocol/convert/rule_words.h"
#include "protocol/names/event_names.h"

namespace devcodec {

namespace {

// Records of kilobytes, for which a device's text needs a few bytes.
constexpr std::size_t mostStates = 64, mostFiles = 32, mostTasks = 1024, mostRules = 10;

constexpr Words fileProtocols{TaskFileProtocolNames, {.anyCase = true}};

constexpr auto ruleExtension = [](auto& io, auto& r) {
    io.texts("SubType", r.subTypes);
    io.nums("AnalysisType", r.analysisTypes);
};

constexpr auto sceneCaps = [](const Reader& io, TaskSceneCaps& r) {
    io.word("Class", r.scene, AnalyseClassNames);
    for (const json::Value type : io.json["Types"]) r.rules.push_back(GetRuleTypeByName(type.str()));
    io.nums("RuleMaxNum", r.mostRules);
    for (const json::Value supported : io.json["SupportISD"]) r.supportsISD.push_back(supported.flag());
    readRecords(io.json["RuleTypesExtend"], r.extensions, ruleExtension);
    io.num("TotalRuleMaxNum", r.mostRulesTotal);
    io.text("AlgorithmLibVersion", r.algorithmLibVersion);
};

constexpr auto managerCaps = [](const Reader& io, CReqAnalyseTaskManagerCaps& r) {
    io.words("SourceTypes", r.sources, TaskSourceNames);
    io.inside("RemoteStream",
              [&](auto& stream) { stream.words("Protocols", r.streamProtocols, TaskStreamProtocolNames); });
    io.inside("RemotePictureFile",
              [&](auto& file) { file.words("Protocols", r.pictureProtocols, fileProtocols); });
    io.list("Rules", r.scenes, sceneCaps);
    io.words("CompressionTypes", r.compressions, VideoCompressionNames);
};

constexpr auto addedTask = [](auto& io, auto& r) {
    io.text("Path", r.path);
    io.flag("Result", r.done);
    io.num("TaskID", r.task);
    io.num("VirtualChannel", r.virtualChannel);
};

constexpr auto removedTask = [](auto& io, auto& r) {
    io.num("TaskID", r.task);
    io.flag("Result", r.done);
};

constexpr auto pushedPicture = [](auto& io, auto& r) {
    io.text("FileID", r.fileID);
    io.text("Url", r.url);
    io.num("Offset", r.offset);
    io.num("Length", r.length);
    io.inside("XRayCustomInfo", [&](auto& custom) {
        custom.num("ViewType", r.viewType, Absent{-1});
        custom.text("SerialNumber", r.serialNumber);
    });
    io.num("IndexInData", r.indexInData);
    io.num("PictureType", r.pictureType);
    io.text("ModelPath", r.modelPath);
    io.text("CitizenIDNo", r.citizenID);
};

constexpr auto ruledPicture = [](const Writer& io, const RuledPicture& r) {
    PacketStreamAddress(Writer(io.json["RemoteStream"]), r.stream);
    io.text("FileID", r.fileID);
    io.text("UserDefineData", r.userData);
    io.num("Offset", r.offset);
    io.num("Length", r.length);
    io.num("DetectType", r.detectType);
    io.text("ModelUrl", r.modelUrl);
    io.texts("PicUrl", r.urls);
    PacketTaskRules(io.json["Rules"], r.rules);
    io.num("PicOffset", r.pictureOffset);
    io.num("PicLength", r.pictureLength);
    io.num("PicChannel", r.pictureChannel);
    io.flag("IsLocalStore", r.localStore);
};

constexpr auto taskRule = [](const Reader& io, AnalyseTaskRule& r) { ParseAnalyseTaskRule(io.json, r); };

constexpr auto taskInfo = [](const Reader& io, AnalyseTaskInfo& r) {
    io.num("TaskID", r.task);
    io.flag("IsStart", r.started);
    io.text("TaskName", r.name);
    io.text("UserData", r.userData);
    io.text("TaskUserData", r.taskUserData);
    io.text("SourceType", r.source);
    ParseRemoteStream(io.json["RemoteStream"], r.stream);
    readRecords(io.json["Rules"], r.rules, taskRule, mostRules);
};

constexpr auto pollingRule = [](const Reader& io, PollingRule& r) {
    io.text("RuleType", r.type);
    r.code = GetRuleTypeByName(io.json["RuleType"].str());
    io.text("SubRuleType", r.subType);
    io.text("OpenCode", r.openCode);
};

constexpr auto pollingTask = [](const Reader& io, PollingTaskState& r) {
    io.num("TaskID", r.task);
    io.text("TaskName", r.name);
    io.flag("IsStart", r.started);
    io.num("Interval", r.interval);
    io.num("LoopCount", r.loopCount);
    io.num("LoopProgress", r.loopProgress);
    io.num("ConcurrentNum", r.concurrent);
    io.num("ChannelNum", r.channelNum);
    io.num("ChannelProgress", r.channelProgress);
    io.nums("ChannelList", r.channels);
    io.list("RuleList", r.rules, pollingRule);
    for (std::size_t day = 0; day < r.schedule.size(); ++day)
        for (const json::Value section : io.json["TimeSection"][static_cast<int>(day)])
            ParseTimeSectionText(section, r.schedule[day].emplace_back());
};

} // namespace

void CReqAnalyseTaskManagerCaps::read(json::Value params) {
    sources.clear();
    streamProtocols.clear();
    pictureProtocols.clear();
    scenes.clear();
    compressions.clear();
    managerCaps(Reader(params["caps"]), *this);
}

bool CAddMultiAnalyseTask::sendable() const {
    for (const NamedStreamTask& task : tasks)
        if (!task.hasValidTexts()) return false;
    return !tasks.empty();
}

void CAddMultiAnalyseTask::write(json::Builder params) const {
    for (const NamedStreamTask& task : tasks) PacketAnalyseTask(params["Task"].append(), task);
}

void CAddMultiAnalyseTask::read(json::Value params) { readRecords(params["TaskResult"], results, addedTask); }

void CRemoveMultiAnalyseTask::write(json::Builder params) const { Writer(params).nums("TaskID", tasks); }

void CRemoveMultiAnalyseTask::read(json::Value params) {
    readRecords(params["TaskResult"], results, removedTask);
}

bool CReqUpdateAnalyseTaskRules::sendable() const {
    return rulesText.empty() || json::Document::read(rulesText).valid();
}

void CReqUpdateAnalyseTaskRules::write(json::Builder params) const {
    params["TaskID"] = task;
    if (!rulesText.empty())
        params["Rules"] = json::Document::read(rulesText).root();
    else if (!rules.empty())
        PacketTaskRules(params["Rules"], rules, TaskState::running);
}

void CReqPushAnalysePictureFile::write(json::Builder params) const {
    params["TaskID"] = task;
    Writer(params).list("Files", files, pushedPicture, Empty::null);
}

void CReqPushAnalysePictureFileByRule::write(json::Builder params) const {
    params["TaskID"] = task;
    Writer(params).list("Files", files, ruledPicture, Empty::null);
}

void readTaskState(const Reader& io, AnalyseTaskState& r) {
    io.num("TaskID", r.task);
    io.word("State", r.state, AnalyseTaskStateNames);
    r.code = GetJsonIntInRange(io.json["Code"], 1, 9, 1);
    io.text("TaskUserData", r.userData);
    io.num("VideoAnalysisProcess", r.progress);
    io.text("Url", r.url);
    io.word("Class", r.scene, AnalyseClassNames);
    io.word("SourceType", r.source, TaskSourceNames);
    io.num("ChipId", r.chip);
}

void CReqAttachAnalyseTaskState::write(json::Builder params) const { Writer(params).nums("TaskID", tasks); }

void CReqAttachAnalyseTaskState::read(json::Value params) {
    const auto file = [this](const Reader& io, NET_EMERGENCY_FILE_INFO& r) {
        ParseEmergencyFileInfo(io.json, heap_, r);
    };
    const auto state = [&](const Reader& io, AnalyseTaskState& r) {
        readTaskState(io, r);
        readRecords(io.json["Files"], r.files, file, mostFiles);
    };
    heap_.clear();
    readRecords(params["States"], states, state, mostStates);
}

void CReqQueryAnalyseTask::write(json::Builder params) const {
    Writer(params).nums("TaskIDs", ids, Empty::written);
}

void CReqQueryAnalyseTask::read(json::Value params) {
    readRecords(params["Tasks"], tasks, taskInfo, mostTasks);
}

void CReqQueryPollingTaskDetail::write(json::Builder params) const { params["TaskID"] = task; }

void CReqQueryPollingTaskDetail::read(json::Value params) {
    const json::Value told = params["Tasks"];
    Reader(told).num("TaskID", task);
    readRecords(told["InfoList"], sources, taskInfo, mostTasks);
}

void CReqQueryPollingTaskList::write(json::Builder params) const {
    Writer(params).nums("TaskIDs", ids, Empty::written);
}

void CReqQueryPollingTaskList::read(json::Value params) {
    readRecords(params["Tasks"], tasks, pollingTask, mostTasks);
}

} // namespace devcodec
