#include "protocol/event/traffic.h"

#include <devcodec/event/traffic_restriction.h>

using namespace devcodec::test;

namespace {

TEST(TrafficRestrictions, TakeEveryMemberOfTheirStructure) {
    expectTraffic<DEV_EVENT_TRAFFICCONTROL_INFO>("TrafficControl", 0x15, Car::apart);
    expectTraffic<DEV_EVENT_TRAFFIC_NOPASSING_INFO>("TrafficNoPassing", 0x111, Car::apart);
    expectTraffic<DEV_EVENT_TRAFFIC_RESTRICTED_PLATE_INFO>("TrafficRestrictedPlate", 0x136, Car::apart);
}

} // namespace
