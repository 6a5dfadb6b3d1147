/* Violations at a junction: red and yellow lights, solid and stop lines, the wrong direction and forbidden
 * turns.
 *
 *   0x100  TrafficRunRedLight            DEV_EVENT_TRAFFIC_RUNREDLIGHT_INFO
 *   0x101  TrafficOverLine               DEV_EVENT_TRAFFIC_OVERLINE_INFO
 *   0x102  TrafficRetrograde             DEV_EVENT_TRAFFIC_RETROGRADE_INFO
 *   0x103  TrafficTurnLeft               DEV_EVENT_TRAFFIC_TURNLEFT_INFO
 *   0x104  TrafficTurnRight              DEV_EVENT_TRAFFIC_TURNRIGHT_INFO
 *   0x105  TrafficU-Turn                 DEV_EVENT_TRAFFIC_UTURN_INFO
 *   0x127  TrafficRunYellowLight         DEV_EVENT_TRAFFIC_RUN_YELLOW_LIGHT_INFO
 *   0x137  TrafficOverStopLine           DEV_EVENT_TRAFFIC_OVER_STOP_LINE_INFO
 *   0x13b  TrafficPedestrianRunRedLight  DEV_EVENT_TRAFFIC_PEDESTRIAN_RUN_RED_LIGHT_INFO
 *   0x435  TrafficRunAStopSign           DEV_EVENT_TRAFFIC_RUN_A_STOP_SIGN_INFO */
#ifndef DEVCODEC_EVENT_JUNCTION_VIOLATION_H
#define DEVCODEC_EVENT_JUNCTION_VIOLATION_H

#include <devcodec/event/common.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/scene.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_TRAFFIC_RUNREDLIGHT_INFO {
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
    int32_t nLightState;
    int32_t nSpeed;
    int32_t nSequence;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    DateTimeUtc stuRedLightUTC;
    EventResolution stuResolution;
    uint8_t byRedLightMargin;
    uint8_t byReserved3[3];
    int32_t nRedLightPeriod;
    GpsInfo stuGPS;
    int32_t nDirectionNum;
    uint32_t emDirection[8]; /* 0 unknown, 1 straight, 2 left, 3 right, 4 U-turn, 5 ahead or left,
                              * 6 ahead or right */
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved4[4];
    KZ_MSG_OBJECT* pstuTrafficLightObject;
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint8_t byReserved5[864];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    int32_t bNonMotor;
    NonMotorObject stuNonMotor;
    uint8_t byReserved6[4];
    int32_t bRealUTC;
    uint8_t byReserved7[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved8[8];
    int32_t nTransferMode;
    uint8_t byReserved9[1008];
} DEV_EVENT_TRAFFIC_RUNREDLIGHT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_RUNREDLIGHT_INFO, 22744, nTransferMode, 21732);

typedef struct DEV_EVENT_TRAFFIC_OVERLINE_INFO {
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
    int32_t nSpeed;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    GpsInfo stuGPS;
    uint8_t byReserved3[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved4[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    KZ_MSG_OBJECT_EX2* pstuVehicleEx2;
    uint32_t nPresetID;
    uint8_t byReserved5[940];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    int32_t bRealUTC;
    uint8_t byReserved6[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved7[8];
    int32_t nTransferMode;
    uint8_t byReserved8[1008];
} DEV_EVENT_TRAFFIC_OVERLINE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_OVERLINE_INFO, 8568, nTransferMode, 7556);

typedef struct DEV_EVENT_TRAFFIC_RETROGRADE_INFO {
    int32_t nChannelID;
    char szName[128];
    uint32_t nRuleID;
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nLane;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    EventFileInfo stuFileInfo;
    int32_t nSequence;
    int32_t nSpeed;
    uint8_t byEventAction;
    uint8_t byReserved1[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    int32_t bIsExistAlarmRecord;
    uint32_t nAlarmRecordSize;
    char szAlarmRecordPath[256];
    uint32_t emClass;
    uint8_t byReserved2[128];
    GpsInfo stuGPS;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved3[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    KZ_MSG_OBJECT_EX2* pstuVehicleEx2;
    uint32_t nPresetID;
    uint8_t byReserved4[452];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint8_t byReserved5[4];
    EVENT_COMM_INFO stuCommInfo;
    int32_t bNonMotor;
    NonMotorObject stuNonMotor;
    uint8_t byReserved6[4];
    int32_t bRealUTC;
    uint8_t byReserved7[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved8[8];
    int32_t nTransferMode;
    uint8_t byReserved9[1008];
} DEV_EVENT_TRAFFIC_RETROGRADE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_RETROGRADE_INFO, 22736, nTransferMode, 21724);

typedef struct DEV_EVENT_TRAFFIC_TURNLEFT_INFO {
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
    int32_t nSpeed;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    GpsInfo stuGPS;
    uint8_t byReserved3[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved4[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    KZ_MSG_OBJECT_EX2* pstuVehicleEx2;
    uint8_t byReserved5[944];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    NonMotorObject stuNonMotor;
    int32_t bNonMotor;
    uint8_t byReserved6[4];
    int32_t bRealUTC;
    uint8_t byReserved7[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved8[8];
    int32_t nTransferMode;
    uint8_t byReserved9[1008];
} DEV_EVENT_TRAFFIC_TURNLEFT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_TURNLEFT_INFO, 22744, nTransferMode, 21732);

typedef struct DEV_EVENT_TRAFFIC_TURNRIGHT_INFO {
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
    int32_t nSpeed;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    GpsInfo stuGPS;
    uint8_t byReserved3[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved4[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint8_t byReserved5[952];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    NonMotorObject stuNonMotor;
    int32_t bRealUTC;
    uint8_t byReserved6[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved7[8];
    int32_t nTransferMode;
    uint8_t byReserved8[1008];
} DEV_EVENT_TRAFFIC_TURNRIGHT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_TURNRIGHT_INFO, 22736, nTransferMode, 21724);

typedef struct DEV_EVENT_TRAFFIC_UTURN_INFO {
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
    int32_t nSpeed;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    GpsInfo stuGPS;
    uint8_t byReserved3[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved4[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    KZ_MSG_OBJECT_EX2* pstuVehicleEx2;
    uint8_t byReserved5[944];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    NonMotorObject stuNonMotor;
    int32_t bRealUTC;
    uint8_t byReserved6[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved7[8];
    int32_t nTransferMode;
    uint8_t byReserved8[1008];
} DEV_EVENT_TRAFFIC_UTURN_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_UTURN_INFO, 22736, nTransferMode, 21724);

typedef struct DEV_EVENT_TRAFFIC_RUN_YELLOW_LIGHT_INFO {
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
    int32_t nLightState;
    int32_t nSpeed;
    int32_t nSequence;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    DateTimeUtc stuRedLightUTC;
    int32_t nYellowLightPeriod;
    EventResolution stuResolution;
    uint8_t byRedLightMargin;
    char szSourceDevice[260];
    uint8_t byReserved3[3];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    uint8_t byReserved4[1024];
    EVENT_COMM_INFO stuCommInfo;
} DEV_EVENT_TRAFFIC_RUN_YELLOW_LIGHT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_RUN_YELLOW_LIGHT_INFO, 7816, stuCommInfo, 5720);

typedef struct DEV_EVENT_TRAFFIC_OVER_STOP_LINE_INFO {
    int32_t nChannelID;
    char szName[128];
    int32_t nTriggerType;
    uint32_t nPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nSequence;
    uint8_t byEventAction;
    uint8_t byRepeat;
    uint8_t byReserved1[2];
    int32_t nLane;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    EventFileInfo stuFileInfo;
    int32_t nMark;
    int32_t nFrameSequence;
    int32_t nSource;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    int32_t nSpeed;
    GpsInfo stuGPS;
    uint8_t byReserved2[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved3[4];
    KZ_MSG_OBJECT* pstuTrafficLightObject;
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint8_t byReserved4[952];
    EVENT_COMM_INFO stuCommInfo;
    int32_t bNonMotor;
    NonMotorObject stuNonMotor;
    uint8_t byReserved5[4];
    int32_t bRealUTC;
    uint8_t byReserved6[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved7[8];
    int32_t nTransferMode;
    uint8_t byReserved8[1008];
} DEV_EVENT_TRAFFIC_OVER_STOP_LINE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_OVER_STOP_LINE_INFO, 22760, nTransferMode, 21748);

typedef struct DEV_EVENT_TRAFFIC_PEDESTRIAN_RUN_RED_LIGHT_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nLane;
    KZ_MSG_OBJECT stuObject;
    EventFileInfo stuFileInfo;
    int32_t nSequence;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    uint8_t byReserved3[4];
    KZ_MSG_OBJECT* pstuVehicle;
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO* pstuTrafficCar;
    uint8_t byReserved4[1000];
    EVENT_COMM_INFO stuCommInfo;
    int32_t bRealUTC;
    uint8_t byReserved5[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved6[1020];
} DEV_EVENT_TRAFFIC_PEDESTRIAN_RUN_RED_LIGHT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_PEDESTRIAN_RUN_RED_LIGHT_INFO, 5128, stuRealUTC, 4072);

typedef struct DEV_EVENT_TRAFFIC_RUN_A_STOP_SIGN_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nUTCMS;
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nLane;
    int32_t nSequence;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    NonMotorObject stuNonMotor;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    EventFileInfo stuFileInfo;
    uint32_t dwSnapFlags;
    uint8_t byReserved[1024];
} DEV_EVENT_TRAFFIC_RUN_A_STOP_SIGN_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_RUN_A_STOP_SIGN_INFO, 21680, dwSnapFlags, 20652);

#pragma pack(pop)

#endif
