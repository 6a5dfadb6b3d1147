#include "protocol/event/traffic.h"

#include <devcodec/event/pedestrian.h>

using namespace devcodec::test;

namespace {

TEST(PedestrianEvents, TakeEveryMemberOfTheirStructure) {
    constexpr Car apart = Car::apart;
    expectTraffic<DEV_EVENT_PEDESTRIAN_JUNCTION_INFO>("PedestrianJunction", 0x230, apart, [](const auto& e) {
        EXPECT_STREQ(e.pstuTrafficCar->szPlateNumber, "K 12345");
    });
    expectTraffic<DEV_EVENT_TRAFFIC_PEOPLE_IN_MOTOR_ROUTE_INFO>("TrafficPeopleInMotorRoute", 0x473, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_PEOPLE_IN_NON_MOTOR_ROUTE_INFO>("TrafficPeopleInNonMotorRoute", 0x474,
                                                                    apart);
}

TEST(PedestrianEvents, TellWhatADeviceLeavesOut) {
    using Event = DEV_EVENT_TRAFFIC_PEOPLE_IN_MOTOR_ROUTE_INFO;
    const struct {
        std::string data;
        int sequence, dst;
    } cases[] = {{R"("Sequence": 0, "DSTTune": 0)", 0, 1}, {R"("TimeZone": 8)", -1, 0}};
    for (const auto& c : cases)
        expectEvent<Event>("TrafficPeopleInMotorRoute", 0x473, "{" + c.data + "}", [&](const Event& e) {
            EXPECT_EQ(numbers(e.nSequence, e.nDSTTune), numbers(c.sequence, c.dst));
        });
    expectEvent<Event>("TrafficPeopleInMotorRoute", 0x473,
                       R"({"ViolationSnapSource": 2, "TimeZone": 8, "EventType": 3})", [](const Event& e) {
                           EXPECT_EQ(numbers(e.nViolationSnapSource, e.nTimeZone, e.nEventType),
                                     numbers(2, 8, 3));
                       });
}

TEST(PedestrianEvents, CountInTheGroupOfTheEventBefore) {
    const std::string text = events(event("PedestrianJunction", R"({"GroupID": -5, "CountInGroup": 2})") +
                                    ", " + event("PedestrianJunction", "{}"));
    deliver(text, [](const Delivery& got) {
        const auto& e = *static_cast<const DEV_EVENT_PEDESTRIAN_JUNCTION_INFO*>(got.structure);
        EXPECT_EQ(numbers(e.nGroupID, e.nCountInGroup, e.nIndexInGroup), numbers(-5, 2, 0));
        EXPECT_EQ(e.pstuTrafficCar, nullptr);
    });
}

} // namespace
