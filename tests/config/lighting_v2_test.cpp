/*
 * Reads and writes lighting settings, nested as channels, scenes, lights and lamps. The channel
 * number in the reply decides what the table means: with 5 it is the scenes of that channel, with
 * -1 a list of channels. The tests check both forms, empty channels and lists longer than their
 * arrays.
 */
#include "support.h"

#include <devcodec/config/lighting_v2.h>

using namespace devcodec::test;

namespace {

// The brightness is above 2147483647, so it would not survive in a signed field of 32 bits.
const std::string night =
    R"({"LightType": "InfraredLight", "Mode": "ForceOn", "Correction": 1, "Sensitive": 2,
    "LightSwitchDelay": 3, "NearLight": [{"Light": 4, "Angle": 5}, {"Light": 6, "Angle": 7}],
    "MiddleLight": [{"Light": 8, "Angle": 9}], "FarLight": [{"Light": 10, "Angle": 11}],
    "PercentOfMaxBrightness": 4000000000, "AIMixLightSwitchDelay": 12})";
const std::string day = R"({"LightType": "PilotLight", "Mode": "Off", "Correction": 0, "Sensitive": 0,
    "LightSwitchDelay": 0, "PercentOfMaxBrightness": 0, "AIMixLightSwitchDelay": 0})";

TEST(LightingV2, ComesBackAsItWasSent) {
    // The scene without lights in the middle must keep its place between the other two.
    for (const char before : {'\0', 'x'})
        expectRoundTrip<CFG_LIGHTING_V2_INFO>("Lighting_V2",
                                              "[[" + night + ", " + day + "], [], [" + day + "]]", before);
}

TEST(LightingV2, OneChannelOrAllOfThem) {
    auto channels = usedRecords<CFG_LIGHTING_V2_INFO>(2);
    std::uint32_t returned = 0;
    const auto read = [&](int channel, const std::string& table) {
        const std::string text = R"({"result": true, "channel": )" + std::to_string(channel) +
                                 R"(, "params": {"table": )" + table + "}}";
        return CLIENT_ParseData("Lighting_V2", text.c_str(), channels.data(), 2 * sizeof channels[0],
                                &returned);
    };
    // One channel fills one record, although there is room for two, and the record takes the
    // number 5 from the reply.
    ASSERT_EQ(read(5, "[[" + day + "]]"), 1);
    EXPECT_EQ(returned, sizeof channels[0]);
    EXPECT_EQ(channels[0].nChannel, 5);

    // Has no outer brackets, so that a third channel can be added for reading and left out of the
    // expected text.
    const std::string both = "[[" + night + "]], [[" + day + "], [" + night + "]]";
    // The third channel finds no record and is dropped without an error. The number of a channel
    // is now its place in the list.
    ASSERT_EQ(read(-1, "[" + both + ", [[" + day + "]]]"), 1);
    EXPECT_EQ(returned, 2 * sizeof channels[0]);
    EXPECT_EQ(channels[1].nChannel, 1);
    EXPECT_EQ(channels[1].nSceneNum, 2);
    EXPECT_EQ(normal(pack("Lighting_V2", channels.data(), 2)), normal("[" + both + "]"));

    for (const char* none : {"null", "[]"}) {
        ASSERT_EQ(read(-1, none), 1);
        EXPECT_EQ(returned, 0U) << none;
    }
    for (const char* none : {"null", "[]"}) { // a channel without scenes keeps its place
        ASSERT_EQ(read(-1, "[" + std::string(none) + ", [[" + day + "]]]"), 1);
        EXPECT_EQ(returned, 2 * sizeof channels[0]) << none;
        // An empty list is not told apart from null: both are written as null.
        EXPECT_EQ(normal(pack("Lighting_V2", channels.data(), 2)), normal("[null, [[" + day + "]]]")) << none;
    }
}

TEST(LightingV2, ListsAreCutAtTheirArrays) {
    // Builds six lamps in each light, five lights in each scene and ten scenes, more than the
    // arrays hold at each level. They are cut to 4, 3 and 8, and the last entries kept are
    // checked.
    std::string lamps = "[{}", lights, scenes;
    for (int i = 0; i < 5; ++i) lamps += ", {}";
    for (int i = 0; i < 5; ++i)
        lights += (i ? ", " : "[") + (R"({"Mode": "forceon", "NearLight": )" + lamps + "]}");
    for (int i = 0; i < 10; ++i) scenes += (i ? ", " : "[") + lights + "]";
    const auto r = parse<CFG_LIGHTING_V2_INFO>("Lighting_V2", scenes + "]");
    EXPECT_EQ(r->nSceneNum, 8);
    EXPECT_EQ(r->stuScenes[7].nLightNum, 3);
    EXPECT_EQ(r->stuScenes[7].stuLights[2].nNearLightNum, 4);
    // Names must match in case: forceon is not ForceOn and becomes 0.
    EXPECT_EQ(r->stuScenes[7].stuLights[2].emMode, 0);
}

} // namespace
