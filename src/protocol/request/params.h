// Params that several requests have, alone or beside others.
//
// All of these are descriptions (protocol/convert/members.h); most of them are sent and read by the layer
// above the library.
#pragma once

#include "protocol/convert/members.h"

#include <devcodec/common.h>

#include <string>
#include <vector>

namespace devcodec {

inline constexpr auto enableParam = [](auto& io, auto& enable) { io.flag("enable", enable); };
inline constexpr auto tokenParam = [](auto& io, auto& token) { io.num("token", token); };
inline constexpr auto channelParam = [](auto& io, auto& channel) { io.num("channel", channel); };
inline constexpr auto coordinateParam = [](auto& io, auto& point) { io.as("coordinate", point, intArray2); };
inline void PacketNameAll(json::Builder params) { params["name"] = "All"; }

struct ListPart { // of a longer list
    std::uint32_t offset = 0;
    std::uint32_t count = 0;
};
inline constexpr auto listPart = [](auto& io, auto& r) {
    io.num("offset", r.offset);
    io.num("count", r.count);
};

struct RegionMode {
    std::uint32_t mode = 0; // 0 Global, 1 Auto, 2 InROIRegion, 3 OutROIRegion
    Rect area = {};
};
inline constexpr std::string_view RegionModeNames[] = {"Global", "Auto", "InROIRegion", "OutROIRegion"};
inline constexpr auto regionMode = [](auto& io, auto& r) {
    io.word("mode", r.mode, RegionModeNames);
    io.as("rect", r.area, rect);
};

struct DeviceSysInfo {
    std::string serialNumber;
    std::string softwareVersion;
    std::string firmwareVersion;
    std::string libVersion;
};
inline constexpr auto deviceSysInfo = [](auto& io, auto& r) {
    io.inside("sysInfo", [&](auto& info) {
        info.text("SerialNumber", r.serialNumber);
        info.text("SoftwareVersion", r.softwareVersion);
        info.text("FirmwareVersion", r.firmwareVersion);
        info.text("LibVersion", r.libVersion);
    });
};

struct LinkVideoSpeed {
    std::int32_t linkVideoChannel[2] = {};
    double speed = 0;
};
inline constexpr auto linkVideoSpeed = [](auto& io, auto& r) {
    io.nums("linkVideoChannel", r.linkVideoChannel);
    io.num("speed", r.speed);
};

using Polygon = std::vector<IntPoint>;
inline constexpr auto polygon = [](auto& io, auto& points) { io.points("Polygon", points, Empty::left); };

struct PolygonOfChannel {
    std::int32_t channel = 0;
    Polygon points;
};
inline constexpr auto polygonOfChannel = [](auto& io, auto& r) {
    io.num("Channel", r.channel);
    polygon(io, r.points);
};

struct PolygonsOfChannel {
    std::int32_t channel = 0;
    std::vector<Polygon> polygons;
};
inline constexpr auto polygonsOfChannel = [](auto& io, auto& r) {
    io.num("Channel", r.channel);
    io.list("MultiPolygon", r.polygons, polygon);
};

// Barriers that close lanes

struct LaneLock {
    std::uint32_t lane;
    std::uint32_t state;       // 1 LockRise, 2 LockDown, 3 LockError
    std::int32_t voltageState; // only read
};
struct LaneLocks {
    std::vector<LaneLock> locks;
    std::uint32_t controlType = 0; // 1 Normal, 2 Manual
};
inline constexpr std::string_view LaneLockStateNames[] = {"", "LockRise", "LockDown", "LockError"};
inline constexpr std::string_view LaneControlTypeNames[] = {"", "Normal", "Manual"};
inline constexpr auto laneLock = []<class Io>(Io& io, auto& r) {
    io.num("Lane", r.lane);
    io.word("State", r.state, LaneLockStateNames);
    if constexpr (Io::reading) io.num("VoltageState", r.voltageState);
};
inline constexpr auto laneLocks = [](auto& io, auto& r) {
    io.list("StateList", r.locks, laneLock);
    io.word("ControlType", r.controlType, LaneControlTypeNames);
};

} // namespace devcodec
