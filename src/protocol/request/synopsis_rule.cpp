#include "protocol/request/synopsis_rule.h"

#include "protocol/convert/members.h"
#include "protocol/names/device_words.h"
#include "utils/tokenizer.h"

#include <algorithm>

namespace devcodec {

namespace {

constexpr std::string_view outputTypes[] = {"", "VideoSummary", "SynopsisVideo"};
constexpr std::uint8_t bothOutputs = 3;

constexpr std::string_view outputSubTypes[] = {"", "NormalPlayBack", "FastSlowPlayBack"};
constexpr std::uint32_t fastAndSlow = 2;

// A colour is [red, green, blue, alpha] in JSON and one word in the record.
constexpr Both color{[](json::Value from, std::uint32_t& packed) {
                         for (int part = 0; part < 4; ++part)
                             packed = packed << 8 | (from[part].u32() & 0xFF);
                     },
                     [](json::Builder to, std::uint32_t packed) {
                         for (int part = 0; part < 4; ++part) to[part] = packed >> (24 - 8 * part) & 0xFF;
                     }};

constexpr Both synopsisTime{
    [](json::Value from, DateTime& time) { ParseSynopsisTimeOfDay(from.str(), time); },
    [](json::Builder to, const DateTime& time) {
        const std::uint32_t numbers[] = {time.hour, time.minute, time.second};
        PacketTimeOfDayText(to, numbers);
    }};

constexpr auto conditionFilter = []<class Io>(Io& io, auto& r) {
    io.as("BeginTime", r.stuBeginTime, synopsisTime);
    io.as("EndTime", r.stuEndTime, synopsisTime);
    io.text("ObjectType", r.szObjectType);
    io.text("Category", r.szCategory);
    io.num("MinSizeClass", r.dwMinSizeClass);
    io.num("MaxSizeClass", r.dwMaxSizeClass);
    io.num("MinSpeed", r.dwMinSpeed);
    io.num("MaxSpeed", r.dwMaxSpeed);
    io.list("MainColor", r.dwMainColor, r.dwMainColorNum, color);
    if constexpr (Io::reading)
        io.flag("PartitionLowerUpperBodyColor", r.bPartitionLowerUpperBodyColor);
    else // devices take a number here
        io.num("PartitionLowerUpperBodyColor", r.bPartitionLowerUpperBodyColor);
    if (r.bPartitionLowerUpperBodyColor)
        io.list("LowerBodyColor", r.dwLowerBodyColor, r.dwLowerBodyColorNum, color);
};

// The device's own rule, alone or in the reply that reading makes of it.
json::Value detailRule(json::Value text) noexcept {
    const json::Value params = text["params"];
    return params.isObject() && params.size() == 1 ? params["table"] : text;
}

// What devices both send and take.
constexpr auto sharedMembers = [](auto& io, auto& r) {
    io.num("Density", r.byDensity);
    io.num("Time", r.byTime);
    io.flag("EnableShowTime", r.byEnableShowTime);
    io.flag("EnableShowBox", r.byEnableShowBox);
    io.flag("EnableRecordResult", r.byEnableRecordResult);
    io.flag("EnableMaximizeUsedCPU", r.bEnableMaximizeUsedCPU);
    io.flag("EnableSmoothBorder", r.bEnableSmoothBorder);
    io.list("ConditionFilter", r.stuConditionFilter, r.dwConditionFilterNum, conditionFilter);
};

} // namespace

void ParseVideoSynopsisDetailRule(json::Value from, VideoSynopsisRule& rule) {
    if (rule.szDetailRule) {
        json::Document reply;
        reply.build()["params"]["table"] = from["DetailRule"];
        const std::string text = json::write(reply.root());
        // Buffers are large: what lies behind the text stays untouched.
        text::copy(text, rule.szDetailRule, std::min<std::size_t>(rule.dwDetailRuleSize, text.size() + 1));
    }

    const json::Value outputs = from["OutputType"];
    const std::uint32_t output = TextToEnum(outputs[0], outputTypes);
    if (outputs.size() == 1 && output != 0) rule.byOutputType = static_cast<std::uint8_t>(output);
    if (outputs.size() == 2) rule.byOutputType = bothOutputs;

    Reader io(from, Missing::cleared);
    sharedMembers(io, rule);

    if (const json::Value resolution = from["Resolution"]; resolution.present()) {
        rule.dwResolutionMode = resolution.str() != "Original";
        if (rule.dwResolutionMode) rule.dwResolution = ResolutionFromText(resolution.str());
    }
}

void PacketVideoSynopsisRule(json::Builder to, const VideoSynopsisRule& rule) {
    const json::Builder outputs = to["OutputType"];
    for (std::uint8_t type = 1; type < std::size(outputTypes); ++type)
        if (rule.byOutputType == type || rule.byOutputType == bothOutputs)
            outputs.append() = outputTypes[type];
    if (rule.byOutputType == 2 || rule.byOutputType == bothOutputs) {
        const std::string_view subType = EnumToText(rule.dwOutputSubType, outputSubTypes);
        if (!subType.empty()) to["OutputSubType"] = subType;
        if (rule.dwOutputSubType == fastAndSlow) to["ExtractFrameRate"] = rule.nExtractFrameRate;
    }

    Writer io(to);
    sharedMembers(io, rule);
    to["Speed"] = rule.nSpeed;
    to["Size"] = rule.nSize;
    if (rule.bDirection == 1) {
        PacketPointSigned(to["Direction"][0], rule.stuDirectionStart);
        PacketPointSigned(to["Direction"][1], rule.stuDirectionEnd);
    }
    to["Resolution"] = rule.dwResolutionMode == 0 ? "Original" : ResolutionToText(rule.dwResolution);

    // The size is that of the buffer for reading: who only writes needn't set it.
    std::string_view detail;
    if (rule.szDetailRule && rule.dwDetailRuleSize)
        detail = text::field(rule.szDetailRule, rule.dwDetailRuleSize);
    else if (rule.szDetailRule)
        detail = rule.szDetailRule;
    const json::Document document = json::Document::read(detail);
    if (detail.empty() || document.valid()) to["DetailRule"] = detailRule(document.root());
}

void ParseSynopsisTimeOfDay(std::string_view text, DateTime& time) {
    const Tokens parts(text, ":");
    const std::string_view hour = parts[0].substr(parts[0].find_last_of("- ") + 1);
    time.hour = static_cast<std::uint32_t>(leadingNumber(hour));
    time.minute = static_cast<std::uint32_t>(parts.number(1));
    time.second = static_cast<std::uint32_t>(parts.number(2));
}

} // namespace devcodec
