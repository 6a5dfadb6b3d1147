// All configurations that the library serves, by area. An area's table.cpp lists its families.
#pragma once

#include "config/configuration.h"

namespace devcodec::config {

struct Area {
    std::span<const Family* const> families;
};

namespace alarm {
extern const Area area;
}
namespace device {
extern const Area area;
}
namespace media {
extern const Area area;
}
namespace storage {
extern const Area area;
}
namespace analyse {
extern const Area area;
}
namespace service {
extern const Area area;
}

// Every configuration, sorted by name without regard to ASCII case.
std::span<const Configuration* const> catalogue();

} // namespace devcodec::config
