#include "protocol/convert/picture.h"

#include <gtest/gtest.h>

using namespace devcodec;

namespace {

const auto scene = json::Document::read(R"({
    "Offset": 10, "Length": 3000000000, "Width": 70000, "Height": 1080, "IndexInData": 2,
    "FilePath": "/mnt/dvr/1.jpg", "ImageID": "scene-1", "PictureID": "p-1", "IsDetected": true,
    "FeatureState": 1, "FeatureErrCode": -2, "PicOperate": 0})");

TEST(Picture, EveryRecordTakesItsOwnFields) {
    ImageInfo info;
    ParseImageInfo(scene.root(), info);
    EXPECT_EQ(info.nOffset, 10U);
    EXPECT_EQ(info.nLength, 3000000000U);
    EXPECT_EQ(info.nWidth, 70000U);
    EXPECT_EQ(info.nHeight, 1080U);
    EXPECT_EQ(info.nIndexInData, 2);

    ImageInfoWithId withId;
    ParseImageInfoWithId(scene.root(), withId);
    EXPECT_EQ(withId.nHeight, 1080U);
    EXPECT_EQ(withId.nIndexInData, 2);
    EXPECT_STREQ(withId.szFilePath, "/mnt/dvr/1.jpg");
    EXPECT_STREQ(withId.szImageID, "scene-1");

    CandidateImageInfo candidate;
    ParseCandidateImageInfo(scene.root(), candidate);
    EXPECT_EQ(candidate.nWidth, 4464); // the low 16 bits
    EXPECT_STREQ(candidate.szFilePath, "/mnt/dvr/1.jpg");
    EXPECT_EQ(candidate.bIsDetected, 1);

    PictureRecord record;
    ParsePictureRecord(scene.root(), record);
    EXPECT_EQ(record.bIsDetected, 1);
    EXPECT_STREQ(record.szPictureID, "p-1");
    EXPECT_EQ(record.nFeatureState, 1U);
    EXPECT_EQ(record.nPicOperate, 0U);
    EXPECT_EQ(record.nIndexInData, 2);
}

TEST(Picture, PathsOfPersonsLiveInTheHeap) {
    Heap heap;
    PicInfo picture;
    ParsePersonImageInfo(scene.root(), heap, picture);
    EXPECT_EQ(picture.dwOffSet, 10U);
    EXPECT_EQ(picture.dwFileLenth, 3000000000U);
    EXPECT_EQ(picture.wWidth, 4464);
    EXPECT_EQ(picture.wHeight, 1080);
    EXPECT_STREQ(picture.pszFilePath, "/mnt/dvr/1.jpg");
    EXPECT_EQ(picture.bIsDetected, 1);
    EXPECT_EQ(picture.nIndexInData, 2U);

    PersonImageInfoEx person;
    ParsePersonImageInfoEx(scene.root(), heap, person);
    EXPECT_STREQ(person.pszFilePath, "/mnt/dvr/1.jpg");
    EXPECT_STREQ(person.szPictureID, "p-1");
    EXPECT_EQ(person.nFeatureErrCode, -2);
    EXPECT_EQ(person.nPicOperate, 1);
}

TEST(Picture, MissingMembersAreZero) {
    Heap heap;
    const auto sparse = json::Document::read(R"({"Offset": -5, "IsDetected": 1, "FilePath": 7})");
    for (const json::Value image : {sparse.root(), json::Value()}) {
        ImageInfoWithPath path = {7, 7, 7, 7, "seven", 7};
        ParseImageInfoWithPath(image, path);
        EXPECT_EQ(path.nOffset, 0U);
        EXPECT_EQ(path.nHeight, 0U);
        EXPECT_STREQ(path.szFilePath, "");
        EXPECT_EQ(path.nIndexInData, -1);

        PicInfo picture;
        ParsePersonImageInfo(image, heap, picture);
        EXPECT_EQ(picture.pszFilePath, nullptr);
        EXPECT_EQ(picture.bIsDetected, 0);
        EXPECT_EQ(picture.nIndexInData, UINT32_MAX);

        PersonImageInfoEx person;
        ParsePersonImageInfoEx(image, heap, person);
        EXPECT_EQ(person.nPicOperate, 0);
    }
}

TEST(Gps, ReadsDegreesMinutesSeconds) {
    struct Case {
        const char* dms;
        std::uint32_t millionths;
        double real;
    };
    const Case cases[] = {
        {"[120, 30, 0]", 120500000, 120500000},
        {"[116, 23, 17.1]", 116388083, 116388083.33333333},
        {"[0, 0, 36]", 9999, 10000},
        {"[120, 30]", 0, 0},
        {"120", 0, 0},
        {"[5000, 0, 0]", 0, 5e9},
        {"[0, 0, 1e300]", 0, 1e300 / 3600 * 1e6},
    };
    for (const Case& c : cases) {
        SCOPED_TRACE(c.dms);
        const auto gps = json::Document::read(
            std::string(R"({"Altitude": 1.5, "Bearing": 90, "Latitude": )") + c.dms + "}");
        GpsInfo position;
        ParseGpsInfo(gps.root(), position);
        EXPECT_EQ(position.nLatitude, c.millionths);
        EXPECT_EQ(position.nLongitude, 0U);
        EXPECT_EQ(position.dbAltitude, 1.5);
        EXPECT_EQ(position.dbBearing, 90);
        EXPECT_EQ(position.dbSpeed, 0);
        EXPECT_DOUBLE_EQ(ParseDmsCoordinateReal(gps["Latitude"]), c.real);
    }
}

TEST(Gps, ReadsPlainNumbers) {
    const auto gps = json::Document::read(R"({"Longitude": -5, "Latitude": 30, "Altitude": 2.5})");
    GpsPosition position;
    ParseGpsPosition(gps.root(), position);
    EXPECT_EQ(position.nLongitude, 0U);
    EXPECT_EQ(position.nLatitude, 30U);
    EXPECT_EQ(position.dbAltitude, 2.5);
    ParseGpsPositionSigned(gps.root(), position);
    EXPECT_EQ(position.nLongitude, 0xFFFFFFFBU);
}

TEST(Gps, CutsSecondsToTwoDecimals) {
    json::Document dms;
    PacketDmsCoordinate(dms.build(), 116.3880833);
    EXPECT_EQ(dms.root()[0].i32(), 116);
    EXPECT_EQ(dms.root()[1].i32(), 23);
    EXPECT_EQ(dms.root()[2].real(), 17.09);
}

} // namespace
