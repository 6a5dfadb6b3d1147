/* Rules about what blocks a road: jams, accidents, road works, people and things on it.
 *
 *   0x16   TrafficAccident                TrafficAccidentRuleInfo
 *   0x1b   TrafficJam                     TrafficJamRuleInfo
 *   0x12d  TrafficPedestrain              TrafficPedestrainRuleInfo
 *   0x12e  TrafficThrow                   TrafficPedestrainRuleInfo
 *   0x12f  TrafficIdle                    TrafficJamRuleInfo
 *   0x163  TrafficJamForbidInto           TrafficJamForbidIntoRuleInfo
 *   0x21a  RoadConstruction               RoadConstructionRuleInfo
 *   0x21b  RoadBlock                      RoadConstructionRuleInfo
 *   0x24d  TrafficJamStopOnZebraCrossing  TrafficJamStopOnZebraCrossingRuleInfo
 *   0x271  TrafficRoadBlock               TrafficRoadConstructionRuleInfo
 *   0x272  TrafficRoadConstruction        TrafficRoadConstructionRuleInfo
 *   0x284  CongestionDetection            CongestionDetectionRuleInfo
 *   0x285  VehicleLimitDetection          VehicleLimitDetectionRuleInfo */
#ifndef DEVCODEC_RULE_ROAD_INCIDENT_H
#define DEVCODEC_RULE_ROAD_INCIDENT_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct TrafficAccidentRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nMinDuration;
    int32_t nLaneNumber;
    int32_t bZoomEnable;
    uint32_t nZoomStayTime;
    uint32_t nVehicleDelayTime;
    uint32_t nPersonDelayTime;
    uint32_t nMaxDelayTime;
    uint32_t nVehicleNumberThreshold;
} TrafficAccidentRuleInfo;
DEVCODEC_LAYOUT(TrafficAccidentRuleInfo, 343512, nVehicleNumberThreshold, 343508);

typedef struct TrafficJamRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t nJamLineMargin;
    uint8_t nSensitivity;
    uint8_t byReserved;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    int32_t nLaneNumber;
    int32_t nDelay;
    int32_t nInterval;
    int32_t nReportTimes;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint32_t nDiscontinuousTimeThreshold;
} TrafficJamRuleInfo;
DEVCODEC_LAYOUT(TrafficJamRuleInfo, 343500, nDiscontinuousTimeThreshold, 343496);

typedef struct TrafficPedestrainRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nLaneNumber;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nMinDuration;
    uint32_t nRepeatAlarmTime;
} TrafficPedestrainRuleInfo;
DEVCODEC_LAYOUT(TrafficPedestrainRuleInfo, 343492, nRepeatAlarmTime, 343488);

typedef struct TrafficJamForbidIntoRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nLaneNumber;
    int32_t nTriggerTime;
    int32_t nFollowTime;
    int32_t nDelayTime;
    int32_t nEventOrigin; /* 0 or 1; -1 another, which the device keeps */
    uint32_t nJamForbidIntoLineNum;
    IntPoint stuJamForbidIntoLine[20];
} TrafficJamForbidIntoRuleInfo;
DEVCODEC_LAYOUT(TrafficJamForbidIntoRuleInfo, 343500, stuJamForbidIntoLine, 343340);

typedef struct RoadConstructionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nMinDuration;
    int32_t nSensitivity;
} RoadConstructionRuleInfo;
DEVCODEC_LAYOUT(RoadConstructionRuleInfo, 343488, nSensitivity, 343484);

typedef struct TrafficJamStopOnZebraCrossingRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nLaneNumber;
    int32_t nJamStopDelay;
    int32_t nSnapInterval;
    int32_t bSnapMotorcycle;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
} TrafficJamStopOnZebraCrossingRuleInfo;
DEVCODEC_LAYOUT(TrafficJamStopOnZebraCrossingRuleInfo, 343496, stuDetectRegion, 343336);

typedef struct TrafficRoadConstructionRuleInfo {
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
    int32_t nSensitivity;
    uint32_t nLaneNumber;
    int32_t bZoomEnable;
    uint32_t nRepeatAlarmTime;
    uint8_t byReserved[4096];
} TrafficRoadConstructionRuleInfo;
DEVCODEC_LAYOUT(TrafficRoadConstructionRuleInfo, 347596, nRepeatAlarmTime, 343496);

typedef struct CongestionDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nDetectRegionNum;
    IntPoint stuDetectRegion[32];
    int32_t bCongestionAlarmEnable;
    int32_t bQueueAlarmEnable;
    uint32_t nCongestionThreshold;
    uint32_t nQueueLengthThreshold;
    uint32_t nCongestionDuration;
    uint32_t nAlarmInterval;
    uint8_t byReserved[4096];
} CongestionDetectionRuleInfo;
DEVCODEC_LAYOUT(CongestionDetectionRuleInfo, 347696, nAlarmInterval, 343596);

typedef struct VehicleLimitDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nDetectRegionNum;
    IntPoint stuDetectRegion[32];
    int32_t bLimitAlarmEnable;
    uint32_t nVehicleThreshold;
    uint32_t nAlarmInterval;
    uint8_t byReserved[4096];
} VehicleLimitDetectionRuleInfo;
DEVCODEC_LAYOUT(VehicleLimitDetectionRuleInfo, 347684, nAlarmInterval, 343584);

#pragma pack(pop)

#endif
