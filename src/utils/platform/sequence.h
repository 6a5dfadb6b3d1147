// Running numbers for requests: from 1 up to a last one, then from 1 again, on any number of threads.
#pragma once

#include <atomic>
#include <cstdint>

namespace devcodec::platform {

class Sequence {
public:
    explicit constexpr Sequence(std::uint32_t last) noexcept : last_(last) {}

    // One step, so no two callers get the same number of a round and none gets 0.
    std::uint32_t next() noexcept {
        std::uint32_t given = given_.load(std::memory_order_relaxed);
        std::uint32_t number;
        do number = given < last_ ? given + 1 : 1;
        while (!given_.compare_exchange_weak(given, number, std::memory_order_relaxed));
        return number;
    }

private:
    const std::uint32_t last_;
    std::atomic<std::uint32_t> given_{0};
};

inline std::uint32_t NextSequence() noexcept {
    static constinit Sequence sequence(0xFFFFFFFE);
    return sequence.next();
}

// For ids with less room.
inline std::uint32_t NextSequenceSmall() noexcept {
    static constinit Sequence sequence(0x7FFFF0);
    return sequence.next();
}

} // namespace devcodec::platform
