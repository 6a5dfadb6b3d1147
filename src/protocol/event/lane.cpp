// Vehicles that are not where they belong: over a line, on the hard shoulder, in a lane for others, backing
// up, out of turn.

#include "protocol/event/blocks.h"

#include <devcodec/event/lane.h>

namespace devcodec {

namespace {

void fillVehicleInBusRoute(EventContext& ctx, json::Value data,
                           DEV_EVENT_TRAFFIC_VEHICLE_IN_BUS_ROUTE_INFO& e) {
    readTrafficUnshared(ctx, data, e);
    e.pstuNonMotor = makeAlways<ParseNonMotorObject>(data["NonMotor"], ctx.heap);
    e.bNonMotor = e.bNonMotor && e.pstuNonMotor;
}

void fillPassNotInOrder(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_PASS_NOT_IN_ORDER_INFO& e) {
    readGroup(ctx, e);
    readTraffic(ctx, data, e);
}

const EventRow rows[] = {
    event<readTraffic<DEV_EVENT_TRAFFIC_WRONGROUTE_INFO>>(0x109),
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_CROSSLANE_INFO>>(0x10a),
    event<readTraffic<DEV_EVENT_TRAFFIC_OVERYELLOWLINE_INFO>>(0x10b),
    event<readTraffic<DEV_EVENT_TRAFFIC_DRIVINGONSHOULDER_INFO>>(0x10c),
    event<readTraffic<DEV_EVENT_TRAFFIC_YELLOWPLATEINLANE_INFO>>(0x10e),
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_VEHICLEINROUTE_INFO>>(0x11b),
    event<fillVehicleInBusRoute>(0x124),
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_BACKING_INFO>>(0x125),
    event<fillPassNotInOrder>(0x13c),
};

} // namespace

extern const EventFamily lane = {rows};

} // namespace devcodec
