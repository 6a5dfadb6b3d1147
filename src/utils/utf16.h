// Texts of applications that keep them in UTF-16, from and to the local code page. A character that is
// spelled wrongly becomes "?".
#pragma once

#include <string>
#include <string_view>

namespace devcodec::text {

std::string fromUtf16(std::u16string_view text);
std::u16string toUtf16(std::string_view local);

} // namespace devcodec::text
