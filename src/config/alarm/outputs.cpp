// Alarm outputs, and the keyboards and boxes that bring more inputs and outputs.

#include "config/alarm/families.h"
#include "protocol/convert/members.h"
#include "protocol/convert/words.h"
#include "utils/words.h"

#include <devcodec/config/alarm_io.h>

#include <algorithm>

namespace devcodec::config::alarm {

namespace {

// The place is the value of emPole: Low is 1 and High is 2.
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
    // The switch lies one object deeper than the other members, so it is reached by its path. When
    // writing, exactly 1 means true, and a 2 goes out as false. When reading, a reply without the
    // switch leaves bTimeScheduleEnable untouched.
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
                              // Stores the place of a value in a table and not the value itself:
                              // if the baud rate sent is the fourth in BaudRates, byBaudRate
                              // becomes 3. Without a match nothing is stored, and the place fits a
                              // byte only while a table has at most 256 entries.
                              const auto take = [](std::uint8_t& place, const auto& known, const auto& word) {
                                  const auto found = std::ranges::find(known, word);
                                  if (found != std::end(known))
                                      place = static_cast<std::uint8_t>(found - std::begin(known));
                              };
                              // "Attribute" is an array whose order is its meaning: baud rate,
                              // data bits, parity, stop bits. The first two are compared as
                              // numbers, the last two as words.
                              take(line.byBaudRate, BaudRates, sent[0].i32());
                              take(line.byDataBit, DataBits, sent[1].i32());
                              take(line.byParity, AlarmParityNames, sent[2].str());
                              take(line.byStopBit, StopBitNames, sent[3].str());
                          },
                          [](json::Builder to, CommAttribute line) {
                              constexpr std::uint8_t noWord = 0xFF;
                              // Must come before packing. With three parity names, 0 to 2 pass and
                              // 3 or more becomes 0xFF. The line was taken by value, so the
                              // caller's record keeps its own number.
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

// The common ground of three rows below, of which ExAlarmOut and ExAlarmBox wrap it in merged.
constexpr Reading each = tableOver(Records::perItem);

// AlarmKeyboard and ExAlarmBox have the same record and codec and differ in how they are read and
// in their root, so a change to box reaches both.
constexpr Configuration rows[] = {
    {"AlarmOut",
     codec<AlarmOutputInfo>(output),
     {.clear = Clear::members, .records = Records::perItem},
     {.root = Root::perSize}},
    {"ExAlarmOut", codec<ExAlarmOutputInfo>(exOutput), merged(each), {.root = Root::perSize}},
    {"AlarmKeyboard", codec<AlarmBoxInfo>(box), each, {.root = Root::perSize}},
    {"ExAlarmBox", codec<AlarmBoxInfo>(box), merged(each), {.root = Root::array}},
};

} // namespace

// Declared extern in families.h; otherwise this const would stay local to the file.
const Family alarmOutputs = {rows};

} // namespace devcodec::config::alarm
