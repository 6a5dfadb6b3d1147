// The families of configurations about recording, storage, access control and traffic devices.

#include "config/storage/families.h"

namespace devcodec::config::storage {

namespace {

// Names that the library knows but cannot convert yet. A codec takes its name out of here.
constexpr Configuration awaitedNames[] = {
    {"WorkState"},
    {"ParkingSpaceScreen"},
    {"ParkingSpaceCellStatus"},
    {"AutoStartupDelay"},
    {"AccessControlGeneral"},
    {"AccessControl"},
    {"AccessTimeSchedule"},
    {"RecordFinder.getCaps"},
    {"TrafficStrobe"},
    {"TrafficVoiceBroadcast"},
    {"ECKConfig"},
    {"LanesStateReport"},
    {"OpenDoorGroup"},
    {"OpenDoorRoute"},
    {"GuideScreen"},
    {"RainBrushMode"},
    {"AccessWorkMode"},
    {"AccessControlTextDisplay"},
    {"SmartHomeSceneList"},
    {"AccessOEMSettings"},
    {"ThermDenoise"},
    {"ConstantLamp"},
    {"TrafficIO"},
    {"AccessDoorStatus"},
};
const Family awaited = {awaitedNames};

const Family* const families[] = {
    &nas, &record, &disks, &places, &burning, &awaited,
};

} // namespace

const Area area = {families};

} // namespace devcodec::config::storage
