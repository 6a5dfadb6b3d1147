// How a device gets into networks. Records that are read must arrive zeroed.
#pragma once

#include "utils/json/document.h"

#include <devcodec/network.h>

#include <string_view>

namespace devcodec {

// What a modem works with. Some devices write "NOService".
inline constexpr std::string_view MobileWorkModeNames[] = {
    "",   "CDMA1x",    "EVDO", "TD-SCDMA", "WCDMA", "EDGE", "TDD-LTE", "FDD-LTE", "GPRS",
    "NR", "NOSERVICE", "AMPS", "CDMA2000", "GSM",   "LTE",  "TD-LTE",  "Auto"};

void ParseIPv4Block(json::Value address, IPv4Block& record) noexcept;
void PacketIPv4Block(json::Builder address, const IPv4Block& record);
void ParseIPv6Block(json::Value address, IPv6Block& record) noexcept;
void PacketIPv6Block(json::Builder address, const IPv6Block& record);

// Reading leaves the record alone when there is no network. Writing leaves out what the record doesn't know,
// and the log tells it.
void ParseMobileNetwork(json::Value network, MobileNetworkInfo& record) noexcept;
void PacketMobileNetwork(json::Builder network, const MobileNetworkInfo& record);

} // namespace devcodec
