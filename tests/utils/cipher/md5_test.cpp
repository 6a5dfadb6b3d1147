/*
 * Checks MD5 over whole texts, a stream of pieces and files, against fixed digests. One Md5Hasher
 * serves several messages in turn, so the order of its calls matters in the second test.
 */
#include "utils/cipher/md5.h"

#include <fstream>
#include <gtest/gtest.h>

using namespace devcodec;

namespace {

TEST(Md5, DigestsWholeTexts) {
    std::string blocks;
    for (int i = 0; i < 16; ++i) blocks += "abcd";
    const std::pair<std::string_view, const char*> cases[] = {
        {"", "d41d8cd98f00b204e9800998ecf8427e"},
        {"abc", "900150983cd24fb0d6963f7d28e17f72"},
        {blocks, "386f81fd57366030ae7ea0392a2c87ae"},
        {{"\0", 1}, "93b885adfe0da089cdf634904fd59f71"},
    };
    for (const auto& [text, digest] : cases) EXPECT_EQ(Md5OfString(text), digest);
}

TEST(Md5, DigestsOneMessageAfterAnother) {
    const std::string million(1'000'000, 'a');
    const std::string_view rest = million;
    // Sizes just below, at and above MD5's block of 64 bytes. The empty piece moves i on but not
    // from, so the loop still ends.
    constexpr std::size_t pieces[] = {1, 63, 64, 65, 0, 4096};
    Md5Hasher hasher;
    for (std::size_t from = 0, i = 0; from < rest.size(); from += pieces[i++ % 6])
        hasher.update(rest.substr(from, pieces[i % 6]));
    EXPECT_EQ(hasher.hexDigest(), "7707d6ae4e027c70eea2a935c2296f21");
    // An empty update after a digest starts no new message, so the result stays; the update with
    // ab below does start one.
    hasher.update("");
    EXPECT_EQ(hasher.hexDigest(), "7707d6ae4e027c70eea2a935c2296f21");

    hasher.update("ab");
    hasher.update("c");
    EXPECT_EQ(hasher.digest()[0], 0x90);
    hasher.update("lost");
    hasher.reset();
    EXPECT_EQ(hasher.hexDigest(), Md5OfString(""));
}

TEST(Md5, DigestsFiles) {
    const std::string path = testing::TempDir() + "devcodec-md5-test";
    // The temporary stream closes at the end of the statement, so the bytes are in the file before
    // it is read.
    std::ofstream(path, std::ios::binary) << std::string(1'000'000, 'a');
    // Files give upper-case digits, Md5OfString and the hasher lower-case ones.
    EXPECT_EQ(Md5OfFile(path), "7707D6AE4E027C70EEA2A935C2296F21");
    std::ofstream(path, std::ios::trunc).close();
    EXPECT_EQ(Md5OfFile(path), "D41D8CD98F00B204E9800998ECF8427E");
    std::filesystem::remove(path);
    EXPECT_EQ(Md5OfFile(path), std::nullopt);
    EXPECT_EQ(Md5OfFile(testing::TempDir()), std::nullopt) << "a folder can be opened, but not read";
}

TEST(Md5, MakesShortCodes) {
    EXPECT_EQ(Md5ShortCode(""), "tlJwpbo6");
    EXPECT_EQ(Md5ShortCode("abc"), "LkM7s2Ht");
}

} // namespace
