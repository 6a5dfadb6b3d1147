/* Roadside controllers, parking guidance, lamps and wipers.
 *
 *   "WorkState"                               WorkStateConfigInfo
 *   "LanesStateReport"                        LanesStateReportConfigInfo
 *   "AutoStartupDelay"                        AutoStartupDelayConfigInfo
 *   "ECKConfig"                               ECKConfigConfigInfo
 *   "TrafficIO"                               TrafficIOConfigInfo
 *   "ParkingSpaceScreen" (one a screen)       ParkingSpaceScreenConfigInfo
 *   "ParkingSpaceCellStatus" (one a cell)     ParkingSpaceCellStatusConfigInfo
 *   "GuideScreen"                             GuideScreenConfigInfo
 *   "ConstantLamp"                            ConstantLampConfigInfo
 *   "TrafficStrobe" (one a strobe)            TrafficStrobeConfigInfo
 *   "TrafficVoiceBroadcast"                   TrafficVoiceBroadcastConfigInfo
 *   "RainBrushMode" (one a port)              RainBrushModeConfigInfo
 *   "RainBrush"                               RainBrushInfo
 *   "ThermDenoise" (one a channel)            ThermDenoiseConfigInfo; reading needs room for all
 *
 * Where there is a dwSize, set it to the size of the structure. */
#ifndef DEVCODEC_CONFIG_TRAFFIC_CONTROL_H
#define DEVCODEC_CONFIG_TRAFFIC_CONTROL_H

#include <devcodec/linkage.h>

typedef struct WorkStateConfigInfo {
    uint32_t dwSize;
    int32_t State;
    int32_t MatchMode;
} WorkStateConfigInfo;
DEVCODEC_LAYOUT(WorkStateConfigInfo, 12, MatchMode, 8);

typedef struct LanesStateReportConfigInfo {
    int32_t Enable;
    int32_t Period;
} LanesStateReportConfigInfo;
DEVCODEC_LAYOUT(LanesStateReportConfigInfo, 8, Period, 4);

typedef struct AutoStartupDelayConfigInfo {
    int32_t Enable;
    int32_t Delay;
} AutoStartupDelayConfigInfo;
DEVCODEC_LAYOUT(AutoStartupDelayConfigInfo, 8, Delay, 4);

typedef struct ECKConfigConfigInfo {
    int32_t WorkMode;   /* 1 Import, 2 Export */
    int32_t StrobeMode; /* 1 On, 2 Off, 3 Auto */
    int32_t ForceOffline;
    int32_t LoopSense;
    int32_t Speed; /* 1 Slow, 2 Normal, 3 Fast */
    char CustomData[512];
} ECKConfigConfigInfo;
DEVCODEC_LAYOUT(ECKConfigConfigInfo, 532, CustomData, 20);

typedef struct TrafficIOCoilInfo {
    uint32_t CoilID;
    uint32_t TriggerMode;
    uint32_t Type;
    uint32_t DelayFlashID;
    uint32_t FlashSerialID;
    uint32_t RedDirection;
    uint32_t NextTriggerTime;
    uint32_t DelayTriggerTime;
    uint32_t SnapTriggerMode;
} TrafficIOCoilInfo;
DEVCODEC_LAYOUT(TrafficIOCoilInfo, 36, SnapTriggerMode, 32);

typedef struct TrafficIOLaneInfo {
    uint32_t LaneNumber;
    uint32_t CarScheme;
    uint32_t WorkMode;
    int32_t CoilCount;
    TrafficIOCoilInfo Coils[32];
    uint8_t byReserved[2048];
} TrafficIOLaneInfo;
DEVCODEC_LAYOUT(TrafficIOLaneInfo, 3216, Coils, 16);

typedef struct TrafficIOConfigInfo {
    int32_t Enable;
    uint32_t LaneCount;
    TrafficIOLaneInfo Lanes[16];
} TrafficIOConfigInfo;
DEVCODEC_LAYOUT(TrafficIOConfigInfo, 51464, Lanes, 8);

typedef struct ParkingSpaceScreenConfigInfo {
    char ipAddr[260];
    int32_t port;
    char authorization[260];
    char deviceNo[260];
    int32_t enable;
} ParkingSpaceScreenConfigInfo;
DEVCODEC_LAYOUT(ParkingSpaceScreenConfigInfo, 788, enable, 784);

typedef struct ParkingSpaceCellStatusConfigInfo {
    int32_t cellNumber;
    int32_t cellType;
} ParkingSpaceCellStatusConfigInfo;
DEVCODEC_LAYOUT(ParkingSpaceCellStatusConfigInfo, 8, cellType, 4);

typedef struct GuideScreenArrowInfo {
    int32_t Direction; /* 1 Left, 2 UpLeft, 3 Up, 4 UpRight, 5 Right, 6 DownRight, 7 Down, 8 DownLeft */
    int32_t Position;  /* 1 Left, 2 Right */
    int32_t Roll;      /* 1 Disable, 2 Enable */
} GuideScreenArrowInfo;
DEVCODEC_LAYOUT(GuideScreenArrowInfo, 12, Roll, 8);

typedef struct GuideScreenConfigInfo {
    char Text[128]; /* UTF-8 */
    int32_t ArrowCount;
    GuideScreenArrowInfo Arrow[8];
} GuideScreenConfigInfo;
DEVCODEC_LAYOUT(GuideScreenConfigInfo, 228, Arrow, 132);

typedef struct ConstantLampInfo {
    uint32_t LightMask;
    uint32_t Brightness;
    uint32_t PreValue;
    int32_t Mode;
    int32_t AutoMode; /* 1 Timing, 2 Brightness, 3 SpaceState, 4 ICRCut */
    WeekSchedule TimeSchedule;
    uint32_t CarPassBrightness;
    uint8_t byReserved[1020];
} ConstantLampInfo;
DEVCODEC_LAYOUT(ConstantLampInfo, 2392, CarPassBrightness, 1368);

typedef struct ConstantLampConfigInfo {
    uint32_t LampCount;
    ConstantLampInfo Lamps[16];
} ConstantLampConfigInfo;
DEVCODEC_LAYOUT(ConstantLampConfigInfo, 38276, Lamps, 4);

typedef struct TrafficStrobeConfigInfo {
    int32_t Enable;
    int32_t ControlTypeCount;
    int32_t ControlType[16]; /* 1 TrafficTrustList, 2 AllSnapCar, 3 Order */
    EventHandlerInfo EventHandler;
    EventHandlerInfo EventHandlerClose;
    int32_t AllSnapCarCount;
    int32_t AllSnapCar[32]; /* 1 Plate, 2 NoPlate */
    int32_t FlowCarEnable;
} TrafficStrobeConfigInfo;
DEVCODEC_LAYOUT(TrafficStrobeConfigInfo, 678544, FlowCarEnable, 678540);

typedef struct TrafficVoiceBroadcastInfo {
    int32_t EnableCount;
    int32_t Enable[16]; /* 1 Tips, 2 Plate */
    char NormalCar[260];
    char TrustCar[260];
    char SuspiciousCar[260];
} TrafficVoiceBroadcastInfo;
DEVCODEC_LAYOUT(TrafficVoiceBroadcastInfo, 848, SuspiciousCar, 588);

typedef struct TrafficVoiceBroadcastConfigInfo {
    int32_t BroadcastCount;
    TrafficVoiceBroadcastInfo Broadcasts[8];
} TrafficVoiceBroadcastConfigInfo;
DEVCODEC_LAYOUT(TrafficVoiceBroadcastConfigInfo, 6788, Broadcasts, 4);

typedef struct RainBrushModeConfigInfo {
    uint32_t Mode;       /* 1 Manual, 2 Timing, 3 Auto, 4 Tour, 5 Cycle */
    uint32_t EnableMode; /* one more than the device's number; 0: none */
    int32_t Port;
    uint32_t Sensitivity;
} RainBrushModeConfigInfo;
DEVCODEC_LAYOUT(RainBrushModeConfigInfo, 16, Sensitivity, 12);

typedef struct RainBrushInfo {
    uint8_t bEnable;
    uint8_t nSpeedRate;
    uint8_t byGap1[2];
    TimeSection stuTimeSchedule[7][6];
    uint32_t nInterval;
    uint32_t bProtectEnable;
    uint32_t nProtectTime;
    int32_t nTimes;
    int32_t nPeriod;
    char szUnit[32];
    int32_t nCycleLength;
    int32_t nRunTime;
    int32_t nCycleInterval;
    int32_t nSelfCleanTimes;
    char szFirstRunTime[32];
    uint8_t byReserved1[992];
    int32_t nSelfCleanRunTime;
    uint8_t byReserved2[1024];
} RainBrushInfo;
DEVCODEC_LAYOUT(RainBrushInfo, 3300, nSelfCleanRunTime, 2272);

typedef struct ThermDenoiseInfo {
    int32_t Enable;
    uint32_t DenoiseValue;
    uint8_t byReserved[128];
} ThermDenoiseInfo;
DEVCODEC_LAYOUT(ThermDenoiseInfo, 136, DenoiseValue, 4);

typedef struct ThermDenoiseConfigInfo {
    ThermDenoiseInfo Items[3];
    uint8_t byReserved[1024];
} ThermDenoiseConfigInfo;
DEVCODEC_LAYOUT(ThermDenoiseConfigInfo, 1432, Items, 0);

#endif
