#include "protocol/event/traffic.h"

#include <devcodec/event/driving.h>

using namespace devcodec::test;

namespace {

TEST(DrivingEvents, KnowHowFastAVehicleIs) {
    using Turn = DEV_EVENT_BUS_SHARP_TURN_INFO;
    expectEvent<Turn>("BusSharpTurn", 0x208, R"({"GPS": {"Mileage": 7}})",
                      [](const Turn& e) { EXPECT_EQ(e.stuGPS.nMileage, 7); });
    expectEvent<Turn>("BusSharpTurn", 0x208, "{}",
                      [](const Turn& e) { EXPECT_EQ(e.stuGPS.emAntennasStatus, 2); }); // unknown
    using Speed = DEV_EVENT_HIGH_SPEED_INFO;
    const std::string speed = R"({
        "AlarmLevel": 1, "SpeedLimit": -2, "CurSpeed": 3, "MaxSpeed": 4, "OverSpeedMileage": 5.5,
        "StartTime": "2026-05-06 07:08:09.250", "DriverID": "d1", "GPS": {"Mileage": 7}})";
    expectEvent<Speed>("HighSpeed", 0x22b, speed, [](const Speed& e) {
        EXPECT_EQ(numbers(e.nAlarmLevel, e.nSpeedLimit, e.nCurSpeed, e.nMaxSpeed, e.fOverSpeedMileage,
                          e.stuGPS.nMileage),
                  numbers(1, -2, 3, 4, 5.5, 7));
        EXPECT_EQ(numbers(e.stuStartTime.year, e.stuStartTime.second, e.stuStartTime.millisecond),
                  numbers(2026, 9, 250));
        EXPECT_STREQ(e.szDriverID, "d1");
    });
}

const std::string ahead = R"({
    "LineType": 1, "Direction": "Right", "DriverID": "d1", "GPS": {"Mileage": 7},
    "MediResult": {"DepartureStatus": 2, "DepartureDistance": 2.5, "DepartureAngle": 3.5, "ObjectType": 4,
        "HorizontalDistance": 5.5, "ParallelDistance": 6.5, "TargetCoordsX": -7, "TargetCoordsY": 8,
        "TargetCoordsHeight": 9, "TargetCoordsWidth": 10}})";

template <class Event>
void expectTarget(const Event& e) {
    EXPECT_STREQ(e.szDriverID, "d1");
    EXPECT_EQ(e.stuGPS.nMileage, 7);
    EXPECT_EQ(numbers(e.fHorizontalDistance, e.fParallelDistance, e.nTargetCoordsX, e.nTargetCoordsY,
                      e.nTargetCoordsHeight, e.nTargetCoordsWidth),
              numbers(5.5, 6.5, -7, 8, 9, 10));
}

TEST(DrivingEvents, KnowWhatIsAhead) {
    using Collision = DEV_EVENT_FORWARD_COLLISION_WARNNING_INFO;
    expectEvent<Collision>("ForwardCollisionWarnning", 0x252, ahead, [](const Collision& e) {
        expectTarget(e);
        EXPECT_EQ(e.nObjectType, 4);
    });
    using Near = DEV_EVENT_VEHICLE_DISTANCE_NEAR_INFO;
    expectEvent<Near>("VehicleDistanceNear", 0x26b, ahead, expectTarget<Near>);
    expectEvent<Near>("VehicleDistanceNear", 0x26b, "{}",
                      [](const Near& e) { EXPECT_EQ(e.stuGPS.emAntennasStatus, 2); });
}

TEST(DrivingEvents, KnowHowAVehicleLeavesItsLane) {
    using Event = DEV_EVENT_LANE_DEPARTURE_WARNNING_INFO;
    expectEvent<Event>("LaneDepartureWarnning", 0x251, ahead, [](const Event& e) {
        EXPECT_EQ(numbers(e.nDepartureStatus, e.fDepartureDistance, e.fDepartureAngle, e.nLineType,
                          e.emDirection, e.stuGPS.nMileage),
                  numbers(2, 2.5, 3.5, 1, 2, 7));
        EXPECT_STREQ(e.szDriverID, "d1");
    });
    expectEvent<Event>("LaneDepartureWarnning", 0x251,
                       R"({"MediResult": {"LineType": 1}, "Direction": "right"})", [](const Event& e) {
                           EXPECT_EQ(numbers(e.nDepartureStatus, e.nLineType, e.emDirection),
                                     numbers(-1, 0, 0));
                       });
    expectEvent<Event>("LaneDepartureWarnning", 0x251, "{}",
                       [](const Event& e) { EXPECT_EQ(e.nDepartureStatus, 0); });

    using Changes = NET_DEV_EVENT_FREQUENT_CHANGE_LANE_INFO;
    expectEvent<Changes>(
        "_FrequentChangeLane_", 0x478, R"({"AlarmLevel": 1, "LineType": 2, "DeviceStatus": {"AlarmID": 3}})",
        [](const Changes& e) {
            EXPECT_EQ(numbers(e.nAlarmLevel, e.nLineType, e.stuDeviceStatus.nAlarmID), numbers(1, 2, 3));
        });
}

TEST(DrivingEvents, KnowWhatIsBeside) {
    using Event = DEV_EVENT_BLIND_SPOT_DETECTION_INFO;
    const std::string members = R"({
        "AlarmLevel": 1, "TargetCount": 2, "EventType": 3, "GPS": {"Mileage": 4},
        "ObjectInfo": [{"LateralDistance": 5.5, "Object": {"ObjectID": 6}}, {}]})";
    expectEvent<Event>("BlindSpotDetection", 0x344, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nAlarmLevel, e.nTargetCount, e.nEventType, e.stuGPS.nMileage),
                  numbers(1, 2, 3, 4));
        const BlindSpotObject& object = e.stuBlindSpotObjects[0];
        EXPECT_EQ(numbers(e.nBlindSpotObjectNum, object.fLateralDistance, object.stuObject.nObjectID),
                  numbers(2, 5.5, 6));
    });
}

TEST(DrivingEvents, CarryWhatAnAssistantReports) {
    using Event = NET_DEV_EVENT_DRIVE_ASSISTANT_ALARM_INFO;
    const std::string members = R"({
        "Class": "DriveAssistant", "ForwardCollideFlag": 1, "ForwardCollideReportFlag": 2, "ForwardCollideTime": 3.5,
        "TooCloseFlag": 4, "TooCloseReportFlag": 5, "DepartureState": 6, "DepartureReportState": 7,
        "DepartureLaneType": 8, "SolidLaneChangeFlag": 9, "SolidLaneChangeReportFlag": 10,
        "ImageInfo": {"Offset": 11, "FilePath": "/a.jpg"}, "FrontCarGoFlag": 12, "PedestrianOnZebraFlag": 13,
        "PedestrianOnZebraDiscourtesyFlag": 14, "TrafficLightStateFlag": 15, "TrafficSignsHighSpeed": 16,
        "TrafficSignsLowSpeed": 17, "ForwardCollideObjectType": "Vehicle"})";
    expectEvent<Event>("DriveAssistantAlarm", 0x442, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nForwardCollideFlag, e.nForwardCollideReportFlag, e.fForwardCollideTime,
                          e.nTooCloseFlag, e.nTooCloseReportFlag, e.nDepartureState, e.nDepartureReportState,
                          e.nDepartureLaneType, e.nSolidLaneChangeFlag, e.nSolidLaneChangeReportFlag),
                  numbers(1, 2, 3.5, 4, 5, 6, 7, 8, 9, 10));
        EXPECT_EQ(numbers(e.stuImage.nOffset, e.stuImage.nIndexInData), numbers(11, -1));
        EXPECT_EQ(numbers(e.nFrontCarGoFlag, e.nPedestrianOnZebraFlag, e.nPedestrianOnZebraDiscourtesyFlag,
                          e.nTrafficLightStateFlag, e.nTrafficSignsHighSpeed, e.nTrafficSignsLowSpeed),
                  numbers(12, 13, 14, 15, 16, 17));
        EXPECT_STREQ(e.szClass, "DriveAssistant");
        EXPECT_STREQ(e.szForwardCollideObjectType, "Vehicle");
    });
}

template <class Event>
void expectTracked(const std::string& name, std::uint32_t code) {
    expectTraffic<Event>(name, code, Car::shared);
    const struct {
        std::string members;
        int trigger, lane;
    } cases[] = {{R"("TrafficCar": {"LaneType": "TidalLane"})", -1, 7},
                 {R"("TriggerType": 0, "TrafficCar": {"LaneType": "Bus"})", 0, 4}};
    for (const auto& c : cases)
        expectEvent<Event>(
            name, code, "{" + c.members + R"(, "Object": {"Text": "its own"}})", [&](const Event& e) {
                EXPECT_EQ(numbers(e.nTriggerType, e.stuTrafficCar.emLaneType), numbers(c.trigger, c.lane));
                EXPECT_STREQ(e.stuObject.szText, "its own");
            });
}

TEST(DrivingEvents, TrackAVehicleFromTheRoad) {
    expectTracked<DEV_EVENT_TRAFFIC_ACCELERATION_RAPID_INFO>("TrafficAccelerationRapid", 0x457);
    expectTracked<DEV_EVENT_TRAFFIC_TURN_SHARP_INFO>("TrafficTurnSharp", 0x458);
}

TEST(DrivingEvents, ForeseeACollision) {
    using Event = DEV_EVENT_COLLISION_CONFLICT_INFO;
    const std::string members = R"({
        "Position": [1.5, 2.5, 3.5, 4.5], "GPSPosition": [5.5, 6.5], "LeftTime": 7, "Type": 8, "ConflictLevel": 9.5,
        "Confidence": 10.5, "Objects": [
            {"ObjectID": 11, "ObjectType": "NonMotor", "Speed": 12.5, "GPSPosition": [13, 14, 15], "LaneID": -16,
             "Position": [17, 18, 19], "Size": [20, 21, 22], "Posture": {"Yaw": 23, "Pitch": 24, "Roll": 25},
             "Acceleration": 26.5, "Velocity": [27, 28, 29], "Plate": {"ObjectID": 30},
             "Vehicle": {"ObjectID": 31, "BrandYearText": "2026"}, "NonMotor": {"ObjectID": 32}},
            {}, {}, {}, {"ObjectID": 33}]})";
    expectEvent<Event>("CollisionConflict", 0x45b, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.fPosition, e.nLeftTime, e.nType, e.fConflictLevel, e.fConfidence, e.nObjectNum),
                  numbers(1.5, 2.5, 3.5, 7, 8, 9.5, 10.5, 4));
        EXPECT_EQ(numbers(double{e.dbGPSPosition[1]}, double{e.dbGPSPosition[2]}), numbers(6.5, 0));
        const CollisionObjectInfo& r = e.stuObjects[0];
        EXPECT_EQ(numbers(r.nObjectID, r.emObjectType, r.fSpeed, double{r.dbGPSPosition[2]}, r.nLaneID,
                          r.fPosition),
                  numbers(11, 15, 12.5, 15, -16, 17, 18, 19));
        EXPECT_EQ(numbers(r.fSize, r.fYaw, r.fPitch, r.fRoll, r.fAcceleration, r.fVelocity),
                  numbers(20, 21, 22, 23, 24, 25, 26.5, 27, 28, 29));
        EXPECT_EQ(numbers(r.stuPlate.nObjectID, r.stuVehicle.nObjectID, r.stuNonMotor.nObjectID),
                  numbers(30, 31, 32));
        EXPECT_STREQ(r.szBrandYearText, "2026");
    });
}

TEST(DrivingEvents, KnowTheBoundsOfAnArea) {
    using Event = DEV_EVENT_ENCLOSURE_ALARM_INFO;
    const std::string members = R"({
        "CurrentTime": "2026-05-06 07:08:09.250", "AlarmType": ["DriveIn", "FixedLimitFly"],
        "AlarmDetail": ["FlyLimitAltitude", "DriveIn", "drivein"], "DriverNo": -1, "EnclosureID": 2, "LimitSpeed": 3,
        "CurrentSpeed": 4, "GPS": {"Mileage": 5}})";
    expectEvent<Event>("EnclosureAlarm", 0x49f, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.stuCurrentTime.second, e.stuCurrentTime.millisecond), numbers(9, 250));
        EXPECT_EQ(numbers(e.nAlarmTypeNum, e.emAlarmTypes[0], e.emAlarmTypes[1]), numbers(2, 0, 9));
        EXPECT_EQ(numbers(e.nAlarmDetailNum, e.emAlarmDetails), numbers(3, 6, 1, 0, 0, 0, 0));
        EXPECT_EQ(numbers(e.nDriverNo, e.nEnclosureID, e.nLimitSpeed, e.nCurrentSpeed, e.stuGPS.nMileage),
                  numbers(-1, 2, 3, 4, 5));
    });
}

} // namespace
