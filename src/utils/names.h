// Device words and the numbers that stand for them.
//
// A table of names is a plain array whose entry i is the word for value i:
//
//     constexpr std::string_view modeNames[] = {"", "GPS", "BEIDOU"};
//
// Words match exactly, case included. In most tables entry 0 is empty and 0 means an unset or unknown word.
// Words with numbers of their own, and long tables, are in utils/name_table.h.
#pragma once

#include "utils/json/value.h"

#include <cstdint>
#include <span>
#include <string_view>

namespace devcodec {

using Names = std::span<const std::string_view>;

// What a number without a word, or a word without a number, becomes.
enum class ZeroWord { none, own };        // writing 0: the empty text, or entry 0 itself
enum class UnknownWord { zero, pastEnd }; // reading: 0, or the number of names

// The word for a value; the empty text for a value outside the table.
std::string_view EnumToText(std::int64_t value, Names names, ZeroWord zero = ZeroWord::none) noexcept;

// The value of a word; the first of two equal names wins.
std::uint32_t TextToEnum(std::string_view word, Names names,
                         UnknownWord unknown = UnknownWord::zero) noexcept;
inline std::uint32_t TextToEnum(json::Value word, Names names,
                                UnknownWord unknown = UnknownWord::zero) noexcept {
    return TextToEnum(word.str(), names, unknown);
}

// The same for the few tables whose words may come in any case.
std::uint32_t TextToEnumNoCase(std::string_view word, Names names,
                               UnknownWord unknown = UnknownWord::zero) noexcept;
inline std::uint32_t TextToEnumNoCase(json::Value word, Names names,
                                      UnknownWord unknown = UnknownWord::zero) noexcept {
    return TextToEnumNoCase(word.str(), names, unknown);
}

} // namespace devcodec
