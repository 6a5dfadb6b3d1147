/* Rules about vehicles that park where they may not, and about parking spaces.
 *
 *   0x108  TrafficParking                TrafficParkingRuleInfo
 *   0x12a  TrafficParkingOnYellowBox     TrafficParkingOnYellowBoxRuleInfo
 *   0x12b  TrafficParkingSpaceParking    TrafficParkingSpaceParkingRuleInfo
 *   0x12c  TrafficParkingSpaceNoParking  TrafficParkingSpaceNoParkingRuleInfo
 *   0x134  TrafficParkingSpaceOverLine   TrafficParkingSpaceOverLineRuleInfo
 *   0x233  TrafficParkingSpaceDetection  TrafficParkingSpaceDetectionRuleInfo
 *   0x240  TrafficParkingB               TrafficParkingRuleInfo
 *   0x241  TrafficParkingC               TrafficParkingRuleInfo
 *   0x242  TrafficParkingD               TrafficParkingRuleInfo
 *   0x265  TrafficParkingManual          TrafficParkingRuleInfo */
#ifndef DEVCODEC_RULE_PARKING_H
#define DEVCODEC_RULE_PARKING_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct TrafficParkingRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t bTrackEnable;
    uint8_t nSensitivity;
    uint8_t nParkingNumThreshold;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    int32_t nLaneNumber;
    int32_t nDelay;
    int32_t nParkingAllowedTime;
    int32_t nReportTimes;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint32_t nControlMoreAlerts;
    uint32_t nReduceUnderreporting;
} TrafficParkingRuleInfo;
DEVCODEC_LAYOUT(TrafficParkingRuleInfo, 343504, nReduceUnderreporting, 343500);

typedef struct TrafficParkingOnYellowBoxRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nLaneNumber;
    int32_t nInterval1;
    int32_t nInterval2;
    int32_t nFollowTime;
} TrafficParkingOnYellowBoxRuleInfo;
DEVCODEC_LAYOUT(TrafficParkingOnYellowBoxRuleInfo, 343332, nFollowTime, 343328);

typedef struct TrafficParkingSpaceParkingRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nLaneNumber;
    int32_t nDelay;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nPlateSensitivity;
    int32_t nNoPlateSensitivity;
    int32_t nLightPlateSensitivity;
    int32_t nLightNoPlateSensitivity;
    int32_t bForbidParkingEnable;
} TrafficParkingSpaceParkingRuleInfo;
DEVCODEC_LAYOUT(TrafficParkingSpaceParkingRuleInfo, 343508, bForbidParkingEnable, 343504);

typedef struct TrafficParkingSpaceNoParkingRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nLaneNumber;
    int32_t nDelay;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nPlateSensitivity;
    int32_t nNoPlateSensitivity;
    int32_t nLightPlateSensitivity;
    int32_t nLightNoPlateSensitivity;
} TrafficParkingSpaceNoParkingRuleInfo;
DEVCODEC_LAYOUT(TrafficParkingSpaceNoParkingRuleInfo, 343504, nLightNoPlateSensitivity, 343500);

typedef struct TrafficParkingSpaceOverLineRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t bAllowParkingSpaceParkingSnap;
    uint8_t byReserved[2];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nLaneNumber;
} TrafficParkingSpaceOverLineRuleInfo;
DEVCODEC_LAYOUT(TrafficParkingSpaceOverLineRuleInfo, 343320, nLaneNumber, 343316);

typedef struct TrafficParkingSpaceDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t bTrackEnable;
    uint8_t nSensitivity;
    uint8_t byReserved;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    int32_t nLaneNumber;
    int32_t nDelay;
    int32_t nParkingAllowedTime;
    int32_t nReportTimes;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
} TrafficParkingSpaceDetectionRuleInfo;
DEVCODEC_LAYOUT(TrafficParkingSpaceDetectionRuleInfo, 343496, stuDetectRegion, 343336);

#pragma pack(pop)

#endif
