// The image of a thermal camera.

#include "config/service/families.h"

#include <devcodec/config/thermography.h>

namespace devcodec::config::service {

namespace {

constexpr std::string_view colorizationNames[] = {"",       "White Hot", "Black Hot", "Ironbow2", "Icefire",
                                                  "Fusion", "Rainbow",   "Globow",    "Ironbow1", "Sepia",
                                                  "Color1", "Color2",    "Rain",      "Red Hot",  "Green Hot",
                                                  "Spring", "Summer",    "Winter",    "Autumn",   "Alarm"};
constexpr std::string_view regionTypeNames[] = {
    "", "Full Screen", "Sky", "Ground", "Horizontal", "Center 75%", "Center 50%", "Center 25%", "Custom"};
constexpr std::string_view gainModeNames[] = {"", "HighTemperature", "LowTemperature", "Auto"};
constexpr std::string_view correctionModeNames[] = {"", "Auto", "Manual"};

constexpr auto optimizedRegion = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.word("Type", r.Type, regionTypeNames);
    io.list("Regions", r.Regions, r.RegionNum, rect);
};

constexpr auto gainMode = [](auto& io, auto& r) {
    io.word("Mode", r.Mode, gainModeNames);
    io.num("EZoom", r.EZoom);
    io.num("ThermographyGamma", r.ThermographyGamma);
    io.word("Colorization", r.Colorization, colorizationNames);
    io.num("SmartOptimizer", r.SmartOptimizer);
    io.object("OptimizedRegion", r.OptimizedRegion, optimizedRegion);
    io.num("Agc", r.Agc);
    io.num("AgcMaxGain", r.AgcMaxGain);
    io.num("AgcPlateau", r.AgcPlateau);
    io.inside("Auto", [&](auto& automatic) {
        automatic.num("LowToHigh", r.LowToHigh);
        automatic.num("LHROI", r.LHROI);
        automatic.num("HighToLow", r.HighToLow);
        automatic.num("HLROI", r.HLROI);
    });
    io.inside("HighTempGainMode", [&](auto& highTemp) {
        highTemp.num("Agc", r.HighTempAgc);
        highTemp.num("AgcMaxGain", r.HighTempAgcMaxGain);
        highTemp.num("AgcPlateau", r.HighTempAgcPlateau);
    });
    io.num("BaseBrightness", r.BaseBrightness);
    io.num("StretchIntensity", r.StretchIntensity);
    io.nums("ContrastRect", r.ContrastRect);
};
constexpr auto options = [](auto& io, auto& r) { io.list(self, r.Modes, r.ModeCount, gainMode); };

constexpr auto flatFieldCorrection = [](auto& io, auto& r) {
    io.word("Mode", r.Mode, correctionModeNames);
    io.num("Period", r.Period);
};

constexpr auto fusion = [](auto& io, auto& r) {
    io.num("Mode", r.Mode);
    io.num("Rate", r.Rate);
};

constexpr auto lceState = [](auto& io, auto& r) {
    io.num("LCEValue", r.LCEValue);
    io.num("HistGramValue", r.HistGramValue);
};

constexpr Reading each = tableOf(Records::nested);
constexpr Writing together = rootOf(Root::perRecord);

constexpr Configuration rows[] = {
    {"ThermographyOptions", codec<ThermographyOptionsConfig>(options), tableOf(Records::nested, 1), together},
    {"FlatFieldCorrection", codec<FlatFieldCorrectionConfig>(flatFieldCorrection), each, together},
    {"ThermographyFusion", codec<ThermographyFusionConfig>(fusion), each, together},
    {"LCEState", codec<LCEStateConfig>(lceState), each, together},
};

} // namespace

const Family thermography = {rows};

} // namespace devcodec::config::service
