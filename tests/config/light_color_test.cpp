/*
 * Tests the conversion of light colour settings directly, without the calls an application makes.
 * The same function serves both directions: given a Reader it fills the record, given a Writer it
 * builds the document.
 */
#include "config/light_color.h"
#include "support.h"

using namespace devcodec;

namespace {

// The record starts as zeros, so whatever the conversion skips reads as 0.
AdjustLightColorInfo read(const std::string& text) {
    AdjustLightColorInfo info = {};
    const json::Document document = json::Document::read(text);
    Reader io(document.root());
    config::adjustLightColor(io, info);
    return info;
}

std::string written(const AdjustLightColorInfo& info) {
    json::Document document;
    Writer io(document.build());
    config::adjustLightColor(io, info);
    return json::write(document.root());
}

TEST(LightColor, HasFourLevelsOrNone) {
    const std::string head =
        R"({"Mode": 1, "Enable": true, "Level": 50, "VideoEnable": false, "LevelSeparate": [)";
    const std::string levels =
        R"({"Type": "Video", "Time": "Night", "Level": 5}, {"Type": "Picture", "Time": "Day", "Level": -3},
                                  {"Type": "", "Time": "", "Level": 7})";
    const std::string last = R"(, {"Type": "Picture", "Time": "Night", "Level": 9}])";
    const AdjustLightColorInfo info = read(head + levels + last + "}");
    EXPECT_EQ(written(info), test::normal(head + levels + last + "}"));
    EXPECT_EQ(info.LevelSeparate[0].Type, 1);
    EXPECT_EQ(info.LevelSeparate[0].Time, 2);
    EXPECT_EQ(info.LevelSeparate[1].Level, -3);

    // Three levels are one too few, so none is stored: the first stays 0 instead of 5. The
    // settings around the list are still read, as the 50 shows.
    const AdjustLightColorInfo three = read(head + levels + "]}");
    EXPECT_EQ(three.Level, 50);
    EXPECT_EQ(three.LevelSeparate[0].Level, 0);
}

} // namespace
