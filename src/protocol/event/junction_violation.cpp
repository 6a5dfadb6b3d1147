// Violations at a junction: red and yellow lights, solid and stop lines, the wrong direction and forbidden
// turns.

#include "protocol/event/blocks.h"

#include <devcodec/event/junction_violation.h>

namespace devcodec {

namespace {

// The place of a word is its number: with the empty word at 0, Straight is 1 and U-Turn is 4. A
// word put in the middle would renumber those behind it.
constexpr std::string_view directionNames[] = {"",       "Straight",    "TurnLeft",    "TurnRight",
                                               "U-Turn", "ForwardLeft", "ForwardRight"};

// What events about a light share.
template <class Event>
void readLight(EventContext& ctx, json::Value data, Event& e) {
    // Event is a template parameter, so the red and the yellow light share this code. A struct
    // that lacks one of the fields below fails to compile.
    readTraffic(ctx, data, e);
    e.nLightState = data["LightState"];
    readRedLightTime(data, e.stuRedLightUTC);
    e.byRedLightMargin = data["RedLightMargin"].i32();
}

void fillRunRedLight(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_RUNREDLIGHT_INFO& e) {
    readLight(ctx, data, e);
    e.nRedLightPeriod = data["RedLightPeriod"];
    // readList fills the array and returns how many entries it filled, so the count and the array
    // come from the same pass.
    e.nDirectionNum = readList(data["Direction"], e.emDirection, directionNames);
    // Made even when the device sent no such object, yet the pointer can still be null if the
    // record could not be made.
    e.pstuTrafficLightObject = makeAlways<ParseMsgObject>(data["TrafficLightObject"], ctx.heap);
}

void fillRunYellowLight(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_RUN_YELLOW_LIGHT_INFO& e) {
    readLight(ctx, data, e);
    e.nYellowLightPeriod = data["YellowLightPeriod"];
}

void fillOverStopLine(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_OVER_STOP_LINE_INFO& e) {
    readTrafficUnshared(ctx, data, e);
    e.pstuTrafficLightObject = makeAlways<ParseMsgObject>(data["TrafficLightObject"], ctx.heap);
}

void fillPedestrianRunRedLight(EventContext& ctx, json::Value data,
                               DEV_EVENT_TRAFFIC_PEDESTRIAN_RUN_RED_LIGHT_INFO& e) {
    endGroup(ctx, e);
    readTrafficUnshared(ctx, data, e);
    // Unlike the light's object above, these two depend on what was sent, so whoever receives the
    // event has to test both pointers for null.
    e.pstuVehicle = makeSent<ParseMsgObject>(data["Vehicle"], ctx.heap);
    e.pstuTrafficCar = makeSent<ParseTrafficCarInfo>(data["TrafficCar"], ctx.heap);
}

// A row ties an event's name in the text to the function that fills its struct. The struct is not
// named separately: it follows from the function's last parameter, which is why the shared
// templates are instantiated here.
const EventRow rows[] = {
    event<fillRunRedLight>("TrafficRunRedLight"),
    event<readTraffic<DEV_EVENT_TRAFFIC_OVERLINE_INFO>>("TrafficOverLine"),
    event<readTraffic<DEV_EVENT_TRAFFIC_RETROGRADE_INFO>>("TrafficRetrograde"),
    event<readTraffic<DEV_EVENT_TRAFFIC_TURNLEFT_INFO>>("TrafficTurnLeft"),
    event<readTraffic<DEV_EVENT_TRAFFIC_TURNRIGHT_INFO>>("TrafficTurnRight"),
    event<readTraffic<DEV_EVENT_TRAFFIC_UTURN_INFO>>("TrafficU-Turn"),
    event<fillRunYellowLight>("TrafficRunYellowLight"),
    event<fillOverStopLine>("TrafficOverStopLine"),
    event<fillPedestrianRunRedLight>("TrafficPedestrianRunRedLight"),
    event<readUsual<DEV_EVENT_TRAFFIC_RUN_A_STOP_SIGN_INFO>>("TrafficRunAStopSign"),
};

} // namespace

// A const at namespace scope is local to its file by default; extern gives it the linkage that
// other files need to refer to it.
extern const EventFamily junctionViolation = {rows};

} // namespace devcodec
