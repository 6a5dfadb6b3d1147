#include "protocol/event/traffic.h"

#include <devcodec/event/traffic_detection.h>

using namespace devcodec::test;

namespace {

TEST(TrafficDetection, TakesWhatTrafficEventsShare) {
    expectTraffic<DEV_EVENT_TRAFFIC_SPECIAL_VEHICLE_DETECT_INFO>("TrafficSpecialVehicleDetect", 0x333,
                                                                 Car::apart);
    expectTraffic<DEV_EVENT_TRAFFIC_NONMOTOR_DETECT_INFO>(
        "TrafficNonmotorDetect", 0x335, Car::apart, [](const auto& e) {
            EXPECT_EQ(e.pstuVehicle->nObjectID, 12);
            EXPECT_STREQ(e.pstuTrafficCar->szPlateNumber, "K 12345");
        });
    expectTraffic<DEV_EVENT_TRAFFIC_BOARD_DETECT_INFO>("TrafficBoardDetect", 0x336, Car::apart);
    expectTraffic<DEV_EVENT_TRAFFIC_VEHICLE_CLEANLINESS_DETECT_INFO>("TrafficVehicleCleanlinessDetect", 0x338,
                                                                     Car::apart);
    expectTraffic<DEV_EVENT_TRAFFIC_SPEED_CHANGE_DETECTION_INFO>("TrafficSpeedChangeDetection", 0x34e,
                                                                 Car::apart);
}

TEST(TrafficDetection, TellsWhatWasDetected) {
    const std::string members = R"({"TriggerType": 2, "Visibility": 300, "CleanValue": -4, "SpeedNew": 5,
        "SpeedOld": 6, "DetectRegion": [[1, 2], [3], [70000, -1]], "PresetID": 7})";
    expectEvent<DEV_EVENT_TRAFFIC_VISIBILITY_DETECT_INFO>(
        "TrafficVisibilityDetect", 0x337, members, [](const auto& e) {
            EXPECT_EQ(numbers(e.emTriggerType, e.nVisibility, e.nPresetID), numbers(2, 300, 7));
            EXPECT_EQ(e.nDetectRegionNum, 3); // the second is no point
            EXPECT_EQ(numbers(e.stuDetectRegion[0], e.stuDetectRegion[1], e.stuDetectRegion[2]),
                      numbers(1, 2, 0, 0, 4464, 0));
            EXPECT_EQ(e.pstuTrafficCar, nullptr);
        });
    expectEvent<DEV_EVENT_TRAFFIC_VEHICLE_CLEANLINESS_DETECT_INFO>(
        "TrafficVehicleCleanlinessDetect", 0x338, members,
        [](const auto& e) { EXPECT_EQ(e.nCleanValue, -4); });
    expectEvent<DEV_EVENT_TRAFFIC_SPEED_CHANGE_DETECTION_INFO>(
        "TrafficSpeedChangeDetection", 0x34e, members,
        [](const auto& e) { EXPECT_EQ(numbers(e.nSpeedNew, e.nSpeedOld), numbers(5, 6)); });
}

} // namespace
