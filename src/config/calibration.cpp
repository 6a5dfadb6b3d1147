// Calibration by scene and preset of the camera.

#include "config/calibration.h"

#include "config/configuration.h"

#include <algorithm>

namespace devcodec::config {

namespace {

// Devices tell positions as parts of the whole way: of a turn, of half a turn up or down, of the zoom.
constexpr double halfTurn = 1800;
constexpr double fullZoom = 128;
constexpr Both position{
    [](json::Value value, VideoAnalyseCalibrateInfo& r) {
        if (!value.isArray() || value.size() != 3) return;
        const auto within = [](double part, double least) { return part >= least && part <= 1; };
        const double pan = value[0].real(), tilt = value[1].real(), zoom = value[2].real();
        const double up = tilt * -halfTurn;
        r.Pan =
            within(pan, -1) ? static_cast<std::int32_t>(pan * halfTurn + (pan < 0 ? 2 * halfTurn : 0.5)) : 0;
        r.Tilt = within(tilt, -1) ? static_cast<std::int32_t>(up + (up < 0 ? -0.5 : 0.5)) : 0;
        r.Zoom = within(zoom, 0) ? static_cast<std::int32_t>(zoom * fullZoom + 0.5) : 0;
    },
    [](json::Builder to, const VideoAnalyseCalibrateInfo& r) {
        const double turned = r.Pan < halfTurn ? r.Pan : r.Pan - 2 * halfTurn;
        to[0] = r.Pan >= 0 && r.Pan <= 2 * halfTurn ? turned / halfTurn : 0.0;
        to[1] = r.Tilt >= -halfTurn && r.Tilt <= halfTurn ? r.Tilt / -halfTurn : 0.0;
        to[2] = r.Zoom >= 0 && r.Zoom <= fullZoom ? r.Zoom / fullZoom : 0.0;
    }};

constexpr auto calibration = []<class Io>(Io& io, auto& r) {
    io.num("SceneID", r.SceneID);
    io.num("PtzPresetID", r.PtzPresetID);
    if constexpr (Io::reading) r.HasCalibrateArea = io.json["CalibrateArea"].present();
    io.object("CalibrateArea", r.CalibrateArea, calibrateAreas);
    io.as("Position", r, position);
};
constexpr auto calibrations = []<class Io>(Io& io, auto& r) -> bool {
    std::int32_t count = r.Count;
    if constexpr (Io::reading) {
        count = std::min(r.Capacity, io.json.size());
        for (std::int32_t i = 0; i < count; ++i)
            if (io.json[i].isArray()) return false; // or null: no calibration
    }
    if (count > 0 && !r.Items) return false;
    io.list(self, callers(r.Items, count), r.Count, calibration);
    return true;
};

constexpr Configuration rows[] = {
    {"VideoAnalyseCalibrate",
     codec<CalibrateListBuffer>(calibrations),
     {.clear = Clear::nothing, .result = Result::notFalse, .noTable = NoTable::passedOver, .types = anArray}},
};

} // namespace

extern const Family calibrationTables = {rows};

} // namespace devcodec::config
