/*
 * Decodes events about driving straight on, turning and running red lights from particular lanes.
 * The first test sends the events through expectTraffic and checks one default. The second puts
 * two events into one text, to show that these do not take over the group of the event before
 * them.
 */
#include "protocol/event/traffic.h"

#include <devcodec/event/turn_lane.h>

using namespace devcodec::test;

namespace {

TEST(TurnLaneEvents, TakeEveryMemberOfTheirStructure) {
    constexpr Car apart = Car::apart;
    expectTraffic<DEV_EVENT_TRAFFIC_GO_STRAIGHT_INFO>("TrafficGoStraight", 0x470, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_U_RUN_RED_LIGHT_INFO>("TrafficURunRedLight", 0x487, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_LEFT_WRONG_ROUTE_INFO>("TrafficLeftWrongRoute", 0x488, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_RIGHT_WRONG_ROUTE_INFO>("TrafficRightWrongRoute", 0x489, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_STRAIGHT_WRONG_ROUTE_INFO>("TrafficStraightWrongRoute", 0x48a, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_U_WRONG_ROUTE_INFO>("TrafficUWrongRoute", 0x48b, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_STRAIGHT_RUN_RED_LIGHT_INFO>("TrafficStraightRunRedLight", 0x4a1, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_LEFT_RUN_RED_LIGHT_INFO>("TrafficLeftRunRedLight", 0x4a2, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_RIGHT_RUN_RED_LIGHT_INFO>("TrafficRightRunRedLight", 0x4a3, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_RIGHT_RED_LIGHT_TIME_OUT_INFO>("TrafficRightRedLightTimeOut", 0x4d5,
                                                                   apart);
    // With no members sent, the trigger type is -1 and not 0, so a missing type differs from a
    // type of zero.
    expectEvent<DEV_EVENT_TRAFFIC_GO_STRAIGHT_INFO>("TrafficGoStraight", 0x470, "{}",
                                                    [](const auto& e) { EXPECT_EQ(e.nTriggerType, -1); });
}

// Other events have the group of the event before when they name none.
TEST(TurnLaneEvents, HaveOnlyTheGroupThatTheyName) {
    // The first event names a group and a count, and the second just an index, so a number carried
    // over from the first would stand out.
    const std::string text = events(event("TrafficURunRedLight", R"({"GroupID": 5, "CountInGroup": 2})") +
                                    ", " + event("TrafficLeftWrongRoute", R"({"IndexInGroup": 1})"));
    Numbers groups;
    // The callback runs for both events but casts to the structure of the second. It therefore
    // needs stuFileInfo to lie at the same offset in both structures.
    deliver(text, [&](const Delivery& got) {
        const EventFileInfo& group =
            static_cast<const DEV_EVENT_TRAFFIC_LEFT_WRONG_ROUTE_INFO*>(got.structure)->stuFileInfo;
        // A braced list in a for loop needs one common type, so the two byte members are widened
        // to match nGroupID.
        for (const std::uint32_t number :
             {group.nGroupID, std::uint32_t{group.byCountInGroup}, std::uint32_t{group.byIndexInGroup}})
            groups.push_back(number);
    });
    // The first three numbers belong to the first event and the last three to the second, whose
    // group and count are 0 and not the earlier 5 and 2.
    EXPECT_EQ(groups, numbers(5, 2, 0, 0, 0, 1));
}

} // namespace
