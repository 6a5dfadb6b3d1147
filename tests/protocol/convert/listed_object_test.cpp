#include "protocol/convert/listed_object.h"
#include "protocol/convert/records.h"

using namespace devcodec;
using namespace devcodec::test;
using testing::ElementsAre;

namespace {

using ListedObjects = Records;

TEST_F(ListedObjects, TakeEveryMember) {
    const auto object =
        deviceJson(R"({"ObjectID": 4000000000, "RelativeID": 2, "Action": "Move", "UniformStyle": 3,
        "BoundingBox": [1, 2, 3, 4], "OriginalBoundingBox": [5, 6, 7, 8], "Center": [9, 10], "Confidence": 11,
        "GEObjectType": {"TypeIndex": 12, "TypeName": "Cone"}, "MainColor": [13, 14, 271, 16],
        "Image": {"Offset": 17, "Length": 18, "Width": 19, "Height": 20, "FilePath": "/a.jpg"},
        "CurrentTimeStamp": {"UTC": 1700000000, "UTCMS": 250}, "ObjectType": "NonMotor", "Sequence": 21,
        "Score": 22})");

    const TrackedObject tracked = read(ParseTrackedObject, object);
    EXPECT_EQ(tracked.nObjectID, 4000000000U);
    EXPECT_EQ(tracked.nRelativeID, 2U);
    EXPECT_EQ(tracked.emAction, 2U);
    EXPECT_EQ(tracked.nUniformStyle, 3U);
    EXPECT_EQ(tracked.stuBoundingBox.bottom, 4);
    EXPECT_EQ(tracked.stuOriginalBoundingBox.left, 5);
    EXPECT_THAT(xy(tracked.stuCenter), ElementsAre(9, 10));

    const AnythingObject anything = read(ParseAnythingObject, object);
    EXPECT_EQ(anything.nObjectID, 4000000000U);
    EXPECT_EQ(anything.nTypeIndex, 12U);
    EXPECT_STREQ(anything.szTypeName, "Cone");
    EXPECT_EQ(anything.nConfidence, 11U);
    EXPECT_EQ(anything.emAction, 2U);
    EXPECT_THAT(sides(anything.stuBoundingBox), ElementsAre(1, 2, 3, 4));
    EXPECT_THAT(sides(anything.stuOriginalBoundingBox), ElementsAre(5, 6, 7, 8));
    EXPECT_THAT(xy(anything.stuCenter), ElementsAre(9, 10));
    EXPECT_EQ(anything.bMainColor, 1U);
    EXPECT_THAT(anything.byMainColor, ElementsAre(13, 14, 15, 16));
    EXPECT_THAT((std::array{anything.nImageOffset, anything.nImageLength, anything.nImageWidth,
                            anything.nImageHeight}),
                ElementsAre(17, 18, 19, 20));
    EXPECT_STREQ(anything.szImageFilePath, "/a.jpg");
    EXPECT_EQ(anything.stuCurrentTime.utc, 1700000000U);
    EXPECT_EQ(anything.stuCurrentTime.millisecond, 250U);

    const PackObject package = read(ParsePackObject, object);
    EXPECT_EQ(package.nObjectID, 4000000000U);
    EXPECT_EQ(package.emObjectType, 15U);
    EXPECT_THAT(sides(package.stuBoundingBox), ElementsAre(1, 2, 3, 4));
    EXPECT_THAT(xy(package.stuCenter), ElementsAre(9, 10));

    const BulletHole hole = read(ParseBulletHole, object);
    EXPECT_EQ(hole.nObjectID, -294967296);
    EXPECT_STREQ(hole.szObjectType, "NonMotor");
    EXPECT_THAT(sides(hole.stuBoundingBox), ElementsAre(1, 2, 3, 4));
    EXPECT_THAT(xy(hole.stuCenter), ElementsAre(9, 10));
    EXPECT_EQ(hole.nSequence, 21);
    EXPECT_EQ(hole.nScore, 22);

    const FaceBodyObject face = read(ParseFaceBodyObject, object);
    EXPECT_EQ(face.nObjectID, 4000000000U);
    EXPECT_EQ(face.nRelativeID, 2U);
    EXPECT_STREQ(face.szObjectType, "NonMotor");
    EXPECT_THAT(sides(face.stuBoundingBox), ElementsAre(1, 2, 3, 4));
    EXPECT_THAT(sides(face.stuOriginalBoundingBox), ElementsAre(5, 6, 7, 8));
}

TEST_F(ListedObjects, KnowLivestock) {
    const auto pig = read(ParseLivestockObject, deviceJson(R"({"ObjectID": 1, "Category": "Pig",
        "BoundingBox": [2, 3, 4, 5], "ObjectWeight": 6, "MotionStatus": 7, "InoutRegion": 8, "ResultType": 9,
        "ImageData": {"Offset": 10}})"));
    EXPECT_EQ(numbers(pig.nObjectID, pig.emCategory, pig.stuBoundingBox, pig.nObjectWeight),
              numbers(1, 1, 2, 3, 4, 5, 6));
    EXPECT_EQ(numbers(pig.nMotionStatus, pig.nInoutRegion, pig.nResultType), numbers(7, 8, 9));
    EXPECT_EQ(numbers(pig.stuImageData.nOffset, pig.stuImageData.nIndexInData), numbers(10, -1));
    EXPECT_EQ(read(ParseLivestockObject, deviceJson(R"({"Category": "Cat"})")).emCategory, 0U);
}

TEST_F(ListedObjects, TakeTheirWordsAsTheyAreWritten) {
    const auto lower = deviceJson(R"({"Action": "move", "ObjectType": "human", "Category": "rat"})");
    EXPECT_EQ(read(ParseTrackedObject, lower).emAction, 0U);
    EXPECT_EQ(read(ParseAnythingObject, lower).emAction, 0U);
    EXPECT_EQ(read(ParsePackObject, lower).emObjectType, 0U);
    EXPECT_EQ(read(ParseAnimalObject, lower).emCategory, 0U);
}

TEST_F(ListedObjects, TakeTheirPlaceFromArraysOfOtherSizes) {
    const auto five = deviceJson(R"({"BoundingBox": [1, 2, 3, 4, 5], "Center": [6, 7, 8]})");
    EXPECT_THAT(sides(read(ParseBulletHole, five).stuBoundingBox), ElementsAre(1, 2, 3, 4));
    EXPECT_THAT(xy(read(ParseBulletHole, five).stuCenter), ElementsAre(6, 7));
    EXPECT_THAT(sides(read(ParsePackObject, five).stuBoundingBox), ElementsAre(0, 0, 0, 0));
    const auto three = deviceJson(R"({"BoundingBox": [1, 2, 3], "Center": [6]})");
    EXPECT_THAT(sides(read(ParseBulletHole, three).stuBoundingBox), ElementsAre(0, 0, 0, 0));

    const auto start =
        read(ParseHighTossStartPoint, deviceJson(R"({"BelongBox": [[1, 2], [3], [5, 6, 7], [8, 9],
        [10, 11], [12, 13]], "BoxInfo": "Floor 7", "Point": [14, 15]})"));
    EXPECT_THAT(xy(start.stuBelongBox[0]), ElementsAre(1, 2));
    EXPECT_THAT(xy(start.stuBelongBox[1]), ElementsAre(3, 0));
    EXPECT_THAT(xy(start.stuBelongBox[2]), ElementsAre(5, 6));
    EXPECT_THAT(xy(start.stuBelongBox[3]), ElementsAre(8, 9));
    EXPECT_STREQ(start.szBoxInfo, "Floor 7");
    EXPECT_THAT(xy(start.stuPoint), ElementsAre(14, 15));
}

} // namespace
