/* Rules about people in danger: fights, falls, things thrown, escalators, calls for help.
 *
 *   0xe    FightDetection         FightDetectionRuleInfo
 *   0x177  TumbleDetection        TumbleDetectionRuleInfo
 *   0x23c  NormalFightDetection   NormalFightDetectionRuleInfo
 *   0x23d  ElevatorAbnormal       ElevatorAbnormalRuleInfo
 *   0x270  StayAloneDetection     StayAloneDetectionRuleInfo
 *   0x27d  ViolentThrowDetection  ViolentThrowDetectionRuleInfo
 *   0x28d  HighTossDetection      HighTossDetectionRuleInfo
 *   0x34c  DistressDetection      DistressDetectionRuleInfo */
#ifndef DEVCODEC_RULE_DANGER_H
#define DEVCODEC_RULE_DANGER_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct FightDetectionRuleInfo {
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
    int32_t emDetectMode; /* 1 by video, 2 by audio, 3 both; 255 another */
} FightDetectionRuleInfo;
DEVCODEC_LAYOUT(FightDetectionRuleInfo, 343492, emDetectMode, 343488);

typedef struct TumbleDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint8_t byReserved1[4];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nMinDuration;
    int32_t nReportInterval;
    int32_t nMinHeight;
    int32_t nMaxHeight;
    int32_t nSensitivity;
    uint8_t byReserved2[512];
} TumbleDetectionRuleInfo;
DEVCODEC_LAYOUT(TumbleDetectionRuleInfo, 344016, nSensitivity, 343500);

typedef struct StayAloneDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint32_t nMinDuration;
    uint32_t nReportInterval;
    int32_t bSizeFilter;
    uint8_t byReserved1[4];
    RuleSizeFilter stuSizeFilter;
    uint8_t byReserved2[4096];
} StayAloneDetectionRuleInfo;
DEVCODEC_LAYOUT(StayAloneDetectionRuleInfo, 348072, stuSizeFilter, 343496);

typedef struct ViolentThrowRegion {
    char szRegionName[64];
    IntPoint stuDetectRegion[4];
    uint32_t nDetectRegionNum;
    uint8_t byReserved[252];
} ViolentThrowRegion;
DEVCODEC_LAYOUT(ViolentThrowRegion, 352, nDetectRegionNum, 96);

typedef struct ViolentThrowDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nRegionsNum;
    ViolentThrowRegion stuRegions[4];
    int32_t nSensitivity;
    uint8_t byReserved[2044];
} ViolentThrowDetectionRuleInfo;
DEVCODEC_LAYOUT(ViolentThrowDetectionRuleInfo, 346776, nSensitivity, 344728);

typedef struct HighTossDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    RuleSizeFilter stuSizeFilter;
    int32_t bSizeFilter;
    uint32_t nSensitivity;
    int32_t bTrackEnable;
    uint32_t nTrackPointNum;
    uint32_t nTrackLineLevel;
    int32_t emColor; /* 1 red, 2 yellow, 3 blue, 4 green, 5 black, 6 white */
    uint8_t byReserved[3592];
} HighTossDetectionRuleInfo;
DEVCODEC_LAYOUT(HighTossDetectionRuleInfo, 347576, emColor, 343980);

typedef struct DistressDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint32_t nMinDuration;
    uint32_t nReportInterval;
    RuleSizeFilter stuSizeFilter;
    int32_t bSizeFilter;
    int32_t nSensitivity;
    uint8_t byReserved[4096];
} DistressDetectionRuleInfo;
DEVCODEC_LAYOUT(DistressDetectionRuleInfo, 348072, nSensitivity, 343972);

typedef struct NormalFightDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nMinDuration;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nTrackDuration;
    int32_t nSensitivity;
    int32_t emDetectMode; /* as in FightDetectionRuleInfo */
    uint8_t byReserved2[512];
} NormalFightDetectionRuleInfo;
DEVCODEC_LAYOUT(NormalFightDetectionRuleInfo, 344008, emDetectMode, 343492);

/* An escalator that stops or runs backwards. */
typedef struct ElevatorAbnormalRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint8_t bTrackEnable;
    uint8_t byReserved1[3];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nMinDuration;
    int32_t nReportInterval;
    int32_t nSensitivity;
    IntPoint stuDirection[2]; /* a line along the right way */
    int32_t nAbnormalActionNum;
    int32_t emAbnormalAction[2]; /* 1 it stops, 2 it runs backwards */
    uint8_t byReserved2[500];
} ElevatorAbnormalRuleInfo;
DEVCODEC_LAYOUT(ElevatorAbnormalRuleInfo, 344024, emAbnormalAction, 343516);

#pragma pack(pop)

#endif
