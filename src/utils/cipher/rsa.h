// Wraps a session key for a device, with the device's public RSA key.
#pragma once

#include <optional>
#include <string>
#include <string_view>

namespace devcodec {

struct RsaKeyParams {
    std::string_view modulus, exponent; // hexadecimal; other characters are passed over
    bool oaep = false;                  // OAEP with SHA-1; else PKCS #1 version 1.5
};

// Upper-case hexadecimal, a block for each piece of the key that fits one. The padding is random, so every
// result is another. Nothing when the numbers make no public key.
std::optional<std::string> RsaWrapKey(const RsaKeyParams& params, std::string_view key) noexcept;

} // namespace devcodec
