// The families of configurations about alarms, their inputs, outputs and linkage.

#include "config/alarm/families.h"

namespace devcodec::config::alarm {

namespace {

// Names that the library knows but cannot convert yet. A codec takes its name out of here.
const Configuration awaitedNames[] = {
    {"Alarm"},
    {"NetAlarm"},
    {"MotionDetect"},
    {"LossDetect"},
    {"BlindDetect"},
    {"StorageNotExist"},
    {"StorageFailure"},
    {"StorageLowSpace"},
    {"NetAbort"},
    {"IPConflict"},
    {"FetchMoneyOverTime"},
    {"TemperatureAlarm"},
    {"FanSpeedAlarm"},
    {"alarm.getAlarmCaps"},
    {"FlashLight"},
    {"XRBNSet"},
    {"BurnFull"},
    {"DiskFluxAlarm"},
    {"NetFluxAlarm"},
    {"TimeSpeedLimit"},
    {"VoiceAlert"},
    {"Wireless"},
    {"AlarmServer"},
    {"CommGlobal"},
    {"AnalogAlarm"},
    {"AlarmOut"},
    {"PSTNAlarmServer"},
    {"AlarmKeyboard"},
    {"PowerFault"},
    {"ChassisIntrusion"},
    {"ExAlarmBox"},
    {"ExAlarmOut"},
    {"ExAlarm"},
    {"alarm.getExAlarmBoxCaps"},
    {"alarm.getExAlarmCaps"},
    {"Emergency"},
    {"AnalogAlarm.getCaps"},
    {"SensorSampling"},
    {"AlarmSubSystem"},
    {"BatteryLowPowerAlarm"},
    {"SnapLinkage"},
    {"MacConflict"},
    {"PSTNBreakLine"},
    {"ParkingCard"},
    {"RCEmergencyCall"},
    {"SCADADev"},
    {"DefenceAreaDelay"},
    {"AlarmShieldRule"},
    {"UnFocusDetect"},
    {"HighSpeed"},
    {"LowSpeed"},
    {"Oil4GFlow"},
    {"VideoWidget4GFlow"},
    {"UserLockAlarm"},
    {"GpsNotAligned"},
    {"WireLessNotConnected"},
    {"MCSGeneralCapacityLow"},
    {"MCSDataNodeOffline"},
    {"MCSDiskOffline"},
    {"MCSDiskSlow"},
    {"MCSDiskBroken"},
    {"MCSDiskUnknowError"},
    {"MCSMetadataServerAbnormal"},
    {"MCSCatalogServerAbnormal"},
    {"MCSGeneralCapacityResume"},
    {"MCSDataNodeOnline"},
    {"MCSDiskOnline"},
    {"MCSMetadataSlaveOnline"},
    {"MCSCatalogServerOnline"},
    {"NetMonitorAbort"},
    {"LoginFailureAlarm"},
    {"KbuserPassword"},
    {"DoorNotClosed"},
    {"BreakIn"},
    {"AntiPassback"},
    {"Duress"},
    {"MaliciousAccessControl"},
    {"RegulatorDetect"},
    {"NoFlyTime"},
    {"LocalExtAlarm"},
};
const Family awaited = {awaitedNames};

const Family* const families[] = {
    &awaited,
};

} // namespace

const Area area = {families};

} // namespace devcodec::config::alarm
