// Equipment that is attached to a device: lamps, air conditioners, fuel tanks, serial lines, traffic devices.

#include "config/device/families.h"
#include "utils/words.h"

#include <devcodec/config/equipment.h>

#include <span>

namespace devcodec::config::device {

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

// The table is one channel's list, or a list of them. A channel without lights keeps its place.
std::int32_t parseLighting(const Configuration&, const char* text, void* output, std::uint32_t size,
                           std::uint32_t* returned) {
    const std::span channels(static_cast<CFG_LIGHTING_INFO*>(output), size / sizeof(CFG_LIGHTING_INFO));
    const json::Document reply = readReply(text, Result::required);
    const json::Value table = reply["params"]["table"];
    if (channels.empty() || !table.isArray() || table.size() == 0) return 0;

    const bool several = table[0].isArray();
    const std::size_t count = several ? table.size(channels.size()) : 1;
    for (std::size_t i = 0; i < count; ++i) {
        const Reader io(several ? table[i] : table, Missing::cleared);
        lighting(io, channels[i]);
    }
    if (returned) *returned = static_cast<std::uint32_t>(count * sizeof(CFG_LIGHTING_INFO));
    return 1;
}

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
    {"Lighting", codec<CFG_LIGHTING_INFO>(lighting), {}, {.root = Root::perRecord}, parseLighting},
    {"AirCondition", codec<CFG_AIR_CONDITION_INFO>(airConditioners), {.clear = Clear::nothing}},
    {"OilMassInfo", codec<CFG_OIL_MASS_INFO>(fuelTank), {.clear = Clear::nothing}},
    {"CommSubscribe", codec<CFG_COMM_SUBSCRIBE_INFO>(subscriptions), {.clear = Clear::nothing}},
    {"trafficSnap.getDeviceStatus",
     readOnly<NET_TRAFFIC_DEVICE_STATUS_INFO>(trafficDevices),
     {.clear = Clear::nothing,
      .source = "status",
      .noTable = NoTable::noRecord,
      .types = anArray,
      .otherType = NoTable::noRecord}},
};

} // namespace

const Family equipment = {rows};

} // namespace devcodec::config::device
