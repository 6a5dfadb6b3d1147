// The satellite receiver of a vehicle, and the alarms of its terminal. Positions alone are read by picture.h.
//
// Every record must arrive zeroed, as the heap hands it out.
#pragma once

#include "utils/json/value.h"

#include <devcodec/gps_status.h>

namespace devcodec {

void ParseGpsStatus(json::Value gps, NET_GPS_STATUS_INFO& record) noexcept;
void ParseVehicleGpsAlarm(json::Value alarm, VehicleGpsAlarmInfo& record) noexcept;

// The alarm code of an item of "AlarmPoints"; -1 for one that is no alarm.
std::int32_t MapGpsAlarmPoint(std::int32_t point) noexcept;

} // namespace devcodec
