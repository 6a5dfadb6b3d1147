// Violations at a junction: red lights, solid lines, the wrong direction and forbidden turns.

#include "protocol/event/blocks.h"
#include "protocol/event/families.h"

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
    const json::Value directions = data["Direction"];
    e.nDirectionNum = directions.size(std::size(e.emDirection));
    for (int i = 0; i < e.nDirectionNum; ++i) e.emDirection[i] = TextToEnum(directions[i], directionNames);
    e.pstuTrafficLightObject = makeAlways<ParseMsgObject>(data["TrafficLightObject"], ctx.heap);
}

void fillOverLine(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_OVERLINE_INFO& e) {
    readTraffic(ctx, data, e);
    e.nPresetID = data["PresetID"];
}

void fillRetrograde(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_RETROGRADE_INFO& e) {
    readTraffic(ctx, data, e);
    e.nRuleID = data["RuleID"];
    e.nPresetID = data["PresetID"];
    e.emClass = ParseSceneClass(data["Class"]);
    e.nDetectRegionNum = ParsePointArray16(data["DetectRegion"], e.stuDetectRegion);
}

const EventRow rows[] = {
    event<fillRunRedLight>(0x100),
    event<fillOverLine>(0x101),
    event<fillRetrograde>(0x102),
    event<readTraffic<DEV_EVENT_TRAFFIC_TURNLEFT_INFO>>(0x103),
    event<readTraffic<DEV_EVENT_TRAFFIC_TURNRIGHT_INFO>>(0x104),
    event<readTraffic<DEV_EVENT_TRAFFIC_UTURN_INFO>>(0x105),
};

} // namespace

const EventFamily junctionViolation = {rows};

} // namespace devcodec
