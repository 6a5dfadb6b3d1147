// Members of which a field holds only a part, in a record with reserved bytes of its own: a long text in an
// item of a list. What else rules can't hold, their frame keeps (config/rule/rest.h).
//
// An application sees what fits. What the device sent stands whole in reserved bytes of the record, out of
// sight, and goes back to the device while the field still says what was read of it. A description names the
// bytes, which several members may share, and what the member is when it isn't a text: a kind of kinds.h.
//
//     whole(io, "Color", r.szColor, r.byReserved);
//
// The bytes hold an object with the members that don't fit: { "Color" : "LightGreen" }. A member that has no
// room there, either, goes back as its field says.
#pragma once

#include "protocol/convert/kinds.h"
#include "protocol/convert/spare.h"

#include <string>

namespace devcodec {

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
    std::remove_const_t<Field> other = {};
    const bool leavesBlank = !writes(kind, other);
    if constexpr (Io::reading) {
        const json::Value sent = io.json[key.name];
        if (sent.isNull()) return;
        const bool fits = text::equalNoCase(json::write(sent), written(kind, field)); // words in any case do
        if (fits && !leavesBlank) return;
        json::Document kept = json::Document::read(spare.kept());
        kept.build()[key.name] = sent;
        const std::string object = json::write(kept.root());
        if (object.size() <= spare.room()) spare.keep(object);
    } else if (const auto kept = json::Document::read(spare.kept());
               kept[key.name].present() && key.isGiven()) {
        kind.parse(kept[key.name], other);
        if (written(kind, other) == written(kind, field))
            io.json[key.name] = kept[key.name];
        else if (leavesBlank)
            kind.packet(io.json[key.name], field);
    }
}

} // namespace devcodec
