// The settings of traffic flow statistics, which also arrive outside of a configuration's reply.
#pragma once

#include "utils/json/value.h"

#include <devcodec/config/traffic_flow.h>

namespace devcodec {

// pstuExConfig and nMaxExConfigNum arrive set; nothing else of the record is looked at.
void ParseTrafficFlowStatConfig(json::Value table, TrafficFlowStatConfig& config) noexcept;

} // namespace devcodec
