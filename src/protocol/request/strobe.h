// Barriers at car parks and toll lanes. The object is that of CReqTrafficSnapInstance.
#pragma once

#include "protocol/request/request.h"
#include "utils/versions.h"

#include <devcodec/request/strobe.h>

namespace devcodec {

struct CReqOpenStrobe : Request<"trafficSnap.openStrobe", resultRequired> {
    OpenStrobeParams info = {};

    void write(json::Builder params) const override;
};

struct CReqCloseStrobe : Request<"trafficSnap.closeStrobe", objectAlways | resultRequired> {
    CloseStrobeParams info = {};

    void write(json::Builder params) const override;
};

// Both hold by a schedule.
struct CReqAlwaysOpenStrobe : Request<"trafficSnap.alwaysOpenStrobe", resultRequired> {
    AlwaysOpenStrobeParams info = {};

    void write(json::Builder params) const override;
};
struct CReqForbidOpenStrobe : Request<"trafficSnap.forbidOpenStrobe", objectAlways | resultRequired> {
    ForbidOpenStrobeParams info = {};

    void write(json::Builder params) const override;
};

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field openStrobe[] = {u32, text(64), 2 * u32, text(32), 4 * u32, text(32)};
inline constexpr Field closeStrobe[] = {2 * u32, 2 * text(32)};
inline constexpr Field alwaysOpenStrobe[] = {u32, array(sizeof(WeekSchedule) / 4, u32), u32};
inline constexpr Field forbidOpenStrobe[] = {3 * u32, array(sizeof(WeekSchedule) / 4, u32)};

template <>
inline constexpr Layout layoutOf<OpenStrobeParams> = openStrobe;
template <>
inline constexpr Layout layoutOf<CloseStrobeParams> = closeStrobe;
template <>
inline constexpr Layout layoutOf<AlwaysOpenStrobeParams> = alwaysOpenStrobe;
template <>
inline constexpr Layout layoutOf<ForbidOpenStrobeParams> = forbidOpenStrobe;

} // namespace devcodec::versions
