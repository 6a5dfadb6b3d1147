/* What an event shows of its scene: the whole picture, the event behind it, goods that were sold there. */
#ifndef DEVCODEC_SCENE_H
#define DEVCODEC_SCENE_H

#include <devcodec/common.h>

#pragma pack(push, 4)

/* A picture: in the event's binary data, or as a file on the device. */
typedef struct SCENE_IMAGE_INFO_EX {
    uint32_t nOffset;
    uint32_t nLength;
    uint32_t nWidth;
    uint32_t nHeight;
    char szFilePath[260];
    int32_t nIndexInData; /* which binary block holds the picture; -1 unknown */
    uint8_t byReserved1[48];
    DateTimeUtc stuSnapTime;
    uint8_t byReserved2[424];
} SCENE_IMAGE_INFO_EX;
DEVCODEC_LAYOUT(SCENE_IMAGE_INFO_EX, 788, stuSnapTime, 328);

/* The event that led to this one. */
typedef struct EventSourceInfo {
    char szSrcEvent[32];
    DateTimeUtc stuSrcTime;
    int32_t nSrcChannel;
    uint8_t byReserved[512];
} EventSourceInfo;
DEVCODEC_LAYOUT(EventSourceInfo, 584, nSrcChannel, 68);

/* An item of a point-of-sale receipt. */
typedef struct GoodsInfo {
    char szName[32];
    double dbPrice;
    double dbQuantity;
    double dbAmount;
    char szUnit[8];
    char szNameEx[128]; /* the same name with more room */
    uint8_t byReserved[128];
} GoodsInfo;
DEVCODEC_LAYOUT(GoodsInfo, 320, szNameEx, 64);

#pragma pack(pop)

#endif
