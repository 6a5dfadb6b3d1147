/* Crowds: where they are, how dense they are, and how their people stand or lie.
 *
 *   0x121  DensityDetection           DEV_EVENT_DENSITYDETECTION_INFO
 *   0x22c  CrowdDetection             DEV_EVENT_CROWD_DETECTION_INFO
 *   0x395  CrowdLevelDetection        DEV_EVENT_CROWD_LEVEL_DETECTION_INFO
 *   0x482  PoseExceptionNumDetection  DEV_EVENT_POSE_EXCEPTION_NUM_DETECTION_INFO
 *   0x4d3  CrowdPostureDetection      DEV_EVENT_CROWD_POSTURE_DETECTION_INFO
 *   0x4d4  VehiclePostureDetection    DEV_EVENT_VEHICLE_POSTURE_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_CROWD_H
#define DEVCODEC_EVENT_CROWD_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_DENSITYDETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[16];
    uint8_t byReserved2[48];
    int32_t nDetectRegionNum;
    Point stuDetectRegion[88];
    uint32_t emClass;
    uint8_t byReserved3[128];
    int32_t nUnit;
    int32_t nValue;
    uint8_t byReserved4[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved5[604];
} DEV_EVENT_DENSITYDETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_DENSITYDETECTION_INFO, 12424, nImageInfoNum, 11816);

typedef struct CrowdInfo {
    Point stuCenter;
    uint32_t nRadius;
    uint8_t byReserved[1024];
} CrowdInfo;
DEVCODEC_LAYOUT(CrowdInfo, 1032, nRadius, 4);

typedef struct CrowdRegionInfo {
    uint32_t nRegionID;
    uint32_t nPeopleNum;
    char szName[32];
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    char szNameEx[64]; /* the same name with more room */
    uint8_t byReserved[844];
} CrowdRegionInfo;
DEVCODEC_LAYOUT(CrowdRegionInfo, 1032, szNameEx, 124);

typedef struct CrowdRectInfo {
    Point stuRect[2]; /* two opposite corners */
    uint8_t byReserved[32];
} CrowdRectInfo;
DEVCODEC_LAYOUT(CrowdRectInfo, 40, stuRect, 0);

typedef struct DEV_EVENT_CROWD_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nEventID;
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nAction;
    int32_t nAlarmMask; /* 1, 2 or both, as the device sends it */
    char szName[128];
    int32_t nCrowdNum;
    int32_t nRegionNum;
    CrowdInfo stuCrowdList[5];
    CrowdRegionInfo stuRegionList[8];
    char szEventLongID[52];
    uint8_t byReserved1[80];
    int32_t nCrowdRectNum;
    CrowdRectInfo stuCrowdRectList[5];
    uint32_t nGlobalPeopleNum;
    EventImageItem* pstuImages;
    int32_t nImageNum;
    uint8_t byReserved2[4];
    int32_t bRealUTC;
    uint8_t byReserved3[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved4[1020];
    int32_t nObjectRectNum;
    uint8_t byReserved5[4];
    ShortRect* pstuObjectRects;
    uint8_t byReserved6[672];
} DEV_EVENT_CROWD_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CROWD_DETECTION_INFO, 15720, pstuObjectRects, 15040);

typedef struct DEV_EVENT_POSE_EXCEPTION_NUM_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nRuleID;
    char szName[128];
    char szClass[16];
    uint32_t nEventID;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[128];
    double dbPTS;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    int32_t nPostureTypeNum;
    uint32_t emPostureType[32]; /* 0 unknown, 1 lying, 2 upright, 3 bent, 4 sits on the ground, 5 sits on a
                                 * chair */
    uint8_t byReserved[1028];
} DEV_EVENT_POSE_EXCEPTION_NUM_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_POSE_EXCEPTION_NUM_DETECTION_INFO, 91880, emPostureType, 90724);

typedef struct NET_CROWD_POSTURE_REGION {
    uint32_t nRegionID;
    uint32_t nRuleID;
    char szName[32];
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    uint32_t nPeopleNum;
    char szNameEx[64]; /* the same name with more room */
    uint8_t byReserved[960];
} NET_CROWD_POSTURE_REGION;
DEVCODEC_LAYOUT(NET_CROWD_POSTURE_REGION, 1152, szNameEx, 128);

typedef struct DEV_EVENT_CROWD_POSTURE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[16];
    double dbPTS;
    uint32_t nPresetID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    char szTriggerMode[32];
    char szGroupName[128];
    uint32_t nRankResult;
    uint32_t nDetectNum;
    uint32_t nPixelPercent;
    int32_t nObjectRectNum;
    ShortRect stuObjectRects[5000];
    int32_t bEventOnlyForReview;
    int32_t nRegionNum;
    NET_CROWD_POSTURE_REGION stuRegionList[8];
    uint8_t byReserved[1024];
} DEV_EVENT_CROWD_POSTURE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CROWD_POSTURE_DETECTION_INFO, 51776, stuRegionList, 41536);

typedef struct DEV_EVENT_VEHICLE_POSTURE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[16];
    double dbPTS;
    uint32_t nPresetID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    char szTriggerMode[32];
    char szVehicleGroupName[128];
    uint32_t nVehicleRankResult;
    uint32_t nVehicleDetectNum;
    uint8_t byReserved[1024];
} DEV_EVENT_VEHICLE_POSTURE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_VEHICLE_POSTURE_DETECTION_INFO, 2544, nVehicleDetectNum, 1516);

typedef struct DEV_EVENT_CROWD_LEVEL_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    uint32_t nEventID;
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    uint32_t nPresetID;
    uint32_t emTriggerMode; /* 0 unknown, 1 adaptive, 2 custom */
    uint32_t nCrowdDetectNum;
    uint32_t nCrowdRankResult;
    uint8_t byReserved1[4];
    char szCrowdGroupName[128];
    uint8_t byReserved2[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    int32_t bRealUTC;
    DateTimeUtc stuRealUTC;
    uint8_t byReserved3[2044];
} DEV_EVENT_CROWD_LEVEL_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CROWD_LEVEL_DETECTION_INFO, 2536, stuRealUTC, 456);

#pragma pack(pop)

#endif
