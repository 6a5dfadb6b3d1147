/* What a till sells, as it stands on the receipt and in the picture, and what lies on its scales.
 *
 *   0x236  POSExchange                DEV_EVENT_POS_EXCHANGE_INFO
 *   0x269  WeighingPlatformDetection  DEV_EVENT_WEIGHING_PLATFORM_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_POINT_OF_SALE_H
#define DEVCODEC_EVENT_POINT_OF_SALE_H

#include <devcodec/event/common.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_POS_EXCHANGE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    char szDealNum[16];
    char szCardID[16];
    uint8_t byReserved1[4];
    int32_t nItemNum;
    GoodsInfo* pstuItems;
    Rect stuRect;
    int32_t nFrontColor[4];
    uint32_t nFontSize;
    uint8_t byReserved2[1020];
} DEV_EVENT_POS_EXCHANGE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_POS_EXCHANGE_INFO, 1288, nFontSize, 264);

/* What may lie on a weighing platform. */
typedef struct WeighingCandidate {
    uint32_t nSimilarity;
    int32_t emType; /* 0 to 27 as the device sends it */
    uint8_t byReserved[1024];
} WeighingCandidate;
DEVCODEC_LAYOUT(WeighingCandidate, 1032, emType, 4);

typedef struct WeighingImageInfo {
    uint32_t nOffset;
    uint32_t nLength;
    uint32_t nWidth;
    uint32_t nHeight;
    char szFilePath[260];
    uint8_t byReserved[512];
} WeighingImageInfo;
DEVCODEC_LAYOUT(WeighingImageInfo, 788, szFilePath, 16);

typedef struct DEV_EVENT_WEIGHING_PLATFORM_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t emClass;
    int32_t nPresetID;
    uint8_t byReserved1[124];
    int32_t nCandidateNum;
    WeighingCandidate stuCandidates[100];
    WeighingImageInfo stuImageInfo;
    WeighingImageInfo stuFruitImage;
    uint8_t byReserved2[1024];
} DEV_EVENT_WEIGHING_PLATFORM_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_WEIGHING_PLATFORM_DETECTION_INFO, 106120, stuFruitImage, 104308);

#pragma pack(pop)

#endif
