#include "protocol/request/synopsis_task.h"

#include "protocol/convert/object.h"
#include "protocol/request/synopsis_rule.h"

namespace devcodec {

namespace {

constexpr std::string_view kindNames[] = {"", "PreTask", "Syno"};
constexpr std::string_view stateNames[] = {"", "Succeed", "Failed", "Pre", "Syno"};
constexpr const char* colorNames[] = {"Red", "Yellow", "Green", "Cyan", "Blue", "Purple", "Black", "White"};

void readTaskIDs(json::Value params, std::vector<std::uint32_t>& taskIDs) {
    taskIDs.clear();
    Reader(params).nums("taskID", taskIDs);
}

// No more than were asked for, nor than the device says that it found.
template <class Record>
std::size_t pageSize(json::Value params, std::uint32_t count) noexcept {
    const json::Value found = params["found"];
    const std::size_t wanted = Quota::wanted<Record>(count);
    return found.present() ? itemsIn(found.u32(), wanted) : wanted;
}

void writeChannels(json::Builder params, const std::vector<std::int32_t>& channels, const DateTime& startTime,
                   const DateTime& endTime) {
    const Writer io(params);
    io.nums("channel", channels);
    io.as("startTime", startTime, timeText);
    io.as("endTime", endTime, timeText);
}

// The rule in the device's own words needs memory that its text fits.
void readRule(json::Value from, Heap& heap, VideoSynopsisRule& rule) {
    if (const json::Value detail = from["DetailRule"]; detail.present()) {
        constexpr std::size_t around = 64; // {"params": {"table": ...}}
        const std::size_t size = json::write(detail).size() + around;
        rule.szDetailRule = heap.make<char>(size);
        if (rule.szDetailRule) rule.dwDetailRuleSize = static_cast<std::uint32_t>(size);
    }
    ParseVideoSynopsisDetailRule(from, rule);
}

constexpr auto taskInfo = [](const Reader& io, SynopsisTaskInfo& r) {
    io.text("FailedCode", r.szFailedCode);
    io.num("RecNo", r.dwRecNo);
    ParseUtcSeconds(io.json["CreateTime"], r.stuCreateTime);
    io.text("LocalFilePath", r.szLocalFilePath);
    io.object("VideoSourceFilePath", r.stuSourceFile, synopsisFileSource);
    io.object("SynopsisVideoFilePath", r.stuSynopsisFile, synopsisFileSource);
    io.text("CurrentState", r.szCurrentState);
    io.text("CreateUserID", r.szCreateUserID);
    io.num("Progress", r.dwProgress);
    io.num("CountOfObjet", r.dwObjectNum); // as devices write it
    io.text("Name", r.szName);
    io.object("VideoSynopsisAnalyseModule", r.stuModule, synopsisModule);
    io.object("VideoSynopsisGlobal", r.stuGlobal, synopsisGlobal);
};

constexpr auto historyFile = [](const Reader& io, SynopsisHistoryFile& r) {
    io.num("Channel", r.channel);
    io.as("StartTime", r.startTime, timeText);
    io.as("EndTime", r.endTime, timeText);
    const std::int32_t disk = io.json["Disk"];
    r.disk = disk >> 3;
    r.diskSubIndex = disk & 7;
    io.num("Cluster", r.cluster);
    io.num("FileLength", r.fileLength);
    io.num("FileSize", r.fileSize);
    io.flag("Locked", r.locked);
    io.as("BeginWrite", r.beginWrite, timeText);
    io.as("EndWrite", r.endWrite, timeText);
};

constexpr auto sourceState = [](const Reader& io, SynopsisSourceState& r) {
    io.num("taskID", r.dwTaskID);
    io.text("state", r.szState);
    io.num("progress", r.dwProgress);
    io.num("progressOfCurrentState", r.dwProgressOfCurrentState);
    io.num("countOfObjet", r.dwObjectNum); // as devices write it
    io.text("FailedCode", r.szFailedCode);
    io.text("VideoPath", r.szVideoPath);
    io.num("MaxTime", r.nMaxTime);
    io.num("MinTime", r.nMinTime);
    io.text("PicPath", r.szPicPath);
};

} // namespace

void SynopsisSettings::write(json::Builder params) const {
    const Writer io(params);
    io.object("videoSynopsisGlobal", global, synopsisGlobal);
    io.object("videoSynopsisAnalyseModule", module, synopsisModule);
    PacketVideoSynopsisRule(params["videoSynopsisAnalyseRule"], rule);
}

void CReqSynopsisAdd::write(json::Builder params) const {
    Writer(params).list("fileList", files, synopsisFileSource);
    settings.write(params);
}
void CReqSynopsisAdd::read(json::Value params) { readTaskIDs(params, taskIDs); }

void CReqSynopsisAddPreTask::write(json::Builder params) const {
    const Writer io(params);
    io.list("fileList", files, synopsisFileSource);
    io.text("Name", name, Empty::left);
}
void CReqSynopsisAddPreTask::read(json::Value params) { readTaskIDs(params, taskIDs); }

void CReqSynopsisAddPreTaskByChannel::write(json::Builder params) const {
    writeChannels(params, channels, startTime, endTime);
}
void CReqSynopsisAddPreTaskByChannel::read(json::Value params) { readTaskIDs(params, taskIDs); }

void CReqSynopsisAddSynoInfo::write(json::Builder params) const {
    params["taskID"] = taskID;
    settings.write(params);
}
void CReqSynopsisAddSynoInfo::read(json::Value params) {
    filterID = params["filtID"];
    time = params["time"];
}

void CReqSynopsisRemove::write(json::Builder params) const {
    SynopsisTasks::write(params);
    Writer(params).word("type", kind, Words(kindNames, {.empty = Empty::left}));
}

void CReqSynopsisGetState::read(json::Value params) {
    progress = params["progress"];
    state = TextToEnum(params["state"], stateNames);
}

void CReqSynopsisFindTask::write(json::Builder params) const {
    params["beginNumber"] = beginNumber;
    params["count"] = count;
    params["condition"]["taskID"] = taskID;
}
void CReqSynopsisFindTask::read(json::Value params) {
    heap_.clear();
    totalCount = params["totalCount"];
    const auto task = [this](const Reader& io, SynopsisTaskInfo& r) {
        taskInfo(io, r);
        readRule(io.json["VideoSynopsisAnalyseRule"], heap_, r.stuRule);
    };
    readObjects(params["results"], tasks, task, pageSize<SynopsisTaskInfo>(params, count));
}

void CReqSynopsisFindObject::write(json::Builder params) const {
    params["beginNumber"] = beginNumber;
    params["count"] = count;
    Writer(params).nums("taskID", taskIDs);

    const json::Builder condition = params["condition"];
    condition["ObjectID"] = objectID;
    condition["ObjectType"].text(objectType);
    condition["Direction"] = direction;
    condition["Speed"] = speed;
    for (std::size_t i = 0; i < std::size(colorNames); ++i)
        condition["ColorSimilar"][colorNames[i]] = colorSimilar[i];

    const auto date = [](const DateTimeUtc& t) {
        return DateTime{t.year, t.month, t.day, t.hour, t.minute, t.second};
    };
    const DateTime begin = date(startTime), end = date(endTime);
    if (!IsTimeRangeSet(begin, end) || CompareTimes(begin, end) > 0) return;
    PacketTimeTextMs(condition["StartTime"], startTime);
    PacketTimeTextMs(condition["EndTime"], endTime);
}
void CReqSynopsisFindObject::read(json::Value params) {
    heap_.clear();
    totalCount = params["totalCount"];
    const auto result = [this](const Reader& io, SynopsisObjectInfo& r) {
        const json::Value sent = io.json["object"];
        io.num("taskID", r.dwTaskID);
        ParseMsgObject(sent, heap_, r.stuObject);
        ParseMsgObjectEx2(sent, heap_, r.stuObjectEx);
        io.inside("object", [&](const Reader& found) {
            found.num("SnapShotFileSize", r.dwSnapshotSize);
            found.num("Direction", r.dwDirection);
            found.object("SnapShotFilePath", r.stuSnapshotFile, synopsisFileSource);
        });
    };
    readObjects(params["results"], objects, result, pageSize<SynopsisObjectInfo>(params, count));
}

void CReqSynopsisStartFindHistory::write(json::Builder params) const {
    writeChannels(params, channels, startTime, endTime);
}
void CReqSynopsisStartFindHistory::read(json::Value params) {
    token = params["token"];
    totalCount = params["totalCount"];
}

void CReqSynopsisDoFindHistory::write(json::Builder params) const {
    params["token"] = token;
    params["beginNumber"] = beginNumber;
    params["count"] = count;
}
void CReqSynopsisDoFindHistory::read(json::Value params) {
    readObjects(params["info"], files, historyFile, Quota::wanted<SynopsisHistoryFile>(count));
}

void CReqSynopsisObjectNotice::read(json::Value params) {
    heap_.clear();
    readRecord(params, notice, [this](const Reader& io, SynopsisObjectNotice& r) {
        io.num("taskID", r.dwTaskID);
        ParseMsgObjectEx2(io.json["object"], heap_, r.stuObject);
    });
}

void CReqSynopsisSourceStates::read(json::Value params) {
    constexpr std::size_t most = 64; // of large records, for a few bytes each
    readObjects(params["synopsisSource"], states, sourceState, most);
}

} // namespace devcodec
