// The settings of traffic flow statistics, which also arrive outside of a configuration's reply.
#pragma once

#include "utils/json/value.h"

#include <devcodec/config/traffic_flow.h>

namespace devcodec {

// The caller has set pstuExConfig and nMaxExConfigNum.
void ParseTrafficFlowStatConfig(json::Value table, TrafficFlowStatConfig& config) noexcept;

} // namespace devcodec
