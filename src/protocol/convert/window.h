// The windows of a screen, of its own or on a monitor wall: what each shows, where it lies, and what is
// written over it.
//
//     io.object("CompositeScene", r.scene, windowScene);
//
// Everything goes back to the device as it came: what has no value isn't sent.
#pragma once

#include "protocol/convert/split_source.h"

#include <devcodec/request/window.h>

namespace devcodec {

// A text over a window, or over a whole screen.
struct WindowTitle {
    std::optional<bool> bEnable;

    // "Text" and "Icon" show szContent. "Time", "Week", "Date", "DateWeek", "DateTime", "WeekTime" and
    // "DateWeekTime" show what their names say, in the form of szPattern.
    std::optional<std::string> szType;
    std::optional<std::string> szContent;
    std::optional<std::string> szPattern;

    std::optional<std::string> szFontType;
    std::optional<std::uint32_t> nFont;     // its size
    std::optional<double> fPitch;           // the distance of lines
    std::optional<std::string> szTextAlign; // "Left", "Center", "Right"
    std::optional<WindowColor> stuFrontColor;
    std::optional<WindowColor> stuBackColor;
    std::optional<Rect> stuForegroundRect;
    std::optional<Rect> stuBackgroundRect;

    std::optional<bool> bIsRoll;
    std::optional<std::string> szRollMode; // "L2R", "R2L", "T2B", "B2T"
    std::optional<std::int32_t> nRollSpeed;
};

struct WindowWaterMark {
    std::optional<bool> bEnable;
    std::optional<std::string> szContent;
    std::optional<std::uint32_t> nFont;
    std::optional<WindowColor> stuFrontColor;
    std::optional<std::uint32_t> nRotationAngle;
};

struct WindowRecord {
    std::optional<bool> bEnable;
    std::optional<std::int32_t> nWindowID;
    std::optional<std::string> szControlID;

    std::optional<Rect> stuRect;
    std::optional<bool> bDirectable;
    std::optional<std::int32_t> nZorder;

    std::optional<SplitSourceRecord> source;
    std::vector<WindowTitle> titles;
    std::optional<WindowWaterMark> waterMark;

    std::optional<bool> bLock;
    std::optional<bool> bDock;
    std::optional<bool> bMeetingMode;
    std::optional<bool> bAudioEnable;
    std::optional<bool> bTourEnable;
};

// All windows of a screen.
struct WindowScene {
    std::optional<std::string> szControlID;
    std::optional<std::string> szMode; // "Split9"; its number is that of SplitModeFromText
    std::optional<std::int32_t> nScreen;
    std::vector<WindowRecord> windows;
};

// A list whose records are known by their places: one that is null keeps its own, or those behind it would
// move.
template <class Members>
constexpr auto inPlaces(const Members& members) {
    return Both{[members](json::Value list, auto& records) {
                    records.clear();
                    for (const json::Value item : list) {
                        if (!Quota::take(sizeof records[0])) return;
                        Reader io(item);
                        members(io, records.emplace_back());
                    }
                },
                [members](json::Builder list, const auto& records) {
                    for (std::size_t i = 0; i < records.size(); ++i) {
                        Writer io(list[i]);
                        members(io, records[i]);
                    }
                }};
}

// A colour or a rectangle. A list of other than four numbers is neither, so nothing is sent back for it.
inline constexpr auto fourNumbers = []<class Io>(Io& io, const char* name, auto& field) {
    if constexpr (Io::reading)
        if (io.json[name].size() != 4) return;
    io.as(name, field, intArray4);
};

inline constexpr auto windowTitle = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.text("Type", r.szType);
    io.text("Content", r.szContent);
    io.text("Pattern", r.szPattern);
    io.text("FontType", r.szFontType);
    io.num("Font", r.nFont);
    io.num("Pitch", r.fPitch);
    io.text("TextAlign", r.szTextAlign);
    fourNumbers(io, "FrontColor", r.stuFrontColor);
    fourNumbers(io, "BackColor", r.stuBackColor);
    fourNumbers(io, "ForegroundRect", r.stuForegroundRect);
    fourNumbers(io, "BackgroundRect", r.stuBackgroundRect);
    io.flag("IsRoll", r.bIsRoll);
    io.text("RollMode", r.szRollMode);
    io.num("RollSpeed", r.nRollSpeed);
};

inline constexpr auto windowWaterMark = [](auto& io, auto& r) {
    io.flag("enable", r.bEnable);
    io.text("content", r.szContent);
    io.num("font", r.nFont);
    fourNumbers(io, "frontColor", r.stuFrontColor);
    io.num("rotationAngle", r.nRotationAngle);
};

inline constexpr auto windowRecord = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.num("WindowID", r.nWindowID);
    io.text("ControlID", r.szControlID);
    io.inside("FreePosition", [&](auto& position) {
        fourNumbers(position, "Rect", r.stuRect);
        position.flag("Directable", r.bDirectable);
        position.num("Zorder", r.nZorder);
    });
    io.object("Source", r.source, splitSource);
    io.list("OSD", r.titles, windowTitle);
    io.object("WaterMark", r.waterMark, windowWaterMark);
    io.flag("Lock", r.bLock);
    io.flag("Dock", r.bDock);
    io.flag("MeetingMode", r.bMeetingMode);
    io.flag("AudioEnable", r.bAudioEnable);
    io.flag("TourEnable", r.bTourEnable);
};

inline constexpr auto windowScene = []<class Io>(Io& io, auto& r) {
    io.text("ControlID", r.szControlID);
    io.text("Mode", r.szMode);
    io.num("Screen", r.nScreen);
    const bool windows = Io::reading || !r.windows.empty();
    if (windows) io.as("Windows", r.windows, inPlaces(windowRecord)); // some have no "WindowID"
};

} // namespace devcodec
