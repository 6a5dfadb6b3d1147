// The direction of members.h that fills records from JSON.
#pragma once

#include "protocol/convert/geometry.h"
#include "protocol/convert/kinds.h"
#include "protocol/convert/ranges.h"
#include "utils/quota.h"
#include "utils/text.h"

#include <map>
#include <optional>
#include <string>
#include <vector>

namespace devcodec {

// What lies around the record of a configuration.
struct Origin {
    json::Value reply = {};
    std::int32_t place = -1; // in a table of several records
    bool* misfits = nullptr; // becomes true when a record, or a list of them, has another form

    std::int32_t channel() const noexcept { return place < 0 ? reply["channel"].i32() : place; }
};

// The JSON value that a Reader reads. A description that looks for members in a list, a text or a number, or
// for items in an object, expects another type than the device sent. The table would read as a blank record,
// so this is noted in `misfits`, and the driver refuses the table. Empty values pass for any type.
class Asked : public json::Value {
public:
    Asked(json::Value value, bool* misfits) noexcept : Value(value), misfits_(misfits) {}

    [[gnu::always_inline]] json::Value operator[](std::string_view name) const noexcept {
        if (!isObject()) [[unlikely]]
            tellMisfit();
        return Value::operator[](name);
    }
    [[gnu::always_inline]] json::Value operator[](const char* name) const noexcept {
        return (*this)[std::string_view(name)];
    }
    template <std::integral Index>
    Asked operator[](Index index) const noexcept { // an item is a record of the table, or a list of them
        if (!isArray()) tellMisfit();
        return {Value::operator[](index), misfits_};
    }
    using Value::size;
    int size(std::size_t capacity) const noexcept { // of a list
        if (!isArray()) tellMisfit();
        return Value::size(capacity);
    }
    template <class Visit>
    void members(Visit&& visit) const {
        if (!isObject()) tellMisfit();
        Value::members(std::forward<Visit>(visit));
    }

    void tellMisfit() const noexcept {
        if (misfits_ && HoldsAnything(*this)) *misfits_ = true;
    }

private:
    friend class Reader;
    bool* misfits_;
};

class Reader : public ByKind<Reader> {
public:
    using ByKind::texts;
    using ByKind::words;
    static constexpr bool reading = true;

    explicit Reader(json::Value value, Missing missing = Missing::kept, const Origin& from = {}) noexcept
        : json(value, from.misfits), origin(from), missing_(missing) {}
    // For one record of a table whose items a description goes through by itself: Reader(io.json[i])
    explicit Reader(const Asked& item, Missing missing = Missing::kept) noexcept
        : Reader(item, missing, {.misfits = item.misfits_}) {}
    // The same, and missing members become what they become here.
    Reader record(json::Value item) const noexcept {
        return Reader(item, missing_, {.misfits = origin.misfits});
    }

    // For the members whose fields stay as they are when the device doesn't send them.
    Reader keeping() const noexcept { return Reader(json, Missing::kept, origin); }
    Reader marking() const noexcept { return Reader(json, Missing::marked, origin); }

    // Whether the device sent a member; to a Writer everything is.
    bool isSent(const Key& key) const noexcept {
        const json::Value value = json; // which may well be another form: this finds it out
        return (key.isSelf ? value : value[key.name]).present();
    }

    // A member of any kind (see kinds.h), or with converters of its own. This is the whole rule for what
    // becomes of a missing one.
    template <class Field, class Kind>
    void as(const Key& key, Field& field, const Kind& kind) const {
        const json::Value value = at(key);
        const bool settled = takes(value) || settles(kind);
        if (settled || missing_ == Missing::marked) key.tell(value.present());
        if (!settled) return;
        if constexpr (!fills<Kind>)
            if (value.isNull()) clear(field);
        if (key.isSelf && !fits(kind, value)) json.tellMisfit();
        kind.parse(value, field);
    }
    template <class T> // has a value when the member is there
    void as(const Key& key, std::optional<T>& field, const auto& kind) const {
        maybe(key, field, [&](T& value) { as(key, value, kind); });
    }

    // A member object with a description of its own.
    template <class Record, class Members>
    void object(const Key& key, Record& record, const Members& members) const {
        Reader io = inner(key, find(key));
        describe(members, io, record);
    }
    template <class Record, class Members>
    void object(const Key& key, std::optional<Record>& record, const Members& members) const {
        maybe(key, record, [&](Record& value) { object(key, value, members); });
    }
    // Members that stand one level deeper in JSON but not in the record.
    template <class Members>
    void inside(const Key& key, const Members& members) const {
        Reader io = inner(key, find(key));
        members(io);
    }

    // An array of objects, or of fields of one kind, with its count; later items than there is room for are
    // passed over.
    template <class Records, json::Number Count, class Members>
    void list(const Key& key, Records&& records, Count& count, const Members& members,
              Empty = Empty::left) const {
        const std::span fields(records);
        const json::Value value = items(key);
        each(value, fields.size(), count,
             [&](std::size_t i, json::Value item) { return read(inner(key, item), fields[i], members); });
        if (takes(value)) blank(fields, count, members);
    }
    // A fixed row of them needs no count: all of it is read and written, whatever the device sends.
    template <class Record, std::size_t N, class Members>
    void list(const Key& key, Record (&records)[N], const Members& members) const {
        const json::Value value = items(key);
        if (takes(value))
            for (std::size_t i = 0; i < N; ++i) read(inner(key, value[i]), records[i], members);
    }
    // In a vector only items that are objects or arrays make records.
    template <class Record, class Members>
    void list(const Key& key, std::vector<Record>& records, const Members& members,
              Empty = Empty::left) const {
        constexpr bool plain = !std::is_class_v<Record> || std::is_same_v<Record, std::string>;
        each(key, records, [&](json::Value item, Record& record) {
            return (plain || isRecord(item)) && read(inner(key, item), record, members);
        });
    }

    // Where the place of an item means something, such as a channel, a map holds the records by their places.
    template <class Record, class Members>
    void list(const Key& key, std::map<std::uint16_t, Record>& records, const Members& members) const {
        const json::Value value = find(key);
        if (!takes(value)) return;
        records.clear();
        for (int i = 0; i < value.size(std::size_t{UINT16_MAX} + 1); ++i) {
            const auto place = static_cast<std::uint16_t>(i);
            if (!isRecord(value[i]) || !Quota::take(sizeof(Record))) continue;
            if (!read(inner(key, value[i]), records[place], members)) records.erase(place);
        }
    }

    // The same for an object that holds its records under their names. Each record knows its name: by a text
    // field of it, &Record::szName, or by converters of the name. Null members are no records.
    template <class Records, json::Number Count, class Name, class Members>
    void named(const Key& key, Records&& records, Count& count, const Name& name,
               const Members& members) const {
        const std::span fields(records);
        const json::Value value = find(key);
        if (key.isSelf && !value.isObject()) json.tellMisfit();
        if (!takes(value)) return;
        std::size_t taken = 0;
        eachNamed(value, [&](std::string_view member, json::Value item) {
            if (taken < fields.size())
                taken += read(inner(key, item), fields[taken], members,
                              [&](auto& r) { setName(r, name, member); });
        });
        count = static_cast<Count>(taken);
        blank(fields, taken, members, [&](auto& r) { setName(r, name, {}); });
    }
    template <class Record, class Name, class Members>
    void named(const Key& key, std::vector<Record>& records, const Name& name, const Members& members) const {
        const json::Value value = find(key);
        if (!takes(value)) return;
        records.clear();
        value.members([&](std::string_view member, json::Value item) {
            if (!isRecord(item) || !Quota::take(sizeof(Record))) return;
            Record& record = records.emplace_back();
            if (!read(inner(key, item), record, members, [&](Record& r) { setName(r, name, member); }))
                records.pop_back();
        });
    }

    // Texts without a count: they end at the first empty one.
    template <std::size_t N, std::size_t Size>
    void texts(const Key& key, char (&fields)[N][Size]) const noexcept {
        if (!takes(at(key))) return;
        std::memset(fields, 0, sizeof fields);
        std::size_t count = 0;
        texts(key, fields, count);
    }
    template <class T, std::size_t N, json::Number Count>
    void words(const Key& key, T (&fields)[N], Count& count, const Words& words,
               Empty = Empty::left) const noexcept {
        each(items(key), N, count, [&](std::size_t i, json::Value item) {
            const bool taken = !words.habits.onlyKnown || words.knows(item);
            fields[i] = static_cast<T>(taken ? words.code(item) : 0);
            return taken;
        });
    }
    template <class T>
    void words(const Key& key, std::vector<T>& fields, const Words& words, Empty = Empty::left) const {
        each(key, fields, [&](json::Value item, T& field) {
            field = static_cast<T>(words.code(item));
            return !words.habits.onlyKnown || words.knows(item);
        });
    }

    // A line or a region: [[x, y], ...].
    template <std::size_t N, json::Number Count>
    void points(const Key& key, IntPoint (&points)[N], Count& count, Empty = Empty::null) const noexcept {
        if (const json::Value value = items(key); takes(value))
            count = static_cast<Count>(ParsePointArray(value, points));
    }
    void points(const Key& key, std::vector<IntPoint>& points, Empty = Empty::null) const {
        each(key, points, [](json::Value item, IntPoint& point) { return ParseIntArray2(item, point); });
    }

    // A list of channel numbers, held as one bit for each channel (n % 32 of word n / 32) ...
    template <std::size_t N>
    void mask(const Key& key, std::uint32_t (&words)[N], Empty = Empty::left) const noexcept {
        channels(key, words, 32 * N, [&](std::size_t n) { words[n / 32] |= 1U << n % 32; });
    }
    void mask(const Key& key, std::uint32_t& word, Empty = Empty::left) const noexcept {
        std::uint32_t words[] = {word};
        mask(key, words);
        word = words[0];
    }
    // ... or as one field for each.
    template <json::Number T, std::size_t N>
    void marks(const Key& key, T (&fields)[N], Empty = Empty::left) const noexcept {
        channels(key, fields, N, [&](std::size_t n) { fields[n] = 1; });
    }

    const Asked json;
    const Origin origin; // only the Reader of a whole record has one

private:
    json::Value at(const Key& key) const noexcept { return key.isSelf ? json::Value(json) : json[key.name]; }
    json::Value find(const Key& key) const noexcept {
        const json::Value value = at(key);
        if (takes(value) || missing_ == Missing::marked) key.tell(value.present());
        return value;
    }
    json::Value items(const Key& key) const noexcept {
        const json::Value value = find(key);
        if (key.isSelf && !value.isArray()) json.tellMisfit();
        return value;
    }
    // A value that takes the place of a member is still the record, or a list of them; all others lie inside.
    Reader inner(const Key& key, json::Value value) const noexcept {
        return key.isSelf ? record(value) : Reader(value, missing_);
    }
    bool takes(json::Value value) const noexcept { return missing_ == Missing::cleared || value.present(); }

    // Items one after the other, as far as there is room; take gives false for one that doesn't count.
    template <class Count, class Take>
    void each(json::Value value, std::size_t capacity, Count& count, const Take& take) const {
        if (!takes(value)) return;
        std::size_t taken = 0;
        const int size = value.isArray() ? value.size() : 0;
        for (int i = 0; i < size && taken < capacity; ++i) taken += take(taken, value[i]);
        count = static_cast<Count>(taken);
    }
    template <class T, class Take>
    void each(const Key& key, std::vector<T>& fields, const Take& take) const {
        const json::Value value = items(key);
        if (!takes(value)) return;
        fields.clear();
        for (const json::Value item : value) {
            if (!Quota::take(sizeof(T))) return;
            if (!take(item, fields.emplace_back())) fields.pop_back();
        }
    }

    // Clears the records behind the last item: what an earlier reading left there would go back to the
    // device. Pointers, capacities and dwSize are the caller's own and stay. Arrays inside a record that
    // arrived cleared are clean already.
    template <class Record, std::size_t extent, class Members, class Last>
    void blank(std::span<Record, extent> records, std::size_t taken, const Members& members,
               const Last& last) const {
        if (missing_ == Missing::kept && extent != std::dynamic_extent) return;
        const std::span rest = records.subspan(taken);
        if constexpr (Kind<Members>) {
            if (!rest.empty()) std::memset(rest.data(), 0, rest.size_bytes());
        } else {
            for (Record& record : rest) {
                Reader nothing({}, Missing::cleared);
                accepts(members, nothing, record);
                last(record);
            }
        }
    }
    template <class Record, std::size_t extent, class Members>
    void blank(std::span<Record, extent> records, std::size_t taken, const Members& members) const {
        blank(records, taken, members, [](Record&) {});
    }

    template <class T, class Read>
    void maybe(const Key& key, std::optional<T>& field, const Read& read) const {
        const json::Value value = find(key);
        if (!takes(value)) return;
        field.reset();
        if (value.present()) read(field.emplace());
    }

    // Reads one record of a list. Its place is cleared first, since an earlier reading, or an item that was
    // refused, may have left something there. Records with a dwSize arrive cleared, and with Missing::cleared
    // every field is set anyway.
    template <class Record, class Members, class First>
    bool read(Reader item, Record& record, const Members& members, const First& first) const {
        constexpr bool settled = requires { record.dwSize; }
        || requires { requires Members::fills; };
        const bool clears = (missing_ == Missing::kept || missing_ == Missing::merged) && !settled;
        if (clears) clear(record);
        first(record);
        if constexpr (Kind<Members>) {
            if (!fits(members, item.json)) item.json.tellMisfit();
            members.parse(item.json, record);
        } else if (!accepts(members, item, record)) {
            if (clears) clear(record);
            return false;
        }
        return true;
    }
    template <class Record, class Members>
    bool read(const Reader& item, Record& record, const Members& members) const {
        return read(item, record, members, [](Record&) {});
    }

    // A part keeps its dwSize: without one it wouldn't be copied to the caller, who would keep the old one.
    template <class Field>
    static void clear(Field& field) {
        std::uint32_t size = 0;
        if constexpr (requires { field.dwSize; }) size = field.dwSize;
        if constexpr (std::is_trivial_v<Field>)
            std::memset(&field, 0, sizeof field);
        else
            field = {};
        if constexpr (requires { field.dwSize; }) field.dwSize = size;
    }

    template <class Record, class Name>
    static void setName(Record& record, const Name& name, std::string_view member) {
        if constexpr (requires { name.parse; })
            name.parse(member, record);
        else if constexpr (std::is_same_v<std::remove_cvref_t<decltype(record.*name)>, std::string>)
            record.*name = devcodec::text::toLocal(member);
        else
            devcodec::text::toLocal(member, record.*name);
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

} // namespace devcodec
