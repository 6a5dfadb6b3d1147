/*
 * Hands out zeroed records from a chain of calloc blocks and frees them all at once. The first
 * block in the chain is the one with room to try; its used count moves on with each record, and
 * nothing is given back singly. Sizes are checked before any arithmetic can overflow.
 */
#include "utils/heap.h"

#include "utils/log.h"

#include <cstdint>
#include <cstdlib>
#include <utility>

namespace devcodec {

// Small records share a block; a large one has its own, which the system hands out zeroed.
struct alignas(std::max_align_t) Heap::Block {
    // The header's alignment also makes its size a multiple of it, so the data right behind it is
    // aligned for any type.
    Block* next;
    std::size_t used;
    std::size_t size;

    char* data() noexcept { return reinterpret_cast<char*>(this + 1); }
};

namespace {
constexpr std::size_t sharedBlock = 4000;
constexpr std::size_t alignment = alignof(std::max_align_t);
constexpr std::size_t most = std::size_t{1} << 30;
} // namespace

Heap::Heap(Heap&& other) noexcept
    : blocks_(std::exchange(other.blocks_, nullptr)), taken_(std::exchange(other.taken_, 0)) {}

Heap& Heap::operator=(Heap&& other) noexcept {
    // The swap hands this heap's old memory to the other one, where its records live on until that
    // is cleared or destroyed.
    std::swap(blocks_, other.blocks_);
    std::swap(taken_, other.taken_);
    return *this;
}

void Heap::clear() noexcept {
    while (blocks_) std::free(std::exchange(blocks_, blocks_->next));
    taken_ = 0;
}

void* Heap::allocate(std::size_t count, std::size_t size) noexcept {
    if (count == 0) return nullptr;
    std::size_t bytes = 0;
    if (!__builtin_mul_overflow(count, size, &bytes) && bytes <= most) {
        // Rounds up so that the next record is aligned too: with an alignment of 16, 20 bytes take
        // 32.
        bytes = (bytes + alignment - 1) / alignment * alignment;
        if (!blocks_ || blocks_->size - blocks_->used < bytes) {
            const std::size_t room = bytes < sharedBlock ? sharedBlock : bytes;
            // Compared by subtraction, which can't wrap because taken_ never exceeds the limit.
            // The headers are not counted.
            void* memory = room <= most - taken_ ? std::calloc(1, sizeof(Block) + room) : nullptr;
            if (auto* block = static_cast<Block*>(memory)) {
                taken_ += room;
                block->size = room;
                // A large record goes behind the shared block, which still has room.
                if (blocks_ && room > sharedBlock) {
                    block->next = std::exchange(blocks_->next, block);
                    block->used = bytes;
                    return block->data();
                }
                // A large record that comes first lands here too; it fills its block below, and
                // the next small one opens a shared block.
                block->next = std::exchange(blocks_, block);
            }
        }
        // Still fails when no new block could be had, as the old first block is then too full.
        if (blocks_ && blocks_->size - blocks_->used >= bytes)
            return blocks_->data() + std::exchange(blocks_->used, blocks_->used + bytes);
    }
    log::error()("Memory is out: %zu bytes were asked for", count * size);
    return nullptr;
}

} // namespace devcodec
