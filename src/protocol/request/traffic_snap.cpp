#include "protocol/request/traffic_snap.h"

#include "protocol/convert/vehicle.h"

namespace devcodec {

namespace {

constexpr std::string_view lightDirections[] = {"Straight", "TurnLeft", "TurnRight", "U-Turn"}; // by bit
constexpr std::string_view recencies[] = {"", "Newest", "Oldest"};

} // namespace

void CReqForceBreaking::write(json::Builder params) const {
    const json::Builder to = params["info"];
    to["laneMask"] = info.nLaneMask;
    to["breakingType"] = GetEventNameByCode(info.dwBreakingType);
    to["lastRecognized"] = info.bLastRecognized != 0;
}

void CReqForceLightState::write(json::Builder params) const {
    for (std::size_t bit = 0; bit < std::size(lightDirections); ++bit)
        if (directions.dwDirectionMask >> bit & 1) params["direction"].append() = lightDirections[bit];
}

void CReqTrafficSnapGetJunctionCarInfo::write(json::Builder params) const {
    params["condition"]["Recency"] = EnumToText(condition.emRecency, recencies);
    params["condition"]["Index"] = condition.nIndex;
}

void CReqTrafficSnapGetJunctionCarInfo::read(json::Value params) {
    heap_.clear();
    versions::clear(info);
    const json::Value car = params["info"]["TrafficCar"];
    if (car.present()) ParseTrafficCarInfo(car, heap_, info.stuTrafficCar);
}

} // namespace devcodec
