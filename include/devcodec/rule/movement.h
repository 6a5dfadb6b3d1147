/* Rules that watch whether people and objects are there, and how they move, stay or are left behind.
 *
 *   0x5    LeftDetection        LeftDetectionRuleInfo
 *   0x6    StayDetection        StayDetectionRuleInfo
 *   0x7    WanderDetection      StayDetectionRuleInfo
 *   0x9    MoveDetection        MoveDetectionRuleInfo
 *   0x112  RunDetection         RunDetectionRuleInfo
 *   0x113  RetrogradeDetection  RetrogradeDetectionRuleInfo
 *   0x115  TakenAwayDetection   LeftDetectionRuleInfo
 *   0x116  ParkingDetection     LeftDetectionRuleInfo
 *   0x16e  KuTrack              KuTrackRuleInfo
 *   0x33f  AnythingDetect       AnythingDetectRuleInfo
 *   0x345  ArticleDetection     ArticleDetectionRuleInfo
 *
 * byTriggerPosition is numbered in rule/common.h. */
#ifndef DEVCODEC_RULE_MOVEMENT_H
#define DEVCODEC_RULE_MOVEMENT_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct MoveDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t nSensitivity;
    uint8_t bTrackEnable;
    uint8_t byReserved1;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nMinDuration;
    int32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nTriggerSpeed;
    uint32_t nTriggerPositionNum;
    uint8_t byTriggerPosition[8];
    int32_t bSizeFilter;
    RuleSizeFilter stuSizeFilter;
    int32_t nDetectTypeNum;
    uint8_t byDetectType[4]; /* 0 moving fast, 1 speeding up, 2 slowing down abruptly */
    int32_t nTrackDuration;
    uint8_t byReserved2[4];
} MoveDetectionRuleInfo;
DEVCODEC_LAYOUT(MoveDetectionRuleInfo, 344000, nTrackDuration, 343992);

typedef struct StayDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t bTrackEnable;
    uint8_t byReserved1[2];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nMinDuration;
    int32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nTriggerPositionNum;
    uint8_t byTriggerPosition[8];
    int32_t nTriggerTargetsNumber;
    int32_t nReportInterval;
    int32_t bSizeFilter;
    uint8_t byReserved2[4];
    RuleSizeFilter stuSizeFilter;
    int32_t nTrackDuration;
    uint8_t byReserved3[4];
} StayDetectionRuleInfo;
DEVCODEC_LAYOUT(StayDetectionRuleInfo, 344000, nTrackDuration, 343992);

typedef struct LeftDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t bTrackEnable;
    uint8_t byReserved1[2];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nMinDuration;
    int32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nTriggerPositionNum;
    uint8_t byTriggerPosition[8];
    int32_t bSizeFilter;
    uint8_t byReserved2[4];
    RuleSizeFilter stuSizeFilter;
    int32_t nTrackDuration;
    uint32_t nReportInterval;
} LeftDetectionRuleInfo;
DEVCODEC_LAYOUT(LeftDetectionRuleInfo, 343992, nReportInterval, 343988);

typedef struct RetrogradeDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t nSensitivity;
    uint8_t byReserved1[2];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    int32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nDirectionNum;
    IntPoint stuDirection[20]; /* a line along the right way */
    int32_t bSizeFilter;
    RuleSizeFilter stuSizeFilter;
    uint32_t nTriggerPositionNum;
    uint8_t byTriggerPosition[8];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint8_t byReserved2[4];
} RetrogradeDetectionRuleInfo;
DEVCODEC_LAYOUT(RetrogradeDetectionRuleInfo, 344144, stuTimeSection, 342180);

typedef struct RunDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t nSensitivity;
    uint8_t bTrackEnable;
    uint8_t byReserved1;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    int32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t bSizeFilter;
    uint8_t byReserved2[4];
    RuleSizeFilter stuSizeFilter;
    uint32_t nTriggerPositionNum;
    uint8_t byTriggerPosition[8];
    uint32_t nDetectTypeNum;
    uint8_t byDetectType[4]; /* 0 running fast, 1 speeding up, 2 slowing down abruptly */
    int32_t nTriggerSpeed;
    int32_t nMinDuration;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint8_t byReserved3[4];
} RunDetectionRuleInfo;
DEVCODEC_LAYOUT(RunDetectionRuleInfo, 344000, stuTimeSection, 342036);

typedef struct ArticleDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint32_t nActionNum;
    int32_t emAction[8]; /* 1 left behind, 2 taken away */
    uint32_t nTriggerPositionNum;
    uint8_t byTriggerPosition[8];
    uint32_t nMinDuration;
    uint32_t nTrackDuration;
    RuleSizeFilter stuSizeFilter;
    int32_t bSizeFilter;
    uint32_t nReportInterval;
    int32_t nSensitivity;
    uint8_t byReserved[4100];
} ArticleDetectionRuleInfo;
DEVCODEC_LAYOUT(ArticleDetectionRuleInfo, 348128, nSensitivity, 344024);

typedef struct AnythingDetectRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint8_t byReserved1[4];
    RuleSizeFilter stuSizeFilter;
    int32_t bSizeFilter;
    int32_t nSensitivity;
    int32_t bSnapObjRectEnable;
    uint8_t byReserved2[4100];
} AnythingDetectRuleInfo;
DEVCODEC_LAYOUT(AnythingDetectRuleInfo, 347912, bSnapObjRectEnable, 343808);

typedef struct KuTrackRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint8_t byReserved[512];
} KuTrackRuleInfo;
DEVCODEC_LAYOUT(KuTrackRuleInfo, 343828, stuTimeSection, 341356);

#pragma pack(pop)

#endif
