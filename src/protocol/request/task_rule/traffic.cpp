/*
 * Turns the rules about traffic and roads into JSON settings, one write() for each set of fields.
 * They don't call one another and share nothing but the helpers from members.h and the converters,
 * so each can be changed alone. Many keys recur from type to type, yet their forms don't: the same
 * switch may be a flag in one and a number in another, and a missing size filter may be null or
 * left to io.as. Before copying a line between types, compare the form that the target type uses.
 */
#include "protocol/request/task_rule/traffic.h"

#include "protocol/request/task_rule/members.h"

namespace devcodec::rules {

void TrafficAccident::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.num("LaneNumber", laneNumber);
    io.num("MinDuration", minDuration);
    // A number here and in TrafficBacking; the other types in this file that have ZoomEnable send
    // it as a flag.
    io.num("ZoomEnable", zoomEnable);
    io.num("ZoomStayTime", zoomStayTime);
    io.num("VehicleDelayTime", vehicleDelayTime);
    io.num("PersonDelayTime", personDelayTime);
    io.num("MaxDelayTime", maxDelayTime);
    io.num("VehicleNumberThreshold", vehicleNumberThreshold);
    io.num("WanderTime", wanderTime);
    io.num("RepeatTime", repeatTime);
    io.num("RelateHuman", relateHuman);
}

void TrafficJam::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.num("JamLineMargin", jamLineMargin);
    io.num("JamLineMarginEnd", jamLineMarginEnd);
    io.num("LaneNumber", laneNumber);
    io.num("Delay", delay);
    io.num("Interval", interval);
    io.num("Sensitivity", sensitivity);
    io.num("ReportTimes", reportTimes);
    io.num("VehicleNumberThreshold", vehicleNumberThreshold);
    io.flag("ZoomEnable", zoomEnable);
    // Writes null first and puts the filter over it if there is one, so the key is there in both
    // cases.
    sizeFilterOrNull(io, sizeFilter);
    io.num("DiscontinuousTimeThreshold", discontinuousTimeThreshold);
}

void TrafficRetrograde::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    // Applies intArray2 to each entry of the list, whereas SpeedLimits uses the same converter
    // with io.as for a single value.
    io.list("Direction", direction, intArray2);
    io.num("MinDuration", minDuration);
    io.num("LaneNumber", laneNumber);
    io.flag("Legal", legal);
    io.num("PositionDistinctness", positionDistinctness);
    io.num("Sensitivity", sensitivity);
    io.flag("ZoomEnable", zoomEnable);
    io.flag("SnapMotorcycle", snapMotorcycle);
    // From here on four of the Snap members are numbers, though SnapMotorcycle above them is a
    // flag. SnapNoPlateMotor is a flag in TrafficCrossLane, so its form can't be told from its
    // name.
    io.num("SnapNonMotor", snapNonMotor);
    io.num("SnapNoPlateMotor", snapNoPlateMotor);
    io.num("SnapPlateMotor", snapPlateMotor);
    io.num("SnapBicycle", snapBicycle);
    io.num("DurationTime", durationTime);
    sizeFilterOrNull(io, sizeFilter);
    io.num("ReverseDisplacement", reverseDisplacement);
}

// The one type in this file without a DetectRegion.
void SpeedLimits::write(const Writer& io) const {
    io.as("SpeedLimit", speedLimit, intArray2);
    io.num("MinDuration", minDuration);
    io.flag("SnapMotorcycle", snapMotorcycle);
    io.as("YellowSpeedLimit", yellowSpeedLimit, intArray2);
    io.num("LaneNumber", laneNumber);
    io.flag("SpeedLimitForSize", speedLimitForSize);
    // The limits by size of car are handed over whether or not speedLimitForSize is set; the
    // switch and the values aren't checked against each other.
    io.as("SmallCarSpeedLimit", smallCarSpeedLimit, intArray2);
    io.as("BigCarSpeedLimit", bigCarSpeedLimit, intArray2);
    io.as("OverSpeedMargin", overSpeedMargin, intArray2);
    io.as("BigCarOverSpeedMargin", bigCarOverSpeedMargin, intArray2);
    io.as("UnderSpeedMargin", underSpeedMargin, intArray2);
    io.as("BigCarUnderSpeedMargin", bigCarUnderSpeedMargin, intArray2);
    io.flag("VoiceBroadcastEnable", voiceBroadcastEnable);
}

void TrafficParking::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.num("LaneNumber", laneNumber);
    io.num("Delay", delay);
    io.num("ReportTimes", reportTimes);
    io.num("ParkingAllowedTime", parkingAllowedTime);
    io.num("Sensitivity", sensitivity);
    io.num("ParkingNumThreshold", parkingNumThreshold);
    io.flag("ZoomEnable", zoomEnable);
    io.flag("SnapMotorcycle", snapMotorcycle);
    // Taken from its own field and not counted from detectRegion, so whoever changes the region
    // has to see to this number too.
    io.num("DectRegionNumber", dectRegionNumber);
    io.num("ShadeSnap", shadeSnap);
    io.num("ControlMoreAlerts", controlMoreAlerts);
    io.num("ReduceUnderreporting", reduceUnderreporting);
}

void TrafficCrossLane::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.num("LaneNumber", laneNumber);
    io.list("Direction", direction, intArray2);
    io.num("Sensitivity", sensitivity);
    io.flag("AreaTrigEnable", areaTrigEnable);
    io.flag("ContinueCrossLaneEnable", continueCrossLaneEnable);
    io.flag("ZoomEnable", zoomEnable);
    io.flag("SnapMotorcycle", snapMotorcycle);
    io.num("DelayTime", delayTime);
    // With no filter this sends null, while TrafficBacking, which has the same keys, passes its
    // filter to io.as alone.
    sizeFilterOrNull(io, sizeFilter);
    io.flag("SnapNoPlateMotor", snapNoPlateMotor);
}

void TrafficOverYellowLine::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.num("LaneNumber", laneNumber);
    // A flag, as in TrafficCrossLane. Of that type's keys, this one has neither Direction nor
    // SizeFilter.
    io.flag("AreaTrigEnable", areaTrigEnable);
    io.num("Sensitivity", sensitivity);
    io.flag("SnapMotorcycle", snapMotorcycle);
    io.num("DelayTime", delayTime);
}

void TrafficFlowStat::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    // The two shapes differ when empty: a missing line is left out, a missing region above is
    // null.
    io.points("DetectLine", detectLine, Empty::left);
    io.num("LaneNumber", laneNumber);
    io.num("Period", period);
}

// Has the keys of TrafficCrossLane in the same order, but AreaTrigEnable, ContinueCrossLaneEnable,
// ZoomEnable, SnapMotorcycle and SnapNoPlateMotor are numbers here and flags there. Sharing one
// function between the two would change what one of them sends.
void TrafficBacking::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.num("LaneNumber", laneNumber);
    io.list("Direction", direction, intArray2);
    io.num("Sensitivity", sensitivity);
    io.num("AreaTrigEnable", areaTrigEnable);
    io.num("ContinueCrossLaneEnable", continueCrossLaneEnable);
    io.num("ZoomEnable", zoomEnable);
    io.num("SnapMotorcycle", snapMotorcycle);
    io.num("DelayTime", delayTime);
    io.as("SizeFilter", sizeFilter, ruleSizeFilter);
    io.num("SnapNoPlateMotor", snapNoPlateMotor);
}

void RoadIntruder::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.num("LaneNumber", laneNumber);
    io.num("MinDuration", minDuration);
    // Independent of RepeatAlarmTime below; both are sent, and neither is derived from the other.
    io.num("Interval", interval);
    io.flag("SnapMotorcycle", snapMotorcycle);
    io.flag("ZoomEnable", zoomEnable);
    io.num("RepeatAlarmTime", repeatAlarmTime);
    // Sent as the bare number, without a table of words such as FilterObjectList has in
    // movement.cpp.
    io.num("SnapObjectType", snapObjectType);
    io.num("DelayTime", delayTime);
    io.num("Sensitivity", sensitivity);
}

// Close to RoadIntruder, but without its Interval, DelayTime and Snap members, so a caller can't
// set those for an obstacle.
void RoadObstacle::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.num("MinDuration", minDuration);
    io.num("Sensitivity", sensitivity);
    io.num("LaneNumber", laneNumber);
    io.flag("ZoomEnable", zoomEnable);
    io.num("RepeatAlarmTime", repeatAlarmTime);
}

void RoadWeather::write(const Writer& io) const {
    // Leaves out an empty region, where the other types in this file send null.
    io.points("DetectRegion", detectRegion, Empty::left);
    io.num("MinDuration", minDuration);
    io.num("ReportInterval", reportInterval);
    io.num("Sensitivity", sensitivity);
    io.num("Confidence", confidence);
    io.num("DisarmAlarmSnapFlag", disarmAlarmSnapFlag);
    io.num("DisappearThresholdSecond", disappearThresholdSecond);
}

} // namespace devcodec::rules
