#include "protocol/event/events.h"

#include <devcodec/event/device_state.h>

using namespace devcodec::test;

namespace {

TEST(DeviceStateEvents, KnowDayAndNight) {
    using Event = NET_DEV_EVENT_IRCUT_MODE_SWITCH_INFO;
    // The two words have numbers of their own.
    expectEvent<Event>("IRCUTModeSwitch", 0x436, R"({"Mode": "Night", "State": "Night"})",
                       [](const Event& e) { EXPECT_EQ(numbers(e.emMode, e.emState), numbers(3, 2)); });
    expectEvent<Event>("IRCUTModeSwitch", 0x436, R"({"Mode": "Auto", "State": "day"})",
                       [](const Event& e) { EXPECT_EQ(numbers(e.emMode, e.emState), numbers(1, 0)); });
}

TEST(DeviceStateEvents, KnowThatTheClockWasSet) {
    using Event = NET_DEV_EVENT_TIME_CHANGE_INFO;
    const std::string members =
        R"({"UTC": 1700000000, "UTCMS": 250, "BeforeModifyTime": "2026-02-30 07:08:09", "ModifiedTime": "2026-05-06 10:11:12",
                                    "SN": "n1"})";
    deliver(events(event("TimeChangeForQmSDK", members)), [](const Delivery& got) {
        const auto& e = *static_cast<const Event*>(got.structure);
        EXPECT_EQ(numbers(got.code, got.size), numbers(0x44f, sizeof(Event)));
        EXPECT_EQ(numbers(e.stuUTC.utc, e.stuUTC.millisecond), numbers(1700000000, 0));
        EXPECT_EQ(numbers(e.stuBeforeModifyTime.day, e.stuBeforeModifyTime.second, e.stuModifiedTime.hour),
                  numbers(30, 9, 10));
        EXPECT_STREQ(e.szSN, "n1");
    });
}

TEST(DeviceStateEvents, KnowThatTheDeviceWasShaken) {
    expectEvent<DEV_EVENT_SHAKE_DETECTION_INFO>("ShakeDetection", 0x4e3, "{}", [](const auto&) {});
}

} // namespace
