// What the records of one reply may take of memory.
//
// A few bytes of a device's text can ask for a record of kilobytes, so that a short text could take all
// memory. Whoever reads a reply sets a quota, and every record that goes into a vector takes its part of it:
//
//     const Quota quota(text.size());
//     for (const json::Value item : list)
//         if (Quota::take(sizeof(Record))) read(item, records.emplace_back());
//     if (quota.exceeded()) return error::outOfMemory;
//
// Events are bounded by their heap (utils/heap.h).
#pragma once

#include <cstddef>
#include <cstdint>

namespace devcodec {

class Quota {
public:
    // Sixteen times the text, and 64 MB for the many replies that are short and yet bring large records.
    explicit Quota(std::size_t text) noexcept : before_(left_) {
        left_ = (std::size_t{64} << 20) + 16 * text;
    }
    ~Quota() { left_ = before_; }
    Quota(const Quota&) = delete;
    Quota& operator=(const Quota&) = delete;

    // False when the quota is used up, and ever after. Without one there is no limit.
    static bool take(std::size_t bytes) noexcept {
        if (left_ != unlimited) left_ = left_ > bytes ? left_ - bytes : 0;
        return left_ > 0;
    }
    bool exceeded() const noexcept { return left_ == 0; }

private:
    static constexpr std::size_t unlimited = SIZE_MAX;
    inline static thread_local constinit std::size_t left_ = unlimited;

    std::size_t before_;
};

} // namespace devcodec
