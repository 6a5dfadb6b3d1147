// Lanes that lead in one direction: vehicles that pass their red light, or go another way.

#include "protocol/event/blocks.h"

#include <devcodec/event/turn_lane.h>

namespace devcodec {

namespace {

// The structure is that of the U-turn's red light as well.
void fillWrongRoute(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_LEFT_WRONG_ROUTE_INFO& e) {
    readBesideGroup(ctx, data, e);
}

const EventRow rows[] = {
    event<readTriggered<DEV_EVENT_TRAFFIC_GO_STRAIGHT_INFO>>(0x470),
    event<fillWrongRoute>(0x487),
    event<fillWrongRoute>(0x488),
    event<fillWrongRoute>(0x489),
    event<fillWrongRoute>(0x48a),
    event<fillWrongRoute>(0x48b),
    event<readUsual<DEV_EVENT_TRAFFIC_STRAIGHT_RUN_RED_LIGHT_INFO>>(0x4a1),
    event<readUsual<DEV_EVENT_TRAFFIC_LEFT_RUN_RED_LIGHT_INFO>>(0x4a2),
    event<readUsual<DEV_EVENT_TRAFFIC_RIGHT_RUN_RED_LIGHT_INFO>>(0x4a3),
    event<readUsual<DEV_EVENT_TRAFFIC_RIGHT_RED_LIGHT_TIME_OUT_INFO>>(0x4d5),
};

} // namespace

extern const EventFamily turnLane = {rows};

} // namespace devcodec
