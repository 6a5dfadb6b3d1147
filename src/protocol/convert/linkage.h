// The "EventHandler" of a device, which alarms, detections and rules carry: read into an EventHandlerInfo and
// written back.
//
//     io.object("EventHandler", r.stuEventHandler, linkage);   // in a description of members, either record
//     io.object("EventHandler", r, scheduledLinkage);          // r has stuEventHandler and stuTimeSection
//
//     ParseEventHandler(rule["EventHandler"], body.stuEventHandler);
#pragma once

#include "protocol/convert/layouts.h"
#include "utils/json/document.h"

#include <devcodec/linkage.h>

namespace devcodec {

// Members that the device doesn't send are marked so, whatever the record held. Only what never comes from a
// device stays as it was: the reserved fields, and "OnVideoMessageEn" with its mark.
void ParseEventHandler(json::Value handler, EventHandlerInfo& info) noexcept;
void PacketEventHandler(json::Builder handler, const EventHandlerInfo& info);

// The same for records that hold the week's schedule apart from the linkage; rules have longer days. Writing
// takes the first seven days from there; an eighth comes from the linkage's own schedule.
using EventHandlerSchedule = TimeSection[7][6];
using RuleSchedule = TimeSection[7][10];
void ParseEventHandlerSchedule(json::Value handler, EventHandlerInfo& info,
                               EventHandlerSchedule& schedule) noexcept;
void ParseEventHandlerSchedule(json::Value handler, EventHandlerInfo& info, RuleSchedule& schedule) noexcept;
void PacketEventHandlerSchedule(json::Builder handler, const EventHandlerInfo& info,
                                const EventHandlerSchedule& schedule);
void PacketEventHandlerSchedule(json::Builder handler, const EventHandlerInfo& info,
                                const RuleSchedule& schedule);

// The linkage with a dwSize. Before it is read, versions::clear() has made it, or the record around it.
void ParseEventHandler(json::Value handler, EventHandlerInfoEx& info) noexcept;
void PacketEventHandler(json::Builder handler, const EventHandlerInfoEx& info);
template <>
inline constexpr versions::Layout versions::layoutOf<EventHandlerInfoEx> = versions::eventHandler;

inline constexpr auto linkage = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading)
        ParseEventHandler(io.json, r);
    else
        PacketEventHandler(io.json, r);
};
inline constexpr auto scheduledLinkage = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading)
        ParseEventHandlerSchedule(io.json, r.stuEventHandler, r.stuTimeSection);
    else
        PacketEventHandlerSchedule(io.json, r.stuEventHandler, r.stuTimeSection);
};

// The same "EventHandler" where it names only alarm outputs, in an AlarmOutLinkInfo.
inline constexpr auto alarmOutLinkage = [](auto& io, auto& r) {
    io.flag("AlarmOutEnable", r.bAlarmOutEnable);
    io.flag("AlarmBellEnable", r.bAlarmBellEnable);
    io.nums("AlarmOutChannels", r.nAlarmOutChannels, r.nAlarmOutChannelNum);
};

} // namespace devcodec
