// Traffic cameras: the object by which their requests are called, and what junctions are told and asked.
//
// Lanes and the vehicles that pass them are in traffic_snap_lanes.h, the devices that belong to a camera in
// traffic_snap_devices.h, car parks in parking_space.h and strobe.h.
#pragma once

#include "protocol/names/event_names.h"
#include "protocol/request/query.h"
#include "protocol/request/subscription.h"
#include "utils/heap.h"

#include <devcodec/request/traffic_snap.h>

namespace devcodec {

struct CReqTrafficSnapInstance : Request<"trafficSnap.factory.instance", createsObject> {
    std::int32_t channel = -1; // one must be set

    bool sendable() const override { return channel >= 0; }
    void write(json::Builder params) const override { params["channel"] = channel; }
};
struct CReqTrafficSnapDestroy : Request<"trafficSnap.destroy", objectAlways | resultRequired> {};

// The end of a subscription, which these cameras confirm.
template <Method method, class Attached>
struct DetachSnap : Detach<method, Attached> {
    using Detach<method, Attached>::Detach;

    bool OnDeserialize(json::Value reply) override { return reply["result"].flag(); }
};

struct CReqManTrafficSnap : Request<"trafficSnap.manSnap", resultRequired> {}; // takes a picture

// Takes whoever passes these lanes for a violator.
struct CReqForceBreaking : Request<"trafficSnap.forceBreaking", objectAlways | resultRequired> {
    ForceBreakingParams info = {};

    // An unknown violation has the name of all of them, which only their own code may ask for.
    bool sendable() const override {
        const std::string_view name = GetEventNameByCode(info.dwBreakingType);
        return name != "All" || info.dwBreakingType == GetEventCodeByName(name);
    }
    void write(json::Builder params) const override;
};

struct CReqForceLightState : Request<"trafficSnap.forceTrafficLightState", objectAlways | resultRequired> {
    TrafficLightDirectionParams directions = {};

    void write(json::Builder params) const override;
};

// One of the vehicles that passed the junction.
struct CReqTrafficSnapGetJunctionCarInfo : Query<"trafficSnap.getJunctionCarInfo"> {
    JunctionCarParams condition = {};
    JunctionCarInfo info = {}; // the reply; what it points to belongs to the request

    void write(json::Builder params) const override;
    bool complete(json::Value params) const override { return params["info"].present(); }
    void read(json::Value params) override;

private:
    Heap heap_;
};

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field forceBreaking[] = {4 * u32};
inline constexpr Field trafficLightDirection[] = {u32};
inline constexpr Field junctionCarParams[] = {3 * u32};
inline constexpr Field trafficCar = array(sizeof(DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO) / 8, u64);
inline constexpr Field junctionCarInfo[] = {trafficCar};

template <>
inline constexpr Layout layoutOf<ForceBreakingParams> = forceBreaking;
template <>
inline constexpr Layout layoutOf<TrafficLightDirectionParams> = trafficLightDirection;
template <>
inline constexpr Layout layoutOf<JunctionCarParams> = junctionCarParams;
template <>
inline constexpr Layout layoutOf<JunctionCarInfo> = junctionCarInfo;

} // namespace devcodec::versions
