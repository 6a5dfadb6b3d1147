// Alarm panels: subsystems, delays, arming profiles, emergency calls, the mobile link, the keyboard's users,
// and the centres that alarms are reported to.

#include "config/configuration.h"
#include "config/sensors.h"
#include "protocol/convert/linkage.h"
#include "protocol/convert/members.h"
#include "protocol/names/device_words.h"

#include <devcodec/config/alarm_centre.h>

namespace devcodec::config {

namespace {

constexpr auto subSystem = []<class Io>(Io& io, auto& r) {
    // Six members go through keeping(), and the lists that follow use io. The two views may treat
    // a member differently, so a line shouldn't be moved between the groups for looks alone.
    const auto& sent = io.keeping();
    sent.text("Name", r.szName);
    sent.flag("Enable", r.bEnable);
    sent.num("DisableDelay", r.nDisableDelay);
    sent.num("EnableDelay", r.nEnableDelay);
    sent.flag("IsPublic", r.bIsPublic);
    sent.object("EventHandler", r.stuEventHandler, alarmOutLinkage);
    io.nums("Zone", r.nZones, r.nZoneNum);
    io.nums("ExZone", r.nExZones, r.nExZoneNum);
    // A subsystem that isn't public writes no "PublicSubSystem", even if the record still has
    // numbers there. Reading ignores bIsPublic and takes the list anyway.
    if (Io::reading || r.bIsPublic) io.nums("PublicSubSystem", r.nPublicSubSystems, r.nPublicSubSystemNum);
    io.nums("AlarmOut", r.nAlarmOuts, r.nAlarmOutNum);
};

constexpr auto areaDelay = [](auto& io, auto& r) {
    io.num("EnterDelay1", r.nEnterDelay1);
    io.num("EnterDelay2", r.nEnterDelay2);
    io.num("ExitDelay", r.nExitDelay);
};

constexpr auto shieldRule = [](auto& io, auto& r) {
    // The two numbers belong to the object "HighFrequency" of the table, but to the record
    // directly. The lambda captures r by reference and reads through the inner view.
    io.inside("HighFrequency", [&](auto& frequency) {
        frequency.num("Period", r.nPeriod);
        frequency.num("MaxCount", r.nMaxCount);
    });
};

// The place in this list is the value in the record, for emName and emCurrentProfile alike: AtHome
// is 2, Auto is 5 and Custom is 8. Inserting a name in the middle would shift the values behind
// it.
constexpr std::string_view profileNames[] = {"",     "Outdoor", "AtHome",   "Whole", "RightNow",
                                             "Auto", "Force",   "Sleeping", "Custom"};

constexpr auto profile = []<class Io>(Io& io, auto& r) {
    io.word("Name", r.emName, profileNames, {.empty = Empty::null});
    // The array belongs to the caller, and nAlarmInChannelNum tells how many numbers fit into it
    // when reading and how many it has when writing. The view is made first because reading later
    // stores a count in that same member.
    const auto channels = callers(r.pnAlarmInChannels, r.nAlarmInChannelNum);
    if constexpr (Io::reading) {
        // The name has been handled by now, but total and count stay as they were.
        if (io.json.isNull()) return; // the count of an unused profile is the caller's room
        // The total comes from the reply and not from the room: if 16 inputs are sent and the
        // caller has space for 8, it is 16. A caller without an array gets 0 and can't use the
        // total to ask for the size.
        r.nAlarmInChannelTotal = channels.empty() ? 0 : io.json["AlarmInChannels"].size();
    }
    // Without an array, the inputs stay those that the device has: they guard the house.
    if (Io::reading || r.pnAlarmInChannels)
        io.nums("AlarmInChannels", channels, r.nAlarmInChannelNum, Empty::written);
};
constexpr auto global = []<class Io>(Io& io, auto& r) {
    io.flag("AlarmEnable", r.bAlarmEnable);
    io.flag("ProfileEnable", r.bProfileEnable);
    io.word("CurrentProfile", r.emCurrentProfile, profileNames, {.anyCase = true, .empty = Empty::null});
    // Comes after io.word on purpose, since the later assignment wins. A record with profile 0
    // thus sends a blank word for "CurrentProfile".
    if constexpr (!Io::reading) // none is a profile, too
        if (r.emCurrentProfile == 0) io.json["CurrentProfile"] = std::string_view();
    // Calls profile for the items, so the arrays behind pnAlarmInChannels must be set in the
    // record before reading.
    io.list("Profiles", r.stuProfiles, r.nProfileNum, profile);
};

// Places are values: Keyboard is 1, WirelessControl is 2. In alarmTypeNames, Duress is 2 and
// Medical is 4. Both are matched in any case of letters below.
constexpr std::string_view callModeNames[] = {"", "Keyboard", "WirelessControl"};
constexpr std::string_view alarmTypeNames[] = {"", "Fire", "Duress", "Robber", "Medical"};

constexpr auto emergencyCall = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.word("Mode", r.emMode, callModeNames, {.anyCase = true, .empty = Empty::null});
    io.word("AlarmType", r.emAlarmType, alarmTypeNames, {.anyCase = true, .empty = Empty::null});
    io.object("EventHandler", r.stuEventHandler, linkage);
};

// A word that the library doesn't know isn't written back as one that it does.
constexpr Wording orNothing{.unknown = -1, .empty = Empty::left};
// Here the first word has place 0, as in the four lists that follow, so 0 is a real choice: CTNET,
// ByFlux, Nothing, No and CDMA1x. An unknown word therefore needs a value outside the list, which
// orNothing sets to -1.
constexpr std::string_view accessPointNames[] = {"CTNET", "CMNET", "UNINET"};
constexpr std::string_view fluxTacticNames[] = {"ByFlux", "ByTime"};
constexpr std::string_view fluxActionNames[] = {"Nothing", "3GNetDown"};
constexpr std::string_view authModeNames[] = {"No", "PAP", "CHAP"};
constexpr std::string_view workModeNames[] = {"CDMA1x",  "EVDO",    "TD-SCDMA", "WCDMA", "EDGE",
                                              "TDD-LTE", "FDD-LTE", "TD-LTE",   "Auto"};

constexpr auto mobileLink = []<class Io>(Io& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.num("KeepAlive", r.nKeepAlive);
    io.text("APN", r.szAPN);
    // A device may use an access point that isn't in the list. szAPN holds the name in that case
    // too, while emAPN is set for CTNET, CMNET and UNINET and otherwise keeps what it had. There
    // is no branch for writing, as the text above is what goes out.
    if constexpr (Io::reading) {
        const Words accessPoints(accessPointNames);
        if (accessPoints.knows(io.json["APN"])) io.word("APN", r.emAPN, accessPoints);
    }
    io.text("UserName", r.szUserName);
    io.text("Password", r.szPassword);
    io.word("Day3GFluxTactic", r.emDayFluxTactic, fluxTacticNames, orNothing);
    // Read as unsigned, so an amount above 2147483647 isn't cut off by the range of a signed
    // number on the way in.
    io.template num<std::uint32_t>("Day3GFluxUp", r.nDayFluxUp);
    io.template num<std::uint32_t>("Day3GFluxUse", r.nDayFluxUse);
    io.word("Day3GFluxAction", r.emDayFluxAction, fluxActionNames, orNothing);
    io.as("TimeSection", r.stuTimeSection, timeSections);
    io.word("AuthMode", r.emAuthMode, authModeNames, orNothing);
    io.num("3GFlux", r.nFlux);
    io.num("3GFluxTactic", r.nFluxTactic, Absent{-1});
    // After reading, the tactic is 0, 1 or -1: a sent 7 turns into -1, and so does a missing
    // number. The check is left out when writing, so the caller's number goes out as it is.
    if constexpr (Io::reading)
        if (r.nFluxTactic < 0 || r.nFluxTactic > 1) r.nFluxTactic = -1;
    io.num("3GFluxUp", r.nFluxUp);
    io.word("WorkMode", r.emWorkMode, workModeNames, orNothing);
    // Both branches use the key "DailNumber"; a corrected spelling would name another member. The
    // reading branch bypasses io and fills szDialNumber straight from the JSON.
    if constexpr (Io::reading)
        io.json["DailNumber"].text(r.szDialNumber); // a link without a number has none
    else
        io.text("DailNumber", r.szDialNumber);
    io.flag("Activate", r.bActivate);
};
// "3G" is a level of the table that WirelessInfo doesn't have, so r is handed on unchanged.
constexpr auto wireless = [](auto& io, auto& r) { io.object("3G", r, mobileLink); };

constexpr auto keyboardUser = [](auto& io, auto& r) {
    // The code is taken as an unsigned number, which leaves no negative codes.
    io.template num<std::uint32_t>("UserCode", r.nUserCode);
    io.text("Password", r.szPassword);
};
constexpr auto keyboardUsers = [](auto& io, auto& r) {
    // "Servers" holds the keyboard's users in this table and the telephone centres in
    // PSTNAlarmServer, so the item's lambda decides what an entry means.
    io.list("Servers", r.stuUsers, r.nUserNum, keyboardUser);
};

// Shared by CommGlobal and, wrapped in merged, by Wireless.
constexpr Reading kept{.clear = Clear::members, .noTable = NoTable::keptRecord};

// ---- the centres that alarms are reported to, by network and by telephone ----

constexpr auto server = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.text("Protocol", r.szProtocol);
    io.text("Connection", r.szConnection);
    io.text("Address", r.szAddress);
    io.num("Port", r.nPort);
    io.text("UserName", r.szUserName);
    io.text("Password", r.szPassword);
    io.num("ReportWeekDay", r.nReportWeekDay);
    io.as("ReportTime", r.nReportTime, timeOfDay);
    // The number has a flag of its own, abMaxBufferSize, which is passed along with the key. The
    // same pair is used in address.
    io.num({"MaxBufferSize", r.abMaxBufferSize}, r.nMaxBufferSize);
};
constexpr auto address = [](auto& io, auto& r) {
    io.text("Address", r.szAddress);
    io.num("Port", r.nPort);
    io.num({"MaxBufferSize", r.abMaxBufferSize}, r.nMaxBufferSize);
};
constexpr auto servers = [](auto& io, auto& r) {
    // Passing io on, without a key, puts the main server's members on the top level of the table.
    // The backup servers have the same members as items of a list.
    server(io, r.stuMainServer);
    io.list("BackupAlarmServers", r.stuBackupServers, r.nBackupServerNum, server);
    io.list("MultiServer", r.stuMultiServers, r.nMultiServerNum, address);
};

constexpr std::string_view protocolNames[] = {"", "CID"};
constexpr std::string_view modeNames[] = {"", "DTMF 5/S", "DTMF 10/S"};
// The place gives emRule: None is 1, DoubleTel is 4, DoubleIP is 7 and TelToIP is 10.
constexpr std::string_view ruleNames[] = {"",          "None",      "RegularTel", "SplitTel",
                                          "DoubleTel", "RegularIP", "SplitIP",    "DoubleIP",
                                          "DoubleMix", "IPToTel",   "TelToIP"};

constexpr auto centre = [](auto& io, auto& r) {
    io.text("Name", r.szName);
    io.text("Number", r.szNumber);
    // Protocol and mode are matched in any case, so "dtmf 5/s" gives 1 like "DTMF 5/S". The rule
    // in centres has no such option.
    io.word("Protocol", r.emProtocol, protocolNames, {.anyCase = true});
    io.word("Mode", r.emMode, modeNames, {.anyCase = true});
    io.num("TryCount", r.nTryCount);
    io.num("Delay", r.nDelay);
    io.text("Account", r.szAccount);
};
// Without a list of centres this is no table.
constexpr auto centres = []<class Io>(Io& io, auto& r) {
    io.flag("Enable", r.bEnable);
    // Returns false for a reply without "Servers" or with a "Servers" that isn't an array. bEnable
    // has already been handled at this point, while the list and the rule haven't.
    if constexpr (Io::reading)
        if (!io.isSent("Servers") || !io.json["Servers"].isArray()) return false;
    // With Empty::written, a record with nServerNum 0 still sends a list. The check above refuses
    // a table without one, so what is written stays readable by the same lambda.
    io.list("Servers", r.stuServers, r.nServerNum, centre, Empty::written);
    io.word("Rule", r.emRule, ruleNames);
    return true;
};

// ---- what a device can do about alarms ----

constexpr std::string_view boxProtocolNames[] = {"", "KZ_AlarmBox"};

// What a device and its extension modules have in common.
constexpr auto inputs = [](auto& io, auto& r) {
    // A view of places 0 to 6 of the names that alarm inputs use too; the later names aren't taken
    // as capabilities. The values stay the same as there, because the view starts at the front.
    io.words("DefenceAreaTypes", r.emDefenceAreaTypes, r.nDefenceAreaTypeNum,
             Names(DefenceAreaTypeNames).first(7));
    io.num("MaxDelay", r.nMaxDelay);
    // Every item is a list of its own, which methodsOfInput reads, so the result has two levels of
    // counts: the number of items here and the number of methods in an item.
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

// Used for a box alone and as part of moduleCaps, so it must name only members that both records
// have.
constexpr auto boxCaps = [](auto& io, auto& r) {
    io.num("AlarmIn", r.nAlarmIn);
    io.num("AlarmOut", r.nAlarmOut);
};
// Joins the counts of a box with what inputs reads, and then adds the protocols. ExAlarmCapsInfo
// therefore has to carry the member names of both.
constexpr auto moduleCaps = [](auto& io, auto& r) {
    boxCaps(io, r);
    inputs(io, r);
    // What is stored is the place in boxProtocolNames. "KZ_AlarmBox" is at 1 and so reads as true
    // in bIsAlarmBoxProtocol; another name in the list would get 2 and count as true as well.
    io.words("ProtocolList", r.bIsAlarmBoxProtocol, r.nProtocolNum, boxProtocolNames);
};

// The three methods answer under "caps" instead of in a table, and they share these rules.
constexpr Reading caps{.result = Result::notFalse, .source = "caps", .noTable = NoTable::emptyRecord};

// The configurations that can be set have a codec, and the three methods that ask for capabilities
// use readOnly, so their lambdas need no branch for writing. AlarmSubSystem takes records per item
// and passes over items of another type.
constexpr Configuration rows[] = {
    {"AlarmSubSystem",
     codec<AlarmSubSystemInfo>(subSystem),
     {.clear = Clear::members, .records = Records::perItem, .otherType = NoTable::passedOver},
     {.root = Root::perFilled}},
    {"DefenceAreaDelay", codec<DefenceAreaDelayInfo>(areaDelay), anyReply},
    {"AlarmShieldRule", codec<AlarmShieldRuleInfo>(shieldRule), anyReply},
    {"CommGlobal", codec<CommGlobalInfo>(global), kept},
    {"RCEmergencyCall", codec<RCEmergencyCallInfo>(emergencyCall), anyReply},
    {"Wireless", codec<WirelessInfo>(wireless), merged(kept)},
    {"KbuserPassword", codec<KbuserPasswordInfo>(keyboardUsers), {.clear = Clear::members}},
    {"AlarmServer",
     codec<AlarmServerInfo>(servers),
     {.clear = Clear::nothing, .noTable = NoTable::keptRecord}},
    {"PSTNAlarmServer", codec<PSTNAlarmServerInfo>(centres), {.clear = Clear::members}},
    {"alarm.getAlarmCaps", readOnly<AlarmCapsInfo>(deviceCaps), caps},
    {"alarm.getExAlarmCaps", readOnly<ExAlarmCapsInfo>(moduleCaps), caps},
    {"alarm.getExAlarmBoxCaps", readOnly<ExAlarmBoxCapsInfo>(boxCaps), caps},
};

} // namespace

// The extern is needed in the definition itself unless an earlier declaration has it, because a
// const at namespace scope is otherwise local to the file.
extern const Family alarmCentreTables = {rows};

} // namespace devcodec::config
