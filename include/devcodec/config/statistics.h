/* People and animals that a device has counted on the way in and out of an area.
 *
 *   "videoStatServer.getSummary"  NET_VIDEOSTAT_SUMMARY, only read */
#ifndef DEVCODEC_CONFIG_STATISTICS_H
#define DEVCODEC_CONFIG_STATISTICS_H

#include <devcodec/common.h>

typedef struct NET_VIDEOSTAT_SUBTOTAL {
    int32_t nTotal;
    int32_t nToday;
    int32_t nThisMonth;
    int32_t nThisYear;
    int32_t nMaxDaily;
} NET_VIDEOSTAT_SUBTOTAL;
DEVCODEC_LAYOUT(NET_VIDEOSTAT_SUBTOTAL, 20, nMaxDaily, 16);

typedef struct NET_VIDEOSTAT_INSIDE_STAT {
    int32_t nTotal;
    int32_t nToday;
    int32_t nThisMonth;
    int32_t nThisYear;
} NET_VIDEOSTAT_INSIDE_STAT;
DEVCODEC_LAYOUT(NET_VIDEOSTAT_INSIDE_STAT, 16, nThisYear, 12);

typedef struct NET_VIDEOSTAT_PIG_SUBTOTAL {
    uint32_t nTotalPig;
    uint32_t nHourPig;
    uint32_t nTodayPig;
    uint32_t nTotalPigInTimeSection;
} NET_VIDEOSTAT_PIG_SUBTOTAL;
DEVCODEC_LAYOUT(NET_VIDEOSTAT_PIG_SUBTOTAL, 16, nTotalPigInTimeSection, 12);

typedef struct NET_MAN_STAY_INFO {
    DateTimeUtc stuEnterTime; /* up to the milliseconds */
    DateTimeUtc stuExitTime;
    uint8_t byReserved[104];
} NET_MAN_STAY_INFO;
DEVCODEC_LAYOUT(NET_MAN_STAY_INFO, 176, byReserved, 72);

typedef struct NET_PIG_STAY_INFO {
    TimeRecord stuEnterTime;
    TimeRecord stuExitTime;
    uint8_t byReserved[200];
} NET_PIG_STAY_INFO;
DEVCODEC_LAYOUT(NET_PIG_STAY_INFO, 256, byReserved, 56);

typedef struct NET_VIDEOSTAT_SUMMARY {
    uint32_t dwSize;
    int32_t nChannel;
    char szRuleName[128];
    DateTimeUtc stuUTC; /* up to the milliseconds */
    NET_VIDEOSTAT_SUBTOTAL stuEnteredSubtotal;
    NET_VIDEOSTAT_SUBTOTAL stuExitedSubtotal;
    NET_VIDEOSTAT_INSIDE_STAT stuAvgInside;
    NET_VIDEOSTAT_INSIDE_STAT stuMaxInside;
    uint32_t nInsideTotal;
    int32_t emRuleType; /* 1 NumberStat, 2 ManNumDetection, 0 unknown */
    int32_t nManStayStatNum;
    NET_MAN_STAY_INFO stuManStayStat[32];
    NET_VIDEOSTAT_PIG_SUBTOTAL stuEnteredPigSubtotal;
    NET_VIDEOSTAT_PIG_SUBTOTAL stuExitedPigSubtotal;
    uint32_t nInsideTotalPig;
    int32_t nPigStayStatNum;
    NET_PIG_STAY_INFO stuPigStayStat[32];
    uint32_t nInsideTodayPig;
    uint32_t nEnteredTotalInTimeSection;
    uint32_t nExitedTotalInTimeSection;
} NET_VIDEOSTAT_SUMMARY;
DEVCODEC_LAYOUT(NET_VIDEOSTAT_SUMMARY, 14132, nExitedTotalInTimeSection, 14128);

#endif
