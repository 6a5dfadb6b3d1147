/*
 * Turns bytes into hexadecimal text and back; encode takes any bytes, while decode gives up at the
 * first pair with a character that valueOf doesn't accept.
 */
#include "utils/hex.h"

#include <cstdint>

namespace devcodec::hex {

namespace {

// 16 and more for a character that is no digit.
unsigned valueOf(char digit) noexcept {
    if (digit >= '0' && digit <= '9') return static_cast<unsigned>(digit - '0');
    // Setting bit 0x20 folds upper case onto lower: 'A' (0x41) and 'a' (0x61) both become 0x61 and
    // give 10.
    const int letter = (digit | 0x20) - 'a';
    return letter >= 0 && letter < 6 ? static_cast<unsigned>(letter) + 10 : 16;
}

} // namespace

std::string encode(std::string_view bytes, Letters letters) {
    const char* digits = letters == Letters::lower ? "0123456789abcdef" : "0123456789ABCDEF";
    std::string text(bytes.size() * 2, '\0');
    char* out = text.data();
    // The cast keeps the shift from dragging a sign along: 0xAF as a negative char would index
    // before digits.
    for (const char byte : bytes) {
        *out++ = digits[static_cast<std::uint8_t>(byte) >> 4];
        *out++ = digits[byte & 15];
    }
    return text;
}

std::optional<std::string> decode(std::string_view text) {
    if (text.size() % 2) return std::nullopt;
    std::string bytes(text.size() / 2, '\0');
    for (std::size_t i = 0; i < bytes.size(); ++i) {
        const unsigned high = valueOf(text[2 * i]), low = valueOf(text[2 * i + 1]);
        if (high > 15 || low > 15) return std::nullopt;
        bytes[i] = static_cast<char>(high << 4 | low);
    }
    return bytes;
}

} // namespace devcodec::hex
