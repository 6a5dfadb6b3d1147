/*
 * Checks what the callbacks of expectEvent see for JSON events about dumped waste, dustbins and
 * trash bags. A helper takes an event name, its numeric code and the members text, and the
 * callback compares fields of the structure that results. Structures that agree share one text
 * from city_event.json, and short texts written here cover malformed detection regions. numbers()
 * flattens a point into its two coordinates, so one comparison can cover counts, points and enum
 * values together.
 */
#include "protocol/event/city_events.h"

#include <devcodec/event/waste.h>

using namespace devcodec::test;

namespace {

TEST(WasteEvents, TakeWhatEventsOfCitiesHave) {
    expectCity<DEV_EVENT_WASTE_DUMPED_INFO>("WasteDumped", 0x247, Region::exact);
    expectCity<DEV_EVENT_GARBAGE_EXPOSURE_INFO>("GarbageExposure", 0x25f, Region::slots);
    expectCity<DEV_EVENT_DUSTBIN_OVERFLOW_INFO>("DustbinOverflow", 0x260, Region::slots);
}

// Whatever the structure has of the same text.
template <class Event>
void expectCollection(const std::string& name, std::uint32_t code) {
    expectEvent<Event>(name, code, deviceFile("city_event.json"), [](const Event& e) {
        EXPECT_EQ(numbers(e.nPresetID, e.nViolationDuration), numbers(3, 60));
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[1].nObjectID), numbers(2, 102));
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[2]), numbers(4, 5, 6)); // slots
        EXPECT_STREQ(e.szClass, "City");
        EXPECT_STREQ(e.szPresetName, "Market Street");
        EXPECT_STREQ(e.szSourceID, "0a1b");
        // The branch is discarded at instantiation for a structure without nRuleId, so one
        // template serves both kinds; a plain if would not compile there.
        if constexpr (requires { e.nRuleId; }) {
            EXPECT_EQ(e.nRuleId, 9U);
            EXPECT_STREQ(e.szRuleName, "Dustbins");
        }
    });
}

TEST(WasteEvents, TellHowPeopleBringIt) {
    expectCollection<DEV_EVENT_DUSTBIN_DETECTION_INFO>("DustbinDetection", 0x397);
    expectCollection<DEV_EVENT_DUSTBIN_RETREAT_INFO>("DustbinRetreat", 0x416);
    expectCollection<DEV_EVENT_WASTE_MIXED_INVEST_INFO>("WasteMixedInvest", 0x425);
    expectCollection<DEV_EVENT_UNBROKEN_TRASH_BAG_INFO>("UnbrokenTrashBag", 0x426);
    expectCollection<DEV_EVENT_PERSON_CARRY_TRASH_BAG_INFO>("PersonCarryTrashBag", 0x427);

    using Retreat = DEV_EVENT_DUSTBIN_RETREAT_INFO;
    expectEvent<Retreat>("DustbinRetreat", 0x416,
                         R"({"DetectRegion": [[1], null, [2, 65535, 3]], "PictureType": 4, "AlarmType": -5})",
                         [](const Retreat& e) {
                             // A null item keeps its slot, so the count is 3 and the last point
                             // stays at index 2. The lone 1 becomes (1, 0), the surplus 3 is
                             // dropped, and 65535 turns into -1 as a signed 16-bit value.
                             EXPECT_EQ(
                                 numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[2]),
                                 numbers(3, 1, 0, 2, -1));
                             EXPECT_EQ(numbers(e.nPictureType, e.nAlarmType), numbers(4, -5));
                         });
}

TEST(WasteEvents, FindWhatIsNotCoveredAndPlasticBags) {
    using Trash = DEV_EVENT_TRASH_WITHOUT_COVER_DETECTION_INFO;
    expectEvent<Trash>(
        "TrashWithoutCoverDetection", 0x373, deviceFile("city_event.json"), [](const Trash& e) {
            EXPECT_EQ(numbers(e.emClass, e.nGroupID, e.nCountInGroup, e.nIndexInGroup, e.nPresetID),
                      numbers(22, 7, 3, 2, 3));
            EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[1].nObjectID, e.stuSceneImage.nOffset),
                      numbers(2, 102, 11));
        });
    using Bag = NET_DEV_EVENT_GARBAGE_PLASTICBAG_INFO;
    expectEvent<Bag>("GarbagePlasticbag", 0x459, R"({"DetectRegion": [[1, 2, 3], [4]]})", [](const Bag& e) {
        // The surplus 3 is cut off and the missing second coordinate of [4] becomes 0; both points
        // still count.
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[1]),
                  numbers(2, 1, 2, 4, 0));
    });
}

} // namespace
