// The families of configurations about video analyse and video diagnosis.

#include "config/analyse/families.h"

namespace devcodec::config::analyse {

namespace {

const Family* const families[] = {
    &analyseSources, &calibrationTables, &caps,        &diagnoses,      &generalReplies,   &modules, &rules,
    &scenes,         &trackScenes,       &trafficFlow, &trafficGlobals, &trafficSnapshots, &videoIn,
};

} // namespace

const Area area = {families};

} // namespace devcodec::config::analyse
