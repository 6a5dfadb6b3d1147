/* Parking spaces as cameras see them, and the lights above them. */
#ifndef DEVCODEC_REQUEST_PARKING_SPACE_H
#define DEVCODEC_REQUEST_PARKING_SPACE_H

#include <devcodec/traffic.h>

typedef struct ParkingSpaceStatusInfo {
    uint32_t dwSize;
    int32_t nLane;
    uint32_t nPictureId;
    uint8_t byReserved[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar; /* on the space */
} ParkingSpaceStatusInfo;
DEVCODEC_LAYOUT(ParkingSpaceStatusInfo, 2768, stuTrafficCar, 16);

typedef struct CarPortLightInfo {
    uint32_t dwSize;
    int32_t emColor; /* 0 red, 1 green; -1 another, which isn't sent */
    int32_t emState; /* 0, 1 or 2; -1 another, which isn't sent */
} CarPortLightInfo;
DEVCODEC_LAYOUT(CarPortLightInfo, 12, emState, 8);

typedef struct CarPortLightStatus {
    uint32_t dwSize;
    uint32_t nLightNum;
    CarPortLightInfo stuLights[4];
    int32_t nDelayTime; /* -1: the device didn't tell it, and it isn't sent */
    int32_t nKeepTime;  /* likewise */
} CarPortLightStatus;
DEVCODEC_LAYOUT(CarPortLightStatus, 64, nKeepTime, 60);

#endif
