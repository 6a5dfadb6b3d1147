// Names and codes of intelligent events, and the names of alarms.
//
// The same names and codes stand for the types of video-analyse rules. Names match exactly, case included.
#pragma once

#include <cstdint>
#include <string_view>

namespace devcodec {

// 0 for a name that the library doesn't know.
std::uint32_t GetEventCodeByName(std::string_view name) noexcept;

// "All" for a code without a name. GetEventNameByCode gives the name that rules and requests carry, which for
// six codes is another one.
std::string_view GetEventName(std::uint32_t code) noexcept;
std::string_view GetEventNameByCode(std::uint32_t code) noexcept;

// The empty text for a code without a name.
std::string_view GetAlarmName(std::uint32_t code) noexcept;

} // namespace devcodec
