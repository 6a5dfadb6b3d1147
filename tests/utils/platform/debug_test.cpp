/*
 * Captures standard error to check that a debug line opens with the time in milliseconds and the
 * calling thread's id in brackets, followed by the formatted message.
 */
#include "utils/platform/debug.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <unistd.h>

using namespace devcodec;

namespace {

TEST(DebugPrint, TellsWhenAndWho) {
    testing::internal::CaptureStderr();
    platform::DebugPrint("state %d\n", 7);
    const std::string line = testing::internal::GetCapturedStderr();
    EXPECT_THAT(line,
                testing::MatchesRegex("[0-9]{4}-[0-9]{2}-[0-9]{2} [0-9]{2}:[0-9]{2}:[0-9]{2}\\.[0-9]{3}\\(" +
                                      std::to_string(gettid()) + "\\) state 7\n"));

    testing::internal::CaptureStderr();
    // The message is cut to 1023 characters; they are all blanks because the 7 would stand last of
    // 5000.
    platform::DebugPrint("%5000d", 7);
    EXPECT_THAT(testing::internal::GetCapturedStderr(), testing::EndsWith(") " + std::string(1023, ' ')));
}

} // namespace
