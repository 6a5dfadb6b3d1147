/*
 * Lets several threads draw numbers from one shared sequence and counts how often each was given,
 * to show that the wrap from the last number back to 1 is atomic.
 */
#include "utils/platform/sequence.h"

#include <gtest/gtest.h>
#include <thread>
#include <vector>

using namespace devcodec::platform;

namespace {

// Many threads cross the wrap again and again: every number must be given equally often.
TEST(Sequence, GivesNoNumberTwiceAtTheWrap) {
    constexpr std::uint32_t last = 5;
    constexpr int threads = 4;
    constexpr int roundsOfEach = 20000;
    Sequence sequence(last);
    std::vector<std::uint32_t> given[threads];
    {
        // The threads join when this scope ends, so the lists are complete before they are
        // counted.
        std::vector<std::jthread> running;
        for (auto& own : given)
            running.emplace_back([&] {
                for (std::uint32_t i = 0; i < last * roundsOfEach; ++i) own.push_back(sequence.next());
            });
    }
    // Each of the 5 numbers is due 80000 times, which uses up all 400000 draws, so a stray 6 would
    // show as a shortfall elsewhere.
    std::vector<int> times(last + 2);
    for (const auto& own : given)
        for (const std::uint32_t number : own) ++times.at(number);
    EXPECT_EQ(times[0], 0);
    for (std::uint32_t number = 1; number <= last; ++number) EXPECT_EQ(times[number], threads * roundsOfEach);
}

} // namespace
