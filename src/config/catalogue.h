// All configurations that the library serves.
#pragma once

#include "config/configuration.h"

namespace devcodec::config {

// Every configuration, sorted by name without regard to ASCII case.
std::span<const Configuration* const> catalogue();

} // namespace devcodec::config
