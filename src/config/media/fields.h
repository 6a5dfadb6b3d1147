// Fields that recur in configurations about images, outputs and audio.
#pragma once

#include "config/fields.h"

namespace devcodec::config::media {

// Most numbers of an image have a byte, which keeps the low bits of a negative one too.
inline constexpr auto byte = [](auto& io, const char* key, auto& field) {
    io.template num<std::int32_t>(key, field);
};

// Four numbers, of which there may be more.
inline constexpr Both region{ReadIntArray4, PacketIntArray4};

} // namespace devcodec::config::media
