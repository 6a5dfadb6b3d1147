/* Rules about fire, smoke and sparks.
 *
 *   0xc    FireDetection          FireDetectionRuleInfo
 *   0xd    SmokeDetection         FireDetectionRuleInfo
 *   0x110  ElectroSparkDetection  ElectroSparkDetectionRuleInfo */
#ifndef DEVCODEC_RULE_FIRE_H
#define DEVCODEC_RULE_FIRE_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct FireDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nMinDuration;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nSensitivity;
    uint32_t nRepeatAlarmTime;
    int32_t bRepeatAlarmEnable;
    uint32_t nOverlapThreshold;
} FireDetectionRuleInfo;
DEVCODEC_LAYOUT(FireDetectionRuleInfo, 343500, nOverlapThreshold, 343496);

typedef struct ElectroSparkDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nMinDuration;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
} ElectroSparkDetectionRuleInfo;
DEVCODEC_LAYOUT(ElectroSparkDetectionRuleInfo, 343484, nPtzPresetId, 343480);

#pragma pack(pop)

#endif
