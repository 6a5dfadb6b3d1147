// Laser rangefinders.
#pragma once

#include "protocol/request/query.h"

#include <devcodec/request/laser.h>

namespace devcodec {

struct CReqGetDistanceRes : Query<"LaserDistMeasure.getDistanceRes"> {
    std::uint32_t channel = 0;
    LaserDistance distance = {}; // the reply: the last measurement

    void write(json::Builder params) const override { params["Channel"] = channel; }
    bool complete(json::Value params) const override {
        return params["Distance"].present() || params["Status"].present() ||
               params["OverTimeStatus"].present();
    }
    void read(json::Value params) override {
        readRecord(params, distance, [](const Reader& io, LaserDistance& r) {
            io.num("Distance", r.nDistance);
            io.num("OverTimeStatus", r.nOverTimeStatus);
            r.nStatus = GetJsonIntInRange(io.json["Status"], 0, 7, -1);
        });
    }
};

struct CReqGetLaserDistMeasureCaps : Query<"LaserDistMeasure.getCaps"> {
    std::int32_t channel = 0;
    LaserCaps caps = {}; // the reply

    void write(json::Builder params) const override { params["channel"] = channel; }
    void read(json::Value params) override {
        readRecord(params["caps"], caps, [](const Reader& io, LaserCaps& r) {
            io.flag("Support", r.bSupport);
            io.text("Type", r.szType);
        });
    }
};

// What other measurements give back.
inline constexpr auto laserDistance = [](auto& io, auto& distance) { io.num("distance", distance); };

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field laserDistance[] = {3 * u32};
inline constexpr Field laserCaps[] = {u32, text(32)};

template <>
inline constexpr Layout layoutOf<LaserDistance> = laserDistance;
template <>
inline constexpr Layout layoutOf<LaserCaps> = laserCaps;

} // namespace devcodec::versions
