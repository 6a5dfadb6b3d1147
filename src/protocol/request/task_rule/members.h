// What recurs in the rules of tasks.
//
// Devices want what is empty in different forms, each type its own: a "DetectRegion" is null in some types
// (io.points(name, region)) and left out of others (with Empty::left), and so is a "SizeFilter"
// (sizeFilterOrNull, or io.as). Copy the form of the type, not that of its neighbour.
#pragma once

#include "protocol/convert/linkage.h"
#include "protocol/convert/members.h"
#include "protocol/convert/size_filter.h"
#include "protocol/request/task_rule/linkage.h"

#include <optional>
#include <vector>

namespace devcodec::rules {

// Numbers without a word aren't written; in a list, their place stays empty.
inline constexpr Wording ifKnown{.empty = Empty::left};

inline constexpr Both region{ParsePointArray, [](json::Builder points, const std::vector<IntPoint>& corners) {
                                 PacketPointArray(points, corners);
                             }};
// Empty regions and texts keep their place in a list, but for those at its end.
template <class Item, class Kind>
void placed(const Writer& io, std::string_view name, const std::vector<Item>& items, const Kind& kind) {
    std::size_t count = items.size();
    while (count > 0 && items[count - 1].empty()) --count;
    io.list(name, items, count, kind);
}
inline constexpr auto excludeRegions = [](const Writer& io, const auto& regions) {
    placed(io, "ExcludeRegion", regions, region);
};

inline constexpr Both shortRect{ParseShortRect, PacketShortRect};

// Some types say that they have no size filter.
inline void sizeFilterOrNull(const Writer& io, const std::optional<RuleSizeFilter>& filter) {
    io.json["SizeFilter"] = json::Value();
    io.as("SizeFilter", filter, ruleSizeFilter);
}

// Without a linkage the schedule is empty, and nothing happens.
inline constexpr auto taskLinkage = [](auto& io, const std::shared_ptr<const Linkage>& r) {
    if (!r) {
        PacketWeekSchedule(io.json["TimeSection"], {});
        return;
    }
    PacketEventHandler(io.json, r->handler);
    io.num("nPlayTimes", r->playTimes);
    io.num("Reboot", r->reboot);
};

inline constexpr auto strangers = [](auto& io, auto& r) {
    io.flag("Enable", r.enable);
    io.text("Color", r.color);
    io.flag("ShowTitle", r.showTitle);
    io.flag("ShowPlate", r.showPlate);
    io.object("EventHandler", r.eventHandler, taskLinkage);
};

inline constexpr auto knownFaces = [](auto& io, auto& r) {
    strangers(io, r);
    io.text("GroupID", r.groupID);
    io.num("Similarity", r.similarity);
    io.num("CutoutPolicy", r.cutoutPolicy);
};

} // namespace devcodec::rules
