// Small services in a device's network, and the servers that collect data there.

#include "config/configuration.h"

#include <devcodec/config/network_services.h>

namespace devcodec::config {

namespace {

constexpr auto enabled = [](auto& io, auto& r) { io.flag("Enable", r.bEnable); };

constexpr auto appServer = [](auto& io, auto& r) { io.text("Address", r.szAddress); };

constexpr auto radioCaps = [](auto& io, auto& r) {
    io.num("MaxPageSize", r.nMaxPageSize);
    io.num("433GatewayCount", r.n433GatewayCount);
};

constexpr auto collector = [](auto& io, auto& r) {
    io.text("IP", r.szIP);
    io.num("Port", r.nPort);
};

constexpr std::string_view bondNames[] = {"", "Comm", "NetCollection"};

constexpr auto alarmSlot = [](auto& io, auto& r) {
    io.word("Type", r.emType, bondNames, {.anyCase = true, .empty = Empty::null});
    io.keeping().num("Channel", r.nChannel);
};

constexpr Reading oneOrMore{
    .clear = Clear::members, .noTable = NoTable::refusedAsEmpty, .records = Records::perItem};

constexpr Configuration rows[] = {
    {"STP", codec<CFG_STP_INFO>(enabled), {.clear = Clear::nothing, .noTable = NoTable::emptyRecord}},
    {"Telnet", codec<CFG_TELNET_INFO>(enabled), {.clear = Clear::members}},
    {"AIOAppConfig",
     codec<CFG_AIOAPP_CONFIG_INFO>(appServer),
     {.noTable = NoTable::emptyRecord},
     rootOf(Root::one)},
    {"LowRateWPAN.getCaps",
     readOnly<CFG_LOWRATEWPAN_CAPS>(radioCaps),
     {.clear = Clear::nothing, .source = "caps", .noTable = NoTable::emptyRecord}},
    {"NetCollection", codec<CFG_NET_COLLECTION_INFO>(collector), merged(oneOrMore), {.root = Root::perSize}},
    {"AlarmSlotBond", codec<CFG_ALARM_SLOT_BOND_INFO>(alarmSlot), oneOrMore, {.root = Root::perSize}},
};

} // namespace

extern const Family networkServicesTables = {rows};

} // namespace devcodec::config
