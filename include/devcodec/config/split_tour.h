/* Tours of split views on a recorder's own screen, and on its spot output.
 *
 *   "SplitTour", "SpotMatrix"  CFG_SPLIT_TOUR_INFO
 *
 * The reply is {"SplitTour": {...}} or {"SpotMatrix": {...}}, without "params" and "table". */
#ifndef DEVCODEC_CONFIG_SPLIT_TOUR_H
#define DEVCODEC_CONFIG_SPLIT_TOUR_H

#include <devcodec/common.h>

typedef struct CFG_SPLIT_TOUR_VIEW {
    int32_t nViewMode;
    uint32_t nViewParam;
} CFG_SPLIT_TOUR_VIEW;
DEVCODEC_LAYOUT(CFG_SPLIT_TOUR_VIEW, 8, nViewParam, 4);

typedef struct CFG_SPLIT_TOUR_ITEM {
    int32_t bEnable;
    int32_t nTourPeriod;
    uint32_t nQueueNum;
    CFG_SPLIT_TOUR_VIEW stuQueue[16];
} CFG_SPLIT_TOUR_ITEM;
DEVCODEC_LAYOUT(CFG_SPLIT_TOUR_ITEM, 140, stuQueue, 12);

typedef struct CFG_SPLIT_TOUR_INFO {
    uint32_t nSupportSplitNum;
    uint8_t bySupportSplit[16];
    uint32_t nTourInfoNum;
    CFG_SPLIT_TOUR_ITEM stuTourInfo[4];
} CFG_SPLIT_TOUR_INFO;
DEVCODEC_LAYOUT(CFG_SPLIT_TOUR_INFO, 584, stuTourInfo, 24);

#endif
