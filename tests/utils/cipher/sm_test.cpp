#include "utils/base64.h"
#include "utils/cipher/openssl.h"
#include "utils/cipher/sm.h"
#include "utils/hex.h"

#include <gtest/gtest.h>

using namespace devcodec;

namespace {

std::string unhex(std::string_view text) { return hex::decode(text).value(); }

const std::string key = unhex("0123456789abcdeffedcba9876543210");
constexpr const char* pointX = "09f9df311e5421a150dd7d161e4bc5c672179fad1833fc076bb08ff356f35020";
constexpr const char* pointY = "CCEA490CE26775A52DC6EA718CC1AA600AED05FBF35E084A6632F6072DA9AD13";

class Sm : public testing::Test {
protected:
    void SetUp() override { ASSERT_TRUE(OpensslMgr::GetInstance().Init("libcrypto.so", "libssl.so")); }
    void TearDown() override { OpensslMgr::GetInstance().Uninit(); }

    // What a device does with the wrapped key.
    static std::string unwrap(std::string_view wrapped) {
        const std::string privateKey =
            unhex("30310201010420"
                  "3945208f7b2144b13f36e38ac6d39f95889393692860b51a42fb81ef4df7c5b8"
                  "a00a06082a811ccf5501822d");
        const platform::Library crypto("libcrypto.so");
        platform::Functions functions;
        const platform::Function<void*(platform::OrNull<void>, const unsigned char**, long)> read{
            functions, "d2i_AutoPrivateKey"};
        const platform::Function<void*(void*, platform::OrNull<void>)> start{functions, "EVP_PKEY_CTX_new"};
        const platform::Function<int(void*)> init{functions, "EVP_PKEY_decrypt_init"};
        const platform::Function<int(void*, unsigned char*, std::size_t*, const unsigned char*, std::size_t)>
            decrypt{functions, "EVP_PKEY_decrypt"};
        const platform::Function<void(void*)> freeKey{functions, "EVP_PKEY_free"},
            end{functions, "EVP_PKEY_CTX_free"};
        functions.find({&crypto});

        auto at = reinterpret_cast<const unsigned char*>(privateKey.data());
        void* const owner = read(nullptr, &at, static_cast<long>(privateKey.size()));
        void* const context = start(owner, nullptr);
        EXPECT_EQ(init(context), 1);
        const std::string cipherText = hex::decode(wrapped).value_or("");
        unsigned char plain[256];
        std::size_t size = sizeof plain;
        const int result =
            decrypt(context, plain, &size, reinterpret_cast<const unsigned char*>(cipherText.data()),
                    cipherText.size());
        end(context);
        freeKey(owner);
        return result == 1 ? std::string(reinterpret_cast<const char*>(plain), size) : "unreadable";
    }
};

TEST_F(Sm, GivesTheKnownAnswers) {
    struct {
        std::string iv, data;
        const char* cipherText;
    } const cases[] = {
        {unhex("000102030405060708090a0b0c0d0e0f"),
         unhex("aaaaaaaabbbbbbbbccccccccddddddddeeeeeeeeffffffffaaaaaaaabbbbbbbb"),
         "ac3236cb861dd316e6413b4e3c7524b71d01aca2487ca582cbf5463e6698539b"},
        {"", "hello", "c9609cfe6e"},
    };
    for (const auto& [iv, data, cipherText] : cases) {
        CCryptoUtilSM cipher;
        cipher.SetKey(key);
        if (!iv.empty()) cipher.SetIV(iv);
        const std::string expected = unhex(cipherText);
        EXPECT_EQ(cipher.Encrypt(data), expected);
        EXPECT_EQ(cipher.Decrypt(expected), data);
        EXPECT_EQ(cipher.DecryptBase64(base64::encode(expected)), data);
        EXPECT_EQ(cipher.DecryptHex(cipherText), std::nullopt);
    }
}

TEST_F(Sm, SealsDataForADevice) {
    CCryptoUtilSM cipher;
    cipher.SetKey(key);
    const auto sealed = cipher.EncryptBase64("hello", pointX, pointY);
    ASSERT_TRUE(sealed);
    EXPECT_EQ(sealed->algorithm, "SM4_OFB_NOPADDING");
    EXPECT_EQ(sealed->cipherText, "yWCc/m4=");
    EXPECT_EQ(unwrap(sealed->encryptedKey), key);

    const std::string longKey(100, 'k');
    cipher.SetKey(longKey);
    EXPECT_EQ(unwrap(cipher.EncryptBase64("hello", pointX, pointY).value().encryptedKey), longKey);
}

TEST_F(Sm, GivesNothingForWhatDoesNotFit) {
    CCryptoUtilSM cipher;
    EXPECT_FALSE(cipher.Encrypt("hello"));
    EXPECT_FALSE(cipher.EncryptBase64("", pointX, pointY)) << "no key to tell";
    cipher.SetKey(key);
    const std::pair<const char*, const char*> wrong[] = {
        {pointX, ""}, {pointY, pointX}, {pointX, "c0ffee"}, {pointX, "no point"}, {"00", "00"}};
    for (const auto& [x, y] : wrong) EXPECT_FALSE(cipher.EncryptBase64("hello", x, y)) << x << ' ' << y;
    EXPECT_EQ(OpensslMgr::GetInstance().ERR_get_error(), 0U) << "the application's next TLS read would fail";
    EXPECT_FALSE(cipher.EncryptHex("hello", pointX, pointY));
    cipher.SetIV("15 bytes are no");
    EXPECT_FALSE(cipher.Encrypt("hello"));
}

TEST_F(Sm, DoesNothingWithoutOpenssl) {
    OpensslMgr::GetInstance().Uninit();
    CCryptoUtilSM cipher;
    cipher.SetKey(key);
    EXPECT_FALSE(cipher.Encrypt("hello"));
    EXPECT_FALSE(cipher.Decrypt("hello"));
    EXPECT_FALSE(cipher.EncryptBase64("hello", pointX, pointY));
    EXPECT_FALSE(cipher.EncryptBase64("", pointX, pointY));
}

} // namespace
