// Plates, passages and statistics of traffic and parking devices. See record_finder.h.
#pragma once

#include "protocol/convert/traffic_list.h"
#include "protocol/request/record_finder.h"

#include <devcodec/request/record_finder_traffic.h>

namespace devcodec {

void writeCondition(const ConditionWriter& io, const TrafficListCondition& c);
void writeCondition(const ConditionWriter& io, const TrafficFlowCondition& c);
void writeCondition(const ConditionWriter& io, const VehicleTagCondition& c);
void writeCondition(const ConditionWriter& io, const VehiclePassCondition& c);

void readRecord(const Reader& io, TrafficFlowStatRecord& r);
void readRecord(const Reader& io, VehicleTagRecord& r);
void readRecord(const Reader& io, VehiclePassRecord& r);

// Both lists of plates have the same records.
struct AllowedVehicle : TrafficListRecord {};
struct WantedVehicle : TrafficListRecord {};

inline void readRecord(const Reader& io, AllowedVehicle& r) {
    ParseTrafficListRecord(io.json, TrafficList::allowed, r);
}
inline void readRecord(const Reader& io, WantedVehicle& r) {
    ParseTrafficListRecord(io.json, TrafficList::wanted, r);
}

} // namespace devcodec

namespace devcodec::versions {

// clang-format off

inline constexpr Field trafficListAuthority[] = {2 * u32};
inline constexpr Field trafficListRecord[] = {
    u32, text(16), text(32), 4 * u32, 2 * dateTime, u32, array(16, record(trafficListAuthority)), 4 * u32,
    text(32), 2 * text(64), array(4, u8), 2 * text(128), text(32), text(20),
};
inline constexpr Field trafficListCondition[] = {2 * text(32), 2 * u32, text(64), u32};
inline constexpr Field trafficFlowCondition[] = {5 * u32, dateTime, u32, dateTime, u32};
inline constexpr Field trafficFlowStatRecord[] = {14 * u32, text(64), u32};
inline constexpr Field vehicleTagCondition[] = {2 * dateTime, 5 * u32, text(32), 2 * dateTimeUtc64, u32};
inline constexpr Field vehicleTagRecord[] = {
    3 * u32, text(16), 2 * u32, text(32), text(16), 5 * u32, text(16), 5 * u32, dateTimeUtc, u32, text(8),
    text(16), array(104, u8), dateTimeUtc64, u32,
};
inline constexpr Field vehiclePassCondition[] = {7 * u32, 2 * u64, u32};
inline constexpr Field vehiclePassRecord[] = {
    5 * u32, text(32), text(128), text(32), text(20), text(12), text(64), 9 * u32, 2 * u64,
};

template <> inline constexpr Layout layoutOf<TrafficListCondition> = trafficListCondition;
template <> inline constexpr Layout layoutOf<TrafficFlowCondition> = trafficFlowCondition;
template <> inline constexpr Layout layoutOf<TrafficFlowStatRecord> = trafficFlowStatRecord;
template <> inline constexpr Layout layoutOf<VehicleTagCondition> = vehicleTagCondition;
template <> inline constexpr Layout layoutOf<VehicleTagRecord> = vehicleTagRecord;
template <> inline constexpr Layout layoutOf<VehiclePassCondition> = vehiclePassCondition;
template <> inline constexpr Layout layoutOf<VehiclePassRecord> = vehiclePassRecord;
template <> inline constexpr Layout layoutOf<AllowedVehicle> = trafficListRecord;
template <> inline constexpr Layout layoutOf<WantedVehicle> = trafficListRecord;

// clang-format on

} // namespace devcodec::versions
