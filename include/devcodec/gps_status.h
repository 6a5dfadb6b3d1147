/* The satellite receiver of a vehicle, as many events carry it, and the alarms of its terminal. */
#ifndef DEVCODEC_GPS_STATUS_H
#define DEVCODEC_GPS_STATUS_H

#include <devcodec/common.h>

#pragma pack(push, 4)

/* nAlarmCodes has a code for each alarm point that the device sent, -1 for one without a code. The codes, and
 * the device's numbers for the points:
 *
 *   0x2101   1    0x210A  10    0x2112  16    0x2119  25    0x2120  33    0x2127 166
 *   0x2102   2    0x210B  11    0x2113 161    0x211A  26    0x2121  34    0x2128 167
 *   0x2103   3    0x210C  12    0x2114  17    0x211B  27    0x2122  22    0x2129 170
 *   0x2104   4    0x210E 156    0x2115 162    0x211C  28    0x2123  23    0x212A 168
 *   0x2105   5    0x210F  13    0x2116  18    0x211D 164    0x2124  35    0x212B 169
 *   0x2106   6    0x2110  14    0x2117  20    0x211E  30    0x2125  36    0x2185 194
 *   0x2107   7    0x2111  15    0x2118  19    0x211F  32    0x2126 165    0x2187 202 */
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
    int32_t nAlarmCodes[128];
    uint8_t byReserved3[1];
    uint8_t bySNR;
    uint8_t byReserved4[2];
    uint32_t emSource; /* 0 GPS or not told, 1 inertial navigation */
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
