// The small records that belong to no other subject. See record_finder.h.
#pragma once

#include "protocol/request/record_finder.h"

#include <devcodec/request/record_finder_other.h>

namespace devcodec {

void writeCondition(const ConditionWriter& io, const BurnCaseCondition& c);
void writeCondition(const ConditionWriter& io, const SaleNoticeCondition& c);
void writeCondition(const ConditionWriter& io, const PowerLogCondition& c);
void writeCondition(const ConditionWriter& io, const AppEventCondition& c);
void writeCondition(const ConditionWriter& io, const UserAccountCondition& c);
void writeCondition(const ConditionWriter& io, const PoliceCardCondition& c);
void writeCondition(const ConditionWriter& io, const PoliceCardExCondition& c);

void readRecord(const Reader& io, BurnCaseRecord& r);
void readRecord(const Reader& io, SaleNoticeRecord& r);
void readRecord(const Reader& io, PowerLogRecord& r);
void readRecord(const Reader& io, AppEventRecord& r);
void readRecord(const Reader& io, PoliceCardRecord& r);
void readRecord(const Reader& io, PoliceCardExRecord& r);
void readRecord(const Reader& io, VersionChangeRecord& r);
void readRecord(const Reader& io, UserAccountRecord& r);

} // namespace devcodec

namespace devcodec::versions {

// clang-format off

inline constexpr Field burnCaseCondition[] = {2 * dateTime};
inline constexpr Field saleNoticeCondition[] = {u32, text(64)};
inline constexpr Field powerLogCondition[] = {2 * dateTime, 3 * u32, u8, 2 * dateTimeUtc64, 2 * u32};
inline constexpr Field appEventCondition[] = {7 * u32, 2 * u64};
inline constexpr Field userAccountCondition[] = {text(128)};
inline constexpr Field policeCardCondition[] = {3 * u32, 2 * u64};
inline constexpr Field policeCardExCondition[] = {3 * u32, 2 * u64};
inline constexpr Field burnCaseRecord[] = {
    u32, 2 * dateTime, 3 * u32, 2 * text(128), 2 * array(32, text(32)), text(256), text(128), text(32),
};
inline constexpr Field saleNoticeRecord[] = {u32, dateTime, text(128), u32, text(256), u32, text(64), u32};
inline constexpr Field powerLogRecord[] = {
    u32, dateTime, u32, 3 * u8, 3 * u32, u64, text(128), 2 * u32, dateTimeUtc64, u32,
};
inline constexpr Field appEventRecord[] = {3 * u32, text(30), 2 * u32, 2 * text(256), text(64), u64, u32};
inline constexpr Field policeCardRecord[] = {2 * u32, text(32), text(64), text(32)};
inline constexpr Field policeCardExRecord[] = {2 * u32, text(32), text(64), text(32), u64};
inline constexpr Field versionChangeRecord[] = {u32, 2 * text(32), 3 * text(64), 2 * u64};
inline constexpr Field userAccountRecord[] = {u32, 2 * text(128), text(32), text(128)};

template <> inline constexpr Layout layoutOf<BurnCaseCondition> = burnCaseCondition;
template <> inline constexpr Layout layoutOf<SaleNoticeCondition> = saleNoticeCondition;
template <> inline constexpr Layout layoutOf<PowerLogCondition> = powerLogCondition;
template <> inline constexpr Layout layoutOf<AppEventCondition> = appEventCondition;
template <> inline constexpr Layout layoutOf<UserAccountCondition> = userAccountCondition;
template <> inline constexpr Layout layoutOf<PoliceCardCondition> = policeCardCondition;
template <> inline constexpr Layout layoutOf<PoliceCardExCondition> = policeCardExCondition;
template <> inline constexpr Layout layoutOf<BurnCaseRecord> = burnCaseRecord;
template <> inline constexpr Layout layoutOf<SaleNoticeRecord> = saleNoticeRecord;
template <> inline constexpr Layout layoutOf<PowerLogRecord> = powerLogRecord;
template <> inline constexpr Layout layoutOf<AppEventRecord> = appEventRecord;
template <> inline constexpr Layout layoutOf<PoliceCardRecord> = policeCardRecord;
template <> inline constexpr Layout layoutOf<PoliceCardExRecord> = policeCardExRecord;
template <> inline constexpr Layout layoutOf<VersionChangeRecord> = versionChangeRecord;
template <> inline constexpr Layout layoutOf<UserAccountRecord> = userAccountRecord;

// clang-format on

} // namespace devcodec::versions
