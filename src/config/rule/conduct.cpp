// Rules about what single people do, and how warm they are: phones, cigarettes, umbrellas, money.

#include "config/rule/members.h"

#include <devcodec/rule/conduct.h>

namespace devcodec::config {

namespace {

// Carries the members of seven rules about single people between JSON and their records. Each
// lambda names a rule's members once and gets either a reading or a writing io, so one list serves
// both directions. The table ties a rule's name to a record type and its lambda through body, and
// only the family at the end is visible outside.
constexpr auto phoneCall = [](auto& io, auto& r) {
    regionRule(io, r);
    sizeFilter(io, r);
    io.flag("RelateFace", r.bRelateFace);
};

constexpr auto mobilePhone = [](auto& io, auto& r) {
    regionRule(io, r);
    sizeFilter(io, r);
};

constexpr auto umbrella = [](auto& io, auto& r) {
    regionRule(io, r);
    io.num("DetectRegionNumber", r.nDetectRegionNumber);
};

constexpr auto money = [](auto& io, auto& r) {
    regionRule(io, r);
    // The points and their count go together; this second region is separate from the one
    // regionRule handles.
    io.points("HumanDetectRegion", r.stuHumanDetectRegion, r.nHumanDetectRegionNum);
};

constexpr auto bodyTemperature = [](auto& io, auto& r) {
    regionRule(io, r);
    sizeFilter(io, r);
    io.flag("HighEnable", r.bHighEnable);
    io.flag("LowEnable", r.bLowEnable);
    io.num("HighThresholdTemp", r.nHighThresholdTemp);
    io.num("LowThresholdTemp", r.nLowThresholdTemp);
    io.flag("IsAutoStudy", r.bIsAutoStudy);
    io.num("HighAutoOffset", r.nHighAutoOffset);
    io.num("LowAutoOffset", r.nLowAutoOffset);
    io.flag("IsCaptureNormal", r.bIsCaptureNormal);
    // TempPickTime is nested in the JSON but lies flat in the record, so the inner lambda captures
    // r and uses only the io of the nested object.
    io.inside("HumanTempParam", [&](auto& human) { human.num("TempPickTime", r.nTempPickTime); });
};

// SmokingDetect has nothing beyond the region members, so it passes regionRule itself. The two
// Finance rows share a record and a lambda: a change to money reaches both.
const RuleType rows[] = {
    {"PhoneCallDetect", body<PhoneCallDetectRuleInfo>(phoneCall)},
    {"SmokingDetect", body<SmokingDetectRuleInfo>(regionRule)},
    {"HoldUmbrella", body<HoldUmbrellaRuleInfo>(umbrella)},
    {"PlayMobilephone", body<PlayMobilephoneRuleInfo>(mobilePhone)},
    {"FinanceContrabandDetect", body<FinanceContrabandDetectRuleInfo>(money)},
    {"FinanceCashTransaction", body<FinanceContrabandDetectRuleInfo>(money)},
    {"AnatomyTempDetect", body<AnatomyTempDetectRuleInfo>(bodyTemperature)},
};

} // namespace

extern const RuleFamily conductRules = {rows};

} // namespace devcodec::config
