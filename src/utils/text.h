// Texts on the border between JSON (UTF-8) and the caller's fixed fields (the local code page).
#pragma once

#include <cstddef>
#include <string>
#include <string_view>

namespace devcodec {
class Heap;
}

namespace devcodec::text {

// A caller's field as a text: it ends at its first NUL, or at the end of the field when there is none.
std::string_view field(const char* field, std::size_t size) noexcept;
template <std::size_t N>
std::string_view field(const char (&array)[N]) noexcept {
    return field(array, N);
}

// Fills a whole field with a text: cut at its first NUL and after the last whole character that leaves room
// for the terminator, then NULs to the end of the field. copy() takes UTF-8 as it is.
void toLocal(std::string_view utf8, char* field, std::size_t size) noexcept;
void copy(std::string_view utf8, char* field, std::size_t size) noexcept;
template <std::size_t N>
void toLocal(std::string_view utf8, char (&field)[N]) noexcept {
    toLocal(utf8, field, N);
}
template <std::size_t N>
void copy(std::string_view utf8, char (&field)[N]) noexcept {
    copy(utf8, field, N);
}

// UTF-8 that was cut anywhere, without the character that the cut went through.
std::string_view wholeCharacters(std::string_view utf8) noexcept;

// A text that lives as long as the heap; a null pointer when memory is out.
char* toLocal(std::string_view utf8, Heap& heap) noexcept;

std::string toLocal(std::string_view utf8);
std::string toUtf8(std::string_view local);

// Comparisons that fold ASCII letters and no other byte.
bool equalNoCase(std::string_view a, std::string_view b) noexcept;
bool lessNoCase(std::string_view a, std::string_view b) noexcept;
inline bool startsWithNoCase(std::string_view text, std::string_view prefix) noexcept {
    return !prefix.empty() && equalNoCase(text.substr(0, prefix.size()), prefix);
}

} // namespace devcodec::text
