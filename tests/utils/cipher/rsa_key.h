// A device's key pair of 1024 bits, and what the device does with a wrapped key.
#pragma once

#include "utils/hex.h"

#include <cryptopp/osrng.h>
#include <cryptopp/rsa.h>
#include <string>
#include <string_view>

namespace devcodec::test {

// Hex digits without a prefix, the form in which the ciphers under test take the modulus. It
// belongs to the private exponent below; the two can only be replaced together.
inline constexpr const char* rsaModulus =
    "e376ad5b499e503eb98b927d5489cdbc445a30a0bb44f8247cbdbd1032b57b7e0126518169881e1cadd8c85d55b90b37"
    "2e58ab4974bb449f9db7b8ad57121b69f4749f9067ddfbc5cefc5123d6fceb9f4b4e6df7c8bdc5d2eed5b5b1192721b6"
    "d1de0e379f0d482c94141313b75e7a6d7a6ec6b22afddc4797549ab6ac4223cf";
// The hex form of 65537, which rsaUnwrap passes to the decryptor as a number; both must agree.
inline constexpr const char* rsaExponent = "010001";

// The key inside, or a text that says what is wrong with it.
template <class Decryptor>
std::string rsaUnwrap(std::string_view wrapped) {
    using CryptoPP::Integer;
    const std::string privateExponent =
        "02cd084f72759f99562190d9383c462b465031ff18af3dbafd4a3cd4c13b18dd31586e7280812b95c0d2458d58abe1a6"
        "794ca0375457a5fdad2c80faa972d0a1946e9a52cf7b9c968ade9cc167d24dafe76c476fe619d7f3b60a71c743ecc0b3"
        "2221fc79875005838856ad43caf45bb854f9fb609a0bbb87a6021916de9a0659";
    // The h at the end makes Crypto++ read the digits as hex. It works out the primes from modulus
    // and both exponents, so the three have to fit together.
    const Decryptor decryptor(Integer((std::string(rsaModulus) + "h").c_str()), Integer(65537),
                              Integer((privateExponent + "h").c_str()));
    const std::string blocks = hex::decode(wrapped).value_or("");
    // Writing the bytes again as upper-case hex must give the same text. That catches lower-case
    // digits as well as text that can't be decoded, which has become empty here. An empty wrap
    // passes and gives an empty key.
    if (hex::encode(blocks, hex::Letters::upper) != wrapped) return "no digits";
    CryptoPP::AutoSeededRandomPool random;
    std::string key;
    // 1024 bits are 128 bytes, so a wrap of 256 bytes is opened in two rounds and the pieces are
    // joined.
    for (std::size_t from = 0; from < blocks.size(); from += 128) {
        CryptoPP::byte piece[128];
        const auto result = decryptor.Decrypt(random, reinterpret_cast<const CryptoPP::byte*>(&blocks[from]),
                                              std::min<std::size_t>(128, blocks.size() - from), piece);
        // Also the result when the wrap was made with the other kind of padding.
        if (!result.isValidCoding) return "no padding";
        key.append(reinterpret_cast<const char*>(piece), result.messageLength);
    }
    return key;
}

// Plain calls land here because the template's Decryptor can't be deduced from the arguments; the
// calls inside name it and so reach the template.
inline std::string rsaUnwrap(std::string_view wrapped, bool oaep = false) {
    return oaep ? rsaUnwrap<CryptoPP::RSAES_OAEP_SHA_Decryptor>(wrapped)
                : rsaUnwrap<CryptoPP::RSAES_PKCS1v15_Decryptor>(wrapped);
}

} // namespace devcodec::test
