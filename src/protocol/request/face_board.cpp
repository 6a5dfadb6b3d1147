#include "protocol/request/face_board.h"

namespace devcodec {

namespace {

constexpr std::string_view ledNames[] = {"", "Net", "Power", "Info", "Alarm"};

constexpr std::string_view switchNames[] = {"Off", "On", "OnFault"};
constexpr std::string_view currentNames[] = {"", "OverCurrent", "Normal", "UnderCurrent"};
constexpr std::string_view voltageNames[] = {"", "OverVoltage", "Normal", "UnderVoltage"};

constexpr std::string_view existNames[] = {"", "Exist", "Missing"};
constexpr std::string_view batteryNames[] = {"", "Normal", "Low"};
constexpr std::string_view batteryTemperNames[] = {"",           "LowTemper",  "NormalTemper",
                                                   "HighTemper", "OverTemper", "AbnormalTemper"};

constexpr auto inkScreenConfig = [](auto& io, auto& r) {
    io.text("name", r.stuMode.szName);
    io.num("type", r.stuMode.nType);
    io.text("text", r.szText);
};

constexpr auto powerItem = [](const Reader& io, FaceBoardPowerItem& r) {
    io.word("Switch", r.emSwitch, switchNames);
    io.word("CurrentState", r.emCurrentState, currentNames);
    io.word("VoltageState", r.emVoltageState, voltageNames);
};

constexpr auto batteryItem = [](const Reader& io, FaceBoardBatteryItem& r) {
    io.num("Percent", r.nPercent);
    io.flag("Charging", r.bCharging);
    io.word("BatExist", r.emExist, existNames);
    io.word("State", r.emState, batteryNames);
    io.num("Voltage", r.fVoltage);
    io.word("TemperState", r.emTemperState, batteryTemperNames);
    io.num("batteryHealthy", r.nHealthy);
    io.num("ChargingRate", r.nChargingRate);
    io.num("disChargingRate", r.nDischargingRate);
    io.num("batteryLife", r.nLife);
    io.flag("bSolarControllerConnected", r.bSolarControllerConnected);
    io.num("Temperature", r.fTemperature);
};

// {"CPU": 2400, "Cabinet": 1200}
template <class Record, class Number>
void readReadings(json::Value readings, std::vector<Record>& records, Number Record::*number) {
    records.clear();
    readings.members([&](std::string_view name, json::Value reading) {
        if (reading.isNull()) return;
        Record& record = records.emplace_back();
        versions::clear(record);
        text::toLocal(name, record.szName);
        record.*number = reading;
    });
}

} // namespace

void CReqSetLedMode::write(json::Builder params) const {
    const Writer io(params);
    io.word("LedType", led, ledNames);
    io.num("Mode", mode, Absent{-1});
}

void CReqFaceBoardGetInkScreenCaps::read(json::Value params) {
    readRecord(params, caps, [](const Reader& io, FaceBoardInkScreenCaps& r) {
        io.list("Modes", r.stuModes, r.nModeNum, [](const Reader& item, FaceBoardInkScreenMode& mode) {
            item.text("name", mode.szName);
            item.num("types", mode.nType);
        });
    });
}

void CReqGetFaceBoardInkScreenConfig::read(json::Value params) {
    readRecord(params, config, inkScreenConfig);
}

void CReqSetFaceBoardInkScreenConfig::write(json::Builder params) const {
    const Writer io(params);
    inkScreenConfig(io, config);
}

bool CReqWriteFaceBoardCardInfo::OnDeserialize(json::Value reply) {
    errorCode = reply["error"]["code"];
    errorMessage = reply["error"]["message"].text();
    return reply["result"].flag();
}

void CReqGetFanSpeed::read(json::Value params) {
    readReadings(params["speed"], fans, &FaceBoardFanSpeed::nSpeed);
}

void CReqGetTemperature::read(json::Value params) {
    readReadings(params["temperature"], temperatures, &FaceBoardTemperature::fTemperature);
}

void CReqGetPowerState::read(json::Value params) {
    readObjects(params["state"]["Power"], power, powerItem);
    readObjects(params["state"]["Battery"], batteries, batteryItem);
}

} // namespace devcodec
