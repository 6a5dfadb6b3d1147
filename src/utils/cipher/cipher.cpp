#include "utils/cipher/cipher.h"

#include "utils/base64.h"
#include "utils/hex.h"
#include "utils/log.h"

#include <cryptopp/misc.h>

namespace devcodec {

namespace {

// No exception leaves a cipher: what throws has no result either.
template <class Operation>
auto attempt(Operation operation) noexcept -> decltype(operation()) {
    try {
        return operation();
    } catch (...) {
        return std::nullopt;
    }
}

} // namespace

void CCryptoUtil::SetFlags(std::uint32_t flags) {
    if (flags != flags_) wrapped_.text.clear(); // they may choose another way to wrap
    flags_ = flags;
}

CCryptoUtil::~CCryptoUtil() { CryptoPP::SecureWipeArray(key_.data(), key_.size()); }

void CCryptoUtil::SetKey(std::string_view key) {
    if (key != key_) wrapped_.text.clear();
    std::string former(key);
    former.swap(key_);
    CryptoPP::SecureWipeArray(former.data(), former.size());
}

// The empty text when it fails.
const std::string& CCryptoUtil::wrappedKey(std::string_view partA, std::string_view partB) {
    if (!givenKey_.empty()) return givenKey_;
    if (wrapped_.text.empty() || wrapped_.partA != partA || wrapped_.partB != partB)
        wrapped_ = {std::string(partA), std::string(partB), wrapKey(partA, partB).value_or("")};
    return wrapped_.text;
}

CCryptoUtil::Sealed CCryptoUtil::seal(std::string_view data, std::string_view partA, std::string_view partB,
                                      Encode* encode) noexcept {
    if (partA.empty() || partB.empty()) return std::nullopt;
    return attempt([&]() -> Sealed {
        prepareSealing();
        EncryptResult result;
        if (!data.empty()) {
            const Bytes cipherText = Encrypt(data);
            if (!cipherText) return std::nullopt;
            result.cipherText = encode(*cipherText);
        }
        result.algorithm = GetAlgorithmName();
        result.encryptedKey = wrappedKey(partA, partB);
        if (result.encryptedKey.empty()) {
            log::error()("The key can't be encrypted");
            return std::nullopt;
        }
        return result;
    });
}

CCryptoUtil::Sealed CCryptoUtil::EncryptBase64(std::string_view data, std::string_view partA,
                                               std::string_view partB) noexcept {
    return seal(data, partA, partB, [](std::string_view bytes) { return base64::encode(bytes); });
}

CCryptoUtil::Sealed CCryptoUtil::EncryptHex(std::string_view data, std::string_view partA,
                                            std::string_view partB) noexcept {
    if (!knowsHex()) return std::nullopt;
    return seal(data, partA, partB, [](std::string_view bytes) { return hex::encode(bytes); });
}

CCryptoUtil::Bytes CCryptoUtil::Encrypt(std::string_view data) const noexcept {
    if (data.empty()) return std::nullopt;
    Bytes cipherText = attempt([&] { return encrypt(data); });
    if (!cipherText) log::error()("Data can't be encrypted");
    return cipherText;
}

CCryptoUtil::Bytes CCryptoUtil::Decrypt(std::string_view cipherText) const noexcept {
    if (cipherText.empty()) {
        log::error()("There is nothing to decrypt");
        return std::nullopt;
    }
    Bytes data = attempt([&] { return decrypt(cipherText); });
    if (!data) log::error()("Data can't be decrypted");
    return data;
}

CCryptoUtil::Bytes CCryptoUtil::DecryptBase64(std::string_view text) const noexcept {
    return attempt([&] { return Decrypt(base64::decode(text, base64::Strange::absent)); });
}

CCryptoUtil::Bytes CCryptoUtil::DecryptHex(std::string_view text) const noexcept {
    if (!knowsHex()) return std::nullopt;
    return attempt([&] {
        const Bytes cipherText = hex::decode(text);
        if (!cipherText) log::error()("The text to decrypt isn't hexadecimal");
        return cipherText ? Decrypt(*cipherText) : std::nullopt;
    });
}

} // namespace devcodec
