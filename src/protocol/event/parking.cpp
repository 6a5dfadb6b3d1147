// Vehicles that stop or park where they may not.

#include "protocol/event/blocks.h"

#include <devcodec/event/parking.h>

namespace devcodec {

namespace {

void readRelation(json::Value data, TrafficParkingRelateInfo& r) noexcept {
    r.nRelateIndex = numberOr(data["RelateIndex"], -1);
    data["Custom"]["RegionInfo"]["Name"].text(r.szName);
}

void fillParking(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_PARKING_INFO& e) {
    readTraffic(ctx, data, e);
    constexpr std::uint32_t tidalLane = 7; // a type that only this event knows
    if (data["TrafficCar"]["LaneType"].str() == "TidalLane") e.stuTrafficCar.emLaneType = tidalLane;
    if (data["PresetID"].isNull()) e.nPresetID = static_cast<std::int32_t>(ctx.event["PtzPresetId"].u32());

    ParseUtcSeconds(data["StartParking"], e.stuStartParking);
    e.nParkingAllowedTime = data["ParkingAllowedTime"];
    e.nParkingDuration = data["ParkingDuration"];
    data["recordEndTime"].text(e.szRecordEndTime);
    data["PreParkingPlace"].text(e.szPreParkingPlace);
    e.bIsStrictArea = data["Custom"]["IsStrictArea"].flag();
    e.nMotionState = data["MotionState"];

    e.nAlarmInterval = data["AlarmInterval"];
    e.nAlarmNum = data["AlarmNum"];
    e.byPreAlarm = data["PreAlarm"].i32();
    e.emViolationSnapSource = GetJsonIntInRange(data["ViolationSnapSource"], 0, 12, 0);
    e.pstuRelateInfo = makeAlways<readRelation>(data, ctx.heap);
    text::copy(text::field(ctx.source.pictures->szFTPPath), e.szFTPPath);
}

void fillParkingOnYellowBox(EventContext& ctx, json::Value data,
                            DEV_EVENT_TRAFFIC_PARKING_ON_YELLOW_BOX_INFO& e) {
    readTrafficUnshared(ctx, data, e);
    e.nInterval1 = data["Interval1"];
    e.nInterval2 = data["Interval2"];
    e.nFollowTime = data["FollowTime"];
}

const EventRow rows[] = {
    event<fillParking>(0x108),
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_STAY_INFO>>(0x11a),
    event<fillParkingOnYellowBox>(0x12a),
    event<fillParking>(0x240),
    event<fillParking>(0x241),
    event<fillParking>(0x242),
    event<fillParking>(0x265),
    event<fillParking>(0x4da),
};

} // namespace

extern const EventFamily parking = {rows};

} // namespace devcodec
