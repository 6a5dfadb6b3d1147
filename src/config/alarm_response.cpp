// What a device does when an alarm or one of its sensors calls for it.

#include "config/configuration.h"

#include <devcodec/config/alarm_response.h>

#include <algorithm>
#include <span>

namespace devcodec::config {

namespace {

constexpr auto bell = [](auto& io, auto& r) {
    io.num("Delay", r.nDelay);
    io.flag("Enable", r.bEnable, Flag::one);
};

constexpr auto phone = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.texts("Contacts", r.szContacts, r.nContactsNum, Empty::written);
};

constexpr auto infraredDetect = [](auto& io, auto& r) {
    auto zones = std::size(r.bEnable); // reading keeps those that a device doesn't have
    io.flags("Enable", r.bEnable, zones);
    io.num("DetectRadius", r.nDetectRadius);
};
constexpr auto recordHandle = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.num("RecordTime", r.nRecordTime);
};
constexpr auto snapHandle = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.num("SnapNum", r.nSnapNum);
};

constexpr auto emergencyStream = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.num("MaxTime", r.nMaxTime);
};
constexpr auto emergencyRecord = []<class Io>(Io& io, auto& r) {
    io.named(self, r.stuStreams, r.nStreamNum, &CFG_EMERGENCY_RECORD_STREAM::szName, emergencyStream);
    if constexpr (Io::reading) return true;
    const auto streams = std::span(r.stuStreams).first(itemsIn(r.nStreamNum, std::size(r.stuStreams)));
    return std::ranges::all_of(streams, [](const auto& stream) { return stream.szName[0] != '\0'; });
};

constexpr Reading ofSensors{.clear = Clear::members,
                            .noTable = NoTable::noRecord,
                            .records = Records::perItem,
                            .otherType = NoTable::noRecord};

constexpr Configuration rows[] = {
    {"AlarmBell",
     codec<CFG_ALARM_BELL_INFO>(bell),
     {.clear = Clear::members, .records = Records::perItem, .otherType = NoTable::passedOver},
     {.root = Root::perRecord}},
    {"PhoneEventNotify", codec<CFG_PHONE_EVENT_NOTIFY_INFO>(phone), {.clear = Clear::nothing}},
    {"IOT_InfraredDetect",
     codec<CFG_IOT_INFRARED_DETECT_INFO>(infraredDetect),
     ofSensors,
     {.root = Root::perRecord}},
    {"IOT_RecordHandle",
     codec<CFG_IOT_RECORD_HANDLE_INFO>(recordHandle),
     ofSensors,
     {.root = Root::perRecord}},
    {"IOT_SnapHandle", codec<CFG_IOT_SNAP_HANDLE_INFO>(snapHandle), ofSensors, {.root = Root::perRecord}},
    {"EmergencyRecordForPull",
     codec<CFG_EMERGENCY_RECORD_FOR_PULL_INFO>(emergencyRecord),
     {.clear = Clear::first, .noTable = NoTable::emptyRecord}},
};

} // namespace

extern const Family alarmResponseTables = {rows};

} // namespace devcodec::config
