#include "protocol/request/task_rule/industry.h"

#include "protocol/convert/scene.h"
#include "protocol/request/task_rule/members.h"

namespace devcodec::rules {

namespace {

constexpr auto xrayObject = [](auto& io, auto& r) {
    io.json["Name"] = EnumToText(r.item, XRayItemNames);
    io.flag("Enable", r.enable);
    io.num("Grade", r.grade);
    io.inside("Upload", [&](auto& upload) {
        upload.flag("Enable", r.uploadEnable);
        upload.num("Similarity", r.uploadSimilarity);
    });
};

constexpr auto coalRatio = [](auto& io, auto& r) {
    io.num("CoalLevelMin", r.coalLevelMin);
    io.num("CoalLevelMax", r.coalLevelMax);
    io.num("AlarmOutMode", r.alarmOutMode);
};

constexpr auto alarmLevel = [](auto& io, auto& r) {
    io.num("MinThreshold", r.minThreshold);
    io.num("MaxThreshold", r.maxThreshold);
    io.num("MinCmpType", r.minCmpType);
    io.num("MaxCmpType", r.maxCmpType);
    io.num("AlarmLevel", r.alarmLevel);
    io.word("AlarmRuleType", r.alarmRuleType, ConveyorAlarmTypeNames);
};

} // namespace

void Burning::write(const Writer& io) const {
    io.num("MinDuration", minDuration);
    io.points("DetectRegion", detectRegion);
    io.num("Sensitivity", sensitivity);
    io.num("RepeatAlarmTime", repeatAlarmTime);
    io.word({"SceneType", sceneType}, sceneType, FireSceneNames);
}

void XRayDetectionByObject::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion, Empty::left);
    io.num("Sensitivity", sensitivity);
    if (IsValidXRayDirection(direction)) io.num("Direction", static_cast<std::int32_t>(direction - 1));
    io.num("Scheme", static_cast<std::int32_t>(IsValidXRayScheme(scheme) ? scheme - 1 : 0));
    io.list("Objects", objects, xrayObject);
    if (IsValidXRayViewType(viewType)) io.num("ViewType", static_cast<std::int32_t>(viewType));
}

void FogDetection::write(const Writer& io) const {
    io.word("AlarmFogLevel", alarmFogLevel, FogLevelNames);
    io.num("AlarmInterval", alarmInterval);
    io.num("RealDataUpload", realDataUpload);
    io.num("RealUpdateInterval", realUpdateInterval);
}

void ConveyerBeltDetection::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion, Empty::left);
    io.word("RuleType", ruleType, ConveyorRuleTypeNames);
    io.num("MinDuration", minDuration);
    io.num("ReportInterval", reportInterval);
    io.num("Sensitivity", sensitivity);
    io.list("ComparetLine", comparetLine, intArray2);
    io.num("SizeFilterThreshold", sizeFilterThreshold);
    io.num("WarningThreshold", warningThreshold);
    io.num("DowntimeThreshold", downtimeThreshold);
    io.list("CoalRatioLevel", coalRatioLevel, coalRatio);
    io.num("ClogThreshold", clogThreshold);
    io.num("IsMoveAlarm", isMoveAlarm);
    io.num("RunOffFlag", runOffFlag);
    io.word("ArticleType", articleType, ConveyorArticleNames);
    io.num("ConveyorBeltWidth", conveyorBeltWidth);
    io.list("AlarmLevelThreshold", alarmLevelThreshold, alarmLevel);
    io.num("LoadingRateReportInterval", loadingRateReportInterval);
    io.num("LoadingThreshold", loadingThreshold);
}

void FireExtinguisherDetection::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.num("MinDuration", minDuration);
    io.num("RepeatAlarmTime", repeatAlarmTime);
    io.num("MinlegalNum", minlegalNum);
    io.num("MaxlegalNum", maxlegalNum);
    io.num("Sensitivity", sensitivity);
    io.as("SizeFilter", sizeFilter, ruleSizeFilter);
}

void NearObjectDetect::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.num("MinDuration", minDuration);
    io.num("ReportInterval", reportInterval);
    io.num("Sensitivity", sensitivity);
    io.word("DetectObject", detectObject, NearObjectTargetNames);
    io.word("NearObjectType", nearObjectType, NearObjectTypeNames);
}

void SiliconFirePutterDetection::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion, Empty::left);
    io.num("MinDuration", minDuration);
    io.num("RepeatAlarmTime", repeatAlarmTime);
    io.num("Sensibility", sensibility);
}

void MaterialFlowStatusDetection::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion, Empty::left);
    io.num("MinDuration", minDuration);
    io.num("ReportInterval", reportInterval);
    io.num("Sensitivity", sensitivity);
}

} // namespace devcodec::rules
