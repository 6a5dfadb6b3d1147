#include "protocol/request/parking_space.h"

#include "protocol/convert/vehicle.h"

namespace devcodec {

namespace {

constexpr std::string_view colorNames[] = {"red", "green"};
constexpr Words colors{colorNames, {.anyCase = true, .unknown = -1, .empty = Empty::left}};

constexpr bool isState(std::int32_t state) { return state >= 0 && state <= 2; }

// An unknown colour must not be sent back as red.
constexpr auto light = []<class Io>(Io& io, auto& r) {
    io.word("color", r.emColor, colors);
    if constexpr (Io::reading) {
        io.num("state", r.emState, Default{-1});
        if (!isState(r.emState)) r.emState = -1;
    } else if (isState(r.emState)) {
        io.num("state", r.emState);
    }
};

constexpr auto lightStatus = [](auto& io, auto& r) {
    io.num("delayTime", r.nDelayTime, Absent{-1});
    io.num("keepTime", r.nKeepTime, Absent{-1});
    io.list("lights", r.stuLights, r.nLightNum, light);
};

} // namespace

void CGetParkingSpaceStatus::write(json::Builder params) const {
    Writer(params["condition"]).nums("Lane", lanes);
}

void CGetParkingSpaceStatus::read(json::Value params) {
    heap_.clear();
    const auto space = [&](const Reader& io, ParkingSpaceStatusInfo& r) {
        io.num("Lane", r.nLane);
        io.num("PictureId", r.nPictureId);
        if (io.isSent("TrafficCar")) ParseTrafficCarInfo(io.json["TrafficCar"], heap_, r.stuTrafficCar);
    };
    readObjects(params["status"], spaces, space, most);
}

std::uint32_t CAttachParkingSpaceData::Deserialize(std::string_view received) {
    data = {};
    length_ = 0;
    const std::uint32_t error = Attach::Deserialize(received);
    if (dataOffset > 0 && dataOffset < received.size()) data = received.substr(dataOffset, length_);
    return error;
}

void CReqGetCarPortLightStatus::read(json::Value params) {
    readRecord(params["status"], status, lightStatus);
}
void CReqSetCarPortLightStatus::write(json::Builder params) const {
    Writer(params).object("status", status, lightStatus);
}

} // namespace devcodec
