// Rules about people in danger: fights, falls, things thrown, escalators, calls for help.

#include "config/rule/members.h"

#include <devcodec/rule/danger.h>

namespace devcodec::config {

namespace {

// Carries rules about fights, falls, thrown objects, escalators and calls for help between JSON
// and records. Many lambdas are regionRule with a few members more, and they differ mainly in
// whether an empty region or filter is left out on writing. violentThrow has a list of named
// regions instead, each handled by throwRegion.
constexpr std::string_view sensorNames[] = {"", "ByVideo", "ByAudio", "Both"};
constexpr std::string_view colorNames[] = {"", "Red", "Yellow", "Blue", "Green", "Black", "White"};
constexpr std::string_view escalatorNames[] = {"", "Stop", "Reverse"};

constexpr auto fight = [](auto& io, auto& r) {
    regionRule(io, r, Empty::left);
    mode(io, "DetectMode", r.emDetectMode, sensorNames);
};

// A lambda of its own is needed only to pass Empty::left; regionRule given to body directly
// couldn't carry that choice.
constexpr auto tumble = [](auto& io, auto& r) { regionRule(io, r, Empty::left); };

constexpr auto stayAlone = [](auto& io, auto& r) {
    regionRule(io, r);
    sizeFilter(io, r);
};

// Differs from fight only in how an empty region is treated, so the two can't be merged without
// changing what is written.
constexpr auto normalFight = [](auto& io, auto& r) {
    regionRule(io, r);
    mode(io, "DetectMode", r.emDetectMode, sensorNames);
};

constexpr auto escalator = [](auto& io, auto& r) {
    io.rule.flag("TrackEnable", r.bTrackEnable);
    regionRule(io, r, Empty::left);
    io.as("Direction", r.stuDirection, line);
    // The first Empty::left is for the list, the one in braces for a single word in it.
    io.words("AbnormalAction", r.emAbnormalAction, r.nAbnormalActionNum, escalatorNames, Empty::left,
             {.empty = Empty::left});
};

constexpr auto throwRegion = [](auto& io, auto& r) {
    whole(io, "RegionName", r.szRegionName, r.byReserved);
    io.points("DetectRegion", r.stuDetectRegion, r.nDetectRegionNum);
};

// There is no regionRule here: the regions are entries of a list, and every one brings its own
// name, points and count.
constexpr auto violentThrow = [](auto& io, auto& r) {
    io.list("Regions", r.stuRegions, r.nRegionsNum, throwRegion);
    io.num("Sensitivity", r.nSensitivity);
};

constexpr auto highToss = [](auto& io, auto& r) {
    regionRule(io, r);
    sizeFilter(io, r);
    // Here the flag is a member of io, whereas the escalator rule has the same name on io.rule;
    // one can't stand in for the other.
    io.flag("TrackEnable", r.bTrackEnable);
    io.num("TrackPointNum", r.nTrackPointNum);
    io.num("TrackLineLevel", r.nTrackLineLevel);
    io.word("Color", r.emColor, colorNames);
};

constexpr auto distress = [](auto& io, auto& r) {
    regionRule(io, r);
    sizeFilter(io, r, Empty::left);
};

// NormalFightDetection is the one row keyed by its number and not by its name; 0x23c is 572.
const RuleType rows[] = {
    {"FightDetection", body<FightDetectionRuleInfo>(fight)},
    {"TumbleDetection", body<TumbleDetectionRuleInfo>(tumble)},
    {0x23c, body<NormalFightDetectionRuleInfo>(normalFight)}, // NormalFightDetection
    {"ElevatorAbnormal", body<ElevatorAbnormalRuleInfo>(escalator)},
    {"StayAloneDetection", body<StayAloneDetectionRuleInfo>(stayAlone)},
    {"ViolentThrowDetection", body<ViolentThrowDetectionRuleInfo>(violentThrow)},
    {"HighTossDetection", body<HighTossDetectionRuleInfo>(highToss)},
    {"DistressDetection", body<DistressDetectionRuleInfo>(distress)},
};

} // namespace

extern const RuleFamily dangerRules = {rows};

} // namespace devcodec::config
