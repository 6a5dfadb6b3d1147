/*
 * Feeds pieces of bytes into a single SHA-256 or SM3 run and returns the raw 32-byte result.
 */
#include "utils/cipher/digest.h"

#include <cryptopp/sha.h>
#include <cryptopp/sm3.h>

namespace devcodec {

namespace {

template <class Hash>
std::string digest(std::initializer_list<std::string_view> pieces) {
    Hash hash;
    // The bounds between pieces leave no trace: "ab" and "c" give the same digest as "a" and "bc".
    for (const std::string_view piece : pieces)
        hash.Update(reinterpret_cast<const CryptoPP::byte*>(piece.data()), piece.size());
    std::string bytes(Hash::DIGESTSIZE, '\0');
    hash.Final(reinterpret_cast<CryptoPP::byte*>(bytes.data()));
    return bytes;
}

} // namespace

std::string DigestOf(DigestKind kind, std::initializer_list<std::string_view> pieces) {
    return kind == DigestKind::sm3 ? digest<CryptoPP::SM3>(pieces) : digest<CryptoPP::SHA256>(pieces);
}

} // namespace devcodec
