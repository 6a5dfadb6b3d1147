// The devices that this device is a client of.

#include "protocol/convert/remote_device.h"

#include "config/device/families.h"

namespace devcodec::config::device {

namespace {

constexpr Configuration rows[] = {
    {"RemoteDevice", keyedBy<&RemoteDeviceConfigInfo::szID>(codec<RemoteDeviceConfigInfo>(remoteDevice)),
     tableOver(Records::named, anObject), rootOf(Root::named)},
};

} // namespace

const Family remoteDevices = {rows};

} // namespace devcodec::config::device
