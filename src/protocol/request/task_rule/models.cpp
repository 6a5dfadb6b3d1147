/*
 * Turns the settings of six rule types into JSON. Each write() puts the plain fields of its rule
 * into the Writer it is given and hands nested records to the lambdas, which call one another from
 * the outside in: correctedRule lists modelsOfObject, which lists modelFile. The lambdas hold no
 * state, so the record and the Writer are what links them. The form of an empty value is chosen at
 * each call by the Empty argument, so it must be read there and not taken over from a similar
 * member.
 */
#include "protocol/request/task_rule/models.h"

#include "protocol/request/task_rule/members.h"
#include "utils/log.h"

namespace devcodec::rules {

namespace {

// Has most of its keys in common with Staying::write in movement.cpp, but not their forms:
// TriggerPosition and DetectObject are free texts here and numbers looked up in tables there, and
// an empty DetectRegion is left out here and null there.
constexpr auto stayAlgorithm = [](auto& io, auto& r) {
    io.points("DetectRegion", r.detectRegion, Empty::left);
    io.texts("TriggerPosition", r.triggerPosition);
    io.num("TriggerTargetsNumber", r.triggerTargetsNumber);
    io.num("MinDuration", r.minDuration);
    io.num("ReportInterval", r.reportInterval);
    io.num("TrackDuration", r.trackDuration);
    io.as("SizeFilter", r.sizeFilter, ruleSizeFilter);
    io.texts("FeatureFilter", r.featureFilter);
    io.text("RuleType", r.ruleType, Empty::left);
    io.text("DetectObject", r.detectObject, Empty::left);
    io.num("Sensitivity", r.sensitivity);
    io.num("LinkedSchemeDetectDuration", r.linkedSchemeDetectDuration);
    // Empty regions at the end are cut, while those before a filled one keep their place: {A, {},
    // B, {}} goes out with three entries, the second of them empty.
    excludeRegions(io, r.excludeRegion);
    io.texts("VehicheSubClass", r.vehicheSubClass);
    io.num("WaitTime", r.waitTime);
    io.num("AreaID", r.areaID);
};

constexpr auto timeStamp = [](auto& io, auto& r) {
    io.num("UTC", r.utc);
    io.num("UTCMS", r.utcms);
};

constexpr auto maskedTime = [](auto& io, auto& r) {
    io.object("StartTimeStamp", r.startTimeStamp, timeStamp);
    io.object("EndTimeStamp", r.endTimeStamp, timeStamp);
};

constexpr auto mosaicTarget = [](auto& io, auto& r) {
    // The number picks the word by its position in the table, so the word for 2 is "Plate".
    io.word("MosaicTargetType", r.mosaicTargetType, MosaicTargetNames, {.bothWays = true});
    io.num("MosaicMode", r.mosaicMode);
    io.nums("ObjectIDs", r.objectIDs);
};

constexpr auto mosaicArea = [](auto& io, auto& r) {
    io.as("MosaicArea", r.mosaicArea, shortRect);
    io.list("MosaicTime", r.mosaicTime, maskedTime);
};

constexpr auto objectInfo = [](auto& io, auto& r) {
    // Goes through the same shortRect pair as MosaicArea and BoundingBox, so a change to that pair
    // in members.h reaches all three.
    io.as("ObjectRect", r.objectRect, shortRect);
    io.num("ObjectId", r.objectId);
};

constexpr auto linkedAlgorithm = [](auto& io, auto& r) {
    // Each of the three texts is left out on its own when empty: with just algId set, AlgId is
    // sent without AlgDbId and AlgName.
    io.text("AlgDbId", r.algDbId, Empty::left);
    io.text("AlgId", r.algId, Empty::left);
    io.text("AlgName", r.algName, Empty::left);
    io.num("Similarity", r.similarity);
    io.num("AlarmId", r.alarmId);
    io.num("AuxSimilarity", r.auxSimilarity);
    io.texts("PrealgorithmList", r.prealgorithmList);
    io.nums("PosNegDb", r.posNegDb);
    io.nums("DbIds", r.dbIds);
};

constexpr auto modelFile = [](auto& io, auto& r) {
    io.text("Name", r.name, Empty::left);
    io.text("Path", r.path, Empty::left);
};

constexpr auto modelsOfObject = [](auto& io, auto& r) {
    io.text("ObjectType", r.objectType);
    // Empty::written asks for the list even when it has no model files, as do the other lists on
    // the way down from MicroModelCorrectionDetection.
    io.list("MicroModelInfo", r.microModelInfo, modelFile, Empty::written);
};

constexpr auto modelsOfAlgorithm = [](auto& io, auto& r) {
    io.text("AlgId", r.algId, Empty::left);
    io.list("MicroModelInfo", r.microModelInfo, modelFile, Empty::written);
};

constexpr auto correctedRule = [](auto& io, auto& r) {
    io.text("Type", r.type);
    io.num("TimeOut", r.timeOut);
    io.flag("FilterEnable", r.filterEnable);
    io.flag("Enable", r.enable);
    io.flag("SnapObjRectEnable", r.snapObjRectEnable);
    io.num("SceneType", r.sceneType);
    io.list("ObjectTypeInfo", r.objectTypeInfo, modelsOfObject, Empty::written);
    io.list("AlgTypeInfo", r.algTypeInfo, modelsOfAlgorithm, Empty::written);
};

constexpr auto evaluatedRule = [](auto& io, auto& r) {
    io.text("Type", r.type);
    // Must follow the text above, since it overwrites it: with a nested rule, the name that
    // belongs to the rule's event code is sent, whatever r.type holds.
    if (r.rule) io.json["Type"] = r.rule->typeName();
    io.num("TimeOut", r.timeOut);
    io.num("Mode", r.mode);
    io.flag("FilterEnable", r.filterEnable);
    io.flag("Enable", r.enable);
    io.flag("SnapObjRectEnable", r.snapObjRectEnable);
    io.texts("SubType", r.subType);
    io.num("EventPreRecordTime", r.eventPreRecordTime);
    io.num("EventAftRecordTime", r.eventAftRecordTime);
    io.text("AnalyseType", r.analyseType, Empty::left);
    // These three fields lie flat in the record but go one level deeper in the message. They are
    // written to object; through io they would land beside Type.
    io.inside("VideoEvalutionParam", [&](auto& object) {
        object.as("BoundingBox", r.boundingBox, shortRect);
        object.text("ObjectType", r.objectType, Empty::left);
        object.num("AlarmFrameId", r.alarmFrameId);
    });
    // The virtual write() fills AnalyseConfig just as it fills Config in PacketTaskRules, so a new
    // rule type fits in here without a change.
    if (r.rule) r.rule->write(Writer(io.json["AnalyseConfig"]));
};

constexpr auto visionLinkGroup = [](auto& io, auto& r) {
    io.flag("Enable", r.enable);
    io.text("GroupID", r.groupID);
    io.num("Similarity", r.similarity);
    io.num("PosNegDatabase", r.posNegDatabase);
};

} // namespace

void OpenIntelli::write(const Writer& io) const {
    io.num("AlgoPackId", algoPackId);
    io.text("Type", type);
    io.text("RuleType", ruleType);
    // Both conditions are needed: the second guards the dereference below. A rule type such as
    // "WanderDetection" takes the other branch even with ruleConfig set, so its settings aren't
    // sent, but the three members above already are. As write() returns nothing, the log is where
    // this shows.
    if (ruleType == "StayDetection" && ruleConfig)
        io.object("RuleConfig", *ruleConfig, stayAlgorithm);
    else
        log::error()("Rules of type %s have no settings for open algorithms", ruleType.c_str());
}

void Mosaic::write(const Writer& io) const {
    io.list("MosaicTargetInformation", mosaicTargetInformation, mosaicTarget);
    io.list("MosaicAreaInformation", mosaicAreaInformation, mosaicArea);
    io.nums("UsageType", usageType);
    io.text("RecordTag", recordTag, Empty::left);
    io.object("VideoStartTime", videoStartTime, timeStamp);
}

void VisionLangModelDetection::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion, Empty::left);
    io.num("SnapInterval", snapInterval);
    io.flag("AlgEnable", algEnable);
    io.num("DataSource", dataSource);
    io.nums("DataSourceEx", dataSourceEx);
    io.list("ObjectInfos", objectInfos, objectInfo);
    // The optional is handed over as it is, so no check stands before it, unlike the dereferenced
    // ruleConfig of OpenIntelli.
    io.object("LinkAlg", linkAlg, linkedAlgorithm);
}

void SecondEvaluationDetection::write(const Writer& io) const {
    io.list("RuleTypes", ruleTypes, evaluatedRule);
}

void MicroModelCorrectionDetection::write(const Writer& io) const {
    // SecondEvaluationDetection uses the same key, but leaves an empty list to the Writer's
    // default.
    io.list("RuleTypes", ruleTypes, correctedRule, Empty::written);
}

void PVForeignObjectDetect::write(const Writer& io) const {
    // DetectRegion is an object here, with the points under "value", while
    // VisionLangModelDetection has the points directly under that key. An empty region drops just
    // "value".
    io.inside("DetectRegion", [&](auto& area) {
        area.points("value", detectRegion, Empty::left);
        area.text("cross", cross);
    });
    io.num("DataSources", dataSources);
    io.num("FeatureEnable", featureEnable);
    io.list("LinkGroup", linkGroup, visionLinkGroup);
    io.text("TextPrompt", textPrompt);
}

} // namespace devcodec::rules
