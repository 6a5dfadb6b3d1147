#include "utils/heap.h"

#include <gtest/gtest.h>

using devcodec::Heap;

namespace {

TEST(Heap, EndsBeforeItTakesAllMemory) {
    constexpr std::size_t large = std::size_t{600} << 20;
    Heap heap;
    EXPECT_NE(heap.make<char>(large), nullptr);
    EXPECT_EQ(heap.make<char>(large), nullptr);
    EXPECT_NE(heap.make<char>(), nullptr);

    Heap other = std::move(heap);
    EXPECT_EQ(other.make<char>(large), nullptr);
    EXPECT_NE(heap.make<char>(large), nullptr); // what was moved from is empty
    other.clear();
    EXPECT_NE(other.make<char>(large), nullptr);
}

} // namespace
