#include "protocol/request/task_rule/city.h"

#include "protocol/request/task_rule/members.h"

namespace devcodec::rules {

namespace {

constexpr auto huddleRegion = [](auto& io, auto& r) {
    io.points("DetectRegion", r.detectRegion);
    io.num("RegionType", r.regionType);
};

constexpr auto numberedRegion = [](auto& io, auto& r) {
    io.points("DetectRegion", r.detectRegion, Empty::left);
    io.num("DetectRegionID", r.detectRegionID);
};

constexpr auto reports = [](auto& io, auto& r) {
    io.num("ReportInterval", r.reportInterval);
    io.num("AlarmPicNum", r.alarmPicNum);
    io.flag("SnapObjRectEnable", r.snapObjRectEnable);
    io.num("MaxReportInterval", r.maxReportInterval);
};

} // namespace

void BannerDetection::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion, Empty::left);
    io.num("MinDuration", minDuration);
    io.num("ReportInterval", reportInterval);
    io.num("Sensitivity", sensitivity);
    io.num("BannerPercent", bannerPercent);
}

void ShopPresence::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion, Empty::left);
    io.num("MinDuration", minDuration);
    io.num("TrackDuration", trackDuration);
    io.num("Sensitivity", sensitivity);
    io.text("ShopAddress", shopAddress);
    io.num("DectRegionNumber", dectRegionNumber);
    reports(io, *this);
}

void FlowBusiness::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion, Empty::left);
    io.num("MinDuration", minDuration);
    io.num("TrackDuration", trackDuration);
    io.num("Sensitivity", sensitivity);
    io.num("DectRegionNumber", dectRegionNumber);
    reports(io, *this);
}

void CityNonMotorParking::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion, Empty::left);
    io.text("SnapShotMode", snapShotMode);
    io.num("AlarmNum", alarmNum);
    io.num("Interval", interval);
    io.num("MinDuration", minDuration);
    io.num("TrackDuration", trackDuration);
    io.num("Sensitivity", sensitivity);
    reports(io, *this);
}

void FloatingObjectDetection::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.num("AlarmThreshold", alarmThreshold);
    io.num("AlarmInterval", alarmInterval);
    io.flag("DataUpload", dataUpload);
    io.num("UpdateInterval", updateInterval);
}

void WaterLevelDetection::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.num("HighLevel", highLevel);
    io.num("LowLevel", lowLevel);
    io.num("BaseLevel", baseLevel);
    io.num("AlarmInterval", alarmInterval);
    io.list("RulerLength", rulerLength, intArray2);
}

void Litter::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion, Empty::left);
    io.num("MinDuration", minDuration);
    io.num("TrackDuration", trackDuration);
    io.num("DetectRegionNumber", detectRegionNumber);
    io.num("Sensitivity", sensitivity);
    reports(io, *this);
}

void DustbinOverflow::write(const Writer& io) const {
    Litter::write(io);
    io.num("DetectMode", detectMode);
}

void WaterStageMonitor::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion, Empty::left);
    io.num("SceneTypes", sceneTypes);
    io.list("CalibrateLine", calibrateLine, intArray2);
}

void BreakRuleBuildingDetection::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    excludeRegions(io, excludeRegion);
    io.num("MinDuration", minDuration);
    io.num("Sensitivity", sensitivity);
    io.as("SizeFilter", sizeFilter, ruleSizeFilter);
    io.num("ReportInterval", reportInterval);
}

void HuddleMaterial::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion, Empty::left);
    io.num("MinDuration", minDuration);
    io.num("TrackDuration", trackDuration);
    io.num("DetectRegionNumber", detectRegionNumber);
    io.num("AlarmCycle", alarmCycle);
    io.num("AlarmThresHold", alarmThresHold);
    io.num("Sensitivity", sensitivity);
    reports(io, *this);
    io.as("SizeFilter", sizeFilter, ruleSizeFilter);
    io.list("Regions", regions, huddleRegion);
    io.text("ShopAddress", shopAddress);
    io.word("RuleType", ruleType, HuddleRuleTypeNames);
}

void CropDetection::write(const Writer& io) const { io.points("DetectRegion", detectRegion, Empty::left); }

void GroundThingDetection::write(const Writer& io) const {
    io.num("DetectRegionNum", static_cast<std::int32_t>(multiDetectRegion.size()));
    io.list("MultiDetectRegion", multiDetectRegion, numberedRegion);
}

} // namespace devcodec::rules
