/* What a thermal camera measures.
 *
 *   "ThermometryRule"         ThermometryRuleConfig, one a channel
 *   "TemperatureStatistics"   TemperatureStatisticsConfig, one a channel
 *   "HeatImagingThermometry"  HeatImagingThermometryConfig */
#ifndef DEVCODEC_CONFIG_RADIOMETRY_H
#define DEVCODEC_CONFIG_RADIOMETRY_H

#include <devcodec/common.h>

typedef struct ThermometryAlarmSetting {
    int32_t Id;
    int32_t Enable;
    int32_t Result;         /* 1 Value, 2 Max, 3 Min, 4 Aver, 5 Std, 6 Mid, 7 ISO, 8 Diff, 9 Slope */
    int32_t AlarmCondition; /* 1 Below, 2 Match, 3 Above */
    float Threshold;
    float Hysteresis;
    int32_t Duration;
} ThermometryAlarmSetting;
DEVCODEC_LAYOUT(ThermometryAlarmSetting, 28, Duration, 24);

/* What is measured at a spot, along a line or in an area, and when that is an alarm. */
typedef struct ThermometryRuleInfo {
    int32_t Enable;
    int32_t PresetId;
    int32_t RuleId;
    char Name[128];
    int32_t Type; /* 1 Spot, 2 Line, 3 Area */
    IntPoint Coordinates[64];
    int32_t CoordinateCount;
    int32_t T;
    ThermometryAlarmSetting AlarmSettings[64];
    int32_t AlarmSettingCount;
    int32_t LocalEnable;
    float ObjectEmissivity;
    int32_t ObjectDistance;
    int32_t ReflectedTemp; /* in whole degrees; see ThermometryRuleExtra */
    int32_t AreaSubType;   /* 1 Rect, 2 Ellipse, 3 Polygon */
} ThermometryRuleInfo;
DEVCODEC_LAYOUT(ThermometryRuleInfo, 2480, AreaSubType, 2476);

typedef struct ThermometryAlarmExtra {
    float PreThreshold;
    uint32_t PreDuration;
    int32_t PreThresholdPresent; /* PreThreshold was given, and is to be written */
    uint8_t byReserved[252];
} ThermometryAlarmExtra;
DEVCODEC_LAYOUT(ThermometryAlarmExtra, 264, PreThresholdPresent, 8);

/* More about the rule, and the alarm settings, of the same place. */
typedef struct ThermometryRuleExtra {
    int32_t BlackBodyTemp;
    int32_t ReflectedTempPrecise; /* yours: write ReflectedTemp from here. Otherwise its fraction is written
                                     as long as the whole degrees are those of the rule. */
    float ReflectedTemp;
    ThermometryAlarmExtra AlarmSettings[64];
    float DistanceDecimalPart;
    uint8_t byReserved[240];
} ThermometryRuleExtra;
DEVCODEC_LAYOUT(ThermometryRuleExtra, 17152, DistanceDecimalPart, 16908);

typedef struct ThermometryRuleConfig {
    uint32_t RuleCount;
    ThermometryRuleInfo Rules[512];
    ThermometryRuleExtra Extras[512];
} ThermometryRuleConfig;
DEVCODEC_LAYOUT(ThermometryRuleConfig, 10051588, Extras, 1269764);

typedef struct TemperatureStatisticsEntry {
    int32_t Enable;
    char Name[128];
    int32_t Type; /* 1 Spot, 2 Line, 3 Area */
    int32_t Period;
} TemperatureStatisticsEntry;
DEVCODEC_LAYOUT(TemperatureStatisticsEntry, 140, Period, 136);

/* Measurements that are summed up once in a period. */
typedef struct TemperatureStatisticsConfig {
    int32_t Count;
    TemperatureStatisticsEntry Entries[64];
} TemperatureStatisticsConfig;
DEVCODEC_LAYOUT(TemperatureStatisticsConfig, 8964, Entries, 4);

/* What holds for all measurements, and how the image shows them. */
typedef struct HeatImagingThermometryConfig {
    int32_t RelativeHumidity;
    float AtmosphericTemperature;
    float ObjectEmissivity;
    int32_t ObjectDistance;
    float ReflectedTemperature;
    int32_t TemperatureUnit; /* 1 Centigrade, 2 Fahrenheit */
    int32_t IsothermEnable;
    int32_t MinLimitTemp;
    int32_t MediumTemp;
    int32_t MaxLimitTemp;
    int32_t SaturationTemp;
    int32_t IsothermRect[4];
    int32_t ColorBarDisplay;
    int32_t HotSpotFollow;
    int32_t TemperEnable;
    int32_t HighCTMakerColor[4];
    int32_t LowCTMakerColor[4];
    int32_t ColdSpotFollow;
    float DistanceDecimalPart;
    uint8_t byReserved[1016];
} HeatImagingThermometryConfig;
DEVCODEC_LAYOUT(HeatImagingThermometryConfig, 1128, DistanceDecimalPart, 108);

#endif
