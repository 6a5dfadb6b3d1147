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
    {"BannerDetection", body<BannerDetectionRuleInfo>(regionRule)},
    {"ShopPresence", body<ShopPresenceRuleInfo>(place)},
    {"FlowBusiness", body<FlowBusinessRuleInfo>(regionRule)},
    {"GarbageExposure", body<GarbageExposureRuleInfo>(place)},
    {"DustbinOverflow", body<GarbageExposureRuleInfo>(place)},
    {"DoorFrontDirty", body<DoorFrontDirtyRuleInfo>(place)},
    {"IntelliShelf", body<IntelliShelfRuleInfo>(shelf)},
    {"ShopWindowPost", body<ShopWindowPostRuleInfo>(place)},
    {"ShopSignAbnormal", body<ShopWindowPostRuleInfo>(place)},
    {"DregsUncoveredDetection", body<DregsUncoveredDetectionRuleInfo>(regionRule)},
    {"StreetSuncure", body<StreetSuncureRuleInfo>(place)},
    {"OutdoorAD", body<StreetSuncureRuleInfo>(place)},
    {"HuddleMaterial", body<StreetSuncureRuleInfo>(place)},
};

} // namespace

extern const RuleFamily streetRules = {rows};

} // namespace devcodec::config
