#include "utils/text.h"

#include "utils/heap.h"
#include "utils/platform/code_page.h"

#include <algorithm>
#include <bit>
#include <cstring>

namespace devcodec::text {

namespace {

bool isAscii(std::string_view text) noexcept {
    return std::all_of(text.begin(), text.end(), [](char c) { return static_cast<unsigned char>(c) < 0x80; });
}

unsigned char fold(char c) noexcept {
    return static_cast<unsigned char>(c >= 'A' && c <= 'Z' ? c + ('a' - 'A') : c);
}

std::string_view untilNul(std::string_view text) noexcept { return text.substr(0, text.find('\0')); }

bool continuesCharacter(char c) noexcept { return (c & 0xC0) == 0x80; }

void terminate(char* field, std::size_t length, std::size_t size) noexcept {
    std::memset(field + length, 0, size - length);
}

} // namespace

std::string_view field(const char* field, std::size_t size) noexcept { return {field, strnlen(field, size)}; }

void copy(std::string_view utf8, char* field, std::size_t size) noexcept {
    if (size == 0) return;
    utf8 = untilNul(utf8);
    std::size_t length = utf8.size();
    if (length >= size) {
        length = size - 1;
        std::size_t cut = length;
        while (cut > 0 && length - cut < 4 && continuesCharacter(utf8[cut])) --cut;
        if (!continuesCharacter(utf8[cut])) length = cut; // else it isn't UTF-8, and every byte stands alone
    }
    if (length > 0) std::memcpy(field, utf8.data(), length); // of an empty text the pointer may be null
    terminate(field, length, size);
}

std::string_view wholeCharacters(std::string_view utf8) noexcept {
    std::size_t last = utf8.size(); // becomes the start of the last character
    do {
        if (last == 0 || utf8.size() - last == 4) return utf8; // no UTF-8, every byte stands alone
    } while (continuesCharacter(utf8[--last]));
    const int bytes = std::countl_one(static_cast<unsigned char>(utf8[last])); // 0 for ASCII
    return static_cast<int>(utf8.size() - last) < bytes ? utf8.substr(0, last) : utf8;
}

void toLocal(std::string_view utf8, char* field, std::size_t size) noexcept {
    if (size == 0) return;
    if (platform::codePageIsUtf8() || isAscii(utf8)) return copy(utf8, field, size);
    terminate(field, platform::utf8ToCodePage(untilNul(utf8), field, size - 1), size);
}

char* toLocal(std::string_view utf8, Heap& heap) noexcept {
    utf8 = untilNul(utf8);
    const bool sameSize = platform::codePageIsUtf8() || isAscii(utf8);
    const std::size_t size = utf8.size() * (sameSize ? 1 : 2) + 1; // no code page needs more than twice
    char* local = heap.make<char>(size);
    if (local) toLocal(utf8, local, size);
    return local;
}

std::string toLocal(std::string_view utf8) {
    utf8 = untilNul(utf8);
    if (platform::codePageIsUtf8() || isAscii(utf8)) return std::string(utf8);
    std::string local(utf8.size() * 2, '\0'); // no code page needs more for a character than twice its UTF-8
    local.resize(platform::utf8ToCodePage(utf8, local.data(), local.size()));
    return local;
}

std::string toUtf8(std::string_view local) {
    if (platform::codePageIsUtf8() || isAscii(local)) return std::string(local);
    std::string utf8(local.size() * 3, '\0');
    utf8.resize(platform::codePageToUtf8(local, utf8.data(), utf8.size()));
    return utf8;
}

bool equalNoCase(std::string_view a, std::string_view b) noexcept {
    return a.size() == b.size() &&
           std::equal(a.begin(), a.end(), b.begin(), [](char x, char y) { return fold(x) == fold(y); });
}

bool lessNoCase(std::string_view a, std::string_view b) noexcept {
    return std::lexicographical_compare(a.begin(), a.end(), b.begin(), b.end(),
                                        [](char x, char y) { return fold(x) < fold(y); });
}

} // namespace devcodec::text
