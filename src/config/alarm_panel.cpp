// Alarm panels and cabins: whom they call, what arming them sets off, and their lamps.

#include "config/configuration.h"

#include <devcodec/config/alarm_panel.h>

namespace devcodec::config {

namespace {

constexpr auto person = [](auto& io, auto& r) {
    io.text("Name", r.Name);
    io.text("Number", r.Number);
};
constexpr auto people = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.list("Servers", r.Servers, r.ServerCount, person);
};

constexpr auto testPlan = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.num("Period", r.Period);
    io.nums("AlarmServer", r.AlarmServers, r.AlarmServerCount, Empty::null);
};

constexpr auto armLink = [](auto& io, auto& r) {
    io.inside("EventLink", [&](auto& link) {
        link.flag("MMSEnable", r.MMSEnable);
        link.inside("PSTNAlarmServer", [&](auto& server) {
            server.flag("NeedReport", r.NeedReport);
            server.nums("Destination", r.Destinations, r.DestinationCount);
        });
        link.flag("PersonAlarmEnable", r.PersonAlarmEnable);
        link.nums("AlarmOutChannels", r.AlarmOutChannels, r.AlarmOutChannelCount);
        link.flag("VoiceEnable", r.VoiceEnable);
    });
};

constexpr auto armMode = [](auto& io, auto& r) { io.flag("EnableDefenceArm", r.EnableDefenceArm); };

constexpr std::string_view sensorModeNames[] = {"", "TwoState", "FourState"};
constexpr auto sensorMode = [](auto& io, auto& r) { io.word("SensorMode", r.SensorMode, sensorModeNames); };

constexpr auto lamp = []<class Io>(Io& io, auto& r) {
    const auto known = [&] { return r.Mode >= 0 && r.Mode <= 2; };
    if (Io::reading || known()) io.num("Mode", r.Mode, Default{-1});
    if constexpr (Io::reading)
        if (!known()) r.Mode = -1;
};

constexpr auto ledSchedule = [](auto& io, auto& r) { io.flag("Enable", r.Enable); };

constexpr auto privacy = [](auto& io, auto& r) {
    io.text("Code", r.Code);
    io.flag("Action", r.Action);
};

constexpr Reading one = tableOf(anObject);
constexpr Writing alone = rootOf(Root::one);

constexpr Configuration rows[] = {
    {"PSTNPersonServer", codec<PSTNPersonServerConfig>(people), one, alone},
    {"PSTNTestPlan", codec<PSTNTestPlanConfig>(testPlan), one, alone},
    {"ArmLink", codec<ArmLinkConfig>(armLink), one, alone},
    {"DefenceArmMode", codec<DefenceArmModeConfig>(armMode), one, alone},
    {"SensorMode", codec<SensorModeConfig>(sensorMode), one, alone},
    {"AlarmLamp", codec<AlarmLampConfig>(lamp), one, alone},
    {"CabinLedTimeSchedule", codec<CabinLedTimeScheduleConfig>(ledSchedule), one, alone},
    {"SecurityAlarmsPrivacy", codec<SecurityAlarmsPrivacyConfig>(privacy), one, alone},
};

} // namespace

extern const Family alarmPanelTables = {rows};

} // namespace devcodec::config
