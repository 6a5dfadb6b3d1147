/* Rivers and other waters: how fast they flow, and garbage on their banks.
 *
 *   0x37b  WaterSpeedDetection        DEV_EVENT_WATER_SPEED_DETECTION_INFO
 *   0x4e6  RiversideGarbageDetection  DEV_EVENT_RIVERSIDE_GARBAGE_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_WATER_H
#define DEVCODEC_EVENT_WATER_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>

#pragma pack(push, 4)

/* The speed of water between two points. */
typedef struct WaterSpeedInfo {
    float fSpeed;
    float fDistance;
    Point stuStartPoint;
    Point stuEndPoint;
    float fPhysicalCoordinates[3];
    uint8_t byReserved[108];
} WaterSpeedInfo;
DEVCODEC_LAYOUT(WaterSpeedInfo, 136, fPhysicalCoordinates, 16);

typedef struct DEV_EVENT_WATER_SPEED_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nEventID;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t emEventType; /* 0 unknown, 1 real, 2 alarm */
    uint32_t nPresetID;
    char szPresetName[64];
    WaterSpeedInfo stuWaterSpeeds[50];
    int32_t nWaterSpeedNum;
    uint32_t emStatus; /* 1 to 3 as the device sends it; 0 unknown */
    ImageInfo stuOriginalImage;
    uint8_t byReserved1[44];
    ImageInfo stuSceneImage;
    uint8_t byReserved2[44];
    float fWaterFlowValue;
    float fSecSpeedValue;
    float fWaterLevel;
    uint32_t nAlarmLevel;
    uint8_t byReserved3[1012];
} DEV_EVENT_WATER_SPEED_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_WATER_SPEED_DETECTION_INFO, 8232, nAlarmLevel, 7216);

typedef struct DEV_EVENT_RIVERSIDE_GARBAGE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    char szName[128];
    char szClass[16];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    double dbPTS;
    uint32_t nEventID;
    int32_t nPresetID;
    KZ_MSG_OBJECT_EX2 stuObjects[100];
    int32_t nObjectNum;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint8_t byReserved[1024];
} DEV_EVENT_RIVERSIDE_GARBAGE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_RIVERSIDE_GARBAGE_DETECTION_INFO, 279592, stuDetectRegion, 278488);

#pragma pack(pop)

#endif
