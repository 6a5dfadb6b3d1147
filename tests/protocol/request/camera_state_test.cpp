#include "protocol/names/error_codes.h"
#include "protocol/request/camera.h"
#include "protocol/request/camera_state.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(CameraStates, AreNotified) {
    CReqLogicDevAttach attach;
    attach.object = 7;
    expectParams(attach, "LogicDeviceManager.attachCameraState", R"({"proc": 7})");
    attach.channels = {3, 5};
    expectParams(attach, R"({"proc": 7, "channel": [3, 5]})");
    answer(attach, "null");
    const std::pair<const char*, int> states[] = {
        {R"("Unconnect")", 0}, {R"("Connecting")", 1},  {R"("Connected")", 2},   {R"("Empty")", 3},
        {R"("Changed")", 4},   {R"("Hibernation")", 5}, {R"("connected")", 255}, {"null", 255}};
    for (const auto& [word, state] : states) {
        EXPECT_EQ(attach.Deserialize(std::string(R"({"method": "client.notifyCameraState",
            "params": {"state": {"channel": 5, "connectionState": )") +
                                     word + "}}}"),
                  0u);
        EXPECT_EQ(attach.state.nChannel, 5u);
        EXPECT_EQ(attach.state.emState, state) << word;
    }
    expectSent(CReqLogicDevDetach(attach), R"({"id": 0, "method": "LogicDeviceManager.detachCameraState",
                                               "object": 7, "params": {"proc": 7}, "session": 0})");
}

TEST(CameraStates, AreRead) {
    CReqLogicGetCameraState get;
    EXPECT_EQ(get.Serialize(), "");
    get.uniqueChannels = {-1};
    expectParams(get, "LogicDeviceManager.getCameraState", R"({"uniqueChannels": [-1]})");
    answer(
        get,
        R"({"states": [{"channel": 3, "connectionState": "Disable", "capsState": false}, {"channel": "3"}]})");
    ASSERT_EQ(get.states.size(), 2U);
    EXPECT_EQ(get.states[0].channel, 3);
    EXPECT_EQ(get.states[0].connectionState, CAMERA_STATE_DISABLE);
    EXPECT_EQ(get.states[0].capsState, false);
    EXPECT_EQ(get.states[1].channel, -1);
    EXPECT_EQ(get.states[1].capsState, std::nullopt);

    // A refusal may tell of some.
    for (const char* refusal :
         {R"({"result": false, "params": {"states": [{}]}})", R"({"params": {"states": [{}]}})"}) {
        EXPECT_EQ(get.Deserialize(refusal), error::badReply);
        EXPECT_EQ(get.states.size(), 1U);
    }
}

TEST(CameraUsers, AreListed) {
    CReqMatrixGetCameraUsers get;
    get.count = 1;
    expectParams(get, "LogicDeviceManager.getCameraUsers", R"({"ChannelOffset": 0, "Count": 1})");
    answer(get, R"({"Users": [null, {"Name": "a", "Password": "p"}, {"Name": "b"}]})");
    ASSERT_EQ(get.users.size(), 2U);
    EXPECT_EQ(get.users[0].index, 1u);
    EXPECT_EQ(get.users[0].name, "a");
    EXPECT_EQ(get.users[0].password, "p");
    EXPECT_EQ(get.users[1].name, "b");
    answer(get, R"({"Users": {"Name": "c"}})");
    ASSERT_EQ(get.users.size(), 1U);
    EXPECT_EQ(get.users[0].name, "c");
    answer(get, "{}");
    EXPECT_THAT(get.users, IsEmpty());
}

TEST(CameraUsers, ChangeTheirPassword) {
    CReqLogicDeviceManagerModifyPassword modify;
    modify.uniqueChannel = 3;
    modify.userName = "u";
    modify.password = "new";
    modify.oldPassword = "old";
    expectParams(modify, "LogicDeviceManager.modifyPassword",
                 R"({"uniqueChannel": 3, "userName": "u", "password": "new", "oldPassword": "old"})");

    const std::uint32_t refused = *MapDeviceErrorCode(285409284);
    struct Case {
        const char* reply;
        std::uint32_t error;
        std::int32_t times, seconds;
    };
    const Case cases[] = {
        {R"({"result": false, "error": {"code": 285409284, "detail": {"remainModifyTimes": 2}}})", refused, 2,
         -1},
        {R"({"result": false, "error": {"detail": {"remainLockSeconds": 60}}})", error::badReply, -1, 60},
        {R"({"result": true})", 0, -1, -1},
        {R"({"params": null})", error::badReply, -1, -1},
    };
    for (const Case& c : cases) {
        EXPECT_EQ(modify.Deserialize(c.reply), c.error) << c.reply;
        EXPECT_EQ(modify.result.nErrorCode, c.error) << c.reply;
        EXPECT_EQ(modify.result.nRemainModifyTimes, c.times) << c.reply;
        EXPECT_EQ(modify.result.nRemainLockSeconds, c.seconds) << c.reply;
    }
}

TEST(CameraChannels, AreCounted) {
    CReqLogicDevMgrGetVideoInChn get;
    answer(get, R"({"channelCountInfo": {"MaxLocal": 8, "MaxRemote": 16, "CurLocal": 2, "CurRemote": 3}})");
    EXPECT_EQ(get.counts.nMaxTotal, 24);
    EXPECT_EQ(get.counts.nCurTotal, 5);
    answer(get, R"({"channelCountInfo": {"MaxLocal": 8, "MaxRemote": 16, "MaxTotal": 20}})");
    EXPECT_EQ(get.counts.nMaxTotal, 20);
    EXPECT_EQ(get.counts.nCurTotal, 0);

    CReqLogicDeviceGetVideoInputInfo bandWidth;
    expectParams(bandWidth, "LogicDeviceManager.getVideoInputInfo", R"({"Type": "VideoInputBandWidthInfo"})");
    answer(bandWidth, R"({"VideoInputBandWidthInfo": {"BandWidthLimit": 384, "BandWidthLeft": 12.5}})");
    EXPECT_EQ(bandWidth.bandWidthLimit, 384);
    EXPECT_EQ(bandWidth.bandWidthLeft, 12.5);
    EXPECT_NE(bandWidth.Deserialize(R"({"result": true, "params": {}})"), 0U) << "not that none is left";

    CGetActiveChannelInfo active; // whose devices may leave out "result"
    EXPECT_EQ(active.Deserialize(R"({"params": {"Camera": [{"Channel": 3, "Port": 80, "Name": "Gate",
        "SerialNo": "1F", "Mac": "00:11", "Address": "10.0.0.7", "ProtocolType": "Onvif"}]}})"),
              0u);
    ASSERT_EQ(active.info->nChannelNum, 1);
    EXPECT_EQ(active.info->stuChannels[0].nPort, 80u);
    EXPECT_STREQ(active.info->stuChannels[0].szProtocolType, "Onvif");
}

TEST(CameraChannels, AreListedByWhatTheyAreFor) {
    ChannelInfoByType channels;
    const json::Document text = json::Document::read(R"({"info": {"Input": {"CompressPlay": [1, 2, 3, 4, 5],
        "PTZ": [70000], "SD": [7, 8]}, "Output": {"TV": [9]}}})");
    ParseChannelInfo(text.root(), channels);
    EXPECT_THAT((std::array{channels.nCompressPlayNum, channels.nSDNum, channels.nAllSDNum, channels.nTVNum,
                            channels.nVGANum, channels.bPTZ, channels.bAllPTZ}),
                ElementsAre(4, 2, 2, 1, 0, 1, 1));
    EXPECT_EQ(channels.nAllSD[1], 8);
    EXPECT_EQ(channels.nTV[0], 9);
    EXPECT_EQ(channels.nPTZ[0], 4464);

    json::Document sent;
    PacketChannelInfoType(sent.build(), inputChannels);
    EXPECT_EQ(sent["type"].str(), "Input");
}

TEST(CameraChannels, MaySleep) {
    CReqControlCameraSleep sleep;
    sleep.uniqueChannel = 3;
    sleep.sleepAllowed = true;
    expectParams(sleep, "LogicDeviceManager.controlCameraSleep",
                 R"({"UniqueChannel": 3, "IsSleepAllowed": true})");
    CReqWakeUpCamera wake;
    wake.uniqueChannel = 3;
    expectParams(wake, "LogicDeviceManager.wakeUpCamera", R"({"uniqueChannel": 3})");
    expectSent(
        CReqLogicDevDestroy(),
        R"({"id": 0, "method": "LogicDeviceManager.destroy", "object": 0, "params": null, "session": 0})");
}

} // namespace
