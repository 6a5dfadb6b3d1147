#include "protocol/request/analyse_task.h"

#include "protocol/convert/members.h"

namespace devcodec {

namespace {

constexpr std::int32_t rabbitMq = 2, activeMq = 9;

// The protocols that each kind of file can come by.
constexpr Names videoFileProtocols = Names(TaskFileProtocolNames).first(activeMq);
constexpr CodedName pictureFileProtocols[] = {{rabbitMq, "RabbitMq"}, {3, "HTTP"}, {activeMq, "ActiveMq"}};
constexpr Names offlineFileProtocols = Names(TaskFileProtocolNames).first(2);

constexpr auto lane = [](auto& io, auto& r) {
    io.flag("Enable", r.enable, Flag::number);
    io.num("Number", r.number);
    io.points("LeftLine", r.leftLine, Empty::left);
    io.word("LeftLineType", r.leftLineType, LaneLineTypeNames);
    io.points("RightLine", r.rightLine, Empty::left);
    io.word("RightLineType", r.rightLineType, LaneLineTypeNames);
};

constexpr auto staff = [](auto& io, auto& r) {
    io.word("Type", r.type, CalibrateStaffTypeNames);
    io.as("Start", r.start, intArray2);
    io.as("End", r.end, intArray2);
    io.num("Length", r.length);
};

constexpr auto calibration = [](auto& io, auto& r) {
    io.points("Area", r.area, Empty::left);
    io.list("Staffs", r.staffs, staff);
};

constexpr auto objectArea = [](auto& io, auto& r) {
    io.points("Area", r.area, Empty::left);
    io.word("Type", r.type, ObjectAreaTypeNames, {.empty = Empty::left});
};

constexpr auto videoKey = [](auto& io, auto& r) {
    io.text("Id", r.id);
    io.text("Key", r.key);
};

constexpr auto picture = [](auto& io, auto& r) {
    io.text("Path", r.path);
    io.text("FileID", r.fileID);
};

void packetServer(const Writer& io, const TaskServer& r, const Words& protocols) {
    io.word("Protocol", r.protocol, protocols);
    io.text("IP", r.ip);
    io.num("Port", r.port);
    io.text("UserName", r.userName);
    io.text("Password", r.password);
}

constexpr auto remoteStream = [](auto& io, auto& r) {
    PacketStreamAddress(io, r);
    io.text("ChannelId", r.channelID);
};

void packetRemoteStream(const Writer& io, const RemoteStream& stream) {
    io.json["SourceType"] = "RemoteStream";
    io.object("RemoteStream", stream, remoteStream);
}

void packetScene(const Writer& io, const TaskGlobal& global, const TaskModule& module) {
    PacketTaskGlobal(io.json["Global"], global);
    PacketTaskModule(io.json["Module"], module);
}

bool isJson(const std::string& text) { return text.empty() || json::Document::read(text).valid(); }

void replace(const Writer& io, std::string_view member, const std::string& text) {
    if (!text.empty()) io.json[member] = json::Document::read(text).root();
}

void packetSource(const Writer& io, const AnalyseTask& task) {
    io.text("TaskUserData", task.userData);
    task.writeSource(io);
    PacketTaskRules(io.json["Rules"], task.rules);
    replace(io, "Rules", task.rulesText);
}

} // namespace

void PacketTaskGlobal(json::Builder global, const TaskGlobal& r) {
    const Writer io(global);
    io.list("Lanes", r.lanes, lane);
    io.list("CalibrateArea", r.calibrations, calibration);
    io.list("ObjectArea", r.objectAreas, objectArea);
}

bool AnalyseTask::hasValidTexts() const {
    return isJson(rulesText) && isJson(globalText) && isJson(moduleText);
}

bool PacketAnalyseTask(json::Builder task, const AnalyseTask& r) {
    if (!r.hasValidTexts()) return false;
    const Writer io(task);
    io.flag("IsStart", r.start);
    packetSource(io, r);
    r.writeSettings(io);
    replace(io, "Global", r.globalText);
    replace(io, "Module", r.moduleText);
    return true;
}

void LiveTask::writeSettings(const Writer& io) const { packetScene(io, global, module); }

bool PacketTaskSourceUpdate(json::Builder params, std::uint32_t id, const LiveTask& source) {
    if (!source.hasValidTexts()) return false;
    const Writer io(params["Task"]);
    io.num("TaskID", id);
    io.flag("IsStart", source.start);
    packetSource(io, source);
    return true;
}

void PushPictureFileTask::writeSource(const Writer& io) const { io.json["SourceType"] = "PushPictureFile"; }

void PacketStreamAddress(const Writer& io, const StreamAddress& r) {
    packetServer(io, r, TaskStreamProtocolNames);
    io.text("Path", r.path);
    io.num("Channel", r.channel);
    io.num("Subtype", r.subtype);
}

void RemoteStreamTask::writeSource(const Writer& io) const { packetRemoteStream(io, stream); }

void RemoteStreamTask::writeSettings(const Writer& io) const {
    LiveTask::writeSettings(io);
    io.flag("IsTaskPersistent", persistent);
}

void LocalStreamTask::writeSource(const Writer& io) const {
    io.json["SourceType"] = "LocalStream";
    io.inside("LocalStream", [&](auto& source) {
        source.num("Channel", channel);
        source.num("Subtype", subtype);
    });
}

void LocalStreamTask::writeSettings(const Writer& io) const {
    LiveTask::writeSettings(io);
    io.num("IsRepeat", repeat);
}

void NamedStreamTask::writeSource(const Writer& io) const { packetRemoteStream(io, stream); }

void NamedStreamTask::writeSettings(const Writer& io) const {
    LiveTask::writeSettings(io);
    io.text("TaskName", name);
    io.flag("SaveIntelliFrame", saveIntelliFrame);
    io.num("IsRepeat", repeat);
    io.inside("StreamInfo", [&](auto& info) {
        info.num("Width", width);
        info.num("Height", height);
        info.num("FrameRate", frameRate);
    });
}

bool PacketPollingTask(json::Builder task, const PollingTask& r) {
    for (const PollingSource& source : r.sources)
        if (!source.stream || !source.stream->hasValidTexts()) return false;
    const Writer io(task);
    io.num("Interval", r.interval);
    io.num("LoopCount", r.loopCount);
    const json::Builder list = task["InfoList"];
    for (const PollingSource& source : r.sources) {
        const Writer item(list.append());
        item.text("UserData", source.userData);
        packetSource(item, *source.stream);
    }
    return true;
}

void RemoteVideoFileTask::writeSource(const Writer& io) const {
    io.json["SourceType"] = "RemoteVideoFile";
    io.inside("RemoteVideoFile", [&](auto& file) {
        packetServer(file, server, videoFileProtocols);
        file.text("Path", path);
        file.text("FileID", fileID);
        file.num("VideoAnalysisProcess", progress);
        file.as("StartTime", startTime, timeText);
        file.as("EndTime", endTime, timeText);
        file.num("Channel", channel);
        file.num("Subtype", subtype);
        file.text("ChannelId", channelID);
    });
}

void RemoteVideoFileTask::writeSettings(const Writer& io) const {
    io.flag("IsTaskPersistent", persistent);
    if (server.protocol == rabbitMq) io.text("MQConfig", mqConfig);
    io.num("IsRepeat", repeat);
    io.list("VideoKeyEncryptionKeys", keys, videoKey, Empty::null);
}

void RemotePictureFileTask::writeSource(const Writer& io) const {
    io.json["SourceType"] = "RemotePictureFile";
    io.inside("RemotePictureFile", [&](auto& source) {
        packetServer(source, server, pictureFileProtocols);
        source.list("Files", files, picture);
    });
}

void RemotePictureFileTask::writeSettings(const Writer& io) const {
    if (server.protocol == rabbitMq || server.protocol == activeMq) io.text("MQConfig", mqConfig);
    io.num("IsRepeat", repeat);
}

void OffLineVideoFileTask::writeSource(const Writer& io) const {
    io.json["SourceType"] = "OffLineVideoFile";
    io.inside("OffLineVideoFile", [&](auto& file) {
        packetServer(file, server, offlineFileProtocols);
        file.text("Path", path);
        file.text("FileID", fileID);
        file.num("VideoAnalysisProcess", progress);
        file.num("FileSize", fileSize);
        file.flag("isReportPTS", reportPTS);
    });
}

void OffLineVideoFileTask::writeSettings(const Writer& io) const {
    io.flag("IsTaskPersistent", persistent);
    io.num("IsRepeat", repeat);
    io.list("VideoKeyEncryptionKeys", keys, videoKey, Empty::null);
}

void SecondEvaluationTask::writeSource(const Writer& io) const {
    io.json["SourceType"] = "SecondEvaluationPictureFile";
    io.inside("SecondEvaluationPictureFile", [&](auto& source) {
        source.text("Protocol", protocol);
        source.text("IP", ip);
        source.num("Port", port);
        source.text("Username", userName); // spelled so here
        source.text("Password", password);
        source.num("AnalysisType", analysisType);
    });
}

void SecondEvaluationTask::writeSettings(const Writer& io) const {
    packetScene(io, global, module);
    io.flag("IsTaskPersistent", persistent);
    io.text("MQConfig", mqConfig);
    io.text("TaskName", name);
    io.num("IsRepeat", repeat);
}

} // namespace devcodec
