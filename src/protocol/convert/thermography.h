// How thermal cameras make images of what they measure.
#pragma once

#include "protocol/convert/members.h"

#include <devcodec/config/thermography.h>

namespace devcodec {

inline constexpr std::string_view ColorizationNames[] = {
    "",          "White Hot", "Black Hot", "Ironbow2", "Icefire", "Fusion", "Rainbow",
    "Globow",    "Ironbow1",  "Sepia",     "Color1",   "Color2",  "Rain",   "Red Hot",
    "Green Hot", "Spring",    "Summer",    "Winter",   "Autumn",  "Alarm"};
inline constexpr std::string_view OptimizedRegionTypeNames[] = {
    "", "Full Screen", "Sky", "Ground", "Horizontal", "Center 75%", "Center 50%", "Center 25%", "Custom"};
inline constexpr std::string_view GainModeNames[] = {"", "HighTemperature", "LowTemperature", "Auto"};

inline constexpr auto optimizedRegion = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.word("Type", r.Type, OptimizedRegionTypeNames);
    io.list("Regions", r.Regions, r.RegionNum, rect);
};

inline constexpr auto thermographyMode = [](auto& io, auto& r) {
    io.word("Mode", r.Mode, GainModeNames);
    io.num("EZoom", r.EZoom);
    io.num("ThermographyGamma", r.ThermographyGamma);
    io.word("Colorization", r.Colorization, ColorizationNames);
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
} // namespace devcodec
