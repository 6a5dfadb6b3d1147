#include "protocol/convert/geometry.h"

namespace devcodec {

int ParsePointArray(json::Value array, std::span<IntPoint> points) noexcept {
    constexpr ArrayReader<std::int32_t, 2, Misfit::keeps, Longer::fits> readPoint;
    std::size_t count = 0;
    for (int i = 0; i < array.size(points.size()); ++i) count += readPoint(array[i], points[count]);
    return static_cast<int>(count);
}

void PacketPointArray(json::Builder array, std::span<const IntPoint> points) {
    for (std::size_t i = 0; i < points.size(); ++i) PacketIntArray2(array[i], points[i]);
}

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
