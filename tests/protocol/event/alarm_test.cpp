/*
 * Checks how alarm events from accessories, sensors and cameras arrive in their structures. Most
 * cases go through expectEvent with JSON members and a lambda that compares the result; the camera
 * alarm is built and delivered by hand, because its action is passed apart from its data. The
 * cases also pin what a word becomes when it is unknown, of the wrong type or missing, which
 * differs between events.
 */
#include "protocol/event/events.h"

#include <devcodec/event/alarm.h>

using namespace devcodec::test;

namespace {

TEST(AlarmEvents, PassOnWhatAccessoriesReport) {
    using Event = DEV_EVENT_PROFILE_ALARM_TRANSMIT_INFO;
    const std::string members = R"({
        "SenseMethod": "DoorMagnetism", "DevSrcType": "Analog", "AlarmType": "Key", "UserID": "u1",
        "AlarmInfo": {"LowerPower": {"Percent": 1}, "AlarmIn": {"Channel": 2},
                      "SensorValue": {"Value": 3.5, "Unit": "mm"}},
        "SN": "s1", "SnapURL": "/a.jpg", "AlarmLevel": 4})";
    expectEvent<Event>("ProfileAlarmTransmit", 0x15c, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.emDevSrcType, e.emAlarmType, e.nAlarmLevel), numbers(2, 3, 4));
        // The values come from three objects nested in AlarmInfo, each of which has its own block
        // in the structure.
        EXPECT_EQ(numbers(e.stuLowerPower.nPercent, e.stuAlarmIn.nChannel, double{e.stuSensorValue.dbValue}),
                  numbers(1, 2, 3.5));
        EXPECT_STREQ(e.stuSensorValue.szUnit, "mm");
        EXPECT_STREQ(e.szUserID, "u1");
        EXPECT_STREQ(e.szSN, "s1");
        EXPECT_STREQ(e.szSnapURL, "/a.jpg");
    });
    // The first text keeps its inner quotes, so it is a JSON string. An unknown word gives -1,
    // while a number or null, which is no word at all, gives 0.
    for (const auto& [sent, sensor] : {std::pair{R"("nothing")", -1}, {"5", 0}, {"null", 0}})
        expectEvent<Event>("ProfileAlarmTransmit", 0x15c, std::string(R"({"SenseMethod": )") + sent + "}",
                           [sensor = sensor](const Event& e) { EXPECT_EQ(e.emSenseMethod, sensor); });
}

TEST(AlarmEvents, TellTheStateOfAccessories) {
    using Accessory = DEV_EVENT_ALARM_ACCESSORY_INFO;
    // These members have no closing brace, so that each event below can append its own and close
    // the object.
    const std::string common = R"("Class": "Normal", "SN": "s1", "SenseMethod": "passiveinfrared")";
    // Checks the shared members once for four structure types. The caller passes its particular
    // fields as own, already flattened by numbers, so one comparison covers them.
    const auto look = [](const auto& e, const Numbers& own, const Numbers& expected) {
        EXPECT_EQ(e.emSenseMethod, 1);
        EXPECT_STREQ(e.szClass, "Normal");
        EXPECT_STREQ(e.szSN, "s1");
        EXPECT_EQ(own, expected);
    };
    expectEvent<Accessory>("AlarmAccessory", 0x391, "{" + common + R"(, "Status": "ExtInputAlarm"})",
                           [&](const Accessory& e) { look(e, numbers(e.emStatus), numbers(2)); });
    using LowPower = DEV_EVENT_WIRELESS_DEV_LOW_POWER_INFO;
    expectEvent<LowPower>(
        "WireLessDevLowPower", 0x392,
        "{" + common +
            R"(, "LowPower": "false", "Type": "AlarmBell", "Percent": 2.5, "Status": "BatAbnormal"})",
        [&](const LowPower& e) {
            // LowPower is sent as the string "false", not as a JSON boolean, and is expected as 1.
            // Percent keeps its fraction.
            look(e, numbers(e.bLowPower, e.emType, e.fPercent, e.emStatus), numbers(1, 5, 2.5, 1));
        });
    using Sensor = DEV_EVENT_SENSOR_ABNORMAL_INFO;
    expectEvent<Sensor>("SensorAbnormal", 0x393, "{" + common + R"(, "Status": "Fault"})",
                        [&](const Sensor& e) { look(e, numbers(e.emStatus), numbers(8)); });
    using Module = DEV_EVENT_MODULE_LOST_INFO;
    expectEvent<Module>(
        "ModuleLost", 0x394,
        "{" + common + R"(, "ACK": 1, "Type": "CAN", "DevType": "Printer", "Addr": [2, -3], "Online": true})",
        [&](const Module& e) {
            look(e, numbers(e.nACK, e.emBusType, e.emDevType, e.nAddrNum, e.nAddr[1], e.bOnline),
                 numbers(1, 3, 12, 2, -3, 1));
        });

    // A sensor that isn't told.
    expectEvent<Accessory>("AlarmAccessory", 0x391, "{}",
                           [](const auto& e) { EXPECT_EQ(e.emSenseMethod, 0); });
    // The default depends on the event: without SenseMethod this one gives -1, the accessory event
    // above 0.
    expectEvent<Sensor>("SensorAbnormal", 0x393, "{}", [](const auto& e) { EXPECT_EQ(e.emSenseMethod, -1); });
}

TEST(AlarmEvents, PassOnWhetherACameraAlarmStarts) {
    for (const auto& [action, state] : {std::pair{"Start", 0U}, {"Stop", 1U}, {"Pulse", 1U}}) {
        // Starts with a comma because it continues the event's JSON after the data.
        const std::string rest = std::string(R"(, "Action": ")") + action + "\"";
        deliver(events(event("AlarmIPC", R"({"Name": "Camera"})", rest)),
                [state = state](const Delivery& got) {
                    // The cast is not checked at run time, so the type must be the one that
                    // belongs to AlarmIPC.
                    const auto& e = *static_cast<const DEV_EVENT_ALARM_IPC_INFO*>(got.structure);
                    // Only Start gives 0 here; Pulse ends up as 1, just like Stop.
                    EXPECT_EQ(e.nState, state);
                    EXPECT_STREQ(e.szName, "Camera");
                });
    }
}

} // namespace
