/*
 * Checks OpensslMgr, which loads libcrypto and libssl at run time and passes calls on to them. It
 * is a single shared object, so each test starts with the libraries absent, calls init when it
 * needs them, and TearDown unloads them again. The tests cover the answers given while nothing is
 * loaded, digests, and the start of a TLS handshake in memory.
 */
#include "utils/base64.h"
#include "utils/cipher/openssl.h"
#include "utils/hex.h"

#include <gtest/gtest.h>
#include <string>

using namespace devcodec;

namespace {

class Openssl : public testing::Test {
protected:
    // Runs after a failed assertion too, so a test that stops early leaves nothing loaded for the
    // next one.
    void TearDown() override { openssl.Uninit(); }

    bool init() { return openssl.Init("libcrypto.so", "libssl.so"); }

    // Returns the raw bytes of the digest, or "failed" when the call doesn't succeed, as while the
    // library is absent. The buffer of 64 bytes holds the largest digest of OpenSSL and is then
    // cut to the real size, 32 bytes for SHA-256.
    std::string digest(const OpensslMgr::EVP_MD* kind, std::string_view data) {
        std::string result(64, '\0');
        unsigned size = 0;
        if (openssl.EVP_Digest(data.data(), data.size(), reinterpret_cast<unsigned char*>(result.data()),
                               &size, kind, nullptr) != 1)
            return "failed";
        EXPECT_EQ(static_cast<int>(size), openssl.EVP_MD_size(kind));
        result.resize(size);
        return result;
    }

    OpensslMgr& openssl = OpensslMgr::GetInstance();
};

TEST_F(Openssl, FailsCleanlyWhileItIsAbsent) {
    // EVP_sha256 has to come first: once the library is loaded it gives a pointer, the chain stops
    // there, and the null arguments behind it never reach OpenSSL.
    const auto isAbsent = [&] {
        return !openssl.EVP_sha256() && !openssl.BIO_s_mem() && openssl.EVP_MD_size(nullptr) == -1 &&
               !openssl.EVP_CIPHER_CTX_new() && openssl.ERR_get_error() == 0 &&
               openssl.BIO_ctrl_pending(nullptr) == SIZE_MAX && !openssl.SSL_free(nullptr) &&
               openssl.aes_encrypt_cbc_pkcs7(nullptr, 0, 0, 0, 0, 0) == -1 &&
               openssl.GetSslErrorAndClear(nullptr, 0) == -1 && digest(nullptr, "abc") == "failed";
    };
    EXPECT_TRUE(isAbsent());
    openssl.Uninit();
    // No names, an empty name, a second library that can't be found, and a library that loads but
    // has none of the functions.
    const std::pair<const char*, const char*> wrong[] = {{nullptr, nullptr},
                                                         {"", "libssl.so"},
                                                         {"libcrypto.so", "no-such-library.so"},
                                                         {"libm.so.6", "libm.so.6"}};
    for (const auto& [crypto, ssl] : wrong) {
        // Loading the right libraries before each wrong pair shows that a failed Init also drops
        // what was loaded before.
        ASSERT_TRUE(init());
        EXPECT_FALSE(isAbsent());
        EXPECT_FALSE(openssl.Init(crypto, ssl));
        EXPECT_TRUE(isAbsent());
    }
    ASSERT_TRUE(init());
    // A second Init succeeds but isn't counted: the one Uninit below is enough to unload.
    EXPECT_TRUE(init());
    openssl.Uninit();
    EXPECT_TRUE(isAbsent());
}

TEST_F(Openssl, ChecksPicturesAsDevicesDo) {
    ASSERT_TRUE(init());
    EXPECT_EQ(hex::encode(digest(openssl.EVP_sha256(), "abc")),
              "ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad");
    EXPECT_EQ(hex::encode(digest(openssl.EVP_sm3(), "")),
              "1ab21d8355cfa17f8e61194831e81a8f22bec8c728fefb747ed035eb5082aa2b");
    // 21 bytes digested in one run; the 32 bytes of the SM3 digest become 44 characters of Base64.
    const std::string keyAndPicture = hex::decode("0123456789abcdeffedcba9876543210c9609cfe6e").value();
    EXPECT_EQ(base64::encode(digest(openssl.EVP_sm3(), keyAndPicture)),
              "yCXIHuvb+lcxU7zF12Rn/RKApoLTqmRsf4l6kFLDX5E=");
}

// Both ends in memory, as a client works that does its own input and output.
TEST_F(Openssl, OpensAConnection) {
    ASSERT_TRUE(init());
    OpensslMgr::SSL_CTX* const settings = openssl.SSL_CTX_new(openssl.SSLv23_client_method());
    OpensslMgr::SSL* const connection = openssl.SSL_new(settings);
    OpensslMgr::BIO* const received = openssl.BIO_new(openssl.BIO_s_mem());
    OpensslMgr::BIO* const sent = openssl.BIO_new(openssl.BIO_s_mem());
    // From here the connection owns both BIOs and SSL_free releases them, so they must not be
    // freed separately.
    ASSERT_TRUE(openssl.SSL_set_bio(connection, received, sent));

    constexpr int wantsRead = 2;
    // SSL_connect writes its greeting to sent, finds received empty and stops. Wanting to read is
    // therefore the normal result of this first step.
    EXPECT_EQ(openssl.GetSslErrorAndClear(connection, openssl.SSL_connect(connection)), wantsRead);
    EXPECT_GT(openssl.BIO_ctrl_pending(sent), 100U) << "the greeting";

    constexpr int failed = 1;
    // Plain HTTP is no TLS record, so the handshake fails for good instead of waiting for more
    // input.
    const std::string answer = "HTTP/1.1 400 Bad Request\r\n\r\n";
    EXPECT_EQ(openssl.BIO_write(received, answer.data(), static_cast<int>(answer.size())),
              static_cast<int>(answer.size()));
    EXPECT_EQ(openssl.GetSslErrorAndClear(connection, openssl.SSL_connect(connection)), failed);
    EXPECT_EQ(openssl.ERR_get_error(), 0U) << "no error is left for the next call";
    EXPECT_TRUE(openssl.SSL_free(connection));
    // SSL_new took a reference of its own to the settings, so the one from SSL_CTX_new has to be
    // given back as well.
    EXPECT_TRUE(openssl.SSL_CTX_free(settings));
}

} // namespace
