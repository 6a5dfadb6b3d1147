// The families of configurations about alarms, their inputs, outputs and linkage.

#include "config/alarm/families.h"

namespace devcodec::config::alarm {

namespace {

// Names that the library knows but cannot convert yet. A codec takes its name out of here.
constexpr Configuration awaitedNames[] = {
    {"MotionDetect"},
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
    {"PSTNAlarmServer"},
    {"PowerFault"},
    {"alarm.getExAlarmBoxCaps"},
    {"alarm.getExAlarmCaps"},
    {"AnalogAlarm.getCaps"},
    {"SensorSampling"},
    {"AlarmSubSystem"},
    {"BatteryLowPowerAlarm"},
    {"SnapLinkage"},
    {"RCEmergencyCall"},
    {"SCADADev"},
    {"DefenceAreaDelay"},
    {"AlarmShieldRule"},
    {"HighSpeed"},
    {"LowSpeed"},
    {"Oil4GFlow"},
    {"VideoWidget4GFlow"},
    {"KbuserPassword"},
    {"NoFlyTime"},
    {"LocalExtAlarm"},
};
const Family awaited = {awaitedNames};

const Family* const families[] = {
    &linkedAlarms,
    &alarmInputs,
    &alarmOutputs,
    &awaited,
};

} // namespace

const Area area = {families};

} // namespace devcodec::config::alarm
