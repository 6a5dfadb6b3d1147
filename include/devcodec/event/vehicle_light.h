/* Vehicles that show the wrong light, or none.
 *
 *   0x228  TrafficHighBeam        DEV_EVENT_TRAFFIC_HIGH_BEAM_INFO
 *   0x321  TrafficWrongTurnLight  DEV_EVENT_TRAFFIC_WRONG_TURN_LIGHT_INFO
 *   0x334  TrafficHeadLampOff     DEV_EVENT_TRAFFIC_HEAD_LAMP_OFF_INFO
 *   0x477  TrafficBrightLight     DEV_EVENT_TRAFFIC_BRIGHT_LIGHT_INFO */
#ifndef DEVCODEC_EVENT_VEHICLE_LIGHT_H
#define DEVCODEC_EVENT_VEHICLE_LIGHT_H

#include <devcodec/event/common.h>
#include <devcodec/gps_status.h>
#include <devcodec/object.h>
#include <devcodec/scene.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_TRAFFIC_HIGH_BEAM_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    int32_t nEventID;
    DateTimeUtc stuUTC;
    EventFileInfo stuFileInfo;
    uint8_t byRepeat;
    uint8_t byReserved2[3];
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t nLane;
    int32_t nSequence;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    EVENT_COMM_INFO stuCommInfo;
    uint8_t byReserved3[1024];
} DEV_EVENT_TRAFFIC_HIGH_BEAM_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_HIGH_BEAM_INFO, 7504, stuCommInfo, 4384);

typedef struct DEV_EVENT_TRAFFIC_WRONG_TURN_LIGHT_INFO {
    int32_t nAction;
    int32_t nChannelID;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    int32_t nLane;
    int32_t nSpeed;
    char szDriverID[32];
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    EVENT_COMM_INFO stuCommInfo;
    int32_t emSequence; /* 0 or 1 as the device sends it; -1 unknown */
    EventFileInfo stuFileInfo;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    NET_GPS_STATUS_INFO stuGPS;
    uint8_t byReserved1[1024];
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint32_t dwSnapFlags;
    uint8_t byReserved2[1012];
    int32_t bRealUTC;
    uint8_t byReserved3[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved4[1020];
} DEV_EVENT_TRAFFIC_WRONG_TURN_LIGHT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_WRONG_TURN_LIGHT_INFO, 10408, stuRealUTC, 9352);

typedef struct DEV_EVENT_TRAFFIC_HEAD_LAMP_OFF_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    int32_t nLane;
    uint8_t byReserved1[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    int32_t emSequence; /* 0 or 1 as the device sends it; -1 unknown */
    uint8_t byReserved2[1020];
} DEV_EVENT_TRAFFIC_HEAD_LAMP_OFF_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_HEAD_LAMP_OFF_INFO, 7504, emSequence, 6480);

typedef struct DEV_EVENT_TRAFFIC_BRIGHT_LIGHT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    uint8_t byReserved1[1064];
    DateTimeUtc stuUTC;
    char szName[128];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    double dbPTS;
    uint32_t nUTCMS;
    uint32_t nEventID;
    int32_t nLane;
    int32_t nSequence;
    int32_t nSpeed;
    uint8_t byReserved2[4];
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    EVENT_COMM_INFO stuCommInfo;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
} DEV_EVENT_TRAFFIC_BRIGHT_LIGHT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_BRIGHT_LIGHT_INFO, 7512, stuTrafficCar, 4760);

#pragma pack(pop)

#endif
