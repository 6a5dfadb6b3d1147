/* Traffic lights, lane indicators and LED screens that fail, as a camera or their own controller sees it.
 *
 *   0x379  TrafficLightFault                    DEV_EVENT_TRAFFIC_LIGHT_FAULT_INFO
 *   0x37a  TrafficLaneIndicatorFault            DEV_EVENT_TRAFFIC_LANE_INDICATOR_FAULT_INFO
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

/* The lights of each way stand in the order straight on, left, right, back. The values of nFaultTypes and
 * nHorizontalPedestrainFaultType are -1 when the device tells only others, and 0 when it tells none. */
typedef struct DEV_EVENT_TRAFFIC_LIGHT_FAULT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t bFaultStates[4][3]; /* the lowest bits of the device's mask */
    uint8_t byReserved1[512];
    int32_t bFaultTypes[4][4]; /* the lowest bits of nFaultTypes */
    uint32_t nFaultTypes[4];
    uint32_t nHorizontalPedestrainFaultType;
    uint8_t byReserved2[492];
    int32_t emDetectSource; /* 1 or 2 as the device sends it; 0 unknown */
    uint32_t nImageInfoNum;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    EVENT_COMM_INFO* pstuCommInfo;
    uint8_t byReserved3[1008];
} DEV_EVENT_TRAFFIC_LIGHT_FAULT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_LIGHT_FAULT_INFO, 2352, pstuCommInfo, 1336);

typedef struct LaneIndicatorFault {
    int32_t emLightDirection; /* 1 to 5 as the device sends it; 0 unknown */
    int32_t emLightState;     /* 1 or 2 as the device sends it; 0 unknown */
    int32_t emFaultType;      /* 1 to 4 as the device sends it; 0 unknown */
    uint8_t byReserved[512];
} LaneIndicatorFault;
DEVCODEC_LAYOUT(LaneIndicatorFault, 524, emFaultType, 8);

typedef struct DEV_EVENT_TRAFFIC_LANE_INDICATOR_FAULT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    LaneIndicatorFault stuLaneIndicators[5];
    int32_t nLaneIndicatorNum;
    uint8_t byReserved[1024];
} DEV_EVENT_TRAFFIC_LANE_INDICATOR_FAULT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_LANE_INDICATOR_FAULT_INFO, 3832, nLaneIndicatorNum, 2804);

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
