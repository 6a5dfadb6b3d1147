/*
 * Checks the functions that turn analysis task records into JSON and back, without a request
 * around them. Small helpers pack a record into a fresh document and return its text, which is
 * compared with the expected JSON after both are in the same written form. The task tests cover
 * one source type after another, since each sends its own set of members, followed by scene data,
 * source changes and polling tasks. The last two tests cover smaller parameter records, first
 * written and then read. A record that cannot be packed shows as a plain null document.
 */
#include "protocol/request/analyse_task.h"
#include "protocol/request/analyse_task_params.h"
#include "protocol/request/task_rule/crossing.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

// The JSON that packet makes of a record.
template <class Record, class Packet>
std::string sent(const Packet& packet, const Record& record) {
    // The document starts out empty, so a packet function that gives up leaves "null" as the text.
    // Tests below rely on that to detect refused records.
    json::Document document;
    packet(document.build(), record);
    return json::write(document.root());
}
// Counterpart of sent for functions that describe the members of a record to an io object. A
// Writer makes them produce JSON; AreRead hands a Reader to a function of this kind to fill
// records instead.
template <class Record, class Members>
std::string described(const Members& members, const Record& record) {
    json::Document document;
    const Writer io(document.build());
    members(io, record);
    return json::write(document.root());
}

// Takes the base class, so PacketAnalyseTask has to find out the kind of source from the object
// itself. The expected text goes through normal because json::write has its own layout, down to a
// final line break.
void expectTask(const AnalyseTask& task, const std::string& text) {
    EXPECT_EQ(sent(PacketAnalyseTask, task), normal(text));
}

// Default module part of a task that sets none. Stream, pushed picture and second evaluation tasks
// send it; the file tasks in WatchesFiles do not.
const std::string module =
    R"("Module": {"SizeFilter": {"CalibrateBoxs": null, "AreaCalibrateBoxs": null, "RatioCalibrateBoxs": null}})";
// JSON form of streamRecord below, in which protocol 3 becomes "RTSP". The two must be changed
// together.
const std::string stream =
    R"("RemoteStream": {"Protocol": "RTSP", "IP": "10.0.0.7", "Port": 554, "UserName": "u",
    "Password": "p", "Path": "/live", "Channel": -1, "Subtype": 2, "ChannelId": "c"})";
const RemoteStream streamRecord = {{{3, "10.0.0.7", 554, "u", "p"}, "/live", -1, 2}, "c"};

// Scene 1 is sent as the Class "Normal", and the unset name still appears as an empty Name, as
// climbingRule expects.
std::shared_ptr<const TaskRule> climbing() {
    const auto climb = std::make_shared<rules::ClimbDetection>();
    climb->scene = 1;
    climb->detectLine = {{1, 2}, {3, 4}};
    return climb;
}
const std::string climbingRule =
    R"({"Class": "Normal", "Type": "ClimbDetection", "Name": "", "Config": {"DetectLine": [[1, 2], [3, 4]]}})";

TEST(AnalyseTasks, WatchesAStream) {
    RemoteStreamTask task;
    task.stream = streamRecord;
    task.userData = "mine";
    task.persistent = true;
    task.rules = {climbing()};
    expectTask(
        task,
        R"({"SourceType": "RemoteStream", "IsStart": true, "IsTaskPersistent": true, "TaskUserData": "mine",
        "Global": null, "Rules": [)" +
            climbingRule + "], " + stream + ", " + module + "}");

    // The extra members depend on the source: a local stream sends IsRepeat but no
    // IsTaskPersistent, the remote stream above does the opposite, and the pushed pictures below
    // send neither.
    LocalStreamTask local;
    local.start = false;
    local.channel = 3;
    local.subtype = 1;
    local.repeat = -1;
    expectTask(local, R"({"SourceType": "LocalStream", "IsStart": false, "TaskUserData": "", "IsRepeat": -1,
        "LocalStream": {"Channel": 3, "Subtype": 1}, "Global": null, "Rules": null, )" +
                          module + "}");

    expectTask(PushPictureFileTask(),
               R"({"SourceType": "PushPictureFile", "IsStart": true, "TaskUserData": "",
        "Global": null, "Rules": null, )" +
                   module + "}");
}

TEST(AnalyseTasks, TakesTextsOfTheApplication) {
    PushPictureFileTask task;
    // The rule set here must vanish from the output, because the text given for the rules replaces
    // the records, even when that text is an empty list.
    task.rules = {climbing()};
    task.rulesText = "[]";
    task.globalText = R"({"a": 1})";
    expectTask(task,
               R"({"SourceType": "PushPictureFile", "IsStart": true, "TaskUserData": "", "Global": {"a": 1},
        "Rules": [], )" +
                   module + "}");
    // One unreadable text voids the whole task, although the rule and global texts are still good.
    task.moduleText = "{";
    expectTask(task, "null");
}

TEST(AnalyseTasks, WatchesFiles) {
    RemoteVideoFileTask video;
    // Protocol 2 is sent as "RabbitMq" here. The same number gives an empty protocol for the
    // offline file below, as each source type has its own set of names.
    video.server = {2, "10.0.0.7", 80, "u", "p"};
    video.path = "/a.dav";
    video.fileID = "f";
    video.progress = 5;
    video.startTime = {2024, 1, 2, 3, 4, 5};
    video.endTime = {2024, 1, 2, 4, 0, 0};
    video.channel = 6;
    video.subtype = 7;
    video.channelID = "c";
    video.mqConfig = "mq";
    video.repeat = 8;
    video.keys = {{"k1", "secret"}};
    expectTask(video, R"({"SourceType": "RemoteVideoFile", "IsStart": true, "TaskUserData": "", "Rules": null,
        "IsTaskPersistent": false, "MQConfig": "mq", "IsRepeat": 8,
        "VideoKeyEncryptionKeys": [{"Id": "k1", "Key": "secret"}], "RemoteVideoFile": {"Protocol": "RabbitMq",
            "IP": "10.0.0.7", "Port": 80, "UserName": "u", "Password": "p", "Path": "/a.dav", "FileID": "f",
            "VideoAnalysisProcess": 5, "StartTime": "2024-01-02 03:04:05", "EndTime": "2024-01-02 04:00:00",
            "Channel": 6, "Subtype": 7, "ChannelId": "c"}})");

    // The server keeps its defaults apart from the protocol, so empty strings and port 0 are sent
    // rather than left out. Files replaces the single Path and FileID of a video.
    RemotePictureFileTask pictures;
    pictures.server.protocol = 9;
    pictures.files = {{"/1.jpg", "1"}, {"/2.jpg", "2"}};
    pictures.mqConfig = "mq";
    expectTask(pictures,
               R"({"SourceType": "RemotePictureFile", "IsStart": true, "TaskUserData": "", "Rules": null,
        "MQConfig": "mq", "IsRepeat": 0, "RemotePictureFile": {"Protocol": "ActiveMq", "IP": "", "Port": 0,
            "UserName": "", "Password": "", "Files": [{"Path": "/1.jpg", "FileID": "1"},
                                                      {"Path": "/2.jpg", "FileID": "2"}]}})");

    OffLineVideoFileTask offline;
    offline.server = {2, "", 70000, "", ""}; // RabbitMq has no such files
    // This is 2^32 + 1, or 4294967297. A size cut to 32 bits anywhere on the way would come out as
    // 1.
    offline.fileSize = 0x1'0000'0001;
    offline.reportPTS = true;
    expectTask(offline,
               R"({"SourceType": "OffLineVideoFile", "IsStart": true, "TaskUserData": "", "Rules": null,
        "IsTaskPersistent": false, "IsRepeat": 0, "VideoKeyEncryptionKeys": null, "OffLineVideoFile": {
            "Protocol": "", "IP": "", "Port": 70000, "UserName": "", "Password": "", "Path": "", "FileID": "",
            "VideoAnalysisProcess": 0, "FileSize": 4294967297, "isReportPTS": true}})");

    // This task holds its connection in fields of its own, with the protocol as text instead of a
    // number. On the wire the user name is spelled "Username" here, against "UserName" for the
    // other sources, and the spelling has to stay that way.
    SecondEvaluationTask again;
    again.name = "n";
    again.protocol = "HTTP";
    again.ip = "10.0.0.7";
    again.port = 80;
    again.userName = "u";
    again.password = "p";
    again.analysisType = 2;
    again.mqConfig = "mq";
    again.persistent = true;
    expectTask(again, R"({"SourceType": "SecondEvaluationPictureFile", "IsStart": true, "TaskUserData": "",
        "Rules": null, "Global": null, "IsTaskPersistent": true, "MQConfig": "mq", "TaskName": "n", "IsRepeat": 0,
        "SecondEvaluationPictureFile": {"Protocol": "HTTP", "IP": "10.0.0.7", "Port": 80, "Username": "u",
            "Password": "p", "AnalysisType": 2}, )" +
                          module + "}");
}

TEST(AnalyseTasks, KnowsItsScene) {
    // The lane's empty right line is left out while its type 0 is sent as an empty string. An
    // object area of type 0, by contrast, leaves Type out. The first calibration area is empty and
    // becomes null, so the second keeps its index. Enable goes out as 1, not as true.
    const TaskGlobal global = {{{true, 2, {{1, -2}, {3, 4}}, 5, {}, 0}},
                               {{}, {{{5, 6}}, {{4, {1, 2}, {3, 4}, 2.5F}}}},
                               {{{{7, 8}}, 0}, {{{9, 10}}, 2}}};
    EXPECT_EQ(sent(PacketTaskGlobal, global), normal(R"({
        "Lanes": [{"Enable": 1, "Number": 2, "LeftLine": [[1, -2], [3, 4]], "LeftLineType": "UpDottedDownSolid",
                   "RightLineType": ""}],
        "CalibrateArea": [null, {"Area": [[5, 6]],
            "Staffs": [{"Type": "Cross", "Start": [1, 2], "End": [3, 4], "Length": 2.5}]}],
        "ObjectArea": [{"Area": [[7, 8]]}, {"Area": [[9, 10]], "Type": "LEDScreen"}]})"));
}

TEST(AnalyseTasks, ChangesItsSource) {
    LocalStreamTask local;
    local.rules = {climbing()};
    json::Document update;
    // The update wraps the task in a Task object along with the ID 9 and sends a shorter form than
    // a new task: Global, Module and IsRepeat are missing. Success is told by the return value, so
    // it is checked before the text.
    EXPECT_TRUE(PacketTaskSourceUpdate(update.build(), 9, local));
    EXPECT_EQ(json::write(update.root()), normal(R"({"Task": {"TaskID": 9, "SourceType": "LocalStream",
        "IsStart": true, "TaskUserData": "", "LocalStream": {"Channel": 0, "Subtype": 0},
        "Rules": [)" + climbingRule + "]}}"));

    const auto remote = std::make_shared<RemoteStreamTask>();
    remote->stream = streamRecord;
    remote->userData = "t";
    // The entry has two user texts: "u" belongs to the place in the polling list and "t" to the
    // task itself. A LoopCount of -1 is passed on unchanged.
    EXPECT_EQ(sent(PacketPollingTask, PollingTask{5, -1, {{"u", remote}}}), normal(R"({"Interval": 5,
        "LoopCount": -1, "InfoList": [{"UserData": "u", "TaskUserData": "t", "SourceType": "RemoteStream",
            "Rules": null, )" + stream + "}]}"));
    EXPECT_EQ(sent(PacketPollingTask, PollingTask{5, 1, {}}),
              normal(R"({"Interval": 5, "LoopCount": 1, "InfoList": null})"));
    // An empty list of sources is fine and sent as null, but a source without a task voids the
    // whole polling task. The raw "null\n" is the text of an empty document.
    EXPECT_EQ(sent(PacketPollingTask, PollingTask{5, 1, {{"u", nullptr}}}), "null\n");
}

TEST(AnalyseTaskParams, AreSent) {
    EXPECT_EQ(described(taskIDs, std::vector<std::uint32_t>{1, 2}),
              normal(R"({"TaskInfo": [{"TaskID": 1}, {"TaskID": 2}]})"));
    // An empty list stays an empty array here, unlike the sources above, which become null.
    EXPECT_EQ(described(taskIDs, std::vector<std::uint32_t>{}), normal(R"({"TaskInfo": []})"));
    // This record spells its member "TaskId", while the neighbouring ones use "TaskID". Its ID is
    // signed, so -1 goes through.
    EXPECT_EQ(described(taskEnable, TaskEnable{-1, true}), normal(R"({"TaskId": -1, "Enable": true})"));
    EXPECT_EQ(described(taskReceiver, TaskReceiver{1, "10.0.0.7", "d"}),
              normal(R"({"TaskID": 1, "Data": {"ClientIP": "10.0.0.7", "DeviceID": "d"}})"));
    // Numbers of source types depend on the list in use: 8 means "AllSourceType" in this filter,
    // but a capabilities answer reads "SecondEvaluationPictureFile" as 8.
    EXPECT_EQ(described(taskSourceFilter, 8), normal(R"({"TaskInfo": {"SourceType": "AllSourceType"}})"));
    EXPECT_EQ(described(channelScenes, std::vector<ChannelScene>{{2, 1, true}}),
              normal(R"({"Info": [{"Channel": 2, "AlgorithmClass": "Normal", "Enable": true}]})"));

    EXPECT_EQ(sent(PacketFaceGroupMatch, FaceGroupMatch{true, {"a"}, {80, 90}}),
              normal(R"({"action": true, "groupID": ["a"], "similary": [80, 90]})"));
    // One group without any similarity is refused as a whole, whereas the two similarities for one
    // group above are accepted. The member name "similary" is what is sent and has to keep that
    // spelling.
    EXPECT_EQ(sent(PacketFaceGroupMatch, FaceGroupMatch{true, {"a"}, {}}), "null\n");
    // The empty second text is left out of the result, but the empty first extension is sent as
    // null so that "s" and "t" stay at index 1.
    EXPECT_EQ(
        sent(PacketAlgorithmInfo, AlgorithmInfo{"1", "", {"r"}, {{}, {"s", "t"}}}),
        normal(
            R"({"Info": {"Version": "1", "RuleTypes": ["r"], "RuleTypesExtend": [null, {"SubType": ["s", "t"]}]}})"));

    PushPictureByRuleTask task;
    // The content is not set yet, so AlgorithmContent must be absent instead of being sent with
    // zeros and empty texts.
    task.fileCount = 3;
    EXPECT_EQ(sent(PacketPushPictureByRuleTask, task), normal(R"({"SourceType": "PushPictureFileByRule",
        "IsStart": true, "TaskUserData": "", "IsRemoteVLMTask": false,
        "PushPictureFileByRule": {"AnalysisType": 0, "FileCnt": 3}})"));
    task.content = {80, 70, "smoke", {"fog", "dust"}};
    EXPECT_EQ(sent(PacketPushPictureByRuleTask, task), normal(R"({"SourceType": "PushPictureFileByRule",
        "IsStart": true, "TaskUserData": "", "IsRemoteVLMTask": false,
        "PushPictureFileByRule": {"AnalysisType": 0, "FileCnt": 3, "AlgorithmContent": {"Similarity": 80,
            "AuxSimilarity": 70, "AlarmContent": "smoke", "NegativeContent": ["fog", "dust"]}}})"));
}

TEST(AnalyseTaskParams, AreRead) {
    // One document serves three readers, each of which picks its own member: TaskChannelsInfo,
    // Info or Tasks.
    const json::Document text = json::Document::read(R"({
        "TaskChannelsInfo": [{"TaskID": 1, "Channels": [2, -3], "VirtualChannel": 4, "Path": "p"}],
        "Info": [{"ErrorCode": 0}, {}, {"ErrorCode": 7}],
        "Tasks": [{"TaskID": 5, "State": "Removed", "Code": 7, "Url": "u", "SourceType": "LocalStream"}]})");
    std::vector<TaskChannels> tasks;
    const Reader io(text.root());
    taskChannelsInfo(io, tasks);
    ASSERT_EQ(tasks.size(), 1u);
    EXPECT_EQ(tasks[0].task, 1u);
    EXPECT_THAT(tasks[0].channels, ElementsAre(2, -3));
    EXPECT_EQ(tasks[0].virtualChannel, 4);
    EXPECT_EQ(tasks[0].path, "p");
    // Codes are shifted up by one so that 0 can mean "no code given": 0 becomes 1, the empty entry
    // becomes 0, and 7 becomes 8.
    EXPECT_THAT(ParseTaskErrorCodes(text.root()), ElementsAre(1, 0, 8));

    std::vector<AnalyseTaskState> states;
    ParseAnalyseTaskStates(text.root(), states);
    ASSERT_EQ(states.size(), 1u);
    EXPECT_EQ(states[0].state, 6);
    // The Code of a task state is not shifted, so 7 stays 7 here.
    EXPECT_EQ(states[0].code, 7);
    EXPECT_EQ(states[0].url, "u");
    EXPECT_EQ(states[0].source, 7);

    IsdScheme scheme;
    // The parsed document is a temporary that is gone after this statement, so the scheme has to
    // hold its own text for the checks below.
    ParseIsdScheme(
        json::Document::read(R"({"Info": {"Message": "m", "Data": {"ISDGlobal": {"a": 1}, "ISDModule": [],
        "ISDRules": [{"ISDRuleType": "t", "ISDRuleConfig": {"b": 2}}], "SchemaVersion": "v"}}})")
            .root(),
        scheme);
    EXPECT_EQ(scheme.message, "m");
    // The free-form parts are kept as JSON text in the writer's layout, not as parsed records,
    // which is why they are compared with normal.
    EXPECT_EQ(scheme.global, normal(R"({"a": 1})"));
    EXPECT_EQ(scheme.module, normal("[]"));
    ASSERT_EQ(scheme.rules.size(), 1u);
    EXPECT_EQ(scheme.rules[0].type, "t");
    EXPECT_EQ(scheme.rules[0].config, normal(R"({"b": 2})"));
    EXPECT_EQ(scheme.schemaVersion, "v");
}

} // namespace
