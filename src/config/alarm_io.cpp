// Alarm inputs and outputs: the device's own, those of other devices, and those of extension modules.

#include "config/configuration.h"
#include "config/sensors.h"
#include "protocol/convert/linkage.h"
#include "protocol/convert/members.h"
#include "protocol/convert/words.h"
#include "protocol/names/device_words.h"

#include <devcodec/config/alarm_io.h>

#include <algorithm>

namespace devcodec::config {

namespace {

// "NC" is normally closed; every other sensor is normally open.
constexpr Both sensorType{
    [](json::Value word, std::int32_t& open) { open = !text::equalNoCase(word.str(), "NC"); },
    [](json::Builder word, std::int32_t open) { word = std::string_view(open ? "NO" : "NC"); }};

constexpr auto input = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.text("Name", r.szName);
    io.as("SensorType", r.emSensorType, sensorType);
};

constexpr auto netAlarm = [](auto& io, auto& r) {
    input(io, r);
    io.object("EventHandler", r, scheduledLinkage);
};

constexpr std::string_view enableControlNames[] = {"Normal", "EnableAlways", "DisableOnce", "DisableAlways"};

constexpr auto defendedInput = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) r.nChannel = io.origin.reply["params"]["channel"];
    input(io, r);
    io.text("ID", r.szID);
    if constexpr (Io::reading) r.abID = io.json["ID"].present();
    io.num("Pole", r.nPole);
    io.word("SenseMethod", r.emSenseMethod, senseMethodNames, senseMethodWording);
    io.word("EnableControl", r.emEnableControl, enableControlNames, {.anyCase = true, .empty = Empty::left});
    io.num("DisableDelay", r.nDisableDelay);
    io.num("EnableDelay", r.nEnableDelay);
};

constexpr auto alarm = []<class Io>(Io& io, auto& r) {
    defendedInput(io, r);
    io.word("DefenceAreaType", r.emDefenceAreaType, DefenceAreaTypeNames,
            {.anyCase = true, .empty = Empty::left});
    if constexpr (Io::reading) // the first six are known by their exact words only
        if (const auto area = r.emDefenceAreaType;
            area <= 6 && io.json["DefenceAreaType"].str() != DefenceAreaTypeNames[area])
            r.emDefenceAreaType = 0;
    io.num("Slot", r.nSlot, Absent{-1});
    io.num("Level1", r.nLevel1, Absent{-1});
    io.num({"Level2", r.abLevel2}, r.nLevel2, Default{-1});
    io.num("DoorNotClosedTimeout", r.nDoorNotClosedTimeout);
    io.object("EventHandler", r, scheduledLinkage);
};

constexpr auto exAlarm = [](auto& io, auto& r) {
    defendedInput(io, r);
    io.word("DefenceAreaType", r.emDefenceAreaType, Names(DefenceAreaTypeNames).first(15));
    io.object("EventHandler", r.stuEventHandler, linkage);
};

// ---- outputs, and the keyboards and boxes that bring more of both ----

constexpr std::string_view poleNames[] = {"", "Low", "High"};

constexpr auto output = []<class Io>(Io& io, auto& r) {
    io.text("Name", r.szName);
    io.text("Type", r.szType);
    io.num("Mode", r.nMode);
    io.num("PulseDelay", r.nPulseDelay);
    io.num("Slot", r.nSlot, Default{-1});
    io.num("Level1", r.nLevel1, Default{-1});
    io.num({"Level2", r.abLevel2}, r.nLevel2, Default{-1});
    io.word("Pole", r.emPole, poleNames);
    if constexpr (!Io::reading)
        io.json["TimeSchedule"]["Enable"] = r.bTimeScheduleEnable == 1;
    else if (const json::Value enable = io.json["TimeSchedule"]["Enable"]; enable.present())
        r.bTimeScheduleEnable = enable.flag();
};

constexpr auto exOutput = [](auto& io, auto& r) {
    io.text("Name", r.szName);
    io.num("Mode", r.nMode);
};

// What the device says in words that the library doesn't know stays as it was.
constexpr Both serialLine{[](json::Value sent, CommAttribute& line) {
                              const auto take = [](std::uint8_t& place, const auto& known, const auto& word) {
                                  const auto found = std::ranges::find(known, word);
                                  if (found != std::end(known))
                                      place = static_cast<std::uint8_t>(found - std::begin(known));
                              };
                              take(line.byBaudRate, BaudRates, sent[0].i32());
                              take(line.byDataBit, DataBits, sent[1].i32());
                              take(line.byParity, AlarmParityNames, sent[2].str());
                              take(line.byStopBit, StopBitNames, sent[3].str());
                          },
                          [](json::Builder to, CommAttribute line) {
                              constexpr std::uint8_t noWord = 0xFF;
                              if (line.byParity >= AlarmParityNames.size()) line.byParity = noWord;
                              PacketCommAttribute(line, to);
                          }};

constexpr auto box = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.text("ProtocolName", r.szProtocolName);
    io.num("Port", r.nPort);
    io.num("Address", r.nAddress);
    io.as("Attribute", r.stuAttribute, serialLine);
};

constexpr Reading each = tableOver(Records::perItem);

constexpr Configuration rows[] = {
    {"Alarm", codec<AlarmInputInfo>(alarm), anyReply},
    {"NetAlarm", codec<NetAlarmInputInfo>(netAlarm), anyReply},
    {"ExAlarm",
     codec<AlarmInputInfo>(exAlarm),
     {.result = Result::ignored, .records = Records::perItem},
     {.root = Root::perSize}},
    {"AlarmOut",
     codec<AlarmOutputInfo>(output),
     {.clear = Clear::members, .records = Records::perItem},
     {.root = Root::perSize}},
    {"ExAlarmOut", codec<ExAlarmOutputInfo>(exOutput), merged(each), {.root = Root::perSize}},
    {"AlarmKeyboard", codec<AlarmBoxInfo>(box), each, {.root = Root::perSize}},
    {"ExAlarmBox", codec<AlarmBoxInfo>(box), merged(each), {.root = Root::array}},
};

} // namespace

extern const Family alarmIoTables = {rows};

} // namespace devcodec::config
