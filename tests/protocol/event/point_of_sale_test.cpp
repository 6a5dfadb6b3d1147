#include "protocol/event/events.h"

#include <devcodec/event/point_of_sale.h>

using namespace devcodec::test;

namespace {

TEST(PointOfSaleEvents, BringTheReceipt) {
    using Event = DEV_EVENT_POS_EXCHANGE_INFO;
    const std::string members = R"({"DealNum": "17", "CardID": "c18", "Rect": [1, 2, 3, 4],
        "FrontColor": [5, 6, 7, 8], "FontSize": 9, "ItemList": [{"Name": "Tea", "Price": 2.5}, {"Name": "Milk"}]})";
    expectEvent<Event>("POSExchange", 0x236, members, [](const Event& e) {
        EXPECT_STREQ(e.szDealNum, "17");
        EXPECT_STREQ(e.szCardID, "c18");
        EXPECT_EQ(numbers(e.stuRect, e.nFrontColor, e.nFontSize), numbers(1, 2, 3, 4, 5, 6, 7, 8, 9));
        EXPECT_EQ(numbers(e.nItemNum, double{e.pstuItems[0].dbPrice}), numbers(2, 2.5));
        EXPECT_STREQ(e.pstuItems[1].szNameEx, "Milk");
    });
    expectEvent<Event>("POSExchange", 0x236, R"({"ItemList": []})",
                       [](const Event& e) { EXPECT_EQ(e.nItemNum, 0); });
}

} // namespace
