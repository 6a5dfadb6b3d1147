/* Rules about crowds and queues.
 *
 *   0xb    RioterDetection   RioterDetectionRuleInfo
 *   0x121  DensityDetection  DensityDetectionRuleInfo
 *   0x123  QueueDetection    QueueDetectionRuleInfo
 *   0x22c  CrowdDetection    CrowdDetectionRuleInfo, also called CrowdDistriMap */
#ifndef DEVCODEC_RULE_CROWD_H
#define DEVCODEC_RULE_CROWD_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct RioterExcludeRegion {
    ObjectRulePoint stuPoints[20];
    int32_t nPointNum;
    uint8_t byReserved[60];
} RioterExcludeRegion;
DEVCODEC_LAYOUT(RioterExcludeRegion, 864, nPointNum, 800);

typedef struct PatrolPresetEntry {
    uint32_t nIndex;
    uint32_t nStayTime;
    uint8_t byReserved[128];
} PatrolPresetEntry;
DEVCODEC_LAYOUT(PatrolPresetEntry, 136, nStayTime, 4);

typedef struct RioterPatrolLinkage {
    int32_t bEnable;
    int32_t emPatrolType;              /* 1 preset */
    PatrolPresetEntry* pstuPresetList; /* yours; with null, as after reading, the device keeps its own */
    uint32_t nPresetListCapacity;
    uint32_t nPresetListNum; /* 0 writes all of your array, unless it is blank */
    uint32_t nArriveTimeout;
    uint8_t byReserved[4];
} RioterPatrolLinkage;
DEVCODEC_LAYOUT(RioterPatrolLinkage, 32, nArriveTimeout, 24);

typedef struct RioterDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t nAreaPercent;
    uint8_t nSensitivity;
    uint8_t byReserved1;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nMinDuration;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nReportInterval;
    IntPoint stuMinDetectRect[2];
    int32_t nTrackDuration;
    uint8_t bTrackEnable;
    uint8_t byReserved2[3];
    int32_t nRioterThreshold;
    uint32_t nDetectModesNum;
    uint32_t nDetectModes[64];
    char szCompareMode[32];
    uint32_t nCompositeMode;
    uint32_t nRioterSecondThreshold; /* written with nCompositeMode only */
    char szSecondCompareMode[32];
    RioterExcludeRegion stuExcludeRegion[20];
    RioterPatrolLinkage stuPatrolLinkage;
    uint8_t byReserved3[1264];
    uint32_t nExcludeRegionNum;
    uint8_t byReserved4[1020];
} RioterDetectionRuleInfo;
DEVCODEC_LAYOUT(RioterDetectionRuleInfo, 363448, nExcludeRegionNum, 362424);

typedef struct DensityDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t nUnit;
    uint8_t nSensitivity;
    uint8_t nMinAlarmDensity;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nMinDuration;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
} DensityDetectionRuleInfo;
DEVCODEC_LAYOUT(DensityDetectionRuleInfo, 343484, nPtzPresetId, 343480);

typedef struct QueueDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    IntPoint stuDetectLine[2];
    int32_t nOccupyLineMargin;
    int32_t nTriggerTime;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nThreshold;
    int32_t nDetectType;
    int32_t nPlanId;
    int32_t nAreaID;
    int32_t bStayDetectEnable;
    int32_t nStayMinDuration;
    int32_t bManNumAlarmEnable;
} QueueDetectionRuleInfo;
DEVCODEC_LAYOUT(QueueDetectionRuleInfo, 343532, bManNumAlarmEnable, 343528);

typedef struct CrowdStatRegion {
    IntPoint stuRegion[20];
    uint32_t nRegionNum;
    uint32_t nPeopleNumLimit;
    char szName[32]; /* of a longer name, its beginning */
    uint32_t nMinDuration;
    uint32_t nReportInterval;
    uint32_t nSensitivity;
    char szNameEx[128]; /* the whole name; when it is empty, szName is written */
    uint8_t byReserved[208];
} CrowdStatRegion;
DEVCODEC_LAYOUT(CrowdStatRegion, 548, szNameEx, 212);

typedef struct CrowdDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint8_t bTrackEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t bGeneralAlarmEnable;
    uint32_t nCrowdDensity;
    int32_t bRegionAlarmEnable;
    int32_t nPeopleStatRegionsNum;
    CrowdStatRegion stuPeopleStatRegions[8];
    int32_t bSlaveTrackEnable;
    uint32_t nMinDuration;
    uint32_t nReportInterval;
    uint32_t nSensitivity;
    uint8_t byReserved2[500];
} CrowdDetectionRuleInfo;
DEVCODEC_LAYOUT(CrowdDetectionRuleInfo, 348236, nSensitivity, 347732);

#pragma pack(pop)

#endif
