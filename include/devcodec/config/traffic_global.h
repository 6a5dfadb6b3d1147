/* The settings that all violations of a road camera share, and where their records go.
 *
 *   "TrafficGlobal"           TrafficGlobalConfig
 *   "TrafficTransferOffline"  TrafficTransferOfflineInfo
 *   "ParkingSpaceLightState"  ParkingSpaceLightStateInfo
 *
 * A Has... field tells whether the device sent what stands behind it; only with it that is written. */
#ifndef DEVCODEC_CONFIG_TRAFFIC_GLOBAL_H
#define DEVCODEC_CONFIG_TRAFFIC_GLOBAL_H

#include <devcodec/common.h>

/* Violations have a code and a description, and some a name to show. */
typedef struct ViolationText {
    char Code[16];
    char Description[64];
} ViolationText;
DEVCODEC_LAYOUT(ViolationText, 80, Description, 16);

typedef struct NamedViolation {
    char Code[16];
    char Description[64];
    char ShowName[64];
} NamedViolation;
DEVCODEC_LAYOUT(NamedViolation, 144, ShowName, 80);

typedef struct ShownViolation {
    char Code[16];
    char ShowName[64];
    char Description[64];
} ShownViolation;
DEVCODEC_LAYOUT(ShownViolation, 144, Description, 80);

/* The code for a range of speeding. Ranges are written up to the lower end of the next one; one that begins
 * at 0 ends the list. */
typedef struct SpeedingCodeEntry {
    int32_t LowerPercentage;
    int32_t UpperPercentage; /* only read; -1: no end */
    char Code[16];
    char Description[64];
} SpeedingCodeEntry;
DEVCODEC_LAYOUT(SpeedingCodeEntry, 88, Description, 24);

typedef struct ViolationCodeInfo {
    NamedViolation Retrograde;
    ViolationText RetrogradeHighway;
    ViolationText RunRedLight;
    NamedViolation CrossLane;
    ViolationText TurnLeft;
    ViolationText TurnRight;
    NamedViolation UTurn;
    ViolationText Jam;
    NamedViolation Parking;
    ViolationText OverSpeed;
    SpeedingCodeEntry OverSpeedConfig[5];
    ViolationText OverSpeedHighway;
    SpeedingCodeEntry OverSpeedHighwayConfig[5];
    ViolationText UnderSpeed;
    SpeedingCodeEntry UnderSpeedConfig[5];
    NamedViolation OverLine;
    ViolationText OverYellowLine;
    ViolationText YellowInRoute;
    ViolationText WrongRoute;
    ViolationText DrivingOnShoulder;
    ViolationText Passing;
    ViolationText NoPassing;
    ViolationText FakePlate;
    ViolationText ParkingSpaceParking;
    ViolationText ParkingSpaceNoParking;
    ShownViolation WithoutSafeBelt;
    ShownViolation DriverSmoking;
    ShownViolation DriverCalling;
    ShownViolation Backing;
    ShownViolation VehicleInBusRoute;
    ShownViolation PedestrianRunRedLight;
    uint8_t Reserved[144];
    ShownViolation TrafficBan;
    NamedViolation ParkingB;
    NamedViolation ParkingC;
    NamedViolation ParkingD;
    NamedViolation NonMotorHoldUmbrella;
    uint32_t BigCarOverSpeedCount;
    SpeedingCodeEntry BigCarOverSpeedConfig[5];
} ViolationCodeInfo;
DEVCODEC_LAYOUT(ViolationCodeInfo, 5572, BigCarOverSpeedConfig, 5132);

/* Three maps have an entry for each type of rule, in this order: TrafficGate, TrafficJunction,
 * TrafficTollGate, TrafficRunRedLight, TrafficRunYellowLight, TrafficOverLine, TrafficOverYellowLine,
 * TrafficRetrograde, TrafficTurnLeft, TrafficTurnRight, TrafficU_Turn, TrafficCrossLane, TrafficParking,
 * TrafficJam, TrafficIdle, TrafficWaitingArea, TrafficUnderSpeed, TrafficOverSpeed, TrafficWrongRoute,
 * TrafficYellowInRoute, TrafficVehicleInRoute, TrafficControl, TrafficObjectAlarm, TrafficAccident,
 * TrafficStay, TrafficPedestrainPriority, TrafficPedestrain, TrafficThrow, TrafficVehicleInBusRoute,
 * TrafficBacking, TrafficOverStopLine, TrafficParkingOnYellowBox, TrafficParkingSpaceParking,
 * TrafficParkingSpaceNoParking, TrafficParkingSpaceOverLine, ParkingSpaceDetection, TrafficRestrictedPlate,
 * TrafficWithoutSafeBelt, TrafficNoPassing, VehicleAnalyse, CrossLineDetection, CrossFenceDetection,
 * CrossRegionDetection, PasteDetection, LeftDetection, Preservation, TakenAwayDetection, StayDetection,
 * ParkingDetection, WanderDetection, MoveDetection, TailDetection, RioterDetection, FightDetection,
 * RetrogradeDetection, FireDetection, SmokeDetection, NumberStat, VideoAbnormalDetection,
 * PrisonerRiseDetection, FaceDetection, FaceRecognition, DensityDetection, QueueDetection, ClimbDetection,
 * LeaveDetection, VehicleOnPoliceCar, VehicleOnBus, VehicleOnSchoolBus. The 70th is told beside each map. */
typedef struct MixModeRule {
    uint32_t HasMode;
    uint32_t Mode; /* one more than the device's number; 0: unknown */
} MixModeRule;
DEVCODEC_LAYOUT(MixModeRule, 8, Mode, 4);

typedef struct MixModeRuleMap {
    MixModeRule Rules[70]; /* the last: StandUpDetection */
} MixModeRuleMap;
DEVCODEC_LAYOUT(MixModeRuleMap, 560, Rules, 0);

typedef struct MixModeInfo {
    uint32_t LaneDiffEnable; /* lanes have settings of their own */
    uint32_t LaneCount;
    MixModeRuleMap Lanes[32];
    MixModeRuleMap WholeScene;
} MixModeInfo;
DEVCODEC_LAYOUT(MixModeInfo, 18488, WholeScene, 17928);

typedef struct ModeMaskRule {
    uint32_t HasMask;
    int32_t Mask;
} ModeMaskRule;
DEVCODEC_LAYOUT(ModeMaskRule, 8, Mask, 4);

typedef struct ModeMaskRuleMap {
    ModeMaskRule Rules[69];
} ModeMaskRuleMap;
DEVCODEC_LAYOUT(ModeMaskRuleMap, 552, Rules, 0);

typedef struct TimeScheduleRule {
    uint32_t HasSchedule;
    uint32_t Enable;
    TimeSection Sections[7][6];
} TimeScheduleRule;
DEVCODEC_LAYOUT(TimeScheduleRule, 1184, Sections, 8);

typedef struct TimeScheduleRuleMap {
    TimeScheduleRule Rules[70]; /* the last: TrafficNonMotorHoldUmbrella */
} TimeScheduleRuleMap;
DEVCODEC_LAYOUT(TimeScheduleRuleMap, 82880, Rules, 0);

typedef struct TrafficGlobalConfig {
    ViolationCodeInfo ViolationCode;
    uint32_t EnableRedList;
    uint32_t HasViolationTimeSchedule;
    TimeScheduleRuleMap ViolationTimeSchedule;
    uint32_t HasBlackList;
    uint32_t EnableBlackList;
    uint32_t HasPriority;
    uint32_t PriorityCount;
    char Priority[256][256];
    uint32_t HasNamingFormat;
    char NamingFormat[256];
    uint32_t HasVideoNamingFormat;
    char VideoNamingFormat[256];
    uint32_t HasCalibration;
    char CalibrationUnit[256];
    char Certificate[256];
    TimeRecord PeriodOfValidity[2];
    uint32_t HasAddress;
    char Address[256];
    uint32_t HasTransferPolicy;
    uint32_t TransferPolicy; /* 1 RealtimePriority, 2 SequencePriority */
    uint32_t HasSupportModeMask;
    ModeMaskRuleMap SupportModeMask;
    uint32_t HasLightState;
    uint32_t EnableLightState;
    uint32_t HasMixMode;
    MixModeInfo MixMode;
} TrafficGlobalConfig;
DEVCODEC_LAYOUT(TrafficGlobalConfig, 174428, MixMode, 155940);

/* Sending what was stored while there was no connection. */
typedef struct TrafficTransferOfflineInfo {
    int32_t Enable;
    int32_t Type; /* of the addresses: 0 IPADDR, 1 MAC */
    uint32_t AddressCount;
    char Addresses[10][256];
    uint32_t ClientCount;
    char ClientIDs[10][256];
    uint32_t TransferTimes[2];
    uint32_t TransferTimeCount;
    uint8_t Reserved[1020];
} TrafficTransferOfflineInfo;
DEVCODEC_LAYOUT(TrafficTransferOfflineInfo, 6168, TransferTimeCount, 5144);

/* The lamp of a parking space: a state for Red, Yellow, Blue, Green, Purple, White and Pink. */
typedef struct ParkingSpaceLightStateInfo {
    uint8_t SpaceFree[8];
    uint8_t SpaceFull[8];
    uint8_t SpaceOverLine[8];
    uint8_t SpaceOrder[8];
    int32_t NetPortAbortCount;
    uint8_t NetPortAbort[4][8];
    uint8_t SpaceSpecial[8];
} ParkingSpaceLightStateInfo;
DEVCODEC_LAYOUT(ParkingSpaceLightStateInfo, 76, SpaceSpecial, 68);

#endif
