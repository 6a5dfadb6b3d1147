/* Marked parking spaces, and who stands in them.
 *
 *   0x12b  TrafficParkingSpaceParking     DEV_EVENT_TRAFFIC_PARKING_SPACE_PARKING_INFO
 *   0x12c  TrafficParkingSpaceNoParking   DEV_EVENT_TRAFFIC_PARKING_SPACE_NO_PARKING_INFO
 *   0x134  TrafficParkingSpaceOverLine    DEV_EVENT_TRAFFIC_PARKING_SPACE_OVER_LINE_INFO
 *   0x170  TrafficVideoAnalysePreSnap     DEV_EVENT_TRAFFIC_VIDEO_ANALYSE_PRE_SNAP_INFO
 *   0x27c  ParkingSpaceStatus             DEV_EVENT_PARKING_SPACE_STATUS_INFO
 *   0x346  TrafficManualParkingSpaceSnap  DEV_EVENT_TRAFFIC_MANUAL_PARKING_SPACE_SNAP_INFO */
#ifndef DEVCODEC_EVENT_PARKING_SPACE_H
#define DEVCODEC_EVENT_PARKING_SPACE_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

/* What a picture of a parking space is about. */
typedef struct FeaturePicArea {
    uint32_t nPointNum;
    Point stuPoints[16];
} FeaturePicArea;
DEVCODEC_LAYOUT(FeaturePicArea, 68, stuPoints, 4);

/* A space that the device matches with the event's, and how much they resemble each other. */
typedef struct MatchParkingInfo {
    char szParkingNo[32];
    char szPlateNum[64];
    uint32_t nSimilarity;
    uint8_t byReserved[508];
} MatchParkingInfo;
DEVCODEC_LAYOUT(MatchParkingInfo, 608, nSimilarity, 96);

typedef struct DEV_EVENT_TRAFFIC_PARKING_SPACE_PARKING_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nLane;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    EventFileInfo stuFileInfo;
    int32_t nSequence;
    uint8_t byEventAction;
    uint8_t byReserved2[3];
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    int32_t nParkingSpaceStatus;
    FeaturePicArea stuFeaturePicArea;
    uint8_t byReserved3[572];
    uint8_t byTextSource;
    uint8_t byReserved4[3];
    char szParkingNum[32];
    uint32_t nPresetNum;
    int32_t bParkingFault;
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    int32_t bSceneImage;
    int32_t nRemainingParkingSpace;
    KZ_MSG_OBJECT_EX2* pstuObjectEx2;
    int32_t nGlobalSceneIndexInData;
    uint32_t nGlobalSceneLength;
    uint32_t nGlobalSceneOffset;
    uint32_t nGlobalSceneWidth;
    uint32_t nGlobalSceneHeight;
    uint8_t byReserved5[60];
    char szOptNum[64];
    int32_t nParkingSpaceRemaining;
    uint8_t byReserved6[196];
    EVENT_COMM_INFO stuCommInfo;
    ImageInfo stuParkingImage;
    uint8_t byReserved7[44];
    uint32_t nConfidence;
    int32_t emAcrossParking; /* this and the next five: 1 or 2 as the device sends it, 0 unknown */
    int32_t emParkingDirection;
    int32_t emForbidParkingStatus;
    int32_t emSmallOccupyLarge;
    int32_t emNonAllowListCar;
    int32_t emNonNewEnergyCar;
    uint8_t byReserved8[992];
    int32_t nTriggerType;
    char szOccupiedParkingNo[32]; /* this and the plates: what the device warns of */
    char szOccupiedPlateNumber[5][64];
    int32_t nOccupiedPlateNumberNum;
    uint8_t byReserved9[508];
    char szAllParkingNo[12][32];
    int32_t nAllParkingNoNum;
    int32_t emParkingSpaceType; /* 0 or 1 as the device sends it, -1 unknown */
    char szPreParkingNo[32];
    char szAfterParkingNo[32];
    uint32_t nStrandTime;
    uint8_t byReserved10[252];
    EventImageItem* pstuImages;
    int32_t nImageNum;
    uint8_t byReserved11[4];
    int32_t bRealUTC;
    uint8_t byReserved12[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved13[1028];
} DEV_EVENT_TRAFFIC_PARKING_SPACE_PARKING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_PARKING_SPACE_PARKING_INFO, 11288, stuRealUTC, 10224);

typedef struct DEV_EVENT_TRAFFIC_PARKING_SPACE_NO_PARKING_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nLane;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    EventFileInfo stuFileInfo;
    int32_t nSequence;
    uint8_t byEventAction;
    uint8_t byReserved2[3];
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    FeaturePicArea stuFeaturePicArea;
    uint8_t byReserved3[572];
    uint8_t byTextSource;
    uint8_t byReserved4[3];
    char szParkingNum[32];
    uint32_t nPresetNum;
    int32_t bParkingFault;
    uint8_t byReserved5[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    int32_t bSceneImage;
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    KZ_MSG_OBJECT_EX2* pstuObjectEx2;
    int32_t nRemainingParkingSpace;
    uint8_t byReserved6[4];
    char szOptNum[64];
    uint8_t byReserved7[264];
    EVENT_COMM_INFO stuCommInfo;
    ImageInfo stuGlobalScene;
    uint8_t byReserved8[44];
    ImageInfo stuParkingImage;
    uint8_t byReserved9[44];
    uint32_t nConfidence;
    uint8_t byReserved10[1016];
    int32_t nTriggerType;
    MatchParkingInfo stuMatchParkingInfo[5];
    int32_t nMatchParkingInfoNum;
    char szAllParkingNo[12][32];
    int32_t nAllParkingNoNum;
    int32_t bRealUTC;
    uint8_t byReserved11[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved12[1020];
} DEV_EVENT_TRAFFIC_PARKING_SPACE_NO_PARKING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_PARKING_SPACE_NO_PARKING_INFO, 13184, stuRealUTC, 12128);

typedef struct DEV_EVENT_TRAFFIC_PARKING_SPACE_OVER_LINE_INFO {
    int32_t nChannelID;
    char szName[128];
    uint32_t nPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nLane;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    EventFileInfo stuFileInfo;
    int32_t nSequence;
    uint8_t byEventAction;
    uint8_t byReserved1[3];
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    FeaturePicArea stuFeaturePicArea;
    uint8_t byReserved2[956];
    EVENT_COMM_INFO stuCommInfo;
    int32_t bRealUTC;
    uint8_t byReserved3[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved4[1020];
} DEV_EVENT_TRAFFIC_PARKING_SPACE_OVER_LINE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_PARKING_SPACE_OVER_LINE_INFO, 8560, stuRealUTC, 7504);

typedef struct DEV_EVENT_TRAFFIC_VIDEO_ANALYSE_PRE_SNAP_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    int32_t nLane;
    int32_t nSequence;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    int32_t nParkingSpaceStatus; /* one more than the device's number; 1 when it gives none */
    uint8_t byReserved2[4];
    EVENT_COMM_INFO stuCommInfo;
    int32_t nCurrentParkingSpaceStatus; /* the same */
    uint32_t nFeaturePicAreaNum;
    Point stuFeaturePicArea[10];
    uint8_t byReserved3[256];
    EventResolution stuResolution;
    uint8_t byReserved4[716];
} DEV_EVENT_TRAFFIC_VIDEO_ANALYSE_PRE_SNAP_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_VIDEO_ANALYSE_PRE_SNAP_INFO, 7480, stuResolution, 6760);

/* A space where lorries are loaded. */
typedef struct DEV_EVENT_PARKING_SPACE_STATUS_INFO {
    int32_t nChannelID;
    int32_t nEventID;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    EventFileInfo stuFileInfo;
    int32_t nSource;
    int32_t nFrameSequence;
    int32_t nMark;
    int32_t nParkingSpaceStatus; /* one more than the device's number; 1 when it gives none */
    char szParkingNum[32];
    char szText[32];
    int32_t emCarDoorState; /* 0 to 2 as the device sends it */
    int32_t nWorkerNum;     /* -1 unknown */
    Point stuBoxcarDetectRegion[4];
    int32_t nBoxcarDetectRegionNum;
    int32_t nLoadingRate;
    int32_t nUnLoadLength;
    int32_t emPersonIntrudeStatus; /* 0 or 1 as the device sends it; -1 unknown */
    uint8_t byReserved[472];
} DEV_EVENT_PARKING_SPACE_STATUS_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PARKING_SPACE_STATUS_INFO, 816, emPersonIntrudeStatus, 340);

/* A space in a picture that somebody asked for. */
typedef struct ManualParkingSpace {
    int32_t nStatus;
    char szPlateNumber[64];
    char szParkingNo[32];
    uint8_t byReserved[412];
} ManualParkingSpace;
DEVCODEC_LAYOUT(ManualParkingSpace, 512, szParkingNo, 68);

typedef struct DEV_EVENT_TRAFFIC_MANUAL_PARKING_SPACE_SNAP_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    uint8_t byReserved2[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    char szSerialNo[128];
    uint32_t nParkingNum;
    ManualParkingSpace stuParkingInfo[32];
    char szSN[32];
    uint8_t byReserved3[484];
} DEV_EVENT_TRAFFIC_MANUAL_PARKING_SPACE_SNAP_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_MANUAL_PARKING_SPACE_SNAP_INFO, 20016, szSN, 19500);

#pragma pack(pop)

#endif
