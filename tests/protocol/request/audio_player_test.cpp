#include "protocol/request/audio_player.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(AudioPlayer, OutputsAreChosen) {
    CReqSpeakSelectPlay select;
    EXPECT_EQ(select.Serialize(), "");
    select.path = "/audio/a.wav";
    expectParams(select, "speak.selectPlay", R"({"path": "/audio/a.wav"})");
    select.speaker = true;
    expectParams(select, R"({"path": "/audio/a.wav", "type": ["Speaker"]})");
    select.micOut = true;
    expectParams(select, R"({"path": "/audio/a.wav", "type": ["MicOut", "Speaker"]})");
}

TEST(AudioPlayer, DevicesTellWhetherTheyPlay) {
    CReqSpeakStartPlay play;
    play.path = "a.wav";
    expectParams(play, "speak.startPlay", R"({"path": "a.wav"})");
    answer(play, "{}");
    EXPECT_EQ(play.status, "OK");
    EXPECT_NE(play.Deserialize(R"({"result": false, "params": {"Status": "Busy"}})"), 0u);
    EXPECT_EQ(play.status, "Busy");
    EXPECT_NE(play.Deserialize(R"({"params": {}})"), 0u);
    EXPECT_EQ(play.status, "");
}

TEST(AudioPlayer, PhrasesAndBroadcastsAreSent) {
    CReqSpeakStartPlayEx play;
    expectParams(play, "speak.startPlayEx", R"({"info": null})");
    SpeakPlayItem& plate = play.items.emplace_back();
    plate = {sizeof plate, 3, "A 1234", 2, 1, "7", 5};
    play.items.push_back({sizeof plate, 7, "", 1, 0, "", 0});
    play.listRepeatTimes = 3;
    expectParams(play, R"({"info": [
        {"Type": "PlateNumber", "Detail": "A 1234", "Times": 2, "Nice": "Front", "PlayID": "7", "Duration": 5,
         "ListRepeatTimes": 3},
        {"Type": "Empty", "Detail": "", "Times": 1, "Nice": "", "Duration": 0}]})");

    play.broadcast = {"group", "message", "user", "name", "now", "file", 4};
    expectParams(play, R"({"clusterBroadcast": {"groupCode": "group", "msgId": "message", "userCode": "user",
        "userName": "name", "sendTime": "now", "fileUrl": "file", "type": 4}})");

    CReqSpeakUpdateFiles update;
    update.files = {{sizeof(SpeakFileItem), "a.wav", 0, 1}, {sizeof(SpeakFileItem), "b.wav", 2, 2}};
    expectParams(update, "speak.updateFiles",
                 R"({"info": [{"Path": "a.wav", "Action": "Update", "SaveFlag": true},
                                      {"Path": "b.wav", "Action": "Del", "SaveFlag": false}]})");
}

TEST(AudioPlayer, TalkChannelsOpen) {
    CReqStartChannel start;
    start.channels = {0, 3};
    expectParams(start, "speak.startChannel", R"({"channels": [0, 3]})");
    answer(start, R"({"token": 6, "formats": {"Frequency": 8000, "Depth": 16, "Compression": "G.711Mu"}})");
    EXPECT_EQ(start.talk.nToken, 6);
    EXPECT_EQ(start.talk.nFrequency, 8000);
    EXPECT_EQ(start.talk.nDepth, 16);
    EXPECT_EQ(start.talk.emCompression, 4);
    answer(start, R"({"token": 7, "formats": {"Compression": "Opera"}})");
    EXPECT_EQ(start.talk.emCompression, 0);

    CReqStopTalkChannel stop;
    stop.token = 7;
    expectParams(stop, "speak.stopChannel", R"({"token": 7})");
}

} // namespace
