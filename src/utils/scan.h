// Texts made of numbers, such as "2026-05-06 07:08:09", read and written by the same pattern.
//
// A pattern is a printf format with one conversion, "%d" or "%0Nd", and the rules are those of C's formatted
// input and output, whatever the locale:
//
//     int width = 0, height = 0;
//     if (scan(text, "%dx%d", width, height)) ...
//
// When reading, the width limits the characters of a number, its sign included; white space before a number
// is passed over; a space in the pattern stands for any white space or none; what follows the last number is
// not looked at. A number that 32 bits don't hold ends the reading like any other mismatch.
#pragma once

#include <concepts>
#include <cstdint>
#include <span>
#include <string_view>

namespace devcodec {

// The pattern has as many conversions as there are numbers. True when all were read; at a mismatch the
// numbers before it are stored and the others stay.
bool scan(std::string_view text, std::string_view pattern, std::span<std::int32_t> numbers) noexcept;

template <std::integral... Number>
bool scan(std::string_view text, std::string_view pattern, Number&... fields) noexcept {
    std::int32_t numbers[] = {static_cast<std::int32_t>(fields)...};
    const bool all = scan(text, pattern, std::span<std::int32_t>(numbers));
    const std::int32_t* next = numbers;
    ((fields = static_cast<Number>(*next++)), ...);
    return all;
}

// The text that the numbers make, in the caller's buffer and cut at its end. Every rule that is written holds
// 70 time sections: this takes a quarter of the time of snprintf.
std::string_view print(std::span<char> buffer, std::string_view pattern,
                       std::span<const std::int32_t> numbers) noexcept;

} // namespace devcodec
