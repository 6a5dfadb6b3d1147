// The direction of members.h that builds JSON from records. Every method is the counterpart of the Reader's
// with the same name, which says what it is for.
#pragma once

#include "protocol/convert/geometry.h"
#include "protocol/convert/member.h"
#include "utils/json/document.h"
#include "utils/text.h"

#include <map>
#include <optional>
#include <string>
#include <vector>

namespace devcodec {

class Writer {
public:
    static constexpr bool reading = false;

    explicit Writer(json::Builder builder) noexcept : json(builder) {}

    const Writer& keeping() const noexcept { return *this; }
    const Writer& marking() const noexcept { return *this; }

    static constexpr bool isSent(const Key&) noexcept { return true; }

    template <json::Number T>
    void num(const Key& key, const T& field) const {
        if (key.isGiven()) write<T>(at(key), field);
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
        if (key.isGiven()) write<As>(at(key), converted<As>(field));
    }
    template <class T>
    void num(const Key& key, Unaligned<T> field) const {
        num(key, field.get());
    }
    template <class T>
    void flag(const Key& key, const T& field, Flag flag = Flag::nonZero) const {
        if (!key.isGiven()) return;
        if (flag == Flag::number)
            at(key) = std::int32_t{field != 0};
        else
            at(key) = flag == Flag::one ? field == 1 : field != 0;
    }
    template <json::Number T>
    void flag(const Key& key, const T& field, Absent absent) const {
        if (field != static_cast<T>(absent.number)) flag(key, field);
    }
    template <std::size_t N>
    void text(const Key& key, const char (&field)[N], Empty empty = Empty::written) const {
        if (key.isGiven() && (field[0] || empty == Empty::written)) at(key).text(field, N);
    }
    void text(const Key& key, const std::string& field, Empty empty = Empty::written) const {
        if (key.isGiven() && (!field.empty() || empty == Empty::written)) at(key).text(field);
    }
    template <std::size_t N>
    void bytes(const Key& key, const char (&field)[N]) const {
        if (key.isGiven()) at(key) = devcodec::text::field(field, N);
    }
    template <class T>
    void word(const Key& key, const T& field, const Words& words) const {
        const std::string_view word = words.word(static_cast<std::int64_t>(field));
        if (!key.isGiven() || (word.empty() && words.habits.empty == Empty::left)) return;
        const json::Builder member = at(key);
        if (!word.empty() || words.habits.empty == Empty::written) member = word;
    }
    template <class T>
    void word(const Key& key, const T& field, Names names, const Wording& wording) const {
        word(key, field, Words(names, wording));
    }

    template <json::Number T>
    void num(const Key& key, const std::optional<T>& field) const {
        if (field) num(key, *field);
    }
    void flag(const Key& key, const std::optional<bool>& field) const {
        if (field) flag(key, *field);
    }
    void text(const Key& key, const std::optional<std::string>& field) const {
        if (field) text(key, *field);
    }
    template <class T>
    void word(const Key& key, const std::optional<T>& field, const Words& words) const {
        if (field) word(key, *field, words);
    }
    template <class Record, class Members>
    void object(const Key& key, const std::optional<Record>& record, const Members& members) const {
        if (record) object(key, *record, members);
    }

    template <class T, class Converters>
    void as(const Key& key, const std::optional<T>& field, const Converters& converters) const {
        if (field) as(key, *field, converters);
    }
    template <class Field, class Converters>
    void as(const Key& key, const Field& field, const Converters& converters) const {
        if (key.isGiven()) converters.packet(at(key), field);
    }

    template <class Record, class Members>
    void object(const Key& key, const Record& record, const Members& members) const {
        inside(key, [&](Writer& io) { describe(members, io, record); });
    }
    // No member when nothing stands in it.
    template <class Members>
    void inside(const Key& key, const Members& members) const {
        if (!key.isGiven()) return;
        Writer io(at(key));
        members(io);
        if (!key.isSelf) json.removeNull(key.name);
    }

    template <class Record, std::size_t N, json::Number Count, class Members>
    void list(const Key& key, const Record (&records)[N], const Count& count, const Members& members,
              Empty empty = Empty::left) const {
        list(key, std::span<const Record>(records), count, members, empty);
    }
    template <class Record, json::Number Count, class Members>
    void list(const Key& key, std::span<Record> records, const Count& count, const Members& members,
              Empty empty = Empty::left) const {
        each(key, itemsIn(count, records.size()), empty,
             [&](std::size_t i, json::Builder item) { return write(item, records[i], members); });
    }
    template <class Record, std::size_t N, class Members>
    void list(const Key& key, const Record (&records)[N], const Members& members) const {
        list(key, std::span<const Record>(records), N, members);
    }
    template <class Record, class Members>
    void list(const Key& key, const std::vector<Record>& records, const Members& members,
              Empty empty = Empty::left) const {
        list(key, std::span<const Record>(records), records.size(), members, empty);
    }

    template <class Record, class Members>
    void list(const Key& key, const std::map<std::uint16_t, Record>& records, const Members& members) const {
        if (!key.isGiven()) return;
        for (const auto& [place, record] : records) write(at(key)[place], record, members);
    }

    // A record without a name isn't written: it would stand for none of the device's.
    template <class Record, std::size_t N, json::Number Count, class Name, class Members>
    void named(const Key& key, const Record (&records)[N], const Count& count, const Name& name,
               const Members& members) const {
        named(key, std::span<const Record>(records), count, name, members);
    }
    template <class Record, json::Number Count, class Name, class Members>
    void named(const Key& key, std::span<Record> records, const Count& count, const Name& name,
               const Members& members) const {
        if (!key.isGiven()) return;
        for (std::size_t i = 0; i < itemsIn(count, records.size()); ++i) {
            const std::string member = nameOf(records[i], name);
            if (member.empty()) continue;
            const json::Builder object = at(key);
            if (!write(object[member], records[i], members)) object.remove(member);
        }
    }
    template <class Record, class Name, class Members>
    void named(const Key& key, const std::vector<Record>& records, const Name& name,
               const Members& members) const {
        named(key, std::span<const Record>(records), records.size(), name, members);
    }

    template <json::Number T, std::size_t N>
    void nums(const Key& key, const T (&fields)[N]) const {
        nums(key, fields, N);
    }
    template <json::Number T, std::size_t N, json::Number Count>
    void nums(const Key& key, const T (&fields)[N], const Count& count, Empty empty = Empty::left) const {
        nums(key, std::span<const T>(fields), count, empty);
    }
    template <json::Number As, json::Number T, std::size_t N>
    requires(!std::same_as<As, T>) void nums(const Key& key, const T (&fields)[N]) const {
        nums<As>(key, fields, N);
    }
    template <json::Number As, json::Number T, std::size_t N, json::Number Count>
    requires(!std::same_as<As, T>) void nums(const Key& key, const T (&fields)[N], const Count& count) const {
        each(key, itemsIn(count, N), Empty::left, [&](std::size_t i, json::Builder item) {
            return write<As>(item, converted<As>(fields[i])), true;
        });
    }
    template <class T, json::Number Count>
    void nums(const Key& key, std::span<T> fields, const Count& count, Empty empty = Empty::left) const {
        each(key, itemsIn(count, fields.size()), empty, [&](std::size_t i, json::Builder item) {
            return write<std::remove_const_t<T>>(item, fields[i]), true;
        });
    }
    template <json::Number T>
    void nums(const Key& key, const std::vector<T>& fields, Empty empty = Empty::left) const {
        nums(key, std::span<const T>(fields), fields.size(), empty);
    }
    template <json::Number T, std::size_t N>
    void flags(const Key& key, const T (&fields)[N]) const {
        flags(key, fields, N);
    }
    template <json::Number T, std::size_t N, json::Number Count>
    void flags(const Key& key, const T (&fields)[N], const Count& count, Empty empty = Empty::left) const {
        each(key, itemsIn(count, N), empty,
             [&](std::size_t i, json::Builder item) { return item = fields[i] != 0, true; });
    }
    template <std::size_t N, std::size_t Size, json::Number Count>
    void texts(const Key& key, const char (&fields)[N][Size], const Count& count,
               Empty empty = Empty::left) const {
        each(key, itemsIn(count, N), empty,
             [&](std::size_t i, json::Builder item) { return item.text(fields[i], Size), true; });
    }
    void texts(const Key& key, const std::vector<std::string>& fields, Empty empty = Empty::left) const {
        each(key, fields.size(), empty,
             [&](std::size_t i, json::Builder item) { return item.text(fields[i]), true; });
    }
    template <std::size_t N, std::size_t Size>
    void texts(const Key& key, const char (&fields)[N][Size]) const {
        std::size_t count = 0;
        while (count < N && fields[count][0]) ++count;
        texts(key, fields, count);
    }
    template <class T, std::size_t N, json::Number Count>
    void words(const Key& key, const T (&fields)[N], const Count& count, const Words& words,
               Empty empty = Empty::left) const {
        words_(key, std::span<const T>(fields).first(itemsIn(count, N)), words, empty);
    }
    template <class T, std::size_t N, json::Number Count>
    void words(const Key& key, const T (&fields)[N], const Count& count, Names names, Empty empty,
               const Wording& wording) const {
        words(key, fields, count, Words(names, wording), empty);
    }
    template <class T>
    void words(const Key& key, const std::vector<T>& fields, const Words& words,
               Empty empty = Empty::left) const {
        words_(key, std::span<const T>(fields), words, empty);
    }

    template <std::size_t N, json::Number Count>
    void points(const Key& key, const IntPoint (&points)[N], const Count& count,
                Empty empty = Empty::null) const {
        points_(key, std::span(points).first(itemsIn(count, N)), empty);
    }
    void points(const Key& key, const std::vector<IntPoint>& points, Empty empty = Empty::null) const {
        points_(key, points, empty);
    }

    template <std::size_t N>
    void mask(const Key& key, const std::uint32_t (&words)[N], Empty empty = Empty::left) const {
        channels(key, 32 * N, empty, [&](std::size_t n) { return words[n / 32] >> n % 32 & 1; });
    }
    void mask(const Key& key, const std::uint32_t& word, Empty empty = Empty::left) const {
        const std::uint32_t words[] = {word};
        mask(key, words, empty);
    }
    template <json::Number T, std::size_t N>
    void marks(const Key& key, const T (&fields)[N], Empty empty = Empty::left) const {
        channels(key, N, empty, [&](std::size_t n) { return fields[n] != 0; });
    }

    const json::Builder json;

private:
    json::Builder at(const Key& key) const { return key.isSelf ? json : json[key.name]; }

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

    // One record of a list; false when its description refuses it.
    template <class Record, class Members>
    static bool write(json::Builder item, const Record& record, const Members& members) {
        if constexpr (requires { members.packet; }) {
            members.packet(item, record);
            return true;
        } else {
            Writer io(item);
            return accepts(members, io, record);
        }
    }

    template <class Record, class Name>
    static std::string nameOf(const Record& record, const Name& name) {
        if constexpr (requires { name.packet; })
            return std::string(name.packet(record));
        else if constexpr (std::is_same_v<std::remove_cvref_t<decltype(record.*name)>, std::string>)
            return devcodec::text::toUtf8(record.*name);
        else
            return devcodec::text::toUtf8(devcodec::text::field(record.*name));
    }

    // put gives false for an item that doesn't count: the next one takes its place.
    template <class Put>
    void each(const Key& key, std::size_t count, Empty empty, const Put& put) const {
        if (!key.isGiven() || (count == 0 && empty == Empty::left)) return;
        const json::Builder list = at(key);
        if (count > 0 || empty == Empty::written) list.makeArray(); // a list that stood there may be longer
        std::size_t written = 0;
        for (std::size_t i = 0; i < count; ++i) written += put(i, list[written]);
        if (written < count) list.shorten(written);
    }

    template <class T>
    void words_(const Key& key, std::span<const T> fields, const Words& words, Empty empty) const {
        // Numbers without a word, when they aren't written: null before other words, else no item.
        const bool gaps = words.habits.empty != Empty::written;
        const auto word = [&](std::size_t i) { return words.word(static_cast<std::int64_t>(fields[i])); };
        std::size_t count = fields.size();
        while (gaps && count > 0 && word(count - 1).empty()) --count;
        each(key, count, empty, [&](std::size_t i, json::Builder item) {
            const bool known = !word(i).empty();
            if (known || !gaps) item = word(i);
            return known || !words.habits.onlyKnown;
        });
    }

    void points_(const Key& key, std::span<const IntPoint> points, Empty empty) const {
        each(key, points.size(), empty,
             [&](std::size_t i, json::Builder item) { return PacketIntArray2(item, points[i]); });
    }

    template <class Has>
    void channels(const Key& key, std::size_t count, Empty empty, const Has& has) const {
        std::size_t n = 0;
        while (n < count && !has(n)) ++n;
        if (!key.isGiven() || (n == count && empty == Empty::left)) return;
        const json::Builder list = at(key);
        if (n < count || empty == Empty::written) list.makeArray();
        for (; n < count; ++n)
            if (has(n)) list.append() = static_cast<std::uint32_t>(n);
    }
};

} // namespace devcodec
