// Memory that lives and dies together.
//
// Whatever a converter allocates for an event or a reply comes from the heap that its caller hands in. The
// owner drops the heap, and everything is gone: no record has to be released member by member.
//
// A few bytes of a device's text can ask for a record of kilobytes, so that a short text could take all memory.
// A heap ends at 1 GB: what lies beyond is treated like memory that is out.
#pragma once

#include <cstddef>
#include <new>
#include <type_traits>

namespace devcodec {

class Heap {
public:
    Heap() = default;
    Heap(Heap&& other) noexcept;
    Heap& operator=(Heap&& other) noexcept;
    ~Heap() { clear(); }

    // Zeroed records, or a null pointer (and a log line) when memory is out or count is 0.
    template <class T>
    T* make(std::size_t count = 1) noexcept {
        static_assert(std::is_trivially_destructible_v<T> && std::is_trivially_copyable_v<T>);
        return static_cast<T*>(allocate(count, sizeof(T)));
    }

    // The same for a record whose type is known only by its size; it may hold any type.
    void* bytes(std::size_t size) noexcept { return allocate(1, size); }

    void clear() noexcept;

private:
    struct Block;
    void* allocate(std::size_t count, std::size_t size) noexcept;

    Block* blocks_ = nullptr; // newest first
    std::size_t taken_ = 0;   // by all blocks
};

} // namespace devcodec
