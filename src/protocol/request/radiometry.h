// What thermal cameras measure, and ultraviolet ones count.
#pragma once

#include "protocol/request/query.h"

#include <devcodec/common.h>
#include <devcodec/request/radiometry.h>

#include <span>
#include <string>
#include <vector>

namespace devcodec {

// The data follow the text of the reply, and go into the caller's buffer.
struct CReqGetHeatMapsDirectly : Query<"RadiometryManager.getHeatMapsDirectly"> {
    std::int32_t channel = 0;
    std::span<std::byte> buffer;
    HeatMapDataInfo info = {}; // the reply

    void write(json::Builder params) const override { params["channel"] = channel; }
    void read(json::Value params) override;
    std::uint32_t Deserialize(std::string_view received) override;
};

// An image of brightness: the reply tells of it, the image comes by itself.
struct ReqGetRadiometryYImage : Query<"RadiometryManager.getThermalYImage"> {
    std::int32_t channel = 0;
    std::uint32_t width = 0; // the reply
    std::uint32_t height = 0;
    std::uint32_t length = 0;
    double pts = 0;

    void write(json::Builder params) const override { params["info"]["Channel"] = channel; }
    void read(json::Value params) override;
    bool OnDeserialize(json::Value reply) override;
};

struct CReqRadiometryGetCurTemperAll : Listing<"RadiometryManager.getCurTemperAll"> {
    std::int32_t channel = 0;
    std::uint32_t most = 512;                // that are wanted
    std::vector<RadiometryTemperInfo> infos; // the reply

    void write(json::Builder params) const override { params["channel"] = channel; }
    void read(json::Value params) override;
};

struct CReqRadiometryGetTemper : Query<"RadiometryManager.getTemper"> {
    std::int32_t channel = 0;
    std::int32_t presetId = 0;
    std::int32_t ruleId = 0;
    std::int32_t type = 0; // 1 Spot, 2 Area, 3 Line
    std::string name;
    RadiometryTemper temper = {}; // the reply

    void write(json::Builder params) const override;
    bool complete(json::Value params) const override { return params["TempInfo"].present(); }
    void read(json::Value params) override;
};

struct RadiometryAlarmSetting {
    std::int32_t id = 0;
    bool enable = false;
    std::string result;           // of TemperatureResultNames
    std::string alarmCondition;   // of TemperatureConditionNames
    std::int32_t slopeResult = 0; // 1 Aver, 2 Max, 3 Min
    float threshold = 0;
    float hysteresis = 0;
    std::int32_t duration = 0;
    float preThreshold = 0;
    std::uint32_t preDuration = 0;
};

struct CReqSetRadiometryRule : Request<"RadiometryManager.setRule"> {
    std::int32_t channel = 0;
    std::int32_t presetId = 0;
    std::int32_t ruleId = 0;
    std::string name;
    std::string type; // of MeterTypeNames
    std::string areaSubType;
    bool enable = false;
    std::int32_t t = 0;
    std::vector<IntPoint> coordinates;
    std::vector<RadiometryAlarmSetting> alarmSettings;

    bool localEnable = false; // the object has values of its own
    float objectEmissivity = 0;
    std::uint32_t objectDistance = 0;
    float distanceDecimalPart = 0;
    float reflectedTemp = 0;

    void write(json::Builder params) const override;
};

struct UltravioletRule {
    bool enable = false;
    std::uint32_t ruleId = 0;
    Rect area = {};
};

struct CSetUltravioletRuleParams : Request<"RadiometryManager.setUltravioletRuleParams", resultRequired> {
    std::vector<UltravioletRule> rules;

    void write(json::Builder params) const override;
};

struct CGetUltravioletRulePhotonsNums : Listing<"RadiometryManager.getUltravioletRulePhotonsNums"> {
    UltravioletPhotons photons = {}; // the reply

    void read(json::Value params) override;
};

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field radiometryTemper[] = {2 * text(16), text(64), 8 * u32, array(1016, u8)};
inline constexpr Field ultravioletPhotons[] = {u32, array(10 * 1032 / 4, u32)};

template <>
inline constexpr Layout layoutOf<RadiometryTemper> = radiometryTemper;
template <>
inline constexpr Layout layoutOf<UltravioletPhotons> = ultravioletPhotons;

} // namespace devcodec::versions
