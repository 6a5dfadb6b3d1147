// Rules about plants, conveyors, scanned luggage and fire.
#pragma once

#include "protocol/convert/rule_words.h"
#include "protocol/request/task_rule/rule.h"

namespace devcodec::rules {

inline constexpr std::string_view FireSceneNames[] = {"", "IndoorScene", "OutdoorScene", "Tunnel", "Forest"};
inline constexpr std::string_view FogLevelNames[] = {"", "No", "Blue", "Yellow", "Orange", "Red"};
inline constexpr std::string_view NearObjectTargetNames[] = {"", "Person", "Animal"};
inline constexpr std::string_view NearObjectTypeNames[] = {"", "MovingForklift", "SiliconPackage",
                                                           "MovingSiliconPackage", "PouringSiliconPackage"};

struct XRayObject {
    std::int32_t item = 0; // of XRayItemNames
    bool enable = false;
    std::int32_t grade = 0;
    bool uploadEnable = false;
    std::uint32_t uploadSimilarity = 0;
};

struct CoalRatioLevel {
    float coalLevelMin = 0;
    float coalLevelMax = 0;
    std::int32_t alarmOutMode = 0;
};

struct ConveyorAlarmLevel {
    std::int32_t minThreshold = 0;
    std::int32_t maxThreshold = 0;
    std::int32_t minCmpType = 0;
    std::int32_t maxCmpType = 0;
    std::int32_t alarmLevel = 0;
    std::int32_t alarmRuleType = 0; // of ConveyorAlarmTypeNames
};

struct Burning : TaskRule {
    std::uint32_t minDuration = 0;
    std::vector<IntPoint> detectRegion;
    std::uint32_t sensitivity = 0;
    std::uint32_t repeatAlarmTime = 0;
    std::int32_t sceneType = 0; // of FireSceneNames

    void write(const Writer& io) const override;
};
using FireDetection = RuleOf<"FireDetection", Burning>;
using SmokeDetection = RuleOf<"SmokeDetection", Burning>;

// Which codes the device knows.
constexpr bool IsValidXRayDirection(std::uint32_t code) noexcept { return code == 1 || code == 2; }
constexpr bool IsValidXRayScheme(std::uint32_t code) noexcept { return code >= 1 && code <= 13; }
constexpr bool IsValidXRayViewType(std::uint32_t code) noexcept { return code <= 1; }

struct XRayDetectionByObject : RuleOf<"XRayDetectionByObject"> {
    std::vector<IntPoint> detectRegion;
    std::uint32_t sensitivity = 0;
    std::uint32_t direction = 0; // 1 and 2; others are not written
    std::uint32_t scheme = 0;    // 1 to 13; others count as 1
    std::vector<XRayObject> objects;
    std::uint32_t viewType = 0; // 0 and 1; others are not written

    void write(const Writer& io) const override;
};

struct FogDetection : RuleOf<"FogDetection"> {
    std::int32_t alarmFogLevel = 0; // of FogLevelNames
    std::uint32_t alarmInterval = 0;
    std::int32_t realDataUpload = 0;
    std::uint32_t realUpdateInterval = 0;

    void write(const Writer& io) const override;
};

struct ConveyerBeltDetection : RuleOf<"ConveyerBeltDetection"> {
    std::vector<IntPoint> detectRegion;
    std::int32_t ruleType = 0; // of ConveyorRuleTypeNames
    std::uint32_t minDuration = 0;
    std::uint32_t reportInterval = 0;
    std::uint32_t sensitivity = 0;
    IntPoint comparetLine[2] = {};
    std::uint32_t sizeFilterThreshold = 0;
    std::uint32_t warningThreshold = 0;
    std::uint32_t downtimeThreshold = 0;
    std::vector<CoalRatioLevel> coalRatioLevel;
    std::uint32_t clogThreshold = 0;
    std::uint32_t isMoveAlarm = 0;
    std::uint32_t runOffFlag = 0;
    std::int32_t articleType = 0; // of ConveyorArticleNames
    std::uint32_t conveyorBeltWidth = 0;
    std::vector<ConveyorAlarmLevel> alarmLevelThreshold;
    std::uint32_t loadingRateReportInterval = 0;
    std::uint32_t loadingThreshold = 0;

    void write(const Writer& io) const override;
};

struct FireExtinguisherDetection : RuleOf<"FireExtinguisherDetection"> {
    std::vector<IntPoint> detectRegion;
    std::int32_t minDuration = 0;
    std::int32_t repeatAlarmTime = 0;
    std::int32_t minlegalNum = 0;
    std::int32_t maxlegalNum = 0;
    std::int32_t sensitivity = 0;
    std::optional<RuleSizeFilter> sizeFilter;

    void write(const Writer& io) const override;
};

struct NearObjectDetect : RuleOf<"NearObjectDetect"> {
    std::vector<IntPoint> detectRegion;
    std::uint32_t minDuration = 0;
    std::uint32_t reportInterval = 0;
    std::uint32_t sensitivity = 0;
    std::int32_t detectObject = 0;   // of NearObjectTargetNames
    std::int32_t nearObjectType = 0; // of NearObjectTypeNames

    void write(const Writer& io) const override;
};

struct SiliconFirePutterDetection : RuleOf<"SiliconFirePutterDetection"> {
    std::vector<IntPoint> detectRegion;
    std::uint32_t minDuration = 0;
    std::uint32_t repeatAlarmTime = 0;
    std::int32_t sensibility = 0;

    void write(const Writer& io) const override;
};

struct MaterialFlowStatusDetection : RuleOf<"MaterialFlowStatusDetection"> {
    std::vector<IntPoint> detectRegion;
    std::uint32_t minDuration = 0;
    std::int32_t reportInterval = 0;
    std::uint32_t sensitivity = 0;

    void write(const Writer& io) const override;
};

} // namespace devcodec::rules
