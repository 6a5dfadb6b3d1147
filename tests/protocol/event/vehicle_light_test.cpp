/*
 * Decodes events about the lights of vehicles. Four of them go through expectTraffic, and the one
 * for a wrong turn light is sent again with its own members.
 */
#include "protocol/event/traffic.h"

#include <devcodec/event/vehicle_light.h>

using namespace devcodec::test;

namespace {

TEST(VehicleLightEvents, TakeEveryMemberOfTheirStructure) {
    constexpr Car apart = Car::apart;
    expectTraffic<DEV_EVENT_TRAFFIC_HIGH_BEAM_INFO>("TrafficHighBeam", 0x228, apart);
    // The longitude is a double here but still holds the whole number 120500000, which a double
    // represents exactly, so EXPECT_EQ is suitable.
    expectTraffic<DEV_EVENT_TRAFFIC_WRONG_TURN_LIGHT_INFO>(
        "TrafficWrongTurnLight", 0x321, apart,
        [](const auto& e) { EXPECT_EQ(e.stuGPS.dbLongitude, 120500000); });
    expectTraffic<DEV_EVENT_TRAFFIC_HEAD_LAMP_OFF_INFO>("TrafficHeadLampOff", 0x334, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_BRIGHT_LIGHT_INFO>("TrafficBrightLight", 0x477, apart);
    expectEvent<DEV_EVENT_TRAFFIC_WRONG_TURN_LIGHT_INFO>(
        "TrafficWrongTurnLight", 0x321, R"({"DriverID": "D 1", "GPS": {"Mileage": 8}})", [](const auto& e) {
            EXPECT_STREQ(e.szDriverID, "D 1");
            EXPECT_EQ(e.stuGPS.nMileage, 0); // it stands in "Custom"
        });
}

} // namespace
