// Vehicles that stop or park where they may not.

#include "protocol/convert/boat.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/parking.h>

namespace devcodec {

namespace {

// Of a vehicle in a road's picture.
template <class Event>
void readParkedCar(json::Value data, Event& e) {
    readTidalLane(data["TrafficCar"], e.stuTrafficCar);
    ParseUtcSeconds(data["StartParking"], e.stuStartParking);
    e.nParkingAllowedTime = data["ParkingAllowedTime"];
    e.nParkingDuration = data["ParkingDuration"];
}

void readRelation(json::Value data, TrafficParkingRelateInfo& r) noexcept {
    r.nRelateIndex = numberOr(data["RelateIndex"], -1);
    data["Custom"]["RegionInfo"]["Name"].text(r.szName);
}

void fillParking(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_PARKING_INFO& e) {
    readTraffic(ctx, data, e);
    readParkedCar(data, e);
    if (data["PresetID"].isNull()) e.nPresetID = static_cast<std::int32_t>(ctx.event["PtzPresetId"].u32());

    data["recordEndTime"].text(e.szRecordEndTime);
    data["PreParkingPlace"].text(e.szPreParkingPlace);
    e.bIsStrictArea = data["Custom"]["IsStrictArea"].flag();
    e.nMotionState = data["MotionState"];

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

void fillParkingOnRightTurnRoute(EventContext& ctx, json::Value data,
                                 DEV_EVENT_TRAFFIC_PARKING_ON_RIGHT_TURN_ROUTE_INFO& e) {
    readGrouped(ctx, data, e);
    shareTrafficCar(data, e);
    e.stuFileInfo = ctx.source.stuFileInfo; // not that of the traffic car
    readParkedCar(data, e);
    e.nPreAlarm = data["PreAlarm"];
}

void fillCityMotorParking(EventContext& ctx, json::Value data, DEV_EVENT_CITY_MOTOR_PARKING_INFO& e) {
    readGrouped(ctx, data, e);
    e.nParkingDuration = data["ParkingDuration"];
    const json::Value position = data["PtzPosition"];
    e.bPtzPosition = position.size() >= 3 && readList(position, e.dbPtzPosition) == 3;
    e.nStatus = data["Status"].u32() + 1;
    if (const json::Value early = data["PreAlarm"]; early.present())
        e.emPreAlarm = GetJsonIntInRange(early, 0, 1, -1);
    e.byVehicleHeadDirection = data["VehicleHeadDirection"];
    e.nDetectRegionNumber = data["DetectRegionNumber"];
}

// Of boats as well.
void fillParkingDetection(EventContext& ctx, json::Value data, DEV_EVENT_PARKING_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    data["CustomParkNo"].text(e.szCustomParkNo);
    ReadIntArray3(data["Position"], e.nPosition);
    e.nBoatObjectNum = readList<ParseBoatObject>(data["BoatObjects"], ctx.heap, e.stuBoatObjects);
    e.pstuCommInfo = ctx.heap.make<EVENT_COMM_INFO>(); // with its defaults when the device sends none
    if (e.pstuCommInfo) ParseTrafficCommInfo(data["CommInfo"], ctx.heap, *e.pstuCommInfo);
}

void fillBan(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_BAN_INFO& e) {
    readGrouped(ctx, data, e);
    e.stuStartParking = MakeDateTime(data["StartParking"].u32());
    e.nParkingAllowedTime = data["ParkingAllowedTime"];
    e.emPreAlarm = GetJsonIntInRange(data["PreAlarm"], 0, 1, -1);
    const json::Value gps = data["Custom"]["GPS"];
    e.dbLongitude = ParseDmsCoordinateReal(gps["Longitude"]);
    e.dbLatitude = ParseDmsCoordinateReal(gps["Latitude"]);
    e.dbAltitude = gps["Altitude"];
    e.dbSpeed = gps["Speed"];
    e.dbBearing = gps["Bearing"];
}

const EventRow rows[] = {
    event<fillParking>("TrafficParking"),
    event<fillParkingDetection>("ParkingDetection"),
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_STAY_INFO>>("TrafficStay"),
    event<fillParkingOnYellowBox>("TrafficParkingOnYellowBox"),
    event<fillBan>("TrafficBan"),
    event<fillParking>("TrafficParkingB"),
    event<fillParking>("TrafficParkingC"),
    event<fillParking>("TrafficParkingD"),
    event<fillCityMotorParking>("CityMotorParking"),
    event<fillParking>("TrafficParkingManual"),
    event<readUsual<DEV_EVENT_TRAFFIC_PARKING_BACKING_INFO>>("TrafficParkingBacking"),
    event<fillParkingOnRightTurnRoute>("TrafficParkingOnRightTurnRoute"),
    event<fillParking>("TrafficParkingICP"),
};

} // namespace

extern const EventFamily parking = {rows};

} // namespace devcodec
