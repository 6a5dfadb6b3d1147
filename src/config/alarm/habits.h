// Habits that several families of alarms share.
#pragma once

#include "config/configuration.h"

namespace devcodec::config::alarm {

// Any reply that has a table is taken, whatever its "result" says.
inline constexpr Reading anyReply{.result = Result::ignored};

// The drivers, for configurations that tell the log why they refuse a call.
std::int32_t parseLogged(const Configuration&, const char* text, void* output, std::uint32_t size,
                         std::uint32_t* returned);
std::int32_t packLogged(const Configuration&, const void* input, std::uint32_t inputSize, char* text,
                        std::uint32_t size);

} // namespace devcodec::config::alarm
