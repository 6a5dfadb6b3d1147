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

TEST(PointOfSaleEvents, KnowWhatLiesOnTheScales) {
    using Event = DEV_EVENT_WEIGHING_PLATFORM_DETECTION_INFO;
    const std::string members = R"({"PresetID": -1,
        "Candidates": [{"Similarity": 2, "Type": 27}, {"Type": 28}, {"Type": -1}],
        "ImageInfo": {"Offset": 3, "Length": 4, "Width": 5, "Height": 6, "FilePath": "/a.jpg"},
        "FruitImage": {"Offset": 7}})";
    expectEvent<Event>("WeighingPlatformDetection", 0x269, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nPresetID, e.nCandidateNum, e.stuCandidates[0].nSimilarity), numbers(-1, 3, 2));
        EXPECT_EQ(numbers(e.stuCandidates[0].emType, e.stuCandidates[1].emType, e.stuCandidates[2].emType),
                  numbers(27, 0, 0));
        const WeighingImageInfo& image = e.stuImageInfo;
        EXPECT_EQ(numbers(image.nOffset, image.nLength, image.nWidth, image.nHeight, e.stuFruitImage.nOffset),
                  numbers(3, 4, 5, 6, 7));
        EXPECT_STREQ(image.szFilePath, "/a.jpg");
    });
}

} // namespace
