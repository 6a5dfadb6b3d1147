// Rules about streets, shops, building sites, land and water.
#pragma once

#include "protocol/request/task_rule/rule.h"

namespace devcodec::rules {

inline constexpr std::string_view HuddleRuleTypeNames[] = {"", "ConstructionSite"};

struct HuddleRegion {
    std::vector<IntPoint> detectRegion;
    std::int32_t regionType = -1;
};

struct NumberedRegion {
    std::vector<IntPoint> detectRegion;
    std::int32_t detectRegionID = 0;
};

struct BannerDetection : RuleOf<"BannerDetection"> {
    std::vector<IntPoint> detectRegion;
    std::uint32_t minDuration = 0;
    std::int32_t reportInterval = 0;
    std::int32_t sensitivity = 0;
    std::int32_t bannerPercent = 0;

    void write(const Writer& io) const override;
};

struct ShopPresence : RuleOf<"ShopPresence"> {
    std::vector<IntPoint> detectRegion;
    std::uint16_t minDuration = 0;
    std::uint16_t trackDuration = 0;
    std::int32_t sensitivity = 0;
    std::string shopAddress;
    std::uint32_t dectRegionNumber = 0;
    std::uint16_t reportInterval = 0;
    std::uint16_t alarmPicNum = 0;
    bool snapObjRectEnable = false;
    std::uint32_t maxReportInterval = 0;

    void write(const Writer& io) const override;
};

struct FlowBusiness : RuleOf<"FlowBusiness"> {
    std::vector<IntPoint> detectRegion;
    std::uint16_t minDuration = 0;
    std::uint16_t trackDuration = 0;
    std::int32_t sensitivity = 0;
    std::uint32_t dectRegionNumber = 0;
    std::uint16_t reportInterval = 0;
    std::uint16_t alarmPicNum = 0;
    bool snapObjRectEnable = false;
    std::uint32_t maxReportInterval = 0;

    void write(const Writer& io) const override;
};

struct CityNonMotorParking : RuleOf<"CityNonMotorParking"> {
    std::vector<IntPoint> detectRegion;
    std::string snapShotMode;
    std::int32_t alarmNum = 0;
    std::uint16_t interval = 0;
    std::uint16_t minDuration = 0;
    std::uint16_t trackDuration = 0;
    std::uint16_t sensitivity = 0;
    std::uint16_t reportInterval = 0;
    std::uint16_t alarmPicNum = 0;
    bool snapObjRectEnable = false;
    std::uint32_t maxReportInterval = 0;

    void write(const Writer& io) const override;
};

struct FloatingObjectDetection : RuleOf<"FloatingObjectDetection"> {
    std::vector<IntPoint> detectRegion;
    float alarmThreshold = 0;
    std::uint32_t alarmInterval = 0;
    bool dataUpload = false;
    std::uint32_t updateInterval = 0;

    void write(const Writer& io) const override;
};

struct WaterLevelDetection : RuleOf<"WaterLevelDetection"> {
    std::vector<IntPoint> detectRegion;
    float highLevel = 0;
    float lowLevel = 0;
    float baseLevel = 0;
    std::uint32_t alarmInterval = 0;
    IntPoint rulerLength[2] = {};

    void write(const Writer& io) const override;
};

struct Litter : TaskRule {
    std::vector<IntPoint> detectRegion;
    std::uint32_t minDuration = 0;
    std::uint32_t trackDuration = 0;
    std::uint32_t detectRegionNumber = 0;
    std::uint32_t sensitivity = 0;
    std::uint32_t reportInterval = 0;
    std::uint32_t alarmPicNum = 0;
    bool snapObjRectEnable = false;
    std::uint32_t maxReportInterval = 0;

    void write(const Writer& io) const override;
};
using GarbageExposure = RuleOf<"GarbageExposure", Litter>;

struct DustbinOverflow : RuleOf<"DustbinOverflow", Litter> {
    std::uint32_t detectMode = 0;

    void write(const Writer& io) const override;
};

struct WaterStageMonitor : RuleOf<"WaterStageMonitor"> {
    std::vector<IntPoint> detectRegion;
    std::uint32_t sceneTypes = 0;
    IntPoint calibrateLine[2] = {};

    void write(const Writer& io) const override;
};

struct BreakRuleBuildingDetection : RuleOf<"BreakRuleBuildingDetection"> {
    std::vector<IntPoint> detectRegion;
    std::vector<std::vector<IntPoint>> excludeRegion;
    std::uint32_t minDuration = 0;
    std::uint32_t sensitivity = 0;
    std::optional<RuleSizeFilter> sizeFilter;
    std::uint64_t reportInterval = 0;

    void write(const Writer& io) const override;
};

struct HuddleMaterial : RuleOf<"HuddleMaterial"> {
    std::vector<IntPoint> detectRegion;
    std::uint16_t minDuration = 0;
    std::uint16_t trackDuration = 0;
    std::uint32_t detectRegionNumber = 0;
    std::uint32_t alarmCycle = 0;
    std::uint32_t alarmThresHold = 0;
    std::uint16_t sensitivity = 0;
    std::uint16_t reportInterval = 0;
    std::uint16_t alarmPicNum = 0;
    bool snapObjRectEnable = false;
    std::uint32_t maxReportInterval = 0;
    RuleSizeFilter sizeFilter = {};
    std::vector<HuddleRegion> regions;
    std::string shopAddress;
    std::int32_t ruleType = 0; // of HuddleRuleTypeNames

    void write(const Writer& io) const override;
};

struct CropDetection : RuleOf<"CropDetection"> {
    std::vector<IntPoint> detectRegion;

    void write(const Writer& io) const override;
};

struct GroundThingDetection : RuleOf<"GroundThingDetection"> {
    std::vector<NumberedRegion> multiDetectRegion;

    void write(const Writer& io) const override;
};

} // namespace devcodec::rules
