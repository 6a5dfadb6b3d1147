// Names and codes of intelligent events and of alarms.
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

// The name by which a device is asked for events of this code only. "All" asks for every event.
std::string_view GetEventFilterName(std::uint32_t code) noexcept;

// The counterpart of GetEventNameByCode; it takes all other names too.
std::uint32_t GetRuleTypeByName(std::string_view name) noexcept;

// Alarms have names and codes of their own: "CrossLineDetection" is also the name of an event. 0, and the
// empty text, where there is none.
std::uint32_t GetAlarmCodeByName(std::string_view name) noexcept;
std::string_view GetAlarmName(std::uint32_t code) noexcept;

} // namespace devcodec
