/* Rules about vehicles without a motor and their riders.
 *
 *   0x23e  NonMotorDetect                 NonMotorDetectRuleInfo
 *   0x24b  TrafficNonMotorOverload        TrafficNonMotorOverloadRuleInfo
 *   0x24c  TrafficNonMotorWithoutSafehat  TrafficNonMotorOverloadRuleInfo
 *   0x254  TrafficNonMotorHoldUmbrella    TrafficNonMotorHoldUmbrellaRuleInfo
 *   0x30c  NonMotorEntrying               NonMotorEntryingRuleInfo */
#ifndef DEVCODEC_RULE_NON_MOTOR_H
#define DEVCODEC_RULE_NON_MOTOR_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct NonMotorDetectRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nFeatureListNum;
    /* 0 helmet, 1 number of riders, 2 colour, 3 sex, 4 age, 5 hat, 6 bag, 7 carrier bag, 8 umbrella, 9 and 10
     * the colours of the upper and the lower body, 11 and 12 the clothes there, 13 category */
    int32_t emFeatureList[32];
    uint8_t byReserved[512];
} NonMotorDetectRuleInfo;
DEVCODEC_LAYOUT(NonMotorDetectRuleInfo, 343960, emFeatureList, 343320);

typedef struct TrafficNonMotorOverloadRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nLaneNumber;
} TrafficNonMotorOverloadRuleInfo;
DEVCODEC_LAYOUT(TrafficNonMotorOverloadRuleInfo, 343320, nLaneNumber, 343316);

typedef struct TrafficNonMotorHoldUmbrellaRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nLaneNumber;
    int32_t nSnapInterval;
    int32_t bSnapMotorcycle;
} TrafficNonMotorHoldUmbrellaRuleInfo;
DEVCODEC_LAYOUT(TrafficNonMotorHoldUmbrellaRuleInfo, 343328, bSnapMotorcycle, 343324);

typedef struct NonMotorEntryingRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint8_t byReserved1[132];
    uint32_t nMinDuration;
    uint32_t nReportInterval;
    int32_t nSensitivity;
    int32_t bSizeFilter;
    uint8_t byReserved2[4];
    RuleSizeFilter stuSizeFilter;
    uint8_t byReserved3[4096];
} NonMotorEntryingRuleInfo;
DEVCODEC_LAYOUT(NonMotorEntryingRuleInfo, 348208, stuSizeFilter, 343632);

#pragma pack(pop)

#endif
