#include "protocol/convert/geometry.h"

namespace devcodec {

bool ParseRgbaColor(json::Value array, std::uint32_t& color) noexcept {
    std::int32_t channels[4];
    if (!ParseIntArray4(array, channels)) return false;
    color = 0;
    for (int i = 0; i < 4; ++i) color |= (static_cast<std::uint32_t>(channels[i]) & 0xFF) << (8 * i);
    return true;
}

bool PacketRgbaColor(json::Builder array, std::uint32_t color) {
    const std::uint8_t channels[4] = {static_cast<std::uint8_t>(color), static_cast<std::uint8_t>(color >> 8),
                                      static_cast<std::uint8_t>(color >> 16),
                                      static_cast<std::uint8_t>(color >> 24)};
    return ArrayWriter<std::uint8_t, 4>()(array, channels);
}

} // namespace devcodec
