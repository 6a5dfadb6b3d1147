// Takes lists apart that devices and callers write as one text, such as "12:30:00" or "Network&&Encode".
//
//     const Tokens fields(value.str(), ":");
//     record.nHour = fields.number(0);
#pragma once

#include <cstddef>
#include <cstdint>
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

private:
    std::vector<std::string_view> items_;
};

// The decimal number that a text begins with, after white space and a sign; 0 without one that fits.
std::int32_t leadingNumber(std::string_view text) noexcept;

} // namespace devcodec
