/* What a device tells of itself: that it turned to day or night, that it was shaken, that its clock was set.
 *
 *   0x436  IRCUTModeSwitch     NET_DEV_EVENT_IRCUT_MODE_SWITCH_INFO
 *   0x44f  TimeChangeForQmSDK  NET_DEV_EVENT_TIME_CHANGE_INFO
 *   0x4e3  ShakeDetection      DEV_EVENT_SHAKE_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_DEVICE_STATE_H
#define DEVCODEC_EVENT_DEVICE_STATE_H

#include <devcodec/event/common.h>

#pragma pack(push, 4)

/* A camera's infrared filter was switched. */
typedef struct NET_DEV_EVENT_IRCUT_MODE_SWITCH_INFO {
    int32_t nChannelID;
    int32_t nAction;
    uint8_t byReserved1[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t emMode;  /* 0 unknown, 1 automatic, 2 day, 3 night */
    int32_t emState; /* 0 unknown, 1 day, 2 night */
    uint8_t byReserved2[512];
} NET_DEV_EVENT_IRCUT_MODE_SWITCH_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_IRCUT_MODE_SWITCH_INFO, 704, emState, 188);

typedef struct NET_DEV_EVENT_TIME_CHANGE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTime stuBeforeModifyTime;
    DateTime stuModifiedTime;
    char szSN[32];
    DateTimeUtc stuUTC;
    uint8_t byReserved[1020];
} NET_DEV_EVENT_TIME_CHANGE_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_TIME_CHANGE_INFO, 2208, stuUTC, 1152);

typedef struct DEV_EVENT_SHAKE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint8_t byReserved[1020];
} DEV_EVENT_SHAKE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SHAKE_DETECTION_INFO, 2128, stuUTC, 1072);

#pragma pack(pop)

#endif
