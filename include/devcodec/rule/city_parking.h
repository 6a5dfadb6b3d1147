/* Rules about vehicles that stand in a city: at the roadside, in a fire lane, in a parking lot.
 *
 *   0x24f  CityMotorParking           CityMotorParkingRuleInfo
 *   0x250  CityNonMotorParking        CityNonMotorParkingRuleInfo
 *   0x297  ParkingLotStatusDetection  ParkingLotStatusDetectionRuleInfo
 *   0x324  FireLaneDetection          FireLaneDetectionRuleInfo */
#ifndef DEVCODEC_RULE_CITY_PARKING_H
#define DEVCODEC_RULE_CITY_PARKING_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct CityMotorParkingRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nMinDuration;
    int32_t nTrackDuration;
    uint32_t nSensitivity;
} CityMotorParkingRuleInfo;
DEVCODEC_LAYOUT(CityMotorParkingRuleInfo, 343492, nSensitivity, 343488);

typedef struct CityNonMotorParkingRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nAlarmNum;
    int32_t nMinDuration;
    int32_t nTrackDuration;
    uint32_t nSensitivity;
} CityNonMotorParkingRuleInfo;
DEVCODEC_LAYOUT(CityNonMotorParkingRuleInfo, 343496, nSensitivity, 343492);

typedef struct FireLaneDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint8_t byReserved1[68];
    uint32_t nMinDuration;
    uint32_t nReportInterval;
    int32_t nSensitivity;
    int32_t bSizeFilter;
    uint8_t byReserved2[4];
    RuleSizeFilter stuSizeFilter;
    uint8_t byReserved3[4096];
} FireLaneDetectionRuleInfo;
DEVCODEC_LAYOUT(FireLaneDetectionRuleInfo, 348144, stuSizeFilter, 343568);

typedef struct ParkingLotSpace {
    int32_t nID;
    char szName[32];
    uint32_t nRegionNum;
    IntPoint stuRegion[20];
    uint8_t byReserved[512];
} ParkingLotSpace;
DEVCODEC_LAYOUT(ParkingLotSpace, 712, stuRegion, 40);

typedef struct ParkingLotGroup {
    int32_t emDirection; /* 1 horizontal, 2 vertical */
    uint32_t nParkingArrayNum;
    ParkingLotSpace stuParkingArray[100];
    uint8_t byReserved[512];
} ParkingLotGroup;
DEVCODEC_LAYOUT(ParkingLotGroup, 71720, stuParkingArray, 8);

typedef struct ParkingLotStatusDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nReportInterval;
    int32_t nConfirmTime;
    int32_t bSubscribePicture;
    uint32_t nParkingGroupNum;
    ParkingLotGroup stuParkingGroup[100];
    uint8_t byReserved[1024];
} ParkingLotStatusDetectionRuleInfo;
DEVCODEC_LAYOUT(ParkingLotStatusDetectionRuleInfo, 7516356, stuParkingGroup, 343332);

#pragma pack(pop)

#endif
