// The families of this area; table.cpp lists them.
#pragma once

#include "config/catalogue.h"

namespace devcodec::config::device {

extern const Family network;
extern const Family remoteDevices;
extern const Family statistics;
extern const Family streaming;

} // namespace devcodec::config::device
