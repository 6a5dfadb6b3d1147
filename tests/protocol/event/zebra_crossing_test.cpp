#include "protocol/event/traffic.h"

#include <devcodec/event/zebra_crossing.h>

using namespace devcodec::test;

namespace {

using JamStop = DEV_EVENT_TRAFFIC_JAM_STOP_ON_ZEBRA_CROSSING_INFO;
using OverLine = DEV_EVENT_TRAFFIC_OVER_PASSERSBY_LINE_INFO;

TEST(ZebraCrossingEvents, TakeEveryMemberOfTheirStructure) {
    const auto hasRider = [](const auto& e) { EXPECT_EQ(e.pstuNonMotor->nObjectID, 13U); };
    expectTraffic<JamStop>("TrafficJamStopOnZebraCrossing", 0x24d, Car::apart, hasRider);
    expectTraffic<DEV_EVENT_TRAFFIC_NOT_AFTER_HORIZONTAL_PEOPLE_INFO>("TrafficNotAfterHorizontalPeople",
                                                                      0x469, Car::apart);
    expectTraffic<OverLine>("TrafficOverPassersbyLine", 0x497, Car::apart, hasRider);
}

TEST(ZebraCrossingEvents, HaveDefaultsForWhatIsNotSent) {
    const auto look = [](const auto& e) {
        EXPECT_EQ(e.stuObject.rgbaMainColor, e.stuVehicle.rgbaMainColor);
        EXPECT_NE(e.stuObject.rgbaMainColor, 0U);
        EXPECT_EQ(e.stuTrafficCar.byDirection, 8);
        EXPECT_NE(e.stuCommInfo.pstuCommInfo, nullptr);
        EXPECT_EQ(e.bNonMotor, 0);
        EXPECT_EQ(e.pstuNonMotor->emRainShedType, 0);
    };
    expectEvent<JamStop>("TrafficJamStopOnZebraCrossing", 0x24d, "{}", look);
    expectEvent<OverLine>("TrafficOverPassersbyLine", 0x497, "{}", look);
}

} // namespace
