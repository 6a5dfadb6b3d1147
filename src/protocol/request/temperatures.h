// Temperatures that a thermal camera has measured: asking for them, and what it tells.
//
// All of these are descriptions of "params" or of what stands in them (protocol/convert/members.h). The
// layer above the library sends and reads them.
#pragma once

#include "protocol/convert/members.h"
#include "protocol/convert/temperature.h"
#include "protocol/convert/words.h"

#include <devcodec/common.h>

#include <string>
#include <vector>

namespace devcodec {

// Conditions

struct TemperCondition {
    std::int32_t channel = 0;
    std::int32_t presetId = 0;
    std::int32_t ruleId = 0;
    std::uint32_t type = 0; // 1 Spot, 2 Line, 3 Area
    std::string name;
};
inline constexpr auto temperCondition = [](auto& io, auto& r) {
    io.num("channel", r.channel);
    io.num("PresetId", r.presetId);
    io.num("RuleId", r.ruleId);
    io.word("Type", r.type, MeterTypeNames);
    io.text("Name", r.name);
};
inline constexpr auto ofTemperCondition = [](auto& io, auto& r) {
    io.object("condition", r, temperCondition);
};

struct TemperPeriod {
    DateTime startTime = {};
    DateTime endTime = {};
    std::int32_t channel = 0;
    std::uint32_t type = 0; // 1 Spot, 2 Line, 3 Area
    std::int32_t period = 0;
};
inline constexpr auto ofTemperPeriod = [](auto& io, auto& r) {
    io.inside("condition", [&](auto& condition) {
        condition.as("StartTime", r.startTime, timeText);
        condition.as("EndTime", r.endTime, timeText);
        condition.num("channel", r.channel);
        condition.word("Type", r.type, MeterTypeNames);
        condition.num("Period", r.period);
    });
};

// Searches: a token names what was found, which is then fetched part by part.

struct SearchFound {
    std::int32_t token = 0;
    std::int32_t totalCount = 0;
};
inline constexpr auto searchFound = [](auto& io, auto& r) {
    io.num("token", r.token);
    io.num("totalCount", r.totalCount);
};

struct SearchPart {
    std::int32_t token = 0;
    std::int32_t beginNumber = 0;
    std::int32_t count = 0;
};
inline constexpr auto searchPart = [](auto& io, auto& r) {
    io.num("token", r.token);
    io.num("beginNumber", r.beginNumber);
    io.num("count", r.count);
};

struct FoundTemper {
    DateTime time = {};
    std::int32_t channel = 0;
    std::int32_t presetId = 0;
    std::int32_t ruleId = 0;
    std::string name;
    std::uint32_t type = 0;            // 1 Spot, 2 Line, 3 Area
    std::uint32_t temperatureUnit = 0; // 1 Centigrade, 2 Fahrenheit
    float average = 0;
    float max = 0;
    float min = 0;
    std::vector<IntPoint> coordinates;
};
struct CurrentTemper : FoundTemper {}; // whose type is 1 Spot, 2 Area, 3 Line

inline constexpr std::string_view CurrentMeterTypeNames[] = {"", "Spot", "Area", "Line"};
inline constexpr auto measuredTemper = [](auto& io, auto& r) {
    io.as("Time", r.time, timeText);
    io.num("channel", r.channel);
    io.num("PresetId", r.presetId);
    io.num("RuleId", r.ruleId);
    io.text("Name", r.name);
    io.word("TemperatureUnit", r.temperatureUnit, TemperatureUnitNames);
    io.inside("QueryTemperInfo", [&](auto& info) {
        info.num("TemperAve", r.average);
        info.num("TemperMax", r.max);
        info.num("TemperMin", r.min);
    });
    io.points("Coordinate", r.coordinates);
};
inline constexpr auto foundTemper = [](auto& io, auto& r) {
    measuredTemper(io, r);
    io.word("Type", r.type, MeterTypeNames);
};
inline constexpr auto currentTemper = [](auto& io, auto& r) {
    measuredTemper(io, r);
    io.word("Type", r.type, CurrentMeterTypeNames);
};
inline constexpr auto currentTempers = [](auto& io, auto& items) { io.list("info", items, currentTemper); };

struct FoundTempers {
    std::int32_t found = 0; // may be more than there are items
    std::vector<FoundTemper> items;
};
inline constexpr auto foundTempers = [](auto& io, auto& r) {
    io.num("found", r.found);
    io.list("info", r.items, foundTemper);
};

// Temperatures of a spot, or of what a rule measures

struct TemperatureInfo {
    std::uint32_t type = 0;            // 1 Spot, 2 Line, 3 Area
    std::uint32_t temperatureUnit = 0; // 1 Centigrade, 2 Fahrenheit
    float average = 0;
    float max = 0;
    float min = 0;
    float middle = 0;
    float deviation = 0;
    IntPoint maxPoint = {};
    IntPoint minPoint = {};
};
inline constexpr auto temperatureInfo = [](auto& io, auto& r) {
    io.word("Type", r.type, MeterTypeNames);
    io.word("TemperatureUnit", r.temperatureUnit, TemperatureUnitNames);
    io.num("TemperAver", r.average);
    io.num("TemperMax", r.max);
    io.num("TemperMin", r.min);
    io.num("TemperMid", r.middle);
    io.num("TemperStd", r.deviation);
    io.as("TemperMaxPoint", r.maxPoint, intArray2);
    io.as("TemperMinPoint", r.minPoint, intArray2);
};
inline constexpr auto temperatureOfPoint = [](auto& io, auto& r) {
    io.object("pointTempInfo", r, temperatureInfo);
};
inline constexpr auto temperatureOfRule = [](auto& io, auto& r) {
    io.object("TempInfo", r, temperatureInfo);
};

struct RegionTemperature {
    std::string ruleName;
    std::int32_t temperatureUnit = -1; // 0 Centigrade, 1 Fahrenheit, -1 not told
    float average = 0;
    float max = 0;
    float min = 0;
    IntPoint maxPoint = {};
    IntPoint minPoint = {};
};
inline constexpr auto regionTemperature = [](auto& io, auto& r) {
    constexpr Names units = Names(TemperatureUnitNames).subspan(1);
    io.inside("RegionTempInfo", [&](auto& info) {
        info.text("RuleName", r.ruleName);
        info.word("TemperatureUnit", r.temperatureUnit, units, {.unknown = -1});
        info.num("TemperAver", r.average);
        info.num("TemperMax", r.max);
        info.num("TemperMin", r.min);
        info.as("TemperMaxPoint", r.maxPoint, intArray2);
        info.as("TemperMinPoint", r.minPoint, intArray2);
    });
};
inline constexpr auto regionTemperatures = [](auto& io, auto& regions) {
    io.list("RegionTempInfoArr", regions, regionTemperature);
};

// Alarms

struct TemperatureAlarm {
    std::string name;
    std::int32_t alarmId = 0;
    std::uint32_t result = 0;          // of TemperatureResultNames
    std::uint32_t alarmCondition = 0;  // of TemperatureConditionNames
    std::uint32_t temperatureUnit = 0; // 1 Centigrade, 2 Fahrenheit
    float value = 0;
    float threshold = 0;
    double maxValue = 0;
    double minValue = 0;
    std::vector<IntPoint> coordinates;
    IntPoint hotPoint = {};
    IntPoint coldPoint = {};
    std::int32_t channel = 0;
    std::int32_t presetID = 0;
    std::string presetName;
    std::int32_t sequenceNum = 0;
    DateTime localeTime = {};
};
void ParseTemperatureAlarm(json::Value params, TemperatureAlarm& alarm);

struct FireTarget {
    std::int32_t presetId = 0;
    Rect boundingBox = {};
    std::uint32_t temperatureUnit = 0; // 1 Centigrade, 2 Fahrenheit
    float temperature = 0;
    std::uint32_t distance = 0;
    std::uint32_t longitude = 0;
    std::uint32_t latitude = 0;
    bool isLeaveFireDetect = false;
};
inline constexpr auto fireTarget = [](auto& io, auto& r) {
    io.num("PresetId", r.presetId);
    io.as("BoundingBox", r.boundingBox, rect);
    io.word("TemperatureUnit", r.temperatureUnit, TemperatureUnitNames);
    io.num("Temperature", r.temperature);
    io.num("Distance", r.distance);
    io.inside("GPS", [&](auto& gps) {
        gps.num("Longitude", r.longitude);
        gps.num("Latitude", r.latitude);
    });
    io.flag("IsLeaveFireDetect", r.isLeaveFireDetect);
};

} // namespace devcodec
