/*
 * Encrypts a key of any length with an RSA public key, in as many blocks as it takes, and joins
 * them as hexadecimal. The padding picks the encryptor type; the rest is the same for both.
 */
#include "utils/cipher/rsa.h"

#include "utils/hex.h"

#include <algorithm>
#include <cryptopp/osrng.h>
#include <cryptopp/rsa.h>

namespace devcodec {

namespace {

CryptoPP::Integer number(std::string_view hexadecimal) {
    return CryptoPP::Integer((std::string(hexadecimal) + 'h').c_str()); // the letter tells the base
}

template <class Encryptor>
std::optional<std::string> wrap(const RsaKeyParams& params, std::string_view key) {
    const Encryptor encryptor(number(params.modulus), number(params.exponent));
    const std::size_t longest = encryptor.FixedMaxPlaintextLength();
    // Such a modulus has no room beside the padding, and the loop below would never shorten the
    // key.
    if (longest == 0) return std::nullopt;

    CryptoPP::AutoSeededRandomPool random;
    std::string blocks;
    for (; !key.empty(); key.remove_prefix(std::min(longest, key.size()))) {
        // With 2048 bits and PKCS #1 a block holds 256 - 11 = 245 bytes, so a 300-byte key makes
        // pieces of 245 and 55 and a result of 1024 digits.
        const std::string_view piece = key.substr(0, longest);
        std::string block(encryptor.FixedCiphertextLength(), '\0');
        encryptor.Encrypt(random, reinterpret_cast<const CryptoPP::byte*>(piece.data()), piece.size(),
                          reinterpret_cast<CryptoPP::byte*>(block.data()));
        blocks += block;
    }
    return hex::encode(blocks, hex::Letters::upper);
}

} // namespace

std::optional<std::string> RsaWrapKey(const RsaKeyParams& params, std::string_view key) noexcept {
    // Crypto++ reports unusable numbers by exceptions, which must not leave a noexcept function.
    try {
        return params.oaep ? wrap<CryptoPP::RSAES_OAEP_SHA_Encryptor>(params, key)
                           : wrap<CryptoPP::RSAES_PKCS1v15_Encryptor>(params, key);
    } catch (...) {
        return std::nullopt;
    }
}

} // namespace devcodec
