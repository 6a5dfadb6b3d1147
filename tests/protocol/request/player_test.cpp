#include "protocol/request/player.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

constexpr DateTime start = {2026, 5, 6, 7, 8, 9};

TEST(Player, IsAskedForAndThenCalled) {
    CReqSplitGetPlayer get;
    get.window = 3;
    get.type = PlayerType::file;
    expectParams(get, "split.getPlayer", R"({"channel": 0, "window": 3, "type": "filePlayer"})");
    answer(get, R"({"player": 7})");
    EXPECT_NE(get.Deserialize(R"({"result": true, "params": {}})"), 0u); // that would be player 0

    CReqSplitPlayerOperatePause pause;
    pause.object = get.player;
    expectSent(pause, R"({"id": 0, "method": "player.pause", "object": 7, "params": null, "session": 0})");

    CReqSplitPlayerOperateSeekTime seek;
    seek.time = start;
    expectParams(seek, "player.seekTime", R"({"time": "2026-05-06 07:08:09"})");
    CReqSplitPlayerOperateStepFrame step;
    step.forward = true;
    expectParams(step, "player.stepFrame", R"({"forward": true})");
    CReqSplitPlayerOperateSetSpeed speed;
    speed.speed = 0.5F;
    expectParams(speed, "player.setSpeed", R"({"speed": 0.5})");
    CReqSplitPlayerOperateSetVolume volume;
    volume.volume = -1;
    expectParams(volume, "player.setVolume", R"({"volume": -1})");
}

TEST(Player, OpensWhatIsLookedFor) {
    CReqSplitPlayerOperateOpen open;
    open.device = "cam1";
    open.search = {2, "cam1", start, {2026, 5, 6, 8, 0, 0}, 3, {2, 0xFFFFFFF0}};
    const std::string search = R"("SearchCondition": {"Channel": 2, "Device": "cam1",
        "StartTime": "2026-05-06 07:08:09", "EndTime": "2026-05-06 08:00:00", "VideoStream": "Extra2",
        "Events": ["CrossLineDetection", "All"]})";
    expectParams(open, "player.open",
                 R"({"condition": {"ConnectingMethod": "Pull", "Device": "cam1", )" + search + "}}");
    open.device.clear();
    expectParams(open, R"({"condition": {"ConnectingMethod": "Pull", "Device": null, )" + search + "}}");

    open.connectingMethod = "UDP-Push";
    open.pushStream = "TS";
    open.deviceInfo.emplace().szAddress = "camera-17.example.org";
    expectParams(open, R"({"condition": {"ConnectingMethod": "UDP-Push", "PushStream": "TS", "DeviceInfo": {
        "Enable": false, "Address": "camera-17.example.org", "Port": 0, "ProtocolType": "", "UserName": "",
        "Name": ""}, )" + search +
                           "}}");
}

TEST(Player, TellsItsState) {
    CReqSplitPlayerOperateGetState state;
    answer(state, R"({"state": "Paused"})");
    EXPECT_EQ(state.state, 5u);
    answer(state, R"({"state": "paused"})");
    EXPECT_EQ(state.state, 0u);
    CReqSplitPlayerOperateGetSpeed speed;
    answer(speed, R"({"speed": 2})");
    EXPECT_EQ(speed.speed, 2.0F);
    CReqSplitPlayerOperateGetVolume volume;
    answer(volume, R"({"volume": 80})");
    EXPECT_EQ(volume.volume, 80);
    CReqSplitPlayerOperateGetTime time;
    answer(time, R"({"time": "2026-05-06 07:08:09"})");
    EXPECT_EQ(time.time.second, 9u);
    answer(time, R"({"time": "2027"})");
    EXPECT_EQ(time.time.year, 2027u);
    EXPECT_EQ(time.time.second, 0u);
}

TEST(Player, ListsItsRecordings) {
    CReqSplitPlayerOperateGetPlayList list;
    list.start = list.end = start;
    list.limit = 2;
    expectParams(list, "player.getPlaylist",
                 R"({"start": "2026-05-06 07:08:09", "end": "2026-05-06 07:08:09", "limit": 2})");
    const std::string url = "rtsp://" + std::string(300, 'x');
    answer(list, R"({"playlist": [{"FilePath": "/a.dav", "Url": ")" + url + R"(", "UrlProtocol": "Onvif",
        "StartTime": "2026-05-06 07:08:09", "EndTime": "2026-05-06 08:00:00"}, {}, {"FilePath": "/c.dav"}]})");
    ASSERT_EQ(list.entries.size(), 2u);
    const PlayerPlaylistEntry& entry = list.entries[0];
    EXPECT_EQ(entry.dwSize, sizeof entry);
    EXPECT_STREQ(entry.szFilePath, "/a.dav");
    EXPECT_EQ(entry.szUrl, url.substr(0, 259));
    EXPECT_EQ(entry.szWholeUrl, url);
    EXPECT_EQ(entry.nUrlProtocol, 2);
    EXPECT_EQ(entry.stuStartTime.hour, 7u);
    EXPECT_EQ(entry.stuEndTime.hour, 8u);
    EXPECT_EQ(list.entries[1].nUrlProtocol, 148);
    answer(list, "null");
    EXPECT_TRUE(list.entries.empty());
    list.limit = 0; // the device decides how many there are
    answer(list, R"({"playlist": [{}, {}, {}]})");
    EXPECT_EQ(list.entries.size(), 3u);

    CReqSplitPlayerOperateGetPlayListTS times;
    answer(times, R"({"timeSection": [{"Event": "CrossLineDetection", "TimeSections": [
        "1 07:00:00-08:30:00", "1 09:00:00-10:00:00"]}, {"Event": "none"}]})");
    ASSERT_EQ(times.events.size(), 2u);
    EXPECT_EQ(times.events[0].event, 2u);
    ASSERT_EQ(times.events[0].sections.size(), 2u);
    json::Document section;
    PacketTimeSection(section.build(), times.events[0].sections[1]);
    EXPECT_EQ(section.root().text(), "1 09:00:00-10:00:00");
}

TEST(Player, NotifiesOfItsProgress) {
    CReqSplitPlayerProcessAttach attach;
    attach.id = 12;
    attach.object = 7;
    expectParams(attach, "player.attachProcess", R"({"proc": 12})");
    answer(attach, R"({"SID": 3})");
    EXPECT_EQ(attach.Deserialize(R"({"method": "client.notifyPlayerProcess", "params": {"info": {
        "process": 0.25, "time": "2026-05-06 07:08:09"}}})"),
              0u);
    EXPECT_EQ(attach.process, 0.25);
    EXPECT_EQ(attach.time.minute, 8u);
    expectSent(CReqSplitPlayerProcessDetach(attach),
               R"({"id": 0, "method": "player.detachProcess", "object": 7,
        "proc": 12, "SID": 3, "params": null, "session": 0})");

    CReqSplitPlayerStateAttach state;
    EXPECT_EQ(state.Deserialize(R"({"method": "player.notify", "params": {"status": "StateChanged"}})"), 0u);
    EXPECT_EQ(state.notice, 2u);
    EXPECT_EQ(state.Deserialize(R"({"method": "player.notify", "params": {}})"), 0u);
    EXPECT_EQ(state.notice, 0u);
}

} // namespace
