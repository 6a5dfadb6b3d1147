// The layouts of a split screen: "Split9" is mode 9, "PIP2" 1002, "Free4" 2004, "CompositeSplit16" 3016.
//
// A few layouts have words of their own, such as "Split3B". "Split3" reads as 10, while 3 writes it as well.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

namespace devcodec {

// 1, a single window, for an unknown word.
std::int32_t SplitModeFromText(std::string_view text) noexcept;

// The empty text for a number that no layout has.
std::string SplitModeToText(std::int32_t mode);

// False for such a number.
bool GetSplitModeText(std::int32_t mode, std::string& text);

} // namespace devcodec
