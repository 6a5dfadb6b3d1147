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
// Where the directions differ, a description is written as `[]<class Io>(Io& io, auto& r)` and asks
// `if constexpr (Io::reading)`; `io.json` is the JSON value itself.
//
// Reading leaves the field of a missing member as it is, since records arrive cleared; a Reader made with
// Missing::cleared sets it to 0 instead. Writing cuts every count at its array.
#pragma once

#include "protocol/convert/geometry.h"
#include "protocol/convert/schedule.h"
#include "protocol/convert/time.h"
#include "utils/json/document.h"
#include "utils/names.h"
#include "utils/text.h"

#include <devcodec/common.h>

#include <cstddef>
#include <string_view>
#include <type_traits>

namespace devcodec::config {

enum class Missing { kept, cleared };

// Options of single members.
enum class Flag { nonZero, one };   // what a Writer takes for true: anything but 0, or only 1
enum class Empty { left, written }; // a list without items: no member, or an empty array

// How many of an array's items a caller's count means.
template <class Count>
constexpr std::size_t itemsIn(Count count, std::size_t capacity) noexcept {
    if constexpr (std::is_signed_v<Count>)
        if (count < 0) return 0;
    return static_cast<std::size_t>(count) < capacity ? static_cast<std::size_t>(count) : capacity;
}

// A field with converters of its own: io.as("Start", r.stuStart, timeOfDay).
template <class Parse, class Packet>
struct Both {
    Parse parse;
    Packet packet;
};
inline constexpr Both rect{ParseRect, PacketIntArray4};
inline constexpr Both intArray2{ParseIntArray2, PacketIntArray2};
inline constexpr Both intArray4{ParseIntArray4, PacketIntArray4};
inline constexpr Both timeText{ParseTimeText, PacketTimeText};
inline constexpr Both timeOfDay{ParseTimeOfDayText, PacketTimeOfDayText};
inline constexpr Both timeSection{ParseTimeSectionText, PacketTimeSection};
inline constexpr Both weekSchedule{ParseWeekSchedule, PacketWeekSchedule};

class Reader {
public:
    static constexpr bool reading = true;

    explicit Reader(json::Value value, Missing missing = Missing::kept) noexcept
        : json(value), missing_(missing) {}

    template <json::Number T>
    void num(std::string_view key, T& field) const noexcept {
        if (const json::Value value = json[key]; takes(value)) field = value;
    }
    // A field that the device writes with the other sign: num<std::int32_t>("Index", r.dwIndex).
    template <json::Number As, json::Number T>
    requires(!std::same_as<As, T>) void num(std::string_view key, T& field) const noexcept {
        if (const json::Value value = json[key]; takes(value)) field = static_cast<T>(static_cast<As>(value));
    }
    template <json::Number T>
    void flag(std::string_view key, T& field, Flag = Flag::nonZero) const noexcept {
        if (const json::Value value = json[key]; takes(value)) field = value.flag();
    }
    template <std::size_t N>
    void text(std::string_view key, char (&field)[N]) const noexcept {
        if (const json::Value value = json[key]; takes(value)) value.text(field);
    }
    // A text that is UTF-8 on both sides.
    template <std::size_t N>
    void bytes(std::string_view key, char (&field)[N]) const noexcept {
        if (const json::Value value = json[key]; takes(value)) value.bytes(field);
    }
    template <json::Number T>
    void word(std::string_view key, T& field, Names names, UnknownWord unknown = UnknownWord::zero,
              ZeroWord = ZeroWord::none) const noexcept {
        if (const json::Value value = json[key]; takes(value))
            field = static_cast<T>(TextToEnum(value, names, unknown));
    }

    template <class Field, class Converters>
    void as(std::string_view key, Field& field, const Converters& converters) const {
        if (const json::Value value = json[key]; takes(value)) converters.parse(value, field);
    }

    // A member object with a description of its own.
    template <class Record, class Members>
    void object(std::string_view key, Record& record, const Members& members) const {
        Reader io(json[key], missing_);
        members(io, record);
    }
    // Members that stand one level deeper in JSON but not in the record.
    template <class Members>
    void inside(std::string_view key, const Members& members) const {
        Reader io(json[key], missing_);
        members(io);
    }

    // An array of objects with its count; later items than the field holds are passed over.
    template <class Record, std::size_t N, json::Number Count, class Members>
    void list(std::string_view key, Record (&records)[N], Count& count, const Members& members,
              Empty = Empty::left) const {
        if (const json::Value value = json[key]; takes(value)) items(value, records, count, members);
    }
    // The same for a record that is itself an array.
    template <class Record, std::size_t N, json::Number Count, class Members>
    void items(Record (&records)[N], Count& count, const Members& members) const {
        items(json, records, count, members);
    }

    // Numbers: a fixed row of them, or a counted one.
    template <json::Number T, std::size_t N>
    void nums(std::string_view key, T (&fields)[N]) const noexcept {
        const json::Value value = json[key];
        if (takes(value))
            for (std::size_t i = 0; i < N; ++i) fields[i] = value[i];
    }
    template <json::Number T, std::size_t N, json::Number Count>
    void nums(std::string_view key, T (&fields)[N], Count& count, Empty = Empty::left) const noexcept {
        each(json[key], N, count, [&](std::size_t i, json::Value item) { fields[i] = item; });
    }
    template <std::size_t N, std::size_t Size, json::Number Count>
    void texts(std::string_view key, char (&fields)[N][Size], Count& count,
               Empty = Empty::left) const noexcept {
        each(json[key], N, count, [&](std::size_t i, json::Value item) { item.text(fields[i]); });
    }
    // Texts without a count: they end at the first empty one.
    template <std::size_t N, std::size_t Size>
    void texts(std::string_view key, char (&fields)[N][Size]) const noexcept {
        std::size_t count = 0;
        texts(key, fields, count);
    }
    template <json::Number T, std::size_t N, json::Number Count>
    void words(std::string_view key, T (&fields)[N], Count& count, Names names,
               Empty = Empty::left) const noexcept {
        each(json[key], N, count,
             [&](std::size_t i, json::Value item) { fields[i] = static_cast<T>(TextToEnum(item, names)); });
    }

    const json::Value json;

private:
    bool takes(json::Value value) const noexcept { return missing_ == Missing::cleared || value.present(); }

    template <class Count, class Take>
    void each(json::Value value, std::size_t capacity, Count& count, const Take& take) const {
        if (!takes(value)) return;
        const int size = value.isArray() ? value.size(capacity) : 0;
        count = static_cast<Count>(size);
        for (int i = 0; i < size; ++i) take(static_cast<std::size_t>(i), value[i]);
    }

    template <class Record, std::size_t N, class Count, class Members>
    void items(json::Value value, Record (&records)[N], Count& count, const Members& members) const {
        each(value, N, count, [&](std::size_t i, json::Value item) {
            Reader io(item, missing_);
            members(io, records[i]);
        });
    }

    Missing missing_;
};

class Writer {
public:
    static constexpr bool reading = false;

    explicit Writer(json::Builder builder) noexcept : json(builder) {}

    template <json::Number T>
    void num(std::string_view key, const T& field) const {
        write<T>(json[key], field);
    }
    template <json::Number As, json::Number T>
    requires(!std::same_as<As, T>) void num(std::string_view key, const T& field) const {
        write<As>(json[key], static_cast<As>(field));
    }
    template <json::Number T>
    void flag(std::string_view key, const T& field, Flag flag = Flag::nonZero) const {
        json[key] = flag == Flag::one ? field == 1 : field != 0;
    }
    template <std::size_t N>
    void text(std::string_view key, const char (&field)[N]) const {
        json[key].text(field);
    }
    template <std::size_t N>
    void bytes(std::string_view key, const char (&field)[N]) const {
        json[key] = devcodec::text::field(field);
    }
    template <json::Number T>
    void word(std::string_view key, const T& field, Names names, UnknownWord = UnknownWord::zero,
              ZeroWord zero = ZeroWord::none) const {
        json[key] = EnumToText(field, names, zero);
    }
    template <class Field, class Converters>
    void as(std::string_view key, const Field& field, const Converters& converters) const {
        converters.packet(json[key], field);
    }

    template <class Record, class Members>
    void object(std::string_view key, const Record& record, const Members& members) const {
        Writer io(json[key]);
        members(io, record);
    }
    template <class Members>
    void inside(std::string_view key, const Members& members) const {
        Writer io(json[key]);
        members(io);
    }

    template <class Record, std::size_t N, json::Number Count, class Members>
    void list(std::string_view key, const Record (&records)[N], const Count& count, const Members& members,
              Empty empty = Empty::left) const {
        each(key, itemsIn(count, N), empty, [&](std::size_t i, json::Builder item) {
            Writer io(item);
            members(io, records[i]);
        });
    }
    template <class Record, std::size_t N, json::Number Count, class Members>
    void items(const Record (&records)[N], const Count& count, const Members& members) const {
        for (std::size_t i = 0; i < itemsIn(count, N); ++i) {
            Writer io(json[i]);
            members(io, records[i]);
        }
    }

    template <json::Number T, std::size_t N>
    void nums(std::string_view key, const T (&fields)[N]) const {
        nums(key, fields, N);
    }
    template <json::Number T, std::size_t N, json::Number Count>
    void nums(std::string_view key, const T (&fields)[N], const Count& count,
              Empty empty = Empty::left) const {
        each(key, itemsIn(count, N), empty,
             [&](std::size_t i, json::Builder item) { write<T>(item, fields[i]); });
    }
    template <std::size_t N, std::size_t Size, json::Number Count>
    void texts(std::string_view key, const char (&fields)[N][Size], const Count& count,
               Empty empty = Empty::left) const {
        each(key, itemsIn(count, N), empty, [&](std::size_t i, json::Builder item) { item.text(fields[i]); });
    }
    template <std::size_t N, std::size_t Size>
    void texts(std::string_view key, const char (&fields)[N][Size]) const {
        std::size_t count = 0;
        while (count < N && fields[count][0]) ++count;
        texts(key, fields, count);
    }
    template <json::Number T, std::size_t N, json::Number Count>
    void words(std::string_view key, const T (&fields)[N], const Count& count, Names names,
               Empty empty = Empty::left) const {
        each(key, itemsIn(count, N), empty,
             [&](std::size_t i, json::Builder item) { item = EnumToText(fields[i], names); });
    }

    const json::Builder json;

private:
    // JSON has three kinds of numbers: signed, unsigned, real.
    template <class As>
    static void write(json::Builder to, As number) {
        if constexpr (std::is_floating_point_v<As>)
            to = static_cast<double>(number);
        else if constexpr (sizeof(As) < 4)
            to = static_cast<std::int32_t>(number);
        else if constexpr (sizeof(As) == 4)
            to = static_cast<std::conditional_t<std::is_signed_v<As>, std::int32_t, std::uint32_t>>(number);
        else
            to = static_cast<std::conditional_t<std::is_signed_v<As>, std::int64_t, std::uint64_t>>(number);
    }

    template <class Put>
    void each(std::string_view key, std::size_t count, Empty empty, const Put& put) const {
        if (count == 0 && empty == Empty::written) json[key].makeArray();
        for (std::size_t i = 0; i < count; ++i) put(i, json[key][i]);
    }
};

} // namespace devcodec::config
