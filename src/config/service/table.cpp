// The families of configurations about thermal cameras, smart home, network applications and door stations.

#include "config/service/families.h"

namespace devcodec::config::service {

namespace {

// Names that the library knows but cannot convert yet. A codec takes its name out of here.
constexpr Configuration awaitedNames[] = {
    {"accessControlManager.getCaps"},
    {"ThermometryRule"},
    {"TemperatureStatistics"},
    {"HeatImagingThermometry"},
    {"TrafficSnapMosaic"},
    {"SceneSnapShotWithRule"},
    {"TSPoint"},
    {"VTHNumberInfo"},
    {"ParkingSpaceAccessFilter"},
    {"ParkingSpaceLightGroup"},
    {"CustomAudio"},
    {"VireoRadar"},
    {"G3G4AutoChange"},
    {"CheckCode"},
    {"VSP_PXOWRF"},
    {"PowerUp"},
    {"VideoInDayNight"},
    {"AudioMixChannel"},
    {"AudioTouch"},
    {"VideoMosaic"},
    {"VTHRemoteIPCInfo"},
    {"WLan"},
    {"PSTNPersonServer"},
    {"ArmLink"},
    {"CabinLedTimeSchedule"},
    {"PSTNTestPlan"},
    {"DefenceArmMode"},
    {"SensorMode"},
    {"MasterSlaveGroup"},
    {"MasterSlaveGlobal"},
    {"AlarmLamp"},
    {"RadarSpeedMeasure"},
    {"LaserDistMeasure"},
    {"AtmosphereOSD"},
    {"ParkSpaceOutLight"},
    {"VTOCallInfo"},
    {"Light"},
    {"Curtain"},
    {"FreshAir"},
    {"GroundHeat"},
    {"SceneMode"},
    {"Https"},
    {"NetAutoAdaptEncodeEX"},
    {"NetAutoAdaptEncode"},
    {"FreeCombination"},
    {"PlatformMonitorIPC"},
    {"CallForward"},
    {"DoorBellSound"},
    {"OSDSysAbnormal"},
    {"VideoWidget2"},
    {"VideoWidgetNumberStat"},
    {"PrivacyMasking"},
    {"DeviceInfo"},
    {"PoliceMap"},
    {"SecurityAlarmsPrivacy"},
    {"PwdReset"},
    {"DelayStrategy"},
    {"DropBoxToken"},
    {"IdlingTime"},
    {"CarDiverState"},
    {"Vehicle"},
    {"PtzDevice"},
    {"DevLocation"},
    {"FireWarningExt"},
    {"LocationCalibrate"},
    {"InfraredSet"},
    {"UPnP"},
    {"ESDCommSetting"},
    {"VTOCallLiftInfo"},
};
const Family awaited = {awaitedNames};

const Family* const families[] = {
    &basics,
    &thermography,
    &awaited,
};

} // namespace

const Area area = {families};

} // namespace devcodec::config::service
