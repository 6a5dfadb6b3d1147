// Rules about people: how many there are and what they do.
#pragma once

#include "protocol/convert/rule_words.h"
#include "protocol/request/task_rule/rule.h"

namespace devcodec::rules {

inline constexpr std::string_view SleepTriggerNames[] = {
    "", "NoPerson", "Leave", "Static", "OutPersonLimit", "NoMoving", "OnTable", "Sleep"};
inline constexpr std::string_view StatModeNames[] = {"interval", "change"};

struct RioterDetection : RuleOf<"RioterDetection"> {
    std::vector<IntPoint> detectRegion;
    std::vector<std::uint8_t> detectModes;
    IntPoint minDetectRect[2] = {};
    std::int32_t rioterThreshold = 0;
    std::uint32_t minDuration = 0;
    std::int32_t sensitivity = 0;
    std::int32_t trackDuration = 0;

    void write(const Writer& io) const override;
};

struct NumberStat : RuleOf<"NumberStat"> {
    std::int32_t upperLimit = 0;
    std::int32_t reportInterval = 0;
    std::vector<IntPoint> detectRegion;
    std::int32_t type = 0; // of NumberStatTypeNames
    IntPoint direction[2] = {};
    std::int32_t enterThreshold = 0;
    std::int32_t exitThreshold = 0;
    std::int32_t insideThreshold = 0;
    std::uint32_t areaID = 0;
    std::vector<IntPoint> detectLine;
    std::uint32_t stayMinDuration = 0; // 1 to 1800 seconds; others are not written

    void write(const Writer& io) const override;
};

struct ManNumDetection : RuleOf<"ManNumDetection"> {
    std::uint32_t threshold = 0;
    std::vector<IntPoint> detectRegion;
    std::uint32_t minDuration = 0;
    std::uint32_t reportInterval = 0;
    std::int32_t detectType = 0;
    std::int32_t sensitivity = 0;
    std::int32_t maxHeight = 0;
    std::int32_t minHeight = 0;
    std::uint32_t areaID = 0;
    std::uint32_t planId = 0;
    bool stayDetectEnable = false;
    std::int32_t stayMinDuration = 0;
    bool manNumAlarmEnable = false;
    std::uint32_t personNum[2] = {};

    void write(const Writer& io) const override;
};

struct StereoFightDetection : RuleOf<"StereoFightDetection"> {
    std::vector<IntPoint> detectRegion;
    std::int32_t sensitivity = 0;
    std::int32_t maxHeight = 0;
    std::int32_t minHeight = 0;
    std::int32_t actionType = 0; // of FightActionNames

    void write(const Writer& io) const override;
};

struct Posture : TaskRule {
    std::uint32_t minDuration = 0;
    std::vector<IntPoint> detectRegion;
    std::uint32_t sensitivity = 0;
    std::uint32_t reportInterval = 0;

    void write(const Writer& io) const override;
};
using StereoFallDetection = RuleOf<"StereoFallDetection", Posture>;
using PhoneCallDetect = RuleOf<"PhoneCallDetect", Posture>;
using SmokingDetect = RuleOf<"SmokingDetect", Posture>;

struct SleepDetect : RuleOf<"SleepDetect"> {
    std::vector<std::string> ruleType;
    std::vector<IntPoint> detectRegion;
    std::uint32_t minDuration = 0;
    std::uint32_t reportInterval = 0;
    std::uint32_t sensitivity = 0;
    std::int32_t triggerMode = 0; // of SleepTriggerNames
    std::optional<RuleSizeFilter> sizeFilter;

    void write(const Writer& io) const override;
};

struct FinanceCashTransaction : RuleOf<"FinanceCashTransaction"> {
    std::vector<IntPoint> detectRegion;
    std::vector<IntPoint> humanDetectRegion;
    std::uint32_t sensitivity = 0;
    std::uint32_t minDuration = 0;
    std::uint32_t reportInterval = 0;
    std::optional<RuleSizeFilter> sizeFilter;

    void write(const Writer& io) const override;
};

struct RegionNumStat : RuleOf<"RegionNumStat"> {
    std::vector<IntPoint> detectRegion;
    std::uint32_t minDuration = 0;
    std::int32_t snapObjRectEnable = 0;
    std::int32_t sensitivity = 0;
    std::optional<RuleSizeFilter> sizeFilter;
    std::int32_t statMode = 0; // of StatModeNames
    std::uint32_t areaID = 0;

    void write(const Writer& io) const override;
};

} // namespace devcodec::rules
