/*
 * Checks the analyseTaskManager requests as JSON in both directions: what a filled request
 * serializes to, and what its fields hold after an answer or a notification. A test usually fills
 * one request object, compares its params, then feeds text to that same object and reads the
 * parsed records. Objects are reused between steps, so later expectations depend on fields set
 * earlier and on new answers replacing old contents. Names on the wire become numbers in the
 * records, while unusable input shows as an empty serialized text or a nonzero return.
 */
#include "protocol/request/analyse_task_manager.h"
#include "protocol/request/task_rule/crossing.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(AnalyseTaskManager, TellsItsCapabilities) {
    CReqAnalyseTaskManagerCaps caps;
    // Unknown names keep their place in the lists as 0 instead of being dropped: "?" gives the
    // third source 0, and "MPEG4" gives 0 after the 8 of "H.265". Dropping them would shift later
    // entries.
    answer(caps, R"({"caps": {"SourceTypes": ["RemotePictureFile", "SecondEvaluationPictureFile", "?"],
        "RemoteStream": {"Protocols": ["RTSP", "BSCP"]}, "RemotePictureFile": {"Protocols": ["RabbitMQ", "ActiveMq"]},
        "Rules": [{"Class": "Normal", "Types": ["SingleColorLightAlwaysOnDetection", "ObjectPlacement"],
            "RuleMaxNum": [1, 2], "SupportISD": [true, false], "TotalRuleMaxNum": 3, "AlgorithmLibVersion": "v",
            "RuleTypesExtend": [null, {"SubType": ["a"], "AnalysisType": [4]}]}],
        "CompressionTypes": ["H.265", "MPEG4"]}})");
    EXPECT_THAT(caps.sources, ElementsAre(4, 8, 0));
    EXPECT_THAT(caps.streamProtocols, ElementsAre(3, 7));
    EXPECT_THAT(caps.pictureProtocols, ElementsAre(2, 9));
    ASSERT_EQ(caps.scenes.size(), 1u);
    const TaskSceneCaps& scene = caps.scenes[0];
    EXPECT_EQ(scene.scene, 1);
    // Types, RuleMaxNum and SupportISD are parallel lists, so index 0 of each belongs to 0x41c and
    // index 1 to 0x369.
    EXPECT_THAT(scene.rules, ElementsAre(0x41c, 0x369));
    EXPECT_THAT(scene.mostRules, ElementsAre(1, 2));
    EXPECT_THAT(scene.supportsISD, ElementsAre(true, false));
    EXPECT_EQ(scene.mostRulesTotal, 3);
    EXPECT_EQ(scene.algorithmLibVersion, "v");
    // The null in RuleTypesExtend still fills slot 0. Without it the extension of the second rule
    // type would move to index 0 and be taken for the first one's.
    ASSERT_EQ(scene.extensions.size(), 2u);
    EXPECT_THAT(scene.extensions[1].subTypes, ElementsAre("a"));
    EXPECT_THAT(scene.extensions[1].analysisTypes, ElementsAre(4));
    EXPECT_THAT(caps.compressions, ElementsAre(8, 0));
    // An answer without caps must empty the lists filled above, or a reused object would report
    // the capabilities of an earlier answer.
    answer(caps, "{}");
    EXPECT_TRUE(caps.sources.empty() && caps.scenes.empty() && caps.compressions.empty());
}

TEST(AnalyseTaskManager, AddsAndRemovesTasks) {
    CAddMultiAnalyseTask add;
    // With no task to add there is nothing to send, which shows as an empty text rather than a
    // request with an empty Task list.
    EXPECT_EQ(add.Serialize(), "");
    add.tasks.resize(2);
    add.tasks[0].name = "n";
    add.tasks[0].userData = "u";
    add.tasks[0].stream.ip = "10.0.0.7";
    add.tasks[0].saveIntelliFrame = true;
    add.tasks[0].width = 1920;
    add.tasks[1].start = false;
    // Members that come out the same for both tasks, since neither sets rules, a global part, a
    // module part or repetition. Unset parts are sent as null, not left out.
    const std::string common = R"("SourceType": "RemoteStream", "Global": null, "Rules": null, "IsRepeat": 0,
        "Module": {"SizeFilter": {"CalibrateBoxs": null, "AreaCalibrateBoxs": null, "RatioCalibrateBoxs": null}},)";
    const std::string stream =
        R"("Port": 0, "Protocol": "", "Path": "", "UserName": "", "Password": "", "Channel": 0,
        "Subtype": 0, "ChannelId": "")";
    expectParams(add, "analyseTaskManager.addMulti",
                 R"({"Task": [{)" + common + R"("TaskName": "n", "TaskUserData": "u", "IsStart": true,
            "SaveIntelliFrame": true, "StreamInfo": {"Width": 1920, "Height": 0, "FrameRate": 0},
            "RemoteStream": {"IP": "10.0.0.7", )" +
                     stream + "}}, {" + common + R"("TaskName": "", "TaskUserData": "",
            "IsStart": false, "SaveIntelliFrame": false, "StreamInfo": {"Width": 0, "Height": 0, "FrameRate": 0},
            "RemoteStream": {"IP": "", )" +
                     stream + "}}]}");
    // One task with unreadable rule text spoils the whole request, although the first task is
    // still fine. Nothing is sent in part.
    add.tasks[1].rulesText = "no JSON";
    EXPECT_EQ(add.Serialize(), "");
    answer(
        add,
        R"({"TaskResult": [{"Path": "p", "Result": true, "TaskID": 3, "VirtualChannel": 0}, {"TaskID": 4}]})");
    ASSERT_EQ(add.results.size(), 2u);
    EXPECT_EQ(add.results[0].path, "p");
    EXPECT_TRUE(add.results[0].done);
    EXPECT_EQ(add.results[0].task, 3u);
    // A virtual channel of 0 is a real value, so a missing one has to be nullopt. The second
    // result leaves it out, and its missing Result reads as not done.
    EXPECT_EQ(add.results[0].virtualChannel, 0u);
    EXPECT_FALSE(add.results[1].done);
    EXPECT_EQ(add.results[1].virtualChannel, std::nullopt);

    CRemoveMultiAnalyseTask remove;
    EXPECT_EQ(remove.Serialize(), "") << "no task is not every task";
    remove.tasks = {3, 4};
    expectParams(remove, "analyseTaskManager.removeMulti", R"({"TaskID": [3, 4]})");
    answer(remove, R"({"TaskResult": [{"Result": true, "TaskID": 3}]})");
    ASSERT_EQ(remove.results.size(), 1u);
    EXPECT_TRUE(remove.results[0].done);
    EXPECT_EQ(remove.results[0].task, 3u);
}

TEST(AnalyseTaskManager, GivesTasksRulesAndPictures) {
    const auto climb = std::make_shared<rules::ClimbDetection>();
    // Rules in this request carry only Class, Type and Config, so the name set here must not
    // appear in the expected JSON below.
    climb->name = "not sent";
    climb->detectLine = {{1, 2}, {3, 4}};

    CReqUpdateAnalyseTaskRules update;
    update.task = 3;
    // With neither rules nor rulesText set, the Rules member is left out entirely instead of being
    // sent as null.
    expectParams(update, "analyseTaskManager.updateRules", R"({"TaskID": 3})");
    update.rules = {climb};
    expectParams(update, R"({"TaskID": 3, "Rules": [{"Class": "", "Type": "ClimbDetection",
                                                     "Config": {"DetectLine": [[1, 2], [3, 4]]}}]})");
    // The text takes precedence over the records: climb is still in update.rules, yet only the
    // rule from the text is sent.
    update.rulesText = R"([{"Type": "Mine"}])";
    expectParams(update, R"({"TaskID": 3, "Rules": [{"Type": "Mine"}]})");
    // The text nests 99 arrays, and the params and request objects around it make that 101 levels.
    // Depth therefore has to be judged on the finished request, not on the text alone.
    update.rulesText = std::string(99, '[') + std::string(99, ']'); // too deep only within the request
    EXPECT_EQ(update.Serialize(), "");
    update.rulesText = "{";
    EXPECT_EQ(update.Serialize(), "");
    EXPECT_NE(update.Deserialize("{}"), 0u);

    CReqPushAnalysePictureFile push;
    push.task = 3;
    expectParams(push, "analyseTaskManager.analysePushPictureFile", R"({"TaskID": 3, "Files": null})");
    // The fifth value is the view type. The -1 of the first file leaves ViewType out, while the 0
    // of the second is sent, so 0 cannot stand for "unset".
    push.files = {{"f", "u", 1, 2, -1, "s", 3, 4, "m", "c"}, {"", "", 0, 0, 0, "", 0, 0, "", ""}};
    expectParams(push, R"({"TaskID": 3, "Files": [
        {"FileID": "f", "Url": "u", "Offset": 1, "Length": 2, "XRayCustomInfo": {"SerialNumber": "s"},
         "IndexInData": 3, "PictureType": 4, "ModelPath": "m", "CitizenIDNo": "c"},
        {"FileID": "", "Url": "", "Offset": 0, "Length": 0, "XRayCustomInfo": {"ViewType": 0, "SerialNumber": ""},
         "IndexInData": 0, "PictureType": 0, "ModelPath": "", "CitizenIDNo": ""}]})");

    CReqPushAnalysePictureFileByRule ruled;
    ruled.task = 3;
    // The reference stays valid because no further file is added to ruled.files afterwards;
    // growing the vector could move the element.
    RuledPicture& picture = ruled.files.emplace_back();
    picture.stream = {{1, "10.0.0.7", 80, "u", "p"}, "/", 2, 3};
    picture.fileID = "f";
    picture.userData = "d";
    picture.urls = {"http://10.0.0.8/1"};
    // Unlike the view type above, -1 is sent as it is here.
    picture.pictureChannel = -1;
    picture.localStore = true;
    expectParams(ruled, "analyseTaskManager.analysePushPictureFileByRule",
                 R"({"TaskID": 3, "Files": [{"FileID": "f", "UserDefineData": "d", "Offset": 0, "Length": 0,
        "DetectType": 0, "ModelUrl": "", "PicUrl": ["http://10.0.0.8/1"], "Rules": null, "PicOffset": 0,
        "PicLength": 0, "PicChannel": -1, "IsLocalStore": true, "RemoteStream": {"Protocol": "Private",
            "IP": "10.0.0.7", "Port": 80, "UserName": "u", "Password": "p", "Path": "/", "Channel": 2,
            "Subtype": 3}}]})");
}

TEST(AnalyseTaskManager, NotifiesTheStatesOfTasks) {
    CReqAttachAnalyseTaskState attach;
    // Without task IDs the params are null as a whole, not an object with an empty TaskID list.
    expectParams(attach, "analyseTaskManager.attachTaskState", "null");
    attach.tasks = {3};
    expectParams(attach, R"({"TaskID": [3]})");
    // The request that attached also parses the notifications, so its text goes through
    // Deserialize with method and params in place.
    EXPECT_EQ(attach.Deserialize(R"({"method": "client.notifyTaskState", "params": {"SID": 1, "States": [
        {"TaskID": 3, "State": "Removed", "Code": 9, "TaskUserData": "u", "VideoAnalysisProcess": 50,
         "Class": "Normal", "SourceType": "RemoteStream", "ChipId": 2, "Files": [{"FileName": "a"}, {}]},
        {"State": "removed", "Code": "3"}]}})"),
              0u);
    ASSERT_EQ(attach.states.size(), 2u);
    const AnalyseTaskState& state = attach.states[0];
    EXPECT_EQ(state.task, 3u);
    EXPECT_EQ(state.state, 6);
    EXPECT_EQ(state.code, 9);
    EXPECT_EQ(state.userData, "u");
    EXPECT_EQ(state.progress, 50);
    EXPECT_EQ(state.scene, 1);
    EXPECT_EQ(state.source, 1);
    EXPECT_EQ(state.chip, 2);
    ASSERT_EQ(state.files.size(), 2u);
    EXPECT_STREQ(state.files[0].szFileName, "a");
    EXPECT_NE(state.files[0].pstuExtern, nullptr);
    // State names are matched by case: "Removed" gives 6 but "removed" gives 0. The Code sent as
    // the text "3" is not converted to 3 either, and reads as 1.
    EXPECT_EQ(attach.states[1].state, 0);
    EXPECT_EQ(attach.states[1].code, 1);
}

TEST(AnalyseTaskManager, ListsItsTasks) {
    CReqQueryAnalyseTask query;
    // An empty list is sent as such here, whereas the attach request leaves out its params when it
    // has no tasks.
    expectParams(query, "analyseTaskManager.query", R"({"TaskIDs": []})");
    query.ids = {3};
    expectParams(query, R"({"TaskIDs": [3]})");
    // Shared by both answers below, because a queried task and a source of a polling task describe
    // stream and rules with the same members.
    const std::string task = R"("SourceType": "RemoteStream", "TaskUserData": "t",
        "RemoteStream": {"IP": "10.0.0.7", "Port": 554}, "Rules": [{"Type": "IntelliDial", "Name": "r"}])";
    answer(query, R"({"Tasks": [{"TaskID": 3, "IsStart": true, "TaskName": "n", )" + task + "}]}");
    ASSERT_EQ(query.tasks.size(), 1u);
    const AnalyseTaskInfo& info = query.tasks[0];
    EXPECT_EQ(info.task, 3u);
    EXPECT_TRUE(info.started);
    EXPECT_EQ(info.name + info.taskUserData + info.source, "ntRemoteStream");
    EXPECT_STREQ(info.stream.szIP, "10.0.0.7");
    EXPECT_EQ(info.stream.nPort, 554u);
    ASSERT_EQ(info.rules.size(), 1u);
    EXPECT_EQ(info.rules[0].nEventCode, 0x371u);
    // Tasks from the previous answer must not survive one that lists none.
    answer(query, "{}");
    EXPECT_TRUE(query.tasks.empty());

    CReqQueryPollingTaskDetail detail;
    detail.task = 4;
    expectParams(detail, "analyseTaskManager.queryPollingTaskDetail", R"({"TaskID": 4})");
    // Tasks is a single object in this answer, not an array as in the query above, and its sources
    // sit in InfoList.
    answer(detail, R"({"Tasks": {"TaskID": 4, "InfoList": [{"UserData": "u", )" + task + "}]}}");
    ASSERT_EQ(detail.sources.size(), 1u);
    EXPECT_EQ(detail.sources[0].userData, "u");
    EXPECT_EQ(detail.sources[0].rules.size(), 1u);
}

TEST(AnalyseTaskManager, ListsTasksWhoseSourcesTakeTurns) {
    CReqQueryPollingTaskList query;
    answer(query,
           R"({"Tasks": [{"TaskID": 1, "Interval": 2, "LoopCount": 3, "ConcurrentNum": 4, "IsStart": true,
        "TaskName": "n", "LoopProgress": 5, "ChannelProgress": 6, "ChannelNum": 7, "ChannelList": [8, 9],
        "RuleList": [{"RuleType": "CrossLineDetection", "SubRuleType": "s", "OpenCode": "o"}],
        "TimeSection": [[], ["1 08:00:00-12:30:00", "0 13:00:00-14:00:00"]]}, {}]})");
    ASSERT_EQ(query.tasks.size(), 2u);
    const PollingTaskState& task = query.tasks[0];
    EXPECT_EQ(task.task, 1u);
    EXPECT_EQ(task.interval, 2u);
    EXPECT_EQ(task.loopCount, 3);
    EXPECT_EQ(task.concurrent, 4);
    EXPECT_TRUE(task.started);
    EXPECT_EQ(task.name, "n");
    EXPECT_EQ(task.loopProgress, 5);
    EXPECT_EQ(task.channelProgress, 6);
    EXPECT_EQ(task.channelNum, 7);
    EXPECT_THAT(task.channels, ElementsAre(8, 9));
    ASSERT_EQ(task.rules.size(), 1u);
    EXPECT_EQ(task.rules[0].type + task.rules[0].subType + task.rules[0].openCode, "CrossLineDetectionso");
    // The numeric code is derived from the RuleType name; the answer itself holds no number for
    // it.
    EXPECT_EQ(task.rules[0].code, 2u);
    // The outer index of TimeSection is the index in the schedule: list 0 is empty and list 1
    // holds two periods. The leading digit does not drop a period, as the one starting with "0" is
    // counted too.
    ASSERT_EQ(task.schedule[1].size(), 2u);
    EXPECT_EQ(task.schedule[1][0].beginHour, 8);
    EXPECT_EQ(task.schedule[1][0].endMinute, 30);
    EXPECT_TRUE(task.schedule[0].empty());
    // The second task is an empty object, so a missing loop count reads as -1 and stays distinct
    // from 0.
    EXPECT_EQ(query.tasks[1].loopCount, -1);

    std::string many = "{}"; // few bytes each, for hundreds in memory
    for (int i = 0; i < 2000; ++i) many += ", {}";
    // The answer lists 2001 tasks, one from the initial text and 2000 from the loop, but the
    // parsed list stops at 1024. The cap bounds the memory that a short text can claim.
    answer(query, R"({"Tasks": [)" + many + "]}");
    EXPECT_EQ(query.tasks.size(), 1024u);
}

} // namespace
