// A rule type: the structure of its body, one description for both directions, and a row.
//
//     constexpr auto stay = [](auto& io, auto& r) {
//         io.num("MinDuration", r.nMinDuration);
//         io.rule.flag("TrackEnable", r.bTrackEnable);
//     };
//     const RuleType rows[] = {{"StayDetection", body<StayDetectionRuleInfo>(stay)}};
//
// A description has the members of the rule's "Config"; io.rule is the rule around it. What all rules have is
// no part of it: the name, the switch, the preset, the object types and the linkage with its schedule are
// found by the usual names of their fields. protocol/convert/members.h says what a description can do,
// rule/members.h has what recurs in rules.
//
// A body may hold the address and the capacity of an array that its caller gives. Its row names these bytes,
// up to the next field:
//
//     body<PatrolRuleInfo>(patrol, {offsetof(PatrolRuleInfo, pstuPresets), offsetof(PatrolRuleInfo,
//     nPresetNum)})
#pragma once

#include "protocol/convert/linkage.h"
#include "protocol/convert/members.h"
#include "protocol/names/event_code.h"

#include <devcodec/rule/common.h>
#include <devcodec/rule/list.h>

#include <cstddef>
#include <cstdint>
#include <span>
#include <string_view>

namespace devcodec::config {

// Where a body has what all rules share, behind the name and the switch; 0: it hasn't. The texts lie behind
// their count, the schedule behind its linkage.
struct CommonFields {
    std::uint32_t enableSize = 0; // 1 or 4
    std::uint32_t objectTypes = 0;
    std::uint32_t ptzPresetId = 0;
    std::uint32_t eventHandler = 0;
};

template <class Body>
consteval CommonFields commonFieldsOf() {
    static_assert(offsetof(Body, szName) == 0 && sizeof(Body::szName) == 128);
    static_assert(offsetof(Body, bEnable) == sizeof(Body::szName));
    static_assert(offsetof(Body, stuTimeSection) ==
                  offsetof(Body, stuEventHandler) + sizeof(EventHandlerInfo));
    static_assert(sizeof(Body::stuTimeSection) == sizeof(RuleSchedule));
    CommonFields fields{.enableSize = sizeof(Body::bEnable), .eventHandler = offsetof(Body, stuEventHandler)};
    if constexpr (requires { sizeof(Body::szObjectTypes); }) {
        static_assert(offsetof(Body, szObjectTypes) ==
                      offsetof(Body, nObjectTypeNum) + sizeof(std::uint32_t));
        fields.objectTypes = offsetof(Body, nObjectTypeNum);
    }
    if constexpr (requires { sizeof(Body::nPtzPresetId); }) fields.ptzPresetId = offsetof(Body, nPtzPresetId);
    return fields;
}

// What a description gets: a Reader or a Writer of the "Config", and of the rule around it.
template <class Io>
struct RuleIo : Io {
    const Io rule;
    const bool withLinkage = true; // else the rule's linkages are not written
};

// The bytes of a body that are its caller's own: the address of an array, and how much it holds.
struct CallersOwn {
    std::uint32_t from = 0;
    std::uint32_t to = 0;
};

struct RuleBody {
    std::uint32_t size = 0;
    CommonFields common = {};
    void (*read)(json::Value rule, void* body) = nullptr; // null: such rules have no "Config"
    void (*write)(json::Builder rule, const void* body, bool withLinkage) = nullptr;
    CallersOwn own = {};
};

template <class Body, class Members>
constexpr RuleBody body(Members, CallersOwn own = {}) {
    static_assert(alignof(Body) <= 4, "rule bodies are packed to 4 bytes, since that is where they lie");
    return {.size = sizeof(Body),
            .common = commonFieldsOf<Body>(),
            .read =
                [](json::Value rule, void* body) {
                    RuleIo<Reader> io{Reader(rule["Config"]), Reader(rule)};
                    Members{}(io, *static_cast<Body*>(body));
                },
            .write =
                [](json::Builder rule, const void* body, bool withLinkage) {
                    RuleIo<Writer> io{Writer(rule["Config"]), Writer(rule), withLinkage};
                    Members{}(io, *static_cast<const Body*>(body));
                },
            .own = own};
}

struct RuleType {
    EventCode code; // of the events that the rule raises; their name is the rule's "Type"
    RuleBody body;
    const char* refusal = nullptr; // lists with such a rule can't be written: how the log names it
};

struct RuleFamily {
    std::span<const RuleType> types;
};

// Null for a type that the library doesn't know.
const RuleType* findRuleType(std::uint32_t code) noexcept;
const RuleType* findRuleType(std::string_view name) noexcept;

// The size of a type's body; 0 for a type that the library doesn't know.
std::uint32_t GetAlarmTypeSize(std::uint32_t code) noexcept;

// Where a body without a header was read: the input, and the place among its rules of that type.
struct RulePlace {
    std::uint32_t input = 0, index = 0;
};

// One rule and its body. Reading clears the body first, except for what is the caller's own. Where
// applications know only the beginning of a body, it takes the length of that, and leaves the end all zero.
void ParseRuleBody(const RuleType& type, json::Value rule, void* body, std::size_t length,
                   RulePlace place = {});

// Bodies of one type as they lie in a buffer of the caller.
struct RuleBodies {
    const std::byte* first;
    std::size_t step, count;
};
// All rules of one type and input: only together they tell a rule from its copies.
void PacketRuleBodies(const RuleType& type, json::Builder rules, const RuleBodies& bodies, bool withLinkage,
                      std::uint32_t input);

// Rules of a configuration are written back, those that come with an event are only looked at.
enum class From { configuration, event };

// The same with the header before it, as rules lie in a list. Reading takes memory that is all zero: most of
// a body's megabytes are never touched. It gives the place behind the body.
std::byte* ParseRuleRecord(const RuleType& type, json::Value rule, std::byte* blank, From from);
void PacketRuleRecord(const RuleType& type, const RuleIdentity& identity, json::Builder rule,
                      const void* body);

} // namespace devcodec::config
