// Network addresses as texts and as bytes, and numbers in the byte order of a protocol.
#pragma once

#include <array>
#include <bit>
#include <concepts>
#include <cstddef>
#include <cstdint>
#include <string>
#include <string_view>

namespace devcodec {

// An IPv4 address as one word, its first number in the lowest byte: "192.168.1.10" is 0x0A01A8C0. Numbers
// that a text lacks are 0.
std::uint32_t ParseIpv4Text(std::string_view text) noexcept;
std::string FormatIpv4Text(std::uint32_t address);

using Ipv6Address = std::array<std::uint8_t, 16>;

// "fe80::1", or "fe80::1/64", whose prefix becomes a mask. Without a prefix the mask stays as it is. False
// when the text is no such address; one that ends like an IPv4 address is not taken.
bool ParseIpv6Text(std::string_view text, Ipv6Address& address, Ipv6Address* mask = nullptr) noexcept;

// The form that devices write: "fe80::0001/64". Groups have four digits, and the first zeros are left out.
std::string FormatIpv6Text(const Ipv6Address& address, const Ipv6Address* mask = nullptr);

// Of a MAC address as text, or of the number that stands for its vendor.
bool IsKnownVendorMac(std::string_view mac, std::uint8_t vendor) noexcept;

// PutNumber(length, header, std::endian::big) writes as many bytes as the number has.
template <std::unsigned_integral Number>
constexpr void PutNumber(Number number, std::uint8_t* bytes, std::endian order) noexcept {
    for (std::size_t i = 0; i < sizeof number; ++i) {
        const std::size_t place = order == std::endian::little ? i : sizeof number - 1 - i;
        bytes[place] = static_cast<std::uint8_t>(number >> 8 * i);
    }
}
template <std::unsigned_integral Number>
constexpr Number GetNumber(const std::uint8_t* bytes, std::endian order) noexcept {
    Number number = 0;
    for (std::size_t i = 0; i < sizeof number; ++i) {
        const std::size_t place = order == std::endian::little ? i : sizeof number - 1 - i;
        number = static_cast<Number>(number | static_cast<Number>(bytes[place]) << 8 * i);
    }
    return number;
}

} // namespace devcodec
