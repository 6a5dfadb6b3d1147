/* What the requests about doors and turnstiles give back. */
#ifndef DEVCODEC_REQUEST_DOOR_H
#define DEVCODEC_REQUEST_DOOR_H

#include <devcodec/layout.h>

typedef struct DoorStatus {
    uint32_t dwSize;
    uint32_t dwReserved;
    uint32_t emStatus;       /* 1 open, 2 closed, 3 broken open, 4 always closed, 5 always open */
    uint32_t emAlwaysStatus; /* 1 normal, 2 always open, 3 always closed */
} DoorStatus;
DEVCODEC_LAYOUT(DoorStatus, 16, emAlwaysStatus, 12);

typedef struct TurnstileState {
    uint32_t dwSize;
    int32_t nInfraredStateNum;
    int32_t nInfraredStateMask[6];
    uint32_t emDoorWingState; /* 1 to 3, 0 not told */
    int32_t emCanState;       /* 0 or 1, -1 not told */
    int32_t nEnterNum;
    int32_t nLeaveNum;
    uint32_t emBatteryState; /* one more than the device's number, 0 not told */
    uint32_t nMotorExceptionNum;
    uint32_t nMotorRotationNum;
} TurnstileState;
DEVCODEC_LAYOUT(TurnstileState, 60, nMotorRotationNum, 56);

#endif
