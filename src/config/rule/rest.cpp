#include "config/rule/rest.h"

#include "protocol/convert/ranges.h"
#include "utils/text.h"

#include <algorithm>
#include <deque>
#include <set>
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
    return !sent.flag() && !HoldsAnything(written);
}

std::uint32_t sumOf(json::Value value, std::uint32_t sum = 0) {
    return value.present() ? checksum(json::write(value), sum) : sum;
}

// Items of lists are known by their texts, wherever they stand. Where these are the same, or there are none,
// it takes their plain members, or all that they hold.
enum class Id { texts, members, all };
constexpr Id everyId[] = {Id::texts, Id::members, Id::all};
std::string idOf(json::Value item, Id by) {
    if (by == Id::all) return std::to_string(sumOf(item));
    std::uint32_t sum = 0;
    item.members([&](std::string_view, json::Value member) {
        const bool isPlain = !member.isArray() && !member.isObject();
        if (by == Id::texts ? member.isString() && !member.str().empty() : isPlain) sum = sumOf(member, sum);
    });
    return std::to_string(sum);
}

// One for each item, where both sides have the same items, which can be told from each other; else none.
std::vector<std::string> idsOf(json::Value written, json::Value sent) {
    if (!isList(sent) || !isList(written) || sent.size() != written.size()) return {};
    for (int i = 0; i < sent.size(); ++i)
        if (!isObject(sent[i]) || !isObject(written[i])) return {};
    for (const Id by : everyId) {
        std::vector<std::string> found;
        for (const json::Value item : written) found.push_back(idOf(item, by));
        const std::set<std::string_view> different(found.begin(), found.end());
        if (different.size() == found.size() && !different.contains("0")) return found;
    }
    return {};
}

// What the fields say of a member. Some members only make sense together: a change to one counts for both.
// "TrackEnable" is one switch, which devices have beside "Config" or in it, some in both places, and fields
// mostly in one.
constexpr std::string_view tracking = "TrackEnable";
constexpr std::pair<std::string_view, std::string_view> together[] = {
    {"DetectType", "Threshold"}, {"Threshold", "DetectType"}, {"FeatureFilter", "FeatureEnable"}};

std::uint32_t said(json::Value rule, json::Value around, std::string_view name) {
    if (name == tracking && around[name].isNull())
        return sumOf(rule[name].present() ? rule[name] : rule["Config"][name]);
    std::uint32_t sum = sumOf(around[name]);
    for (const auto& [one, other] : together)
        if (name == one && !around[other].isNumber()) sum = sumOf(around[other], sum);
    return sum;
}

// A text without blanks, and without the zeros at the end of reals.
std::string compact(std::string_view text) {
    std::string out;
    bool inString = false, inReal = false;
    for (std::size_t i = 0; i < text.size(); ++i) {
        const char c = text[i];
        if (inString) {
            out += c;
            if (c == '\\') out += text[++i];
            inString = c != '"';
            continue;
        }
        if (inReal && (c == ' ' || c == ',')) {
            while (out.back() == '0' && out[out.size() - 2] != '.') out.pop_back();
            inReal = false;
        }
        if (c == '.' || c == 'e') inReal = c == '.';
        inString = c == '"';
        if (c != ' ' && c != '\n') out += c;
    }
    return out;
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

    // What differs, as a text that fits into the room; empty when nothing does.
    std::string text() {
        const std::size_t most = std::min(differences_.size(), room_ / leastSize);
        std::ranges::partial_sort(differences_, differences_.begin() + most, {}, [](const Difference& of) {
            return std::tuple(of.isBlank, of.size, of.name);
        });
        std::size_t count = 0;
        for (std::size_t size = 0; count < most && (size += differences_[count].size) <= room_;) ++count;
        for (; count > 0; --count) {
            json::Document document;
            const json::Builder rule = document.build();
            for (const auto& [place, name, isBlank, size] : std::span(differences_).first(count)) {
                const json::Builder member = at(*place, rule)[name];
                member[0] = place->sent[name];
                member[1] = said(places_.front().written, place->written, name);
            }
            if (std::string text = compact(json::write(document.root())); text.size() <= room_) return text;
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

    static json::Builder at(const Place& place, json::Builder rule) {
        if (!place.around) return rule;
        const json::Builder member = at(*place.around, rule)[place.name];
        return place.id.empty() ? member : member[place.id];
    }

    void compare(const Place& place) {
        place.sent.members([&](std::string_view name, json::Value sent) {
            const json::Value written = place.written[name];
            if (isObject(sent) && isObject(written)) {
                const Place& inside = places_.emplace_back(Place{sent, written, &place, name});
                if (!place.around && name == "Config") config_ = &inside;
                compare(inside);
            } else if (written.isNull() || !holds(written, sent)) {
                const std::vector<std::string> ids = idsOf(written, sent);
                for (std::size_t i = 0; i < ids.size(); ++i)
                    compare(places_.emplace_back(Place{sent[i], written[i], &place, name, ids[i]}));
                const bool isSwitch = name == tracking && (!place.around || &place == config_);
                if (ids.empty() && sent.present() && !isSwitch) add(place, name);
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
        const std::size_t size = leastSize + name.size() + sizeOf(sent);
        if (size <= room_) differences_.push_back({&place, name, !sent.flag() && name != tracking, size});
    }

    // What is too long isn't looked at any further.
    std::size_t sizeOf(json::Value value) const {
        const auto isControl = [](char c) { return static_cast<unsigned char>(c) < ' '; };
        if (value.isString()) {
            const std::string_view text = value.str();
            return text.size() > room_ ? text.size()
                                       : text.size() + 5 * std::ranges::count_if(text, isControl);
        }
        auto size = static_cast<std::size_t>(value.size());
        if (size > room_) return size;
        for (const json::Value item : value) size += sizeOf(item);
        if (isObject(value))
            value.members(
                [&](std::string_view name, json::Value member) { size += name.size() + sizeOf(member); });
        return size;
    }

    const std::size_t room_;
    std::deque<Place> places_; // which stay where they are
    const Place* config_ = nullptr;
    std::vector<Difference> differences_;
};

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
        } else {
            for (int i = 0; i < written.size(); ++i)
                for (const Id by : everyId)
                    if (const json::Value item = member[idOf(written[i], by)]; isObject(item))
                        restore(item, rule, written[i], to[name][i]);
        }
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
