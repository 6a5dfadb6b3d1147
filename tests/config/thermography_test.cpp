#include "support.h"

#include <devcodec/config/thermography.h>

using namespace devcodec::test;

namespace {

TEST(Thermography, ComesBackAsItWasSent) {
    const std::string device = deviceFile("config/thermography_options.json");
    expectRoundTrip<ThermographyOptionsConfig>("ThermographyOptions", device);
    expectRoundTrip<FlatFieldCorrectionConfig>("FlatFieldCorrection", R"({"Mode": "Manual", "Period": 30})");
    expectRoundTrip<ThermographyFusionConfig>("ThermographyFusion", R"({"Mode": 1, "Rate": 4000000000})");
    expectRoundTrip<LCEStateConfig>("LCEState", R"({"LCEValue": 1, "HistGramValue": 2})");

    const auto options = parse<ThermographyOptionsConfig>("ThermographyOptions", device);
    EXPECT_EQ(options->ModeCount, 2);
    EXPECT_EQ(options->Modes[0].Mode, 3);
    EXPECT_EQ(options->Modes[0].Colorization, 19);
    EXPECT_EQ(options->Modes[0].OptimizedRegion.RegionNum, 2);
    EXPECT_EQ(options->Modes[0].OptimizedRegion.Regions[1][0], -4);
    EXPECT_EQ(options->Modes[0].HLROI, 14);
    EXPECT_EQ(options->Modes[0].HighTempAgcPlateau, 17);
}

TEST(Thermography, ReadsAChannelARecord) {
    std::vector<ThermographyOptionsConfig> channels(3);
    std::uint32_t returned = 0;
    const std::string text = reply(R"([[{"EZoom": 1}], [{"EZoom": 2}, {"EZoom": 3}]])");
    ASSERT_EQ(CLIENT_ParseData("ThermographyOptions", text.c_str(), channels.data(), 3 * sizeof channels[0],
                               &returned),
              1);
    EXPECT_EQ(returned, 2 * sizeof channels[0]);
    EXPECT_EQ(channels[0].ModeCount, 1);
    EXPECT_EQ(channels[1].ModeCount, 2);
    EXPECT_EQ(channels[1].Modes[1].EZoom, 3);
}

TEST(Thermography, CutsItsLists) {
    std::string regions = "[1, 2, 3, 4]", modes = "{}";
    for (int i = 0; i < 90; ++i) regions += ", [1, 2, 3, 4]";
    for (int i = 0; i < 19; ++i) modes += R"(, {"OptimizedRegion": {"Regions": [)" + regions + "]}}";
    const auto options = parse<ThermographyOptionsConfig>("ThermographyOptions", "[" + modes + "]");
    EXPECT_EQ(options->ModeCount, 16);
    EXPECT_EQ(options->Modes[1].OptimizedRegion.RegionNum, 80);

    options->ModeCount = 1;
    options->Modes[0].OptimizedRegion.RegionNum = 1000;
    const auto text = devcodec::json::Document::read(pack("ThermographyOptions", options.get()));
    EXPECT_EQ(text.root()[0]["OptimizedRegion"]["Regions"].size(), 80);
}

} // namespace
