/*
 * Reads VideoInOptions into C records and checks three things: that a device's table survives the
 * round trip, which member or name is written for given fields, and how values that don't fit are
 * stored. Most fields are single bytes that stand for numbers or for names, so the tests compare
 * the stored numbers directly. The last test counts records by the returned size, one for each
 * channel.
 */
#include "support.h"

#include <devcodec/config/video_input.h>

using namespace devcodec;
using namespace devcodec::test;
using testing::ElementsAre;

namespace {

TEST(VideoInOptions, ComeBackAsTheyWereSent) {
    const std::string device = deviceFile("config/video_in_options.json");
    expectRoundTrip<CFG_VIDEOIN_OPTIONS_INFO>("VideoInOptions", device);

    // The round trip alone wouldn't notice two members that are mixed up in the same way on
    // reading and on writing. The fields are therefore also compared with the numbers they should
    // hold.
    const auto options = parse<CFG_VIDEOIN_OPTIONS_INFO>("VideoInOptions", device);
    const CFG_VIDEOIN_NIGHT_OPTIONS& night = options->stuNightOptions;
    EXPECT_THAT((std::array{night.bySwitchMode, night.bySunsetSecond, night.byGainRed, night.byGainBlue,
                            night.byGainGreen, night.byWhiteBalance, night.byFocusMode}),
                ElementsAre(31, 39, 45, 46, 47, 1, 57));
    EXPECT_THAT(night.nBacklightRegion, ElementsAre(-50, 51, 52, 53));
    EXPECT_THAT(
        (std::array{options->bySwitchMode, options->byGainRed, options->bySignalFormat,
                    options->byWhiteBalance, options->stuNormalOptions.byGainMax,
                    options->stuSnapshot.byColorTemperatureLevel, options->stuFishEye.byCalibrateMode}),
        ElementsAre(31, 6, 5, 24, 64, 95, 3));
    EXPECT_EQ(options->stuNormalOptions.fExternalSyncPhase, 8.5F);
}

TEST(VideoInOptions, WriteTheOuterSwitchMode) {
    const auto options = record<CFG_VIDEOIN_OPTIONS_INFO>();
    // The mode is held twice, and the two differ here on purpose. The outer 1 is written into
    // NightOptions, and the inner 2 is ignored.
    options->bySwitchMode = 1;
    options->stuNightOptions.bySwitchMode = 2;
    // With this mode the whole FlashControl member is left out, and not just its mode.
    options->stuFlashControl.byMode = 3;
    options->byWhiteBalance = 30;
    options->bySignalFormat = 9;
    // Just some text is required for 12, whichever name it is.
    options->stuFishEye.byCalibrateMode = 12;
    const auto text = json::Document::read(pack("VideoInOptions", options.get()));
    EXPECT_EQ(text["NightOptions"]["SwitchMode"].i32(), 1);
    EXPECT_TRUE(text["FlashControl"].isNull());
    EXPECT_EQ(text["WhiteBalance"].str(), "Disable");
    EXPECT_EQ(text["SignalFormat"].str(), "Inside");
    EXPECT_TRUE(text["FishEye"]["CalibrateMode"].isString());
}

TEST(VideoInOptions, KeepTheLowBitsOfNumbers) {
    const auto options = parse<CFG_VIDEOIN_OPTIONS_INFO>(
        "VideoInOptions",
        R"({"Gain": 300, "GainMin": -1, "BacklightRegion": [1, 2, 3], "WhiteBalance": "auto",
                              "FishEye": {"Radius": -5}})");
    // A byte keeps the low eight bits: 300 - 256 = 44, and -1 becomes 255.
    EXPECT_THAT((std::array{options->byGain, options->byGainMin, options->byWhiteBalance}),
                ElementsAre(44, 255, 0));
    // Three numbers were sent for four places. The region is then not filled in part but stays at
    // zero.
    EXPECT_THAT(options->nBacklightRegion, ElementsAre(0, 0, 0, 0));
    // Unlike the bytes above, a negative radius doesn't wrap around to a huge unsigned number but
    // becomes 0.
    EXPECT_EQ(options->stuFishEye.nRadius, 0U);
}

TEST(VideoInOptions, ReadAChannelARecord) {
    std::vector<CFG_VIDEOIN_OPTIONS_INFO> channels(2);
    // Gives the number of records read, from the returned size, or -1 if the call failed. This
    // keeps "nothing to read" (0) apart from "refused".
    const auto parsed = [&](const std::string& text) {
        std::uint32_t returned = 0;
        return CLIENT_ParseData("VideoInOptions", text.c_str(), channels.data(), 2 * sizeof channels[0],
                                &returned)
                   ? static_cast<int>(returned / sizeof channels[0])
                   : -1;
    };
    // Three channels are sent, and the array has room for two.
    EXPECT_EQ(parsed(reply(R"([{"Gain": 1}, {"Gain": 2}, {"Gain": 3}])")), 2);
    EXPECT_EQ(channels[1].byGain, 2);
    EXPECT_EQ(parsed(R"({"params": {"table": {"Gain": 4}}})"), 1) << "no result";
    // A missing table is a success without records, while a table of the wrong type, as in the
    // case of 5 below, is refused.
    EXPECT_EQ(parsed(R"({"params": {}})"), 0);
    EXPECT_EQ(parsed(R"({"result": false, "params": {"table": {"Gain": 4}}})"), -1);
    EXPECT_EQ(parsed(reply("5")), -1);
    EXPECT_EQ(parsed("{"), -1);
}

} // namespace
