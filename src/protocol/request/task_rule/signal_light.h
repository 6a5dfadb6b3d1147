// Rules about signal lights and screens that don't work as they should.
#pragma once

#include "protocol/request/task_rule/rule.h"

namespace devcodec::rules {

// Holds the fields of rules for lights and screens, built up in steps: DarkLight has the common
// ones, FaultyLight adds a number to them, and SignalLightOffDetection a text to that. The two
// shared structs have no event code and stay abstract until RuleOf supplies one, so callers create
// the aliases. A field added to DarkLight reaches all types but SignalLightSkewDetection, and it
// must be added to DarkLight::write as well.
struct DarkLight : TaskRule {
    std::vector<IntPoint> detectRegion;
    std::uint32_t minDuration = 0;
    std::uint32_t alarmInterval = 0;
    std::uint32_t sensitivity = 0;
    std::optional<RuleSizeFilter> sizeFilter;

    void write(const Writer& io) const override;
};
using SignalLightBlockingDetection = RuleOf<"SignalLightBlockingDetection", DarkLight>;
using LEDScreenNotLightUpDetection = RuleOf<"LEDScreenNotLightUpDetection", DarkLight>;

struct FaultyLight : DarkLight {
    std::uint32_t anomalySecond = 0;

    void write(const Writer& io) const override;
};
using SignalLightOnDetection = RuleOf<"SignalLightOnDetection", FaultyLight>;
using SignalLightFlashYellowDetection = RuleOf<"SignalLightFlashYellowDetection", FaultyLight>;
using SignalLightNotBrightEnoughDetection = RuleOf<"SignalLightNotBrightEnoughDetection", FaultyLight>;
using SingleColorLightAlwaysOnDetection = RuleOf<"SingleColorLightAlwaysOnDetection", FaultyLight>;

// RuleOf sits between this type and FaultyLight, so the inherited fields and the event code arrive
// together.
struct SignalLightOffDetection : RuleOf<"SignalLightOffDetection", FaultyLight> {
    std::string lightColor;

    void write(const Writer& io) const override;
};

// Derives from TaskRule and not from DarkLight, as it has no sensitivity and sends empty values in
// other forms.
struct SignalLightSkewDetection : RuleOf<"SignalLightSkewDetection"> {
    std::vector<IntPoint> detectRegion;
    std::uint32_t minDuration = 0;
    std::uint32_t alarmInterval = 0;
    std::uint32_t anomalySecond = 0;
    std::optional<RuleSizeFilter> sizeFilter;

    void write(const Writer& io) const override;
};

} // namespace devcodec::rules
