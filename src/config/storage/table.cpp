// The families of configurations about recording, storage, access control and traffic devices.

#include "config/storage/families.h"

namespace devcodec::config::storage {

namespace {

const Family* const families[] = {
    &nas, &record, &disks, &places, &services, &burning, &doors, &passage, &trafficControl,
};

} // namespace

const Area area = {families};

} // namespace devcodec::config::storage
