/*
 * Decodes events about vehicles that may not pass, carry passengers or enter an area. Nearly all
 * of it rests on expectTraffic, which is given the structure, the event's name and its code, with
 * extra callbacks where a structure has a field of its own.
 */
#include "protocol/event/traffic.h"

#include <devcodec/event/traffic_restriction.h>

using namespace devcodec::test;

namespace {

TEST(TrafficRestrictions, TakeEveryMemberOfTheirStructure) {
    expectTraffic<DEV_EVENT_TRAFFICCONTROL_INFO>("TrafficControl", 0x15, Car::apart);
    expectTraffic<DEV_EVENT_TRAFFIC_NOPASSING_INFO>("TrafficNoPassing", 0x111, Car::apart);
    expectTraffic<DEV_EVENT_TRAFFIC_RESTRICTED_PLATE_INFO>("TrafficRestrictedPlate", 0x136, Car::apart);
}

TEST(TrafficRestrictions, HoldForSomeVehicles) {
    constexpr Car apart = Car::apart;
    expectTraffic<DEV_EVENT_TRAFFIC_TRUCKFORBID_INFO>("TrafficTruckforbid", 0x229, apart);
    // The category reads "Unknown" for what expectTraffic sends, so the text is filled in and not
    // left empty.
    expectTraffic<DEV_EVENT_TRAFFIC_MOTOR_OVERLOAD_INFO>(
        "TrafficMotorOverload", 0x30a, apart, [](const auto& e) { EXPECT_STREQ(e.szCategory, "Unknown"); });
    expectTraffic<DEV_EVENT_TRAFFIC_MOTORCYCLE_FORBID_INFO>("TrafficMotorcycleForbid", 0x364, apart);
    using Passengers = DEV_EVENT_TRAFFIC_MOTOR_STRICTLY_PROHIBIT_MANNED_INFO;
    expectTraffic<Passengers>("TrafficMotorStrictlyProhibitManned", 0x37f, apart);
    // The number of people gets a separate event with just that member, which also shows that the
    // structure can be decoded without the rest.
    expectEvent<Passengers>("TrafficMotorStrictlyProhibitManned", 0x37f, R"({"HumanNum": 2})",
                            [](const Passengers& e) { EXPECT_EQ(e.nHumanNum, 2); });
    expectTraffic<DEV_EVENT_TRAFFIC_VEHICLE_OVER_LOAD_INFO>("TrafficVehicleOverLoad", 0x437, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_VEHICLE_IN_AREA_INFO>("TrafficVehicleInArea", 0x468, apart);
}

} // namespace
