#include "protocol/event/notification.h"
#include "protocol/event/traffic.h"

#include <devcodec/event/non_motor.h>

using namespace devcodec::test;

namespace {

const auto hasCar = [](const auto& e) { EXPECT_STREQ(e.pstuTrafficCar->szPlateNumber, "K 12345"); };

TEST(NonMotorEvents, TakeEveryMemberOfTheirStructure) {
    constexpr Car shared = Car::shared, apart = Car::apart;
    expectTraffic<DEV_EVENT_TRAFFIC_NON_MOTOR_IN_MOTOR_ROUTE_INFO>("TrafficNonMotorInMotorRoute", 0x1c,
                                                                   shared);
    expectTraffic<DEV_EVENT_TRAFFIC_NON_MOTOR_OVERLOAD_INFO>("TrafficNonMotorOverload", 0x24b, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_NON_MOTOR_WITHOUT_SAFEHAT_INFO>("TrafficNonMotorWithoutSafehat", 0x24c,
                                                                    apart);
    expectTraffic<DEV_EVENT_TRAFFIC_NON_MOTOR_HOLD_UMBRELLA_INFO>("TrafficNonMotorHoldUmbrella", 0x254,
                                                                  apart);
    expectTraffic<DEV_EVENT_TRAFFIC_NON_MOTOR_RUN_RED_LIGHT_INFO>("TrafficNonMotorRunRedLight", 0x310, apart,
                                                                  hasCar);
    expectTraffic<DEV_EVENT_TRAFFIC_NON_MOTOR_RETROGRADE_INFO>("TrafficNonMotorRetrograde", 0x328, apart,
                                                               hasCar);
    expectTraffic<DEV_EVENT_TRAFFIC_NON_MOTOR_OVER_STOP_LINE_INFO>("TrafficNonMotorOverStopLine", 0x329,
                                                                   apart, hasCar);
    expectTraffic<DEV_EVENT_TRAFFIC_NON_MOTOR_CALLING_INFO>("TrafficNonMotorCalling", 0x4a9, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_NON_MOTOR_IN_ZEBRA_CROSSING_INFO>("TrafficNonMotorInZebraCrossing", 0x4aa,
                                                                      apart);
    expectTraffic<DEV_EVENT_ILLEGAL_CYCLING_DETECTION_INFO>("IllegalCyclingDetection", 0x4b0, apart);
}

TEST(NonMotorEvents, DifferInWhatTheyHaveWhenNothingIsSent) {
    expectEvent<DEV_EVENT_TRAFFIC_NON_MOTOR_HOLD_UMBRELLA_INFO>(
        "TrafficNonMotorHoldUmbrella", 0x254, "{}", [](const auto& e) {
            EXPECT_NE(e.stuObject.rgbaMainColor, 0U);
            EXPECT_NE(e.stuCommInfo.pstuCommInfo, nullptr);
            EXPECT_EQ(numbers(e.stuNonMotor.emRainShedType, e.stuTrafficCar.byDirection), numbers(0, 0));
        });
    expectEvent<DEV_EVENT_TRAFFIC_NON_MOTOR_RUN_RED_LIGHT_INFO>(
        "TrafficNonMotorRunRedLight", 0x310, "{}", [](const auto& e) {
            EXPECT_EQ(e.stuNonMotor.emRainShedType, -1);
            EXPECT_NE(e.stuCommInfo.pstuCommInfo, nullptr);
            EXPECT_EQ(e.pstuTrafficCar, nullptr);
        });
    const auto cycling = [](const std::string& members, const Numbers& expected) {
        expectEvent<DEV_EVENT_ILLEGAL_CYCLING_DETECTION_INFO>(
            "IllegalCyclingDetection", 0x4b0, members,
            [&](const auto& e) { EXPECT_EQ(numbers(e.nTriggerType, e.nAlarmInterval), expected); });
    };
    cycling(R"({"TriggerType": 2, "AlarmInterval": -5})", numbers(2, -5));
    cycling("{}", numbers(-1, 0));
}

TEST(NonMotorEvents, KnowWhatMadeACameraLook) {
    const struct {
        std::string data;
        int trigger, sequence;
    } cases[] = {{R"("TriggerType": 2, "Sequence": 1)", 3, 1},
                 {R"("TriggerType": 3, "Sequence": 2)", 0, -1},
                 {R"("TriggerType": -1, "Sequence": 0)", 0, 0},
                 {R"("Lane": 1)", 1, -1}};
    for (const auto& c : cases) {
        using Event = DEV_EVENT_TRAFFIC_NON_MOTOR_RETROGRADE_INFO;
        expectEvent<Event>("TrafficNonMotorRetrograde", 0x328, "{" + c.data + "}", [&](const Event& e) {
            EXPECT_EQ(numbers(e.emTriggerType, e.emSequence, e.bNonMotor), numbers(c.trigger, c.sequence, 0));
            EXPECT_EQ(e.pstuTrafficCar, nullptr);
        });
    }
}

TEST(NonMotorEvents, KeepTheSignOfTheirGroup) {
    using Event = DEV_EVENT_TRAFFIC_NON_MOTOR_OVER_STOP_LINE_INFO;
    const std::string data = R"({"GroupID": -5, "CountInGroup": -1, "IndexInGroup": 2.5})";
    deliver(events(event("TrafficNonMotorOverStopLine", data)), [](const Delivery& got) {
        const EventFileInfo& group = static_cast<const Event*>(got.structure)->stuFileInfo;
        EXPECT_EQ(numbers(group.nGroupID, group.byCountInGroup, group.byIndexInGroup),
                  numbers(4294967291, 255, 2));
    });
}

// Whoever receives them from a notification finds its files here, and in the common traffic information.
TEST(NonMotorEvents, SayWhereTheirFilesAre) {
    const std::string text =
        R"({"params": {"info": {"FilePath": "/f.jpg", "RecordFile": "/r.dav", "Events": [)" +
        event("TrafficNonMotorInMotorRoute", "{}") + "," + event("TrafficNonMotorOverload", "{}") + "," +
        event("TrafficNonMotorWithoutSafehat", "{}") + "]}}}";
    const auto look = [](std::uint32_t code, void* structure, std::uint32_t, std::uint32_t, std::uint32_t,
                         std::uintptr_t count) -> std::int32_t {
        ++*reinterpret_cast<int*>(count);
        if (code == 0x1c) {
            const auto& e = *static_cast<const DEV_EVENT_TRAFFIC_NON_MOTOR_IN_MOTOR_ROUTE_INFO*>(structure);
            EXPECT_STREQ(e.szFilePath, "/f.jpg");
            EXPECT_STREQ(e.szRecordFile, "/r.dav");
            EXPECT_EQ(e.stuCommInfo.szFilePath, nullptr);
        } else {
            const auto& e = *static_cast<const DEV_EVENT_TRAFFIC_NON_MOTOR_OVERLOAD_INFO*>(structure);
            EXPECT_STREQ(e.szFilePath, code == 0x24b ? "/f.jpg" : "");
            EXPECT_STREQ(e.stuCommInfo.szFilePath, "/f.jpg");
        }
        return 0;
    };
    int count = 0;
    EXPECT_TRUE(devcodec::PictureNotification().read(text, look, reinterpret_cast<std::uintptr_t>(&count)));
    EXPECT_EQ(count, 3);
}

} // namespace
