// The families of this area; table.cpp lists them.
#pragma once

#include "config/catalogue.h"

namespace devcodec::config::alarm {} // namespace devcodec::config::alarm
