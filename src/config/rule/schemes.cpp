// The tables that hold rules: one list of them, or a scheme of several.

#include "config/rule/schemes.h"

#include "config/configuration.h"
#include "config/rule/rule_list.h"
#include "protocol/convert/ranges.h"
#include "utils/log.h"
#include "utils/text.h"

#include <algorithm>
#include <cstring>
#include <vector>

namespace devcodec::config {

namespace {

json::Value tableIn(json::Value reply) noexcept { return reply["params"]["table"]; }
json::Value rulesIn(json::Value text) noexcept { return text["VideoAnalyseRule"]; }

bool readList(json::Value list, RuleListBuffer& buffer) {
    const bool done = PraseRuleInfo(list, buffer);
    if (!done) log::error()("A list of rules can't be read");
    return done;
}

template <json::Value (*listIn)(json::Value)>
std::int32_t parseRules(const Configuration&, const char* text, void* output, std::uint32_t size,
                        std::uint32_t* returned) {
    if (size < sizeof(RuleListBuffer)) return 0;
    const json::Document reply = readReply(text, Result::notFalse, anything);
    auto& caller = *static_cast<RuleListBuffer*>(output);
    RuleListBuffer buffer = caller; // whose count changes only when the list has been read
    if (!reply.valid() || !readList(listIn(reply.root()), buffer)) return 0;
    caller = buffer;
    if (returned) *returned = sizeof buffer;
    return 1;
}

bool isUsable(const RuleListBuffer& buffer) noexcept {
    return buffer.nRuleCount == 0 || (buffer.nRuleCount > 0 && buffer.pRuleBuf);
}

std::int32_t refuse(char* text, std::uint32_t size) noexcept {
    std::memset(text, 0, size);
    return 0;
}

std::int32_t packRules(const Configuration&, const void* input, std::uint32_t inputSize, char* text,
                       std::uint32_t size) {
    if (inputSize < sizeof(RuleListBuffer)) return 0;
    const auto& buffer = *static_cast<const RuleListBuffer*>(input);
    json::Document document;
    const json::Builder list = document.build();
    list.makeArray();
    const bool usable = isUsable(buffer);
    if (usable && !PacketRuleInfo(buffer, list)) return refuse(text, size);
    return writeOut(document.root(), text, size) && usable;
}

bool isSchemeTable(const char* name) noexcept { return text::equalNoCase(name, "VideoAnalyseRule"); }

constexpr Configuration rows[] = {
    {.name = "VideoAnalyseRule", .parse = parseRules<tableIn>, .pack = packRules},
    {.name = "RemoteVideoAnalyseRule", .parse = parseRules<tableIn>, .pack = packRules},
    {.name = "AudioAnalyseRule", .parse = parseRules<tableIn>, .pack = packRules},
    {.name = "IVSFramRule", .parse = parseRules<rulesIn>}, // only read
};

} // namespace

extern const Family ruleSchemesTables = {rows};

std::int32_t ParseIntelliScheme(const char* name, const char* text, void* schemes, std::uint32_t size,
                                std::uint32_t* returned) {
    if (!isSchemeTable(name) || size < sizeof(RuleListBuffer)) return 0;
    const json::Document reply = readReply(text, Result::notFalse, anything);
    if (!reply.valid()) return 0;
    const json::Value table = tableIn(reply.root());
    if (!table.isArray() && HoldsAnything(table)) return 0;
    auto* caller = static_cast<RuleListBuffer*>(schemes);
    std::vector<RuleListBuffer> buffers(caller, caller + table.size(size / sizeof *caller));
    for (std::size_t i = 0; i < buffers.size(); ++i)
        if (!readList(table[i], buffers[i])) return 0;
    std::ranges::copy(buffers, caller);
    if (returned) *returned = static_cast<std::uint32_t>(buffers.size() * sizeof *caller);
    return !buffers.empty();
}

std::int32_t PacketIntelliScheme(const char* name, const void* schemes, std::uint32_t size, char* text,
                                 std::uint32_t textSize) {
    if (!isSchemeTable(name) || size < sizeof(RuleListBuffer)) return 0;
    const auto* buffers = static_cast<const RuleListBuffer*>(schemes);
    json::Document document;
    const json::Builder table = document.build();
    table.makeArray();
    bool anyUsable = false;
    for (std::size_t i = 0; i < size / sizeof *buffers; ++i) {
        if (!isUsable(buffers[i])) continue;
        anyUsable = true;
        if (buffers[i].nRuleCount && !PacketRuleInfo(buffers[i], table[i])) return refuse(text, textSize);
    }
    return writeOut(document.root(), text, textSize) && anyUsable;
}

} // namespace devcodec::config
