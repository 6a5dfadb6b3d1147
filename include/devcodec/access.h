/* What devices at doors and gates tell of a passage, in events and in their records. */
#ifndef DEVCODEC_ACCESS_H
#define DEVCODEC_ACCESS_H

#include <devcodec/common.h>

#pragma pack(push, 4)

/* The temperature of who passes. */
typedef struct ManTemperatureInfo {
    float fCurrentTemperature;
    int32_t emTemperatureUnit; /* this and emTempType: 0 to 2 as the device sends it; -1 another */
    int32_t bIsOverTemperature;
    int32_t emTempType;
    uint8_t byReserved[256];
} ManTemperatureInfo;
DEVCODEC_LAYOUT(ManTemperatureInfo, 272, emTempType, 12);

/* Somebody who passes together with others. */
typedef struct AccessCompanion {
    char szCardNo[32];
    char szUserID[32];
    char szName[120];
    uint8_t byReserved[256];
} AccessCompanion;
DEVCODEC_LAYOUT(AccessCompanion, 440, szName, 64);

/* A picture of somebody who passes, in the event's binary data. */
typedef struct AccessPassImage {
    uint32_t nOffset;
    uint32_t nLength;
    uint16_t nWidth;
    uint16_t nHeight;
    int32_t nType; /* 0 to 5 as the device sends it; -1 another */
    uint8_t byReserved[64];
} AccessPassImage;
DEVCODEC_LAYOUT(AccessPassImage, 80, nType, 12);

#pragma pack(pop)

#endif
