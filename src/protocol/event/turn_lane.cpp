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
    event<readTriggered<DEV_EVENT_TRAFFIC_GO_STRAIGHT_INFO>>("TrafficGoStraight"),
    event<fillWrongRoute>("TrafficURunRedLight"),
    event<fillWrongRoute>("TrafficLeftWrongRoute"),
    event<fillWrongRoute>("TrafficRightWrongRoute"),
    event<fillWrongRoute>("TrafficStraightWrongRoute"),
    event<fillWrongRoute>("TrafficUWrongRoute"),
    event<readUsual<DEV_EVENT_TRAFFIC_STRAIGHT_RUN_RED_LIGHT_INFO>>("TrafficStraightRunRedLight"),
    event<readUsual<DEV_EVENT_TRAFFIC_LEFT_RUN_RED_LIGHT_INFO>>("TrafficLeftRunRedLight"),
    event<readUsual<DEV_EVENT_TRAFFIC_RIGHT_RUN_RED_LIGHT_INFO>>("TrafficRightRunRedLight"),
    event<readUsual<DEV_EVENT_TRAFFIC_RIGHT_RED_LIGHT_TIME_OUT_INFO>>("TrafficRightRedLightTimeOut"),
};

} // namespace

extern const EventFamily turnLane = {rows};

} // namespace devcodec
