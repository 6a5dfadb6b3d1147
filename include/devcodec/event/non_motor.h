/* Bicycles, motorcycles and tricycles that break the rules of the road.
 *
 *   0x1c   TrafficNonMotorInMotorRoute     DEV_EVENT_TRAFFIC_NON_MOTOR_IN_MOTOR_ROUTE_INFO
 *   0x24b  TrafficNonMotorOverload         DEV_EVENT_TRAFFIC_NON_MOTOR_OVERLOAD_INFO
 *   0x24c  TrafficNonMotorWithoutSafehat   DEV_EVENT_TRAFFIC_NON_MOTOR_WITHOUT_SAFEHAT_INFO
 *   0x254  TrafficNonMotorHoldUmbrella     DEV_EVENT_TRAFFIC_NON_MOTOR_HOLD_UMBRELLA_INFO
 *   0x310  TrafficNonMotorRunRedLight      DEV_EVENT_TRAFFIC_NON_MOTOR_RUN_RED_LIGHT_INFO
 *   0x328  TrafficNonMotorRetrograde       DEV_EVENT_TRAFFIC_NON_MOTOR_RETROGRADE_INFO
 *   0x329  TrafficNonMotorOverStopLine     DEV_EVENT_TRAFFIC_NON_MOTOR_OVER_STOP_LINE_INFO
 *   0x4a9  TrafficNonMotorCalling          DEV_EVENT_TRAFFIC_NON_MOTOR_CALLING_INFO
 *   0x4aa  TrafficNonMotorInZebraCrossing  DEV_EVENT_TRAFFIC_NON_MOTOR_IN_ZEBRA_CROSSING_INFO
 *   0x4b0  IllegalCyclingDetection         DEV_EVENT_ILLEGAL_CYCLING_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_NON_MOTOR_H
#define DEVCODEC_EVENT_NON_MOTOR_H

#include <devcodec/event/common.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_TRAFFIC_NON_MOTOR_IN_MOTOR_ROUTE_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byEventAction;
    uint8_t byReserved1[3];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    uint8_t byReserved2[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    char szRecordFile[128];
    int32_t nLane;
    int32_t nSequence;
    EVENT_COMM_INFO stuCommInfo;
    int32_t bNonMotor;
    NonMotorObject stuNonMotor;
    uint8_t byReserved3[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved4[4];
    int32_t bRealUTC;
    uint8_t byReserved5[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved6[8];
    int32_t nTransferMode;
    uint8_t byReserved7[1008];
    char szFilePath[256];
    uint8_t byReserved8[2768];
} DEV_EVENT_TRAFFIC_NON_MOTOR_IN_MOTOR_ROUTE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_NON_MOTOR_IN_MOTOR_ROUTE_INFO, 24888, szFilePath, 21864);

typedef struct DEV_EVENT_TRAFFIC_NON_MOTOR_OVERLOAD_INFO {
    int32_t nChannelID;
    char szName[128];
    int32_t nAction;
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    uint32_t emClass;
    uint32_t nPresetID;
    uint8_t byReserved1[124];
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    NonMotorObject stuNonMotor;
    int32_t nLane;
    int32_t nSequence;
    EVENT_COMM_INFO stuCommInfo;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    uint32_t nImageInfoNum;
    uint8_t byReserved2[4];
    int32_t bRealUTC;
    uint8_t byReserved3[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved4[8];
    int32_t nTransferMode;
    uint8_t byReserved5[1008];
    char szFilePath[256]; /* only of an overload; stuCommInfo has it for both */
    uint8_t byReserved6[720];
} DEV_EVENT_TRAFFIC_NON_MOTOR_OVERLOAD_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_NON_MOTOR_OVERLOAD_INFO, 21448, szFilePath, 20472);
typedef DEV_EVENT_TRAFFIC_NON_MOTOR_OVERLOAD_INFO DEV_EVENT_TRAFFIC_NON_MOTOR_WITHOUT_SAFEHAT_INFO;

typedef struct DEV_EVENT_TRAFFIC_NON_MOTOR_HOLD_UMBRELLA_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    uint32_t emClass;
    uint32_t nPresetID;
    uint8_t byReserved1[124];
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    KZ_MSG_OBJECT stuObject;
    NonMotorObject stuNonMotor;
    int32_t nLane;
    int32_t nSequence;
    uint8_t byReserved2[4];
    EVENT_COMM_INFO stuCommInfo;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    uint8_t byReserved3[1368];
    int32_t bRealUTC;
    uint8_t byReserved4[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved5[1020];
} DEV_EVENT_TRAFFIC_NON_MOTOR_HOLD_UMBRELLA_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_NON_MOTOR_HOLD_UMBRELLA_INFO, 22520, stuRealUTC, 21464);

typedef struct DEV_EVENT_TRAFFIC_NON_MOTOR_RUN_RED_LIGHT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nSequence;
    int32_t nLane;
    NonMotorObject stuNonMotor;
    EVENT_COMM_INFO stuCommInfo;
    EventFileInfo stuFileInfo;
    EventResolution stuResolution;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO* pstuTrafficCar;
    uint32_t dwSnapFlags;
    uint8_t byReserved1[1004];
    int32_t bRealUTC;
    uint8_t byReserved2[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved3[1020];
} DEV_EVENT_TRAFFIC_NON_MOTOR_RUN_RED_LIGHT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_NON_MOTOR_RUN_RED_LIGHT_INFO, 18584, stuRealUTC, 17528);

typedef struct DEV_EVENT_TRAFFIC_NON_MOTOR_RETROGRADE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    EventFileInfo stuFileInfo;
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    int32_t emTriggerType; /* one more than the device's 0 to 2; 1 when it gives none, 0 for another */
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    int32_t nLane;
    int32_t nSpeed;
    int32_t emSequence; /* 0 or 1 as the device sends it; -1 unknown */
    EVENT_COMM_INFO stuCommInfo;
    int32_t bNonMotor;
    NonMotorObject stuNonMotor;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    uint8_t byReserved2[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    uint32_t nImageInfoNum;
    uint8_t byReserved3[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO* pstuTrafficCar;
    uint8_t byReserved4[992];
} DEV_EVENT_TRAFFIC_NON_MOTOR_RETROGRADE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_NON_MOTOR_RETROGRADE_INFO, 17560, pstuTrafficCar, 16560);

typedef struct DEV_EVENT_TRAFFIC_NON_MOTOR_OVER_STOP_LINE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    EventFileInfo stuFileInfo;
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nLane;
    int32_t emSequence; /* 0 or 1 as the device sends it; -1 unknown */
    int32_t bNonMotor;
    NonMotorObject stuNonMotor;
    uint8_t byReserved2[4];
    EVENT_COMM_INFO stuCommInfo;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO* pstuTrafficCar;
    uint8_t byReserved3[1008];
} DEV_EVENT_TRAFFIC_NON_MOTOR_OVER_STOP_LINE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_NON_MOTOR_OVER_STOP_LINE_INFO, 17536, pstuTrafficCar, 16520);

typedef struct DEV_EVENT_TRAFFIC_NON_MOTOR_CALLING_INFO {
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
    EVENT_COMM_INFO stuCommInfo;
    NonMotorObject stuNonMotor;
    int32_t bNonMotor;
    int32_t nSequence;
    uint8_t byReserved[1024];
} DEV_EVENT_TRAFFIC_NON_MOTOR_CALLING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_NON_MOTOR_CALLING_INFO, 18560, nSequence, 17532);
typedef DEV_EVENT_TRAFFIC_NON_MOTOR_CALLING_INFO DEV_EVENT_TRAFFIC_NON_MOTOR_IN_ZEBRA_CROSSING_INFO;

typedef struct DEV_EVENT_ILLEGAL_CYCLING_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nAlarmInterval;
    int32_t nSequence;
    int32_t nLane;
    uint32_t nRuleID;
    int32_t nTriggerType; /* -1 when the device doesn't say */
    double dbPTS;
    KZ_MSG_OBJECT_EX2 stuObject;
    NonMotorObject stuNonMotor;
    uint8_t byReserved[1028];
} DEV_EVENT_ILLEGAL_CYCLING_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ILLEGAL_CYCLING_DETECTION_INFO, 19248, stuNonMotor, 4052);

#pragma pack(pop)

#endif
