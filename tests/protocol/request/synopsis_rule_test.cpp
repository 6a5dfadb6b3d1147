#include "protocol/request/synopsis_rule.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

VideoSynopsisRule read(const std::string& text, VideoSynopsisRule rule = {}) {
    ParseVideoSynopsisDetailRule(json::Document::read(text).root(), rule);
    return rule;
}

std::string written(const VideoSynopsisRule& rule) {
    json::Document document;
    PacketVideoSynopsisRule(document.build(), rule);
    return json::write(document.root());
}

const std::string deviceRule = R"({
    "OutputType": ["SynopsisVideo"], "Density": 5, "Time": 60,
    "EnableShowTime": true, "EnableShowBox": false, "EnableRecordResult": true,
    "EnableMaximizeUsedCPU": true, "EnableSmoothBorder": true, "Resolution": "CIF",
    "ConditionFilter": [{
        "BeginTime": "08:30:15", "EndTime": "18:00:00", "ObjectType": "Human", "Category": "Adult",
        "MinSizeClass": 1, "MaxSizeClass": 2, "MinSpeed": 3, "MaxSpeed": 4,
        "MainColor": [[255, 0, 1, 128], [1, 2, 3, 4]],
        "PartitionLowerUpperBodyColor": 1, "LowerBodyColor": [[9, 8, 7, 6]]
    }]
})";

TEST(SynopsisRule, IsReadAndWritten) {
    VideoSynopsisRule rule = read(deviceRule);
    EXPECT_EQ(rule.byOutputType, 2);
    EXPECT_EQ(rule.dwResolutionMode, 1u);
    EXPECT_EQ(rule.dwResolution, 3u);
    ASSERT_EQ(rule.dwConditionFilterNum, 1u);
    const SynopsisConditionFilter& filter = rule.stuConditionFilter[0];
    EXPECT_EQ(filter.stuBeginTime.hour, 8u);
    EXPECT_EQ(filter.stuBeginTime.minute, 30u);
    EXPECT_EQ(filter.stuBeginTime.second, 15u);
    EXPECT_EQ(filter.dwMainColorNum, 2u);
    EXPECT_EQ(filter.dwMainColor[0], 0xFF000180u);

    rule.dwOutputSubType = 2;
    rule.nExtractFrameRate = 6;
    rule.nSpeed = 7;
    rule.nSize = -8;
    rule.bDirection = 1;
    rule.stuDirectionStart = {-1, 2};
    rule.stuDirectionEnd = {3, 4};
    std::string expected = deviceRule;
    expected.insert(1, R"("OutputSubType": "FastSlowPlayBack", "ExtractFrameRate": 6, "Speed": 7, "Size": -8,
                          "Direction": [[-1, 2], [3, 4]], "DetailRule": null, )");
    EXPECT_EQ(written(rule), normal(expected));
}

TEST(SynopsisRule, OutputType) {
    const std::tuple<const char*, int, const char*> cases[] = {
        {R"(["VideoSummary"])", 1, R"(["VideoSummary"])"},
        {R"(["VideoSummary", "Sketch"])", 3, R"(["VideoSummary", "SynopsisVideo"])"},
        {R"(["videosummary"])", 9, "null"},
        {R"("VideoSummary")", 9, "null"},
        {"null", 9, "null"},
    };
    for (const auto& [text, type, back] : cases) {
        VideoSynopsisRule rule = {};
        rule.byOutputType = 9;
        rule = read(std::string(R"({"OutputType": )") + text + "}", rule);
        EXPECT_EQ(rule.byOutputType, type) << text;
        EXPECT_EQ(json::write(json::Document::read(written(rule))["OutputType"]), normal(back));
    }
}

TEST(SynopsisRule, IsReadIntoAPreparedRecord) {
    VideoSynopsisRule prepared = read(deviceRule); // of another device
    prepared.dwResolution = 4;
    prepared.nSpeed = 6;
    EXPECT_EQ(read("{}", prepared).dwConditionFilterNum, 0u);
    const SynopsisConditionFilter filter =
        read(R"({"ConditionFilter": [{}]})", prepared).stuConditionFilter[0];
    EXPECT_EQ(filter.stuBeginTime.hour, 0u);
    EXPECT_EQ(filter.dwMaxSpeed, 0u);
    EXPECT_EQ(filter.dwMainColorNum, 0u);
    EXPECT_EQ(filter.bPartitionLowerUpperBodyColor, 0u);
    EXPECT_EQ(read(R"({"Resolution": "Original"})", prepared).dwResolution, 4u);
    EXPECT_EQ(read(R"({"Resolution": "Cinema"})", prepared).dwResolution, 255u);
    EXPECT_EQ(read(deviceRule, prepared).nSpeed, 6);
}

TEST(SynopsisRule, ListsEndWithTheirFields) {
    std::string colors = "[256, 1, 0, 0]", filters;
    for (int i = 0; i < 20; ++i) colors += ", [0, 0, 0, 1]";
    for (int i = 0; i < 20; ++i) filters += (i ? ", " : "") + (R"({"MainColor": [)" + colors + "]}");
    VideoSynopsisRule rule = read(R"({"ConditionFilter": [)" + filters + "]}");
    EXPECT_EQ(rule.dwConditionFilterNum, 16u);
    EXPECT_EQ(rule.stuConditionFilter[15].dwMainColorNum, 16u);
    EXPECT_EQ(rule.stuConditionFilter[15].dwMainColor[0],
              0x00010000u); // one part doesn't reach into the next

    rule.dwConditionFilterNum = rule.stuConditionFilter[0].dwMainColorNum = 0xFFFFFFFF;
    const json::Document text = json::Document::read(written(rule));
    EXPECT_EQ(text["ConditionFilter"].size(), 16);
    EXPECT_EQ(text["ConditionFilter"][0]["MainColor"].size(), 16);
}

TEST(SynopsisRule, DetailRule) {
    char buffer[64];
    const std::string text = R"({"DetailRule": {"Area": [1, 2]}})";
    const std::pair<std::uint32_t, std::string> rooms[] = {
        {64, "{ \"params\" : { \"table\" : { \"Area\" : [ 1, 2 ] } } }\n"},
        {12, "{ \"params\" "},
        {1, ""},
        {0, "xxx"}};
    for (const auto& [size, expected] : rooms) {
        std::strcpy(buffer, "xxx");
        VideoSynopsisRule rule = {};
        rule.szDetailRule = buffer;
        rule.dwDetailRuleSize = size;
        read(text, rule);
        EXPECT_EQ(buffer, expected) << size;
    }

    VideoSynopsisRule rule = {};
    rule.szDetailRule = std::strcpy(buffer, R"({"Area": [1, 2]})");
    rule.dwDetailRuleSize = sizeof buffer;
    EXPECT_THAT(written(rule), HasSubstr(R"("DetailRule" : { "Area" : [ 1, 2 ] })"));
    EXPECT_THAT(written(read(text, rule)), HasSubstr(R"("DetailRule" : { "Area" : [ 1, 2 ] })"));
    EXPECT_THAT(written(read("{}", rule)), HasSubstr(R"("DetailRule" : null)"));
    std::strcpy(buffer, R"({"a": 1})");
    rule.dwDetailRuleSize = 0; // only readers need it
    EXPECT_THAT(written(rule), HasSubstr(R"("DetailRule" : { "a" : 1 })"));
    std::strcpy(buffer, "");
    EXPECT_THAT(written(rule), HasSubstr(R"("DetailRule" : null)"));
    std::strcpy(buffer, "{Area"); // no JSON
    EXPECT_THAT(written(rule), Not(HasSubstr("DetailRule")));
}

TEST(SynopsisRule, TimesOfDay) {
    const std::pair<const char*, std::array<std::uint32_t, 3>> cases[] = {
        {"08:30:15", {8, 30, 15}},
        {"X-08:30:15", {8, 30, 15}},
        {"2016-01-01 08:30:15", {8, 30, 15}},
        {" 8 : 5 : 0 ", {8, 5, 0}},
        {"7:05", {7, 5, 0}},
        {"", {0, 0, 0}},
        {"-", {0, 0, 0}}};
    for (const auto& [text, expected] : cases) {
        DateTime time = {2026, 5, 6, 99, 99, 99};
        ParseSynopsisTimeOfDay(text, time);
        EXPECT_EQ((std::array{time.hour, time.minute, time.second}), expected) << text;
        EXPECT_EQ(time.year, 2026u);
    }
}

} // namespace
