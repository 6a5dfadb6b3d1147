// What a camera draws over its video: titles, the time, covers, texts and values of sensors.

#include "config/configuration.h"
#include "config/fields.h"
#include "protocol/convert/layouts.h"

#include <devcodec/config/video_widget.h>

#include <algorithm>
#include <cstring>

namespace devcodec {

template <>
inline constexpr versions::Layout versions::layoutOf<CFG_VIDEO_WIDGET_INFO> = versions::videoWidget;

namespace config {

namespace {

// The streams that a widget is drawn into, its colours and its place.
constexpr auto widget = [](auto& io, auto& r) {
    io.flag("EncodeBlend", r.bEncodeBlend);
    io.flag("EncodeBlendExtra1", r.bEncodeBlendExtra1);
    io.flag("EncodeBlendExtra2", r.bEncodeBlendExtra2);
    io.flag("EncodeBlendExtra3", r.bEncodeBlendExtra3);
    io.flag("EncodeBlendSnapshot", r.bEncodeBlendSnapshot);
    io.as("PreviewBlend", r.bPreviewBlend, numberedFlag);
    io.as("FrontColor", r.stuFrontColor, intArray4Sized);
    io.as("BackColor", r.stuBackColor, intArray4Sized);
    io.as("Rect", r.stuRect, intArray4Sized);
};

constexpr auto timeTitle = [](auto& io, auto& r) {
    widget(io, r);
    io.flag("ShowWeek", r.bShowWeek);
};

// The device's numbers of the alignments 1, 2, ...
constexpr std::int32_t alignments[] = {0, 1, 16, 17, 2, 32, 64, 128, 256};
constexpr Both alignment{[](json::Value value, std::int32_t& align) {
                             const auto* found = std::ranges::find(alignments, value.i32());
                             align = found == std::end(alignments)
                                         ? 0
                                         : static_cast<std::int32_t>(found - std::begin(alignments)) + 1;
                         },
                         [](json::Builder to, const std::int32_t& align) { to = alignments[align - 1]; }};
constexpr auto customTitle = []<class Io>(Io& io, auto& r) {
    widget(io, r);
    io.text("Text", r.szText);
    io.bytes("TitleType", r.szTitleType);
    if (Io::reading || (r.emTextAlign >= 1 && itemsIn(r.emTextAlign, 10) < 10))
        io.as("TextAlign", r.emTextAlign, alignment);
    io.flag("Update", r.bUpdate);
};

constexpr auto sensorText = [](auto& io, auto& r) {
    io.num("ID", r.nID);
    io.text("DevID", r.szDevID);
    io.text("PointID", r.szPointID);
    io.text("Text", r.szText);
};
constexpr auto sensor = [](auto& io, auto& r) {
    io.flag("PreviewBlend", r.bPreviewBlend);
    io.flag("EncodeBlend", r.bEncodeBlend);
    io.as("Rect", r.stuRect, intArray4Sized);
    io.list("Description", r.stuDescriptions, r.nDescriptionCount, sensorText);
};

constexpr std::string_view fontNames[] = {"", "default-font", "simkai", "simsun"};

constexpr auto widgets = [](auto& io, auto& r) {
    io.num("FontSizeScale", r.dFontSizeScale);
    io.num("FontSize", r.nFontSize);
    io.num("FontSizeExtra1", r.nFontSizeExtra1);
    io.num("FontSizeExtra2", r.nFontSizeExtra2);
    io.num("FontSizeExtra3", r.nFontSizeExtra3);
    io.num("FontSizeSnapshot", r.nFontSizeSnapshot);
    io.num("FontSizeMergeSnapshot", r.nFontSizeMergeSnapshot);
    io.word("FontSolutionSnapshot", r.emFontSolutionSnapshot, fontNames);
    io.list("Covers", r.stuCovers, r.nCoverCount, widget, Empty::null);
    io.object("GPSTitle", r.stuGPSTitle, widget);
    io.object("CarNoTitle", r.stuCarNoTitle, widget);
    io.object("ChannelTitle", r.stuChannelTitle, widget);
    io.inside("ChannelTitle", [&](auto& title) { title.text("ChannelName", r.szChannelName); });
    io.object("TimeTitle", r.stuTimeTitle, timeTitle);
    io.list("CustomTitle", r.stuCustomTitles, r.nCustomTitleCount, customTitle, Empty::null);
    io.list("SensorInfo", r.stuSensorInfo, r.nSensorInfoCount, sensor, Empty::null);
};

// A record that doesn't tell its size is a mistake of the caller's, which mustn't reach the device as null.
std::int32_t packWidgets(const Configuration& configuration, const void* input, std::uint32_t inputSize,
                         char* text, std::uint32_t size) {
    std::uint32_t told = 0;
    std::memcpy(&told, input, std::min<std::size_t>(inputSize, sizeof told));
    return told == 0 ? 0 : packRecords(configuration, input, inputSize, text, size);
}

constexpr Configuration rows[] = {
    {"VideoWidget", codec<CFG_VIDEO_WIDGET_INFO>(widgets), merged(tableOver(Records::perItem)),
     rootOf(Root::perSize), parseRecords, packWidgets},
};

} // namespace

extern const Family videoWidgetTables = {rows};

} // namespace config

} // namespace devcodec
