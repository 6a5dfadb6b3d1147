// The families of this area; table.cpp lists them.
#pragma once

#include "config/catalogue.h"

namespace devcodec::config::device {

extern const Family alarmResponse;
extern const Family audioControl;
extern const Family capabilities;
extern const Family deviceInfo;
extern const Family enclosures;
extern const Family equipment;
extern const Family intercom;
extern const Family lens;
extern const Family lightingV2;
extern const Family locale;
extern const Family maintenance;
extern const Family masterSlave;
extern const Family messages;
extern const Family network;
extern const Family networkServices;
extern const Family peripherals;
extern const Family ptz;
extern const Family ptzCaps;
extern const Family ptzMovement;
extern const Family registration;
extern const Family remoteDevices;
extern const Family remoteInputs;
extern const Family splitTours;
extern const Family statistics;
extern const Family streaming;

} // namespace devcodec::config::device
