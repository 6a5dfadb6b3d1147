#include "protocol/request/task_rule/behaviour.h"

#include "protocol/request/task_rule/members.h"

namespace devcodec::rules {

void RioterDetection::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.nums("DetectModes", detectModes);
    io.list("MinDetectRect", minDetectRect, intArray2);
    io.num("RioterThreshold", rioterThreshold);
    io.num("MinDuration", minDuration);
    io.num("Sensitivity", sensitivity);
    io.num("TrackDuration", trackDuration);
}

void NumberStat::write(const Writer& io) const {
    io.num("UpperLimit", upperLimit);
    io.num("ReportInterval", reportInterval);
    io.points("DetectRegion", detectRegion, Empty::left);
    io.word("Type", type, NumberStatTypeNames);
    io.list("Direction", direction, intArray2);
    io.num("EnterThreshold", enterThreshold);
    io.num("ExitThreshold", exitThreshold);
    io.num("InsideThreshold", insideThreshold);
    io.num("AreaID", areaID);
    io.points("DetectLine", detectLine, Empty::left);
    if (stayMinDuration <= 1800) io.num({"StayMinDuration", stayMinDuration}, stayMinDuration);
}

void ManNumDetection::write(const Writer& io) const {
    io.num("Threshold", threshold);
    io.points("DetectRegion", detectRegion);
    io.num("MinDuration", minDuration);
    io.num("ReportInterval", reportInterval);
    io.num("DetectType", detectType);
    io.num("Sensitivity", sensitivity);
    io.num("MaxHeight", maxHeight);
    io.num("MinHeight", minHeight);
    io.num("AreaID", areaID);
    io.num("PlanId", planId);
    io.flag("StayDetectEnable", stayDetectEnable);
    io.num("StayMinDuration", stayMinDuration);
    io.flag("ManNumAlarmEnable", manNumAlarmEnable);
    io.nums("PersonNum", personNum);
}

void StereoFightDetection::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.num("Sensitivity", sensitivity);
    io.num("MaxHeight", maxHeight);
    io.num("MinHeight", minHeight);
    io.word({"ActionType", actionType}, actionType, FightActionNames);
}

void Posture::write(const Writer& io) const {
    io.num("MinDuration", minDuration);
    io.points("DetectRegion", detectRegion);
    io.num("Sensitivity", sensitivity);
    io.num("ReportInterval", reportInterval);
}

void SleepDetect::write(const Writer& io) const {
    io.texts("RuleType", ruleType);
    io.points("DetectRegion", detectRegion, Empty::left);
    io.num("MinDuration", minDuration);
    io.num("ReportInterval", reportInterval);
    io.num("Sensitivity", sensitivity);
    io.word({"TriggerMode", triggerMode}, triggerMode, SleepTriggerNames);
    io.as("SizeFilter", sizeFilter, ruleSizeFilter);
}

void FinanceCashTransaction::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.points("HumanDetectRegion", humanDetectRegion);
    io.num("Sensitivity", sensitivity);
    io.num("MinDuration", minDuration);
    io.num("ReportInterval", reportInterval);
    io.as("SizeFilter", sizeFilter, ruleSizeFilter);
}

void RegionNumStat::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.num("MinDuration", minDuration);
    io.num("snapObjRectEnable", snapObjRectEnable);
    io.num("Sensitivity", sensitivity);
    io.as("SizeFilter", sizeFilter, ruleSizeFilter);
    io.word("StatMode", statMode, StatModeNames);
    io.num("AreaID", areaID);
}

} // namespace devcodec::rules
