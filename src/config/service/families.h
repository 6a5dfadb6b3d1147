// The families of this area; table.cpp lists them.
#pragma once

#include "config/catalogue.h"

namespace devcodec::config::service {

extern const Family accessTerminals;
extern const Family alarmPanels;
extern const Family basics;
extern const Family doorStations;
extern const Family eventSnapshots;
extern const Family localDisplay;
extern const Family locations;
extern const Family mobileTerminals;
extern const Family overlays;
extern const Family panTilts;
extern const Family parkingSpaces;
extern const Family radars;
extern const Family radiometry;
extern const Family remoteCameras;
extern const Family smartHome;
extern const Family sounds;
extern const Family thermography;
extern const Family videoAdaptation;
extern const Family webAccess;
extern const Family wireless;

} // namespace devcodec::config::service
