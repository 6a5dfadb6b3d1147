// The centres that a device reports its alarms to, by network and by telephone.

#include "config/alarm/families.h"
#include "protocol/convert/members.h"

#include <devcodec/config/alarm_centre.h>

namespace devcodec::config::alarm {

namespace {

// Describes the main server and the backup servers alike, so a member added here must exist in
// both. The servers of "MultiServer" have the shorter form in address.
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
    io.num({"MaxBufferSize", r.abMaxBufferSize}, r.nMaxBufferSize);
};
constexpr auto address = [](auto& io, auto& r) {
    io.text("Address", r.szAddress);
    io.num("Port", r.nPort);
    io.num({"MaxBufferSize", r.abMaxBufferSize}, r.nMaxBufferSize);
};
constexpr auto servers = [](auto& io, auto& r) {
    // The main server gets the same io as the table, so its members lie directly beside the two
    // lists and not in an object of their own.
    server(io, r.stuMainServer);
    io.list("BackupAlarmServers", r.stuBackupServers, r.nBackupServerNum, server);
    io.list("MultiServer", r.stuMultiServers, r.nMultiServerNum, address);
};

constexpr std::string_view protocolNames[] = {"", "CID"};
constexpr std::string_view modeNames[] = {"", "DTMF 5/S", "DTMF 10/S"};
// Places are the values of emRule: None is 1, RegularIP is 5 and TelToIP is 10.
constexpr std::string_view ruleNames[] = {"",          "None",      "RegularTel", "SplitTel",
                                          "DoubleTel", "RegularIP", "SplitIP",    "DoubleIP",
                                          "DoubleMix", "IPToTel",   "TelToIP"};

constexpr auto centre = [](auto& io, auto& r) {
    io.text("Name", r.szName);
    io.text("Number", r.szNumber);
    // The case of the letters doesn't matter here, so "cid" is taken as CID and gives 1. The rule
    // in centres is matched without this option.
    io.word("Protocol", r.emProtocol, protocolNames, {.anyCase = true});
    io.word("Mode", r.emMode, modeNames, {.anyCase = true});
    io.num("TryCount", r.nTryCount);
    io.num("Delay", r.nDelay);
    io.text("Account", r.szAccount);
};
// Without a list of centres this is no table.
constexpr auto centres = []<class Io>(Io& io, auto& r) {
    io.flag("Enable", r.bEnable);
    // A missing list and a "Servers" of another type are both refused. "Enable" has been read by
    // then, so bEnable may have changed although the result is false.
    if constexpr (Io::reading)
        if (!io.isSent("Servers") || !io.json["Servers"].isArray()) return false;
    io.list("Servers", r.stuServers, r.nServerNum, centre);
    io.word("Rule", r.emRule, ruleNames);
    // Needed because the reading branch returns a bool; writing gets here every time.
    return true;
};

// AlarmServer clears nothing and keeps the record when there is no table, so what the caller put
// there beforehand can remain after reading.
constexpr Configuration rows[] = {
    {"AlarmServer",
     codec<AlarmServerInfo>(servers),
     {.clear = Clear::nothing, .noTable = NoTable::keptRecord}},
    {"PSTNAlarmServer", codec<PSTNAlarmServerInfo>(centres), {.clear = Clear::members}},
};

} // namespace

// Gets its external linkage from the declaration in families.h, so the include must stay.
const Family alarmCentres = {rows};

} // namespace devcodec::config::alarm
