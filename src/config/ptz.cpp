// Pan-tilt-zoom heads: how they are reached, their presets and tours, and what they do by themselves.

#include "config/configuration.h"

#include <devcodec/config/ptz.h>

#include <algorithm>
#include <cmath>

namespace devcodec::config {

namespace {

// Converts the settings of pan-tilt-zoom heads and reads two replies about their protocols. Where
// the two sides differ in form, as for positions and tour stops, a Both joins a reading and a
// writing function. The two replies are read only and look into io.origin.reply for the result of
// the call. Presets and automatic movements lie in arrays of the caller's, so their lambdas
// compare counts with the room and return false when the record can't be used. Automatic movements
// pass through channels, channel and movement, after holdsChannels has told which of two shapes
// has arrived.
constexpr std::string_view controlModeNames[] = {"RS485", "Coaxial"};

// A flag to applications, and a number to devices.
constexpr Both headType{[](json::Value number, std::int32_t& one) { one = number.i32() > 0; },
                        [](json::Builder number, std::int32_t one) { number = std::int32_t{one > 0}; }};

constexpr auto head = []<class Io>(Io& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.num("Port", r.nPort);
    io.text("ProtocolName", r.szProtocolName);
    io.num("Address", r.nAddress);
    io.num({"NumberInMatrixs", r.bNumberInMatrixsValid}, r.nNumberInMatrixs);
    io.as({"PTZType", r.bPTZTypeValid}, r.nPTZType, headType);
    io.as("Attribute", r.stuAttribute, commAttribute);
    io.word("ControlMode", r.emControlMode, controlModeNames, {.anyCase = true, .empty = Empty::left});
    if constexpr (Io::reading) {
        // Set before the read, so that -1 is what remains when the device gives no "Homing". Set
        // afterwards, it would wipe out a number just read.
        r.nHoming[0] = -1;
        io.nums("Homing", r.nHoming);
    } else {
        // Anything below -1 goes out as -1, so -5 becomes -1. The copy leaves the application's
        // record as it is.
        const std::int32_t homing[] = {std::max(r.nHoming[0], -1), r.nHoming[1]};
        io.nums("Homing", homing);
    }
};

// Devices tell a position in parts of the whole range, from -1 to 1, and records in steps. What lies outside
// the range is 0.
bool isBetween(double least, double number, double most) { return least <= number && number <= most; }
// Halves go away from zero, 1.5 to 2 and -1.5 to -2, so both directions of an axis round alike.
// Callers check the range first, which keeps the result well inside 32 bits.
std::int32_t rounded(double steps) { return static_cast<std::int32_t>(std::lround(steps)); }

// Sets just those fields whose number is in range. Anything but an array of exactly three items
// changes nothing here.
void readPosition(json::Value from, CFG_PTZ_PRESET_INFO& r) {
    if (!from.isArray() || from.size() != 3) return;
    const double pan = from[0], tilt = from[1], zoom = from[2];
    // Pan becomes 0 to 3600 steps: 0.5 gives 900, and -0.5 gives -900 + 3600 = 2700. Zero has to
    // be caught by this first branch, or it would become 3600.
    if (isBetween(0, pan, 1))
        r.nPan = rounded(pan * 1800);
    else if (isBetween(-1, pan, 0))
        r.nPan = rounded(pan * 1800) + 3600;
    // The sign turns round: a tilt of 0.5 on the device is -900 steps in the record.
    if (isBetween(-1, tilt, 1)) r.nTilt = rounded(tilt * -1800);
    if (isBetween(0, zoom, 1)) r.nZoom = rounded(zoom * 128);
}
void writePosition(json::Builder to, const CFG_PTZ_PRESET_INFO& r) {
    // All three numbers are there even if an axis is out of range, since readPosition refuses an
    // array of another length.
    for (int axis = 0; axis < 3; ++axis) to[axis] = 0;
    // The reverse of reading: 2700 gives (2700 - 3600) / 1800 = -0.5. Both ends of the device's
    // range are 1800 steps, and 1800 goes out as -1, so a pan of 1 comes back as -1.
    if (isBetween(0, r.nPan, 3600)) to[0] = (r.nPan < 1800 ? r.nPan : r.nPan - 3600) / 1800.0;
    if (isBetween(-1800, r.nTilt, 1800)) to[1] = r.nTilt / -1800.0;
    if (isBetween(1, r.nZoom, 128)) to[2] = r.nZoom / 128.0;
}
constexpr Both position{readPosition, writePosition};

constexpr auto preset = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable, Flag::one);
    io.text("Name", r.szName);
    // Takes the whole record and not one field, because the position is spread over nPan, nTilt
    // and nZoom.
    io.as("Position", r, position);
};
constexpr auto presets = []<class Io>(Io& io, auto& r) {
    // The row for this table clears nothing before a read, so a count from an earlier call would
    // otherwise still be there.
    if constexpr (Io::reading) r.nRetPresetNum = 0;
    io.list(self, callers(r.pstuPresets, r.nMaxPresetNum), r.nRetPresetNum, preset);
    // Tested after the list, so a false result doesn't undo what has been handled by then.
    return r.pstuPresets && r.nRetPresetNum <= r.nMaxPresetNum;
};

// A stop of a tour is [number, number, number, flag].
void readStop(json::Value from, CFG_PTZ_TOUR_PRESET& r) { r = {from[0], from[1], from[2], from[3].flag()}; }
void writeStop(json::Builder to, const CFG_PTZ_TOUR_PRESET& r) {
    to[0] = r.nItem0;
    to[1] = r.nItem1;
    to[2] = r.nItem2;
    // The comparison makes it a JSON boolean: a flag of 2 goes out as true, not as the number 2.
    to[3] = r.bItem3 != 0;
}
constexpr Both stop{readStop, writeStop};

constexpr auto tour = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.text("Name", r.szName);
    io.list("Presets", r.stuPresets, r.nPresetNum, stop);
};
constexpr auto tours = [](auto& io, auto& r) { io.list(self, r.stuTours, r.nTourNum, tour); };

// Devices give the number of the new instance, or true.
constexpr auto instance = [](auto& io, auto& r) { r.bResult = io.origin.reply["result"].flag(); };

// The counts tell how many protocols the device has, also when the record doesn't hold them all.
constexpr auto protocols = [](auto& io, auto& r) {
    // Only the kind of value counts here, so a result of false passes as well.
    if (!io.origin.reply["result"].isBool()) return false; // a number is the reply to making an instance
    const auto names = [&](const char* key, auto& texts, std::uint32_t& count) {
        io.texts(key, texts, count);
        // If the device names 12 protocols and the array holds 8, the count is 12. Whoever walks
        // the texts must stop at the end of the array too.
        if (count > 0) count = static_cast<std::uint32_t>(io.json[key].size());
    };
    names("RS", r.szRSProtocols, r.nRSProtocolNum);
    names("Coaxial", r.szCoaxialProtocols, r.nCoaxialProtocolNum);
    return true;
};

// ---- what they do by themselves, at set times and when nobody has moved them for a while ----

constexpr std::string_view movementNames[] = {"Tour", "Pattern", "Preset", "Scan", "None"};
// The 4 is the place of "None" in the list above and must change with it if a name is put in
// front.
constexpr Words movements{movementNames, {.anyCase = true, .unknown = 4, .bothWays = true}};

constexpr auto movement = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.as("TimeSection", r.stuTimeSection, weekSchedule);
    io.word("Function", r.emFunction, movements);
    io.num("TourId", r.nTourId);
    io.num("PatternId", r.nPatternId);
    io.num("PresetId", r.nPresetId);
    io.num("ScanId", r.nScanId);
    io.inside("AutoHoming", [&](auto& homing) {
        homing.flag("Enable", r.bAutoHomingEnable, Flag::number);
        homing.num("Time", r.nAutoHomingTime);
    });
    io.flag("SnapshotEnable", r.bSnapshotEnable, Flag::number);
    io.num("SnapshotDelayTime", r.nSnapshotDelayTime);
    io.flag("EnableSpecialTime", r.bEnableSpecialTime);
    io.texts("SpecialTime", r.szSpecialTime, r.nSpecialTimeNum);
};
constexpr auto channel = [](auto& io, auto& r) { io.list(self, r.stuMovements, r.nMovementNum, movement); };

// One channel is a list of movements. Several are a list of such lists, in which "none" stands for a channel
// without any.
bool holdsChannels(json::Value table) {
    // One string or filled list settles it: ["none", [...]] is several channels, while [{...},
    // {...}] is one channel with two movements.
    for (const json::Value item : table)
        if (item.isString() || (item.isArray() && item.present())) return true;
    return false;
}

constexpr auto channels = []<class Io>(Io& io, auto& r) {
    const auto room = callers(r.pstuChannels, r.nMaxChannelNum);
    if constexpr (Io::reading) {
        // Fails before anything in the record has changed.
        if (!r.pstuChannels || io.json.size() == 0) return false;
        const bool several = holdsChannels(io.json);
        // This is the device's number, not what fits: 16 channels with room for 4 give a count of
        // 16 and four filled channels, and the read still succeeds.
        r.nChannelNum = several ? io.json.size() : 1;
        for (std::size_t i = 0; i < itemsIn(r.nChannelNum, room.size()); ++i) {
            const Reader from(several ? io.json[i] : io.json);
            // Needed because a "none" channel skips the list below, and its old count would stay.
            room[i].nMovementNum = 0;
            if (!from.json.isString()) channel(from, room[i]);
        }
        return true;
    } else {
        // Writing is stricter than reading: a record that was read with a count of 16 and room for
        // 4 is refused here.
        if (room.empty() || r.nChannelNum < 1 || r.nChannelNum > r.nMaxChannelNum) return false;
        // The movement counts are checked before the first channel is written, so a bad one can't
        // leave half a table behind.
        for (const auto& one : room.first(itemsIn(r.nChannelNum, room.size())))
            if (one.nMovementNum > std::size(one.stuMovements)) return false;
        // A single channel goes out as a bare list of movements, the shape that holdsChannels
        // takes for one channel. If it has no movements, the result is false, as "none" is used
        // just among several.
        if (r.nChannelNum == 1) {
            channel(io, room[0]);
            return room[0].nMovementNum > 0;
        }
        for (std::size_t i = 0; i < itemsIn(r.nChannelNum, room.size()); ++i) {
            const Writer to(io.json[i]);
            // The word keeps the place of an empty channel, so that the ones after it keep their
            // numbers.
            if (room[i].nMovementNum > 0)
                channel(to, room[i]);
            else
                to.json = "none";
        }
        return true;
    }
};

constexpr std::string_view idleFunctionNames[] = {"None", "Preset",  "Scan",
                                                  "Tour", "Pattern", "AutoPanGroup"};

constexpr auto idleMotion = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable, Flag::one);
    io.num("Timer", r.nTimer);
    io.word("Function", r.emFunction, idleFunctionNames, {.anyCase = true});
    io.num("PresetId", r.nPresetId);
    io.num("ScanId", r.nScanId);
    io.num("TourId", r.nTourId);
    io.num("PatternId", r.nPatternId);
    io.num("Second", r.nSecond);
};

// "PtzPreset" must not be cleared before a read: its record carries the pointer to the caller's
// array and the room in it.
constexpr Configuration rows[] = {
    {"Ptz", codec<CFG_PTZ_INFO>(head), {.result = Result::notFalse}},
    {"PtzPreset",
     codec<CFG_PTZ_PRESET_LIST>(presets),
     {.clear = Clear::nothing, .noTable = NoTable::emptyRecord}},
    {"PtzTour", codec<CFG_PTZ_TOUR_GROUP>(tours), {.clear = Clear::first, .noTable = NoTable::emptyRecord}},
    {"ptz.factory.instance",
     readOnly<CFG_PTZ_INSTANCE_RESULT>(instance),
     {.result = Result::ignored, .noTable = NoTable::emptyRecord}},
    {"ptz.getProtocol",
     readOnly<CFG_PTZ_PROTOCOL_LIST>(protocols),
     {.clear = Clear::first, .source = "info", .noTable = NoTable::emptyRecord}},
    {"PtzAutoMovement",
     codec<CFG_PTZ_AUTO_MOVEMENT_LIST>(channels),
     {.clear = Clear::members, .result = Result::notFalse, .types = anArray}},
    {"IdleMotion",
     codec<CFG_IDLE_MOTION_INFO>(idleMotion),
     {.clear = Clear::nothing, .records = Records::perItem},
     {.root = Root::perSize}},
};

} // namespace

extern const Family ptzTables = {rows};

} // namespace devcodec::config
