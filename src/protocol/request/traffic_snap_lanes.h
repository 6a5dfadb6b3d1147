// The lanes that a traffic camera watches, and the vehicles that pass them.
#pragma once

#include "protocol/request/traffic_snap.h"

#include <vector>

namespace devcodec {

struct CReqTrafficSnapQueryLaneInfo : Query<"trafficSnap.getLanesState"> {
    std::int32_t lane = -1;    // -1: all
    LanesStateInfo state = {}; // the reply

    void write(json::Builder params) const override { params["condition"]["LaneNumber"] = lane; }
    bool complete(json::Value params) const override { return params["state"].present(); }
    void read(json::Value params) override;
};

class LaneTarget : public IREQ {
public:
    std::int32_t lane = -1;

protected:
    explicit LaneTarget(std::string_view method) noexcept : IREQ(method, objectAlways) {}

    void write(json::Builder params) const override {
        params["condition"]["LaneNumber"] = lane;
        params["proc"];
    }
};
struct CAttachLanesState
    : Attach<"trafficSnap.attachLanesState", "client.notifyLanesState", NamedBy::nothing, LaneTarget> {
    LanesStateInfo state = {}; // of the last notification

    void read(json::Value params) override;
};
using CDetachLanesState = DetachSnap<"trafficSnap.detachLanesState", CAttachLanesState>;

class CarPassTarget : public IREQ {
protected:
    explicit CarPassTarget(std::string_view method) noexcept : IREQ(method, objectAlways) {}

    void write(json::Builder params) const override { params["condition"]; }
};
struct CAttachCarPassInfo
    : Attach<"trafficSnap.attachCarPassInfo", "client.notifyCarPassInfo", NamedBy::session, CarPassTarget> {
    std::vector<CarPassInfo> cars; // of the last notification

    void read(json::Value params) override;
};
using CDetachCarPassInfo = DetachSnap<"trafficSnap.detachCarPassInfo", CAttachCarPassInfo>;

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field laneState[] = {2 * u32, array(8, u32), 5 * u32};
inline constexpr Field laneLight[] = {4 * u32};
inline constexpr Field lanesState[] = {u32, array(32, record(laneState)), record(laneLight)};
inline constexpr Field carPass[] = {6 * u32, array(9, u32)};

template <>
inline constexpr Layout layoutOf<LaneStateInfo> = laneState;
template <>
inline constexpr Layout layoutOf<LaneLightInfo> = laneLight;
template <>
inline constexpr Layout layoutOf<LanesStateInfo> = lanesState;
template <>
inline constexpr Layout layoutOf<CarPassInfo> = carPass;

} // namespace devcodec::versions
