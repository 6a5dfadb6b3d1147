// Data that only a certain device shall read: a session key encrypts it, and the device's public key wraps
// the session key, which goes along.
//
//     CCryptoUtilAES cipher(flags);
//     cipher.SetKey(sessionKey);
//     if (const auto sealed = cipher.EncryptBase64(data, modulus, exponent)) send(*sealed);
//
// Without a public key the same object encrypts and decrypts alone, as pictures need it:
//
//     cipher.SetMode(CipherMode::ofb);
//     cipher.SetIV(iv);
//     if (const auto picture = cipher.Decrypt(bytes)) show(*picture);
//
// Keys, IVs, plain and cipher texts are bytes of any value. What fails gives no result at all; the log tells
// the step, and never what was in it. One thread at a time uses an object.
#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

namespace devcodec {

enum class CipherMode : std::uint32_t { ecb, cbc, ofb };
enum class CipherPadding : std::uint32_t { none, zeros, pkcs7, oneAndZeros, byMode };

// What devices use as the IV where none is agreed on.
inline constexpr std::string_view fixedIV = "Qe7mTz2LwR9xVb4K";

struct EncryptResult {
    std::string encryptedKey; // hexadecimal
    std::string algorithm;
    std::string cipherText; // Base64 or hexadecimal; empty for empty data
};

class CCryptoUtil {
public:
    using Bytes = std::optional<std::string>;
    using Sealed = std::optional<EncryptResult>;

    explicit CCryptoUtil(std::uint32_t flags) : flags_(flags) {}
    virtual ~CCryptoUtil(); // leaves no key in memory

    void SetFlags(std::uint32_t flags); // what the device can do, in the bits of the cipher's family
    void SetKey(std::string_view key);
    void SetIV(std::string_view iv) { iv_ = iv; }
    virtual void SetMode(CipherMode /*mode*/) {}
    virtual void SetPadding(CipherPadding /*padding*/) {}

    // Sends this text as the wrapped key, whatever the key is. The empty text ends that.
    void SetEncryptedKey(std::string_view text) { givenKey_ = text; }

    // For a device, whose public key has two hexadecimal parts.
    Sealed EncryptBase64(std::string_view data, std::string_view partA, std::string_view partB) noexcept;
    Sealed EncryptHex(std::string_view data, std::string_view partA, std::string_view partB) noexcept;

    Bytes Encrypt(std::string_view data) const noexcept;
    Bytes Decrypt(std::string_view cipherText) const noexcept;
    Bytes DecryptBase64(std::string_view text) const noexcept;
    Bytes DecryptHex(std::string_view text) const noexcept;

    virtual std::string GetAlgorithmName() const = 0;

protected:
    // What a family does. These may throw, and no data is empty.
    virtual Bytes encrypt(std::string_view data) const = 0;
    virtual Bytes decrypt(std::string_view cipherText) const = 0;
    virtual Bytes wrapKey(std::string_view partA, std::string_view partB) const = 0;
    virtual void prepareSealing() {}                         // before anything is encrypted for a device
    virtual bool knowsHex() const noexcept { return false; } // else its devices take Base64 only

    std::uint32_t flags_;
    std::string key_;
    std::string iv_{fixedIV};

private:
    using Encode = std::string(std::string_view);
    Sealed seal(std::string_view data, std::string_view partA, std::string_view partB,
                Encode* encode) noexcept;
    const std::string& wrappedKey(std::string_view partA, std::string_view partB);

    std::string givenKey_;

    // The key as it was last wrapped, and for whom: wrapping costs far more than encrypting.
    struct {
        std::string partA, partB, text;
    } wrapped_;
};

} // namespace devcodec
