// A monitor wall: blocks of screens, each with the video outputs that it is made of. Configurations and
// requests (wall_scene.h) have the same members, but requests keep more of them.
#pragma once

#include "protocol/convert/layouts.h"
#include "protocol/convert/members.h"

#include <devcodec/config/monitor_wall.h>

namespace devcodec {

template <>
inline constexpr versions::Layout versions::layoutOf<CFG_MONITORWALL_INFO> = versions::monitorWall;

inline constexpr auto wallOutput = [](auto& io, auto& r, bool placed) {
    io.text("Device", r.szDevice);
    io.num("Channel", r.nChannel);
    io.text("Name", r.szName);
    io.flag("Virtual", r.bVirtual);
    io.text("Address", r.szAddress);
    io.inside("Mode", [&](auto& mode) {
        mode.num("Width", r.stuMode.nWidth);
        mode.num("Height", r.stuMode.nHeight);
    });
    if (!placed) return;
    io.num("PosX", r.nPosX);
    io.num("PosY", r.nPosY);
};

inline constexpr auto wallBlockBasics = [](auto& io, auto& r) {
    io.num("Line", r.nLine);
    io.num("Column", r.nColumn);
    io.text("Name", r.szName);
    io.text("CompositeID", r.szCompositeID);
    io.text("BlockType", r.szBlockType);
    io.num("Delay", r.nDelay);
};

inline constexpr auto wallBlock = [](auto& io, auto& r, bool placed) {
    wallBlockBasics(io, r);
    io.as("Rect", r.stuRect, intArray4Sized);
    io.list(
        "VideoOutputs", r.stuOutputs, r.nVideoOutputCount,
        [&](auto& output, auto& record) { wallOutput(output, record, placed); }, Empty::null);
    io.as("PowerSchedule", r.stuPowerSchedule,
          IfSet{timeSections}); // without days it would switch the screens off
};

inline constexpr auto wallBasics = [](auto& io, auto& r) {
    io.text("Name", r.szName);
    io.num("GridLine", r.nGridLine);
    io.num("GridColumn", r.nGridColumn);
    io.text("Desc", r.szDesc);
};

inline constexpr auto monitorWall = []<class Io>(Io& io, auto& r) {
    wallBasics(io, r);
    if constexpr (Io::reading)
        r.bDisable = !io.json["Enable"].flag();
    else
        io.json["Enable"] = r.bDisable == 0;
    io.as({"CoordinateType", r.emCoordinateType}, r.emCoordinateType, oneMore);

    const bool placed = Io::reading || r.emCoordinateType == 2;
    io.list("Blocks", r.stuBlocks, r.nBlockCount,
            [&](auto& block, auto& record) { wallBlock(block, record, placed); });
};

} // namespace devcodec
