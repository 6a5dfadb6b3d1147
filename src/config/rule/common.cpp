// What all rules share: the members around their "Config".

#include "config/rule/members.h"
#include "protocol/names/event_names.h"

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

} // namespace

void ParseRuleBody(const RuleType& type, json::Value rule, void* body) {
    auto* bytes = static_cast<std::byte*>(body);
    std::memset(bytes, 0, type.body.own.from);
    std::memset(bytes + type.body.own.to, 0, type.body.size - type.body.own.to);
    Reader io(rule);
    commonMembers(io, bytes, type.body.common, true);
    if (type.body.read) type.body.read(rule, body);
}

std::byte* ParseRuleRecord(const RuleType& type, const RuleIdentity& identity, json::Value rule,
                           std::byte* at) {
    const auto size = static_cast<std::int32_t>(type.body.size);
    const CFG_RULE_INFO header{.dwRuleType = type.code, .nBodyLen = size, .stuIdentity = identity};
    std::memcpy(at, &header, sizeof header);
    at += sizeof header;
    std::memset(at + type.body.own.from, 0, type.body.own.to - type.body.own.from);
    ParseRuleBody(type, rule, at);
    return at + size;
}

void PacketRuleBody(const RuleType& type, const RuleIdentity& identity, json::Builder rule, const void* body,
                    bool withLinkage) {
    Writer io(rule);
    commonMembers(io, static_cast<const std::byte*>(body), type.body.common, withLinkage);
    rule["Type"] = GetEventNameByCode(type.code);
    rule["Class"] = EnumToText(identity.nClassIndex, AnalyseClassNames);
    rule["Id"] = std::int32_t{identity.nRuleId};
    if (type.body.write) type.body.write(rule, body, withLinkage);
}

} // namespace devcodec::config
