// The settings of traffic flow statistics, which also arrive outside of a configuration's reply.
#pragma once

#include "utils/json/value.h"

#include <devcodec/config/traffic_flow.h>

namespace devcodec {

// The record's items arrive zeroed, and pstuExConfig and nMaxExConfigNum set.
void ParseTrafficFlowStatConfig(json::Value table, TrafficFlowStatConfig& config) noexcept;

} // namespace devcodec
