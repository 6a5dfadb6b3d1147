// Alarm inputs: the device's own, those of other devices, and those of extension modules.

#include "config/alarm/families.h"
#include "config/alarm/habits.h"
#include "config/alarm/sensors.h"
#include "protocol/convert/linkage.h"
#include "utils/words.h"

#include <devcodec/config/alarm_io.h>

namespace devcodec::config::alarm {

namespace {

// "NC" is normally closed; every other sensor is normally open.
constexpr Both sensorType{
    [](json::Value word, std::int32_t& open) { open = !text::equalNoCase(word.str(), "NC"); },
    [](json::Builder word, std::int32_t open) { word = std::string_view(open ? "NO" : "NC"); }};

// The part that inputs of the device, of other devices and of extension modules share. The latter
// two routes differ in what follows: netAlarm adds the linkage at once, defendedInput adds the
// defence settings first.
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
    // The channel stands in "params" beside the table and not in the record, so it is fetched from
    // the whole reply, and the records of one reply get the same number. It isn't written back
    // here.
    if constexpr (Io::reading) r.nChannel = io.origin.reply["params"]["channel"];
    input(io, r);
    io.text("ID", r.szID);
    // Tells an input without an ID from one whose ID is blank, which szID alone can't show.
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
    // A word that differs in case alone from name 3 is found above as 3, fails the exact
    // comparison here and ends as 0. For name 7 no second look is taken, so 7 stays. This must
    // follow io.word, whose result it corrects.
    if constexpr (Io::reading) // the first six are known by their exact words only
        if (const auto area = r.emDefenceAreaType;
            area <= 6 && io.json["DefenceAreaType"].str() != DefenceAreaTypeNames[area])
            r.emDefenceAreaType = 0;
    // The fallback is -1, so that a 0 in the record is a number that was sent.
    io.num("Slot", r.nSlot, Absent{-1});
    io.num("Level1", r.nLevel1, Absent{-1});
    io.num({"Level2", r.abLevel2}, r.nLevel2, Default{-1});
    io.num("DoorNotClosedTimeout", r.nDoorNotClosedTimeout);
    io.object("EventHandler", r, scheduledLinkage);
};

// Fills the same type of record as alarm, but differently: the linkage goes to stuEventHandler
// instead of the record itself, and Slot, Level1, Level2 and DoorNotClosedTimeout aren't handled.
constexpr auto exAlarm = [](auto& io, auto& r) {
    defendedInput(io, r);
    // Allows places 0 to 14; a later name in the table isn't known to this configuration.
    io.word("DefenceAreaType", r.emDefenceAreaType, Names(DefenceAreaTypeNames).first(15));
    io.object("EventHandler", r.stuEventHandler, linkage);
};

// Alarm and ExAlarm share AlarmInputInfo, so a change to that type has to suit both codecs.
constexpr Configuration rows[] = {
    {"Alarm", codec<AlarmInputInfo>(alarm), anyReply},
    {"NetAlarm", codec<NetAlarmInputInfo>(netAlarm), anyReply},
    {"ExAlarm",
     codec<AlarmInputInfo>(exAlarm),
     {.result = Result::ignored, .records = Records::perItem},
     {.root = Root::perSize}},
};

} // namespace

// Declared extern in families.h, which is what lets table.cpp take its address.
const Family alarmInputs = {rows};

} // namespace devcodec::config::alarm
