/* Rules that watch a stretch of road: what drives, stands or lies on it, and how well it can be seen.
 *
 *   0x325  ParkingDetectionForKVLO          ParkingDetectionForKVLORuleInfo
 *   0x326  TrafficJamForKVLO                TrafficJamForKVLORuleInfo
 *   0x327  TrafficAccidentForKVLO           TrafficAccidentForKVLORuleInfo
 *   0x333  TrafficSpecialVehicleDetect      TrafficSpecialVehicleDetectRuleInfo
 *   0x335  TrafficNonmotorDetect            TrafficNonmotorDetectRuleInfo
 *   0x336  TrafficBoardDetect               TrafficNonmotorDetectRuleInfo
 *   0x337  TrafficVisibilityDetect          TrafficNonmotorDetectRuleInfo
 *   0x338  TrafficVehicleCleanlinessDetect  TrafficNonmotorDetectRuleInfo
 *   0x339  TrafficFlowForKVLO               TrafficFlowForKVLORuleInfo
 *   0x33a  TruckNotCleanForKVLO             TruckNotCleanForKVLORuleInfo
 *   0x33b  RoadOccupationByForeignObject    RoadOccupationByForeignObjectRuleInfo
 *
 * An ab... field tells whether the device sent the member; only then it is written. Parking, jams and
 * accidents have a size filter only with 1 in bSizeFilter. */
#ifndef DEVCODEC_RULE_ROAD_SCENE_H
#define DEVCODEC_RULE_ROAD_SCENE_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct ParkingDetectionForKVLORuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint8_t abMinDuration;
    uint8_t abMaxVehicleNums;
    uint8_t abAlarmInterval;
    uint8_t byReserved1;
    uint32_t nMinDuration;
    uint32_t nMaxVehicleNums;
    int32_t bSizeFilter;
    RuleSizeFilter stuSizeFilter;
    uint32_t nAlarmInterval;
    uint8_t byReserved2[4092];
} ParkingDetectionForKVLORuleInfo;
DEVCODEC_LAYOUT(ParkingDetectionForKVLORuleInfo, 348072, nAlarmInterval, 343976);

typedef struct TrafficJamForKVLORuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    IntPoint stuDetectLine[20];
    uint32_t nDetectLineNum;
    uint8_t abMinVehicleNums;
    uint8_t abBySpeed;
    uint8_t abByTimeAndNums;
    uint8_t abAlarmInterval;
    uint32_t nMinVehicleNums;
    uint32_t nSpeed;
    uint32_t nNums;
    uint32_t nTime;
    uint32_t nAlarmInterval;
    int32_t bSizeFilter;
    RuleSizeFilter stuSizeFilter;
    uint8_t byReserved[4096];
} TrafficJamForKVLORuleInfo;
DEVCODEC_LAYOUT(TrafficJamForKVLORuleInfo, 348248, stuSizeFilter, 343672);

typedef struct TrafficAccidentForKVLORuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint8_t abMinDuration;
    uint8_t abAlarmInterval;
    uint8_t byReserved1[2];
    uint32_t nMinDuration;
    RuleSizeFilter stuSizeFilter;
    int32_t bSizeFilter;
    uint32_t nAlarmInterval;
    uint8_t byReserved2[4096];
} TrafficAccidentForKVLORuleInfo;
DEVCODEC_LAYOUT(TrafficAccidentForKVLORuleInfo, 348072, nAlarmInterval, 343972);

typedef struct TrafficSpecialVehicleDetectRuleInfo {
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
    int32_t emVehicleType[64]; /* as in rule/common.h */
    uint32_t nVehicleTypeNum;
    uint8_t byReserved[4092];
} TrafficSpecialVehicleDetectRuleInfo;
DEVCODEC_LAYOUT(TrafficSpecialVehicleDetectRuleInfo, 347840, nVehicleTypeNum, 343744);

typedef struct TrafficNonmotorDetectRuleInfo {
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
    uint8_t byReserved[4096];
} TrafficNonmotorDetectRuleInfo;
DEVCODEC_LAYOUT(TrafficNonmotorDetectRuleInfo, 347584, nSensitivity, 343484);

typedef struct TrafficFlowForKVLORuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    IntPoint stuDetectLine[2];
    int32_t nLane;
    int32_t nPeriod;
    int32_t emDirection; /* 1 left to right, 2 right to left */
    int32_t nMaxVehicleNums;
    int32_t bSizeFilter;
    RuleSizeFilter stuSizeFilter;
    uint8_t byReserved[4096];
} TrafficFlowForKVLORuleInfo;
DEVCODEC_LAYOUT(TrafficFlowForKVLORuleInfo, 347928, stuSizeFilter, 343352);

typedef struct TruckNotCleanForKVLORuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    IntPoint stuDetectRegion[20];
    uint32_t nDetectRegionNum;
    int32_t nCleanTime;
    int32_t bSizeFilter;
    RuleSizeFilter stuSizeFilter;
    uint8_t byReserved[4096];
} TruckNotCleanForKVLORuleInfo;
DEVCODEC_LAYOUT(TruckNotCleanForKVLORuleInfo, 348064, stuSizeFilter, 343488);

typedef struct RoadOccupationByForeignObjectRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    IntPoint stuDetectRegion[20];
    uint32_t nDetectRegionNum;
    int32_t nAlarmInterval;
    int32_t bSizeFilter;
    RuleSizeFilter stuSizeFilter;
    uint8_t byReserved[4096];
} RoadOccupationByForeignObjectRuleInfo;
DEVCODEC_LAYOUT(RoadOccupationByForeignObjectRuleInfo, 348064, stuSizeFilter, 343488);

#pragma pack(pop)

#endif
