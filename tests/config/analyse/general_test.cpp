/*
 * Tests general settings, several replies that are only read, the sources of video analysis and
 * the scenes of a tracking camera. Settings are parsed, packed and compared, while for the replies
 * a lambda fills a record with rubbish first and then parses into it. Records that point to the
 * caller's arrays or carry their own sizes are prepared by hand before the parse.
 */
#include "support.h"

#include <devcodec/config/analyse_source.h>
#include <devcodec/config/general.h>
#include <devcodec/config/tracking.h>

using namespace devcodec::test;

namespace {

TEST(General, ComesBackWithoutTheMachinesID) {
    // The text starts after the opening brace and brings its closing one, so it serves both as the
    // rest of what is sent and, with a brace in front, as what is expected.
    const std::string rest = R"("LocalNo": 1, "MachineName": "n", "MachineName1": "m", "MachineAddress": "a",
        "MachineGroup": "g", "LockLoginEnable": 1, "LockLoginTimes": 2, "LoginFailLockTime": 3,
        "ActivationTime": "2026-05-06 07:08:09", "CheckDuration": 4, "LocalPolicy": {"LockLoginEnable": true,
        "CheckDuration": 5, "LockLoginTimes": 6, "LoginFailLockTime": 7}})";
    const auto general = parse<GeneralConfigInfo>("General", R"({"MachineID": "i", )" + rest, 'x');
    EXPECT_STREQ(general->szMachineID, "i");
    // The ID is read into the record but not written back, so the expected text is the sent one
    // without it.
    EXPECT_EQ(normal(pack("General", general.get())), normal("{" + rest));
}

TEST(DeviceReplies, FillTheirRecords) {
    const auto ask = [](const char* name, const std::string& rest, auto& record) {
        // The record is filled with x first, so a member that the parse doesn't set can't pass for
        // a zero.
        std::memset(&record, 'x', sizeof record);
        const std::string text = "{" + rest + "}";
        return CLIENT_ParseData(name, text.c_str(), &record, sizeof record, nullptr);
    };
    RemoteDeviceStatusInfo states;
    const char* const status = "netApp.getRemoteDeviceStatus";
    ASSERT_EQ(
        ask(status,
            R"("params": {"status": [{"Device": "a", "Online": false}, {"Device": "b", "Online": true}]})",
            states),
        1)
        << "a reply without a result is one";
    EXPECT_EQ(states.nItemNum, 2U);
    EXPECT_EQ(states.stuRecords[1].bOnline, 1);
    // This reply has a result, and its device has no Online; it is turned down although the status
    // list is there.
    EXPECT_EQ(ask(status, R"("result": true, "params": {"status": [{"Device": "a"}]})", states), 0);

    ServiceListInfo services;
    ASSERT_EQ(ask("system.listService", R"("result": true, "params": {"service": ["a", "b"]})", services), 1);
    EXPECT_STREQ(services.szServices[1], "b");
    EventHandlerCapsInfo caps;
    ASSERT_EQ(ask("capsManager.get&EventManagerEventHandler",
                  R"("result": true, "params": {"caps": {"MailEnable": true}})", caps),
              1);
    EXPECT_EQ(caps.bMailEnable, 1U);
    // The device didn't send this one, so the 0 has to come from the parse, over the x bytes.
    EXPECT_EQ(caps.bBeepEnable, 0U);

    // The count is either the result itself or, when that is only true, the channels in params. If
    // the result is a number it wins: 8 is taken, not the 2 beside it.
    const std::pair<const char*, int> counts[] = {{R"("result": 8)", 8},
                                                  {R"("result": true, "params": {"channels": 4})", 4},
                                                  {R"("result": 8, "params": {"channels": 2})", 2}};
    for (const char* name : {"intelli.getVideoAnalyseDeviceChannels", "devVideoAnalyse.factory.getCollect"})
        for (const auto& [text, count] : counts) {
            AnalyseChannelsInfo channels;
            ASSERT_EQ(ask(name, text, channels), 1);
            EXPECT_EQ(channels.nChannels, count) << text;
        }
}

TEST(AnalyseSources, ComeBackAsTheyWereSent) {
    RemoteDeviceConfigVideoInput inputs[1] = {};
    VideoAnalyseSourceInfo source = {};
    // The inputs go into an array of the caller, so the pointer and its capacity have to be set
    // before the parse, and the parse must keep them.
    source.stuDeviceInfo.pstuVideoInputs = inputs;
    source.stuDeviceInfo.nMaxVideoInputs = 1;
    const std::string file = R"({"Enable": true, "Channel": 1, "Stream": "Extra2", "Device": "d",
        "SourceType": "FileStream", "FileStreamInfo": {"FilePath": "/f", "FileStreamType": "Picture"}})";
    ASSERT_EQ(CLIENT_ParseData("VideoAnalyseSource", reply(file).c_str(), &source, sizeof source, nullptr),
              1);
    EXPECT_EQ(source.stuDeviceInfo.pstuVideoInputs, inputs);
    EXPECT_EQ(normal(pack("VideoAnalyseSource", &source)), normal(file));
    // The same record is used again with another SourceType. It held a file stream a moment ago,
    // and that must not be written for a real stream.
    ASSERT_EQ(CLIENT_ParseData("VideoAnalyseSource",
                               reply(R"({"SourceType": "RealStream", "DeviceInfo": {"Address": "a",
        "VideoInputs": [{"Name": "v"}]}})")
                                   .c_str(),
                               &source, sizeof source, nullptr),
              1);
    EXPECT_STREQ(inputs[0].szName, "v");
    EXPECT_THAT(pack("VideoAnalyseSource", &source), testing::Not(testing::HasSubstr("FileStreamInfo")));

    const std::string snap = R"({"Enable": true, "Device": "d", "Channel": 1, "LinkVideoChannel": 2})";
    // A snap source may be one object, a list or null, and each has to keep its shape.
    expectRoundTrips<SnapSourceInfo>("SnapSource", {snap, "[" + snap + ", " + snap + "]", "null"});
    expectRoundTrips<VideoAnalyseWholeInfo>("VideoAnalyseWhole", {R"({"VideoChannelType": "Anolog"})"});
}

TEST(TrackScenes, ComeBackAsTheyWereSent) {
    auto scenes = record<IntelliTrackSceneInfo>();
    // The record and those nested in it carry their own sizes, down to the position limit of each
    // scene. They are set here before the parse, which works on this very record.
    scenes->dwSize = sizeof *scenes;
    scenes->stuSingleScene.dwSize = sizeof scenes->stuSingleScene;
    scenes->stuMultiScene.dwSize = sizeof scenes->stuMultiScene;
    for (auto& point : scenes->stuMultiScene.stuTourPath) point.dwSize = sizeof point;
    scenes->stuFullScene.dwSize = sizeof scenes->stuFullScene;
    for (auto& item : scenes->stuScene) {
        item.dwSize = sizeof item;
        item.stuPositionLimit.dwSize = sizeof item.stuPositionLimit;
    }
    // No two whole numbers in this table are alike, so two members that change places make the
    // comparison fail.
    const std::string table =
        R"({"Enable": true, "Type": 1, "MaxZoom": 2.5, "CameraHeight": 3.5, "IdleDelay": 4,
        "TrackMode": "Classroom", "Category": "c", "SingleScene": {"AlarmDelay": 5, "PresetID": 6},
        "MultiScene": {"AlarmDelay": 7, "PriorMode": "Switch", "TourPath": [{"PresetID": 8, "Duration": 9}]},
        "FullScene": {"AlarmDelay": 10, "PresetID": 11, "Duration": 12}, "Scene": [{"Direction": "Other",
        "PresetID": 13, "Name": "n", "Duration": 14, "MaxZoom": 1.5, "PositionLimit": {"Enable": true, "Type": 15,
        "Top": 16, "Bottom": 17, "Left": 18, "Right": 19}, "Regression": 20}]})";
    ASSERT_EQ(
        CLIENT_ParseData("IntelliTrackScene", reply(table).c_str(), scenes.get(), sizeof *scenes, nullptr),
        1);
    EXPECT_EQ(normal(pack("IntelliTrackScene", scenes.get())), normal(table));
}

} // namespace
