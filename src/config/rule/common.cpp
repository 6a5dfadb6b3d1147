// What all rules share: the members around their "Config".

#include "config/rule/members.h"
#include "config/rule/rest.h"
#include "protocol/names/event_names.h"
#include "utils/log.h"

#include <algorithm>
#include <cstring>
#include <vector>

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

json::Document fieldsOf(const RuleType& type, const RuleIdentity& identity, const void* body) {
    json::Document fields;
    writeFields(type, identity, fields.build(), body, true);
    return fields;
}

std::uint32_t kindOf(const RuleType& type) noexcept { return checksum(GetEventNameByCode(type.code)); }

// Where the rest of a rule is kept (see rest.h): in the header that rules have in lists. A body alone has
// only the reserved bytes of its linkage for that.
Spare restOf(const RuleType& type, const RuleIdentity& identity) noexcept {
    return {identity.byReserved2, kindOf(type)};
}

// What a rule is known by beside its place: checksums of what its fields give. The settings are those that
// tell rules of the same name apart: a camera that turns may have one for each preset.
struct RuleMark {
    std::uint32_t name, settings;
};
RuleMark markOf(json::Value fields) {
    std::uint32_t settings = 0;
    for (const char* member : {"Config", "PtzPresetId", "ObjectTypes"})
        settings = checksum(json::write(fields[member]), settings);
    return {checksum(json::write(fields["Name"])), settings};
}

// Applications copy linkages from rule to rule, delete rules and rename them. So the rest there stands behind
// what tells whose it is.
struct OwnedRest {
    RulePlace place;
    RuleMark owner;
    std::uint8_t bytes[sizeof EventHandlerInfo::byReserved - sizeof place - sizeof owner];
};
std::uint32_t restPlace(const RuleType& type) noexcept {
    return type.body.common.eventHandler + offsetof(EventHandlerInfo, byReserved);
}

// A rule as it is written, and the rest that it has.
struct RuleWithRest {
    RuleMark mark;
    OwnedRest rest;
};

// Several rules may have the same rest. It belongs to the one with its name, else to the one with its
// settings, else to the one in its place, and to no other. Of exact copies, the first one has it.
bool ownsRest(std::span<const RuleWithRest> rules, std::size_t index, std::uint32_t input) noexcept {
    const OwnedRest& rest = rules[index].rest;
    const auto claim = [&](std::size_t i) {
        const RuleMark& mark = rules[i].mark;
        const bool hasName = mark.name == rest.owner.name, hasSettings = mark.settings == rest.owner.settings;
        return hasName && hasSettings ? 8 : 4 * hasName + 2 * hasSettings + (i == rest.place.index);
    };
    const int own = claim(index);
    if (own == 0 || rest.place.input != input) return false;
    for (std::size_t i = 0; i < rules.size(); ++i) {
        const bool isBetter = claim(i) > own || (claim(i) == own && i < index);
        if (isBetter && std::memcmp(&rules[i].rest, &rest, sizeof rest) == 0) return false;
    }
    return true;
}

} // namespace

void ParseRuleBody(const RuleType& type, json::Value rule, void* body, std::size_t length, RulePlace place) {
    auto* bytes = static_cast<std::byte*>(body);
    std::memset(bytes, 0, type.body.own.from);
    std::memset(bytes + type.body.own.to, 0, type.body.size - type.body.own.to);
    fillBody(type, rule, bytes);
    if (length < type.body.size) std::memset(bytes + length, 0, type.body.size - length);
    const json::Document written = fieldsOf(type, {}, body);
    const json::Value fields = written.root();
    auto& rest = at<OwnedRest>(bytes, restPlace(type));
    rest.place = place;
    rest.owner = markOf(fields);
    keepRest(rule, fields, {rest.bytes, kindOf(type)});
}

void PacketRuleBodies(const RuleType& type, json::Builder rules, const RuleBodies& bodies, bool withLinkage,
                      std::uint32_t input) {
    std::vector<std::uint32_t> body(type.body.size / sizeof(std::uint32_t)); // the caller's may be shorter
    std::vector<RuleWithRest> written;
    for (std::size_t i = 0; i < bodies.count; ++i) {
        std::memcpy(body.data(), bodies.first + i * bodies.step,
                    std::min<std::size_t>(bodies.step, type.body.size));
        writeFields(type, {}, rules[i], body.data(), withLinkage);
        written.push_back({markOf(rules[i].built()),
                           at<OwnedRest>(reinterpret_cast<const std::byte*>(body.data()), restPlace(type))});
    }
    for (std::size_t i = 0; i < written.size(); ++i)
        if (ownsRest(written, i, input)) writeRest(rules[i], {written[i].rest.bytes, kindOf(type)});
}

std::byte* ParseRuleRecord(const RuleType& type, json::Value rule, std::byte* blank, From from) {
    auto& header = *reinterpret_cast<CFG_RULE_INFO*>(blank);
    std::byte* body = blank + sizeof header;
    header = {.dwRuleType = type.code,
              .nBodyLen = static_cast<std::int32_t>(type.body.size),
              .stuIdentity = identityOf(rule)};
    fillBody(type, rule, body);
    if (from == From::configuration)
        keepRest(rule, fieldsOf(type, header.stuIdentity, body).root(), restOf(type, header.stuIdentity));
    return body + type.body.size;
}

void PacketRuleRecord(const RuleType& type, const RuleIdentity& identity, json::Builder rule,
                      const void* body) {
    writeFields(type, identity, rule, body, true);
    writeRest(rule, restOf(type, identity));
}

} // namespace devcodec::config
