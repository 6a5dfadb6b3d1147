#include "protocol/event/traffic.h"

#include <devcodec/event/parking.h>

using namespace devcodec::test;

namespace {

using Parking = DEV_EVENT_TRAFFIC_PARKING_INFO;

TEST(ParkingEvents, TakeWhatTrafficEventsShare) {
    expectTraffic<Parking>("TrafficParking", 0x108, Car::shared);
    expectTraffic<DEV_EVENT_TRAFFIC_STAY_INFO>("TrafficStay", 0x11a, Car::apart);
    expectTraffic<DEV_EVENT_TRAFFIC_PARKING_ON_YELLOW_BOX_INFO>("TrafficParkingOnYellowBox", 0x12a,
                                                                Car::apart);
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

} // namespace
