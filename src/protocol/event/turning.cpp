// Vehicles that turn as they may not: before others who go first, without stopping, in too wide or too narrow
// a bend.

#include "protocol/event/blocks.h"

#include <devcodec/event/turning.h>

namespace devcodec {

namespace {

void fillTurnRightNoStop(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_TURN_RIGHT_NO_STOP_INFO& e) {
    readTrafficUnshared(ctx, data, e);
    readUnsent<ParseGpsStatus>(data["GPS"], ctx.heap, e.stuGPS);
    readFlags(data["ViolationType"], e.bViolationTypes);
    e.stuStartTime = MakeDateTime(data["StartTime"].u32());
    e.stuStopTime = MakeDateTime(data["StopTime"].u32());
    e.nMaximumSpeed = data["MaximumSpeed"];
    e.nAverageSpeed = data["AverageSpeed"];
}

void fillTurnRightOverLine(EventContext& ctx, json::Value data,
                           DEV_EVENT_TRAFFIC_TURN_RIGHT_OVER_LINE_INFO& e) {
    readUsual(ctx, data, e);
    readUnsent<ParseMsgObject>(data["Object"], ctx.heap, e.stuObject);
    readUnsent<ParseMsgObject>(data["Vehicle"], ctx.heap, e.stuVehicle);
    readUnsent<ParseNonMotorObject>(data["NonMotor"], ctx.heap, e.stuNonMotor);
    readUnsent<ParseTrafficCarInfo>(data["TrafficCar"], ctx.heap, e.stuTrafficCar);
    readUnsent<ParseTrafficCommInfo>(data["CommInfo"], ctx.heap, e.stuCommInfo);
}

void fillLargeCar(EventContext& ctx, json::Value data,
                  DEV_EVENT_TRAFFIC_LARGE_CAR_TURN_RIGHT_NO_STOP_INFO& e) {
    readUsual(ctx, data, e);
    e.stuGPS = {};
    readSent<ParseGpsStatus>(data["Gps"], ctx.heap, e.stuGPS); // spelled so by this event alone
}

const EventRow rows[] = {
    event<readUsual<DEV_EVENT_TRAFFIC_TURN_LEFT_AFTER_STRAIGHT_INFO>>("TrafficTurnLeftAfterStraight"),
    event<readUsual<DEV_EVENT_TRAFFIC_BIG_BEND_SMALL_TURN_INFO>>("TrafficBigBendSmallTurn"),
    event<readGrouped<DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_STRAIGHT_INFO>>("TrafficTurnRightAfterStraight"),
    event<readGrouped<DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_INFO>>("TrafficTurnRightAfterPeople"),
    event<fillTurnRightNoStop>("TrafficTurnRightNoStop"),
    event<fillTurnRightOverLine>("TrafficTurnRightOverLine"),
    event<fillLargeCar>("TrafficLargeCarTurnRightNoStop"),
    event<readUsual<DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_SUCCESS_INFO>>(
        "TrafficTurnRightAfterPeopleSuccess"),
};

} // namespace

extern const EventFamily turning = {rows};

} // namespace devcodec
