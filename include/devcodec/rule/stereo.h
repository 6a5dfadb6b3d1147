/* Rules of stereo cameras, which know how tall people are and where they stand.
 *
 *   0x174  NearDistanceDetection       ManStandDetectionRuleInfo
 *   0x20d  ManStandDetection           ManStandDetectionRuleInfo
 *   0x20e  ManNumDetection             ManNumDetectionRuleInfo
 *   0x20f  StereoNumberStat            StereoNumberStatRuleInfo
 *   0x237  StereoFightDetection        StereoFightDetectionRuleInfo
 *   0x238  StereoDistanceDetection     StereoDistanceDetectionRuleInfo
 *   0x239  StereoFallDetection         StereoFallDetectionRuleInfo
 *   0x23a  StereoStayDetection         StereoFallDetectionRuleInfo
 *   0x249  StereoManNumDetection       StereoManNumDetectionRuleInfo
 *   0x313  StereoPramDetection         StereoPramDetectionRuleInfo
 *   0x315  StereoBigBaggageDetection   StereoPramDetectionRuleInfo
 *   0x317  StereoTicketEvadeDetection  StereoTicketEvadeDetectionRuleInfo */
#ifndef DEVCODEC_RULE_STEREO_H
#define DEVCODEC_RULE_STEREO_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct ManStandDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint8_t bTrackEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nDetectLineNum;
    IntPoint stuDetectLine[20];
    int32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nThreshold;
    int32_t nDetectType;
    int32_t nSensitivity;
    int32_t nMaxHeight;
    int32_t nMinHeight;
    int32_t nMinDuration;
    int32_t nReportInterval;
    uint8_t byReserved2[504];
} ManStandDetectionRuleInfo;
DEVCODEC_LAYOUT(ManStandDetectionRuleInfo, 344180, nReportInterval, 343672);

typedef struct ManNumDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint8_t bTrackEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nThreshold;
    int32_t nDetectType;
    int32_t nSensitivity;
    int32_t nMaxHeight;
    int32_t nMinHeight;
    int32_t bStayDetectEnable;
    int32_t nStayMinDuration; /* written with bStayDetectEnable only */
    int32_t bManNumAlarmEnable;
    uint32_t nAreaID;
    uint32_t nPlanId;
    uint8_t byReserved2[504];
} ManNumDetectionRuleInfo;
DEVCODEC_LAYOUT(ManNumDetectionRuleInfo, 344028, nPlanId, 343520);

typedef struct StereoNumberStatRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint8_t bTrackEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectLineNum;
    IntPoint stuDetectLine[20];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nSensitivity;
    int32_t nMaxHeight;
    int32_t nMinHeight;
    int32_t nEnterThreshold;
    int32_t nExitThreshold;
    int32_t nInsideThreshold;
    char szDirection[8];
    uint8_t byReserved2[512];
} StereoNumberStatRuleInfo;
DEVCODEC_LAYOUT(StereoNumberStatRuleInfo, 344192, szDirection, 343672);

typedef struct StereoFightDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint8_t bTrackEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nSensitivity;
    int32_t nMaxHeight;
    int32_t nMinHeight;
    int32_t emActionType; /* 1 drastic motion, 2 single fight, 3 multi fight */
    uint8_t byReserved2[508];
} StereoFightDetectionRuleInfo;
DEVCODEC_LAYOUT(StereoFightDetectionRuleInfo, 344008, emActionType, 343496);

typedef struct StereoDistanceDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint8_t bTrackEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nMinDuration;
    int32_t nReportInterval;
    int32_t nSensitivity;
    int32_t nMinHeight;
    int32_t nMaxHeight;
    int32_t nDetectType;
    int32_t nDistance;
    uint8_t byReserved2[512];
} StereoDistanceDetectionRuleInfo;
DEVCODEC_LAYOUT(StereoDistanceDetectionRuleInfo, 344024, nDistance, 343508);

typedef struct StereoFallDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint8_t bTrackEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nMinDuration;
    int32_t nReportInterval;
    int32_t nSensitivity;
    int32_t nMaxHeight;
    int32_t nMinHeight;
    uint8_t byReserved2[512];
} StereoFallDetectionRuleInfo;
DEVCODEC_LAYOUT(StereoFallDetectionRuleInfo, 344016, nMinHeight, 343500);

typedef struct StereoManNumDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint8_t bTrackEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nMinDuration;
    int32_t nReportInterval;
    int32_t nSensitivity;
    int32_t nMinHeight;
    int32_t nMaxHeight;
    int32_t nDetectType;
    int32_t nThreshold;
    uint8_t byReserved2[512];
} StereoManNumDetectionRuleInfo;
DEVCODEC_LAYOUT(StereoManNumDetectionRuleInfo, 344024, nThreshold, 343508);

typedef struct StereoPramDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nMaxHeight;
    int32_t nMinHeight;
    uint32_t nMinDuration;
    uint32_t nReportInterval;
    uint32_t nSensitivity;
    uint8_t byReserved2[4092];
} StereoPramDetectionRuleInfo;
DEVCODEC_LAYOUT(StereoPramDetectionRuleInfo, 347592, nSensitivity, 343496);

typedef struct StereoTicketEvadeDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nMaxHeight;
    int32_t nMinHeight;
    uint32_t nMinDuration;
    uint32_t nReportInterval;
    uint32_t nSensitivity;
    int32_t nActionTypeNum;
    int32_t emActionType[8]; /* 1 follow, 2 squat, 3 climb */
    uint8_t byReserved2[4096];
} StereoTicketEvadeDetectionRuleInfo;
DEVCODEC_LAYOUT(StereoTicketEvadeDetectionRuleInfo, 347632, emActionType, 343504);

#pragma pack(pop)

#endif
