/* What devices at car parks are told of vehicles and lanes. */
#ifndef DEVCODEC_REQUEST_PARKING_H
#define DEVCODEC_REQUEST_PARKING_H

#include <devcodec/common.h>

typedef struct ParkingOrderState {
    uint32_t dwSize;
    uint32_t dwLane;
    uint32_t emState; /* 1 free, 2 ordered */
} ParkingOrderState;
DEVCODEC_LAYOUT(ParkingOrderState, 12, emState, 8);

typedef struct ParkInfo {
    uint32_t dwSize;
    char szPlateNumber[64];
    uint32_t dwParkTime;
    char szMasterofCar[32];
    char szUserType[32];
    uint32_t dwRemainDay;
    char szParkCharge[32];
    uint32_t dwRemainSpace;
    uint32_t dwPassEnable;
    DateTime stuInTime;
    DateTime stuOutTime;
    uint32_t emStatus; /* 1 a car passes, 2 normal */
    char szCustom[128];
    char szSubUserType[64];
    char szRemarks[64];
    char szResource[64];
    uint32_t dwParkTimeout;
    uint32_t dwChannel;
} ParkInfo;
DEVCODEC_LAYOUT(ParkInfo, 560, dwChannel, 556);

#endif
