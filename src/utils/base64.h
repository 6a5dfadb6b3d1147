// Base64 with the standard alphabet, "=" at the end and no line breaks.
#pragma once

#include <cstddef>
#include <string>
#include <string_view>

namespace devcodec::base64 {

std::string encode(const void* bytes, std::size_t size);
inline std::string encode(std::string_view bytes) { return encode(bytes.data(), bytes.size()); }

// The bytes up to the first character outside the alphabet, so "=" may be missing and nothing is an error.
std::string decode(std::string_view text);

} // namespace devcodec::base64
