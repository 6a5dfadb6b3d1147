/*
 * Checks lookups between names and numbers in a table, and from a word to its index in a list.
 * Table rows are searched in order, so the first match wins, and a miss gives back the caller's
 * fallback.
 */
#include "utils/name_table.h"
#include "utils/names.h"

#include <gtest/gtest.h>

using namespace devcodec;

namespace {

constexpr CodedName rows[] = {{1, "one"}, {2, "Two"}, {2, "zwei"}, {5, "one"}, {900, "TWO"}};

TEST(NameTable, FindsTheFirstOfEqualNamesAndCodes) {
    constexpr NameTable exact(rows);
    EXPECT_EQ(exact.code("one", 7), 1);
    EXPECT_EQ(exact.code("TWO", 7), 900);
    EXPECT_EQ(exact.code("two", 7), 7);
    EXPECT_EQ(exact.code("", 7), 7);
    EXPECT_EQ(exact.name(2), "Two");
    EXPECT_EQ(exact.name(900), "TWO");
    EXPECT_EQ(exact.name(3, "none"), "none");
    EXPECT_EQ(exact.name(901, "none"), "none");

    constexpr NameTable anyCase(rows, Letters::anyCase);
    // With case ignored the second row already matches, so the result is 2 and not the 900 that
    // exact letters found.
    EXPECT_EQ(anyCase.code("tWO", 7), 2);
    EXPECT_EQ(anyCase.code("tWO ", 7), 7);
}

TEST(Names, WordsInAnyCase) {
    constexpr std::string_view names[] = {"", "Appear", "Move", "move"};
    EXPECT_EQ(TextToEnumNoCase("MOVE", names), 2u);
    EXPECT_EQ(TextToEnumNoCase("Mov", names), 0u);
    // A miss is index 0 unless pastEnd asks for the length of the list, here 4.
    EXPECT_EQ(TextToEnumNoCase("Mov", names, UnknownWord::pastEnd), 4u);
}

} // namespace
