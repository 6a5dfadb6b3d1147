// Pan-tilt-zoom heads: how they are reached, their presets and tours.

#include "config/device/families.h"

#include <devcodec/config/ptz.h>

#include <algorithm>
#include <cmath>

namespace devcodec::config::device {

namespace {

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
        r.nHoming[0] = -1;
        io.nums("Homing", r.nHoming);
    } else {
        const std::int32_t homing[] = {std::max(r.nHoming[0], -1), r.nHoming[1]};
        io.nums("Homing", homing);
    }
};

// Devices tell a position in parts of the whole range, from -1 to 1, and records in steps. What lies outside
// the range is 0.
bool isBetween(double least, double number, double most) { return least <= number && number <= most; }
std::int32_t rounded(double steps) { return static_cast<std::int32_t>(std::lround(steps)); }

void readPosition(json::Value from, CFG_PTZ_PRESET_INFO& r) {
    if (!from.isArray() || from.size() != 3) return;
    const double pan = from[0], tilt = from[1], zoom = from[2];
    if (isBetween(0, pan, 1))
        r.nPan = rounded(pan * 1800);
    else if (isBetween(-1, pan, 0))
        r.nPan = rounded(pan * 1800) + 3600;
    if (isBetween(-1, tilt, 1)) r.nTilt = rounded(tilt * -1800);
    if (isBetween(0, zoom, 1)) r.nZoom = rounded(zoom * 128);
}
void writePosition(json::Builder to, const CFG_PTZ_PRESET_INFO& r) {
    for (int axis = 0; axis < 3; ++axis) to[axis] = 0;
    if (isBetween(0, r.nPan, 3600)) to[0] = (r.nPan < 1800 ? r.nPan : r.nPan - 3600) / 1800.0;
    if (isBetween(-1800, r.nTilt, 1800)) to[1] = r.nTilt / -1800.0;
    if (isBetween(1, r.nZoom, 128)) to[2] = r.nZoom / 128.0;
}
constexpr Both position{readPosition, writePosition};

constexpr auto preset = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable, Flag::one);
    io.text("Name", r.szName);
    io.as("Position", r, position);
};
constexpr auto presets = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) r.nRetPresetNum = 0;
    io.list(self, callers(r.pstuPresets, r.nMaxPresetNum), r.nRetPresetNum, preset);
    return r.pstuPresets && r.nRetPresetNum <= r.nMaxPresetNum;
};

// A stop of a tour is [number, number, number, flag].
void readStop(json::Value from, CFG_PTZ_TOUR_PRESET& r) { r = {from[0], from[1], from[2], from[3].flag()}; }
void writeStop(json::Builder to, const CFG_PTZ_TOUR_PRESET& r) {
    to[0] = r.nItem0;
    to[1] = r.nItem1;
    to[2] = r.nItem2;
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
    if (!io.origin.reply["result"].isBool()) return false; // a number is the reply to making an instance
    const auto names = [&](const char* key, auto& texts, std::uint32_t& count) {
        io.texts(key, texts, count);
        if (count > 0) count = static_cast<std::uint32_t>(io.json[key].size());
    };
    names("RS", r.szRSProtocols, r.nRSProtocolNum);
    names("Coaxial", r.szCoaxialProtocols, r.nCoaxialProtocolNum);
    return true;
};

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
};

} // namespace

const Family ptz = {rows};

} // namespace devcodec::config::device
