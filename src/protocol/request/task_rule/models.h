// Rules that carry models, algorithms and other rules, and the masking of recordings.
#pragma once

#include "protocol/request/task_rule/rule.h"

namespace devcodec::rules {

// Holds what a caller fills in for six rule types before a task is written. The rule types derive
// from RuleOf, which supplies code(), and each adds a write() that reads its fields; the smaller
// structs are the parts they carry, by value, in vectors or as optionals. A std::optional marks
// what may be absent, while the other numbers and switches start at zero or false.
// MosaicTargetNames is looked up by position, so its order is part of the format and a new word
// belongs at the end.
inline constexpr std::string_view MosaicTargetNames[] = {"Unknow", "HumanFace", "Plate",
                                                         "Human",  "Vehicle",   "Nomotor"};

// The settings that a rule of another maker's algorithm has for people and things that stay.
struct StayAlgorithm {
    std::vector<IntPoint> detectRegion;
    std::vector<std::string> triggerPosition;
    std::uint32_t triggerTargetsNumber = 0;
    std::uint32_t minDuration = 0;
    std::int32_t reportInterval = 0;
    std::uint32_t trackDuration = 0;
    // Not an optional, unlike the sizeFilter of Staying, so this record can't say that no filter
    // was set.
    RuleSizeFilter sizeFilter = {};
    std::vector<std::string> featureFilter;
    std::string ruleType;
    std::string detectObject;
    std::uint32_t sensitivity = 0;
    std::uint32_t linkedSchemeDetectDuration = 0;
    // One region per inner vector. Empty ones at the end are dropped when written, so fewer may be
    // sent than size() says.
    std::vector<std::vector<IntPoint>> excludeRegion;
    std::vector<std::string> vehicheSubClass;
    std::uint32_t waitTime = 0;
    std::uint64_t areaID = 0;
};

struct TimeStamp {
    std::uint32_t utc = 0;
    std::uint32_t utcms = 0;
};

struct MosaicTime {
    TimeStamp startTimeStamp;
    TimeStamp endTimeStamp;
};

struct MosaicTarget {
    std::int32_t mosaicTargetType = 0; // of MosaicTargetNames
    // An optional, so that a mode of 0 can be told from no mode.
    std::optional<std::int32_t> mosaicMode;
    std::vector<std::int32_t> objectIDs;
};

// Each rectangle carries its own spans of time, so two areas of one Mosaic can be masked at
// different times.
struct MosaicArea {
    ShortRect mosaicArea = {};
    std::vector<MosaicTime> mosaicTime;
};

struct ObjectInfo {
    ShortRect objectRect = {};
    std::int32_t objectId = 0;
};

struct LinkedAlgorithm {
    std::string algDbId;
    std::string algId;
    std::string algName;
    std::uint32_t similarity = 0;
    std::int32_t alarmId = 0;
    std::int32_t auxSimilarity = 0;
    std::vector<std::string> prealgorithmList;
    std::vector<std::uint32_t> posNegDb;
    std::vector<std::int32_t> dbIds;
};

struct ModelFile {
    std::string name;
    std::string path;
};

// Model files by type of object. They go into ObjectTypeInfo and those of ModelsOfAlgorithm into
// AlgTypeInfo; a CorrectedRule can fill both.
struct ModelsOfObject {
    std::string objectType;
    std::vector<ModelFile> microModelInfo;
};

struct ModelsOfAlgorithm {
    std::string algId;
    std::vector<ModelFile> microModelInfo;
};

struct CorrectedRule {
    std::string type;
    std::uint32_t timeOut = 0;
    bool filterEnable = false;
    bool enable = false;
    bool snapObjRectEnable = false;
    std::optional<std::int32_t> sceneType;
    std::vector<ModelsOfObject> objectTypeInfo;
    std::vector<ModelsOfAlgorithm> algTypeInfo;
};

// A rule whose events are looked at again.
struct EvaluatedRule {
    std::string type; // counts without a rule
    std::uint32_t timeOut = 0;
    std::uint32_t mode = 0;
    bool filterEnable = false;
    bool enable = false;
    bool snapObjRectEnable = false;
    std::vector<std::string> subType;
    std::uint32_t eventPreRecordTime = 0;
    std::uint32_t eventAftRecordTime = 0;
    std::string analyseType;
    ShortRect boundingBox = {};
    std::string objectType;
    std::int32_t alarmFrameId = 0;
    // Shared and const, so the same rule object can also stand in a task's TaskRules. Its code and
    // its write() are used here; its scene, name, enable and schedule are not, and the switch that
    // is sent is the enable of this record.
    std::shared_ptr<const TaskRule> rule;
};

// Not the LinkGroup of linkage.h: it has no colour, titles or event handler, and its similarity is
// a 32-bit number instead of an 8-bit one.
struct VisionLinkGroup {
    bool enable = false;
    std::string groupID;
    std::int32_t similarity = 0;
    std::int32_t posNegDatabase = 0;
};

struct OpenIntelli : RuleOf<"OpenIntelli"> {
    std::uint32_t algoPackId = 0;
    // A member of the settings, apart from the rule's own type, which PacketTaskRules takes from
    // typeName().
    std::string type;
    std::string ruleType;
    std::optional<StayAlgorithm> ruleConfig; // of "StayDetection", the only rule type that has one

    void write(const Writer& io) const override;
};

struct Mosaic : RuleOf<"Mosaic"> {
    std::vector<MosaicTarget> mosaicTargetInformation;
    std::vector<MosaicArea> mosaicAreaInformation;
    std::vector<std::int32_t> usageType;
    std::string recordTag;
    TimeStamp videoStartTime;

    void write(const Writer& io) const override;
};

struct VisionLangModelDetection : RuleOf<"VisionLangModelDetection"> {
    std::vector<IntPoint> detectRegion;
    std::int32_t snapInterval = 0;
    bool algEnable = false;
    // Written beside dataSourceEx under a key of its own; setting one doesn't fill the other.
    std::int32_t dataSource = 0;
    std::vector<std::int32_t> dataSourceEx;
    std::vector<ObjectInfo> objectInfos;
    std::optional<LinkedAlgorithm> linkAlg;

    void write(const Writer& io) const override;
};

struct SecondEvaluationDetection : RuleOf<"SecondEvaluationDetection"> {
    // Each entry may wrap a TaskRule, and this struct is one itself, so write() can go down
    // through several levels.
    std::vector<EvaluatedRule> ruleTypes;

    void write(const Writer& io) const override;
};

struct MicroModelCorrectionDetection : RuleOf<"MicroModelCorrectionDetection"> {
    std::vector<CorrectedRule> ruleTypes;

    void write(const Writer& io) const override;
};

struct PVForeignObjectDetect : RuleOf<"PVForeignObjectDetect"> {
    std::vector<IntPoint> detectRegion;
    std::string cross;
    std::int32_t dataSources = 0;
    // A number, where the enable of VisionLinkGroup is a bool, so values other than 0 and 1 can be
    // sent.
    std::int32_t featureEnable = 0;
    std::vector<VisionLinkGroup> linkGroup;
    std::string textPrompt;

    void write(const Writer& io) const override;
};

} // namespace devcodec::rules
