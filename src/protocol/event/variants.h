// Older layouts of event structures, for the next layer of the SDK to choose. Nothing in the library does:
// without a choice, events have their newest layout.
#pragma once

#include <cstdint>

namespace devcodec {

struct EventStructVariant {
    std::uint32_t reserved;
    std::uint32_t code;
    std::uint32_t variant; // of "FaceRecognition", 0x117: 1 for ..._INFO_V1, 2 for _V2, else the newest
};
void SetEventStructVariant(const EventStructVariant& choice) noexcept;
std::uint32_t GetEventStructVariant(std::uint32_t code) noexcept; // 0 without a choice

} // namespace devcodec
