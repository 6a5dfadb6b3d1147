// The kinds of members that descriptions know (see members.h). Each says how it is read and, beside it, how
// it is written; a Reader and a Writer inherit a method for each.
//
// A kind may say more:
//  - fills: parse sets the whole field, whatever was sent, so that nobody needs to clear it before
//  - fits(sent): in place of a record, whether this is its form; any other is refused
//  - settles(): a missing member has a value of its own, such as a Default, and the field gets it even where
//    missing members leave fields alone
//  - writes(field): whether a field is written at all
#pragma once

#include "protocol/convert/member.h"
#include "protocol/convert/numbers.h"
#include "utils/json/document.h"
#include "utils/text.h"

#include <algorithm>
#include <span>
#include <string>
#include <type_traits>

namespace devcodec {

// The field's own type chooses the conversion, or As does where the device's number has another one.
template <class As = void>
struct Num {
    static constexpr bool fills = true;
    static bool fits(json::Value sent) noexcept { return sent.isNumber() || sent.isBool(); }

    template <class Field>
    void parse(json::Value sent, Field& field) const noexcept {
        if constexpr (std::is_void_v<As>)
            field = sent;
        else
            field = static_cast<Field>(static_cast<As>(sent));
    }
    // JSON has three kinds of numbers: signed, unsigned, real.
    template <class Field>
    void packet(json::Builder to, const Field& field) const {
        using Sent = std::conditional_t<std::is_void_v<As>, Field, As>;
        if constexpr (std::is_floating_point_v<Sent>)
            to = static_cast<double>(converted<Sent>(field));
        else if constexpr (sizeof(Sent) < 4)
            to = static_cast<std::int32_t>(converted<Sent>(field));
        else if constexpr (sizeof(Sent) == 4)
            to = static_cast<std::conditional_t<std::is_signed_v<Sent>, std::int32_t, std::uint32_t>>(
                converted<Sent>(field));
        else
            to = static_cast<std::conditional_t<std::is_signed_v<Sent>, std::int64_t, std::uint64_t>>(
                converted<Sent>(field));
    }
};

struct Switch { // an int32_t or a bool
    static constexpr bool fills = true;
    Flag flag = Flag::nonZero;

    void parse(json::Value sent, auto& field) const noexcept { field = sent.flag(); }
    void packet(json::Builder to, const auto& field) const {
        if (flag == Flag::number)
            to = std::int32_t{field != 0};
        else
            to = flag == Flag::one ? field == 1 : field != 0;
    }
};

struct Text {
    static constexpr bool fills = true;
    static bool fits(json::Value sent) noexcept { return sent.isString(); }
    Empty empty = Empty::written;

    template <std::size_t N>
    void parse(json::Value sent, char (&field)[N]) const noexcept {
        sent.text(field, N);
    }
    void parse(json::Value sent, std::string& field) const { field = sent.text(); }

    template <std::size_t N>
    bool writes(const char (&field)[N]) const noexcept {
        return field[0] || empty == Empty::written;
    }
    bool writes(const std::string& field) const noexcept { return !field.empty() || empty == Empty::written; }

    template <std::size_t N>
    void packet(json::Builder to, const char (&field)[N]) const {
        to.text(field, N);
    }
    void packet(json::Builder to, const std::string& field) const { to.text(field); }
};

struct Bytes { // a text that is UTF-8 on both sides
    static constexpr bool fills = true;

    template <std::size_t N>
    void parse(json::Value sent, char (&field)[N]) const noexcept {
        sent.bytes(field, N);
    }
    template <std::size_t N>
    void packet(json::Builder to, const char (&field)[N]) const {
        to = text::field(field, N);
    }
};

struct Word { // held as a number or an enumeration
    static constexpr bool fills = true;
    static bool fits(json::Value sent) noexcept { return sent.isString(); }
    const Words& words;

    template <class Field>
    void parse(json::Value sent, Field& field) const noexcept {
        field = static_cast<Field>(words.code(sent));
    }
    bool settles() const noexcept { return words.habits.unknown != 0; }
    bool writes(const auto& field) const noexcept {
        return words.habits.empty != Empty::left || !wordOf(field).empty();
    }
    void packet(json::Builder to, const auto& field) const {
        const std::string_view word = wordOf(field);
        if (!word.empty() || words.habits.empty == Empty::written) to = word;
    }

private:
    std::string_view wordOf(const auto& field) const noexcept {
        return words.word(static_cast<std::int64_t>(field));
    }
};

// A kind with another value than 0 for a missing member. One that is Absent isn't written either.
template <class Kind>
struct Otherwise {
    static constexpr bool fills = true;
    Kind kind;
    Default missing;
    bool leaves = false;

    template <class Field>
    void parse(json::Value sent, Field& field) const noexcept {
        if (sent.present())
            kind.parse(sent, field);
        else
            field = static_cast<Field>(missing.number);
    }
    static constexpr bool settles() noexcept { return true; }
    template <class Field>
    bool writes(const Field& field) const noexcept {
        return !leaves || field != static_cast<Field>(missing.number);
    }
    void packet(json::Builder to, const auto& field) const { kind.packet(to, field); }
};

// Converters that make a value of a missing member, too.
template <class Converters>
struct Settled : Converters {
    static constexpr bool settles() noexcept { return true; }
};
template <class Converters>
Settled(Converters) -> Settled<Converters>;

// Whether anything stands in some bytes, or in a plain record.
inline bool anySet(std::span<const std::byte> bytes) noexcept {
    return std::ranges::any_of(bytes, [](std::byte byte) { return byte != std::byte{}; });
}
template <class Record>
bool isSet(const Record& record) noexcept {
    return anySet(std::as_bytes(std::span(&record, 1)));
}

// Converters of a field that isn't written while all of it is 0.
template <class Converters>
struct IfSet : Converters {
    static bool writes(const auto& field) noexcept { return isSet(field); }
};
template <class Converters>
IfSet(Converters) -> IfSet<Converters>;

template <class T>
inline constexpr bool fills = requires {
    requires T::fills;
};
bool fits(const auto& kind, json::Value sent) noexcept {
    if constexpr (requires { kind.fits(sent); }) return kind.fits(sent);
    return true;
}
bool settles(const auto& kind) noexcept {
    if constexpr (requires { kind.settles(); }) return kind.settles();
    return false;
}
bool writes(const auto& kind, const auto& field) noexcept {
    if constexpr (requires { kind.writes(field); }) return kind.writes(field);
    return true;
}

// What a Reader and a Writer have in common: a method for each kind, and for lists of them.
template <class Io>
class ByKind {
public:
    template <class As = void>
    void num(const Key& key, auto&& field) const {
        io().as(key, field, Num<As>{});
    }
    void num(const Key& key, auto&& field, Default missing) const {
        io().as(key, field, Otherwise<Num<>>{{}, missing});
    }
    void num(const Key& key, auto&& field, Absent missing) const {
        io().as(key, field, Otherwise<Num<>>{{}, missing, true});
    }
    template <class T>
    void num(const Key& key, Unaligned<T> field) const {
        T number = field.get();
        num(key, number);
        if constexpr (Io::reading) field.set(number);
    }
    void flag(const Key& key, auto&& field, Flag flag = Flag::nonZero) const {
        io().as(key, field, Switch{flag});
    }
    void flag(const Key& key, auto&& field, Absent missing) const {
        io().as(key, field, Otherwise<Switch>{{}, missing, true});
    }
    void text(const Key& key, auto&& field, Empty empty = Empty::written) const {
        io().as(key, field, Text{empty});
    }
    void bytes(const Key& key, auto&& field) const { io().as(key, field, Bytes{}); }
    void word(const Key& key, auto&& field, const Words& words) const { io().as(key, field, Word{words}); }
    void word(const Key& key, auto&& field, Names names, const Wording& wording) const {
        word(key, field, Words(names, wording));
    }

    // All fields of a fixed row or of a vector, or as many as a count tells.
    template <class As = void>
    void nums(const Key& key, auto&& fields) const {
        io().list(key, fields, Num<As>{});
    }
    template <class As = void>
    void nums(const Key& key, auto&& fields, json::Number auto& count, Empty empty = Empty::left) const {
        io().list(key, fields, count, Num<As>{}, empty);
    }
    void nums(const Key& key, auto&& fields, Empty empty) const { io().list(key, fields, Num<>{}, empty); }
    void flags(const Key& key, auto&& fields) const { io().list(key, fields, Switch{}); }
    void flags(const Key& key, auto&& fields, json::Number auto& count, Empty empty = Empty::left) const {
        io().list(key, fields, count, Switch{}, empty);
    }
    void texts(const Key& key, auto&& fields, json::Number auto& count, Empty empty = Empty::left) const {
        io().list(key, fields, count, Text{}, empty);
    }
    void texts(const Key& key, auto&& fields, Empty empty = Empty::left) const {
        io().list(key, fields, Text{}, empty);
    }
    void words(const Key& key, auto&& fields, json::Number auto& count, Names names, Empty empty,
               const Wording& wording) const {
        io().words(key, fields, count, Words(names, wording), empty);
    }

private:
    const Io& io() const noexcept { return static_cast<const Io&>(*this); }
};

} // namespace devcodec
