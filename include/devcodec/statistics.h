/* What a rule that counts people, non-motor vehicles or pigs has counted, as an event carries it. */
#ifndef DEVCODEC_STATISTICS_H
#define DEVCODEC_STATISTICS_H

#include <devcodec/common.h>

#pragma pack(push, 4)

typedef struct EventStatSubtotal {
    uint32_t nTotal;
    uint32_t nHour; /* in this hour */
    uint32_t nToday;
    uint32_t nTotalInTimeSection;
    uint32_t nTotalNonMotor;
    uint32_t nHourNonMotor;
    uint32_t nTodayNonMotor;
    uint32_t nTotalPig;
    uint32_t nHourPig;
    uint32_t nTodayPig;
    uint32_t nTotalPigInTimeSection;
    uint8_t byReserved[224];
} EventStatSubtotal;
DEVCODEC_LAYOUT(EventStatSubtotal, 268, nTotalPigInTimeSection, 40);

typedef struct EventStatCount {
    uint32_t nTotal;
    uint32_t nHour;
    uint32_t nToday;
    uint32_t nTotalInTimeSection;
    uint8_t byReserved[112];
} EventStatCount;
DEVCODEC_LAYOUT(EventStatCount, 128, nTotalInTimeSection, 12);

typedef struct EventStatCountShort {
    uint32_t nTotal;
    uint32_t nHour;
    uint32_t nToday;
    uint32_t nTotalInTimeSection;
    uint8_t byReserved[32];
} EventStatCountShort;
DEVCODEC_LAYOUT(EventStatCountShort, 48, nTotalInTimeSection, 12);

/* When somebody came into the area and left it. */
typedef struct ManStayInfo {
    DateTime stuEnterTime;
    DateTime stuExitTime;
    int32_t nManID;
    uint8_t byReserved[124];
} ManStayInfo;
DEVCODEC_LAYOUT(ManStayInfo, 176, nManID, 48);

typedef struct NonMotorStayInfo {
    DateTime stuEnterTime;
    DateTime stuExitTime;
    uint8_t byReserved[128];
} NonMotorStayInfo;
DEVCODEC_LAYOUT(NonMotorStayInfo, 176, stuExitTime, 24);

typedef struct PigStayInfo {
    DateTime stuEnterTime;
    DateTime stuExitTime;
    uint8_t byReserved[208];
} PigStayInfo;
DEVCODEC_LAYOUT(PigStayInfo, 256, stuExitTime, 24);

typedef struct EventVideoStatSummary {
    int32_t nChannel;
    char szRuleName[32];
    DateTimeUtc stuUTC; /* up to the milliseconds */
    EventStatSubtotal stuEnteredSubtotal;
    EventStatSubtotal stuExitedSubtotal;
    uint32_t nInsideTotal; /* inside now */
    int32_t emRuleType;    /* 1 NumberStat, 2 ManNumDetection, 3 QueueDetection, 4 AnatomyTempDetect, 5
                            * NumberStatCluster, 6 CustomerFlowNum, 7 CustomerFlowTime, 8 CustomerFlowBatch, 0
                            * another */
    int32_t nManStayStatNum;
    ManStayInfo stuManStayStat[32];
    uint32_t nPlanID;
    uint32_t nAreaID;
    uint32_t nInsideToday;
    uint32_t nInsideTotalNonMotor;
    uint32_t nInsideTodayNonMotor;
    int32_t nNonMotorStayStatNum;
    NonMotorStayInfo stuNonMotorStayStat[32];
    uint32_t nInsideTotalPig;
    int32_t nPigStayStatNum;
    PigStayInfo stuPigStayStat[32];
    uint32_t nInsideTodayPig;
    uint8_t byReserved1[4];
    EventStatCount stuPassedSubtotal;
    EventStatCount stuEnteredNoDupSubtotal; /* without those who came twice */
    EventStatCount stuExitedNoDupSubtotal;
    EventStatCountShort stuEnteredDupSubtotal; /* only those */
    EventStatCountShort stuExitedDupSubtotal;
    char szRuleClass[32];
    uint8_t byReserved2[500];
} EventVideoStatSummary;
DEVCODEC_LAYOUT(EventVideoStatSummary, 21128, szRuleClass, 20596);

#pragma pack(pop)

#endif
