// What thermal cameras can do, and the images that they have ready.
//
// Masks have a bit for each word: its place in the list, and bit 0 for unknown words.
#pragma once

#include "protocol/convert/thermography.h"
#include "utils/json/value.h"

#include <devcodec/common.h>

#include <string_view>

namespace devcodec {

inline constexpr std::string_view PresetModeNames[] = {"", "Default", "Indoor", "Outdoor"};

inline constexpr auto presetMode = [](auto& io, auto& mode) { io.word("mode", mode, PresetModeNames); };

struct ThermographyCaps {
    std::uint32_t presetModes = 0;    // of PresetModeNames
    std::uint32_t colorizations = 0;  // of ColorizationNames
    std::uint32_t presetROIModes = 0; // of OptimizedRegionTypeNames
    FloatRange brightness = {};
    FloatRange sharpness = {};
    FloatRange eZoom = {};
    FloatRange gamma = {};
    FloatRange smartOptimizer = {};
    FFCPeriodCaps ffcPeriod = {};
};
void ParseThermographyCaps(json::Value params, ThermographyCaps& caps) noexcept;

struct RadiometryCaps {
    std::uint32_t maxNum = 0; // of rules, and of each kind of them
    std::uint32_t spots = 0;
    std::uint32_t lines = 0;
    std::uint32_t maxAreas = 0;
    std::uint32_t maxPresets = 0;
    std::uint32_t meterTypes = 0; // of MeterTypeNames
    FloatRange objectEmissivity = {};
    FloatRange objectDistanceMeter = {};
    FloatRange reflectedTemperature = {};
    FloatRange relativeHumidity = {};
    FloatRange atmosphericTemperature = {};
    std::int32_t minPeriod = 0; // of statistics
    float isothermMaxTemp = 0;
    float isothermMinTemp = 0;
    std::uint32_t types = 0; // of MeterTypeNames
};
void ParseRadiometryCaps(json::Value caps, RadiometryCaps& record) noexcept;

// An image as it is kept for "Indoor", "Outdoor" ...
struct PresetImage {
    std::int32_t brightness = 0;
    std::int32_t sharpness = 0;
    ThermographyModeOptions options = {};
};
inline constexpr auto presetImage = [](auto& io, auto& r) {
    io.inside("presetInfo", [&](auto& info) {
        info.num("Brightness", r.brightness);
        info.num("Sharpness", r.sharpness);
        thermographyMode(info, r.options);
    });
};
inline constexpr auto optimizedRegionOfImage = [](auto& io, auto& r) {
    io.object("optimizedRegion", r, optimizedRegion);
};

} // namespace devcodec
