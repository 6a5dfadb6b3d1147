// The whole video analysis of an input: its scene, its modules and its rules, and what devices propose for
// them.

#include "config/video_in_analyse.h"

#include "config/analyse_global.h"
#include "config/analyse_module.h"
#include "config/calibration.h"
#include "config/configuration.h"
#include "config/rule/rule_list.h"
#include "config/rule/type.h"
#include "protocol/convert/rule_words.h"
#include "protocol/names/event_names.h"

#include <devcodec/config/video_in_analyse.h>

#include <memory>
#include <tuple>
#include <vector>

namespace devcodec::config {

namespace {

// The bytes of a body as applications keep them in their buffers. Lists of rules have longer bodies for three
// types.
std::size_t bodyLength(std::uint32_t ruleType) noexcept {
    switch (ruleType) {
    case EventCode("SmokeDetection"): return 343488;
    case EventCode("TrafficUnderSpeed"): return 343332;
    case EventCode("TrafficIdle"): return 343496;
    default: return GetAlarmTypeSize(ruleType);
    }
}

// A whole body, all zero. The library knows the length of TrafficNoPassing's, but not what stands in it.
std::vector<std::uint32_t> wholeBody(const RuleType* type, std::size_t length) {
    return std::vector<std::uint32_t>((type ? type->body.size : length) / 4);
}

constexpr auto ofAllRules = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    if (!r.bEventHandler) return;
    io.object("EventHandler", r.stuEventHandler, linkage);
    io.inside("EventHandler", [&](auto& handler) {
        handler.as("TimeSection", r.stuTimeSection, weekSchedule); // over what the linkage wrote
    });
};

// Zeroes an entry, but for the buffer, which is the caller's.
void clear(VideoInAnalyseRuleTypeInfo& entry) noexcept {
    const std::tuple buffer(entry.pRuleBuf, entry.nRuleLen);
    std::memset(&entry, 0, sizeof entry);
    std::tie(entry.pRuleBuf, entry.nRuleLen) = buffer;
}

// The first bodies in the buffer may be of the same type already. Only those can name arrays of the caller's:
// what stands elsewhere is no address.
void readBodies(json::Value rules, VideoInAnalyseRuleTypeInfo& r, std::uint32_t ofSameType,
                std::uint32_t input) {
    if (!r.pRuleBuf || r.nRuleLen < r.nBodyLen || !rules.isArray()) return;
    const auto length = static_cast<std::size_t>(r.nBodyLen);
    const RuleType* type = findRuleType(r.dwRuleType);
    std::vector<std::uint32_t> body = wholeBody(type, length);
    r.nRuleCount = static_cast<std::uint32_t>(rules.size(static_cast<std::size_t>(r.nRuleLen) / length));
    for (std::uint32_t i = 0; i < r.nRuleCount; ++i) {
        std::byte* place = static_cast<std::byte*>(r.pRuleBuf) + i * length;
        if (type) {
            const auto [from, to] = type->body.own;
            std::byte* own = reinterpret_cast<std::byte*>(body.data()) + from;
            if (i < ofSameType)
                std::memcpy(own, place + from, to - from);
            else
                std::memset(own, 0, to - from);
            ParseRuleBody(*type, rules[i], body.data(), length, {input, i});
        }
        std::memcpy(place, body.data(), length);
    }
}

// False for rules that can't be written: the device would lose them.
bool writeBodies(json::Builder rules, const VideoInAnalyseRuleTypeInfo& r, std::uint32_t input) {
    const std::size_t length = bodyLength(r.dwRuleType);
    const bool usable = r.pRuleBuf && r.nBodyLen > 0 && static_cast<std::size_t>(r.nBodyLen) >= length &&
                        r.nRuleLen >= std::int64_t{r.nRuleCount} * r.nBodyLen;
    if (!usable || r.nRuleCount == 0) return r.nRuleCount == 0;

    const RuleType* type = findRuleType(r.dwRuleType);
    if (!type || type->refusal) return false;
    const RuleBodies bodies{static_cast<const std::byte*>(r.pRuleBuf), static_cast<std::size_t>(r.nBodyLen),
                            r.nRuleCount};
    PacketRuleBodies(*type, rules, bodies, !r.bEventHandler, input);
    return true;
}

bool rulesByType(const Reader& io, VideoInAnalyseRuleInfo& r, std::uint32_t input) {
    io.json.members([&](std::string_view name, json::Value rules) {
        const RuleType* type = findRuleType(name);
        const std::uint32_t code = type ? type->code.code : GetEventCodeByName(name);
        const std::size_t length = bodyLength(code);
        if (length == 0 || r.nRuleTypeNum == std::size(r.stuRuleTypes)) return;
        VideoInAnalyseRuleTypeInfo& entry = r.stuRuleTypes[r.nRuleTypeNum++];
        const std::uint32_t ofSameType = entry.dwRuleType == code ? entry.nRuleCount : 0;
        clear(entry);
        entry.dwRuleType = code;
        entry.nBodyLen = static_cast<std::int32_t>(length);
        rules.members([&](std::string_view member, json::Value) { // a linkage that is null counts too
            if (member == "EventHandler") entry.bEventHandler = 1;
        });
        Reader(rules).object(self, entry, ofAllRules);
        readBodies(rules["Rule"], entry, ofSameType, input);
    });
    for (std::size_t i = r.nRuleTypeNum; i < std::size(r.stuRuleTypes); ++i) clear(r.stuRuleTypes[i]);
    return true;
}
bool rulesByType(const Writer& io, const VideoInAnalyseRuleInfo& r, std::uint32_t input) {
    io.json.makeArray(); // which an input without rules keeps
    bool all = true;
    for (std::size_t i = 0; i < itemsIn(static_cast<std::int32_t>(r.nRuleTypeNum), std::size(r.stuRuleTypes));
         ++i) {
        const VideoInAnalyseRuleTypeInfo& entry = r.stuRuleTypes[i];
        const json::Builder rules = io.json[GetEventNameByCode(entry.dwRuleType)];
        rules["Rule"].makeArray();
        Writer(rules).object(self, entry, ofAllRules);
        all = writeBodies(rules["Rule"], entry, input) && all;
    }
    return all;
}

constexpr auto inputAt = [](auto& io, auto& r, std::uint32_t place) {
    io.as("Global", r.stuGlobal, analyseGlobal);
    io.as("Module", r.stuModules, analyseModules);
    bool all = true;
    io.inside("Rules", [&](auto& rules) { all = rulesByType(rules, r, place); });
    return all;
};
constexpr auto readInput = [](auto& io, auto& r) {
    return inputAt(io, r, static_cast<std::uint32_t>(io.origin.place));
};

// Zeroes an input, but for the arrays that are the caller's, and for its types of rules: see rulesByType.
void clear(VideoInAnalyseRuleInfo& r) {
    VideoAnalyseGlobalInfo& global = r.stuGlobal;
    const std::tuple arrays(global.PeriodCapacity, global.Periods, global.CalibrateGroupCapacity,
                            global.CalibrateGroups);
    std::memset(&r, 0, offsetof(VideoInAnalyseRuleInfo, stuRuleTypes));
    std::tie(global.PeriodCapacity, global.Periods, global.CalibrateGroupCapacity, global.CalibrateGroups) =
        arrays;
    r.nRuleTypeNum = 0;
}

constexpr Codec inputCodec = readOnly<VideoInAnalyseRuleInfo>(readInput);

std::int32_t parseInputs(const Configuration&, const char* text, void* output, std::uint32_t size,
                         std::uint32_t* returned) {
    if (size < sizeof(VideoInAnalyseRuleConfig)) return 0;
    const json::Document reply = readReply(text, Result::notFalse, anArray);
    if (!reply.valid()) return 0;
    auto& r = *static_cast<VideoInAnalyseRuleConfig*>(output);
    const json::Value table = reply["params"]["table"];
    r.nInputNum = 0;
    for (std::int32_t i = 0; i < std::ssize(r.stuInputs); ++i) { // those that aren't sent are left blank
        clear(r.stuInputs[i]);
        if (!readRecord(inputCodec, table[i], &r.stuInputs[i], {reply.root(), i})) return 0;
    }
    if (!table.isArray()) return 0;
    r.nInputNum = static_cast<std::uint32_t>(table.size(std::size(r.stuInputs)));
    if (returned) *returned = table.isNull() ? 0 : sizeof r;
    return 1;
}

constexpr auto writtenInputs = [](const Writer& io, const VideoInAnalyseRuleConfig& r) {
    io.json.makeArray();
    bool all = true;
    for (std::uint32_t i = 0; i < itemsIn(r.nInputNum, std::size(r.stuInputs)); ++i) {
        const Writer element(io.json[i]);
        all = inputAt(element, r.stuInputs[i], i) && all;
    }
    return all;
};

constexpr Configuration rows[] = {
    {.name = "VideoInAnalyseRule",
     .record = writeOnly<VideoInAnalyseRuleConfig>(writtenInputs),
     .parse = parseInputs},
};

// ---- what devices propose ----

// The details of a scene that a proposal of its class has.
std::size_t detailLength(std::uint32_t sceneClass) noexcept {
    switch (sceneClass) {
    case 1: // Normal
    case 9: // NumberStat
        return sizeof(NormalSceneDetail);
    case 2: return sizeof(TrafficSceneDetail); // Traffic
    case 3: return sizeof(PlateHintsDetail);   // TrafficPatrol
    case 4: return sizeof(FaceSceneDetail);    // FaceDetection
    default: return 0;
    }
}

bool readGlobal(json::Value params, std::string_view, void* output) {
    auto& r = *static_cast<VideoInAnalyseTemplateGlobal*>(output);
    const Reader io(params);
    io.object("CalibrateArea", r.stuCalibrateArea, calibrateAreas);
    io.inside("Scene", [&](auto& scene) {
        if (scene.json.isNull()) return;
        const auto whole = std::make_unique<VideoAnalyseSceneInfo>();
        ParseVideoAnalyseScene(scene.json, *whole);
        scene.word("Type", r.nClassIndex, AnalyseClassNames);
        r.nPtzPresetId = whole->PtzPresetId;
        std::memcpy(&r.stuDetail, &whole->Detail, detailLength(r.nClassIndex));
    });
    return true;
}

bool readModule(json::Value params, std::string_view sceneClass, void* output) {
    const json::Value module = params[sceneClass];
    if (module.isNull()) return false;
    ParseVideoAnalyseModuleItem(module, *static_cast<VideoAnalyseModuleInfo*>(output));
    return true;
}

// Here rules stand under their names, not in a list. They are none of the device's yet, and so have no ID: it
// would be that of a rule in use.
bool readRules(json::Value params, std::string_view sceneClass, void* output) {
    const json::Value named = params[sceneClass];
    if (named.isNull()) return false;
    json::Document list;
    list.build().makeArray();
    named.members([&](std::string_view, json::Value rule) {
        const json::Builder item = list.build().append();
        item = rule;
        item.remove("Id");
    });
    auto& caller = *static_cast<RuleListBuffer*>(output);
    RuleListBuffer buffer = caller;
    if (!PraseRuleInfo(list.root(), buffer)) return false;
    caller = buffer;
    return true;
}

constexpr struct {
    std::string_view method;
    std::size_t size;
    bool (*read)(json::Value params, std::string_view sceneClass, void* output);
} proposals[] = {
    {"VideoInAnalyse.getTemplateGlobal", sizeof(VideoInAnalyseTemplateGlobal), readGlobal},
    {"VideoInAnalyse.getTemplateModule", sizeof(VideoAnalyseModuleInfo), readModule},
    {"VideoInAnalyse.getTemplateRule", sizeof(RuleListBuffer), readRules},
};

} // namespace

extern const Family videoInAnalyseTables = {rows};

} // namespace devcodec::config

std::int32_t devcodec::config::ParseVideoInAnalyse(const char* method, std::uint32_t kind, const char* text,
                                                   void* output, std::uint32_t size) {
    for (const auto& proposal : proposals) {
        if (proposal.method != method) continue;
        if (size < proposal.size) return 0;
        const json::Document reply = readReply(text, Result::notFalse, anything);
        return reply.valid() && proposal.read(reply["params"], EnumToText(kind, AnalyseClassNames), output);
    }
    return 0;
}
