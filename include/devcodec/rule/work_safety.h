/* Rules about places of work: what people wear, whether enough of them are there, and conveyor belts.
 *
 *   0x266  HelmetDetection               HelmetDetectionRuleInfo
 *   0x26e  WorkClothesDetection          WorkClothesDetectionRuleInfo
 *   0x274  WorkStatDetection             WorkStatDetectionRuleInfo
 *   0x293  ElectricBeltDetection         ElectricBeltDetectionRuleInfo
 *   0x29d  SmartKitchenClothesDetection  SmartKitchenClothesDetectionRuleInfo
 *   0x350  ConveyerBeltDetection         ConveyerBeltDetectionRuleInfo */
#ifndef DEVCODEC_RULE_WORK_SAFETY_H
#define DEVCODEC_RULE_WORK_SAFETY_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct HelmetDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nDectRegionNumber;
    uint8_t byReserved[4096];
} HelmetDetectionRuleInfo;
DEVCODEC_LAYOUT(HelmetDetectionRuleInfo, 347580, nDectRegionNumber, 343480);

typedef struct SmartKitchenClothesDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t bMaskEnable;
    int32_t bChefHatEnable;
    int32_t bChefClothesEnable;
    int32_t emChefClothesColors[8]; /* 1 black, 2 white, 3 red */
    uint32_t nChefClothesColorsNum;
    uint32_t nReportInterval;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t bSizeFilter;
    RuleSizeFilter stuSizeFilter;
    int32_t nSensitivity;
    int32_t nMinDuration;
    uint8_t byReserved[3448];
} SmartKitchenClothesDetectionRuleInfo;
DEVCODEC_LAYOUT(SmartKitchenClothesDetectionRuleInfo, 347472, nMinDuration, 344020);

typedef struct WorkClothesPartInfo {
    int32_t bEnable;
    int32_t bWeared;
    int32_t bDetectColor;
    int32_t emColor; /* 1 white, 2 orange, 3 pink, 4 black, 5 red, 6 yellow, 7 gray, 8 blue, 9 green, 10
                        purple, 11 brown */
    uint8_t byReserved[64];
} WorkClothesPartInfo;
DEVCODEC_LAYOUT(WorkClothesPartInfo, 80, emColor, 12);

/* The alarm for bare heads. nTypeLegal, nAlarmType and nAlarmOriented are the device's numbers plus 1; 0
 * stands for none. */
typedef struct WorkClothesNoHatInfo {
    int32_t bEnable;
    uint32_t nTypeLegal;
    char szType[32];
    uint32_t nMinDuration;
    uint32_t nReportInterval;
    uint32_t nSensitivity;
    uint32_t nAlarmType;
    uint32_t nAlarmOrder;
    uint32_t nAlarmOriented;
} WorkClothesNoHatInfo;
DEVCODEC_LAYOUT(WorkClothesNoHatInfo, 64, nAlarmOriented, 60);

typedef struct WorkClothesDescriptionInfo {
    WorkClothesPartInfo stuHelmet;
    WorkClothesPartInfo stuWorkClothes;
    WorkClothesPartInfo stuWorkVest;
    WorkClothesPartInfo stuWorkPants;
    uint32_t nAlarmTime;
    uint32_t nAlarmRepeatTime;
    uint32_t nSensitivity;
    int32_t emClothesType; /* the only garment written: 1 helmet, 2 clothes, 3 vest, 4 pants; 0 all of them */
    WorkClothesNoHatInfo stuNoHat;
    uint8_t byReserved1[32];
    int32_t bNoHat; /* 1: stuNoHat is in use */
    uint8_t byReserved2[316];
} WorkClothesDescriptionInfo;
DEVCODEC_LAYOUT(WorkClothesDescriptionInfo, 752, bNoHat, 432);

typedef struct WorkClothesDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint32_t nWorkClothesDescriptionNum;
    WorkClothesDescriptionInfo stuWorkClothesDescription[64];
    uint8_t byReserved[1028];
} WorkClothesDetectionRuleInfo;
DEVCODEC_LAYOUT(WorkClothesDetectionRuleInfo, 392640, stuWorkClothesDescription, 343484);

typedef struct WorkStatDescriptionInfo {
    WorkClothesDescriptionInfo stuWorkClothesDescription;
    uint32_t nTriggerNum;
    int32_t nConditionExpr; /* 1 to 3; 0 for none */
    uint32_t nStatInterval;
    uint32_t nAlarmTime;
    uint32_t nAlarmRepeatTime;
    uint32_t nSensitivity;
} WorkStatDescriptionInfo;
DEVCODEC_LAYOUT(WorkStatDescriptionInfo, 776, nSensitivity, 772);

typedef struct WorkStatDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDectRegionNumber;
    IntPoint stuDetectRegion[20];
    uint32_t nDetectRegionNum;
    uint32_t nRuleTypeNum;
    int32_t emRuleType[32]; /* 1 nobody there, 2 one alone, 3 no leader */
    WorkStatDescriptionInfo stuWorkStatDescription[64];
    uint32_t nWorkStatDescriptionNum;
    uint8_t byReserved2[4092];
} WorkStatDetectionRuleInfo;
DEVCODEC_LAYOUT(WorkStatDetectionRuleInfo, 397376, nWorkStatDescriptionNum, 393280);

typedef struct CoalRatioLevel {
    float fCoalLevelMin;
    float fCoalLevelMax;
    int32_t nAlarmOutMode; /* 0 to 2; -1 for none */
} CoalRatioLevel;
DEVCODEC_LAYOUT(CoalRatioLevel, 12, nAlarmOutMode, 8);

typedef struct AlarmLevelThreshold {
    int32_t nMinThreshold;
    int32_t nMaxThreshold;
    int32_t nMinCmpType;
    int32_t nMaxCmpType;
    int32_t nAlarmLevel;
    int32_t emAlarmRuleType; /* 1 empty, 2 running off, 3 blocked, 4 bulk on it */
    uint8_t byReserved[64];
} AlarmLevelThreshold;
DEVCODEC_LAYOUT(AlarmLevelThreshold, 88, emAlarmRuleType, 20);

typedef struct ConveyerBeltDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t emRuleType; /* 1 full, 2 empty, 3 running off, 4 blocked, 5 bulk on it, 6 share of coal, 7
                           articles on it, 8 running from south to north, 9 from north to south */
    uint32_t nMinDuration;
    uint32_t nReportInterval;
    uint32_t nSensitivity;
    IntPoint stuComparetLine[2];
    uint32_t nSizeFilterThreshold;
    uint32_t nWarningThreshold;
    uint32_t nDowntimeThreshold;
    CoalRatioLevel stuCoalRatioLevel[3];
    uint32_t nCoalRatioLevelNum;
    uint32_t nClogThreshold;
    uint32_t nIsMoveAlarm;
    uint32_t nRunOffFlag;
    int32_t emArticleType; /* 1 anchor rod */
    uint32_t nConveyorBeltWidth;
    AlarmLevelThreshold stuAlarmLevelThreshold[20];
    uint32_t nAlarmLevelThresholdNum;
    uint32_t nLoadingRateReportInterval;
    uint32_t nLoadingThreshold;
    uint8_t byReserved[2264];
} ConveyerBeltDetectionRuleInfo;
DEVCODEC_LAYOUT(ConveyerBeltDetectionRuleInfo, 347620, nLoadingThreshold, 345352);

/* How a safety belt may be worn. */
typedef struct ElectricBeltDetectCond {
    int32_t bExist;
    int32_t emWearType; /* 1 right, 2 without the main belt, 3 without the second one, 4 too low */
} ElectricBeltDetectCond;
DEVCODEC_LAYOUT(ElectricBeltDetectCond, 8, emWearType, 4);

typedef struct ElectricBeltDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    ElectricBeltDetectCond stuDetectCond[32];
    int32_t nDetectCondNum;
    int32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t bSizeFilter;
    RuleSizeFilter stuSizeFilter;
} ElectricBeltDetectionRuleInfo;
DEVCODEC_LAYOUT(ElectricBeltDetectionRuleInfo, 344224, stuSizeFilter, 343744);

#pragma pack(pop)

#endif
