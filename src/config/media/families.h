// The families of this area; table.cpp lists them.
#pragma once

#include "config/catalogue.h"

namespace devcodec::config::media {

extern const Family audio;
extern const Family composition;
extern const Family encode;
extern const Family encodeCapabilities;
extern const Family image;
extern const Family lightsAndStations;
extern const Family monitorWalls;
extern const Family recordBackup;
extern const Family streamSettings;
extern const Family videoInput;
extern const Family videoOutput;
extern const Family videoWidget;

} // namespace devcodec::config::media
