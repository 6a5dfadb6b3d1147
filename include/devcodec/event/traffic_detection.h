/* What road cameras notice while nobody breaks a rule: special and dirty vehicles, boards, riders, changes of
 * speed, poor visibility.
 *
 *   0x23e  NonMotorDetect                   DEV_EVENT_NON_MOTOR_DETECT_INFO
 *   0x333  TrafficSpecialVehicleDetect      DEV_EVENT_TRAFFIC_SPECIAL_VEHICLE_DETECT_INFO
 *   0x335  TrafficNonmotorDetect            DEV_EVENT_TRAFFIC_NONMOTOR_DETECT_INFO
 *   0x336  TrafficBoardDetect               DEV_EVENT_TRAFFIC_BOARD_DETECT_INFO
 *   0x337  TrafficVisibilityDetect          DEV_EVENT_TRAFFIC_VISIBILITY_DETECT_INFO
 *   0x338  TrafficVehicleCleanlinessDetect  DEV_EVENT_TRAFFIC_VEHICLE_CLEANLINESS_DETECT_INFO
 *   0x34e  TrafficSpeedChangeDetection      DEV_EVENT_TRAFFIC_SPEED_CHANGE_DETECTION_INFO
 *   0x401  RidingMotorCycle                 DEV_EVENT_RIDING_MOTOR_CYCLE_INFO
 *   0x40c  TrafficSmallDisplacement         DEV_EVENT_TRAFFIC_SMALL_DISPLACEMENT_INFO */
#ifndef DEVCODEC_EVENT_TRAFFIC_DETECTION_H
#define DEVCODEC_EVENT_TRAFFIC_DETECTION_H

#include <devcodec/event/common.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_TRAFFIC_SPECIAL_VEHICLE_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    EventFileInfo stuFileInfo;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    uint8_t byReserved1[4];
    EVENT_COMM_INFO stuCommInfo;
    uint32_t nImageInfoNum;
    uint8_t byReserved2[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    GpsInfo stuGPS;
    uint32_t nPresetID;
    uint8_t byReserved3[964];
} DEV_EVENT_TRAFFIC_SPECIAL_VEHICLE_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_SPECIAL_VEHICLE_DETECT_INFO, 4744, nPresetID, 3776);

typedef struct DEV_EVENT_TRAFFIC_NONMOTOR_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    EventFileInfo stuFileInfo;
    KZ_MSG_OBJECT stuObject;
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    EVENT_COMM_INFO stuCommInfo;
    int32_t bNonMotor;
    NonMotorObject stuNonMotor;
    uint8_t byReserved1[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    uint32_t nImageInfoNum;
    uint8_t byReserved2[4];
    int32_t nSequence;
    int32_t nLane;
    KZ_MSG_OBJECT* pstuVehicle;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO* pstuTrafficCar;
    GpsInfo stuGPS;
    uint32_t nPresetID;
    uint8_t byReserved3[940];
} DEV_EVENT_TRAFFIC_NONMOTOR_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_NONMOTOR_DETECT_INFO, 18224, nPresetID, 17280);

typedef struct DEV_EVENT_TRAFFIC_BOARD_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    EventFileInfo stuFileInfo;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    uint8_t byReserved1[4];
    EVENT_COMM_INFO stuCommInfo;
    uint32_t nImageInfoNum;
    uint8_t byReserved2[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    uint8_t byReserved3[1008];
} DEV_EVENT_TRAFFIC_BOARD_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_BOARD_DETECT_INFO, 4744, pstuImageInfo, 3728);

typedef struct DEV_EVENT_TRAFFIC_VISIBILITY_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    EventFileInfo stuFileInfo;
    KZ_MSG_OBJECT stuObject;
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    EVENT_COMM_INFO stuCommInfo;
    int32_t nVisibility;
    uint32_t nImageInfoNum;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nSequence;
    int32_t nLane;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO* pstuTrafficCar;
    uint32_t nPresetID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    GpsInfo stuGPS;
    uint8_t byReserved[864];
} DEV_EVENT_TRAFFIC_VISIBILITY_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_VISIBILITY_DETECT_INFO, 4048, stuGPS, 3144);

typedef struct DEV_EVENT_TRAFFIC_VEHICLE_CLEANLINESS_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    EventFileInfo stuFileInfo;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    uint8_t byReserved1[4];
    EVENT_COMM_INFO stuCommInfo;
    int32_t nCleanValue;
    uint32_t nImageInfoNum;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    uint8_t byReserved2[1016];
} DEV_EVENT_TRAFFIC_VEHICLE_CLEANLINESS_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_VEHICLE_CLEANLINESS_DETECT_INFO, 4752, pstuImageInfo, 3728);

typedef struct DEV_EVENT_TRAFFIC_SPEED_CHANGE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    EventFileInfo stuFileInfo;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    int32_t nLane;
    int32_t nSpeedNew;
    int32_t nSpeedOld;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    uint32_t nImageInfoNum;
    uint8_t byReserved[1012];
} DEV_EVENT_TRAFFIC_SPEED_CHANGE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_SPEED_CHANGE_DETECTION_INFO, 2656, nImageInfoNum, 1640);

typedef struct DEV_EVENT_NON_MOTOR_DETECT_INFO {
    int32_t nChannelID;
    int32_t nEventID;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint8_t byReserved1[4];
    uint32_t emClass;
    uint8_t byReserved2[128];
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    int32_t nImageOffset;
    int32_t nImageLength;
    int32_t nNumOfCycling;
    int32_t emNonMotorColor; /* as emColor in devcodec/non_motor.h */
    uint8_t byReserved3[16];
    int32_t emSex; /* 0 unknown, 1 male, 2 female */
    int32_t nAge;
    int32_t nHelmet;
    int32_t nCall;
    int32_t nHat;
    int32_t nBag;
    int32_t nCarrierBag;
    int32_t nUmbrella;
    int32_t nGlasses;
    int32_t emMask;    /* 0 unknown, 1 not worn, 2 worn */
    int32_t emEmotion; /* as in devcodec/non_motor.h */
    int32_t nUpClothes;
    int32_t nDownClothes;
    int32_t emUpperBodyColor; /* this and the next as emNonMotorColor */
    int32_t emLowerBodyColor;
    int32_t emCategory; /* 0 unknown, 1 tricycle, 2 motorcycle */
    uint32_t nDirectionStatsResult;
    uint8_t byReserved4[1024];
} DEV_EVENT_NON_MOTOR_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_NON_MOTOR_DETECT_INFO, 1448, nDirectionStatsResult, 420);

typedef struct DEV_EVENT_RIDING_MOTOR_CYCLE_INFO {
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
    int32_t nObjectNum;
    KZ_MSG_OBJECT_EX2 stuObjects[64];
    uint8_t byReserved1[16];
    int32_t nSceneImageIndexInData;
    uint8_t byReserved2[56];
    EventImageItem* pstuImages;
    uint32_t nImageNum;
    uint8_t byReserved3[1012];
} DEV_EVENT_RIDING_MOTOR_CYCLE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_RIDING_MOTOR_CYCLE_INFO, 178728, nImageNum, 177712);

typedef struct DEV_EVENT_TRAFFIC_SMALL_DISPLACEMENT_INFO {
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
    uint32_t nRuleID;
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    int32_t nLane;
    int32_t nSequence;
    int32_t nSpeed;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    GpsInfo stuGPS;
    EventFileInfo stuFileInfo;
    uint32_t dwSnapFlags;
    uint8_t byReserved[1024];
} DEV_EVENT_TRAFFIC_SMALL_DISPLACEMENT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_SMALL_DISPLACEMENT_INFO, 7592, dwSnapFlags, 6564);

#pragma pack(pop)

#endif
