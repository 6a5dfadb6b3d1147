// Areas of calibration: in tables of their own, and in the scenes of video analyse.
//
//     io.object("CalibrateArea", r.CalibrateArea, calibrateAreas);
#pragma once

#include "protocol/convert/members.h"
#include "protocol/convert/rule_words.h"

#include <devcodec/config/calibration.h>

namespace devcodec::config {

// A point or a pair of numbers, of which there may be more.
inline constexpr Both place{ArrayReader<std::int32_t, 2, Misfit::keeps, Longer::fits>{}, PacketIntArray2};

inline constexpr std::string_view areaTypeNames[] = {"", "Groud", "Horizontal", "Vertical", "Any"};
inline constexpr std::string_view methodNames[] = {"", "Scene", "Lane", "Plate", "Stereo"};

inline constexpr auto calibrateStaff = [](auto& io, auto& r) {
    io.as("Start", r.Start, place);
    io.as("End", r.End, place);
    io.num("Length", r.Length);
    io.word("Type", r.Type, CalibrateStaffTypeNames, {.anyCase = true, .empty = Empty::left});
};
inline constexpr auto calibrateArea = [](auto& io, auto& r) {
    io.points("Line", r.Line, r.LineCount, Empty::left);
    io.num("Length", r.Length);
    io.word("Method", r.Method, methodNames);
    io.points("Area", r.Area, r.AreaCount, Empty::written);
    io.list("Staffs", r.Staffs, r.StaffCount, calibrateStaff);
    io.word("Type", r.Type, areaTypeNames, {.anyCase = true, .empty = Empty::left});
};
inline constexpr auto calibrateAreas = [](auto& io, auto& r) {
    io.list(self, r.Areas, r.Count, calibrateArea);
};

} // namespace devcodec::config
