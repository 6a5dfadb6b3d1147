/* Rules that watch what crosses a line, a fence or the border of a region.
 *
 *   0x2    CrossLineDetection    CrossLineDetectionRuleInfo
 *   0x3    CrossRegionDetection  CrossRegionDetectionRuleInfo
 *   0x11f  CrossFenceDetection   CrossFenceDetectionRuleInfo
 *
 * Directions: 0 from left to right (into the region), 1 from right to left (out of it), 2 both. */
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
    uint32_t bObjectFilter;
    uint32_t nObjectFilterTypeNum;
    uint32_t emObjectFilterTypes[16]; /* 1 people, 2 vehicles */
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
    uint32_t bObjectFilter;
    uint32_t nObjectFilterTypeNum;
    uint32_t emObjectFilterTypes[16]; /* 1 people, 2 vehicles */
    uint8_t byReserved3[1024];
    uint32_t nSensitivity;
    int32_t emAlarmType; /* 1 alarm, 2 warning, 3 shield */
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

#pragma pack(pop)

#endif
