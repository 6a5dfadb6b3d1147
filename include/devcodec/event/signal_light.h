/* Traffic lights and LED screens that fail, as a camera sees them.
 *
 *   0x418  SignalLightOnDetection               NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO
 *   0x419  SignalLightFlashYellowDetection      NET_DEV_EVENT_SIGNAL_LIGHT_FLASHYELLOW_DETECTION_INFO
 *   0x41a  SignalLightNotBrightEnoughDetection  NET_DEV_EVENT_SIGNAL_LIGHT_NOBRIGHT_DETECTION_INFO
 *   0x41b  SignalLightBlockingDetection         NET_DEV_EVENT_SIGNAL_LIGHT_BLOCKING_DETECTION_INFO
 *   0x41c  SingleColorLightAlwaysOnDetection    NET_DEV_EVENT_SIGNAL_LIGHT_ALWAYSON_DETECTION_INFO
 *   0x41d  LEDScreenNotLightUpDetection         NET_DEV_EVENT_LEDSCREEN_NOTLIGHTUP_DETECTION_INFO
 *   0x41e  SignalLightOffDetection              NET_DEV_EVENT_SIGNAL_LIGHTOFF_DETECTION_INFO
 *   0x4c5  SignalLightSkewDetection             DEV_EVENT_SIGNAL_LIGHT_SKEW_DETECTION_INFO
 *   0x4e1  SignalLightSingleLampAlwaysOn        DEV_EVENT_SIGNAL_LIGHT_SINGLE_LAMP_ALWAYS_ON_INFO */
#ifndef DEVCODEC_EVENT_SIGNAL_LIGHT_H
#define DEVCODEC_EVENT_SIGNAL_LIGHT_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nUTCMS;
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    int32_t nSceneImageIndexInData;
    char szChannelId[260];
    SignalLightInfo stuLightInfo; /* not for single-colour lights and screens */
    uint8_t byReserved[740];
} NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO, 2016, stuLightInfo, 1256);
typedef NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO NET_DEV_EVENT_SIGNAL_LIGHT_FLASHYELLOW_DETECTION_INFO;
typedef NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO NET_DEV_EVENT_SIGNAL_LIGHT_NOBRIGHT_DETECTION_INFO;
typedef NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO NET_DEV_EVENT_SIGNAL_LIGHT_BLOCKING_DETECTION_INFO;
typedef NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO NET_DEV_EVENT_SIGNAL_LIGHT_ALWAYSON_DETECTION_INFO;
typedef NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO NET_DEV_EVENT_LEDSCREEN_NOTLIGHTUP_DETECTION_INFO;
typedef NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO NET_DEV_EVENT_SIGNAL_LIGHTOFF_DETECTION_INFO;

typedef struct DEV_EVENT_SIGNAL_LIGHT_SKEW_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[32];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    SignalLightSkewObject stuObject;
    uint8_t byReserved1[1020];
    ImageInfoWithPath stuSceneImage; /* only nIndexInData */
    uint8_t byReserved2[512];
    double dbPTS;
    char szChannelId[260];
    uint8_t byReserved3[1020];
} DEV_EVENT_SIGNAL_LIGHT_SKEW_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SIGNAL_LIGHT_SKEW_DETECTION_INFO, 4504, szChannelId, 3224);

typedef struct DEV_EVENT_SIGNAL_LIGHT_SINGLE_LAMP_ALWAYS_ON_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nGroupID;
    char szName[128];
    char szClass[16];
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    double dbPTS;
    char szChannelId[260];
    uint32_t nEventID;
    int32_t nDetectRegionNum;
    KZ_MSG_OBJECT stuObject;
    Point stuDetectRegion[20];
    ImageInfoWithPath stuSceneImage; /* only nIndexInData */
    uint8_t byReserved1[508];
    SignalLightInfo stuLightInfo;
    uint8_t byReserved2[1088];
} DEV_EVENT_SIGNAL_LIGHT_SINGLE_LAMP_ALWAYS_ON_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SIGNAL_LIGHT_SINGLE_LAMP_ALWAYS_ON_INFO, 4208, stuLightInfo, 3100);

#pragma pack(pop)

#endif
