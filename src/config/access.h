// What doors and those who pass them have in common.
#pragma once

#include "protocol/convert/members.h"

namespace devcodec::config {

// Opening methods are held plus 1; those that no device has are 0, and go back as -1.
inline constexpr Both openingMethod{
    [](json::Value sent, std::int32_t& method) {
        const std::int32_t number = sent.isNumber() ? sent.i32() : -1; // some devices send 5.0
        method = number >= 0 && number <= 142 ? number + 1 : 0;
    },
    [](json::Builder to, std::int32_t method) { to = std::int64_t{method} - 1; }};

} // namespace devcodec::config
