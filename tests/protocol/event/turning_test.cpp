/*
 * Decodes events about vehicles that turn. The common members of the events go through
 * expectTraffic, and the later tests send short texts to three of them, to fix what a missing or
 * unknown member becomes. These defaults differ between structures, so a value seen for one event
 * does not hold for the next.
 */
#include "protocol/event/traffic.h"

#include <devcodec/event/turning.h>

using namespace devcodec::test;

namespace {

TEST(TurningEvents, TakeEveryMemberOfTheirStructure) {
    constexpr Car apart = Car::apart;
    expectTraffic<DEV_EVENT_TRAFFIC_TURN_LEFT_AFTER_STRAIGHT_INFO>("TrafficTurnLeftAfterStraight", 0x218,
                                                                   apart);
    expectTraffic<DEV_EVENT_TRAFFIC_BIG_BEND_SMALL_TURN_INFO>("TrafficBigBendSmallTurn", 0x219, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_STRAIGHT_INFO>("TrafficTurnRightAfterStraight", 0x21e,
                                                                    apart);
    expectTraffic<DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_INFO>("TrafficTurnRightAfterPeople", 0x21f,
                                                                  apart);
    expectTraffic<DEV_EVENT_TRAFFIC_TURN_RIGHT_NO_STOP_INFO>("TrafficTurnRightNoStop", 0x358, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_TURN_RIGHT_OVER_LINE_INFO>("TrafficTurnRightOverLine", 0x366, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_LARGE_CAR_TURN_RIGHT_NO_STOP_INFO>("TrafficLargeCarTurnRightNoStop",
                                                                       0x409, apart);
    // The scene image is checked for this event alone. Its offset of 14 comes from what
    // expectTraffic sends.
    expectTraffic<DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_SUCCESS_INFO>(
        "TrafficTurnRightAfterPeopleSuccess", 0x4ab, apart,
        [](const auto& e) { EXPECT_EQ(e.stuSceneImage.nOffset, 14U); });
}

TEST(TurningEvents, TellHowAVehicleDidNotStop) {
    using Event = DEV_EVENT_TRAFFIC_TURN_RIGHT_NO_STOP_INFO;
    // ViolationType is read as bits. 6 is binary 110, so the lowest bit gives 0 for the first flag
    // and the next gives 1 for the second, and the third bit has no flag here. The times leave 23
    // and 24 when divided by 60, which are the seconds expected below.
    expectEvent<Event>("TrafficTurnRightNoStop", 0x358, R"({"ViolationType": 6, "StartTime": 1700000003,
        "StopTime": 1700000004, "MaximumSpeed": 5, "AverageSpeed": -6, "GPS": {"Mileage": 7}})",
                       [](const Event& e) {
                           EXPECT_EQ(numbers(e.bViolationTypes), numbers(0, 1));
                           EXPECT_EQ(numbers(e.stuStartTime.second, e.stuStopTime.second), numbers(23, 24));
                           EXPECT_EQ(numbers(e.nMaximumSpeed, e.nAverageSpeed, e.stuGPS.nMileage),
                                     numbers(5, -6, 7));
                       });
    // 1 sets the lowest bit, so the flags are the reverse of those above. Without a start time the
    // year is 1970 and not 0, and without a GPS member the antenna status is 2.
    expectEvent<Event>("TrafficTurnRightNoStop", 0x358, R"({"ViolationType": 1})", [](const Event& e) {
        EXPECT_EQ(numbers(e.bViolationTypes), numbers(1, 0));
        EXPECT_EQ(numbers(e.stuStartTime.year, e.stuGPS.emAntennasStatus), numbers(1970, 2));
    });
}

TEST(TurningEvents, HaveDefaultsForWhatIsNotSent) {
    using Event = DEV_EVENT_TRAFFIC_TURN_RIGHT_OVER_LINE_INFO;
    // The two values sent are ones that the structure accepts. The rest of the checks concern
    // members that are missing from the text.
    expectEvent<Event>("TrafficTurnRightOverLine", 0x366, R"({"TriggerType": 2, "Sequence": 1})",
                       [](const Event& e) {
                           EXPECT_EQ(numbers(e.emTriggerType, e.emSequence), numbers(2, 1));
                           // Neither object was sent, yet both get the same colour, which is not
                           // zero. Comparing them with each other avoids fixing the value itself.
                           EXPECT_EQ(e.stuObject.rgbaMainColor, e.stuVehicle.rgbaMainColor);
                           EXPECT_NE(e.stuObject.rgbaMainColor, 0U);
                           EXPECT_EQ(e.stuNonMotor.emRainShedType, -1);
                           // A missing TrafficCar leaves direction 8 and not 0, so code that reads
                           // it must not take 0 for "not sent".
                           EXPECT_EQ(e.stuTrafficCar.byDirection, 8);
                           // The pointer is set even though no CommInfo was sent.
                           EXPECT_NE(e.stuCommInfo.pstuCommInfo, nullptr);
                       });
    // TriggerType 3 and Sequence 2 are each one above the values accepted before, and both turn
    // into -1 instead of being passed through.
    expectEvent<Event>(
        "TrafficTurnRightOverLine", 0x366, R"({"TriggerType": 3, "Sequence": 2})",
        [](const Event& e) { EXPECT_EQ(numbers(e.emTriggerType, e.emSequence), numbers(-1, -1)); });
}

TEST(TurningEvents, SpellTheReceiverOfALargeCarInTheirOwnWay) {
    using Event = DEV_EVENT_TRAFFIC_LARGE_CAR_TURN_RIGHT_NO_STOP_INFO;
    const std::string name = "TrafficLargeCarTurnRightNoStop";
    // Both spellings are sent with different mileages. The result of 7 shows that "Gps" is read,
    // even with "GPS" after it.
    expectEvent<Event>(name, 0x409, R"({"Gps": {"Mileage": 7}, "GPS": {"Mileage": 8}})",
                       [](const Event& e) { EXPECT_EQ(e.stuGPS.nMileage, 7); });
    // With just the other spelling, the receiver is as good as not sent. Its antenna status is
    // then 0, while TrafficTurnRightNoStop has 2 in that case.
    expectEvent<Event>(name, 0x409, R"({"GPS": {"Mileage": 8}})", [](const Event& e) {
        EXPECT_EQ(numbers(e.stuGPS.nMileage, e.stuGPS.emAntennasStatus), numbers(0, 0));
    });
}

} // namespace
