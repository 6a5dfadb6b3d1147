// Words about the windows of a split screen and what they show, as numbers.
//
// The lists are for TextToEnum and for wordOf, which writes the first word for a number outside the list.
#pragma once

#include "protocol/names/device_words.h"

#include <cstdint>
#include <string_view>

namespace devcodec {

inline constexpr std::string_view DefinitionNames[] = {"Standard", "High"};
inline constexpr std::string_view AudioOutputModeNames[] = {"Auto",      "DisableAll", "ForceOne",
                                                            "EnableOne", "DisableOne", "Multi"};
inline constexpr std::string_view SplitWorkModeNames[] = {"", "Local", "Replay"};
inline constexpr std::string_view TourStatusNames[] = {"", "start", "stop"};

// On-screen texts of a window
inline constexpr std::string_view OsdTextAlignNames[] = {"Left", "Center", "Right"};
inline constexpr std::string_view OsdTypeNames[] = {"Text",     "Icon",     "Time",     "Week",        "Date",
                                                    "DateWeek", "DateTime", "WeekTime", "DateWeekTime"};
inline constexpr std::string_view OsdRollModeNames[] = {"L2R", "R2L", "T2B", "B2T"};

inline std::string_view wordOf(std::int64_t number, Names names) noexcept {
    return names[number > 0 && static_cast<std::uint64_t>(number) < names.size() ? number : 0];
}

// "Auto" is -1, "Main" 0, "Extra1" 1; 0 for an unknown word, "Auto" for an unknown number.
std::int32_t StreamTypeFromText(std::string_view text) noexcept;
std::string_view StreamTypeToText(std::int32_t type) noexcept;

// How a remote device is spoken to: one of ten own protocols from 0, or a maker's from 100. An unknown word
// is 100, "Private"; an unknown number has the empty text.
std::int32_t ProtocolTypeFromText(std::string_view text) noexcept;
std::string_view ProtocolTypeToText(std::int32_t type) noexcept;

} // namespace devcodec
