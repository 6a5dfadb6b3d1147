/* Rivers and other waters: how high they stand and how fast they flow, their colour, ships, what floats on
 * them, is drained into them or lies on their banks, and who wades or fishes there.
 *
 *   0x257  FloatingObjectDetection    DEV_EVENT_FLOATING_OBJECT_DETECTION_INFO
 *   0x258  ShipDetection              DEV_EVENT_SHIP_DETECTION_INFO
 *   0x25d  WaterLevelDetection        DEV_EVENT_WATER_LEVEL_DETECTION_INFO
 *   0x30d  WaterStageMonitor          DEV_EVENT_WATER_STAGE_MONITOR_INFO
 *   0x363  WaterColorDetection        DEV_EVENT_WATER_COLOR_DETECTION_INFO
 *   0x37b  WaterSpeedDetection        DEV_EVENT_WATER_SPEED_DETECTION_INFO
 *   0x390  FishingDetection           DEV_EVENT_FISHING_DETECTION_INFO
 *   0x407  DrainingDetection          DEV_EVENT_DRAINING_DETECTION_INFO
 *   0x46f  WadingDetection            DEV_EVENT_WADING_DETECTION_INFO
 *   0x4e6  RiversideGarbageDetection  DEV_EVENT_RIVERSIDE_GARBAGE_DETECTION_INFO
 *
 * WaterStageMonitor comes only as a result of an analysis task.
 *
 * emWaterColor: 0 unknown, 1 black, 2 red, 3 green, 4 yellow, 5 silver, 6 gray, 7 white, 8 maroon, 9 purple,
 * 10 fuchsia, 11 lime, 12 olive, 13 navy, 14 blue, 15 teal, 16 aqua, 17 orange, 18 pink, 19 brown, 20 dark
 * violet, 21 dim gray, 22 white smoke, 23 dark orange, 24 misty rose, 25 tomato, 26 gold, 27 dark olive
 * green, 28 chartreuse, 29 green yellow, 30 forest green, 31 sea green, 32 deep sky blue, 33 cyan, 34 light
 * green, 35 orange red. */
#ifndef DEVCODEC_EVENT_WATER_H
#define DEVCODEC_EVENT_WATER_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

/* Things that float on water. Where the device covers the rest of the picture, the mask lies in the
 * attachment. */
typedef struct DEV_EVENT_FLOATING_OBJECT_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    uint32_t nRepeat;
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[200];
    uint32_t emClass;
    int32_t nPresetID;
    uint8_t byReserved1[124];
    char szPresetName[64];
    int32_t bExistFloatingObject;
    int32_t emEventType; /* 0 unknown, 1 real, 2 alarm */
    float fCurrentRatio;
    float fAlarmThreshold;
    ImageInfo stuOriginalImage;
    uint8_t byReserved2[44];
    ImageInfo stuSceneImage;
    uint8_t byReserved3[44];
    uint32_t nMaskColNum;
    uint32_t nMaskOffset;
    uint32_t nMaskLength;
    uint8_t byReserved4[508];
    int32_t emDetectSenceType; /* 0 unknown, 1 normal, 2 bubbles */
    int32_t nImageInfoNum;
    uint8_t byReserved5[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    uint8_t byReserved6[3424];
} DEV_EVENT_FLOATING_OBJECT_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FLOATING_OBJECT_DETECTION_INFO, 143296, pstuImageInfo, 139864);

typedef struct DEV_EVENT_SHIP_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    uint32_t nRepeat;
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    int32_t emDirection; /* 0 unknown, 1 enter, 2 leave, 3 appear, 4 disappear */
    int32_t emAction;    /* 0 unknown, 1 inside, 2 cross, 3 appear, 4 disappear */
    char szSourceDevice[260];
    uint32_t nCount;
    int32_t nTrackPointNum;
    Point stuTrack[20];
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuObjects[200];
    int32_t nObjectNum;
    int32_t nTrackNum;
    TrackPoints stuTracks[200];
    uint32_t emClass;
    int32_t nPresetID;
    uint8_t byReserved1[124];
    char szPresetName[64];
    int32_t bExistShip;
    uint8_t byReserved2[4100];
} DEV_EVENT_SHIP_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SHIP_DETECTION_INFO, 160880, bExistShip, 156776);

/* What a gauge shows. */
typedef struct DEV_EVENT_WATER_LEVEL_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    uint32_t emClass;
    uint32_t nPresetID;
    uint8_t byReserved1[124];
    char szPresetName[64];
    char szObjectUUID[48];
    int32_t emEventType; /* 0 unknown, 1 real, 2 alarm */
    int32_t nStatus;
    int32_t emRulerColor; /* 0 other or unknown, 1 blue, 2 red */
    char szRulerNum[128];
    float fWaterLevel;
    float fHighLevel;
    float fLowLevel;
    uint8_t byReserved2[504];
    ImageInfo stuOriginalImage;
    uint8_t byReserved3[44];
    ImageInfo stuSceneImage;
    uint8_t byReserved4[44];
    int32_t bManual;
    int32_t nImageInfoNum;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    char szChannelName[256];
    int32_t nDetectMethod;
    int32_t nAlarmLevel;
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    uint8_t byReserved5[660];
} DEV_EVENT_WATER_LEVEL_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_WATER_LEVEL_DETECTION_INFO, 2280, nDetectRegionNum, 1616);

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

typedef struct DEV_EVENT_WATER_STAGE_MONITOR_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t emClass;
    int32_t emSceneType; /* 0 to 4 as the device sends it */
    uint8_t byReserved1[4];
    double dbMark; /* of the gauge, where the water stands */
    Point stuCrossPoint;
    int32_t nMaskColNum;
    int32_t nMaskOffset; /* of the mask itself, in the attachment */
    int32_t nMaskLength;
    uint8_t byReserved2[2040];
} DEV_EVENT_WATER_STAGE_MONITOR_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_WATER_STAGE_MONITOR_INFO, 2264, nMaskLength, 220);

typedef struct DEV_EVENT_WATER_COLOR_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    uint32_t emClass;
    char szName[128];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nEventID;
    uint8_t byReserved1[4];
    double dbPTS;
    uint32_t nUTC;
    uint32_t nUTCMS;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t nPresetID;
    uint32_t emWaterColor;
    ImageInfo stuOriginalImage;
    uint8_t byReserved2[44];
    ImageInfo stuSceneImage;
    uint8_t byReserved3[1072];
} DEV_EVENT_WATER_COLOR_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_WATER_COLOR_DETECTION_INFO, 1424, stuSceneImage, 332);

typedef struct DEV_EVENT_FISHING_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    char szClass[16];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nUTCMS;
    int32_t nObjectNum;
    KZ_MSG_OBJECT_EX2 stuObjects[100];
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t nPresetID;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint8_t byReserved[1024];
} DEV_EVENT_FISHING_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FISHING_DETECTION_INFO, 279320, stuSceneImage, 277508);

typedef struct DEV_EVENT_DRAINING_DETECTION_INFO {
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
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    int32_t nObjectNum;
    KZ_MSG_OBJECT_EX2 stuObjects[100];
    int32_t nPresetID;
    uint8_t byReserved[1028];
} DEV_EVENT_DRAINING_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_DRAINING_DETECTION_INFO, 278536, nPresetID, 277504);

typedef struct DEV_EVENT_WADING_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[16];
    double dbPTS;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[32];
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    int32_t nFullRegionNum;
    Point* pstuFullRegion; /* all points, however many */
    float fAlarmRatio;
    int32_t nSceneImageIndexInData;
    char szAlarmStatus[16];
    uint8_t byReserved[984];
} DEV_EVENT_WADING_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_WADING_DETECTION_INFO, 24528, szAlarmStatus, 23528);

#pragma pack(pop)

#endif
