// The network interfaces of a device.

#include "config/configuration.h"

#include <devcodec/config/network.h>

namespace devcodec::config {

namespace {

constexpr std::string_view netModeNames[] = {"adapt", "half10M", "full10M", "half100M", "full100M"};
constexpr std::string_view interfaceTypeNames[] = {"", "Standard", "Manager", "Extend", "HotPlug"};
constexpr std::string_view bondModeNames[] = {"",           "BalanceRR",  "BalanceXOR",
                                              "BalanceTLB", "BalanceALB", "ActiveBackup",
                                              "Broadcast",  "802.3ad",    "Bridge"};
constexpr std::string_view lacpNames[] = {"", "MAC", "IPPort", "IPMAC", "IP", "Port"};

// What all kinds of interfaces have.
constexpr auto address = [](auto& io, auto& r) {
    io.text("IPAddress", r.szIP);
    io.text("SubnetMask", r.szSubnetMask);
    io.text("DefaultGateway", r.szDefGateway);
    io.texts("DnsServers", r.szDnsServers);
    io.flag("DhcpEnable", r.bDhcpEnable);
    io.num("MTU", r.nMTU);
};

constexpr auto plain = [](auto& io, auto& r) {
    address(io, r);
    io.flag("Bonding", r.nBonding, Absent{-1});
    io.text("PhysicalAddress", r.szMacAddress);
    io.flag("Enable", r.bEnable);
    io.flag("DnsAutoGet", r.bDnsAutoGet);
    io.flag("EnableDhcpReservedIP", r.bEnableDhcpReservedIP);
    io.word("NetMode", r.emNetMode, netModeNames);
    io.word("Type", r.emInterfaceType, interfaceTypeNames);
};

constexpr auto bond = [](auto& io, auto& r) {
    address(io, r);
    io.flag("Bonding", r.nBonding, Absent{-1});
    io.text("PhysicalAddress", r.szMacAddress);
    io.text("Name", r.szAlias);
    io.texts("Members", r.szMembers);
    io.word("Mode", r.emBondMode, bondModeNames);
    io.inside("Params", [&](auto& params) { params.word("LACP", r.emLACP, lacpNames); });
};

constexpr auto bridge = [](auto& io, auto& r) {
    address(io, r);
    io.texts("Members", r.szMembers);
    io.flag("Enable", r.bEnable);
    io.flag("DnsAutoGet", r.bDnsAutoGet);
    io.flag("EnableDhcpReservedIP", r.bEnableDhcpReservedIP);
};

constexpr auto host = [](auto& io, auto& r) {
    io.text("Hostname", r.szHostName);
    io.text("Domain", r.szDomain);
    io.text("DefaultInterface", r.szDefInterface);
};

// Every member of the table that is an object is an interface, and its name tells the kind.
bool readInterfaces(json::Value from, CFG_NETWORK_INFO& r) {
    bool all = true;
    const auto add = [&](auto& interfaces, std::int32_t& count, const auto& members, std::string_view name,
                         json::Value value) {
        if (count == std::ssize(interfaces)) {
            all = false;
            return;
        }
        auto& next = interfaces[count++];
        text::toLocal(name, next.szName);
        const Reader io(value);
        members(io, next);
    };
    from.members([&](std::string_view name, json::Value value) {
        if (!value.isObject() || value.size() == 0) return;
        if (name.find("bond") != name.npos)
            add(r.stuBonds, r.nBondNum, bond, name, value);
        else if (name.find("br") != name.npos)
            add(r.stuBridges, r.nBridgeNum, bridge, name, value);
        else
            add(r.stuInterfaces, r.nInterfaceNum, plain, name, value);
    });
    return all;
}

constexpr auto table = [](const Writer& io, const CFG_NETWORK_INFO& r) {
    host(io, r);
    const auto put = [&](const auto& interfaces, std::int32_t count, const auto& members) {
        for (const auto& interface : std::span(interfaces).first(itemsIn(count, std::size(interfaces)))) {
            const Writer named(io.json[text::toUtf8(text::field(interface.szName))]);
            members(named, interface);
        }
    };
    put(r.stuInterfaces, r.nInterfaceNum, plain);
    put(r.stuBonds, r.nBondNum, bond);
    put(r.stuBridges, r.nBridgeNum, bridge);
};

// More interfaces than the record holds are refused: without the others, the device would lose them when the
// table is written back.
std::int32_t parseNetwork(const Configuration&, const char* text, void* output, std::uint32_t size,
                          std::uint32_t* returned) {
    if (size < sizeof(CFG_NETWORK_INFO)) return 0;
    std::memset(output, 0, size);
    const json::Document reply = readReply(text, Result::required, anObject);
    if (!reply.valid()) return 0;

    auto& network = *static_cast<CFG_NETWORK_INFO*>(output);
    bool misfits = false;
    const Reader io(reply["params"]["table"], Missing::kept, {.misfits = &misfits});
    host(io, network);
    if (!readInterfaces(io.json, network) || misfits) return 0;
    if (returned) *returned = sizeof network;
    return 1;
}

constexpr Configuration rows[] = {
    {"Network", writeOnly<CFG_NETWORK_INFO>(table), {}, rootOf(Root::one), parseNetwork},
};

} // namespace

extern const Family networkTables = {rows};

} // namespace devcodec::config
