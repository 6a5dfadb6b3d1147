// Parking lots and other areas for vehicles: how full they are, and who drives in and out.

#include "protocol/convert/rule_words.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/parking_lot.h>

namespace devcodec {

namespace {

void fillCarDrivingInOut(EventContext& ctx, json::Value data, DEV_EVENT_CAR_DRIVING_IN_OUT_INFO& e) {
    readGrouped(ctx, data, e);
    e.nDrivingDirection = data["DrivingDirection"];
    ParseImageInfoWithPath(data["GlobalScene"], e.stuGlobalScene);
    ParseImageInfoWithPath(data["ParkingImage"], e.stuParkingImage);
    data["ParkingNum"].text(e.szParkingNum);
}

template <class Status>
void readStatus(json::Value status, Status& r) noexcept {
    r.nID = status["ID"];
    status["Name"].text(r.szName);
    r.nParkedNumber = status["ParkedNumber"];
    r.emChangeStatus = GetJsonIntInRange(status["ChangeStatus"], 0, 2, -1);
}

void fillLotStatus(EventContext& ctx, json::Value data, DEV_EVENT_PARKING_LOT_STATUS_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nParkingStatusNum =
        readList<readStatus<ParkingLotStatusInfo>>(data["ParkingStatus"], ctx.heap, e.stuParkingStatus);
}

void fillLimit(EventContext& ctx, json::Value data, DEV_EVENT_PARKING_LIMIT_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.emClass = TextToEnum(data["Class"], AnalyseClassNames);
    e.nParkingStatusNum =
        readList<readStatus<ParkingStatusInfo>>(data["ParkingStatus"], ctx.heap, e.stuParkingStatus);
}

constexpr std::string_view statisticsModeNames[] = {"", "AreaMode", "SpaceMode"};

std::int32_t spaceType(json::Value type) noexcept { return GetJsonIntInRange(type, 0, 5, -1); }

void readArea(json::Value area, ParkingAreaInfo& r) noexcept {
    area["Name"].text(r.szName);
    r.nCount = area["Count"];
    r.emSpaceType = spaceType(area["SpaceType"]);
    r.nRemainCnt = area["RemainCnt"];
}

void readSpace(json::Value space, ParkingSpaceState& r) noexcept {
    space["ParkNo"].text(r.szParkNo);
    r.emSpaceType = spaceType(space["SpaceType"]);
    r.bUsed = space["Used"].flag();
}

template <std::int32_t lastType>
void readUpdate(json::Value update, ParkingUpdateInfo& r) noexcept {
    r.emType = GetJsonIntInRange(update["Type"], 0, lastType, -1);
    update["Name"].text(r.szName);
    r.emBeforeUpdateType = spaceType(update["BeforeUpdateType"]);
    r.emAfterUpdateType = spaceType(update["AfterUpdateType"]);
}

void fillStatistics(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_PARKING_STATISTICS_INFO& e) {
    e.emStatisticsMode = TextToEnum(data["StatisticsMode"], statisticsModeNames);
    e.nAreaNum = readList<readArea>(data["AreaModeInfo"], ctx.heap, e.stuAreas);
    e.nSpaceNum = readList<readSpace>(data["SpaceModeInfo"], ctx.heap, e.stuSpaces);
    e.nUpdateNum = readList<readUpdate<1>>(data["UpdateInfo"], ctx.heap, e.stuUpdates);
    e.bCrossFlag = data["CrossFlag"].flag();
    e.nCrossNum = data["CrossNum"];
    e.nCrossDesIdNum = readList(data["CrossDesId"], e.nCrossDesId);
}

// More vehicles than an area has room for.
template <class Event>
void readFullArea(EventContext& ctx, json::Value data, Event& e) {
    endGroup(ctx, e);
    readPlaced<ExactPoint>(ctx, data, e);
    e.nVehicleQuantity = data["VehicleQuantity"];
}

void fillCongestion(EventContext& ctx, json::Value data, DEV_EVENT_CONGESTION_DETECTION_INFO& e) {
    readFullArea(ctx, data, e);
    e.nAlarmMask = data["AlarmMask"];
    e.nQueueLength = data["QueueLength"];
    e.nCrowdRankResult = data["CrowdRankResult"];
}

void fillVehicleLimit(EventContext& ctx, json::Value data, DEV_EVENT_VEHICLE_LIMIT_DETECTION_INFO& e) {
    readFullArea(ctx, data, e);
    e.emSpaceType = spaceType(data["SpaceType"]);
    e.nUpdateNum = readList<readUpdate<2>>(data["UpdateInfo"], ctx.heap, e.stuUpdates);
}

const EventRow rows[] = {
    event<fillCarDrivingInOut>("CarDrivingInOut"),     event<fillCongestion>("CongestionDetection"),
    event<fillVehicleLimit>("VehicleLimitDetection"),  event<fillLotStatus>("ParkingLotStatusDetection"),
    event<fillStatistics>("TrafficParkingStatistics"), event<fillLimit>("ParkingLimitDetection"),
};

} // namespace

extern const EventFamily parkingLot = {rows};

} // namespace devcodec
