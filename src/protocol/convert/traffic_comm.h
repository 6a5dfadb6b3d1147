// What a device knows about a vehicle besides its plate: who sits in it, its tag, exhaust, lane and region.
// Most traffic events carry it as "CommInfo".
//
//     ParseTrafficCommInfo(data["CommInfo"], heap, e.stuCommInfo);
//
// Every record must arrive zeroed, as the heap hands it out. What the records point to lives in the heap.
#pragma once

#include "utils/heap.h"
#include "utils/json/value.h"

#include <devcodec/traffic.h>

#include <string_view>

namespace devcodec {

void ParseTrafficCommInfo(json::Value info, Heap& heap, EVENT_COMM_INFO& record) noexcept;

void ParseRfidEleTagInfo(json::Value tag, RfidEleTagInfo& record) noexcept;

// Where a notification says that the event's picture and video are, in the local code page. Empty paths stay
// null in the record. The others have the room that applications count on, however short they are.
void CopyPicturePaths(std::string_view file, std::string_view ftp, std::string_view video, Heap& heap,
                      EVENT_COMM_INFO& record) noexcept;

} // namespace devcodec
