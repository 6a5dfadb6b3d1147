#include "protocol/event/events.h"

#include <devcodec/event/bus.h>

using namespace devcodec::test;

namespace {

TEST(BusEvents, TakeEveryMemberOfTheirStructure) {
    using Flow = DEV_EVENT_REVERSE_PASSENGER_FLOW_ALERT_INFO;
    const std::string flow =
        R"({"Channel": 1, "DoorType": 2, "RetrogradeNum": 3, "OpenTime": "2024-02-30 04:05:06",
        "CloseTime": "2024-05-06", "GPS": {"Mileage": 7}, "AlarmInChannel": 8})";
    expectEvent<Flow>("ReversePassengerFlowAlert", 0x4db, flow, [](const Flow& e) {
        EXPECT_EQ(numbers(e.nChannel, e.nDoorType, e.nRetrogradeNum, e.stuGPS.nMileage, e.nAlarmInChannel),
                  numbers(1, 2, 3, 7, 8));
        EXPECT_EQ(numbers(e.stuOpenTime.day, e.stuOpenTime.second), numbers(30, 6));
        EXPECT_EQ(numbers(e.stuCloseTime.day, e.stuCloseTime.hour), numbers(6, 0));
    });
    using Attendance = DEV_EVENT_VEHICLE_ATTENDANCE_SUCCESS_EVENT_INFO;
    const std::string attendance = R"({"Result": -1, "DriverId": "d2", "EventId": "e3"})";
    expectEvent<Attendance>("VehicleAttendanceSuccessEvent", 0x4dd, attendance, [](const Attendance& e) {
        EXPECT_EQ(numbers(e.nResult, e.stuGPS.emAntennasStatus), numbers(-1, 2)); // unknown
        EXPECT_STREQ(e.szDriverId, "d2");
        EXPECT_STREQ(e.szEventId, "e3");
    });
}

TEST(BusEvents, KnowTheirPassengers) {
    using Flow = NET_DEV_EVENT_PASSENGER_FLOW_ALARM_INFO;
    const std::string flow =
        R"({"UTC": 1700000000, "UTCMS": 250, "AlarmType": -1, "Time": "2026-05-06 07:08:09",
        "CarNo": "K 1", "PassengerNum": 2, "GPS": {"Mileage": 3}})";
    deliver(events(event("PassengerFlowAlarm", flow)), [](const Delivery& got) {
        const auto& e = *static_cast<const Flow*>(got.structure);
        EXPECT_EQ(numbers(got.code, got.size), numbers(0x453, sizeof(Flow)));
        EXPECT_EQ(numbers(e.stuUTC.utc, e.stuUTC.millisecond, e.stuTime.second), numbers(1700000000, 0, 9));
        EXPECT_EQ(numbers(e.nAlarmType, e.nPassengerNum, e.stuGPS.nMileage), numbers(-1, 2, 3));
        EXPECT_STREQ(e.szCarNo, "K 1");
    });
    using Card = NET_DEV_EVENT_SCHOOL_BUS_SWIPE_CARD_INFO;
    const std::string card = R"({
        "CardInfo": {"CardID": "c1", "SwipeTime": "2026-05-06 07:08:09.250"},
        "StationInfo": {"SiteName": "Bridge", "SiteType": "Signout"},
        "TripInfo": {"StartTime": "2026-05-06 07:08:10.1", "EndTime": "2026-05-06 07:08:11.2"}, "GPS": {"Mileage": 3}})";
    expectEvent<Card>("SchoolBusSwipeCard", 0x454, card, [](const Card& e) {
        EXPECT_EQ(numbers(e.stuSwipeTime.millisecond, e.stuTripStart.second, e.stuTripEnd.second,
                          e.emSiteType, e.stuGPS.nMileage),
                  numbers(250, 10, 11, 2, 3));
        EXPECT_STREQ(e.szCardID, "c1");
        EXPECT_STREQ(e.szSiteName, "Bridge");
    });
    expectEvent<Card>(
        "SchoolBusSwipeCard", 0x454, R"({"StationInfo": {"SiteType": "signout"}})",
        [](const Card& e) { EXPECT_EQ(numbers(e.emSiteType, e.stuGPS.emAntennasStatus), numbers(0, 0)); });
}

TEST(BusEvents, KnowWhoStayedBehind) {
    using Event = DEV_EVENT_UNATTENDED_DETENTION_INFO;
    expectEvent<Event>("UnattendedDetention", 0x428, R"({"PlateNumber": "K 1", "SN": "s2"})",
                       [](const Event& e) {
                           EXPECT_STREQ(e.szPlateNumber, "K 1");
                           EXPECT_STREQ(e.szSN, "s2");
                           EXPECT_EQ(e.nImageNum, 0);
                       });
}

TEST(BusEvents, KnowWhatIsCarriedWhereItMayNotBe) {
    using Event = DEV_EVENT_ILLEGAL_CARRIAGE_INFO;
    const std::string members = R"({
        "Class": "Drive", "Vehicle": [{"ObjectID": 1}, {"ObjectID": 2}], "Object": [{"ObjectID": 3}],
        "Objects": [{}, {}], "SceneImage": {"Offset": 4}, "BusDoorStatus": 5, "IsTrunk": 6,
        "DetectRegion": [[7], [8, 65535]]})";
    expectEvent<Event>("IllegalCarriage", 0x42f, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nVehicleNum, e.stuVehicle[1].nObjectID, e.nObjectNum, e.stuObject[0].nObjectID),
                  numbers(2, 2, 1, 3));
        EXPECT_EQ(numbers(e.stuSceneImage.nOffset, e.nBusDoorStatus, e.nIsTrunk), numbers(4, 5, 6));
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1]), numbers(2, 8, -1));
        EXPECT_STREQ(e.szClass, "Drive");
    });
    expectEvent<Event>("IllegalCarriage", 0x42f, R"({"Vehicle": {"ObjectID": 1}})",
                       [](const Event& e) { EXPECT_EQ(e.nVehicleNum, 0); });
}

} // namespace
