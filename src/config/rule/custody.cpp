// Rules about guards and the people they watch.

#include "config/rule/members.h"

#include <devcodec/rule/custody.h>

namespace devcodec::config {

namespace {

// Carries rules about guards on duty and the prisoners they watch between JSON and records. Nearly
// all the lambdas start with regionRule and then add a few members; onDuty alone has a lambda for
// its entries, which also judges them. In the name tables the position is the value in the record.
constexpr std::string_view guardNames[] = {"", "ByPatrol", "BySentry"};
constexpr std::string_view triggerModeNames[] = {"Unknown", "NoPerson", "Leave", "Static", "OutPersonLimit"};

constexpr auto prisonerRise = [](auto& io, auto& r) {
    regionRule(io, r, Empty::left);
    io.as("Direction", r.stuDirection, line);
    // Direction and the middle of the bed are single lines without a count, unlike the lists of
    // points given to io.points.
    io.as("BedMiddleLine", r.stuBedMiddleLine, line);
    io.num("BedSide", r.nBedSide);
    sizeFilter(io, r);
};

constexpr auto getOutBed = [](auto& io, auto& r) {
    regionRule(io, r);
    io.points("AssisDectLine", r.stuAssisDectLine, r.nAssisDectLineNum);
};

constexpr auto leave = [](auto& io, auto& r) {
    regionRule(io, r);
    mode(io, "Mode", r.emMode, guardNames);
    sizeFilter(io, r);
    io.words("TriggerMode", r.emTriggerMode, r.nTriggerModeNum, triggerModeNames, Empty::left,
             {.anyCase = true, .bothWays = true});
    // The record keeps no count for these limits, unlike the trigger modes above.
    io.nums("PersonLimit", r.nPersonLimit);
};

constexpr auto patrol = [](auto& io, auto& r) {
    regionRule(io, r);
    io.num("PatrolTime", r.nPatrolTime);
    sizeFilter(io, r);
};

constexpr auto templateRegion = []<class Io>(Io& io, auto& corners) {
    io.as(self, corners, line);
    // The result goes back to io.list. On reading, an entry with one point or none gives false,
    // since a region needs two corners; the corners have been read by then. Writing always gives
    // true.
    if constexpr (Io::reading) return io.json.size() >= 2;
    return true;
};

constexpr auto onDuty = [](auto& io, auto& r) {
    regionRule(io, r);
    io.list("TemplateRegion", r.stuTemplateRegion, r.nTemplateRegionNum, templateRegion);
};

constexpr auto shootingScore = [](auto& io, auto& r) {
    regionRule(io, r);
    io.num("Round", r.nRound);
    io.num("Caliber", r.nCaliber);
};

// SleepDetect adds nothing to the region, so regionRule itself serves as its lambda.
const RuleType rows[] = {
    {"PrisonerRiseDetection", body<PrisonerRiseDetectionRuleInfo>(prisonerRise)},
    {"LeaveDetection", body<LeaveDetectionRuleInfo>(leave)},
    {"GetOutBedDetection", body<GetOutBedDetectionRuleInfo>(getOutBed)},
    {"PatrolDetection", body<PatrolDetectionRuleInfo>(patrol)},
    {"OnDutyDetection", body<OnDutyDetectionRuleInfo>(onDuty)},
    {"ShootingScoreRecognition", body<ShootingScoreRecognitionRuleInfo>(shootingScore)},
    {"SleepDetect", body<SleepDetectRuleInfo>(regionRule)},
};

} // namespace

extern const RuleFamily custodyRules = {rows};

} // namespace devcodec::config
