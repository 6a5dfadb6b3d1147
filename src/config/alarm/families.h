// The families of this area; table.cpp lists them.
#pragma once

#include "config/catalogue.h"

namespace devcodec::config::alarm {

extern const Family linkedAlarms;
extern const Family alarmInputs;
extern const Family alarmOutputs;

} // namespace devcodec::config::alarm
