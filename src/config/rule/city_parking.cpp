// Rules about vehicles that stand in a city: at the roadside, in a fire lane, in a parking lot.

#include "config/rule/members.h"

#include <devcodec/rule/city_parking.h>

namespace devcodec::config {

namespace {

constexpr std::string_view groupDirectionNames[] = {"", "Horizontal", "Vertical"};

constexpr auto nonMotorParking = [](auto& io, auto& r) {
    regionRule(io, r);
    io.num("AlarmNum", r.nAlarmNum);
};

constexpr auto fireLane = [](auto& io, auto& r) {
    regionRule(io, r);
    sizeFilter(io, r, Empty::left);
};

// The corners of a parking space keep their places, also when one lacks a number.
constexpr Both corner{ArrayReader<std::int32_t, 2, Misfit::reads, Longer::fits>{}, PacketIntArray2};

constexpr auto parkingSpace = [](auto& io, auto& r) {
    io.num("ID", r.nID);
    whole(io, "Name", r.szName, r.byReserved);
    io.list("Region", r.stuRegion, r.nRegionNum, corner);
};

constexpr auto parkingGroup = [](auto& io, auto& r) {
    io.word("Direction", r.emDirection, groupDirectionNames);
    io.list("ParkingArray", r.stuParkingArray, r.nParkingArrayNum, parkingSpace);
};

constexpr auto parkingLot = [](auto& io, auto& r) {
    io.num("ReportInterval", r.nReportInterval);
    io.num("ConfirmTime", r.nConfirmTime);
    io.flag("SubscribePicture", r.bSubscribePicture);
    io.list("ParkingGroup", r.stuParkingGroup, r.nParkingGroupNum, parkingGroup);
};

const RuleType rows[] = {
    {"CityMotorParking", body<CityMotorParkingRuleInfo>(regionRule)},
    {"CityNonMotorParking", body<CityNonMotorParkingRuleInfo>(nonMotorParking)},
    {"ParkingLotStatusDetection", body<ParkingLotStatusDetectionRuleInfo>(parkingLot)},
    {"FireLaneDetection", body<FireLaneDetectionRuleInfo>(fireLane)},
};

} // namespace

extern const RuleFamily cityParkingRules = {rows};

} // namespace devcodec::config
