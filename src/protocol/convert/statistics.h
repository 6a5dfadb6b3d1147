// What counting rules have counted, as events carry it. Devices give another summary when they are asked for
// it, which is a configuration.
#pragma once

#include "utils/json/value.h"

#include <devcodec/statistics.h>

namespace devcodec {

// The record must arrive zeroed, as the heap hands it out.
void ParseEventVideoStatSummary(json::Value summary, EventVideoStatSummary& record) noexcept;

} // namespace devcodec
