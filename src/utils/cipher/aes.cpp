#include "utils/cipher/aes.h"

#include "utils/cipher/rsa.h"

#include <cryptopp/aes.h>
#include <cryptopp/filters.h>
#include <cryptopp/modes.h>

namespace devcodec {

namespace {

using CryptoPP::AES;
using Schemes = CryptoPP::BlockPaddingSchemeDef;

const CryptoPP::byte* bytes(std::string_view text) noexcept {
    return reinterpret_cast<const CryptoPP::byte*>(text.data());
}

// Versions of Crypto++ number them differently.
Schemes::BlockPaddingScheme scheme(CipherPadding padding) {
    switch (padding) {
    case CipherPadding::none: return Schemes::NO_PADDING;
    case CipherPadding::zeros: return Schemes::ZEROS_PADDING;
    case CipherPadding::pkcs7: return Schemes::PKCS_PADDING;
    case CipherPadding::oneAndZeros: return Schemes::ONE_AND_ZEROS_PADDING;
    case CipherPadding::byMode: return Schemes::DEFAULT_PADDING;
    }
    throw CryptoPP::InvalidArgument("unknown padding");
}

std::string run(CryptoPP::SymmetricCipher& cipher, std::string_view input, CipherPadding padding) {
    std::string output;
    output.reserve(input.size() + AES::BLOCKSIZE);
    CryptoPP::StringSource(
        bytes(input), input.size(), true,
        new CryptoPP::StreamTransformationFilter(cipher, new CryptoPP::StringSink(output), scheme(padding)));
    return output;
}

// Everything that doesn't fit throws: a key of another length, a short IV, half a block, wrong padding.
template <class ECB, class CBC>
std::string run(CipherMode mode, std::string_view key, std::string_view iv, std::string_view input,
                CipherPadding padding) {
    const auto withIV = [&](auto cipher, std::string_view chosen) {
        chosen = chosen.substr(0, AES::BLOCKSIZE);
        cipher.SetKeyWithIV(bytes(key), key.size(), bytes(chosen), chosen.size());
        return run(cipher, input, padding);
    };
    if (mode == CipherMode::cbc) return withIV(CBC(), fixedIV);
    if (mode == CipherMode::ofb) return withIV(CryptoPP::OFB_Mode<AES>::Encryption(), iv);
    ECB cipher;
    cipher.SetKey(bytes(key), key.size());
    return run(cipher, input, padding);
}

} // namespace

CipherMode AesModeOfFlags(std::uint32_t flags) noexcept {
    return (flags & (flagROAE | flagRPAC)) == flagRPAC ? CipherMode::cbc : CipherMode::ecb;
}

bool KeyWrapOaepOfFlags(std::uint32_t flags) noexcept { return flags & flagROAE; }

std::string CCryptoUtilAES::GetAlgorithmName() const {
    const char* name = flags_ & flagROAE ? "ROAE-" : flags_ & flagRPAC ? "RPAC-" : "AES-";
    return name + std::to_string(key_.size() * 8);
}

CCryptoUtil::Bytes CCryptoUtilAES::encrypt(std::string_view data) const {
    return run<CryptoPP::ECB_Mode<AES>::Encryption, CryptoPP::CBC_Mode<AES>::Encryption>(mode_, key_, iv_,
                                                                                         data, padding_);
}

CCryptoUtil::Bytes CCryptoUtilAES::decrypt(std::string_view cipherText) const {
    return run<CryptoPP::ECB_Mode<AES>::Decryption, CryptoPP::CBC_Mode<AES>::Decryption>(
        mode_, key_, iv_, cipherText, padding_);
}

CCryptoUtil::Bytes CCryptoUtilAES::wrapKey(std::string_view modulus, std::string_view exponent) const {
    return RsaWrapKey({modulus, exponent, KeyWrapOaepOfFlags(flags_)}, key_);
}

std::optional<std::string> AesDecryptWithKey(std::string_view text, std::string_view key,
                                             std::uint32_t flags) noexcept {
    try {
        CCryptoUtilAES cipher(flags);
        cipher.SetKey(key);
        cipher.SetMode(AesModeOfFlags(flags));
        return cipher.DecryptBase64(text);
    } catch (...) { // out of memory
        return std::nullopt;
    }
}

} // namespace devcodec
