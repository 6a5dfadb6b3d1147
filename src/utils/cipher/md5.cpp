#include "utils/cipher/md5.h"

#include "utils/hex.h"

#define CRYPTOPP_ENABLE_NAMESPACE_WEAK 1 // without it the header warns of MD5
#include <cryptopp/md5.h>

namespace devcodec {

Md5Hasher::Md5Hasher() : hash_(std::make_unique<CryptoPP::Weak::MD5>()) {}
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

} // namespace devcodec
