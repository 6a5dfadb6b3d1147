/* Sensors that raise an alarm: for temperature, humidity, gas, power and sound, and radars.
 *
 *   0x126  AudioAbnormalDetection  DEV_EVENT_AUDIO_ABNORMAL_DETECTION_INFO
 *   0x150  AnalogAlarm             DEV_EVENT_ANALOG_ALARM_INFO
 *   0x296  AudioIntensity          DEV_EVENT_AUDIO_INTENSITY_INFO
 *   0x42a  TemperatureAlarm        NET_DEV_EVENT_TEMPERATURE_ALARM_INFO
 *   0x42b  HumidityAlarm           NET_DEV_EVENT_HUMIDITY_ALARM_INFO
 *   0x42c  PowerSwitcherAlarm      NET_DEV_EVENT_POWER_SWITCHER_ALARM_INFO
 *   0x431  MethaneAlarm            NET_DEV_EVENT_METHANE_ALARM_INFO
 *   0x44d  CoLowAlarm              NET_DEV_EVENT_CO_LOW_ALARM_INFO
 *   0x44e  CoHighAlarm             NET_DEV_EVENT_CO_HIGH_ALARM_INFO
 *   0x4a7  RadarAnalyseDetection   DEV_EVENT_RADAR_ANALYSE_DETECTION_INFO
 *   0x4b8  AudioAnalysis           DEV_EVENT_AUDIO_ANALYSIS_INFO
 *   0x4cd  SonarAlarm              DEV_EVENT_SONAR_ALARM_INFO
 *   0x4d1  QuantifyMutation        DEV_EVENT_QUANTIFY_MUTATION_INFO
 *   0x4d2  QuantifyTrend           DEV_EVENT_QUANTIFY_TREND_INFO */
#ifndef DEVCODEC_EVENT_SENSOR_H
#define DEVCODEC_EVENT_SENSOR_H

#include <devcodec/event/common.h>
#include <devcodec/gps_status.h>
#include <devcodec/object.h>

#pragma pack(push, 4)

/* Unusual sounds. */
typedef struct DEV_EVENT_AUDIO_ABNORMAL_DETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    int32_t nDecibel;
    int32_t nFrequency;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    uint32_t nAlarmType;
    uint8_t byReserved3[1020];
} DEV_EVENT_AUDIO_ABNORMAL_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_AUDIO_ABNORMAL_DETECTION_INFO, 1272, nAlarmType, 248);

/* emStatus: 0 normal, 1 invalid, 2 to 5 above the first to the fourth upper threshold, 6 to 9 below a lower
 * one; -1 unknown. */
typedef struct DEV_EVENT_ANALOG_ALARM_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    int32_t nIndex;        /* of the sensor */
    int32_t emSenseMethod; /* as in event/local_alarm.h; -1 for one that the library doesn't know */
    int32_t emStatus;
    float fValue;
    DateTime stuTime; /* UTC */
    uint32_t dwSnapFlags;
    uint8_t byEventAction;
    uint8_t byReserved2[3];
    int32_t emUnit; /* 0 unknown, 1 centigrade, 2 Fahrenheit */
    int32_t bRealUTC;
    uint8_t byReserved3[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved4[2044];
} DEV_EVENT_ANALOG_ALARM_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ANALOG_ALARM_INFO, 2368, stuRealUTC, 288);

typedef struct NET_DEV_EVENT_TEMPERATURE_ALARM_INFO {
    int32_t nChannelID;
    int32_t nAction;
    DateTimeUtc stuUTC;
    char szName[128];
    float fCurrent;
    int32_t nRange[2];
    NET_GPS_STATUS_INFO stuGPS;
    int32_t bRealUTC;
    DateTimeUtc stuRealUTC;
    uint8_t byReserved[984];
} NET_DEV_EVENT_TEMPERATURE_ALARM_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_TEMPERATURE_ALARM_INFO, 1984, stuRealUTC, 964);

typedef struct NET_DEV_EVENT_HUMIDITY_ALARM_INFO {
    int32_t nChannelID;
    int32_t nAction;
    DateTimeUtc stuUTC;
    float fCurrentValue;
    float fLimitValue;
    uint8_t byReserved1[4];
    NET_GPS_STATUS_INFO stuGPS;
    int32_t nRange[2];
    int32_t bRealUTC;
    DateTimeUtc stuRealUTC;
    uint8_t byReserved2[984];
} NET_DEV_EVENT_HUMIDITY_ALARM_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_HUMIDITY_ALARM_INFO, 1864, stuRealUTC, 844);

/* emAlarmTypes: 0 unknown, 1 low current, 2 high current, 3 low voltage, 4 high voltage, 5 low power, 6 high
 * power. */
typedef struct NET_DEV_EVENT_POWER_SWITCHER_ALARM_INFO {
    int32_t nChannelID;
    int32_t nAction;
    DateTimeUtc stuUTC; /* without milliseconds */
    char szName[128];
    int32_t nPowerVoltage;
    int32_t nPowerCurrent;
    int32_t nPowerValue;
    int32_t nSwitchOn; /* one more than the device's number; 0 when it gives none */
    int32_t nPowerState;
    uint32_t emInterfaceType; /* 0 unknown, 1 A, 2 B, 3 C */
    int32_t nAlarmTypeNum;
    uint32_t emAlarmTypes[8];
    int32_t nCurrentCT; /* ratios of the transformers */
    int32_t nVoltagePT;
    uint8_t byReserved[1024];
} NET_DEV_EVENT_POWER_SWITCHER_ALARM_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_POWER_SWITCHER_ALARM_INFO, 1264, nVoltagePT, 236);

typedef struct NET_DEV_EVENT_METHANE_ALARM_INFO {
    int32_t nChannelID;
    int32_t nAction;
    DateTimeUtc stuUTC;
    uint32_t nConcentration;
    uint32_t nConcentrationThreshold;
    uint32_t emReportType; /* 0 unknown, 1 timing, 2 alarm */
    uint32_t nPresetID;
    char szPresetName[64];
    uint8_t byReserved1[4];
    double dbConcentrationLEL; /* in % of what explodes */
    uint8_t byReserved2[936];
} NET_DEV_EVENT_METHANE_ALARM_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_METHANE_ALARM_INFO, 1072, dbConcentrationLEL, 128);

typedef struct NET_DEV_EVENT_CO_LOW_ALARM_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nCOConcentration;
    uint8_t byReserved[1024];
} NET_DEV_EVENT_CO_LOW_ALARM_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_CO_LOW_ALARM_INFO, 2136, nCOConcentration, 1108);
typedef NET_DEV_EVENT_CO_LOW_ALARM_INFO NET_DEV_EVENT_CO_HIGH_ALARM_INFO;

typedef struct DEV_EVENT_AUDIO_ANALYSIS_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nGroupID;
    char szName[128];
    char szClass[16];
    char szTargetType[32];
    double dbPTS;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nSceneImageIndexInData;
    uint8_t byReserved[1020];
} DEV_EVENT_AUDIO_ANALYSIS_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_AUDIO_ANALYSIS_INFO, 2328, nSceneImageIndexInData, 1304);

typedef struct DEV_EVENT_SONAR_ALARM_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nAlarmType;
    char szDeviceCode[128];
    char szDeviceName[128];
    char szAlarmDate[128];
    uint8_t byReserved[1024];
} DEV_EVENT_SONAR_ALARM_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SONAR_ALARM_INFO, 2520, szAlarmDate, 1368);

typedef struct DEV_EVENT_QUANTIFY_MUTATION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    double dbPTS;
    char szName[128];
    char szType[16];
    char szDirection[16];
    float fAverageValue;
    float fAlarmValue;
    uint8_t byReserved[1024];
} DEV_EVENT_QUANTIFY_MUTATION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_QUANTIFY_MUTATION_INFO, 2312, fAlarmValue, 1284);

typedef struct stVolatilityAlarm {
    float fAverageValue;
    int32_t nAlarmValueSize; /* as the device says; no count of pfAlarmValue */
    float* pfAlarmValue;
    int32_t nAlarmValueNum; /* of pfAlarmValue */
    uint8_t byReserved[1020];
} stVolatilityAlarm;
DEVCODEC_LAYOUT(stVolatilityAlarm, 1040, nAlarmValueNum, 16);

typedef struct DEV_EVENT_QUANTIFY_TREND_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    double dbPTS;
    char szName[128];
    char szType[16];
    stVolatilityAlarm stuVolatilityAlarm;
    float fSlopeValue;
    float fSlopeAlarmValue;
    uint8_t byReserved[2048];
} DEV_EVENT_QUANTIFY_TREND_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_QUANTIFY_TREND_INFO, 4360, fSlopeAlarmValue, 2308);

typedef struct DEV_EVENT_AUDIO_INTENSITY_INFO {
    int32_t nChannelID;
    int32_t nAction;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint8_t byReserved1[4];
    char szType[128];
    char szMsg[128];
    uint8_t byReserved2[2048];
} DEV_EVENT_AUDIO_INTENSITY_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_AUDIO_INTENSITY_INFO, 2360, szMsg, 184);

/* The target of a radar as the camera that is linked with it knows it. */
typedef struct RadarLinkInfo {
    uint32_t nLinkObjectID;
    uint32_t nLinkEventID;
    uint32_t nSpeedValue;
    uint32_t nAlarmType;
    uint32_t nLongitude;
    uint32_t nLatitude;
    uint32_t nDistance;
    char szObjectType[16];
    DateTimeUtc stuLinkRealUTC;
    char szLinkTargetUUID[32];
    uint32_t nLinkDayNightState;
    char szRadarLinkState[32];
    uint8_t byReserved[108];
} RadarLinkInfo;
DEVCODEC_LAYOUT(RadarLinkInfo, 256, szRadarLinkState, 116);

typedef struct DEV_EVENT_RADAR_ANALYSE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    DateTime stuLocaleTime;
    DateTime stuRadarStartTime;
    RadarLinkInfo stuLinkInfo;
    KZ_MSG_OBJECT_EX2 stuObjects[32];
    uint32_t nObjectNum;
    uint8_t byReserved[1020];
} DEV_EVENT_RADAR_ANALYSE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_RADAR_ANALYSE_DETECTION_INFO, 91144, nObjectNum, 90120);

#pragma pack(pop)

#endif
