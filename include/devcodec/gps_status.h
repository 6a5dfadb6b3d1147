/* The satellite receiver of a vehicle, as many events carry it, and the alarms of its terminal. */
#ifndef DEVCODEC_GPS_STATUS_H
#define DEVCODEC_GPS_STATUS_H

#include <devcodec/common.h>

#pragma pack(push, 4)

typedef struct NET_GPS_STATUS_INFO {
    DateTime stuTime;
    uint8_t byReserved1[56];
    double dbLongitude; /* millionths of a degree */
    double dbLatitude;
    double dbAltitude;
    double dbBearing;
    double dbSpeed;
    uint16_t wSatelliteCount;
    uint8_t byReserved2[2];
    int32_t emAntennasStatus;    /* 0 or 1 as the device sends it; 2 unknown */
    int32_t emPositioningResult; /* the same */
    int32_t nWorkStatus;
    int32_t nAlarmCount;
    int32_t nAlarmCodes[128]; /* alarm codes; -1 for a point that has none */
    uint8_t byReserved3[1];
    uint8_t bySNR;
    uint8_t byReserved4[2];
    uint32_t emSource; /* 0 GPS, 1 inertial navigation */
    uint32_t nSignalStrength;
    float fHDOP; /* dilutions of precision, horizontal and of the position */
    float fPDOP;
    int32_t nMileage;
    uint8_t byReserved5[100];
} NET_GPS_STATUS_INFO;
DEVCODEC_LAYOUT(NET_GPS_STATUS_INFO, 776, nMileage, 672);

typedef struct VehicleMediaInfo {
    uint32_t nMediaType; /* one more than the device's number; 0 when it gives none */
    uint32_t nMediaID;
    uint8_t byReserved[64];
} VehicleMediaInfo;
DEVCODEC_LAYOUT(VehicleMediaInfo, 72, nMediaID, 4);

/* An alarm of a vehicle's terminal: where it was, and what was recorded. */
typedef struct VehicleGpsAlarmInfo {
    uint32_t nAlarmID;
    uint32_t nSpeed;
    uint32_t nAltitude;
    uint32_t nLatitude;
    uint32_t nLongitude;
    DateTime stuTime; /* UTC */
    uint32_t nVehicleStatus;
    uint32_t nMediaNum; /* as the device counts them */
    int32_t nMediaInfoNum;
    VehicleMediaInfo stuMediaInfo[16];
    uint32_t nAlarmSequence;
    uint8_t byReserved[1020];
} VehicleGpsAlarmInfo;
DEVCODEC_LAYOUT(VehicleGpsAlarmInfo, 2232, nAlarmSequence, 1208);

#pragma pack(pop)

#endif
