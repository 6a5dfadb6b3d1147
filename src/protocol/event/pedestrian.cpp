// People on foot: at a junction, and on roads that are not for them.

#include "protocol/event/blocks.h"

#include <devcodec/event/pedestrian.h>

namespace devcodec {

namespace {

void fillJunction(EventContext& ctx, json::Value data, DEV_EVENT_PEDESTRIAN_JUNCTION_INFO& e) {
    readUsual(ctx, data, e);
    // The group may be that of an event before.
    e.nGroupID = static_cast<std::int32_t>(e.stuFileInfo.nGroupID);
    e.nCountInGroup = e.stuFileInfo.byCountInGroup;
    e.nIndexInGroup = e.stuFileInfo.byIndexInGroup;
    e.pstuTrafficCar = makeSent<ParseTrafficCarInfo>(data["TrafficCar"], ctx.heap);
}

void fillPeopleOnRoad(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_PEOPLE_IN_MOTOR_ROUTE_INFO& e) {
    readUsual(ctx, data, e);
    e.nSequence = numberOr(data["Sequence"], -1);
    e.nDSTTune = plusOne(data["DSTTune"]);
    e.nTimeZone = data["TimeZone"];
}

const EventRow rows[] = {
    event<fillJunction>("PedestrianJunction"),
    event<fillPeopleOnRoad>("TrafficPeopleInMotorRoute"),
    event<fillPeopleOnRoad>("TrafficPeopleInNonMotorRoute"),
};

} // namespace

extern const EventFamily pedestrian = {rows};

} // namespace devcodec
