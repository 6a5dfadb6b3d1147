/*
 * Checks the small parsers that event records share: pictures, ids, words that stand for numbers,
 * regions of points, and the source and goods of an event. Each test feeds them device text with
 * values that are missing, unknown or of the wrong type, and expects a defined result instead of
 * old memory. Pictures are placed in the fixture's heap and last as long as the test.
 */
#include "protocol/convert/records.h"
#include "protocol/convert/scene.h"

using namespace devcodec;
using namespace devcodec::test;
using testing::ElementsAre;

namespace {

using Scene = Records;

TEST_F(Scene, HasAPicture) {
    const auto image =
        deviceJson(R"({"Offset": 1, "Length": 2, "Width": 3, "Height": "4", "FilePath": "/a.jpg",
                                "IndexInData": 5, "SnapTime": 0})");
    const SCENE_IMAGE_INFO_EX* picture = MakeImageInfoWithSnapTime(image.root(), heap_);
    ASSERT_NE(picture, nullptr);
    EXPECT_EQ(picture->nOffset, 1U);
    EXPECT_EQ(picture->nLength, 2U);
    EXPECT_EQ(picture->nWidth, 3U);
    // The height came as the string "4", which is not taken for a number.
    EXPECT_EQ(picture->nHeight, 0U);
    EXPECT_STREQ(picture->szFilePath, "/a.jpg");
    EXPECT_EQ(picture->nIndexInData, 5);
    // A time of 0 is a real one, the start of 1970. A missing time leaves the year at 0, as below.
    EXPECT_EQ(picture->stuSnapTime.year, 1970U);

    // Even without any JSON there is a picture, so callers need not expect null. Its index of -1
    // tells it from a first picture at 0.
    const SCENE_IMAGE_INFO_EX* missing = MakeImageInfoWithSnapTime(json::Value(), heap_);
    ASSERT_NE(missing, nullptr);
    EXPECT_EQ(missing->nIndexInData, -1);
    EXPECT_EQ(missing->stuSnapTime.year, 0U);
}

TEST_F(Scene, HasIdsInItsExtensions) {
    const auto extension = deviceJson(R"({"EventLongID": "1-2", "AdditionalCode": 3})");
    // Filled beforehand, so that the empty code below shows that a number in place of a string
    // clears the old text.
    char id[52] = "old", code[36] = "old";
    ParseEventLongID(extension.root(), id);
    ParseAdditionalCode(extension.root(), code);
    EXPECT_STREQ(id, "1-2");
    EXPECT_STREQ(code, "");
}

TEST_F(Scene, HasWordsForItsKind) {
    const auto words =
        deviceJson(R"(["KuTrack", "GasColor", "traffic", "", 6, null, "Knife", "BatteryGroup"])");
    // Both lists go by the position of the word above. "Knife" is an item but no class, and
    // unknown words, the number 6 and null give 0 in either.
    const std::uint32_t classes[] = {26, 85, 0, 0, 0, 0, 0, 0}, items[] = {0, 0, 0, 0, 0, 0, 1, 99};
    for (int i = 0; i < 8; ++i) {
        EXPECT_EQ(ParseSceneClass(words.root()[i]), classes[i]) << i;
        EXPECT_EQ(GetXRayItemType(words.root()[i]), items[i]) << i;
    }
    EXPECT_EQ(ParseCallerType(deviceJson(R"({"Caller": "Security"})").root()), 3U);
    EXPECT_EQ(ParseCallerType(deviceJson("{}").root()), 0U);
}

TEST_F(Scene, HasRegionsOfPoints) {
    const auto points = deviceJson("[[1, 2], [3], null, [5, 70000, 7], [-8, 9]]");
    Point region[4] = {};
    // Items without two coordinates are skipped and leave no gap, so the fourth becomes region[1].
    // The region's size limits the items looked at, not the points kept: two places stay free, yet
    // the fifth isn't used.
    EXPECT_EQ(ParsePointArray16(points.root(), region), 2); // the fifth item is past the region
    EXPECT_THAT(xy(region[0]), ElementsAre(1, 2));
    // Coordinates keep their low 16 bits: 70000 - 65536 = 4464. The third number of that item is
    // ignored.
    EXPECT_THAT(xy(region[1]), ElementsAre(5, 4464));
    EXPECT_EQ(ParsePointArray16(json::Value(), region), 0);
}

TEST_F(Scene, HasACauseAndGoods) {
    const auto source = read(ParseEventSource, deviceJson(R"({"SrcEvent": "AlarmLocal", "SrcChannel": 5,
                                                        "SrcTime": "2026-05-06 07:08:09.250"})"));
    EXPECT_STREQ(source.szSrcEvent, "AlarmLocal");
    EXPECT_EQ(source.stuSrcTime.year, 2026U);
    EXPECT_EQ(source.stuSrcTime.millisecond, 250U);
    EXPECT_EQ(source.nSrcChannel, 5);

    const std::string name(40, 'x');
    const auto goods =
        read(ParseGoodsInfo, deviceJson(R"({"Price": 3, "Quantity": 1.5, "Amount": 4.5, "Unit": "kg",
                                                     "Name": ")" +
                                        name + "\"}"));
    // The 40 letters are cut to 31 in the short field, while the longer one beside it has them
    // all.
    EXPECT_EQ(goods.szName, name.substr(0, 31));
    EXPECT_EQ(goods.szNameEx, name);
    EXPECT_EQ(double{goods.dbPrice}, 3);
    EXPECT_EQ(double{goods.dbQuantity}, 1.5);
    EXPECT_EQ(double{goods.dbAmount}, 4.5);
    EXPECT_STREQ(goods.szUnit, "kg");
}

} // namespace
