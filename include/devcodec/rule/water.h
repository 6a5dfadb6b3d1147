/* Rules about rivers and other waters.
 *
 *   0x257  FloatingObjectDetection  FloatingObjectDetectionRuleInfo
 *   0x25d  WaterLevelDetection      WaterLevelDetectionRuleInfo */
#ifndef DEVCODEC_RULE_WATER_H
#define DEVCODEC_RULE_WATER_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct FloatingObjectDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    float fAlarmThreshold;
    uint32_t nAlarmInterval;
    int32_t bDataUpload;
    uint32_t nUpdateInterval;
    uint8_t byReserved[4096];
} FloatingObjectDetectionRuleInfo;
DEVCODEC_LAYOUT(FloatingObjectDetectionRuleInfo, 347592, nUpdateInterval, 343492);

typedef struct WaterLevelDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nBaseLineNum;
    IntPoint stuBaseLine[16];
    float fBaseLevel;
    float fHighLevel;
    float fLowLevel;
    uint32_t nAlarmInterval;
    int32_t bDataUpload;
    uint32_t nUploadInterval;
    uint8_t byReserved[4096];
} WaterLevelDetectionRuleInfo;
DEVCODEC_LAYOUT(WaterLevelDetectionRuleInfo, 347568, nUploadInterval, 343468);

#pragma pack(pop)

#endif
