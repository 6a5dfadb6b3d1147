// The words of alarm sensors that several configurations share.
#pragma once

#include "protocol/convert/members.h"

namespace devcodec::config {

// "SenseMethod", counted from 0; -1 stands for none and for a word that the library doesn't know. Events and
// logs count other sensors: SensorTypeFromText() in protocol/names/device_words.h.
inline constexpr std::string_view senseMethodNames[] = {
    "DoorMagnetism",
    "PassiveInfrared",
    "GasSensor",
    "SmokingSensor",
    "WaterSensor",
    "ActiveInfrared",
    "GlassSensor",
    "EmergencySwitch",
    "ShockSensor",
    "DoubleMethod",
    "ThreeMethod",
    "TempSensor",
    "HumiditySensor",
    "WindSensor",
    "CallButton",
    "GasPressure",
    "GasConcentration",
    "GasFlow",
    "Oil",
    "MileageSensor",
    "OtherSensor",
    "CO2",
    "Sound",
    "PM25",
    "SF6",
    "O3",
    "AmbientLight",
    "Infrared",
    "Temp1500",
    "TempDS18B20",
    "Humidity1500",
    "UrgencyButton",
    "Steal",
    "Perimeter",
    "PreventRemove",
    "DoorBell",
    "AlterVolt",
    "DirectVolt",
    "AlterCur",
    "DirectCur",
    "RSUGeneral",
    "RSUDoor",
    "RSUPowerOff",
    "CurtainSensor",
    "MobileSensor",
    "FireAlarm",
    "LockTongue",
};
inline constexpr Wording senseMethodWording{.anyCase = true, .unknown = -1, .empty = Empty::left};
static_assert(std::size(senseMethodNames) == 47);

// Those that an input can have.
inline constexpr Words senseMethods{senseMethodNames, senseMethodWording};
inline constexpr auto methodsOfInput = [](auto& io, auto& r) {
    io.words(self, r.emMethods, r.nMethodNum, senseMethods);
};

} // namespace devcodec::config
