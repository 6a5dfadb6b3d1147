#include "protocol/request/thermography_caps.h"

#include "protocol/convert/temperature.h"

namespace devcodec {

namespace {

std::uint32_t maskOf(json::Value words, Names names) noexcept {
    std::uint32_t mask = 0;
    for (const json::Value word : words) mask |= 1U << TextToEnum(word, names) % 32;
    return mask;
}

} // namespace

void ParseThermographyCaps(json::Value params, ThermographyCaps& r) noexcept {
    const json::Value caps = params["caps"];
    r.presetModes = maskOf(caps["PresetModes"], PresetModeNames);
    r.colorizations = maskOf(caps["PresetColorization"], ColorizationNames);
    r.presetROIModes = maskOf(caps["PresetROIModes"], OptimizedRegionTypeNames);
    ParseFloatRange(caps["Brightness"], r.brightness);
    ParseFloatRange(caps["Sharpness"], r.sharpness);
    ParseFloatRange(caps["EZoom"], r.eZoom);
    ParseFloatRange(caps["ThermographyGamma"], r.gamma);
    ParseFloatRange(caps["SmartOptimizer"], r.smartOptimizer);
    ParseFFCPeriodCaps(caps["FFCPeriod"], r.ffcPeriod);
}

void ParseRadiometryCaps(json::Value caps, RadiometryCaps& r) noexcept {
    const json::Value total = caps["TotalNum"];
    r.maxNum = total["MaxNum"];
    r.spots = total["Spots"];
    r.lines = total["Lines"];
    r.maxAreas = total["MaxAreas"];
    r.maxPresets = caps["TemperPresets"]["MaxPresets"];
    const json::Value meter = caps["MeterInfo"];
    r.meterTypes = maskOf(meter["Type"], MeterTypeNames);
    ParseFloatRange(meter["ObjectEmissivity"], r.objectEmissivity);
    ParseFloatRange(meter["ObjectDistanceMeter"], r.objectDistanceMeter);
    ParseFloatRange(meter["ReflectedTemperature"], r.reflectedTemperature);
    ParseFloatRange(meter["RelativeHumidity"], r.relativeHumidity);
    ParseFloatRange(meter["AtmosphericTemperature"], r.atmosphericTemperature);
    r.minPeriod = caps["Statistics"]["MinPeriod"];
    r.isothermMaxTemp = caps["Isotherm"]["MaxTemp"];
    r.isothermMinTemp = caps["Isotherm"]["MinTemp"];
    r.types = maskOf(caps["caps"]["Type"], MeterTypeNames);
}

} // namespace devcodec
