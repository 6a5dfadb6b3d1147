/* Rules about what single people do, and how warm they are: phones, cigarettes, umbrellas, money.
 *
 *   0x25a  PhoneCallDetect          PhoneCallDetectRuleInfo
 *   0x25b  SmokingDetect            SmokingDetectRuleInfo
 *   0x25e  HoldUmbrella             HoldUmbrellaRuleInfo
 *   0x300  PlayMobilephone          PlayMobilephoneRuleInfo
 *   0x301  FinanceContrabandDetect  FinanceContrabandDetectRuleInfo
 *   0x302  FinanceCashTransaction   FinanceContrabandDetectRuleInfo
 *   0x303  AnatomyTempDetect        AnatomyTempDetectRuleInfo */
#ifndef DEVCODEC_RULE_CONDUCT_H
#define DEVCODEC_RULE_CONDUCT_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct PhoneCallDetectRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nMinDuration;
    int32_t nSensitivity;
    int32_t nReportInterval;
    int32_t bSizeFilter;
    RuleSizeFilter stuSizeFilter;
    int32_t bRelateFace;
    uint8_t byReserved[3612];
} PhoneCallDetectRuleInfo;
DEVCODEC_LAYOUT(PhoneCallDetectRuleInfo, 347592, bRelateFace, 343976);

typedef struct SmokingDetectRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nMinDuration;
    int32_t nSensitivity;
    int32_t nReportInterval;
    uint8_t byReserved[4096];
} SmokingDetectRuleInfo;
DEVCODEC_LAYOUT(SmokingDetectRuleInfo, 347588, nReportInterval, 343488);

typedef struct HoldUmbrellaRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nSensitivity;
    int32_t nMinDuration;
    int32_t nTrackDuration;
    uint32_t nDetectRegionNumber;
    uint8_t byReserved[4096];
} HoldUmbrellaRuleInfo;
DEVCODEC_LAYOUT(HoldUmbrellaRuleInfo, 347592, nDetectRegionNumber, 343492);

typedef struct PlayMobilephoneRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nMinDuration;
    uint32_t nReportInterval;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint32_t nSensitivity;
    int32_t bSizeFilter;
    RuleSizeFilter stuSizeFilter;
    uint8_t byReserved[3608];
} PlayMobilephoneRuleInfo;
DEVCODEC_LAYOUT(PlayMobilephoneRuleInfo, 347584, stuSizeFilter, 343496);

typedef struct FinanceContrabandDetectRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nMinDuration;
    uint32_t nReportInterval;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint32_t nHumanDetectRegionNum;
    IntPoint stuHumanDetectRegion[20];
    uint8_t byReserved[4096];
} FinanceContrabandDetectRuleInfo;
DEVCODEC_LAYOUT(FinanceContrabandDetectRuleInfo, 347748, stuHumanDetectRegion, 343492);

typedef struct AnatomyTempDetectRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint8_t byReserved1[4];
    int32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t bHighEnable;
    int32_t bLowEnable;
    int32_t nHighThresholdTemp;
    int32_t nLowThresholdTemp;
    int32_t bIsAutoStudy;
    int32_t nHighAutoOffset;
    int32_t nLowAutoOffset;
    int32_t nSensitivity;
    int32_t bSizeFilter;
    RuleSizeFilter stuSizeFilter;
    int32_t bIsCaptureNormal;
    int32_t nTempPickTime;
    uint8_t byReserved2[1024];
} AnatomyTempDetectRuleInfo;
DEVCODEC_LAYOUT(AnatomyTempDetectRuleInfo, 345032, nTempPickTime, 344004);

#pragma pack(pop)

#endif
