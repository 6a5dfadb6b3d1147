// The summary of a device's counts, which replies and live data carry.
#pragma once

#include "utils/json/value.h"

#include <devcodec/config/statistics.h>

namespace devcodec {

// Fills a zeroed record; false when there is no summary.
bool ParseVideoStatSummary(json::Value summary, NET_VIDEOSTAT_SUMMARY& record) noexcept;

} // namespace devcodec
