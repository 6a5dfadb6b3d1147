// The families of this area; table.cpp lists them.
#pragma once

#include "config/catalogue.h"

namespace devcodec::config::alarm {

extern const Family linkedAlarms;

} // namespace devcodec::config::alarm
