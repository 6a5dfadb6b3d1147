// Rules about vehicles that park where they may not, and about parking spaces.

#include "config/rule/members.h"

#include <devcodec/rule/parking.h>

namespace devcodec::config {

namespace {

// Carries parking rules between JSON and the application's structs, with the same lambda for
// reading and writing. Two chains share members: parking extends inSpace, and takenSpace extends
// freeSpace, while overLine and onYellowBox start from usualNumbers. The table picks a struct and
// a lambda for each type word, and parkingRules makes it visible outside.
constexpr auto inSpace = [](auto& io, auto& r) {
    trackEnable(io, r);
    regionRule(io, r);
    io.num("Delay", r.nDelay);
    io.num("ParkingAllowedTime", r.nParkingAllowedTime);
    io.num("ReportTimes", r.nReportTimes);
};

// The parameter r is generic, so inSpace works on any struct that has its fields under the same
// names; one that lacks a field doesn't compile. A member added to inSpace therefore needs a field
// in both structs that use it.
constexpr auto parking = [](auto& io, auto& r) {
    inSpace(io, r);
    io.num("ParkingNumThreshold", r.nParkingNumThreshold);
    io.num("ControlMoreAlerts", r.nControlMoreAlerts);
    io.num("ReduceUnderreporting", r.nReduceUnderreporting);
};

constexpr auto freeSpace = [](auto& io, auto& r) {
    regionRule(io, r);
    io.num("Delay", r.nDelay);
    io.num("PlateSensitivity", r.nPlateSensitivity);
    io.num("NoPlateSensitivity", r.nNoPlateSensitivity);
    io.num("LightPlateSensitivity", r.nLightPlateSensitivity);
    io.num("LightNoPlateSensitivity", r.nLightNoPlateSensitivity);
};

// What is added to freeSpace also reaches this rule; the switch stays here because the struct of
// freeSpace isn't asked for it.
constexpr auto takenSpace = [](auto& io, auto& r) {
    freeSpace(io, r);
    io.flag("ForbidParkingEnable", r.bForbidParkingEnable);
};

constexpr auto overLine = [](auto& io, auto& r) {
    usualNumbers(io, r);
    io.flag("AllowParkingSpaceParkingSnap", r.bAllowParkingSpaceParkingSnap);
};

constexpr auto onYellowBox = [](auto& io, auto& r) {
    usualNumbers(io, r);
    io.num("Interval1", r.nInterval1);
    io.num("Interval2", r.nInterval2);
    io.num("FollowTime", r.nFollowTime);
};

// Five types share TrafficParkingRuleInfo, so their bodies look alike and the type in the record's
// header has to tell them apart.
const RuleType rows[] = {
    {"TrafficParking", body<TrafficParkingRuleInfo>(parking)},
    {"TrafficParkingOnYellowBox", body<TrafficParkingOnYellowBoxRuleInfo>(onYellowBox)},
    {"TrafficParkingSpaceParking", body<TrafficParkingSpaceParkingRuleInfo>(takenSpace)},
    {"TrafficParkingSpaceNoParking", body<TrafficParkingSpaceNoParkingRuleInfo>(freeSpace)},
    {"TrafficParkingSpaceOverLine", body<TrafficParkingSpaceOverLineRuleInfo>(overLine)},
    {"TrafficParkingSpaceDetection", body<TrafficParkingSpaceDetectionRuleInfo>(inSpace)},
    {"TrafficParkingB", body<TrafficParkingRuleInfo>(parking)},
    {"TrafficParkingC", body<TrafficParkingRuleInfo>(parking)},
    {"TrafficParkingD", body<TrafficParkingRuleInfo>(parking)},
    {"TrafficParkingManual", body<TrafficParkingRuleInfo>(parking)},
};

} // namespace

extern const RuleFamily parkingRules = {rows};

} // namespace devcodec::config
