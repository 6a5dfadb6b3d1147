/* What the requests about smart homes give back. */
#ifndef DEVCODEC_REQUEST_SMART_HOME_H
#define DEVCODEC_REQUEST_SMART_HOME_H

#include <devcodec/layout.h>

typedef struct SmartHomeDevice {
    uint32_t dwSize;
    uint32_t emType; /* 1 projector, 2 power sequencer, 0 another */
    char szDeviceID[128];
    char szName[128];
} SmartHomeDevice;
DEVCODEC_LAYOUT(SmartHomeDevice, 264, szName, 136);

#endif
