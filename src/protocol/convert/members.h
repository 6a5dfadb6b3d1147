// One description of a record's members, for both directions.
//
//     constexpr auto server = [](auto& io, auto& r) {
//         io.flag("Enable", r.bEnable);
//         io.num("Port", r.nPort);
//         io.text("Address", r.szAddress);
//         io.word("Mode", r.emMode, modeNames);
//         io.list("Users", r.stuUsers, r.nUserNum, user);
//         io.as("Area", r.stuArea, rect);
//     };
//
// With a Reader the record is filled from JSON, with a Writer the JSON is built from the (then const) record.
// kinds.h lists the kinds of members, reader.h what else there is.
//
// When the device doesn't send a member, its field is ...  and writing leaves the member out ...
//
//     io.num("Port", r.nPort);                 // 0            never
//     io.num("Slot", r.nSlot, Default{-1});    // -1           never
//     io.num("Slot", r.nSlot, Absent{-1});     // -1           for -1
//     io.num({"Floor", r.nFloor}, r.nFloor);   // 0            for 0
//     io.num({"Delay", r.abDelay}, r.nDelay);  // 0            when abDelay is 0; reading sets it
//     io.text("Name", r.szName, Empty::left);  // ""           for ""
//     io.word("Sense", r.emSense, senses);     // the table's `unknown`, else 0     never
//     io.num("Port", r.port);                  // no value     without one: a std::optional
//     io.keeping().num("Port", r.nPort);       // what the caller has there: where devices send a part only
//
// An empty list is left out, and empty points are null, unless Empty says otherwise: devices expect each its
// form. Configurations whose row says Clear::nothing keep what the caller has there for every missing member.
//
// Where the directions differ, a description is written as `[]<class Io>(Io& io, auto& r)` and asks
// `if constexpr (Io::reading)`; `io.json` is the JSON value itself, and a Reader's `io.origin` what lies around
// the record.
//
// Writing cuts every count at its array.
//
// The value itself takes the place of a member, objects may hold records under their names, and a list may be
// an array of the caller's own:
//
//     io.nums(self, r.nWindows, r.nWindowNum);                               // [1, 2, 3]
//     io.named("Blocks", r.stuBlocks, r.nBlockNum, &WallBlock::szName, block); // {"Left": {...}, ...}
//     io.list("Inputs", callers(r.pstuInputs, r.nMaxInputs), r.nRetInputs, input);
//
// A description may refuse a record by giving false: a list goes on without the item.
//
// Records of C++ are described in the same way: strings, bools, optional fields, and vectors, which need no
// count. Where the place of an item means something, as that of a channel does, a list is a
// std::map<std::uint16_t, Record>: only the places that hold something take memory, and all of them come
// back.
#pragma once

#include "protocol/convert/ranges.h"
#include "protocol/convert/reader.h"
#include "protocol/convert/schedule.h"
#include "protocol/convert/time.h"
#include "protocol/convert/words.h"
#include "protocol/convert/writer.h"

#include <type_traits>
#include <utility>

namespace devcodec {

inline constexpr Both rect{ParseRect, PacketIntArray4};
inline constexpr Both intArray2{ParseIntArray2, PacketIntArray2};
inline constexpr Both intArray4{ParseIntArray4, PacketIntArray4};
inline constexpr Both floatArray2{ParseFloatArray2, PacketFloatArray2};
inline constexpr Both intArray2Sized{ParseIntArray2Sized, PacketIntArray2Sized};
inline constexpr Both uintArray2Sized{ParseIntArray2Sized, PacketUIntArray2Sized};
inline constexpr Both intArray4Sized{ParseIntArray4Sized, PacketIntArray4Sized};
inline constexpr Both timeText{ParseTimeText, PacketTimeText};
inline constexpr Both timeOfDay{ParseTimeOfDayText, PacketTimeOfDayText};
inline constexpr Both timeSection{ParseTimeSectionText, PacketTimeSection};
// Reading sets its dwSize, whether there is a time or not.
inline constexpr Both timeRecord{[](json::Value text, TimeRecord& time) {
                                     time = {};
                                     time.dwSize = sizeof time;
                                     ParseTimeRecord(text, time);
                                 },
                                 FormatTimeRecord};
inline constexpr Both timeSections{
    // of TimeSection[7][6], [8][6], ...
    [](json::Value rows, auto& table) { return ParseTimeSectionTable(rows, table); },
    [](json::Builder rows, const auto& table) { return PacketTimeSectionTable(rows, table); }};
inline constexpr Both weekSchedule{ParseWeekSchedule, PacketWeekSchedule};
inline constexpr Both commAttribute{ParseCommAttribute, [](json::Builder to, const CommAttribute& attribute) {
                                        PacketCommAttribute(attribute, to);
                                    }};

// A number from 0 on. One that its field can't hold reads as 0, not as its low bits.
inline constexpr Both natural{[](json::Value value, auto& field) {
                                  using Field = std::remove_reference_t<decltype(field)>;
                                  const std::int64_t number = value.i64();
                                  field = number > 0 && std::in_range<Field>(number)
                                              ? static_cast<Field>(number)
                                              : Field{0};
                              },
                              [](json::Builder value, const auto& field) { Writer(value).num(self, field); }};

// A number from 0 to most; any other reads as 0.
template <std::int32_t most>
inline constexpr Both upTo{[](json::Value value, auto& field) { field = IntUpTo(value, most); },
                           [](json::Builder value, const auto& field) { Writer(value).num(self, field); }};

// An enum that begins with "unknown" where the device's numbers begin with 0, and isn't written when unknown:
//
//     io.as({"Mask", r.emMask}, r.emMask, oneMore);
inline constexpr Both oneMore{[](json::Value value, auto& field) {
                                  field = static_cast<std::remove_reference_t<decltype(field)>>(
                                      static_cast<std::uint32_t>(value.i32()) + 1);
                              },
                              [](json::Builder value, const auto& field) {
                                  value = static_cast<std::int32_t>(static_cast<std::uint32_t>(field) - 1);
                              }};

// Members that count only in their own JSON type: in another one they leave the field as it is. Here, too, a
// number that the field can't hold reads as 0.
inline constexpr Both ownNumber{
    [](json::Value value, auto& field) {
        using Field = std::remove_reference_t<decltype(field)>;
        if (value.isSigned()) field = std::in_range<Field>(value.i64()) ? static_cast<Field>(value.i64()) : 0;
    },
    [](json::Builder value, const auto& field) { Writer(value).num(self, field); }};
inline constexpr Both ownFlag{
    [](json::Value value, auto& field) {
        if (value.isBool()) field = value.flag();
    },
    [](json::Builder value, const auto& field) { Writer(value).flag(self, field); }};
inline constexpr Both ownText{
    [](json::Value value, auto& field) {
        if (value.isString()) value.text(field);
    },
    [](json::Builder value, const auto& field) { Writer(value).text(self, field); }};

} // namespace devcodec
