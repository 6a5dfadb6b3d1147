// What pan-tilt-zoom heads do by themselves: at set times, and when nobody has moved them for a while.

#include "config/device/families.h"

#include <devcodec/config/ptz.h>

namespace devcodec::config::device {

namespace {

constexpr std::string_view movementNames[] = {"Tour", "Pattern", "Preset", "Scan", "None"};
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
    for (const json::Value item : table)
        if (item.isString() || (item.isArray() && item.present())) return true;
    return false;
}

constexpr auto channels = []<class Io>(Io& io, auto& r) {
    const auto room = callers(r.pstuChannels, r.nMaxChannelNum);
    if constexpr (Io::reading) {
        if (!r.pstuChannels || io.json.size() == 0) return false;
        const bool several = holdsChannels(io.json);
        r.nChannelNum = several ? io.json.size() : 1;
        for (std::size_t i = 0; i < itemsIn(r.nChannelNum, room.size()); ++i) {
            const Reader from(several ? io.json[i] : io.json);
            room[i].nMovementNum = 0;
            if (!from.json.isString()) channel(from, room[i]);
        }
        return true;
    } else {
        if (room.empty() || r.nChannelNum < 1 || r.nChannelNum > r.nMaxChannelNum) return false;
        for (const auto& one : room.first(itemsIn(r.nChannelNum, room.size())))
            if (one.nMovementNum > std::size(one.stuMovements)) return false;
        if (r.nChannelNum == 1) {
            channel(io, room[0]);
            return room[0].nMovementNum > 0;
        }
        for (std::size_t i = 0; i < itemsIn(r.nChannelNum, room.size()); ++i) {
            const Writer to(io.json[i]);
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

constexpr Configuration rows[] = {
    {"PtzAutoMovement",
     codec<CFG_PTZ_AUTO_MOVEMENT_LIST>(channels),
     {.clear = Clear::members, .result = Result::notFalse, .types = anArray}},
    {"IdleMotion",
     codec<CFG_IDLE_MOTION_INFO>(idleMotion),
     {.clear = Clear::nothing, .records = Records::perItem},
     {.root = Root::perSize}},
};

} // namespace

const Family ptzMovement = {rows};

} // namespace devcodec::config::device
