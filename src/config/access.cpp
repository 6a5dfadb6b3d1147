// The doors of an access control: how each opens, and what holds for all of them.

#include "config/access.h"

#include "config/configuration.h"
#include "protocol/names/device_words.h"
#include "utils/log.h"

#include <devcodec/config/access.h>

namespace devcodec::config {

namespace {

// A number from 0 to most, or -1, which isn't written.
template <std::int32_t most>
constexpr auto choice = [](auto& io, const char* key, auto& field) {
    constexpr Both number{
        [](json::Value sent, std::int32_t& to) { to = GetJsonIntInRange(sent, 0, most, -1); },
        [](json::Builder to, std::int32_t from) { to = from; }};
    if (std::remove_reference_t<decltype(io)>::reading || field >= 0) io.as(key, field, number);
};

// Members that come together: those that the device leaves out of a group it sends are 0.
template <class Io, class Members>
void together(Io& io, const Key& key, const Members& members) {
    if constexpr (Io::reading) key.tell(io.isSent(key));
    if (io.isSent(key)) io.inside(key, members);
}

constexpr Both doorState{
    [](json::Value sent, std::int32_t& state) {
        state = static_cast<std::int32_t>(TextToEnum(sent, DoorStateNames, UnknownWord::pastEnd));
    },
    [](json::Builder to, std::int32_t state) { to = EnumToText(state, DoorStateNames, ZeroWord::own); }};
constexpr std::string_view doorModeNames[] = {"HandProtected", "SafeRoom", "Other"};
constexpr std::string_view protocolNames[] = {"", "Local", "Vireo", "Remote", "Private"};
constexpr std::string_view secondProtocolNames[] = {"", "Local", "Private"};
constexpr CodedName firstEnterRows[] = {{1, "KeepOpen"}, {2, "Normal"}};
constexpr Words firstEnterStates{firstEnterRows, {.empty = Empty::left}};
constexpr CodedName timeOutRows[] = {{1, "Open"}, {0, "Close"}};
constexpr Words timeOutStates{timeOutRows, {.anyCase = true, .bothWays = true}};

constexpr Both times{[](json::Value text, auto& r) { ParseTimeRangeText(text, r); },
                     [](json::Builder text, const auto& r) { PacketTimeRangeText(text, r); }};
struct Span {
    std::int32_t numbers[6];
};

constexpr auto section = []<class Io>(Io& io, auto& r) {
    Span span;
    std::memcpy(&span, r.Begin, sizeof span); // the end lies behind it
    io.as("TimeSection", span, times);
    if constexpr (Io::reading) std::memcpy(static_cast<void*>(&r), &span, sizeof span);
    io.as("Method", r.Method, openingMethod);
    io.flag({"OutDoorMethodEnable", r.abOutDoorMethodEnable}, r.OutDoorMethodEnable);
    if (Io::reading || r.abOutDoorMethodEnable)
        io.marking().as({"OutDoorMethod", r.OutDoorMethod}, r.OutDoorMethod, oneMore);
};
constexpr auto sectionsOfDay = [](auto& io, auto& sections) { io.list(self, sections, section); };

// What a door doesn't send is one of four things:
//
//     io         0, or the value that its line names
//     sent       what the caller has there
//     marked     the same, and a flag beside it says that writing leaves the member out
//     together   a whole group, with one flag; in a group that was sent, what is missing is 0
constexpr auto door = []<class Io>(Io& io, auto& r) {
    const auto& sent = io.keeping();
    io.text("Name", r.Name);
    sent.as("State", r.State, doorState);
    if (io.isSent("Mode")) io.word("Mode", r.Mode, doorModeNames, {.anyCase = true, .unknown = -1});
    sent.template num<std::int32_t>("EnableMode", r.EnableMode);
    sent.flag("SnapshotEnable", r.SnapshotEnable, Flag::one);

    const auto& marked = io.marking();
    marked.as({"Method", r.abMethod}, r.Method, openingMethod);
    marked.num({"UnlockHoldInterval", r.abUnlockHoldInterval}, r.UnlockHoldInterval);
    marked.num({"CloseTimeout", r.abCloseTimeout}, r.CloseTimeout);
    marked.num({"OpenAlwaysTime", r.abOpenAlwaysTime}, r.OpenAlwaysTime);
    marked.num({"CloseAlwaysTime", r.abCloseAlwaysTime}, r.CloseAlwaysTime);
    marked.num({"HolidayTime", r.abHolidayTime}, r.HolidayTime);
    marked.flag({"BreakInAlarmEnable", r.abBreakInAlarmEnable}, r.BreakInAlarmEnable);
    marked.flag({"RepeatEnterAlarm", r.abRepeatEnterAlarm}, r.RepeatEnterAlarm);
    marked.flag({"DoorNotClosedAlarmEnable", r.abDoorNotClosedAlarmEnable}, r.DoorNotClosedAlarmEnable);
    marked.flag({"DuressAlarmEnable", r.abDuressAlarmEnable}, r.DuressAlarmEnable);
    marked.flag({"SensorEnable", r.abSensorEnable}, r.SensorEnable);
    marked.flag({"RemoteCheck", r.abRemoteCheck}, r.RemoteCheck);
    marked.flag({"CloseCheckSensor", r.abCloseCheckSensor}, r.CloseCheckSensor, Flag::one);
    marked.num({"SpecialDaysOpenAlwaysTime", r.abSpecialDaysOpenAlwaysTime}, r.SpecialDaysOpenAlwaysTime);
    marked.num({"SpecialDaysCloseAlwaysTime", r.abSpecialDaysCloseAlwaysTime}, r.SpecialDaysCloseAlwaysTime);
    marked.num({"SpecialDaysAuthenticationTime", r.abSpecialDaysAuthenticationTime},
               r.SpecialDaysAuthenticationTime);
    marked.num({"OpenDoorGroupTimeOut", r.abOpenDoorGroupTimeOut}, r.OpenDoorGroupTimeOut);
    marked.num({"DoorNotClosedReaderAlarmType", r.abDoorNotClosedReaderAlarmType},
               r.DoorNotClosedReaderAlarmType);

    if constexpr (Io::reading) {
        const json::Value schedule = io.json["TimeSchedule"];
        r.abTimeSchedule = schedule.present() && schedule.isArray();
        if (r.abTimeSchedule) io.list("TimeSchedule", r.TimeSchedule, sectionsOfDay);
    } else if (r.abTimeSchedule) {
        io.list("TimeSchedule", r.TimeSchedule, sectionsOfDay);
    }

    together(io, {"FirstEnter", r.abFirstEnter}, [&](auto& first) {
        first.flag("Enable", r.FirstEnterEnable);
        if constexpr (Io::reading) {
            if (firstEnterStates.knows(first.json["Status"]))
                first.word("Status", r.FirstEnterStatus, firstEnterStates);
        } else {
            first.word("Status", r.FirstEnterStatus, firstEnterStates);
        }
        first.num("Time", r.FirstEnterTime);
        if (Io::reading || !r.OmitFirstEnterHolidayScheduleID)
            first.num("HolidayScheduleID", r.FirstEnterHolidayScheduleID);
    });
    together(io, {"RemoteDetail", r.abRemoteDetail}, [&](auto& remote) {
        remote.num("TimeOut", r.RemoteTimeOut);
        remote.word("TimeOutDoorStatus", r.RemoteTimeOutDoorStatus, timeOutStates);
    });
    together(io, {"Handicap", r.abHandicap}, [&](auto& handicap) {
        handicap.num("UnlockHoldInterval", r.HandicapUnlockHoldInterval);
        handicap.num("CloseTimeout", r.HandicapCloseTimeout);
    });
    together(io, {"AutoRemoteCheck", r.abAutoRemoteCheck}, [&](auto& check) {
        check.flag("Enable", r.AutoRemoteCheckEnable, Flag::one);
        check.num("Time", r.AutoRemoteCheckTime);
        if (Io::reading || !r.OmitAutoRemoteCheckHolidayScheduleID)
            check.num("HolidayScheduleID", r.AutoRemoteCheckHolidayScheduleID);
    });
    together(io, {"AutoRemoteOutDoorCheck", r.abAutoRemoteOutDoorCheck}, [&](auto& check) {
        check.flag("Enable", r.AutoRemoteOutDoorCheckEnable);
        check.num("Time", r.AutoRemoteOutDoorCheckTime);
        check.num("HolidayScheduleID", r.AutoRemoteOutDoorCheckHolidayScheduleID);
    });
    marked.inside({"KWJDoors", r.abKWJDoors}, [&](auto& doors) {
        doors.num("DoorType", r.KWJDoorType);
        doors.num("DeviceType", r.KWJDeviceType);
        doors.num("GuardMode", r.KWJGuardMode);
    });

    sent.flag("LocalControlEnable", r.LocalControlEnable);
    sent.flag("RemoteControlEnable", r.RemoteControlEnable);
    together(io, "SensorDetect", [&](auto& detect) {
        detect.num("SensorDelay", r.SensorDelay);
        detect.num("HumanStatusSensitivity", r.HumanStatusSensitivity);
        detect.num("DetectSensitivity", r.DetectSensitivity);
    });
    sent.flag("LockTongueEnable", r.LockTongueEnable);
    sent.num("ABLockRoute", r.ABLockRoute);
    sent.num("DoorNotClosedReaderAlarmTime", r.DoorNotClosedReaderAlarmTime);
    sent.as("Enable", r.Enable, ownFlag);
    sent.as("SN", r.SN, ownText);
    io.num("CloseDuration", r.CloseDuration);
    io.num("UnlockReloadInterval", r.UnlockReloadInterval);
    io.word("AccessProtocol", r.AccessProtocol, Names(protocolNames).first(4));
    choice<3>(io, "ProtocolType", r.ProtocolType);
    together(io, "AccessControlUDP", [&](auto& udp) {
        udp.keeping().as("Address", r.UDPAddress, ownText);
        udp.num("Port", r.UDPPort);
    });
    io.num("EntranceLockChannel", r.EntranceLockChannel);
    sent.as("SnapshotUpload", r.SnapshotUpload, ownFlag);
    io.num("SnapUploadPos", r.SnapUploadPos);
    io.flag("CustomPasswordEnable", r.CustomPasswordEnable);
    io.num("RepeatEnterTime", r.RepeatEnterTime);
    io.num("CardNoConvert", r.CardNoConvert);
    io.flag("MaliciousAccessControlEnable", r.MaliciousAccessControlEnable);
    io.flag("FakeLockedAlarmEnable", r.FakeLockedAlarmEnable);
    if (Io::reading || r.ReadCardState <= 1) choice<1>(io, "ReadCardState", r.ReadCardState);
    io.flag("HelmetEnable", r.HelmetEnable);
    sent.as({"SensorType", r.SensorType}, r.SensorType, oneMore);
    sent.flag({"OutDoorMethodEnable", r.abOutDoorMethodEnable}, r.OutDoorMethodEnable);
    if (Io::reading || r.abOutDoorMethodEnable)
        sent.as({"OutDoorMethod", r.OutDoorMethod}, r.OutDoorMethod, oneMore);
    sent.as({"CardStoreFormat", r.CardStoreFormat}, r.CardStoreFormat, oneMore);
    sent.num("RepeatCardEnterTime", r.RepeatCardEnterTime);
};

constexpr auto lockedDoors = [](auto& io, auto& r) { io.nums(self, r.Doors, r.DoorCount, Empty::written); };

// Doors of which only one opens at a time: a few in the record, and all in the caller's own list.
constexpr auto interlock = []<class Io>(Io& io, auto& r) {
    ABLockInfoEx* const all = r.pstuABLockInfoEx;
    if constexpr (Io::reading) {
        io.keeping().flag("Enable", r.ABLockEnable);
        io.list("Doors", r.ABLockGroups, r.ABLockGroupCount, lockedDoors);
        r.UseABLockInfoEx = all != nullptr;
        if (!all) return log::info()("The caller has no record for the long list of interlocked doors");
        io.flag("Enable", all->Enable);
        io.list("Doors", all->Groups, all->GroupCount, lockedDoors);
    } else if (r.UseABLockInfoEx) {
        io.flag("Enable", all->Enable);
        io.list("Doors", std::as_const(all->Groups), all->GroupCount, lockedDoors, Empty::written);
    } else {
        io.flag("Enable", r.ABLockEnable);
        io.list("Doors", r.ABLockGroups, r.ABLockGroupCount, lockedDoors, Empty::written);
    }
};

constexpr auto turnstile = []<class Io>(Io& io, auto& r) {
    const auto& sent = io.keeping();
    choice<8>(io, "PassMode", r.PassMode);
    io.num("OpenDoorSpeed", r.OpenDoorSpeed);
    io.num("PassTimeOut", r.PassTimeOut);
    io.num("CloseDelayTime", r.CloseDelayTime);
    io.num("SecurityLevel", r.SecurityLevel);
    io.flag("SecondOpenEnable", r.SecondOpenEnable);
    io.flag("MemoryModeEnable", r.MemoryModeEnable);
    choice<2>(io, "CollisionMode", r.CollisionMode);
    io.num("VolumeLevel", r.VolumeLevel);
    choice<1>(io, "DirectionAfterPowerOff", r.DirectionAfterPowerOff);
    choice<1>(io, "WorkMode", r.WorkMode);
    choice<2>(io, "StartUpMode", r.StartUpMode);
    io.num("MasterWingAngleAdjust", r.MasterWingAngleAdjust);
    io.num("SlaveWingAngleAdjust", r.SlaveWingAngleAdjust);
    choice<22>(io, "GateType", r.GateType);
    choice<9>(io, "ChannelWidth", r.ChannelWidth);
    sent.num("SecondOpenTimeSec", r.SecondOpenTimeSec);
    sent.num("MemoryModeTimeSec", r.MemoryModeTimeSec);
    if (Io::reading || r.WorkMode >= 0) sent.num("WorkModeTimeSec", r.WorkModeTimeSec);
    io.flag("ClearPassNum", r.ClearPassNum);
};

constexpr auto voice = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading)
        io.num("VoiceID", r.VoiceID, Default{-1});
    else
        io.template num<std::int32_t>("VoiceID", r.VoiceID);
    io.text("VoiceName", r.VoiceName);
    io.text("FileName", r.FileName);
    io.marking().as({"AsgSetVoiceDirection", r.AsgSetVoiceDirection}, r.AsgSetVoiceDirection, oneMore);
};

constexpr std::string_view propertyNames[] = {"", "bidirect", "unidirect"};
constexpr std::string_view unlockRecordNames[] = {"",       "Password", "Button",   "FingerPrint",
                                                  "QRCode", "Card",     "Remote",   "BlueTooth",
                                                  "Face",   "DTMF",     "QRCodeEx", "CustomPassword"};

constexpr auto general = []<class Io>(Io& io, auto& r) {
    const auto& sent = io.keeping();
    if constexpr (!Io::reading) // the doors would be taken off the device
        if (r.abABLock && r.UseABLockInfoEx && !r.pstuABLockInfoEx) {
            log::info()("The long list of interlocked doors is to be written, but pstuABLockInfoEx is null");
            return false;
        }
    sent.inside("Sound", [&](auto& sound) {
        sound.text("OpenDoor", r.SoundOpenDoor);
        sound.text("CloseDoor", r.SoundCloseDoor);
        sound.text("InUsed", r.SoundInUsed);
        sound.text("NotInUsed", r.SoundNotInUsed);
        sound.text("NotClosed", r.SoundNotClosed);
        sound.text("Waiting", r.SoundWaiting);
    });
    sent.num("UnlockReloadInterval", r.UnlockReloadInterval);
    sent.num("UnlockHoldInterval", r.UnlockHoldInterval);
    io.text({"ProjectPassword", r.abProjectPassword}, r.ProjectPassword);
    io.word({"AccessProperty", r.abAccessProperty}, r.AccessProperty, propertyNames,
            {.anyCase = true, .empty = Empty::left});
    if constexpr (Io::reading) {
        r.abABLock = io.json["ABLock"].present();
        if (r.abABLock) io.object("ABLock", r, interlock);
    } else if (r.abABLock) {
        io.object("ABLock", r, interlock);
    }
    if (Io::reading || r.DuressEnable) sent.text("DuressPassword", r.DuressPassword);
    sent.flag("DuressEnable", r.DuressEnable);
    io.flag("CustomPasswordEnable", r.CustomPasswordEnable);
    if (Io::reading || !r.CustomPasswordEnable) io.text("CommonPassword", r.CommonPassword);
    io.num("PeakTimeSection", r.PeakTimeSection);
    io.flag("PeakState", r.PeakState);
    io.num("RemoteAuthTimeOut", r.RemoteAuthTimeOut, Default{5});
    sent.nums("PublicFloor", r.PublicFloor, r.PublicFloorCount);
    if (io.isSent("AccessControlASG")) io.object("AccessControlASG", r, turnstile);
    if (io.isSent("AccessVoice") && (Io::reading || r.VoiceCount > 0))
        io.inside("AccessVoice", [&](auto& voices) {
            voices.num("CurrentVoiceID", r.CurrentVoiceID);
            voices.list("VoiceList", r.VoiceList, r.VoiceCount, voice);
        });
    choice<1>(io, "SensorType", r.SensorType);
    io.num("FloorOffset", r.FloorOffset);
    io.flag("ButtonExitEnable", r.ButtonExitEnable);
    io.flag("CustomMethodEnable", r.CustomMethodEnable);
    io.num("Method", r.Method, Absent{-1});
    io.flag("CheckSensorBeforeLock", r.CheckSensorBeforeLock);
    io.flag("UnlockRecordUpload", r.UnlockRecordUpload);
    io.num("CheckSensorTime", r.CheckSensorTime);
    io.text("SendCardPassword", r.SendCardPassword);
    io.flag("RecordEnable", r.RecordEnable);
    io.flag("CallLiftEnable", r.CallLiftEnable);
    io.text("CallLiftType", r.CallLiftType);
    io.flag("SnapshotUpload", r.SnapshotUpload);
    io.flag("AutoSnapshot", r.AutoSnapshot);
    io.text("OpenDoorCommand", r.OpenDoorCommand);
    io.text("OpenDoorSecondCommand", r.OpenDoorSecondCommand);
    io.word("AccessProtocol", r.AccessProtocol, protocolNames);
    io.word("AccessProtocolSecond", r.AccessProtocolSecond, secondProtocolNames);
    io.num("EntranceLockChannel", r.EntranceLockChannel);
    io.words("UnlockRecordType", r.UnlockRecordType, r.UnlockRecordTypeCount, unlockRecordNames,
             Empty::written);
    io.inside("ICKey", [&](auto& key) {
        key.texts("Value", r.ICKeyValue, r.ICKeyValueCount, Empty::written);
        key.flag("Enable", r.ICKeyEnable);
    });
    return true;
};

constexpr Configuration rows[] = {
    {"AccessControl",
     codec<AccessControlConfigInfo>(door),
     {.clear = Clear::members,
      .noTable = NoTable::noRecord,
      .records = Records::perItem,
      .otherType = NoTable::passedOver},
     {.root = Root::perSize, .tooSmall = TooSmall::null}},
    {"AccessControlGeneral", codec<AccessControlGeneralConfigInfo>(general), tableOver(Records::one)},
};

} // namespace

extern const Family accessTables = {rows};

} // namespace devcodec::config
