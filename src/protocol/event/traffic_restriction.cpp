// Vehicles where they, their load or their passengers are not allowed: on closed roads, in places for others,
// overloaded.

#include "protocol/event/blocks.h"

#include <devcodec/event/traffic_restriction.h>

namespace devcodec {

namespace {

void fillTruckForbid(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_TRUCKFORBID_INFO& e) {
    readUsual(ctx, data, e);
    copyPicturePaths(ctx, e.stuCommInfo);
}

void fillMotorOverload(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_MOTOR_OVERLOAD_INFO& e) {
    readGrouped(ctx, data, e);
    readWholeLane(data, e);
    data["Object"]["Category"].text(e.szCategory);
}

void fillPassengers(EventContext& ctx, json::Value data,
                    DEV_EVENT_TRAFFIC_MOTOR_STRICTLY_PROHIBIT_MANNED_INFO& e) {
    readUsual(ctx, data, e);
    e.nHumanNum = data["HumanNum"];
}

const EventRow rows[] = {
    event<readUsual<DEV_EVENT_TRAFFICCONTROL_INFO>>("TrafficControl"),
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_NOPASSING_INFO>>("TrafficNoPassing"),
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_RESTRICTED_PLATE_INFO>>("TrafficRestrictedPlate"),
    event<fillTruckForbid>("TrafficTruckforbid"),
    event<fillMotorOverload>("TrafficMotorOverload"),
    event<readUsual<DEV_EVENT_TRAFFIC_MOTORCYCLE_FORBID_INFO>>("TrafficMotorcycleForbid"),
    event<fillPassengers>("TrafficMotorStrictlyProhibitManned"),
    event<readUsual<DEV_EVENT_TRAFFIC_VEHICLE_OVER_LOAD_INFO>>("TrafficVehicleOverLoad"),
    event<readUsual<DEV_EVENT_TRAFFIC_VEHICLE_IN_AREA_INFO>>("TrafficVehicleInArea"),
};

} // namespace

extern const EventFamily trafficRestriction = {rows};

} // namespace devcodec
