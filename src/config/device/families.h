// The families of this area; table.cpp lists them.
#pragma once

#include "config/catalogue.h"

namespace devcodec::config::device {

extern const Family alarmResponse;
extern const Family audioControl;
extern const Family capabilities;
extern const Family equipment;
extern const Family locale;
extern const Family maintenance;
extern const Family network;
extern const Family remoteDevices;
extern const Family remoteInputs;
extern const Family statistics;
extern const Family streaming;

} // namespace devcodec::config::device
