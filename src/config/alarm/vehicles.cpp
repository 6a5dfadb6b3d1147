// Alarms of vehicles and their load, and the lights, voices and pictures that answer alarms.

#include "config/alarm/families.h"
#include "config/alarm/habits.h"
#include "protocol/convert/linkage.h"
#include "protocol/convert/members.h"

#include <devcodec/config/alarm_equipment.h>

namespace devcodec::config::alarm {

namespace {

// Has the same shape as lowSpeed, but the limit has another key in each and the remaining speeds
// differ, so they can't share one lambda.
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
    // Both days use the keys "Month" and "Day", and the enclosing object tells them apart. A
    // "BeginDay" with Month 6 and Day 1 gives nBeginMonth 6 and nBeginDay 1. Inside, the members
    // must be taken from day and not from io.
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
    // One section for the day, in contrast to the list of sections that flashLight has.
    io.as("DayTime", r.stuDayTime, timeSection);
};
// The table is the array itself, without a key around it, hence self. The one record holds the
// entire list, which is why its row asks for Root::one.
constexpr auto speedLimits = [](auto& io, auto& r) { io.list(self, r.stuEntries, r.nEntryNum, speedLimit); };

constexpr auto oilFlow = [](auto& io, auto& r) {
    io.num("FlowRateMode", r.nFlowRateMode);
    io.num("FlowRateMax", r.nFlowRateMax);
};
constexpr auto flowWidget = [](auto& io, auto& r) {
    io.flag("EncodeBlend", r.bEncodeBlend);
    // No count is passed, so the size of the array nRect sets how many numbers there are.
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

// The directions treat the switch differently: it is read as a number and written as a flag. A
// change to one branch doesn't carry over to the other.
constexpr auto flashLight = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading)
        io.num("Enable", r.bEnable);
    else
        io.flag("Enable", r.bEnable, Flag::one);
    io.num("Brightness", r.nBrightness);
    io.as("TimeSection", r.stuTimeSection, timeSections);
};

// Hours and minutes without seconds. Reading takes "7:5" as well as "07:05", and writing pads to
// two digits, so 7 and 5 go out as "07:05".
constexpr Both hourAndMinute{TimeReader<2>{"%d:%d"}, TimeWriter<2>{"%02d:%02d"}};
constexpr auto announcement = [](auto& io, auto& r) {
    io.num("Interval", r.nInterval);
    io.text("Text", r.szText);
    io.as("Time", r.nTime, hourAndMinute);
};
// Built like speedLimits: the table is a bare array, and one record holds it whole.
constexpr auto announcements = [](auto& io, auto& r) { io.list(self, r.stuItems, r.nItemNum, announcement); };

constexpr auto snapLinkage = [](auto& io, auto& r) {
    // Empty::written makes a count of 0 go out as an empty list, so a caller can remove the last
    // alarm instead of leaving the device's list as it was.
    io.nums("AnalogAlarm", r.nAnalogAlarms, r.nAnalogAlarmNum, Empty::written);
};

// For the two tables that are bare arrays, TimeSpeedLimit and VoiceAlert.
constexpr Reading list{.clear = Clear::members, .noTable = NoTable::emptyRecord};

// FetchMoneyOverTime lies under its own name, both where it is read and where it is written, so
// source and underOwnName belong together. XRBNSet and FlashLight share the rule for a missing
// table but not the one for the result.
constexpr Configuration rows[] = {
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
};

} // namespace

// The extern declaration in families.h gives this const its external linkage.
const Family vehicleAlarms = {rows};

} // namespace devcodec::config::alarm
