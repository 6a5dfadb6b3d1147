#include "protocol/request/radiometry.h"

#include "protocol/names/error_codes.h"
#include "protocol/request/temperatures.h"
#include "utils/log.h"

#include <cstring>
#include <new>

namespace devcodec {

namespace {

constexpr std::string_view slopeResultNames[] = {"", "Aver", "Max", "Min"};

constexpr auto heatMap = [](auto& io, auto& r) {
    io.num("Height", r.Height);
    io.num("Width", r.Width);
    io.num("Channel", r.Channel);
    io.as("Time", r.Time, timeText);
    io.num("Length", r.Length);
    io.text("sensorType", r.SensorType);
    io.inside("Unzip", [&](auto& unzip) {
        unzip.num("ParamR", r.ParamR);
        unzip.num("ParamB", r.ParamB);
        unzip.num("ParamF", r.ParamF);
        unzip.num("ParamO", r.ParamO);
    });
    io.num("MilliSecond", r.MilliSecond);
    io.num("RawId", r.RawId);
    io.num("ReportFireWarningTime", r.ReportFireWarningTime);
};

constexpr auto temperInfo = [](auto& io, auto& r) {
    constexpr Both place{ExactPointUnsigned, PacketPoint};
    io.text("Type", r.Type);
    io.text("TemperatureUnit", r.TemperatureUnit);
    io.text("Name", r.Name);
    io.num("TemperAver", r.TemperAver);
    io.num("TemperMax", r.TemperMax);
    io.num("TemperMin", r.TemperMin);
    io.num("PresetId", r.PresetId);
    io.num("RuleId", r.RuleId);
    io.num("BlackBodySize", r.BlackBodySize);
    io.as("TemperMaxPoint", r.TemperMaxPoint, place);
    io.as("TemperMinPoint", r.TemperMinPoint, place);
};

constexpr auto alarmSetting = [](auto& io, auto& r) {
    io.num("Id", r.id);
    io.flag("Enable", r.enable);
    io.text("Result", r.result);
    io.text("AlarmCondition", r.alarmCondition);
    io.word("SlopeResult", r.slopeResult, slopeResultNames);
    io.num("Threshold", r.threshold);
    io.num("Hysteresis", r.hysteresis);
    io.num("Duration", r.duration);
    io.num("PreThreshold", r.preThreshold);
    io.num("PreDuration", r.preDuration);
};

constexpr auto ruleInfo = [](auto& io, auto& r) {
    io.text("Name", r.name);
    io.text("Type", r.type);
    io.text("AreaSubType", r.areaSubType);
    io.flag("Enable", r.enable);
    io.num("T", r.t);
    io.inside("MeterRegion", [&](auto& region) { region.points("Coordinates", r.coordinates, Empty::left); });
    io.list("AlarmSetting", r.alarmSettings, alarmSetting);
    io.inside("LocalParameters", [&](auto& local) {
        local.flag("Enable", r.localEnable);
        local.num("ObjectEmissivity", r.objectEmissivity);
        local.num("ObjectDistance", r.objectDistance);
        local.num("DistanceDecimalPart", r.distanceDecimalPart);
        local.num("ReflectedTemp", r.reflectedTemp);
    });
};

constexpr auto ultravioletRule = [](auto& io, auto& r) {
    io.flag("Enable", r.enable);
    io.num("RuleId", r.ruleId);
    io.as("Rect", r.area, rect);
};

constexpr auto photonsOfRule = [](auto& io, auto& r) {
    io.num("RuleId", r.RuleId);
    io.num("PhotonsNums", r.PhotonsNums);
};

} // namespace

void CReqGetHeatMapsDirectly::read(json::Value params) { readRecord(params["dataInfo"], info, heatMap); }

std::uint32_t CReqGetHeatMapsDirectly::Deserialize(std::string_view received) try {
    if (const std::uint32_t error = IREQ::Deserialize(received)) return error;

    const auto length = static_cast<std::size_t>(info.Length);
    if (info.Length < 0 || buffer.empty()) return error::badReply;
    if (buffer.size() < length) {
        log::error()("The heat map has %d bytes, and the buffer has less", info.Length);
        return error::badParameter;
    }
    if (received.size() <= length) return error::badReply;

    // One more byte ends what was received. Data that begin within the text are none.
    const std::size_t begin = received.size() - length - 1;
    if (!json::Document::read(received.substr(0, begin)).valid()) return error::badReply;
    std::memcpy(buffer.data(), received.data() + begin, length);
    return 0;
} catch (const std::bad_alloc&) {
    return error::outOfMemory;
}

void ReqGetRadiometryYImage::read(json::Value params) {
    const json::Value image = params["metadata"];
    width = image["Width"];
    height = image["Height"];
    length = image["Length"];
    pts = image["PTS"];
}

bool ReqGetRadiometryYImage::OnDeserialize(json::Value reply) {
    return reply["result"].isBool() && IREQ::OnDeserialize(reply);
}

void CReqRadiometryGetCurTemperAll::read(json::Value params) {
    readRecords(params["TempInfo"], infos, temperInfo, most);
}

void CReqRadiometryGetTemper::write(json::Builder params) const {
    const json::Builder condition = params["condition"];
    condition["channel"] = channel;
    condition["PresetId"] = presetId;
    condition["RuleId"] = ruleId;
    condition["Type"] = EnumToText(type, CurrentMeterTypeNames);
    condition["Name"].text(name);
}

void CReqRadiometryGetTemper::read(json::Value params) {
    readRecord(params, temper, [](auto& io, auto& r) { io.object("TempInfo", r.TempInfo, temperInfo); });
}

void CReqSetRadiometryRule::write(json::Builder params) const {
    params["Channel"] = channel;
    params["PresetId"] = presetId;
    params["RuleId"] = ruleId;
    Writer(params).object("RuleInfo", *this, ruleInfo);
}

void CSetUltravioletRuleParams::write(json::Builder params) const {
    Writer(params).list("RuleParam", rules, ultravioletRule);
}

void CGetUltravioletRulePhotonsNums::read(json::Value params) {
    readRecord(params, photons,
               [](auto& io, auto& r) { io.list("RuleInfo", r.Rules, r.RuleCount, photonsOfRule); });
}

} // namespace devcodec
