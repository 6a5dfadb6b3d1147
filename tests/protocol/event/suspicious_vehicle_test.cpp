/*
 * Checks events about vehicles with missing, covered or false plates and similar suspicions. The
 * first test runs the shared text of road events through each structure. The second sends an empty
 * object, to see what object and vehicle hold when the device says nothing about them.
 */
#include "protocol/event/traffic.h"

#include <devcodec/event/suspicious_vehicle.h>

using namespace devcodec::test;

namespace {

TEST(SuspiciousVehicles, TakeEveryMemberOfTheirStructure) {
    // None of these events copies the plate of the traffic car into the object, so the object's
    // own text is expected.
    constexpr Car apart = Car::apart;
    expectTraffic<DEV_EVENT_VEHICLE_SUSPICIOUS_CAR_INFO>("VehicleSuspiciousCar", 0x21d, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_PLATE_OCCLUSION_INFO>("TrafficPlateOcclusion", 0x30b, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_BRIGANDAGE_CAR_INFO>("TrafficBrigandageCar", 0x35f, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_COUNTERFEIT_PLATE_CAR_INFO>("TrafficCounterfeitPlateCar", 0x360, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_FAKE_PLATE_CAR_INFO>("TrafficFakePlateCar", 0x361, apart);
    expectTraffic<NET_DEV_EVENT_TRAFFIC_PLATE_ABNORMAL_INFO>("TrafficPlateAbnormal", 0x456, apart);
}

// Objects that are not sent are all zero in most events, and have the defaults of their records in a few.
TEST(SuspiciousVehicles, MayHaveDefaultsForObjectsThatAreNotSent) {
    expectEvent<DEV_EVENT_VEHICLE_SUSPICIOUS_CAR_INFO>("VehicleSuspiciousCar", 0x21d, "{}",
                                                       [](const auto& e) {
                                                           // The main colour serves as the sign that defaults
                                                           // were set. The test asks for any value but zero and
                                                           // does not fix which one.
                                                           EXPECT_NE(e.stuObject.rgbaMainColor, 0U);
                                                           EXPECT_NE(e.stuVehicle.rgbaMainColor, 0U);
                                                       });
    // This event stands for the usual case, in which object and vehicle stay zero throughout.
    expectEvent<DEV_EVENT_TRAFFIC_FAKE_PLATE_CAR_INFO>("TrafficFakePlateCar", 0x361, "{}", [](const auto& e) {
        EXPECT_EQ(numbers(e.stuObject.rgbaMainColor, e.stuVehicle.rgbaMainColor, e.bNonMotor),
                  numbers(0, 0, 0));
    });
}

} // namespace
