// Devices that move: in vehicles, and with the police.

#include "config/configuration.h"

#include <devcodec/config/mobile_terminal.h>

namespace devcodec::config {

namespace {

constexpr auto vehicle = [](auto& io, auto& r) { io.text("PlateNumber", r.PlateNumber); };

constexpr auto idling = [](auto& io, auto& r) {
    io.num("IdlingTimeThreshold", r.IdlingTimeThreshold);
    io.num("SpeedThreshold", r.SpeedThreshold);
};

constexpr auto driving = [](auto& io, auto& r) {
    io.num("AccelerationThreshold", r.AccelerationThreshold);
    io.num("DecelerationThreshold", r.DecelerationThreshold);
};

constexpr auto identity = [](auto& io, auto& r) {
    io.text("Serial", r.Serial);
    io.text("Mode", r.Mode);
    io.text("Resolution", r.Resolution);
    io.text("CameraID", r.CameraID);
};

constexpr auto policeMap = [](auto& io, auto& r) { io.texts(self, r.Items, r.ItemNum); };

constexpr Reading each = tableOf(Records::nested);
constexpr Writing together = rootOf(Root::perRecord);

constexpr Configuration rows[] = {
    {"Vehicle", codec<VehicleConfig>(vehicle), each, together},
    {"IdlingTime", codec<IdlingTimeConfig>(idling), each, together},
    {"CarDiverState", codec<CarDiverStateConfig>(driving), each, together},
    {"DeviceInfo", readOnly<DeviceInfoConfig>(identity), each},
    {"PoliceMap", codec<PoliceMapConfig>(policeMap), tableOf(anArray), rootOf(Root::one)},
};

} // namespace

extern const Family mobileTerminalTables = {rows};

} // namespace devcodec::config
