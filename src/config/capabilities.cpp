// What a device can do about events and networks.

#include "config/configuration.h"
#include "config/fields.h"

#include <devcodec/config/capabilities.h>

namespace devcodec::config {

namespace {

// The least and the most of a setting, which is 1 to 300 where a device doesn't tell.
template <class Place>
void readRange(json::Value range, Place first, Place last, std::int32_t& told, std::int32_t& least,
               std::int32_t& most) {
    told = range.present();
    least = told ? range[first].i32() : 1;
    most = told ? range[last].i32() : 300;
}

constexpr auto eventManager = [](auto& io, auto& r) {
    linkageCaps(io, r);
    io.flag("MMSEnable", r.bMMSEnable);
    io.flag("SupportAlarmBell", r.bSupportAlarmBell);
    io.flag("SupportAccessControl", r.bSupportAccessControl);
    io.flag("SupportAlarmServer", r.bSupportAlarmServer);
    io.flag("SupportPtzLinkDelay", r.bSupportPtzLinkDelay);
    io.flag("SupportPSTNAlarmServer", r.bSupportPSTNAlarmServer);
    io.flag("VoiceEnable", r.bVoiceEnable);
    io.flag("LogEnable", r.bLogEnable);
    readRange(io.json["RecordLatch"], 0, 1, r.bSupportRecordLatch, r.nRecordLatchMin, r.nRecordLatchMax);
    readRange(io.json["AlarmOutLatch"], 0, 1, r.bSupportAlarmOutLatch, r.nAlarmOutLatchMin,
              r.nAlarmOutLatchMax);
    readRange(io.json["DejitterRange"], "Min", "Max", r.bSupportDejitter, r.nDejitterMin, r.nDejitterMax);
    io.mask("SupportDisableLinkage", r.dwSupportDisableLinkage);
    io.mask("SupportDisableLinkageTimeSection", r.dwSupportDisableLinkageTimeSection);
    io.texts("SupportDelayUploadSeqFileEvents", r.szDelayUploadSeqFileEvents, r.nDelayUploadSeqFileEventsNum);
    io.keeping().inside("TransferOffline", [&](auto& offline) {
        offline.flag("SupportTransferOfflineACK", r.bSupportTransferOfflineACK);
    });
    io.flag("SupportReEnableLinkage", r.bSupportReEnableLinkage);
    io.flag("SupportLightControl", r.bSupportLightControl);
    io.nums("VoicePlayTimesRange", r.nVoicePlayTimesRange, r.nVoicePlayTimesRangeNum);
    io.flag("VoiceLinkFileOptional", r.bVoiceLinkFileOptional);
    io.flag("SupportLightTimeSection", r.bSupportLightTimeSection);
    io.nums("LinkLightBrightRange", r.nLinkLightBrightRange, r.nLinkLightBrightRangeNum);
};

// The same in a list of one.
constexpr auto remoteEventManager = [](auto& io, auto& r) {
    const Reader first(io.json[0], Missing::cleared);
    if (first.json.isNull()) return false;
    eventManager(first, r);
    return true;
};

constexpr auto netType = [](auto& io, auto& name) {
    io.text(self, name);
    return io.json.present();
};
constexpr auto netApp = [](auto& io, auto& r) {
    io.inside("NetAccessPriority", [&](auto& priority) {
        priority.num("NetCardCount", r.nNetCardCount);
        priority.list("NetTypes", r.szNetTypes, r.nNetTypesNum, netType);
    });
};

constexpr Configuration rows[] = {
    {"eventManager.getCaps",
     readOnly<CFG_EVENTMANAGER_CAPS>(eventManager),
     {.clear = Clear::members, .source = "caps"}},
    {"RemoteEventManager.getCaps",
     readOnly<CFG_EVENTMANAGER_CAPS>(remoteEventManager),
     {.clear = Clear::members, .source = "Caps"}},
    {"netApp.getCaps",
     readOnly<NET_NETAPP_CAPS>(netApp),
     {.clear = Clear::first, .source = "caps", .noTable = NoTable::noRecord}},
};

} // namespace

extern const Family capabilitiesTables = {rows};

} // namespace devcodec::config
