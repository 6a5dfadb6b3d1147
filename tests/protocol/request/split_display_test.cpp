/*
 * Checks requests for what a split screen shows around its pictures: titles, background, frame,
 * water mark and push information. Where a getter and a setter belong together, the value read by
 * one is copied into the other and must come out as the same JSON, since an application changes
 * settings that way.
 */
#include "protocol/request/split_display.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

TEST(SplitDisplay, TitlesGoBackAsTheyCame) {
    const std::string titles =
        R"([{"Enable": true, "Type": "DateWeekTime", "Pattern": "yyyy-MM-dd", "Pitch": 1.5},
        {"Enable": false, "Type": "Text", "Content": "Gate 3"}])";
    CReqSplitGetOSD get;
    get.window = 2;
    get.compositeID = "Wall";
    // The compositeID replaces the channel in the params; the setter below has none and sends
    // channel 0.
    expectParams(get, "split.getOSD", R"({"compositeID": "Wall", "window": 2})");
    answer(get, R"({"OSD": )" + titles + "}");
    CReqSplitSetOSD set;
    expectParams(set, "split.setOSD", R"({"channel": 0, "window": 0, "OSD": null})");
    set.titles = get.titles;
    expectParams(set, R"({"channel": 0, "window": 0, "OSD": )" + titles + "}");
    // A refused reply leaves the two titles in place, whereas the successful one without OSD below
    // empties the list.
    EXPECT_NE(get.Deserialize(R"({"result": false})"), 0u);
    EXPECT_EQ(get.titles.size(), 2u);
    answer(get, "{}");
    EXPECT_TRUE(get.titles.empty());
}

TEST(SplitDisplay, BackgroundsFramesAndWaterMarks) {
    CReqSplitGetBackground background;
    answer(background, R"({"enable": true, "name": "sky.png"})");
    CReqSplitSetBackground set;
    expectParams(set, "split.setBackground", R"({"channel": 0, "enable": false, "name": null})");
    set.enable = background.enable;
    set.name = background.name;
    expectParams(set, R"({"channel": 0, "enable": true, "name": "sky.png"})");
    expectRefused(background, "null"); // set again, it would take the picture away

    CReqSplitSetHighLight frame;
    frame.window = 1;
    frame.enable = true;
    frame.color = {1, 2, 3, 4};
    frame.blinkTimes = 5;
    // Above 2147483647, the largest signed 32-bit number, so this holds only in a wider or
    // unsigned field.
    frame.blinkInterval = 4000000000;
    expectParams(frame, "split.setHighLight",
                 R"({"channel": 0, "window": 1, "enable": true, "color": [1, 2, 3, 4], "blinkTimes": 5,
        "blinkInterval": 4000000000})");

    CReqSetWaterMark mark;
    mark.window = 6;
    // Filled by position: enable, content, font, front color and rotation angle.
    mark.waterMark = {true, "secret", 12, WindowColor{1, 2, 3, 4}, 45};
    expectParams(mark, "split.setWaterMark",
                 R"({"channel": 0, "window": 6, "info": {"enable": true, "content": "secret", "font": 12,
        "frontColor": [1, 2, 3, 4], "rotationAngle": 45}})");

    CReqSplitGetPushInfo push;
    push.window = 3;
    // Only the window is sent here, without the channel that the other requests carry.
    expectParams(push, "split.getPushInfo", R"({"window": 3})");
    answer(push, R"({"info": {"port": 9000}})");
    EXPECT_EQ(push.port, 9000);
}

} // namespace
