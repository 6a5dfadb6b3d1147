/*
 * Converts between UTF-16 and the local code page by way of UTF-8 and single code points. In both
 * directions a take overload removes one character from the front of a view, and the loop writes
 * it in the other encoding until the view is empty. Both overloads remove at least one unit, even
 * from a wrong spelling, so the loops end.
 */
#include "utils/utf16.h"

#include "utils/text.h"

namespace devcodec::text {

namespace {

constexpr char32_t wrong = '?';

// Takes the first character of a text, which isn't empty.
char32_t take(std::u16string_view& text) noexcept {
    const char32_t unit = text[0], next = text.size() > 1 ? text[1] : 0;
    text.remove_prefix(1);
    if (unit < 0xD800 || unit >= 0xE000) return unit;
    // Only the one unit is gone by now, so a character behind a lone half is still read by itself.
    if (unit >= 0xDC00 || next < 0xDC00 || next >= 0xE000) return wrong; // half a pair
    text.remove_prefix(1);
    // D83D DE00 gives 0x10000 + (0x3D << 10) + 0x200 = 0x1F600.
    return 0x10000 + ((unit - 0xD800) << 10) + (next - 0xDC00);
}

char32_t take(std::string_view& text) noexcept {
    const auto byte = [&](std::size_t i) { return static_cast<unsigned char>(text[i]); };
    const std::size_t size = byte(0) < 0x80 ? 1 : byte(0) < 0xE0 ? 2 : byte(0) < 0xF0 ? 3 : 4;
    const bool begins = size == 1 || (byte(0) >= 0xC0 && byte(0) < 0xF8); // else it is the rest of another
    char32_t character = size == 1 ? byte(0) : byte(0) & (0x7F >> size);
    std::size_t read = 1;
    // Stops before a byte that doesn't continue the character, which leaves that byte to the next
    // call.
    while (read < size && read < text.size() && (byte(read) & 0xC0) == 0x80)
        character = character << 6 | (byte(read++) & 0x3F);
    // C0 80 would spell 0 in two bytes; 0 is below 0x80, so it counts as wrong.
    constexpr char32_t least[] = {0, 0, 0x80, 0x800, 0x10000}; // that needs so many bytes
    const bool good = begins && read == size && character >= least[size] && character < 0x110000 &&
                      (character < 0xD800 || character >= 0xE000);
    text.remove_prefix(read);
    return good ? character : wrong;
}

void append(std::string& utf8, char32_t character) {
    if (character < 0x80) {
        utf8 += static_cast<char>(character);
        return;
    }
    const int following = character < 0x800 ? 1 : character < 0x10000 ? 2 : 3;
    // The cast keeps the low byte: for 0x20AC, 0xFF << 5 leaves E0, and 0x20AC >> 12 adds 2, which
    // makes E2. The bytes 82 and AC follow.
    utf8 += static_cast<char>(0xFF << (7 - following) | character >> 6 * following);
    for (int i = following - 1; i >= 0; --i) utf8 += static_cast<char>(0x80 | (character >> 6 * i & 0x3F));
}

} // namespace

std::string fromUtf16(std::u16string_view text) {
    std::string utf8;
    while (!text.empty()) append(utf8, take(text));
    return toLocal(utf8);
}

std::u16string toUtf16(std::string_view local) {
    const std::string utf8 = toUtf8(local);
    std::u16string text;
    for (std::string_view left = utf8; !left.empty();) {
        const char32_t character = take(left);
        if (character < 0x10000) {
            text += static_cast<char16_t>(character);
        } else {
            // 0xD7C0 is 0xD800 less 0x10000 >> 10, which saves a subtraction: 0x1F600 >> 10 is
            // 0x7D and gives D83D.
            text += static_cast<char16_t>(0xD7C0 + (character >> 10));
            text += static_cast<char16_t>(0xDC00 + (character & 0x3FF));
        }
    }
    return text;
}

} // namespace devcodec::text
