/*
 * Decodes events about queues of vehicles in two ways. The first test sends each event through
 * expectTraffic, which covers what traffic events have in common, and the second sends one
 * hand-written set of members to four of the events and checks the fields particular to them.
 */
#include "protocol/event/traffic.h"

#include <devcodec/event/traffic_queue.h>

using namespace devcodec::test;

namespace {

TEST(TrafficQueueEvents, TakeEveryMemberOfTheirStructure) {
    constexpr Car apart = Car::apart;
    // The trailing callback is optional and adds a check on the event's own fields after the
    // common ones.
    expectTraffic<DEV_EVENT_TRAFFIC_QUEUE_JUMP_INFO>("TrafficQueueJump", 0x21c, apart,
                                                     [](const auto& e) { EXPECT_EQ(e.nEventType, 1U); });
    expectTraffic<DEV_EVENT_TRAFFIC_CAR_DISTANCE_SHORT_INFO>("TrafficCarDistanceShort", 0x22d, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_WAITING_AREA_INFO>("TrafficWaitingArea", 0x234, apart);
    // Both presence flags are 1 for what expectTraffic sends. The second test gives the other
    // case, where no vehicle is sent and bVehicle is 0.
    const auto hasAll = [](const auto& e) { EXPECT_EQ(numbers(e.bVehicle, e.bObject), numbers(1, 1)); };
    expectTraffic<DEV_EVENT_TRAFFIC_QUEUE_OVERFLOW_INFO>("TrafficQueueOverflow", 0x43c, apart, hasAll);
    expectTraffic<DEV_EVENT_TRAFFIC_QUEUE_TIMEOUT_INFO>("TrafficQueueTimeout", 0x43d, apart, hasAll);
    expectTraffic<DEV_EVENT_TRAFFIC_UNQUEUED_INFO>("TrafficUnqueued", 0x48c, apart);
}

TEST(TrafficQueueEvents, TellWhatIsWrongWithTheQueue) {
    // One text serves four events, so keys that belong to another event are present in each call
    // and must do no harm. An empty "Object" is enough to set bObject.
    const std::string members = R"({"EventType": 2, "Distancelimit": 50, "Distance": 3, "QueueLength": 12.5,
        "OverflowStatus": 4, "Queue": -5, "ViolationSnapSource": 6, "DSTTune": 7, "TimeZone": 8, "Object": {}})";
    expectEvent<DEV_EVENT_TRAFFIC_QUEUE_JUMP_INFO>("TrafficQueueJump", 0x21c, members,
                                                   [](const auto& e) { EXPECT_EQ(e.nEventType, 2U); });
    expectEvent<DEV_EVENT_TRAFFIC_CAR_DISTANCE_SHORT_INFO>(
        "TrafficCarDistanceShort", 0x22d, members, [](const auto& e) {
            // bEventTypes gives two numbers. EventType 2 leaves the first flag at 0 and sets the
            // second, while TrafficQueueJump above takes the same 2 as a plain number.
            EXPECT_EQ(numbers(e.nDistanceLimit, e.nDistance, e.bEventTypes), numbers(50, 3, 0, 1));
        });
    expectEvent<DEV_EVENT_TRAFFIC_QUEUE_OVERFLOW_INFO>(
        "TrafficQueueOverflow", 0x43c, members, [](const auto& e) {
            EXPECT_EQ(e.fQueueLength, 12.5F);
            EXPECT_EQ(numbers(e.nOverflowStatus, e.bVehicle, e.bObject, e.bNonMotor), numbers(4, 0, 1, 0));
        });
    expectEvent<DEV_EVENT_TRAFFIC_UNQUEUED_INFO>("TrafficUnqueued", 0x48c, members, [](const auto& e) {
        EXPECT_EQ(numbers(e.nQueue, e.nViolationSnapSource, e.nDSTTune, e.nTimeZone), numbers(-5, 6, 7, 8));
    });
}

} // namespace
