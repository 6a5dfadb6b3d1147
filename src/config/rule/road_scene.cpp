// Rules that watch a stretch of road: what drives, stands or lies on it, and how well it can be seen.

#include "config/rule/members.h"

#include <devcodec/rule/road_scene.h>

namespace devcodec::config {

namespace {

// Carries rules that watch a stretch of road between JSON and the application's structs, with one
// lambda for both directions. Parking and jams extend incident, which also serves accidents as it
// is; the other lambdas list their members themselves or start from regionRule. The table binds
// type words to structs and lambdas, and roadSceneRules makes it visible outside.
constexpr std::string_view directionNames[] = {"", "LeftToRight", "RightToLeft"};

// What parking, jams and accidents share. Only 1 says that there is a size filter.
constexpr auto incident = []<class Io>(Io& io, auto& r) {
    io.points("DetectRegion", r.stuDetectRegion, r.nDetectRegionNum);
    // Decided at compile time: a struct without abMinDuration simply skips the member, so one
    // lambda fits both kinds. Renaming that field would drop MinDuration without an error.
    if constexpr (requires { r.abMinDuration; }) io.num({"MinDuration", r.abMinDuration}, r.nMinDuration);
    io.num({"AlarmInterval", r.abAlarmInterval}, r.nAlarmInterval);
    // Reading looks for the filter regardless of the flag. Writing compares with 1 instead of
    // testing for true, so a flag of 2 leaves the filter out.
    if (Io::reading || r.bSizeFilter == 1) sizeFilter(io, r, Empty::left);
};

constexpr auto parking = [](auto& io, auto& r) {
    incident(io, r);
    io.num({"MaxVehicleNums", r.abMaxVehicleNums}, r.nMaxVehicleNums);
};

constexpr auto jam = [](auto& io, auto& r) {
    incident(io, r);
    io.points("DetectLine", r.stuDetectLine, r.nDetectLineNum);
    io.num({"MinVehicleNums", r.abMinVehicleNums}, r.nMinVehicleNums);
    // Speed, Nums and Time lie flat in the struct but two levels deep in JSON, each group with its
    // own flag. The innermost calls have to use most, as flow or io would put them on the wrong
    // level.
    io.inside("MaxVehicleFlow", [&](auto& flow) {
        flow.inside({"BySpeed", r.abBySpeed}, [&](auto& most) { most.num("Speed", r.nSpeed); });
        flow.inside({"ByTimeAndNums", r.abByTimeAndNums}, [&](auto& most) {
            most.num("Nums", r.nNums);
            most.num("Time", r.nTime);
        });
    });
};

constexpr auto specialVehicle = [](auto& io, auto& r) {
    regionRule(io, r);
    io.words("VehicleType", r.emVehicleType, r.nVehicleTypeNum, RuleVehicleTypeNames);
};

constexpr auto flow = [](auto& io, auto& r) {
    // A single line without a count, unlike the DetectLine of jam, which is a list of points.
    io.as("DetectLine", r.stuDetectLine, line);
    io.num("Lane", r.nLane);
    io.num("Period", r.nPeriod);
    io.word("Direction", r.emDirection, directionNames);
    io.num("MaxVehicleNums", r.nMaxVehicleNums);
    sizeFilter(io, r, Empty::left);
};

constexpr auto dirtyTruck = [](auto& io, auto& r) {
    io.points("DetectRegion", r.stuDetectRegion, r.nDetectRegionNum);
    io.num("CleanTime", r.nCleanTime);
    sizeFilter(io, r, Empty::left);
};

constexpr auto foreignObject = [](auto& io, auto& r) {
    io.points("DetectRegion", r.stuDetectRegion, r.nDetectRegionNum);
    io.num("AlarmInterval", r.nAlarmInterval);
    sizeFilter(io, r, Empty::left);
};

// One row gives its type as a number instead of a word. PraseRuleInfo looks types up by word and
// PacketRuleInfo by number, so a row has to be found both ways.
const RuleType rows[] = {
    {"ParkingDetectionForKVLO", body<ParkingDetectionForKVLORuleInfo>(parking)},
    {"TrafficJamForKVLO", body<TrafficJamForKVLORuleInfo>(jam)},
    {"TrafficAccidentForKVLO", body<TrafficAccidentForKVLORuleInfo>(incident)},
    {"TrafficSpecialVehicleDetect", body<TrafficSpecialVehicleDetectRuleInfo>(specialVehicle)},
    {"TrafficNonmotorDetect", body<TrafficNonmotorDetectRuleInfo>(regionRule)},
    {"TrafficBoardDetect", body<TrafficNonmotorDetectRuleInfo>(regionRule)},
    {"TrafficVisibilityDetect", body<TrafficNonmotorDetectRuleInfo>(regionRule)},
    {"TrafficVehicleCleanlinessDetect", body<TrafficNonmotorDetectRuleInfo>(regionRule)},
    {"TrafficFlowForKVLO", body<TrafficFlowForKVLORuleInfo>(flow)},
    {0x33a, body<TruckNotCleanForKVLORuleInfo>(dirtyTruck)}, // written as TruckNotCleanForKVLO
    {"RoadOccupationByForeignObject", body<RoadOccupationByForeignObjectRuleInfo>(foreignObject)},
};

} // namespace

// A const at namespace scope is local to its file unless declared extern, so the keyword is needed
// for other files to link to it.
extern const RuleFamily roadSceneRules = {rows};

} // namespace devcodec::config
