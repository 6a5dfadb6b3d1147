/* Vehicles that turn as they may not: before others who go first, without stopping, in too wide or too narrow
 * a bend.
 *
 *   0x218  TrafficTurnLeftAfterStraight        DEV_EVENT_TRAFFIC_TURN_LEFT_AFTER_STRAIGHT_INFO
 *   0x219  TrafficBigBendSmallTurn             DEV_EVENT_TRAFFIC_BIG_BEND_SMALL_TURN_INFO
 *   0x21e  TrafficTurnRightAfterStraight       DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_STRAIGHT_INFO
 *   0x21f  TrafficTurnRightAfterPeople         DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_INFO
 *   0x358  TrafficTurnRightNoStop              DEV_EVENT_TRAFFIC_TURN_RIGHT_NO_STOP_INFO
 *   0x366  TrafficTurnRightOverLine            DEV_EVENT_TRAFFIC_TURN_RIGHT_OVER_LINE_INFO
 *   0x409  TrafficLargeCarTurnRightNoStop      DEV_EVENT_TRAFFIC_LARGE_CAR_TURN_RIGHT_NO_STOP_INFO
 *   0x4ab  TrafficTurnRightAfterPeopleSuccess  DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_SUCCESS_INFO */
#ifndef DEVCODEC_EVENT_TURNING_H
#define DEVCODEC_EVENT_TURNING_H

#include <devcodec/event/common.h>
#include <devcodec/gps_status.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_TRAFFIC_TURN_LEFT_AFTER_STRAIGHT_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    uint8_t byReserved2[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    int32_t nLane;
    int32_t nSequence;
    uint8_t byEventAction;
    uint8_t byRepeat;
    uint8_t byReserved3[2];
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    GpsInfo stuGPS;
    uint8_t byReserved4[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint8_t byReserved5[976];
    EVENT_COMM_INFO stuCommInfo;
    int32_t bRealUTC;
    uint8_t byReserved6[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved7[8];
    int32_t nTransferMode;
    uint8_t byReserved8[1008];
} DEV_EVENT_TRAFFIC_TURN_LEFT_AFTER_STRAIGHT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_TURN_LEFT_AFTER_STRAIGHT_INFO, 8576, nTransferMode, 7564);

typedef struct DEV_EVENT_TRAFFIC_BIG_BEND_SMALL_TURN_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    uint8_t byReserved2[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    int32_t nLane;
    int32_t nSequence;
    uint8_t byEventAction;
    uint8_t byRepeat;
    uint8_t byReserved3[2];
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    uint8_t byReserved4[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint8_t byReserved5[1016];
    EVENT_COMM_INFO stuCommInfo;
    int32_t bRealUTC;
    uint8_t byReserved6[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved7[1020];
} DEV_EVENT_TRAFFIC_BIG_BEND_SMALL_TURN_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_BIG_BEND_SMALL_TURN_INFO, 8576, stuRealUTC, 7520);

typedef struct DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_STRAIGHT_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    uint8_t byReserved2[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    int32_t nLane;
    int32_t nSequence;
    uint8_t byEventAction;
    uint8_t byRepeat;
    uint8_t byReserved3[2];
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    uint8_t byReserved4[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint8_t byReserved5[1008];
    EVENT_COMM_INFO stuCommInfo;
    int32_t bRealUTC;
    uint8_t byReserved6[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved7[8];
    int32_t nTransferMode;
    uint8_t byReserved8[1008];
} DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_STRAIGHT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_STRAIGHT_INFO, 8568, nTransferMode, 7556);

typedef struct DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    uint8_t byReserved2[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    int32_t nLane;
    int32_t nSequence;
    uint8_t byEventAction;
    uint8_t byRepeat;
    uint8_t byReserved3[2];
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    uint8_t byReserved4[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint8_t byReserved5[1008];
    EVENT_COMM_INFO stuCommInfo;
    int32_t bRealUTC;
    uint8_t byReserved6[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved7[1020];
} DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_INFO, 8568, stuRealUTC, 7512);

typedef struct DEV_EVENT_TRAFFIC_TURN_RIGHT_NO_STOP_INFO {
    int32_t nChannelID;
    char szName[128];
    int32_t nTriggerType;
    int32_t nPTS;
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
    int32_t nSpeed;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    uint8_t byReserved2[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    int32_t bViolationTypes[2]; /* the two lowest bits of the device's number */
    uint8_t byReserved3[24];
    NET_GPS_STATUS_INFO stuGPS;
    DateTime stuStartTime;
    DateTime stuStopTime;
    int32_t nMaximumSpeed;
    int32_t nAverageSpeed;
    uint8_t byReserved4[680];
} DEV_EVENT_TRAFFIC_TURN_RIGHT_NO_STOP_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_TURN_RIGHT_NO_STOP_INFO, 8040, nAverageSpeed, 7356);

typedef struct DEV_EVENT_TRAFFIC_TURN_RIGHT_OVER_LINE_INFO {
    char szName[128];
    int32_t nChannelID;
    int32_t nAction;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    DateTimeUtc stuUTC;
    double dbPTS;
    KZ_MSG_OBJECT stuVehicle;
    KZ_MSG_OBJECT stuObject;
    NonMotorObject stuNonMotor;
    uint32_t nEventID;
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    int32_t nSpeed;
    int32_t nLane;
    int32_t emSequence; /* 0 or 1 as the device sends it; -1 unknown */
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    uint32_t dwSnapFlags;
    EventFileInfo stuFileInfo;
    uint8_t byReserved[976];
} DEV_EVENT_TRAFFIC_TURN_RIGHT_OVER_LINE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_TURN_RIGHT_OVER_LINE_INFO, 21648, stuFileInfo, 20628);

typedef struct DEV_EVENT_TRAFFIC_LARGE_CAR_TURN_RIGHT_NO_STOP_INFO {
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
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    int32_t nLane;
    int32_t nSequence;
    int32_t nSpeed;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    uint8_t byReserved1[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    NET_GPS_STATUS_INFO stuGPS;
    EventFileInfo stuFileInfo;
    uint32_t dwSnapFlags;
    uint8_t byReserved2[976];
} DEV_EVENT_TRAFFIC_LARGE_CAR_TURN_RIGHT_NO_STOP_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_LARGE_CAR_TURN_RIGHT_NO_STOP_INFO, 8280, dwSnapFlags, 7300);

typedef struct DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_SUCCESS_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nLane;
    double dbPTS;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    int32_t nSequence;
    uint8_t byReserved[1024];
} DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_SUCCESS_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_SUCCESS_INFO, 9312, nSequence, 8284);

#pragma pack(pop)

#endif
