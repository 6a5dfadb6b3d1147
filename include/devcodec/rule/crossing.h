/* Rules that watch what crosses a line, a fence or the border of a region.
 *
 *   0x2    CrossLineDetection        CrossLineDetectionRuleInfo
 *   0x3    CrossRegionDetection      CrossRegionDetectionRuleInfo
 *   0x11f  CrossFenceDetection       CrossFenceDetectionRuleInfo
 *   0x128  ClimbDetection            ClimbDetectionRuleInfo
 *   0x248  SpilledMaterialDetection  SpilledMaterialDetectionRuleInfo
 *   0x294  RadarLineDetection        RadarLineDetectionRuleInfo
 *   0x295  RadarRegionDetection      RadarRegionDetectionRuleInfo
 *
 * Directions: 0 from left to right (into the region), 1 from right to left (out of it), 2 both. The last
 * three types count them from 1, and 0 is none.
 *
 * Types of an object filter: 1 people, 2 vehicles. emAlarmType: 1 alarm, 2 warning, 3 shield.
 * byTriggerPosition and emVehicleType are numbered in rule/common.h. */
#ifndef DEVCODEC_RULE_CROSSING_H
#define DEVCODEC_RULE_CROSSING_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct CrossLineDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t bTrackEnable;
    uint8_t byReserved1[2];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t emDirection;
    uint32_t nDetectLineNum;
    IntPoint stuDetectLine[20];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t bNoTimeSection; /* the linkage has no schedule, and is written without one */
    int32_t nPtzPresetId;
    int32_t bSizeFilter;
    uint8_t byReserved2[4];
    RuleSizeFilter stuSizeFilter;
    uint32_t nTriggerPositionNum;
    uint8_t byTriggerPosition[8];
    int32_t nTrackDuration;
    uint32_t nVehicleTypeNum;
    int32_t emVehicleType[128];
    uint32_t bFeatureEnable;
    EventHandlerInfo stuRemoteEventHandler; /* a second linkage */
    TimeSection stuRemoteTimeSection[7][10];
    uint32_t bNoRemoteTimeSection; /* like bNoTimeSection */
    uint32_t bObjectFilter;        /* the types below are written with it only */
    uint32_t nObjectFilterTypeNum;
    uint32_t emObjectFilterTypes[16];
    uint8_t byReserved3[1024];
    AbsoluteTime stuAbsoluteTime[24];
    uint32_t nAbsoluteTimeNum;
    int32_t nCorrelationTime;
    uint32_t nSensitivity;
    uint8_t byReserved4[1016];
} CrossLineDetectionRuleInfo;
DEVCODEC_LAYOUT(CrossLineDetectionRuleInfo, 689688, nSensitivity, 688668);

typedef struct CrossRegionDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t bTrackEnable;
    uint8_t byReserved1[2];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t emDirection;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t bNoTimeSection; /* the linkage has no schedule, and is written without one */
    int32_t nPtzPresetId;
    int32_t bSizeFilter;
    uint8_t byReserved2[4];
    RuleSizeFilter stuSizeFilter;
    uint32_t nActionNum;
    uint8_t byAction[4]; /* 0 appear, 1 disappear, 2 be inside, 3 cross */
    int32_t nMinTargets;
    int32_t nMaxTargets;
    int32_t nMinDuration;
    int32_t nReportInterval;
    int32_t nTrackDuration;
    uint32_t nVehicleTypeNum;
    int32_t emVehicleType[128];
    uint32_t bFeatureEnable;
    EventHandlerInfo stuRemoteEventHandler; /* a second linkage */
    TimeSection stuRemoteTimeSection[7][10];
    uint32_t bNoRemoteTimeSection; /* like bNoTimeSection */
    uint32_t bObjectFilter;        /* the types below are written with it only */
    uint32_t nObjectFilterTypeNum;
    uint32_t emObjectFilterTypes[16];
    uint8_t byReserved3[1024];
    uint32_t nSensitivity;
    int32_t emAlarmType;
    AbsoluteTime stuAbsoluteTime[24];
    uint32_t nAbsoluteTimeNum;
    uint8_t byReserved4[1020];
} CrossRegionDetectionRuleInfo;
DEVCODEC_LAYOUT(CrossRegionDetectionRuleInfo, 689704, nAbsoluteTimeNum, 688680);

typedef struct CrossFenceDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t bTrackEnable;
    uint8_t byReserved1[2];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    int32_t emDirection;
    int32_t nUpstairsLineNum;
    IntPoint stuUpstairsLine[20];
    int32_t nDownstairsLineNum;
    IntPoint stuDownstairsLine[20];
    int32_t bSizeFilter;
    uint8_t byReserved2[4];
    RuleSizeFilter stuSizeFilter;
    uint32_t nTriggerPositionNum;
    uint8_t byTriggerPosition[8];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nTrackDuration;
} CrossFenceDetectionRuleInfo;
DEVCODEC_LAYOUT(CrossFenceDetectionRuleInfo, 344152, nTrackDuration, 344148);

typedef struct ClimbDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectLineNum;
    IntPoint stuDetectLine[20];
    int32_t bSizeFilter;
    uint8_t byReserved2[4];
    RuleSizeFilter stuSizeFilter;
    uint32_t nMinDuration;
    uint8_t byReserved3[4];
} ClimbDetectionRuleInfo;
DEVCODEC_LAYOUT(ClimbDetectionRuleInfo, 343976, nMinDuration, 343968);

/* What a radar looks for. */
typedef struct RadarMoveSpeedFilter {
    int32_t bEnable;
    int32_t emSpeedLimitType; /* 1 slower than nSpeedValue, 2 faster, 3 just as fast */
    int32_t nSpeedValue;
} RadarMoveSpeedFilter;
DEVCODEC_LAYOUT(RadarMoveSpeedFilter, 12, nSpeedValue, 8);

typedef struct RadarObjectFilter {
    RadarMoveSpeedFilter stuMoveSpeedFilter;
    uint8_t byReserved1[500];
    int32_t emType[16];
    int32_t nTypeNum;
    uint8_t byReserved2[992];
} RadarObjectFilter;
DEVCODEC_LAYOUT(RadarObjectFilter, 1572, nTypeNum, 576);

typedef struct RadarLineDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectLineNum;
    IntPoint stuDetectLine[20];
    RadarObjectFilter stuObjectFilter;
    int32_t emDirection;
    RuleSizeFilter stuSizeFilter;
    int32_t bSizeFilter;
    uint8_t byReserved[4092];
} RadarLineDetectionRuleInfo;
DEVCODEC_LAYOUT(RadarLineDetectionRuleInfo, 349632, bSizeFilter, 345536);

typedef struct RadarRegionDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    RadarObjectFilter stuObjectFilter;
    int32_t emDirection;
    int32_t emAlarmType;
    int32_t emAction[16]; /* 1 appear, 2 disappear, 3 be inside, 4 cross */
    uint32_t nActionNum;
    int32_t bSizeFilter;
    uint8_t byReserved1[4];
    RuleSizeFilter stuSizeFilter;
    uint8_t byReserved2[4096];
} RadarRegionDetectionRuleInfo;
DEVCODEC_LAYOUT(RadarRegionDetectionRuleInfo, 349712, stuSizeFilter, 345136);

typedef struct SpilledMaterialDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectLineNum;
    IntPoint stuDetectLine[20];
    int32_t emDirection;
    uint8_t byReserved1[4];
    RuleSizeFilter stuSizeFilter;
    uint8_t byReserved2[4096];
} SpilledMaterialDetectionRuleInfo;
DEVCODEC_LAYOUT(SpilledMaterialDetectionRuleInfo, 348064, stuSizeFilter, 343488);

#pragma pack(pop)

#endif
