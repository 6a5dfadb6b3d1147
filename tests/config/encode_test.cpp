#include "support.h"

#include <devcodec/config/encode.h>

using namespace devcodec;
using namespace devcodec::test;
using testing::ElementsAre;

namespace {

TEST(Encode, ComesBackAsItWasSent) {
    const std::string device = deviceFile("config/encode.json");
    expectRoundTrip<CFG_ENCODE_CHANNEL>("Encode", device);

    const auto channel = parse<CFG_ENCODE_CHANNEL>("Encode", device);
    EXPECT_EQ(channel->nMainFormatNum, 2);
    const CFG_STREAM_FORMAT& main = channel->stuMainFormat[0];
    EXPECT_THAT((std::array{main.emCompression, main.emBitRateControl, main.emPack, main.emProfile}),
                ElementsAre(8, 1, 1, 2));
    EXPECT_THAT((std::array{main.nWidth, main.nHeight, main.nBitRate, main.nMaxBitrate, main.nLimitBitRate}),
                ElementsAre(1920, 1080, 4096, 8192, 6144));
    EXPECT_THAT((std::array{main.nGOP, main.nAiGOP, main.nQuality, main.nQualityEx, main.nSVCTLayer,
                            main.nPriority, main.nEncodeType}),
                ElementsAre(50, 51, 4, 4, 2, -1, 3));
    EXPECT_THAT((std::array{main.emAudioCompression, main.nDepth, main.nFrequency, main.nMode,
                            main.emAudioPack, main.nPacketPeriod, main.nChannelCount}),
                ElementsAre(4, 16, 8000, 7, 0, 5, 3));
    EXPECT_EQ(channel->stuSnapFormat[0].emCompression, 5);
    EXPECT_EQ(channel->stuExtraFormatEx[0].emProfile, 4);
}

// A member that isn't there leaves no trace, and none depends on another.
TEST(Encode, WritesOnlyWhatTheDeviceSent) {
    const auto device = deviceText("config/encode.json");
    const json::Value format = device["MainFormat"][0];
    for (const char* part : {"Video", "Audio"})
        format[part].members([&](std::string_view name, json::Value member) {
            json::Document alone;
            const json::Builder to = alone.build()["MainFormat"][0];
            to["Video"]["MaxBitrate"] = 5;
            to[part][name] = member;
            expectRoundTrip<CFG_ENCODE_CHANNEL>("Encode", json::write(alone.root()));
        });
}

TEST(Encode, KeepsWhatTheCallerSetBeforeReading) {
    std::vector<CFG_ENCODE_CHANNEL> channels(2);
    std::memset(channels.data(), 0xFF, 2 * sizeof channels[0]);
    for (auto& channel : channels) channel.stuMainFormat[0].nQualityType = 1;
    std::uint32_t returned = 0;
    const std::string text =
        reply(R"([{"MainFormat": [{"Video": {"Quality": 3}}]}, {"MainFormat": [{}]}, {}])");
    ASSERT_EQ(CLIENT_ParseData("Encode", text.c_str(), channels.data(), 2 * sizeof channels[0], &returned),
              1);
    EXPECT_EQ(returned, 2 * sizeof channels[0]);
    EXPECT_EQ(channels[1].nChannelID, 1);
    EXPECT_EQ(channels[1].nRecordMark, 3);
    EXPECT_EQ(channels[1].bUseExtraFormatEx, -1);
    EXPECT_EQ(channels[1].nExtraFormatNum, 0);

    channels[0].stuMainFormat[0].nQualityEx = 6;
    const auto written = json::Document::read(pack("Encode", channels.data(), 2));
    EXPECT_EQ(
        json::write(written.root()),
        normal(
            R"([{"MainFormat": [{"Video": {"MaxBitrate": 0, "Quality": 6}}]}, {"MainFormat": [{"Video": {"MaxBitrate": 0}}]}])"));
}

TEST(Encode, LosesNoExtraFormat) {
    std::string formats;
    for (int i = 0; i < 6; ++i)
        formats += (i ? R"(, {"Video": {"MaxBitrate": )" : R"({"Video": {"MaxBitrate": )") +
                   std::to_string(i) + "}}";
    const std::string device = R"({"ExtraFormat": [)" + formats + "]}";
    const auto channel = parse<CFG_ENCODE_CHANNEL>("Encode", device);
    EXPECT_EQ(channel->nExtraFormatNum, 6);
    EXPECT_EQ(channel->nExtraFormatExNum, 6);
    EXPECT_EQ(normal(pack("Encode", channel.get())), normal(device));

    const auto written = [&] {
        std::vector<int> rates;
        const auto text = json::Document::read(pack("Encode", channel.get()));
        for (const json::Value format : text["ExtraFormat"]) rates.push_back(format["Video"]["MaxBitrate"]);
        return rates;
    };
    channel->stuExtraFormat[0].nMaxBitrate = 10;
    channel->stuExtraFormatEx[0].nMaxBitrate = 20;
    EXPECT_THAT(written(), ElementsAre(10, 1, 2, 3, 4, 5));
    channel->bUseExtraFormatEx = 1;
    EXPECT_THAT(written(), ElementsAre(20, 1, 2, 3, 4, 5));
    channel->nExtraFormatExNum = 1; // the others are still written from the short list
    EXPECT_THAT(written(), ElementsAre(20, 1, 2, 3));
    channel->bUseExtraFormatEx = 0;
    channel->nExtraFormatNum = 2;
    EXPECT_THAT(written(), ElementsAre(10, 1));
}

TEST(Encode, TakesAShorterListOfAudioChannels) {
    const auto channel =
        parse<CFG_ENCODE_CHANNEL>("Encode", R"({"ExtraFormat": [{"Audio": {"Channels": [1, 2]}}]})");
    channel->bUseExtraFormatEx = 1;
    channel->stuExtraFormatEx[0].nChannelCount = 1;
    const auto text = json::Document::read(pack("Encode", channel.get()));
    EXPECT_EQ(text["ExtraFormat"][0]["Audio"]["Channels"].size(), 1);
}

TEST(Encode, KnowsTheWordsOfOldDevices) {
    struct Case {
        const char* sent;
        const char* written;
    };
    const Case cases[] = {
        {R"({"VideoEn": true, "Video": {}})", R"({"VideoEnable": true, "Video": {"MaxBitrate": 0}})"},
        {R"({"Video": {"Compression": "h.264"}})", R"({"Video": {"Compression": "", "MaxBitrate": 0}})"},
        {R"({"Video": {"BitRateControl": "vbr"}})",
         R"({"Video": {"BitRateControl": "VBR", "MaxBitrate": 0}})"},
        {R"({"Video": {"BitRateControl": "?"}})", R"({"Video": {"BitRateControl": "CBR", "MaxBitrate": 0}})"},
        {R"({"Video": {"Profile": "main"}})", R"({"Video": {"Profile": "Baseline", "MaxBitrate": 0}})"},
        {R"({"Video": {"Pack": "ps"}})", R"({"Video": {"Pack": "KZAV", "MaxBitrate": 0}})"},
    };
    for (const Case& c : cases) {
        const auto channel =
            parse<CFG_ENCODE_CHANNEL>("Encode", std::string(R"({"MainFormat": [)") + c.sent + "]}");
        EXPECT_EQ(json::write(json::Document::read(pack("Encode", channel.get()))["MainFormat"][0]),
                  normal(c.written))
            << c.sent;
    }

    const auto channel = record<CFG_ENCODE_CHANNEL>();
    CFG_STREAM_FORMAT& format = channel->stuMainFormat[0];
    channel->nMainFormatNum = 1;
    format.abProfile = format.abBitRateControl = format.abPack = format.abAudio = format.abAudioCompression =
        1;
    format.emProfile = 9;
    format.emBitRateControl = format.emPack = format.emAudioCompression = -1;
    EXPECT_EQ(normal(pack("Encode", channel.get())),
              normal(R"({"MainFormat": [{"Audio": {"Compression": "G.711A"},
        "Video": {"BitRateControl": "CBR", "MaxBitrate": 0, "Profile": "Baseline"}}]})"));
}

TEST(Encode, TakesTheChannelOfASingleTable) {
    const auto channel = record<CFG_ENCODE_CHANNEL>();
    const auto parsed = [&](const char* text) {
        std::uint32_t returned = 7;
        EXPECT_EQ(CLIENT_ParseData("Encode", text, channel.get(), sizeof *channel, &returned), 1);
        return returned;
    };
    EXPECT_EQ(parsed(R"({"result": true, "channel": 5, "params": {"table": {}}})"), sizeof *channel);
    EXPECT_EQ(channel->nChannelID, 5);
    EXPECT_EQ(parsed(R"({"result": true, "channel": 5, "params": {"table": [{}]}})"), sizeof *channel);
    EXPECT_EQ(channel->nChannelID, 0);
    EXPECT_EQ(parsed(R"({"result": true})"), 0U);
}

} // namespace
