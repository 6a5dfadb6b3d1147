// What the lenient reader's engine can't read, so that a text reads the same with all its versions and in all
// countries. Reals go past it as marked strings, which are read here.
//
// It reads reals by the program's global C++ locale, and refuses a whole text over the first "1.5" when that
// has a decimal comma; an application may set it at any time and for good reasons. It also refuses a text
// over a number that is too large for a double. That reads as 0, like every number that doesn't fit. Newer
// versions refuse a text over a tab, or any other control character, that stands in a string as it is.
#pragma once

#include <optional>
#include <string>
#include <string_view>

namespace devcodec::json {

bool engineReadsReals();

// The text with each real as a marked string, and with the control characters in its strings escaped.
std::string markReals(std::string_view text);

// The real behind a marked string; nothing for any other.
std::optional<double> markedReal(std::string_view string) noexcept;

} // namespace devcodec::json
