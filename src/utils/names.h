// Device words and the numbers that stand for them.
//
// A table of names is a plain array whose entry i is the word for value i:
//
//     constexpr std::string_view modeNames[] = {"", "GPS", "BEIDOU"};
//
// Words match exactly, case included. In most tables entry 0 is empty and 0 means an unset or unknown word.
// A table that differs says so once, beside its words; where several words mean the same, or numbers are
// missing, its entries bring their numbers:
//
//     constexpr std::string_view senseNames[] = {"DoorMagnetism", "PassiveInfrared"};
//     constexpr Words senses{senseNames, {.anyCase = true, .unknown = -1}};
//     constexpr CodedName streamNames[] = {{0, "Main"}, {1, "Extra1"}, {1, "Extra"}};
//     constexpr Words streams{streamNames, {.bothWays = true}};
//
// Long tables are in utils/name_table.h.
#pragma once

#include "utils/json/value.h"

#include <cstdint>
#include <optional>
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

// How the words of a table are used where that isn't the usual way.
enum class Empty { left, written, null }; // no items, or no word for a number: no member, an empty one, null
struct Wording {
    bool anyCase = false;
    std::int32_t unknown = 0; // what an unknown word reads as, and a missing one too when it is not 0
    bool bothWays = false;    // a number without a word is written as the word of `unknown`
    Empty empty = Empty::written;
    bool onlyKnown = false; // in a list, items without a word or without a number are passed over
};

struct CodedName {
    std::uint32_t code;
    std::string_view name;
};

// A table of words with its habits.
class Words {
public:
    constexpr Words(Names names, const Wording& wording = {}) noexcept : habits(wording), names_(names) {}
    template <std::size_t size>
    constexpr Words(const std::string_view (&names)[size], const Wording& wording = {}) noexcept
        : Words(Names(names), wording) {}
    template <std::size_t size>
    constexpr Words(const CodedName (&rows)[size], const Wording& wording = {}) noexcept
        : habits(wording), rows_(rows) {}

    std::int64_t code(json::Value word) const noexcept;
    std::string_view word(std::int64_t code) const noexcept;

    // Whether the table itself has the word.
    bool knows(json::Value word) const noexcept { return find(word.str()).has_value(); }

    const Wording habits;

private:
    std::optional<std::int32_t> find(std::string_view word) const noexcept;
    std::string_view find(std::int64_t code) const noexcept;

    Names names_;
    std::span<const CodedName> rows_; // instead of the names
};

} // namespace devcodec
