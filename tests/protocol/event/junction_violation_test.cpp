#include "protocol/event/events.h"

#include <devcodec/event/junction_violation.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

// What the six events share, and what the structure has besides.
template <class Event>
void expectViolation(
    const std::string& name, std::uint32_t code,
    const std::function<void(const Event&)>& more = [](const Event&) {}) {
    expectEvent<Event>(name, code, deviceFile("traffic_event.json"), [&](const Event& e) {
        EXPECT_EQ(e.nLane, 1);
        EXPECT_EQ(e.nSpeed, 62);
        EXPECT_EQ(e.nSequence, 2);

        EXPECT_EQ(e.stuObject.nObjectID, 11);
        EXPECT_STREQ(e.stuObject.szText, "K 12345");
        EXPECT_STREQ(e.stuObject.szObjectSubType, "Normal");
        EXPECT_EQ(e.stuObject.rgbaMainColor, 0x0000FF00U);
        EXPECT_EQ(e.stuVehicle.nObjectID, 12);
        EXPECT_STREQ(e.stuVehicle.szObjectSubType, "SaloonCar");
        EXPECT_EQ(e.stuVehicle.rgbaMainColor, 0xFFFFFF00U);
        if constexpr (requires { e.pstuVehicleEx2; }) {
            EXPECT_STREQ(e.pstuVehicleEx2->szSerialUUID, "0a1b");
        }
        EXPECT_STREQ(e.stuTrafficCar.szPlateNumber, "K 12345");
        EXPECT_STREQ(e.stuCommInfo.szCountry, "XX");
        EXPECT_EQ(e.stuGPS.nLongitude, 120500000U);
        EXPECT_EQ(double{e.stuGPS.dbSpeed}, 60.5);
        if constexpr (requires { e.bNonMotor; }) {
            EXPECT_EQ(e.bNonMotor, 1);
        }
        if constexpr (requires { e.stuNonMotor; }) {
            EXPECT_EQ(e.stuNonMotor.nObjectID, 13U);
        }
        EXPECT_EQ(e.pstuSceneImage->nOffset, 14U);
        EXPECT_EQ(e.pstuSceneImage->nIndexInData, -1);
        more(e);
    });
}

TEST(JunctionViolations, TakeEveryMemberOfTheirStructure) {
    expectViolation<DEV_EVENT_TRAFFIC_RUNREDLIGHT_INFO>("TrafficRunRedLight", 0x100, [](const auto& e) {
        EXPECT_EQ(e.nLightState, 1);
        EXPECT_EQ(e.stuRedLightUTC.second, 22U);
        EXPECT_EQ(e.stuRedLightUTC.millisecond, 16U);
        EXPECT_EQ(e.byRedLightMargin, 44); // the low byte of 300
        EXPECT_EQ(e.nRedLightPeriod, 17);
        EXPECT_EQ(e.nDirectionNum, 3);
        EXPECT_EQ(numbers(e.emDirection), numbers(2, 0, 4, 0, 0, 0, 0, 0));
        EXPECT_EQ(e.pstuTrafficLightObject->nObjectID, 18);
    });
    expectViolation<DEV_EVENT_TRAFFIC_OVERLINE_INFO>("TrafficOverLine", 0x101,
                                                     [](const auto& e) { EXPECT_EQ(e.nPresetID, 3U); });
    expectViolation<DEV_EVENT_TRAFFIC_RETROGRADE_INFO>("TrafficRetrograde", 0x102, [](const auto& e) {
        EXPECT_EQ(e.nRuleID, 15U);
        EXPECT_EQ(e.nPresetID, 3U);
        EXPECT_EQ(e.emClass, 6U);
        EXPECT_EQ(e.nDetectRegionNum, 2); // no point stands behind the count
        EXPECT_EQ(numbers(e.stuDetectRegion[0]), numbers(3, 4));
        EXPECT_EQ(numbers(e.stuDetectRegion[1]), numbers(5, 6));
    });
    expectViolation<DEV_EVENT_TRAFFIC_TURNLEFT_INFO>("TrafficTurnLeft", 0x103);
    expectViolation<DEV_EVENT_TRAFFIC_TURNRIGHT_INFO>("TrafficTurnRight", 0x104);
    expectViolation<DEV_EVENT_TRAFFIC_UTURN_INFO>("TrafficU-Turn", 0x105);
}

TEST(JunctionViolations, KeepWhatTheTrafficCarLeavesOut) {
    using Event = DEV_EVENT_TRAFFIC_TURNLEFT_INFO;
    const std::string members =
        R"({"Object": {"Text": "read", "Category": "Plate"}, "TrafficCar": {"Lane": 1}})";
    expectEvent<Event>("TrafficTurnLeft", 0x103, members, [](const Event& e) {
        EXPECT_STREQ(e.stuObject.szText, "read");
        EXPECT_STREQ(e.stuObject.szObjectSubType, "Plate");
        EXPECT_EQ(e.stuVehicle.rgbaMainColor, 0U); // no vehicle, no defaults
        EXPECT_EQ(e.pstuVehicleEx2, nullptr);
        EXPECT_EQ(e.bNonMotor, 0);
        EXPECT_EQ(e.pstuSceneImage->nIndexInData, -1);
    });
}

// What a traffic car says of its group holds for its event alone.
TEST(JunctionViolations, LeaveTheGroupToTheEventsAfterThem) {
    const std::string car = R"("TrafficCar": {"GroupID": 9, "CountInGroup": 8, "IndexInGroup": 7})";
    const std::string text =
        events(event("TrafficTurnLeft", R"({"GroupID": -5, "CountInGroup": 2, )" + car + "}") + ", " +
               event("TrafficTurnLeft", "{}"));
    std::vector<std::array<std::uint32_t, 3>> groups;
    deliver(text, [&](const Delivery& got) {
        const auto& e = *static_cast<const DEV_EVENT_TRAFFIC_TURNLEFT_INFO*>(got.structure);
        groups.push_back(
            {e.stuFileInfo.nGroupID, e.stuFileInfo.byCountInGroup, e.stuFileInfo.byIndexInGroup});
    });
    EXPECT_THAT(groups, ElementsAre(ElementsAre(9, 8, 7), ElementsAre(4294967291, 2, 0)));
}

} // namespace
