// What this machine knows of its network.
#pragma once

#include <array>
#include <cstdint>
#include <optional>
#include <string_view>

namespace devcodec::platform {

using HardwareAddress = std::array<std::uint8_t, 6>;

// Of the adapter that has this IP address, or else of the first one; loopback doesn't count.
std::optional<HardwareAddress> GetAdapterHardwareAddress(std::string_view ip = {}) noexcept;

// The first port from `first` to `last` that a UDP socket can have at the local address, whose first number
// is in its lowest byte; 0 means any address. The port is free again when the function returns.
std::optional<std::uint16_t> FindFreeUdpPort(std::uint32_t localAddress, std::uint16_t first,
                                             std::uint16_t last) noexcept;

} // namespace devcodec::platform
