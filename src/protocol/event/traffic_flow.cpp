// How much traffic a road carries: the statistics of its lanes, and lanes that carry too much.

#include "protocol/convert/traffic_flow.h"

#include "protocol/convert/traffic.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/traffic_flow.h>

namespace devcodec {

namespace {

constexpr std::string_view drivingNames[] = {"", "Approach", "Leave"};
constexpr std::string_view turnNames[] = {"", "TurnLeft", "TurnRight", "Straight", "U-Turn"};
constexpr auto turn = [](json::Value word, std::uint8_t& code) noexcept {
    code = TextToEnumNoCase(word, turnNames);
};

void readOccupyRatio(json::Value ratio, SpaceOccupyRatioInfo& r) noexcept {
    r.dbSpaceOccupyRatio = ratio["SpaceOccupyRatio"];
    r.nID = ratio["ID"];
}

void readSection(json::Value section, SectionFlowInfo& r) noexcept {
    r.nSectionID = section["SectionID"];
    r.nFractureSurfaceID = section["FractureSurfaceID"];
    r.dbMeanSpeed = section["MeanSpeed"];
    r.dbTimeOccupyRatio = section["TimeOccupyRatio"];
    r.dbTimeHeadway = section["TimeHeadway"];
    r.dbSpaceHeadway = section["SpaceHeadway"];
    r.nMotorVehicles = section["MotorVehicles"];
    r.nMotoVehicles = section["MotoVehicles"];
    r.nSmallVehicles = section["SmallVehicles"];
    r.nMediumVehicles = section["MediumVehicles"];
    r.nLargeVehicles = section["LargeVehicles"];
    ParseVehicleTypeFlow(section["VehicleTypeFlow"], r.stuVehicleTypeFlow);
}

void readExtension(json::Value detail, Heap& heap, TrafficFlowLaneExtInfo& r) noexcept {
    r.emType = TextToEnum(detail["Type"], LaneTypeNames);
    r.nVehiclesMultiFlag = detail["VehiclesMultiFlag"];
    detail["MachineAddress"].text(r.szMachineAddress);
    detail["MachineName"].text(r.szMachineName);
    detail["VehiclesMulti"].text(r.szVehiclesMulti);
    r.nVehicleFlag = numberOr(detail["VehicleFlag"], -1);
    r.nHumanFlag = numberOr(detail["HumanFlag"], -1);
    r.nSpaceOccupyRatioNum =
        readList<readOccupyRatio>(detail["SpaceOccupyRatioMulti"], heap, r.stuSpaceOccupyRatios);
    r.nStatTypeEx = detail["StatTypeEx"];
    r.nNonMotorLeftVehicles = detail["NonMotorLeftVehicles"];
    r.nNonMotorRightVehicles = detail["NonMotorRightVehicles"];
    r.nNonMotorStraightVehicles = detail["NonMotorStraightVehicles"];
    r.nSectionNum = readList<readSection>(detail["MultiSectionsFlowInfo"], heap, r.stuSections);
    r.dbFinalVehicleDist = detail["FinalVehicleDist"];
    r.nDisplaceSpeedNum = readList(detail["DisplaceSpeed"], r.nDisplaceSpeed);
    r.nDisplaceSpeedValueNum = readList(detail["DisplaceSpeedValue"], r.fDisplaceSpeedValue);
    r.dbLargeVehicleAvgSpeed = detail["LargeVehicleAvgSpeed"];
    r.dbMediumVehicleAvgSpeed = detail["MediumVehicleAvgSpeed"];
    r.dbSmallVehicleAvgSpeed = detail["SmallVehicleAvgSpeed"];
}

void readDetail(json::Value detail, Heap& heap, TrafficFlowLaneInfo& r) noexcept {
    ReadTrafficCounts(detail, r);
    r.nVolume = detail["Volume"];
    r.nFlowRate = detail["FlowRate"];
    r.nTravelTime = detail["TravelTime"];
    r.nDelay = detail["Delay"];
    r.byDirectionNum = readList<turn>(detail["Direction"], r.byDirection);
    r.emRank = TextToEnum(detail["Rank"], RoadRankNames);
    r.nDetailState = detail["State"];
    r.bOccupyheadcoil = detail["Occupyheadcoil"].i32() != 0;
    r.bOccupyTailcoil = detail["OccupyTailcoil"].i32() != 0;
    r.bStatistics = detail["Statistics"].i32() != 0;
    r.nLeftVehicles = detail["LeftVehicles"];
    r.nRightVehicles = detail["RightVehicles"];
    r.nStraightVehicles = detail["StraightVehicles"];
    r.nUTurnVehicles = detail["UTurnVehicles"];

    r.nBackOfQueue = detail["BackOfQueue"];
    r.dbBackOfQueue = detail["BackOfQueue"];
    LongPoint(detail["QueueEnd"], r.stuQueueEnd);
    r.nQueueVehicleNum = detail["QueueVehicleNum"];
    r.fMaxQueueLen = detail["MaxQueueLen"];
    r.fQueueStartingPoint = detail["QueueStartingPoint"];
    r.fQueueFinishingPoint = detail["QueueFinishingPoint"];

    r.nTotalStopNum = detail["TotalStopNum"];
    r.nTotalDelayTime = detail["TotalDelayTime"];
    r.nTotalNum = detail["TotalNum"];
    r.fAverageStopNum = detail["AverageStopNum"];
    r.fAverageDelayTime = detail["AverageDelayTime"];
    r.fFlowSaturationRatio = detail["FlowSaturationRatio"];
    detail["SpaceOccupyNum"].text(r.szSpaceOccupyNum);

    const json::Value types = detail["VehicleTypeFlow"];
    ReadVehicleTypes(types, r);
    r.pstuVehicleTypeFlow = makeSent<ReadVehicleTypes<VehicleTypeFlowExtInfo>>(types, heap);
}

void readLane(json::Value lane, Heap& heap, TrafficFlowLaneInfo& r) noexcept {
    if (lane.isNull()) return;
    r.nLane = lane["Lane"];
    r.nState = lane["State"];
    r.nFlow = lane["Flow"];
    r.nPeriod = lane["Period"];
    r.nPeriodByMili = lane["PeriodByMili"];
    r.nCustomFlowAttribute = GetJsonIntInRange(lane["CustomFlowAttribute"], 0, 2, 0);
    r.nRoadFreeLength = lane["RoadFreeLength"];
    r.nOverflowState = plusOne<std::int32_t>(lane["OverflowState"]);
    r.emJamState = TextToEnum(lane["JamState"], JamStateNames);
    const json::Value driving = lane["DrivingDirection"];
    r.emDrivingDirection = TextToEnum(driving[0], drivingNames);
    driving[1].text(r.szDrivingFrom);
    driving[2].text(r.szDrivingTo);

    const json::Value detail = lane["DetailInfo"];
    readDetail(detail, heap, r);
    r.pstuExtension = heap.make<TrafficFlowLaneExtInfo>();
    if (r.pstuExtension) readExtension(detail, heap, *r.pstuExtension);
}

void fillFlowStat(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_FLOWSTAT_INFO& e) {
    readUsual(ctx, data, e);
    e.nLaneNum = readList<readLane>(data["FlowStates"], ctx.heap, e.stuLanes);
    e.nStopVehiclenum = data["StopVehiclenum"];
    e.nDetectionAreaVehicleNum = data["DetectionAreaVehicleNum"];
}

void fillFlowOver(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_FLOW_OVER_INFO& e) {
    readUsual(ctx, data, e);
    e.nVehicleNums = data["VehicleNums"];
}

const EventRow rows[] = {
    event<fillFlowStat>("TrafficFlowStat"),
    event<fillFlowOver>("TrafficFlowOver"),
};

} // namespace

extern const EventFamily trafficFlow = {rows};

} // namespace devcodec
