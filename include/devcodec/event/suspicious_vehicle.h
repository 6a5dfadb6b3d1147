/* Vehicles that the police look for, and plates that are hidden, forged or another vehicle's.
 *
 *   0x21d  VehicleSuspiciousCar        DEV_EVENT_VEHICLE_SUSPICIOUS_CAR_INFO
 *   0x30b  TrafficPlateOcclusion       DEV_EVENT_TRAFFIC_PLATE_OCCLUSION_INFO
 *   0x35f  TrafficBrigandageCar        DEV_EVENT_TRAFFIC_BRIGANDAGE_CAR_INFO
 *   0x360  TrafficCounterfeitPlateCar  DEV_EVENT_TRAFFIC_COUNTERFEIT_PLATE_CAR_INFO
 *   0x361  TrafficFakePlateCar         DEV_EVENT_TRAFFIC_FAKE_PLATE_CAR_INFO
 *   0x456  TrafficPlateAbnormal        NET_DEV_EVENT_TRAFFIC_PLATE_ABNORMAL_INFO */
#ifndef DEVCODEC_EVENT_SUSPICIOUS_VEHICLE_H
#define DEVCODEC_EVENT_SUSPICIOUS_VEHICLE_H

#include <devcodec/event/common.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_VEHICLE_SUSPICIOUS_CAR_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t nSequence;
    uint8_t byEventAction;
    uint8_t byRepeat;
    uint8_t byReserved2[2];
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    GpsInfo stuGPS;
    uint8_t byReserved3[4100];
} DEV_EVENT_VEHICLE_SUSPICIOUS_CAR_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_VEHICLE_SUSPICIOUS_CAR_INFO, 5768, stuGPS, 1628);

typedef struct DEV_EVENT_TRAFFIC_PLATE_OCCLUSION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EventFileInfo stuFileInfo;
    int32_t nLane;
    int32_t nSequence;
    uint8_t byReserved1[4];
    EVENT_COMM_INFO stuCommInfo;
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint32_t dwSnapFlags;
    uint8_t byReserved2[1012];
    int32_t bRealUTC;
    uint8_t byReserved3[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved4[1020];
} DEV_EVENT_TRAFFIC_PLATE_OCCLUSION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_PLATE_OCCLUSION_INFO, 8560, stuRealUTC, 7504);

typedef struct DEV_EVENT_TRAFFIC_BRIGANDAGE_CAR_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nEventID;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    KZ_MSG_OBJECT stuVehicle;
    KZ_MSG_OBJECT stuObject;
    NonMotorObject stuNonMotor;
    int32_t bNonMotor;
    EventFileInfo stuFileInfo;
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    int32_t nLane;
    int32_t nSequence;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    int32_t nSpeed;
    uint32_t dwSnapFlags;
    uint8_t byReserved[1008];
} DEV_EVENT_TRAFFIC_BRIGANDAGE_CAR_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_BRIGANDAGE_CAR_INFO, 21688, dwSnapFlags, 20676);
typedef DEV_EVENT_TRAFFIC_BRIGANDAGE_CAR_INFO DEV_EVENT_TRAFFIC_COUNTERFEIT_PLATE_CAR_INFO;
typedef DEV_EVENT_TRAFFIC_BRIGANDAGE_CAR_INFO DEV_EVENT_TRAFFIC_FAKE_PLATE_CAR_INFO;

typedef struct NET_DEV_EVENT_TRAFFIC_PLATE_ABNORMAL_INFO {
    int32_t nChannelID;
    int32_t nAction;
    DateTimeUtc stuUTC;
    uint8_t byReserved1[4];
    EventInfoExtension stuExtension;
    char szName[128];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint8_t byReserved2[4];
    double dbPTS;
    uint32_t nUTCMS;
    int32_t nEventID;
    KZ_MSG_OBJECT stuVehicle;
    KZ_MSG_OBJECT stuObject;
    int32_t nLane;
    int32_t nSequence;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    uint32_t dwSnapFlags;
    uint8_t byReserved3[1020];
} NET_DEV_EVENT_TRAFFIC_PLATE_ABNORMAL_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_TRAFFIC_PLATE_ABNORMAL_INFO, 8536, dwSnapFlags, 7512);

#pragma pack(pop)

#endif
