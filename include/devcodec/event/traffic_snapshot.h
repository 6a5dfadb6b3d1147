/* Vehicles that pass a gate, a scale or a fuel pump, and pictures that a road camera was told to take.
 *
 *   0x18   TrafficGate            DEV_EVENT_TRAFFICGATE_INFO
 *   0x19   TrafficSnapshot        DEV_EVENT_TRAFFICSNAP_INFO
 *   0x118  TrafficManualSnap      DEV_EVENT_TRAFFIC_MANUALSNAP_INFO
 *   0x169  TrafficComparePlate    DEV_EVENT_TRAFFIC_COMPARE_PLATE_INFO
 *   0x16b  TrafficFcc             DEV_EVENT_TRAFFIC_FCC_INFO
 *   0x16c  Transfinite            DEV_EVENT_TRANSFINITE_INFO
 *   0x320  TrafficCarMeasurement  DEV_EVENT_TRAFFIC_CAR_MEASUREMENT_INFO
 *   0x330  CarDrivingIn           DEV_EVENT_CAR_DRIVING_IN_INFO
 *   0x331  CarDrivingOut          DEV_EVENT_CAR_DRIVING_OUT_INFO
 *   0x4e0  TrafficWeightStat      DEV_EVENT_TRAFFIC_WEIGHT_STAT_INFO */
#ifndef DEVCODEC_EVENT_TRAFFIC_SNAPSHOT_H
#define DEVCODEC_EVENT_TRAFFIC_SNAPSHOT_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

/* What the device knows of the vehicle stands in the event itself. */
typedef struct DEV_EVENT_TRAFFICGATE_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byOpenStrobeState; /* the barrier: 0 unknown, 1 closed, 2 automatic, 3 manual */
    uint8_t byReserved1[3];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    int32_t nLane;
    int32_t nSpeed;
    int32_t nSpeedUpperLimit;
    int32_t nSpeedLowerLimit;
    uint32_t dwBreakingRule; /* a sum: 1 wrong direction, 2 over the line, 4 too fast, 8 too slow, 16 red
                              * light, 32 passing, 64 over the yellow line, 128 wrong lane, 256 yellow plate
                              * in the lane */
    EventFileInfo stuFileInfo;
    KZ_MSG_OBJECT stuVehicle;
    char szSerialNo[64];
    int32_t nSequence;
    uint8_t byEventAction;
    uint8_t byReserved2[3];
    char szSnapFlag[16];
    uint8_t bySnapshotMode;
    uint8_t bySpeedingPercentage;
    uint8_t byUnderSpeedingPercentage;
    uint8_t byRedLightMargin;
    uint8_t byReserved3;
    char szRoadwayNo[32];
    char szViolationCode[16];
    char szViolationDesc[128];
    uint8_t byReserved4;
    EventResolution stuResolution;
    char szVehicleSize[32];
    uint8_t byVehicleLength;
    uint8_t byLightState;
    uint8_t byReserved5;
    uint8_t byRepeat;
    uint8_t byReserved6[2];
    int32_t nOverSpeedMargin;
    int32_t nUnderSpeedMargin;
    char szDrivingDirection[3][256];
    char szMachineName[256];
    char szMachineAddress[256];
    char szMachineGroup[256];
    uint32_t dwSnapFlags;
    uint8_t byRedundance[8];
    uint8_t byReserved7[120];
    char szFilePath[260];
    DateTimeUtc stuRedLightUTC;
    uint8_t byReserved8[4];
    char* pszDeviceAddress;
    float fActualShutter;
    uint8_t byActualGain;
    uint8_t byDirection; /* 8 when the device tells of the vehicle, but not of this */
    uint8_t byReserved9;
    uint8_t byCardNum;
    EventCardInfo stuCardInfo[16];
    char szDefendCode[64];
    int32_t nTrafficBlackListID;
    uint8_t byReserved10[4];
    EVENT_COMM_INFO stuCommInfo;
    uint32_t emVehicleDirection; /* 0 unknown, 1 head, 2 tail, 3 side */
    uint8_t byReserved11[452];
} DEV_EVENT_TRAFFICGATE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFICGATE_INFO, 7648, emVehicleDirection, 7192);

/* A lane's signal. */
typedef struct CarWaySignal {
    uint16_t wSpeed;
    uint16_t wCarLength;
    float fRedTime;
    float fCapTime;
    uint8_t bySigSequence;
    uint8_t byType;
    uint8_t byDirection;
    uint8_t byLightColor;
    char szSnapFlag[16];
} CarWaySignal;
DEVCODEC_LAYOUT(CarWaySignal, 32, szSnapFlag, 16);

typedef struct CarWayInfo {
    uint8_t byCarWayID; /* the lane's place in the device's list */
    uint8_t byReserved1[2];
    uint8_t bySigInfoNum;
    CarWaySignal stuSigInfo[3];
    uint8_t byReserved2[12];
} CarWayInfo;
DEVCODEC_LAYOUT(CarWayInfo, 112, stuSigInfo, 4);

typedef struct DEV_EVENT_TRAFFICSNAP_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint8_t byReserved2[3];
    uint8_t byCarWayInfoNum;
    CarWayInfo stuCarWayInfo[8]; /* lanes without a signal are left out */
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved3[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    uint8_t byReserved4[344];
    EVENT_COMM_INFO stuCommInfo;
} DEV_EVENT_TRAFFICSNAP_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFICSNAP_INFO, 3576, stuCommInfo, 1480);

/* A parking place that the picture shows. nChannel is 4294967295 when the device doesn't tell it. */
typedef struct ManualSnapParkingInfo {
    uint32_t nChannel;
    uint32_t nStatus;
    char szPlateNumber[64];
    char szParkingNo[32];
    uint8_t byReserved[128];
} ManualSnapParkingInfo;
DEVCODEC_LAYOUT(ManualSnapParkingInfo, 232, szParkingNo, 72);

typedef struct DEV_EVENT_TRAFFIC_MANUALSNAP_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nLane;
    char szSerialNo[64];
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    uint8_t byReserved2[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byOpenStrobeState; /* the barrier: 0 unknown, 1 closed, 2 automatic, 3 manual */
    uint8_t byReserved3;
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    int32_t nParkingInfoNum;
    uint32_t emVehicleDirection; /* 0 unknown, 1 head, 2 tail, 3 side */
    KZ_MSG_OBJECT_EX2* pstuObjectEx2;
    uint8_t byReserved4[488];
    uint32_t nRough; /* what the scale says */
    uint32_t nTare;
    uint32_t nNet;
    uint8_t byReserved5[500];
    EVENT_COMM_INFO stuCommInfo;
    ManualSnapParkingInfo stuParkingInfo[32];
    int32_t bRealUTC;
    uint8_t byReserved6[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved7[1020];
} DEV_EVENT_TRAFFIC_MANUALSNAP_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_MANUALSNAP_INFO, 16048, stuRealUTC, 14992);

typedef struct DEV_EVENT_TRAFFIC_COMPARE_PLATE_INFO {
    int32_t nChannelID;
    char szName[128];
    int32_t nTriggerType;
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    EventFileInfo stuFileInfo;
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    int32_t nSpeed;
    int32_t nLane;
    int32_t nSequence;
    uint8_t byReserved1[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    PlatePairInfo stuPlateInfo;
    uint8_t byReserved2[1024];
    EVENT_COMM_INFO stuCommInfo;
    uint32_t dwSnapFlags;
    DateTimeUtc stuFrontSnapTime;
    DateTimeUtc stuBackSnapTime;
    uint8_t byReserved3[948];
} DEV_EVENT_TRAFFIC_COMPARE_PLATE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_COMPARE_PLATE_INFO, 8608, stuBackSnapTime, 7624);

/* A vehicle that was weighed and measured.
 *
 * Plate colours: 0 unknown, 1 other, 2 blue, 3 yellow, 4 white, 5 black, 6 red, 7 green, 8 shadow green, 9
 * yellow and green, 10 black on yellow, 11 white on blue, 12 white on black. */
typedef struct DEV_EVENT_TRAFFIC_CAR_MEASUREMENT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    EventFileInfo stuFileInfo;
    int32_t nEventID;
    uint32_t nSpeed;
    int32_t emTriggerType;  /* 0 to 2 as the device sends it; -1 unknown */
    int32_t emTriggerOccur; /* 0 or 1 as the device sends it; -1 unknown */
    uint32_t nMark;
    uint32_t nSource;
    uint32_t nFrameSequence;
    int32_t nLane;
    DateTimeUtc stuRedLightUTC;
    int32_t emSequence; /* 0 or 1 as the device sends it; -1 unknown */
    EventCardInfo stuCardInfo;
    uint32_t emJunctionDirection; /* 0 unknown, 1 obverse, 2 reverse */
    int32_t emLightState;         /* the device's 1, 2 and 3 as 3, 1 and 2; 0 unknown */
    uint32_t emOpenStrobeState;   /* 0 unknown, 1 close, 2 auto, 3 manual */
    uint32_t emVehicleDirection;  /* 0 unknown, 1 head, 2 tail, 3 side */
    uint32_t emMainSeat;          /* 0 unknown, 1 with safe belt, 2 without safe belt */
    uint32_t emSlaveSeat;         /* 0 unknown, 1 with safe belt, 2 without safe belt */
    char szFrontPlateNumber[64];
    uint32_t emFrontPlateColor; /* both colours: as emPlateColor in devcodec/non_motor.h; 10 black on
                                 * yellow, 11 white on blue, 12 white on black */
    char szBackPlateNumber[64];
    uint32_t emBackPlateColor;
    uint8_t byReserved1[128];
    CarWeightInfo stuCarWeightInfo;
    RadarVehicleInfo stuRadarInfo;
    EVENT_COMM_INFO stuCommInfo;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    uint32_t dwSnapFlags;
    uint8_t byReserved2[4];
    KZ_MSG_OBJECT_EX2* pstuVehicleEx2;
    int32_t nDistanceHead;
    int32_t nDistanceTail;
    uint8_t byReserved3[1008];
} DEV_EVENT_TRAFFIC_CAR_MEASUREMENT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_CAR_MEASUREMENT_INFO, 8840, nDistanceTail, 7828);

/* A vehicle fills its tank. emType is the fuel: 0 unknown, 1 98#, 2 97#, 3 95#, 4 93#, 5 90#, 6 10#, 7 5#, 8
 * 0#, 9 -10#, 10 -20#, 11 -35#, 12 -50#. */
typedef struct DEV_EVENT_TRAFFIC_FCC_INFO {
    int32_t nChannelID;
    char szName[128];
    int32_t nTriggerID;
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nNum;
    int32_t nLitre;
    int32_t emType;
    int32_t nMoney;
    char szText[16];
    char szTime[32];
    uint32_t nImageOffset;
    uint32_t nImageLength;
    uint16_t nImageWidth;
    uint16_t nImageHeight;
    uint8_t byReserved[1028];
} DEV_EVENT_TRAFFIC_FCC_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_FCC_INFO, 1288, nImageHeight, 258);

/* A vehicle that is larger than it may be. */
typedef struct DEV_EVENT_TRANSFINITE_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    char szText[16];
    char szTime[20];
    uint8_t byReserved2[7];
    double dbLong;
    double dbWidth;
    double dbHeight;
    char szViolationCode[16];
    char szDescribe[132];
    uint8_t byRepeat;
    uint8_t byReserved3[3];
    uint32_t dwSnapFlags;
    uint8_t byReserved4[4100];
} DEV_EVENT_TRANSFINITE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRANSFINITE_INFO, 4552, dwSnapFlags, 448);

typedef struct DEV_EVENT_CAR_DRIVING_IN_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    int32_t nLane;
    int32_t nSpeed;
    uint8_t byReserved1[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    int32_t emSequence; /* 0 or 1 as the device sends it; -1 unknown */
    uint8_t byReserved2[1020];
} DEV_EVENT_CAR_DRIVING_IN_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CAR_DRIVING_IN_INFO, 7512, emSequence, 6488);
typedef DEV_EVENT_CAR_DRIVING_IN_INFO DEV_EVENT_CAR_DRIVING_OUT_INFO;

typedef struct DEV_EVENT_TRAFFIC_WEIGHT_STAT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    char szEventName[18];
    uint8_t byReserved1[2];
    uint32_t nWeightStateNum;
    WeightStateInfo stuWeightStates[16];
    uint8_t byReserved2[508];
} DEV_EVENT_TRAFFIC_WEIGHT_STAT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_WEIGHT_STAT_INFO, 7016, stuWeightStates, 1132);

#pragma pack(pop)

#endif
