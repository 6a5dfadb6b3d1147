#include "protocol/event/events.h"

#include <devcodec/event/city.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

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
        EXPECT_THAT((std::array{x(0), x(1), x(2), x(3)}), region == Region::exact ? ElementsAre(1, 5, 0, 0)
                                                          : region == Region::slots
                                                              ? ElementsAre(1, 0, 5, 0)
                                                              : ElementsAre(1, 5, 7, 0));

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

TEST(CityEvents, TakeEveryMemberOfTheirStructure) {
    expectCity<DEV_EVENT_SHOP_PRESENCE_INFO>("ShopPresence", 0x246, Region::exact);
    expectCity<DEV_EVENT_WASTE_DUMPED_INFO>("WasteDumped", 0x247, Region::exact);
    expectCity<DEV_EVENT_FLOW_BUSINESS_INFO>("FlowBusiness", 0x24e, Region::packed);
    expectCity<DEV_EVENT_CITY_NON_MOTOR_PARKING_INFO>("CityNonMotorParking", 0x250, Region::packed);
    expectCity<DEV_EVENT_MATERIALS_STAY_INFO>("MaterialsStay", 0x253, Region::packed);
    expectCity<DEV_EVENT_HOLD_UMBRELLA_INFO>("HoldUmbrella", 0x25e, Region::slots);
    expectCity<DEV_EVENT_GARBAGE_EXPOSURE_INFO>("GarbageExposure", 0x25f, Region::slots);
    expectCity<DEV_EVENT_DUSTBIN_OVERFLOW_INFO>("DustbinOverflow", 0x260, Region::slots);
    expectCity<DEV_EVENT_DOOR_FRONT_DIRTY_INFO>("DoorFrontDirty", 0x261, Region::slots);
    expectCity<DEV_EVENT_STREET_SUNCURE_INFO>("StreetSuncure", 0x347, Region::slots);
    expectCity<DEV_EVENT_OUTDOOR_AD_INFO>("OutdoorAD", 0x348, Region::slots);
    expectCity<DEV_EVENT_HUDDLE_MATERIAL_INFO>("HuddleMaterial", 0x349, Region::slots);
}

TEST(CityEvents, FindBanners) {
    using Event = DEV_EVENT_BANNER_DETECTION_INFO;
    const std::string members = R"({
        "Class": "City", "DetectRegion": [[1, 2], [3], null, [4, 5]], "Objects": [{"ObjectID": 6}], "PresetID": 7,
        "Extension": {"EventLongID": "0a1b"}, "SceneImage": {"Offset": 8}})";
    expectEvent<Event>("BannerDetection", 0x23b, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.emClass, e.nDetectRegionNum, e.stuDetectRegion[1]), numbers(25, 2, 4, 5));
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].nObjectID, e.nPresetID), numbers(1, 6, 7));
        EXPECT_EQ(numbers(e.bSceneImage, e.pstuSceneImage->nOffset), numbers(1, 8));
        EXPECT_STREQ(e.szEventLongID, "0a1b");
    });
}

TEST(CityEvents, KnowAShopsObjectsHoweverTheyAreSent) {
    const struct {
        std::string objects;
        int first, inList, count;
    } cases[] = {
        {R"("Object": {"ObjectID": 1}, "Objects": [{"ObjectID": 2}])", 1, 2, 1},
        {R"("Object": {"ObjectID": 1})", 1, 1, 1},
        {R"("Objects": [{"ObjectID": 2}, {"ObjectID": 3}])", 2, 2, 2},
        {R"("Objects": [])", 0, 0, 0},
    };
    for (const auto& c : cases) {
        using Event = DEV_EVENT_SHOP_PRESENCE_INFO;
        expectEvent<Event>("ShopPresence", 0x246, "{" + c.objects + "}", [&](const Event& e) {
            EXPECT_EQ(e.stuObject.nObjectID, c.first);
            EXPECT_EQ(e.stuObjects[0].nObjectID, c.inList);
            EXPECT_EQ(e.nObjectNum, c.count);
            EXPECT_EQ(e.bMosaicImage, 0);
            EXPECT_EQ(e.pstuMosaicImage->nIndexInData, -1); // there for every event
        });
    }
}

TEST(CityEvents, KnowWhoCarriesTrash) {
    using Event = DEV_EVENT_PERSON_CARRY_TRASH_BAG_INFO;
    expectEvent<Event>("PersonCarryTrashBag", 0x427, deviceFile("city_event.json"), [](const Event& e) {
        EXPECT_EQ(numbers(e.nRuleId, e.nPresetID, e.nViolationDuration), numbers(9, 3, 60));
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[1].nObjectID), numbers(2, 102));
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[2].nx), numbers(4, 5)); // slots
        EXPECT_STREQ(e.szPresetName, "Market Street");
        EXPECT_STREQ(e.szSourceID, "0a1b");
        EXPECT_STREQ(e.szRuleName, "Dustbins");
    });
}

TEST(CityEvents, FindPlasticBagsAndBoards) {
    using Bag = NET_DEV_EVENT_GARBAGE_PLASTICBAG_INFO;
    expectEvent<Bag>("GarbagePlasticbag", 0x459, R"({"DetectRegion": [[1, 2, 3], [4]]})", [](const Bag& e) {
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[1]),
                  numbers(2, 1, 2, 4, 0));
    });
    using Board = DEV_EVENT_ILLEGAL_AD_BOARD_DETECTION_INFO;
    expectEvent<Board>("IllegalADBoardDetection", 0x48e, R"({"DetectRegion": [[1, 2, 3], [4, 5]]})",
                       [](const Board& e) {
                           EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[1]),
                                     numbers(2, 0, 0, 4, 5));
                       });
}

} // namespace
