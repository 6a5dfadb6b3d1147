#include "utils/hex.h"

#include <gtest/gtest.h>

using namespace devcodec;

namespace {

TEST(Hex, ConvertsBothWays) {
    const std::string_view bytes("\x00\xff\x4a\x1f", 4);
    EXPECT_EQ(hex::encode(bytes), "00ff4a1f");
    EXPECT_EQ(hex::encode(bytes, hex::Letters::upper), "00FF4A1F");
    EXPECT_EQ(hex::decode("00fF4a1F"), bytes);
    EXPECT_EQ(hex::decode(""), "");
}

TEST(Hex, TakesNothingButPairsOfDigits) {
    for (const char* text : {"4", "4a4", "4g", "g4", "4 ", "0x4a", "4@", "4`", "/0", ":0", "\xe1\xe2"})
        EXPECT_EQ(hex::decode(text), std::nullopt) << text;
}

} // namespace
