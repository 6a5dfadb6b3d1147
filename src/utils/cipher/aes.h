// AES, with keys of 16, 24 or 32 bytes that RSA wraps. Part A of a public key is the modulus, part B the
// exponent.
//
// What is sealed for a device is encrypted as the flags say, whatever mode was set; alone, the mode that was
// last set or used counts. Only OFB uses the given IV. With the first padding, zeros, what was encrypted
// comes back with zeros after it, unless it filled its last block.
#pragma once

#include "utils/cipher/cipher.h"

namespace devcodec {

// The names by which devices offer it. Of several, the last of this list counts.
enum AesFlags : std::uint32_t {
    flagAES = 1,  // ECB, the key wrapped as PKCS #1 version 1.5 has it
    flagRPAC = 2, // CBC, the same wrapping
    flagROAE = 4, // ECB, OAEP
};

CipherMode AesModeOfFlags(std::uint32_t flags) noexcept;
bool KeyWrapOaepOfFlags(std::uint32_t flags) noexcept;

class CCryptoUtilAES : public CCryptoUtil {
public:
    explicit CCryptoUtilAES(std::uint32_t flags = 0) : CCryptoUtil(flags) {}

    void SetMode(CipherMode mode) override { mode_ = mode; }
    void SetPadding(CipherPadding padding) override { padding_ = padding; }
    std::string GetAlgorithmName() const override; // such as "ROAE-128"

protected:
    Bytes encrypt(std::string_view data) const override;
    Bytes decrypt(std::string_view cipherText) const override;
    Bytes wrapKey(std::string_view modulus, std::string_view exponent) const override;
    void prepareSealing() override { mode_ = AesModeOfFlags(flags_); }
    bool knowsHex() const noexcept override { return true; }

private:
    CipherMode mode_ = CipherMode::ecb;
    CipherPadding padding_ = CipherPadding::zeros;
};

// What was sealed in Base64 for a device with these flags.
std::optional<std::string> AesDecryptWithKey(std::string_view text, std::string_view key,
                                             std::uint32_t flags) noexcept;

} // namespace devcodec
