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

inline constexpr Both powerSchedule{[](json::Value days, PowerSchedule& schedule) {
                                        schedule.dwSize = sizeof schedule;
                                        ParseTimeSectionTable(days, schedule.stuSchedule);
                                    },
                                    [](json::Builder days, const PowerSchedule& schedule) {
                                        PacketTimeSectionTable(days, schedule.stuSchedule);
                                    }};

// The outputs of a block are those of its screens, one after the other: one that is null keeps its place.
inline constexpr Both wallOutputs{[](json::Value list, std::vector<WallOutputRecord>& outputs) {
                                      outputs.clear();
                                      for (const json::Value output : list) {
                                          Reader io(output);
                                          wallOutput(io, outputs.emplace_back(), true);
                                      }
                                  },
                                  [](json::Builder list, const std::vector<WallOutputRecord>& outputs) {
                                      for (std::size_t i = 0; i < outputs.size(); ++i) {
                                          Writer io(list[i]);
                                          wallOutput(io, outputs[i], true);
                                      }
                                  }};

inline constexpr auto wallBlockRecord = []<class Io>(Io& io, auto& r) {
    wallBlockBasics(io, r);
    io.text("ControlID", r.szControlID);
    fourNumbers(io, "Rect", r.stuRect);
    io.as("PowerSchedule", r.stuPowerSchedule, powerSchedule);
    if constexpr (Io::reading) // sent back, a schedule without days would switch the screens off
        if (io.json["PowerSchedule"].size() == 0) r.stuPowerSchedule.reset();
    io.as("VideoOutputs", r.outputs, wallOutputs);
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
