// How applications reach a device, and the servers and platforms at which it signs in by itself.

#include "config/configuration.h"

#include <devcodec/config/registration.h>

namespace devcodec::config {

namespace {

constexpr auto server = [](auto& io, auto& r) {
    io.num("Port", r.nPort);
    io.text("Address", r.szAddress);
    io.flag({"Enable", r.bEnableValid}, r.bEnable);
};

constexpr auto serverGroup = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.text("DeviceID", r.szDeviceID);
    io.list("Servers", r.stuServers, r.nServerNum, server);
};

// The first group has a member of its own; the others stand in a list.
constexpr auto serverGroups = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) r.nRegisterServerNum = io.json["RegisterServer"].present();
    const bool first = r.nRegisterServerNum > 0;
    if (first) io.object("RegisterServer", r.stuRegisterServers[0], serverGroup);

    std::int64_t others = std::int64_t{r.nRegisterServerNum} - first;
    io.list("RegisterServerEx", std::span(r.stuRegisterServers).subspan(first), others, serverGroup);
    if constexpr (Io::reading) r.nRegisterServerNum = static_cast<std::int32_t>(first + others);
};

constexpr std::string_view streamPolicyNames[] = {"", "None", "Quality", "Fluency", "AutoAdapt"};
constexpr std::string_view sendPolicyNames[] = {"Timing", "Event"};

constexpr auto vehicle = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.flag("RepeatEnable", r.bRepeatEnable);
    io.text("DeviceID", r.szDeviceID);
    io.num("SendInterval", r.nSendInterval);
    io.text("Address", r.szAddress);
    io.num("Port", r.nPort);
    io.word("SendPolicy", r.emSendPolicy, sendPolicyNames, {.unknown = -1, .empty = Empty::left});
    io.text("TestAddress", r.szTestAddress);
    io.num("TestPort", r.nTestPort);
};

constexpr auto service = []<class Io>(Io& io, auto& r) {
    io.num("TCPPort", r.nTcpPort);
    io.num("SSLPort", r.nSSLPort);
    io.num("UDPPort", r.nUDPPort);
    io.num("MaxConnections", r.nMaxConnections);
    io.flag("MCASTEnable", r.bMCASTEnable, Flag::one);
    io.num("MCASTPort", r.nMCASTPort);
    io.text("MCASTAddress", r.szMCASTAddress);
    serverGroups(io, r);
    io.word("StreamPolicy", r.emStreamPolicy, streamPolicyNames, {.anyCase = true, .empty = Empty::null});
    if constexpr (Io::reading) // a device that isn't in a vehicle has no unknown policy
        if (io.json["RegisterServerVehicle"].isNull()) return;
    io.object("RegisterServerVehicle", r.stuRegisterServerVehicle, vehicle);
};

constexpr auto sipItem = [](auto& io, auto& r) {
    io.as("id", r.szID, ownText);
    io.as("alarmLevel", r.nAlarmLevel, ownNumber);
};

constexpr auto sipPlatform = []<class Io>(Io& io, auto& r) {
    io.as("Enable", r.bEnable, ownFlag);
    io.as("sipSvrId", r.szSipSvrId, ownText);
    io.as("domain", r.szDomain, ownText);
    io.as("sipSvrIp", r.szSipSvrIp, ownText);
    io.as("deviceId", r.szDeviceId, ownText);
    io.as("password", r.szPassword, ownText);
    io.as("localSipPort", r.nLocalSipPort, ownNumber);
    io.as("sipSvrPort", r.nSipSvrPort, ownNumber);
    io.as("sipRegExpires", r.nSipRegExpires, ownNumber);
    io.as("keepAliveCircle", r.nKeepAliveCircle, ownNumber);
    io.as("maxTimeoutTimes", r.nMaxTimeoutTimes, ownNumber);
    io.as("civilCode", r.szCivilCode, ownText);
    io.as("intervideoID", r.szIntervideoID, ownText);

    // Devices want to be told how long the lists are, but don't tell it themselves.
    if constexpr (Io::reading) {
        r.nChannelInfoNum = r.nAlarmInfoNum = 0;
    } else {
        io.num("channelSum",
               static_cast<std::uint32_t>(itemsIn(r.nChannelInfoNum, std::size(r.stuChannelInfo))));
        io.num("alarmInSum", static_cast<std::uint32_t>(itemsIn(r.nAlarmInfoNum, std::size(r.stuAlarmInfo))));
    }
    io.list("channelInfo", r.stuChannelInfo, r.nChannelInfoNum, sipItem);
    io.list("alarmInfo", r.stuAlarmInfo, r.nAlarmInfoNum, sipItem);
};

constexpr Configuration rows[] = {
    {"DVRIP", codec<CFG_DVRIP_INFO>(service), {.noTable = NoTable::emptyRecord}, rootOf(Root::one)},
    {"VSP_BRUK", codec<CFG_VSP_BRUK_INFO>(sipPlatform), {.clear = Clear::nothing}},
};

} // namespace

extern const Family registrationTables = {rows};

} // namespace devcodec::config
