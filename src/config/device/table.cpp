// The families of configurations about the device itself, its network, PTZ and intercom.

#include "config/device/families.h"

namespace devcodec::config::device {

namespace {

const Family* const families[] = {
    &alarmResponse, &audioControl, &capabilities, &deviceInfo,  &enclosures,
    &equipment,     &intercom,     &lens,         &lightingV2,  &locale,
    &maintenance,   &masterSlave,  &messages,     &network,     &networkServices,
    &peripherals,   &ptz,          &ptzCaps,      &ptzMovement, &registration,
    &remoteDevices, &remoteInputs, &splitTours,   &statistics,  &streaming,
};

} // namespace

const Area area = {families};

} // namespace devcodec::config::device
