#include "protocol/request/temperatures.h"

namespace devcodec {

void ParseTemperatureAlarm(json::Value params, TemperatureAlarm& r) {
    r = {};
    const Reader io(params);
    io.text("Name", r.name);
    io.num("AlarmId", r.alarmId);
    io.word("Result", r.result, TemperatureResultNames);
    io.word("AlarmCondition", r.alarmCondition, TemperatureConditionNames);
    io.word("TemperatureUnit", r.temperatureUnit, TemperatureUnitNames);
    io.num("Value", r.value);
    io.num("Threshold", r.threshold);
    io.num("MaxValue", r.maxValue);
    io.num("MinValue", r.minValue);
    io.as("HotPoint", r.hotPoint, intArray2);
    io.as("ColdPoint", r.coldPoint, intArray2);
    io.num("Channel", r.channel);
    io.num("PresetID", r.presetID);
    io.text("PresetName", r.presetName);
    io.num("SequenceNum", r.sequenceNum);
    io.as("LocaleTime", r.localeTime, timeText);

    const json::Value coordinates = params["Coordinate"]; // x, y, x, y ...
    for (int i = 0; i + 1 < coordinates.size(); i += 2)
        r.coordinates.push_back({coordinates[i], coordinates[i + 1]});
}

} // namespace devcodec
