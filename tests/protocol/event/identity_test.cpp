#include "protocol/event/events.h"

#include <devcodec/event/identity.h>

using namespace devcodec::test;

namespace {

using Card = DEV_EVENT_CITIZEN_ID_CARD_INFO;
using Compare = DEV_EVENT_CITIZEN_PICTURE_COMPARE_INFO;

template <class Event>
void expectCard(const std::string& name, std::uint32_t code) {
    const std::string members = R"({
        "Citizen": "Ann", "Sex": 9, "Ethnicity": 1, "Minzu": 2, "Birth": "1990-05-06", "Address": "12 Street",
        "Number": "n1", "Authority": "City", "Start": "2020-01-02", "End": "2030-12-31"})";
    expectEvent<Event>(name, code, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.emSex, e.nEthnicity, e.bEndless), numbers(3, 1, 0));
        EXPECT_EQ(numbers(e.stuBirth.year, e.stuBirth.month, e.stuBirth.day), numbers(1990, 5, 6));
        EXPECT_EQ(numbers(e.stuStart.year, e.stuEnd.year, e.stuEnd.day), numbers(2020, 2030, 31));
        EXPECT_STREQ(e.szCitizen, "Ann");
        EXPECT_STREQ(e.szAddress, "12 Street");
        EXPECT_STREQ(e.szNumber, "n1");
        EXPECT_STREQ(e.szAuthority, "City");
    });
    const struct {
        std::string members;
        int sex, ethnicity, endless;
    } cases[] = {{R"("Sex": 2, "Minzu": 2, "End": "Endless")", 2, 2, 1},
                 {R"("Sex": 3, "End": "endless")", 0, 0, 0},
                 {R"("Sex": "1")", 0, 0, 0}};
    for (const auto& c : cases)
        expectEvent<Event>(name, code, "{" + c.members + "}", [&](const Event& e) {
            EXPECT_EQ(numbers(e.emSex, e.nEthnicity, e.bEndless, e.stuEnd.year),
                      numbers(c.sex, c.ethnicity, c.endless, 0));
        });
}

TEST(IdentityEvents, ReadIdentityCards) {
    expectCard<Card>("CitizenIDCard", 0x160);
    expectCard<Compare>("CitizenPictureCompare", 0x209);
    expectEvent<Card>("CitizenIDCard", 0x160, "{}", [](const Card& e) {
        EXPECT_EQ(numbers(e.nGroupID, e.nCountInGroup, e.nIndexInGroup), numbers(7, 3, 2));
    });
}

TEST(IdentityEvents, CompareAFaceWithItsCard) {
    const std::string members = R"({
        "CompareResult": true, "Similarity": 90, "Threshold": 80, "Score": 1, "EventGroupID": 2, "EventType": 3,
        "ImageInfo": [{"Offset": 4, "Length": 5, "Width": 6, "Height": 7}, {"Offset": 8}, {}],
        "ImageInfoEx": [{"Type": 1, "Offset": 9, "Length": 10, "Width": 11, "Height": 12}, {"Type": 5}],
        "Extension": {"EventLongID": "long"}, "CardNo": "c1", "CardNoArray": ["c1", "c2"], "CardType": 0,
        "CardTypeArray": [0, 4], "Method": 3, "Fingerprint": ["1", "2", "3", "4", "5", "6", "7", "8", "9"],
        "IDPhysicalNumber": "i1", "UserID": "u1", "CellPhone": "123", "CallNumber": "456",
        "BuildingNumber": "b1", "BuildingUnitNumber": "b2", "BuildingRoomNumber": "b3",
        "RespondentsName": "Bob", "VisitorNumber": 13, "StudentNum": "s1", "TrafficPlate": "K 1",
        "OilMass": 14.5, "FaceIndex": 15, "Mask": 2,
        "ManTemperatureInfo": {"CurrentTemperature": 36.5, "TemperatureUnit": 3, "IsOverTemperature": true}})";
    expectEvent<Compare>("CitizenPictureCompare", 0x209, members, [](const Compare& e) {
        EXPECT_EQ(
            numbers(e.bCompareResult, e.bySimilarity, e.byThreshold, e.nScore, e.nEventGroupID, e.nEventType),
            numbers(1, 90, 80, 1, 2, 3));
        const CitizenImageInfo& image = e.stuImageInfo[0];
        EXPECT_EQ(
            numbers(image.nOffset, image.nLength, image.nWidth, image.nHeight, e.stuImageInfo[1].nOffset),
            numbers(4, 5, 6, 7, 8));
        const CitizenImageInfoEx& ex = e.stuImageInfoEx[0];
        EXPECT_EQ(numbers(ex.nType, ex.nOffset, ex.nLength, ex.nWidth, ex.nHeight, e.stuImageInfoEx[1].nType),
                  numbers(1, 9, 10, 11, 12, -1));
        EXPECT_EQ(numbers(e.emCardType, e.nCardTypeNum, e.emCardTypes[0], e.emCardTypes[1], e.emMethod),
                  numbers(1, 2, 1, 5, 4));
        EXPECT_EQ(numbers(e.pstuCardNumbers->nCardNoNum, e.pstuFingerprints->nFingerprintNum), numbers(2, 8));
        EXPECT_EQ(numbers(e.nVisitorNumber, double{e.dbOilMass}, e.nFaceIndex, e.emMask),
                  numbers(13, 14.5, 15, 3));
        EXPECT_EQ(numbers(e.bManTemperature, e.stuManTemperature.fCurrentTemperature,
                          e.stuManTemperature.emTemperatureUnit, e.stuManTemperature.bIsOverTemperature),
                  numbers(1, 36.5, -1, 1));
        for (const auto& [got, expected] : {std::pair{e.szEventLongID, "long"},
                                            {e.szCardNo, "c1"},
                                            {e.pstuCardNumbers->szCardNo[1], "c2"},
                                            {e.pstuFingerprints->szFingerprints[7], "8"},
                                            {e.szIDPhysicalNumber, "i1"},
                                            {e.szUserID, "u1"},
                                            {e.szCellPhone, "123"},
                                            {e.szCallNumber, "456"},
                                            {e.szBuildingNumber, "b1"},
                                            {e.szBuildingUnitNumber, "b2"},
                                            {e.szBuildingRoomNumber, "b3"},
                                            {e.szRespondentsName, "Bob"},
                                            {e.szStudentNum, "s1"},
                                            {e.szTrafficPlate, "K 1"}})
            EXPECT_STREQ(got, expected);
    });
    expectEvent<Compare>("CitizenPictureCompare", 0x209, R"({"Mask": 3})", [](const Compare& e) {
        EXPECT_EQ(numbers(e.emMask, e.emMethod, e.emCardType, e.bManTemperature), numbers(0, 1, 0, 0));
        EXPECT_EQ(numbers(e.pstuCardNumbers->nCardNoNum, e.pstuFingerprints->nFingerprintNum), numbers(0, 0));
    });
}

TEST(IdentityEvents, ReadTagsAndPlayers) {
    using Tags = DEV_EVENT_RFID_INFO_INFO;
    expectEvent<Tags>("RFIDInfo", 0x166, R"({"RFID": ["t1", "a tag that is too long"]})", [](const Tags& e) {
        EXPECT_EQ(numbers(e.nState, e.nRFIDNum), numbers(0, 2)); // sent with "Start"
        EXPECT_STREQ(e.szRFID[0], "t1");
        EXPECT_STREQ(e.szRFID[1], "a tag that ");
    });
    using Player = DEV_EVENT_NET_PLAY_CHECK_INFO;
    const std::string player = R"({"IC": "i1", "NetBarName": "Bar", "NetBarID": "b1", "Address": "Street"})";
    expectEvent<Player>("NetPlayCheck", 0x162, player, [](const Player& e) {
        EXPECT_STREQ(e.szIC, "i1");
        EXPECT_STREQ(e.szNetBarName, "Bar");
        EXPECT_STREQ(e.szNetBarID, "b1");
        EXPECT_STREQ(e.szAddress, "Street");
    });
}

} // namespace
