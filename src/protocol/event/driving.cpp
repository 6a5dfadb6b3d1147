// How a vehicle is driven: too fast or too sharply, too near to others, out of its lane or its area.

#include "protocol/convert/words.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/driving.h>

namespace devcodec {

namespace {

constexpr std::string_view directionNames[] = {"Any", "Left", "Right"};
constexpr std::string_view enclosureNames[] = {
    "",         "LimitSpeed",      "DriveAllow",     "ForbidDrive",  "LoadGoods", "UploadGoods",
    "FlyAllow", "ManualForbidFly", "FixedForbidFly", "FixedLimitFly"};
constexpr std::string_view enclosureEventNames[] = {"",           "DriveIn", "DriveOut",        "Overspeed",
                                                    "SpeedClear", "FlyNear", "FlyLimitAltitude"};

void fillSharpTurn(EventContext&, json::Value data, DEV_EVENT_BUS_SHARP_TURN_INFO& e) {
    ParseGpsStatus(data["GPS"], e.stuGPS);
}

void fillHighSpeed(EventContext& ctx, json::Value data, DEV_EVENT_HIGH_SPEED_INFO& e) {
    readUsual(ctx, data, e);
    e.nSpeedLimit = data["SpeedLimit"];
    e.nCurSpeed = data["CurSpeed"];
    e.nMaxSpeed = data["MaxSpeed"];
    ParseTimeTextMs(data["StartTime"], e.stuStartTime);
    e.fOverSpeedMileage = data["OverSpeedMileage"];
}

// What the camera measured of a vehicle ahead.
template <class Event>
void readTarget(json::Value measured, Event& e) {
    e.fHorizontalDistance = measured["HorizontalDistance"];
    e.fParallelDistance = measured["ParallelDistance"];
    e.nTargetCoordsX = measured["TargetCoordsX"];
    e.nTargetCoordsY = measured["TargetCoordsY"];
    e.nTargetCoordsHeight = measured["TargetCoordsHeight"];
    e.nTargetCoordsWidth = measured["TargetCoordsWidth"];
}

void fillLaneDeparture(EventContext& ctx, json::Value data, DEV_EVENT_LANE_DEPARTURE_WARNNING_INFO& e) {
    readUsual(ctx, data, e);
    const json::Value measured = data["MediResult"];
    if (measured.present()) e.nDepartureStatus = numberOr(measured["DepartureStatus"], -1);
    e.fDepartureDistance = measured["DepartureDistance"];
    e.fDepartureAngle = measured["DepartureAngle"];
    e.nLineType = data["LineType"];
    e.emDirection = TextToEnum(data["Direction"], directionNames);
}

void fillForwardCollision(EventContext& ctx, json::Value data, DEV_EVENT_FORWARD_COLLISION_WARNNING_INFO& e) {
    readUsual(ctx, data, e);
    e.nObjectType = data["MediResult"]["ObjectType"];
    readTarget(data["MediResult"], e);
}

void fillDistanceNear(EventContext&, json::Value data, DEV_EVENT_VEHICLE_DISTANCE_NEAR_INFO& e) {
    data["DriverID"].text(e.szDriverID);
    ParseGpsStatus(data["GPS"], e.stuGPS);
    readTarget(data["MediResult"], e);
}

void readBlindSpotObject(json::Value item, Heap& heap, BlindSpotObject& r) noexcept {
    r.fLateralDistance = item["LateralDistance"];
    ParseMsgObject(item["Object"], heap, r.stuObject);
}

void fillBlindSpot(EventContext& ctx, json::Value data, DEV_EVENT_BLIND_SPOT_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nTargetCount = data["TargetCount"];
    e.nBlindSpotObjectNum =
        readList<readBlindSpotObject>(data["ObjectInfo"], ctx.heap, e.stuBlindSpotObjects);
}

void fillDriveAssistant(EventContext& ctx, json::Value data, NET_DEV_EVENT_DRIVE_ASSISTANT_ALARM_INFO& e) {
    readUsual(ctx, data, e);
    e.nForwardCollideFlag = data["ForwardCollideFlag"];
    e.nForwardCollideReportFlag = data["ForwardCollideReportFlag"];
    e.fForwardCollideTime = data["ForwardCollideTime"];
    data["ForwardCollideObjectType"].text(e.szForwardCollideObjectType);
    e.nTooCloseFlag = data["TooCloseFlag"];
    e.nTooCloseReportFlag = data["TooCloseReportFlag"];
    e.nDepartureState = data["DepartureState"];
    e.nDepartureReportState = data["DepartureReportState"];
    e.nDepartureLaneType = data["DepartureLaneType"];
    e.nSolidLaneChangeFlag = data["SolidLaneChangeFlag"];
    e.nSolidLaneChangeReportFlag = data["SolidLaneChangeReportFlag"];
    ParseImageInfoWithPath(data["ImageInfo"], e.stuImage);
    e.nFrontCarGoFlag = data["FrontCarGoFlag"];
    e.nPedestrianOnZebraFlag = data["PedestrianOnZebraFlag"];
    e.nPedestrianOnZebraDiscourtesyFlag = data["PedestrianOnZebraDiscourtesyFlag"];
    e.nTrafficLightStateFlag = data["TrafficLightStateFlag"];
    e.nTrafficSignsHighSpeed = data["TrafficSignsHighSpeed"];
    e.nTrafficSignsLowSpeed = data["TrafficSignsLowSpeed"];
}

// Seen by a camera at the road, not by the vehicle's own.
template <class Event>
void fillTracked(EventContext& ctx, json::Value data, Event& e) {
    readTriggered(ctx, data, e);
    shareTrafficCar(data, e);
    readTidalLane(data["TrafficCar"], e.stuTrafficCar);
    e.nPictureType = ctx.source.stuFileInfo.byPictureType;
}

void readCollisionObject(json::Value object, Heap& heap, CollisionObjectInfo& r) noexcept {
    r.nObjectID = object["ObjectID"];
    r.emObjectType = TextToEnum(object["ObjectType"], ObjectTypeNames);
    r.fSpeed = object["Speed"];
    r.nLaneID = object["LaneID"];
    r.fAcceleration = object["Acceleration"];
    readList(object["GPSPosition"], r.dbGPSPosition);
    readList(object["Position"], r.fPosition);
    readList(object["Size"], r.fSize);
    readList(object["Velocity"], r.fVelocity);
    const json::Value posture = object["Posture"];
    r.fYaw = posture["Yaw"];
    r.fPitch = posture["Pitch"];
    r.fRoll = posture["Roll"];
    readObject(object["Plate"], heap, r.stuPlate);
    readObject(object["Vehicle"], heap, r.stuVehicle);
    object["Vehicle"]["BrandYearText"].text(r.szBrandYearText);
    readSent<ParseNonMotorObject>(object["NonMotor"], heap, r.stuNonMotor);
}

void fillCollisionConflict(EventContext& ctx, json::Value data, DEV_EVENT_COLLISION_CONFLICT_INFO& e) {
    readList(data["Position"], e.fPosition);
    readList(data["GPSPosition"], e.dbGPSPosition);
    e.nObjectNum = readList<readCollisionObject>(data["Objects"], ctx.heap, e.stuObjects);
    e.nLeftTime = data["LeftTime"];
    e.nType = data["Type"];
    e.fConflictLevel = data["ConflictLevel"];
    e.fConfidence = data["Confidence"];
}

void fillLaneChanges(EventContext& ctx, json::Value data, NET_DEV_EVENT_FREQUENT_CHANGE_LANE_INFO& e) {
    readSent<ParseVehicleGpsAlarm>(data["DeviceStatus"], ctx.heap, e.stuDeviceStatus);
    e.nAlarmLevel = data["AlarmLevel"];
    e.nLineType = data["LineType"];
}

void fillEnclosure(EventContext& ctx, json::Value data, DEV_EVENT_ENCLOSURE_ALARM_INFO& e) {
    readUsual(ctx, data, e);
    ParseTimeTextMs(data["CurrentTime"], e.stuCurrentTime);
    e.nAlarmTypeNum = readList(data["AlarmType"], e.emAlarmTypes, enclosureNames);
    e.nAlarmDetailNum = readList(data["AlarmDetail"], e.emAlarmDetails, enclosureEventNames);
    e.nDriverNo = data["DriverNo"];
    e.nEnclosureID = data["EnclosureID"];
    e.nLimitSpeed = data["LimitSpeed"];
    e.nCurrentSpeed = data["CurrentSpeed"];
}

const EventRow rows[] = {
    event<fillSharpTurn>("BusSharpTurn"),
    event<fillHighSpeed>("HighSpeed"),
    event<fillLaneDeparture>("LaneDepartureWarnning"),
    event<fillForwardCollision>("ForwardCollisionWarnning"),
    event<fillDistanceNear>("VehicleDistanceNear"),
    event<fillBlindSpot>("BlindSpotDetection"),
    event<fillDriveAssistant>("DriveAssistantAlarm"),
    event<fillTracked<DEV_EVENT_TRAFFIC_ACCELERATION_RAPID_INFO>>("TrafficAccelerationRapid"),
    event<fillTracked<DEV_EVENT_TRAFFIC_TURN_SHARP_INFO>>("TrafficTurnSharp"),
    event<fillCollisionConflict>("CollisionConflict"),
    event<fillLaneChanges>("_FrequentChangeLane_"),
    event<fillEnclosure>("EnclosureAlarm"),
};

} // namespace

extern const EventFamily driving = {rows};

} // namespace devcodec
