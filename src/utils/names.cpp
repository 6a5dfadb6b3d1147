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

} // namespace devcodec
