// Alarm panels: subsystems, delays, arming profiles, emergency calls, the mobile link and the keyboard's
// users.

#include "config/alarm/families.h"
#include "config/alarm/habits.h"
#include "protocol/convert/linkage.h"
#include "protocol/convert/members.h"

#include <devcodec/config/alarm_centre.h>

namespace devcodec::config::alarm {

namespace {

constexpr auto subSystem = []<class Io>(Io& io, auto& r) {
    // The single members and the linkage go through keeping(), the lists below through io itself.
    // A new member should join the group whose handling it needs.
    const auto& sent = io.keeping();
    sent.text("Name", r.szName);
    sent.flag("Enable", r.bEnable);
    sent.num("DisableDelay", r.nDisableDelay);
    sent.num("EnableDelay", r.nEnableDelay);
    sent.flag("IsPublic", r.bIsPublic);
    sent.object("EventHandler", r.stuEventHandler, alarmOutLinkage);
    io.nums("Zone", r.nZones, r.nZoneNum);
    io.nums("ExZone", r.nExZones, r.nExZoneNum);
    // The list is written only for a public subsystem, but read in any case. Both directions
    // compile this line, so a plain if is enough.
    if (Io::reading || r.bIsPublic) io.nums("PublicSubSystem", r.nPublicSubSystems, r.nPublicSubSystemNum);
    io.nums("AlarmOut", r.nAlarmOuts, r.nAlarmOutNum);
};

constexpr auto areaDelay = [](auto& io, auto& r) {
    io.num("EnterDelay1", r.nEnterDelay1);
    io.num("EnterDelay2", r.nEnterDelay2);
    io.num("ExitDelay", r.nExitDelay);
};

constexpr auto shieldRule = [](auto& io, auto& r) {
    // "Period" and "MaxCount" lie in an inner object of the table, while the record is flat. The
    // inner lambda gets the view of that object and must use it instead of io.
    io.inside("HighFrequency", [&](auto& frequency) {
        frequency.num("Period", r.nPeriod);
        frequency.num("MaxCount", r.nMaxCount);
    });
};

// Used for the name of a profile and for the current one, so both have the same values: Outdoor is
// 1, Whole is 3 and Custom is 8.
constexpr std::string_view profileNames[] = {"",     "Outdoor", "AtHome",   "Whole", "RightNow",
                                             "Auto", "Force",   "Sleeping", "Custom"};

constexpr auto profile = []<class Io>(Io& io, auto& r) {
    io.word("Name", r.emName, profileNames, {.empty = Empty::null});
    // On entry nAlarmInChannelNum is the room in the caller's array. The view has to be taken
    // here, before io.nums is given the same member to store its count.
    const auto channels = callers(r.pnAlarmInChannels, r.nAlarmInChannelNum);
    if constexpr (Io::reading) {
        // Leaves before the total and the count are touched.
        if (io.json.isNull()) return; // the count of an unused profile is the caller's room
        // Counts what the device sent, whatever the room: with space for 4 and 10 inputs sent, the
        // total is 10, and the caller can see that its array was too short. Without an array it is
        // 0.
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
    // Has to follow io.word, because it replaces what was written there: profile 0 goes out as a
    // blank word.
    if constexpr (!Io::reading) // none is a profile, too
        if (r.emCurrentProfile == 0) io.json["CurrentProfile"] = std::string_view();
    io.list("Profiles", r.stuProfiles, r.nProfileNum, profile);
};

// In this list and the next the place is the value: Keyboard is 1 and WirelessControl 2, Fire is 1
// and Medical 4.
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
// This list and the four below start with a real word at 0, so 0 can't mean unknown: CTNET is 0,
// ByFlux is 0 and "No" is 0. That is why orNothing uses -1.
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
    // The name is read as text in any case, and the enumeration is set in addition if the word is
    // in the list. For another name emAPN keeps its old value, and szAPN is the one to trust.
    // Writing uses szAPN alone, so changing emAPN has no effect on what is sent.
    if constexpr (Io::reading) {
        const Words accessPoints(accessPointNames);
        if (accessPoints.knows(io.json["APN"])) io.word("APN", r.emAPN, accessPoints);
    }
    io.text("UserName", r.szUserName);
    io.text("Password", r.szPassword);
    io.word("Day3GFluxTactic", r.emDayFluxTactic, fluxTacticNames, orNothing);
    // The daily amounts are read as unsigned numbers, unlike "3GFlux" and "3GFluxUp" below.
    io.template num<std::uint32_t>("Day3GFluxUp", r.nDayFluxUp);
    io.template num<std::uint32_t>("Day3GFluxUse", r.nDayFluxUse);
    io.word("Day3GFluxAction", r.emDayFluxAction, fluxActionNames, orNothing);
    io.as("TimeSection", r.stuTimeSection, timeSections);
    io.word("AuthMode", r.emAuthMode, authModeNames, orNothing);
    io.num("3GFlux", r.nFlux);
    io.num("3GFluxTactic", r.nFluxTactic, Absent{-1});
    // Only 0 and 1 are accepted; a 2 or a -5 becomes -1, the same value that a missing number
    // gets. This tactic is sent as a number, the daily one above as a word.
    if constexpr (Io::reading)
        if (r.nFluxTactic < 0 || r.nFluxTactic > 1) r.nFluxTactic = -1;
    io.num("3GFluxUp", r.nFluxUp);
    io.word("WorkMode", r.emWorkMode, workModeNames, orNothing);
    // Reading goes to the JSON directly instead of through io. The key is "DailNumber" in both
    // directions and has to stay spelled like that.
    if constexpr (Io::reading)
        io.json["DailNumber"].text(r.szDialNumber); // a link without a number has none
    else
        io.text("DailNumber", r.szDialNumber);
    io.flag("Activate", r.bActivate);
};
// The table wraps the link in "3G", while WirelessInfo holds its members directly, so the same
// record is passed on.
constexpr auto wireless = [](auto& io, auto& r) { io.object("3G", r, mobileLink); };

constexpr auto keyboardUser = [](auto& io, auto& r) {
    io.template num<std::uint32_t>("UserCode", r.nUserCode);
    io.text("Password", r.szPassword);
};
constexpr auto keyboardUsers = [](auto& io, auto& r) {
    // The users are listed under "Servers" here; the key says nothing about the kind of item.
    io.list("Servers", r.stuUsers, r.nUserNum, keyboardUser);
};

constexpr Reading kept{.clear = Clear::members, .noTable = NoTable::keptRecord};

// RCEmergencyCall, DefenceAreaDelay and AlarmShieldRule take any reply with a table. CommGlobal
// clears its members first and keeps the record if there is no table, and Wireless uses the same
// rules wrapped in merged.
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
};

} // namespace

// Declared extern in families.h, so that table.cpp can list it.
const Family alarmPanels = {rows};

} // namespace devcodec::config::alarm
