/*
 * Decodes violations around lights, stop lines and turns. The first test gives expectTraffic a
 * structure type, an event name, its code and a Car value, with an extra check where a structure
 * has more to look at, such as the period of a light. The other tests send short members written
 * by hand to settle what remains when a record is missing, which value wins when the event and its
 * traffic car both give one, and what a later event inherits.
 */
#include "protocol/event/traffic.h"

#include <devcodec/event/junction_violation.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

// What lights have to do with it.
template <class Event>
void expectLight(const Event& e) {
    // The red and the yellow light events are different types that use the same field names, so
    // one template can check both.
    EXPECT_EQ(e.nLightState, 1);
    EXPECT_EQ(e.stuRedLightUTC.second, 22U);
    EXPECT_EQ(e.stuRedLightUTC.millisecond, 16U);
    EXPECT_EQ(e.byRedLightMargin, 44); // the low byte of 300
}

TEST(JunctionViolations, TakeEveryMemberOfTheirStructure) {
    constexpr Car shared = Car::shared, apart = Car::apart;
    expectTraffic<DEV_EVENT_TRAFFIC_RUNREDLIGHT_INFO>("TrafficRunRedLight", 0x100, shared, [](const auto& e) {
        expectLight(e);
        EXPECT_EQ(e.nRedLightPeriod, 17);
        EXPECT_EQ(e.nDirectionNum, 3);
        // The count is 3 although the second entry is 0: such an entry keeps its place, and the 4
        // stays third instead of moving up.
        EXPECT_EQ(numbers(e.emDirection), numbers(2, 0, 4, 0, 0, 0, 0, 0));
        EXPECT_EQ(e.pstuTrafficLightObject->nObjectID, 18);
    });
    expectTraffic<DEV_EVENT_TRAFFIC_OVERLINE_INFO>("TrafficOverLine", 0x101, shared);
    expectTraffic<DEV_EVENT_TRAFFIC_RETROGRADE_INFO>("TrafficRetrograde", 0x102, shared);
    expectTraffic<DEV_EVENT_TRAFFIC_TURNLEFT_INFO>("TrafficTurnLeft", 0x103, shared);
    expectTraffic<DEV_EVENT_TRAFFIC_TURNRIGHT_INFO>("TrafficTurnRight", 0x104, shared);
    expectTraffic<DEV_EVENT_TRAFFIC_UTURN_INFO>("TrafficU-Turn", 0x105, shared);
    expectTraffic<DEV_EVENT_TRAFFIC_RUN_YELLOW_LIGHT_INFO>("TrafficRunYellowLight", 0x127, shared,
                                                           [](const auto& e) {
                                                               expectLight(e);
                                                               EXPECT_EQ(e.nYellowLightPeriod, 19);
                                                           });
    expectTraffic<DEV_EVENT_TRAFFIC_OVER_STOP_LINE_INFO>(
        "TrafficOverStopLine", 0x137, apart,
        [](const auto& e) { EXPECT_EQ(e.pstuTrafficLightObject->nObjectID, 18); });
    expectTraffic<DEV_EVENT_TRAFFIC_PEDESTRIAN_RUN_RED_LIGHT_INFO>(
        "TrafficPedestrianRunRedLight", 0x13b, apart, [](const auto& e) {
            // This structure holds its vehicle and its traffic car by pointer, so the check
            // dereferences them itself.
            expectVehicle(apart, *e.pstuVehicle);
            EXPECT_STREQ(e.pstuTrafficCar->szPlateNumber, "K 12345");
        });
    expectTraffic<DEV_EVENT_TRAFFIC_RUN_A_STOP_SIGN_INFO>("TrafficRunAStopSign", 0x435, apart);
}

// Of what the device doesn't send, some events have an empty record and others none.
TEST(JunctionViolations, HaveARecordForALightThatIsNotSent) {
    expectEvent<DEV_EVENT_TRAFFIC_OVER_STOP_LINE_INFO>("TrafficOverStopLine", 0x137, "{}", [](const auto& e) {
        // The light's record is present but zeroed and can be read without a test. The pedestrian
        // event below leaves its vehicle and traffic car null, so there the pointers have to be
        // tested first.
        EXPECT_EQ(e.pstuTrafficLightObject->nObjectID, 0);
        EXPECT_EQ(e.bNonMotor, 0);
    });
    expectEvent<DEV_EVENT_TRAFFIC_PEDESTRIAN_RUN_RED_LIGHT_INFO>(
        "TrafficPedestrianRunRedLight", 0x13b, "{}", [](const auto& e) {
            EXPECT_EQ(e.pstuVehicle, nullptr);
            EXPECT_EQ(e.pstuTrafficCar, nullptr);
            EXPECT_EQ(e.pstuSceneImage->nIndexInData, -1);
        });
}

TEST(JunctionViolations, KeepWhatTheTrafficCarLeavesOut) {
    using Event = DEV_EVENT_TRAFFIC_TURNLEFT_INFO;
    // The traffic car names a lane but no plate, so the object's own text and category must
    // survive instead of being overwritten with nothing.
    const std::string members =
        R"({"Object": {"Text": "read", "Category": "Plate"}, "TrafficCar": {"Lane": 1}})";
    expectEvent<Event>("TrafficTurnLeft", 0x103, members, [](const Event& e) {
        EXPECT_STREQ(e.stuObject.szText, "read");
        EXPECT_STREQ(e.stuObject.szObjectSubType, "Plate");
        EXPECT_EQ(e.stuVehicle.rgbaMainColor, 0U); // no vehicle, no defaults
        EXPECT_EQ(e.pstuVehicleEx2, nullptr);
        EXPECT_EQ(e.bNonMotor, 0);
        // The scene record exists without being sent; its index is -1, which can't be confused
        // with index 0.
        EXPECT_EQ(e.pstuSceneImage->nIndexInData, -1);
    });
}

// What a traffic car says of its group holds for its event alone.
TEST(JunctionViolations, LeaveTheGroupToTheEventsAfterThem) {
    const std::string car = R"("TrafficCar": {"GroupID": 9, "CountInGroup": 8, "IndexInGroup": 7})";
    // Both events have to travel in one text, because the second one takes its group from the
    // first.
    const std::string text =
        events(event("TrafficTurnLeft", R"({"GroupID": -5, "CountInGroup": 2, )" + car + "}") + ", " +
               event("TrafficTurnLeft", "{}"));
    std::vector<std::array<std::uint32_t, 3>> groups;
    deliver(text, [&](const Delivery& got) {
        const auto& e = *static_cast<const DEV_EVENT_TRAFFIC_TURNLEFT_INFO*>(got.structure);
        groups.push_back(
            {e.stuFileInfo.nGroupID, e.stuFileInfo.byCountInGroup, e.stuFileInfo.byIndexInGroup});
    });
    // The first event shows its car's values 9, 8 and 7. The second names no group and gets what
    // the first said outside its car: -5 as an unsigned 32-bit number, 4294967296 - 5 =
    // 4294967291, then the count 2, and 0 for the index that was given only inside the car.
    EXPECT_THAT(groups, ElementsAre(ElementsAre(9, 8, 7), ElementsAre(4294967291, 2, 0)));
}

} // namespace
