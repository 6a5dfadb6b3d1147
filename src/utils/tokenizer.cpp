#include "utils/tokenizer.h"

#include <algorithm>
#include <charconv>

namespace devcodec {

namespace {

template <class Number>
Number leading(std::string_view text) noexcept {
    text.remove_prefix(std::min(text.find_first_not_of(" \t\n\v\f\r"), text.size()));
    if (text.starts_with('+') && !text.starts_with("+-")) text.remove_prefix(1);
    Number number = 0;
    std::from_chars(text.data(), text.data() + text.size(), number); // leaves the 0 when it fails
    return number;
}

} // namespace

Tokens::Tokens(std::string_view text, std::string_view separator, Blanks blanks) {
    if (text.empty() || separator.empty()) return;
    for (;;) {
        const std::size_t end = text.find(separator);
        const std::string_view item = text.substr(0, end);
        items_.push_back(blanks == Blanks::trim ? TrimSpaces(item) : item);
        if (end == std::string_view::npos) return;
        text.remove_prefix(end + separator.size());
    }
}

std::string_view Tokens::operator[](std::size_t index) const noexcept {
    return index < items_.size() ? items_[index] : std::string_view();
}

std::int32_t Tokens::number(std::size_t index) const noexcept { return leadingNumber((*this)[index]); }

FirstToken SplitFirstToken(std::string_view text, std::string_view separator) noexcept {
    const std::size_t end = text.find(separator);
    if (end == std::string_view::npos) return {text, {}};
    return {text.substr(0, end), text.substr(end + separator.size())};
}

std::optional<std::string_view> ExtractBetween(std::string_view text, std::string_view begin,
                                               std::string_view end) noexcept {
    const std::size_t mark = text.find(begin);
    if (mark == std::string_view::npos) return {};
    text.remove_prefix(mark + begin.size());
    const std::size_t length = text.find(end);
    if (length == std::string_view::npos) return {};
    return text.substr(0, length);
}

std::string_view TrimSpaces(std::string_view text) noexcept {
    constexpr std::string_view blanks = " \t\r\n";
    const std::size_t first = text.find_first_not_of(blanks);
    if (first == std::string_view::npos) return {};
    return text.substr(first, text.find_last_not_of(blanks) + 1 - first);
}

std::int32_t leadingNumber(std::string_view text) noexcept { return leading<std::int32_t>(text); }

std::uint32_t leadingId(std::string_view text) noexcept {
    const auto id = leading<std::int64_t>(text);
    return id >= INT32_MIN && id <= UINT32_MAX ? static_cast<std::uint32_t>(id) : 0;
}

std::uint32_t ParseDottedPair(std::string_view text) noexcept {
    const std::size_t dot = text.find('.');
    if (dot == std::string_view::npos) return 0;
    return static_cast<std::uint32_t>(leadingNumber(text)) << 16 |
           static_cast<std::uint32_t>(leadingNumber(text.substr(dot + 1)));
}

} // namespace devcodec
