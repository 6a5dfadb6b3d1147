#include "config/rule/rest.h"

#include "protocol/convert/ranges.h"
#include "utils/text.h"

#include <algorithm>
#include <deque>
#include <map>
#include <tuple>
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
        sent.members([&](std::string_view name, json::Value member) {
            const bool isMissing = member.present() && written[name].isNull();
            all = all && !isMissing && holds(written[name], member);
        });
        return all;
    }
    if (sent.isString() && written.isString())
        return sent.str() == written.str() || text::equalNoCase(sent.str(), written.str());
    if (sent.isNumber() && written.isNumber())
        return sent.isReal() || written.isReal() ? sent.real32() == written.real32()
                                                 : sent.u64() == written.u64() && sent.i64() == written.i64();
    if (sent.isBool() && written.isBool()) return sent.flag() == written.flag();
    return !sent.flag() && !HoldsAnything(written);
}

std::uint32_t sumOf(json::Value value, std::uint32_t sum = 0) {
    return value.present() ? checksum(json::write(value), sum) : sum;
}

// An item of a list is known by all that it holds, wherever it stands. Once it was changed, it is known by
// its texts, or else by its plain members, as long as no other item has the same: better lose what is kept of
// an item than give it to another one.
struct Item {
    std::string all;
    std::string texts, plain; // empty when they don't tell it from the others

    std::string id() const { return all + (texts.empty() ? plain : texts); }
};

// Tells the items of a list apart, and takes little room.
constexpr std::size_t sumSize = 5;
std::string shortSum(std::uint32_t sum) {
    std::string digits; // 40 different ones, none of which JSON escapes
    for (; digits.size() < sumSize; sum /= 40) digits += static_cast<char>('0' + sum % 40);
    return digits;
}

std::vector<Item> itemsOf(json::Value list) {
    std::vector<Item> items;
    for (const json::Value item : list) {
        std::uint32_t texts = 0, plain = 0;
        item.members([&](std::string_view, json::Value member) {
            if (member.isArray() || member.isObject()) return;
            plain = sumOf(member, plain);
            if (member.isString() && !member.str().empty()) texts = sumOf(member, texts);
        });
        items.push_back({shortSum(sumOf(item)), texts ? shortSum(texts) : "", plain ? shortSum(plain) : ""});
    }
    for (const auto by : {&Item::texts, &Item::plain}) {
        std::map<std::string, int> owners;
        for (const Item& item : items) ++owners[item.*by];
        for (Item& item : items)
            if (owners[item.*by] > 1) (item.*by).clear();
    }
    return items;
}

// The items by what they are known by, where both sides have the same ones and they can be told apart; else
// none. Items that the device sent alike, such as places that aren't in use, count as one.
std::map<std::string, int> knownItems(json::Value written, json::Value sent) {
    if (!isList(sent) || !isList(written) || sent.size() != written.size()) return {};
    for (int i = 0; i < sent.size(); ++i)
        if (!isObject(sent[i]) || !isObject(written[i])) return {};
    const std::vector<Item> items = itemsOf(written);
    std::map<std::string, int> known;
    for (int i = 0; i < sent.size(); ++i) {
        const int first = known.try_emplace(items[i].id(), i).first->second;
        if (first != i && json::write(sent[first]) != json::write(sent[i])) return {};
    }
    return known;
}

// One switch, which devices have beside "Config" or in it, some in both places, and fields mostly in one.
constexpr std::string_view tracking = "TrackEnable";

// Some members only make sense together: a change to one counts for both.
constexpr std::pair<std::string_view, std::string_view> together[] = {
    {"DetectType", "Threshold"}, {"Threshold", "DetectType"}, {"FeatureFilter", "FeatureEnable"}};

std::string_view partnerOf(json::Value around, std::string_view name) {
    for (const auto& [one, other] : together)
        if (name == one && !around[other].isNumber()) return other;
    return {};
}

// What the fields say of a member.
std::uint32_t said(json::Value rule, json::Value around, std::string_view name) {
    if (name == tracking && around[name].isNull())
        return sumOf(rule[name].present() ? rule[name] : rule["Config"][name]);
    const std::string_view partner = partnerOf(around, name);
    const std::uint32_t sum = sumOf(around[name]);
    return partner.empty() ? sum : sumOf(around[partner], sum);
}

// Holds a rule against what the device sent.
class Comparison {
public:
    Comparison(json::Value sent, json::Value written, std::size_t room) : room_(room) {
        const Place& rule = places_.emplace_back(Place{sent, written});
        const json::Value inRule = sent[tracking], inConfig = sent["Config"][tracking];
        compare(rule);
        compareTracking(rule, inRule, inConfig);
        if (config_) compareTracking(*config_, inConfig, inRule);
    }

    // What differs, as a text that fits into the room; empty when nothing does. Blank members come last, and
    // those of items last of all: there are many.
    std::string text() {
        const std::size_t most = std::min(differences_.size(), room_ / leastSize);
        std::ranges::partial_sort(differences_, differences_.begin() + most, {}, [](const Difference& of) {
            return std::tuple(of.isBlank, of.isBlank && isInItem(*of.place), of.size, of.name);
        });
        std::size_t count = 0;
        for (std::size_t size = 0; count < most && (size += differences_[count].size) <= room_;) ++count;
        for (; count > 0; --count) {
            json::Document document;
            const json::Builder rule = document.build();
            const std::span kept = std::span(differences_).first(count);
            for (const auto& [place, name, isBlank, size] : kept) {
                if (lacksPartner(*place, name, kept)) continue;
                const json::Builder member = at(*place, rule)[name];
                member[0] = place->sent[name];
                member[1] = said(places_.front().written, place->written, name);
            }
            const json::Value rest = document.root();
            if (rest.isNull()) return {};
            if (std::string text = json::writeShort(rest); text.size() <= room_) return text;
        }
        return {};
    }

private:
    // An object that both sides have, and the one around it. An item of a list has two names: that of the
    // list and its own.
    struct Place {
        json::Value sent, written;
        const Place* around = nullptr;
        std::string_view name = {};
        std::string id = {};
    };
    struct Difference {
        const Place* place;
        std::string_view name;
        bool isBlank;     // which the device may take a missing member for
        std::size_t size; // of its text, at least
    };
    static constexpr std::size_t leastSize = 8; // "":[0,0]

    static bool isInItem(const Place& place) {
        return !place.id.empty() || (place.around && isInItem(*place.around));
    }
    static json::Builder at(const Place& place, json::Builder rule) {
        if (!place.around) return rule;
        const json::Builder member = at(*place.around, rule)[place.name];
        return place.id.empty() ? member : member[place.id];
    }

    // There may be room for one of two members that only make sense together. Then neither is kept.
    static bool lacksPartner(const Place& place, std::string_view name, std::span<const Difference> kept) {
        const std::string_view partner = partnerOf(place.written, name);
        return !partner.empty() && !holds(place.written[partner], place.sent[partner]) &&
               std::ranges::none_of(
                   kept, [&](const Difference& of) { return of.place == &place && of.name == partner; });
    }

    void compare(const Place& place) {
        place.sent.members([&](std::string_view name, json::Value sent) {
            const json::Value written = place.written[name];
            if (isObject(sent) && isObject(written)) {
                const Place& inside = places_.emplace_back(Place{sent, written, &place, name});
                if (!place.around && name == "Config") config_ = &inside;
                compare(inside);
            } else if (written.isNull() || !holds(written, sent)) {
                const std::map<std::string, int> items = knownItems(written, sent);
                for (const auto& [id, i] : items)
                    compare(places_.emplace_back(Place{sent[i], written[i], &place, name, id}));
                const bool isSwitch = name == tracking && (!place.around || &place == config_);
                if (items.empty() && sent.present() && !isSwitch) add(place, name);
            }
        });
    }

    // The device gets its switch back where it has it, and nowhere else one that says something else.
    void compareTracking(const Place& place, json::Value here, json::Value elsewhere) {
        const json::Value meant = here.present() ? here : elsewhere, written = place.written[tracking];
        if (written.present() ? meant.present() && written.flag() != meant.flag() : here.present())
            add(place, tracking);
    }

    void add(const Place& place, std::string_view name) {
        const json::Value sent = place.sent[name];
        const std::size_t size = leastSize + name.size() + json::writeShort(sent).size();
        if (size <= room_) differences_.push_back({&place, name, !sent.flag() && name != tracking, size});
    }

    const std::size_t room_;
    std::deque<Place> places_; // which stay where they are
    const Place* config_ = nullptr;
    std::vector<Difference> differences_;
};

void restoreItems(json::Value kept, json::Value rule, json::Value list, json::Builder to);

void restore(json::Value kept, json::Value rule, json::Value around, json::Builder to) {
    kept.members([&](std::string_view name, json::Value member) {
        const json::Value written = around[name];
        if (isList(member)) {
            if (member[1].u32() != said(rule, around, name)) return;
            if (member[0].present())
                to[name] = member[0];
            else
                to.remove(name);
        } else if (isObject(written)) {
            restore(member, rule, written, to[name]);
        } else if (isList(written)) {
            restoreItems(member, rule, written, to[name]);
        }
    });
}

void restoreItems(json::Value kept, json::Value rule, json::Value list, json::Builder to) {
    const std::vector<Item> items = itemsOf(list);
    kept.members([&](std::string_view id, json::Value ofItem) {
        const std::string_view all = id.substr(0, sumSize), own = id.substr(all.size());
        const auto likeness = [&](const Item& item) {
            if (item.id() == id) return 3; // short sums may be the same, but hardly both
            if (item.all == all) return 2;
            return !own.empty() && (item.texts == own || item.plain == own) ? 1 : 0;
        };
        int most = 1;
        for (const Item& item : items) most = std::max(most, likeness(item));
        for (std::size_t i = 0; i < items.size(); ++i)
            if (likeness(items[i]) == most) restore(ofItem, rule, list[i], to[i]);
    });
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
    restore(rest.root(), written, written, rule);
}

} // namespace devcodec::config
