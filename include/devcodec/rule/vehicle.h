/* Rules that recognise vehicles, and watch them at fuel pumps and on airports.
 *
 *   0x202  VehicleAnalyse              VehicleAnalyseRuleInfo
 *   0x23f  VehicleDetect               VehicleDetectRuleInfo
 *   0x259  AirplaneDetect              AirplaneDetectRuleInfo
 *   0x283  GasStationVehicleDetection  GasStationVehicleDetectionRuleInfo
 *   0x28a  AirportVehicleDetect        AirportVehicleDetectRuleInfo
 *   0x298  VehicleCompare              VehicleCompareRuleInfo */
#ifndef DEVCODEC_RULE_VEHICLE_H
#define DEVCODEC_RULE_VEHICLE_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct VehicleAnalyseRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t bSizeFilter;
    uint8_t byReserved2[4];
    RuleSizeFilter stuSizeFilter;
} VehicleAnalyseRuleInfo;
DEVCODEC_LAYOUT(VehicleAnalyseRuleInfo, 343968, stuSizeFilter, 343488);

typedef struct VehicleDetectRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nSnapThreshold;
    uint8_t byReserved[512];
} VehicleDetectRuleInfo;
DEVCODEC_LAYOUT(VehicleDetectRuleInfo, 343832, nSnapThreshold, 343316);

typedef struct VehicleCompareRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nLinkGroupNum;
    RuleLinkGroup stuLinkGroup[20];
    uint8_t byReserved[1024];
} VehicleCompareRuleInfo;
DEVCODEC_LAYOUT(VehicleCompareRuleInfo, 7140184, stuLinkGroup, 343320);

/* The same at a gas station. */
typedef struct GasStationLinkGroup {
    int32_t bEnable;
    uint8_t byGap[4];
    char szGroupID[64];
    char szColor[32];
    int32_t bShowTitle;
    int32_t bShowPlate;
    EventHandlerInfo stuEventHandler;
    uint8_t byReserved[1024];
} GasStationLinkGroup;
DEVCODEC_LAYOUT(GasStationLinkGroup, 340304, stuEventHandler, 112);

typedef struct GasPumpNozzleInfo {
    int32_t nSurfaceNumber;
    int32_t nNodeNumber;
    char szOilType[8];
    uint8_t byReserved[512];
} GasPumpNozzleInfo;
DEVCODEC_LAYOUT(GasPumpNozzleInfo, 528, szOilType, 8);

/* The place at a fuel pump. */
typedef struct GasStationRegion {
    uint32_t nDetectRegionNum;
    uint8_t byReserved1[4];
    IntPoint stuDetectRegion[4];
    uint32_t nMinDuration;
    uint8_t byReserved2[4];
    char szRegionName[256];
    uint32_t nGasPumpNozzleInfoNum;
    uint8_t byReserved3[4];
    GasPumpNozzleInfo stuGasPumpNozzleInfo[8];
    uint8_t byReserved4[1024];
} GasStationRegion;
DEVCODEC_LAYOUT(GasStationRegion, 5560, stuGasPumpNozzleInfo, 312);

typedef struct GasStationVehicleDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nLinkGroupNum;
    GasStationLinkGroup stuLinkGroup[20];
    uint32_t nRegionsNum;
    uint8_t byReserved1[4];
    GasStationRegion stuRegions[4];
    int32_t bEmptyPlaceDetectEnable;
    uint32_t nEmptyPlaceDetectMinDuration;
    uint8_t byReserved2[512];
    int32_t bSizeFilter;
    uint8_t byReserved3[4];
    RuleSizeFilter stuSizeFilter;
    uint8_t byReserved4[512];
} GasStationVehicleDetectionRuleInfo;
DEVCODEC_LAYOUT(GasStationVehicleDetectionRuleInfo, 7173168, stuSizeFilter, 7172176);

typedef struct AirportVehicleDetectRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint8_t byReserved[4096];
} AirportVehicleDetectRuleInfo;
DEVCODEC_LAYOUT(AirportVehicleDetectRuleInfo, 347576, stuDetectRegion, 343320);

typedef struct AirplaneDetectRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    IntPoint stuGuideLine[2];
    IntPoint stuStopLine[10][2];
    uint32_t nStopLineNum;
    uint8_t byReserved[4096];
} AirplaneDetectRuleInfo;
DEVCODEC_LAYOUT(AirplaneDetectRuleInfo, 347592, nStopLineNum, 343492);

#pragma pack(pop)

#endif
