// Equipment that is attached to a device: lamps, air conditioners, fuel tanks, serial lines, traffic devices.

#include "config/configuration.h"
#include "protocol/names/device_words.h"

#include <devcodec/config/equipment.h>

namespace devcodec::config {

namespace {

constexpr auto lamp = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.num("Light", r.nLight);
    io.num("Angle", r.nAngle);
};
constexpr auto lightingItem = [](auto& io, auto& r) {
    io.num("Correction", r.nCorrection);
    io.num("Sensitive", r.nSensitive);
    io.word("Mode", r.emMode, LightingModeNames);
    io.list("NearLight", r.stuNearLight, r.nNearLightNum, lamp);
    io.list("FarLight", r.stuFarLight, r.nFarLightNum, lamp);
};
constexpr auto lighting = [](auto& io, auto& r) {
    io.list(self, r.stuLighting, r.nLightingNum, lightingItem);
};

constexpr std::string_view stateNames[] = {"Close", "Open"};
constexpr std::string_view modeNames[] = {"", "Auto", "Hot", "Cold", "Wet", "Wind"};
constexpr std::string_view windModeNames[] = {"", "Stop", "Auto", "High", "Middle", "Low"};

constexpr auto airConditioner = [](auto& io, auto& r) {
    io.text("DeviceID", r.szDeviceID);
    io.text("Name", r.szName);
    io.text("Brand", r.szBrand);
    io.inside("Comm", [&](auto& line) { line.nums("Address", r.nAddress, r.nAddressNum); });
    io.word("State", r.emState, stateNames, {.anyCase = true});
    io.num("Range", r.nRange);
    io.word("Mode", r.emMode, modeNames, {.anyCase = true});
    io.word("WindMode", r.emWindMode, windModeNames, {.anyCase = true});
};
constexpr auto airConditioners = [](auto& io, auto& r) {
    io.list(self, r.stuAirCondition, r.nAirConditionNum, airConditioner);
};

constexpr auto fuelTank = [](auto& io, auto& r) {
    io.num("TankVolume", r.nTankVolume);
    io.num("NotifyInterval", r.nNotifyInterval);
    io.num("LowOil", r.nLowOil);
    io.num("AlarmInterval", r.nAlarmInterval);
    io.num("TankHeight", r.nTankHeight);
    io.flag("Enable", r.bEnable);
    io.num("AbnormalOilLiter", r.nAbnormalOilLiter);
    io.num("AbnormalOilTime", r.nAbnormalOilTime);
    io.num("SpareHeight", r.dbSpareHeight);
};

constexpr auto readCycle = [](auto& io, auto& cycle) { io.num("ReadCycle", cycle); };
constexpr auto subscriptions = [](auto& io, auto& r) { io.list(self, r.nReadCycle, r.nNum, readCycle); };

constexpr auto trafficDevice = [](auto& io, auto& r) {
    io.text("Type", r.szType);
    io.text("SerialNo", r.szSerialNo);
    io.text("Vendor", r.szVendor);
    io.num("WokingState", r.nWorkingState); // as devices write it
    io.as("LightState", r.byLightState, natural);
};
constexpr auto trafficDevices = [](auto& io, auto& r) { io.list(self, r.stuStatus, r.nNum, trafficDevice); };

constexpr Configuration rows[] = {
    {"Lighting",
     codec<CFG_LIGHTING_INFO>(lighting),
     {.clear = Clear::members, .records = Records::lists},
     {.root = Root::perRecord}},
    {"AirCondition", codec<CFG_AIR_CONDITION_INFO>(airConditioners), {.clear = Clear::nothing}},
    {"OilMassInfo", codec<CFG_OIL_MASS_INFO>(fuelTank), {.clear = Clear::nothing}},
    {"CommSubscribe", codec<CFG_COMM_SUBSCRIBE_INFO>(subscriptions), {.clear = Clear::members}},
    {"trafficSnap.getDeviceStatus",
     readOnly<NET_TRAFFIC_DEVICE_STATUS_INFO>(trafficDevices),
     {.clear = Clear::members,
      .source = "status",
      .noTable = NoTable::noRecord,
      .types = anArray,
      .otherType = NoTable::noRecord}},
};

} // namespace

extern const Family equipmentTables = {rows};

} // namespace devcodec::config
