/* Vehicles that drive too fast, too slowly or at another speed than the rest, and alarms of radars that
 * measure them.
 *
 *   0x106  TrafficOverSpeed            DEV_EVENT_TRAFFIC_OVERSPEED_INFO
 *   0x107  TrafficUnderSpeed           DEV_EVENT_TRAFFIC_UNDERSPEED_INFO
 *   0x25c  RadarSpeedLimitAlarm        DEV_EVENT_RADAR_SPEED_LIMIT_ALARM_INFO
 *   0x309  TrafficVehicleRacing        DEV_EVENT_TRAFFIC_VEHICLE_RACING_INFO
 *   0x404  TrafficSpeedDropSharply     DEV_EVENT_TRAFFIC_SPEED_DROP_SHARPLY_INFO
 *   0x408  TrafficZebraCrossingSpeedy  DEV_EVENT_TRAFFIC_ZEBRA_CROSSING_SPEEDY_INFO
 *   0x421  LinkAgeRadarAlarm           DEV_EVENT_LINK_AGE_RADAR_ALARM_INFO
 *   0x43a  TrafficSpeedDiffPrewarning  DEV_EVENT_TRAFFIC_SPEED_DIFF_PREWARNING_INFO
 *   0x486  TrafficDangerousSpeed       DEV_EVENT_TRAFFIC_DANGEROUS_SPEED_INFO */
#ifndef DEVCODEC_EVENT_SPEED_H
#define DEVCODEC_EVENT_SPEED_H

#include <devcodec/event/common.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

/* A stretch of road on which an average speed was measured. */
typedef struct NET_REGION_INFO {
    DateTime stuDriveInTime;
    DateTime stuDriveOutTime;
    char szName[64];
    char szCode[32];
    uint32_t nDistance;
    int32_t nThroughTime;
    int32_t nSpeedLimit[2];
    uint32_t nDriveInSpeed;
    uint32_t nDriveOutSpeed;
    char szDriveInAddr[64];
    char szDriveOutAddr[64];
    uint8_t byReserved[776];
} NET_REGION_INFO;
DEVCODEC_LAYOUT(NET_REGION_INFO, 1072, szDriveOutAddr, 232);

typedef struct DEV_EVENT_TRAFFIC_OVERSPEED_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nLane;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    EventFileInfo stuFileInfo;
    int32_t nSpeed;
    int32_t nSpeedUpperLimit;
    int32_t nSpeedLowerLimit;
    int32_t nSequence;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    uint8_t byReserved3[260];
    uint32_t emClass;
    uint8_t byReserved4[128];
    GpsInfo stuGPS;
    int32_t nSpeedingPercentage;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    int32_t bSceneImage;
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    char szVideoPath[256];
    KZ_MSG_OBJECT_EX2* pstuVehicleEx2;
    uint32_t nPresetID;
    uint8_t byReserved5[284];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    NET_REGION_INFO stuRegionInfo;
    int32_t bRealUTC;
    uint8_t byReserved6[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved7[8];
    int32_t nTransferMode;
    uint8_t byReserved8[1008];
    NonMotorObject stuNonMotor;
    int32_t bNonMotor;
    uint8_t byReserved9[4];
} DEV_EVENT_TRAFFIC_OVERSPEED_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_OVERSPEED_INFO, 23816, bNonMotor, 23808);

typedef struct DEV_EVENT_TRAFFIC_UNDERSPEED_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nLane;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    EventFileInfo stuFileInfo;
    int32_t nSpeed;
    int32_t nSpeedUpperLimit;
    int32_t nSpeedLowerLimit;
    int32_t nSequence;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    int32_t nUnderSpeedingPercentage;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    uint32_t emClass;
    uint8_t byReserved3[128];
    GpsInfo stuGPS;
    uint8_t byReserved4[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved5[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    KZ_MSG_OBJECT_EX2* pstuVehicleEx2;
    uint32_t nPresetID;
    uint8_t byReserved6[4];
    NET_REGION_INFO* pstuRegionInfo; /* nothing but its name */
    uint8_t byReserved7[792];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    int32_t bRealUTC;
    uint8_t byReserved8[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved9[8];
    int32_t nTransferMode;
    uint8_t byReserved10[1008];
} DEV_EVENT_TRAFFIC_UNDERSPEED_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_UNDERSPEED_INFO, 8576, nTransferMode, 7564);

typedef struct DEV_EVENT_RADAR_SPEED_LIMIT_ALARM_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szAddress[32];
    int32_t nSpeed;
    DateTimeUtc stuUTC;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint8_t byReserved[1156];
} DEV_EVENT_RADAR_SPEED_LIMIT_ALARM_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_RADAR_SPEED_LIMIT_ALARM_INFO, 1248, nIndexInGroup, 88);

typedef struct DEV_EVENT_LINK_AGE_RADAR_ALARM_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    uint32_t nUTCMS;
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nAlarmFlag;
    int32_t nUpDownGoing; /* as the device sends it; -1 unknown */
    int32_t nTrackID;     /* this and what follows: of the object that the radar tracks */
    int32_t nSpeed;
    int32_t nLongitude;
    int32_t nLatitude;
    char szTargetUUID[32];
    uint8_t byReserved2[224];
    int32_t bRealUTC;
    uint8_t byReserved3[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved4[2044];
} DEV_EVENT_LINK_AGE_RADAR_ALARM_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_LINK_AGE_RADAR_ALARM_INFO, 2576, stuRealUTC, 496);

typedef struct DEV_EVENT_TRAFFIC_VEHICLE_RACING_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nLane;
    int32_t nSequence;
    uint8_t byReserved1[4];
    EVENT_COMM_INFO stuCommInfo;
    EventFileInfo stuFileInfo;
    uint8_t byReserved2[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    uint32_t nImageInfoNum;
    uint8_t byReserved3[1012];
} DEV_EVENT_TRAFFIC_VEHICLE_RACING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_VEHICLE_RACING_INFO, 7512, nImageInfoNum, 6496);

typedef struct DEV_EVENT_TRAFFIC_SPEED_DROP_SHARPLY_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    uint32_t nUTCMS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint8_t byReserved1[4];
    double dbPTS;
    uint32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    NonMotorObject stuNonMotor;
    int32_t nLane;
    int32_t nSequence;
    uint8_t byReserved2[4];
    EVENT_COMM_INFO stuCommInfo;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    uint32_t dwSnapFlags;
    uint32_t nPictureType;
    uint8_t byReserved3[1016];
} DEV_EVENT_TRAFFIC_SPEED_DROP_SHARPLY_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_SPEED_DROP_SHARPLY_INFO, 21640, nPictureType, 20620);

typedef struct DEV_EVENT_TRAFFIC_ZEBRA_CROSSING_SPEEDY_INFO {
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
    EventFileInfo stuFileInfo;
    uint32_t dwSnapFlags;
    uint32_t nPedestrianDetected;
    uint32_t nDriverStatus;
    uint8_t byReserved2[1016];
} DEV_EVENT_TRAFFIC_ZEBRA_CROSSING_SPEEDY_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_ZEBRA_CROSSING_SPEEDY_INFO, 7552, nDriverStatus, 6532);

typedef struct DEV_EVENT_TRAFFIC_SPEED_DIFF_PREWARNING_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    int32_t nEventID;
    DateTimeUtc stuUTC;
    int32_t bRealUTC;
    uint8_t byReserved1[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved2[1020];
    uint32_t nUTCMS;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint8_t byReserved3[4];
    int32_t bNonMotor;
    NonMotorObject stuNonMotor;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t nLane;
    int32_t nSequence;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    uint32_t dwSnapFlags;
    uint8_t byReserved4[1020];
} DEV_EVENT_TRAFFIC_SPEED_DIFF_PREWARNING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_SPEED_DIFF_PREWARNING_INFO, 22704, dwSnapFlags, 21680);

typedef struct DEV_EVENT_TRAFFIC_DANGEROUS_SPEED_INFO {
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
} DEV_EVENT_TRAFFIC_DANGEROUS_SPEED_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_DANGEROUS_SPEED_INFO, 22728, nSpeed, 21704);

#pragma pack(pop)

#endif
