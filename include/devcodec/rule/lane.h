/* Rules about vehicles that are not where they belong: over a line, in a lane for others, the wrong way
 * round, out of turn.
 *
 *   0x1c   TrafficNonMotorInMotorRoute  TrafficNonMotorInMotorRouteRuleInfo
 *   0x101  TrafficOverLine              TrafficWrongRouteRuleInfo
 *   0x102  TrafficRetrograde            TrafficRetrogradeRuleInfo
 *   0x103  TrafficTurnLeft              TrafficWrongRouteRuleInfo
 *   0x104  TrafficTurnRight             TrafficWrongRouteRuleInfo
 *   0x105  TrafficU-Turn                TrafficUTurnRuleInfo
 *   0x109  TrafficWrongRoute            TrafficWrongRouteRuleInfo
 *   0x10a  TrafficCrossLane             TrafficWrongRouteRuleInfo
 *   0x10b  TrafficOverYellowLine        TrafficOverYellowLineRuleInfo
 *   0x10e  TrafficYellowPlateInLane     TrafficWrongRouteRuleInfo, also called TrafficYellowInRoute
 *   0x11b  TrafficVehicleInRoute        TrafficWrongRouteRuleInfo
 *   0x124  TrafficVehicleInBusRoute     TrafficVehicleInBusRouteRuleInfo
 *   0x125  TrafficBacking               TrafficWrongRouteRuleInfo
 *   0x13c  TrafficPassNotInOrder        TrafficPassNotInOrderRuleInfo */
#ifndef DEVCODEC_RULE_LANE_H
#define DEVCODEC_RULE_LANE_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct TrafficNonMotorInMotorRouteRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t bSnapMotorcycle;
    uint8_t byReserved[2];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    int32_t nLaneNumber;
    IntPoint stuDirection[2];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
} TrafficNonMotorInMotorRouteRuleInfo;
DEVCODEC_LAYOUT(TrafficNonMotorInMotorRouteRuleInfo, 343336, stuTimeSection, 341376);

typedef struct TrafficWrongRouteRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t nSensitivity;
    uint8_t bTrackEnable;
    uint8_t byReserved;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    int32_t nLaneNumber;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint32_t nDirectionNum;
    IntPoint stuDirection[20];
    uint32_t nDelayTime;
    uint32_t nSnapWhiteSolidLine;
    uint32_t nBackCarDisplacement;
} TrafficWrongRouteRuleInfo;
DEVCODEC_LAYOUT(TrafficWrongRouteRuleInfo, 343660, nBackCarDisplacement, 343656);

typedef struct TrafficRetrogradeRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t bTrackEnable;
    uint8_t byReserved[2];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    uint32_t nLaneNumber;
    int32_t bLegal;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint32_t nDirectionNum;
    IntPoint stuDirection[20];
    int32_t nMinDuration;
    uint32_t nReverseDisplacement;
} TrafficRetrogradeRuleInfo;
DEVCODEC_LAYOUT(TrafficRetrogradeRuleInfo, 343660, nReverseDisplacement, 343656);

typedef struct TrafficUTurnRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t bTrackEnable;
    uint8_t byReserved1[2];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    int32_t nLaneNumber;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nTriggerAngle;
    int32_t bSizeFilter;
    uint8_t byReserved2[4];
    RuleSizeFilter stuSizeFilter;
} TrafficUTurnRuleInfo;
DEVCODEC_LAYOUT(TrafficUTurnRuleInfo, 343976, stuSizeFilter, 343496);

typedef struct TrafficOverYellowLineRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    int32_t nLaneNumber;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint32_t nSensitivity;
    int32_t bOverWhiteLine;
    uint32_t nDelayTime;
} TrafficOverYellowLineRuleInfo;
DEVCODEC_LAYOUT(TrafficOverYellowLineRuleInfo, 343496, nDelayTime, 343492);

typedef struct TrafficVehicleInBusRouteRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t nCarTypeInBusLane;
    uint8_t nSensitivity;
    uint8_t nEnclosure;
    uint8_t bTrackEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    int32_t nLaneNumber;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
} TrafficVehicleInBusRouteRuleInfo;
DEVCODEC_LAYOUT(TrafficVehicleInBusRouteRuleInfo, 343488, stuTimeSection, 341528);

typedef struct TrafficPassNotInOrderRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nLaneNumber;
    int32_t nFollowTime;
    int32_t nSnapMode;
    int32_t nSpaceOccThreshold;
} TrafficPassNotInOrderRuleInfo;
DEVCODEC_LAYOUT(TrafficPassNotInOrderRuleInfo, 343332, nSpaceOccThreshold, 343328);

#pragma pack(pop)

#endif
