/* Cameras at junctions and car parks: lanes, vehicles that pass, and the devices that belong to a camera.
 *
 * Some inputs begin with the camera's channel, whose object is called: it isn't sent itself. */
#ifndef DEVCODEC_REQUEST_TRAFFIC_SNAP_H
#define DEVCODEC_REQUEST_TRAFFIC_SNAP_H

#include <devcodec/common.h>
#include <devcodec/traffic.h>

/* Junctions */

typedef struct ForceBreakingParams {
    uint32_t dwSize;
    int32_t nChannel;
    int32_t nLaneMask;
    uint32_t dwBreakingType; /* the code of an event */
    int32_t bLastRecognized;
} ForceBreakingParams;
DEVCODEC_LAYOUT(ForceBreakingParams, 20, bLastRecognized, 16);

typedef struct TrafficLightDirectionParams {
    uint32_t dwSize;
    uint32_t dwDirectionMask; /* bits: 0 straight, 1 left, 2 right, 3 U-turn */
} TrafficLightDirectionParams;
DEVCODEC_LAYOUT(TrafficLightDirectionParams, 8, dwDirectionMask, 4);

typedef struct JunctionCarParams {
    uint32_t dwSize;
    int32_t nChannel;
    int32_t emRecency; /* 1 from the newest on, 2 from the oldest */
    int32_t nIndex;
} JunctionCarParams;
DEVCODEC_LAYOUT(JunctionCarParams, 16, nIndex, 12);

typedef struct JunctionCarInfo {
    uint32_t dwSize;
    uint8_t byReserved[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
} JunctionCarInfo;
DEVCODEC_LAYOUT(JunctionCarInfo, 2760, stuTrafficCar, 8);

/* Lanes */

typedef struct LaneStateInfo {
    uint32_t dwSize;
    uint32_t nLaneNumber;
    uint32_t nDirectionNum;
    uint32_t emDirections[8]; /* 1 straight, 2 left, 3 right, 4 U-turn; 0 unknown */
    int32_t emJamState;       /* 1 clear, 2 jammed, 3 slowed; 0 unknown */
    uint32_t nLargeVehicles;
    uint32_t nMediumVehicles;
    uint32_t nSmallVehicles;
    uint32_t nMotos;
} LaneStateInfo;
DEVCODEC_LAYOUT(LaneStateInfo, 64, nMotos, 60);

/* 1 red, 2 green, 3 yellow; 0 unknown */
typedef struct LaneLightInfo {
    uint32_t dwSize;
    int32_t emStraight;
    int32_t emLeft;
    int32_t emRight;
    int32_t emUTurn;
} LaneLightInfo;
DEVCODEC_LAYOUT(LaneLightInfo, 20, emUTurn, 16);

typedef struct LanesStateInfo {
    uint32_t dwSize;
    uint32_t nLaneNum;
    LaneStateInfo stuLanes[32];
    LaneLightInfo stuLight;
} LanesStateInfo;
DEVCODEC_LAYOUT(LanesStateInfo, 2076, stuLight, 2056);

typedef struct CarPassInfo {
    uint32_t dwSize;
    int32_t nID;
    int32_t nLaneNumber;
    int32_t nRoadwayNumber;
    int32_t nSpeed;
    int32_t emSize;   /* 1 small, 2 big; 0 unknown */
    int32_t emAction; /* 1 enter, 2 leave; 0 unknown */
    DateTimeUtc stuTime;
} CarPassInfo;
DEVCODEC_LAYOUT(CarPassInfo, 64, stuTime, 28);

/* The devices that belong to a camera. States are -1 when unknown. */

typedef struct RadarDeviceInfo {
    uint32_t dwSize;
    char szSerialNo[128];
    char szVendor[32];
    char szType[32];
    int32_t nWorkingState; /* 0 to 2 */
    int32_t nMatchState;   /* 0 to 2 */
    Point stuFalseAlarmPoints[64];
    int32_t nFalseAlarmPointNum;
    uint32_t nRelayWorkCount;
    int32_t nRunningState; /* 0 or 1 */
    uint32_t nCommPort;
    uint8_t byReserved[1020];
} RadarDeviceInfo;
DEVCODEC_LAYOUT(RadarDeviceInfo, 1496, nCommPort, 472);

typedef struct StrobeDeviceInfo {
    uint32_t dwSize;
    char szSerialNo[128];
    char szVendor[32];
    char szType[32];
    int32_t nWorkingState; /* 0 to 2 */
    int32_t nFalseCode;    /* 1 to 31; 0 none */
    uint32_t nRunningTimes;
    int32_t nRunningState;           /* 0 to 4 */
    int32_t nStrobeActionReason;     /* 0 to 15 */
    int32_t nHeavyCurrentRelayState; /* this and the next five: 0 to 255 */
    int32_t nSignalRelay1State;
    int32_t nSignalRelay2State;
    int32_t nGroundSenseInState;
    int32_t nStrobeInState;
    int32_t nRailState;
    uint32_t nCommPort;
    uint8_t byReserved[1020];
} StrobeDeviceInfo;
DEVCODEC_LAYOUT(StrobeDeviceInfo, 1264, nCommPort, 240);

typedef struct ParkScreenInfo {
    int32_t nWorkingState; /* 0 to 2 */
    uint32_t nFaultType;
    uint32_t nFaultScreenNo;
    int32_t nEnvBrightness;
    double dbTemperature;
    uint32_t nRunTimes;
    uint32_t nCommPort;
    char szVersion[64];
    char szLastSelfCheckFinishTime[24];
    uint8_t byReserved[1024];
} ParkScreenInfo;
DEVCODEC_LAYOUT(ParkScreenInfo, 1144, szLastSelfCheckFinishTime, 96);

typedef struct ParkScreenDeviceInfo {
    uint32_t dwSize;
    int32_t nScreenNum;
    ParkScreenInfo stuScreens[2];
} ParkScreenDeviceInfo;
DEVCODEC_LAYOUT(ParkScreenDeviceInfo, 2296, stuScreens, 8);

typedef struct ParkingLockInfo {
    char szType[32];
    int32_t nWorkingState;
    uint32_t nCommPort;
    char szAddress[32];
    int32_t nRunningState;
    char szKey[32];
    uint8_t byReserved[1020];
} ParkingLockInfo;
DEVCODEC_LAYOUT(ParkingLockInfo, 1128, szKey, 76);

typedef struct TrafficSnapDeviceInfo {
    uint32_t dwSize;
    int32_t nParkingLockNum;
    ParkingLockInfo stuParkingLocks[8];
    int32_t nDetectorDeviceState; /* this and the next one: of the detector of red-light signals */
    int32_t nDetectorWorkingState;
    uint8_t byReserved[1024];
} TrafficSnapDeviceInfo;
DEVCODEC_LAYOUT(TrafficSnapDeviceInfo, 10064, nDetectorWorkingState, 9036);

#endif
