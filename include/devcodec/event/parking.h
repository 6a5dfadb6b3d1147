/* Vehicles that stop or park where they may not.
 *
 *   0x108  TrafficParking                  DEV_EVENT_TRAFFIC_PARKING_INFO
 *   0x116  ParkingDetection                DEV_EVENT_PARKING_DETECTION_INFO
 *   0x11a  TrafficStay                     DEV_EVENT_TRAFFIC_STAY_INFO
 *   0x12a  TrafficParkingOnYellowBox       DEV_EVENT_TRAFFIC_PARKING_ON_YELLOW_BOX_INFO
 *   0x235  TrafficBan                      DEV_EVENT_TRAFFIC_BAN_INFO
 *   0x240  TrafficParkingB                 DEV_EVENT_TRAFFIC_PARKING_INFO
 *   0x241  TrafficParkingC                 DEV_EVENT_TRAFFIC_PARKING_INFO
 *   0x242  TrafficParkingD                 DEV_EVENT_TRAFFIC_PARKING_INFO
 *   0x24f  CityMotorParking                DEV_EVENT_CITY_MOTOR_PARKING_INFO
 *   0x265  TrafficParkingManual            DEV_EVENT_TRAFFIC_PARKING_INFO
 *   0x37c  TrafficParkingBacking           DEV_EVENT_TRAFFIC_PARKING_BACKING_INFO
 *   0x38a  TrafficParkingOnRightTurnRoute  DEV_EVENT_TRAFFIC_PARKING_ON_RIGHT_TURN_ROUTE_INFO
 *   0x4da  TrafficParkingICP               DEV_EVENT_TRAFFIC_PARKING_INFO */
#ifndef DEVCODEC_EVENT_PARKING_H
#define DEVCODEC_EVENT_PARKING_H

#include <devcodec/boat.h>
#include <devcodec/event/common.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/scene.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

/* What ties the event to an earlier one. */
typedef struct TrafficParkingRelateInfo {
    int32_t nRelateIndex; /* -1 when the device doesn't tell it */
    char szName[64];      /* of the region */
    uint8_t byReserved[1020];
} TrafficParkingRelateInfo;
DEVCODEC_LAYOUT(TrafficParkingRelateInfo, 1088, szName, 4);

typedef struct DEV_EVENT_TRAFFIC_PARKING_INFO {
    int32_t nChannelID;
    char szName[128];
    uint32_t nRuleID;
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t nLane;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved1[2];
    uint8_t byRepeat;
    DateTimeUtc stuStartParking;
    int32_t nSequence;
    int32_t nAlarmInterval;
    int32_t nParkingAllowedTime;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    int32_t bIsExistAlarmRecord;
    uint32_t nAlarmRecordSize;
    char szAlarmRecordPath[256];
    char szFTPPath[256];
    uint32_t emClass;
    uint8_t byReserved2[128];
    uint8_t byPreAlarm;
    uint8_t byReserved3[3];
    GpsInfo stuGPS;
    EventImageItem* pstuImages;
    int32_t nImageNum;
    int32_t nPresetID;
    char szSN[32];
    int32_t emViolationSnapSource; /* 0 to 12, in the device's numbers */
    int32_t bIsStrictArea;
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    char szPreParkingPlace[64];
    char szRecordEndTime[64];
    KZ_MSG_OBJECT_EX2* pstuVehicleEx2;
    int32_t nAlarmNum;
    int32_t nMotionState;
    SCENE_IMAGE_INFO_EX* pstuMosaicImage;
    TrafficParkingRelateInfo* pstuRelateInfo;
    uint8_t byReserved4[8];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    NonMotorObject stuNonMotor;
    int32_t bNonMotor;
    uint32_t nParkingDuration;
    int32_t bRealUTC;
    uint8_t byReserved5[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved6[8];
    int32_t nTransferMode;
    uint8_t byReserved7[1008];
} DEV_EVENT_TRAFFIC_PARKING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_PARKING_INFO, 22776, nTransferMode, 21764);

typedef struct DEV_EVENT_TRAFFIC_STAY_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t nLane;
    int32_t nSequence;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    uint8_t byReserved3[1016];
    EVENT_COMM_INFO stuCommInfo;
} DEV_EVENT_TRAFFIC_STAY_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_STAY_INFO, 7496, stuCommInfo, 5400);

typedef struct DEV_EVENT_TRAFFIC_PARKING_ON_YELLOW_BOX_INFO {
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
    int32_t nInterval1;
    int32_t nInterval2;
    int32_t nFollowTime;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    GpsInfo stuGPS;
    uint8_t byReserved3[976];
    EVENT_COMM_INFO stuCommInfo;
    int32_t bRealUTC;
    uint8_t byReserved4[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved5[8];
    int32_t nTransferMode;
    uint8_t byReserved6[1008];
} DEV_EVENT_TRAFFIC_PARKING_ON_YELLOW_BOX_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_PARKING_ON_YELLOW_BOX_INFO, 8576, nTransferMode, 7564);

typedef struct DEV_EVENT_PARKING_DETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    uint32_t emClass;
    uint8_t byReserved3[128];
    char szEventLongID[52];
    uint8_t byReserved4[80];
    char szCustomParkNo[64]; /* of the place */
    int32_t nPosition[3];
    uint32_t nCurChannelHFOV;
    uint32_t nCurChannelVFOV;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    EventImageItem stuImages[32];
    int32_t nImageNum;
    uint32_t nBoatObjectNum;
    BoatObjectInfo stuBoatObjects[100];
    int32_t bRealUTC;
    uint8_t byReserved5[4];
    DateTimeUtc stuRealUTC;
    uint32_t nFirstImageWidth;
    uint32_t nFirstImageHeight;
    uint8_t byReserved6[1012];
    int32_t bMisReport;
    uint32_t nRuleID;
    EVENT_COMM_INFO* pstuCommInfo;
    uint8_t byReserved7[384];
} DEV_EVENT_PARKING_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PARKING_DETECTION_INFO, 30992, pstuCommInfo, 30600);

typedef struct DEV_EVENT_CITY_MOTOR_PARKING_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[32];
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    char szPresetName[64];
    uint32_t emClass;
    uint32_t nPresetID;
    uint8_t byReserved1[124];
    uint32_t nParkingDuration;
    char szSourceID[32];
    uint32_t dwSnapFlags;
    int32_t bPtzPosition; /* the device sent dbPtzPosition */
    uint8_t byReserved2[4];
    double dbPtzPosition[3];
    uint8_t byReserved3[32];
    uint32_t nStatus; /* one more than the device's number; 1 when it gives none */
    ImageInfo stuSceneImage;
    uint8_t byReserved4[52];
    int32_t emPreAlarm; /* 0 or 1 as the device sends it; -1 unknown */
    EventImageItem* pstuImages;
    uint32_t nImageNum;
    uint8_t byReserved5[4];
    int32_t bRealUTC;
    uint8_t byReserved6[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved7[1020];
    uint8_t byVehicleHeadDirection;
    uint8_t byReserved8[3];
    int32_t nDetectRegionNumber; /* this and the name: which region it is */
    char szDetectRegionName[128];
    int32_t nSecondEvaluation;
    uint8_t byReserved9[876];
} DEV_EVENT_CITY_MOTOR_PARKING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CITY_MOTOR_PARKING_INFO, 24936, nSecondEvaluation, 24056);

typedef struct DEV_EVENT_TRAFFIC_PARKING_ON_RIGHT_TURN_ROUTE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    double dbPTS;
    char szName[128];
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    uint32_t nRuleID;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t nLane;
    EventFileInfo stuFileInfo;
    DateTimeUtc stuStartParking;
    int32_t nTriggerType;
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    int32_t nSequence;
    int32_t nAlarmInterval;
    int32_t nParkingAllowedTime;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    uint32_t emClass;
    uint8_t byReserved1[128];
    GpsInfo stuGPS;
    uint8_t byReserved2[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    int32_t bNonMotor;
    NonMotorObject stuNonMotor;
    uint32_t nParkingDuration;
    uint32_t nPreAlarm;
    uint8_t byReserved3[1028];
} DEV_EVENT_TRAFFIC_PARKING_ON_RIGHT_TURN_ROUTE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_PARKING_ON_RIGHT_TURN_ROUTE_INFO, 22008, nPreAlarm, 20976);

typedef struct DEV_EVENT_TRAFFIC_BAN_INFO {
    int32_t nChannelID;
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    int32_t nLane;
    DateTime stuStartParking; /* UTC */
    int32_t nAlarmInterval;
    int32_t nParkingAllowedTime;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EventFileInfo stuFileInfo;
    uint8_t byReserved1[4];
    double dbLongitude; /* millionths of a degree */
    double dbLatitude;
    double dbAltitude;
    double dbSpeed;
    double dbBearing;
    uint8_t byReserved2[1024];
    int32_t emPreAlarm; /* 0 or 1 as the device sends it; -1 unknown */
    int32_t nSequence;
    uint8_t byReserved3[1024];
    EVENT_COMM_INFO stuCommInfo;
} DEV_EVENT_TRAFFIC_BAN_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_BAN_INFO, 8608, stuCommInfo, 6512);

typedef struct DEV_EVENT_TRAFFIC_PARKING_BACKING_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    int32_t nMark;
    int32_t nFrameSequence;
    int32_t nLane;
    int32_t nSequence;
    int32_t nSpeed;
    uint8_t byReserved1[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    uint8_t byReserved2[1024];
} DEV_EVENT_TRAFFIC_PARKING_BACKING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_PARKING_BACKING_INFO, 7480, stuCommInfo, 4360);

#pragma pack(pop)

#endif
