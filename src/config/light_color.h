// The "AdjustLightColor" of a traffic scene and of its lanes:
//
//     io.object("AdjustLightColor", r.stuAdjustLightColor, adjustLightColor);
#pragma once

#include "protocol/convert/members.h"

#include <devcodec/config/light_color.h>

namespace devcodec::config {

inline constexpr std::string_view lightColorTypeNames[] = {"", "Video", "Picture"};
inline constexpr std::string_view lightColorTimeNames[] = {"", "Day", "Night"};

inline constexpr auto lightColorLevel = [](auto& io, auto& r) {
    io.word("Type", r.Type, lightColorTypeNames);
    io.word("Time", r.Time, lightColorTimeNames);
    io.num("Level", r.Level);
};

// The separate levels count only when all four are there.
inline constexpr auto adjustLightColor = []<class Io>(Io& io, auto& r) {
    io.num("Mode", r.Mode);
    io.flag("Enable", r.Enable);
    io.num("Level", r.Level);
    io.flag("VideoEnable", r.VideoEnable);
    if constexpr (Io::reading)
        if (io.json["LevelSeparate"].size() != 4) return;
    io.list("LevelSeparate", r.LevelSeparate, lightColorLevel);
};

} // namespace devcodec::config
