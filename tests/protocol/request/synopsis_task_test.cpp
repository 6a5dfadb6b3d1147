/*
 * Video synopsis settings and task requests are checked here against the JSON they exchange with a
 * device. Settings structs go through one function per struct, such as synopsisGlobal, which
 * serves both reading from text and writing with a Writer. Requests are filled, serialised and
 * compared by their params, then fed a reply whose values land in their own fields. The history
 * search needs two requests in order, since the token from the first reply goes into the second.
 */
#include "protocol/request/synopsis_task.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

// Checked while compiling, so a struct that loses its version description stops the build before a
// test can run.
static_assert(versions::isDescribed<SynopsisGlobalInfo>());
static_assert(versions::isDescribed<SynopsisModuleInfo>());
static_assert(versions::isDescribed<SynopsisConditionFilter>());
static_assert(versions::isDescribed<VideoSynopsisRule>());
static_assert(versions::isDescribed<SynopsisFileSource>());

// Shared by the settings test and the task reply below. It mixes a type given by name with one
// given as the number 7, and its second area has nothing but a type, so missing lists are covered
// too.
const std::string scene =
    R"({"Scene": {"Type": "Crossroad at night", "Jitter": -2, "Dejitter": 1, "CalibrateArea": [
    {"Type": "Horizontal", "Area": [[1, 2], [3, 4], [5, 6]], "Staff": [
        {"Type": "Cross", "Length": 1.5, "Start": [1, 2], "End": [3, 4]},
        {"Type": 7, "Length": 2.0, "Start": [0, 0], "End": [8, 8]}]},
    {"Type": "Any"}]}})";

TEST(SynopsisSettings, AreSentAsTheyWereTold) {
    const SynopsisGlobalInfo global = expectKept<SynopsisGlobalInfo>(synopsisGlobal, scene);
    // The text has 18 characters and 15 of them are kept, so an overlong scene type is cut short
    // instead of being refused.
    EXPECT_STREQ(global.szSceneType, "Crossroad at ni");
    EXPECT_EQ(global.dwCalibrateAreaNum, 2u);
    // The second staff gives its type as a number, which is taken over unchanged.
    EXPECT_EQ(global.stuCalibrateAreas[0].stuStaffs[1].emType, 7u);

    // The null is an empty region standing before a filled one. It has to keep its place so that
    // the filled region stays at index 1.
    expectKept<SynopsisModuleInfo>(synopsisModule, R"({"Sensitivity": 5, "DetectRegion": [[1, 2], [3, 4]],
        "ExcludeRegion": [null, [[5, 6], [7, 8]]]})");
}

TEST(SynopsisSettings, NothingIsSentOfWhatIsEmpty) {
    // Runs a settings function against a fresh document, so the whole text can be compared and a
    // member that should be left out shows up as a difference.
    const auto sent = [](const auto& members, const auto& record) {
        json::Document document;
        Writer io(document.build());
        members(io, record);
        return json::write(document.root());
    };
    // Numbers are written even when zero, while an area count of zero gives null for
    // CalibrateArea.
    SynopsisGlobalInfo global = {};
    std::strcpy(global.szSceneType, "Street");
    EXPECT_EQ(sent(synopsisGlobal, global),
              normal(R"({"Scene": {"Type": "Street", "Jitter": 0, "Dejitter": 0, "CalibrateArea": null}})"));
    SynopsisModuleInfo module = {};
    // Two regions are counted but neither has points. The list is then left out altogether, not
    // sent as two nulls.
    module.nExcludeRegionNum = 2;
    EXPECT_EQ(sent(synopsisModule, module), normal(R"({"Sensitivity": 0})"));

    SynopsisFileSource source = {};
    // Number 7 gives no ProtocolType in the text. With bLocal at zero the source counts as remote,
    // and its address, port and login are written even though they are empty.
    source.stuRemote.byProtocol = 7;
    EXPECT_EQ(sent(synopsisFileSource, source), normal(R"({"Type": "Remote", "RemoteFile": {"Device": {
        "Address": "", "Port": 0, "UserName": "", "Password": ""}}})"));
}

TEST(SynopsisSettings, FilesKeepWhatReachesThem) {
    expectKept<SynopsisFileSource>(synopsisFileSource, R"({"Type": "Local", "LocalFilePath": "/a.dav"})");
    // The path and the protocol stand both at the top and inside RemoteFile, and the protocol is
    // spelt differently in the two places: ViReo3 outside, Vireo3 inside.
    expectKept<SynopsisFileSource>(synopsisFileSource, R"({"Type": "Remote", "FilePath": "/b.dav",
        "Device": {"ProtocolType": "ViReo3"}, "RemoteFile": {"FilePath": "/b.dav", "Device": {"Address": "10.0.0.1",
            "Port": 37, "UserName": "u", "Password": "p", "ProtocolType": "Vireo3"}}})");
    // This protocol names its recording by cluster and drive, not by path. Both numbers stand at
    // the top and again in Vireo2File, next to the time span, channel and stream.
    expectKept<SynopsisFileSource>(synopsisFileSource, R"({"Type": "Remote", "StartCluster": 4, "DriveNo": 5,
        "Device": {"ProtocolType": "ViReo2"}, "RemoteFile": {
            "Device": {"Address": "10.0.0.1", "Port": 37, "UserName": "u", "Password": "p", "ProtocolType": "Vireo2"},
            "Vireo2File": {"StartCluster": 4, "DriveNo": 5, "StartTime": "2026-01-02 03:04:05",
                "EndTime": "2026-01-02 04:04:05", "Channel": 6, "StreamType": "Extra2"}}})");
}

TEST(SynopsisTask, IsAddedWithItsSettings) {
    auto add = std::make_unique<CReqSynopsisAdd>();
    add->files.resize(1);
    // bLocal decides which half of the source is written, so stuLocal counts here and the remote
    // half stays out of the text.
    add->files[0].bLocal = 1;
    std::strcpy(add->files[0].stuLocal.szFilePath, "/a.dav");
    add->settings.rule.byDensity = 3;
    const json::Document sent = json::Document::read(add->Serialize());
    const json::Value params = sent["params"];
    EXPECT_EQ(json::write(params["fileList"]), normal(R"([{"Type": "Local", "LocalFilePath": "/a.dav"}])"));
    // The global and module settings were left at their defaults, yet their blocks must still be
    // sent.
    EXPECT_TRUE(params["videoSynopsisGlobal"]["Scene"].present());
    EXPECT_TRUE(params["videoSynopsisAnalyseModule"]["Sensitivity"].present());
    EXPECT_EQ(params["videoSynopsisAnalyseRule"]["Density"].i32(), 3);

    answer(*add, R"({"taskID": [7, 8]})");
    EXPECT_THAT(add->taskIDs, ElementsAre(7, 8));
    // Params without a result give an error code for this request, unlike the notices further
    // down, which accept params alone.
    EXPECT_NE(add->Deserialize(R"({"params": {"taskID": [9]}})"), 0u);
    // A good reply without IDs must empty the list, so that 7 and 8 from the earlier reply do not
    // linger.
    answer(*add, "{}");
    EXPECT_THAT(add->taskIDs, IsEmpty());
}

TEST(SynopsisTask, OnlyNamedTasksAreChanged) {
    CReqSynopsisRemove remove;
    remove.kind = 3;
    // With no task named, the request yields an empty text, whatever the kind.
    EXPECT_EQ(remove.Serialize(), "");
    remove.taskIDs = {7, 8};
    expectParams(remove, "videoSynopsisServer.remove", R"({"taskID": [7, 8]})");
    // Kind 3 added no type to the params, whereas kind 2 is written as "Syno".
    remove.kind = 2;
    expectParams(remove, R"({"taskID": [7, 8], "type": "Syno"})");
    EXPECT_EQ(CReqSynopsisPause().Serialize(), "");
}

TEST(SynopsisTask, TasksAreFound) {
    CReqSynopsisFindTask find;
    find.count = 5;
    find.taskID = 9;
    expectParams(find, "videoSynopsisServer.doFindTaskInfo",
                 R"({"beginNumber": 0, "count": 5, "condition": {"taskID": 9}})");
    // The device claims 25 found but lists three entries. The null is skipped and the empty object
    // still counts as a task, which leaves two.
    answer(
        find,
        R"({"totalCount": 40, "found": 25, "results": [null, {"RecNo": 3, "CreateTime": 86400, "Name": "Night",
        "CurrentState": "Pre", "CreateUserID": "admin", "Progress": 50, "CountOfObjet": 6, "FailedCode": "none",
        "LocalFilePath": "/out.dav", "VideoSourceFilePath": {"Type": "Local", "LocalFilePath": "/in.dav"},
        "SynopsisVideoFilePath": {"Type": "Local", "StartTime": "2026-01-02 03:04:05", "Size": 77},
        "VideoSynopsisAnalyseModule": {"Sensitivity": 4}, "VideoSynopsisGlobal": )" +
            scene + R"(,
        "VideoSynopsisAnalyseRule": {"Density": 2, "DetailRule": {"Own": 1}}}, {}]})");
    EXPECT_EQ(find.totalCount, 40u);
    ASSERT_EQ(find.tasks.size(), 2u);
    const SynopsisTaskInfo& task = find.tasks[0];
    // The sizes must be filled in by the parser, in nested structs as well as in the task itself.
    EXPECT_EQ(task.dwSize, sizeof task);
    EXPECT_EQ(task.stuSynopsisFile.stuLocal.dwSize, sizeof(SynopsisLocalFile));
    // CreateTime is in seconds since 1970, so 86400 is exactly one day and becomes 2 January 1970.
    EXPECT_THAT((std::vector{task.dwRecNo, task.dwProgress, task.dwObjectNum, task.stuCreateTime.year,
                             task.stuCreateTime.day, task.stuSynopsisFile.stuLocal.dwFileSize}),
                ElementsAre(3, 50, 6, 1970, 2, 77));
    EXPECT_THAT(
        (std::vector<std::string>{task.szName, task.szCurrentState, task.szCreateUserID, task.szFailedCode,
                                  task.szLocalFilePath, task.stuSourceFile.stuLocal.szFilePath}),
        ElementsAre("Night", "Pre", "admin", "none", "/out.dav", "/in.dav"));
    EXPECT_EQ(task.stuModule.bySensitivity, 4);
    EXPECT_EQ(task.stuGlobal.dwCalibrateAreaNum, 2u);
    EXPECT_EQ(task.stuRule.byDensity, 2);
    // The detail rule is kept as JSON text, wrapped in params and table. Both sides are normalised
    // because spacing does not matter.
    EXPECT_EQ(normal(task.stuRule.szDetailRule), normal(R"({"params": {"table": {"Own": 1}}})"));

    // Handing the task to a caller with the same layout must reproduce it byte for byte; memcmp
    // looks at padding as well as fields.
    SynopsisTaskInfo copy;
    versions::clear(copy);
    EXPECT_TRUE(versions::toCaller(task, std::as_writable_bytes(std::span(&copy, 1))));
    EXPECT_EQ(std::memcmp(&copy, &task, sizeof copy), 0);

    // Here found is smaller than the list, so it sets the limit: one task is kept, and the two
    // from the earlier reply are gone.
    answer(find, R"({"found": 1, "results": [{}, {}]})");
    EXPECT_EQ(find.tasks.size(), 1u);
}

TEST(SynopsisTask, ObjectsAreFound) {
    CReqSynopsisFindObject find;
    find.count = 2;
    find.taskIDs = {7};
    find.objectType = "Human";
    // Index 7 is the last of the eight colours, White, so a shift in their order would show.
    find.colorSimilar[7] = 9;
    // A start without an end puts no times into the condition; both appear once endTime is set
    // below. The seventh number, 6, follows the seconds as ".6" without padding.
    find.startTime = {2026, 1, 2, 3, 4, 5, 6, 0, 0};
    std::string condition =
        R"("ObjectID": 0, "ObjectType": "Human", "Direction": 0, "Speed": 0, "ColorSimilar": {
        "Red": 0, "Yellow": 0, "Green": 0, "Cyan": 0, "Blue": 0, "Purple": 0, "Black": 0, "White": 9})";
    const std::string head = R"({"beginNumber": 0, "count": 2, "taskID": [7], "condition": {)";
    expectParams(find, "videoSynopsisServer.doFindObjectInfo", head + condition + "}}");
    find.endTime = {2026, 1, 3, 0, 0, 0, 0, 0, 0};
    condition += R"(, "StartTime": "2026-01-02 03:04:05.6", "EndTime": "2026-01-03 00:00:00.0")";
    expectParams(find, head + condition + "}}");

    answer(find,
           R"({"totalCount": 9, "results": [{"taskID": 7, "object": {"ObjectID": 5, "ObjectType": "Human",
        "Direction": 3, "SnapShotFileSize": 8, "SnapShotFilePath": {"Type": "Local", "LocalFilePath": "/a.jpg"}}},
        {}, {}]})");
    // Three results arrive, but count was 2, so the third is dropped.
    ASSERT_EQ(find.objects.size(), 2u);
    const SynopsisObjectInfo& object = find.objects[0];
    EXPECT_EQ(object.dwTaskID, 7u);
    EXPECT_EQ(object.stuObject.nObjectID, 5);
    // The single ObjectID of the reply must reach both the plain and the extended object.
    EXPECT_EQ(object.stuObjectEx.nObjectID, 5);
    EXPECT_EQ(object.dwDirection, 3u);
    EXPECT_EQ(object.dwSnapshotSize, 8u);
    EXPECT_STREQ(object.stuSnapshotFile.stuLocal.szFilePath, "/a.jpg");
}

TEST(SynopsisTask, HistoryIsSearched) {
    CReqSynopsisStartFindHistory start;
    start.channels = {1, 2};
    start.startTime = {2026, 1, 2, 3, 4, 5};
    // Unlike the object search, this request sends an unset end time, as zeros.
    expectParams(
        start, "videoSynopsisServer.startFindHistory",
        R"({"channel": [1, 2], "startTime": "2026-01-02 03:04:05", "endTime": "0000-00-00 00:00:00"})");
    answer(start, R"({"token": 3, "totalCount": 1})");
    CReqSynopsisDoFindHistory find;
    find.token = start.token;
    const std::string found =
        R"({"info": [{"Channel": 1, "Disk": 21, "Locked": true, "EndWrite": "2026-01-02 03:04:05"}, {}]})";
    // Zero and -1 both mean no limit, so both files are taken.
    for (const int any : {0, -1}) {
        find.count = any;
        answer(find, found);
        EXPECT_EQ(find.files.size(), 2U) << any;
    }
    find.count = 1;
    answer(find, found);
    ASSERT_EQ(find.files.size(), 1u);
    // One Disk number, 21, is split over two fields: disk 2 and sub-index 5.
    EXPECT_EQ(find.files[0].disk, 2);
    EXPECT_EQ(find.files[0].diskSubIndex, 5);
    EXPECT_TRUE(find.files[0].locked);
    EXPECT_EQ(find.files[0].endWrite.second, 5u);
}

TEST(SynopsisTask, Notifies) {
    CReqSynopsisObjectNotice object;
    EXPECT_EQ(object.Serialize(), "");
    // This reply carries no notice. It is accepted, but notified must stay false until params
    // arrive.
    EXPECT_EQ(object.Deserialize(R"({"result": true})"), 0u);
    EXPECT_FALSE(object.notified);
    EXPECT_EQ(object.Deserialize(R"({"params": {"taskID": 5, "object": {"ObjectID": 6}}})"), 0u);
    EXPECT_TRUE(object.notified);
    EXPECT_EQ(object.notice.dwTaskID, 5u);
    EXPECT_EQ(object.notice.stuObject.nObjectID, 6);

    CReqSynopsisSourceStates states;
    // The null entry is skipped, so the single state kept is the one for task 3.
    EXPECT_EQ(states.Deserialize(
                  R"({"params": {"synopsisSource": [null, {"taskID": 3, "state": "Syno", "MinTime": 4,
        "VideoPath": "/v", "PicPath": "/p", "countOfObjet": 2, "progressOfCurrentState": 60}]}})"),
              0u);
    ASSERT_EQ(states.states.size(), 1u);
    EXPECT_EQ(states.states[0].dwTaskID, 3u);
    EXPECT_STREQ(states.states[0].szVideoPath, "/v");
    EXPECT_EQ(states.states[0].dwProgressOfCurrentState, 60u);

    std::string many = "{}"; // a short text must not take all memory
    // This makes 101 empty objects. The parser keeps the first 64 and still reports success.
    for (int i = 0; i < 100; ++i) many += ", {}";
    EXPECT_EQ(states.Deserialize(R"({"params": {"synopsisSource": [)" + many + "]}}"), 0u);
    EXPECT_EQ(states.states.size(), 64u);
}

} // namespace
