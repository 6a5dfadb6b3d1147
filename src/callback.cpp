#include "callback.h"

#include "config/rule/rule_list.h"
#include "config/statistics.h"
#include "config/traffic_flow.h"
#include "protocol/convert/object.h"
#include "protocol/convert/traffic.h"
#include "protocol/event/walk.h"
#include "protocol/request/synopsis_rule.h"
#include "utils/heap.h"

#include <algorithm>
#include <iterator>
#include <new>

namespace devcodec {

namespace {

struct Receiver {
    AnalyzerEventCallback callback;
    std::uintptr_t user;

    void operator()(CallbackDataType type, void* data, std::size_t size) const {
        callback(type, data, static_cast<std::uint32_t>(size), 0, 0, user);
    }
};

std::size_t itemsOf(json::Value list) noexcept {
    return list.isArray() ? static_cast<std::size_t>(list.size()) : 0;
}

template <class Record, class Parse>
bool deliverList(json::Value list, CallbackDataType type, const Receiver& deliver, const Parse& parse) {
    Heap heap;
    const std::size_t count = itemsOf(list);
    auto* records = heap.make<Record>(count);
    if (!records && count) return false;
    for (std::size_t i = 0; i < count; ++i) parse(list[i], heap, records[i]);
    deliver(type, records, count * sizeof *records);
    return true;
}

// The readers, one for each kind of data. What they make is gone when they return; false means that memory
// was out, or that there was nothing to read.

bool rules(json::Value list, const Receiver& deliver) {
    Heap heap;
    const std::uint32_t size = config::GetRuleBufferSize(list);
    RuleListBuffer buffer = {};
    buffer.pRuleBuf = heap.make<std::byte>(size); // null without rules
    buffer.nRuleLen = static_cast<std::int32_t>(size);
    if (!config::PraseRuleInfo(list, buffer, config::From::event)) return false;
    deliver(CALLBACK_DATA_RULES, &buffer, sizeof buffer);
    return size > 0;
}

bool events(json::Value list, const Receiver& deliver) {
    EventSource source;
    walkEvents(list, source, deliver.callback, deliver.user);
    return true;
}

bool statistics(json::Value summary, const Receiver& deliver) {
    Heap heap;
    auto* record = heap.make<NET_VIDEOSTAT_SUMMARY>();
    if (!record) return false;
    record->dwSize = sizeof *record;
    if (ParseVideoStatSummary(summary, *record)) deliver(CALLBACK_DATA_STATISTICS, record, sizeof *record);
    return true;
}

bool objects(json::Value list, const Receiver& deliver) {
    return itemsOf(list) == 0 ||
           deliverList<KZ_MSG_OBJECT>(list, CALLBACK_DATA_OBJECTS, deliver, ParseMsgObject);
}

bool trafficFlow(json::Value list, const Receiver& deliver) {
    return !list.isArray() || deliverList<TrafficFlowStatInfo>(list, CALLBACK_DATA_TRAFFIC_FLOW, deliver,
                                                               [](json::Value item, Heap&, auto& record) {
                                                                   ParseTrafficFlowStatInfo(item, record);
                                                               });
}

bool trafficFlowSettings(json::Value table, const Receiver& deliver) {
    Heap heap;
    auto* config = heap.make<TrafficFlowStatConfig>();
    if (!config) return false;
    const std::size_t count = itemsOf(table["Config"]), own = std::size(config->stuConfig);
    if (count > own) {
        config->pstuExConfig = heap.make<TrafficFlowStatItem>(count - own);
        if (!config->pstuExConfig) return false;
        config->nMaxExConfigNum = static_cast<std::uint32_t>(count - own);
    }
    ParseTrafficFlowStatConfig(table, *config);
    deliver(CALLBACK_DATA_TRAFFIC_FLOW_SETTINGS, config, sizeof *config);
    return true;
}

bool synopsisRule(json::Value from, const Receiver& deliver) {
    constexpr std::uint32_t detailSize = 4 << 20;
    Heap heap;
    auto* rule = heap.make<VideoSynopsisRule>();
    auto* detail = heap.make<char>(detailSize);
    if (!rule || !detail) return false;
    rule->dwSize = sizeof *rule;
    rule->szDetailRule = detail;
    rule->dwDetailRuleSize = detailSize;
    ParseVideoSynopsisDetailRule(from, *rule);
    deliver(CALLBACK_DATA_SYNOPSIS_RULE, rule, sizeof *rule);
    return true;
}

struct Member {
    std::string_view name;
    bool (*read)(json::Value, const Receiver&);
    bool first = false;
};
constexpr Member known[] = {
    {"Event", events},
    {"EventList", events},
    {"ObjectList", objects},
    {"TrafficFlowStat", trafficFlowSettings},
    {"TrafficFlowStatInfo", trafficFlow},
    {"VideoAnalyseRule", rules, true},
    {"VideoStatSummary", statistics},
    {"VideoSynopsisAnalyseRule", synopsisRule},
};

bool read(const Member& member, json::Value value, const Receiver& deliver) {
    try {
        return member.read(value, deliver);
    } catch (const std::bad_alloc&) {
        return false;
    }
}

} // namespace

std::int32_t ParseDataByCallback(json::Value text, AnalyzerEventCallback callback, std::uintptr_t user) {
    std::int32_t result = 0;
    for (const bool first : {true, false})
        text.members([&](std::string_view name, json::Value value) {
            const auto* member = std::ranges::find(known, name, &Member::name);
            if (member != std::end(known) && member->first == first)
                result = read(*member, value, {callback, user});
        });
    return result;
}

} // namespace devcodec
