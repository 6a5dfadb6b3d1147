#include "utils/scan.h"

#include <charconv>

namespace devcodec {
namespace {

// One step of a pattern: a character that stands for itself, or a number.
struct Step {
    char literal = '\0'; // NUL for a number
    int width = 0;       // 0 for any
};

Step takeStep(std::string_view& pattern) noexcept {
    Step step;
    std::size_t length = 1;
    if (pattern.front() != '%')
        step.literal = pattern.front();
    else
        for (char digit; (digit = pattern[length++]) != 'd';) step.width = 10 * step.width + (digit - '0');
    pattern.remove_prefix(length);
    return step;
}

bool isSpace(char c) noexcept { return c == ' ' || (c >= '\t' && c <= '\r'); }
bool isDigit(char c) noexcept { return c >= '0' && c <= '9'; }

void skipSpace(std::string_view& text) noexcept {
    while (!text.empty() && isSpace(text.front())) text.remove_prefix(1);
}

bool takeNumber(std::string_view& text, int width, std::int32_t& number) noexcept {
    skipSpace(text);
    std::string_view field = width == 0 ? text : text.substr(0, static_cast<std::size_t>(width));
    if (field.size() > 1 && field[0] == '+' && isDigit(field[1])) field.remove_prefix(1);
    const auto [end, error] = std::from_chars(field.data(), field.data() + field.size(), number);
    if (error != std::errc()) return false;
    text.remove_prefix(static_cast<std::size_t>(end - text.data()));
    return true;
}

} // namespace

bool scan(std::string_view text, std::string_view pattern, std::span<std::int32_t> numbers) noexcept {
    for (auto next = numbers.begin(); next != numbers.end();) {
        const Step step = takeStep(pattern);
        if (step.literal == '\0') {
            if (!takeNumber(text, step.width, *next++)) return false;
        } else if (isSpace(step.literal)) {
            skipSpace(text);
        } else {
            if (!text.starts_with(step.literal)) return false;
            text.remove_prefix(1);
        }
    }
    return true;
}

std::string_view print(std::span<char> buffer, std::string_view pattern,
                       std::span<const std::int32_t> numbers) noexcept {
    std::size_t size = 0;
    const auto put = [&](char c) {
        if (size < buffer.size()) buffer[size++] = c;
    };
    for (auto next = numbers.begin(); !pattern.empty();) {
        const Step step = takeStep(pattern);
        if (step.literal != '\0') {
            put(step.literal);
            continue;
        }
        const std::int32_t number = *next++;
        char digits[10]; // from the last one on
        int count = 0;
        for (std::uint32_t rest = number < 0 ? 0U - number : number; rest > 0 || count == 0; rest /= 10)
            digits[count++] = static_cast<char>('0' + rest % 10);
        if (number < 0) put('-');
        for (int zeros = step.width - (number < 0) - count; zeros > 0; --zeros) put('0');
        while (count > 0) put(digits[--count]);
    }
    return {buffer.data(), size};
}

} // namespace devcodec
