// What the alarm functions of a device can do.

#include "config/alarm/families.h"
#include "config/alarm/sensors.h"

#include <devcodec/config/alarm_equipment.h>

namespace devcodec::config::alarm {

namespace {

// Joins the names with their wording, since a list of words takes both as one argument.
constexpr Words senseMethods{senseMethodNames, senseMethodWording};
// An item of "SupportSenseMethod" is itself a list of words and has no key inside, hence self. If
// the device lists three methods for the first input and one for the second, there are two
// records, with nMethodNum 3 and 1.
constexpr auto methodsOfInput = [](auto& io, auto& r) {
    io.words(self, r.emMethods, r.nMethodNum, senseMethods);
};

// The place in the list is the value of the enumeration, from Intime at 1 to Panic at 6, so a new
// name belongs at the end.
constexpr std::string_view areaTypeNames[] = {"", "Intime", "Delay", "Fullday", "Follow", "Medical", "Panic"};
constexpr std::string_view protocolNames[] = {"", "KZ_AlarmBox"};

// What a device and its extension modules have in common.
constexpr auto inputs = [](auto& io, auto& r) {
    io.words("DefenceAreaTypes", r.emDefenceAreaTypes, r.nDefenceAreaTypeNum, areaTypeNames);
    io.num("MaxDelay", r.nMaxDelay);
    io.list("SupportSenseMethod", r.stuSupportSenseMethods, r.nSupportSenseMethodNum, methodsOfInput);
};

constexpr auto deviceCaps = [](auto& io, auto& r) {
    inputs(io, r);
    io.flag("AlarmPir", r.bAlarmPir);
    io.flag("Flash", r.bFlash);
    io.num("AlarmBellCount", r.nAlarmBellCount);
    io.num("MaxBackupAlarmServer", r.nMaxBackupAlarmServer);
    io.num("MaxPSTNAlarmServer", r.nMaxPSTNAlarmServer);
    io.flag("SupportAlarmRegion", r.bSupportAlarmRegion);
    io.flag("VTHSensorTypeCorrectly", r.bVTHSensorTypeCorrectly);
};

// Serves ExAlarmBoxCapsInfo by itself and is the first step of moduleCaps, so both records need
// nAlarmIn and nAlarmOut.
constexpr auto boxCaps = [](auto& io, auto& r) {
    io.num("AlarmIn", r.nAlarmIn);
    io.num("AlarmOut", r.nAlarmOut);
};
constexpr auto moduleCaps = [](auto& io, auto& r) {
    boxCaps(io, r);
    inputs(io, r);
    // The array receives places in protocolNames. "KZ_AlarmBox" has place 1, which is why the
    // result can be used as a flag; a second protocol would get 2 and break that reading.
    io.words("ProtocolList", r.bIsAlarmBoxProtocol, r.nProtocolNum, protocolNames);
};

constexpr auto analogCaps = [](auto& io, auto& r) {
    io.num("LocalAnalogs", r.nLocalAnalogs);
    io.num("ExAnalogs", r.nExAnalogs);
    io.list("SupportSenseMethod", r.stuSupportSenseMethods, r.nSupportSenseMethodNum, methodsOfInput);
};

// These are answers to method calls and not configuration tables, so the record is looked for
// under "caps".
constexpr Reading caps{.result = Result::notFalse, .source = "caps", .noTable = NoTable::emptyRecord};

constexpr Configuration rows[] = {
    {"alarm.getAlarmCaps", readOnly<AlarmCapsInfo>(deviceCaps), caps},
    {"alarm.getExAlarmCaps", readOnly<ExAlarmCapsInfo>(moduleCaps), caps},
    {"alarm.getExAlarmBoxCaps", readOnly<ExAlarmBoxCapsInfo>(boxCaps), caps},
    {"AnalogAlarm.getCaps", readOnly<AnalogAlarmCaps>(analogCaps), caps},
};

} // namespace

// The declaration in families.h makes this const visible to other files. Without that include it
// would be local to this one, and table.cpp couldn't link to it.
const Family alarmCaps = {rows};

} // namespace devcodec::config::alarm
