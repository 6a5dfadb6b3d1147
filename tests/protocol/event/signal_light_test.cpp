#include "protocol/event/events.h"

#include <devcodec/event/signal_light.h>

using namespace devcodec::test;

namespace {

const std::string fault = R"({
    "Class": "Traffic", "ChannelId": "ch-1", "SceneImage": {"Offset": 1, "IndexInData": 2},
    "DetectRegion": [[3, 4, 5], null, [6], [-7, 65535]],
    "LightInfo": {"State": 1, "Direction": 8, "Color": 9, "LightID": 10, "LightDirection": 5},
    "Object": {"ObjectID": 11, "BoundingBox": [1, 2, 3, 4], "OriginalBoundingBox": [5, 6, 7, 8], "Action": "Appear"}})";

template <class Event>
void expectFault(const Event& e) {
    EXPECT_STREQ(e.szClass, "Traffic");
    EXPECT_STREQ(e.szChannelId, "ch-1");
    EXPECT_EQ(numbers(e.nGroupID, e.nCountInGroup, e.nIndexInGroup, e.nDetectRegionNum), numbers(7, 3, 2, 4));
    EXPECT_EQ(e.stuObject.nObjectID, 11);
    if constexpr (requires { e.stuSceneImage; }) {
        EXPECT_EQ(numbers(e.stuSceneImage.nOffset, e.stuSceneImage.nIndexInData), numbers(0, 2));
    }
}

Numbers light(const SignalLightInfo& r) {
    return numbers(r.bState, r.nDirection, r.nColor, r.nLightID, r.emLightDirection);
}

TEST(SignalLightEvents, TakeEveryMemberOfTheirStructure) {
    const struct {
        std::string name;
        std::uint32_t code;
        bool light;
    } cases[] = {{"SignalLightOnDetection", 0x418, true},
                 {"SignalLightFlashYellowDetection", 0x419, true},
                 {"SignalLightNotBrightEnoughDetection", 0x41a, true},
                 {"SignalLightBlockingDetection", 0x41b, true},
                 {"SingleColorLightAlwaysOnDetection", 0x41c, false},
                 {"LEDScreenNotLightUpDetection", 0x41d, false},
                 {"SignalLightOffDetection", 0x41e, true}};
    for (const auto& c : cases) {
        using Event = NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO;
        expectEvent<Event>(c.name, c.code, fault, [&](const Event& e) {
            expectFault(e);
            EXPECT_EQ(e.nSceneImageIndexInData, 2);
            EXPECT_EQ(numbers(e.stuDetectRegion[0], e.stuDetectRegion[1], e.stuDetectRegion[2],
                              e.stuDetectRegion[3]),
                      numbers(3, 4, 0, 0, 6, 0, 0, -1));
            EXPECT_EQ(light(e.stuLightInfo), c.light ? numbers(1, 8, 9, 10, 5) : numbers(0, 0, 0, 0, 0));
        });
    }
    using Lamp = DEV_EVENT_SIGNAL_LIGHT_SINGLE_LAMP_ALWAYS_ON_INFO;
    expectEvent<Lamp>("SignalLightSingleLampAlwaysOn", 0x4e1, fault, [](const Lamp& e) {
        expectFault(e);
        EXPECT_EQ(numbers(e.stuDetectRegion[0], e.stuDetectRegion[2]), numbers(3, 4, 6, 0));
        EXPECT_EQ(light(e.stuLightInfo), numbers(1, 8, 9, 10, 5));
    });
    using Skew = DEV_EVENT_SIGNAL_LIGHT_SKEW_DETECTION_INFO;
    expectEvent<Skew>("SignalLightSkewDetection", 0x4c5, fault, [](const Skew& e) {
        expectFault(e);
        EXPECT_EQ(numbers(e.stuDetectRegion[0], e.stuDetectRegion[2], e.stuDetectRegion[3]),
                  numbers(0, 0, 0, 0, 0, -1));
        EXPECT_EQ(numbers(e.stuObject.stuBoundingBox.bottom, e.stuObject.stuOriginalBoundingBox.bottom),
                  numbers(4, 8));
        EXPECT_STREQ(e.stuObject.szAction, "Appear");
    });
}

TEST(SignalLightEvents, KnowTheFaultsOfEachWay) {
    using Light = DEV_EVENT_TRAFFIC_LIGHT_FAULT_INFO;
    const std::string light = R"({
        "FaultStates": {"StraightLightMask": 5, "TurnLeftLightMask": 1, "TurnRightLightMask": 2, "U-TurnLightMask": 4},
        "FaultType": {"StraightLightFaultType": 9, "TurnRightLightFaultType": 2, "U-TurnLightFaultType": 20,
                      "HorizontalPedestrainFaultType": 3},
        "DetectSource": 2, "CommInfo": {"Country": "XX"}})";
    expectEvent<Light>("TrafficLightFault", 0x379, light, [](const Light& e) {
        EXPECT_EQ(numbers(e.bFaultStates), numbers(1, 0, 1, 1, 0, 0, 0, 1, 0, 0, 0, 1));
        EXPECT_EQ(numbers(e.bFaultTypes), numbers(1, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0));
        EXPECT_EQ(numbers(e.nFaultTypes, e.nHorizontalPedestrainFaultType, e.emDetectSource),
                  numbers(9, 0xFFFFFFFF, 2, 20, 3, 2));
        EXPECT_STREQ(e.pstuCommInfo->szCountry, "XX");
    });
    expectEvent<Light>("TrafficLightFault", 0x379, R"({"DetectSource": 3})", [](const Light& e) {
        EXPECT_EQ(numbers(e.nFaultTypes, e.nHorizontalPedestrainFaultType, e.emDetectSource),
                  numbers(0, 0, 0, 0, 0, 0));
        EXPECT_EQ(e.pstuCommInfo, nullptr);
    });

    using Indicator = DEV_EVENT_TRAFFIC_LANE_INDICATOR_FAULT_INFO;
    expectEvent<Indicator>("TrafficLaneIndicatorFault", 0x37a, R"({"LaneIndicatorInfo": [
        {"LightDirection": 5, "LightState": 2, "FaultType": 4}, {"LightDirection": 6, "LightState": 2.0}, {}, {}, {}, {}]})",
                           [](const Indicator& e) {
                               const LaneIndicatorFault &a = e.stuLaneIndicators[0],
                                                        &b = e.stuLaneIndicators[1];
                               EXPECT_EQ(numbers(e.nLaneIndicatorNum, a.emLightDirection, a.emLightState,
                                                 a.emFaultType, b.emLightDirection, b.emLightState),
                                         numbers(5, 5, 2, 4, 0, 0));
                           });
}

} // namespace
