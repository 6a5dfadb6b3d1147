// Car parks: lanes and spaces, the vehicles in them, and what the screens at the gate show.
#pragma once

#include "protocol/request/query.h"

#include <devcodec/request/parking.h>

#include <string>
#include <vector>

namespace devcodec {

struct CReqSetOrderState : Request<"trafficParking.setOrderState", objectAlways> {
    std::vector<ParkingOrderState> states;

    void OnSerialize(json::Builder request) const override { // without states there are no "params" at all
        if (!states.empty()) IREQ::OnSerialize(request);
    }
    void write(json::Builder params) const override;
};

struct CReqSetParkInfo : Request<"trafficParking.setParkInfo"> {
    ParkInfo info = {};

    void write(json::Builder params) const override;
};

struct CReqSetParkingRule : Request<"trafficParking.setParkingRule", resultRequired> {
    std::uint32_t parkingTimeThreshold = 0;

    void write(json::Builder params) const override { params["ParkingTimeThreshold"] = parkingTimeThreshold; }
};

struct CReqRemoveParkingCarInfo : Request<"trafficParking.removeParkingCarInfo", resultRequired> {
    std::string parkingNo; // this or a plate must be named
    std::vector<std::string> plateNumbers;

    bool sendable() const override { return !parkingNo.empty() || !plateNumbers.empty(); }
    void write(json::Builder params) const override;
};

// Params of further requests

struct ScreenShow {
    std::uint32_t screenNo = 0;
    std::string text;
    std::int32_t type = 0;
    std::int32_t color = 0;
    std::int32_t rollMode = 0;
    std::uint32_t rollSpeed = 0;
    std::int32_t displayEffect = 0;
    std::uint32_t fontSize = 0;
};
struct Broadcast {
    std::string text;
    std::int32_t type = 0;
};
struct ScreenShowInfo {
    std::vector<ScreenShow> shows;
    std::vector<Broadcast> broadcasts;
    std::uint32_t channel = 0;
};
inline constexpr auto screenShow = [](auto& io, auto& r) {
    io.num("ScreenNo", r.screenNo);
    io.text("Text", r.text);
    io.num("Type", r.type);
    io.num("Color", r.color);
    io.num("RollMode", r.rollMode);
    io.num("RollSpeed", r.rollSpeed);
    io.num("DisplayEffect", r.displayEffect);
    io.num("FontSize", r.fontSize);
};
inline constexpr auto broadcast = [](auto& io, auto& r) {
    io.text("Text", r.text);
    io.num("Type", r.type);
};
inline constexpr auto screenShowInfo = [](auto& io, auto& r) {
    io.list("ScreenShowInfo", r.shows, screenShow);
    io.list("BroadcastInfo", r.broadcasts, broadcast);
    io.num("Channel", r.channel);
};

struct ParkingPlace {
    std::int32_t channel = 0;
    std::string plateNumber;
    std::string parkingNo;
};
inline constexpr auto parkingPlace = [](auto& io, auto& r) {
    io.num("Channel", r.channel);
    io.text("PlateNumber", r.plateNumber);
    io.text("ParkingNo", r.parkingNo);
};

struct ParkingCarInfo : ParkingPlace {
    std::int32_t status = -1; // -1: not sent
    bool needPicData = false;
};
inline constexpr auto parkingCarInfo = [](auto& io, auto& r) {
    parkingPlace(io, r);
    io.num("Status", r.status, Absent{-1});
    io.flag("NeedPicData", r.needPicData, Flag::number);
};

struct ModifyParkingInfo {
    ParkingPlace old;
    ParkingPlace modified;
};
inline constexpr auto modifyParkingInfo = [](auto& io, auto& r) {
    io.object("ParkingInfoOld", r.old, parkingPlace);
    io.object("ModifiedParkingInfo", r.modified, parkingPlace);
};

inline constexpr auto remainSpace = [](auto& io, auto& spaces) { io.num("RemainSpace", spaces); };
inline constexpr auto customText = [](auto& io, auto& text) { io.text("Custom", text); };

// The lights over a parking space, one after the other.
struct ParkingLight {
    std::uint32_t color = 0; // 1 Red, 2 Yellow, 3 Green, 4 Blue, 5 Purple, 6 White, 7 Pink, 8 Cyan
    std::int32_t state = 0;  // 0 to 4: a light in another state isn't sent
    std::int32_t keepTime = 0;
    std::uint32_t colorEx = 0;
};
struct ParkingLightPlan {
    std::int32_t physicalLane = -1; // to 255; below 0: not sent
    std::string customParkNo;
    std::vector<ParkingLight> lights;
    std::uint32_t channel = 0;
};
// False, with nothing written, for a lane that can't be.
bool PacketParkingLightPlan(json::Builder params, const ParkingLightPlan& plan);

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field parkingOrderState[] = {2 * u32};
inline constexpr Field parkInfo[] = {
    text(64),          u32, 2 * text(32), u32,          text(32), 2 * u32,
    2 * array(6, u32), u32, text(128),    3 * text(64), 2 * u32,
};

template <>
inline constexpr Layout layoutOf<ParkingOrderState> = parkingOrderState;
template <>
inline constexpr Layout layoutOf<ParkInfo> = parkInfo;

} // namespace devcodec::versions
