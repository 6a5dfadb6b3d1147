/* Vehicles that change lanes as they may not, drive between them, or take up one that is not theirs.
 *
 *   0x359  TrafficCrossingGuardrail      DEV_EVENT_TRAFFIC_CROSSING_GUARDRAIL_INFO
 *   0x368  TrafficVehicleDriveOnLine     DEV_EVENT_TRAFFIC_VEHICLE_DRIVE_ON_LINE_INFO
 *   0x387  TrafficChangeLaneContinues    DEV_EVENT_TRAFFIC_CHANGE_LANE_CONTINUES_INFO
 *   0x40a  TrafficOvertakeOnTheRight     DEV_EVENT_TRAFFIC_OVERTAKE_ON_THE_RIGHT_INFO
 *   0x40b  TrafficTruckOccupied          DEV_EVENT_TRAFFIC_TRUCK_OCCUPIED_INFO
 *   0x40f  TrafficSerpentineChangeLane   DEV_EVENT_TRAFFIC_SERPENTINE_CHANGE_LANE_INFO
 *   0x42e  TrafficOccupyingThePath       DEV_EVENT_TRAFFIC_OCCUPYING_THE_PATH_INFO
 *   0x4e5  TrafficOverTakeDuringMeeting  DEV_EVENT_TRAFFIC_OVER_TAKE_DURING_MEETING_INFO */
#ifndef DEVCODEC_EVENT_LANE_CHANGE_H
#define DEVCODEC_EVENT_LANE_CHANGE_H

#include <devcodec/event/common.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_TRAFFIC_CROSSING_GUARDRAIL_INFO {
    int32_t nChannelID;
    char szName[128];
    int32_t nTriggerType;
    int32_t nPTS;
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
    int32_t nSpeed;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    uint8_t byReserved2[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    uint8_t byReserved3[712];
} DEV_EVENT_TRAFFIC_CROSSING_GUARDRAIL_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_CROSSING_GUARDRAIL_INFO, 7208, stuCommInfo, 4400);

typedef struct DEV_EVENT_TRAFFIC_VEHICLE_DRIVE_ON_LINE_INFO {
    char szName[128];
    int32_t nChannelID;
    int32_t nAction;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    DateTimeUtc stuUTC;
    double dbPTS;
    KZ_MSG_OBJECT stuVehicle;
    KZ_MSG_OBJECT stuObject;
    NonMotorObject stuNonMotor;
    uint32_t nEventID;
    int32_t nLane;
    int32_t nSequence;
    uint32_t dwSnapFlags;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    uint8_t byReserved[1024];
} DEV_EVENT_TRAFFIC_VEHICLE_DRIVE_ON_LINE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_VEHICLE_DRIVE_ON_LINE_INFO, 21632, stuCommInfo, 18512);

typedef struct DEV_EVENT_TRAFFIC_CHANGE_LANE_CONTINUES_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nEventType;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    int32_t nLane;
    int32_t nSequence;
    int32_t nSpeed;
    uint8_t byReserved1[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    GpsInfo stuGPS;
    EventFileInfo stuFileInfo;
    uint32_t dwSnapFlags;
    uint8_t byReserved2[1024];
} DEV_EVENT_TRAFFIC_CHANGE_LANE_CONTINUES_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_CHANGE_LANE_CONTINUES_INFO, 7576, dwSnapFlags, 6548);

typedef struct DEV_EVENT_TRAFFIC_OVERTAKE_ON_THE_RIGHT_INFO {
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
    int32_t nLane;
    int32_t nSequence;
    uint8_t byReserved1[4];
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    uint8_t byReserved2[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    EventFileInfo stuFileInfo;
    uint32_t dwSnapFlags;
    uint8_t byReserved3[1024];
} DEV_EVENT_TRAFFIC_OVERTAKE_ON_THE_RIGHT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_OVERTAKE_ON_THE_RIGHT_INFO, 7536, dwSnapFlags, 6508);

typedef struct DEV_EVENT_TRAFFIC_TRUCK_OCCUPIED_INFO {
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
    int32_t nLane;
    int32_t nSequence;
    uint8_t byReserved1[4];
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    uint8_t byReserved2[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    EventFileInfo stuFileInfo;
    uint32_t dwSnapFlags;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved3[4];
    GpsInfo stuGPS;
    uint32_t nPresetID;
    uint8_t byReserved4[964];
} DEV_EVENT_TRAFFIC_TRUCK_OCCUPIED_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_TRUCK_OCCUPIED_INFO, 7536, nPresetID, 6568);

typedef struct DEV_EVENT_TRAFFIC_SERPENTINE_CHANGE_LANE_INFO {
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
    uint8_t byReserved1[4];
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    int32_t nLane;
    int32_t nSequence;
    int32_t nSpeed;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    GpsInfo stuGPS;
    EventFileInfo stuFileInfo;
    uint32_t dwSnapFlags;
    uint8_t byReserved2[1024];
} DEV_EVENT_TRAFFIC_SERPENTINE_CHANGE_LANE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_SERPENTINE_CHANGE_LANE_INFO, 7576, dwSnapFlags, 6548);

typedef struct DEV_EVENT_TRAFFIC_OCCUPYING_THE_PATH_INFO {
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
    uint32_t nRuleID;
    int32_t nLane;
    int32_t nSequence;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    uint8_t byReserved1[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    EventFileInfo stuFileInfo;
    uint32_t dwSnapFlags;
    int32_t nSpeed;
    uint8_t byReserved2[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    KZ_MSG_OBJECT_EX2* pstuVehicleEx2;
    EventInfoExtension* pstuExtension; /* only nTransferMode is set */
    uint8_t byReserved3[1000];
} DEV_EVENT_TRAFFIC_OCCUPYING_THE_PATH_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_OCCUPYING_THE_PATH_INFO, 7544, pstuExtension, 6536);

typedef struct DEV_EVENT_TRAFFIC_OVER_TAKE_DURING_MEETING_INFO {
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
    KZ_MSG_OBJECT_EX2 stuObject;
    KZ_MSG_OBJECT_EX2 stuVehicle;
    NonMotorObject stuNonMotor;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    int32_t nSequence;
    uint8_t byReserved[1024];
} DEV_EVENT_TRAFFIC_OVER_TAKE_DURING_MEETING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_OVER_TAKE_DURING_MEETING_INFO, 26864, nSequence, 25836);

#pragma pack(pop)

#endif
