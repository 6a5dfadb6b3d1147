/* Rules about guards and the people they watch: beds, posts, patrols, the shooting range.
 *
 *   0x11e  PrisonerRiseDetection     PrisonerRiseDetectionRuleInfo
 *   0x129  LeaveDetection            LeaveDetectionRuleInfo
 *   0x155  GetOutBedDetection        GetOutBedDetectionRuleInfo
 *   0x156  PatrolDetection           PatrolDetectionRuleInfo
 *   0x157  OnDutyDetection           OnDutyDetectionRuleInfo
 *   0x16a  ShootingScoreRecognition  ShootingScoreRecognitionRuleInfo
 *   0x29e  SleepDetect               SleepDetectRuleInfo */
#ifndef DEVCODEC_RULE_CUSTODY_H
#define DEVCODEC_RULE_CUSTODY_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct PrisonerRiseDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[10];
    IntPoint stuDirection[2];
    IntPoint stuBedMiddleLine[2];
    int32_t nBedSide;
    int32_t nMinDuration;
    int32_t nReportInterval;
    int32_t bSizeFilter;
    RuleSizeFilter stuSizeFilter;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
} PrisonerRiseDetectionRuleInfo;
DEVCODEC_LAYOUT(PrisonerRiseDetectionRuleInfo, 343928, stuTimeSection, 341968);

typedef struct LeaveDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t emMode; /* 1 by patrol, 2 by sentry; 255 another */
    uint32_t nMinDuration;
    uint32_t nReportInterval;
    int32_t bSizeFilter;
    uint8_t byReserved2[4];
    RuleSizeFilter stuSizeFilter;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nTriggerModeNum;
    int32_t emTriggerMode[64]; /* 1 nobody, 2 somebody leaves, 3 nobody moves, 4 too few or many; 0 another */
    int32_t nPersonLimit[2];
} LeaveDetectionRuleInfo;
DEVCODEC_LAYOUT(LeaveDetectionRuleInfo, 344248, nPersonLimit, 344240);

typedef struct GetOutBedDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nMinDuration;
    int32_t nReportInterval;
    uint32_t nAssisDectLineNum;
    IntPoint stuAssisDectLine[20];
} GetOutBedDetectionRuleInfo;
DEVCODEC_LAYOUT(GetOutBedDetectionRuleInfo, 343652, stuAssisDectLine, 343492);

typedef struct PatrolDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nMinDuration;
    int32_t nReportInterval;
    int32_t nPatrolTime;
    int32_t bSizeFilter;
    RuleSizeFilter stuSizeFilter;
} PatrolDetectionRuleInfo;
DEVCODEC_LAYOUT(PatrolDetectionRuleInfo, 343976, stuSizeFilter, 343496);

typedef struct OnDutyDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nMinDuration;
    int32_t nReportInterval;
    uint32_t nTemplateRegionNum;
    IntPoint stuTemplateRegion[32][2];
} OnDutyDetectionRuleInfo;
DEVCODEC_LAYOUT(OnDutyDetectionRuleInfo, 344004, stuTemplateRegion, 343492);

typedef struct ShootingScoreRecognitionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nRound;
    int32_t nSensitivity;
    int32_t nCaliber;
} ShootingScoreRecognitionRuleInfo;
DEVCODEC_LAYOUT(ShootingScoreRecognitionRuleInfo, 343492, nCaliber, 343488);

typedef struct SleepDetectRuleInfo {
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
    uint8_t byReserved[4088];
} SleepDetectRuleInfo;
DEVCODEC_LAYOUT(SleepDetectRuleInfo, 347580, nSensitivity, 343488);

#pragma pack(pop)

#endif
