// Vehicles that the police look for, and plates that are hidden, forged or another vehicle's.

#include "protocol/event/blocks.h"

#include <devcodec/event/suspicious_vehicle.h>

namespace devcodec {

namespace {

void fillSuspiciousCar(EventContext& ctx, json::Value data, DEV_EVENT_VEHICLE_SUSPICIOUS_CAR_INFO& e) {
    readGrouped(ctx, data, e);
    readUnsent<ParseMsgObject>(data["Object"], ctx.heap, e.stuObject);
    readUnsent<ParseMsgObject>(data["Vehicle"], ctx.heap, e.stuVehicle);
}

void fillPlateOcclusion(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_PLATE_OCCLUSION_INFO& e) {
    readGrouped(ctx, data, e);
    readWholeLane(data, e);
}

const EventRow rows[] = {
    event<fillSuspiciousCar>("VehicleSuspiciousCar"),
    event<fillPlateOcclusion>("TrafficPlateOcclusion"),
    event<readUsual<DEV_EVENT_TRAFFIC_BRIGANDAGE_CAR_INFO>>("TrafficBrigandageCar"),
    event<readUsual<DEV_EVENT_TRAFFIC_COUNTERFEIT_PLATE_CAR_INFO>>("TrafficCounterfeitPlateCar"),
    event<readUsual<DEV_EVENT_TRAFFIC_FAKE_PLATE_CAR_INFO>>("TrafficFakePlateCar"),
    event<readUsual<NET_DEV_EVENT_TRAFFIC_PLATE_ABNORMAL_INFO>>("TrafficPlateAbnormal"),
};

} // namespace

extern const EventFamily suspiciousVehicle = {rows};

} // namespace devcodec
