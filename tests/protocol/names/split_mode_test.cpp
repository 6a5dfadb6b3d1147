#include "protocol/names/split_mode.h"

#include <gtest/gtest.h>

using namespace devcodec;

namespace {

TEST(SplitMode, BothWays) {
    struct Case {
        const char* text;
        std::int32_t mode;
        const char* written = nullptr; // when it is not the text itself
    };
    const Case cases[] = {
        {"Split", 0},
        {"Split1", 1},
        {"split3", 3, "Split3"},
        {"Split3", 10},
        {"Split3B", 11},
        {"Split16", 16},
        {"PIP", 1000},
        {"pip12", 1012, "PIP12"},
        {"PIPn", 1999},
        {"pipn", 1000, "PIP"},
        {"Free", 2000},
        {"Free4", 2004},
        {"Split4A", 4001},
        {"Split4C", 4002},
        {"split4a", 4, "Split4"},
        {"CompositeSplit", 3000},
        {"CompositeSplit16", 3016},
        {"", 1, "Split1"},
        {"Zoom", 1, "Split1"},
        {"Split-1", -1, ""},
    };
    for (const Case& c : cases) {
        EXPECT_EQ(SplitModeFromText(c.text), c.mode) << c.text;
        std::string text = "old";
        EXPECT_EQ(GetSplitModeText(c.mode, text), c.mode >= 0) << c.text;
        EXPECT_EQ(text, c.written ? c.written : c.text);
    }
}

} // namespace
