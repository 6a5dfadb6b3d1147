// What all rules share: the members around their "Config".

#include "config/rule/members.h"
#include "config/rule/rest.h"
#include "protocol/names/event_names.h"
#include "utils/log.h"

#include <cstring>

namespace devcodec::config {

namespace {

constexpr std::uint32_t nameSize = 128; // the switch lies behind the name

// A field of a body that is known by its place only; const like the body.
template <class Field, class Byte>
auto& at(Byte* body, std::uint32_t offset) {
    using Same = std::conditional_t<std::is_const_v<Byte>, const Field, Field>;
    return *reinterpret_cast<Same*>(body + offset);
}

struct ObjectTypes {
    std::uint32_t count;
    char names[16][128];
};
struct Linkage {
    EventHandlerInfo stuEventHandler;
    RuleSchedule stuTimeSection;
};

template <class Io, class Byte>
void commonMembers(Io& io, Byte* body, const CommonFields& fields, bool withLinkage) {
    io.text("Name", at<char[nameSize]>(body, 0));
    if (fields.enableSize == 1)
        io.flag("Enable", at<std::uint8_t>(body, nameSize));
    else
        io.flag("Enable", at<std::int32_t>(body, nameSize));
    if (fields.ptzPresetId) io.num("PtzPresetId", at<std::int32_t>(body, fields.ptzPresetId));
    if (fields.objectTypes) {
        auto& types = at<ObjectTypes>(body, fields.objectTypes);
        io.texts("ObjectTypes", types.names, types.count);
    }
    if (withLinkage) io.object("EventHandler", at<Linkage>(body, fields.eventHandler), scheduledLinkage);
}

constexpr auto identityMembers = [](auto& io, auto& r) {
    io.num("Id", r.nRuleId);
    io.word("Class", r.nClassIndex, AnalyseClassNames);
};

RuleIdentity identityOf(json::Value rule) {
    RuleIdentity identity = {};
    const Reader io(rule);
    identityMembers(io, identity);
    const json::Value scene = rule["Class"];
    if (scene.isNull())
        log::info()("A rule names no scene");
    else if (identity.nClassIndex == 0)
        log::info()("A rule is for the unknown scene %.*s", static_cast<int>(scene.str().size()),
                    scene.str().data());
    return identity;
}

void fillBody(const RuleType& type, json::Value rule, std::byte* blank) {
    Reader io(rule);
    commonMembers(io, blank, type.body.common, true);
    if (type.body.read) type.body.read(rule, blank);
}

// What the fields alone give.
void writeFields(const RuleType& type, const RuleIdentity& identity, json::Builder rule, const void* body,
                 bool withLinkage) {
    Writer io(rule);
    commonMembers(io, static_cast<const std::byte*>(body), type.body.common, withLinkage);
    rule["Type"] = GetEventNameByCode(type.code);
    identityMembers(io, identity);
    if (type.body.write) type.body.write(rule, body, withLinkage);
}

// For a rule that was just read.
void keepRestOf(const RuleType& type, const RuleIdentity& identity, json::Value rule, const void* body,
                const Spare& spare) {
    json::Document fields;
    writeFields(type, identity, fields.build(), body, true);
    keepRest(rule, fields.root(), spare);
}

std::uint32_t kindOf(const RuleType& type) noexcept { return checksum(GetEventNameByCode(type.code)); }

// Where the rest of a rule is kept (see rest.h): in the header that rules have in lists. A body alone has
// only the reserved bytes of its linkage for that.
Spare restOf(const RuleType& type, const RuleIdentity& identity) noexcept {
    return {identity.byReserved2, kindOf(type)};
}

// Applications copy linkages from rule to rule. So the rest there stands behind the place of its rule, and
// its name, since rules move when one before them is deleted.
struct PlacedRest {
    RulePlace place;
    std::uint32_t name;
    std::uint8_t bytes[sizeof EventHandlerInfo::byReserved - sizeof place - sizeof name];
};
std::uint32_t restPlace(const RuleType& type) noexcept {
    return type.body.common.eventHandler + offsetof(EventHandlerInfo, byReserved);
}
std::uint32_t nameOf(const std::byte* body) noexcept {
    return checksum(text::field(at<char[nameSize]>(body, 0)));
}
bool isCopy(const RuleType& type, const std::byte* body, const RulePlace& place,
            const RuleBodies& all) noexcept {
    const auto& rest = at<PlacedRest>(body, restPlace(type));
    if (rest.place.input != place.input) return true;
    if (rest.place.index == place.index) return false; // even when it was renamed
    if (rest.name != nameOf(body)) return true;
    if (rest.place.index >= all.count) return false;
    const std::byte* original = all.first + rest.place.index * all.step;
    return std::memcmp(&rest, original + restPlace(type), sizeof rest) == 0;
}

} // namespace

void ParseRuleBody(const RuleType& type, json::Value rule, void* body, std::size_t length, RulePlace place) {
    auto* bytes = static_cast<std::byte*>(body);
    std::memset(bytes, 0, type.body.own.from);
    std::memset(bytes + type.body.own.to, 0, type.body.size - type.body.own.to);
    fillBody(type, rule, bytes);
    if (length < type.body.size) std::memset(bytes + length, 0, type.body.size - length);
    auto& rest = at<PlacedRest>(bytes, restPlace(type));
    rest.place = place;
    rest.name = nameOf(bytes);
    keepRestOf(type, {}, rule, body, {rest.bytes, kindOf(type)});
}

void PacketRuleBody(const RuleType& type, json::Builder rule, const void* body, bool withLinkage,
                    RulePlace place, const RuleBodies& all) {
    const auto* bytes = static_cast<const std::byte*>(body);
    writeFields(type, {}, rule, body, withLinkage);
    if (!isCopy(type, bytes, place, all))
        writeRest(rule, {at<PlacedRest>(bytes, restPlace(type)).bytes, kindOf(type)});
}

std::byte* ParseRuleRecord(const RuleType& type, json::Value rule, std::byte* blank, From from) {
    auto& header = *reinterpret_cast<CFG_RULE_INFO*>(blank);
    std::byte* body = blank + sizeof header;
    header = {.dwRuleType = type.code,
              .nBodyLen = static_cast<std::int32_t>(type.body.size),
              .stuIdentity = identityOf(rule)};
    fillBody(type, rule, body);
    if (from == From::configuration)
        keepRestOf(type, header.stuIdentity, rule, body, restOf(type, header.stuIdentity));
    return body + type.body.size;
}

void PacketRuleRecord(const RuleType& type, const RuleIdentity& identity, json::Builder rule,
                      const void* body) {
    writeFields(type, identity, rule, body, true);
    writeRest(rule, restOf(type, identity));
}

} // namespace devcodec::config
