#include "protocol/request/synopsis_rule.h"

#include "protocol/convert/geometry.h"
#include "protocol/convert/time.h"
#include "utils/text.h"
#include "utils/tokenizer.h"
#include "utils/words.h"

#include <algorithm>

namespace devcodec {

namespace {

constexpr std::string_view outputTypes[] = {"", "VideoSummary", "SynopsisVideo"};
constexpr std::uint8_t bothOutputs = 3;

constexpr std::string_view outputSubTypes[] = {"", "NormalPlayBack", "FastSlowPlayBack"};
constexpr std::uint32_t fastAndSlow = 2;

using Colors = std::uint32_t[16];

void readColors(json::Value from, Colors& colors, std::uint32_t& count) noexcept {
    if (from.isNull()) return;
    count = static_cast<std::uint32_t>(from.size(std::size(colors)));
    for (std::uint32_t i = 0; i < count; ++i)
        for (int part = 0; part < 4; ++part) colors[i] = colors[i] << 8 | (from[i][part].u32() & 0xFF);
}

void writeColors(json::Builder filter, std::string_view name, const Colors& colors, std::uint32_t count) {
    for (std::uint32_t i = 0; i < count && i < std::size(colors); ++i)
        for (std::uint32_t part = 0; part < 4; ++part)
            filter[name][i][part] = colors[i] >> (24 - 8 * part) & 0xFF;
}

void readFilter(json::Value from, SynopsisConditionFilter& filter) {
    if (from["BeginTime"].present()) ParseSynopsisTimeOfDay(from["BeginTime"].str(), filter.stuBeginTime);
    if (from["EndTime"].present()) ParseSynopsisTimeOfDay(from["EndTime"].str(), filter.stuEndTime);
    from["ObjectType"].text(filter.szObjectType);
    from["Category"].text(filter.szCategory);
    filter.dwMinSizeClass = from["MinSizeClass"];
    filter.dwMaxSizeClass = from["MaxSizeClass"];
    filter.dwMinSpeed = from["MinSpeed"];
    filter.dwMaxSpeed = from["MaxSpeed"];
    readColors(from["MainColor"], filter.dwMainColor, filter.dwMainColorNum);
    filter.bPartitionLowerUpperBodyColor = from["PartitionLowerUpperBodyColor"].flag();
    if (filter.bPartitionLowerUpperBodyColor)
        readColors(from["LowerBodyColor"], filter.dwLowerBodyColor, filter.dwLowerBodyColorNum);
}

void writeTimeOfDay(json::Builder to, const DateTime& time) {
    const std::uint32_t numbers[] = {time.hour, time.minute, time.second};
    PacketTimeOfDayText(to, numbers);
}

void writeFilter(json::Builder to, const SynopsisConditionFilter& filter) {
    writeTimeOfDay(to["BeginTime"], filter.stuBeginTime);
    writeTimeOfDay(to["EndTime"], filter.stuEndTime);
    to["ObjectType"].text(filter.szObjectType);
    to["Category"].text(filter.szCategory);
    to["MinSizeClass"] = filter.dwMinSizeClass;
    to["MaxSizeClass"] = filter.dwMaxSizeClass;
    to["MinSpeed"] = filter.dwMinSpeed;
    to["MaxSpeed"] = filter.dwMaxSpeed;
    writeColors(to, "MainColor", filter.dwMainColor, filter.dwMainColorNum);
    to["PartitionLowerUpperBodyColor"] = filter.bPartitionLowerUpperBodyColor;
    if (filter.bPartitionLowerUpperBodyColor)
        writeColors(to, "LowerBodyColor", filter.dwLowerBodyColor, filter.dwLowerBodyColorNum);
}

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

    rule.byDensity = from["Density"];
    rule.byTime = from["Time"];
    rule.byEnableShowTime = from["EnableShowTime"].flag();
    rule.byEnableShowBox = from["EnableShowBox"].flag();
    rule.byEnableRecordResult = from["EnableRecordResult"].flag();
    rule.bEnableMaximizeUsedCPU = from["EnableMaximizeUsedCPU"];
    rule.bEnableSmoothBorder = from["EnableSmoothBorder"];

    if (const json::Value resolution = from["Resolution"]; resolution.present()) {
        rule.dwResolutionMode = resolution.str() != "Original";
        if (rule.dwResolutionMode) rule.dwResolution = ResolutionFromText(resolution.str());
    }

    if (const json::Value filters = from["ConditionFilter"]; filters.present()) {
        rule.dwConditionFilterNum =
            static_cast<std::uint32_t>(filters.size(std::size(rule.stuConditionFilter)));
        for (std::uint32_t i = 0; i < rule.dwConditionFilterNum; ++i)
            readFilter(filters[i], rule.stuConditionFilter[i]);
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

    to["Density"] = rule.byDensity;
    to["Time"] = rule.byTime;
    to["EnableShowTime"] = rule.byEnableShowTime != 0;
    to["EnableShowBox"] = rule.byEnableShowBox != 0;
    to["EnableRecordResult"] = rule.byEnableRecordResult != 0;
    to["EnableMaximizeUsedCPU"] = rule.bEnableMaximizeUsedCPU != 0;
    to["EnableSmoothBorder"] = rule.bEnableSmoothBorder != 0;
    to["Speed"] = rule.nSpeed;
    to["Size"] = rule.nSize;
    if (rule.bDirection == 1) {
        PacketPointSigned(to["Direction"][0], rule.stuDirectionStart);
        PacketPointSigned(to["Direction"][1], rule.stuDirectionEnd);
    }
    to["Resolution"] = rule.dwResolutionMode == 0 ? "Original" : ResolutionToText(rule.dwResolution);

    for (std::uint32_t i = 0; i < rule.dwConditionFilterNum && i < std::size(rule.stuConditionFilter); ++i)
        writeFilter(to["ConditionFilter"][i], rule.stuConditionFilter[i]);

    const std::string_view detail =
        rule.szDetailRule ? text::field(rule.szDetailRule, rule.dwDetailRuleSize) : std::string_view();
    const json::Document document = json::Document::read(detail);
    if (detail.empty() || document.valid()) to["DetailRule"] = document.root();
}

void ParseSynopsisTimeOfDay(std::string_view text, DateTime& time) {
    const Tokens parts(text, ":");
    const std::string_view hour = parts[0].substr(parts[0].find_last_of("- ") + 1);
    time.hour = static_cast<std::uint32_t>(leadingNumber(hour));
    time.minute = static_cast<std::uint32_t>(parts.number(1));
    time.second = static_cast<std::uint32_t>(parts.number(2));
}

} // namespace devcodec
