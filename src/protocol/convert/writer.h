// The direction of members.h that builds JSON from records. Every method is the counterpart of the Reader's
// with the same name, which says what it is for.
#pragma once

#include "protocol/convert/geometry.h"
#include "protocol/convert/kinds.h"
#include "utils/json/document.h"
#include "utils/text.h"

#include <map>
#include <optional>
#include <string>
#include <vector>

namespace devcodec {

class Writer : public ByKind<Writer> {
public:
    using ByKind::texts;
    using ByKind::words;
    static constexpr bool reading = false;

    explicit Writer(json::Builder builder) noexcept : json(builder) {}

    const Writer& keeping() const noexcept { return *this; }
    const Writer& marking() const noexcept { return *this; }

    Writer record(json::Builder item) const noexcept { return Writer(item); }

    static constexpr bool isSent(const Key&) noexcept { return true; }

    void as(const Key& key, const auto& field, const auto& kind) const {
        if (key.isGiven() && writes(kind, field)) kind.packet(at(key), field);
    }
    template <class T>
    void as(const Key& key, const std::optional<T>& field, const auto& kind) const {
        if (field) as(key, *field, kind);
    }

    template <class Record, class Members>
    void object(const Key& key, const Record& record, const Members& members) const {
        inside(key, [&](Writer& io) { describe(members, io, record); });
    }
    template <class Record, class Members>
    void object(const Key& key, const std::optional<Record>& record, const Members& members) const {
        if (record) object(key, *record, members);
    }
    // No member when nothing stands in it.
    template <class Members>
    void inside(const Key& key, const Members& members) const {
        if (!key.isGiven()) return;
        Writer io(at(key));
        members(io);
        if (!key.isSelf) json.removeNull(key.name);
    }

    template <class Records, json::Number Count, class Members>
    void list(const Key& key, const Records& records, const Count& count, const Members& members,
              Empty empty = Empty::left) const {
        const std::span fields(records);
        each(key, itemsIn(count, fields.size()), empty,
             [&](std::size_t i, json::Builder item) { return write(item, fields[i], members); });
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
    template <class Records, json::Number Count, class Name, class Members>
    void named(const Key& key, const Records& records, const Count& count, const Name& name,
               const Members& members) const {
        if (!key.isGiven()) return;
        const std::span fields(records);
        for (std::size_t i = 0; i < itemsIn(count, fields.size()); ++i) {
            const std::string member = nameOf(fields[i], name);
            if (member.empty()) continue;
            const json::Builder object = at(key);
            if (!write(object[member], fields[i], members)) object.remove(member);
        }
    }
    template <class Record, class Name, class Members>
    void named(const Key& key, const std::vector<Record>& records, const Name& name,
               const Members& members) const {
        named(key, std::span<const Record>(records), records.size(), name, members);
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

    // One record of a list; false when its description refuses it.
    template <class Record, class Members>
    static bool write(json::Builder item, const Record& record, const Members& members) {
        if constexpr (Kind<Members>) {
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
