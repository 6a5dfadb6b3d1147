/* Parking lots and other areas for vehicles: how full they are, and who drives in and out.
 *
 *   0x27b  CarDrivingInOut            DEV_EVENT_CAR_DRIVING_IN_OUT_INFO
 *   0x284  CongestionDetection        DEV_EVENT_CONGESTION_DETECTION_INFO
 *   0x285  VehicleLimitDetection      DEV_EVENT_VEHICLE_LIMIT_DETECTION_INFO
 *   0x297  ParkingLotStatusDetection  DEV_EVENT_PARKING_LOT_STATUS_DETECTION_INFO
 *   0x35b  TrafficParkingStatistics   DEV_EVENT_TRAFFIC_PARKING_STATISTICS_INFO
 *   0x36f  ParkingLimitDetection      DEV_EVENT_PARKING_LIMIT_DETECTION_INFO
 *
 * Types of spaces are 0 to 5 as the device sends them, -1 unknown. */
#ifndef DEVCODEC_EVENT_PARKING_LOT_H
#define DEVCODEC_EVENT_PARKING_LOT_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_CAR_DRIVING_IN_OUT_INFO {
    int32_t nChannelID;
    int32_t nEventID;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    EventFileInfo stuFileInfo;
    int32_t nSequence;
    int32_t nFrameSequence;
    int32_t nDrivingDirection;
    ImageInfoWithPath stuGlobalScene;
    uint8_t byReserved1[248];
    ImageInfoWithPath stuParkingImage;
    uint8_t byReserved2[248];
    char szParkingNum[32];
    EventImageItem stuImages[32];
    uint32_t nImageNum;
    uint8_t byReserved3[1024];
} DEV_EVENT_CAR_DRIVING_IN_OUT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CAR_DRIVING_IN_OUT_INFO, 12440, nImageNum, 11412);

/* How many vehicles stand in a part of the lot. */
typedef struct ParkingLotStatusInfo {
    char szName[32];
    int32_t nID;
    uint32_t nParkedNumber;
    int32_t emChangeStatus; /* 0 to 2 as the device sends it; -1 unknown */
    uint8_t byReserved[252];
} ParkingLotStatusInfo;
DEVCODEC_LAYOUT(ParkingLotStatusInfo, 296, emChangeStatus, 40);

typedef struct DEV_EVENT_PARKING_LOT_STATUS_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    uint32_t emClass;
    DateTimeUtc stuUTC;
    double dbPTS;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t nSequence;
    int32_t nParkingStatusNum;
    ParkingLotStatusInfo stuParkingStatus[100];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    EventImageItem stuImages[32];
    int32_t nImageNum;
    uint8_t byReserved[1024];
} DEV_EVENT_PARKING_LOT_STATUS_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PARKING_LOT_STATUS_DETECTION_INFO, 40320, nImageNum, 39292);

typedef struct ParkingAreaInfo {
    char szName[32];
    uint32_t nCount;
    int32_t emSpaceType;
    int32_t nRemainCnt;
    uint8_t byReserved[104];
} ParkingAreaInfo;
DEVCODEC_LAYOUT(ParkingAreaInfo, 148, nRemainCnt, 40);

typedef struct ParkingSpaceState {
    char szParkNo[32];
    int32_t emSpaceType;
    int32_t bUsed;
    uint8_t byReserved[256];
} ParkingSpaceState;
DEVCODEC_LAYOUT(ParkingSpaceState, 296, bUsed, 36);

/* An area or a space that became one of another type. */
typedef struct ParkingUpdateInfo {
    int32_t emType; /* 0 or 1, for areas of vehicles also 2, as the device sends it; -1 unknown */
    char szName[32];
    int32_t emBeforeUpdateType;
    int32_t emAfterUpdateType;
    uint8_t byReserved[256];
} ParkingUpdateInfo;
DEVCODEC_LAYOUT(ParkingUpdateInfo, 300, emAfterUpdateType, 40);

typedef struct DEV_EVENT_TRAFFIC_PARKING_STATISTICS_INFO {
    int32_t nAction;
    int32_t nChannelID;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    ParkingAreaInfo stuAreas[10];
    int32_t nAreaNum;
    ParkingSpaceState stuSpaces[99];
    int32_t nSpaceNum;
    int32_t emStatisticsMode; /* 0 unknown, 1 areas, 2 spaces */
    ParkingUpdateInfo stuUpdates[99];
    int32_t nUpdateNum;
    uint8_t byReserved1[4];
    EventImageItem* pstuImages;
    int32_t nImageNum;
    uint8_t byReserved2[4];
    int32_t bRealUTC;
    uint8_t byReserved3[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved4[1020];
    int32_t bCrossFlag;
    uint32_t nCrossNum;
    uint32_t nCrossDesId[5];
    int32_t nCrossDesIdNum;
    uint8_t byReserved5[976];
} DEV_EVENT_TRAFFIC_PARKING_STATISTICS_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_PARKING_STATISTICS_INFO, 62776, nCrossDesIdNum, 61796);

/* ParkingLotStatusInfo in short. */
typedef struct ParkingStatusInfo {
    int32_t nID;
    char szName[32];
    uint32_t nParkedNumber;
    int32_t emChangeStatus; /* 0 to 2 as the device sends it; -1 unknown */
} ParkingStatusInfo;
DEVCODEC_LAYOUT(ParkingStatusInfo, 44, emChangeStatus, 40);

typedef struct DEV_EVENT_PARKING_LIMIT_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    int32_t nEventID;
    uint32_t emClass; /* as in rules: see rule/list.h */
    uint32_t nRuleID;
    uint32_t nSequence;
    ParkingStatusInfo stuParkingStatus[100];
    int32_t nParkingStatusNum;
    uint8_t byReserved[1028];
} DEV_EVENT_PARKING_LIMIT_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PARKING_LIMIT_DETECTION_INFO, 5632, nParkingStatusNum, 4600);

typedef struct DEV_EVENT_CONGESTION_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    EventFileInfo stuFileInfo;
    uint32_t emClass;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t nPresetID;
    char szPresetName[64];
    uint32_t nAlarmMask;
    uint32_t nVehicleQuantity;
    uint32_t nQueueLength;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[32];
    uint32_t nCrowdRankResult;
    uint8_t byReserved[1020];
} DEV_EVENT_CONGESTION_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CONGESTION_DETECTION_INFO, 1472, nCrowdRankResult, 448);

typedef struct DEV_EVENT_VEHICLE_LIMIT_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    EventFileInfo stuFileInfo;
    uint32_t emClass;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t nPresetID;
    char szPresetName[64];
    uint32_t nVehicleQuantity;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[32];
    int32_t emSpaceType;
    int32_t nUpdateNum;
    ParkingUpdateInfo stuUpdates[20];
    uint8_t byReserved[1024];
} DEV_EVENT_VEHICLE_LIMIT_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_VEHICLE_LIMIT_DETECTION_INFO, 7472, stuUpdates, 448);

#pragma pack(pop)

#endif
