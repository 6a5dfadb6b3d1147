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
    expectTraffic<DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_SMOKING_INFO>("TrafficAssistantDriverSmoking", 0x466,
                                                                   Car::apart);
    expectTraffic<DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_CALLING_INFO>("TrafficAssistantDriverCalling", 0x467,
                                                                   Car::apart);
    expectTraffic<DEV_EVENT_TRAFFIC_DRIVER_SUN_VISOR_INFO>("TrafficDriverSunVisor", 0x46b, Car::apart);
    const std::string seats = R"({"MainSeat": "WithoutSafeBelt", "SlaveSeat": "withoutsafebelt"})";
    expectEvent<Belt>("TrafficWithoutSafeBelt", 0x138, seats,
                      [](const Belt& e) { EXPECT_EQ(numbers(e.emMainSeat, e.emSlaveSeat), numbers(2, 0)); });
}

TEST(DriverViolations, SayHowADriverWasDistracted) {
    using Event = DEV_EVENT_TRAFFIC_DISTRACT_DRIVING_INFO;
    std::string region = "[[-5, 7]";
    for (int i = 0; i < 39; ++i) region += ", [1, 2]";
    const std::string members = R"({"RuleID": 1, "TriggerType": 2, "StartParking": 3, "AlarmInterval": 4,
        "ParkingAllowedTime": 5, "PreAlarm": 6, "ParkingDuration": 7, "Confidence": 8,
        "Object": {"ObjectID": 9}, "TrafficCar": {"PlateNumber": "K 12345"}, "NonMotor": {"ObjectID": 10},
        "SceneImage": {"IndexInData": 11}, "DetectRegion": )" +
                                region + "]}";
    expectEvent<Event>("TrafficDistractDriving", 0x4e2, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nRuleID, e.nTriggerType, e.nStartParking, e.nAlarmInterval, e.nParkingAllowedTime,
                          e.nPreAlarm, e.nParkingDuration, e.nConfidence),
                  numbers(1, 2, 3, 4, 5, 6, 7, 8));
        EXPECT_EQ(numbers(e.stuObject.nObjectID, e.stuNonMotor.nObjectID, e.nSceneImageIndexInData),
                  numbers(9, 10, 11));
        EXPECT_STREQ(e.stuTrafficCar.szPlateNumber, "K 12345");
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[29]),
                  numbers(30, -5, 7, 1, 2));
    });
    expectEvent<Event>("TrafficDistractDriving", 0x4e2, "{}", [](const Event& e) {
        EXPECT_EQ(numbers(e.nTriggerType, e.nPreAlarm, e.nSceneImageIndexInData), numbers(-1, -1, -1));
    });
}

} // namespace
