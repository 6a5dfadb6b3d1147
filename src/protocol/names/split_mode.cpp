#include "protocol/names/split_mode.h"

#include "utils/name_table.h"
#include "utils/text.h"

#include <algorithm>
#include <cstdlib>

namespace devcodec {

namespace {

constexpr CodedName ownWords[] = {
    {10, "Split3"}, {11, "Split3B"}, {1999, "PIPn"}, {4001, "Split4A"}, {4002, "Split4C"},
};
constexpr NameTable own(ownWords);

// The other layouts: a word, and a number counted from the word's own.
constexpr CodedName families[] = {{0, "Split"}, {1000, "PIP"}, {2000, "Free"}, {3000, "CompositeSplit"}};

std::int32_t clamped(long long number) noexcept {
    return static_cast<std::int32_t>(std::clamp<long long>(number, INT32_MIN, INT32_MAX));
}

} // namespace

std::int32_t SplitModeFromText(std::string_view text) noexcept {
    if (const CodedName* word = own.find(text)) return static_cast<std::int32_t>(word->code);
    for (const CodedName& family : families) {
        if (!text::equalNoCase(text.substr(0, family.name.size()), family.name)) continue;
        char number[32];
        text::copy(text.substr(family.name.size()), number);
        return clamped(clamped(std::strtoll(number, nullptr, 10)) + 0LL + family.code);
    }
    return 1;
}

std::string SplitModeToText(std::int32_t mode) {
    if (mode < 0) return {};
    const auto code = static_cast<std::uint32_t>(mode);
    if (const std::string_view word = own.name(code); !word.empty()) return std::string(word);
    const CodedName* family = std::end(families) - 1;
    while (family->code > code) --family;
    std::string text(family->name);
    if (code > family->code) text += std::to_string(code - family->code);
    return text;
}

bool GetSplitModeText(std::int32_t mode, std::string& text) {
    text = SplitModeToText(mode);
    return !text.empty();
}

} // namespace devcodec
