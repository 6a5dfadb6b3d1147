/* Vehicles where they, their load or their passengers are not allowed: on closed roads, in places for others,
 * overloaded.
 *
 *   0x15   TrafficControl                      DEV_EVENT_TRAFFICCONTROL_INFO
 *   0x111  TrafficNoPassing                    DEV_EVENT_TRAFFIC_NOPASSING_INFO
 *   0x136  TrafficRestrictedPlate              DEV_EVENT_TRAFFIC_RESTRICTED_PLATE_INFO
 *   0x229  TrafficTruckforbid                  DEV_EVENT_TRAFFIC_TRUCKFORBID_INFO
 *   0x30a  TrafficMotorOverload                DEV_EVENT_TRAFFIC_MOTOR_OVERLOAD_INFO
 *   0x364  TrafficMotorcycleForbid             DEV_EVENT_TRAFFIC_MOTORCYCLE_FORBID_INFO
 *   0x37f  TrafficMotorStrictlyProhibitManned  DEV_EVENT_TRAFFIC_MOTOR_STRICTLY_PROHIBIT_MANNED_INFO
 *   0x437  TrafficVehicleOverLoad              DEV_EVENT_TRAFFIC_VEHICLE_OVER_LOAD_INFO
 *   0x468  TrafficVehicleInArea                DEV_EVENT_TRAFFIC_VEHICLE_IN_AREA_INFO */
#ifndef DEVCODEC_EVENT_TRAFFIC_RESTRICTION_H
#define DEVCODEC_EVENT_TRAFFIC_RESTRICTION_H

#include <devcodec/event/common.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>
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

typedef struct DEV_EVENT_TRAFFIC_TRUCKFORBID_INFO {
    int32_t nChannelID;
    char szName[128];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t nLane;
    int32_t nSequence;
    uint8_t byReserved1[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    EventFileInfo stuFileInfo;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    uint8_t byReserved2[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint8_t byReserved3[1008];
    int32_t bRealUTC;
    uint8_t byReserved4[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved5[1020];
} DEV_EVENT_TRAFFIC_TRUCKFORBID_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_TRUCKFORBID_INFO, 8576, stuRealUTC, 7520);

typedef struct DEV_EVENT_TRAFFIC_MOTOR_OVERLOAD_INFO {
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
    uint8_t byReserved2[56];
    char szCategory[32];
    uint8_t byReserved3[936];
} DEV_EVENT_TRAFFIC_MOTOR_OVERLOAD_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_MOTOR_OVERLOAD_INFO, 7496, szCategory, 6528);

typedef struct DEV_EVENT_TRAFFIC_MOTORCYCLE_FORBID_INFO {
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
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    EventFileInfo stuFileInfo;
    NonMotorObject stuNonMotor;
    int32_t bNonMotor;
    int32_t nLane;
    int32_t nSequence;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    uint32_t dwSnapFlags;
    uint8_t byReserved1[1020];
    int32_t bRealUTC;
    uint8_t byReserved2[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved3[1020];
} DEV_EVENT_TRAFFIC_MOTORCYCLE_FORBID_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_MOTORCYCLE_FORBID_INFO, 22744, stuRealUTC, 21688);

typedef struct DEV_EVENT_TRAFFIC_MOTOR_STRICTLY_PROHIBIT_MANNED_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t nLane;
    int32_t nSequence;
    int32_t nHumanNum;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    int32_t nSpeed;
    EventFileInfo stuFileInfo;
    uint32_t dwSnapFlags;
    uint8_t byReserved[972];
} DEV_EVENT_TRAFFIC_MOTOR_STRICTLY_PROHIBIT_MANNED_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_MOTOR_STRICTLY_PROHIBIT_MANNED_INFO, 7464, dwSnapFlags, 6488);

typedef struct DEV_EVENT_TRAFFIC_VEHICLE_OVER_LOAD_INFO {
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
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    EventFileInfo stuFileInfo;
    uint32_t dwSnapFlags;
    uint8_t byReserved[1024];
} DEV_EVENT_TRAFFIC_VEHICLE_OVER_LOAD_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_VEHICLE_OVER_LOAD_INFO, 7512, dwSnapFlags, 6484);

typedef struct DEV_EVENT_TRAFFIC_VEHICLE_IN_AREA_INFO {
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
    EventFileInfo stuFileInfo;
    uint32_t dwSnapFlags;
    uint8_t byReserved[976];
} DEV_EVENT_TRAFFIC_VEHICLE_IN_AREA_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_VEHICLE_IN_AREA_INFO, 22704, dwSnapFlags, 21724);

#pragma pack(pop)

#endif
