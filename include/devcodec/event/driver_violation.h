/* What drivers and those beside them do wrong: no way for people on foot, no seat belt, smoking, phone calls,
 * the sun visor down.
 *
 *   0x10f  TrafficPedestrainPriority        DEV_EVENT_TRAFFIC_PEDESTRAINPRIORITY_INFO
 *   0x138  TrafficWithoutSafeBelt           DEV_EVENT_TRAFFIC_WITHOUT_SAFE_BELT_INFO
 *   0x139  TrafficDriverSmoking             DEV_EVENT_TRAFFIC_DRIVER_SMOKING_INFO
 *   0x13a  TrafficDriverCalling             DEV_EVENT_TRAFFIC_DRIVER_CALLING_INFO
 *   0x34d  TrafficAssistantWithoutSafeBelt  DEV_EVENT_TRAFFIC_ASSISTANT_WITHOUT_SAFE_BELT_INFO
 *   0x466  TrafficAssistantDriverSmoking    DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_SMOKING_INFO
 *   0x467  TrafficAssistantDriverCalling    DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_CALLING_INFO
 *   0x46b  TrafficDriverSunVisor            DEV_EVENT_TRAFFIC_DRIVER_SUN_VISOR_INFO
 *   0x4e2  TrafficDistractDriving           DEV_EVENT_TRAFFIC_DISTRACT_DRIVING_INFO */
#ifndef DEVCODEC_EVENT_DRIVER_VIOLATION_H
#define DEVCODEC_EVENT_DRIVER_VIOLATION_H

#include <devcodec/event/common.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_TRAFFIC_PEDESTRAINPRIORITY_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    EventFileInfo stuFileInfo;
    int32_t nLane;
    double dbInitialUTC;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EventResolution stuResolution;
    GpsInfo stuGPS;
    uint8_t byReserved3[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint8_t byReserved4[976];
    EVENT_COMM_INFO stuCommInfo;
    int32_t bRealUTC;
    uint8_t byReserved5[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved6[1020];
} DEV_EVENT_TRAFFIC_PEDESTRAINPRIORITY_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_PEDESTRAINPRIORITY_INFO, 8576, stuRealUTC, 7520);

typedef struct DEV_EVENT_TRAFFIC_WITHOUT_SAFE_BELT_INFO {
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
    EventFileInfo stuFileInfo;
    int32_t nLane;
    int32_t nMark;
    int32_t nFrameSequence;
    int32_t nSource;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    int32_t nSpeed;
    uint32_t emMainSeat;  /* 0 unknown, 1 with safe belt, 2 without safe belt */
    uint32_t emSlaveSeat; /* 0 unknown, 1 with safe belt, 2 without safe belt */
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    GpsInfo stuGPS;
    uint8_t byReserved2[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved3[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    KZ_MSG_OBJECT_EX2* pstuVehicleEx2;
    uint8_t byReserved4[704];
    EVENT_COMM_INFO stuCommInfo;
    char szVideoPath[256];
    int32_t bRealUTC;
    uint8_t byReserved5[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved6[8];
    int32_t nTransferMode;
    uint8_t byReserved7[1008];
} DEV_EVENT_TRAFFIC_WITHOUT_SAFE_BELT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_WITHOUT_SAFE_BELT_INFO, 8600, nTransferMode, 7588);

typedef struct DEV_EVENT_TRAFFIC_DRIVER_SMOKING_INFO {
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
    EventFileInfo stuFileInfo;
    int32_t nLane;
    int32_t nMark;
    int32_t nFrameSequence;
    int32_t nSource;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    int32_t nSpeed;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    uint8_t byReserved2[4];
    EVENT_COMM_INFO stuCommInfo;
    GpsInfo stuGPS;
    char szDriverID[32];
    int32_t nRelatingVideoNum;
    EventRelatingVideo stuRelatingVideos[16];
    uint8_t byReserved3[4];
    int32_t bRealUTC;
    uint8_t byReserved4[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved5[8];
    int32_t nTransferMode;
    uint8_t byReserved6[1008];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved7[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    KZ_MSG_OBJECT_EX2* pstuVehicleEx2;
    uint8_t byReserved8[928];
} DEV_EVENT_TRAFFIC_DRIVER_SMOKING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_DRIVER_SMOKING_INFO, 14744, pstuVehicleEx2, 13808);
typedef DEV_EVENT_TRAFFIC_DRIVER_SMOKING_INFO DEV_EVENT_TRAFFIC_DRIVER_CALLING_INFO;

typedef struct DEV_EVENT_TRAFFIC_ASSISTANT_WITHOUT_SAFE_BELT_INFO {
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
    EventFileInfo stuFileInfo;
    int32_t nLane;
    int32_t nMark;
    int32_t nFrameSequence;
    int32_t nSource;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    int32_t nSpeed;
    uint32_t dwSnapFlags;
    EVENT_COMM_INFO stuCommInfo;
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    KZ_MSG_OBJECT_EX2* pstuVehicleEx2;
    EventInfoExtension* pstuExtension; /* only nTransferMode is set */
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    uint32_t nImageInfoNum;
    uint8_t byReserved2[988];
} DEV_EVENT_TRAFFIC_ASSISTANT_WITHOUT_SAFE_BELT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_ASSISTANT_WITHOUT_SAFE_BELT_INFO, 7512, nImageInfoNum, 6520);

typedef struct DEV_EVENT_TRAFFIC_DRIVER_SUN_VISOR_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    char szName[128];
    double dbPTS;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    NonMotorObject stuNonMotor;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    uint32_t nEventID;
    int32_t nLane;
    int32_t nSequence;
    int32_t nSpeed;
    uint32_t nEventType;
    uint8_t byReserved[1028];
} DEV_EVENT_TRAFFIC_DRIVER_SUN_VISOR_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_DRIVER_SUN_VISOR_INFO, 22704, nEventType, 21672);

typedef struct DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_SMOKING_INFO {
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
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    int32_t nSequence;
    uint8_t byReserved[1020];
} DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_SMOKING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_SMOKING_INFO, 8520, nSequence, 7496);
typedef DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_SMOKING_INFO DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_CALLING_INFO;

typedef struct DEV_EVENT_TRAFFIC_DISTRACT_DRIVING_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    char szName[128];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nEventID;
    uint32_t nRuleID;
    KZ_MSG_OBJECT_EX2 stuObject;
    KZ_MSG_OBJECT_EX2 stuVehicle;
    int32_t nTriggerType; /* -1 when the device doesn't say, like nPreAlarm */
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    int32_t nLane;
    int32_t nSequence;
    uint32_t nStartParking;
    int32_t nAlarmInterval;
    int32_t nParkingAllowedTime;
    uint8_t byReserved1[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    NonMotorObject stuNonMotor;
    int32_t nPreAlarm;
    uint32_t nParkingDuration;
    uint32_t nConfidence;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[30];
    int32_t nSceneImageIndexInData;
    uint8_t byReserved2[4];
    double dbPTS;
    uint8_t byReserved3[1024];
} DEV_EVENT_TRAFFIC_DISTRACT_DRIVING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_DISTRACT_DRIVING_INFO, 27032, dbPTS, 26000);

#pragma pack(pop)

#endif
