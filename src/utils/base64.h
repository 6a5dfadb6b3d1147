// Base64 with the standard alphabet, "=" at the end and no line breaks.
#pragma once

#include <cstddef>
#include <string>
#include <string_view>

namespace devcodec::base64 {

std::string encode(const void* bytes, std::size_t size);
inline std::string encode(std::string_view bytes) { return encode(bytes.data(), bytes.size()); }

// A character outside the alphabet ends the text, or counts as absent, as in texts that are broken into
// lines.
enum class Strange { ends, absent };

// "=" may be missing, and nothing is an error.
std::string decode(std::string_view text, Strange strange = Strange::ends);

} // namespace devcodec::base64
