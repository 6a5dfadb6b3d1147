// Which cipher a device understands, from what it says of itself.
//
//     if (const auto choice = ParseEncryptCaps(caps)) {
//         const auto cipher = CreateCryptoUtil(choice->family, choice->flags);
//         cipher->SetPadding(choice->padding);
//         cipher->SetKey(sessionKey);
//         send(cipher->EncryptBase64(data, choice->partA, choice->partB));
//     }
#pragma once

#include "utils/cipher/cipher.h"

#include <memory>
#include <vector>

namespace devcodec {

struct EncryptCaps {
    struct PublicKey {
        std::string algorithm; // "RSA" or "SM"
        std::string parts;     // as "N:C0FFEE,E:010001"
    };
    PublicKey key;
    std::vector<PublicKey> otherKeys;
    std::string selectedAlgorithm;    // of the key to use; empty: the first one's
    std::vector<std::string> ciphers; // "AES", "RPAC", "ROAE", or the names of SM4
    std::vector<std::string> paddings;
};

enum class CipherFamily : std::uint32_t { aes, sm };

struct CipherChoice {
    CipherFamily family;
    std::uint32_t flags;      // for the constructor of the cipher
    std::string partA, partB; // of the public key
    CipherPadding padding;
};

// Nothing when the device names no public key that can be used.
std::optional<CipherChoice> ParseEncryptCaps(const EncryptCaps& caps);

// The padding for data with a code of its own: some of it is filled with zeros, whatever the device can do.
CipherPadding PaddingForCode(CipherPadding padding, std::int32_t code) noexcept;

// Null for a family that is none of the two.
std::unique_ptr<CCryptoUtil> CreateCryptoUtil(CipherFamily family, std::uint32_t flags);

} // namespace devcodec
