/* Vehicles on roads that are closed, to all of them or to their plates.
 *
 *   0x15   TrafficControl          DEV_EVENT_TRAFFICCONTROL_INFO
 *   0x111  TrafficNoPassing        DEV_EVENT_TRAFFIC_NOPASSING_INFO
 *   0x136  TrafficRestrictedPlate  DEV_EVENT_TRAFFIC_RESTRICTED_PLATE_INFO */
#ifndef DEVCODEC_EVENT_TRAFFIC_RESTRICTION_H
#define DEVCODEC_EVENT_TRAFFIC_RESTRICTION_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_TRAFFICCONTROL_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    GpsInfo stuGPS;
    uint8_t byReserved3[936];
} DEV_EVENT_TRAFFICCONTROL_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFICCONTROL_INFO, 1904, stuGPS, 928);

typedef struct DEV_EVENT_TRAFFIC_NOPASSING_INFO {
    int32_t nChannelID;
    char szName[128];
    int32_t nTriggerType;
    uint32_t nPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nUTCMS;
    int32_t nMark;
    int32_t nSequence;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved1[3];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    uint8_t byRepeat;
    uint8_t byReserved2[3];
    int32_t nLane;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t nFrameSequence;
    int32_t nSource;
    GpsInfo stuGPS;
    uint8_t byReserved3[984];
    EVENT_COMM_INFO stuCommInfo;
} DEV_EVENT_TRAFFIC_NOPASSING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_NOPASSING_INFO, 7520, stuCommInfo, 5424);

typedef struct DEV_EVENT_TRAFFIC_RESTRICTED_PLATE_INFO {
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
    GpsInfo stuGPS;
    uint8_t byReserved2[984];
    EVENT_COMM_INFO stuCommInfo;
} DEV_EVENT_TRAFFIC_RESTRICTED_PLATE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_RESTRICTED_PLATE_INFO, 7512, stuCommInfo, 5416);

#pragma pack(pop)

#endif
