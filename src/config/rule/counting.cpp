// Rules that count people, and show where they are and which seats are taken.

#include "config/rule/members.h"
#include "protocol/convert/rule_words.h"

#include <devcodec/rule/counting.h>

namespace devcodec::config {

namespace {

// Carries rules for counting people, heat maps and seat occupancy between JSON and records. The
// lambdas serve both directions, and where reading and writing must differ they ask Io::reading.
// The largest, number, leaves region and linkage to shared helpers and hands the nested
// DuplicateRemove object to duplicateRemove, which uses clockTime for its two times. The table
// then gives plain and plan rules the same lambdas.
constexpr std::uint32_t longestStay = 1800; // that devices take

// Where people are counted; any other word is 2.
constexpr Both place{
    [](json::Value word, auto& r) { r = TextToEnumNoCase(word, NumberStatTypeNames, UnknownWord::pastEnd); },
    [](json::Builder word, const auto& r) { word = EnumToText(r, NumberStatTypeNames, ZeroWord::own); }};

// Only devices that send the member know it.
constexpr Otherwise<Switch> ifSent{{}, {0}, true};

constexpr auto flow = [](auto& io, auto& r) {
    io.num("UpperLimit", r.nUpperLimit);
    io.num("Period", r.nPeriod);
    // An empty line is left out on writing, not sent as an empty list.
    io.points("DetectLine", r.stuDetectLine, r.nDetectLineNum, Empty::left);
};

constexpr auto clockTime = [](auto& io, auto& r) {
    io.num("Hour", r.nHour);
    io.num("Minute", r.nMinute);
};

constexpr auto duplicateRemove = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.num("Sensitivity", r.nSensitivity);
    io.num("Type", r.nType);
    io.object({"BeginTime", r.bBeginTime}, r.stuBeginTime, clockTime);
    // EndTime counts only together with BeginTime. The order matters on reading: the call above
    // settles bBeginTime, which is tested here. A record with the flag unset writes no EndTime,
    // even if stuEndTime holds a time.
    if (r.bBeginTime) io.object("EndTime", r.stuEndTime, clockTime);
};

constexpr auto number = []<class Io>(Io& io, auto& r) {
    regionRule(io, r, Empty::left);
    io.num("UpperLimit", r.nUpperLimit);
    io.as("Type", r.emType, place);
    io.as("Direction", r.stuDirection, line);
    io.num("RecordInterval", r.nRecordInterval);
    io.num("EnterThreshold", r.nEnterThreshold);
    io.num("ExitThreshold", r.nExitThreshold);
    io.num("InsideThreshold", r.nInsideThreshold);
    io.num("PlanId", r.nPlanId, Absent{0});
    io.num("AreaID", r.nAreaID);
    io.points("DetectLine", r.stuDetectLine, r.nDetectLineNum);
    // Reading ignores what the record held before. Writing sends the member only from 1 to
    // longestStay: 1800 is written, while 0 and 1801 leave it out altogether and aren't clamped.
    if (Io::reading || (r.nStayMinDuration > 0 && r.nStayMinDuration <= longestStay))
        io.num("StayMinDuration", r.nStayMinDuration);
    io.object("DuplicateRemove", r.stuDuplicateRemove, duplicateRemove);
    whole(io, "AttrEnable", r.bAttrEnable, r.byReserved3, ifSent);
    remoteLinkage(io, r);
};

constexpr auto heatMap = [](auto& io, auto& r) {
    regionRule(io, r);
    sizeFilter(io, r);
    io.num("PlanId", r.nPlanId, Absent{0});
};

constexpr auto graph = [](auto& io, auto& r) { io.num("PlanId", r.nPlanId); };

// Takes usualNumbers instead of regionRule, because it lists its detection region itself, through
// objectPoints, with the excluded region beside it.
constexpr auto seatingRate = [](auto& io, auto& r) {
    usualNumbers(io, r);
    io.num("DetectType", r.nDetectType);
    io.num("PeriodicReportInterval", r.nPeriodicReportInterval);
    io.num("Threshold", r.nThreshold);
    io.num("DetectionDuration", r.nDetectionDuration);
    io.num("RecordedSceneType", r.nRecordedSceneType);
    io.num("SeatCount", r.nSeatCount);
    objectPoints(io, "DetectRegion", r.stuDetectRegion, r.nDetectRegionNum);
    objectPoints(io, "ExcludeRegion", r.stuExcludeRegion, r.nExcludeRegionNum);
};

// NumberStat and NumberStatPlan share record and lambda, as do HeatMap and HeatMapPlan, so a
// member added for one name is read and written for the other too.
const RuleType rows[] = {
    {"FlowStat", body<FlowStatRuleInfo>(flow)},
    {"NumberStat", body<NumberStatRuleInfo>(number)},
    {"HeatMap", body<HeatMapRuleInfo>(heatMap)},
    {"NumberStatPlan", body<NumberStatRuleInfo>(number)},
    {"HeatMapPlan", body<HeatMapRuleInfo>(heatMap)},
    {"GenerateGraphDetection", body<GenerateGraphDetectionRuleInfo>(graph)},
    {"SeatingRateDetection", body<SeatingRateDetectionRuleInfo>(seatingRate)},
};

} // namespace

extern const RuleFamily countingRules = {rows};

} // namespace devcodec::config
