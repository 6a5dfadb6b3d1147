/*
 * Checks how device JSON turns into nesting depths, bounded integers, enumeration values and range
 * records, and what is written back from them. The depth tests only read, while the range tests
 * read a value, convert it and write it again, so that a key that is lost or invented shows up.
 */
#include "protocol/convert/ranges.h"

#include <gtest/gtest.h>

using namespace devcodec;

namespace {

TEST(ArrayDepth, TellsRecordsFromLists) {
    const std::pair<std::string, int> cases[] = {
        {"null", -1},       {"{}", 0},           {"[]", 0},         {"[{}]", 1}, {"[{}, 5]", 1},
        {"[[1], 7]", 1},    {"[[{}], [{}]]", 2}, {"[null, {}]", 1}, // the first channel has no settings
        {"[null, [1]]", 2}, {"[[], [{}]]", 2},                      // the first channel has no rules
        {"[[], []]", 2},    {"[null, null]", 1},
    };
    for (const auto& [text, depth] : cases) {
        SCOPED_TRACE(text);
        EXPECT_EQ(ArrayDepth(json::Document::read(text).root()), depth);
    }
}

TEST(ArrayDepth, FindsTheOneChannelBetweenItsSamples) {
    std::string text = "[null";
    // Forty items with the only list at index 5. The first and the last item are both null, so a
    // depth taken from either of them alone would miss it.
    for (int i = 1; i < 40; ++i) text += i == 5 ? ",[{}]" : ",null";
    EXPECT_EQ(ArrayDepth(json::Document::read(text + "]").root()), 2);
}

TEST(Ranges, TakeIntegersInsideTheirLimits) {
    struct Case {
        const char* text;
        int inRange; // 1 to 5, else 7
        std::uint32_t place;
        int enum4;
    };
    // The third column is an index into numbers, so 3 is one past its end: "5" is found at 2,
    // while "6" isn't listed and gives 3. A string and null give 0 instead.
    const Case cases[] = {{"3", 3, 1, 3},    {"5", 5, 2, -1},    {"0", 7, 0, 0},
                          {"6", 7, 3, -1},   {"3.0", 7, 1, 3},   {"-1", 7, 3, -1},
                          {"true", 7, 3, 1}, {"\"3\"", 7, 0, 0}, {"null", 7, 0, -1}};
    const std::uint32_t numbers[] = {0, 3, 5};
    for (const Case& c : cases) {
        SCOPED_TRACE(c.text);
        const auto document = json::Document::read(c.text);
        EXPECT_EQ(GetJsonIntInRange(document.root(), 1, 5, 7), c.inRange);
        EXPECT_EQ(IntToEnum(document.root(), numbers, UnknownWord::pastEnd), c.place);
        // No case expects 7, so a number that ParseEnum4 left untouched would fail.
        std::int32_t number = 7;
        ParseEnum4(document.root(), number);
        EXPECT_EQ(number, c.enum4);

        json::Document written;
        PacketEnum4(written.build(), number);
        EXPECT_EQ(written.root().present(), number >= 0);
    }
}

TEST(Ranges, KeepWhatTheDeviceGives) {
    const char* const cases[][2] = {
        {R"({"Max": 99.5, "Min": -3e9})", "{ \"Max\" : 99, \"Min\" : 0 }\n"},
        {R"({"Max": 1, "Min": 0, "Step": 2, "Default": 0})",
         "{ \"Default\" : 0, \"Max\" : 1, \"Min\" : 0, \"Step\" : 2 }\n"},
    };
    // In the first text 99.5 loses its fraction, and -3e9, which is below the smallest int32,
    // becomes 0. The second has zeros that must still be written, since they were present.
    for (const auto& [text, whole] : cases) {
        SCOPED_TRACE(text);
        const auto caps = json::Document::read(text);
        FloatRange range;
        EXPECT_TRUE(ParseFloatRange(caps.root(), range));
        json::Document integers, reals;
        EXPECT_TRUE(PacketIntRange(range, integers.build()));
        EXPECT_EQ(json::write(integers.root()), whole);
        EXPECT_TRUE(PacketFloatRange(range, reals.build()));
        EXPECT_EQ(reals["Max"].real(), caps["Max"].real());
        EXPECT_EQ(reals["Min"].real(), caps["Min"].real());
        EXPECT_EQ(reals["Step"].present(), caps["Step"].present());
    }

    FFCPeriodCaps period;
    EXPECT_TRUE(
        ParseFFCPeriodCaps(json::Document::read(R"({"MaxN": 1, "MaxP": 2, "Min": 3})").root(), period));
    EXPECT_EQ(period.nMaxP, 2);
    EXPECT_EQ(period.nMin, 3);
    EXPECT_EQ(period.nStep, 0);
}

} // namespace
