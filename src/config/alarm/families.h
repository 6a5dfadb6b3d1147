// The families of this area; table.cpp lists them.
#pragma once

#include "config/catalogue.h"

namespace devcodec::config::alarm {

extern const Family linkedAlarms;
extern const Family alarmInputs;
extern const Family alarmOutputs;
extern const Family alarmPanels;
extern const Family alarmCentres;
extern const Family alarmCaps;
extern const Family motionDetection;
extern const Family supplyAlarms;
extern const Family vehicleAlarms;

} // namespace devcodec::config::alarm
