#include "utils/names.h"

#include "utils/text.h"

#include <algorithm>

namespace devcodec {

namespace {

std::uint32_t position(Names::iterator found, Names names, UnknownWord unknown) noexcept {
    if (found == names.end() && unknown == UnknownWord::zero) return 0;
    return static_cast<std::uint32_t>(found - names.begin());
}

} // namespace

std::string_view EnumToText(std::int64_t value, Names names, ZeroWord zero) noexcept {
    const bool inTable = value >= 0 && static_cast<std::uint64_t>(value) < names.size();
    return inTable && (value != 0 || zero == ZeroWord::own) ? names[static_cast<std::size_t>(value)]
                                                            : std::string_view();
}

std::uint32_t TextToEnum(std::string_view word, Names names, UnknownWord unknown) noexcept {
    return position(std::find(names.begin(), names.end(), word), names, unknown);
}

std::uint32_t TextToEnumNoCase(std::string_view word, Names names, UnknownWord unknown) noexcept {
    const auto same = [word](std::string_view name) { return text::equalNoCase(name, word); };
    return position(std::find_if(names.begin(), names.end(), same), names, unknown);
}

std::optional<std::int32_t> Words::find(std::string_view word) const noexcept {
    if (rows_.empty()) {
        const std::uint32_t code = habits.anyCase ? TextToEnumNoCase(word, names_, UnknownWord::pastEnd)
                                                  : TextToEnum(word, names_, UnknownWord::pastEnd);
        if (code < names_.size()) return static_cast<std::int32_t>(code);
    }
    for (const CodedName& row : rows_)
        if (habits.anyCase ? text::equalNoCase(row.name, word) : row.name == word)
            return static_cast<std::int32_t>(row.code);
    return std::nullopt;
}

std::string_view Words::find(std::int64_t code) const noexcept {
    for (const CodedName& row : rows_)
        if (static_cast<std::int32_t>(row.code) == code) return row.name;
    return EnumToText(code, names_, ZeroWord::own);
}

std::int64_t Words::code(json::Value word) const noexcept { return find(word.str()).value_or(habits.unknown); }

std::string_view Words::word(std::int64_t code) const noexcept {
    const std::string_view word = find(code);
    return word.empty() && habits.bothWays ? find(habits.unknown) : word;
}

} // namespace devcodec
