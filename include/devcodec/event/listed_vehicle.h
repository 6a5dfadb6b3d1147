/* Vehicles that are on one of the device's lists, or should be.
 *
 *   0x47a  TrafficStrangeCar       DEV_EVENT_TRAFFIC_STRANGE_CAR_INFO
 *   0x499  TrafficTrustCar         DEV_EVENT_TRAFFIC_TRUST_CAR_INFO
 *   0x49a  TrafficSuspiciousCar    DEV_EVENT_TRAFFIC_SUSPICIOUS_CAR_INFO
 *   0x4c0  TrafficNotInAllowList   DEV_EVENT_TRAFFIC_NOT_IN_ALLOW_LIST_INFO
 *   0x4ed  TrafficNotAllowlistCar  DEV_EVENT_TRAFFIC_NOT_ALLOWLIST_CAR_INFO */
#ifndef DEVCODEC_EVENT_LISTED_VEHICLE_H
#define DEVCODEC_EVENT_LISTED_VEHICLE_H

#include <devcodec/event/common.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/traffic.h>
#include <devcodec/traffic_list.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_TRAFFIC_STRANGE_CAR_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    char szName[128];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    double dbPTS;
    KZ_MSG_OBJECT stuVehicle;
    KZ_MSG_OBJECT stuObject;
    uint32_t nEventID;
    int32_t nTriggerType; /* -1 when the device doesn't say, like nSequence */
    int32_t nMark;
    int32_t nFrameSequence;
    int32_t nLane;
    int32_t nSequence;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    uint8_t byReserved[1024];
} DEV_EVENT_TRAFFIC_STRANGE_CAR_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_STRANGE_CAR_INFO, 8536, stuCommInfo, 5416);

typedef struct DEV_EVENT_TRAFFIC_TRUST_CAR_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nSource;
    char szName[128];
    KZ_MSG_OBJECT stuVehicle;
    KZ_MSG_OBJECT stuObject;
    TrafficListRecord stuCarInfo;
    uint8_t byReserved1[4];
    EVENT_COMM_INFO stuCommInfo;
    int32_t nFrameSequence;
    uint8_t byReserved2[1020];
} DEV_EVENT_TRAFFIC_TRUST_CAR_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_TRUST_CAR_INFO, 6552, nFrameSequence, 5528);

typedef struct DEV_EVENT_TRAFFIC_SUSPICIOUS_CAR_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint8_t byReserved1[4];
    KZ_MSG_OBJECT stuVehicle;
    TrafficListRecord stuCarInfo;
    EVENT_COMM_INFO stuCommInfo;
    uint8_t byReserved2[1024];
} DEV_EVENT_TRAFFIC_SUSPICIOUS_CAR_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_SUSPICIOUS_CAR_INFO, 5728, stuCommInfo, 2608);

typedef struct DEV_EVENT_TRAFFIC_NOT_IN_ALLOW_LIST_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nGroupID;
    char szName[128];
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    double dbPTS;
    uint32_t nUTCMS;
    uint32_t nEventID;
    int32_t nLane;
    int32_t nSequence;
    int32_t nSpeed;
    uint32_t nEventType;
    int32_t nTriggerType; /* -1 when the device doesn't say, like nSequence */
    int32_t nFrameSequence;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    NonMotorObject stuNonMotor;
    uint8_t byReserved[1024];
} DEV_EVENT_TRAFFIC_NOT_IN_ALLOW_LIST_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_NOT_IN_ALLOW_LIST_INFO, 22712, stuNonMotor, 7520);

typedef struct DEV_EVENT_TRAFFIC_NOT_ALLOWLIST_CAR_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    char szPlateNumber[64];
    DateTimeUtc stuUTC;
    uint8_t byReserved[1028];
} DEV_EVENT_TRAFFIC_NOT_ALLOWLIST_CAR_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_NOT_ALLOWLIST_CAR_INFO, 2200, stuUTC, 1136);

#pragma pack(pop)

#endif
