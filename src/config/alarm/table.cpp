// The families of configurations about alarms, their inputs, outputs and linkage.

#include "config/alarm/families.h"

namespace devcodec::config::alarm {

namespace {

const Family* const families[] = {
    &linkedAlarms, &alarmInputs,     &alarmOutputs, &alarmPanels,   &alarmCentres,
    &alarmCaps,    &motionDetection, &supplyAlarms, &vehicleAlarms,
};

} // namespace

const Area area = {families};

} // namespace devcodec::config::alarm
