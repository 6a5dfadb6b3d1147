/*
 * Feeds vehicle events written as JSON into the decoder and checks the fixed structures that reach
 * a callback. A test names the event, its numeric code and the structure type, and passes the JSON
 * members to expectEvent, or to deliver where it wants to see the raw delivery; a lambda then
 * looks into the structure. numbers() gathers several values so that one EXPECT_EQ can compare
 * them together. Members left out of the JSON matter as much as those sent, as several
 * expectations fix defaults, and these differ from one structure to another. The tests share no
 * state and can run in any order.
 */
#include "protocol/event/events.h"

#include <devcodec/event/vehicle_terminal.h>

using namespace devcodec::test;

namespace {

TEST(VehicleTerminalEvents, KnowTheIgnition) {
    using Event = DEV_EVENT_VEHICLE_ACC_INFO;
    // The rows pin how a switch is read: "On" gives 1, while "Off", the boolean true and
    // lower-case "on" give 2, so neither case nor type is forgiven. A null gives 0, the same as
    // ConstantElectricStatus gives when it is missing in the last row.
    const struct {
        std::string members;
        int status, constant;
    } cases[] = {{R"("Status": "On", "ConstantElectricStatus": "Off", "GPS": {"AntennasStatus": 2})", 1, 2},
                 {R"("Status": true, "ConstantElectricStatus": "on")", 2, 2},
                 {R"("Status": null)", 0, 0}};
    for (const auto& c : cases)
        expectEvent<Event>("VehicleACC", 0x130, "{" + c.members + "}", [&](const Event& e) {
            // The antenna status is 2 in the three cases, though only the first row sends a GPS
            // object. For this event a missing one therefore reads as 2, not 0; VehicleState below
            // expects 0 instead.
            EXPECT_EQ(numbers(e.emStatus, e.byConstantElectricStatus, e.stuGPS.emAntennasStatus),
                      numbers(c.status, c.constant, 2));
        });
}

TEST(VehicleTerminalEvents, KnowAnAccident) {
    using Event = DEV_EVENT_VEHICLE_TURNOVER_INFO;
    // One check serves both events, because turnover and collision arrive in the same structure
    // and differ only in name and code.
    const auto look = [](const Event& e) { EXPECT_EQ(e.stuGPS.nMileage, 7); };
    expectEvent<Event>("VehicleTurnover", 0x131, R"({"GPS": {"Mileage": 7}})", look);
    expectEvent<Event>("VehicleCollision", 0x132, R"({"GPS": {"Mileage": 7}})", look);

    using Fire = NET_DEV_EVENT_PYROTECHNIC_DETECTION_INFO;
    expectEvent<Fire>(
        "_PyrotechnicDetection_", 0x479, R"({"AlarmLevel": 1, "DeviceStatus": {"AlarmID": 2}})",
        [](const Fire& e) { EXPECT_EQ(numbers(e.nAlarmLevel, e.stuDeviceStatus.nAlarmID), numbers(1, 2)); });
    // With no DeviceStatus in the data, the time inside it must stay zeroed rather than hold
    // leftovers.
    expectEvent<Fire>("_PyrotechnicDetection_", 0x479, "{}",
                      [](const Fire& e) { EXPECT_EQ(e.stuDeviceStatus.stuTime.year, 0U); });
}

TEST(VehicleTerminalEvents, CallForHelp) {
    using Event = DEV_EVENT_EMERGENCY_INFO;
    const std::string members =
        R"({"ID": 1, "GPS": {"Mileage": 2}, "IMEI": "i1", "Distance": 3, "PlateNumber": "K 1",
        "ReplyNumber": "r1", "ImageInfo": [{}, {"Offset": 4, "ImageID": "p1"}]})";
    expectEvent<Event>("Emergency", 0x35a, members, [](const Event& e) {
        // The empty first picture still takes its slot: the count is 2 and the offset 4 is found
        // at index 1. Dropping empty items would shift the pictures behind them. The video count
        // is 0 because the text names no videos.
        EXPECT_EQ(numbers(e.nID, e.stuGPS.nMileage, e.nDistance, e.nImageInfoNum, e.stuImageInfo[1].nOffset,
                          e.nRelatingVideoNum),
                  numbers(1, 2, 3, 2, 4, 0));
        EXPECT_STREQ(e.szIMEI, "i1");
        EXPECT_STREQ(e.szPlateNumber, "K 1");
        EXPECT_STREQ(e.szReplyNumber, "r1");
        EXPECT_STREQ(e.stuImageInfo[1].szImageID, "p1");
    });
}

TEST(VehicleTerminalEvents, PassOnTheAlarmsOfAVehicle) {
    const std::string info = R"({"CommInfo": {"Country": "c1"}})";
    // The parameter is auto because the four structures checked with it are separate types that
    // merely share the member stuCommInfo.
    const auto look = [](const auto& e) { EXPECT_STREQ(e.stuCommInfo.szCountry, "c1"); };
    expectEvent<DEV_EVENT_NOT_CLEAR_CAR_INFO>("NotClearCar", 0x224, info, look);
    expectEvent<DEV_EVENT_SOS_ALERT_INFO>("SOSAlert", 0x225, info, look);
    expectEvent<DEV_EVENT_OVER_LOAD_INFO>("OverLoad", 0x226, info, look);
    expectEvent<DEV_EVENT_NON_WORKING_TIME_INFO>("NonWorkingTime", 0x227, info, look);
    // Empty data and an empty look leave just the checks that expectEvent makes itself, so these
    // two lines tie name, code and structure type together and say nothing about members.
    expectEvent<DEV_EVENT_ACC_OFF_SNAP_INFO>("AccOffSnap", 0x222, "{}", [](const auto&) {});
    expectEvent<DEV_EVENT_DRIVING_WITHOUT_CARD_INFO>("DrivingWithoutCard", 0x22a, "{}", [](const auto&) {});
    expectEvent<DEV_EVENT_OIL4G_FLOW_RATE_INFO>("Oil4GFlowRate", 0x203, R"({"FlowRate": 5})",
                                                [](const auto& e) { EXPECT_EQ(e.nFlowRate, 5U); });

    using Peripheral = DEV_EVENT_VEHICLE_PERIPHERAL_ALARM_INFO;
    // The first of each pair is pasted into the JSON as it stands, which is why the third carries
    // its own quotes. The number 7 is kept, 8 falls back to 0, and so does the string "3",
    // although 3 as a number would lie below the accepted 7.
    for (const auto& [sent, type] : {std::pair{"7", 7}, {"8", 0}, {"\"3\"", 0}})
        expectEvent<Peripheral>(
            "VehiclePeripheralAlarm", 0x36e,
            std::string(R"({"PeripheralType": "CAN", "Speed": 1.5, "Distance": 2.5, "GPS": {"Mileage": 3},
                                    "AlarmType": )") +
                sent + "}",
            [type = type](const Peripheral& e) {
                // The braces in double{...} pass a copy of the member, and they would not compile
                // if the member became an integer, since that conversion narrows.
                EXPECT_EQ(numbers(e.emPeripheralType, e.emAlarmType, double{e.dbSpeed}, double{e.dbDistance},
                                  e.stuGPS.nMileage),
                          numbers(1, type, 1.5, 2.5, 3));
            });
}

TEST(VehicleTerminalEvents, KnowAnOpenDoor) {
    using Event = DEV_EVENT_DOOR_NOT_CLOSED_INFO;
    const std::string members =
        R"({"UTCMS": 250, "RealUTC": 1700000001, "SN": "n1", "OpenTimeOut": -1, "ACK": 2, "GPS": {"Mileage": 3}})";
    // This one goes through deliver, so the code and the structure size are compared by hand
    // before the members count for anything.
    deliver(events(event("DoorNotClosed", members)), [](const Delivery& got) {
        const auto& e = *static_cast<const Event*>(got.structure);
        EXPECT_EQ(numbers(got.code, got.size), numbers(0x36d, sizeof(Event)));
        // 1700000001 leaves 21 when divided by 60, hence second 21. The 250 of UTCMS must not leak
        // into the real time, whose milliseconds stay 0, and bRealUTC is 1 because RealUTC was
        // sent.
        EXPECT_EQ(numbers(e.bRealUTC, e.stuRealUTC.second, e.stuRealUTC.millisecond), numbers(1, 21, 0));
        EXPECT_EQ(numbers(e.nOpenTimeOut, e.nACK, e.stuGPS.nMileage), numbers(-1, 2, 3));
        EXPECT_STREQ(e.szSN, "n1");
    });
}

TEST(VehicleTerminalEvents, KnowTheStateOfAVehicle) {
    using Event = DEV_EVENT_VEHICLE_STATE_INFO;
    const std::string members = R"({
        "Class": "Traffic", "Status": "Running", "TaskID": "t1", "ACK": 1, "OilTankage": 2, "CurrentFuel": 3,
        "ConsumptionOil": 4, "TotalUsedFuel": 5, "TotalDistance": 6, "ServiceDistance": -7, "AlarmFlag": 2,
        "CurrentGear": 8, "Speed": 9, "CoverStatus": 1, "LiftStatus": 2, "LoadStatus": 3, "GPS": {"Mileage": 10}})";
    expectEvent<Event>("VehicleState", 0x422, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nACK, e.nOilTankage, e.nCurrentFuel, e.nConsumptionOil, e.nTotalUsedFuel,
                          e.nTotalDistance, e.nServiceDistance),
                  numbers(1, 2, 3, 4, 5, 6, -7));
        // Cover and lift keep their 1 and 2, but the 3 sent as LoadStatus is expected as 0: a
        // value outside the known ones is not passed through.
        EXPECT_EQ(numbers(e.nAlarmFlag, e.nCurrentGear, e.nSpeed, e.emCoverStatus, e.emLiftStatus,
                          e.emLoadStatus, e.stuGPS.nMileage),
                  numbers(2, 8, 9, 1, 2, 0, 10));
        EXPECT_STREQ(e.szClass, "Traffic");
        EXPECT_STREQ(e.szStatus, "Running");
        EXPECT_STREQ(e.szTaskID, "t1");
    });
    expectEvent<Event>("VehicleState", 0x422, "{}", [](const Event& e) {
        // Defaults are not uniformly zero: a missing gear is -1, so that it can be told from a
        // gear 0 that was really sent.
        EXPECT_EQ(numbers(e.nAlarmFlag, e.nCurrentGear, e.stuGPS.emAntennasStatus), numbers(0, -1, 0));
    });
    // A missing AlarmFlag gives 0, a sent 2 stays 2, and 7 becomes -1. Missing and unknown must
    // remain distinct here, unlike LoadStatus above, where the unknown value becomes 0.
    expectEvent<Event>("VehicleState", 0x422, R"({"AlarmFlag": 7})",
                       [](const Event& e) { EXPECT_EQ(e.nAlarmFlag, -1); });
}

TEST(VehicleTerminalEvents, KnowStolenFuel) {
    using Event = DEV_EVENT_STEAL_OIL_INFO;
    const std::string members = R"({
        "EventConfirm": "no", "DataType": "History", "CarNo": "K 1", "CurOil": 1, "OilTankage": 2, "OilDecreased": 3,
        "TimeZone": 4, "DSTTune": 5, "DriverID": "d1", "VideoPath": "/a.dav", "GPS": {"Mileage": 6}})";
    expectEvent<Event>("StealOil", 0x4b9, members, [](const Event& e) {
        // The string "no" is expected to give 1 for bEventConfirm: the meaning of the word is not
        // looked at. "History" is turned into the enumerator 2.
        EXPECT_EQ(numbers(e.bEventConfirm, e.emDataType, e.nCurOil, e.nOilTankage, e.nOilDecreased,
                          e.nTimeZone, e.nDSTTune, e.stuGPS.nMileage),
                  numbers(1, 2, 1, 2, 3, 4, 5, 6));
        EXPECT_STREQ(e.szCarNo, "K 1");
        EXPECT_STREQ(e.szDriverID, "d1");
        EXPECT_STREQ(e.szVideoPath, "/a.dav");
    });
}

} // namespace
