// Takes lists apart that devices and callers write as one text, such as "12:30:00" or "Network&&Encode".
//
//     const Tokens fields(value.str(), ":");
//     record.nHour = fields.number(0);
#pragma once

#include "utils/text.h"

#include <cstddef>
#include <cstdint>
#include <optional>
#include <string_view>
#include <vector>

namespace devcodec {

enum class Blanks { trim, keep }; // blanks, tabs, CR and LF around an item

// The items between the separators, empty ones included: ":a:" has three. An empty text has none. The items
// point into the text, which must outlive them.
class Tokens {
public:
    Tokens(std::string_view text, std::string_view separator, Blanks blanks = Blanks::trim);

    std::size_t size() const noexcept { return items_.size(); }
    auto begin() const noexcept { return items_.begin(); }
    auto end() const noexcept { return items_.end(); }

    // Beyond the last item: the empty text, and 0.
    std::string_view operator[](std::size_t index) const noexcept;
    std::int32_t number(std::size_t index) const noexcept;

    // Fills the caller's fields with as many items as there are of both, and gives their number.
    template <std::size_t count, std::size_t width>
    std::size_t copyTo(char (&fields)[count][width]) const noexcept {
        std::size_t copied = 0;
        for (; copied < count && copied < size(); ++copied) text::copy(items_[copied], fields[copied]);
        return copied;
    }

private:
    std::vector<std::string_view> items_;
};

// The same without a list: the first item, and the text behind its separator.
struct FirstToken {
    std::string_view item; // the whole text when there is no separator
    std::string_view rest;
};
FirstToken SplitFirstToken(std::string_view text, std::string_view separator) noexcept;

// What stands behind the first `begin` and before the next `end`; nothing when one of them is missing.
std::optional<std::string_view> ExtractBetween(std::string_view text, std::string_view begin,
                                               std::string_view end) noexcept;

// Without the blanks, tabs, CR and LF around it.
std::string_view TrimSpaces(std::string_view text) noexcept;

// The decimal number that a text begins with, after white space and a sign; 0 without one that fits.
std::int32_t leadingNumber(std::string_view text) noexcept;

// The same for ids, which have 32 bits and come with or without a sign: "-1" is "4294967295".
std::uint32_t leadingId(std::string_view text) noexcept;

// Two numbers with a dot between them, as one word: "2.1" is 0x20001. 0 without a dot.
std::uint32_t ParseDottedPair(std::string_view text) noexcept;

} // namespace devcodec
