#include "utils/tokenizer.h"

#include <algorithm>
#include <charconv>

namespace devcodec {

namespace {

std::string_view trimmed(std::string_view text) noexcept {
    constexpr std::string_view blanks = " \t\r\n";
    const std::size_t first = text.find_first_not_of(blanks);
    if (first == std::string_view::npos) return {};
    return text.substr(first, text.find_last_not_of(blanks) + 1 - first);
}

} // namespace

Tokens::Tokens(std::string_view text, std::string_view separator, Blanks blanks) {
    if (text.empty() || separator.empty()) return;
    for (;;) {
        const std::size_t end = text.find(separator);
        const std::string_view item = text.substr(0, end);
        items_.push_back(blanks == Blanks::trim ? trimmed(item) : item);
        if (end == std::string_view::npos) return;
        text.remove_prefix(end + separator.size());
    }
}

std::string_view Tokens::operator[](std::size_t index) const noexcept {
    return index < items_.size() ? items_[index] : std::string_view();
}

std::int32_t Tokens::number(std::size_t index) const noexcept { return leadingNumber((*this)[index]); }

std::int32_t leadingNumber(std::string_view text) noexcept {
    text.remove_prefix(std::min(text.find_first_not_of(" \t\n\v\f\r"), text.size()));
    if (text.starts_with('+') && !text.starts_with("+-")) text.remove_prefix(1);
    std::int32_t number = 0;
    std::from_chars(text.data(), text.data() + text.size(), number); // leaves the 0 when it fails
    return number;
}

} // namespace devcodec
