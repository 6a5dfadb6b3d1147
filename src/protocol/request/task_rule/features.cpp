#include "protocol/request/task_rule/features.h"

#include "protocol/request/task_rule/members.h"

namespace devcodec::rules {

namespace {

constexpr auto beautification = [](auto& io, auto& r) {
    io.flag("Enable", r.enable);
    io.num("BeautyLevel", r.beautyLevel);
    io.num("ModelType", r.modelType);
    io.num("EeLevel", r.eeLevel);
    io.num("BlackEdge", r.blackEdge);
    io.num("WhiteEdge", r.whiteEdge);
    io.num("Brightness", r.brightness);
    io.num("Saturation", r.saturation);
};

constexpr auto faceQuality = [](auto& io, auto& r) {
    io.num("FgeType", r.fgeType);
    io.num("Value", r.value);
};

} // namespace

void HumanTrait::write(const Writer& io) const {
    io.words("HumanFaceTypes", humanFaceTypes, RuleFaceTypeNames);
    io.num("MinDuration", minDuration);
    io.num("TriggerTargets", triggerTargets);
    io.num("Sensitivity", sensitivity);
    sizeFilterOrNull(io, sizeFilter);
    io.flag("FeatureEnable", featureEnable);
    io.flag("FeatureFilter", featureFilter && featureEnable);
    io.num("MinQuality", minQuality);
    io.words("FeatureList", featureList, RuleFaceFeatureNames);
    io.points("DetectRegion", detectRegion, Empty::left);
    excludeRegions(io, excludeRegion);
    io.flag("FaceSnapEnable", faceSnapEnable);
    io.flag("FeatureExtractEnable", featureExtractEnable);
    PacketCompliantFilter(io.json["Compliant"], compliant);
    io.flag("HumanFeatureEnable", humanFeatureEnable);
    if (humanFeatureEnable) io.texts("HumanFeatureList", humanFeatureList);
    io.flag("FaceFeatureExtractEnable", faceFeatureExtractEnable);
}

void FaceAnalysis::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion, Empty::left);
    io.num("Sensitivity", sensitivity);
    io.list("LinkGroup", linkGroup, knownFaces);
    io.object("StrangerMode", strangerMode, strangers);
    io.as("SizeFilter", sizeFilter, ruleSizeFilter);
    io.flag("FeatureEnable", featureEnable);
    io.words("FeatureList", featureList, RuleFaceFeatureNames);
    io.flag("FeatureFilter", featureFilter && featureEnable);
    io.num("MinQuality", minQuality);
    io.object("FaceBeautification", faceBeautification, beautification);
    io.flag("FaceFgeEnable", faceFgeEnable);
}

void NonMotorDetect::write(const Writer& io) const {
    io.words("FeatureList", featureList, {NonMotorTraitNames, ifKnown});
    io.points("DetectRegion", detectRegion, Empty::left);
    excludeRegions(io, excludeRegion);
    PacketCompliantFilter(io.json["Compliant"], compliant);
    sizeFilterOrNull(io, sizeFilter);
    io.flag("FeatureExtractEnable", featureExtractEnable);
    io.flag("FaceFeatureExtractEnable", faceFeatureExtractEnable);
    io.flag("FaceFeatureEnable", faceFeatureEnable);
    io.flag("FaceSnapEnable", faceSnapEnable);
}

void VehicleDetect::write(const Writer& io) const {
    io.num("SnapThreshold", snapThreshold);
    io.points("DetectRegion", detectRegion, Empty::left);
    excludeRegions(io, excludeRegion);
    PacketCompliantFilter(io.json["Compliant"], compliant);
    io.flag("FeatureExtractEnable", featureExtractEnable);
    sizeFilterOrNull(io, sizeFilter);
}

void FaceAttribute::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.num("MinDuration", minDuration);
    io.num("TriggerTargets", triggerTargets);
    io.num("Sensitivity", sensitivity);
    io.num("ReportInterval", reportInterval);
    io.as("SizeFilter", sizeFilter, ruleSizeFilter);
    io.words("FeatureList", featureList, RuleFaceFeatureNames);
}

void FaceCompare::write(const Writer& io) const {
    io.num("RemoveRepeatInterval", removeRepeatInterval);
    io.num("StayInterval", stayInterval);
    io.num("WanderInterval", wanderInterval);
    io.list("LinkGroup", linkGroup, knownFaces);
    io.object("StrangerMode", strangerMode, strangers);
}

void FeatureAbstract::write(const Writer& io) const {
    io.texts("FeatureVersions", featureVersions);
    if (abstractType >= 0 && abstractType <= 3) io.num("AbstractType", abstractType);
    io.list("FaceQualityCapInfo", faceQualityCapInfo, faceQuality);
}

} // namespace devcodec::rules
