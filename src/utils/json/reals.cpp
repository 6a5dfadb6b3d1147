/*
 * Carries reals through a JSON parser disguised as strings and turns them back into doubles.
 * markReals walks the text once, token by token, and puts the mark into each number it wraps;
 * markedReal later knows such a string by its first character. Both judge the digits by the same
 * realOf, so what was marked can also be read back. engineReadsReals looks at the global locale as
 * it is at the moment of the call.
 */
#include "utils/json/reals.h"

#include <algorithm>
#include <charconv>
#include <locale>

namespace devcodec::json {

namespace {

constexpr char mark = '\x01'; // no device's text begins with it
constexpr std::string_view escapedMark = "\\u0001";
constexpr std::size_t longestInteger = 300; // in digits, of those that a double holds for sure

// Where a string or a comment that starts at `at` is over.
std::size_t behind(std::string_view text, std::size_t at) noexcept {
    const char opening = text[at];
    if (opening == '/') {
        const bool block = text.substr(at, 2) == "/*";
        const std::size_t end = text.find(block ? "*/" : "\n", at + 2);
        return end == text.npos ? text.size() : end + (block ? 2 : 1);
    }
    // A backslash takes the next character with it, so the inner quote of "a\"b" doesn't end the
    // string. An unclosed string reaches to the end of the text.
    for (++at; at < text.size() && text[at] != opening; ++at)
        if (text[at] == '\\') ++at;
    return at < text.size() ? at + 1 : text.size();
}

void appendEscaped(std::string& to, std::string_view string) {
    constexpr char hex[] = "0123456789abcdef";
    for (std::size_t i = 0; i < string.size(); ++i) {
        const auto c = static_cast<unsigned char>(string[i]);
        if (c < 0x20)
            ((to += "\\u00") += hex[c >> 4]) += hex[c & 15];
        else
            to += string[i];
        if (c == '\\' && i + 1 < string.size()) to += string[++i];
    }
}

// The digits must be used up: "1.5.2" stops at the second point and gives nothing, while "1e999"
// is read whole and gives 0.
std::optional<double> realOf(std::string_view digits) noexcept {
    double number = 0; // stays when a double doesn't hold it
    const char* end = digits.data() + digits.size();
    const auto [read, error] = std::from_chars(digits.data(), end, number);
    return read == end && error != std::errc::invalid_argument ? std::optional(number) : std::nullopt;
}

} // namespace

bool engineReadsReals() {
    const auto& numbers = std::use_facet<std::numpunct<char>>(std::locale());
    return numbers.decimal_point() == '.';
}

std::string markReals(std::string_view text) {
    std::string marked;
    marked.reserve(text.size() + text.size() / 8);
    for (std::size_t at = 0; at < text.size();) {
        std::size_t end = at + 1;
        bool real = false;
        if (text[at] == '"' || text[at] == '/') {
            end = behind(text, at);
        } else if (text[at] == '-' || (text[at] >= '0' && text[at] <= '9')) {
            end = std::min(text.find_first_not_of("0123456789+-.eE", at), text.size());
            const std::string_view digits = text.substr(at, end - at);
            const bool integer =
                digits.size() <= longestInteger && digits.find_first_of(".eE") == digits.npos;
            const std::size_t next = text.find_first_not_of(" \t\r\n", end);
            const bool name = next != text.npos && text[next] == ':'; // no JSON, and not to become a string
            // The optional counts as true when it holds a value, even 0, so "1e999" is marked too.
            real = !integer && !name && realOf(digits);
        }
        const std::string_view part = text.substr(at, end - at);
        if (real)
            (((marked += '"') += escapedMark) += part) += '"';
        else if (text[at] == '"')
            appendEscaped(marked, part);
        else
            marked += part;
        at = end;
    }
    return marked;
}

std::optional<double> markedReal(std::string_view string) noexcept {
    return !string.empty() && string.front() == mark ? realOf(string.substr(1)) : std::nullopt;
}

} // namespace devcodec::json
