// Rules about signal lights and screens that don't work as they should.
#pragma once

#include "protocol/request/task_rule/rule.h"

namespace devcodec::rules {

struct DarkLight : TaskRule {
    std::vector<IntPoint> detectRegion;
    std::uint32_t minDuration = 0;
    std::uint32_t alarmInterval = 0;
    std::uint32_t sensitivity = 0;
    std::optional<RuleSizeFilter> sizeFilter;

    void write(const Writer& io) const override;
};
using SignalLightBlockingDetection = RuleOf<0x41b, DarkLight>;
using LEDScreenNotLightUpDetection = RuleOf<0x41d, DarkLight>;

struct FaultyLight : DarkLight {
    std::uint32_t anomalySecond = 0;

    void write(const Writer& io) const override;
};
using SignalLightOnDetection = RuleOf<0x418, FaultyLight>;
using SignalLightFlashYellowDetection = RuleOf<0x419, FaultyLight>;
using SignalLightNotBrightEnoughDetection = RuleOf<0x41a, FaultyLight>;
using SingleColorLightAlwaysOnDetection = RuleOf<0x41c, FaultyLight>;

struct SignalLightOffDetection : RuleOf<0x41e, FaultyLight> {
    std::string lightColor;

    void write(const Writer& io) const override;
};

struct SignalLightSkewDetection : RuleOf<0x4c5> {
    std::vector<IntPoint> detectRegion;
    std::uint32_t minDuration = 0;
    std::uint32_t alarmInterval = 0;
    std::uint32_t anomalySecond = 0;
    std::optional<RuleSizeFilter> sizeFilter;

    void write(const Writer& io) const override;
};

} // namespace devcodec::rules
