// What devices propose for the video analysis of an input.
#pragma once

#include <cstdint>

namespace devcodec::config {

// The method is that of the request which the device answers; kind is the class of scenes.
std::int32_t ParseVideoInAnalyse(const char* method, std::uint32_t kind, const char* text, void* output,
                                 std::uint32_t size);

} // namespace devcodec::config
