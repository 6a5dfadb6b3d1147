// Rules that tell what faces, people and vehicles look like, and compare them with known ones.
#pragma once

#include "protocol/convert/rule_words.h"
#include "protocol/request/task_rule/feature_filter.h"
#include "protocol/request/task_rule/linkage.h"
#include "protocol/request/task_rule/rule.h"

namespace devcodec::rules {

// How pictures of faces are made more beautiful.
struct FaceBeautification {
    bool enable = false;
    std::uint32_t beautyLevel = 0;
    std::uint32_t modelType = 0;
    std::uint32_t eeLevel = 0;
    std::uint32_t blackEdge = 0;
    std::uint32_t whiteEdge = 0;
    std::uint32_t brightness = 0;
    std::uint32_t saturation = 0;
};

struct FaceQuality {
    std::int32_t fgeType = 0;
    std::int32_t value = 0;
};

struct HumanTrait : RuleOf<"HumanTrait"> {
    std::vector<std::int32_t> humanFaceTypes; // of RuleFaceTypeNames
    std::int32_t minDuration = 0;
    std::int32_t triggerTargets = 0;
    std::int32_t sensitivity = 0;
    std::optional<RuleSizeFilter> sizeFilter;
    bool featureEnable = false;
    bool featureFilter = false; // counts with featureEnable
    std::int32_t minQuality = 0;
    std::vector<std::int32_t> featureList; // of RuleFaceFeatureNames
    std::vector<IntPoint> detectRegion;
    std::vector<std::vector<IntPoint>> excludeRegion;
    bool faceSnapEnable = false;
    bool featureExtractEnable = false;
    CompliantFilter compliant;
    bool humanFeatureEnable = false;
    std::vector<std::string> humanFeatureList; // counts with humanFeatureEnable
    bool faceFeatureExtractEnable = false;

    void write(const Writer& io) const override;
};

struct FaceAnalysis : RuleOf<"FaceAnalysis"> {
    std::vector<IntPoint> detectRegion;
    std::int32_t sensitivity = 0;
    std::vector<LinkGroup> linkGroup;
    StrangerMode strangerMode;
    std::optional<RuleSizeFilter> sizeFilter;
    bool featureEnable = false;
    std::vector<std::int32_t> featureList; // of RuleFaceFeatureNames
    bool featureFilter = false;            // counts with featureEnable
    std::int32_t minQuality = 0;
    FaceBeautification faceBeautification;
    bool faceFgeEnable = false;

    void write(const Writer& io) const override;
};

struct NonMotorDetect : RuleOf<"NonMotorDetect"> {
    std::vector<std::int32_t> featureList; // of NonMotorTraitNames
    std::vector<IntPoint> detectRegion;
    std::vector<std::vector<IntPoint>> excludeRegion;
    CompliantFilter compliant;
    std::optional<RuleSizeFilter> sizeFilter;
    bool featureExtractEnable = false;
    bool faceFeatureExtractEnable = false;
    bool faceFeatureEnable = false;
    bool faceSnapEnable = false;

    void write(const Writer& io) const override;
};

struct VehicleDetect : RuleOf<"VehicleDetect"> {
    std::int32_t snapThreshold = 0;
    std::vector<IntPoint> detectRegion;
    std::vector<std::vector<IntPoint>> excludeRegion;
    CompliantFilter compliant;
    bool featureExtractEnable = false;
    std::optional<RuleSizeFilter> sizeFilter;

    void write(const Writer& io) const override;
};

struct FaceAttribute : RuleOf<"FaceAttribute"> {
    std::vector<IntPoint> detectRegion;
    std::int32_t minDuration = 0;
    std::int32_t triggerTargets = 0;
    std::int32_t sensitivity = 0;
    std::int32_t reportInterval = 0;
    std::optional<RuleSizeFilter> sizeFilter;
    std::vector<std::int32_t> featureList; // of RuleFaceFeatureNames

    void write(const Writer& io) const override;
};

struct FaceCompare : RuleOf<"FaceCompare"> {
    std::uint32_t removeRepeatInterval = 0;
    std::uint32_t stayInterval = 0;
    std::uint32_t wanderInterval = 0;
    std::vector<LinkGroup> linkGroup;
    StrangerMode strangerMode;

    void write(const Writer& io) const override;
};

struct FeatureAbstract : RuleOf<"FeatureAbstract"> {
    std::vector<std::string> featureVersions;
    std::int32_t abstractType = -1; // 0 to 3; others are not written
    std::vector<FaceQuality> faceQualityCapInfo;

    void write(const Writer& io) const override;
};

} // namespace devcodec::rules
