/* What apps on a device tell in their own way.
 *
 *   0x306  KzopCustom      DEV_EVENT_KZOP_CUSTOM_INFO
 *   0x307  KzopCustomOnce  DEV_EVENT_KZOP_CUSTOM_INFO */
#ifndef DEVCODEC_EVENT_CUSTOM_H
#define DEVCODEC_EVENT_CUSTOM_H

#include <devcodec/event/common.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_KZOP_CUSTOM_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nSourceIndex;
    uint8_t byReserved1[4];
    char szAppName[128];
    char szAppVersion[64];
    uint8_t byReserved2[1024];
    char szCustomData[4096]; /* the app's own text */
    double dbPTS;
    char szClass[32];
    uint8_t byReserved3[2008];
} DEV_EVENT_KZOP_CUSTOM_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_KZOP_CUSTOM_INFO, 7544, szClass, 5504);

#pragma pack(pop)

#endif
