// Alarms that only have a switch and a linkage, some with a number of their own or a schedule.

#include "config/configuration.h"
#include "protocol/convert/linkage.h"

#include <devcodec/config/alarm.h>

#include <algorithm>

namespace devcodec::config {

namespace {

// Expects bEnable and stuEventHandler in the record. Because the type of the record is left open,
// the same lambda serves AlarmLinkageConfig, AlarmLinkageValueConfig and LocalExtAlarmConfigInfo;
// linkedValue and localInput call it before they handle their own members.
constexpr auto linked = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.object("EventHandler", r.stuEventHandler, linkage);
};

// Hands over the record itself and not a member of it, because EventHandlerInfo is the linkage.
// There is no switch in this table.
constexpr auto linkageOnly = [](auto& io, auto& r) { io.object("EventHandler", r, linkage); };

// The name of a member, as an argument of a template.
template <std::size_t size>
struct Literal {
    // The size counts the closing zero, so "LowerLimit" gives 11 and text can be used as a C
    // string. The constructor must not become explicit: a row writes valued<"LowerLimit"> and
    // relies on the conversion.
    constexpr Literal(const char (&name)[size]) { std::copy_n(name, size, text); }
    // Has to stay public, as the language accepts a class as the type of a template argument only
    // if its members are public.
    char text[size];
};

// Sent is unsigned for a number that is never negative.
template <Literal key, class Sent = std::int32_t>
constexpr auto linkedValue = []<class Io>(Io& io, auto& r) {
    linked(io, r);
    // Sent matters for reading alone; when writing, the type follows from nValue.
    if constexpr (Io::reading)
        io.template num<Sent>(key.text, r.nValue);
    else
        io.num(key.text, r.nValue);
};

// Unlike linked, this gives the whole record to the linkage, so the members that scheduledLinkage
// uses must lie in the record and not in a stuEventHandler.
constexpr auto scheduled = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable, Flag::one);
    io.object("EventHandler", r, scheduledLinkage);
};

constexpr auto blindDetect = [](auto& io, auto& r) {
    scheduled(io, r);
    io.num("Level", r.nLevel);
};

constexpr auto unFocusDetect = [](auto& io, auto& r) {
    scheduled(io, r);
    io.num("Sensitivity", r.nSensitivity);
};

// An input of the recorder itself.
constexpr std::string_view contactNames[] = {"NC", "NO"};
// The value kept is the place of the word in contactNames: NC is 0 and NO is 1, the same numbers
// that sensorType in alarm/inputs.cpp gives. Reordering the names would swap the meaning of stored
// records.
constexpr auto localInput = [](auto& io, auto& r) {
    linked(io, r);
    io.word("SensorType", r.nSensorType, contactNames, {.empty = Empty::left});
    io.text("Name", r.szName);
};

constexpr Codec plain = codec<AlarmLinkageConfig>(linked);
// The key is part of the type, so two keys make two codecs although both use the same record.
template <Literal key, class Sent = std::int32_t>
constexpr Codec valued = codec<AlarmLinkageValueConfig>(linkedValue<key, Sent>);

constexpr Reading first{.clear = Clear::first};
constexpr Reading access{.clear = Clear::first, .noTable = NoTable::refusedAsEmpty};
// A reply that is refused leaves the caller's record as it is.
constexpr Reading kept{.clear = Clear::members, .noTable = NoTable::refusedAsEmpty};
// A network without "Enable" keeps the switch that the caller has there.
constexpr Reading networks{.clear = Clear::nothing, .result = Result::ignored, .records = Records::perItem};

// A row gives the table's name, its codec, the rules for reading and, where the usual root doesn't
// fit, the rules for that. Keys count as they are spelled: "Senstivity" here and "Sensitivity" in
// unFocusDetect are two different members, so changing a letter changes what is looked up.
constexpr Configuration rows[] = {
    {"IPConflict", plain, anyReply},
    {"MacConflict", plain, anyReply},
    {"NetAbort", plain, anyReply},
    {"NetMonitorAbort", plain, networks, {.root = Root::perRecord}},
    {"StorageNotExist", plain, anyReply},
    {"StorageFailure", plain, anyReply},
    {"StorageLowSpace", valued<"LowerLimit">, anyReply},
    {"PSTNBreakLine", plain, anyReply},
    {"ParkingCard", plain, anyReply},
    {"UserLockAlarm", codec<EventHandlerInfo>(linkageOnly), anyReply},
    {"LoginFailureAlarm", valued<"TryLoginTimes">, first},
    {"GpsNotAligned", valued<"NotifyTimes", std::uint32_t>, first},
    {"WireLessNotConnected", valued<"NotifyTimes", std::uint32_t>, first},

    {"Emergency", plain, kept},
    {"ChassisIntrusion", plain, kept},
    {"DoorNotClosed", plain, access},
    {"BreakIn", plain, access},
    {"AntiPassback", plain, access},
    {"Duress", valued<"DelayLinkTime">, access},
    {"MaliciousAccessControl", valued<"LimitedTimes">, access},
    {"RegulatorDetect", valued<"Senstivity">, access},

    {"MCSGeneralCapacityLow", plain, first},
    {"MCSGeneralCapacityResume", plain, first},
    {"MCSDataNodeOffline", plain, first},
    {"MCSDataNodeOnline", plain, first},
    {"MCSDiskOffline", plain, first},
    {"MCSDiskOnline", plain, first},
    {"MCSDiskSlow", plain, first},
    {"MCSDiskBroken", plain, first},
    {"MCSDiskUnknowError", plain, first},
    {"MCSMetadataServerAbnormal", plain, first},
    {"MCSMetadataSlaveOnline", plain, first},
    {"MCSCatalogServerAbnormal", plain, first},
    {"MCSCatalogServerOnline", plain, first},

    {"NoFlyTime", plain, tableOf(Records::one), rootOf(Root::one)},
    {"LocalExtAlarm",
     codec<LocalExtAlarmConfigInfo>(localInput),
     tableOf(Records::nested),
     {.root = Root::array, .tooSmall = TooSmall::null}},

    {"LossDetect", codec<LossDetectConfig>(scheduled), anyReply},
    {"BlindDetect", codec<BlindDetectConfig>(blindDetect), anyReply},
    {"UnFocusDetect", codec<UnFocusDetectConfig>(unFocusDetect), anyReply},
};

} // namespace

// A const at namespace scope is local to its file unless it is declared extern, so the word is
// needed for other files to reach this family.
extern const Family alarmTables = {rows};

} // namespace devcodec::config
