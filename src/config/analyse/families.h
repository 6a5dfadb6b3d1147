// The families of this area; table.cpp lists them.
#pragma once

#include "config/catalogue.h"

namespace devcodec::config::analyse {

extern const Family calibrationTables;
extern const Family caps;
extern const Family modules;
extern const Family rules;
extern const Family scenes;
extern const Family trafficFlow;

} // namespace devcodec::config::analyse
