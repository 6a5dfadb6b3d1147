// The code page of the caller's text fields.
//
// It is UTF-8 unless the environment's locale (LC_ALL, LC_CTYPE, LANG) names another encoding; the
// environment variable DEVCODEC_CODE_PAGE names one for this library alone. Both are read once. An encoding
// that this machine can't convert counts as UTF-8, so that no text is lost.
#pragma once

#include <cstddef>
#include <string>
#include <string_view>

namespace devcodec::platform {

bool codePageIsUtf8() noexcept;

// Converts as much as fits `room` bytes, whole characters only, and gives the bytes written. A character that
// the target lacks, or that the source spells wrongly, becomes "?".
std::size_t utf8ToCodePage(std::string_view text, char* out, std::size_t room) noexcept;
std::size_t codePageToUtf8(std::string_view text, char* out, std::size_t room) noexcept;

// For tests and for programs that link the code directly. An empty name asks the environment again.
void setCodePage(std::string_view name);

} // namespace devcodec::platform
