// Rules about equipment and instruments: whether they are there, intact, and what they show.
#pragma once

#include "protocol/convert/rule_words.h"
#include "protocol/request/task_rule/rule.h"

namespace devcodec::rules {

inline constexpr std::string_view FenceShapeNames[] = {"Unknown", "General", "Columnar", "Grid"};
inline constexpr std::string_view SignboardTypeNames[] = {"Unknown", "General", "Warning", "Nameplate"};
inline constexpr std::string_view DialTypeNames[] = {
    "",      "Platen", "Knife",      "PointerMeter", "OilMeter",        "Led",      "Lcd",
    "Light", "Switch", "Respirator", "CharIndictor", "PointerIndictor", "OilLevel", "DialSwtich"};
inline constexpr std::string_view ReadDirectionNames[] = {"", "LeftToRight", "RightToLeft", "Both"};

struct InsulationCondition {
    bool exist = false;
    std::optional<bool> insulate;
};

struct CurtainColor {
    std::int32_t compare = 1; // 0: another colour, 1: this one, -1: not said
    std::int32_t color = 0;   // of the first 12 HumanColorNames
};

struct CurtainCondition {
    bool exist = false;
    std::optional<CurtainColor> color;
};

struct FenceCondition {
    bool exist = false;
    std::optional<std::int32_t> shape; // of FenceShapeNames
};

struct SignboardCondition {
    bool exist = false;
    std::optional<std::int32_t> type; // of SignboardTypeNames
};

struct BeltCondition {
    bool exist = false;
    std::optional<std::int32_t> wearType; // of BeltWearTypeNames
};

struct ReadNumber {
    std::uint32_t validbit = 0;
    std::int32_t detectType = 0;
    float upperLimit = 0;
    float lowerLimit = 0;
};

struct VideoAbnormalDetection : RuleOf<"VideoAbnormalDetection"> {
    std::uint32_t minDuration = 0;
    std::int32_t sensitivity = 0;
    std::vector<std::int32_t> threshold;
    std::vector<std::int32_t> detectType; // of VideoAbnormalTypeNames

    void write(const Writer& io) const override;
};

struct Insulation : TaskRule {
    std::vector<IntPoint> detectRegion;
    std::optional<RuleSizeFilter> sizeFilter;
    std::vector<InsulationCondition> detectCond;

    void write(const Writer& io) const override;
};
using ElectricGloveDetection = RuleOf<"ElectricGloveDetection", Insulation>;
using ElectricLadderDetection = RuleOf<"ElectricLadderDetection", Insulation>;

struct ElectricCurtainDetection : RuleOf<"ElectricCurtainDetection"> {
    std::vector<IntPoint> detectRegion;
    std::optional<RuleSizeFilter> sizeFilter;
    std::vector<CurtainCondition> detectCond;

    void write(const Writer& io) const override;
};

struct ElectricFenceDetection : RuleOf<"ElectricFenceDetection"> {
    std::vector<IntPoint> detectRegion;
    std::optional<RuleSizeFilter> sizeFilter;
    std::vector<FenceCondition> detectCond;

    void write(const Writer& io) const override;
};

struct ElectricSignboardDetection : RuleOf<"ElectricSignboardDetection"> {
    std::vector<IntPoint> detectRegion;
    std::optional<RuleSizeFilter> sizeFilter;
    std::vector<SignboardCondition> detectCond;

    void write(const Writer& io) const override;
};

struct ElectricBeltDetection : RuleOf<"ElectricBeltDetection"> {
    std::vector<IntPoint> detectRegion;
    std::optional<RuleSizeFilter> sizeFilter;
    std::vector<BeltCondition> detectCond;
    std::uint32_t minDuration = 0;
    std::uint32_t reportInterval = 0;
    std::uint32_t sensitivity = 0;

    void write(const Writer& io) const override;
};

struct Dial : TaskRule {
    std::int32_t type = 0; // of DialTypeNames
    std::optional<RuleSizeFilter> sizeFilter;
    std::vector<IntPoint> detectRegion;
    std::int32_t kinfeOpenAngleThreshold = 0;
    std::int32_t kinfeClossAngleThreshold = 0;

    void write(const Writer& io) const override;
};
using IntelliDial = RuleOf<0x371, Dial>;
using DialRecognition = RuleOf<"DialRecognition", Dial>;

struct DefectDetection : RuleOf<"ElectricFaultDetect"> {
    bool airborneDetectEnable = false;
    bool nestDetectEnable = false;
    bool dialDetectEnable = false;
    bool leakageDetectEnable = false;
    bool doorDetectEnable = false;
    bool respiratorDetectEnable = false;
    bool smokingDetectEnable = false;
    bool insulatorDetectEnable = false;
    bool coverPlateDetectEnable = false;
    bool pressingPlateDetectEnable = false;
    bool metalCorrosion = false;
    std::optional<RuleSizeFilter> sizeFilter;
    std::vector<IntPoint> detectRegion;
    bool wearDetectEnable = false;

    void write(const Writer& io) const override;
};

struct OCRDetection : RuleOf<"OCRDetection"> {
    std::vector<IntPoint> detectRegion;
    std::int32_t type = 0;
    ReadNumber number; // counts when type is 0
    std::uint32_t minDuration = 0;
    std::uint32_t reportInterval = 0;
    std::uint32_t repeatedReport = 0;
    std::int32_t funcType = 0;
    std::int32_t alarmType = 0;
    std::uint32_t minStringLength = 0;
    std::uint32_t maxStringLength = 0;
    std::uint32_t sensitivity = 0;
    std::vector<IntPoint> detectLine;
    std::int32_t direction = 0; // of ReadDirectionNames
    std::uint32_t objStableSecond = 0;
    std::vector<std::vector<IntPoint>> recogRegion;
    std::vector<std::uint32_t> regionID;

    void write(const Writer& io) const override;
};

struct PicCompareDetection : RuleOf<"PicCompareDetection"> {
    std::vector<IntPoint> detectRegion;
    std::uint32_t minDuration = 0;
    std::uint32_t reportInterval = 0;
    std::uint32_t sensitivity = 0;
    std::optional<RuleSizeFilter> sizeFilter;
    std::string objectType;
    std::vector<std::string> objectFilterType;

    void write(const Writer& io) const override;
};

} // namespace devcodec::rules
