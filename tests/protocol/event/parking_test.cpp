#include "protocol/event/traffic.h"

#include <devcodec/event/parking.h>

using namespace devcodec::test;

namespace {

using Parking = DEV_EVENT_TRAFFIC_PARKING_INFO;
using RightTurn = DEV_EVENT_TRAFFIC_PARKING_ON_RIGHT_TURN_ROUTE_INFO;

TEST(ParkingEvents, TakeWhatTrafficEventsShare) {
    expectTraffic<Parking>("TrafficParking", 0x108, Car::shared);
    expectTraffic<DEV_EVENT_TRAFFIC_STAY_INFO>("TrafficStay", 0x11a, Car::apart);
    expectTraffic<DEV_EVENT_TRAFFIC_PARKING_ON_YELLOW_BOX_INFO>("TrafficParkingOnYellowBox", 0x12a,
                                                                Car::apart);
    expectTraffic<DEV_EVENT_TRAFFIC_PARKING_BACKING_INFO>("TrafficParkingBacking", 0x37c, Car::apart);
    expectTraffic<RightTurn>("TrafficParkingOnRightTurnRoute", 0x38a, Car::shared);
}

TEST(ParkingEvents, TellHowAVehicleParks) {
    const std::string members = R"({
        "StartParking": 1700000002, "ParkingAllowedTime": 3, "ParkingDuration": 4, "recordEndTime": "later",
        "PreParkingPlace": "Place 5", "MotionState": 6, "AlarmInterval": 7, "AlarmNum": 8, "PreAlarm": 9,
        "ViolationSnapSource": 12, "RelateIndex": 11, "SN": "0815", "TrafficCar": {"LaneType": "TidalLane"},
        "Custom": {"IsStrictArea": true, "RegionInfo": {"Name": "Region 13"}}, "MosaicImage": {"Offset": 14}})";
    const struct {
        std::string name;
        std::uint32_t code;
    } cases[] = {{"TrafficParking", 0x108},  {"TrafficParkingB", 0x240},      {"TrafficParkingC", 0x241},
                 {"TrafficParkingD", 0x242}, {"TrafficParkingManual", 0x265}, {"TrafficParkingICP", 0x4da}};
    for (const auto& c : cases) {
        expectEvent<Parking>(c.name, c.code, members, [](const Parking& e) {
            EXPECT_EQ(numbers(e.stuStartParking.second, e.nParkingAllowedTime, e.nParkingDuration),
                      numbers(22, 3, 4));
            EXPECT_EQ(numbers(e.nMotionState, e.nAlarmInterval, e.nAlarmNum, e.byPreAlarm),
                      numbers(6, 7, 8, 9));
            EXPECT_EQ(numbers(e.emViolationSnapSource, e.bIsStrictArea), numbers(12, 1));
            EXPECT_EQ(numbers(e.stuTrafficCar.emLaneType, e.pstuMosaicImage->nOffset), numbers(7, 14));
            EXPECT_EQ(e.pstuRelateInfo->nRelateIndex, 11);
            EXPECT_STREQ(e.pstuRelateInfo->szName, "Region 13");
            EXPECT_STREQ(e.szRecordEndTime, "later");
            EXPECT_STREQ(e.szPreParkingPlace, "Place 5");
            EXPECT_STREQ(e.szSN, "0815");
        });
    }
    expectEvent<DEV_EVENT_TRAFFIC_PARKING_ON_YELLOW_BOX_INFO>(
        "TrafficParkingOnYellowBox", 0x12a, R"({"Interval1": 1, "Interval2": 2, "FollowTime": 3})",
        [](const auto& e) {
            EXPECT_EQ(numbers(e.nInterval1, e.nInterval2, e.nFollowTime), numbers(1, 2, 3));
        });
    expectEvent<RightTurn>("TrafficParkingOnRightTurnRoute", 0x38a, members, [](const RightTurn& e) {
        EXPECT_EQ(numbers(e.stuStartParking.second, e.nParkingAllowedTime, e.nParkingDuration),
                  numbers(22, 3, 4));
        EXPECT_EQ(numbers(e.nAlarmInterval, e.nPreAlarm, e.stuTrafficCar.emLaneType), numbers(7, 9, 7));
    });
}

// The group that the traffic car names counts only where the event has no other.
TEST(ParkingEvents, OnARightTurnRouteHaveTheGroupOfTheirPictures) {
    const std::string members = R"({"TrafficCar": {"GroupID": 1, "CountInGroup": 1, "IndexInGroup": 1}})";
    expectEvent<RightTurn>("TrafficParkingOnRightTurnRoute", 0x38a, members, [](const RightTurn&) {});
}

TEST(ParkingEvents, InACityTellTheRegion) {
    using City = DEV_EVENT_CITY_MOTOR_PARKING_INFO;
    const std::string members = R"({"Class": "City", "PresetID": 1, "PresetName": "Gate", "SourceID": "0a1b",
        "Objects": [{"ObjectID": 2}, {"ObjectID": 3}], "DetectRegion": [[1, 2], [3], [4, 5]],
        "ParkingDuration": 4, "PtzPosition": [1.5, 2, -3], "Status": 1, "SceneImage": {"Offset": 5}, "PreAlarm": 1,
        "VehicleHeadDirection": 6, "DetectRegionNumber": 7, "DetectRegionName": "Yard", "SecondEvaluation": 8})";
    expectEvent<City>("CityMotorParking", 0x24f, members, [](const City& e) {
        EXPECT_EQ(numbers(e.emClass, e.nPresetID, e.nObjectNum, e.stuObjects[1].nObjectID),
                  numbers(25, 1, 2, 3));
        EXPECT_STREQ(e.szPresetName, "Gate");
        EXPECT_STREQ(e.szSourceID, "0a1b");
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[1]),
                  numbers(2, 1, 2, 4, 5));
        EXPECT_EQ(numbers(e.nParkingDuration, e.bPtzPosition, e.dbPtzPosition), numbers(4, 1, 1.5, 2, -3));
        EXPECT_EQ(numbers(e.nStatus, e.stuSceneImage.nOffset, e.emPreAlarm), numbers(2, 5, 1));
        EXPECT_EQ(numbers(e.byVehicleHeadDirection, e.nDetectRegionNumber, e.nSecondEvaluation),
                  numbers(6, 7, 8));
        EXPECT_STREQ(e.szDetectRegionName, "Yard");
    });
    const std::string odd = R"({"PtzPosition": [1.5, 2], "PreAlarm": 2})";
    expectEvent<City>("CityMotorParking", 0x24f, odd, [](const City& e) {
        EXPECT_EQ(numbers(e.bPtzPosition, e.dbPtzPosition), numbers(0, 0, 0, 0));
        EXPECT_EQ(numbers(e.nStatus, e.emPreAlarm, e.stuSceneImage.nIndexInData), numbers(1, -1, -1));
    });
}

TEST(ParkingEvents, KnowBoatsAsWell) {
    using Event = DEV_EVENT_PARKING_DETECTION_INFO;
    const std::string members = R"({"Object": {"ObjectID": 1}, "DetectRegion": [[1, 2], 5, [3, 4]],
        "Class": "Traffic", "Extension": {"EventLongID": "long"}, "CustomParkNo": "P 2", "Position": [3, -4],
        "CurChannelHFOV": 5, "CurChannelVFOV": 6, "SceneImage": {"Offset": 7}, "MisReport": "yes", "RuleID": 8,
        "BoatObjects": [{}, {"ObjectID": 9, "Action": "Rename", "Boat": {"BoatCode": "B 10"}}],
        "CommInfo": {"Country": "XX"}})";
    expectEvent<Event>("ParkingDetection", 0x116, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.stuObject.nObjectID, e.emClass, e.bMisReport, e.nRuleID), numbers(1, 6, 1, 8));
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[1]),
                  numbers(2, 1, 2, 3, 4));
        EXPECT_STREQ(e.szEventLongID, "long");
        EXPECT_STREQ(e.szCustomParkNo, "P 2");
        EXPECT_EQ(numbers(e.nPosition, e.nCurChannelHFOV, e.nCurChannelVFOV, e.stuSceneImage.nOffset),
                  numbers(3, -4, 0, 5, 6, 7));
        EXPECT_EQ(numbers(e.nBoatObjectNum, e.stuBoatObjects[1].nObjectID, e.stuBoatObjects[1].emAction),
                  numbers(2, 9, 8));
        EXPECT_STREQ(e.stuBoatObjects[1].szBoatCode, "B 10");
        EXPECT_STREQ(e.pstuCommInfo->szCountry, "XX");
    });
    expectEvent<Event>("ParkingDetection", 0x116, "{}", [](const Event& e) {
        EXPECT_EQ(numbers(e.stuSceneImage.nIndexInData, e.pstuCommInfo->stuBinarizedPlate.nIndexInData),
                  numbers(-1, -1));
    });
}

// A camera on a mount tells its position beside the event's own members.
TEST(ParkingEvents, TakeThePresetOfTheCamera) {
    const std::pair<std::string, int> cases[] = {
        {R"({"PresetID": 3})", 3}, {R"({"PresetID": null})", 5}, {"{}", 5}};
    for (const auto& [data, preset] : cases)
        deliver(events(event("TrafficParking", data, R"(, "PtzPresetId": 5)")), [&](const Delivery& got) {
            const auto& e = *static_cast<const Parking*>(got.structure);
            EXPECT_EQ(e.nPresetID, preset);
            EXPECT_EQ(e.pstuRelateInfo->nRelateIndex, -1);
            EXPECT_EQ(e.pstuMosaicImage->nIndexInData, -1);
        });
}

TEST(ParkingEvents, TellHowLongAVehicleMayStand) {
    using Ban = DEV_EVENT_TRAFFIC_BAN_INFO;
    expectTraffic<Ban>("TrafficBan", 0x235, Car::apart, [](const Ban& e) {
        EXPECT_EQ(numbers(e.emTriggerType, e.emPreAlarm, e.stuStartParking.year), numbers(-1, -1, 1970));
    });
    const std::string members = R"({
        "TriggerType": 2, "PreAlarm": 1, "StartParking": 1700000002, "ParkingAllowedTime": 3, "AlarmInterval": 4,
        "Custom": {"GPS": {"Longitude": [120, 30, 0], "Latitude": [30, 15, 0], "Altitude": 5, "Speed": 6.5, "Bearing": 7}}})";
    expectEvent<Ban>("TrafficBan", 0x235, members, [](const Ban& e) {
        EXPECT_EQ(numbers(e.emTriggerType, e.emPreAlarm, e.stuStartParking.second), numbers(2, 1, 22));
        EXPECT_EQ(numbers(e.nParkingAllowedTime, e.nAlarmInterval), numbers(3, 4));
        EXPECT_EQ(numbers(e.dbLongitude, e.dbLatitude, e.dbAltitude, e.dbSpeed, e.dbBearing),
                  numbers(120500000, 30250000, 5, 6.5, 7));
    });
}

} // namespace
