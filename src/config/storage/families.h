// The families of this area; table.cpp lists them.
#pragma once

#include "config/catalogue.h"

namespace devcodec::config::storage {} // namespace devcodec::config::storage
