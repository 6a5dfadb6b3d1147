// The families of this area; table.cpp lists them.
#pragma once

#include "config/catalogue.h"

namespace devcodec::config::analyse {

extern const Family analyseSources;
extern const Family calibrationTables;
extern const Family caps;
extern const Family diagnoses;
extern const Family generalReplies;
extern const Family modules;
extern const Family rules;
extern const Family scenes;
extern const Family trackScenes;
extern const Family trafficFlow;
extern const Family trafficGlobals;
extern const Family trafficSnapshots;
extern const Family videoIn;

} // namespace devcodec::config::analyse
