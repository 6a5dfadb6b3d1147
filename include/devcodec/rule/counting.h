/* Rules that count people, and show where they are and which seats are taken.
 *
 *   0xf    FlowStat                FlowStatRuleInfo
 *   0x10   NumberStat              NumberStatRuleInfo
 *   0x15f  HeatMap                 HeatMapRuleInfo
 *   0x211  NumberStatPlan          NumberStatRuleInfo
 *   0x212  HeatMapPlan             HeatMapRuleInfo
 *   0x264  GenerateGraphDetection  GenerateGraphDetectionRuleInfo
 *   0x4b7  SeatingRateDetection    SeatingRateDetectionRuleInfo */
#ifndef DEVCODEC_RULE_COUNTING_H
#define DEVCODEC_RULE_COUNTING_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct FlowStatRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nUpperLimit;
    int32_t nPeriod;
    int32_t nDetectLineNum;
    IntPoint stuDetectLine[20];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
} FlowStatRuleInfo;
DEVCODEC_LAYOUT(FlowStatRuleInfo, 343488, nPtzPresetId, 343484);

typedef struct RuleClock {
    int32_t nHour;
    int32_t nMinute;
    uint8_t byReserved[4];
} RuleClock;
DEVCODEC_LAYOUT(RuleClock, 12, nMinute, 4);

typedef struct NumberStatDuplicateRemove {
    int32_t bEnable;
    uint32_t nSensitivity;
    int32_t nType;
    int32_t bBeginTime; /* both times are there */
    RuleClock stuBeginTime;
    RuleClock stuEndTime;
} NumberStatDuplicateRemove;
DEVCODEC_LAYOUT(NumberStatDuplicateRemove, 40, stuEndTime, 28);

typedef struct NumberStatRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nUpperLimit;
    int32_t nReportInterval;
    int32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t emType; /* 0 region, 1 entrance, 2 neither */
    IntPoint stuDirection[2];
    int32_t nRecordInterval;
    int32_t nEnterThreshold;
    int32_t nExitThreshold;
    int32_t nInsideThreshold;
    uint32_t nPlanId; /* 0 isn't written */
    uint32_t nAreaID;
    int32_t nDetectLineNum;
    IntPoint stuDetectLine[20];
    uint32_t nStayMinDuration; /* 1 to 1800; with any other the device keeps its own */
    EventHandlerInfo stuRemoteEventHandler;
    TimeSection stuRemoteTimeSection[7][10];
    NumberStatDuplicateRemove stuDuplicateRemove;
    uint8_t byReserved2[96];
    int32_t bAttrEnable;
    uint8_t byReserved3[1020];
} NumberStatRuleInfo;
DEVCODEC_LAYOUT(NumberStatRuleInfo, 685988, bAttrEnable, 684964);

typedef struct HeatMapRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t bSizeFilter;
    uint8_t byReserved2[4];
    RuleSizeFilter stuSizeFilter;
    uint32_t nPlanId; /* 0 isn't written */
    uint8_t byReserved3[4];
} HeatMapRuleInfo;
DEVCODEC_LAYOUT(HeatMapRuleInfo, 343976, nPlanId, 343968);

typedef struct SeatingRateDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nMinDuration;
    int32_t nReportInterval;
    uint32_t nSensitivity;
    uint32_t nDetectType;
    int32_t nMinHeight;
    int32_t nMaxHeight;
    uint32_t nPeriodicReportInterval;
    int32_t nThreshold;
    uint32_t nDetectionDuration;
    int32_t nRecordedSceneType;
    uint32_t nSeatCount;
    uint32_t nDetectRegionNum;
    ObjectRulePoint stuDetectRegion[20];
    ObjectRulePoint stuExcludeRegion[20];
    uint32_t nExcludeRegionNum;
    uint8_t byReserved[1020];
} SeatingRateDetectionRuleInfo;
DEVCODEC_LAYOUT(SeatingRateDetectionRuleInfo, 345988, nExcludeRegionNum, 344964);

typedef struct GenerateGraphDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nPlanId;
} GenerateGraphDetectionRuleInfo;
DEVCODEC_LAYOUT(GenerateGraphDetectionRuleInfo, 343320, nPlanId, 343316);

#pragma pack(pop)

#endif
