// The families of this area; table.cpp lists them.
#pragma once

#include "config/catalogue.h"

namespace devcodec::config::service {

extern const Family basics;
extern const Family thermography;

} // namespace devcodec::config::service
