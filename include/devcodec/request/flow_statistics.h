/* What a device can count of the traffic's flow. */
#ifndef DEVCODEC_REQUEST_FLOW_STATISTICS_H
#define DEVCODEC_REQUEST_FLOW_STATISTICS_H

#include <devcodec/layout.h>

typedef struct TrafficFlowStatCaps {
    uint32_t dwSize;
    uint32_t bRealFlow;
    uint32_t bPeriodFlow;
    uint32_t bInstantFlow;
} TrafficFlowStatCaps;
DEVCODEC_LAYOUT(TrafficFlowStatCaps, 16, bInstantFlow, 12);

#endif
