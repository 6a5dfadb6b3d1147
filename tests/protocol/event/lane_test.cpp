#include "protocol/event/traffic.h"

#include <devcodec/event/lane.h>

using namespace devcodec::test;

namespace {

TEST(LaneEvents, TakeEveryMemberOfTheirStructure) {
    constexpr Car shared = Car::shared, apart = Car::apart;
    expectTraffic<DEV_EVENT_TRAFFIC_WRONGROUTE_INFO>("TrafficWrongRoute", 0x109, shared);
    expectTraffic<DEV_EVENT_TRAFFIC_CROSSLANE_INFO>("TrafficCrossLane", 0x10a, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_OVERYELLOWLINE_INFO>("TrafficOverYellowLine", 0x10b, shared);
    expectTraffic<DEV_EVENT_TRAFFIC_DRIVINGONSHOULDER_INFO>("TrafficDrivingOnShoulder", 0x10c, shared);
    expectTraffic<DEV_EVENT_TRAFFIC_YELLOWPLATEINLANE_INFO>("TrafficYellowPlateInLane", 0x10e, shared);
    expectTraffic<DEV_EVENT_TRAFFIC_YELLOWPLATEINLANE_INFO>("TrafficYellowInRoute", 0x10e, shared);
    expectTraffic<DEV_EVENT_TRAFFIC_VEHICLEINROUTE_INFO>("TrafficVehicleInRoute", 0x11b, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_VEHICLE_IN_BUS_ROUTE_INFO>(
        "TrafficVehicleInBusRoute", 0x124, apart,
        [](const auto& e) { EXPECT_EQ(e.pstuNonMotor->nObjectID, 13U); });
    expectTraffic<DEV_EVENT_TRAFFIC_BACKING_INFO>("TrafficBacking", 0x125, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_PASS_NOT_IN_ORDER_INFO>("TrafficPassNotInOrder", 0x13c, shared);
}

// Most events leave the group of pictures as it was when they name none; these few end it.
TEST(LaneEvents, MayEndTheGroupOfPictures) {
    const std::string text =
        events(event("TrafficPassNotInOrder", R"({"GroupID": -5, "CountInGroup": 2})") + ", " +
               event("TrafficBacking", "{}") + ", " + event("TrafficPassNotInOrder", "{}") + ", " +
               event("TrafficBacking", "{}"));
    std::vector<EventFileInfo> groups;
    deliver(text, [&](const Delivery& got) {
        groups.push_back(
            got.code == 0x125
                ? static_cast<const DEV_EVENT_TRAFFIC_BACKING_INFO*>(got.structure)->stuFileInfo
                : static_cast<const DEV_EVENT_TRAFFIC_PASS_NOT_IN_ORDER_INFO*>(got.structure)->stuFileInfo);
    });
    Numbers ids, counts;
    for (const EventFileInfo& group : groups) {
        ids.push_back(group.nGroupID);
        counts.push_back(group.byCountInGroup);
    }
    EXPECT_EQ(ids, numbers(4294967291, 4294967291, 0, 0));
    EXPECT_EQ(counts, numbers(2, 2, 0, 0));
}

} // namespace
