/* Tills: what they sell, as receipt and picture show it, what lies on their scales, and what cards pay.
 *
 *   0x236  POSExchange                DEV_EVENT_POS_EXCHANGE_INFO
 *   0x269  WeighingPlatformDetection  DEV_EVENT_WEIGHING_PLATFORM_DETECTION_INFO
 *   0x381  ConsumptionEvent           DEV_EVENT_CONSUMPTION_EVENT_INFO */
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

typedef struct ConsumptionImage {
    int32_t emType; /* 0 to 5 as the device sends it; -1 unknown */
    uint32_t nOffset;
    uint32_t nLength;
    uint32_t nWidth;
    uint32_t nHeight;
    uint8_t byReserved[64];
} ConsumptionImage;
DEVCODEC_LAYOUT(ConsumptionImage, 84, nHeight, 16);

/* A card, or somebody's face, pays or is charged at a terminal. */
typedef struct DEV_EVENT_CONSUMPTION_EVENT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    int32_t bRealUTC;
    DateTimeUtc stuRealUTC;
    uint32_t nRecNo;
    uint32_t nBlockId;
    uint32_t emType;    /* 0 unknown, 1 entry, 2 exit */
    int32_t emStatus;   /* this and the next two: as the device sends it; -1 unknown */
    int32_t emCardType; /* 0 to 19 */
    int32_t emUserType; /* 0 to 8 */
    uint32_t nCardStatus;
    int32_t emMethod; /* 1 to 48 as the device sends it; 0 unknown */
    char szCardNo[16];
    char szReaderID[32];
    char szUserID[12];
    int32_t nErrorCode;
    char szSnapURL[128];
    uint32_t nSimilarity;
    int32_t emEventType; /* 0 to 3 as the device sends it; -1 unknown */
    uint32_t nConsumptionAmount;
    uint32_t nRechargeAmount;
    char szTransactionSerialNumber[128];
    int32_t nImageInfoNum;
    ConsumptionImage stuImageInfo[6];
    char szLastTransactionSerialNumber[128];
    uint8_t byReserved[900];
} DEV_EVENT_CONSUMPTION_EVENT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CONSUMPTION_EVENT_INFO, 2128, szLastTransactionSerialNumber, 1100);

#pragma pack(pop)

#endif
