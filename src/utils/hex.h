// Bytes as hexadecimal digits, two for each and nothing between them.
#pragma once

#include <optional>
#include <string>
#include <string_view>

namespace devcodec::hex {

enum class Letters { lower, upper };

std::string encode(std::string_view bytes, Letters letters = Letters::lower);

// Reads digits of either case. Nothing when another character is among them or half a byte is missing.
std::optional<std::string> decode(std::string_view text);

} // namespace devcodec::hex
