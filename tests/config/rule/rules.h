// What tests of rules share: a list of them, read and written as an application does.
#pragma once

#include "support.h"

#include <devcodec/rule/common.h>
#include <devcodec/rule/list.h>

#include <cstdio>
#include <functional>

namespace devcodec::test {

// A caller's buffer for rules, of just the size that is asked for.
class RuleBuffer {
public:
    explicit RuleBuffer(std::size_t size) : memory_(std::make_unique<std::uint32_t[]>((size + 3) / 4)) {
        list.pRuleBuf = memory_.get();
        list.nRuleLen = static_cast<std::int32_t>(size);
    }

    std::byte* bytes() { return reinterpret_cast<std::byte*>(memory_.get()); }
    std::byte* record(int index) {
        std::byte* at = bytes();
        while (index-- > 0) at += sizeof(CFG_RULE_INFO) + static_cast<std::size_t>(headerAt(at).nBodyLen);
        return at;
    }
    CFG_RULE_INFO& header(int index = 0) { return headerAt(record(index)); }
    template <class Body>
    Body& body(int index = 0) {
        EXPECT_EQ(header(index).nBodyLen, static_cast<std::int32_t>(sizeof(Body)));
        return *reinterpret_cast<Body*>(record(index) + sizeof(CFG_RULE_INFO));
    }

    RuleListBuffer list = {};

private:
    static CFG_RULE_INFO& headerAt(std::byte* at) { return *reinterpret_cast<CFG_RULE_INFO*>(at); }

    std::unique_ptr<std::uint32_t[]> memory_;
};

inline RuleBuffer readRules(const std::string& table, std::size_t size = 8 << 20) {
    RuleBuffer rules(size);
    std::uint32_t returned = 0;
    EXPECT_EQ(
        CLIENT_ParseData("VideoAnalyseRule", reply(table).c_str(), &rules.list, sizeof rules.list, &returned),
        1)
        << table;
    EXPECT_EQ(returned, sizeof rules.list);
    return rules;
}

// [a, b, ...]
inline std::string listOf(const std::vector<std::string>& items) {
    std::string list = "[";
    for (const std::string& item : items) list.append(list.size() > 1 ? ", " : "").append(item);
    return list.append("]");
}

// The week's schedule as rules write it: seven days of ten sections.
inline std::string ruleSchedule() {
    std::vector<std::string> days(7), sections(10);
    for (std::size_t day = 0; day < days.size(); ++day) {
        for (std::size_t i = 0; i < sections.size(); ++i) {
            char section[96];
            std::snprintf(section, sizeof section, "\"1 %02zu:00:%02zu-%02zu:30:00\"", i, day, i + 10);
            sections[i] = section;
        }
        days[day] = listOf(sections);
    }
    return listOf(days);
}

// A device's rule with everything that all rules have. `around` has members of the rule itself.
inline std::string rule(const std::string& type, const std::string& config = "{}",
                        const std::string& around = "") {
    std::string text = R"({"Name": "Gate", "Enable": true, "Id": 7, "Class": "Normal", "PtzPresetId": 3,
        "ObjectTypes": ["Human", "Vehicle"], "EventHandler": {"RecordEnable": true, "AlarmOutEnable": false,
        "RecordChannels": [1, 33], "TimeSection": )";
    text.append(ruleSchedule())
        .append(R"(}, "Type": ")")
        .append(type)
        .append(R"(", "Config": )")
        .append(config);
    return text.append(around.empty() ? "" : ", ").append(around).append("}");
}

// What a device sent is written back the same. `look` sees the body in between.
template <class Body>
void expectRule(const std::string& type, const std::string& config, const std::string& around,
                const std::function<void(const Body&)>& look) {
    const std::string table = listOf({rule(type, config, around)});
    RuleBuffer rules = readRules(table);
    ASSERT_EQ(rules.list.nRuleCount, 1) << type;
    const auto& body = rules.body<Body>();
    EXPECT_STREQ(body.szName, "Gate");
    EXPECT_EQ(body.bEnable, 1);
    look(body);
    EXPECT_EQ(normal(pack("VideoAnalyseRule", &rules.list)), normal(table));
}

// The same for types of which nothing needs to be seen in between, each with its "Config".
inline void expectRules(const std::vector<std::pair<std::string, std::string>>& configs) {
    for (const auto& [type, config] : configs) {
        const std::string table = listOf({rule(type, config)});
        const RuleBuffer rules = readRules(table);
        EXPECT_EQ(normal(pack("VideoAnalyseRule", &rules.list)), normal(table)) << type;
    }
}

// The "Config" that the first rule of a caller is written with.
inline std::string writtenConfig(const RuleBuffer& rules) {
    const json::Document written = json::Document::read(pack("VideoAnalyseRule", &rules.list));
    return json::write(written.root()[0]["Config"]);
}

// The same when nothing is kept of what the fields can't hold.
inline std::string fieldsAlone(RuleBuffer& rules) {
    for (std::uint8_t& byte : rules.header().stuIdentity.byReserved2) byte = 0;
    return writtenConfig(rules);
}

} // namespace devcodec::test
