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
    {"TrafficNonMotorInMotorRoute", body<TrafficNonMotorInMotorRouteRuleInfo>(nonMotorInMotorRoute)},
    {"TrafficOverLine", body<TrafficWrongRouteRuleInfo>(wrongRoute)},
    {"TrafficRetrograde", body<TrafficRetrogradeRuleInfo>(retrograde)},
    {"TrafficTurnLeft", body<TrafficWrongRouteRuleInfo>(wrongRoute)},
    {"TrafficTurnRight", body<TrafficWrongRouteRuleInfo>(wrongRoute)},
    {"TrafficU-Turn", body<TrafficUTurnRuleInfo>(uTurn)},
    {"TrafficWrongRoute", body<TrafficWrongRouteRuleInfo>(wrongRoute)},
    {"TrafficCrossLane", body<TrafficWrongRouteRuleInfo>(wrongRoute)},
    {"TrafficOverYellowLine", body<TrafficOverYellowLineRuleInfo>(overYellowLine)},
    {"TrafficYellowPlateInLane", body<TrafficWrongRouteRuleInfo>(wrongRoute)},
    {"TrafficVehicleInRoute", body<TrafficWrongRouteRuleInfo>(wrongRoute)},
    {"TrafficVehicleInBusRoute", body<TrafficVehicleInBusRouteRuleInfo>(inBusRoute)},
    {"TrafficBacking", body<TrafficWrongRouteRuleInfo>(wrongRoute)},
    {"TrafficPassNotInOrder", body<TrafficPassNotInOrderRuleInfo>(notInOrder)},
};

} // namespace

extern const RuleFamily laneRules = {rows};

} // namespace devcodec::config
