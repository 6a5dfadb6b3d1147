/* Lanes that lead in one direction: vehicles that pass their red light, or go another way.
 *
 *   0x470  TrafficGoStraight            DEV_EVENT_TRAFFIC_GO_STRAIGHT_INFO
 *   0x487  TrafficURunRedLight          DEV_EVENT_TRAFFIC_U_RUN_RED_LIGHT_INFO
 *   0x488  TrafficLeftWrongRoute        DEV_EVENT_TRAFFIC_LEFT_WRONG_ROUTE_INFO
 *   0x489  TrafficRightWrongRoute       DEV_EVENT_TRAFFIC_RIGHT_WRONG_ROUTE_INFO
 *   0x48a  TrafficStraightWrongRoute    DEV_EVENT_TRAFFIC_STRAIGHT_WRONG_ROUTE_INFO
 *   0x48b  TrafficUWrongRoute           DEV_EVENT_TRAFFIC_U_WRONG_ROUTE_INFO
 *   0x4a1  TrafficStraightRunRedLight   DEV_EVENT_TRAFFIC_STRAIGHT_RUN_RED_LIGHT_INFO
 *   0x4a2  TrafficLeftRunRedLight       DEV_EVENT_TRAFFIC_LEFT_RUN_RED_LIGHT_INFO
 *   0x4a3  TrafficRightRunRedLight      DEV_EVENT_TRAFFIC_RIGHT_RUN_RED_LIGHT_INFO
 *   0x4d5  TrafficRightRedLightTimeOut  DEV_EVENT_TRAFFIC_RIGHT_RED_LIGHT_TIME_OUT_INFO */
#ifndef DEVCODEC_EVENT_TURN_LANE_H
#define DEVCODEC_EVENT_TURN_LANE_H

#include <devcodec/event/common.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_TRAFFIC_GO_STRAIGHT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    double dbPTS;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nTriggerType;
    int32_t nMark;
    int32_t nFrameSequence;
    int32_t nLane;
    int32_t nSequence;
    int32_t nSpeed;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    NonMotorObject stuNonMotor;
    uint8_t byReserved[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
} DEV_EVENT_TRAFFIC_GO_STRAIGHT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_GO_STRAIGHT_INFO, 21688, stuCommInfo, 19592);

typedef struct DEV_EVENT_TRAFFIC_LEFT_WRONG_ROUTE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    NonMotorObject stuNonMotor;
    EVENT_COMM_INFO stuCommInfo;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EventFileInfo stuFileInfo;
    uint32_t nEventType;
    double dbPTS;
    int32_t nLane;
    int32_t nSequence;
    int32_t nSpeed;
    uint8_t byReserved[1020];
} DEV_EVENT_TRAFFIC_LEFT_WRONG_ROUTE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_LEFT_WRONG_ROUTE_INFO, 22728, nSpeed, 21704);
typedef DEV_EVENT_TRAFFIC_LEFT_WRONG_ROUTE_INFO DEV_EVENT_TRAFFIC_RIGHT_WRONG_ROUTE_INFO;
typedef DEV_EVENT_TRAFFIC_LEFT_WRONG_ROUTE_INFO DEV_EVENT_TRAFFIC_STRAIGHT_WRONG_ROUTE_INFO;
typedef DEV_EVENT_TRAFFIC_LEFT_WRONG_ROUTE_INFO DEV_EVENT_TRAFFIC_U_WRONG_ROUTE_INFO;
typedef DEV_EVENT_TRAFFIC_LEFT_WRONG_ROUTE_INFO DEV_EVENT_TRAFFIC_U_RUN_RED_LIGHT_INFO;

typedef struct DEV_EVENT_TRAFFIC_STRAIGHT_RUN_RED_LIGHT_INFO {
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
    KZ_MSG_OBJECT stuVehicle;
    KZ_MSG_OBJECT stuObject;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    NonMotorObject stuNonMotor;
    int32_t bNonMotor;
    int32_t nSequence;
    int32_t nSpeed;
    uint32_t nEventType;
    uint8_t byReserved[1024];
} DEV_EVENT_TRAFFIC_STRAIGHT_RUN_RED_LIGHT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_STRAIGHT_RUN_RED_LIGHT_INFO, 22704, nEventType, 21676);
typedef DEV_EVENT_TRAFFIC_STRAIGHT_RUN_RED_LIGHT_INFO DEV_EVENT_TRAFFIC_LEFT_RUN_RED_LIGHT_INFO;
typedef DEV_EVENT_TRAFFIC_STRAIGHT_RUN_RED_LIGHT_INFO DEV_EVENT_TRAFFIC_RIGHT_RUN_RED_LIGHT_INFO;

typedef struct DEV_EVENT_TRAFFIC_RIGHT_RED_LIGHT_TIME_OUT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    double dbPTS;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nLane;
    int32_t nSequence;
    int32_t nSpeed;
    KZ_MSG_OBJECT_EX2 stuObject;
    KZ_MSG_OBJECT_EX2 stuVehicle;
    EVENT_COMM_INFO stuCommInfo;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    NonMotorObject stuNonMotor;
    uint32_t nEventType;
    uint8_t byReserved[1028];
} DEV_EVENT_TRAFFIC_RIGHT_RED_LIGHT_TIME_OUT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_RIGHT_RED_LIGHT_TIME_OUT_INFO, 26864, nEventType, 25832);

#pragma pack(pop)

#endif
