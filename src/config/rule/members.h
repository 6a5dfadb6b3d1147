// What recurs in the descriptions of rules (see type.h). The fields have their usual names:
//
//     sizeFilter(io, r);
//     triggerPosition(io, r);
//     codes(io, "DetectType", r.byDetectType, r.nDetectTypeNum, detectNames);
#pragma once

#include "config/rule/size_filter.h"
#include "config/rule/type.h"
#include "protocol/convert/rule_words.h"

#include <span>

namespace devcodec::config {

// Words in any case; a number without a word is not written.
inline constexpr Wording anyCase{.anyCase = true, .empty = Empty::left};

inline constexpr Both ruleSizeFilter{ParseRuleSizeFilter, PacketRuleSizeFilter};

// A line of two points, which has no count: io.as("Direction", r.stuDirection, line).
inline constexpr Both line{[](json::Value points, auto& field) { ParsePointArray(points, field); },
                           [](json::Builder points, const auto& field) { PacketPointArray(points, field); }};

// "SizeFilter", which is null when there is none.
template <class Io, class Body>
void sizeFilter(Io& io, Body& r) {
    if constexpr (!Io::reading) io.json["SizeFilter"] = json::Value();
    io.as({"SizeFilter", r.bSizeFilter}, r.stuSizeFilter, ruleSizeFilter);
}

// A few words, held as one number each: in any case, or exactly with `Wording{}`. Words that the library
// doesn't know are passed over: most of these tables have no word for "none".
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

} // namespace devcodec::config
