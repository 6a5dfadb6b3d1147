#include "config/traffic_flow.h"

#include "config/configuration.h"
#include "protocol/convert/linkage.h"

#include <algorithm>
#include <iterator>

namespace devcodec {

namespace config {

namespace {

constexpr auto flowAlarm = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.num("Period", r.nPeriod);
    io.num("Limit", r.nLimit);
    io.num("Restore", r.nRestore);
    io.num("Delay", r.nDelay);
    io.num("Interval", r.nInterval);
    io.num("ReportTimes", r.nReportTimes);
    io.object("EventHandler", r.stuEventHandler, linkage);
    io.inside("EventHandler", [&](auto& handler) {
        handler.as("TimeSection", r.stuTimeSection, timeSections); // over what the linkage wrote
    });
};

constexpr Both detectLine{
    [](json::Value line, IntPoint (&points)[2]) {
        for (int i = 0; i < line.size(std::size(points)); ++i) points[i] = {line[i][0], line[i][1]};
    },
    [](json::Builder line, const IntPoint (&points)[2]) { PacketPointArray(line, points); }};

constexpr auto statItem = [](auto& io, auto& r) {
    io.flag({"Enable", r.abEnable}, r.bEnable);
    io.text("StatName", r.szStatName);
    io.num("PresetID", r.nPresetID);
    io.points("DetectRegion", r.stuDetectRegion, r.nDetectRegionNum);
    io.as({"DetectLine", r.abDetectLine}, r.stuDetectLine, detectLine);
    io.object("FlowUpperAlarm", r.stuFlowUpperAlarm, flowAlarm);
    io.object("FlowLowerAlarm", r.stuFlowLowerAlarm, flowAlarm);
};

// What does not fit the record goes to the array that the caller may have put into it.
void readItems(json::Value list, TrafficFlowStatConfig& r) {
    const auto read = [&](std::size_t index, TrafficFlowStatItem& item) {
        std::memset(&item, 0, sizeof item); // it may hold a lane of another device
        Reader io(list[index]);
        statItem(io, item);
    };
    const std::size_t size = list.isArray() ? static_cast<std::size_t>(list.size()) : 0;
    const std::size_t own = std::min(size, std::size(r.stuConfig));
    r.nConfigNum = static_cast<std::int32_t>(own);
    for (std::size_t i = 0; i < own; ++i) read(i, r.stuConfig[i]);

    const auto others = callers(r.pstuExConfig, r.nMaxExConfigNum);
    r.nExConfigNum = static_cast<std::uint32_t>(itemsIn(size - own, others.size()));
    for (std::size_t i = 0; i < r.nExConfigNum; ++i) read(own + i, others[i]);
}

// An item keeps its place in the list, even when one before it is not written.
void writeItems(json::Builder list, const TrafficFlowStatConfig& r) {
    const auto write = [&](std::size_t index, const TrafficFlowStatItem& item) {
        if (!item.abEnable) return;
        Writer io(list[index]);
        statItem(io, item);
    };
    const std::size_t count = itemsIn(r.nConfigNum, std::size(r.stuConfig));
    for (std::size_t i = 0; i < count; ++i) write(i, r.stuConfig[i]);
    if (count < std::size(r.stuConfig) || !r.pstuExConfig) return;
    for (std::size_t i = 0; i < itemsIn(r.nExConfigNum, r.nMaxExConfigNum); ++i)
        write(count + i, r.pstuExConfig[i]);
}

constexpr auto flowStat = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) {
        r.abPeriod = io.json["Period"].present() || io.json["PeriodByMili"].present();
        r.nPeriod = r.nPeriodByMili = 0;
        readItems(io.json["Config"], r);
    } else {
        io.json.makeObject();
        writeItems(io.json["Config"], r);
        io.json.removeNull("Config");
    }
    if (!Io::reading && !r.abPeriod) return;
    io.num("Period", r.nPeriod);
    io.template num<std::uint32_t>("PeriodByMili", r.nPeriodByMili);
};

constexpr Configuration rows[] = {
    {"TrafficFlowStat",
     codec<TrafficFlowStatConfig>(flowStat),
     // The caller's array stands in the record, which is therefore not cleared.
     {.clear = Clear::nothing, .result = Result::notFalse, .noTable = NoTable::noRecord}},
};

} // namespace

extern const Family trafficFlowTables = {rows};

} // namespace config

void ParseTrafficFlowStatConfig(json::Value table, TrafficFlowStatConfig& config) noexcept {
    Reader io(table);
    config::flowStat(io, config);
}

} // namespace devcodec
