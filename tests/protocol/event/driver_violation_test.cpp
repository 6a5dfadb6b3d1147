#include "protocol/event/traffic.h"

#include <devcodec/event/driver_violation.h>

using namespace devcodec::test;

namespace {

TEST(DriverViolations, TakeEveryMemberOfTheirStructure) {
    using Belt = DEV_EVENT_TRAFFIC_WITHOUT_SAFE_BELT_INFO;
    expectTraffic<DEV_EVENT_TRAFFIC_PEDESTRAINPRIORITY_INFO>("TrafficPedestrainPriority", 0x10f, Car::apart);
    expectTraffic<Belt>("TrafficWithoutSafeBelt", 0x138, Car::apart);
    const auto trigger = [](const auto& e) {
        EXPECT_EQ(numbers(e.nTriggerType, e.nPTS), numbers(7, -187142));
    };
    expectTraffic<DEV_EVENT_TRAFFIC_DRIVER_SMOKING_INFO>("TrafficDriverSmoking", 0x139, Car::apart, trigger);
    expectTraffic<DEV_EVENT_TRAFFIC_DRIVER_CALLING_INFO>("TrafficDriverCalling", 0x13a, Car::apart, trigger);
    expectTraffic<DEV_EVENT_TRAFFIC_ASSISTANT_WITHOUT_SAFE_BELT_INFO>("TrafficAssistantWithoutSafeBelt",
                                                                      0x34d, Car::apart, trigger);
    expectTraffic<DEV_EVENT_TRAFFIC_DRIVER_SUN_VISOR_INFO>("TrafficDriverSunVisor", 0x46b, Car::apart);
    const std::string seats = R"({"MainSeat": "WithoutSafeBelt", "SlaveSeat": "withoutsafebelt"})";
    expectEvent<Belt>("TrafficWithoutSafeBelt", 0x138, seats,
                      [](const Belt& e) { EXPECT_EQ(numbers(e.emMainSeat, e.emSlaveSeat), numbers(2, 0)); });
}

} // namespace
