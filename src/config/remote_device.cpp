// The devices that this device is a client of.

#include "protocol/convert/remote_device.h"

#include "config/configuration.h"

namespace devcodec::config {

namespace {

constexpr Configuration rows[] = {
    {"RemoteDevice",
     keyedBy<&RemoteDeviceConfigInfo::szID>(codec<RemoteDeviceConfigInfo>(remoteDeviceOfAnyVersion)),
     tableOver(Records::named, anObject), rootOf(Root::named)},
};

} // namespace

extern const Family remoteDeviceTables = {rows};

} // namespace devcodec::config
