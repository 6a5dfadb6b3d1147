// Rules about what crosses a line, a fence or the border of a region.

#include "config/rule/members.h"
#include "protocol/convert/rule_words.h"

#include <devcodec/rule/crossing.h>

namespace devcodec::config {

namespace {

// Carries rules about crossing lines, fences and region borders, with their radar forms, between
// JSON and records. The members that lines and regions share are in crossing, which crossLine and
// crossRegion call before adding their own. Fences, climbing and spilled material have separate
// lists, and the two radar rules meet in radarTargets. Some members belong to io.rule, one level
// apart from the rest, and noSchedule works on the linkages there.
constexpr std::string_view alarmTypeNames[] = {"", "Alarm", "Warning", "Shield"};

// A linkage without a schedule stays so; with an empty one, its rule would never fire.
constexpr auto noSchedule = []<class Io>(Io& io, std::string_view linkage, auto& none) {
    // Reading sets the flag only if the linkage is there and its TimeSection is null; a rule with
    // no such linkage clears it. Writing puts the null back, but only when linkages are written at
    // all. The branch for the other direction is discarded at compile time, so a reading io needs
    // no withLinkage.
    if constexpr (Io::reading)
        none = io.rule.json[linkage].present() && io.rule.json[linkage]["TimeSection"].isNull();
    else if (io.withLinkage && none)
        io.rule.json[linkage]["TimeSection"] = json::Value();
};

// What lines and regions have in common.
constexpr auto crossing = [](auto& io, auto& r) {
    // TrackEnable belongs to io.rule, the object in which noSchedule also finds the linkages, and
    // not to io like the members below.
    io.rule.flag("TrackEnable", r.bTrackEnable);
    sizeFilter(io, r);
    io.num("TrackDuration", r.nTrackDuration);
    io.words("VehicleType", r.emVehicleType, r.nVehicleTypeNum, RuleVehicleTypeNames);
    io.flag("FeatureEnable", r.bFeatureEnable);
    // The flag beside the name stands for the presence of ObjectFilter. The types inside are
    // fields of r itself, so the inner lambda captures it.
    io.inside({"ObjectFilter", r.bObjectFilter}, [&](auto& filter) {
        filter.words("Type", r.emObjectFilterTypes, r.nObjectFilterTypeNum, ObjectFilterNames);
    });
    // Both pairs the function that reads an entry with the one that writes it. A list without
    // entries is still written.
    io.list("AbsoluteTime", r.stuAbsoluteTime, r.nAbsoluteTimeNum,
            Both{ParseAbsoluteTime, PacketAbsoluteTime}, Empty::written);
    io.num("Sensitivity", r.nSensitivity);

    remoteLinkage(io, r);
    // These two come last because they reach into the linkages directly: a linkage written after
    // them could bring back the schedule they have just set to null.
    noSchedule(io, "EventHandler", r.bNoTimeSection);
    noSchedule(io, "RemoteEventHandler", r.bNoRemoteTimeSection);
};

constexpr auto crossLine = [](auto& io, auto& r) {
    crossing(io, r);
    io.word("Direction", r.emDirection, LineDirectionNames, anyCase);
    io.points("DetectLine", r.stuDetectLine, r.nDetectLineNum, Empty::left);
    triggerPosition(io, r);
    io.num("CorrelationTime", r.nCorrelationTime);
};

constexpr auto crossRegion = [](auto& io, auto& r) {
    crossing(io, r);
    io.word("Direction", r.emDirection, BorderDirectionNames, anyCase);
    io.points("DetectRegion", r.stuDetectRegion, r.nDetectRegionNum, Empty::left);
    // Actions are kept in the record as codes in byAction, hence codes and not words. An empty
    // list is written here, whereas an empty DetectRegion is left out.
    codes(io, "Action", r.byAction, r.nActionNum, BorderActionNames, Empty::written);
    io.num("MinTargets", r.nMinTargets);
    io.num("MaxTargets", r.nMaxTargets);
    io.num("MinDuration", r.nMinDuration);
    io.num("ReportInterval", r.nReportInterval);
    // The index in alarmTypeNames is the value in the record: 1 is Alarm, 3 is Shield.
    io.word("AlarmType", r.emAlarmType, alarmTypeNames);
};

// Doesn't build on crossing, as a fence has only a few of those members; the tracking and size
// members are therefore repeated here. The fence is given by two lines, each with its own count.
constexpr auto crossFence = [](auto& io, auto& r) {
    io.rule.flag("TrackEnable", r.bTrackEnable);
    io.word("Direction", r.emDirection, LineDirectionNames, anyCase);
    io.points("UpstairsLine", r.stuUpstairsLine, r.nUpstairsLineNum);
    io.points("DownstairsLine", r.stuDownstairsLine, r.nDownstairsLineNum);
    sizeFilter(io, r);
    triggerPosition(io, r);
    io.num("TrackDuration", r.nTrackDuration);
};

constexpr auto climb = [](auto& io, auto& r) {
    io.points("DetectLine", r.stuDetectLine, r.nDetectLineNum);
    usualNumbers(io, r);
    sizeFilter(io, r);
};

// In these types 0 is no direction and no action; neither is written.
constexpr std::string_view radarBorderNames[] = {"", "Enter", "Leave", "Both"};
// As in the other tables, the position is the value, so Inside is 3 and Cross is 4. Putting a name
// in between would shift the meaning of those after it.
constexpr std::string_view radarActionNames[] = {"", "Appear", "Disappear", "Inside", "Cross"};
constexpr std::string_view speedLimitNames[] = {"", "SpeedBelow", "SpeedAbove", "SpeedEqual"};
constexpr Wording unlessNone{.empty = Empty::left};

constexpr auto spilledMaterial = [](auto& io, auto& r) {
    io.points("DetectLine", r.stuDetectLine, r.nDetectLineNum);
    io.word("Direction", r.emDirection, FenceDirectionNames, unlessNone);
    io.as("SizeFilter", r.stuSizeFilter, ruleSizeFilter);
};

constexpr auto radarTargets = [](auto& io, auto& r) {
    // The two settings work at different levels: Empty::left speaks for the list as a whole,
    // unlessNone for the single words in it.
    io.words("Type", r.emType, r.nTypeNum, ObjectFilterNames, Empty::left, unlessNone);
    // The speed limit has a record of its own inside r, so the fields are reached through
    // stuMoveSpeedFilter, while io steps into the nested object.
    io.inside("MoveSpeedFilter", [&](auto& speed) {
        speed.flag("Enable", r.stuMoveSpeedFilter.bEnable, Flag::one);
        speed.word("SpeedLimitType", r.stuMoveSpeedFilter.emSpeedLimitType, speedLimitNames);
        speed.num("SpeedValue", r.stuMoveSpeedFilter.nSpeedValue);
    });
};

constexpr auto radarLine = [](auto& io, auto& r) {
    io.points("DetectLine", r.stuDetectLine, r.nDetectLineNum);
    io.word("Direction", r.emDirection, FenceDirectionNames, unlessNone);
    io.object("ObjectFilter", r.stuObjectFilter, radarTargets);
    sizeFilter(io, r);
};

constexpr auto radarRegion = [](auto& io, auto& r) {
    io.points("DetectRegion", r.stuDetectRegion, r.nDetectRegionNum);
    io.word("Direction", r.emDirection, radarBorderNames, unlessNone);
    // Shares its names with crossRegion, but here a type of 0 is left out when written.
    io.word("AlarmType", r.emAlarmType, alarmTypeNames, unlessNone);
    io.words("Action", r.emAction, r.nActionNum, radarActionNames);
    io.object("ObjectFilter", r.stuObjectFilter, radarTargets);
    sizeFilter(io, r);
};

const RuleType rows[] = {
    {"CrossLineDetection", body<CrossLineDetectionRuleInfo>(crossLine)},
    {"CrossRegionDetection", body<CrossRegionDetectionRuleInfo>(crossRegion)},
    {"CrossFenceDetection", body<CrossFenceDetectionRuleInfo>(crossFence)},
    {"ClimbDetection", body<ClimbDetectionRuleInfo>(climb)},
    {"SpilledMaterialDetection", body<SpilledMaterialDetectionRuleInfo>(spilledMaterial)},
    {"RadarLineDetection", body<RadarLineDetectionRuleInfo>(radarLine)},
    {"RadarRegionDetection", body<RadarRegionDetectionRuleInfo>(radarRegion)},
};

} // namespace

extern const RuleFamily crossingRules = {rows};

} // namespace devcodec::config
