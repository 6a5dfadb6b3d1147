// A text of the library's own in reserved bytes of a caller's record, out of the application's sight.
//
// Callers may leave anything in reserved bytes, so a checksum stands before the text, and without it there is
// none. It goes on from a checksum of what the record is, where the bytes may come to lie in one of another
// kind.
#pragma once

#include <cstddef>
#include <cstdint>
#include <string_view>

namespace devcodec {

// FNV-1a. A sum that is given goes on.
constexpr std::uint32_t checksum(std::string_view text, std::uint32_t sum = 2166136261) noexcept {
    for (const char c : text) sum = (sum ^ static_cast<std::uint8_t>(c)) * 16777619;
    return sum;
}

class Spare {
public:
    template <std::size_t size>
    Spare(const std::uint8_t (&bytes)[size], std::uint32_t kind = checksum({})) noexcept
        : bytes_(bytes), size_(size), kind_(kind) {
        static_assert(size > sizeof(std::uint32_t));
    }

    std::size_t room() const noexcept { return size_ - sizeof(std::uint32_t); }
    // In place of what stood there. The text has no NUL and is no longer than the room. Only a Reader calls
    // this, whose record is not const.
    void keep(std::string_view text) const noexcept;
    std::string_view kept() const noexcept; // empty when there is none

private:
    const std::uint8_t* bytes_;
    std::size_t size_;
    std::uint32_t kind_;
};

} // namespace devcodec
