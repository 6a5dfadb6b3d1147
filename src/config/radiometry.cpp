// What a thermal camera measures.

#include "config/configuration.h"
#include "protocol/convert/temperature.h"

#include <devcodec/config/radiometry.h>

#include <cmath>

namespace devcodec::config {

namespace {

constexpr std::string_view areaShapeNames[] = {"", "Rect", "Ellipse", "Polygon"};

// A list whose items have a first part in one array and a second part in another.
constexpr auto inTwoParts = []<class Io>(Io& io, auto& first, auto& second, auto& count,
                                         const auto& members) {
    constexpr std::size_t room = std::extent_v<std::remove_reference_t<decltype(first)>>;
    static_assert(room == std::extent_v<std::remove_reference_t<decltype(second)>>);
    if constexpr (Io::reading)
        count = io.json.size(room);
    else
        io.json.makeArray();
    for (std::size_t i = 0; i < itemsIn(count, room); ++i) {
        Io item = io.record(io.json[i]);
        members(item, first[i], second[i]);
    }
};

constexpr auto alarmSetting = [](auto& io, auto& r, auto& extra) {
    io.num("Id", r.Id);
    io.flag("Enable", r.Enable);
    io.word("Result", r.Result, TemperatureResultNames);
    io.word("AlarmCondition", r.AlarmCondition, TemperatureConditionNames);
    io.num("Threshold", r.Threshold);
    io.num("Hysteresis", r.Hysteresis);
    io.num("Duration", r.Duration);
    io.num({"PreThreshold", extra.PreThresholdPresent}, extra.PreThreshold);
    io.num("PreDuration", extra.PreDuration);
};

// The temperature has two fields. Who changes the whole degrees need not know of the other one.
constexpr auto reflectedTemp = []<class Io>(Io& io, auto& r, auto& extra) {
    const bool fraction =
        std::trunc(extra.ReflectedTemp) == r.ReflectedTemp && extra.ReflectedTemp != r.ReflectedTemp;
    if (Io::reading || extra.ReflectedTempPrecise || fraction) io.num("ReflectedTemp", extra.ReflectedTemp);
    if (Io::reading || !(extra.ReflectedTempPrecise || fraction)) io.num("ReflectedTemp", r.ReflectedTemp);
};

constexpr auto thermometryRule = [](auto& io, auto& r, auto& extra) {
    io.flag("Enable", r.Enable);
    io.num("PresetId", r.PresetId);
    io.num("RuleId", r.RuleId);
    io.text("Name", r.Name);
    io.word("Type", r.Type, MeterTypeNames);
    io.word("AreaSubType", r.AreaSubType, areaShapeNames);
    io.inside("MeterRegion",
              [&](auto& region) { region.points("Coordinates", r.Coordinates, r.CoordinateCount); });
    io.num("T", r.T);
    io.num("BlackBodyTemp", extra.BlackBodyTemp);
    io.inside("AlarmSetting", [&](auto& settings) {
        inTwoParts(settings, r.AlarmSettings, extra.AlarmSettings, r.AlarmSettingCount, alarmSetting);
    });
    io.inside("LocalParameters", [&](auto& local) {
        local.flag("Enable", r.LocalEnable);
        local.num("ObjectEmissivity", r.ObjectEmissivity);
        local.num("ObjectDistance", r.ObjectDistance);
        local.num("DistanceDecimalPart", extra.DistanceDecimalPart);
        reflectedTemp(local, r, extra);
    });
};
constexpr auto thermometryRules = [](auto& io, auto& r) {
    inTwoParts(io, r.Rules, r.Extras, r.RuleCount, thermometryRule);
};

constexpr auto statisticsEntry = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.text("Name", r.Name);
    io.word("Type", r.Type, MeterTypeNames);
    io.num("Period", r.Period);
};
constexpr auto temperatureStatistics = [](auto& io, auto& r) {
    io.list(self, r.Entries, r.Count, statisticsEntry);
};

constexpr auto thermometry = [](auto& io, auto& r) {
    io.num("RelativeHumidity", r.RelativeHumidity);
    io.num("AtmosphericTemperature", r.AtmosphericTemperature);
    io.num("ObjectEmissivity", r.ObjectEmissivity);
    io.num("ObjectDistance", r.ObjectDistance);
    io.num("DistanceDecimalPart", r.DistanceDecimalPart);
    io.num("ReflectedTemperature", r.ReflectedTemperature);
    io.word("TemperatureUnit", r.TemperatureUnit, TemperatureUnitNames);
    io.inside("Isotherm", [&](auto& isotherm) {
        isotherm.flag("Enable", r.IsothermEnable);
        isotherm.num("MinLimitTemp", r.MinLimitTemp);
        isotherm.num("MediumTemp", r.MediumTemp);
        isotherm.num("MaxLimitTemp", r.MaxLimitTemp);
        isotherm.num("SaturationTemp", r.SaturationTemp);
        isotherm.as("Rect", r.IsothermRect, rect);
        isotherm.flag("ColorBarDisplay", r.ColorBarDisplay);
    });
    io.flag("HotSpotFollow", r.HotSpotFollow);
    io.flag("ColdSpotFollow", r.ColdSpotFollow);
    io.flag("TemperEnable", r.TemperEnable);
    io.as("HighCTMakerColor", r.HighCTMakerColor, intArray4);
    io.as("LowCTMakerColor", r.LowCTMakerColor, intArray4);
};

constexpr Configuration rows[] = {
    {"ThermometryRule", codec<ThermometryRuleConfig>(thermometryRules), tableOf(Records::nested, 1),
     rootOf(Root::perRecord)},
    {"TemperatureStatistics", codec<TemperatureStatisticsConfig>(temperatureStatistics),
     tableOf(Records::nested, 1), rootOf(Root::perRecord)},
    {"HeatImagingThermometry", codec<HeatImagingThermometryConfig>(thermometry), tableOf(anObject),
     rootOf(Root::one)},
};

} // namespace

extern const Family radiometryTables = {rows};

} // namespace devcodec::config
