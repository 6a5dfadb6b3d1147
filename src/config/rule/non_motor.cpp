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
    {"NonMotorDetect", body<NonMotorDetectRuleInfo>(nonMotor)},
    {"TrafficNonMotorOverload", body<TrafficNonMotorOverloadRuleInfo>(usualNumbers)},
    {"TrafficNonMotorWithoutSafehat", body<TrafficNonMotorOverloadRuleInfo>(usualNumbers)},
    {"TrafficNonMotorHoldUmbrella", body<TrafficNonMotorHoldUmbrellaRuleInfo>(holdUmbrella)},
    {"NonMotorEntrying", body<NonMotorEntryingRuleInfo>(entering)},
};

} // namespace

extern const RuleFamily nonMotorRules = {rows};

} // namespace devcodec::config
