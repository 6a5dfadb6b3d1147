#include "config/rule/rest.h"

#include "protocol/convert/ranges.h"
#include "utils/text.h"

#include <algorithm>
#include <deque>
#include <vector>

namespace devcodec::config {

namespace {

bool isObject(json::Value value) noexcept { return value.present() && value.isObject(); }
bool isList(json::Value value) noexcept { return value.present() && value.isArray(); }

// Whether the device gets back all that it sent. Words in another case are the same, and so is a list to
// which something was added.
bool holds(json::Value written, json::Value sent) {
    if (sent.isNull()) return true;
    if (isList(sent) && isList(written)) {
        for (int i = 0; i < sent.size(); ++i)
            if (!holds(written[i], sent[i])) return false;
        return true;
    }
    if (isObject(sent) && isObject(written)) {
        bool all = true;
        sent.members(
            [&](std::string_view name, json::Value member) { all = all && holds(written[name], member); });
        return all;
    }
    if (sent.isString() && written.isString())
        return sent.str() == written.str() || text::equalNoCase(sent.str(), written.str());
    if (sent.isNumber() && written.isNumber())
        return sent.isReal() || written.isReal() ? sent.real32() == written.real32()
                                                 : sent.u64() == written.u64() && sent.i64() == written.i64();
    if (sent.isBool() && written.isBool()) return sent.flag() == written.flag();
    return !sent.flag() && !HoldsAnything(written); // a blank member that isn't written
}

// Whether a list lacks some of its items.
bool isCut(json::Value written, json::Value sent) {
    return isList(sent) && written.size() > 0 && written.size() < sent.size() && !holds(written, sent);
}

// Whether the items of a list can be held against each other.
bool areObjects(json::Value written, json::Value sent) noexcept {
    if (!isList(sent) || !isList(written) || sent.size() != written.size()) return false;
    for (int i = 0; i < sent.size(); ++i)
        if (!isObject(sent[i]) || !isObject(written[i])) return false;
    return true;
}

// What the fields give: the whole rule, the object around some of its members, and, inside of a list, the
// outermost item.
struct Fields {
    json::Value rule, around, item = {};
};

// What the fields say of a member. "TrackEnable" is one switch, which devices have beside "Config" or in it,
// some in both places, and fields mostly in one.
json::Value said(const Fields& fields, std::string_view name) noexcept {
    if (fields.around[name].present() || name != "TrackEnable") return fields.around[name];
    return fields.rule[name].present() ? fields.rule[name] : fields.rule["Config"][name];
}

// In an item, nothing but all of it tells whether it is still the same one: lists have no names.
std::uint32_t sumOf(const Fields& fields, json::Value members) {
    std::uint32_t sum = 0;
    const auto add = [&](json::Value value) {
        if (value.present()) sum = checksum(json::write(value), sum);
    };
    if (fields.item.present())
        add(fields.item);
    else
        members.members([&](std::string_view name, json::Value) { add(said(fields, name)); });
    return sum;
}

// Holds a rule against what the device sent.
class Comparison {
public:
    Comparison(json::Value sent, json::Value written, std::size_t room) : room_(room) {
        compare(places_.emplace_back(Place{sent, {written, written}}));
    }

    // What differs, as a text that fits into the room; empty when nothing does.
    std::string text() {
        const std::size_t most = std::min(differences_.size(), room_ / leastSize);
        std::ranges::partial_sort(differences_, differences_.begin() + most, {}, &Difference::size);
        json::Document document;
        const json::Builder list = document.build();
        std::string text;
        std::size_t count = 0;
        for (std::size_t i = 0; i < most; ++i) {
            write(differences_[i], list[count]);
            std::string longer = json::write(document.root());
            if (longer.size() <= room_) {
                text = std::move(longer);
                ++count;
            } else {
                list.shorten(count);
            }
        }
        return text;
    }

private:
    // An object that both sides have, and where it lies: in a member of another one, or in a list there.
    struct Place {
        json::Value sent;
        Fields fields;
        const Place* around = nullptr;
        std::string_view name = {};
        int index = -1;
    };
    // A member that came back otherwise, or all lists there that were cut: "DetectType" and its "Threshold"
    // go by each other's places, so neither may come back alone.
    struct Difference {
        const Place* place;
        std::string_view name;
        bool cutLists;
        std::size_t size; // of its text, at least
    };
    static constexpr std::size_t leastSize = 16; // [ { "" : 1 }, 0 ]

    void compare(const Place& place) {
        std::size_t cutLists = 0;
        place.sent.members([&](std::string_view name, json::Value sent) {
            const json::Value written = place.fields.around[name];
            const json::Value& item = place.fields.item;
            const auto inside = [&](json::Value part, json::Value writtenPart, int index) {
                const Fields fields{place.fields.rule, writtenPart,
                                    item.present() || index < 0 ? item : writtenPart};
                compare(places_.emplace_back(Place{part, fields, &place, name, index}));
            };
            if (isObject(sent) && isObject(written))
                inside(sent, written, -1);
            else if (areObjects(written, sent))
                for (int i = 0; i < sent.size(); ++i) inside(sent[i], written[i], i);
            else if (isCut(written, sent))
                cutLists += name.size() + sizeOf(sent, room_);
            else if (!holds(written, sent))
                add({&place, name, false, name.size() + sizeOf(sent, room_)});
        });
        if (cutLists > 0) add({&place, {}, true, cutLists});
    }

    void add(Difference difference) {
        difference.size += leastSize;
        for (const Place* place = difference.place; place; place = place->around)
            difference.size += place->name.size();
        if (difference.size <= room_) differences_.push_back(difference);
    }

    // The characters of a value's text, at least. What is too long isn't looked at any further.
    static std::size_t sizeOf(json::Value value, std::size_t most) {
        if (value.isString()) return value.str().size();
        std::size_t size = value.isReal() ? 17 : static_cast<std::size_t>(value.size());
        if (size > most) return size;
        for (const json::Value item : value) size += sizeOf(item, most);
        if (isObject(value))
            value.members([&](std::string_view name, json::Value member) {
                size += name.size() + sizeOf(member, most);
            });
        return size;
    }

    static void write(const Difference& difference, json::Builder to) {
        const Place& place = *difference.place;
        const json::Builder members = to[0];
        if (difference.cutLists)
            place.sent.members([&](std::string_view name, json::Value sent) {
                if (isCut(place.fields.around[name], sent)) members[name] = sent;
            });
        else
            members[difference.name] = place.sent[difference.name];
        to[1] = sumOf(place.fields, members.built());
        writePath(place, to);
    }
    static void writePath(const Place& place, json::Builder to) {
        if (!place.around) return;
        writePath(*place.around, to);
        to.append() = json::Word(place.name);
        if (place.index >= 0) to.append() = place.index;
    }

    const std::size_t room_;
    std::deque<Place> places_; // which stay where they are
    std::vector<Difference> differences_;
};

void restore(json::Value kept, json::Value written, json::Builder rule) {
    constexpr int pathStart = 2;
    Fields fields{written, written};
    for (int i = pathStart; i < kept.size(); ++i) {
        const json::Value step = kept[i];
        fields.around = step.isString() ? fields.around[step.str()] : fields.around[step.i32()];
        if (step.isNumber() && fields.item.isNull()) fields.item = fields.around;
    }
    if (!isObject(fields.around) || kept[1].u32() != sumOf(fields, kept[0])) return;
    for (int i = pathStart; i < kept.size(); ++i)
        rule = kept[i].isString() ? rule[kept[i].str()] : rule[kept[i].i32()];
    kept[0].members([&](std::string_view name, json::Value member) { rule[name] = member; });
}

} // namespace

void keepRest(json::Value sent, json::Value written, const Spare& spare) {
    if (const std::string text = Comparison(sent, written, spare.room()).text(); !text.empty())
        spare.keep(text);
}

void writeRest(json::Builder rule, const Spare& spare) {
    const std::string_view text = spare.kept();
    if (text.empty()) return;
    const json::Document rest = json::Document::read(text);
    const json::Value written = rule.built();
    for (const json::Value kept : rest.root()) restore(kept, written, rule);
}

} // namespace devcodec::config
