// Rules about fire, smoke and sparks.

#include "config/rule/members.h"

#include <devcodec/rule/fire.h>

namespace devcodec::config {

namespace {

constexpr auto fire = [](auto& io, auto& r) {
    regionRule(io, r, Empty::left);
    io.num("RepeatAlarmTime", r.nRepeatAlarmTime);
    io.flag("RepeatAlarmEnable", r.bRepeatAlarmEnable);
    io.num("OverlapThreshold", r.nOverlapThreshold);
};

constexpr auto sparks = [](auto& io, auto& r) { regionRule(io, r, Empty::left); };

const RuleType rows[] = {
    {"FireDetection", body<FireDetectionRuleInfo>(fire)},
    {"SmokeDetection", body<FireDetectionRuleInfo>(fire)},
    {"ElectroSparkDetection", body<ElectroSparkDetectionRuleInfo>(sparks)},
};

} // namespace

extern const RuleFamily fireRules = {rows};

} // namespace devcodec::config
