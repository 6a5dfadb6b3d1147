/* What traffic and parking devices keep besides the lists of plates in devcodec/traffic_list.h, and the
 * conditions by which records are searched: a field counts when the flag of its name is 1. */
#ifndef DEVCODEC_REQUEST_RECORD_FINDER_TRAFFIC_H
#define DEVCODEC_REQUEST_RECORD_FINDER_TRAFFIC_H

#include <devcodec/common.h>

/* Plates that may pass, and plates that are looked for. Empty texts match any. */
typedef struct TrafficListCondition {
    uint32_t dwSize;
    char szPlateNumber[32];
    char szPlateNumberVague[32]; /* a part of the number */
    int32_t nQueryResultBegin;   /* the place of the first record to find */
    int32_t bRapidQuery;
    char szProvince[64];
    int32_t emPlateType; /* as in devcodec/traffic.h; 0 any */
} TrafficListCondition;
DEVCODEC_LAYOUT(TrafficListCondition, 144, emPlateType, 140);

typedef struct TrafficFlowCondition {
    uint32_t dwSize;
    int32_t bChannel;
    int32_t nChannel;
    int32_t bLane;
    int32_t nLane;
    int32_t bStartTime;
    DateTime stuStartTime;
    int32_t bEndTime;
    DateTime stuEndTime;
    int32_t bStatisticsTime; /* the times, which are UTC then, are those of the statistics */
} TrafficFlowCondition;
DEVCODEC_LAYOUT(TrafficFlowCondition, 80, bStatisticsTime, 76);

/* What passed a lane. */
typedef struct TrafficFlowStatRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    int32_t nChannel;
    int32_t nLane;
    int32_t nVehicles;
    float fAverageSpeed;
    float fTimeOccupyRatio;
    float fSpaceOccupyRatio;
    float fSpaceHeadway;
    float fTimeHeadway;
    int32_t nLargeVehicles;
    int32_t nMediumVehicles;
    int32_t nSmallVehicles;
    float fBackOfQueue;
    int32_t nPasserbyVehicles;
    char szVehiclesMulti[64]; /* counts by class */
    uint32_t nVehiclesMultiFlag;
} TrafficFlowStatRecord;
DEVCODEC_LAYOUT(TrafficFlowStatRecord, 128, nVehiclesMultiFlag, 124);

typedef struct VehicleTagCondition {
    uint32_t dwSize;
    DateTime stuStartTime; /* UTC */
    DateTime stuEndTime;
    int32_t bDevID;
    uint32_t nDevID;
    int32_t bMatch;
    int32_t bMatchValue; /* whether the tag matches the plate */
    int32_t bPlateNumber;
    char szPlateNumber[32];
    DateTimeUtc64 stuStartTime64; /* local time, where bTime64 is set */
    DateTimeUtc64 stuEndTime64;
    int32_t bTime64;
    uint8_t byReserved[4];
} VehicleTagCondition;
DEVCODEC_LAYOUT(VehicleTagCondition, 192, bTime64, 184);

/* A vehicle's electronic tag that was read. Types, colours and flags are the tag's own numbers. */
typedef struct VehicleTagRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    int32_t bMatch; /* the tag matches the plate */
    int32_t nDevID;
    char szCardID[16];
    int32_t nCardType;
    int32_t nCardProvince;
    char szPlateNumber[32];
    char szProductionDate[16];
    int32_t nCarType;
    int32_t nPower;
    int32_t nDisplacement;
    int32_t nAntennaID;
    int32_t nPlateType;
    char szInspectionValidity[16];
    int32_t nInspectionFlag;
    int32_t nMandatoryRetirement;
    int32_t nCarColor;
    int32_t nApprovedCapacity;
    int32_t nApprovedTotalQuality;
    DateTimeUtc stuThroughTime;
    int32_t nUseProperty;
    char szPlateCode[8];
    char szPlateSN[16];
    uint8_t byReserved1[104];
    DateTimeUtc64 stuThroughTime64;
    int32_t bThroughTime64;
    uint8_t byReserved2[4];
} VehicleTagRecord;
DEVCODEC_LAYOUT(VehicleTagRecord, 360, bThroughTime64, 352);

/* Times are seconds since 1970. */
typedef struct VehiclePassCondition {
    uint32_t dwSize;
    uint32_t nRecNoBegin;
    uint32_t nRecNoEnd;
    int32_t bRecNo;
    uint32_t nStartTime;
    uint32_t nEndTime;
    int32_t bTime;
    uint32_t nEvent; /* the code of the event */
    int64_t nStartTime64;
    int64_t nEndTime64;
    int32_t bTime64;
    uint8_t byReserved[4];
} VehiclePassCondition;
DEVCODEC_LAYOUT(VehiclePassCondition, 56, bTime64, 48);

/* A vehicle that passed. Times are seconds since 1970. */
typedef struct VehiclePassRecord {
    uint32_t dwSize;
    uint32_t nRecNo;
    uint32_t nCreateTime;
    uint32_t nTime;
    uint32_t nEvent; /* its code */
    uint32_t nLane;
    char szPlateNumber[32];
    char szDetailedAddress[128];
    char szLocation[32];
    char szCountry[20];
    char szPlateSize[12];
    char szIP[64];           /* of the camera */
    int32_t nRedAttribute;   /* 1 the vehicle may pass; -1 unknown */
    int32_t nBlackAttribute; /* 1 the vehicle is looked for; -1 unknown */
    int32_t emCategory;      /* 0 unknown, else as the vehicle types of rule/common.h */
    int32_t emPlateColor;    /* both colours: as emColor in devcodec/non_motor.h */
    int32_t emVehicleColor;
    int32_t emJunctionDirection;
    int32_t emSnapSource; /* 0 video, 1 coil, 2 by hand; -1 another */
    int32_t emHelmet;
    int32_t nHumanNum;
    uint8_t byReserved[4];
    int64_t nCreateTime64;
    int64_t nTime64;
} VehiclePassRecord;
DEVCODEC_LAYOUT(VehiclePassRecord, 368, nTime64, 360);

#endif
