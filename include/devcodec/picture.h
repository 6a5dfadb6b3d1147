/* Where an event's or a reply's pictures are, and GPS positions.
 *
 * A picture is a part of the event's binary data (nOffset, nLength), or a file on the device. nIndexInData
 * tells which block of the data holds it, and is -1 when the device doesn't say. */
#ifndef DEVCODEC_PICTURE_H
#define DEVCODEC_PICTURE_H

#include <devcodec/common.h>

#pragma pack(push, 4)

typedef struct ImageInfo {
    uint32_t nOffset;
    uint32_t nLength;
    uint32_t nWidth;
    uint32_t nHeight;
    int32_t nIndexInData;
} ImageInfo;
DEVCODEC_LAYOUT(ImageInfo, 20, nIndexInData, 16);

typedef struct ImageInfoWithPath {
    uint32_t nOffset;
    uint32_t nLength;
    uint32_t nWidth;
    uint32_t nHeight;
    char szFilePath[260];
    int32_t nIndexInData;
} ImageInfoWithPath;
DEVCODEC_LAYOUT(ImageInfoWithPath, 280, nIndexInData, 276);

typedef struct ImageInfoWithId {
    uint32_t nOffset;
    uint32_t nLength;
    uint32_t nWidth;
    uint32_t nHeight;
    char szFilePath[260];
    int32_t nIndexInData;
    char szImageID[42];
    uint8_t reserved[466];
} ImageInfoWithId;
DEVCODEC_LAYOUT(ImageInfoWithId, 788, szImageID, 280);

/* The picture of a detected object or of a person. */
typedef struct PicInfo {
    uint32_t dwOffSet;
    uint32_t dwFileLenth;
    uint16_t wWidth;
    uint16_t wHeight;
    uint8_t reserved1[4];
    char* pszFilePath; /* may be null */
    uint8_t bIsDetected;
    uint8_t reserved2[2];
    uint8_t byQulityScore;
    Point stuPoint;
    uint32_t nIndexInData;
    uint8_t reserved3[4];
} PicInfo;
DEVCODEC_LAYOUT(PicInfo, 40, nIndexInData, 32);

/* A person's picture in a face database, with the state of its features. */
typedef struct PersonImageInfoEx {
    uint32_t nOffset;
    uint32_t nLength;
    uint32_t nWidth;
    uint32_t nHeight;
    int32_t bIsDetected;
    uint8_t reserved1[4];
    char* pszFilePath; /* may be null */
    char szPictureID[32];
    int32_t nFeatureState;
    int32_t nFeatureErrCode;
    int32_t nPicOperate; /* one more than the device's number; 0 when it gives none */
    uint8_t reserved2[20];
} PersonImageInfoEx;
DEVCODEC_LAYOUT(PersonImageInfoEx, 96, nPicOperate, 72);

typedef struct PictureRecord {
    int32_t bIsDetected;
    uint32_t nOffset;
    uint32_t nLength;
    uint32_t nWidth;
    uint32_t nHeight;
    char szFilePath[256];
    char szPictureID[32];
    uint32_t nFeatureState;
    uint32_t nFeatureErrCode;
    uint32_t nPicOperate;
    int32_t nIndexInData;
} PictureRecord;
DEVCODEC_LAYOUT(PictureRecord, 324, nIndexInData, 320);

typedef struct CandidateImageInfo {
    int32_t nOffset;
    int32_t nLength;
    uint16_t nWidth;
    uint16_t nHeight;
    char szFilePath[64];
    uint8_t bIsDetected;
    uint8_t reserved[11];
} CandidateImageInfo;
DEVCODEC_LAYOUT(CandidateImageInfo, 88, bIsDetected, 76);

typedef struct DetectedImageInfo {
    int32_t nOffset;
    int32_t nLength;
    int32_t nWidth;
    int32_t nHeight;
    int32_t bIsDetected;
    char szFilePath[256];
} DetectedImageInfo;
DEVCODEC_LAYOUT(DetectedImageInfo, 276, szFilePath, 20);

typedef struct ImageFileBrief {
    uint32_t nLength;
    uint32_t nWidth;
    uint32_t nHeight;
    uint8_t reserved[4];
    char szFilePath[256];
} ImageFileBrief;
DEVCODEC_LAYOUT(ImageFileBrief, 272, szFilePath, 16);

typedef struct HumanImageBrief {
    uint32_t nLength;
    uint32_t nWidth;
    uint32_t nHeight;
    char szFilePath[260];
} HumanImageBrief;
DEVCODEC_LAYOUT(HumanImageBrief, 272, szFilePath, 12);

typedef struct GpsInfo {
    uint32_t nLongitude; /* millionths of a degree */
    uint32_t nLatitude;
    double dbAltitude;
    double dbSpeed;
    double dbBearing;
    uint8_t reserved[8];
} GpsInfo;
DEVCODEC_LAYOUT(GpsInfo, 40, dbBearing, 24);

typedef struct GpsPosition {
    uint32_t nLongitude; /* as the device gives it */
    uint32_t nLatitude;
    double dbAltitude;
} GpsPosition;
DEVCODEC_LAYOUT(GpsPosition, 16, dbAltitude, 8);

#pragma pack(pop)

#endif
