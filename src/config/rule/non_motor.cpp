// Rules about vehicles without a motor and their riders.

#include "config/rule/members.h"
#include "protocol/convert/rule_words.h"

#include <devcodec/rule/non_motor.h>

namespace devcodec::config {

namespace {

constexpr auto nonMotor = [](auto& io, auto& r) {
    codes(io, "FeatureList", r.emFeatureList, r.nFeatureListNum, NonMotorTraitNames, Empty::null, Wording{});
};

constexpr auto holdUmbrella = [](auto& io, auto& r) {
    usualNumbers(io, r);
    io.num("SnapInterval", r.nSnapInterval);
    io.flag("SnapMotorcycle", r.bSnapMotorcycle, Flag::one);
};

constexpr auto entering = [](auto& io, auto& r) {
    regionRule(io, r);
    sizeFilter(io, r, Empty::left);
};

const RuleType rows[] = {
    {0x23e, body<NonMotorDetectRuleInfo>(nonMotor)},
    {0x24b, body<TrafficNonMotorOverloadRuleInfo>(usualNumbers)},
    {0x24c, body<TrafficNonMotorOverloadRuleInfo>(usualNumbers)}, // TrafficNonMotorWithoutSafehat
    {0x254, body<TrafficNonMotorHoldUmbrellaRuleInfo>(holdUmbrella)},
    {0x30c, body<NonMotorEntryingRuleInfo>(entering)},
};

} // namespace

extern const RuleFamily nonMotorRules = {rows};

} // namespace devcodec::config
