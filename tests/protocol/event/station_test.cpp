/*
 * Checks events from stations: passengers with prams, big baggage or evaded tickets, and the
 * sections of a tram. JSON members go through expectEvent, which hands the filled structure to a
 * lambda. The first test runs one text through three event names, as they share a structure and
 * differ in their codes.
 */
#include "protocol/event/events.h"

#include <devcodec/event/station.h>

using namespace devcodec::test;

namespace {

TEST(StationEvents, WatchPassengers) {
    using Event = DEV_EVENT_PRAM_DETECTION_INFO;
    const std::string members = R"({"Class": "Normal", "DetectRegion": [[1, 2], [3], null, [4, 5, 6]],
        "Objects": [{"ObjectID": 7}]})";
    // The first pair spells out its type, and the braced pairs after it take that type from it.
    for (const auto& [name, code] :
         {std::pair{"PramDetection", 0x312}, {"BigBaggageDetection", 0x314}, {"TicketEvadeDetection", 0x316}})
        expectEvent<Event>(name, code, members, [](const Event& e) {
            EXPECT_EQ(numbers(e.emClass, e.nObjectNum, e.stuObjects[0].nObjectID), numbers(7, 1, 7));
            const Point* region = e.stuDetectRegion;
            // Entries that are no points keep their place as zeros, so the count is 4: [3] and
            // null give 0, 0, and [4, 5, 6] gives its first two numbers.
            EXPECT_EQ(numbers(e.nDetectRegionNum, region[0], region[1], region[2], region[3]),
                      numbers(4, 1, 2, 0, 0, 0, 0, 4, 5));
        });
}

TEST(StationEvents, CountTheSectionsOfATram) {
    using Event = DEV_EVENT_TRAM_CAR_SECTIONS_DETECTION_INFO;
    expectEvent<Event>(
        "TramCarSectionsDetection", 0x27e, R"({"CarSections": 4, "Sequence": -3})",
        [](const Event& e) { EXPECT_EQ(numbers(e.nCarSections, e.nSequence), numbers(4, -3)); });
}

} // namespace
