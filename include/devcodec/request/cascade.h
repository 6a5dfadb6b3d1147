/* A device in the tree of a cascade. */
#ifndef DEVCODEC_REQUEST_CASCADE_H
#define DEVCODEC_REQUEST_CASCADE_H

#include <devcodec/request/remote_device.h>

typedef struct CascadeTreeNodeInfo {
    uint32_t dwSize;
    int32_t nLevel;   /* 0 for the root */
    char szPath[260]; /* the serial numbers from the root on, each after a full stop */
    uint8_t byGap[4];
    RemoteDeviceInfo stuDevice;
} CascadeTreeNodeInfo;
DEVCODEC_LAYOUT(CascadeTreeNodeInfo, 1680, stuDevice, 272);

#endif
