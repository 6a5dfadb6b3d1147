/*
 * Checks a reader and a writer of numbers that follow patterns in the style of scanf and printf.
 * The reader fills either a span of 32-bit numbers or separate fields of different integer types,
 * and tells whether all of them were read. The writer is compared with snprintf.
 */
#include "utils/scan.h"

#include <gtest/gtest.h>

using namespace devcodec;

namespace {

TEST(Scan, FollowsTheRulesOfFormattedInput) {
    struct Case {
        const char* text;
        const char* pattern;
        bool all;
        int a, b, c; // 7 when nothing is read into them
    };
    // A width limits the characters taken, sign included: "-123" with two widths of 2 gives -1 and
    // 23 and leaves nothing for the third number. In "123:4:5" the 3 stands where a colon must be,
    // so reading stops after 12. Blanks are skipped before a number but not before a colon.
    const Case cases[] = {
        {"1920x1080", "%dx%d", true, 1920, 1080, 7},
        {"12:34:56 and more", "%02d:%02d:%02d", true, 12, 34, 56},
        {"1:2:3", "%02d:%02d:%02d", true, 1, 2, 3},
        {" 1: 2:\t3", "%02d:%02d:%02d", true, 1, 2, 3},
        {"123:4:5", "%02d:%02d:%02d", false, 12, 7, 7},
        {"12 :4:5", "%02d:%02d:%02d", false, 12, 7, 7},
        {"20260506", "%04d%02d%02d", true, 2026, 5, 6},
        {"-5:+6:-7", "%02d:%02d:%02d", true, -5, 6, -7},
        {"-123", "%02d%02d%d", false, -1, 23, 7},
        {"1  \n 2", "%d %d", true, 1, 2, 7},
        {"1-2", "%d %d", true, 1, -2, 7},
        {"+-1", "%d", false, 7, 7, 7},
        {"-", "%d", false, 7, 7, 7},
        {"", "%d", false, 7, 7, 7},
        {"2147483647,-2147483648", "%d,%d", true, INT32_MAX, INT32_MIN, 7},
        {"1,2147483648", "%d,%d", false, 1, 7, 7},
    };
    for (const Case& c : cases) {
        SCOPED_TRACE(c.text);
        std::int32_t numbers[] = {7, 7, 7};
        const std::string_view pattern = c.pattern;
        // Each conversion has one percent sign, so this count is the number of values the pattern
        // wants.
        const auto wanted = static_cast<std::size_t>(std::count(pattern.begin(), pattern.end(), '%'));
        EXPECT_EQ(scan(c.text, pattern, std::span(numbers).first(wanted)), c.all);
        // Numbers read before a failure stay, and those after it keep their 7.
        EXPECT_EQ(numbers[0], c.a);
        EXPECT_EQ(numbers[1], c.b);
        EXPECT_EQ(numbers[2], c.c);
    }
}

TEST(Scan, FillsFieldsOfTheirOwnTypes) {
    std::uint16_t width = 0;
    std::int64_t height = 0;
    EXPECT_TRUE(scan("1920x-1", "%dx%d", width, height));
    EXPECT_EQ(width, 1920);
    EXPECT_EQ(height, -1);
}

TEST(Print, WritesLikeFormattedOutput) {
    const std::int32_t lists[][3] = {{1, 2, 3}, {-1, -2, -3}, {12345, 0, INT32_MAX}, {INT32_MIN, 10, 99}};
    for (const auto& [a, b, c] : lists) {
        char expected[64], buffer[64];
        std::snprintf(expected, sizeof expected, "%04d-%02d %d.", a, b, c);
        const std::int32_t numbers[] = {a, b, c};
        EXPECT_EQ(print(buffer, "%04d-%02d %d.", numbers), expected);
        // A buffer that is too small gets the first characters only, here three, and the result's
        // length says where they end, without room for a NUL.
        EXPECT_EQ(print(std::span(buffer).first(3), "%04d-%02d %d.", numbers), std::string(expected, 3));
    }
}

} // namespace
