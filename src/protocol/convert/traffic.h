// The road and what stands on it: signal lights, construction sites, junctions, statistics of the flow.
//
// Every record must arrive zeroed, as the heap hands it out.
#pragma once

#include "utils/json/value.h"

#include <devcodec/traffic.h>

namespace devcodec {

void ParseSignalLightInfo(json::Value light, SignalLightInfo& record) noexcept;
void ParseSignalLightSkewObject(json::Value object, SignalLightSkewObject& record) noexcept;
void ParseConstructionObject(json::Value object, ConstructionObject& record) noexcept;

// From the "Custom" member of a junction's event, which fills the vehicle's features and heading itself.
void ParseJunctionCommInfo(json::Value custom, JunctionCommExtra& record) noexcept;

void ParseVehicleTypeFlow(json::Value types, VehicleTypeFlow& record) noexcept;
void ParseTrafficFlowRecord(json::Value item, TrafficFlowRecord& record) noexcept;
void ParseTrafficFlowStatInfo(json::Value item, TrafficFlowStatInfo& record) noexcept;

} // namespace devcodec
