// The families of this area; table.cpp lists them.
#pragma once

#include "config/catalogue.h"

namespace devcodec::config::media {

extern const Family encode;
extern const Family videoInput;

} // namespace devcodec::config::media
