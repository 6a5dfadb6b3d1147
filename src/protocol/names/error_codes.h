// What a device's refusal means in the library's own error codes.
#pragma once

#include "utils/json/value.h"

#include <cstdint>
#include <optional>

namespace devcodec {

// The codes that the library gives itself; all others come from devices.
namespace error {
inline constexpr std::uint32_t outOfMemory = 0x80000001;
inline constexpr std::uint32_t badParameter = 0x80000007;
inline constexpr std::uint32_t badReply = 0x80000015; // malformed, or refused for an unknown reason
inline constexpr std::uint32_t notSupported = 0x80000017;
} // namespace error

std::optional<std::uint32_t> MapDeviceErrorCode(std::uint32_t deviceCode) noexcept;

// The error code of a reply whose "result" is false; the device's own code goes to the log.
std::uint32_t ParseReplyErrorCode(json::Value reply) noexcept;

} // namespace devcodec
