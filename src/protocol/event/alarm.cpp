// Alarms that a device passes on from its accessories and from the cameras behind it.

#include "protocol/event/blocks.h"
#include "utils/words.h"

#include <devcodec/event/alarm.h>

namespace devcodec {

namespace {

constexpr std::string_view sourceNames[] = {"", "Digit", "Analog", "SmartLock"};
constexpr std::string_view alarmNames[] = {"",       "PreventRemove", "LowerPower",    "Key",
                                           "Duress", "BatteryLost",   "PSTNBreakLine", "EmergencyHelp",
                                           "AlarmIn"};

void fillTransmitted(EventContext& ctx, json::Value data, DEV_EVENT_PROFILE_ALARM_TRANSMIT_INFO& e) {
    readUsual(ctx, data, e);
    const json::Value sensor = data["SenseMethod"], info = data["AlarmInfo"];
    e.emSenseMethod = sensor.isString() ? SensorTypeFromText(sensor.str()) : 0;
    e.emDevSrcType = TextToEnum(data["DevSrcType"], sourceNames);
    data["UserID"].text(e.szUserID);
    e.emAlarmType = TextToEnum(data["AlarmType"], alarmNames);
    e.stuLowerPower.nPercent = info["LowerPower"]["Percent"];
    e.stuAlarmIn.nChannel = info["AlarmIn"]["Channel"];
    e.stuSensorValue.dbValue = info["SensorValue"]["Value"];
    info["SensorValue"]["Unit"].text(e.stuSensorValue.szUnit);
    data["SnapURL"].text(e.szSnapURL);
    e.nAlarmLevel = data["AlarmLevel"];
}

void fillCameraAlarm(EventContext& ctx, json::Value, DEV_EVENT_ALARM_IPC_INFO& e) {
    e.nState = ctx.action != start;
}

const EventRow rows[] = {event<fillTransmitted>(0x15c), event<fillCameraAlarm>(0x172)};

} // namespace

extern const EventFamily alarm = {rows};

} // namespace devcodec
