// What all rules share: the members around their "Config".

#include "config/rule/members.h"
#include "protocol/names/event_names.h"
#include "utils/log.h"

#include <cstring>

namespace devcodec::config {

namespace {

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
    constexpr std::uint32_t enable = 128;
    io.text("Name", at<char[enable]>(body, 0));
    if (fields.enableSize == 1)
        io.flag("Enable", at<std::uint8_t>(body, enable));
    else
        io.flag("Enable", at<std::int32_t>(body, enable));
    if (fields.ptzPresetId) io.num("PtzPresetId", at<std::int32_t>(body, fields.ptzPresetId));
    if (fields.objectTypes) {
        auto& types = at<ObjectTypes>(body, fields.objectTypes);
        io.texts("ObjectTypes", types.names, types.count);
    }
    if (withLinkage) io.object("EventHandler", at<Linkage>(body, fields.eventHandler), scheduledLinkage);
}

constexpr auto identityMembers = [](auto& io, auto& r) {
    whole(io, "Id", r.nRuleId, r.byReserved2, Num<std::int32_t>{});
    whole(io, "Class", r.nClassIndex, r.byReserved2, AnalyseClassNames);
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

} // namespace

void ParseRuleBody(const RuleType& type, json::Value rule, void* body) {
    auto* bytes = static_cast<std::byte*>(body);
    std::memset(bytes, 0, type.body.own.from);
    std::memset(bytes + type.body.own.to, 0, type.body.size - type.body.own.to);
    fillBody(type, rule, bytes);
}

std::byte* ParseRuleRecord(const RuleType& type, json::Value rule, std::byte* blank) {
    const auto size = static_cast<std::int32_t>(type.body.size);
    const CFG_RULE_INFO header{.dwRuleType = type.code, .nBodyLen = size, .stuIdentity = identityOf(rule)};
    std::memcpy(blank, &header, sizeof header);
    fillBody(type, rule, blank + sizeof header);
    return blank + sizeof header + size;
}

void PacketRuleBody(const RuleType& type, const RuleIdentity& identity, json::Builder rule, const void* body,
                    bool withLinkage) {
    Writer io(rule);
    commonMembers(io, static_cast<const std::byte*>(body), type.body.common, withLinkage);
    rule["Type"] = GetEventNameByCode(type.code);
    identityMembers(io, identity);
    if (type.body.write) type.body.write(rule, body, withLinkage);
}

} // namespace devcodec::config
