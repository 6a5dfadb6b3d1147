// The families of this area; table.cpp lists them.
#pragma once

#include "config/catalogue.h"

namespace devcodec::config::analyse {} // namespace devcodec::config::analyse
