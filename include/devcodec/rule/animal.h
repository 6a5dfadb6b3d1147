/* Rules about animals, most of them on farms.
 *
 *   0x286  AnimalDetection     AnimalDetectionRuleInfo
 *   0x289  BreedDetection      BreedDetectionRuleInfo
 *   0x28b  PigTempDetection    PigTempDetectionRuleInfo
 *   0x445  FishStateDetection  FishStateDetectionRuleInfo */
#ifndef DEVCODEC_RULE_ANIMAL_H
#define DEVCODEC_RULE_ANIMAL_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct AnimalDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint32_t nReportInterval;
    int32_t emDetectionSceneType; /* 1 animals, 2 birds */
    uint8_t byReserved[1020];
} AnimalDetectionRuleInfo;
DEVCODEC_LAYOUT(AnimalDetectionRuleInfo, 344508, emDetectionSceneType, 343484);

typedef struct BreedDetectRegion {
    uint32_t nPointNum;
    IntPoint stuPoints[20];
    uint8_t byReserved[252];
} BreedDetectRegion;
DEVCODEC_LAYOUT(BreedDetectRegion, 416, stuPoints, 4);

typedef struct BreedDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nSensitivity;
    uint32_t nMinDuration;
    float fCameraHeight;
    float fHeightMultiple;
    uint32_t nDetectRegionNum;
    BreedDetectRegion stuDetectRegion[8];
    int32_t bSizeFilter;
    uint8_t byReserved1[4];
    RuleSizeFilter stuSizeFilter;
    uint8_t byReserved2[4096];
} BreedDetectionRuleInfo;
DEVCODEC_LAYOUT(BreedDetectionRuleInfo, 351248, stuSizeFilter, 346672);

typedef struct PigTempDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nSensitivity;
    uint32_t nMaxTempNum;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint8_t byReserved1[4];
    int32_t bSizeFilter;
    RuleSizeFilter stuSizeFilter;
    uint8_t byReserved2[4096];
} PigTempDetectionRuleInfo;
DEVCODEC_LAYOUT(PigTempDetectionRuleInfo, 348072, stuSizeFilter, 343496);

typedef struct FishStateDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint32_t nMinAlarmSecond;
    uint32_t nRepeatAlarmSecond;
    uint32_t nSensitivity;
    uint32_t nCameraDeep;
    uint32_t nTemperature;
    uint32_t nFishTypeNum;
    int32_t nFishType[8];
    uint32_t nNumEnable;
    uint32_t nActualQuantity;
    int32_t nLowFish;
    uint8_t byReserved[512];
} FishStateDetectionRuleInfo;
DEVCODEC_LAYOUT(FishStateDetectionRuleInfo, 344060, nLowFish, 343544);

#pragma pack(pop)

#endif
