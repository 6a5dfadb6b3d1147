// Rules about vehicles that are not where they belong: over a line, in a lane for others, the wrong way
// round, out of turn.

#include "config/rule/members.h"

#include <devcodec/rule/lane.h>

namespace devcodec::config {

namespace {

constexpr auto wrongRoute = [](auto& io, auto& r) {
    trackEnable(io, r);
    regionRule(io, r);
    io.points("Direction", r.stuDirection, r.nDirectionNum);
    io.num("DelayTime", r.nDelayTime);
    io.num("SnapWhiteSolidLine", r.nSnapWhiteSolidLine);
    io.num("BackCarDisplacement", r.nBackCarDisplacement);
};

constexpr auto retrograde = [](auto& io, auto& r) {
    trackEnable(io, r);
    regionRule(io, r);
    io.points("Direction", r.stuDirection, r.nDirectionNum);
    io.flag("Legal", r.bLegal);
    io.num("ReverseDisplacement", r.nReverseDisplacement);
};

constexpr auto uTurn = [](auto& io, auto& r) {
    trackEnable(io, r);
    regionRule(io, r);
    io.num("TriggerAngle", r.nTriggerAngle);
    sizeFilter(io, r);
};

constexpr auto overYellowLine = [](auto& io, auto& r) {
    regionRule(io, r);
    io.flag("OverWhiteLine", r.bOverWhiteLine);
    io.num("DelayTime", r.nDelayTime);
};

constexpr auto inBusRoute = [](auto& io, auto& r) {
    trackEnable(io, r);
    regionRule(io, r);
    io.num("CarTypeInBusLane", r.nCarTypeInBusLane);
    io.num("Enclosure", r.nEnclosure);
};

constexpr auto nonMotorInMotorRoute = [](auto& io, auto& r) {
    usualNumbers(io, r);
    io.flag("SnapMotorcycle", r.bSnapMotorcycle);
    io.as("Direction", r.stuDirection, line);
};

constexpr auto notInOrder = [](auto& io, auto& r) {
    usualNumbers(io, r);
    io.num("FollowTime", r.nFollowTime);
    io.num("SnapMode", r.nSnapMode);
    io.num("SpaceOccThreshold", r.nSpaceOccThreshold);
};

const RuleType rows[] = {
    {0x1c, body<TrafficNonMotorInMotorRouteRuleInfo>(nonMotorInMotorRoute)},
    {0x101, body<TrafficWrongRouteRuleInfo>(wrongRoute)}, // TrafficOverLine
    {0x102, body<TrafficRetrogradeRuleInfo>(retrograde)},
    {0x103, body<TrafficWrongRouteRuleInfo>(wrongRoute)}, // TrafficTurnLeft
    {0x104, body<TrafficWrongRouteRuleInfo>(wrongRoute)}, // TrafficTurnRight
    {0x105, body<TrafficUTurnRuleInfo>(uTurn)},
    {0x109, body<TrafficWrongRouteRuleInfo>(wrongRoute)},
    {0x10a, body<TrafficWrongRouteRuleInfo>(wrongRoute)}, // TrafficCrossLane
    {0x10b, body<TrafficOverYellowLineRuleInfo>(overYellowLine)},
    {0x10e, body<TrafficWrongRouteRuleInfo>(wrongRoute)}, // TrafficYellowPlateInLane
    {0x11b, body<TrafficWrongRouteRuleInfo>(wrongRoute)}, // TrafficVehicleInRoute
    {0x124, body<TrafficVehicleInBusRouteRuleInfo>(inBusRoute)},
    {0x125, body<TrafficWrongRouteRuleInfo>(wrongRoute)}, // TrafficBacking
    {0x13c, body<TrafficPassNotInOrderRuleInfo>(notInOrder)},
};

} // namespace

extern const RuleFamily laneRules = {rows};

} // namespace devcodec::config
