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
// `if constexpr (Io::reading)`; `io.json` is the JSON value itself, and a Reader's `io.origin` what lies
// around the record.
//
// Reading leaves the field of a missing member as it is, since records arrive cleared; a Reader made with
// Missing::cleared sets it to 0 instead. Writing cuts every count at its array.
//
// Where a field of its own tells whether a member is there, it stands beside the name. Reading sets it, and
// writing leaves the member out without it:
//
//     io.num({"Delay", r.abDelay}, r.nDelay);
#pragma once

#include "protocol/convert/geometry.h"
#include "protocol/convert/schedule.h"
#include "protocol/convert/time.h"
#include "utils/json/document.h"
#include "utils/names.h"
#include "utils/text.h"

#include <devcodec/common.h>

#include <cstddef>
#include <cstring>
#include <string_view>
#include <type_traits>

namespace devcodec {

enum class Missing { kept, cleared };

// Where the record of a configuration comes from.
struct Origin {
    json::Value reply;
    std::int32_t place = -1; // in a table of several records

    std::int32_t channel() const noexcept { return place < 0 ? reply["channel"].i32() : place; }
};

// The name of a member, with the field that tells whether it is there.
class Key {
public:
    Key(const char* key) noexcept : name(key) {}
    Key(std::string_view key) noexcept : name(key) {}
    template <json::Number Field>
    Key(std::string_view key, Field& given) noexcept : name(key), given_(&given), size_(sizeof given) {}

    bool isGiven() const noexcept {
        std::uint32_t given = 0;
        if (given_) std::memcpy(&given, given_, size_);
        return given != 0 || !given_;
    }
    void tell(bool given) const noexcept { // only by a Reader, whose record is not const
        const std::uint32_t number = given;
        if (given_) std::memcpy(const_cast<void*>(given_), &number, size_);
    }

    const std::string_view name;

private:
    const void* given_ = nullptr;
    std::uint8_t size_ = 0;
};

// Options of single members.
enum class Flag { nonZero, one };         // what a Writer takes for true: anything but 0, or only 1
enum class Empty { left, written, null }; // no items, or no word for a number: no member, an empty one, null
struct Default {                          // what a missing number reads as: Default{-1}
    std::int32_t number;
};
struct Absent : Default {}; // ... and which is not written
struct Wording {            // how words and numbers match: {.anyCase = true, .unknown = -1}
    bool anyCase = false;
    std::int32_t unknown = 0; // what an unknown word reads as, and a missing one too when it is not 0
    bool bothWays = false;    // a number without a word is written as the word of `unknown`
    Empty empty = Empty::written;
};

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
inline constexpr Both floatArray2{ParseFloatArray2, PacketFloatArray2};
inline constexpr Both intArray2Sized{ParseIntArray2Sized, PacketIntArray2Sized};
inline constexpr Both uintArray2Sized{ParseIntArray2Sized, PacketUIntArray2Sized};
inline constexpr Both intArray4Sized{ParseIntArray4Sized, PacketIntArray4Sized};
inline constexpr Both timeText{ParseTimeText, PacketTimeText};
inline constexpr Both timeOfDay{ParseTimeOfDayText, PacketTimeOfDayText};
inline constexpr Both timeSection{ParseTimeSectionText, PacketTimeSection};
inline constexpr Both timeSections{
    // of TimeSection[7][6], [8][6], ...
    [](json::Value rows, auto& table) { return ParseTimeSectionTable(rows, table); },
    [](json::Builder rows, const auto& table) { return PacketTimeSectionTable(rows, table); }};
inline constexpr Both weekSchedule{ParseWeekSchedule, PacketWeekSchedule};

class Reader {
public:
    static constexpr bool reading = true;

    explicit Reader(json::Value value, Missing missing = Missing::kept, const Origin& from = {}) noexcept
        : json(value), origin(from), missing_(missing) {}

    // For the members whose fields stay as they are when the device doesn't send them.
    Reader keeping() const noexcept { return Reader(json, Missing::kept, origin); }

    template <json::Number T>
    void num(const Key& key, T& field) const noexcept {
        if (const json::Value value = find(key); takes(value)) field = value;
    }
    template <json::Number T>
    void num(const Key& key, T& field, Default otherwise) const noexcept {
        const json::Value value = json[key.name];
        key.tell(value.present());
        field = value.present() ? static_cast<T>(value) : static_cast<T>(otherwise.number);
    }
    // A field that the device writes with the other sign: num<std::int32_t>("Index", r.dwIndex).
    template <json::Number As, json::Number T>
    requires(!std::same_as<As, T>) void num(const Key& key, T& field) const noexcept {
        if (const json::Value value = find(key); takes(value)) field = static_cast<T>(static_cast<As>(value));
    }
    template <json::Number T>
    void flag(const Key& key, T& field, Flag = Flag::nonZero) const noexcept {
        if (const json::Value value = find(key); takes(value)) field = value.flag();
    }
    template <json::Number T>
    void flag(const Key& key, T& field, Absent absent) const noexcept {
        const json::Value value = find(key);
        field = static_cast<T>(value.present() ? value.flag() : absent.number);
    }
    template <std::size_t N>
    void text(const Key& key, char (&field)[N]) const noexcept {
        if (const json::Value value = find(key); takes(value)) value.text(field);
    }
    // A text that is UTF-8 on both sides.
    template <std::size_t N>
    void bytes(const Key& key, char (&field)[N]) const noexcept {
        if (const json::Value value = find(key); takes(value)) value.bytes(field);
    }
    template <json::Number T>
    void word(const Key& key, T& field, Names names, const Wording& wording = {}) const noexcept {
        if (const json::Value value = find(key); takes(value) || wording.unknown != 0)
            field = static_cast<T>(code(value, names, wording));
    }

    template <class Field, class Converters>
    void as(const Key& key, Field& field, const Converters& converters) const {
        if (const json::Value value = find(key); takes(value)) converters.parse(value, field);
    }

    // A member object with a description of its own.
    template <class Record, class Members>
    void object(const Key& key, Record& record, const Members& members) const {
        Reader io(find(key), missing_);
        members(io, record);
    }
    // Members that stand one level deeper in JSON but not in the record.
    template <class Members>
    void inside(const Key& key, const Members& members) const {
        Reader io(find(key), missing_);
        members(io);
    }

    // An array of objects, or of fields with converters of their own, with its count; later items than the
    // field holds are passed over.
    template <class Record, std::size_t N, json::Number Count, class Members>
    void list(const Key& key, Record (&records)[N], Count& count, const Members& members,
              Empty = Empty::left) const {
        items(find(key), records, count, members);
    }
    // The same for a record that is itself an array.
    template <class Record, std::size_t N, json::Number Count, class Members>
    void items(Record (&records)[N], Count& count, const Members& members) const {
        items(json, records, count, members);
    }

    // Numbers: a fixed row of them, or a counted one.
    template <json::Number T, std::size_t N>
    void nums(const Key& key, T (&fields)[N]) const noexcept {
        const json::Value value = find(key);
        if (takes(value))
            for (std::size_t i = 0; i < N; ++i) fields[i] = value[i];
    }
    template <json::Number T, std::size_t N, json::Number Count>
    void nums(const Key& key, T (&fields)[N], Count& count, Empty = Empty::left) const noexcept {
        each(find(key), N, count, [&](std::size_t i, json::Value item) { fields[i] = item; });
    }
    template <std::size_t N, std::size_t Size, json::Number Count>
    void texts(const Key& key, char (&fields)[N][Size], Count& count, Empty = Empty::left) const noexcept {
        each(find(key), N, count, [&](std::size_t i, json::Value item) { item.text(fields[i]); });
    }
    // Texts without a count: they end at the first empty one.
    template <std::size_t N, std::size_t Size>
    void texts(const Key& key, char (&fields)[N][Size]) const noexcept {
        if (!takes(json[key.name])) return;
        std::memset(fields, 0, sizeof fields);
        std::size_t count = 0;
        texts(key, fields, count);
    }
    template <json::Number T, std::size_t N, json::Number Count>
    void words(const Key& key, T (&fields)[N], Count& count, Names names, Empty = Empty::left,
               const Wording& wording = {}) const noexcept {
        each(find(key), N, count, [&](std::size_t i, json::Value item) {
            fields[i] = static_cast<T>(code(item, names, wording));
        });
    }

    // A line or a region: [[x, y], ...].
    template <std::size_t N, json::Number Count>
    void points(const Key& key, IntPoint (&points)[N], Count& count, Empty = Empty::null) const noexcept {
        if (const json::Value value = find(key); takes(value))
            count = static_cast<Count>(ParsePointArray(value, points));
    }

    // A list of channel numbers, held as one bit for each channel (n % 32 of word n / 32) ...
    template <std::size_t N>
    void mask(const Key& key, std::uint32_t (&words)[N], Empty = Empty::left) const noexcept {
        channels(key, words, 32 * N, [&](std::size_t n) { words[n / 32] |= 1U << n % 32; });
    }
    // ... or as one field for each.
    template <json::Number T, std::size_t N>
    void marks(const Key& key, T (&fields)[N], Empty = Empty::left) const noexcept {
        channels(key, fields, N, [&](std::size_t n) { fields[n] = 1; });
    }

    const json::Value json;
    const Origin origin; // only the Reader of a whole record has one

private:
    json::Value find(const Key& key) const noexcept {
        const json::Value value = json[key.name];
        if (takes(value)) key.tell(value.present());
        return value;
    }
    bool takes(json::Value value) const noexcept { return missing_ == Missing::cleared || value.present(); }

    static std::int64_t code(json::Value word, Names names, const Wording& wording) noexcept {
        const std::uint32_t code = wording.anyCase ? TextToEnumNoCase(word, names, UnknownWord::pastEnd)
                                                   : TextToEnum(word, names, UnknownWord::pastEnd);
        return code < names.size() ? std::int64_t{code} : wording.unknown;
    }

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
            // What another reading left in the caller's record is no part of this item. Records with a dwSize
            // arrive cleared.
            if constexpr (!requires { records[i].dwSize; }) std::memset(&records[i], 0, sizeof records[i]);
            if constexpr (requires { members.parse; }) {
                members.parse(item, records[i]);
            } else {
                Reader io(item, missing_);
                members(io, records[i]);
            }
        });
    }

    template <class Field, std::size_t N, class Mark>
    void channels(const Key& key, Field (&fields)[N], std::size_t count, const Mark& mark) const noexcept {
        const json::Value value = find(key);
        if (!takes(value)) return;
        std::memset(fields, 0, sizeof fields);
        for (const json::Value item : value)
            if (const std::int32_t n = item; n >= 0 && static_cast<std::size_t>(n) < count)
                mark(static_cast<std::size_t>(n));
    }

    Missing missing_;
};

class Writer {
public:
    static constexpr bool reading = false;

    explicit Writer(json::Builder builder) noexcept : json(builder) {}

    const Writer& keeping() const noexcept { return *this; }

    template <json::Number T>
    void num(const Key& key, const T& field) const {
        if (key.isGiven()) write<T>(json[key.name], field);
    }
    template <json::Number T>
    void num(const Key& key, const T& field, Default) const {
        num(key, field);
    }
    template <json::Number T>
    void num(const Key& key, const T& field, Absent absent) const {
        if (field != static_cast<T>(absent.number)) num(key, field);
    }
    template <json::Number As, json::Number T>
    requires(!std::same_as<As, T>) void num(const Key& key, const T& field) const {
        if (key.isGiven()) write<As>(json[key.name], static_cast<As>(field));
    }
    template <json::Number T>
    void flag(const Key& key, const T& field, Flag flag = Flag::nonZero) const {
        if (key.isGiven()) json[key.name] = flag == Flag::one ? field == 1 : field != 0;
    }
    template <json::Number T>
    void flag(const Key& key, const T& field, Absent absent) const {
        if (field != static_cast<T>(absent.number)) flag(key, field);
    }
    template <std::size_t N>
    void text(const Key& key, const char (&field)[N]) const {
        if (key.isGiven()) json[key.name].text(field);
    }
    template <std::size_t N>
    void bytes(const Key& key, const char (&field)[N]) const {
        if (key.isGiven()) json[key.name] = devcodec::text::field(field);
    }
    template <json::Number T>
    void word(const Key& key, const T& field, Names names, const Wording& wording = {}) const {
        const std::string_view word = name(field, names, wording);
        if (!key.isGiven() || (word.empty() && wording.empty == Empty::left)) return;
        const json::Builder member = json[key.name];
        if (!word.empty() || wording.empty == Empty::written) member = word;
    }
    template <class Field, class Converters>
    void as(const Key& key, const Field& field, const Converters& converters) const {
        if (key.isGiven()) converters.packet(json[key.name], field);
    }

    template <class Record, class Members>
    void object(const Key& key, const Record& record, const Members& members) const {
        inside(key, [&](Writer& io) { members(io, record); });
    }
    // No member when nothing stands in it.
    template <class Members>
    void inside(const Key& key, const Members& members) const {
        if (!key.isGiven()) return;
        Writer io(json[key.name]);
        members(io);
        json.removeNull(key.name);
    }

    template <class Record, std::size_t N, json::Number Count, class Members>
    void list(const Key& key, const Record (&records)[N], const Count& count, const Members& members,
              Empty empty = Empty::left) const {
        each(key, itemsIn(count, N), empty, [&](std::size_t i, json::Builder item) {
            if constexpr (requires { members.packet; }) {
                members.packet(item, records[i]);
            } else {
                Writer io(item);
                members(io, records[i]);
            }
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
    void nums(const Key& key, const T (&fields)[N]) const {
        nums(key, fields, N);
    }
    template <json::Number T, std::size_t N, json::Number Count>
    void nums(const Key& key, const T (&fields)[N], const Count& count, Empty empty = Empty::left) const {
        each(key, itemsIn(count, N), empty,
             [&](std::size_t i, json::Builder item) { write<T>(item, fields[i]); });
    }
    template <std::size_t N, std::size_t Size, json::Number Count>
    void texts(const Key& key, const char (&fields)[N][Size], const Count& count,
               Empty empty = Empty::left) const {
        each(key, itemsIn(count, N), empty, [&](std::size_t i, json::Builder item) { item.text(fields[i]); });
    }
    template <std::size_t N, std::size_t Size>
    void texts(const Key& key, const char (&fields)[N][Size]) const {
        std::size_t count = 0;
        while (count < N && fields[count][0]) ++count;
        texts(key, fields, count);
    }
    template <json::Number T, std::size_t N, json::Number Count>
    void words(const Key& key, const T (&fields)[N], const Count& count, Names names,
               Empty empty = Empty::left, const Wording& wording = {}) const {
        each(key, itemsIn(count, N), empty,
             [&](std::size_t i, json::Builder item) { item = name(fields[i], names, wording); });
    }

    template <std::size_t N, json::Number Count>
    void points(const Key& key, const IntPoint (&points)[N], const Count& count,
                Empty empty = Empty::null) const {
        each(key, itemsIn(count, N), empty,
             [&](std::size_t i, json::Builder item) { PacketIntArray2(item, points[i]); });
    }

    template <std::size_t N>
    void mask(const Key& key, const std::uint32_t (&words)[N], Empty empty = Empty::left) const {
        channels(key, 32 * N, empty, [&](std::size_t n) { return words[n / 32] >> n % 32 & 1; });
    }
    template <json::Number T, std::size_t N>
    void marks(const Key& key, const T (&fields)[N], Empty empty = Empty::left) const {
        channels(key, N, empty, [&](std::size_t n) { return fields[n] != 0; });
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

    static std::string_view name(std::int64_t code, Names names, const Wording& wording) noexcept {
        const std::string_view word = EnumToText(code, names, ZeroWord::own);
        return word.empty() && wording.bothWays ? names[static_cast<std::size_t>(wording.unknown)] : word;
    }

    template <class Put>
    void each(const Key& key, std::size_t count, Empty empty, const Put& put) const {
        if (!key.isGiven() || (count == 0 && empty == Empty::left)) return;
        const json::Builder list = json[key.name];
        if (count > 0 || empty == Empty::written) list.makeArray(); // a list that stood there may be longer
        for (std::size_t i = 0; i < count; ++i) put(i, list[i]);
    }

    template <class Has>
    void channels(const Key& key, std::size_t count, Empty empty, const Has& has) const {
        std::size_t n = 0;
        while (n < count && !has(n)) ++n;
        if (!key.isGiven() || (n == count && empty == Empty::left)) return;
        const json::Builder list = json[key.name];
        if (n < count || empty == Empty::written) list.makeArray();
        for (; n < count; ++n)
            if (has(n)) list.append() = static_cast<std::uint32_t>(n);
    }
};

} // namespace devcodec
