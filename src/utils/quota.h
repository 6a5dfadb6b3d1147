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
// An application that says how many records it wants has room for them, so up to 1 GB of these don't count:
//
//     const std::size_t most = Quota::wanted<Record>(count);
//
// Events are bounded by their heap (utils/heap.h).
#pragma once

#include <algorithm>
#include <concepts>
#include <cstddef>
#include <cstdint>

namespace devcodec {

class Quota {
public:
    // The widest record is an access card, with 185 kB for some 300 bytes of text. So a thousand times the
    // text is given, until that is 1 GB, and sixteen times the text besides; and 64 MB for what is short.
    explicit Quota(std::size_t text) noexcept : before_(left_) {
        left_ = (std::size_t{64} << 20) + std::min(1000 * text, std::size_t{1} << 30) + 16 * text;
    }
    ~Quota() { left_ = before_; }
    Quota(const Quota&) = delete;
    Quota& operator=(const Quota&) = delete;

    // False when the quota is used up, and ever after. Without one there is no limit.
    static bool take(std::size_t bytes) noexcept {
        if (left_ != unlimited) left_ = left_ > bytes ? left_ - bytes : 0;
        return left_ > 0;
    }
    // How many records to read for an application that wants this many. 0 or less names no number: then all
    // that the device sends are read, within the quota.
    template <class Record>
    static std::size_t wanted(std::integral auto count) noexcept {
        const auto most = static_cast<std::int32_t>(count); // -1 in an unsigned field as well
        if (most <= 0) return SIZE_MAX;
        if (left_ != unlimited) left_ += std::min(most * sizeof(Record), std::size_t{1} << 30);
        return static_cast<std::size_t>(most);
    }
    bool exceeded() const noexcept { return left_ == 0; }

private:
    static constexpr std::size_t unlimited = SIZE_MAX;
    inline static thread_local constinit std::size_t left_ = unlimited;

    std::size_t before_;
};

} // namespace devcodec
