// A device's networks: their interfaces, what they can carry, and how well the modem hears.
#pragma once

#include "protocol/request/query.h"

#include <devcodec/request/net_app.h>

#include <string>
#include <vector>

namespace devcodec {

struct CReqNetAppInstance : Request<"netApp.factory.instance", createsObject> {};
struct CReqNetAppDestroy : Request<"netApp.destroy"> {};

// Joins a wireless network by Wi-Fi Protected Setup.
struct CReqControlWifiConnectByWps : Request<"netApp.connectByWps", objectAlways | resultRequired> {
    std::int32_t type = 0;
    std::string ssid;
    std::string apPin;
    std::string wlanPin;
    std::string deviceWlanPin; // the reply: the PIN that the device made

    void write(json::Builder params) const override;
    void read(json::Value params) override { deviceWlanPin = params["info"]["WLanPin"].text(); }
};

struct CReqNetInterfaces : Request<"netApp.getNetInterfaces", objectAlways | resultRequired> {
    std::vector<NetInterfaceInfo> interfaces; // the reply

    void read(json::Value params) override;
};

struct CReqGetPingStatus : Query<"netApp.getPingStatus"> {
    std::string address;    // that the device pings
    PingStatus status = {}; // the reply

    void write(json::Builder params) const override { params["info"]["Address"].text(address); }
    bool complete(json::Value params) const override { return params["status"].present(); }
    void read(json::Value params) override;
};

struct CReqNetAppGetNetResourceStat : Query<"netApp.getNetResourceStat"> {
    NetResourceStat stat = {}; // the reply

    void read(json::Value params) override;
};

struct CReqNetAppGetMobileRSSI : Query<"netApp.getMobileRSSI"> {
    std::uint32_t modem = 0;  // 1 3G, 2 3G1, 3 3G2, 4 3G3
    MobileRssiInfo info = {}; // the reply

    void write(json::Builder params) const override;
    bool complete(json::Value params) const override { return params["info"].present(); }
    void read(json::Value params) override;
};

// What a device tells about its networks in other replies.

struct NetInfo {
    std::string name;
    std::string physicalAddress;
    std::string ipv4Address;
    std::string subnetMask;
    std::string defaultGateway;
    std::int32_t mtu = 0;
    bool dhcpEnable = false;
    bool dnsAutoGet = false;
    std::uint32_t media = 0;
};
inline constexpr auto netInfo = [](auto& io, auto& r) {
    io.text("Names", r.name);
    io.text("PhysicalAddress", r.physicalAddress);
    io.text("IPv4Address", r.ipv4Address);
    io.text("SubnetMask", r.subnetMask);
    io.text("DefaultGateway", r.defaultGateway);
    io.num("MTU", r.mtu);
    io.flag("DhcpEnable", r.dhcpEnable);
    io.flag("DnsAutoGet", r.dnsAutoGet);
    io.num("Media", r.media);
};
inline constexpr auto netInfos = [](auto& io, auto& infos) { io.list("NetInfos", infos, netInfo); };

struct WlanDevice {
    std::string ssid;
    std::int32_t strength = 0;
    std::int32_t authMode = 0;
    std::int32_t encrAlgr = 0;
    std::string encryption;
};
inline constexpr auto wlanDevice = [](auto& io, auto& r) {
    io.text("SSID", r.ssid);
    io.num("Strength", r.strength);
    io.num("AuthMode", r.authMode);
    io.num("EncrAlgr", r.encrAlgr);
    io.text("Encryption", r.encryption);
};
inline constexpr auto wlanDevices = [](auto& io, auto& devices) {
    io.list("wlanDevice", devices, wlanDevice);
};

struct MobileNetworkStatus {
    std::string ipAddress;
    std::string subnetMask;
    std::string defaultGateway;
    std::vector<std::string> dnsServers;
    std::string ipv6Address;
    std::string ipv6DefaultGateway;
    std::uint32_t ipv6Prefix = 0;
    std::vector<std::string> ipv6DnsServers;
    std::string ipv6LinkLocalAddress;
    std::string vendor;
    std::uint32_t network = 0; // 1 Normal, 2 Fiber, 3 Wireless, 4 TD-SCDMA, 5 WCDMA, 6 CDMA1x, 7 CDMA2000,
                               // 8 GSM, 9 GPRS, 10 EDGE, 11 LTE, 12 TD-LTE, 13 FDD-LTE, 14 EVDO
    std::uint32_t state = 0;   // 1 success, 2 dialing, 3 failed
};
inline constexpr std::string_view MobileNetworkNames[] = {
    "",    "Normal", "Fiber", "Wireless", "TD-SCDMA", "WCDMA",   "CDMA1x", "CDMA2000",
    "GSM", "GPRS",   "EDGE",  "LTE",      "TD-LTE",   "FDD-LTE", "EVDO"};
inline constexpr std::string_view MobileStateNames[] = {"", "success", "dialing", "failed"};
inline constexpr auto mobileNetworkStatus = [](auto& io, auto& r) {
    io.text("IPAddress", r.ipAddress);
    io.text("SubnetMask", r.subnetMask);
    io.text("DefaultGateway", r.defaultGateway);
    io.texts("DnsServers", r.dnsServers);
    io.text("IPv6Address", r.ipv6Address);
    io.text("IPv6DefaultGateway", r.ipv6DefaultGateway);
    io.num("IPv6Prefix", r.ipv6Prefix);
    io.texts("IPv6DnsServers", r.ipv6DnsServers);
    io.text("IPv6LinkLocalAddress", r.ipv6LinkLocalAddress);
    io.text("Vendor", r.vendor);
    io.word("Network", r.network, MobileNetworkNames);
    io.word("State", r.state, MobileStateNames);
};

inline constexpr auto modemRssi = [](auto& io, auto& rssi) { io.num("rssi", rssi); };

// ... and what it is asked for.

inline constexpr std::string_view NetInterfaceNames[] = {"", "eth0", "eth2", "3G"};
inline constexpr auto netInterfaceName = [](auto& io, auto& name) {
    io.word("Name", name, NetInterfaceNames);
};

struct WlanScan {
    std::string ssid; // empty: all
    std::string name; // empty: eth2
};
inline constexpr auto wlanScan = []<class Io>(Io& io, auto& r) {
    io.text("SSID", r.ssid, Empty::left);
    io.text("Name", r.name, Empty::left);
    if constexpr (!Io::reading)
        if (r.name.empty()) io.json["Name"] = "eth2";
};

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field netInterfaceInfo[] = {
    4 * u32, 2 * text(260), text(40), text(36), text(260), u32,      array(64, text(64)),
    u32,     text(8),       text(32), text(16), text(24),  text(16),
};
inline constexpr Field pingStatus[] = {2 * u32, array(512, u8)};
inline constexpr Field netResourceStat[] = {7 * u32, 7 * text(16), 7 * u32};
inline constexpr Field mobileRssiInfo[] = {
    12 * u32, text(6), 5 * u32, text(15), u32, text(10), 2 * u32,
};

template <>
inline constexpr Layout layoutOf<NetInterfaceInfo> = netInterfaceInfo;
template <>
inline constexpr Layout layoutOf<PingStatus> = pingStatus;
template <>
inline constexpr Layout layoutOf<NetResourceStat> = netResourceStat;
template <>
inline constexpr Layout layoutOf<MobileRssiInfo> = mobileRssiInfo;

} // namespace devcodec::versions
