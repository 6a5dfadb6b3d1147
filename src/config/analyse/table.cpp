// The families of configurations about video analyse and video diagnosis.

#include "config/analyse/families.h"

namespace devcodec::config::analyse {

namespace {

// Names that the library knows but cannot convert yet. A codec takes its name out of here.
constexpr Configuration awaitedNames[] = {{"VideoInAnalyseRule"}};
const Family awaited = {awaitedNames};

const Family* const families[] = {
    &analyseSources, &calibrationTables, &caps,        &diagnoses,      &generalReplies,   &modules, &rules,
    &scenes,         &trackScenes,       &trafficFlow, &trafficGlobals, &trafficSnapshots, &awaited,
};

} // namespace

const Area area = {families};

} // namespace devcodec::config::analyse
