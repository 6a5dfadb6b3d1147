#include "protocol/names/split_mode.h"
#include "protocol/names/split_words.h"

#include <gtest/gtest.h>

using namespace devcodec;

namespace {

TEST(SplitWords, ToNumbers) {
    struct Case {
        std::int32_t (*read)(std::string_view);
        std::string_view word;
        std::int32_t number;
    };
    const Case cases[] = {
        {StreamTypeFromText, "Auto", -1},      {StreamTypeFromText, "Main", 0},
        {StreamTypeFromText, "Multiplay", 6},  {StreamTypeFromText, "extra1", 0},
        {ProtocolTypeFromText, "Vireo3", 1},   {ProtocolTypeFromText, "Onvif", 2},
        {ProtocolTypeFromText, "onvif", 122},  {ProtocolTypeFromText, "HIKVISION", 128},
        {ProtocolTypeFromText, "nobody", 100},
    };
    for (const Case& c : cases) EXPECT_EQ(c.read(c.word), c.number) << c.word;
}

TEST(SplitWords, FromNumbers) {
    const std::pair<std::int32_t, std::string_view> streams[] = {
        {INT32_MIN, "Auto"}, {-1, "Auto"}, {0, "Main"},        {4, "@"},
        {6, "Multiplay"},    {7, "Auto"},  {INT32_MAX, "Auto"}};
    for (const auto& [type, word] : streams) EXPECT_EQ(StreamTypeToText(type), word) << type;

    const std::pair<std::int32_t, std::string_view> protocols[] = {
        {0, "Vireo2"}, {9, "SdpPush"},   {10, ""},       {99, ""},
        {-1, ""},      {100, "Private"}, {122, "Onvif"}, {356, "Private"}};
    for (const auto& [type, word] : protocols) EXPECT_EQ(ProtocolTypeToText(type), word) << type;

    EXPECT_EQ(wordOf(8, OsdTypeNames), "DateWeekTime");
    EXPECT_EQ(wordOf(9, OsdTypeNames), "Text");
    EXPECT_EQ(wordOf(-1, DefinitionNames), "Standard");
}

TEST(SplitWords, ModesStayInsideTheirRange) {
    EXPECT_EQ(SplitModeFromText("CompositeSplit2147483647"), INT32_MAX);
    EXPECT_EQ(SplitModeFromText("CompositeSplit99999999999999999999999"), INT32_MAX);
    EXPECT_EQ(SplitModeFromText("Split-99999999999"), INT32_MIN);
    EXPECT_EQ(SplitModeFromText("Free 4x"), 2004);
}

} // namespace
