// Where and how sensitively a camera looks for motion.

#include "config/configuration.h"
#include "protocol/convert/linkage.h"
#include "protocol/convert/members.h"

#include <devcodec/config/motion_detect.h>

#include <algorithm>

namespace devcodec::config {

namespace {

constexpr std::int32_t usualColumns = 22;

// The cells of a grid, a number for each row. In the picture's grid column 0 is the lowest bit, in that of a
// window the highest one of those in use.
enum class First { lowest, highest };

template <First first>
constexpr auto grid = []<class Io>(Io& io, auto& cells, auto& rows, auto& columns) {
    constexpr std::size_t most = 32;
    const auto bit = [&](std::size_t column, std::size_t used) {
        return 1U << (first == First::lowest ? column : used - 1 - column);
    };
    if constexpr (Io::reading) {
        const json::Value region = io.json["Region"];
        rows = region.size(most);
        columns = usualColumns;
        const std::size_t read = first == First::lowest ? most : usualColumns;
        for (std::size_t row = 0; row < itemsIn(rows, most); ++row)
            for (std::size_t column = 0; column < read; ++column)
                cells[row][column] = (region[row].u32() & bit(column, usualColumns)) != 0;
    } else {
        const std::size_t used = itemsIn(columns, most);
        for (std::size_t row = 0; row < itemsIn(rows, most); ++row) {
            std::uint32_t number = 0;
            for (std::size_t column = 0; column < used; ++column)
                if (cells[row][column] == 1) number |= bit(column, used);
            io.json["Region"][row] = number;
        }
    }
};

constexpr auto window = [](auto& io, auto& r) {
    io.num("Threshold", r.nThreshold);
    io.num("Sensitive", r.nSensitive);
    io.nums("Window", r.nWindow);
};
constexpr auto regionWindow = [](auto& io, auto& r) {
    io.num("Id", r.nId);
    io.text("Name", r.szName);
    io.num("Threshold", r.nThreshold);
    io.num("Sensitive", r.nSensitive);
    grid<First::highest>(io, r.byRegion, r.nRows, r.nColumns);
};

// An item may be a window of both forms. All items are read in a form that any of them has.
void readWindows(json::Value items, MotionDetectInfo& r) {
    for (const json::Value item : items) {
        const json::Value region = item["Region"];
        if (region.present() && region.isArray()) r.abRegionWindow = 1;
        if (item["Window"].present()) r.abWindow = 1;
    }
    const Reader io(items);
    if (r.abRegionWindow) io.list(self, r.stuRegionWindows, r.nRegionWindowNum, regionWindow);
    if (r.abWindow) io.list(self, r.stuWindows, r.nWindowNum, window);
}
void writeWindows(json::Builder items, const MotionDetectInfo& r) {
    if (r.abWindow || r.abRegionWindow) items.makeArray();
    const auto write = [&](const auto& windows, std::int32_t count, const auto& members) {
        for (std::size_t i = 0; i < itemsIn(count, std::size(windows)); ++i) {
            Writer io(items[i]);
            members(io, windows[i]);
        }
    };
    if (r.abWindow) write(r.stuWindows, r.nWindowNum, window);
    if (r.abRegionWindow) write(r.stuRegionWindows, r.nRegionWindowNum, regionWindow);
}

constexpr auto remoteLinkage = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading)
        ParseEventHandlerSchedule(io.json, r.stuRemoteEventHandler, r.stuRemoteTimeSection);
    else
        PacketEventHandlerSchedule(io.json, r.stuRemoteEventHandler, r.stuRemoteTimeSection);
};

constexpr auto motionDetect = []<class Io>(Io& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.num({"VolumeRatio", r.abVolumeRatio}, r.nVolumeRatio);
    io.num({"SubRatio", r.abSubRatio}, r.nSubRatio);
    if constexpr (Io::reading) {
        r.bRead = 1;
        r.abRegionWindow = io.json["DetectVersion"].str() == "V3.0"; // also where no window has a cell
        readWindows(io.json["MotionDetectWindow"], r);
        io.num({"Level", r.abLevel}, r.nLevel);
        if (io.json["Region"].present() && io.json["Region"].isArray())
            grid<First::lowest>(io, r.byRegion, r.nRows, r.nColumns);
        io.num("Row", r.nRows);
        io.num("Col", r.nColumns);
    } else {
        writeWindows(io.json["MotionDetectWindow"], r);
        io.json.removeNull("MotionDetectWindow");
        io.json["DetectVersion"] = std::string_view(r.abRegionWindow ? "V3.0" : "V1.0");
        // Some devices have windows without cells beside the picture's own.
        const std::span windows(r.stuRegionWindows,
                                itemsIn(r.nRegionWindowNum, std::size(r.stuRegionWindows)));
        const bool inWindows = std::ranges::any_of(windows, [](const auto& of) { return of.nRows > 0; });
        if (!r.abRegionWindow || (!inWindows && r.nRows > 0)) {
            io.num({"Level", r.abLevel}, r.nLevel);
            grid<First::lowest>(io, r.byRegion, r.nRows, r.nColumns);
            io.json["Row"] = static_cast<std::uint32_t>(itemsIn(r.nRows, std::size(r.byRegion)));
            io.json["Col"] = static_cast<std::uint32_t>(itemsIn(r.nColumns, std::size(r.byRegion[0])));
        }
    }
    if (io.isSent("EventHandler")) io.object("EventHandler", r, scheduledLinkage);
    if (io.isSent("RemoteEventHandler")) io.object("RemoteEventHandler", r, remoteLinkage);
};

constexpr Configuration rows[] = {
    {"MotionDetect",
     codec<MotionDetectInfo>(motionDetect),
     {.noTable = NoTable::passedOver, .records = Records::perItem, .otherType = NoTable::passedOver},
     {.root = Root::perRecord}},
};

} // namespace

extern const Family motionDetectTables = {rows};

} // namespace devcodec::config
