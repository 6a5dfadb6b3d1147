#include "utils/network.h"

#include "utils/text.h"
#include "utils/tokenizer.h"

#include <algorithm>
#include <arpa/inet.h>
#include <cstdio>

namespace devcodec {

std::uint32_t ParseIpv4Text(std::string_view text) noexcept {
    std::uint32_t address = 0;
    for (int shift = 0; shift < 32 && !text.empty(); shift += 8) {
        const auto [number, rest] = SplitFirstToken(text, ".");
        address |= (static_cast<std::uint32_t>(leadingNumber(number)) & 0xFF) << shift;
        text = rest;
    }
    return address;
}

std::string FormatIpv4Text(std::uint32_t address) {
    std::string text;
    for (int shift = 0; shift < 32; shift += 8)
        text.append(shift ? "." : "").append(std::to_string(address >> shift & 0xFF));
    return text;
}

bool ParseIpv6Text(std::string_view text, Ipv6Address& address, Ipv6Address* mask) noexcept {
    const auto [groups, prefix] = SplitFirstToken(text, "/");
    char terminated[INET6_ADDRSTRLEN] = {};
    if (groups.size() >= sizeof terminated || groups.find('.') != groups.npos) return false;
    std::copy(groups.begin(), groups.end(), terminated);
    if (inet_pton(AF_INET6, terminated, address.data()) != 1) return false;

    if (groups.size() == text.size()) return true;
    int bits = leadingNumber(prefix);
    if (bits < 0 || bits > 128) return false;
    if (mask)
        for (std::uint8_t& byte : *mask) {
            const int own = std::min(bits, 8);
            byte = static_cast<std::uint8_t>(0xFF00 >> own);
            bits -= own;
        }
    return true;
}

std::string FormatIpv6Text(const Ipv6Address& address, const Ipv6Address* mask) {
    constexpr std::size_t groups = 8;
    const auto isZero = [&](std::size_t group) { return !address[2 * group] && !address[2 * group + 1]; };
    std::size_t zeros = 0;
    while (zeros < groups && !isZero(zeros)) ++zeros;
    std::size_t behind = zeros;
    while (behind < groups && isZero(behind)) ++behind;

    std::string text;
    for (std::size_t group = 0; group < groups; ++group) {
        if (group == zeros) text += "::";
        if (group >= zeros && group < behind) continue;
        char digits[8];
        const char* separator = group == 0 || group == behind ? "" : ":";
        std::snprintf(digits, sizeof digits, "%s%02x%02x", separator, address[2 * group],
                      address[2 * group + 1]);
        text += digits;
    }
    if (mask) {
        const auto end = std::find_if(mask->begin(), mask->end(), [](auto byte) { return byte != 0xFF; });
        const auto whole = static_cast<int>(end - mask->begin());
        text += '/' + std::to_string(8 * whole + (end == mask->end() ? 0 : std::countl_one(*end)));
    }
    return text;
}

bool IsKnownVendorMac(std::string_view mac, std::uint8_t vendor) noexcept {
    constexpr std::uint8_t honeywell = 95;
    return vendor == honeywell || text::startsWithNoCase(mac, "00:1f:55") ||
           text::startsWithNoCase(mac, "00:40:84");
}

} // namespace devcodec
