// Access-control terminals: what they can do, and their small settings.

#include "config/configuration.h"

#include <devcodec/config/access_terminal.h>

namespace devcodec::config {

namespace {

constexpr std::string_view liftControlNames[] = {"", "Local485", "LinkMainVTO", "LinkLiftControlHost"};

std::int32_t zeroOrOne(json::Value value) noexcept {
    const std::int32_t number = value;
    return number == 0 || number == 1 ? number : -1;
}

constexpr auto capabilities = [](const Reader& io, CFG_CAP_ACCESSCONTROL& r) {
    // Most fields are written only when the terminal says something about them, ...
    const Reader given = io.keeping();
    // ... and some only for an integer: its meaning stands at its place, and is 0 for any other.
    const auto integer = [&](const char* key, std::uint32_t& field,
                             std::initializer_list<std::uint32_t> meanings) {
        const json::Value number = io.json[key];
        const auto place = static_cast<std::uint64_t>(number.i64());
        if (number.isSigned()) field = place < meanings.size() ? meanings.begin()[place] : 0;
    };
    given.num("AccessControlChannels", r.nChannelNum);
    given.flag("AccessControlAlarmRecord", r.bAccessControlAlarmRecord);
    integer("CustomPasswordEncryption", r.nCustomPasswordEncryption, {1, 2});
    integer("SupportFingerPrint", r.nSupportFingerPrint, {0, 1, 2});
    integer("OnlySingleDoorAuth", r.bOnlySingleDoorAuth, {0, 1});
    integer("AsynAuth", r.bAsynAuth, {0, 1});
    if (io.json["SpecialDaysSchedule"].present())
        io.inside("SpecialDaysSchedule", [&](const Reader& days) {
            days.flag("Support", r.bSpecialDaysSchedule);
            days.num("MaxSpecialDaysSchedules", r.nMaxSpecialDaysSchedules);
            days.num("MaxTimePeriodsPerDay", r.nMaxTimePeriodsPerDay);
            days.num("MaxSpecialDayGroups", r.nMaxSpecialDayGroups);
            days.num("MaxDaysInSpecialDayGroup", r.nMaxDaysInSpecialDayGroup);
        });
    io.flag("SupportMultiUserMultiTypeAuth", r.bSupportMultiUserMultiTypeAuth);
    r.nSupportFastImport = zeroOrOne(io.json["SupportFastImport"]);
    r.nSupportFastCheck = zeroOrOne(io.json["SupportFastCheck"]);
    io.flag("SupportCallLift", r.bSupportCallLift);
    given.words("SupportLiftControlTypes", r.emSupportLiftControlTypes, r.nLiftControlTypeNum,
                liftControlNames);
    given.as("SupportESD", r.bSupportESD, ownFlag);
    given.as("SupportSpecialDaysAlwaysOpenOrClose", r.bSupportSpecialDaysAlwaysOpenOrClose, ownFlag);
    io.num("SupportPersonCollection", r.nSupportPersonCollection);
    io.flag("SupportSpecialDaysConfig", r.bSupportSpecialDaysConfig);
    io.flag("SupportSetDoorChannelSensorType", r.bSupportSetDoorChannelSensorType);
    io.flag("SupportAccessControlSnap", r.bSupportAccessControlSnap);
    io.num("CardSetFunction", r.nCardSetFunction);
    io.flag("SupportSetRepeatCardEnterTime", r.bSupportSetRepeatCardEnterTime);
    r.abLiftCallFunction = io.json["SupportCallliftFunction"].present();
    if (r.abLiftCallFunction)
        io.inside("SupportCallliftFunction", [&](const Reader& lift) {
            lift.flag("WeeklyPlan", r.bWeeklyPlan);
            lift.flag("PublicOpenDayPlan", r.bPublicOpenDayPlan);
            lift.flag("PublicFloors", r.bPublicFloors);
            lift.flag("OneClickControl", r.bOneClickControl);
        });
    given.flag("SupportUserAuthCodeOpenDoor", r.bSupportUserAuthCodeOpenDoor);
};

constexpr auto passwordReset = [](auto& io, auto& r) { io.flag("Enable", r.Enable); };

constexpr auto delayStrategy = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.num("PreArrearsTerm", r.PreArrearsTerm);
    io.num("ArrearsTerm", r.ArrearsTerm);
};

constexpr std::string_view infraredModeNames[] = {"", "On", "Off", "Auto"};
constexpr std::string_view infraredLightNames[] = {"", "High", "Medium", "Low"};
constexpr auto infrared = [](auto& io, auto& r) {
    io.word("Mode", r.Mode, infraredModeNames);
    io.word("Light", r.Light, infraredLightNames);
};

constexpr auto thresholds = [](auto& io, auto& r) {
    io.num("HighValue", r.HighValue);
    io.num("LowValue", r.LowValue);
};
constexpr auto esd = [](auto& io, auto& r) {
    io.num("StartCheckMode", r.StartCheckMode);
    io.object("Hand", r.Hand, thresholds);
    io.object("LeftFoot", r.LeftFoot, thresholds);
    io.object("RightFoot", r.RightFoot, thresholds);
};

constexpr Reading each = tableOf(Records::nested);
constexpr Writing together = rootOf(Root::perRecord);

constexpr Configuration rows[] = {
    {"accessControlManager.getCaps",
     readOnly<CFG_CAP_ACCESSCONTROL>(capabilities),
     {.clear = Clear::members, .source = "caps", .noTable = NoTable::emptyRecord}},
    {"PwdReset", codec<PwdResetConfig>(passwordReset), tableOf(anObject), rootOf(Root::one)},
    {"DelayStrategy", codec<DelayStrategyConfig>(delayStrategy), each, together},
    {"InfraredSet", codec<InfraredSetConfig>(infrared), each, together},
    {"ESDCommSetting", codec<ESDCommSettingConfig>(esd), each, together},
};

} // namespace

extern const Family accessTerminalTables = {rows};

} // namespace devcodec::config
