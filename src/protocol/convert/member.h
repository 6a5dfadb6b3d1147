// What the descriptions of members.h are written with: names of members, and options for single ones.
#pragma once

#include "utils/json/value.h"
#include "utils/names.h"

#include <cstddef>
#include <cstdint>
#include <cstring>
#include <span>
#include <string_view>
#include <type_traits>

namespace devcodec {

// What becomes of a field whose member is missing. Most records are cleared before they are read, so the
// field can be left alone. A record that can't be cleared as a whole, such as one with arrays of the caller's
// own, has each such field cleared instead. Configurations choose by their row (Clear in
// config/configuration.h).
enum class Missing {
    kept,
    merged, // the same in a record that wasn't cleared
    cleared,
    marked // kept, but the field beside its name tells that it is missing
};

// The value itself in place of one of its members: io.nums(self, r.nValues).
struct Self {};
inline constexpr Self self;

// The name of a member, with the field that tells whether it is there.
class Key {
public:
    Key(const char* key) noexcept : name(key) {}
    Key(std::string_view key) noexcept : name(key) {}
    Key(Self) noexcept : isSelf(true) {}
    template <class Field>
    requires std::is_arithmetic_v<Field> Key(std::string_view key, Field& given)
    noexcept : name(key), given_(&given), size_(sizeof given) {}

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
    const bool isSelf = false;

private:
    const void* given_ = nullptr;
    std::uint8_t size_ = 0;
};

enum class Flag { // how a Writer writes it
    nonZero,      // true for anything but 0
    one,          // true for 1 only
    number        // 1 or 0, for devices that want a number
};
struct Default { // what a missing number reads as: Default{-1}
    std::int32_t number;
};
struct Absent : Default {}; // ... and which is not written

// How many of an array's items a caller's count means.
template <class Count>
constexpr std::size_t itemsIn(Count count, std::size_t capacity) noexcept {
    if constexpr (std::is_signed_v<Count>)
        if (count < 0) return 0;
    return static_cast<std::size_t>(count) < capacity ? static_cast<std::size_t>(count) : capacity;
}

// An array of the caller's own, which a record points to, in place of an array in the record. The pointer and
// the capacity are never written; without either there is no room.
template <class Record, class Capacity>
constexpr std::span<Record> callers(Record* records, Capacity capacity) noexcept {
    return {records, records ? itemsIn(capacity, PTRDIFF_MAX / sizeof(Record)) : 0};
}

// A field of 8 bytes in a record that is packed to 4, which no reference can be bound to:
//
//     io.num("Distance", unaligned(r, &TrafficGateRuleInfo::dbDistance));
template <class Number>
class Unaligned {
public:
    explicit Unaligned(const void* field) noexcept : field_(field) {}

    Number get() const noexcept {
        Number number;
        std::memcpy(&number, field_, sizeof number);
        return number;
    }
    void set(Number number) const noexcept { // only by a Reader, whose record is not const
        std::memcpy(const_cast<void*>(field_), &number, sizeof number);
    }

private:
    const void* field_;
};
template <class Record, class Packed, class Number>
Unaligned<Number> unaligned(Record& record, Number Packed::*field) noexcept {
    return Unaligned<Number>(&(record.*field));
}

// A field with converters of its own: io.as("Start", r.stuStart, timeOfDay).
template <class Parse, class Packet>
struct Both {
    Parse parse;
    Packet packet;
};
template <class Parse, class Packet>
Both(Parse, Packet) -> Both<Parse, Packet>; // older compilers don't find it by themselves

// In a list: Both, or a kind of kinds.h, in contrast to the description of a record.
template <class T>
concept Kind = requires {
    T::fills;
}
|| requires(const T& kind) { kind.parse; };

// What a description made of a record. One that gives a bool can refuse it with false: a list then goes on as
// if the item weren't there, and at the top the call fails. Elsewhere nobody would hear of it.
template <class Members, class Io, class Record>
bool accepts(const Members& members, Io& io, Record& record) {
    if constexpr (std::is_same_v<decltype(members(io, record)), bool>) return members(io, record);
    members(io, record);
    return true;
}
template <class Members, class Io, class Record>
void describe(const Members& members, Io& io, Record& record) {
    static_assert(!std::is_same_v<decltype(members(io, record)), bool>,
                  "nobody hears of a refusal here: it belongs into a list's or a whole record's description");
    members(io, record);
}

} // namespace devcodec
