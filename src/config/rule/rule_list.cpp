#include "config/rule/rule_list.h"

#include "protocol/convert/ranges.h"
#include "utils/log.h"

#include <array>
#include <cstring>

namespace devcodec::config {

namespace {

// The rules of a list that the library can read, and the bytes that they need.
struct Plan {
    std::array<const RuleType*, mostRules> types = {}; // null for a rule that is left out
    std::size_t count = 0;
    std::size_t bytes = 0;

    explicit Plan(json::Value list) noexcept
        : count(static_cast<std::size_t>(list.size(mostRules))), bytes(count * sizeof(CFG_RULE_INFO)) {
        for (std::size_t i = 0; i < count; ++i) {
            const json::Value type = list[i]["Type"];
            if (type.isNull()) continue;
            types[i] = findRuleType(type.str());
            if (types[i])
                bytes += types[i]->body.size;
            else
                log::error()("Rule %zu has the unknown type %.*s", i, static_cast<int>(type.str().size()),
                             type.str().data());
        }
    }
};

// What holds nothing is a list without rules, whatever its form. Anything else would read as one, too, and
// writing that back deletes all rules of the device.
bool isRuleList(json::Value table) noexcept {
    if (!table.isArray()) return !HoldsAnything(table);
    for (const json::Value rule : table)
        if (!rule.isObject() && HoldsAnything(rule)) return false;
    return true;
}

} // namespace

std::uint32_t GetRuleBufferSize(json::Value list) noexcept {
    return static_cast<std::uint32_t>(Plan(list).bytes);
}

bool PraseRuleInfo(json::Value list, RuleListBuffer& buffer, From from) {
    buffer.nRuleCount = 0;
    if (!isRuleList(list)) return false;
    const Plan plan(list);
    const std::size_t size = buffer.nRuleLen > 0 ? static_cast<std::size_t>(buffer.nRuleLen) : 0;
    if (plan.bytes > size) {
        log::error()("The rules need %zu bytes, but nRuleLen is %d", plan.bytes, buffer.nRuleLen);
        return false;
    }
    auto* at = static_cast<std::byte*>(buffer.pRuleBuf);
    if (!at) return plan.bytes == plan.count * sizeof(CFG_RULE_INFO); // there is no rule to be read

    if (from == From::configuration) std::memset(at, 0, size);
    for (std::size_t i = 0; i < plan.count; ++i) {
        if (!plan.types[i]) continue;
        at = ParseRuleRecord(*plan.types[i], list[i], at, from);
        ++buffer.nRuleCount;
    }
    return true;
}

bool PacketRuleInfo(const RuleListBuffer& buffer, json::Builder list) {
    const auto* at = static_cast<const std::byte*>(buffer.pRuleBuf);
    std::int64_t left = buffer.nRuleLen;
    for (std::int32_t i = 0; i < buffer.nRuleCount; ++i) {
        CFG_RULE_INFO header;
        left -= sizeof header;
        if (left <= 0) return false;
        std::memcpy(&header, at, sizeof header);

        const RuleType* type = findRuleType(header.dwRuleType);
        if (!type) return false;
        if (type->refusal) {
            log::info()("Rules of this type can only be read: %s", type->refusal);
            return false;
        }
        // A newer body may be longer. The next record lies behind it, on a boundary of 4 bytes like all.
        const std::int64_t length = header.nBodyLen;
        if (length < std::int64_t{type->body.size} || length > left || length % 4 != 0) return false;
        PacketRuleRecord(*type, header.stuIdentity, list[i], at + sizeof header);
        at += sizeof header + length;
        left -= length;
    }
    return true;
}

} // namespace devcodec::config
