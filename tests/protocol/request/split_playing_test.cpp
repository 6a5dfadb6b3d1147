#include "protocol/request/split_playing.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(SplitPlaying, AudioAndDecoders) {
    CReqSplitGetAudioOutput get;
    answer(get, R"({"mode": "Multi", "window": -1})");
    EXPECT_EQ(get.mode, 5);
    EXPECT_EQ(get.window, -1);

    CReqSplitGetAudioOutputEx several;
    answer(several, R"({"mode": "ForceOne", "window": [6, 2]})");
    EXPECT_EQ(several.mode, 2);
    EXPECT_EQ(several.window, 6);
    EXPECT_THAT(several.windows, ElementsAre(6, 2));
    answer(several, R"({"mode": "Multi", "window": 4})");
    EXPECT_EQ(several.window, 0);
    EXPECT_TRUE(several.windows.empty());
    expectRefused(get, "{}");
    expectRefused(several, "{}");

    CReqSplitSetAudioOutput set;
    set.mode = 5;
    set.window = 3;
    expectParams(set, "split.setAudioOutput", R"({"channel": 0, "window": 3, "mode": "Multi"})");
    set.mode = 9;
    expectParams(set, R"({"channel": 0, "window": 3, "mode": "Auto"})");

    CReqSplitGetDecoderPolicy policy;
    policy.window = 1;
    expectParams(policy, "split.getDecoderPolicy", R"({"channel": 0, "window": 1})");
    answer(policy, R"({"policy": 2})");
    EXPECT_EQ(policy.policy, 2);
    expectRefused(policy, "{}");
    CReqSplitSetDecoderPolicy decode;
    decode.policy = 2;
    expectParams(decode, "split.setDecoderPolicy", R"({"channel": 0, "window": 0, "policy": 2})");
}

TEST(SplitPlaying, Tours) {
    CReqSplitEnableTour enable;
    enable.enable = true;
    expectParams(enable, "split.enableTour", R"({"channel": 0, "enable": true})");
    CReqSplitIsTourEnabled enabled;
    answer(enabled, R"({"enable": true})");
    EXPECT_TRUE(enabled.enabled);
    CReqSplitIsTourStarted started;
    EXPECT_TRUE(started.started);
    answer(started, "{}");
    EXPECT_FALSE(started.started);

    CReqSplitAttachTour attach;
    attach.session = 0x10;
    attach.id = 3;
    expectParams(attach, "split.attachTour", R"({"channel": 0, "proc": 19})");
    answer(attach, "null");
    EXPECT_EQ(
        attach.Deserialize(R"({"method": "client.notifySplitTourStatus", "params": {"info": {"window": 4,
        "status": "stop", "source": {"Device": "cam1"}}}})"),
        0u);
    EXPECT_EQ(attach.window, 4);
    EXPECT_EQ(attach.status, 2u);
    EXPECT_EQ(attach.source.szDevice, "cam1");
    for (const char* refused : {R"({"method": "client.notifyTourStatus", "params": {"info": {"window": 5}}})",
                                R"({"method": "client.notifySplitTourStatus", "params": {}})"})
        EXPECT_NE(attach.Deserialize(refused), 0u);
    EXPECT_EQ(attach.window, 4);
    EXPECT_EQ(attach.Deserialize(R"({"method": "client.notifySplitTourStatus", "params": {"info": {}}})"),
              0u);
    EXPECT_FALSE(attach.source.szDevice);

    expectParams(CReqSplitDetachTour(attach), "split.detachTour", R"({"channel": 0, "proc": 19})");
}

TEST(SplitPlaying, ParamsAboutWindows) {
    const auto built = [](const auto& write) {
        json::Document document;
        write(document.build());
        return json::write(document.root());
    };
    EXPECT_EQ(built([](json::Builder to) { PacketSplitComposite(to, "Wall", 3); }),
              normal(R"({"composite": "Wall", "channel": null})"));
    EXPECT_EQ(built([](json::Builder to) { PacketSplitComposite(to, std::nullopt, -3); }),
              normal(R"({"composite": null, "channel": -3})"));
    EXPECT_EQ(built([](json::Builder to) { PacketSplitWindow(to, 2); }), normal(R"({"window": 2})"));
    EXPECT_EQ(built([](json::Builder to) {
                  PacketSplitWindow(to, 2, Rect{1, 2, 3, 4});
              }),
              normal(R"({"window": 2, "rect": [1, 2, 3, 4]})"));
    EXPECT_EQ(
        built([](json::Builder to) {
            PacketSplitWindow(to, {2, 3, 4, -120, {-5, 6}});
        }),
        normal(R"({"window": 2, "info": {"Operation": 3, "Flag": 4, "ZDelta": -120, "Point": [-5, 6]}})"));
}

} // namespace
