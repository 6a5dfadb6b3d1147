// Calls, contacts and announcements of door stations and indoor stations. See record_finder.h.
#pragma once

#include "protocol/request/record_finder.h"

#include <devcodec/request/record_finder_intercom.h>

namespace devcodec {

void writeCondition(const ConditionWriter& io, const CallLogCondition& c);
void writeCondition(const ConditionWriter& io, const UserStateCondition& c);
void writeCondition(const ConditionWriter& io, const TalkContactCondition& c);
void writeCondition(const ConditionWriter& io, const VideoCallCondition& c);

void readRecord(const Reader& io, CallLogRecord& r);
void readRecord(const Reader& io, UserStateRecord& r);
void readRecord(const Reader& io, TalkContactRecord& r);
void readRecord(const Reader& io, VideoCallRecord& r);
void readRecord(const Reader& io, SipAccountRecord& r);
void readRecord(const Reader& io, DeviceListRecord& r);
void readRecord(const Reader& io, RingGroupRecord& r);
void readRecord(const Reader& io, AnnouncementRecord& r);
void readRecord(const Reader& io, AlarmLogRecord& r);

} // namespace devcodec

namespace devcodec::versions {

// clang-format off

inline constexpr Field callLogCondition[] = {
    2 * u32, array(16, u32), 2 * u32, array(16, u32), u32, 2 * dateTime,
};
inline constexpr Field userStateCondition[] = {u32, text(32), 4 * u32};
inline constexpr Field talkContactCondition[] = {u32, text(32), u32, text(64)};
inline constexpr Field videoCallCondition[] = {2 * u32, text(64), u32, u64};
inline constexpr Field callLogRecord[] = {
    u32, dateTime, 2 * u32, text(64), u32, text(64), 2 * u32, text(128), u32, dateTimeUtc, u32,
    2 * dateTimeUtc64, 2 * u32,
};
inline constexpr Field userStateRecord[] = {
    u32, dateTime, text(32), u32, text(64), 2 * u32, 2 * dateTime, 3 * u32,
};
inline constexpr Field talkContactRecord[] = {
    u32, dateTime, 2 * text(32), text(16), text(32), text(64), text(40), text(64), u32, array(64, u8),
    3 * text(64), 2 * u32, 4 * text(64), 3 * u32, array(10, text(15)), array(6, u8), u32, text(256),
    dateTimeUtc64, u32,
};
inline constexpr Field videoCallRecord[] = {u32, 2 * text(1024), 2 * text(128), 4 * u32, text(64)};
inline constexpr Field sipAccountRecord[] = {u32, 3 * text(64), text(128), text(32)};
inline constexpr Field deviceListRecord[] = {
    u32, text(32), text(64), text(128), 2 * text(64), 2 * u32, u64, u32,
};
inline constexpr Field ringGroupRecord[] = {5 * u32, 2 * text(128), u32};
inline constexpr Field announcementRecord[] = {
    u32, 2 * dateTime, text(64), text(256), text(16), dateTime, 4 * u32, text(256), text(1024), dateTimeUtc,
    2 * dateTime, text(16),
};
inline constexpr Field alarmLogRecord[] = {
    u32, dateTime, 2 * u32, text(32), u32, text(128), u32, dateTimeUtc64,
};

template <> inline constexpr Layout layoutOf<CallLogCondition> = callLogCondition;
template <> inline constexpr Layout layoutOf<UserStateCondition> = userStateCondition;
template <> inline constexpr Layout layoutOf<TalkContactCondition> = talkContactCondition;
template <> inline constexpr Layout layoutOf<VideoCallCondition> = videoCallCondition;
template <> inline constexpr Layout layoutOf<CallLogRecord> = callLogRecord;
template <> inline constexpr Layout layoutOf<UserStateRecord> = userStateRecord;
template <> inline constexpr Layout layoutOf<TalkContactRecord> = talkContactRecord;
template <> inline constexpr Layout layoutOf<VideoCallRecord> = videoCallRecord;
template <> inline constexpr Layout layoutOf<SipAccountRecord> = sipAccountRecord;
template <> inline constexpr Layout layoutOf<DeviceListRecord> = deviceListRecord;
template <> inline constexpr Layout layoutOf<RingGroupRecord> = ringGroupRecord;
template <> inline constexpr Layout layoutOf<AnnouncementRecord> = announcementRecord;
template <> inline constexpr Layout layoutOf<AlarmLogRecord> = alarmLogRecord;

// clang-format on

} // namespace devcodec::versions
