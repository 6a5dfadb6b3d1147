/* Rules about junctions, gates and toll gates: what passes their lines, red lights, and speed.
 *
 *   0x15   TrafficControl                TrafficControlRuleInfo
 *   0x17   TrafficJunction               TrafficJunctionRuleInfo
 *   0x18   TrafficGate                   TrafficGateRuleInfo
 *   0x100  TrafficRunRedLight            TrafficRunRedLightRuleInfo
 *   0x106  TrafficOverSpeed              TrafficOverSpeedRuleInfo
 *   0x107  TrafficUnderSpeed             TrafficOverSpeedRuleInfo
 *   0x120  TrafficTollGate               TrafficTollGateRuleInfo
 *   0x13b  TrafficPedestrianRunRedLight  TrafficRunRedLightRuleInfo
 *   0x34e  TrafficSpeedChangeDetection   TrafficSpeedChangeDetectionRuleInfo
 *
 * Of a speed limit, the device's second number comes first; only TrafficJunctionRuleInfo has its order. */
#ifndef DEVCODEC_RULE_JUNCTION_H
#define DEVCODEC_RULE_JUNCTION_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct TrafficControlRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nDetectLineNum;
    IntPoint stuDetectLine[20];
    TimeSection stuTimeSchedule[7][6];
    int32_t nVehicleSizesNum;
    char szVehicleSizes[4][128];
    int32_t nPlateTypesNum;
    char szPlateTypes[32][128];
    int32_t emPlateNumber; /* 0 odd, 1 even, 2 both; -1 none */
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
} TrafficControlRuleInfo;
DEVCODEC_LAYOUT(TrafficControlRuleInfo, 349276, nPtzPresetId, 349272);

typedef struct TrafficJunctionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nLane;
    int32_t nDirection;
    int32_t nPreLineNum;
    IntPoint stuPreLine[20];
    int32_t nMiddleLineNum;
    IntPoint stuMiddleLine[20];
    int32_t nPostLineNum;
    IntPoint stuPostLine[20];
    int32_t nFlowLimit;
    int32_t nSpeedLimit[2];
    int32_t nTriggerModeNum;
    char szTriggerMode[32][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint8_t byReserved2[4];
} TrafficJunctionRuleInfo;
DEVCODEC_LAYOUT(TrafficJunctionRuleInfo, 347932, nPtzPresetId, 347924);

typedef struct TrafficGateRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nLane;
    int32_t nDetectLine1Num;
    IntPoint stuDetectLine1[20];
    int32_t nDetectLine2Num;
    IntPoint stuDetectLine2[20];
    int32_t nLeftLineNum;
    IntPoint stuLeftLine[20];
    int32_t nRightLineNum;
    IntPoint stuRightLine[20];
    int32_t nSpeedWeight;
    double dbMetricDistance;
    int32_t nSpeedLimit[2];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nDirection;
    int32_t nTriggerModeNum;
    char szTriggerMode[32][128];
    int32_t nPtzPresetId;
    uint8_t byReserved2[4];
} TrafficGateRuleInfo;
DEVCODEC_LAYOUT(TrafficGateRuleInfo, 348104, nPtzPresetId, 348096);

typedef struct TrafficRunRedLightRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    int32_t nLaneNumber;
    int32_t nDirection;
    uint32_t nPreLineNum;
    IntPoint stuPreLine[20];
    uint32_t nMiddleLineNum;
    IntPoint stuMiddleLine[20];
    uint32_t nPostLineNum;
    IntPoint stuPostLine[20];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
} TrafficRunRedLightRuleInfo;
DEVCODEC_LAYOUT(TrafficRunRedLightRuleInfo, 343816, stuTimeSection, 341856);

typedef struct TrafficOverSpeedRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    int32_t nLaneNumber;
    uint32_t nSpeedLimit[2];
    int32_t nMinDuration;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint8_t bSpeedLimitForSize;
    uint8_t byReserved2[3];
    int32_t nSmallCarSpeedLimit[2];
    int32_t nBigCarUnderSpeedMargin;
    int32_t nBigCarOverSpeedMargin;
    int32_t nUnderSpeedMargin;
    int32_t nOverSpeedMargin;
    int32_t nBigCarSpeedLimit[2];
    int32_t nYellowSpeedLimit[2];
    uint8_t bSnapMotorcycle;
    uint8_t nSnapNoPlateMotor;
    uint8_t byReserved3[2];
} TrafficOverSpeedRuleInfo;
DEVCODEC_LAYOUT(TrafficOverSpeedRuleInfo, 343380, nSnapNoPlateMotor, 343377);

typedef struct TrafficTollGateRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t nDirectionNum;
    uint8_t byDirection[2]; /* 1 obverse, 2 reverse */
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    uint32_t nLaneNumber;
    int32_t nDetectLineNum;
    IntPoint stuDetectLine[20];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
} TrafficTollGateRuleInfo;
DEVCODEC_LAYOUT(TrafficTollGateRuleInfo, 343484, stuTimeSection, 341524);

typedef struct TrafficSpeedChangeDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nLaneNumber;
    int32_t nMinDuration;
    int32_t nSpeedThreshold;
    uint8_t byReserved[4096];
} TrafficSpeedChangeDetectionRuleInfo;
DEVCODEC_LAYOUT(TrafficSpeedChangeDetectionRuleInfo, 347424, nSpeedThreshold, 343324);

#pragma pack(pop)

#endif
