// Vehicles that are in the way of people who cross the road: on the zebra crossing, over its line, or first.

#include "protocol/event/blocks.h"

#include <devcodec/event/zebra_crossing.h>

namespace devcodec {

namespace {

template <class Event>
void fillInTheWay(EventContext& ctx, json::Value data, Event& e) {
    readGrouped(ctx, data, e);
    readUnsent<ParseMsgObject>(data["Object"], ctx.heap, e.stuObject);
    readUnsent<ParseMsgObject>(data["Vehicle"], ctx.heap, e.stuVehicle);
    readUnsent<ParseTrafficCarInfo>(data["TrafficCar"], ctx.heap, e.stuTrafficCar);
    readUnsent<ParseTrafficCommInfo>(data["CommInfo"], ctx.heap, e.stuCommInfo);
    copyPicturePaths(ctx, e.stuCommInfo);
    e.pstuNonMotor = makeAlways<ParseNonMotorObject>(data["NonMotor"], ctx.heap);
    e.bNonMotor = e.bNonMotor && e.pstuNonMotor;
}

void fillNotAfterPeople(EventContext& ctx, json::Value data,
                        DEV_EVENT_TRAFFIC_NOT_AFTER_HORIZONTAL_PEOPLE_INFO& e) {
    readUsual(ctx, data, e);
    e.nPictureType = ctx.source.stuFileInfo.byPictureType;
}

const EventRow rows[] = {
    event<fillInTheWay<DEV_EVENT_TRAFFIC_JAM_STOP_ON_ZEBRA_CROSSING_INFO>>("TrafficJamStopOnZebraCrossing"),
    event<fillNotAfterPeople>("TrafficNotAfterHorizontalPeople"),
    event<fillInTheWay<DEV_EVENT_TRAFFIC_OVER_PASSERSBY_LINE_INFO>>("TrafficOverPassersbyLine"),
};

} // namespace

extern const EventFamily zebraCrossing = {rows};

} // namespace devcodec
