// Cards, passwords, holidays and passages of devices at doors. See record_finder.h.
#pragma once

#include "protocol/request/record_finder.h"

#include <devcodec/request/record_finder_access.h>

namespace devcodec {

void writeCondition(const ConditionWriter& io, const AccessCardCondition& c);
void writeCondition(const ConditionWriter& io, const AccessPasswordCondition& c);
void writeCondition(const ConditionWriter& io, const AccessHolidayCondition& c);
void writeCondition(const ConditionWriter& io, const AccessEventCondition& c);
void writeCondition(const ConditionWriter& io, const ResidentCardCondition& c);
void writeCondition(const ConditionWriter& io, const AccessAlarmCondition& c);
void writeCondition(const ConditionWriter& io, const DoorStatusLogCondition& c);
void writeCondition(const ConditionWriter& io, const VtoCommonPasswordCondition& c);
void writeCondition(const ConditionWriter& io, const ConsumptionCondition& c);

void readRecord(const Reader& io, AccessCardRecord& r);
void readRecord(const Reader& io, AccessEventRecord& r);
void readRecord(const Reader& io, AccessPasswordRecord& r);
void readRecord(const Reader& io, VtoCommonPasswordRecord& r);
void readRecord(const Reader& io, AccessHolidayRecord& r);
void readRecord(const Reader& io, ResidentCardRecord& r);
void readRecord(const Reader& io, AccessQRCodeRecord& r);
void readRecord(const Reader& io, AccessAlarmRecord& r);
void readRecord(const Reader& io, DoorStatusLogRecord& r);
void readRecord(const Reader& io, ConsumptionRecord& r);

template <>
void fillCallers(AccessCardRecord& card);

} // namespace devcodec

namespace devcodec::versions {

// clang-format off

inline constexpr Field accessCardCondition[] = {2 * text(32), 4 * u32};
inline constexpr Field accessPasswordCondition[] = {text(32)};
inline constexpr Field accessHolidayCondition[] = {text(32)};
inline constexpr Field accessEventCondition[] = {
    u32, text(32), u32, 2 * dateTime, u32, array(6 * 18, u32), 3 * u32, array(40, u8), u32, 2 * dateTimeUtc64,
    2 * u64, u32,
};
inline constexpr Field residentCardCondition[] = {text(32)};
inline constexpr Field accessAlarmCondition[] = {
    text(128), 2 * dateTime, 3 * u32, 2 * u64, u32, array(28, u8),
};
inline constexpr Field doorStatusLogCondition[] = {u32, 2 * dateTime, 2 * dateTimeUtc64, u32};
inline constexpr Field vtoCommonPasswordCondition[] = {text(16), text(256)};
inline constexpr Field consumptionCondition[] = {
    u32, text(256), u32, text(32), u32, 2 * dateTime, text(128), 4 * u32, 2 * u64,
};
inline constexpr Field accessCardRecord[] = {
    u32, dateTime, 2 * text(32), 2 * u32, text(64), u32, array(32, u32), u32, array(32, u32), u32,
    2 * dateTime, u32, array(24, u8), u32, 2 * text(64), 2 * u32, array(4, u8), 2 * u32, array(16, u8), u32,
    array(1020, u8), u32, array(20, text(2048)), text(16), u32, array(12, u32), u32, array(4, u8), u32,
    array(128, u32), u32, array(128, u32), text(32), u32, array(128, u32), 2 * u32, array(64, text(4)),
    text(64), u32, text(200), 2 * u32, 2 * text(32), 2 * text(64), 2 * text(32), text(8), text(64), text(16),
    text(8), text(32), 2 * u32, text(120), text(200), 2 * dateTime, 2 * u32, array(512, text(4)),
    2 * text(32), text(256), text(64), text(32), text(128), dateTime, u32, own(u64), text(8), u32,
    array(6, text(20)), text(256), dateTime, 6 * u32, array(42 * 34, u8), array(128 * 256, u32), u32,
    array(4, u8), dateTimeUtc64, u32, array(4, u8), u32, array(512, text(8)),
};
inline constexpr Field accessEventRecord[] = {
    u32, text(32), text(64), dateTime, 3 * u32, text(32), text(260), text(32), 2 * u32, text(128), 3 * u32,
    text(32), text(16), text(64), text(32), u32, text(30), u8, 2 * u32, dateTime, text(108), text(48),
    2 * dateTime, u32, 2 * text(128), text(20), u32, 2 * text(32), 2 * text(64), 2 * text(32), text(8),
    text(64), text(16), text(8), text(32), 6 * u32, array(260, u8), u32, array(12 * 440, u8), 4 * u32,
    text(512), 3 * u32, dateTime, 2 * u32, text(64), text(256), 5 * u32, array(128, u8), u32, text(128),
    2 * u32, text(128), u32, array(8, text(32)), 2 * u32, array(16, text(128)), text(32), text(128), text(32),
    u32, text(32), 2 * u32, text(32), text(512), u32, array(20, u8), 3 * text(256), 2 * u32, text(128),
    text(32), u64, text(32), 2 * u32, text(64), text(36), u32, dateTimeUtc64, u64, u32,
};
inline constexpr Field accessPasswordRecord[] = {
    u32, dateTime, text(32), 2 * text(64), u32, array(32, u32), text(64), u32, array(32, u32), array(4, u8),
    u32, array(128, u32), u32, array(128, u32), 2 * dateTime, u32, text(20), u32, dateTimeUtc64,
};
inline constexpr Field vtoCommonPasswordRecord[] = {
    u32, dateTime, text(256), text(128), text(16), u32, array(128, u32), 2 * dateTime, 3 * u32, dateTimeUtc64,
};
inline constexpr Field accessHolidayRecord[] = {
    2 * u32, array(32, u32), 2 * dateTime, u32, text(32), text(128),
};
inline constexpr Field residentCardRecord[] = {u32, 2 * text(32), 2 * dateTime, text(32)};
inline constexpr Field accessQRCodeRecord[] = {u32, text(128), u32, 2 * dateTime, text(16), text(32)};
inline constexpr Field accessAlarmRecord[] = {
    u32, text(128), 4 * u32, dateTime, text(32), dateTimeUtc, dateTimeUtc64,
};
inline constexpr Field doorStatusLogRecord[] = {u32, dateTime, u32, text(256), u32, dateTimeUtc64};
inline constexpr Field consumptionRecord[] = {
    2 * u32, dateTime, text(16), text(128), u32, text(12), 4 * u32, text(32), 2 * u32, text(128), 3 * u32,
    text(128), dateTimeUtc64, u32,
};

template <> inline constexpr Layout layoutOf<AccessCardCondition> = accessCardCondition;
template <> inline constexpr Layout layoutOf<AccessPasswordCondition> = accessPasswordCondition;
template <> inline constexpr Layout layoutOf<AccessHolidayCondition> = accessHolidayCondition;
template <> inline constexpr Layout layoutOf<AccessEventCondition> = accessEventCondition;
template <> inline constexpr Layout layoutOf<ResidentCardCondition> = residentCardCondition;
template <> inline constexpr Layout layoutOf<AccessAlarmCondition> = accessAlarmCondition;
template <> inline constexpr Layout layoutOf<DoorStatusLogCondition> = doorStatusLogCondition;
template <> inline constexpr Layout layoutOf<VtoCommonPasswordCondition> = vtoCommonPasswordCondition;
template <> inline constexpr Layout layoutOf<ConsumptionCondition> = consumptionCondition;
template <> inline constexpr Layout layoutOf<AccessCardRecord> = accessCardRecord;
template <> inline constexpr Layout layoutOf<AccessEventRecord> = accessEventRecord;
template <> inline constexpr Layout layoutOf<AccessPasswordRecord> = accessPasswordRecord;
template <> inline constexpr Layout layoutOf<VtoCommonPasswordRecord> = vtoCommonPasswordRecord;
template <> inline constexpr Layout layoutOf<AccessHolidayRecord> = accessHolidayRecord;
template <> inline constexpr Layout layoutOf<ResidentCardRecord> = residentCardRecord;
template <> inline constexpr Layout layoutOf<AccessQRCodeRecord> = accessQRCodeRecord;
template <> inline constexpr Layout layoutOf<AccessAlarmRecord> = accessAlarmRecord;
template <> inline constexpr Layout layoutOf<DoorStatusLogRecord> = doorStatusLogRecord;
template <> inline constexpr Layout layoutOf<ConsumptionRecord> = consumptionRecord;

// clang-format on

} // namespace devcodec::versions
