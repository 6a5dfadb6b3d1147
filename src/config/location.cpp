// Where a device stands, and which places its pictures show.

#include "config/configuration.h"

#include <devcodec/config/location.h>

namespace devcodec::config {

namespace {

constexpr auto location = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.num("Longitude", r.Longitude);
    io.num("Latitude", r.Latitude);
    io.num("Altitude", r.Altitude);
    io.num("SurfaceHeight", r.SurfaceHeight);
};

constexpr auto point = [](auto& io, auto& r) {
    io.num("Height", r.Height);
    io.num("Width", r.Width);
    io.nums("Position", r.Position);
    io.nums("Location", r.Location);
    io.num("HFOV", r.HFOV);
    io.num("VFOV", r.VFOV);
};
constexpr auto bothPictures = [](auto& io, auto& points) { io.list(self, points, point); };

constexpr auto place = [](auto& io, auto& r) {
    io.num("ID", r.ID);
    io.text("Name", r.Name);
    io.flag("Enable", r.Enable);
    io.num("Longitude", r.Longitude);
    io.num("Latitude", r.Latitude);
    io.num("Altitude", r.Altitude);
    io.list("CalibrateInfo", r.CalibrateInfo, r.CalibrateInfoNum, bothPictures);
};
constexpr auto calibration = [](auto& io, auto& r) {
    io.num("VisualMaxHFOV", r.VisualMaxHFOV);
    io.num("VisualMaxVFOV", r.VisualMaxVFOV);
    io.num("ThermoMaxHFOV", r.ThermoMaxHFOV);
    io.num("ThermoMaxVFOV", r.ThermoMaxVFOV);
    io.list("Info", r.Info, r.InfoNum, place);
};

constexpr Configuration rows[] = {
    {"DevLocation", codec<DevLocationConfig>(location), tableOf(Records::nested), rootOf(Root::perRecord)},
    {"LocationCalibrate", codec<LocationCalibrateConfig>(calibration), tableOf(Records::nested),
     rootOf(Root::perRecord)},
};

} // namespace

extern const Family locationTables = {rows};

} // namespace devcodec::config
