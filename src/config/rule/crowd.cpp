// Rules about crowds and queues.

#include "config/rule/members.h"

#include <devcodec/rule/crowd.h>

#include <algorithm>

namespace devcodec::config {

namespace {

// Carries rules about riots, density, queues and crowds between JSON and records. Most of it is
// plain lists of members. The exception is the path from rioter through patrolLinkage to presets,
// which ends in an array that belongs to the caller and not to the record, so its capacity must be
// known before anything is read. rioterPresets tells body where that array hangs in the record.
constexpr std::string_view patrolNames[] = {"", "Preset"};

// With self in place of a name, the entry itself is the list of points and not an object holding
// one.
constexpr auto excludeRegion = [](auto& io, auto& r) { objectPoints(io, self, r.stuPoints, r.nPointNum); };

constexpr auto preset = [](auto& io, auto& r) {
    io.num("Index", r.nIndex);
    io.num("StayTime", r.nStayTime);
};

constexpr auto presets = []<class Io>(Io& io, auto& r) {
    io.num("ArriveTimeout", r.nArriveTimeout);
    // Without an array from the caller there is nowhere to read to or write from; ArriveTimeout
    // has been dealt with by then.
    if (!r.pstuPresetList) return;
    // The caller must set the capacity for reading as well as for writing, since the size of this
    // list bounds both.
    const auto list = callers(r.pstuPresetList, r.nPresetListCapacity);
    if constexpr (Io::reading) {
        std::ranges::fill(list, PatrolPresetEntry{}); // nothing is left of another rule
        io.list("List", list, r.nPresetListNum, preset);
    } else {
        // All of it is written for a caller who doesn't say how much it holds, unless it is blank: so reading
        // a rule without presets leaves it.
        const bool told = r.nPresetListNum >= 1 && r.nPresetListNum <= list.size();
        // An entry is blank when both its numbers are 0. A list of capacity 0 counts as blank too,
        // because all_of holds for an empty range.
        const bool blank =
            std::ranges::all_of(list, [](const auto& entry) { return !entry.nIndex && !entry.nStayTime; });
        const std::size_t all = blank ? 0 : list.size();
        // With a capacity of 8, a count of 3 writes 3 entries. A count of 0 or 9 tells nothing:
        // then all 8 are written if one of them isn't blank, otherwise an empty list.
        io.list("List", list, told ? r.nPresetListNum : all, preset, Empty::written);
    }
};

constexpr auto patrolLinkage = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable, Flag::one);
    io.word("PatrolType", r.emPatrolType, patrolNames);
    // The record is flat where the JSON is nested, so the linkage record itself is passed on for
    // Preset.
    io.object("Preset", r, presets);
};

constexpr auto rioter = []<class Io>(Io& io, auto& r) {
    regionRule(io, r, Empty::left);
    io.rule.flag("TrackEnable", r.bTrackEnable);
    io.num("AreaPercent", r.nAreaPercent);
    io.as("MinDetectRect", r.stuMinDetectRect, line);
    io.num("RioterThreshold", r.nRioterThreshold);
    io.nums("DetectModes", r.nDetectModes, r.nDetectModesNum, Empty::written);
    // Reading always looks for the member; writing leaves it out when the string is empty.
    // SecondCompareMode below does the same.
    if (Io::reading || r.szCompareMode[0]) io.text("CompareMode", r.szCompareMode);
    io.num("CompositeMode", r.nCompositeMode);
    // Written only with a CompositeMode other than 0, so a second threshold left in the record
    // isn't sent on its own.
    if (Io::reading || r.nCompositeMode) io.num("RioterSecondThreshold", r.nRioterSecondThreshold);
    if (Io::reading || r.szSecondCompareMode[0]) io.text("SecondCompareMode", r.szSecondCompareMode);
    io.list("ExcludeRegion", r.stuExcludeRegion, r.nExcludeRegionNum, excludeRegion, Empty::written);
    io.object("PatrolLinkage", r.stuPatrolLinkage, patrolLinkage);
};

constexpr auto density = [](auto& io, auto& r) {
    regionRule(io, r);
    io.num("Unit", r.nUnit);
    io.num("MinAlarmDensity", r.nMinAlarmDensity);
};

constexpr auto queue = [](auto& io, auto& r) {
    regionRule(io, r, Empty::left);
    io.as("DetectLine", r.stuDetectLine, line);
    io.num("OccupyLineMargin", r.nOccupyLineMargin);
    io.num("TriggerTime", r.nTriggerTime);
    io.num("Threshold", r.nThreshold);
    io.num("DetectType", r.nDetectType);
    io.num("PlanId", r.nPlanId);
    io.num("AreaID", r.nAreaID);
    io.flag("StayDetectEnable", r.bStayDetectEnable);
    io.num("StayMinDuration", r.nStayMinDuration);
    io.flag("ManNumAlarmEnable", r.bManNumAlarmEnable);
};

constexpr auto crowdRegion = []<class Io>(Io& io, auto& r) {
    usualNumbers(io, r);
    io.points("Region", r.stuRegion, r.nRegionNum, Empty::left);
    io.num("PeopleNumLimit", r.nPeopleNumLimit);
    io.text("Name", r.szName);
    // Both fields stand for the same member. Reading fills both; on writing, szNameEx comes second
    // so that it replaces szName, unless it is empty.
    if (Io::reading || r.szNameEx[0]) io.text("Name", r.szNameEx);
};

constexpr auto crowd = [](auto& io, auto& r) {
    usualNumbers(io, r);
    io.rule.flag("TrackEnable", r.bTrackEnable);
    io.flag("GeneralAlarmEnable", r.bGeneralAlarmEnable);
    io.num("CrowdDensity", r.nCrowdDensity);
    io.flag("RegionAlarmEnable", r.bRegionAlarmEnable);
    io.list("PeopleStatRegions", r.stuPeopleStatRegions, r.nPeopleStatRegionsNum, crowdRegion);
    io.flag("SlaveTrackEnable", r.bSlaveTrackEnable);
};

// Byte offsets of the caller's pointer and of the count, through the nested linkage. They hold for
// this record type alone, so only its row passes them to body.
constexpr CallersOwn rioterPresets = {offsetof(RioterDetectionRuleInfo, stuPatrolLinkage.pstuPresetList),
                                      offsetof(RioterDetectionRuleInfo, stuPatrolLinkage.nPresetListNum)};

const RuleType rows[] = {
    {"RioterDetection", body<RioterDetectionRuleInfo>(rioter, rioterPresets)},
    {"DensityDetection", body<DensityDetectionRuleInfo>(density)},
    {"QueueDetection", body<QueueDetectionRuleInfo>(queue)},
    {"CrowdDetection", body<CrowdDetectionRuleInfo>(crowd)},
};

} // namespace

extern const RuleFamily crowdRules = {rows};

} // namespace devcodec::config
