// Habits that several families of alarms share.
#pragma once

#include "config/configuration.h"

namespace devcodec::config::alarm {

// Any reply that has a table is taken, whatever its "result" says.
inline constexpr Reading anyReply{.result = Result::ignored};

} // namespace devcodec::config::alarm
