// Alarms of what a device needs to run, and of vehicles and their load; lights, voices and pictures that
// answer alarms.

#include "config/configuration.h"
#include "config/sensors.h"
#include "protocol/convert/linkage.h"
#include "protocol/convert/members.h"

#include <devcodec/config/alarm_equipment.h>

namespace devcodec {

template <>
inline constexpr versions::Layout versions::layoutOf<FanSpeedAlarmInfo> = versions::fanSpeedAlarm;
template <>
inline constexpr versions::Layout versions::layoutOf<TemperatureAlarmInfo> = versions::temperatureAlarm;

namespace config {

namespace {

// "Mode" has a decimal digit for each alarm limit, the first one last: 101 sets the first and the third.
constexpr Both limitModes{[](json::Value sent, auto& r) {
                              std::int64_t digits = sent.i32();
                              if (digits < 0) digits = -digits;
                              r.byMode = 0;
                              const std::size_t limits = itemsIn(r.nAlarmLimitNum, std::size(r.fAlarmLimits));
                              for (std::size_t i = 0; i < limits; ++i, digits /= 10)
                                  if (digits % 2) r.byMode = static_cast<std::uint8_t>(r.byMode | 1U << i);
                          },
                          [](json::Builder to, const auto& r) {
                              std::int32_t digits = 0;
                              for (std::size_t i = itemsIn(r.nAlarmLimitNum, std::size(r.fAlarmLimits));
                                   i > 0; --i)
                                  digits = digits * 10 + (r.byMode >> (i - 1) & 1);
                              to = digits;
                          }};

constexpr auto analogAlarm = []<class Io>(Io& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.text("Name", r.szName);
    io.num("UpperLimit", r.fUpperLimit);
    io.num("LowerLimit", r.fLowerLimit);
    io.num("Sensitivity", r.nSensitivity);
    io.num("Compensation", r.fCompensation);
    io.nums("AlarmLimit", r.fAlarmLimits, r.nAlarmLimitNum);
    if constexpr (Io::reading)
        for (std::int32_t i = 0; i < std::ssize(r.fFirstAlarmLimits); ++i)
            r.fFirstAlarmLimits[i] = i < r.nAlarmLimitNum ? r.fAlarmLimits[i] : 0;
    io.as("Mode", r, limitModes);
    io.word("SenseMethod", r.emSenseMethod, senseMethodNames, senseMethodWording);
    io.text("Type", r.szType);
    io.num("Slot", r.nSlot, Default{-1});
    io.num("Level1", r.nLevel1, Default{-1});
    io.num({"Level2", r.abLevel2}, r.nLevel2, Default{-1});
    io.num("NotifyInterval", r.nNotifyInterval);
    io.num("AlarmInterval", r.nAlarmInterval);
    io.object("EventHandler", r, scheduledLinkage);
};

constexpr auto sampling = [](auto& io, auto& r) {
    io.num("DetectionPeriod", r.nDetectionPeriod);
    io.num("StorageItem", r.nStorageItem);
};

constexpr auto scadaDevice = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.text("DevType", r.szDevType);
    io.text("DevName", r.szDevName);
    io.num("Slot", r.nSlot);
    io.num("Level", r.nLevel);
    io.object("EventHandler", r.stuEventHandler, linkage);
};

constexpr Both uintArray2{ParseUIntArray2, PacketUIntArray2};

constexpr auto fan = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.text("Name", r.szName);
    io.as("Normal", r.nNormal, uintArray2);
    io.object("EventHandler", r.stuEventHandler, linkage);
};
constexpr auto temperature = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.text("Name", r.szName);
    io.as("Normal", r.fNormal, floatArray2);
    io.object("EventHandler", r.stuEventHandler, linkage);
    io.num("ReportInterval", r.nReportInterval);
};

constexpr auto burner = []<class Io>(Io& io, auto& r) {
    io.bytes("BurnDisk", r.szBurnDisk);
    io.flag("Enable", r.bEnable, Flag::one);
    io.num("lowerLimit", r.nLowerLimit);
    io.flag("ChangeDisk", r.bChangeDisk, Flag::one);
    if constexpr (Io::reading)
        io.flag("BurnStop", r.bBurnStop);
    else // a burner whose disc is changed goes on
        io.json["BurnStop"] = r.bBurnStop == 1 && r.bChangeDisk != 1;
    io.object("EventHandler", r, scheduledLinkage);
};
constexpr auto burners = [](auto& io, auto& r) { io.list(self, r.stuChannels, r.nChannelNum, burner); };

constexpr auto powerInput = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.num("CheckInterval", r.nCheckInterval);
    io.flag("EncodeBlend", r.bEncodeBlend);
    io.as("Rect", r.nRect, intArray4);
    io.object("EventHandler", r.stuEventHandler, linkage);
};
constexpr auto powerInputs = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) {
        if (!io.json.isArray()) { // a device with one input may send it alone
            r.nChannelNum = 1;
            return io.object(self, r.stuChannels[0], powerInput);
        }
    }
    io.list(self, r.stuChannels, r.nChannelNum, powerInput);
};

constexpr auto battery = [](auto& io, auto& r) {
    io.keeping().flag("Enable", r.bEnable);
    io.num("Mode", r.nMode, Absent{-1});
    io.num("Pressure", r.nPressure);
    io.num("Percent", r.nPercent);
    io.nums("LowSet", r.nLowSet, r.nLowSetNum);
    io.num("NotifyTimes", r.nNotifyTimes);
    io.object("EventHandler", r.stuEventHandler, linkage);
};

constexpr auto flux = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.as("Normal", r.nNormal, uintArray2);
    io.object("EventHandler", r, scheduledLinkage);
};

constexpr Reading versioned{.noTable = NoTable::noRecord, .records = Records::perItem, .types = anArray};
constexpr Reading burnerTable{
    .noTable = NoTable::refusedAsEmpty, .types = anArray, .otherType = NoTable::refusedAsEmpty};

// ---- vehicles and their load, and the lights, voices and pictures that answer alarms ----

constexpr auto highSpeed = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.num("SpeedHighLine", r.nSpeedHighLine);
    io.num("Time", r.nTime);
    io.num("AlertSpeed", r.nAlertSpeed);
    io.num("InstantSpeed", r.nInstantSpeed);
    io.object("EventHandler", r.stuEventHandler, linkage);
};
constexpr auto lowSpeed = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.num("SpeedLowLine", r.nSpeedLowLine);
    io.num("Time", r.nTime);
    io.num("SpeedMotion", r.nSpeedMotion);
    io.object("EventHandler", r.stuEventHandler, linkage);
};

// One part of the year.
constexpr auto speedLimit = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.inside("BeginDay", [&](auto& day) {
        day.num("Month", r.nBeginMonth);
        day.num("Day", r.nBeginDay);
    });
    io.inside("EndDay", [&](auto& day) {
        day.num("Month", r.nEndMonth);
        day.num("Day", r.nEndDay);
    });
    io.num("DaySpeedLimit", r.nDaySpeedLimit);
    io.num("NightSpeedLimit", r.nNightSpeedLimit);
    io.as("DayTime", r.stuDayTime, timeSection);
};
constexpr auto speedLimits = [](auto& io, auto& r) { io.list(self, r.stuEntries, r.nEntryNum, speedLimit); };

constexpr auto oilFlow = [](auto& io, auto& r) {
    io.num("FlowRateMode", r.nFlowRateMode);
    io.num("FlowRateMax", r.nFlowRateMax);
};
constexpr auto flowWidget = [](auto& io, auto& r) {
    io.flag("EncodeBlend", r.bEncodeBlend);
    io.nums("Rect", r.nRect);
};
constexpr auto weights = [](auto& io, auto& r) {
    io.num("MaxGoodsWeight", r.nMaxGoodsWeight);
    io.num("MinGoodsWeight", r.nMinGoodsWeight);
    io.num("SelfWeight", r.nSelfWeight);
    io.num("StandardWeight", r.nStandardWeight);
    io.num("AlarmWeight", r.nAlarmWeight);
    io.num("CheckTime", r.nCheckTime);
};
constexpr auto fetchMoney = [](auto& io, auto& r) { io.num("TimeLimit", r.nTimeLimit); };

constexpr auto flashLight = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading)
        io.num("Enable", r.bEnable);
    else
        io.flag("Enable", r.bEnable, Flag::one);
    io.num("Brightness", r.nBrightness);
    io.as("TimeSection", r.stuTimeSection, timeSections);
};

constexpr Both hourAndMinute{TimeReader<2>{"%d:%d"}, TimeWriter<2>{"%02d:%02d"}};
constexpr auto announcement = [](auto& io, auto& r) {
    io.num("Interval", r.nInterval);
    io.text("Text", r.szText);
    io.as("Time", r.nTime, hourAndMinute);
};
constexpr auto announcements = [](auto& io, auto& r) { io.list(self, r.stuItems, r.nItemNum, announcement); };

constexpr auto snapLinkage = [](auto& io, auto& r) {
    io.nums("AnalogAlarm", r.nAnalogAlarms, r.nAnalogAlarmNum, Empty::written);
};

constexpr Reading list{.clear = Clear::members, .noTable = NoTable::emptyRecord};

constexpr auto analogCaps = [](auto& io, auto& r) {
    io.num("LocalAnalogs", r.nLocalAnalogs);
    io.num("ExAnalogs", r.nExAnalogs);
    io.list("SupportSenseMethod", r.stuSupportSenseMethods, r.nSupportSenseMethodNum, methodsOfInput);
};

constexpr Configuration rows[] = {
    {"AnalogAlarm",
     codec<AnalogAlarmInfo>(analogAlarm),
     {.clear = Clear::nothing,
      .result = Result::notFalse,
      .noTable = NoTable::passedOver,
      .records = Records::perItem},
     {.root = Root::perRecord}},
    {"SensorSampling",
     codec<SensorSamplingInfo>(sampling),
     {.clear = Clear::nothing, .noTable = NoTable::keptRecord}},
    {"SCADADev",
     codec<ScadaDevInfo>(scadaDevice),
     {.clear = Clear::nothing, .records = Records::perItem},
     {.root = Root::perRecord}},
    {"FanSpeedAlarm", codec<FanSpeedAlarmInfo>(fan), versioned, {.root = Root::array}},
    {"TemperatureAlarm", codec<TemperatureAlarmInfo>(temperature), versioned, {.root = Root::array}},
    {"BurnFull", codec<BurnFullInfo>(burners), burnerTable},
    {"PowerFault", codec<PowerFaultInfo>(powerInputs), tableOver(Records::one, anObject | anArray)},
    {"BatteryLowPowerAlarm",
     codec<BatteryLowPowerInfo>(battery),
     {.clear = Clear::members, .noTable = NoTable::refusedAsEmpty}},
    {"DiskFluxAlarm", codec<FluxAlarmInfo>(flux), tableOver(Records::one), rootOf(Root::one)},
    {"NetFluxAlarm", codec<FluxAlarmInfo>(flux), tableOver(Records::one), rootOf(Root::one)},
    {"HighSpeed", codec<HighSpeedInfo>(highSpeed), anyReply},
    {"LowSpeed", codec<LowSpeedInfo>(lowSpeed), anyReply},
    {"TimeSpeedLimit", codec<TimeSpeedLimitInfo>(speedLimits), list, rootOf(Root::one)},
    {"Oil4GFlow", codec<Oil4GFlowInfo>(oilFlow), anyReply},
    {"VideoWidget4GFlow", codec<VideoWidget4GFlowInfo>(flowWidget), anyReply},
    {"XRBNSet", codec<XRBNSetInfo>(weights), {.noTable = NoTable::noRecord}},
    {"FetchMoneyOverTime",
     codec<FetchMoneyOverTimeInfo>(fetchMoney),
     {.result = Result::notFalse, .source = ownName},
     {.underOwnName = true}},
    {"FlashLight",
     codec<FlashLightInfo>(flashLight),
     {.result = Result::notFalse, .noTable = NoTable::noRecord}},
    {"VoiceAlert", codec<VoiceAlertInfo>(announcements), list, rootOf(Root::one)},
    {"SnapLinkage",
     codec<SnapLinkageInfo>(snapLinkage),
     {.clear = Clear::members, .noTable = NoTable::refusedAsEmpty, .records = Records::perItem},
     {.root = Root::perSize}},
    {"AnalogAlarm.getCaps",
     readOnly<AnalogAlarmCaps>(analogCaps),
     {.result = Result::notFalse, .source = "caps", .noTable = NoTable::emptyRecord}},
};

} // namespace

extern const Family alarmEquipmentTables = {rows};

} // namespace config

} // namespace devcodec
