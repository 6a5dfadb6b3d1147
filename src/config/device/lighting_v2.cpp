// The lights of a camera, for each of its scenes.

#include "config/device/families.h"

#include <devcodec/config/lighting_v2.h>

namespace devcodec::config::device {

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

constexpr Configuration rows[] = {
    {"Lighting_V2",
     codec<CFG_LIGHTING_V2_INFO>(channel),
     {.clear = Clear::nothing, .noTable = NoTable::noRecord, .records = Records::nested, .depth = 2},
     {.root = Root::perSize}},
};

} // namespace

const Family lightingV2 = {rows};

} // namespace devcodec::config::device
