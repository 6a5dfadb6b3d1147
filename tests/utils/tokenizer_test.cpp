/*
 * Checks the splitting of text at a separator of one or more characters, with items read as text,
 * as numbers or copied into fixed fields. Further functions take just the first item, the text
 * between two marks, or a dotted pair of numbers packed into one word.
 */
#include "utils/tokenizer.h"

#include <gtest/gtest.h>

using namespace devcodec;

namespace {

TEST(Tokens, AreWhatStandsBetweenTheSeparators) {
    struct Case {
        std::string_view text, separator;
        std::vector<std::string_view> items;
        Blanks blanks = Blanks::trim;
    };
    // Separators at the ends or side by side give empty items, so n separators make n + 1 items.
    // An empty text or an empty separator gives none at all. Blanks are trimmed after the split,
    // so a blank item stays as an empty one.
    const Case cases[] = {
        {"a:b:c", ":", {"a", "b", "c"}},
        {"a:b:", ":", {"a", "b", ""}},
        {":a", ":", {"", "a"}},
        {"a::b", ":", {"a", "", "b"}},
        {":", ":", {"", ""}},
        {"abc", ":", {"abc"}},
        {"", ":", {}},
        {"abc", "", {}},
        {"a&&b&c&&", "&&", {"a", "b&c", ""}},
        {"aXbx", "X", {"a", "bx"}},
        {" a b\r\n,\t, c", ",", {"a b", "", "c"}},
        {" a ,\tb", ",", {" a ", "\tb"}, Blanks::keep},
    };
    for (const Case& c : cases) {
        const Tokens items(c.text, c.separator, c.blanks);
        EXPECT_EQ(std::vector(items.begin(), items.end()), c.items) << c.text;
    }
}

TEST(Tokens, ReadAsNumbers) {
    const Tokens items("12: 42abc :-7:+7:+-7:x:2147483648", ":", Blanks::keep);
    // Leading blanks and trailing letters are tolerated, as in " 42abc". A double sign, a word, a
    // value one above the 32-bit maximum and an index past the end all give 0.
    const std::int32_t numbers[] = {12, 42, -7, 7, 0, 0, 0, /* beyond the last */ 0};
    for (std::size_t i = 0; i < std::size(numbers); ++i) EXPECT_EQ(items.number(i), numbers[i]) << i;
    EXPECT_EQ(items[items.size()], "");
}

TEST(Tokens, FillFieldsOfTheCaller) {
    char fields[2][8];
    // Two fields take the first two of three items, and the result counts what was copied. Eight
    // bytes hold seven characters and a NUL, hence "front d".
    EXPECT_EQ(Tokens("front door&&gate&&yard", "&&").copyTo(fields), 2U);
    EXPECT_STREQ(fields[0], "front d");
    EXPECT_STREQ(fields[1], "gate");
    EXPECT_EQ(Tokens("", "&&").copyTo(fields), 0U);
}

TEST(Tokens, AreAlsoTakenOneByOne) {
    const auto [item, rest] = SplitFirstToken("a, b, c", ", ");
    EXPECT_EQ(item, "a");
    EXPECT_EQ(rest, "b, c");
    EXPECT_EQ(SplitFirstToken("abc", ", ").item, "abc");
    // Without a separator the whole text is the item and nothing remains.
    EXPECT_EQ(SplitFirstToken("abc", ", ").rest, "");

    EXPECT_EQ(ExtractBetween("<a>one</a><a>two</a>", "<a>", "</a>"), "one");
    // The end mark counts only behind the start mark, so the one in front doesn't match.
    EXPECT_EQ(ExtractBetween("</a><a>", "<a>", "</a>"), std::nullopt);
    EXPECT_EQ(ExtractBetween("one</a>", "<a>", "</a>"), std::nullopt);
}

TEST(Tokens, PairsOfNumbersAreWords) {
    // The first number goes into the upper 16 bits and the second into the lower: 2.1 gives
    // 0x20001. Without a dot the result is 0, even for "7".
    const std::pair<const char*, std::uint32_t> cases[] = {
        {"2.1", 0x20001}, {"2.1.5", 0x20001}, {"2.", 0x20000}, {"7", 0}, {"", 0}};
    for (const auto& [text, word] : cases) EXPECT_EQ(ParseDottedPair(text), word) << text;
}

} // namespace
