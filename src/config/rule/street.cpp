// Rules that keep streets and shops in order.

#include "config/rule/members.h"

#include <devcodec/rule/street.h>

namespace devcodec::config {

namespace {

// Most of these rules know the place by a number, some by an address.
constexpr auto place = [](auto& io, auto& r) {
    regionRule(io, r);
    if constexpr (requires { r.nDetectRegionNumber; }) io.num("DetectRegionNumber", r.nDetectRegionNumber);
    if constexpr (requires { r.szShopAddress; }) io.text("ShopAddress", r.szShopAddress);
};

constexpr auto shelf = [](auto& io, auto& r) {
    regionRule(io, r);
    io.num("Threshold", r.nThreshold);
    io.num("AreaID", r.nAreaID);
};

const RuleType rows[] = {
    {0x23b, body<BannerDetectionRuleInfo>(regionRule)},
    {0x246, body<ShopPresenceRuleInfo>(place)},
    {0x24e, body<FlowBusinessRuleInfo>(regionRule)},
    {0x25f, body<GarbageExposureRuleInfo>(place)},
    {0x260, body<GarbageExposureRuleInfo>(place)}, // DustbinOverflow
    {0x261, body<DoorFrontDirtyRuleInfo>(place)},
    {0x277, body<IntelliShelfRuleInfo>(shelf)},
    {0x287, body<ShopWindowPostRuleInfo>(place)},
    {0x288, body<ShopWindowPostRuleInfo>(place)}, // ShopSignAbnormal
    {0x299, body<DregsUncoveredDetectionRuleInfo>(regionRule)},
    {0x347, body<StreetSuncureRuleInfo>(place)},
    {0x348, body<StreetSuncureRuleInfo>(place)}, // OutdoorAD
    {0x349, body<StreetSuncureRuleInfo>(place)}, // HuddleMaterial
};

} // namespace

extern const RuleFamily streetRules = {rows};

} // namespace devcodec::config
