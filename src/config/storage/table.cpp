// The families of configurations about recording, storage, access control and traffic devices.

#include "config/storage/families.h"

namespace devcodec::config::storage {

namespace {

// Names that the library knows but cannot convert yet. A codec takes its name out of here.
constexpr Configuration awaitedNames[] = {
    {"HardDiskTank"},
    {"RaidGroup"},
    {"StoragePoolGroup"},
    {"StoragePositionGroup"},
    {"IpsServer"},
    {"Raid"},
    {"StorageGroup"},
    {"WorkState"},
    {"StorageDevGroup"},
    {"RemoteStorageLimit"},
    {"RecordToGroup"},
    {"RecordStoragePoint"},
    {"MetaDataServer"},
    {"Judicature"},
    {"ParkingSpaceScreen"},
    {"ParkingSpaceCellStatus"},
    {"BurnRecordFormat"},
    {"MultiBurn"},
    {"BurnManager.getCaps"},
    {"SpecialDirectoryDefine"},
    {"AutoStartupDelay"},
    {"AccessControlGeneral"},
    {"AccessControl"},
    {"FileManager.getCaps"},
    {"log.getCaps"},
    {"AccessTimeSchedule"},
    {"RecordFinder.getCaps"},
    {"TrafficStrobe"},
    {"TrafficVoiceBroadcast"},
    {"ECKConfig"},
    {"LanesStateReport"},
    {"OpenDoorGroup"},
    {"OpenDoorRoute"},
    {"BurnPlan"},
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
    &nas,
    &record,
    &awaited,
};

} // namespace

const Area area = {families};

} // namespace devcodec::config::storage
