// What a camera lays over its picture: texts, mosaics and masks.

#include "config/configuration.h"

#include <devcodec/config/overlay.h>

namespace devcodec::config {

namespace {

// A colour or a rectangle counts only with its dwSize.
constexpr auto sized = [](auto& io, const char* key, auto& field) {
    if (field.dwSize == sizeof field) io.as(key, field.values, rect);
};

// Some of the device's numbers, as their places in a list from 1 on. 0 is any other number, and not written.
constexpr std::uint32_t other = 0xFFFFFFFF;
constexpr auto place = []<class Io>(Io& io, const char* key, auto& field, auto& numbers) {
    if constexpr (Io::reading) {
        if (const json::Value number = io.json[key]; number.present())
            field = static_cast<std::int32_t>(IntToEnum(number, numbers));
    } else if (field > 0 && field < std::ssize(numbers)) {
        io.json[key] = numbers[field];
    }
};
constexpr std::uint32_t alignments[] = {other, 0, 1, 16, 17, 2, 32, 64, 128, 256};
constexpr std::uint32_t blockSizes[] = {other, 0, 8, 16, 24, 32};

constexpr auto lineSpacing = [](auto& io, auto& r) { io.num("OSDLineSpacing", r.OSDLineSpacing); };

constexpr auto numberStat = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading)
        r.FrontColor.dwSize = r.BackColor.dwSize = r.Rect.dwSize = sizeof(IntArray4Sized);
    io.flag("EncodeBlend", r.EncodeBlend);
    sized(io, "FrontColor", r.FrontColor);
    sized(io, "BackColor", r.BackColor);
    sized(io, "Rect", r.Rect);
    place(io, "TextAlign", r.TextAlign, alignments);
    io.flag("ShowEnterNum", r.ShowEnterNum);
    io.flag("ShowExitNum", r.ShowExitNum);
};

constexpr auto region = [](auto& io, auto& r) { io.nums(self, r); };
constexpr auto mosaic = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.num("Mosaic", r.Mosaic);
    io.list("Regions", r.Regions, r.RegionNum, region);
};

constexpr std::string_view shapeNames[] = {"", "Rect", "Polygon"};
constexpr Both position{ArrayReader<float, 3>{}, ArrayWriter<float, 3>{}};

constexpr auto mask = []<class Io>(Io& io, auto& r) {
    io.as("Enable", r.Enable, ownFlag);
    io.as("Postion", r.Position, position); // as devices write it
    io.word("ShapeType", r.ShapeType, shapeNames, {.empty = Empty::null});
    io.as("Rect", r.Rect, rect);
    io.points("Polygon", r.Polygon, r.PolygonNum);
    if constexpr (Io::reading) r.Color.dwSize = sizeof r.Color;
    io.as("Color", r.Color.values, rect);
    place(io, "Mosaic", r.Mosaic, blockSizes);
};
// Channels without masks are empty lists: an array of nulls would read as the masks of a single channel.
constexpr auto masks = [](auto& io, auto& r) { io.list(self, r.Masks, r.MaskNum, mask, Empty::written); };

constexpr auto faults = [](auto& io, auto& r) {
    sized(io, "BackColor", r.BackColor);
    sized(io, "FrontColor", r.FrontColor);
    sized(io, "Rect", r.Rect);
    io.flag("EncodeBlend", r.EncodeBlend, Flag::number);
    io.flag("PreviewBlend", r.PreviewBlend, Flag::number);
    io.num("DisplayTime", r.DisplayTime);
    io.flag("NetAbort", r.NetAbort, Flag::number);
    io.flag("IPConflict", r.IPConflict, Flag::number);
    io.flag("VoltageStatus", r.VoltageStatus, Flag::number);
    io.flag("OutputCurrentStatus", r.OutputCurrentStatus, Flag::number);
    io.flag("SDHotPlug", r.SDHotPlug, Flag::number);
    io.flag("SDLowSpace", r.SDLowSpace, Flag::number);
    io.flag("SDFailure", r.SDFailure, Flag::number);
    io.flag("Destroy", r.Destroy, Flag::number);
};

constexpr auto atmosphere = [](auto& io, auto& r) {
    io.flag("EncodeBlend", r.EncodeBlend, Flag::number);
    io.num("Mask", r.Mask);
};

constexpr Reading each = tableOf(Records::nested);
constexpr Writing together = rootOf(Root::perRecord);

constexpr Configuration rows[] = {
    {"VideoWidget2", codec<VideoWidget2Config>(lineSpacing), each, together},
    {"VideoWidgetNumberStat", codec<VideoWidgetNumberStatConfig>(numberStat), each, together},
    {"VideoMosaic", codec<VideoMosaicConfig>(mosaic), each, together},
    {"PrivacyMasking", codec<PrivacyMaskingConfig>(masks), tableOf(Records::nested, 1), together},
    {"OSDSysAbnormal", codec<OSDSysAbnormalConfig>(faults), byMember(each), together},
    {"AtmosphereOSD", codec<AtmosphereOSDConfig>(atmosphere), each, together},
};

} // namespace

extern const Family overlayTables = {rows};

} // namespace devcodec::config
