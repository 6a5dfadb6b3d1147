// Entries of the lists of plates that traffic and parking devices keep.
#pragma once

#include "utils/json/document.h"

#include <devcodec/traffic_list.h>

namespace devcodec {

enum class TrafficList { allowed, wanted }; // vehicles that may pass, and those that are looked for

// The record must arrive zeroed, and stays so when there is no entry.
void ParseTrafficListRecord(json::Value entry, TrafficList list, TrafficListRecord& record) noexcept;
void PacketTrafficListRecord(json::Builder entry, TrafficList list, const TrafficListRecord& record);

} // namespace devcodec
