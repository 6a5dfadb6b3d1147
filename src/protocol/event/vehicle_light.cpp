// Vehicles that show the wrong light, or none.

#include "protocol/event/blocks.h"

#include <devcodec/event/vehicle_light.h>

namespace devcodec {

namespace {

void fillWrongTurnLight(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_WRONG_TURN_LIGHT_INFO& e) {
    readGrouped(ctx, data, e);
    copyPicturePaths(ctx, e.stuCommInfo);
    e.stuGPS = {};
    readSent<ParseGpsStatus>(data["Custom"]["GPS"], ctx.heap, e.stuGPS);
}

const EventRow rows[] = {
    event<readGrouped<DEV_EVENT_TRAFFIC_HIGH_BEAM_INFO>>("TrafficHighBeam"),
    event<fillWrongTurnLight>("TrafficWrongTurnLight"),
    event<readGrouped<DEV_EVENT_TRAFFIC_HEAD_LAMP_OFF_INFO>>("TrafficHeadLampOff"),
    event<readUsual<DEV_EVENT_TRAFFIC_BRIGHT_LIGHT_INFO>>("TrafficBrightLight"),
};

} // namespace

extern const EventFamily vehicleLight = {rows};

} // namespace devcodec
