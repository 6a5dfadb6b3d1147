// Alarms that a device passes on from its accessories and from the cameras behind it.

#include "protocol/event/blocks.h"
#include "protocol/names/device_words.h"

#include <devcodec/event/alarm.h>

namespace devcodec {

namespace {

constexpr std::string_view sourceNames[] = {"", "Digit", "Analog", "SmartLock"};
constexpr std::string_view alarmNames[] = {"",       "PreventRemove", "LowerPower",    "Key",
                                           "Duress", "BatteryLost",   "PSTNBreakLine", "EmergencyHelp",
                                           "AlarmIn"};

constexpr std::string_view accessoryStatusNames[] = {"", "DevSelfCheck", "ExtInputAlarm"};
constexpr std::string_view wirelessNames[] = {"",          "RemoteControl", "Defence",       "KeyBoard",
                                              "SmartLock", "AlarmBell",     "ExternalSensor"};
constexpr std::string_view sensorStatusNames[] = {"",       "Short",   "Break", "Intruded", "Mask",
                                                  "Normal", "Offline", "Alarm", "Fault"};
constexpr std::string_view busNames[] = {"", "M-BUS", "RS-485", "CAN", "NET"};
constexpr std::string_view moduleNames[] = {
    "",          "SmartLock",           "Defence", "KeyBoard", "RemoteControl", "Magnetomer",
    "AlarmBell", "AccessSubController", "GPS",     "WIFI",     "MobileDevice",  "LiftController",
    "Printer"};

std::int32_t sensorType(json::Value method) noexcept {
    return method.present() ? SensorTypeFromText(method.str()) : 0;
}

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
}

void fillCameraAlarm(EventContext& ctx, json::Value, DEV_EVENT_ALARM_IPC_INFO& e) {
    e.nState = ctx.action != start;
}

void fillAccessory(EventContext& ctx, json::Value data, DEV_EVENT_ALARM_ACCESSORY_INFO& e) {
    readUsual(ctx, data, e);
    e.emSenseMethod = sensorType(data["SenseMethod"]);
    e.emStatus = TextToEnum(data["Status"], accessoryStatusNames);
}

void fillLowPower(EventContext& ctx, json::Value data, DEV_EVENT_WIRELESS_DEV_LOW_POWER_INFO& e) {
    readUsual(ctx, data, e);
    e.bLowPower = data["LowPower"].flag();
    e.emType = TextToEnum(data["Type"], wirelessNames);
    e.emSenseMethod = sensorType(data["SenseMethod"]);
    e.fPercent = data["Percent"];
    e.emStatus = data["Status"].str() == "BatAbnormal";
}

void fillSensor(EventContext& ctx, json::Value data, DEV_EVENT_SENSOR_ABNORMAL_INFO& e) {
    readUsual(ctx, data, e);
    e.emStatus = TextToEnum(data["Status"], sensorStatusNames);
    e.emSenseMethod = SensorTypeFromText(data["SenseMethod"].str());
}

void fillModule(EventContext& ctx, json::Value data, DEV_EVENT_MODULE_LOST_INFO& e) {
    readUsual(ctx, data, e);
    e.nACK = data["ACK"];
    e.emBusType = TextToEnum(data["Type"], busNames);
    e.emDevType = TextToEnum(data["DevType"], moduleNames);
    e.emSenseMethod = sensorType(data["SenseMethod"]);
    e.nAddrNum = readList(data["Addr"], e.nAddr);
    e.bOnline = data["Online"].flag();
}

const EventRow rows[] = {
    event<fillTransmitted>("ProfileAlarmTransmit"),
    event<fillCameraAlarm>("AlarmIPC"),
    event<fillAccessory>("AlarmAccessory"),
    event<fillLowPower>("WireLessDevLowPower"),
    event<fillSensor>("SensorAbnormal"),
    event<fillModule>("ModuleLost"),
};

} // namespace

extern const EventFamily alarm = {rows};

} // namespace devcodec
