/* Inspectors at a security check who don't pay attention. The four events have one structure.
 *
 *   0x374  SecurityInspectorLookAround  DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO
 *   0x375  SecurityInspectorLowerHead   DEV_EVENT_SECURITY_INSPECTOR_LOWER_HEAD_INFO
 *   0x376  SecurityInspectorTired       DEV_EVENT_SECURITY_INSPECTOR_TIRED_INFO
 *   0x377  SecurityInspectorYawn        DEV_EVENT_SECURITY_INSPECTOR_YAWN_INFO */
#ifndef DEVCODEC_EVENT_SECURITY_INSPECTOR_H
#define DEVCODEC_EVENT_SECURITY_INSPECTOR_H

#include <devcodec/event/common.h>

#pragma pack(push, 4)

typedef struct SecurityInspectorImage {
    int32_t nType; /* 0 or 1 as the device sends it; -1 another */
    uint32_t nOffset;
    uint32_t nLength;
    uint8_t byReserved[60];
} SecurityInspectorImage;
DEVCODEC_LAYOUT(SecurityInspectorImage, 72, nLength, 8);

typedef struct DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    char szUserName[32];
    SecurityInspectorImage stuImageInfo[32];
    int32_t nImageInfoNum;
    uint8_t byReserved[1024];
} DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO, 3544, nImageInfoNum, 2516);

typedef DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO DEV_EVENT_SECURITY_INSPECTOR_LOWER_HEAD_INFO;
typedef DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO DEV_EVENT_SECURITY_INSPECTOR_TIRED_INFO;
typedef DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO DEV_EVENT_SECURITY_INSPECTOR_YAWN_INFO;

#pragma pack(pop)

#endif
