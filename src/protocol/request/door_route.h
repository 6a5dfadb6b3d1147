// The routes that an access controller enforces: readers that a card must pass in their order
// (anti-passback), and doors that may not be open together (interlock). A route that was read is set again
// without a loss.
#pragma once

#include "protocol/request/query.h"

#include <string>
#include <vector>

namespace devcodec {

template <class Part>
struct DoorRoute {
    std::int32_t timeSections = 0;
    bool flag = false;
    std::string name;
    std::vector<std::vector<Part>> points;
};
using RepeatEnterRoute = DoorRoute<std::string>; // ids of readers
using ABLockRoute = DoorRoute<std::int32_t>;     // numbers of doors

inline constexpr auto doorRoute = []<class Io>(Io& io, auto& r, const auto& point) {
    io.num("TimeSections", r.timeSections);
    io.flag("Flag", r.flag, Flag::number);
    io.text("Name", r.name);
    if constexpr (Io::reading) { // null is a point, too: one without readers or doors
        for (const json::Value item : io.json["PointInfo"]) {
            const Reader in(item);
            point(in, r.points.emplace_back());
        }
    } else {
        io.list("PointInfo", r.points, point);
    }
};
inline constexpr auto repeatEnterRoute = [](auto& io, auto& r) {
    doorRoute(io, r, [](auto& point, auto& readers) { point.texts("ReaderID", readers, Empty::written); });
};
inline constexpr auto abLockRoute = [](auto& io, auto& r) {
    doorRoute(io, r, [](auto& point, auto& doors) { point.nums("Doors", doors, Empty::written); });
};

// A reply without a route is of no use: set again, it would free the doors.
template <Method method, class Route, const auto& members>
struct GetDoorRoute : Query<method> {
    std::uint32_t index = 0;
    Route route; // the reply

    void write(json::Builder params) const override { params["index"] = index; }
    bool complete(json::Value params) const override { return params["routeInfo"].present(); }
    void read(json::Value params) override { readRecord(params["routeInfo"], route, members); }
};
template <Method method, class Route, const auto& members>
struct SetDoorRoute : Request<method> {
    std::uint32_t index = 0;
    Route route;

    void write(json::Builder params) const override {
        params["index"] = index;
        Writer(params).object("routeInfo", route, members);
    }
};

using ReqAccessCTLManagerGetRepeatEnterRoute =
    GetDoorRoute<"accessControlManager.getRepeatEnterRoute", RepeatEnterRoute, repeatEnterRoute>;
using ReqAccessCTLManagerSetRepeatEnterRoute =
    SetDoorRoute<"accessControlManager.setRepeatEnterRoute", RepeatEnterRoute, repeatEnterRoute>;
using ReqAccessCTLManagerGetABLockRoute =
    GetDoorRoute<"accessControlManager.getABLockRoute", ABLockRoute, abLockRoute>;
using ReqAccessCTLManagerSetABLockRoute =
    SetDoorRoute<"accessControlManager.setABLockRoute", ABLockRoute, abLockRoute>;

// Lets a card begin its route anew.
struct CReqClearRepeatEnter : Request<"accessControlManager.clearRepeatEnter"> {
    std::string cardNo;

    bool sendable() const override { return !cardNo.empty(); }
    void write(json::Builder params) const override { params["CardNo"].text(cardNo); }
};

} // namespace devcodec
