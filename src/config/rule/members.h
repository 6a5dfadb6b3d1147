// What recurs in the descriptions of rules (see type.h). The fields have their usual names:
//
//     regionRule(io, r);
//     sizeFilter(io, r);
//     triggerPosition(io, r);
//     codes(io, "DetectType", r.byDetectType, r.nDetectTypeNum, detectNames);
//
// What a field can't hold, such as a word that the library doesn't know, comes back by itself: rest.h. Only
// long texts in items of lists are too many for that, and kept by the items:
//
//     whole(io, "Color", r.szColor, r.byReserved);
#pragma once

#include "config/rule/type.h"
#include "protocol/convert/rule_words.h"
#include "protocol/convert/size_filter.h"
#include "protocol/convert/whole.h"

#include <algorithm>
#include <span>

namespace devcodec::config {

// Words in any case; a number without a word is not written.
inline constexpr Wording anyCase{.anyCase = true, .empty = Empty::left};

// A line of two points, which has no count: io.as("Direction", r.stuDirection, line).
inline constexpr Both line{[](json::Value points, auto& field) { ParsePointArray(points, field); },
                           [](json::Builder points, const auto& field) { PacketPointArray(points, field); }};

// A region that has its own count: io.as("DetectRegion", r.stuDetectRegion, region).
inline constexpr Both region{
    [](json::Value points, auto& r) {
        r.nPointNum = static_cast<std::uint32_t>(ParsePointArray(points, r.stuPoints));
    },
    [](json::Builder points, const auto& r) {
        PacketPointArray(points, std::span(r.stuPoints).first(itemsIn(r.nPointNum, std::size(r.stuPoints))));
    }};

// "TrackEnable" of traffic rules. Devices have it beside "Config" or in it; they get it in both places, and
// what stands beside "Config" holds.
template <class Io, class Body>
void trackEnable(Io& io, Body& r) {
    io.flag("TrackEnable", r.bTrackEnable);
    io.rule.flag("TrackEnable", r.bTrackEnable);
}

// "SizeFilter", which most types write as null when there is none.
template <class Io, class Record>
void sizeFilter(Io& io, Record& r, Empty none = Empty::null) {
    if constexpr (!Io::reading) {
        if (none == Empty::null) io.json["SizeFilter"] = json::Value();
    }
    io.as({"SizeFilter", r.bSizeFilter}, r.stuSizeFilter, ruleSizeFilter);
}

// A few words, held as one number each: in any case, or exactly with `Wording{}`. Words that the library
// doesn't know are passed over: in a table that begins with a word they would become it. Where 0 means none,
// take io.words, which keeps the places of all.
template <class Io, class Codes, class Count>
void codes(Io& io, std::string_view key, Codes& codes, Count& count, Names names, Empty empty = Empty::left,
           const Wording& wording = anyCase) {
    if constexpr (Io::reading) {
        const json::Value words = io.json[key];
        if (!words.present()) return;
        count = 0;
        for (int i = 0; i < words.size(std::size(codes)); ++i) {
            const std::uint32_t code = wording.anyCase
                                           ? TextToEnumNoCase(words[i], names, UnknownWord::pastEnd)
                                           : TextToEnum(words[i], names, UnknownWord::pastEnd);
            if (words[i].present() && code < names.size())
                codes[count++] = static_cast<std::remove_cvref_t<decltype(codes[0])>>(code);
        }
    } else {
        const std::size_t held = itemsIn(count, std::size(codes));
        if (held == 0 && empty == Empty::left) return;
        const json::Builder words = io.json[key];
        if (empty == Empty::written) words.makeArray();
        for (std::size_t i = 0; i < held; ++i)
            if (const auto code = static_cast<std::size_t>(codes[i]); code < names.size())
                words[i] = names[code];
    }
}

// "TriggerPosition": which points of an object count.
template <class Io, class Body>
void triggerPosition(Io& io, Body& r) {
    codes(io, "TriggerPosition", r.byTriggerPosition, r.nTriggerPositionNum, TriggerPositionNames,
          Empty::null);
}

// "RemoteEventHandler": a second linkage, which a few types have.
template <class Io, class Body>
void remoteLinkage(Io& io, Body& r) {
    if (!io.withLinkage) return;
    const auto handler = io.rule.json["RemoteEventHandler"];
    if constexpr (Io::reading)
        ParseEventHandlerSchedule(handler, r.stuRemoteEventHandler, r.stuRemoteTimeSection);
    else
        PacketEventHandlerSchedule(handler, r.stuRemoteEventHandler, r.stuRemoteTimeSection);
}

// Known faces or vehicles that a rule looks for, or those that are in no such group, and their own linkage.
inline constexpr auto linkGroup = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    if constexpr (requires { r.szGroupID; }) whole(io, "GroupID", r.szGroupID, r.byReserved);
    if constexpr (requires { r.nSimilarity; }) io.num("Similarity", r.nSimilarity);
    whole(io, "Color", r.szColor, r.byReserved);
    io.flag("ShowTitle", r.bShowTitle);
    io.flag("ShowPlate", r.bShowPlate);
    io.object("EventHandler", r.stuEventHandler, linkage);
};

// A word in any case, where the field tells one that the library doesn't know (255) from none (0). Neither is
// written. Other numbers behind the last word stand for it.
template <class Io, class Field>
void mode(Io& io, std::string_view key, Field& mode, Names names) {
    constexpr int unknown = 255;
    if constexpr (Io::reading) {
        if (const json::Value word = io.json[key]; word.present()) {
            const std::uint32_t code = TextToEnumNoCase(word, names, UnknownWord::pastEnd);
            mode = code < names.size() ? static_cast<Field>(code) : unknown;
        }
    } else if (mode > 0 && mode < unknown) {
        io.json[key] = names[std::min<std::size_t>(mode, names.size() - 1)];
    }
}

// A number that the body holds plus 1, so that 0 says that there is none:
// io.as({"Mode", r.nMode}, r.nMode, plusOne).
inline constexpr Both plusOne{[](json::Value number, std::uint32_t& field) { field = number.u32() + 1; },
                              [](json::Builder number, std::uint32_t field) { number = field - 1; }};

// An ObjectRulePoint: [x, y].
inline constexpr auto objectPoint = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) {
        r.nx = io.json[0];
        r.ny = io.json[1];
    } else {
        io.json[0] = r.nx;
        io.json[1] = r.ny;
    }
};

// A region of them. Like io.points, it passes over items that are no points.
template <class Io, class Points, class Count>
void objectPoints(Io& io, const Key& key, Points& points, Count& count) {
    constexpr auto corner = []<class Item>(Item& item, auto& r) {
        objectPoint(item, r);
        if constexpr (Item::reading) return item.json.size() >= 2;
        return true;
    };
    io.list(key, points, count, corner, Empty::written);
}

// Numbers that most rules have: how long something must last, how often it is reported again, how long it is
// followed, how sensitive the device is, how tall people are and which lane is meant. A body has fields for
// some of them.
inline constexpr auto usualNumbers = [](auto& io, auto& r) {
    if constexpr (requires { r.nMinDuration; }) io.num("MinDuration", r.nMinDuration);
    if constexpr (requires { r.nReportInterval; }) io.num("ReportInterval", r.nReportInterval);
    if constexpr (requires { r.nTrackDuration; }) io.num("TrackDuration", r.nTrackDuration);
    if constexpr (requires { r.nSensitivity; }) io.num("Sensitivity", r.nSensitivity);
    if constexpr (requires { r.nMinHeight; }) io.num("MinHeight", r.nMinHeight);
    if constexpr (requires { r.nMaxHeight; }) io.num("MaxHeight", r.nMaxHeight);
    if constexpr (requires { r.nLaneNumber; }) io.num("LaneNumber", r.nLaneNumber);
};

// What rules about a region have in common; for some types it is all: body<SleepDetectRuleInfo>(regionRule).
// Devices expect each type's own form of an empty region. So types differ in it that are alike in all else,
// here as in sizeFilter and codes.
inline constexpr auto regionRule = [](auto& io, auto& r, Empty noRegion = Empty::null) {
    io.points("DetectRegion", r.stuDetectRegion, r.nDetectRegionNum, noRegion);
    usualNumbers(io, r);
};

} // namespace devcodec::config
