// The lights of a camera, for each of its scenes.

#include "config/configuration.h"

#include <devcodec/config/lighting_v2.h>

#include <span>

namespace devcodec::config {

namespace {

constexpr std::string_view lightTypeNames[] = {"",           "InfraredLight", "WhiteLight",
                                               "LaserLight", "AIMixLight",    "PilotLight"};
constexpr std::string_view modeNames[] = {"",        "Manual",     "ZoomPrio",        "Timing",
                                          "Auto",    "Off",        "ExclusiveManual", "SmartLight",
                                          "Linking", "DuskToDawn", "ForceOn"};

constexpr auto lamp = [](auto& io, auto& r) {
    io.num("Light", r.nLight);
    io.num("Angle", r.nAngle);
};

constexpr auto light = [](auto& io, auto& r) {
    io.word("LightType", r.emLightType, lightTypeNames);
    io.word("Mode", r.emMode, modeNames);
    io.num("Correction", r.nCorrection);
    io.num("Sensitive", r.nSensitive);
    io.num("LightSwitchDelay", r.nLightSwitchDelay);
    io.list("NearLight", r.stuNearLight, r.nNearLightNum, lamp);
    io.list("MiddleLight", r.stuMiddleLight, r.nMiddleLightNum, lamp);
    io.list("FarLight", r.stuFarLight, r.nFarLightNum, lamp);
    io.num("PercentOfMaxBrightness", r.nPercentOfMaxBrightness);
    io.num("AIMixLightSwitchDelay", r.nAIMixLightSwitchDelay);
};

constexpr auto scene = [](auto& io, auto& r) {
    io.list(self, r.stuLights, r.nLightNum, light, Empty::written); // keeps the places of the others
};

constexpr auto channel = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) r.nChannel = io.origin.channel();
    io.list(self, r.stuScenes, r.nSceneNum, scene);
};

// The table is a channel's list of scenes, or the list of all channels. Scenes hold lights, and channels hold
// lists of them; where nothing stands in either, the reply tells it by a channel of -1.
bool holdsChannels(json::Value table, std::int32_t told) {
    for (const json::Value sceneOrChannel : table)
        for (const json::Value item : sceneOrChannel)
            if (item.present()) return item.isArray();
    return told < 0 && table.isArray();
}

// A channel without scenes keeps its place.
std::int32_t parseChannels(const Configuration& configuration, const char* text, void* output,
                           std::uint32_t size, std::uint32_t* returned) {
    const std::span channels(static_cast<CFG_LIGHTING_V2_INFO*>(output), size / sizeof(CFG_LIGHTING_V2_INFO));
    const json::Document reply = readReply(text, Result::required, anArray);
    if (channels.empty() || !reply.valid()) return 0;

    const json::Value table = reply["params"]["table"];
    const bool several = holdsChannels(table, reply["channel"]);
    const std::int32_t count = several ? table.size(channels.size()) : table.present();
    for (std::int32_t i = 0; i < count; ++i) {
        const Origin origin{reply.root(), several ? i : -1};
        if (!readRecord(configuration.record, several ? table[i] : table, &channels[i], origin,
                        Missing::cleared))
            return 0;
    }
    if (returned) *returned = static_cast<std::uint32_t>(count * sizeof(CFG_LIGHTING_V2_INFO));
    return 1;
}

constexpr Configuration rows[] = {
    {"Lighting_V2", codec<CFG_LIGHTING_V2_INFO>(channel), {}, {.root = Root::perSize}, parseChannels},
};

} // namespace

extern const Family lightingV2Tables = {rows};

} // namespace devcodec::config
