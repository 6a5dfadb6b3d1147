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

TEST(PointOfSaleEvents, KnowWhatACardPays) {
    using Event = DEV_EVENT_CONSUMPTION_EVENT_INFO;
    const std::string members = R"({
        "RecNo": 1, "BlockId": 2, "Type": "Exit", "Status": 1, "CardType": 19, "UserType": 8, "CardStatus": 3,
        "Method": 48, "CardNo": "c 4", "ReaderID": "r 5", "UserID": "u 6", "ErrorCode": -7, "SnapURL": "/a.jpg",
        "Similarity": 90, "EventType": 3, "ConsumptionAmount": 8, "RechargeAmount": 9,
        "TransactionSerialNumber": "t 10", "LastTransactionSerialNumber": "t 11", "ImageInfo": [
            {"Type": 5, "Offset": 12, "Length": 13, "Width": 14, "Height": 15}, {"Type": 6}, 3, 4, 5, 6, 7]})";
    expectEvent<Event>("ConsumptionEvent", 0x381, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nRecNo, e.nBlockId, e.emType, e.emStatus, e.emCardType, e.emUserType),
                  numbers(1, 2, 2, 1, 19, 8));
        EXPECT_EQ(numbers(e.nCardStatus, e.emMethod, e.nErrorCode, e.nSimilarity, e.emEventType),
                  numbers(3, 48, -7, 90, 3));
        EXPECT_EQ(numbers(e.nConsumptionAmount, e.nRechargeAmount), numbers(8, 9));
        EXPECT_STREQ(e.szCardNo, "c 4");
        EXPECT_STREQ(e.szReaderID, "r 5");
        EXPECT_STREQ(e.szUserID, "u 6");
        EXPECT_STREQ(e.szSnapURL, "/a.jpg");
        EXPECT_STREQ(e.szTransactionSerialNumber, "t 10");
        EXPECT_STREQ(e.szLastTransactionSerialNumber, "t 11");
        const ConsumptionImage& image = e.stuImageInfo[0];
        EXPECT_EQ(numbers(e.nImageInfoNum, image.emType, image.nOffset, image.nLength, image.nWidth,
                          image.nHeight, e.stuImageInfo[1].emType),
                  numbers(6, 5, 12, 13, 14, 15, -1));
    });
    const std::string unknown =
        R"({"Status": 2, "CardType": 20, "UserType": 9, "Method": 49, "EventType": 4})";
    expectEvent<Event>("ConsumptionEvent", 0x381, unknown, [](const Event& e) {
        EXPECT_EQ(numbers(e.emStatus, e.emCardType, e.emUserType, e.emMethod, e.emEventType),
                  numbers(-1, -1, -1, 0, -1));
    });
}

} // namespace
