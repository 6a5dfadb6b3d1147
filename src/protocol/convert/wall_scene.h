// A monitor wall with the windows of all its screens, as requests exchange it: the scene that the wall shows,
// or one that the device keeps as a collection.
//
// Everything goes back to the device as it came: what has no value isn't sent.
#pragma once

#include "protocol/convert/monitor_wall.h"
#include "protocol/convert/window.h"

#include <devcodec/request/monitor_wall.h>

namespace devcodec {

struct WallOutputMode {
    std::optional<std::int32_t> nWidth;
    std::optional<std::int32_t> nHeight;
};
struct WallOutputRecord {
    std::optional<std::string> szDevice;
    std::optional<std::int32_t> nChannel;
    std::optional<std::string> szName;
    std::optional<bool> bVirtual;
    std::optional<std::string> szAddress;
    WallOutputMode stuMode;
    std::optional<std::int32_t> nPosX; // on walls with nCoordinateType 1
    std::optional<std::int32_t> nPosY;
};

// Screens that are joined to one.
struct WallBlockRecord {
    std::optional<std::string> szName;
    std::optional<std::string> szCompositeID;
    std::optional<std::string> szControlID;
    std::optional<std::string> szBlockType;
    std::optional<std::int32_t> nLine;
    std::optional<std::int32_t> nColumn;
    std::optional<Rect> stuRect;
    std::optional<std::int32_t> nDelay;
    std::optional<PowerSchedule> stuPowerSchedule;
    std::vector<WallOutputRecord> outputs;
};

struct WallRecord {
    std::optional<std::string> szName;
    std::optional<std::string> szDesc;
    std::optional<bool> bEnable;
    std::optional<std::int32_t> nGridLine;
    std::optional<std::int32_t> nGridColumn;
    std::optional<std::int32_t> nCoordinateType;
    std::vector<WallBlockRecord> blocks;
};

struct ScreenBackground {
    std::optional<bool> bEnable;
    std::optional<std::string> szName;
};

// What one block of the wall shows.
struct WallScreenRecord {
    std::string name; // of the block
    WindowScene scene;
    std::vector<WindowTitle> titles; // over the whole screen
    std::optional<ScreenBackground> background;
};

struct WallScene {
    std::optional<WallRecord> wall;
    std::vector<WallScreenRecord> screens;
    std::optional<std::string> szType; // of a collection: "Video", "Additional"
};

// Whether a schedule tells anything of a day: one without sections, or one that can be read. Sent back, a
// schedule of nothing would switch the screens off.
inline bool hasDays(json::Value schedule) noexcept {
    for (const json::Value day : schedule) {
        if (day.present() && day.isArray() && day.size() == 0) return true;
        for (const json::Value text : day)
            if (TimeSection section; ParseTimeSectionInGroup(text, section)) return true;
    }
    return false;
}

inline constexpr Both powerScheduleDays{[](json::Value days, PowerSchedule& schedule) {
                                            schedule.dwSize = sizeof schedule;
                                            ParseTimeSectionTable(days, schedule.stuSchedule);
                                        },
                                        [](json::Builder days, const PowerSchedule& schedule) {
                                            PacketTimeSectionTable(days, schedule.stuSchedule);
                                        }};
inline constexpr auto powerSchedule = []<class Io>(Io& io, const char* name, auto& schedule) {
    if constexpr (Io::reading)
        if (!hasDays(io.json[name])) return;
    io.as(name, schedule, powerScheduleDays);
};

inline constexpr auto wallOutputRecord = [](auto& io, auto& r) { wallOutput(io, r, true); };

inline constexpr auto wallBlockRecord = [](auto& io, auto& r) {
    wallBlockBasics(io, r);
    io.text("ControlID", r.szControlID);
    fourNumbers(io, "Rect", r.stuRect);
    powerSchedule(io, "PowerSchedule", r.stuPowerSchedule);
    io.as("VideoOutputs", r.outputs, inPlaces(wallOutputRecord)); // of its screens, one after the other
};

inline constexpr auto wallRecord = [](auto& io, auto& r) {
    wallBasics(io, r);
    io.flag("Enable", r.bEnable);
    io.num("CoordinateType", r.nCoordinateType);
    io.list("Blocks", r.blocks, wallBlockRecord);
};

inline constexpr auto wallScreenRecord = [](auto& io, auto& r) {
    io.object("CompositeScene", r.scene, windowScene);
    io.list("DisplayTitle", r.titles, windowTitle);
    io.object("ScreenBackground", r.background, [](auto& background, auto& record) {
        background.flag("Enable", record.bEnable);
        background.text("Name", record.szName);
    });
};

inline constexpr auto wallScene = [](auto& io, auto& r) {
    io.object("MonitorWall", r.wall, wallRecord);
    io.named("Blocks", r.screens, &WallScreenRecord::name, wallScreenRecord);
    io.text("Type", r.szType);
};

} // namespace devcodec
