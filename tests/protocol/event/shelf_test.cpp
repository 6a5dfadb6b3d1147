#include "protocol/event/events.h"

#include <devcodec/event/shelf.h>

using namespace devcodec::test;

namespace {

TEST(ShelfEvents, KnowWhatIsOnAShelf) {
    using Shelf = DEV_EVENT_INTELLI_SHELF_INFO;
    expectEvent<Shelf>("IntelliShelf", 0x277, R"({"AreaID": 4, "Percent": 5})",
                       [](const Shelf& e) { EXPECT_EQ(numbers(e.nAreaID, e.nPercent), numbers(4, 5)); });

    using Cigarettes = NET_DEV_EVENT_CIGARETTE_CASE_DETECTION_INFO;
    const std::string members =
        R"({"Class": "ConveyerBelt", "CigaretteCase": [0, {"CigaretteType": "Blue", "CigaretteNum": 6}]})";
    const auto look = [](const void* structure) {
        const auto& e = *static_cast<const Cigarettes*>(structure);
        EXPECT_EQ(numbers(e.stuUTC.second, e.stuUTC.millisecond, e.nUTCMS, e.emClass),
                  numbers(20, 0, 250, 73));
        EXPECT_EQ(numbers(e.nCigaretteCaseNum, e.stuCigaretteCases[1].nCigaretteNum), numbers(2, 6));
        EXPECT_STREQ(e.stuCigaretteCases[1].szCigaretteType, "Blue");
    };
    expectEvent("CigaretteCaseDetection", 0x450, members, sizeof(Cigarettes), look);
}

} // namespace
