/*
 * Reads windows from JSON into records and writes them again, with no application's records in
 * between. What the text leaves out must stay absent, so that it is not sent back as a zero or an
 * empty value. A field that cannot be read counts as left out.
 */
#include "protocol/convert/window.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

TEST(Window, SceneGoesBackAsItCame) {
    const WindowScene scene = expectKept<WindowScene>(windowScene, R"({
        "ControlID": "s1", "Mode": "Split6B", "Screen": 2, "Windows": [
        {"Enable": true, "WindowID": 3, "ControlID": "w3", "Lock": true, "Dock": false, "MeetingMode": true,
         "AudioEnable": false, "TourEnable": true,
         "FreePosition": {"Rect": [0, 0, 4096, 8192], "Directable": true, "Zorder": 7},
         "Source": {"Enable": true, "Device": "Remote", "VideoChannel": 1, "VideoStream": "Extra4",
            "AudioStream": "Extra1", "DeviceInfo": {"Enable": true, "Address": "camera-17.example.org",
                "Port": 37777, "ProtocolType": "Onvif", "UserName": "an operator with a rather long name",
                "Name": "n", "Vendor": "Sony", "Hint": "Alarm"}},
         "OSD": [
            {"Enable": true, "Type": "Week", "Content": "", "Pattern": "WWWW, in full", "FontType": "Song",
             "Font": 300, "Pitch": 1.1, "TextAlign": "Center", "FrontColor": [255, 0, 0, 128],
             "BackColor": [0, 0, 0, 0], "ForegroundRect": [1, 2, 3, 4], "BackgroundRect": [5, 6, 7, 8],
             "IsRoll": true, "RollMode": "B2T", "RollSpeed": 400}],
         "WaterMark": {"enable": true, "content": "for M\u00fcller", "font": 70000,
            "frontColor": [1, 2, 3, 4], "rotationAngle": 315}},
        {"Enable": false, "WindowID": 4, "Source": {"Enable": false, "Device": "Local", "VideoChannel": 2}},
        {"WindowID": 5}]})");

    ASSERT_EQ(scene.windows.size(), 3u);
    EXPECT_EQ(scene.windows[0].stuRect->bottom, 8192);
    EXPECT_EQ(scene.windows[0].titles.at(0).nFont, 300u);
    EXPECT_FALSE(scene.windows[1].source->deviceInfo);
    // Window 5 has nothing but its id, so both must be absent, which is not the same as empty.
    EXPECT_FALSE(scene.windows[2].source || scene.windows[2].waterMark);
}

// Zeros in its place would be black, and nowhere.
TEST(Window, WhatIsNoColourOrRectangleIsNotSentBack) {
    // A colour or a rectangle needs four numbers. Three, five and a text are dropped one by one,
    // and none of them spoils BackColor, which has four.
    const json::Document read = json::Document::read(R"({"Type": "Text", "FrontColor": [255, 0, 0],
        "BackColor": [1, 2, 3, 4], "ForegroundRect": [1, 2, 3, 4, 5], "BackgroundRect": "all"})");
    WindowTitle title;
    Reader(read.root()).object(self, title, windowTitle);
    json::Document sent;
    Writer(sent.build()).object(self, title, windowTitle);
    EXPECT_EQ(json::write(sent.root()), normal(R"({"Type": "Text", "BackColor": [1, 2, 3, 4]})"));
}

} // namespace
