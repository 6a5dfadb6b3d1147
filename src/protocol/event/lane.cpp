// Vehicles that are not where they belong: over a line, on the hard shoulder, in a lane for others, backing
// up, out of turn, behind another.

#include "protocol/event/blocks.h"

#include <devcodec/event/lane.h>

namespace devcodec {

namespace {

void fillVehicleInBusRoute(EventContext& ctx, json::Value data,
                           DEV_EVENT_TRAFFIC_VEHICLE_IN_BUS_ROUTE_INFO& e) {
    readTrafficUnshared(ctx, data, e);
    // Has to come before the next line, which tests the pointer.
    e.pstuNonMotor = makeAlways<ParseNonMotorObject>(data["NonMotor"], ctx.heap);
    // The flag stays set if it was set before and the record could be made, so whoever sees it
    // true may follow the pointer. A record alone does not set it: when the flag was false it
    // stays false, though pstuNonMotor is there.
    e.bNonMotor = e.bNonMotor && e.pstuNonMotor;
}

void fillPassNotInOrder(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_PASS_NOT_IN_ORDER_INFO& e) {
    endGroup(ctx, e);
    readTraffic(ctx, data, e);
}

// Cameras that drive along list their pictures in the event itself.
template <class Image>
void readOwnImage(json::Value image, Image& r) noexcept {
    // The image structs differ in their fields. The group is stored where the struct has a place
    // for it, and the line vanishes at compile time where it has none.
    if constexpr (requires { r.nGroupID; }) r.nGroupID = image["GroupID"];
    r.nOffset = image["Offset"];
    r.nLength = image["Length"];
    // Types 0 and 1 are kept; another number, such as 2, becomes -1, so it can't be taken for a
    // real type.
    r.emType = GetJsonIntInRange(image["Type"], 0, 1, -1);
}

// Calls none of the shared readers, so what is set here is the position, the car and the pictures.
// A field added to the struct needs its own line.
void fillOccupyBusLane(EventContext& ctx, json::Value data, DEV_EVENT_OCCUPY_BUS_LANE_INFO& e) {
    ParseGpsStatus(data["Custom"]["GPS"], e.stuGPS);
    readSent<ParseTrafficCarInfo>(data["TrafficCar"], ctx.heap, e.stuTrafficCar);
    e.nImageInfoNum = readList<readOwnImage<BusLaneImage>>(data["Image"], ctx.heap, e.stuImageInfo);
}

void fillFollowCar(EventContext& ctx, json::Value data, DEV_EVENT_FOLLOW_CAR_ALARM_INFO& e) {
    // Without Custom, stuGPS is left as it was, whereas the bus lane event above calls the parser
    // in either case. The pictures also have another key here, ImageInfo instead of Image.
    if (const json::Value custom = data["Custom"]; custom.present()) ParseGpsStatus(custom["GPS"], e.stuGPS);
    readSent<ParseTrafficCarInfo>(data["TrafficCar"], ctx.heap, e.stuTrafficCar);
    e.nImageInfoNum = readList<readOwnImage<FollowCarImage>>(data["ImageInfo"], ctx.heap, e.stuImageInfo);
}

// The paths are written after the shared reader has run, so they end up on top of whatever it put
// into stuCommInfo.
template <class Event>
void readInLane(EventContext& ctx, json::Value data, Event& e) {
    readGrouped(ctx, data, e);
    copyPicturePaths(ctx, e.stuCommInfo);
}

void fillOverGuideLine(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_OVER_GUIDE_LINE_INFO& e) {
    readInLane(ctx, data, e);
    // Stored one higher than sent, so a sent 0 becomes 1.
    e.nTriggerType = plusOne(data["TriggerType"]);
}

// Events without fields of their own name a shared reader directly. Which reader a row picks
// decides what gets filled, so compare the struct's fields before changing one.
const EventRow rows[] = {
    event<readTraffic<DEV_EVENT_TRAFFIC_WRONGROUTE_INFO>>("TrafficWrongRoute"),
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_CROSSLANE_INFO>>("TrafficCrossLane"),
    event<readTraffic<DEV_EVENT_TRAFFIC_OVERYELLOWLINE_INFO>>("TrafficOverYellowLine"),
    event<readTraffic<DEV_EVENT_TRAFFIC_DRIVINGONSHOULDER_INFO>>("TrafficDrivingOnShoulder"),
    event<readTraffic<DEV_EVENT_TRAFFIC_YELLOWPLATEINLANE_INFO>>("TrafficYellowPlateInLane"),
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_VEHICLEINROUTE_INFO>>("TrafficVehicleInRoute"),
    event<fillVehicleInBusRoute>("TrafficVehicleInBusRoute"),
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_BACKING_INFO>>("TrafficBacking"),
    event<fillPassNotInOrder>("TrafficPassNotInOrder"),
    event<readInLane<DEV_EVENT_TRAFFIC_VEHICLE_IN_EMERGENCY_LANE_INFO>>("TrafficVehicleInEmergencyLane"),
    event<fillOverGuideLine>("TrafficOverGuideLine"),
    event<fillOccupyBusLane>("OccupyBusLane"),
    event<fillFollowCar>("FollowCarAlarm"),
    event<readTrafficUnshared<NET_DEV_EVENT_TRAFFIC_OVER_NON_MOTOR_LINE_INFO>>("TrafficOverNonMotorLine"),
};

} // namespace

extern const EventFamily lane = {rows};

} // namespace devcodec
