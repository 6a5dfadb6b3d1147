// Sensors that raise an alarm: for temperature, humidity, gas, power and sound, and radars.

#include "protocol/convert/gps_status.h"
#include "protocol/convert/words.h"
#include "protocol/event/blocks.h"
#include "protocol/names/device_words.h"

#include <devcodec/event/sensor.h>

namespace devcodec {

namespace {

constexpr std::string_view statusNames[] = {"normal", "invalid", "upper1", "upper2", "upper3",
                                            "upper4", "lower1",  "lower2", "lower3", "lower4"};
constexpr Words statuses{statusNames, {.anyCase = true, .unknown = -1}};
constexpr std::string_view interfaceNames[] = {"", "A", "B", "C"};
constexpr std::string_view powerAlarmNames[] = {
    "", "LowCurrent", "HighCurrent", "LowVoltage", "HighVoltage", "LowPower", "HighPower"};
constexpr std::string_view reportNames[] = {"", "Timing", "Alarm"};

void fillAudioAbnormal(EventContext&, json::Value data, DEV_EVENT_AUDIO_ABNORMAL_DETECTION_INFO& e) {
    e.nDecibel = data["Decibel"];
    e.nFrequency = data["Frequency"];
    e.nAlarmType = data["AlarmType"];
}

void fillAnalog(EventContext& ctx, json::Value data, DEV_EVENT_ANALOG_ALARM_INFO& e) {
    e.nIndex = ctx.event["Index"];
    const json::Value sensor = data["SenseMethod"];
    e.emSenseMethod = sensor.present() ? SensorTypeFromText(sensor.str()) : 0;
    e.emStatus = static_cast<std::int32_t>(statuses.code(data["status"]));
    e.fValue = data["value"];
    e.emUnit = TextToEnum(data["unit"], TemperatureUnitNames);
    ParseUtcSeconds(data["time"], e.stuTime);
}

void fillTemperature(EventContext&, json::Value data, NET_DEV_EVENT_TEMPERATURE_ALARM_INFO& e) {
    e.fCurrent = data["Current"];
    readList(data["Range"], e.nRange);
    ParseGpsStatus(data["GPS"], e.stuGPS);
}

void fillHumidity(EventContext&, json::Value data, NET_DEV_EVENT_HUMIDITY_ALARM_INFO& e) {
    e.fCurrentValue = data["CurrentValue"];
    e.fLimitValue = data["LimitValue"];
    readList(data["Range"], e.nRange);
    ParseGpsStatus(data["GPS"], e.stuGPS);
}

void fillPowerSwitcher(EventContext&, json::Value data, NET_DEV_EVENT_POWER_SWITCHER_ALARM_INFO& e) {
    e.stuUTC = MakeDateTimeUtc(data["UTC"].u32());
    e.nPowerVoltage = data["PowerVoltage"];
    e.nPowerCurrent = data["PowerCurrent"];
    e.nPowerValue = data["PowerValue"];
    e.nSwitchOn = plusOne<std::int32_t>(data["SwitchOn"]);
    e.nPowerState = data["PowerState"];
    e.emInterfaceType = TextToEnum(data["InterfaceType"], interfaceNames);
    e.nAlarmTypeNum = readList(data["AlarmType"], e.emAlarmTypes, powerAlarmNames);
    e.nCurrentCT = data["CurrentCT"];
    e.nVoltagePT = data["VoltagePT"];
}

void fillMethane(EventContext& ctx, json::Value data, NET_DEV_EVENT_METHANE_ALARM_INFO& e) {
    readUsual(ctx, data, e);
    e.nConcentration = data["Concentration"];
    e.nConcentrationThreshold = data["ConcentrationThreshold"];
    e.emReportType = TextToEnum(data["ReportType"], reportNames);
    e.dbConcentrationLEL = data["ConcentrationLEL"];
}

// Too little and too much of it come in one structure.
void fillCarbonMonoxide(EventContext&, json::Value data, NET_DEV_EVENT_CO_LOW_ALARM_INFO& e) {
    e.nCOConcentration = data["COConcentration"];
}

void fillAudioAnalysis(EventContext& ctx, json::Value data, DEV_EVENT_AUDIO_ANALYSIS_INFO& e) {
    readUsual(ctx, data, e);
    data["TargetType"].text(e.szTargetType);
}

void fillSonar(EventContext&, json::Value data, DEV_EVENT_SONAR_ALARM_INFO& e) {
    e.nAlarmType = data["AlarmType"];
    data["DeviceCode"].text(e.szDeviceCode);
    data["DeviceName"].text(e.szDeviceName);
    data["AlarmDate"].text(e.szAlarmDate);
}

void fillMutation(EventContext&, json::Value data, DEV_EVENT_QUANTIFY_MUTATION_INFO& e) {
    data["Type"].text(e.szType);
    data["Direction"].text(e.szDirection);
    e.fAverageValue = data["AverageValue"];
    e.fAlarmValue = data["AlarmValue"];
}

void fillTrend(EventContext& ctx, json::Value data, DEV_EVENT_QUANTIFY_TREND_INFO& e) {
    data["Type"].text(e.szType);
    const json::Value volatility = data["VolatilityAlarm"], slope = data["SlopeAlarm"];
    stVolatilityAlarm& alarm = e.stuVolatilityAlarm;
    alarm.fAverageValue = volatility["AverageValue"];
    alarm.nAlarmValueSize = volatility["AlarmValueSize"];
    alarm.pfAlarmValue =
        makeList<AsItIs{}, std::int32_t, float>(volatility["AlarmValue"], ctx.heap, alarm.nAlarmValueNum);
    e.fSlopeValue = slope["SlopeValue"];
    e.fSlopeAlarmValue = slope["AlarmValue"];
}

void fillAudioIntensity(EventContext&, json::Value data, DEV_EVENT_AUDIO_INTENSITY_INFO& e) {
    const json::Value intensity = data["TolvennAudioIntensity"];
    intensity["Type"].text(e.szType);
    intensity["Msg"].text(e.szMsg);
}

void fillRadar(EventContext& ctx, json::Value data, DEV_EVENT_RADAR_ANALYSE_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    ParseTimeText(data["LocaleTime"], e.stuLocaleTime);
    ParseTimeText(data["RadarStartTime"], e.stuRadarStartTime);
    const json::Value link = data["LinkInfo"];
    readLinkInfo(link, e.stuLinkInfo);
    e.stuLinkInfo.nLinkDayNightState = link["LinkDayNightState"];
    link["RadarLinkState"].text(e.stuLinkInfo.szRadarLinkState);
}

const EventRow rows[] = {
    event<fillAudioAbnormal>("AudioAbnormalDetection"),
    event<fillAnalog>("AnalogAlarm"),
    event<fillAudioIntensity>("AudioIntensity"),
    event<fillTemperature>("TemperatureAlarm"),
    event<fillHumidity>("HumidityAlarm"),
    event<fillPowerSwitcher>("PowerSwitcherAlarm"),
    event<fillMethane>("MethaneAlarm"),
    event<fillCarbonMonoxide>("CoLowAlarm"),
    event<fillCarbonMonoxide>("CoHighAlarm"),
    event<fillRadar>("RadarAnalyseDetection"),
    event<fillAudioAnalysis>("AudioAnalysis"),
    event<fillSonar>("SonarAlarm"),
    event<fillMutation>("QuantifyMutation"),
    event<fillTrend>("QuantifyTrend"),
};

} // namespace

extern const EventFamily sensor = {rows};

} // namespace devcodec
