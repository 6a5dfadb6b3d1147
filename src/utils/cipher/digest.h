// Digests that tell whether data is whole.
#pragma once

#include <cstdint>
#include <initializer_list>
#include <string>
#include <string_view>

namespace devcodec {

enum class DigestKind : std::uint8_t { sha256, sm3 };

// The 32 bytes for the pieces, one after the other.
std::string DigestOf(DigestKind kind, std::initializer_list<std::string_view> pieces);

} // namespace devcodec
