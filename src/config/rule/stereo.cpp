// Rules of stereo cameras, which know how tall people are and where they stand.

#include "config/rule/members.h"
#include "protocol/convert/rule_words.h"

#include <devcodec/rule/stereo.h>

namespace devcodec::config {

namespace {

constexpr std::string_view evasionNames[] = {"", "Follow", "Squat", "Climb"};

constexpr auto tracked = [](auto& io, auto& r, Empty noRegion = Empty::null) {
    io.rule.flag("TrackEnable", r.bTrackEnable);
    regionRule(io, r, noRegion);
};

constexpr auto stand = [](auto& io, auto& r) {
    tracked(io, r, Empty::left);
    io.points("DetectLine", r.stuDetectLine, r.nDetectLineNum, Empty::left);
    io.num("Threshold", r.nThreshold);
    io.num("DetectType", r.nDetectType);
};

constexpr auto number = []<class Io>(Io& io, auto& r) {
    tracked(io, r, Empty::left);
    io.num("Threshold", r.nThreshold);
    io.num("DetectType", r.nDetectType);
    io.flag("StayDetectEnable", r.bStayDetectEnable);
    if (Io::reading || r.bStayDetectEnable == 1) io.num("StayMinDuration", r.nStayMinDuration);
    io.flag("ManNumAlarmEnable", r.bManNumAlarmEnable);
    io.num("AreaID", r.nAreaID);
    io.num("PlanId", r.nPlanId);
};

constexpr auto numberStat = [](auto& io, auto& r) {
    tracked(io, r, Empty::left);
    io.points("DetectLine", r.stuDetectLine, r.nDetectLineNum, Empty::left);
    io.num("EnterThreshold", r.nEnterThreshold);
    io.num("ExitThreshold", r.nExitThreshold);
    io.num("InsideThreshold", r.nInsideThreshold);
    io.text("Direction", r.szDirection);
};

constexpr auto fight = []<class Io>(Io& io, auto& r) {
    tracked(io, r);
    if (Io::reading || r.emActionType) io.word("ActionType", r.emActionType, FightActionNames);
};

constexpr auto distance = [](auto& io, auto& r) {
    tracked(io, r);
    io.num("DetectType", r.nDetectType);
    io.num("Distance", r.nDistance);
};

constexpr auto stereoNumber = [](auto& io, auto& r) {
    tracked(io, r);
    io.num("DetectType", r.nDetectType);
    io.num("Threshold", r.nThreshold);
};

constexpr auto ticketEvasion = [](auto& io, auto& r) {
    regionRule(io, r);
    io.words("ActionType", r.emActionType, r.nActionTypeNum, evasionNames);
};

const RuleType rows[] = {
    {"NearDistanceDetection", body<ManStandDetectionRuleInfo>(stand)},
    {"ManStandDetection", body<ManStandDetectionRuleInfo>(stand)},
    {"ManNumDetection", body<ManNumDetectionRuleInfo>(number)},
    {"StereoNumberStat", body<StereoNumberStatRuleInfo>(numberStat)},
    {"StereoFightDetection", body<StereoFightDetectionRuleInfo>(fight)},
    {"StereoDistanceDetection", body<StereoDistanceDetectionRuleInfo>(distance)},
    {"StereoFallDetection", body<StereoFallDetectionRuleInfo>(tracked)},
    {"StereoStayDetection", body<StereoFallDetectionRuleInfo>(tracked)},
    {"StereoManNumDetection", body<StereoManNumDetectionRuleInfo>(stereoNumber)},
    {"StereoPramDetection", body<StereoPramDetectionRuleInfo>(regionRule)},
    {"StereoBigBaggageDetection", body<StereoPramDetectionRuleInfo>(regionRule)},
    {"StereoTicketEvadeDetection", body<StereoTicketEvadeDetectionRuleInfo>(ticketEvasion)},
};

} // namespace

extern const RuleFamily stereoRules = {rows};

} // namespace devcodec::config
