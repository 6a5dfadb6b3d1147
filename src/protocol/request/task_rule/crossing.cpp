#include "protocol/request/task_rule/crossing.h"

#include "protocol/request/task_rule/members.h"

namespace devcodec::rules {

void CrossLineDetection::write(const Writer& io) const {
    io.points("DetectLine", detectLine, Empty::left);
    io.word("Direction", direction, LineDirectionNames, ifKnown);
    io.num("TrackDuration", trackDuration);
    io.words("TriggerPosition", triggerPosition, {TriggerPositionNames, ifKnown}, Empty::null);
    io.as("SizeFilter", sizeFilter, ruleSizeFilter);
    io.words("VehicleType", vehicleType, RuleVehicleTypeNames);
    io.inside("ObjectFilter", [&](auto& filter) { filter.words("Type", objectFilter, ObjectFilterNames); });
    io.num("Sensitivity", sensitivity);
}

void CrossRegionDetection::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion, Empty::left);
    io.word("Direction", direction, BorderDirectionNames, ifKnown);
    io.words("Action", action, {BorderActionNames, ifKnown});
    io.num("MinTargets", minTargets);
    io.num("MaxTargets", maxTargets);
    io.num("MinDuration", minDuration);
    io.num("ReportInterval", reportInterval);
    io.num("TrackDuration", trackDuration);
    io.as("SizeFilter", sizeFilter, ruleSizeFilter);
    io.words("VehicleType", vehicleType, RuleVehicleTypeNames);
    io.inside("ObjectFilter", [&](auto& filter) { filter.words("Type", objectFilter, ObjectFilterNames); });
    io.num("Sensitivity", sensitivity);
}

void CrossFenceDetection::write(const Writer& io) const {
    io.points("UpstairsLine", upstairsLine, Empty::left);
    io.points("DownstairsLine", downstairsLine, Empty::left);
    io.words("TriggerPosition", triggerPosition, {TriggerPositionNames, ifKnown}, Empty::null);
    io.word("Direction", direction, FenceDirectionNames);
    io.num("TrackDuration", trackDuration);
    io.num("Sensitivity", sensitivity);
    sizeFilterOrNull(io, sizeFilter);
}

void ClimbDetection::write(const Writer& io) const { io.points("DetectLine", detectLine); }

} // namespace devcodec::rules
