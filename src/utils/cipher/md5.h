// MD5, for what devices and peers digest with it. It protects nothing any more.
//
//     Md5Hasher hasher;
//     while (read(block)) hasher.update(block);
//     show(hasher.hexDigest());
#pragma once

#include <array>
#include <cstdint>
#include <filesystem>
#include <memory>
#include <optional>
#include <string>
#include <string_view>

namespace CryptoPP {
class HashTransformation;
}

namespace devcodec {

class Md5Hasher {
public:
    using Digest = std::array<std::uint8_t, 16>;

    Md5Hasher();
    ~Md5Hasher();

    void reset();
    void update(std::string_view bytes); // after a digest, bytes begin a new message

    const Digest& digest();
    std::string hexDigest(); // 32 digits in lower case

private:
    std::unique_ptr<CryptoPP::HashTransformation> hash_;
    std::optional<Digest> digest_; // of the message that has ended
};

// The hexadecimal digest of one text.
std::string Md5OfString(std::string_view text);

// That of a file, in upper case; nothing when the file can't be read.
std::optional<std::string> Md5OfFile(const std::filesystem::path& path);

// Eight letters and digits for a text. Other texts may have the same.
std::string Md5ShortCode(std::string_view text);

} // namespace devcodec
