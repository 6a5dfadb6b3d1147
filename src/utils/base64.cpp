#include "utils/base64.h"

#include <array>
#include <cstdint>

namespace devcodec::base64 {

namespace {

constexpr std::string_view alphabet = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";
constexpr std::uint8_t outside = 64;

constexpr auto values = [] {
    std::array<std::uint8_t, 256> table{};
    table.fill(outside);
    for (std::uint8_t value = 0; value < alphabet.size(); ++value)
        table[static_cast<std::uint8_t>(alphabet[value])] = value;
    return table;
}();

} // namespace

std::string encode(const void* bytes, std::size_t size) {
    std::string text((size + 2) / 3 * 4, '=');
    char* out = text.data();
    const auto* in = static_cast<const std::uint8_t*>(bytes);
    for (; size >= 3; size -= 3, in += 3) {
        const std::uint32_t group = in[0] << 16 | in[1] << 8 | in[2];
        *out++ = alphabet[group >> 18];
        *out++ = alphabet[group >> 12 & 63];
        *out++ = alphabet[group >> 6 & 63];
        *out++ = alphabet[group & 63];
    }
    if (size) {
        const std::uint32_t group = in[0] << 16 | (size == 2 ? in[1] << 8 : 0);
        *out++ = alphabet[group >> 18];
        *out++ = alphabet[group >> 12 & 63];
        if (size == 2) *out = alphabet[group >> 6 & 63];
    }
    return text;
}

std::string decode(std::string_view text, Strange strange) {
    std::string bytes(text.size() / 4 * 3 + 3, '\0');
    char* out = bytes.data();
    std::uint32_t group = 0;
    int bits = 0;
    for (const char character : text) {
        const std::uint8_t value = values[static_cast<std::uint8_t>(character)];
        if (value == outside) {
            if (strange == Strange::ends) break;
            continue;
        }
        group = group << 6 | value;
        bits += 6;
        if (bits >= 8) {
            bits -= 8;
            *out++ = static_cast<char>(group >> bits);
        }
    }
    bytes.resize(static_cast<std::size_t>(out - bytes.data()));
    return bytes;
}

} // namespace devcodec::base64
