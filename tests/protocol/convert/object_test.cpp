#include "protocol/convert/object.h"
#include "protocol/convert/records.h"

using namespace devcodec;
using namespace devcodec::test;
using testing::ElementsAre;

namespace {

using MsgObject = Records;

TEST_F(MsgObject, TakesEveryMember) {
    const KZ_MSG_OBJECT o = read(ParseMsgObject, deviceText("msg_object.json"));
    EXPECT_EQ(o.nObjectID, 1);
    EXPECT_EQ(o.nRelativeID, -2);
    EXPECT_STREQ(o.szObjectType, "Vehicle");
    EXPECT_STREQ(o.szObjectSubType, "SaloonCar");
    EXPECT_EQ(o.nConfidence, 90);
    EXPECT_EQ(o.nAction, 1);
    EXPECT_THAT(sides(o.BoundingBox), ElementsAre(1, 2, 3, 4));
    EXPECT_THAT(xy(o.Center), ElementsAre(-5, 7));
    EXPECT_EQ(o.nPolygonNum, 3);
    EXPECT_THAT(xy(o.Contour[1]), ElementsAre(0, 0));
    EXPECT_THAT(xy(o.Contour[2]), ElementsAre(3, 4));
    EXPECT_EQ(o.rgbaMainColor, 0xFF000080);
    EXPECT_EQ(o.bColor, 1);
    EXPECT_STREQ(o.szText, "K 1");
    EXPECT_STREQ(o.szSubText, "sub");
    EXPECT_EQ(o.bShotFrame, 1);
    EXPECT_EQ(o.bPicEnble, 1);
    EXPECT_EQ(o.stPicInfo.dwOffSet, 11U);
    EXPECT_EQ(o.stPicInfo.dwFileLenth, 12U);
    EXPECT_EQ(o.stPicInfo.wWidth, 13);
    EXPECT_EQ(o.stPicInfo.wHeight, 14);
    EXPECT_EQ(o.stPicInfo.nIndexInData, 1U);
    EXPECT_STREQ(o.stPicInfo.pszFilePath, "/mnt/dvr/1.jpg");
    EXPECT_EQ(o.stuCurrentTime.year, 1970U);
    EXPECT_EQ(o.stuCurrentTime.millisecond, 250U);
    EXPECT_EQ(o.stuCurrentTime.utc, 1U);
    EXPECT_EQ(o.stuStartTime.year, 0U);
    EXPECT_EQ(o.stuStartTime.millisecond, 251U);
    EXPECT_EQ(o.stuEndTime.year, 2065U);
    EXPECT_EQ(o.byTimeType, 1);
    EXPECT_THAT(sides(o.stuOriginalBoundingBox), ElementsAre(21, 22, 23, 24));
    EXPECT_THAT(sides(o.stuSignBoundingBox), ElementsAre(31, 32, 33, 34));
    EXPECT_EQ(o.dwCurrentSequence, 41U);
    EXPECT_EQ(o.dwBeginSequence, 42U);
    EXPECT_EQ(o.dwEndSequence, 43U);
    EXPECT_EQ(std::int64_t{o.nBeginFileOffset}, 9007199254740993);
    EXPECT_EQ(std::int64_t{o.nEndFileOffset}, 0);
    EXPECT_THAT(o.byColorSimilar, ElementsAre(80, 0, 0, 0, 0, 0, 0, 20));
    EXPECT_THAT(o.byUpperBodyColorSimilar, ElementsAre(0, 1, 0, 0, 0, 0, 0, 0));
    EXPECT_THAT(o.byLowerBodyColorSimilar, ElementsAre(0, 0, 0, 0, 0, 0, 2, 0));
    EXPECT_EQ(o.wColorLogoIndex, 51);
    EXPECT_EQ(o.wSubBrand, 52);
    EXPECT_EQ(o.wBrandYear, 53);
}

TEST_F(MsgObject, HasDefaultsForWhatIsMissing) {
    for (const char* missing : {"null", "{}", "[1, 2]", R"({"MainColor": [1, 2, 3], "Image": null})"}) {
        SCOPED_TRACE(missing);
        KZ_MSG_OBJECT o = read(ParseMsgObject, deviceJson(missing));
        EXPECT_EQ(o.rgbaMainColor, 0xFEFEFC00);
        EXPECT_EQ(o.stPicInfo.nIndexInData, UINT32_MAX);
        o.rgbaMainColor = o.stPicInfo.nIndexInData = 0;
        const KZ_MSG_OBJECT zero{};
        EXPECT_EQ(std::memcmp(&o, &zero, sizeof o), 0);
    }
    const KZ_MSG_OBJECT o = read(ParseMsgObject, deviceJson(R"({"Image": {"FilePath": 5}})"));
    EXPECT_EQ(o.bPicEnble, 1);
    EXPECT_TRUE(o.stPicInfo.pszFilePath == nullptr);
}

TEST_F(MsgObject, KeepsToItsFields) {
    std::string contour = "[0, 0]";
    for (int i = 1; i < 20; ++i) contour += ", [" + std::to_string(i) + ", 0]";
    const std::string longText(200, 'x'), wideText = longText.substr(0, 60) + "\u4e2d\u6587";
    const KZ_MSG_OBJECT o =
        read(ParseMsgObject,
             deviceJson("{\"Contour\": [" + contour + "], \"ObjectType\": \"" + longText +
                        "\", \"Category\": \"" + wideText +
                        R"(", "BoundingBox": [1, 2, 3, 4, 5], "OriginalBoundingBox": [1, 2, 3, 4, 5]})"));
    EXPECT_EQ(o.nPolygonNum, 16);
    EXPECT_EQ(o.Contour[15].nx, 15);
    EXPECT_EQ(o.szObjectType, longText.substr(0, 127));
    EXPECT_EQ(o.szObjectSubType, longText.substr(0, 60)); // no half character at the end
    EXPECT_EQ(o.BoundingBox.bottom, 4);
    EXPECT_EQ(o.stuOriginalBoundingBox.bottom, 0);
}

// Devices of several generations send these members in their own ways.
TEST_F(MsgObject, ExtendedRecordsDifferInAFewMembers) {
    const auto object = deviceJson(R"({
        "ObjectID": -1, "Category": "x", "Text": "K 1", "MainColor": [1, 2, 3, 4],
        "LowerBodyColor": [5, 6, 7, 8], "Image": {"QulityScore": 60}, "EndSequence": 43,
        "Person": {"Stature": 180, "Direction": "RightToLeft"}, "TextRegionID": 9, "SubText": "sub"})");
    const MsgObjectEx ex = read(ParseMsgObjectEx, object);
    EXPECT_EQ(ex.dwSize, sizeof ex);
    EXPECT_EQ(ex.nObjectID, -1);
    EXPECT_EQ(ex.stPicInfo.byQulityScore, 60);
    const KZ_MSG_OBJECT_EX2 ex2 = read(ParseMsgObjectEx2, object);
    EXPECT_EQ(ex2.dwSize, sizeof ex2);
    EXPECT_EQ(ex2.nObjectID, 0);
    EXPECT_EQ(ex2.stPicInfo.byQulityScore, 0);

    const auto expectShared = [](const auto& o) {
        EXPECT_STREQ(o.szText, "K 1");
        EXPECT_EQ(o.rgbaMainColor, 0x01020304U);
        EXPECT_EQ(o.bLowerBodyColor, 1);
        EXPECT_EQ(o.rgbaLowerBodyColor, 0x05060708U);
        EXPECT_EQ(o.dwEndSequence, 43U);
        EXPECT_EQ(o.nPersonStature, 180);
        EXPECT_EQ(o.emPersonDirection, 2);
        EXPECT_STREQ(o.szSubText, "sub");
        EXPECT_EQ(o.nTextRegionID, 9U);
    };
    expectShared(ex);
    expectShared(ex2);
}

TEST_F(MsgObject, Ex2TakesEveryMemberOfItsOwn) {
    const KZ_MSG_OBJECT_EX2 o = read(ParseMsgObjectEx2, deviceText("msg_object_ex2.json"));
    EXPECT_EQ(o.nSynopsisSpeed, 1U);
    EXPECT_EQ(o.nSynopsisSize, 2U);
    EXPECT_EQ(o.bSynopsisDirection, 1);
    EXPECT_THAT(xy(o.stuSynopsisDirection[1]), ElementsAre(3, 4));
    EXPECT_STREQ(o.szSerialUUID, "serial");
    EXPECT_EQ(o.wColorLogoIndex, 3);
    EXPECT_EQ(o.emCategoryType, 1);
    EXPECT_STREQ(o.szInductiveVehicleType, "inductive");
    EXPECT_STREQ(o.szTextDirection, "up");
    EXPECT_STREQ(o.szQRCode, "qr");
    EXPECT_STREQ(o.szObjectUUID, "object");
    EXPECT_EQ(o.nCloseDistance, 4U);
    EXPECT_EQ(o.nSpeed, -5);
    EXPECT_STREQ(o.szVehicleIDNumber, "vin");
    EXPECT_EQ(o.nCarTripLineDirection, 6U);
    EXPECT_EQ(o.emCargoState, 7);
    EXPECT_STREQ(o.szTrafficUUID, "0123456789abcdef0123456789abcdef");
    EXPECT_EQ(double{o.dbLongitude}, 120.5);
    EXPECT_EQ(double{o.dbLatitude}, -30.5);
    EXPECT_EQ(o.nElevation, -8);
    EXPECT_EQ(o.nPlateEvaluation, 9U);

    ASSERT_TRUE(o.pstuFusionInfo != nullptr);
    EXPECT_EQ(o.pstuFusionInfo->nRadarDistance, 1U);
    EXPECT_EQ(o.pstuFusionInfo->nObjectSource, -1);
    EXPECT_EQ(double{o.pstuFusionInfo->dbSpeed}, 2.5);
    EXPECT_EQ(double{o.pstuFusionInfo->dbLatitude}, 3.5);

    ASSERT_TRUE(o.pstuVehicleEx != nullptr);
    const VehicleExtension& vehicle = *o.pstuVehicleEx;
    EXPECT_STREQ(vehicle.szBrandYearText, "2020");
    EXPECT_EQ(vehicle.byVehicleSignConfidence, 44); // the low byte
    EXPECT_EQ(vehicle.nBelongID, 10U);
    EXPECT_EQ(vehicle.nAttachmentNum, 2U);
    EXPECT_EQ(vehicle.stuAttachment[0].emType, 4U);
    EXPECT_EQ(vehicle.stuAttachment[0].stuRect.bottom, 4);
    EXPECT_EQ(vehicle.stuAttachment[1].emType, 0U);
    EXPECT_EQ(vehicle.stuAttachment[1].stuRect.left, 0);
    EXPECT_THAT(vehicle.stuCarWindowBox, ElementsAre(-1, 2, 3, 4));

    ASSERT_EQ(o.nVAOExtraDangerInfoNum, 2U);
    const DangerSignInfo& sign = o.pstuVAOExtraDangerInfo[1];
    EXPECT_EQ(sign.stuBoundingBox.bottom, 4);
    EXPECT_STREQ(sign.szText, "33 1203");
    EXPECT_STREQ(sign.szNumberMeanings, "flammable");
}

TEST_F(MsgObject, TakesItsColorFromAWord) {
    const auto words = deviceJson(R"(["Red", "Purple", "red", "", 5, "Black"])");
    KZ_MSG_OBJECT o{};
    ParseColorName(words.root()[0], o);
    EXPECT_EQ(o.rgbaMainColor, 0xFF000000);
    EXPECT_EQ(o.bColor, 1);
    o.bColor = 0;
    for (int i = 1; i < 5; ++i) ParseColorName(words.root()[i], o);
    EXPECT_EQ(o.rgbaMainColor, 0xFF000000);
    EXPECT_EQ(o.bColor, 0);
    ParseColorName(words.root()[5], o);
    EXPECT_EQ(o.rgbaMainColor, 0U);
}

} // namespace
