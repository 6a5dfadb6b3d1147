// How recorders tell channels.
#pragma once

#include "protocol/convert/members.h"

namespace devcodec::config::storage {

// Devices count channels from 1, applications from 0.
inline constexpr Both channelFromOne{
    [](json::Value number, std::int32_t& channel) {
        channel = static_cast<std::int32_t>(std::int64_t{number.i32()} - 1);
    },
    [](json::Builder number, std::int32_t channel) { number = std::int64_t{channel} + 1; }};

} // namespace devcodec::config::storage
