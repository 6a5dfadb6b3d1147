// The satellite receiver of a vehicle. Positions alone are read by picture.h.
#pragma once

#include "utils/json/value.h"

#include <devcodec/gps_status.h>

namespace devcodec {

// The record must arrive zeroed, as the heap hands it out.
void ParseGpsStatus(json::Value gps, NET_GPS_STATUS_INFO& record) noexcept;

// The alarm code of an item of "AlarmPoints"; -1 for one that is no alarm.
std::int32_t MapGpsAlarmPoint(std::int32_t point) noexcept;

} // namespace devcodec
