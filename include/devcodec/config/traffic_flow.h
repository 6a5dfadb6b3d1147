/* "TrafficFlowStat": how a channel counts its traffic, and when a flow raises an alarm. */
#ifndef DEVCODEC_CONFIG_TRAFFIC_FLOW_H
#define DEVCODEC_CONFIG_TRAFFIC_FLOW_H

#include <devcodec/linkage.h>

typedef struct TrafficFlowAlarm {
    uint8_t bEnable;
    uint8_t byReserved[3];
    int32_t nPeriod;
    int32_t nLimit; /* vehicles in a period */
    int32_t nRestore;
    int32_t nDelay;
    int32_t nInterval;
    int32_t nReportTimes;
    TimeSection stuTimeSection[7]
                              [10]; /* the first seven days of the linkage's own schedule are not written */
    EventHandlerInfo stuEventHandler;
} TrafficFlowAlarm;
DEVCODEC_LAYOUT(TrafficFlowAlarm, 341156, stuEventHandler, 1988);

/* One place where vehicles are counted. */
typedef struct TrafficFlowStatItem {
    uint8_t abEnable; /* the device sent bEnable; an item without it is not written */
    uint8_t bEnable;
    uint8_t byReserved[2];
    TrafficFlowAlarm stuFlowUpperAlarm; /* more vehicles than the limit */
    TrafficFlowAlarm stuFlowLowerAlarm; /* fewer */
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    char szStatName[128];
    int32_t nPresetID;
    int32_t abDetectLine; /* the device sent stuDetectLine */
    IntPoint stuDetectLine[2];
} TrafficFlowStatItem;
DEVCODEC_LAYOUT(TrafficFlowStatItem, 682632, stuDetectLine, 682616);

/* The first eight items stand in the record itself. For more, give an array of your own, and how many it
 * holds, before you read or write. */
typedef struct TrafficFlowStatConfig {
    uint8_t abPeriod; /* the device sent nPeriod or nPeriodByMili */
    uint8_t byReserved1[3];
    int32_t nPeriod;
    int32_t nConfigNum;
    TrafficFlowStatItem stuConfig[8];
    uint32_t nMaxExConfigNum; /* items that pstuExConfig holds */
    uint32_t nExConfigNum;    /* items that are in use there */
    uint8_t byReserved2[4];
    TrafficFlowStatItem* pstuExConfig; /* the ninth item and those after it; may be null */
    int32_t nPeriodByMili;             /* nPeriod in milliseconds; both are written, so change both */
    uint8_t byReserved3[260];
} TrafficFlowStatConfig;
DEVCODEC_LAYOUT(TrafficFlowStatConfig, 5461352, nPeriodByMili, 5461088);

#endif
