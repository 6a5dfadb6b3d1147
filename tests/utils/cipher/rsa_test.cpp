#include "utils/cipher/rsa.h"
#include "utils/cipher/rsa_key.h"

#include <gtest/gtest.h>

using namespace devcodec;
using namespace devcodec::test;

namespace {

TEST(Rsa, WrapsKeysOfAnyLength) {
    struct {
        std::size_t key;
        bool oaep;
        std::size_t blocks;
    } const cases[] = {{16, false, 1}, {117, false, 1}, {200, false, 2}, {16, true, 1},
                       {86, true, 1},  {200, true, 3},  {0, false, 0}};
    for (const auto& [size, oaep, blocks] : cases) {
        std::string key(size, 'k');
        if (size) key.front() = key.back() = '\0';
        const auto wrapped = RsaWrapKey({rsaModulus, rsaExponent, oaep}, key);
        ASSERT_TRUE(wrapped) << size;
        EXPECT_EQ(wrapped->size(), blocks * 256) << size;
        EXPECT_EQ(rsaUnwrap(*wrapped, oaep), key) << size;
    }
    EXPECT_NE(RsaWrapKey({rsaModulus, rsaExponent}, "key"), RsaWrapKey({rsaModulus, rsaExponent}, "key"));
}

TEST(Rsa, RefusesWhatIsNoPublicKey) {
    const std::string even = std::string(rsaModulus, 255) + "e";
    for (const char* modulus : {"", "modulus", "1", "c0ffee", "ffffffffffffffffffffff", even.c_str()})
        for (const bool oaep : {false, true})
            EXPECT_EQ(RsaWrapKey({modulus, rsaExponent, oaep}, "0123456789abcdef"), std::nullopt) << modulus;
    for (const char* exponent : {"", "exponent", "0", "1", "10000"})
        EXPECT_EQ(RsaWrapKey({rsaModulus, exponent}, "0123456789abcdef"), std::nullopt) << exponent;
}

} // namespace
