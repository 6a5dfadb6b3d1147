// Rules about what people do, as in a classroom.

#include "config/rule/members.h"
#include "protocol/convert/human.h"

#include <devcodec/rule/posture.h>

namespace devcodec::config {

namespace {

// Carries rules about posture and classroom behaviour between JSON and the application's structs,
// in both directions with one lambda each. Most of the work is done by regionRule; the lambdas
// here add what a rule has beyond it, and types without additions name regionRule itself in the
// table.
constexpr std::string_view streamNames[] = {"", "Main", "Extra1", "Extra2", "Extra3"};
// Cuts the shared table to its first 25 entries, positions 0 to 24.
constexpr Names attitudeNames{AttitudeNames, 25}; // events know more

constexpr auto standUp = [](auto& io, auto& r) {
    regionRule(io, r);
    io.points("Direction", r.stuDirection, r.nDirectionNum);
    io.inside("Region", [&](auto& region) {
        region.as("Max", r.nRegionMax, intArray4);
        region.as("Min", r.nRegionMin, intArray4);
    });
};

constexpr auto writeOnTheBoard = []<class Io>(Io& io, auto& r) {
    regionRule(io, r);
    // The field is both the value and the sign that there is one, so 0 has to mean a missing
    // member. The shift makes room for that: mode 0 of the device is held as 1, mode 1 as 2.
    io.as({"CloseUpMode", r.nCloseUpMode}, r.nCloseUpMode, plusOne);
    io.inside("CloseUpParam", [&](auto& closeUp) {
        closeUp.num("Channel", r.nChannel);
        closeUp.word("StreamType", r.emStreamType, streamNames);
        closeUp.points("DesignedRegion", r.stuDesignedRegion, r.nDesignedRegionNum, Empty::left);
    });
};

constexpr auto attitudeRegion = [](auto& io, auto& r) {
    regionRule(io, r, Empty::written);
    io.flag("Enable", r.bEnable);
    io.num("RegionId", r.nRegionId);
    io.num("RegionType", r.nRegionType);
    io.num("RegionDirect", r.nRegionDirect);
};

constexpr auto attitude = [](auto& io, auto& r) {
    regionRule(io, r, Empty::written);
    io.num("RateEnable", r.nRateEnable);
    io.word("AttitudeType", r.emAttitudeType, attitudeNames);
    // Regions are run through regionRule too, so region members can occur both in the rule and in
    // each item.
    io.list("RegionInfo", r.stuRegionInfo, r.nRegionInfoNum, attitudeRegion);
};

const RuleType rows[] = {
    {"StandUpDetection", body<StandUpDetectionRuleInfo>(standUp)},
    {"WalkDetection", body<WalkDetectionRuleInfo>(regionRule)},
    {"BackToDetection", body<WalkDetectionRuleInfo>(regionRule)},
    {"WriteOnTheBoardDetection", body<WriteOnTheBoardDetectionRuleInfo>(writeOnTheBoard)},
    {"WalkAroundDetect", body<WalkAroundDetectRuleInfo>(regionRule)},
    {"ActivityAnalyse", body<ActivityAnalyseRuleInfo>(regionRule)},
    {"GenealAttitude", body<GenealAttitudeRuleInfo>(attitude)},
};

} // namespace

extern const RuleFamily postureRules = {rows};

} // namespace devcodec::config
