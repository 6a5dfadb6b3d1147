/* How much traffic a road carries: the statistics of its lanes, and lanes that carry too much.
 *
 *   0x119  TrafficFlowStat  DEV_EVENT_TRAFFIC_FLOWSTAT_INFO
 *   0x33c  TrafficFlowOver  DEV_EVENT_TRAFFIC_FLOW_OVER_INFO */
#ifndef DEVCODEC_EVENT_TRAFFIC_FLOW_H
#define DEVCODEC_EVENT_TRAFFIC_FLOW_H

#include <devcodec/event/common.h>
#include <devcodec/picture.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

/* Vehicles of rarer types; the others stand in the lane itself. */
typedef struct VehicleTypeFlowExtInfo {
    int32_t nShovelLoader;
    int32_t nPoultry;
    int32_t nEscort;
    int32_t nPumpTruck;
    int32_t nCrane;
    int32_t nBulldozer;
    int32_t nExcavator;
    int32_t nNoMannedConvertibleTricycle;
    int32_t nMannedConvertibleTricycle;
    int32_t nVanTricycle;
    int32_t nBicycle;
    int32_t nSchoolBus;
    int32_t nTwocycle;
    int32_t nNormalTankTrunk;
    int32_t nSuctionSewageTruck;
    int32_t nPowerLotVehicle;
    int32_t nMachineshopTruck;
    int32_t nTractor;
    int32_t nFireEngine;
    int32_t nWateringCar;
    int32_t nAmbulance;
    int32_t nPolice;
    int32_t nTaxi;
    int32_t nSlotTankCar;
    int32_t nDregsCar;
    int32_t nConcreteMixerTruck;
    int32_t nTrailer;
    int32_t nElectricbike;
    uint8_t byReserved[252];
} VehicleTypeFlowExtInfo;
DEVCODEC_LAYOUT(VehicleTypeFlowExtInfo, 364, nElectricbike, 108);

typedef struct SpaceOccupyRatioInfo {
    double dbSpaceOccupyRatio;
    uint32_t nID;
    uint8_t byReserved[60];
} SpaceOccupyRatioInfo;
DEVCODEC_LAYOUT(SpaceOccupyRatioInfo, 72, nID, 8);

/* A cross-section of the lane. */
typedef struct SectionFlowInfo {
    uint32_t nSectionID;
    int32_t nFractureSurfaceID;
    double dbMeanSpeed;
    int32_t nMotorVehicles;
    int32_t nSmallVehicles;
    VehicleTypeFlow stuVehicleTypeFlow;
    uint8_t byReserved1[180];
    double dbTimeOccupyRatio;
    double dbTimeHeadway;
    double dbSpaceHeadway;
    int32_t nMotoVehicles;
    int32_t nMediumVehicles;
    int32_t nLargeVehicles;
    uint8_t byReserved2[636];
} SectionFlowInfo;
DEVCODEC_LAYOUT(SectionFlowInfo, 1064, nLargeVehicles, 424);

/* More of a lane. */
typedef struct TrafficFlowLaneExtInfo {
    uint32_t emType; /* as emLaneType in devcodec/traffic.h */
    uint32_t nVehiclesMultiFlag;
    char szMachineAddress[256];
    char szMachineName[256];
    char szVehiclesMulti[64];
    int32_t nVehicleFlag; /* -1 unknown */
    int32_t nHumanFlag;   /* -1 unknown */
    SpaceOccupyRatioInfo stuSpaceOccupyRatios[32];
    uint32_t nSpaceOccupyRatioNum;
    uint32_t nStatTypeEx;
    uint32_t nNonMotorLeftVehicles;
    uint32_t nNonMotorRightVehicles;
    uint32_t nNonMotorStraightVehicles;
    uint32_t nSectionNum;
    SectionFlowInfo stuSections[32];
    double dbFinalVehicleDist;
    int32_t nDisplaceSpeed[8];
    uint32_t nDisplaceSpeedNum;
    uint32_t nDisplaceSpeedValueNum;
    float fDisplaceSpeedValue[8];
    double dbLargeVehicleAvgSpeed;
    double dbMediumVehicleAvgSpeed;
    double dbSmallVehicleAvgSpeed;
    uint8_t byReserved[1000];
} TrafficFlowLaneExtInfo;
DEVCODEC_LAYOUT(TrafficFlowLaneExtInfo, 38072, dbSmallVehicleAvgSpeed, 37064);

/* What passed through a lane in nPeriod, and what stood there. */
typedef struct TrafficFlowLaneInfo {
    int32_t nLane;
    int32_t nState;
    int32_t nFlow;
    int32_t nPeriod;
    uint32_t emDrivingDirection; /* 0 unknown, 1 approach, 2 leave */
    char szDrivingFrom[16];
    char szDrivingTo[16];
    uint8_t byReserved1[32];
    int32_t nVehicles;
    float fAverageSpeed;
    float fAverageLength;
    float fTimeOccupyRatio;
    float fSpaceOccupyRatio;
    float fSpaceHeadway;
    float fTimeHeadway;
    float fDensity;
    int32_t nOverSpeedVehicles;
    int32_t nUnderSpeedVehicles;
    int32_t nLargeVehicles;
    int32_t nMediumVehicles;
    int32_t nSmallVehicles;
    int32_t nMotoVehicles;
    int32_t nLongVehicles;
    int32_t nVolume;
    int32_t nFlowRate;
    int32_t nBackOfQueue;
    int32_t nTravelTime;
    int32_t nDelay;
    uint8_t byDirection[16]; /* 0 unknown, 1 left, 2 right, 3 straight on, 4 back */
    uint8_t byDirectionNum;
    uint8_t byReserved2[3];
    uint32_t emJamState;   /* 0 unknown, 1 clear, 2 jammed, 3 slow */
    int32_t nPassengerCar; /* this and the next eight: vehicles by type */
    int32_t nLargeTruck;
    int32_t nMidTruck;
    int32_t nSaloonCar;
    int32_t nMicrobus;
    int32_t nMicroTruck;
    int32_t nTricycle;
    int32_t nMotorcycle;
    int32_t nPasserby;
    uint32_t emRank; /* of the road: 0 unknown, 1 rapid, 2 trunk, 3 secondary trunk, 4 branch */
    int32_t nDetailState;
    int32_t bOccupyheadcoil;
    int32_t bOccupyTailcoil;
    int32_t bStatistics;
    int32_t nLeftVehicles;
    int32_t nRightVehicles;
    int32_t nStraightVehicles;
    int32_t nUTurnVehicles;
    Point stuQueueEnd;
    double dbBackOfQueue; /* nBackOfQueue with its fraction */
    int32_t nPeriodByMili;
    int32_t nBus; /* this and the next nine: more vehicles by type */
    int32_t nMPV;
    int32_t nMidPassengerCar;
    int32_t nMiniCarriage;
    int32_t nOilTankTruck;
    int32_t nPickup;
    int32_t nSUV;
    int32_t nSuvMpv;
    int32_t nTankCar;
    int32_t nUnknown;
    int32_t nCustomFlowAttribute; /* 0 to 2 */
    int32_t nRoadFreeLength;
    int32_t nOverflowState; /* one more than the device's number; 0 when it gives none */
    int32_t nQueueVehicleNum;
    uint8_t byReserved3[516];
    uint32_t nTotalStopNum;
    uint32_t nTotalDelayTime;
    uint32_t nTotalNum;
    float fAverageStopNum;
    float fAverageDelayTime;
    float fFlowSaturationRatio;
    float fMaxQueueLen;
    float fQueueStartingPoint;
    float fQueueFinishingPoint;
    char szSpaceOccupyNum[64];
    uint8_t byReserved4[4];
    VehicleTypeFlowExtInfo* pstuVehicleTypeFlow; /* null when the device sends no types */
    TrafficFlowLaneExtInfo* pstuExtension;
    uint8_t byReserved5[72];
} TrafficFlowLaneInfo;
DEVCODEC_LAYOUT(TrafficFlowLaneInfo, 1040, pstuExtension, 960);

typedef struct DEV_EVENT_TRAFFIC_FLOWSTAT_INFO {
    int32_t nChannelID;
    char szName[128];
    uint32_t nRuleID;
    uint8_t byReserved1[4];
    uint32_t nPTS;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    int32_t nSequence;
    int32_t nLaneNum;
    TrafficFlowLaneInfo stuLanes[8]; /* all zero where the device sends null */
    uint32_t emClass;
    uint8_t byReserved2[128];
    int32_t nStopVehiclenum;
    int32_t nDetectionAreaVehicleNum;
    GpsInfo stuGPS;
    uint8_t byReserved3[844];
} DEV_EVENT_TRAFFIC_FLOWSTAT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_FLOWSTAT_INFO, 9536, stuGPS, 8652);

typedef struct DEV_EVENT_TRAFFIC_FLOW_OVER_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    uint32_t emClass;
    uint32_t nSequence;
    int32_t nLane;
    int32_t nVehicleNums;
    uint8_t byReserved[1028];
} DEV_EVENT_TRAFFIC_FLOW_OVER_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_FLOW_OVER_INFO, 1272, nVehicleNums, 240);

#pragma pack(pop)

#endif
