// SM4 in OFB mode, with a session key that SM2 wraps. Part A of a public key is the X coordinate of its
// point, part B the Y coordinate.
//
// Both need OpenSSL (openssl.h): without it nothing is encrypted or decrypted.
#pragma once

#include "utils/cipher/cipher.h"

namespace devcodec {

class CCryptoUtilSM : public CCryptoUtil {
public:
    explicit CCryptoUtilSM(std::uint32_t flags = 0) : CCryptoUtil(flags) {}

    std::string GetAlgorithmName() const override { return "SM4_OFB_NOPADDING"; }

protected:
    Bytes encrypt(std::string_view data) const override;
    Bytes decrypt(std::string_view text) const override { return encrypt(text); } // OFB undoes itself
    Bytes wrapKey(std::string_view x, std::string_view y) const override;
};

} // namespace devcodec
