/*
 * Decodes events about vehicles in the wrong lane or over a line. The first test sends them
 * through expectTraffic one by one; the next two check a trigger that is shifted by one and
 * pictures that two events share. The last test delivers four events in one text, because the
 * group of pictures is state that passes from event to event and its outcome depends on their
 * order.
 */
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
    // Two event names lead to the same code and structure, so a receiver can't tell them apart by
    // the code.
    expectTraffic<DEV_EVENT_TRAFFIC_YELLOWPLATEINLANE_INFO>("TrafficYellowInRoute", 0x10e, shared);
    expectTraffic<DEV_EVENT_TRAFFIC_VEHICLEINROUTE_INFO>("TrafficVehicleInRoute", 0x11b, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_VEHICLE_IN_BUS_ROUTE_INFO>(
        "TrafficVehicleInBusRoute", 0x124, apart,
        [](const auto& e) { EXPECT_EQ(e.pstuNonMotor->nObjectID, 13U); });
    expectTraffic<DEV_EVENT_TRAFFIC_BACKING_INFO>("TrafficBacking", 0x125, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_PASS_NOT_IN_ORDER_INFO>("TrafficPassNotInOrder", 0x13c, shared);
    expectTraffic<DEV_EVENT_TRAFFIC_VEHICLE_IN_EMERGENCY_LANE_INFO>("TrafficVehicleInEmergencyLane", 0x311,
                                                                    apart);
    expectTraffic<NET_DEV_EVENT_TRAFFIC_OVER_NON_MOTOR_LINE_INFO>("TrafficOverNonMotorLine", 0x498, apart);
}

TEST(LaneEvents, TellWhatMadeACameraLookAtAGuideLine) {
    using Event = DEV_EVENT_TRAFFIC_OVER_GUIDE_LINE_INFO;
    // The closing brace is left off so that each call below can either end the object or add a
    // trigger first.
    const std::string members =
        R"({"Vehicle": {"ObjectID": 1, "SerialUUID": "0a1b"}, "Lane": 2, "Speed": -3)";
    const auto look = [](int trigger) {
        // The trigger is captured by value because the returned lambda outlives the parameter of
        // the outer one.
        return [trigger](const Event& e) {
            // The speed is sent as -3 and expected as 0: a negative speed is not passed on.
            EXPECT_EQ(numbers(e.nTriggerType, e.stuVehicle.nObjectID, e.nLane, e.nSpeed),
                      numbers(trigger, 1, 2, 0));
            EXPECT_STREQ(e.pstuVehicleEx2->szSerialUUID, "0a1b");
        };
    };
    expectEvent<Event>("TrafficOverGuideLine", 0x319, members + "}", look(0));
    // A trigger sent as 0 arrives as 1, while the call before, without a trigger, gets 0. The
    // shift keeps a missing trigger apart from the first real one.
    expectEvent<Event>("TrafficOverGuideLine", 0x319, members + R"(, "TriggerType": 0})", look(1));
}

TEST(LaneEvents, ComeFromCamerasThatDriveAlong) {
    const std::string pictures = R"([{"GroupID": 1, "Offset": 2, "Length": 3, "Type": 1}, {"Type": 2}])";
    // The same list goes out under both keys, so the check holds whichever of them a structure is
    // filled from.
    const std::string members = R"({"Custom": {"GPS": {"Mileage": 4}}, "TrafficCar": {"PlateNumber": "K 1"},
                                    "Image": )" +
                                pictures + R"(, "ImageInfo": )" + pictures + "}";
    const auto look = [](const auto& e) {
        EXPECT_EQ(e.stuGPS.nMileage, 4);
        EXPECT_STREQ(e.stuTrafficCar.szPlateNumber, "K 1");
        const auto& first = e.stuImageInfo[0];
        // The count of 2 shows that the two lists are not added together. Type 1 is kept as 1,
        // while type 2 is expected to become -1.
        EXPECT_EQ(
            numbers(e.nImageInfoNum, first.nOffset, first.nLength, first.emType, e.stuImageInfo[1].emType),
            numbers(2, 2, 3, 1, -1));
        // The group is compared only where the picture record has such a field. The test happens
        // at compile time and depends on the lambda's auto parameter, so the branch is discarded
        // for the other structure.
        if constexpr (requires { first.nGroupID; }) {
            EXPECT_EQ(first.nGroupID, 1U);
        }
    };
    expectEvent<DEV_EVENT_OCCUPY_BUS_LANE_INFO>("OccupyBusLane", 0x34b, members, look);
    expectEvent<DEV_EVENT_FOLLOW_CAR_ALARM_INFO>("FollowCarAlarm", 0x34f, members, look);
}

// Most events leave the group of pictures as it was when they name none; these few end it.
TEST(LaneEvents, MayEndTheGroupOfPictures) {
    const std::string text =
        events(event("TrafficPassNotInOrder", R"({"GroupID": -5, "CountInGroup": -1})") + ", " +
               event("TrafficBacking", "{}") + ", " + event("TrafficPassNotInOrder", "{}") + ", " +
               event("TrafficBacking", "{}"));
    std::vector<EventFileInfo> groups;
    deliver(text, [&](const Delivery& got) {
        // Both structures arrive through one untyped pointer, so the code has to choose the cast;
        // 0x125 is TrafficBacking.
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
    // The first event sets -5, which is 4294967291 in 32 unsigned bits, and the backing event
    // after it inherits that. The third names no group and so ends it with 0, and the last
    // inherits the 0.
    EXPECT_EQ(ids, numbers(4294967291, 4294967291, 0, 0));
    // The counts take the same path in a single byte, where -1 becomes 255.
    EXPECT_EQ(counts, numbers(255, 255, 0, 0));
}

} // namespace
