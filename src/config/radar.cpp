// Radars that measure speed, and lasers that measure distance.

#include "config/configuration.h"

#include <devcodec/config/radar.h>

namespace devcodec::config {

namespace {

// Converts the settings of a speed radar, two limits for measuring speed, and the switches of a
// distance laser. Only the radar has rules of its own: LowSpeedTrigger and SpeedLimitForSize
// decide which speeds are read or written, and the same conditions hold in both directions. Each
// speed is one item of an array, reached through the local lambda speed.
constexpr auto vireoRadar = []<class Io>(Io& io, auto& r) {
    io.num("Angle", r.Angle);
    io.flag("LowSpeedTrigger", r.LowSpeedTrigger);
    io.flag("SpeedLimitForSize", r.SpeedLimitForSize);
    io.text("Name", r.Name);
    io.num("Sensitivity", r.Sensitivity);
    io.num("DetectMode", r.DetectMode, Default{-1});

    // These are positions in the arrays, 0 for low and 1 for normal, on the device as in the
    // record, so their order matters.
    enum { low, normal };
    const auto speed = [&](const char* key, auto& speeds, int which) {
        // Wraps the single array item in an Io of its own; self then stands for that item where a
        // key would be.
        Io(io.json[key][which]).num(self, speeds[which]);
    };
    speed("SmallCarTriggerSpeed", r.SmallCarTriggerSpeed, normal);
    speed("SmallCarSpeedLimit", r.SmallCarSpeedLimit, normal);
    // Both flags must be handled above, as a read decides here by the values it has just stored.
    if (r.LowSpeedTrigger) {
        speed("SmallCarTriggerSpeed", r.SmallCarTriggerSpeed, low);
        speed("SmallCarSpeedLimit", r.SmallCarSpeedLimit, low);
    }
    if (r.SpeedLimitForSize) {
        speed("MediumCarTriggerSpeed", r.MediumCarTriggerSpeed, normal);
        speed("MediumCarSpeedLimit", r.MediumCarSpeedLimit, normal);
        speed("BigCarTriggerSpeed", r.BigCarTriggerSpeed, normal);
        speed("BigCarSpeedLimit", r.BigCarSpeedLimit, normal);
    }
    // Low speeds of medium and big cars exist for the limits but not for the triggers. With both
    // flags on, 2 + 2 + 4 + 2 = 10 speeds are handled.
    if (r.LowSpeedTrigger && r.SpeedLimitForSize) {
        speed("MediumCarSpeedLimit", r.MediumCarSpeedLimit, low);
        speed("BigCarSpeedLimit", r.BigCarSpeedLimit, low);
    }
};

constexpr auto speedMeasure = [](auto& io, auto& r) {
    io.num("SpeedMeasureLimit", r.SpeedMeasureLimit);
    io.num("SpeedUpperLimit", r.SpeedUpperLimit);
};

constexpr auto distanceMeasure = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.flag("EncodeBlend", r.EncodeBlend);
};

constexpr Configuration rows[] = {
    {"VireoRadar", codec<VireoRadarConfig>(vireoRadar), tableOf(Records::nested), rootOf(Root::perRecord)},
    {"RadarSpeedMeasure", codec<RadarSpeedMeasureConfig>(speedMeasure), tableOf(anObject), rootOf(Root::one)},
    {"LaserDistMeasure", codec<LaserDistMeasureConfig>(distanceMeasure), tableOf(Records::nested),
     rootOf(Root::perRecord)},
};

} // namespace

extern const Family radarTables = {rows};

} // namespace devcodec::config
