/* A vehicle passes a junction, and a scale weighs one.
 *
 *   0x17   TrafficJunction      DEV_EVENT_TRAFFIC_JUNCTION_INFO
 *   0x168  MLVTrafficCarWeight  DEV_EVENT_MLV_TRAFFIC_CAR_WEIGHT_INFO */
#ifndef DEVCODEC_EVENT_JUNCTION_H
#define DEVCODEC_EVENT_JUNCTION_H

#include <devcodec/event/common.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/scene.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

/* More of the junction's event. */
typedef struct TrafficJunctionInfoEx {
    uint32_t nRuleID;
    uint8_t byDSTTune;
    uint8_t byTimeZone;
    uint8_t byConfidence;
    uint8_t byReserved1[1];
    int32_t nMark;
    int32_t nFrameSequence;
    Point stuDirection[2]; /* the line of movement: start and end */
    int32_t nExcludeRegionNum;
    TrackPoints stuExcludeRegion[10];
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    int32_t nViolationSnapSource;
    char szEventUUIDStr[32];
    int32_t nEventType; /* this to szCameraDeviceId: what the devices of a project add */
    int32_t nVehicleNum;
    char szExtraInfo[256];
    char szCameraChannelId[64];
    char szCameraDeviceId[64];
    uint8_t byReserved2[120];
    char szChannelName[256]; /* this to szCameraID: from the notification */
    char szDeviceId[32];
    char szEnterpriseName[128];
    char szUnifiedCreditCode[32];
    char szCameraID[64];
    uint8_t byReserved3[992];
} TrafficJunctionInfoEx;
DEVCODEC_LAYOUT(TrafficJunctionInfoEx, 3004, szCameraID, 1948);

typedef struct DEV_EVENT_TRAFFIC_JUNCTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byMainSeat; /* safety belts: 0 unknown, 1 with, 2 without */
    uint8_t bySlaveSeat;
    uint8_t byVehicleDirection; /* 0 unknown, 1 head, 2 tail */
    uint8_t byOpenStrobeState;  /* of the barrier: 0 unknown, 1 closed, 2 automatic, 3 by hand */
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject; /* the plate */
    int32_t nLane;
    uint32_t dwBreakingRule; /* 1 red light, 2 wrong lane, 4 wrong direction, 8 U-turn, 16 jam, 32 standing
                              * still, 64 over the line */
    DateTimeUtc stuRedLightUTC;
    EventFileInfo stuFileInfo;
    int32_t nSequence;
    int32_t nSpeed;
    uint8_t byEventAction;
    uint8_t byJunctionDirection; /* 0 unknown, 1 obverse, 2 reverse */
    uint8_t byLightState;
    uint8_t byReserved1[1];
    uint8_t byRepeat;
    uint8_t byReserved2[3];
    KZ_MSG_OBJECT stuVehicle;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    char szRecordFile[128];
    JunctionCommExtra stuCustom;
    uint8_t byReserved3[8];
    uint8_t byTextSource;
    uint8_t byReserved4[3];
    GpsInfo stuGPS;
    uint8_t byNonMotorFeature; /* the device sent the rider's features, up to byDownClothes */
    uint8_t byBag;
    uint8_t byUmbrella;
    uint8_t byCarrierBag;
    uint8_t byHat;
    uint8_t byHelmet;
    uint8_t bySex; /* 0 unknown, 1 male, 2 female */
    uint8_t byAge;
    int32_t nUpperBodyColor[4];
    int32_t nLowerBodyColor[4];
    uint8_t byUpClothes;
    uint8_t byDownClothes;
    char szEventLongID[52];
    uint8_t byReserved5[102];
    int32_t nTriggerType;
    uint8_t byReserved6[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    uint32_t nCardNum;
    EventCardInfo stuCardInfo[16];
    uint8_t byReserved7[4];
    EVENT_COMM_INFO stuCommInfo;
    int32_t bNonMotor;
    NonMotorObject stuNonMotor;
    uint32_t emClass;
    uint8_t byReserved8[128];
    char szFrontPlateNumber[64];
    uint32_t emFrontPlateColor; /* as emPlateColor in devcodec/non_motor.h */
    char szBackPlateNumber[64];
    uint32_t emBackPlateColor;
    uint8_t byReserved9[128];
    int32_t bSceneImage;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    KZ_MSG_OBJECT* pstObjects; /* nObjectNum; null when there are none */
    int32_t nObjectNum;
    uint32_t emVehiclePosture; /* 0 to 3 as the device sends it */
    uint32_t nVehicleSignConfidence;
    uint32_t nCategoryConfidence;
    uint32_t emCarDrivingDirection; /* 0 to 2 as the device sends it */
    EventImageItem stuImages[32];
    int32_t nImageNum;
    char szSerialNo[128];
    uint32_t nAlarmCompliance;
    uint8_t byReserved10[4];
    int32_t bRealUTC;
    uint8_t byReserved11[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved12[8];
    int32_t nTransferMode;
    uint8_t byReserved13[1056];
    int32_t nMuckHide; /* this to nVehicleHeading: of the vehicle */
    int32_t nCarryType;
    uint8_t byReserved14[32];
    uint32_t nHumanNum;
    uint8_t byReserved15[112];
    uint32_t nVehicleHeading;
    uint8_t byReserved16[96];
    KZ_MSG_OBJECT_EX2* pstuObjectEx2; /* the plate */
    KZ_MSG_OBJECT_EX2* pstuVehicleEx2;
    KZ_MSG_OBJECT_EX2* pstuObjectsEx2; /* nObjectNum, or null when memory was out */
    uint32_t nPresetID;
    int32_t nTransferModeEx; /* nTransferMode again */
    char szFeatureVersion[32];
    uint32_t nDetectMode;
    char szSourceID[32];
    uint32_t emVehicleAction; /* 0 to 2 as the device sends it */
    int32_t nImageInfoNum;
    uint8_t byReserved17[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    uint32_t nDirectionStatsResult;
    uint8_t byReserved18[4];
    char szEventUUID[40]; /* of the notification */
    uint64_t nEventUUID;
    TrafficJunctionInfoEx* pstuTrafficJunctionInfoEx;
    uint8_t byReserved19[408];
} DEV_EVENT_TRAFFIC_JUNCTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_JUNCTION_INFO, 34296, pstuTrafficJunctionInfoEx, 33880);

typedef struct DEV_EVENT_MLV_TRAFFIC_CAR_WEIGHT_INFO {
    CarWeightInfo stuCarWeightInfo;
    DEV_EVENT_TRAFFIC_JUNCTION_INFO stuJunctionInfo;
} DEV_EVENT_MLV_TRAFFIC_CAR_WEIGHT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_MLV_TRAFFIC_CAR_WEIGHT_INFO, 34880, stuJunctionInfo, 584);

#pragma pack(pop)

#endif
