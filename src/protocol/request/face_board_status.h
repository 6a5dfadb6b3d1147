// What face boards tell of their parts, of their power and of the weather around them, and what they are
// asked for it.
//
// All of these are descriptions of "params" (protocol/convert/members.h). The layer above the
// library sends and reads them.
#pragma once

#include "protocol/convert/members.h"

#include <string>
#include <vector>

namespace devcodec {

inline constexpr std::string_view BoardPartNames[] = {"",          "All",  "Power",     "Cabinet", "Global",
                                                      "Mainboard", "Card", "Backboard", "CPU"};
inline constexpr std::string_view FanPartNames[] = {"All", "CPU", "Cabinet", "Mainboard", "Power"};
inline constexpr std::string_view BoardTemperatureUnitNames[] = {"Centigrade", "Fahrenheit", "Kelvin"};

// Which part is meant; some questions know the CPU only.
inline constexpr auto boardPart = [](auto& io, auto& part) { io.word("type", part, BoardPartNames); };
inline constexpr auto fanPart = [](auto& io, auto& part) { io.word("type", part, FanPartNames); };
inline void PacketCpuPart(json::Builder params) { params["type"] = "CPU"; }

// Only the parts that were sent, in the order of BoardPartNames.
struct BoardTemperatures {
    std::uint32_t part = 0;
    std::vector<float> values;
};
inline void ParseBoardTemperatures(json::Value params, std::vector<BoardTemperatures>& parts) {
    parts.clear();
    const Reader info(params["info"]);
    for (std::uint32_t part = 2; part < std::size(BoardPartNames); ++part)
        if (info.isSent(BoardPartNames[part]))
            info.nums(BoardPartNames[part], parts.emplace_back(BoardTemperatures{part, {}}).values);
}

struct BoardFanSpeeds { // -1 for a fan that tells none
    std::vector<std::int32_t> cpu;
    std::vector<std::int32_t> cabinet;
    std::vector<std::int32_t> mainboard;
    std::vector<std::int32_t> power;
};
inline void ParseBoardFanSpeeds(json::Value params, BoardFanSpeeds& fans) {
    const auto read = [&](const char* part, std::vector<std::int32_t>& speeds) {
        speeds.clear();
        for (const json::Value speed : params["info"][part])
            speeds.push_back(speed.present() ? speed.i32() : -1);
    };
    read("CPU", fans.cpu);
    read("Cabinet", fans.cabinet);
    read("Mainboard", fans.mainboard);
    read("Power", fans.power);
}

using ValueMatrix = std::vector<std::vector<double>>;
inline void ParseValueMatrix(json::Value params, ValueMatrix& rows) { // a row without values keeps its place
    rows.clear();
    for (const json::Value row : params["info"]["Value"]) Reader(row).nums(self, rows.emplace_back());
}

struct PowerStatistic {
    std::string time;
    float value = 0;
    std::vector<std::uint32_t> generation; // by the hour
    std::vector<std::uint32_t> consumption;
    std::vector<std::uint32_t> remaining;
};
inline constexpr auto powerStatistic = [](auto& io, auto& r) {
    io.text("Time", r.time);
    io.num("Value", r.value);
    io.inside("PowerMaintenanceInfo", [&](auto& info) {
        info.nums("PowerGeneration", r.generation);
        info.nums("PowerConsumption", r.consumption);
        info.nums("RemainingPower", r.remaining);
    });
};
inline constexpr auto powerStatistics = [](auto& io, auto& statistics) {
    io.list("StatisticInfo", statistics, powerStatistic);
};

struct WeatherInfo {
    float windSpeed = 0;
    float windDirection = 0;
    float humidity = 0;
    float temperature = 0;
    float airPressure = 0;
    float sunBathe = 0;
};
inline constexpr auto weatherInfo = [](auto& io, auto& r) {
    io.inside("info", [&](auto& info) {
        info.num("WindSpeed", r.windSpeed);
        info.num("WindDirection", r.windDirection);
        info.num("Humidity", r.humidity);
        info.num("Temperture", r.temperature); // as devices write it
        info.num("AirPressure", r.airPressure);
        info.num("SunBathe", r.sunBathe);
    });
};

struct HeaterCaps {
    bool support = false;
    bool supportAutoClose = false;
    std::vector<std::string> types;
    std::vector<std::string> modes;
    bool supportManualControl = false;
    std::int32_t manualControlPeriod[2] = {};
    std::int32_t lowRange[2] = {};
    std::int32_t highRange[2] = {};
};
inline constexpr auto heaterCaps = [](auto& io, auto& r) {
    io.flag("Support", r.support);
    io.flag("SupportAutoClose", r.supportAutoClose);
    io.texts("SupportTypes", r.types);
    io.texts("Mode", r.modes);
    io.flag("SupportManualControl", r.supportManualControl);
    io.nums("ManualControlPeriod", r.manualControlPeriod);
    io.inside("HeaterTempRange", [&](auto& range) {
        range.nums("LowRange", r.lowRange);
        range.nums("HighRange", r.highRange);
    });
};

struct DevicePowerCaps {
    bool hasBattery = false;
    bool powerVoltageDetect = false;
    bool hasTemperatures = false;
    bool hasOSDTemperatureUnit = false;
    std::vector<std::uint32_t> units; // of BoardTemperatureUnitNames
    bool supportDevStateLight = false;
    bool waterLevelDetect = false;
    std::optional<HeaterCaps> heater;
};
inline void ParseDevicePowerCaps(json::Value params, DevicePowerCaps& r) {
    r = {};
    const Reader io(params["caps"]);
    io.flag("HasBattery", r.hasBattery);
    io.flag("PowerVoltageDetect", r.powerVoltageDetect);
    r.hasTemperatures = io.isSent("Temperatures");
    r.hasOSDTemperatureUnit = io.isSent("OSDTemperatureUnit");
    io.words("OSDTemperatureUnit", r.units, BoardTemperatureUnitNames);
    io.flag("SupportDevStateLight", r.supportDevStateLight);
    io.flag("WaterLevelDetect", r.waterLevelDetect);
    io.object("PtzHeater", r.heater, heaterCaps);
}

struct InfoCommand {
    std::uint32_t typeID = 0;
    std::uint32_t command = 0;
};
inline constexpr auto infoCommands = [](auto& io, auto& commands) {
    io.list("Info", commands, [](auto& item, auto& r) {
        item.num("TypeId", r.typeID);
        item.num("Cmd", r.command);
    });
};

struct ReportCondition {
    std::string type;
    std::string date;
    std::string reportType;
};
inline constexpr auto reportCondition = [](auto& io, auto& r) {
    io.inside("Condition", [&](auto& condition) {
        condition.text("Type", r.type);
        condition.text("Date", r.date);
        condition.text("ReportType", r.reportType);
    });
};

} // namespace devcodec
