/*
 * Decodes events about changing lanes, overtaking and blocking the way. The first test sends each
 * of them through expectTraffic with the same Car value; the other two look at what is left when a
 * picture, a vehicle or the time is missing.
 */
#include "protocol/event/traffic.h"

#include <devcodec/event/lane_change.h>

using namespace devcodec::test;

namespace {

TEST(LaneChangeEvents, TakeEveryMemberOfTheirStructure) {
    constexpr Car apart = Car::apart;
    expectTraffic<DEV_EVENT_TRAFFIC_CROSSING_GUARDRAIL_INFO>("TrafficCrossingGuardrail", 0x359, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_VEHICLE_DRIVE_ON_LINE_INFO>(
        "TrafficVehicleDriveOnLine", 0x368, apart,
        [](const auto& e) { EXPECT_EQ(e.stuNonMotor.nObjectID, 13U); });
    expectTraffic<DEV_EVENT_TRAFFIC_CHANGE_LANE_CONTINUES_INFO>("TrafficChangeLaneContinues", 0x387, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_OVERTAKE_ON_THE_RIGHT_INFO>("TrafficOvertakeOnTheRight", 0x40a, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_TRUCK_OCCUPIED_INFO>("TrafficTruckOccupied", 0x40b, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_SERPENTINE_CHANGE_LANE_INFO>("TrafficSerpentineChangeLane", 0x40f, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_OCCUPYING_THE_PATH_INFO>("TrafficOccupyingThePath", 0x42e, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_OVER_TAKE_DURING_MEETING_INFO>("TrafficOverTakeDuringMeeting", 0x4e5,
                                                                   apart);
}

TEST(LaneChangeEvents, HaveARecordForAPictureThatIsNotSent) {
    using Event = DEV_EVENT_TRAFFIC_OCCUPYING_THE_PATH_INFO;
    expectEvent<Event>("TrafficOccupyingThePath", 0x42e, "{}", [](const Event& e) {
        // With nothing sent there is still a scene record, marked by the index -1, but no extended
        // vehicle record: the first pointer can be followed and the second must be tested.
        EXPECT_EQ(e.pstuSceneImage->nIndexInData, -1);
        EXPECT_EQ(e.pstuVehicleEx2, nullptr);
    });
}

TEST(LaneChangeEvents, HaveNoMillisecondsWithoutATime) {
    // The event is delivered directly because those checked through expectEvent carry a time, as
    // the land tests' 1700000000 shows. Here 250 milliseconds come without one and must be
    // dropped.
    deliver(events(event("TrafficVehicleDriveOnLine", R"({"UTCMS": 250})")), [](const Delivery& got) {
        const auto& e = *static_cast<const DEV_EVENT_TRAFFIC_VEHICLE_DRIVE_ON_LINE_INFO*>(got.structure);
        EXPECT_EQ(e.stuUTC.millisecond, 0U);
    });
}

} // namespace
