// The words of temperatures that thermal cameras measure, and of the alarms that they lead to.
#pragma once

#include <string_view>

namespace devcodec {

inline constexpr std::string_view MeterTypeNames[] = {"", "Spot", "Line", "Area"};
inline constexpr std::string_view TemperatureResultNames[] = {"",    "Value", "Max", "Min",  "Aver",
                                                              "Std", "Mid",   "ISO", "Diff", "Slope"};
inline constexpr std::string_view TemperatureConditionNames[] = {"", "Below", "Match", "Above"};

} // namespace devcodec
