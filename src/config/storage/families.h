// The families of this area; table.cpp lists them.
#pragma once

#include "config/catalogue.h"

namespace devcodec::config::storage {

extern const Family nas;
extern const Family record;
extern const Family disks;
extern const Family places;
extern const Family services;
extern const Family burning;
extern const Family doors;
extern const Family passage;
extern const Family trafficControl;

} // namespace devcodec::config::storage
