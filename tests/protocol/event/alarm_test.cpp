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
        EXPECT_EQ(numbers(e.stuLowerPower.nPercent, e.stuAlarmIn.nChannel, double{e.stuSensorValue.dbValue}),
                  numbers(1, 2, 3.5));
        EXPECT_STREQ(e.stuSensorValue.szUnit, "mm");
        EXPECT_STREQ(e.szUserID, "u1");
        EXPECT_STREQ(e.szSN, "s1");
        EXPECT_STREQ(e.szSnapURL, "/a.jpg");
    });
    for (const auto& [sent, sensor] : {std::pair{R"("nothing")", -1}, {"5", 0}, {"null", 0}})
        expectEvent<Event>("ProfileAlarmTransmit", 0x15c, std::string(R"({"SenseMethod": )") + sent + "}",
                           [sensor = sensor](const Event& e) { EXPECT_EQ(e.emSenseMethod, sensor); });
}

TEST(AlarmEvents, PassOnWhetherACameraAlarmStarts) {
    for (const auto& [action, state] : {std::pair{"Start", 0U}, {"Stop", 1U}, {"Pulse", 1U}}) {
        const std::string rest = std::string(R"(, "Action": ")") + action + "\"";
        deliver(events(event("AlarmIPC", R"({"Name": "Camera"})", rest)),
                [state = state](const Delivery& got) {
                    const auto& e = *static_cast<const DEV_EVENT_ALARM_IPC_INFO*>(got.structure);
                    EXPECT_EQ(e.nState, state);
                    EXPECT_STREQ(e.szName, "Camera");
                });
    }
}

} // namespace
