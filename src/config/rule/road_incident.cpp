// Rules about what blocks a road: jams, accidents, road works, people and things on it.

#include "config/rule/members.h"
#include "utils/log.h"

#include <devcodec/rule/road_incident.h>

namespace devcodec::config {

namespace {

// Carries rules about blocked roads between JSON and the application's structs. Each lambda
// describes one body for reading and writing alike, starting from regionRule or usualNumbers and
// adding its own members. Only intoJam treats the directions differently, because it has a value
// for an unknown origin. Several type words share a struct and lambda in the table, which
// roadIncidentRules makes visible outside.
constexpr auto accident = [](auto& io, auto& r) {
    regionRule(io, r, Empty::left);
    io.flag("ZoomEnable", r.bZoomEnable);
    io.num("ZoomStayTime", r.nZoomStayTime);
    io.num("VehicleDelayTime", r.nVehicleDelayTime);
    io.num("PersonDelayTime", r.nPersonDelayTime);
    io.num("MaxDelayTime", r.nMaxDelayTime);
    io.num("VehicleNumberThreshold", r.nVehicleNumberThreshold);
};

constexpr auto jam = [](auto& io, auto& r) {
    regionRule(io, r);
    io.num("JamLineMargin", r.nJamLineMargin);
    io.num("Delay", r.nDelay);
    io.num("Interval", r.nInterval);
    io.num("ReportTimes", r.nReportTimes);
    io.num("DiscontinuousTimeThreshold", r.nDiscontinuousTimeThreshold);
};

constexpr auto intoJam = []<class Io>(Io& io, auto& r) {
    usualNumbers(io, r);
    io.num("TriggerTime", r.nTriggerTime);
    io.num("FollowTime", r.nFollowTime);
    io.num("DelayTime", r.nDelayTime);
    io.points("JamForbidIntoLine", r.stuJamForbidIntoLine, r.nJamForbidIntoLineNum);

    // Stands for an origin other than 0 and 1. It is a mark for the application and isn't sent to
    // the device.
    constexpr std::int32_t unknownOrigin = -1;
    // The reading branch assigns to r, so it is compiled for reading alone.
    if constexpr (Io::reading) {
        io.num("EventOrigin", r.nEventOrigin);
        // An origin of 2, for example, becomes -1 here. Writing then leaves the member out, and
        // the device's own number can survive in the spare bytes described in rest.h.
        if (r.nEventOrigin != 0 && r.nEventOrigin != 1) r.nEventOrigin = unknownOrigin;
    } else if (r.nEventOrigin != unknownOrigin) {
        // Only -1 is held back: another number that the application sets, even one above 1, is
        // written as it stands.
        io.num("EventOrigin", r.nEventOrigin);
    } else {
        log::warn()("A rule is written without the origin of its events, which is unknown");
    }
};

constexpr auto jamOnZebraCrossing = [](auto& io, auto& r) {
    regionRule(io, r);
    io.num("JamStopDelay", r.nJamStopDelay);
    io.num("SnapInterval", r.nSnapInterval);
    io.flag("SnapMotorcycle", r.bSnapMotorcycle, Flag::one);
};

constexpr auto congestion = [](auto& io, auto& r) {
    regionRule(io, r);
    io.flag("CongestionAlarmEnable", r.bCongestionAlarmEnable, Flag::one);
    io.flag("QueueAlarmEnable", r.bQueueAlarmEnable, Flag::one);
    io.num("CongestionThreshold", r.nCongestionThreshold);
    io.num("QueueLengthThreshold", r.nQueueLengthThreshold);
    io.num("CongestionDuration", r.nCongestionDuration);
    io.num("AlarmInterval", r.nAlarmInterval);
};

constexpr auto vehicleLimit = [](auto& io, auto& r) {
    regionRule(io, r);
    io.flag("LimitAlarmEnable", r.bLimitAlarmEnable, Flag::one);
    io.num("VehicleThreshold", r.nVehicleThreshold);
    io.num("AlarmInterval", r.nAlarmInterval);
};

// Exists to pass Empty::left, since the table takes a callable with just io and r. Without that
// argument, regionRule could stand in the table itself.
constexpr auto roadWorks = [](auto& io, auto& r) { regionRule(io, r, Empty::left); };

constexpr auto trafficRoadWorks = [](auto& io, auto& r) {
    regionRule(io, r);
    io.flag("ZoomEnable", r.bZoomEnable);
    io.num("RepeatAlarmTime", r.nRepeatAlarmTime);
};

constexpr auto onRoad = [](auto& io, auto& r) {
    regionRule(io, r, Empty::left);
    io.num("RepeatAlarmTime", r.nRepeatAlarmTime);
};

// PacketRuleInfo refuses a whole list when a body is shorter than the size known for its type. A
// struct that grows therefore shuts out applications that still fill the shorter one, for all
// types that share it: a longer jam struct affects TrafficJam and TrafficIdle.
const RuleType rows[] = {
    {"TrafficAccident", body<TrafficAccidentRuleInfo>(accident)},
    {"TrafficJam", body<TrafficJamRuleInfo>(jam)},
    {"TrafficPedestrain", body<TrafficPedestrainRuleInfo>(onRoad)},
    {"TrafficThrow", body<TrafficPedestrainRuleInfo>(onRoad)},
    {"TrafficIdle", body<TrafficJamRuleInfo>(jam)},
    {"TrafficJamForbidInto", body<TrafficJamForbidIntoRuleInfo>(intoJam)},
    {"RoadConstruction", body<RoadConstructionRuleInfo>(roadWorks)},
    {"RoadBlock", body<RoadConstructionRuleInfo>(roadWorks)},
    {"TrafficJamStopOnZebraCrossing", body<TrafficJamStopOnZebraCrossingRuleInfo>(jamOnZebraCrossing)},
    {"TrafficRoadBlock", body<TrafficRoadConstructionRuleInfo>(trafficRoadWorks)},
    {"TrafficRoadConstruction", body<TrafficRoadConstructionRuleInfo>(trafficRoadWorks)},
    {"CongestionDetection", body<CongestionDetectionRuleInfo>(congestion)},
    {"VehicleLimitDetection", body<VehicleLimitDetectionRuleInfo>(vehicleLimit)},
};

} // namespace

extern const RuleFamily roadIncidentRules = {rows};

} // namespace devcodec::config
