// Fields that recur in configurations.
#pragma once

#include "protocol/convert/members.h"

namespace devcodec::config {

// A flag that some devices send as a number, which the record keeps.
inline constexpr Both numberedFlag{[](json::Value value, auto& field) { field = value; },
                                   [](json::Builder to, const auto& field) { to = field != 0; }};

// Channels that count from 1 on the device and from 0 in the record.
inline constexpr Both channelFromOne{
    [](json::Value value, std::int32_t& channel) { channel = static_cast<std::int32_t>(value.u32() - 1); },
    [](json::Builder to, const std::int32_t& channel) {
        to = static_cast<std::int32_t>(static_cast<std::uint32_t>(channel) + 1);
    }};

// Most numbers of an image have a byte, which keeps the low bits of a negative one too.
inline constexpr auto byte = [](auto& io, const char* key, auto& field) {
    io.template num<std::int32_t>(key, field);
};

// Four numbers, of which there may be more.
inline constexpr Both fourNumbers{ReadIntArray4, PacketIntArray4};

// Callers may hand in all the room they have: what is written are the items that were read and, behind them,
// as far as something stands in the array.
template <class Record, class Count, class IsEmpty>
std::span<Record> withoutEmptyEnd(std::span<Record> records, Count read, const IsEmpty& isEmpty) {
    const std::size_t least = itemsIn(read, records.size());
    while (records.size() > least && isEmpty(records.back())) records = records.first(records.size() - 1);
    return records;
}
inline constexpr auto isZero = [](const auto& record) { return !isSet(record); };

// So with a list in an array of the caller's own whose capacity tells how many items are written.
template <class Io, class Record, class Count, class Members, class IsEmpty = decltype(isZero)>
void listInRoom(const Io& io, const Key& key, std::span<Record> room, Count& read, const Members& members,
                const IsEmpty& isEmpty = isZero) {
    if constexpr (Io::reading) {
        io.list(key, room, read, members);
    } else {
        const auto items = withoutEmptyEnd(room, read, isEmpty);
        io.list(key, items, items.size(), members, room.empty() ? Empty::left : Empty::written);
    }
}

// Which parts of a linkage a device has.
inline constexpr auto linkageCaps = [](auto& io, auto& r) {
    io.flag("TimeSectionEnable", r.bTimeSectionEnable);
    io.flag("RecordEnable", r.bRecordEnable);
    io.flag("AlarmOutEnable", r.bAlarmOutEnable);
    io.flag("PtzLinkEnable", r.bPtzLinkEnable);
    io.flag("SnapshotEnable", r.bSnapshotEnable);
    io.flag("MailEnable", r.bMailEnable);
    io.flag("BeepEnable", r.bBeepEnable);
    io.flag("DejitterEnable", r.bDejitterEnable);
    io.flag("TipEnable", r.bTipEnable);
    io.flag("MonitorTourEnable", r.bMonitorTourEnable);
};

} // namespace devcodec::config
