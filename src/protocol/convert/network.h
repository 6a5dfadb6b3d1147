// How a device gets into networks. Records that are read must arrive zeroed.
#pragma once

#include "utils/json/document.h"

#include <devcodec/network.h>

namespace devcodec {

void ParseIPv4Block(json::Value address, IPv4Block& record) noexcept;
void PacketIPv4Block(json::Builder address, const IPv4Block& record);
void ParseIPv6Block(json::Value address, IPv6Block& record) noexcept;
void PacketIPv6Block(json::Builder address, const IPv6Block& record);

// Reading leaves the record alone when there is no network. Writing leaves out what the record doesn't know,
// and the log tells it.
void ParseMobileNetwork(json::Value network, MobileNetworkInfo& record) noexcept;
void PacketMobileNetwork(json::Builder network, const MobileNetworkInfo& record);

} // namespace devcodec
