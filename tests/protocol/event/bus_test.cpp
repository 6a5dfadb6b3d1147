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

} // namespace
