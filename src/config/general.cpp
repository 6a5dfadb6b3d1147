// What a device is called, how it locks logins, and what it tells about others and itself.

#include "config/configuration.h"
#include "config/fields.h"

#include <devcodec/config/general.h>

namespace devcodec::config {

namespace {

constexpr auto general = []<class Io>(Io& io, auto& r) {
    io.num("LocalNo", r.nLocalNo);
    io.text("MachineName", r.szMachineName);
    io.text("MachineName1", r.szMachineName1);
    io.text("MachineAddress", r.szMachineAddress);
    io.text("MachineGroup", r.szMachineGroup);
    if constexpr (Io::reading) io.text("MachineID", r.szMachineID);
    io.flag("LockLoginEnable", r.bLockLoginEnable, Flag::number);
    io.num("LockLoginTimes", r.nLockLoginTimes);
    io.num("LoginFailLockTime", r.nLoginFailLockTime);
    io.as("ActivationTime", r.stuActivationTime, timeText);
    io.num("CheckDuration", r.nCheckDuration);
    io.inside({"LocalPolicy", r.abLocalPolicy}, [&](auto& policy) {
        policy.flag("LockLoginEnable", r.bLocalPolicyLockLoginEnable);
        policy.num("CheckDuration", r.nLocalPolicyCheckDuration);
        policy.num("LockLoginTimes", r.nLocalPolicyLockLoginTimes);
        policy.num("LoginFailLockTime", r.nLocalPolicyLoginFailLockTime);
    });
};

// An item without its device or state makes the whole reply useless.
constexpr auto deviceStates = [](auto& io, auto& r) -> bool {
    bool complete = true;
    io.list(self, r.stuRecords, r.nItemNum, [&](auto& item, auto& device) {
        complete = complete && item.isSent("Online") && item.isSent("Device");
        item.flag("Online", device.bOnline);
        item.bytes("Device", device.szDevice);
    });
    return complete;
};

constexpr auto services = [](auto& io, auto& r) { io.texts(self, r.szServices, r.nServiceNum); };

// Older devices give the number as the result.
constexpr auto analyseChannels = [](auto& io, auto& r) {
    const json::Value result = io.origin.reply["result"];
    if (result.isInteger()) r.nChannels = result;
    io.num(self, r.nChannels);
};
constexpr Codec channelCount = readOnly<AnalyseChannelsInfo>(analyseChannels);
constexpr Reading channelReply{
    .result = Result::number, .source = "channels", .noTable = NoTable::emptyRecord};

constexpr Configuration rows[] = {
    {"General", codec<GeneralConfigInfo>(general), {.result = Result::ignored}},
    {"netApp.getRemoteDeviceStatus",
     readOnly<RemoteDeviceStatusInfo>(deviceStates),
     {.result = Result::notFalse, .source = "status", .noTable = NoTable::emptyRecord}},
    {"system.listService",
     readOnly<ServiceListInfo>(services),
     {.clear = Clear::members,
      .result = Result::notFalse,
      .source = "service",
      .noTable = NoTable::passedOver}},
    {"capsManager.get&EventManagerEventHandler",
     readOnly<EventHandlerCapsInfo>(linkageCaps),
     {.clear = Clear::members,
      .result = Result::notFalse,
      .source = "caps",
      .noTable = NoTable::emptyRecord}},
    {"intelli.getVideoAnalyseDeviceChannels", channelCount, channelReply},
    {"devVideoAnalyse.factory.getCollect", channelCount, channelReply},
};

} // namespace

extern const Family generalTables = {rows};

} // namespace devcodec::config
