/* What a till sells, as it stands on the receipt and in the picture.
 *
 *   0x236  POSExchange  DEV_EVENT_POS_EXCHANGE_INFO */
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

#pragma pack(pop)

#endif
