// The families of configurations about thermal cameras, smart home, network applications and door stations.

#include "config/service/families.h"

namespace devcodec::config::service {

namespace {

const Family* const families[] = {
    &accessTerminals, &alarmPanels,  &basics,          &doorStations,  &eventSnapshots,
    &localDisplay,    &locations,    &mobileTerminals, &overlays,      &panTilts,
    &parkingSpaces,   &radars,       &radiometry,      &remoteCameras, &smartHome,
    &sounds,          &thermography, &videoAdaptation, &webAccess,     &wireless,
};

} // namespace

const Area area = {families};

} // namespace devcodec::config::service
