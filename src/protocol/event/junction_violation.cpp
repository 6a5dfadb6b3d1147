// Violations at a junction: red lights, solid lines, the wrong direction and forbidden turns.

#include "protocol/event/blocks.h"

#include <devcodec/event/junction_violation.h>

namespace devcodec {

namespace {

constexpr std::string_view directionNames[] = {"",       "Straight",    "TurnLeft",    "TurnRight",
                                               "U-Turn", "ForwardLeft", "ForwardRight"};

void fillRunRedLight(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_RUNREDLIGHT_INFO& e) {
    readTraffic(ctx, data, e);
    e.nLightState = data["LightState"];
    readRedLightTime(data, e.stuRedLightUTC);
    e.byRedLightMargin = data["RedLightMargin"].i32();
    e.nRedLightPeriod = data["RedLightPeriod"];
    e.nDirectionNum = readList<word<directionNames>>(data["Direction"], e.emDirection);
    e.pstuTrafficLightObject = makeAlways<ParseMsgObject>(data["TrafficLightObject"], ctx.heap);
}

const EventRow rows[] = {
    event<fillRunRedLight>(0x100),
    event<readTraffic<DEV_EVENT_TRAFFIC_OVERLINE_INFO>>(0x101),
    event<readTraffic<DEV_EVENT_TRAFFIC_RETROGRADE_INFO>>(0x102),
    event<readTraffic<DEV_EVENT_TRAFFIC_TURNLEFT_INFO>>(0x103),
    event<readTraffic<DEV_EVENT_TRAFFIC_TURNRIGHT_INFO>>(0x104),
    event<readTraffic<DEV_EVENT_TRAFFIC_UTURN_INFO>>(0x105),
};

} // namespace

extern const EventFamily junctionViolation = {rows};

} // namespace devcodec
