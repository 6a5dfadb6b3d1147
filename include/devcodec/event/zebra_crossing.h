/* Vehicles that are in the way of people who cross the road: on the zebra crossing, over its line, or first.
 *
 *   0x24d  TrafficJamStopOnZebraCrossing    DEV_EVENT_TRAFFIC_JAM_STOP_ON_ZEBRA_CROSSING_INFO
 *   0x469  TrafficNotAfterHorizontalPeople  DEV_EVENT_TRAFFIC_NOT_AFTER_HORIZONTAL_PEOPLE_INFO
 *   0x497  TrafficOverPassersbyLine         DEV_EVENT_TRAFFIC_OVER_PASSERSBY_LINE_INFO */
#ifndef DEVCODEC_EVENT_ZEBRA_CROSSING_H
#define DEVCODEC_EVENT_ZEBRA_CROSSING_H

#include <devcodec/event/common.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/scene.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_TRAFFIC_JAM_STOP_ON_ZEBRA_CROSSING_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    int32_t nSequence;
    int32_t nLane;
    uint8_t byRepeat;
    uint8_t byReserved2[3];
    KZ_MSG_OBJECT stuObject;
    uint8_t byReserved3[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    KZ_MSG_OBJECT stuVehicle;
    EventResolution stuResolution;
    uint32_t dwSnapFlags;
    uint8_t byReserved4[4];
    NonMotorObject* pstuNonMotor;
    int32_t bNonMotor;
    uint8_t byReserved5[2036];
} DEV_EVENT_TRAFFIC_JAM_STOP_ON_ZEBRA_CROSSING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_JAM_STOP_ON_ZEBRA_CROSSING_INFO, 8536, bNonMotor, 6496);

typedef struct DEV_EVENT_TRAFFIC_NOT_AFTER_HORIZONTAL_PEOPLE_INFO {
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
    int32_t nSequence;
    uint8_t byReserved1[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint32_t dwSnapFlags;
    uint32_t nPictureType;
    uint8_t byReserved2[1008];
} DEV_EVENT_TRAFFIC_NOT_AFTER_HORIZONTAL_PEOPLE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_NOT_AFTER_HORIZONTAL_PEOPLE_INFO, 8528, nPictureType, 7516);

typedef struct DEV_EVENT_TRAFFIC_OVER_PASSERSBY_LINE_INFO {
    char szName[128];
    int32_t nChannelID;
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    int32_t nSequence;
    int32_t nLane;
    uint8_t byRepeat;
    uint8_t byReserved2[3];
    KZ_MSG_OBJECT stuObject;
    uint8_t byReserved3[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    KZ_MSG_OBJECT stuVehicle;
    EventResolution stuResolution;
    uint32_t dwSnapFlags;
    int32_t nAction;
    NonMotorObject* pstuNonMotor;
    int32_t bNonMotor;
    uint8_t byReserved4[2028];
} DEV_EVENT_TRAFFIC_OVER_PASSERSBY_LINE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_OVER_PASSERSBY_LINE_INFO, 8528, bNonMotor, 6496);

#pragma pack(pop)

#endif
