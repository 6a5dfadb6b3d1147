// What tests of city management share: a device's text, and what its events take of it.
#pragma once

#include "protocol/event/events.h"

namespace devcodec::test {

// A region has four items, of which [3] is no point and [7, 8, 9] only for some events.
enum class Region { exact, slots, packed };

// Whatever the structure has of the device's text.
template <class Event>
void expectCity(const std::string& name, std::uint32_t code, Region region) {
    expectEvent<Event>(name, code, deviceFile("city_event.json"), [&](const Event& e) {
        EXPECT_EQ(e.emClass, 25U);
        EXPECT_EQ(e.nPresetID, 3U);
        EXPECT_STREQ(e.szPresetName, "Market Street");

        const auto x = [&](int i) { return e.stuDetectRegion[i].nx; };
        EXPECT_EQ(e.nDetectRegionNum, region == Region::exact ? 2U : region == Region::slots ? 4U : 3U);
        EXPECT_THAT((std::array{x(0), x(1), x(2), x(3)}),
                    region == Region::exact   ? testing::ElementsAre(1, 5, 0, 0)
                    : region == Region::slots ? testing::ElementsAre(1, 0, 5, 0)
                                              : testing::ElementsAre(1, 5, 7, 0));

        if constexpr (requires { e.stuObject; }) {
            EXPECT_EQ(e.stuObject.nObjectID, 100);
        }
        if constexpr (requires { e.stuObjects; }) {
            EXPECT_EQ(e.nObjectNum, 2U);
            EXPECT_STREQ(e.stuObjects[0].szObjectType, "Waste");
            EXPECT_EQ(e.stuObjects[1].nObjectID, 102);
            EXPECT_EQ(e.stuObjects[2].rgbaMainColor, 0U); // no object, no defaults
        }
        if constexpr (requires { e.nLevel; }) {
            EXPECT_EQ(e.nLevel, 2);
        }
        if constexpr (requires { e.szShopAddress; }) {
            EXPECT_STREQ(e.szShopAddress, "12 Market Street");
        }
        if constexpr (requires { e.nViolationDuration; }) {
            EXPECT_EQ(e.nViolationDuration, 60U);
        }
        if constexpr (requires { e.szSourceID; }) {
            EXPECT_STREQ(e.szSourceID, "0a1b");
        }
        if constexpr (requires { e.stuSceneImage; }) {
            EXPECT_EQ(e.stuSceneImage.nOffset, 11U);
        }
        if constexpr (requires { e.stuSceneImage.szFilePath; }) {
            EXPECT_STREQ(e.stuSceneImage.szFilePath, "/scene.jpg");
        }
        if constexpr (requires { e.pstuMosaicImage; }) {
            EXPECT_EQ(e.bMosaicImage + e.bAdvanceImage, 2);
            EXPECT_EQ(e.pstuMosaicImage->nOffset, 12U);
            EXPECT_EQ(e.pstuMosaicImage->nIndexInData, -1);
            EXPECT_EQ(e.pstuAdvanceImage->nOffset, 13U);
            EXPECT_EQ(e.pstuAdvanceImage->nIndexInData, 1);
        }
        if constexpr (requires { e.nVehicleSpeed; }) {
            EXPECT_EQ(e.nVehicleSpeed, 30);
            EXPECT_EQ(double{e.dbHeadingAngle}, 270.5);
        }
        if constexpr (requires { e.stuPosition; }) {
            const EventPosition position = e.stuPosition;
            EXPECT_EQ(double{position.dbLongitude[2]}, 30.5);
            EXPECT_EQ(double{position.dbLatitude[1]}, 11);
            EXPECT_EQ(double{position.dbLatitude[2]}, 0);
        }
        if constexpr (requires { e.nSecondEvaluation; }) {
            EXPECT_EQ(e.nSecondEvaluation, 1);
        }
        if constexpr (requires { e.pstuObjectsEx2; }) {
            EXPECT_EQ(e.bMisReport, 1);
            EXPECT_EQ(e.pstuObjectsEx2[1].nObjectID, 102);
        }
        if constexpr (requires { e.nRuleID; }) {
            EXPECT_EQ(e.nRuleID, 9U);
            EXPECT_STREQ(e.szRuleName, "Dustbins");
        }
        if constexpr (requires { e.nNoMotorNum; }) {
            EXPECT_EQ(e.nAlarmNum, 4);
            EXPECT_EQ(e.nNoMotorNum, 6);
        }
    });
}

} // namespace devcodec::test
