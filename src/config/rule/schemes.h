// Rule schemes: a table of several rule lists, each with a RuleListBuffer of its own.
#pragma once

#include <cstdint>

namespace devcodec::config {

// The name must be that of a table of rules.
std::int32_t ParseIntelliScheme(const char* name, const char* text, void* schemes, std::uint32_t size,
                                std::uint32_t* returned);
std::int32_t PacketIntelliScheme(const char* name, const void* schemes, std::uint32_t size, char* text,
                                 std::uint32_t textSize);

} // namespace devcodec::config
