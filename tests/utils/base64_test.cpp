/*
 * Checks base64::encode and base64::decode against fixed pairs, then what decode makes of text
 * that is cut short, holds foreign characters or is broken into lines.
 */
#include "utils/base64.h"

#include <gtest/gtest.h>

using namespace devcodec;

namespace {

TEST(Base64, ConvertsBothWays) {
    const std::pair<std::string_view, std::string_view> cases[] = {
        {"", ""},
        {"f", "Zg=="},
        {"fo", "Zm8="},
        {"foo", "Zm9v"},
        {"foob", "Zm9vYg=="},
        {"fooba", "Zm9vYmE="},
        {"foobar", "Zm9vYmFy"},
        {{"\0\xff\xfe", 3}, "AP/+"},
    };
    for (const auto& [bytes, text] : cases) {
        EXPECT_EQ(base64::encode(bytes), text);
        EXPECT_EQ(base64::decode(text), bytes);
    }
}

TEST(Base64, DecodesUpToTheFirstStrangeCharacter) {
    // A lone character left over carries 6 bits, too few for a byte, so Zm9vY gives just foo.
    const std::pair<std::string_view, std::string_view> cases[] = {
        {"Zg", "f"},          {"Zm8", "fo"},      {"Zm9vY", "foo"}, {"Z", ""},
        {"Zm9v Zm9v", "foo"}, {"Zm8=Zm9v", "fo"}, {"\xc3", ""},
    };
    for (const auto& [text, bytes] : cases) EXPECT_EQ(base64::decode(text), bytes) << text;
}

TEST(Base64, DecodesTextsThatAreBrokenIntoLines) {
    // With Strange::absent even a = in the middle is skipped, where the default stops: Zm8=Zm9v
    // above gives only fo.
    for (const char* text : {"Zm9vYmFy", "Zm9v\r\nYmFy\r\n", " Z m 9 v=YmFy=="})
        EXPECT_EQ(base64::decode(text, base64::Strange::absent), "foobar") << text;
}

} // namespace
