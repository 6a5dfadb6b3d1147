// The families of this area; table.cpp lists them.
#pragma once

#include "config/catalogue.h"

namespace devcodec::config::media {} // namespace devcodec::config::media
