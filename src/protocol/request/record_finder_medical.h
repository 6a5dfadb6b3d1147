// Patients, tasks and notices of devices in wards and clinics. See record_finder.h.
#pragma once

#include "protocol/request/record_finder.h"

#include <devcodec/request/record_finder_medical.h>

namespace devcodec {

void writeCondition(const ConditionWriter& io, const ClinicNoticeCondition& c);
void writeCondition(const ConditionWriter& io, const InpatientCondition& c);
void writeCondition(const ConditionWriter& io, const WardDeviceCondition& c);
void writeCondition(const ConditionWriter& io, const NursingTaskCondition& c);

void readRecord(const Reader& io, ClinicNoticeRecord& r);
void readRecord(const Reader& io, InpatientRecord& r);
void readRecord(const Reader& io, WardDeviceRecord& r);
void readRecord(const Reader& io, NursingTaskRecord& r);

} // namespace devcodec

namespace devcodec::versions {

// clang-format off

inline constexpr Field clinicNoticeCondition[] = {u32, text(64)};
inline constexpr Field inpatientCondition[] = {text(32), u32, text(64), 2 * u32};
inline constexpr Field wardDeviceCondition[] = {text(64)};
inline constexpr Field nursingTaskCondition[] = {text(64)};
inline constexpr Field clinicNoticeRecord[] = {
    u32, 2 * dateTime, text(128), u32, text(64), text(128), text(64),
};
inline constexpr Field inpatientRecord[] = {
    u32, text(32), u32, array(5, text(32)), 2 * text(64), 3 * u32, text(16), text(8), u32, 2 * dateTimeUtc,
    3 * text(4096), text(64), text(4096), u32, array(50, text(64)), text(64), array(4, u8), u32,
    array(10, text(64)), 2 * text(512), text(32), text(64), text(128), text(64), array(4, u8), text(64),
    text(2048), u32, array(16, text(32)), text(128), text(64), 3 * text(16), 2 * text(64), 2 * dateTimeUtc64,
    2 * u32,
};
inline constexpr Field wardDeviceRecord[] = {
    u32, text(64), text(128), text(32), text(16), text(8), u32, text(24), text(33), array(3, u8), text(33),
    array(3, u8), u32, array(10, text(64)), u32, array(4, u8), text(64), 2 * text(128), text(64),
    array(4, u8), u32,
};
inline constexpr Field nursingTaskRecord[] = {u32, 4 * text(64), text(256), 3 * text(64), 4 * u32, u64};

template <> inline constexpr Layout layoutOf<ClinicNoticeCondition> = clinicNoticeCondition;
template <> inline constexpr Layout layoutOf<InpatientCondition> = inpatientCondition;
template <> inline constexpr Layout layoutOf<WardDeviceCondition> = wardDeviceCondition;
template <> inline constexpr Layout layoutOf<NursingTaskCondition> = nursingTaskCondition;
template <> inline constexpr Layout layoutOf<ClinicNoticeRecord> = clinicNoticeRecord;
template <> inline constexpr Layout layoutOf<InpatientRecord> = inpatientRecord;
template <> inline constexpr Layout layoutOf<WardDeviceRecord> = wardDeviceRecord;
template <> inline constexpr Layout layoutOf<NursingTaskRecord> = nursingTaskRecord;

// clang-format on

} // namespace devcodec::versions
