/*
 * Checks the way from a device's stated abilities to a cipher: ParseEncryptCaps picks family,
 * flags, padding and the two parts of the public key, and CreateCryptoUtil builds the cipher from
 * family and flags. The caller sets the padding and the key itself and passes the parts on when it
 * seals. The first test walks this whole way, the others look at single choices and refusals.
 */
#include "utils/base64.h"
#include "utils/cipher/capabilities.h"
#include "utils/cipher/rsa_key.h"

#include <gtest/gtest.h>

using namespace devcodec;
using namespace devcodec::test;

namespace {

TEST(EncryptCaps, LeadToACipherThatTheDeviceUnderstands) {
    EncryptCaps caps;
    caps.key = {"RSA", std::string("N:") + rsaModulus + ", E:" + rsaExponent};
    // RPAC wins over AES although it is listed later and in lower case.
    caps.ciphers = {"AES", "rpac", "DES"};
    caps.paddings = {"ZERO", "PKCS7"};
    const auto choice = ParseEncryptCaps(caps);
    ASSERT_TRUE(choice);
    const auto cipher = CreateCryptoUtil(choice->family, choice->flags);
    cipher->SetPadding(choice->padding);
    cipher->SetKey("0123456789abcdef");
    const auto sealed = cipher->EncryptBase64("hello", choice->partA, choice->partB);
    ASSERT_TRUE(sealed);
    EXPECT_EQ(sealed->algorithm, "RPAC-128");
    EXPECT_EQ(rsaUnwrap(sealed->encryptedKey), "0123456789abcdef");
    // No zeros follow the text, so PKCS7 was chosen over ZERO, the first in the list.
    EXPECT_EQ(cipher->DecryptBase64(sealed->cipherText), "hello");
    EXPECT_EQ(CreateCryptoUtil(CipherFamily{2}, 0), nullptr);
}

TEST(EncryptCaps, TakeTheSelectedKey) {
    EncryptCaps caps;
    caps.key = {"RSA", "N:C0FFEE,E:010001"};
    // Two keys share the name SM; the first one, with AA, is expected.
    caps.otherKeys = {{"DSA", "P:1,Q:2"}, {"SM", "X:AA,Y:BB"}, {"SM", "X:CC,Y:DD"}};
    caps.ciphers = {"SM4_OFB_NOPADDING", "roae"};
    caps.paddings = {"pkcs7"};
    struct {
        const char* selected;
        CipherFamily family;
        std::uint32_t flags;
        // An empty selection means caps.key, as does its own name RSA. Selecting SM changes the
        // family too, and the flags then come from the SM4 entry instead of roae.
        const char* partA;
    } const cases[] = {{"", CipherFamily::aes, 4, "C0FFEE"},
                       {"RSA", CipherFamily::aes, 4, "C0FFEE"},
                       {"SM", CipherFamily::sm, 2, "AA"}};
    for (const auto& [selected, family, flags, partA] : cases) {
        caps.selectedAlgorithm = selected;
        const auto choice = ParseEncryptCaps(caps);
        ASSERT_TRUE(choice) << selected;
        EXPECT_EQ(choice->family, family) << selected;
        EXPECT_EQ(choice->flags, flags) << selected;
        EXPECT_EQ(choice->partA, partA) << selected;
        EXPECT_EQ(choice->padding, CipherPadding::zeros) << "names of paddings keep their case";
    }
    // DSA is refused although a key of that name is listed, sm because names of keys keep their
    // case, and ECC because no key has that name.
    for (const char* selected : {"DSA", "sm", "ECC"}) {
        caps.selectedAlgorithm = selected;
        EXPECT_FALSE(ParseEncryptCaps(caps)) << selected;
    }
}

TEST(EncryptCaps, NeedAPublicKeyOfTwoParts) {
    EncryptCaps caps;
    // Exactly two parts, split by a comma, each with a single colon: "N:1,E" lacks the second
    // colon, "N:1:2,E:3" has one too many.
    for (const char* parts : {"", "N:1", "N:1,E", "N:1,E:2,F:3", "N:1:2,E:3", "N:1;E:2"}) {
        caps.key = {"RSA", parts};
        EXPECT_FALSE(ParseEncryptCaps(caps)) << parts;
    }
    caps.key = {"rsa", "N:1,E:2"};
    EXPECT_FALSE(ParseEncryptCaps(caps));
}

TEST(EncryptCaps, FillSomeDataWithZeros) {
    EXPECT_EQ(PaddingForCode(CipherPadding::pkcs7, 12), CipherPadding::pkcs7);
    // Code 13 overrides the padding that was asked for, code 12 leaves it alone.
    EXPECT_EQ(PaddingForCode(CipherPadding::pkcs7, 13), CipherPadding::zeros);
}

} // namespace
