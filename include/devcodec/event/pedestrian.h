/* People on foot: at a junction, and on roads that are not for them.
 *
 *   0x230  PedestrianJunction            DEV_EVENT_PEDESTRIAN_JUNCTION_INFO
 *   0x473  TrafficPeopleInMotorRoute     DEV_EVENT_TRAFFIC_PEOPLE_IN_MOTOR_ROUTE_INFO
 *   0x474  TrafficPeopleInNonMotorRoute  DEV_EVENT_TRAFFIC_PEOPLE_IN_NON_MOTOR_ROUTE_INFO */
#ifndef DEVCODEC_EVENT_PEDESTRIAN_H
#define DEVCODEC_EVENT_PEDESTRIAN_H

#include <devcodec/event/common.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_PEDESTRIAN_JUNCTION_INFO {
    int32_t nChannelID;
    char szName[128];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    KZ_MSG_OBJECT stuObject;
    int32_t nLane;
    int32_t nSequence;
    NonMotorObject stuNonMotor;
    int32_t bNonMotor;
    KZ_MSG_OBJECT stuVehicle;
    uint8_t byReserved1[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    int32_t nImageInfoNum;
    uint8_t byReserved2[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO* pstuTrafficCar; /* null when the device sent none */
    uint8_t byReserved3[304];
    int32_t bRealUTC;
    uint8_t byReserved4[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved5[1020];
} DEV_EVENT_PEDESTRIAN_JUNCTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PEDESTRIAN_JUNCTION_INFO, 17208, stuRealUTC, 16152);

typedef struct DEV_EVENT_TRAFFIC_PEOPLE_IN_MOTOR_ROUTE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nLane;
    char szName[128];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nEventID;
    double dbPTS;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    NonMotorObject stuNonMotor;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    uint32_t nViolationSnapSource;
    uint32_t nRuleID;
    uint32_t nDSTTune;
    uint32_t nTimeZone;
    uint32_t nEventType;
    int32_t nSequence;
    int32_t nSpeed;
    uint8_t byReserved[1020];
} DEV_EVENT_TRAFFIC_PEOPLE_IN_MOTOR_ROUTE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_PEOPLE_IN_MOTOR_ROUTE_INFO, 22712, nSpeed, 21688);
typedef DEV_EVENT_TRAFFIC_PEOPLE_IN_MOTOR_ROUTE_INFO DEV_EVENT_TRAFFIC_PEOPLE_IN_NON_MOTOR_ROUTE_INFO;

#pragma pack(pop)

#endif
