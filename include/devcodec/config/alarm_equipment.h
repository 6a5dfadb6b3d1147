/* Alarms of sensors, supplies, fans and vehicles, and the lights and voices that answer alarms.
 *
 *   "AnalogAlarm" (one an input)        AnalogAlarmInfo
 *   "AnalogAlarm.getCaps"               AnalogAlarmCaps
 *   "SensorSampling"                    SensorSamplingInfo
 *   "SCADADev" (one a device)           ScadaDevInfo
 *   "FanSpeedAlarm" (one a fan)         FanSpeedAlarmInfo
 *   "TemperatureAlarm" (one a sensor)   TemperatureAlarmInfo
 *   "BurnFull"                          BurnFullInfo
 *   "PowerFault"                        PowerFaultInfo
 *   "BatteryLowPowerAlarm"              BatteryLowPowerInfo
 *   "DiskFluxAlarm", "NetFluxAlarm"     FluxAlarmInfo
 *   "HighSpeed"                         HighSpeedInfo
 *   "LowSpeed"                          LowSpeedInfo
 *   "TimeSpeedLimit"                    TimeSpeedLimitInfo
 *   "Oil4GFlow"                         Oil4GFlowInfo
 *   "VideoWidget4GFlow"                 VideoWidget4GFlowInfo
 *   "XRBNSet"                           XRBNSetInfo
 *   "FetchMoneyOverTime"                FetchMoneyOverTimeInfo
 *   "FlashLight"                        FlashLightInfo
 *   "VoiceAlert"                        VoiceAlertInfo
 *   "SnapLinkage" (one a channel)       SnapLinkageInfo
 *
 * For "FetchMoneyOverTime", the reply is {"FetchMoneyOverTime": {...}}, without "params" and "table".
 *
 * Where there is a dwSize, set it to the size of the structure. */
#ifndef DEVCODEC_CONFIG_ALARM_EQUIPMENT_H
#define DEVCODEC_CONFIG_ALARM_EQUIPMENT_H

#include <devcodec/config/alarm_centre.h>

typedef struct AnalogAlarmInfo {
    int32_t bEnable;
    char szName[64];
    float fUpperLimit;
    float fLowerLimit;
    int32_t nSensitivity;
    float fCompensation;
    float fFirstAlarmLimits[4]; /* of fAlarmLimits, for older applications; not written */
    uint8_t byMode;             /* a bit for each alarm limit */
    uint8_t byGap1[3];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][6]; /* in place of the linkage's own */
    int32_t emSenseMethod;            /* as in config/alarm_io.h; -1 none or an unknown one */
    char szType[64];
    int32_t nSlot;   /* -1 not told */
    int32_t nLevel1; /* -1 not told */
    uint8_t abLevel2;
    uint8_t byGap2[3];
    int32_t nLevel2;
    int32_t nAlarmLimitNum;
    float fAlarmLimits[8];
    int32_t nNotifyInterval;
    int32_t nAlarmInterval;
} AnalogAlarmInfo;
DEVCODEC_LAYOUT(AnalogAlarmInfo, 340576, nAlarmInterval, 340572);

typedef struct AnalogAlarmCaps {
    int32_t nLocalAnalogs;
    int32_t nExAnalogs;
    int32_t nSupportSenseMethodNum;
    SenseMethodList stuSupportSenseMethods[256]; /* one an input */
} AnalogAlarmCaps;
DEVCODEC_LAYOUT(AnalogAlarmCaps, 17420, stuSupportSenseMethods, 12);

typedef struct SensorSamplingInfo {
    int32_t nDetectionPeriod;
    int32_t nStorageItem;
} SensorSamplingInfo;
DEVCODEC_LAYOUT(SensorSamplingInfo, 8, nStorageItem, 4);

typedef struct ScadaDevInfo {
    int32_t bEnable;
    char szDevType[64];
    char szDevName[64];
    int32_t nSlot;
    int32_t nLevel;
    EventHandlerInfo stuEventHandler;
} ScadaDevInfo;
DEVCODEC_LAYOUT(ScadaDevInfo, 339308, stuEventHandler, 140);

typedef struct FanSpeedAlarmInfo {
    uint32_t dwSize;
    int32_t bEnable;
    char szName[128];
    uint32_t nNormal[2]; /* the lowest and the highest speed that raise no alarm */
    EventHandlerInfoEx stuEventHandler;
} FanSpeedAlarmInfo;
DEVCODEC_LAYOUT(FanSpeedAlarmInfo, 580436, stuEventHandler, 144);

typedef struct TemperatureAlarmInfo {
    uint32_t dwSize;
    int32_t bEnable;
    char szName[128];
    float fNormal[2]; /* the lowest and the highest temperature that raise no alarm */
    EventHandlerInfoEx stuEventHandler;
    uint32_t nReportInterval;
} TemperatureAlarmInfo;
DEVCODEC_LAYOUT(TemperatureAlarmInfo, 580440, nReportInterval, 580436);

typedef struct BurnFullChannel {
    char szBurnDisk[128]; /* UTF-8 */
    int32_t bEnable;
    uint32_t nLowerLimit; /* of free space */
    int32_t bBurnStop;    /* counts without bChangeDisk */
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][6]; /* in place of the linkage's own */
    int32_t bChangeDisk;
} BurnFullChannel;
DEVCODEC_LAYOUT(BurnFullChannel, 340488, bChangeDisk, 340484);

typedef struct BurnFullInfo {
    uint32_t nChannelNum;
    BurnFullChannel stuChannels[32]; /* one a burner */
} BurnFullInfo;
DEVCODEC_LAYOUT(BurnFullInfo, 10895620, stuChannels, 4);

typedef struct PowerFaultChannel {
    int32_t bEnable;
    EventHandlerInfo stuEventHandler;
    int32_t nCheckInterval;
    int32_t bEncodeBlend; /* the alarm is shown in the video, at nRect */
    int32_t nRect[4];
} PowerFaultChannel;
DEVCODEC_LAYOUT(PowerFaultChannel, 339196, nRect, 339180);

typedef struct PowerFaultInfo {
    int32_t nChannelNum;
    PowerFaultChannel stuChannels[8]; /* one a power input */
} PowerFaultInfo;
DEVCODEC_LAYOUT(PowerFaultInfo, 2713572, stuChannels, 4);

typedef struct BatteryLowPowerInfo {
    int32_t bEnable;
    EventHandlerInfo stuEventHandler;
    int32_t nMode; /* -1 not set */
    int32_t nPressure;
    int32_t nPercent;
    int32_t nLowSetNum;
    int32_t nLowSet[8];
    int32_t nNotifyTimes;
} BatteryLowPowerInfo;
DEVCODEC_LAYOUT(BatteryLowPowerInfo, 339224, nNotifyTimes, 339220);

typedef struct FluxAlarmInfo {
    int32_t bEnable;
    uint32_t nNormal[2]; /* the lowest and the highest flux that raise no alarm */
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][6]; /* in place of the linkage's own */
    TimeSection stuReserved[28];
} FluxAlarmInfo;
DEVCODEC_LAYOUT(FluxAlarmInfo, 341140, stuReserved, 340356);

typedef struct HighSpeedInfo {
    int32_t bEnable;
    int32_t nSpeedHighLine;
    int32_t nTime;
    int32_t nAlertSpeed;
    int32_t nInstantSpeed;
    EventHandlerInfo stuEventHandler;
} HighSpeedInfo;
DEVCODEC_LAYOUT(HighSpeedInfo, 339188, stuEventHandler, 20);

typedef struct LowSpeedInfo {
    int32_t bEnable;
    int32_t nSpeedLowLine;
    int32_t nTime;
    int32_t nSpeedMotion;
    EventHandlerInfo stuEventHandler;
} LowSpeedInfo;
DEVCODEC_LAYOUT(LowSpeedInfo, 339184, stuEventHandler, 16);

typedef struct TimeSpeedLimitEntry {
    int32_t bEnable;
    int32_t nBeginMonth;
    int32_t nBeginDay;
    int32_t nEndMonth;
    int32_t nEndDay;
    int32_t nDaySpeedLimit;
    int32_t nNightSpeedLimit;
    TimeSection stuDayTime;
} TimeSpeedLimitEntry;
DEVCODEC_LAYOUT(TimeSpeedLimitEntry, 56, stuDayTime, 28);

typedef struct TimeSpeedLimitInfo {
    int32_t nEntryNum;
    TimeSpeedLimitEntry stuEntries[16];
} TimeSpeedLimitInfo;
DEVCODEC_LAYOUT(TimeSpeedLimitInfo, 900, stuEntries, 4);

typedef struct Oil4GFlowInfo {
    int32_t nFlowRateMode;
    int32_t nFlowRateMax;
} Oil4GFlowInfo;
DEVCODEC_LAYOUT(Oil4GFlowInfo, 8, nFlowRateMax, 4);

typedef struct VideoWidget4GFlowInfo {
    int32_t bEncodeBlend;
    int32_t nRect[4];
} VideoWidget4GFlowInfo;
DEVCODEC_LAYOUT(VideoWidget4GFlowInfo, 20, nRect, 4);

typedef struct XRBNSetInfo {
    uint32_t nMaxGoodsWeight;
    uint32_t nMinGoodsWeight;
    uint32_t nSelfWeight;
    uint32_t nStandardWeight;
    uint32_t nAlarmWeight;
    int32_t nCheckTime;
} XRBNSetInfo;
DEVCODEC_LAYOUT(XRBNSetInfo, 24, nCheckTime, 20);

typedef struct FetchMoneyOverTimeInfo {
    int32_t nTimeLimit;
} FetchMoneyOverTimeInfo;
DEVCODEC_LAYOUT(FetchMoneyOverTimeInfo, 4, nTimeLimit, 0);

typedef struct FlashLightInfo {
    int32_t bEnable;
    int32_t nBrightness;
    TimeSection stuTimeSection[7][6];
} FlashLightInfo;
DEVCODEC_LAYOUT(FlashLightInfo, 1184, stuTimeSection, 8);

typedef struct VoiceAlertItem {
    int32_t nTime[2]; /* hour, minute */
    int32_t nInterval;
    char szText[256];
} VoiceAlertItem;
DEVCODEC_LAYOUT(VoiceAlertItem, 268, szText, 12);

typedef struct VoiceAlertInfo {
    int32_t nItemNum;
    VoiceAlertItem stuItems[64];
} VoiceAlertInfo;
DEVCODEC_LAYOUT(VoiceAlertInfo, 17156, stuItems, 4);

/* The analog alarms that make a channel take a picture. */
typedef struct SnapLinkageInfo {
    int32_t nAnalogAlarmNum;
    int32_t nAnalogAlarms[256];
} SnapLinkageInfo;
DEVCODEC_LAYOUT(SnapLinkageInfo, 1028, nAnalogAlarms, 4);

#endif
