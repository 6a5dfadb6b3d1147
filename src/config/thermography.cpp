// The image of a thermal camera.

#include "protocol/convert/thermography.h"

#include "config/configuration.h"

#include <devcodec/config/thermography.h>

namespace devcodec::config {

namespace {

constexpr std::string_view correctionModeNames[] = {"", "Auto", "Manual"};

constexpr auto options = [](auto& io, auto& r) { io.list(self, r.Modes, r.ModeCount, thermographyMode); };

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

extern const Family thermographyTables = {rows};

} // namespace devcodec::config
