// Rivers and other waters: how fast they flow, and garbage on their banks.

#include "protocol/event/blocks.h"

#include <devcodec/event/water.h>

namespace devcodec {

namespace {

constexpr std::string_view eventTypeNames[] = {"", "Real", "Alarm"};
constexpr ArrayReader<float, 3, Misfit::reads> readPlace;

void readSpeed(json::Value speed, WaterSpeedInfo& r) noexcept {
    r.fSpeed = speed["Speed"];
    r.fDistance = speed["Distance"];
    ReadPointUnsigned(speed["StartPoint"], r.stuStartPoint);
    ReadPointUnsigned(speed["EndPoint"], r.stuEndPoint);
    readPlace(speed["PhysicalCoordinates"], r.fPhysicalCoordinates);
}

void fillWaterSpeed(EventContext& ctx, json::Value data, DEV_EVENT_WATER_SPEED_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.emEventType = TextToEnum(data["EventType"], eventTypeNames);
    e.nWaterSpeedNum = readList<readSpeed>(data["WaterSpeed"], ctx.heap, e.stuWaterSpeeds);
    e.emStatus = GetJsonIntInRange(data["Status"], 1, 3, 0);
    ParseImageInfo(data["OriginalImage"], e.stuOriginalImage);
    e.fWaterFlowValue = data["WaterFlow"]["Value"];
    e.fSecSpeedValue = data["WaterFlow"]["SecSpeedValue"];
    e.fWaterLevel = data["WaterLevel"];
    e.nAlarmLevel = data["AlarmLevel"];
}

void fillRiverside(EventContext& ctx, json::Value data, DEV_EVENT_RIVERSIDE_GARBAGE_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nDetectRegionNum = readList<ParsePointUnsigned>(data["DetectRegion"], ctx.heap, e.stuDetectRegion);
}

const EventRow rows[] = {
    event<fillWaterSpeed>(0x37b),
    event<fillRiverside>(0x4e6),
};

} // namespace

extern const EventFamily water = {rows};

} // namespace devcodec
