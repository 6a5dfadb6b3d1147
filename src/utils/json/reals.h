// Reals in a program whose global C++ locale has a decimal comma.
//
// The engine reads reals by that locale, and refuses a whole text over the first "1.5". Its application may
// set the locale at any time and for good reasons, so in such a program reals go past the engine: as marked
// strings, which are read here.
#pragma once

#include <optional>
#include <string>
#include <string_view>

namespace devcodec::json {

bool engineReadsReals();

// The text with each real as a marked string.
std::string markReals(std::string_view text);

// The real behind a marked string; nothing for any other.
std::optional<double> markedReal(std::string_view string) noexcept;

} // namespace devcodec::json
