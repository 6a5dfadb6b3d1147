#include "protocol/convert/network.h"

#include "protocol/convert/members.h"
#include "utils/log.h"

namespace devcodec {
namespace {

// What addresses of both kinds have.
constexpr auto anyAddress = [](auto& io, auto& r) {
    io.text("IPAddress", r.szIPAddress);
    io.text("DefaultGateway", r.szDefaultGateway);
    io.flag("DhcpEnable", r.bDhcpEnable);
    io.flag("DnsServerEnable", r.bDnsServerEnable);
    io.texts("DnsServers", r.szDnsServers, r.nDnsServerNum, Empty::null);
};

constexpr auto ipv4 = [](auto& io, auto& r) {
    anyAddress(io, r);
    io.text("SubnetMask", r.szSubnetMask);
    io.flag("EnableDhcpReservedIP", r.bEnableDhcpReservedIP);
    io.flag("DnsAutoGet", r.bDnsAutoGet);
};

constexpr auto ipv6 = []<class Io>(Io& io, auto& r) {
    anyAddress(io, r);
    io.text("LinkLocalAddress", r.szLinkLocalAddress);
    io.text("GlobalAddress", r.szGlobalAddress);
    io.num("Prefix", r.nPrefix);
    if constexpr (Io::reading) // some devices have another name for it
        if (!io.isSent("DnsServerEnable")) io.flag("bDnsServerEnable", r.bDnsServerEnable);
};

constexpr std::string_view apnNames[] = {"", "CTNET", "CMNET", "UNINET", "CTLTE", "3GNET"};
constexpr std::string_view authModeNames[] = {"", "No", "PAP", "CHAP"};
constexpr std::string_view dayTacticNames[] = {"", "ByFlux", "ByTime"};
constexpr std::string_view dayActionNames[] = {"", "Nothing", "3GNetDown"};

// One member for two fields: emAPN has the number of a known name, 0 for another one, which szAPN tells, and
// -1 for none.
constexpr auto accessPoint = []<class Io>(Io& io, auto& r) {
    if (Io::reading || r.emAPN == 0) io.text("APN", r.szAPN);
    if (Io::reading || r.emAPN > 0) io.word("APN", r.emAPN, apnNames);
    if constexpr (Io::reading)
        if (!io.isSent("APN")) r.emAPN = -1;
};

// What both SIM cards have.
constexpr auto sim = [](auto& io, auto& r) {
    accessPoint(io, r);
    io.word({"AuthMode", r.emAuthMode}, r.emAuthMode, authModeNames);
    io.text("UserName", r.szUserName);
    io.text("Password", r.szPassword);
    io.text("DailNumber", r.szDailNumber);
    io.text("PIN", r.szPIN);
};

constexpr auto sim2 = [](auto& io, auto& r) {
    sim(io, r);
    io.flag("RoamingEnable", r.bRoamingEnable, Flag::one);
};

constexpr auto mobileNetwork = []<class Io>(Io& io, auto& r) {
    io.flag("Enable", r.bEnable, Flag::one);
    if constexpr (Io::reading) io.num("Index", r.nIndex);
    io.num("KeepAlive", r.nKeepAlive);
    sim(io, r);
    io.flag("AutoDial", r.bAutoDial, Flag::one);
    io.as("TimeSection", r.stuTimeSection, timeSections);
    io.as({"3GFluxTactic", r.em3GFluxTactic}, r.em3GFluxTactic, oneMore);
    if constexpr (Io::reading)
        if (r.em3GFluxTactic < 0 || r.em3GFluxTactic > 2) r.em3GFluxTactic = 0;
    io.num("3GFluxUp", r.n3GFluxUp);
    io.num("3GFlux", r.n3GFlux);
    io.word({"Day3GFluxTactic", r.emDay3GFluxTactic}, r.emDay3GFluxTactic, dayTacticNames);
    io.num("Day3GFluxUp", r.nDay3GFluxUp);
    io.num("Day3GFluxUse", r.nDay3GFluxUse);
    io.word({"Day3GFluxAction", r.emDay3GFluxAction}, r.emDay3GFluxAction, dayActionNames);
    if (Io::reading || r.emWorkMode != -1) io.word("WorkMode", r.emWorkMode, MobileWorkModeNames);
    io.flag("Activate", r.bActivate, Flag::one);
    io.text("CardNum", r.szCardNum);
    io.text("IMEI", r.szIMEI);
    io.text("ICCID", r.szICCID);
    io.num("SIMCfg", r.nSIMCfg);
    io.object("SIM2", r.stuSIM2, sim2);
};

void tellUnknown(const MobileNetworkInfo& r) noexcept {
    const auto tell = [](bool unknown, const char* what) {
        if (unknown) log::warn()("%s of a mobile network is unknown", what);
    };
    tell(r.emAPN == -1, "APN");
    tell(r.emAuthMode == 0, "emAuthMode");
    tell(r.em3GFluxTactic == 0, "3GFluxTactic");
    tell(r.emDay3GFluxTactic == 0, "Day3GFluxTactic");
    tell(r.emDay3GFluxAction == 0, "Day3GFluxAction");
    tell(r.emWorkMode == -1, "emWorkMode");
    tell(r.stuSIM2.emAPN == -1, "APN of SIM2");
    tell(r.stuSIM2.emAuthMode == 0, "emAuthMode of SIM2");
}

} // namespace

void ParseIPv4Block(json::Value address, IPv4Block& r) noexcept {
    Reader io(address);
    ipv4(io, r);
}
void PacketIPv4Block(json::Builder address, const IPv4Block& r) {
    Writer io(address);
    ipv4(io, r);
}
void ParseIPv6Block(json::Value address, IPv6Block& r) noexcept {
    Reader io(address);
    ipv6(io, r);
}
void PacketIPv6Block(json::Builder address, const IPv6Block& r) {
    Writer io(address);
    ipv6(io, r);
}

void ParseMobileNetwork(json::Value network, MobileNetworkInfo& r) noexcept {
    if (network.isNull()) return;
    Reader io(network);
    mobileNetwork(io, r);
}

void PacketMobileNetwork(json::Builder network, const MobileNetworkInfo& r) {
    tellUnknown(r);
    Writer io(network);
    mobileNetwork(io, r);
}

} // namespace devcodec
