// Focus and zoom of a camera, for each of its scenes.

#include "config/configuration.h"

#include <devcodec/config/lens.h>

namespace devcodec::config {

namespace {

constexpr std::string_view focusLimitNames[] = {"Manual", "Auto"};
constexpr std::string_view sceneNames[] = {"",          "Day",         "Night",    "Normal", "FrontLight",
                                           "BackLight", "StrongLight", "LowLight", "Custom"};

// The reply tells the channel beside its table. A caller's count that can't be true is refused.
constexpr auto units = []<class Io>(Io& io, auto& channel, auto& records, auto& count, const auto& unit) {
    if constexpr (Io::reading) channel = io.origin.reply["channel"];
    io.list(self, records, count, unit);
    return count <= std::ssize(records);
};

constexpr auto focusUnit = [](auto& io, auto& r) {
    io.num("Mode", r.nMode);
    io.num("Sensitivity", r.nSensitivity);
    io.num("IRCorrection", r.nIRCorrection);
    io.word("FocusLimitSelectMode", r.emFocusLimitSelectMode, focusLimitNames,
            {.unknown = 2, .empty = Empty::left});
    io.num("FocusLimit", r.nFocusLimit);
};
constexpr auto focus = [](auto& io, auto& r) {
    return units(io, r.nChannelIndex, r.stVideoInFocusUnit, r.nVideoInFocusRealNum, focusUnit);
};

constexpr auto zoomUnit = []<class Io>(Io& io, auto& r) {
    if (Io::reading || r.nSpeed >= 0) io.num("Speed", r.nSpeed);
    io.flag("DigitalZoom", r.bDigitalZoom, Flag::one);
    if (Io::reading || r.nZoomLimit >= 0) io.num("ZoomLimit", r.nZoomLimit);
    io.word("Name", r.emSceneType, sceneNames);
};
constexpr auto zoom = [](auto& io, auto& r) {
    return units(io, r.nChannelIndex, r.stVideoInZoomUnit, r.nVideoInZoomRealNum, zoomUnit);
};

constexpr Reading scenes{.clear = Clear::first, .noTable = NoTable::emptyRecord, .types = anArray};

constexpr Configuration rows[] = {
    {"VideoInFocus", codec<CFG_VIDEO_IN_FOCUS>(focus), scenes, rootOf(Root::one)},
    {"VideoInZoom", codec<CFG_VIDEO_IN_ZOOM>(zoom), scenes, rootOf(Root::one)},
};

} // namespace

extern const Family lensTables = {rows};

} // namespace devcodec::config
