// The families of configurations about alarms, their inputs, outputs and linkage.

#include "config/alarm/families.h"

namespace devcodec::config::alarm {

namespace {

// Names that the library knows but cannot convert yet. A codec takes its name out of here.
constexpr Configuration awaitedNames[] = {
    {"NoFlyTime"},
    {"LocalExtAlarm"},
};
const Family awaited = {awaitedNames};

const Family* const families[] = {
    &linkedAlarms, &alarmInputs,     &alarmOutputs, &alarmPanels,   &alarmCentres,
    &alarmCaps,    &motionDetection, &supplyAlarms, &vehicleAlarms, &awaited,
};

} // namespace

const Area area = {families};

} // namespace devcodec::config::alarm
