/* What the requests about master-slave tracking exchange. */
#ifndef DEVCODEC_REQUEST_TRACKER_H
#define DEVCODEC_REQUEST_TRACKER_H

#include <devcodec/common.h>

/* The same place in the images of both cameras. */
typedef struct TrackerPointPair {
    uint32_t dwSize;
    Point stuMaster;
    Point stuSlave;
} TrackerPointPair;
DEVCODEC_LAYOUT(TrackerPointPair, 12, stuSlave, 8);

#endif
