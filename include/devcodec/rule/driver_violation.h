/* Rules about what drivers do wrong: no way for people on foot, no seat belt, a cigarette or a phone at the
 * wheel, too much load, a covered plate.
 *
 *   0x10f  TrafficPedestrainPriority  TrafficPedestrainPriorityRuleInfo
 *   0x138  TrafficWithoutSafeBelt     TrafficWithoutSafeBeltRuleInfo
 *   0x139  TrafficDriverSmoking       TrafficDriverSmokingRuleInfo
 *   0x13a  TrafficDriverCalling       TrafficDriverSmokingRuleInfo
 *   0x30a  TrafficMotorOverload       TrafficMotorOverloadRuleInfo
 *   0x30b  TrafficPlateOcclusion      TrafficPlateOcclusionRuleInfo */
#ifndef DEVCODEC_RULE_DRIVER_VIOLATION_H
#define DEVCODEC_RULE_DRIVER_VIOLATION_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

/* One part of a crossing. */
typedef struct PedestrainAreaConfig {
    int32_t nPeopleTargets;
    uint32_t nPeopleDirection; /* where people go: bit 0 to the left, bit 1 to the right */
    uint8_t byReserved[1024];
} PedestrainAreaConfig;
DEVCODEC_LAYOUT(PedestrainAreaConfig, 1032, nPeopleDirection, 4);

typedef struct TrafficPedestrainPriorityRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    int32_t nLaneNumber;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nAreaConfigNum;
    PedestrainAreaConfig stuAreaConfig[8];
    int32_t nSpeedLimit;
    int32_t nFollowTime;
    int32_t bSnapMotorcycle;
    int32_t nAlarmDistanceRate;
    uint32_t nSnapPicHavePriCategory;
    int32_t nMinDuration;
    uint32_t nSensitivity;
} TrafficPedestrainPriorityRuleInfo;
DEVCODEC_LAYOUT(TrafficPedestrainPriorityRuleInfo, 351608, nSensitivity, 351604);

typedef struct TrafficWithoutSafeBeltRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nLaneNumber;
    uint32_t nSeatsNum;
    int32_t emSeats[8]; /* 1 the driver's, 2 the one beside it; 0 others */
} TrafficWithoutSafeBeltRuleInfo;
DEVCODEC_LAYOUT(TrafficWithoutSafeBeltRuleInfo, 343356, emSeats, 343324);

typedef struct TrafficDriverSmokingRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nLaneNumber;
} TrafficDriverSmokingRuleInfo;
DEVCODEC_LAYOUT(TrafficDriverSmokingRuleInfo, 343320, nLaneNumber, 343316);

typedef struct TrafficMotorOverloadRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nLaneNumber;
    int32_t nSnapTruckByPlateColor;
    int32_t nSnapNoPlateMotor;
    uint32_t nTruckTypeNum;
    int32_t emTruckType[32]; /* vehicle types, as in rule/common.h */
    uint8_t byReserved[4096];
} TrafficMotorOverloadRuleInfo;
DEVCODEC_LAYOUT(TrafficMotorOverloadRuleInfo, 347556, emTruckType, 343332);

typedef struct TrafficPlateOcclusionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nLaneNumber;
    int32_t bSnapMotorcycle;
    uint8_t byReserved[4096];
} TrafficPlateOcclusionRuleInfo;
DEVCODEC_LAYOUT(TrafficPlateOcclusionRuleInfo, 347420, bSnapMotorcycle, 343320);

#pragma pack(pop)

#endif
