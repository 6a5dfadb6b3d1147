// Rules that recognise vehicles, and watch them at fuel pumps and on airports.

#include "config/rule/members.h"

#include <devcodec/rule/vehicle.h>

namespace devcodec::config {

namespace {

constexpr auto analyse = [](auto& io, auto& r) {
    regionRule(io, r);
    sizeFilter(io, r);
};

constexpr auto detect = [](auto& io, auto& r) { io.num("SnapThreshold", r.nSnapThreshold); };

constexpr auto compare = [](auto& io, auto& r) {
    io.list("LinkGroup", r.stuLinkGroup, r.nLinkGroupNum, linkGroup, Empty::null);
};

constexpr auto pumpNozzle = [](auto& io, auto& r) {
    io.num("SurfaceNumber", r.nSurfaceNumber);
    io.num("NodeNumber", r.nNodeNumber);
    whole(io, "OilType", r.szOilType, r.byReserved);
};

constexpr auto pumpRegion = [](auto& io, auto& r) {
    io.list("DetectRegion", r.stuDetectRegion, r.nDetectRegionNum, intArray2); // corners keep their places
    io.num("MinDuration", r.nMinDuration);
    io.text("RegionName", r.szRegionName);
    io.list("GasPumpNozzleInfo", r.stuGasPumpNozzleInfo, r.nGasPumpNozzleInfoNum, pumpNozzle);
};

constexpr auto gasStation = [](auto& io, auto& r) {
    io.list("LinkGroup", r.stuLinkGroup, r.nLinkGroupNum, linkGroup);
    io.list("Regions", r.stuRegions, r.nRegionsNum, pumpRegion);
    io.inside("EmptyPlaceDetect", [&](auto& place) {
        place.flag("Enable", r.bEmptyPlaceDetectEnable);
        place.num("MinDuration", r.nEmptyPlaceDetectMinDuration);
    });
    sizeFilter(io, r);
};

constexpr auto airplane = [](auto& io, auto& r) {
    io.as("GuideLine", r.stuGuideLine, line);
    io.list("StopLine", r.stuStopLine, r.nStopLineNum, line);
};

const RuleType rows[] = {
    {"VehicleAnalyse", body<VehicleAnalyseRuleInfo>(analyse)},
    {"VehicleDetect", body<VehicleDetectRuleInfo>(detect)},
    {"AirplaneDetect", body<AirplaneDetectRuleInfo>(airplane)},
    {"GasStationVehicleDetection", body<GasStationVehicleDetectionRuleInfo>(gasStation)},
    {"AirportVehicleDetect", body<AirportVehicleDetectRuleInfo>(regionRule)},
    {"VehicleCompare", body<VehicleCompareRuleInfo>(compare)},
};

} // namespace

extern const RuleFamily vehicleRules = {rows};

} // namespace devcodec::config
