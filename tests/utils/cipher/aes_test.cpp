/*
 * Checks CCryptoUtilAES on two levels: Encrypt and Decrypt with mode and padding set by hand,
 * against fixed cipher texts, then EncryptBase64 and EncryptHex, which also hand out the AES key
 * wrapped with a device's RSA key. cipherFor builds the ciphers of the first level from the
 * constants at the top. On the second level rsaUnwrap plays the device and opens the wrap with the
 * private key. The wrap has random padding, so the tests look at the key inside, or compare two
 * wraps to tell a kept one from a new one.
 */
#include "utils/base64.h"
#include "utils/cipher/aes.h"
#include "utils/cipher/rsa_key.h"
#include "utils/hex.h"

#include <gtest/gtest.h>

using namespace devcodec;
using namespace devcodec::test;
using enum CipherMode;
using enum CipherPadding;

namespace {

std::string unhex(std::string_view text) { return hex::decode(text).value(); }

const std::string key = unhex("2b7e151628aed2a6abf7158809cf4f3c");
const std::string counting = unhex("000102030405060708090a0b0c0d0e0f");
// 5 bytes of text and 11 zeros fill one block of 16. Decrypt gives this back after zero padding in
// a block mode, because it can't tell such padding from data and leaves it in place.
const std::string zeroFilled = std::string("hello") + std::string(11, '\0');

CCryptoUtilAES cipherFor(CipherMode mode, CipherPadding padding = zeros, std::string_view withKey = key) {
    CCryptoUtilAES cipher;
    cipher.SetKey(withKey);
    cipher.SetIV(counting);
    cipher.SetMode(mode);
    cipher.SetPadding(padding);
    return cipher;
}

TEST(Aes, GivesTheKnownAnswers) {
    const std::string blocks = unhex("6bc1bee22e409f96e93d7e117393172aae2d8a571e03ac9c9eb76fac45af8e51");
    const std::string block = unhex("00112233445566778899aabbccddeeff");
    const std::string longKey = unhex("000102030405060708090a0b0c0d0e0f101112131415161718191a1b1c1d1e1f");
    // The keys of 16, 24 and 32 bytes are views of the front of longKey, which therefore has to
    // outlive the table.
    const auto keyOf = [&](std::size_t size) { return std::string_view(longKey).substr(0, size); };
    struct {
        CipherMode mode;
        CipherPadding padding;
        std::string_view key, data;
        const char* cipherText;
        std::string_view back;
    } const cases[] = {
        {ecb, none, key, blocks, "3ad77bb40d7a3660a89ecaf32466ef97f5d3d58503b9699de785895a96fdbaaf", blocks},
        {cbc, none, key, blocks, "c7149b7908a8a87ed23947a6170243934e046d3a8679f981564424fabe89522c", blocks},
        {ofb, none, key, blocks, "3b3fd92eb72dad20333449f8e83cfb4a7789508d16918f03f53c52dac54ed825", blocks},
        {ecb, zeros, key, "hello", "ea7b36cdb400b71fabb48f9d45354075", zeroFilled},
        {ecb, pkcs7, key, "hello", "54116e8bb5470e432b4a6debc243a7ec", "hello"},
        {ecb, byMode, key, "hello", "54116e8bb5470e432b4a6debc243a7ec", "hello"},
        {ecb, oneAndZeros, key, "hello", "4efef3da4de6b630a158da88aa47ddaa", "hello"},
        {ofb, zeros, key, "hello", "389b0ba0f6", "hello"},
        {ofb, byMode, key, "hello", "389b0ba0f6", "hello"},
        {ecb, zeros, keyOf(16), block, "69c4e0d86a7b0430d8cdb78070b4c55a", block},
        {ecb, zeros, keyOf(24), block, "dda97ca4864cdfe06eaf70a0ec0d7191", block},
        {ecb, zeros, keyOf(32), block, "8ea2b7ca516745bfeafc49904b496089", block},
    };
    // OFB needs no whole blocks, so its 5 bytes of text give 5 bytes of cipher text even with
    // zeros as padding. byMode gives what pkcs7 gives in ECB and adds nothing in OFB.
    for (const auto& [mode, padding, withKey, data, cipherText, back] : cases) {
        const CCryptoUtilAES cipher = cipherFor(mode, padding, withKey);
        const std::string expected = unhex(cipherText);
        EXPECT_EQ(cipher.Encrypt(data), expected) << cipherText;
        EXPECT_EQ(cipher.Decrypt(expected), back) << cipherText;
        EXPECT_EQ(cipher.DecryptHex(cipherText), back) << cipherText;
        // The line end behind the Base64 text must not disturb the decoding.
        EXPECT_EQ(cipher.DecryptBase64(base64::encode(expected) + "\r\n"), back) << cipherText;
    }
}

TEST(Aes, GivesNothingForWhatDoesNotFit) {
    const CCryptoUtilAES good = cipherFor(ecb, pkcs7);
    // Lengths of 0, 15 and 16 bytes: the first two are no whole number of blocks to decrypt, the
    // last is one but fails on its content.
    for (const std::string_view cipherText :
         {std::string_view(), std::string_view(key).substr(1), std::string_view(key)}) // no padding inside
        EXPECT_EQ(good.Decrypt(cipherText), std::nullopt) << cipherText.size();
    // An empty text, an odd count of 31 digits, and 32 characters of which the last is no hex
    // digit.
    for (const char* text : {"", "54116e8bb5470e432b4a6debc243a7e", "54116e8bb5470e432b4a6debc243a7eg"})
        EXPECT_EQ(good.DecryptHex(text), std::nullopt) << text;
    for (const char* text : {"", "=", "?!"}) EXPECT_EQ(good.DecryptBase64(text), std::nullopt) << text;
    // Empty data is refused even though PKCS7 could fill a block for it; EncryptBase64 treats it
    // differently, as a later test shows.
    EXPECT_EQ(good.Encrypt(""), std::nullopt);

    // Both directions have to fail. Decrypt gets 16 bytes, a whole block, so that its length isn't
    // the reason.
    const auto refuses = [](const CCryptoUtilAES& cipher) {
        return !cipher.Encrypt("hello") && !cipher.Decrypt(counting);
    };
    for (const char* wrong : {"", "ten bytes.", "one byte more than 32 and so too long"})
        EXPECT_TRUE(refuses(cipherFor(ecb, pkcs7, wrong))) << wrong;
    // OFB takes zeros and byMode, as the known answers show, but not an explicit PKCS7.
    EXPECT_TRUE(refuses(cipherFor(ofb, pkcs7)));
    EXPECT_TRUE(refuses(cipherFor(ecb, CipherPadding{77})));
    // Without padding the data must fill whole blocks, and 5 bytes don't.
    EXPECT_EQ(cipherFor(ecb, none).Encrypt("hello"), std::nullopt);
    // OFB depends on the IV, so one of 15 bytes instead of 16 makes the cipher unusable.
    CCryptoUtilAES shortIV = cipherFor(ofb);
    shortIV.SetIV("15 bytes are no");
    EXPECT_TRUE(refuses(shortIV));
}

TEST(Aes, SealsDataForADevice) {
    // Flags choose name, mode and wrap together. The lowest bit changes nothing, and 4 outranks 2:
    // 7, which is 4 + 2 + 1, gives the same as 4.
    struct {
        std::uint32_t flags;
        const char* name;
        CipherMode mode;
        bool oaep;
    } const cases[] = {{0, "AES-128", ecb, false},  {1, "AES-128", ecb, false}, {2, "RPAC-128", cbc, false},
                       {3, "RPAC-128", cbc, false}, {4, "ROAE-128", ecb, true}, {7, "ROAE-128", ecb, true}};
    for (const auto& [flags, name, mode, oaep] : cases) {
        CCryptoUtilAES cipher(flags);
        cipher.SetKey(key);
        cipher.SetMode(ofb); // counts for Encrypt and Decrypt alone
        const auto sealed = cipher.EncryptBase64("hello", rsaModulus, rsaExponent);
        ASSERT_TRUE(sealed) << flags;
        EXPECT_EQ(sealed->algorithm, name);
        EXPECT_EQ(rsaUnwrap(sealed->encryptedKey, oaep), key) << flags;
        // No IV is set on this cipher, yet flags 2 and 3 expect the CBC text that cipherFor makes
        // with counting as its IV. Sealing thus has to use those 16 bytes by itself.
        EXPECT_EQ(sealed->cipherText, base64::encode(cipherFor(mode).Encrypt("hello").value())) << flags;
        EXPECT_EQ(AesDecryptWithKey(sealed->cipherText, key, flags), zeroFilled) << flags;

        const auto digits = cipher.EncryptHex("hello", rsaModulus, rsaExponent);
        ASSERT_TRUE(digits) << flags;
        // DecryptHex follows the flags here although the mode was set to OFB, so the zeros of the
        // block mode come back too. In the first test, where the cipher is built without flags, it
        // follows the mode that was set.
        EXPECT_EQ(cipher.DecryptHex(digits->cipherText), zeroFilled) << flags;
        // Wrapping again would give other digits because of the random padding, so equal texts
        // prove that the wrap was kept.
        EXPECT_EQ(digits->encryptedKey, sealed->encryptedKey) << "it is wrapped once";
    }
}

TEST(Aes, SealsNothingWithoutAWrappedKey) {
    CCryptoUtilAES cipher;
    cipher.SetKey(key);
    EXPECT_FALSE(cipher.EncryptBase64("hello", "", rsaExponent));
    EXPECT_FALSE(cipher.EncryptBase64("hello", rsaModulus, ""));
    EXPECT_FALSE(cipher.EncryptHex("hello", "no modulus", rsaExponent));

    // Unlike Encrypt, sealing accepts empty data: the cipher text is empty and the wrapped key is
    // still delivered.
    const auto sealed = cipher.EncryptBase64("", rsaModulus, rsaExponent);
    ASSERT_TRUE(sealed) << "empty data still tells the key";
    EXPECT_EQ(sealed->cipherText, "");
    EXPECT_EQ(rsaUnwrap(sealed->encryptedKey), key);

    // The cipher holds a wrap from the call above. Clearing the key must make that unusable as
    // well, or this call would succeed.
    cipher.SetKey("");
    EXPECT_FALSE(cipher.EncryptBase64("", rsaModulus, rsaExponent));
}

// A device could not read what comes with the wrap of another key, for another device or of another kind.
TEST(Aes, NeverSendsAnOldWrap) {
    CCryptoUtilAES cipher(flagAES);
    // A failed sealing becomes an empty text, which matches none of the keys expected below.
    const auto wrap = [&](const char* exponent = rsaExponent) {
        const auto sealed = cipher.EncryptHex("hello", rsaModulus, exponent);
        return sealed ? sealed->encryptedKey : "";
    };
    cipher.SetKey(key);
    const std::string first = wrap();
    cipher.SetKey(counting);
    EXPECT_EQ(rsaUnwrap(wrap()), counting);
    // The kept wrap has PKCS #1 v1.5 padding. Had it survived the change of flags, opening it as
    // OAEP would give "no padding" instead of the key.
    cipher.SetFlags(flagROAE);
    EXPECT_EQ(rsaUnwrap(wrap(), true), counting);
    cipher.SetFlags(flagAES);
    const std::string wrapped = wrap();
    // The private exponent in rsa_key.h doesn't fit the public exponent 3, so this wrap can't be
    // opened here; that it differs shows that the kept one wasn't used.
    EXPECT_NE(wrap("3"), wrapped);

    // A wrap given by the caller outlasts a change of key, which a wrap made by the cipher does
    // not. Setting an empty one brings back the cipher's own wrapping.
    cipher.SetEncryptedKey("wrapped by the caller");
    cipher.SetKey(key);
    EXPECT_EQ(wrap(), "wrapped by the caller");
    cipher.SetEncryptedKey("");
    EXPECT_EQ(rsaUnwrap(wrap()), key);
    // The key is the same as for the first wrap, but a change of key in between has dropped that
    // one, and the new padding makes the digits differ.
    EXPECT_NE(wrap(), first);
}

} // namespace
