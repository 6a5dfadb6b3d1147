// Rules about junctions, gates and toll gates: what passes their lines, red lights, and speed.

#include "config/rule/members.h"

#include <devcodec/rule/junction.h>

namespace devcodec::config {

namespace {

constexpr std::string_view plateNumberNames[] = {"Odd", "Even", "Both"};
constexpr std::string_view tollDirectionNames[] = {"", "Obverse", "Reverse"};

// Speed limits are the first two numbers of their array.
constexpr Both forwards{ArrayReader<std::int32_t, 2, Misfit::keeps, Longer::fits>{}, PacketIntArray2};

// Those that lie the other way round in the body.
constexpr Both backwards{[](json::Value pair, auto& limits) {
                             if (pair.size() < 2) return;
                             limits[0] = pair[1];
                             limits[1] = pair[0];
                         },
                         [](json::Builder pair, const auto& limits) {
                             pair[0] = limits[1];
                             pair[1] = limits[0];
                         }};

// The lines that traffic passes on its way over a junction.
constexpr auto junctionLines = [](auto& io, auto& r, Empty none) {
    io.points("PreLine", r.stuPreLine, r.nPreLineNum, none);
    io.points("MiddleLine", r.stuMiddleLine, r.nMiddleLineNum, none);
    io.points("PostLine", r.stuPostLine, r.nPostLineNum, none);
};

constexpr auto control = [](auto& io, auto& r) {
    io.points("DetectLine", r.stuDetectLine, r.nDetectLineNum, Empty::left);
    io.as("TimeSchedule", r.stuTimeSchedule, timeSections);
    io.texts("VehicleSizes", r.szVehicleSizes, r.nVehicleSizesNum);
    io.texts("PlateTypes", r.szPlateTypes, r.nPlateTypesNum);
    io.word("PlateNumber", r.emPlateNumber, plateNumberNames,
            {.anyCase = true, .unknown = -1, .empty = Empty::left});
};

constexpr auto junction = [](auto& io, auto& r) {
    io.num("Lane", r.nLane);
    io.num("Direction", r.nDirection);
    junctionLines(io, r, Empty::left);
    io.num("FlowLimit", r.nFlowLimit);
    io.as("SpeedLimit", r.nSpeedLimit, forwards);
    io.texts("TriggerMode", r.szTriggerMode, r.nTriggerModeNum);
};

constexpr auto gate = [](auto& io, auto& r) {
    io.num("Lane", r.nLane);
    io.num("Direction", r.nDirection);
    io.points("DetectLine1", r.stuDetectLine1, r.nDetectLine1Num, Empty::left);
    io.points("DetectLine2", r.stuDetectLine2, r.nDetectLine2Num, Empty::left);
    io.points("LeftLine", r.stuLeftLine, r.nLeftLineNum, Empty::left);
    io.points("RightLine", r.stuRightLine, r.nRightLineNum, Empty::left);
    io.num("SpeedWeight", r.nSpeedWeight);
    io.num("MetricDistance", unaligned(r, &TrafficGateRuleInfo::dbMetricDistance));
    io.as("SpeedLimit", r.nSpeedLimit, backwards);
    io.texts("TriggerMode", r.szTriggerMode, r.nTriggerModeNum);
};

constexpr auto tollGate = [](auto& io, auto& r) {
    usualNumbers(io, r);
    io.words("Direction", r.byDirection, r.nDirectionNum, tollDirectionNames, Empty::left,
             {.empty = Empty::left});
    io.points("DetectLine", r.stuDetectLine, r.nDetectLineNum, Empty::left);
};

constexpr auto redLight = [](auto& io, auto& r) {
    usualNumbers(io, r);
    io.num("Direction", r.nDirection);
    junctionLines(io, r, Empty::null);
};

constexpr auto speed = [](auto& io, auto& r) {
    usualNumbers(io, r);
    io.as("SpeedLimit", r.nSpeedLimit, backwards);
    io.num("UnderSpeedMargin", r.nUnderSpeedMargin);
    io.num("OverSpeedMargin", r.nOverSpeedMargin);
    io.flag("SpeedLimitForSize", r.bSpeedLimitForSize);
    io.as("SmallCarSpeedLimit", r.nSmallCarSpeedLimit, backwards);
    io.as("BigCarSpeedLimit", r.nBigCarSpeedLimit, backwards);
    io.num("BigCarUnderSpeedMargin", r.nBigCarUnderSpeedMargin);
    io.num("BigCarOverSpeedMargin", r.nBigCarOverSpeedMargin);
    io.as("YellowSpeedLimit", r.nYellowSpeedLimit, backwards);
    io.flag("SnapMotorcycle", r.bSnapMotorcycle);
    io.num("SnapNoPlateMotor", r.nSnapNoPlateMotor);
};

constexpr auto speedChange = [](auto& io, auto& r) {
    usualNumbers(io, r);
    io.num("SpeedThreshold", r.nSpeedThreshold);
};

const RuleType rows[] = {
    {"TrafficControl", body<TrafficControlRuleInfo>(control)},
    {"TrafficJunction", body<TrafficJunctionRuleInfo>(junction)},
    {"TrafficGate", body<TrafficGateRuleInfo>(gate)},
    {"TrafficRunRedLight", body<TrafficRunRedLightRuleInfo>(redLight)},
    {"TrafficOverSpeed", body<TrafficOverSpeedRuleInfo>(speed)},
    {"TrafficUnderSpeed", body<TrafficOverSpeedRuleInfo>(speed)},
    {"TrafficTollGate", body<TrafficTollGateRuleInfo>(tollGate)},
    {"TrafficPedestrianRunRedLight", body<TrafficRunRedLightRuleInfo>(redLight)},
    {"TrafficSpeedChangeDetection", body<TrafficSpeedChangeDetectionRuleInfo>(speedChange)},
};

} // namespace

extern const RuleFamily junctionRules = {rows};

} // namespace devcodec::config
