/* Vehicles that queue, or should: jumping the queue, standing too close, queues that grow too long or take
 * too long.
 *
 *   0x21c  TrafficQueueJump         DEV_EVENT_TRAFFIC_QUEUE_JUMP_INFO
 *   0x22d  TrafficCarDistanceShort  DEV_EVENT_TRAFFIC_CAR_DISTANCE_SHORT_INFO
 *   0x234  TrafficWaitingArea       DEV_EVENT_TRAFFIC_WAITING_AREA_INFO
 *   0x43c  TrafficQueueOverflow     DEV_EVENT_TRAFFIC_QUEUE_OVERFLOW_INFO
 *   0x43d  TrafficQueueTimeout      DEV_EVENT_TRAFFIC_QUEUE_TIMEOUT_INFO
 *   0x48c  TrafficUnqueued          DEV_EVENT_TRAFFIC_UNQUEUED_INFO */
#ifndef DEVCODEC_EVENT_TRAFFIC_QUEUE_H
#define DEVCODEC_EVENT_TRAFFIC_QUEUE_H

#include <devcodec/event/common.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/scene.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_TRAFFIC_QUEUE_JUMP_INFO {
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
    EVENT_COMM_INFO stuCommInfo;
    uint32_t nEventType; /* 1 when the device tells none */
    uint8_t byReserved5[4];
    int32_t bRealUTC;
    uint8_t byReserved6[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved7[1020];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint8_t byReserved8[1016];
} DEV_EVENT_TRAFFIC_QUEUE_JUMP_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_QUEUE_JUMP_INFO, 8584, pstuSceneImage, 7560);

typedef struct DEV_EVENT_TRAFFIC_CAR_DISTANCE_SHORT_INFO {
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
    uint32_t nDistanceLimit;
    uint32_t nDistance;
    int32_t nAction;
    uint32_t dwSnapFlags;
    uint8_t byReserved2[980];
    EVENT_COMM_INFO stuCommInfo;
    int32_t bEventTypes[2]; /* the two lowest bits of the device's number */
    uint8_t byReserved3[24];
} DEV_EVENT_TRAFFIC_CAR_DISTANCE_SHORT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_CAR_DISTANCE_SHORT_INFO, 7496, bEventTypes, 7464);

typedef struct DEV_EVENT_TRAFFIC_WAITING_AREA_INFO {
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
    uint32_t dwSnapFlags;
    uint8_t byReserved2[1024];
    EVENT_COMM_INFO stuCommInfo;
} DEV_EVENT_TRAFFIC_WAITING_AREA_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_WAITING_AREA_INFO, 7496, stuCommInfo, 5400);

typedef struct DEV_EVENT_TRAFFIC_QUEUE_OVERFLOW_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nLane;
    int32_t nFrameSequence;
    int32_t nSequence;
    float fQueueLength;
    int32_t nEventID;
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t bVehicle;
    int32_t bObject;
    int32_t bNonMotor;
    KZ_MSG_OBJECT stuVehicle;
    KZ_MSG_OBJECT stuObject;
    NonMotorObject stuNonMotor;
    uint8_t byReserved1[1064];
    uint32_t nOverflowStatus;
    EventFileInfo stuFileInfo;
    uint32_t dwSnapFlags;
    uint8_t byReserved2[972];
} DEV_EVENT_TRAFFIC_QUEUE_OVERFLOW_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_QUEUE_OVERFLOW_INFO, 17864, dwSnapFlags, 16888);

typedef struct DEV_EVENT_TRAFFIC_QUEUE_TIMEOUT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nEventID;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint8_t byReserved1[4];
    int32_t bVehicle;
    int32_t nLane;
    int32_t nFrameSequence;
    int32_t nSequence;
    int32_t bObject;
    int32_t bNonMotor;
    KZ_MSG_OBJECT stuVehicle;
    KZ_MSG_OBJECT stuObject;
    NonMotorObject stuNonMotor;
    uint8_t byReserved2[1064];
    EventFileInfo stuFileInfo;
    uint32_t dwSnapFlags;
    uint8_t byReserved3[976];
} DEV_EVENT_TRAFFIC_QUEUE_TIMEOUT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_QUEUE_TIMEOUT_INFO, 17864, dwSnapFlags, 16884);

typedef struct DEV_EVENT_TRAFFIC_UNQUEUED_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[32];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    int32_t nLane;
    int32_t nSequence;
    uint8_t byReserved1[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    int32_t nViolationSnapSource;
    uint32_t nRuleID;
    uint32_t nDSTTune;
    uint32_t nTimeZone;
    int32_t nQueue;
    uint8_t byReserved2[4];
    double dbPTS;
    uint8_t byReserved3[1024];
} DEV_EVENT_TRAFFIC_UNQUEUED_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_UNQUEUED_INFO, 8600, dbPTS, 7568);

#pragma pack(pop)

#endif
