// Members of which a field holds only a part: a longer text, a word without a number, an ID above 255.
//
// An application sees what fits. What the device sent stands whole in reserved bytes of the record, out of
// sight, and goes back to the device while the field still says what was read of it. A description names the
// bytes, which several members may share, and what the member is when it isn't a text: its words, or a kind
// of kinds.h.
//
//     whole(io, "Color", r.szColor, r.byReserved);
//     whole(io, "Class", r.nClassIndex, r.byReserved, classNames);
//
// The bytes hold a mark and an object with the members that don't fit: { "Color" : "LightGreen" }. Callers
// may leave anything in reserved bytes, so the mark is a checksum of the object, and without it there is
// none. A member that has no room there, either, goes back as its field says.
//
// A record with hardly any reserved bytes keeps the mark, and the object stands in the record around it. Who
// copies one of them to another record does no harm: they don't belong together then.
//
//     const Spare spare(r.stuSizeFilter.byReserved4, r.stuEventHandler.byReserved);
#pragma once

#include "protocol/convert/kinds.h"

#include <string>

namespace devcodec {

// Reserved bytes that are used in this way. Only a Reader writes to them, whose record is not const.
class Spare {
public:
    Spare() = default; // none: members are what their fields say
    template <std::size_t size>
    Spare(const std::uint8_t (&bytes)[size]) noexcept
        : mark_(bytes), object_(bytes + markSize), size_(size - markSize) {
        static_assert(size > markSize);
    }
    template <std::size_t markRoom, std::size_t size>
    Spare(const std::uint8_t (&mark)[markRoom], const std::uint8_t (&object)[size]) noexcept
        : mark_(mark), object_(object), size_(size) {
        static_assert(markRoom >= markSize);
    }

    explicit operator bool() const noexcept { return size_ > 0; }

    void keep(std::string_view name, json::Value sent) const;
    json::Document kept() const; // not valid() when nothing is

private:
    static constexpr std::size_t markSize = sizeof(std::uint32_t);

    const std::uint8_t* mark_ = nullptr;
    const std::uint8_t* object_ = nullptr;
    std::size_t size_ = 0;
};

// What the device gets for a field, as JSON; null for one that isn't written.
template <class Kind, class Field>
std::string written(const Kind& kind, const Field& field) {
    json::Document document;
    if (writes(kind, field)) kind.packet(document.build(), field);
    return json::write(document.root());
}

// Where a blank field isn't written, the bytes also tell that the device sent the member. Then it gets even a
// blank one, and learns of a switch that was turned off.
template <class Io, class Field, class Kind = Text>
requires fills<Kind>
void whole(Io& io, const Key& key, Field& field, const Spare& spare, const Kind& kind = {}) {
    io.as(key, field, kind);
    if (!spare) return;
    std::remove_const_t<Field> other = {};
    const bool leavesBlank = !writes(kind, other);
    if constexpr (Io::reading) {
        const json::Value sent = io.json[key.name];
        if (sent.isNull()) return;
        const bool fits = text::equalNoCase(json::write(sent), written(kind, field)); // words in any case do
        if (!fits || leavesBlank) spare.keep(key.name, sent);
    } else if (const json::Document kept = spare.kept(); kept[key.name].present() && key.isGiven()) {
        kind.parse(kept[key.name], other);
        if (written(kind, other) == written(kind, field))
            io.json[key.name] = kept[key.name];
        else if (leavesBlank)
            kind.packet(io.json[key.name], field);
    }
}
template <class Io, class Field>
void whole(Io& io, const Key& key, Field& field, const Spare& spare, const Words& words) {
    whole(io, key, field, spare, Word{words});
}

} // namespace devcodec
