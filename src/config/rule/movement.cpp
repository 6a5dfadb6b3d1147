// Rules about people and objects that are there, move, stay or are left behind.

#include "config/rule/members.h"
#include "protocol/convert/rule_words.h"

#include <devcodec/rule/movement.h>

namespace devcodec::config {

namespace {

constexpr std::string_view moveNames[] = {"FastMove", "AbruptSpeedup", "AbruptSlowdown"};
constexpr std::string_view runNames[] = {"FastRun", "AbruptSpeedup", "AbruptSlowdown"};

// What these rules have in common.
constexpr auto movement = [](auto& io, auto& r, Empty noRegion = Empty::left) {
    if constexpr (requires { r.bTrackEnable; }) io.rule.flag("TrackEnable", r.bTrackEnable);
    regionRule(io, r, noRegion);
    triggerPosition(io, r);
    sizeFilter(io, r);
};

constexpr auto move = [](auto& io, auto& r) {
    movement(io, r);
    io.num("TriggerSpeed", r.nTriggerSpeed);
    codes(io, "DetectType", r.byDetectType, r.nDetectTypeNum, moveNames);
};

constexpr auto stay = [](auto& io, auto& r) {
    movement(io, r);
    io.num("TriggerTargetsNumber", r.nTriggerTargetsNumber);
};

constexpr auto retrograde = [](auto& io, auto& r) {
    movement(io, r, Empty::null);
    io.points("Direction", r.stuDirection, r.nDirectionNum);
};

constexpr auto run = [](auto& io, auto& r) {
    movement(io, r, Empty::null);
    io.num("TriggerSpeed", r.nTriggerSpeed);
    codes(io, "DetectType", r.byDetectType, r.nDetectTypeNum, runNames);
};

constexpr auto article = [](auto& io, auto& r) {
    regionRule(io, r);
    io.words("Action", r.emAction, r.nActionNum, ArticleActionNames);
    triggerPosition(io, r);
    sizeFilter(io, r, Empty::left);
};

constexpr auto anything = []<class Io>(Io& io, auto& r) {
    io.num("Sensitivity", r.nSensitivity);
    sizeFilter(io, r, Empty::left);
    if constexpr (Io::reading) // a flag that travels as 1 or 0
        r.bSnapObjRectEnable = io.json["snapObjRectEnable"].i32() != 0;
    else
        io.json["snapObjRectEnable"] = std::int32_t{r.bSnapObjRectEnable == 1};
};

const RuleType rows[] = {
    {"LeftDetection", body<LeftDetectionRuleInfo>(movement)},
    {"StayDetection", body<StayDetectionRuleInfo>(stay)},
    {"WanderDetection", body<StayDetectionRuleInfo>(stay)},
    {"MoveDetection", body<MoveDetectionRuleInfo>(move)},
    {"RunDetection", body<RunDetectionRuleInfo>(run)},
    {"RetrogradeDetection", body<RetrogradeDetectionRuleInfo>(retrograde)},
    {"TakenAwayDetection", body<LeftDetectionRuleInfo>(movement)},
    {"ParkingDetection", body<LeftDetectionRuleInfo>(movement)},
    {"KuTrack",
     {.size = sizeof(KuTrackRuleInfo), .common = commonFieldsOf<KuTrackRuleInfo>()}}, // no "Config"
    {"AnythingDetect", body<AnythingDetectRuleInfo>(anything)},
    {"ArticleDetection", body<ArticleDetectionRuleInfo>(article)},
};

} // namespace

extern const RuleFamily movementRules = {rows};

} // namespace devcodec::config
