/* How long a vehicle may stand, and when it may be in which enclosure.
 *
 *   "StandingTime"           CFG_STANDING_TIME_INFO, one a channel
 *   "EnclosureTimeSchedule"  CFG_ENCLOSURE_TIME_SCHEDULE_INFO, one a channel */
#ifndef DEVCODEC_CONFIG_ENCLOSURE_H
#define DEVCODEC_CONFIG_ENCLOSURE_H

#include <devcodec/common.h>

typedef struct CFG_STANDING_TIME_INFO {
    int32_t bEnable;
    int32_t nUpperlimit;
    int32_t nInterval;
} CFG_STANDING_TIME_INFO;
DEVCODEC_LAYOUT(CFG_STANDING_TIME_INFO, 12, nInterval, 8);

typedef struct CFG_ENCLOSURE_INFO {
    int32_t nEnclosureID;
    TimeSection stuTimeSchedule[8][6]; /* a row for each day */
} CFG_ENCLOSURE_INFO;
DEVCODEC_LAYOUT(CFG_ENCLOSURE_INFO, 1348, stuTimeSchedule, 4);

typedef struct CFG_ENCLOSURE_TIME_SCHEDULE_INFO {
    uint32_t nEnclosureNum;
    CFG_ENCLOSURE_INFO stuEnclosures[128];
    char szVersion[64];
} CFG_ENCLOSURE_TIME_SCHEDULE_INFO;
DEVCODEC_LAYOUT(CFG_ENCLOSURE_TIME_SCHEDULE_INFO, 172612, szVersion, 172548);

#endif
