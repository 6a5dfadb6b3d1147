/* Rules about what people do, as in a classroom.
 *
 *   0x167  StandUpDetection          StandUpDetectionRuleInfo
 *   0x29a  WalkDetection             WalkDetectionRuleInfo
 *   0x29b  BackToDetection           WalkDetectionRuleInfo
 *   0x29c  WriteOnTheBoardDetection  WriteOnTheBoardDetectionRuleInfo
 *   0x29f  WalkAroundDetect          WalkAroundDetectRuleInfo
 *   0x304  ActivityAnalyse           ActivityAnalyseRuleInfo
 *   0x38c  GenealAttitude            GenealAttitudeRuleInfo */
#ifndef DEVCODEC_RULE_POSTURE_H
#define DEVCODEC_RULE_POSTURE_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct StandUpDetectionRuleInfo {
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
    uint32_t nDirectionNum;
    IntPoint stuDirection[20];
    int32_t nRegionMax[4];
    int32_t nRegionMin[4];
} StandUpDetectionRuleInfo;
DEVCODEC_LAYOUT(StandUpDetectionRuleInfo, 343676, nRegionMin, 343660);

typedef struct WalkDetectionRuleInfo {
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
    uint32_t nSensitivity;
    int32_t nMaxHeight;
    int32_t nMinHeight;
    uint32_t nReportInterval;
    uint8_t byReserved[4096];
} WalkDetectionRuleInfo;
DEVCODEC_LAYOUT(WalkDetectionRuleInfo, 347596, nReportInterval, 343496);

typedef struct WriteOnTheBoardDetectionRuleInfo {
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
    uint32_t nSensitivity;
    int32_t nMaxHeight;
    int32_t nMinHeight;
    uint32_t nCloseUpMode; /* the mode plus 1; 0 for none */
    int32_t nChannel;
    int32_t emStreamType; /* 1 main, 2 to 4 the extra streams */
    int32_t nDesignedRegionNum;
    IntPoint stuDesignedRegion[2];
    uint8_t byReserved[4096];
} WriteOnTheBoardDetectionRuleInfo;
DEVCODEC_LAYOUT(WriteOnTheBoardDetectionRuleInfo, 347624, stuDesignedRegion, 343512);

typedef struct WalkAroundDetectRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nMinDuration;
    uint32_t nReportInterval;
    uint32_t nSensitivity;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint8_t byReserved[4096];
} WalkAroundDetectRuleInfo;
DEVCODEC_LAYOUT(WalkAroundDetectRuleInfo, 347588, stuDetectRegion, 343332);

typedef struct ActivityAnalyseRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint8_t byReserved[4096];
} ActivityAnalyseRuleInfo;
DEVCODEC_LAYOUT(ActivityAnalyseRuleInfo, 347576, stuDetectRegion, 343320);

typedef struct AttitudeRegionInfo {
    int32_t bEnable;
    uint32_t nRegionId;
    uint32_t nRegionType;
    uint32_t nRegionDirect;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint8_t byReserved[252];
} AttitudeRegionInfo;
DEVCODEC_LAYOUT(AttitudeRegionInfo, 432, stuDetectRegion, 20);

typedef struct GenealAttitudeRuleInfo {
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
    int32_t nSensitivity;
    uint32_t nRateEnable;
    int32_t emAttitudeType; /* as in event/gesture.h, up to 24 */
    int32_t nRegionInfoNum;
    AttitudeRegionInfo stuRegionInfo[16];
    uint8_t byReserved[512];
} GenealAttitudeRuleInfo;
DEVCODEC_LAYOUT(GenealAttitudeRuleInfo, 350928, stuRegionInfo, 343504);

#pragma pack(pop)

#endif
