/*
 * Loads the maths library and looks up functions in it, checks that failures give an empty object
 * or a null pointer, and looks for a library's file name inside a path.
 */
#include "utils/platform/library.h"

#include <gtest/gtest.h>

using namespace devcodec::platform;

namespace {

TEST(Library, FindsFunctionsOrNothing) {
    double (*cosine)(double) = nullptr;
    const Library maths("libm.so.6");
    ASSERT_TRUE(maths.find("cos", cosine));
    EXPECT_EQ(cosine(0), 1);
    // The pointer still holds cos from the lookup above, so this shows that a failed find resets
    // it.
    EXPECT_FALSE(maths.find("no such function", cosine));
    EXPECT_EQ(cosine, nullptr);

    for (const char* path : {"no-such-library.so", "", static_cast<const char*>(nullptr)}) {
        const Library none(path);
        EXPECT_FALSE(none);
        EXPECT_FALSE(none.find("cos", cosine));
    }
}

TEST(Library, KnowsItsSiblingInAPath) {
    EXPECT_EQ(FindSiblingLibraryName("/kzorlink.dll"), 1U);
    // The index is that of the slash before the name, and a name without a slash isn't found.
    EXPECT_EQ(FindSiblingLibraryName("/sdk/kzorlink.dll.old"), 5U);
    EXPECT_EQ(FindSiblingLibraryName("kzorlink.dll"), std::string_view::npos);
    EXPECT_EQ(FindSiblingLibraryName("/sdk/other.dll"), std::string_view::npos);
}

} // namespace
