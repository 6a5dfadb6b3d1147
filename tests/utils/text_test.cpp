/*
 * Checks the conversion of text between UTF-8, UTF-16 and the local code page, and the ways text
 * gets into fields of fixed size. The code page is set first and then governs the calls to
 * toLocal, toUtf8 and their UTF-16 counterparts. JSON documents serve as a source of text for a
 * heap and for bounded fields.
 */
#include "utils/heap.h"
#include "utils/json/document.h"
#include "utils/platform/code_page.h"
#include "utils/text.h"
#include "utils/utf16.h"

#include <cstring>
#include <gtest/gtest.h>

using namespace devcodec;

namespace {

// The code page outlasts a single test, so tests that change it share this fixture, whose TearDown
// sets it again after each one.
class CodePage : public testing::Test {
protected:
    void TearDown() override { platform::setCodePage(""); }
};

TEST_F(CodePage, CutsAfterTheLastWholeCharacter) {
    struct Case {
        const char* codePage;
        const char* utf8;
        const char* expected; // in a field of 6 bytes
    };
    // Five bytes are left beside the NUL. In UTF-8 "ab" and one Chinese character fill them
    // exactly, while after "abcd" the next character would need three and is dropped whole. In GBK
    // such a character takes two bytes, so two of them fit. What the page can't express becomes a
    // question mark.
    const Case cases[] = {
        {"UTF-8", "abcde", "abcde"},
        {"UTF-8", "abcdef", "abcde"},
        {"UTF-8", "ab\u4e2d\u6587", "ab\u4e2d"},
        {"UTF-8", "abcd\u4e2d", "abcd"},
        {"GBK", "\u4e2d\u6587\u5b57", "\xd6\xd0\xce\xc4"},
        {"GBK", "a\u4e2d\u6587\u5b57", "a\xd6\xd0\xce\xc4"},
        {"ISO-8859-1", "\u00e9\u4e2dx", "\xe9?x"},
    };
    for (const Case& c : cases) {
        SCOPED_TRACE(c.utf8);
        platform::setCodePage(c.codePage);
        char field[6];
        // Without this fill a missing terminator could go unnoticed.
        std::memset(field, 'x', sizeof field);
        text::toLocal(c.utf8, field);
        EXPECT_STREQ(field, c.expected);
        EXPECT_EQ(field[5], '\0');
    }
}

TEST_F(CodePage, GivesBackWhatWasRead) {
    const std::string_view text = "Eingang \u4e2d\u6587 \u20ac";
    for (const char* page : {"UTF-8", "GB18030", "no-such-encoding"}) {
        platform::setCodePage(page);
        EXPECT_EQ(text::toUtf8(text::toLocal(text)), text) << page;
    }
    platform::setCodePage("CP1258"); // an accent may follow the last letter
    // A decoder for this page may hold back a letter until it knows whether an accent follows, so
    // the last byte shows that the held letter was handed over at the end of the text.
    for (const char* vietnamese : {"C\u1ed5ng A", "B\u00e0"})
        EXPECT_EQ(text::toUtf8(text::toLocal(vietnamese)).back(), vietnamese[std::strlen(vietnamese) - 1]);
}

TEST_F(CodePage, ConvertsUtf16) {
    const std::u16string_view text = u"Eingang \u4e2d \u20ac \U0001F6AA";
    for (const char* page : {"UTF-8", "GB18030"}) {
        platform::setCodePage(page);
        EXPECT_EQ(text::toUtf16(text::fromUtf16(text)), text) << page;
    }
    platform::setCodePage("UTF-8");
    EXPECT_EQ(text::fromUtf16(text), "Eingang \u4e2d \u20ac \U0001F6AA");

    // The second unit is a low surrogate without a high one before it, and the other two are high
    // ones without a low one after them; each becomes one question mark.
    const char16_t halves[] = {'a', 0xDEAA, 0xD83D, 'b', 0xD83D};
    EXPECT_EQ(text::fromUtf16({halves, 5}), "a??b?");
    // Stray and missing continuation bytes, overlong forms, an encoded surrogate and values above
    // U+10FFFF each give one question mark for the whole sequence, and the b behind must survive.
    for (const char* wrong : {"\x80", "\xa2\x80", "\xc3", "\xe4\xb8", "\xc0\x80", "\xed\xa0\x80",
                              "\xf4\x90\x80\x80", "\xf9\x80\x80\x80", "\xff"})
        EXPECT_EQ(text::toUtf16(std::string("a") + wrong + "b"), u"a?b");
}

TEST_F(CodePage, KeepsWholeTextsInAHeap) {
    platform::setCodePage("GB18030");
    const auto document = json::Document::read(R"(["/\u0259\u0259\u0259", "", 5])"); // 4 bytes there, 2 here
    Heap heap;
    // The text grows from 7 bytes in UTF-8 to 13 in GB18030, so its length in the document is no
    // measure for the memory it needs.
    EXPECT_EQ(text::toUtf8(document.root()[0].text(heap)), "/\u0259\u0259\u0259");
    EXPECT_STREQ(document.root()[1].text(heap), "");
    // Null means that the value isn't a text, which keeps it apart from an empty text.
    EXPECT_EQ(document.root()[2].text(heap), nullptr);
}

TEST(WholeCharacters, AreWhatACutLeaves) {
    // Only a sequence that is begun but unfinished at the very end is dropped. Bytes that are
    // wrong in themselves, such as two lone continuation bytes, stay and are counted.
    const std::pair<const char*, std::size_t> cases[] = {
        {"", 0},
        {"ab", 2},
        {"ab\xe4", 2},
        {"ab\xe4\xb8", 2},
        {"ab\xe4\xb8\xad", 5},
        {"\xc3", 0},
        {"\xc3\xa9", 2},
        {"\xf0\x9f\x98", 0},
        {"\xf0\x9f\x98\x80", 4},
        {"\xe4z", 2},
        {"\x80\x80", 2},
        {"\xe4\x80\x80\x80\x80", 5},
    };
    for (const auto& [text, length] : cases) EXPECT_EQ(text::wholeCharacters(text).size(), length) << text;
}

TEST(TextField, IsClearedAndBounded) {
    const auto document = json::Document::read(R"({"Name": "abc", "Number": 12})");
    char field[8];
    std::memset(field, 'x', sizeof field);
    EXPECT_TRUE(document["Name"].text(field));
    EXPECT_EQ(std::string_view(field, 8), std::string_view("abc\0\0\0\0\0", 8));
    // A value of the wrong type also clears the field, so no text from the earlier read remains.
    EXPECT_FALSE(document["Number"].text(field));
    EXPECT_EQ(std::string_view(field, 8), std::string(8, '\0'));

    const char unterminated[3] = {'a', 'b', 'c'};
    // No NUL ends this array, so its size has to bound the text.
    EXPECT_EQ(text::field(unterminated), "abc");
}

} // namespace
