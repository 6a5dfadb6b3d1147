#include "protocol/event/events.h"

#include <devcodec/event/fire_control.h>

using namespace devcodec::test;

namespace {

// What these events share, as far as the structure has it, and what is particular to one.
template <class Event>
void expectFireControl(const std::string& name, std::uint32_t code,
                       const std::function<void(const Event&)>& more) {
    expectEvent<Event>(name, code, deviceFile("fire_control_event.json"), [&](const Event& e) {
        EXPECT_EQ(e.nPresetID, 1U);
        EXPECT_EQ(e.emClass, 7U);
        if constexpr (requires { e.nGroupID; }) {
            EXPECT_EQ(numbers(e.nGroupID, e.nCountInGroup, e.nIndexInGroup), numbers(7, 3, 2));
        }
        if constexpr (requires { e.szPresetName; }) {
            EXPECT_STREQ(e.szPresetName, "Yard");
            EXPECT_EQ(e.nObjectNum, 2U);
            EXPECT_EQ(e.stuObjects[1].nObjectID, 16);
        }
        if constexpr (requires { e.nRuleID; }) {
            EXPECT_EQ(e.nRuleID, 2);
        }
        if constexpr (requires { e.szSourceID; }) {
            EXPECT_STREQ(e.szSourceID, "0a1b");
        }
        if constexpr (requires { e.stuDetectRegion; }) {
            EXPECT_EQ(e.nDetectRegionNum, 3);
            EXPECT_EQ(numbers(e.stuDetectRegion[1]), numbers(0, 0));
            EXPECT_EQ(numbers(e.stuDetectRegion[2]), numbers(5, 6));
        }
        if constexpr (requires { e.stuSceneImage; }) {
            EXPECT_EQ(e.stuSceneImage.nOffset, 14U);
            EXPECT_EQ(e.stuSceneImage.nIndexInData, -1);
        }
        if constexpr (requires { e.stuTrafficCar; }) {
            EXPECT_EQ(e.emTriggerType, 2);
            EXPECT_EQ(e.stuVehicle.nObjectID, 3);
            EXPECT_EQ(e.stuObject.nObjectID, 4);
            EXPECT_STREQ(e.stuObject.szText, ""); // the traffic car keeps its plate to itself
            EXPECT_EQ(numbers(e.nMark, e.nSource, e.nFrameSequence, e.nSequence), numbers(5, 6, 7, 8));
            EXPECT_STREQ(e.stuTrafficCar.szPlateNumber, "K 1");
            EXPECT_STREQ(e.stuCommInfo.szCountry, "XX");
        }
        more(e);
    });
}

TEST(FireControlEvents, TakeEveryMemberOfTheirStructure) {
    expectFireControl<DEV_EVENT_HYFIRE_DETECTION_INFO>("HYFireDetection", 0x1000001, [](const auto& e) {
        EXPECT_EQ(numbers(e.nPtzPosition), numbers(11, 12, 13));
        EXPECT_EQ(numbers(e.fDistance), numbers(1.5F, 2.5F));
    });
    expectFireControl<DEV_EVENT_HYSMOG_DETECTION_INFO>("HYSmogDetection", 0x1000002, [](const auto&) {});
    expectFireControl<DEV_EVENT_IN_FIRE_PASSAGE_DETECTION_INFO>("InFirePassageDetection", 0x1000003,
                                                                [](const auto& e) {
                                                                    EXPECT_EQ(e.emLevel, 2);
                                                                    EXPECT_EQ(e.stuGPS.nMileage, 17);
                                                                    EXPECT_EQ(e.stuGPS.emAntennasStatus, 2);
                                                                });
    expectFireControl<DEV_EVENT_OUT_FIRE_PASSAGE_DETECTION_INFO>(
        "OutFirePassageDetection", 0x1000004, [](const auto& e) {
            EXPECT_EQ(e.nAlarmNum, 18);
            EXPECT_EQ(e.emPreAlarm, 1);
            EXPECT_EQ(e.nParkingDuration, 19U);
            EXPECT_EQ(numbers(e.nPosition), numbers(21, 22, 23));
        });
    expectFireControl<DEV_EVENT_MAN_LEAVING_DETECTION_INFO>(
        "ManLeavingDetection", 0x1000005, [](const auto& e) {
            EXPECT_EQ(numbers(e.nAreaID, e.nPrevNumber, e.nCurrentNumber), numbers(24, 26, 27));
            EXPECT_EQ(e.nDetectType, 25);
            EXPECT_EQ(e.nManNum, 2);
            EXPECT_EQ(e.stuManList[0].nStature, 28);
            EXPECT_EQ(numbers(e.stuManList[1].stuBoundingBox), numbers(1, 2, 3, 4));
        });
}

TEST(FireControlEvents, HaveDefaultsForWhatTheyDoNotKnow) {
    const std::string members =
        R"({"TriggerType": "1", "Level": 3, "PresetName": "Yard", "Distance": [1, 2, 3]})";
    expectEvent<DEV_EVENT_HYFIRE_DETECTION_INFO>("HYFireDetection", 0x1000001, members, [](const auto& e) {
        EXPECT_EQ(e.emTriggerType, -1);
        EXPECT_EQ(e.stuVehicle.rgbaMainColor, 0U); // no vehicle, no defaults
        EXPECT_EQ(numbers(e.fDistance), numbers(0, 0));
    });
    expectEvent<DEV_EVENT_IN_FIRE_PASSAGE_DETECTION_INFO>(
        "InFirePassageDetection", 0x1000003, members, [](const auto& e) {
            EXPECT_EQ(e.emLevel, -1);
            EXPECT_STREQ(e.szPresetName, ""); // no preset, no name
            EXPECT_EQ(e.stuGPS.emAntennasStatus, 0);
        });
}

} // namespace
