/*
 * Checks DigestOf for SHA-256 and SM3 against fixed digests, and that a text handed over in pieces
 * gives the digest of the whole.
 */
#include "utils/cipher/digest.h"
#include "utils/hex.h"

#include <gtest/gtest.h>

using namespace devcodec;

namespace {

TEST(Digest, GivesTheKnownAnswers) {
    std::string blocks;
    // 16 times 4 bytes make 64, one full block of both digests, so their padding needs a block of
    // its own.
    for (int i = 0; i < 16; ++i) blocks += "abcd";
    struct Case {
        std::string_view text;
        const char* sha256;
        const char* sm3;
    };
    const Case cases[] = {
        {"", "e3b0c44298fc1c149afbf4c8996fb92427ae41e4649b934ca495991b7852b855",
         "1ab21d8355cfa17f8e61194831e81a8f22bec8c728fefb747ed035eb5082aa2b"},
        {"abc", "ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad",
         "66c7f0f462eeedd9d1f2d46bdc10e4e24167c4875cf2f7a2297da02b8f4ba8e0"},
        {blocks, "625b41490b883891943c5fa54ad45d7c900b9b6e91e159334e320b1f5215a209",
         "debe9ff92275b8a138604889c18e5a4d6fdb70e5387e5765293dcba39c0c5732"},
    };
    for (const auto& [text, sha256, sm3] : cases) {
        // abc is split into a and bc; for the empty text both pieces are empty.
        const std::string_view first = text.substr(0, 1), rest = text.substr(first.size());
        EXPECT_EQ(hex::encode(DigestOf(DigestKind::sha256, {first, rest})), sha256) << text;
        EXPECT_EQ(hex::encode(DigestOf(DigestKind::sm3, {text})), sm3) << text;
    }
}

} // namespace
