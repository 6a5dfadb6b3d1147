/*
 * Digests texts, files and byte streams with MD5 from Crypto++. Md5Hasher takes bytes in update
 * and keeps a finished digest until new bytes or a reset drop it. The free functions run one
 * hasher over their whole input and differ in how they write the sixteen bytes.
 */
#include "utils/cipher/md5.h"

#include "utils/hex.h"

#define CRYPTOPP_ENABLE_NAMESPACE_WEAK 1 // without it the header warns of MD5
#include <cryptopp/md5.h>
#include <fstream>

namespace devcodec {

Md5Hasher::Md5Hasher() : hash_(std::make_unique<CryptoPP::Weak::MD5>()) {}
// Defined here because the header only declares the hash type, which unique_ptr can't delete while
// it is incomplete.
Md5Hasher::~Md5Hasher() = default;

void Md5Hasher::reset() {
    hash_->Restart();
    digest_.reset();
}

void Md5Hasher::update(std::string_view bytes) {
    if (bytes.empty()) return;
    digest_.reset();
    hash_->Update(reinterpret_cast<const CryptoPP::byte*>(bytes.data()), bytes.size());
}

const Md5Hasher::Digest& Md5Hasher::digest() {
    // Final leaves the hash empty, so asking it twice would digest nothing; the kept digest
    // answers later calls.
    if (!digest_) hash_->Final(digest_.emplace().data()); // and starts again
    return *digest_;
}

std::string Md5Hasher::hexDigest() {
    const Digest& bytes = digest();
    return hex::encode({reinterpret_cast<const char*>(bytes.data()), bytes.size()});
}

std::string Md5OfString(std::string_view text) {
    Md5Hasher hasher;
    hasher.update(text);
    return hasher.hexDigest();
}

std::optional<std::string> Md5OfFile(const std::filesystem::path& path) {
    std::ifstream file(path, std::ios::binary);
    Md5Hasher hasher;
    char block[1 << 16];
    // A short last block fails the read, yet gcount still counts its bytes. An empty file gets the
    // digest of no bytes.
    while (file.read(block, sizeof block), file.gcount() > 0)
        hasher.update({block, static_cast<std::size_t>(file.gcount())});
    if (!file.eof()) return std::nullopt; // it wasn't opened, or reading broke off
    const Md5Hasher::Digest& bytes = hasher.digest();
    return hex::encode({reinterpret_cast<const char*>(bytes.data()), bytes.size()}, hex::Letters::upper);
}

std::string Md5ShortCode(std::string_view text) {
    constexpr std::string_view letters = "0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz";
    Md5Hasher hasher;
    hasher.update(text);
    const Md5Hasher::Digest& bytes = hasher.digest();
    std::string code;
    // The sum is an int and doesn't wrap at 256: bytes 200 and 100 give 300 % 62 = 52, the letter
    // q.
    for (std::size_t i = 0; i < bytes.size(); i += 2)
        code += letters[(bytes[i] + bytes[i + 1]) % letters.size()];
    return code;
}

} // namespace devcodec
