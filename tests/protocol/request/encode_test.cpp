#include "protocol/request/encode.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

constexpr std::uint32_t size(std::uint32_t width, std::uint32_t height) { return height << 16 | width; }

TEST(Encode, CapabilitiesAreAskedForBesideSettings) {
    auto request = std::make_unique<CReqEncodeGetCfgCaps>();
    request->channel = 2;
    request->stream = 4;
    expectParams(*request, R"({"channel": 2, "stream": "Snapshot"})");
    request->stream = 7;
    request->config = R"({"MainFormat": []})";
    expectParams(*request, R"({"channel": 2, "config": [{"MainFormat": []}]})");
    request->config = R"([{"MainFormat": []}, {}])";
    expectParams(*request, R"({"channel": 2, "config": [{"MainFormat": []}, {}]})");
    request->config = "no settings";
    expectParams(*request, R"({"channel": 2})");
}

TEST(Encode, CapabilitiesAreRead) {
    auto request = std::make_unique<CReqEncodeGetCfgCaps>();
    request->videoStandard = 1;
    const EncodeCaps& caps = request->caps;
    answer(*request, R"({"caps": {"MainFormat": [{
        "Audio": {"CompressionTypes": ["g.711mu", "Opera", "ADPCM"]},
        "Video": {"CompressionTypes": ["H.264", "H.265", "H.999"], "FPSMax": 30, "ResolutionFPSMax": [25, 24, 23, 22],
            "ResolutionTypes": ["1080P", "Cinema", "D1", "1920x1080"], "BitRateOptions": [32, 8192],
            "CifPFrameSize": [7, 40], "H264Profile": ["Main", "high"],
            "EncodingResolutionLimit": [["1080P", "720P"]], "EncodingResolutionLimitEx": [["D1", "CIF"], ["VGA"]]}}],
        "ExtraFormat": [{}, {}, {}, {}], "SnapFormat": [{"Video": {"FPSMax": 1}}]}})");
    EXPECT_EQ(caps.dwSize, sizeof caps);
    EXPECT_THAT((std::vector{caps.nMainFormatNum, caps.nExtraFormatNum, caps.nSnapFormatNum}),
                ElementsAre(1, 3, 1));
    EXPECT_EQ(caps.stuSnapFormat[0].nFPSMax, 1);

    const EncodeFormatCaps& format = caps.stuMainFormat[0];
    EXPECT_EQ(format.dwSize, sizeof format);
    EXPECT_EQ(format.nAudioCompressionNum, 3);
    EXPECT_THAT(std::span(format.emAudioCompressions).first(3), ElementsAre(4, 0, 21));
    EXPECT_EQ(format.dwVideoCompressionMask, 1U << 7 | 1U << 8);
    ASSERT_EQ(format.nResolutionNum, 3);
    EXPECT_THAT(std::span(format.dwResolutions).first(3),
                ElementsAre(size(1920, 1080), size(704, 480), size(1920, 1080)));
    EXPECT_EQ(format.nFPSMax, 0);
    EXPECT_THAT(std::span(format.nResolutionFPSMax).first(3), ElementsAre(25, 23, 22));
    EXPECT_THAT((std::vector{format.nMinBitRate, format.nMaxBitRate, format.nMinCifPFrameSize,
                             format.nMaxCifPFrameSize}),
                ElementsAre(32, 8192, 7, 40));
    EXPECT_EQ(format.nH264ProfileNum, 2);
    EXPECT_THAT(format.byH264Profiles, ElementsAre(2, 4, 0, 0));
    EXPECT_EQ(format.nEncodingResolutionLimitNum, 1);
    EXPECT_EQ(format.stuEncodingResolutionLimit[0].emFrom, 28);
    EXPECT_EQ(format.stuEncodingResolutionLimit[0].emTo, 27);
    EXPECT_EQ(format.stuEncodingResolutionLimit[1].emFrom, -1);
    EXPECT_EQ(format.nEncodingResolutionLimitExNum, 2);
    EXPECT_EQ(format.bIndividualResolution, 0);
}

TEST(Encode, CompressionsHaveResolutionsOfTheirOwn) {
    auto request = std::make_unique<CReqEncodeGetCfgCaps>();
    answer(*request, R"({"caps": [{"MainFormat": [{"Video": {"CompressionTypes": ["MPEG4", "H.264"],
        "IndividualResolution": {"MPEG4": ["CIF", "QCIF", "D1"], "H.264": ["4096x2160", "70000x1", "720P"]}}}]}]})");
    const EncodeFormatCaps& format = request->caps.stuMainFormat[0];
    EXPECT_EQ(format.bIndividualResolution, 1);
    EXPECT_EQ(format.nIndividualResolutionNum[0], 3);
    EXPECT_EQ(format.dwIndividualResolutions[0][2], size(704, 576));
    EXPECT_EQ(format.nIndividualResolutionNum[7], 2);
    EXPECT_EQ(format.dwIndividualResolutions[7][0], size(4096, 2160));
    EXPECT_EQ(format.nResolutionNum, 2);
}

TEST(Encode, ChannelsHaveCapabilitiesOfTheirOwn) {
    auto request = std::make_unique<CReqEncodeGetCfgCaps>();
    request->channel = 2;
    answer(*request, R"({"caps": [{}, {}, {"SnapFormat": [{}]}]})");
    EXPECT_EQ(request->caps.nSnapFormatNum, 1);
    answer(*request, R"({"caps": [{"SnapFormat": [{}, {}]}]})");
    EXPECT_EQ(request->caps.nSnapFormatNum, 2);
    for (const char* none : {R"({"caps": [{}, {}]})", R"({"caps": null})", R"({"caps": "all"})", "null"})
        EXPECT_NE(request->Deserialize(std::string(R"({"result": true, "params": )") + none + "}"), 0u)
            << none;
}

TEST(Encode, StatesAreRead) {
    CReqEncodeGetWholeState state;
    answer(state, R"({"state": 3})");
    EXPECT_EQ(state.state, 3);
    EXPECT_NE(state.Deserialize(R"({"result": true, "params": {}})"), 0u);
}

TEST(Encode, PlansFitTheDisk) {
    CReqEncodePlan plan;
    plan.channel = 1;
    plan.expectTime = 2;
    plan.capacity = 3;
    expectSent(plan, R"({"id": 0, "method": "encode.getEncodePlan", "session": 0,
                         "params": {"Channel": 1, "ExpectTime": 2, "Capacity": 3}})");
    answer(plan, R"({"ResolutionTypes": ["1080P", "720P"], "Resolution": "720P", "BitRate": 2048})");
    EXPECT_EQ(plan.plan.nResolutionTypeNum, 2);
    EXPECT_THAT(std::span(plan.plan.emResolutionTypes).first(2), ElementsAre(18, 17));
    EXPECT_EQ(plan.plan.emResolution, 17);
    EXPECT_EQ(plan.plan.nBitRate, 2048u);

    CReqEncodePlanByResolution time;
    time.channel = 1;
    time.resolution = 17;
    time.bitRate = 2048;
    time.capacity = 3;
    expectParams(time, "encode.getEncodePlanByResolution",
                 R"({"Channel": 1, "Resolution": "720", "BitRate": 2048, "Capacity": 3})");
    answer(time, R"({"ExpectTime": 4})");
    EXPECT_EQ(time.expectTime, 4u);
    EXPECT_NE(time.Deserialize(R"({"result": true})"), 0u);
}

TEST(Encode, ParamsGoBothWays) {
    expectKept<EncodePolicies>(encodePolicies, R"({"channel": 1, "config": [
        {"Compression": "H.264", "Policy": 2, "Enable": true, "Width": 1920, "Height": 1080, "FPS": 12.5}]})");
    expectKept<std::vector<std::int32_t>>(channelList, R"({"Channels": [1, 2]})");
    expectKept<std::vector<std::int32_t>>(bitrateList, R"({"Bitrate": [64, 128]})");

    std::vector<std::int32_t> caps;
    EXPECT_TRUE(ParseCapsList(json::Document::read(R"({"caps": [5, 6]})").root(), caps));
    EXPECT_THAT(caps, ElementsAre(5, 6));
    EXPECT_FALSE(ParseCapsList(json::Value(), caps));
}

} // namespace
