/* What the requests about laser rangefinders give back. */
#ifndef DEVCODEC_REQUEST_LASER_H
#define DEVCODEC_REQUEST_LASER_H

#include <devcodec/layout.h>

typedef struct LaserDistance {
    uint32_t dwSize;
    uint32_t nDistance;
    int32_t nOverTimeStatus;
    int32_t nStatus; /* 0 to 7, -1 not told */
} LaserDistance;
DEVCODEC_LAYOUT(LaserDistance, 16, nStatus, 12);

typedef struct LaserCaps {
    uint32_t dwSize;
    int32_t bSupport;
    char szType[32];
} LaserCaps;
DEVCODEC_LAYOUT(LaserCaps, 40, szType, 8);

#endif
