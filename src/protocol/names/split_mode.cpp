#include "protocol/names/split_mode.h"

#include "utils/name_table.h"
#include "utils/scan.h"

namespace devcodec {

namespace {

constexpr CodedName ownWords[] = {
    {10, "Split3"}, {11, "Split3B"}, {1999, "PIPn"}, {4001, "Split4A"}, {4002, "Split4C"},
};
constexpr NameTable own(ownWords);

// The other layouts: a word, and a number counted from the word's own.
constexpr CodedName families[] = {{0, "Split"}, {1000, "PIP"}, {2000, "Free"}, {3000, "CompositeSplit"}};

} // namespace

std::int32_t SplitModeFromText(std::string_view text) noexcept {
    if (const CodedName* word = own.find(text)) return static_cast<std::int32_t>(word->code);
    for (const CodedName& family : families) {
        if (!text::equalNoCase(text.substr(0, family.name.size()), family.name)) continue;
        std::int32_t number = 0;
        scan(text.substr(family.name.size()), "%d", number);
        return static_cast<std::int32_t>(std::int64_t{family.code} + number);
    }
    return 1;
}

bool GetSplitModeText(std::int32_t mode, std::string& text) {
    text.clear();
    if (mode < 0) return false;
    const auto code = static_cast<std::uint32_t>(mode);
    text = own.name(code);
    if (!text.empty()) return true;
    const CodedName* family = std::end(families) - 1;
    while (family->code > code) --family;
    text = family->name;
    if (code > family->code) text += std::to_string(code - family->code);
    return true;
}

} // namespace devcodec
