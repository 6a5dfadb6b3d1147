/* The satellite receiver of a vehicle, as many events carry it. */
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

#pragma pack(pop)

#endif
