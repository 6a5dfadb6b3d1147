// What devices at doors and gates tell of a passage: how the door was opened, and for whom. Events and the
// records of devices share these words. Every record must arrive zeroed.
#pragma once

#include "utils/json/value.h"

#include <devcodec/access.h>

#include <cstdint>
#include <string_view>

namespace devcodec {

inline constexpr std::string_view PassDirectionNames[] = {"", "Entry", "Exit"};
inline constexpr std::string_view QRCodeStateNames[] = {"Unknown", "Cleared", "Not Cleared"};
inline constexpr std::string_view TravelCodeColorNames[] = {"", "Red", "Green", "Yellow", "Orange"};

// One more than the device's number; two more for 8 and 9. 0 for what is not a method.
std::int32_t ParseOpenMethod(json::Value method) noexcept;

// 1 white, 2 orange, 3 pink, 4 black, 5 red, 6 yellow, 7 grey, 8 blue, 9 green, 10 purple, 11 brown; -1
// transparent, 0 unknown.
std::int32_t ParseHatColor(json::Value word) noexcept;

// One more than the device's number, but 255 stays; 0 for none.
std::uint32_t ParseRedScarfResult(json::Value result) noexcept;

// "CompanionCards", "CompanionUserIDs" and "CompanionNames"; gives the length of the longest.
int ParseCompanions(json::Value passage, AccessCompanion (&companions)[12]) noexcept;

void ParseManTemperature(json::Value temperature, ManTemperatureInfo& record) noexcept;
void ParseAccessPassImage(json::Value image, AccessPassImage& record) noexcept;

} // namespace devcodec
