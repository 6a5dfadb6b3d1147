/*
 * Takes a scene with its windows through the fixed records of an application and back. sceneOf
 * reads the JSON, ConvertWindowSceneToOld spreads it over the buffers in Application, and
 * ConvertWindowSceneFromOld collects it again for textOf to write. Two rules have to hold
 * together: what the application leaves alone comes back in full, even where a field is too small
 * for it, and what it changes wins. Windows that came without an id are given one on the way.
 */
#include "protocol/convert/window_info.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

// The second window spells out its false and zero values, which must be written on the way back,
// while its source names no Device or UniqueChannel, and these must stay out.
const char* const scene = R"({"ControlID": "s1", "Mode": "Split6B", "Screen": 2, "Windows": [
    {"Enable": true, "WindowID": 3, "ControlID": "w3", "Lock": true, "Dock": false, "MeetingMode": true,
     "AudioEnable": false, "TourEnable": true,
     "FreePosition": {"Rect": [0, 0, 4096, 8192], "Directable": true, "Zorder": 7},
     "Source": {"Enable": true, "Device": "Remote", "ControlID": "c1", "VideoChannel": 1, "VideoStream": "Auto",
        "AudioChannel": 2, "AudioStream": "Extra1", "MapChannel": 0, "RemoteChannel": 4, "UniqueChannel": 5,
        "Interval": 30, "SRect": [1, 2, 3, 4], "ConnectingMethod": "UDP-Push", "PushStream": "TS",
        "CascadeAuthenticator": {"UserName": "u", "PassWord": "p", "SerialNo": "1F"},
        "DeviceInfo": {"Enable": true, "Address": "camera-17.example.org", "Port": 37777,
            "ProtocolType": "Onvif", "UserName": "an operator with a rather long name", "Password": "p",
            "SerialNo": "", "DeviceClass": "", "DeviceType": "", "MachineAddress": "", "Name": "n",
            "Definition": "Standard", "VideoInputChannels": 0, "AudioInputChannels": 0, "RtspPort": 0,
            "HttpPort": 0, "VendorAbbr": "", "Vendor": "Sony", "Hint": "Alarm"}},
     "OSD": [
        {"Enable": true, "Type": "Week", "Content": "", "Pattern": "WWWW, in full", "FontType": "Song",
         "Font": 300, "Pitch": 1.1, "TextAlign": "Center", "FrontColor": [255, 0, 0, 128],
         "BackColor": [9, 8, 7, 6], "ForegroundRect": [1, 2, 3, 4], "BackgroundRect": [5, 6, 7, 8],
         "IsRoll": true, "RollMode": "B2T", "RollSpeed": 400}],
     "WaterMark": {"enable": true, "content": "ours", "font": 70000, "frontColor": [1, 2, 3, 4],
        "rotationAngle": 315}},
    {"Enable": false, "WindowID": 4, "Lock": false, "Dock": false, "MeetingMode": false, "AudioEnable": false,
     "TourEnable": false, "FreePosition": {"Rect": [0, 0, 0, 0], "Directable": false, "Zorder": 0},
     "Source": {"Enable": false, "VideoChannel": 2, "VideoStream": "Main", "AudioChannel": 0,
        "AudioStream": "Main", "Interval": 0}}]})";

WindowScene sceneOf(const char* text) {
    const json::Document read = json::Document::read(text);
    WindowScene record;
    Reader(read.root()).object(self, record, windowScene);
    return record;
}
std::string textOf(const WindowScene& record) {
    json::Document sent;
    Writer(sent.build()).object(self, record, windowScene);
    return json::write(sent.root());
}

// Room for three windows, of which the first can take two titles. The pointers lead into the
// object itself, so a copy would still use the buffers of the first one.
struct Application {
    WindowOsdInfo titles[2];
    WindowInfo windows[3];
    CollectionInfo info;

    Application() {
        versions::clear(info);
        for (auto& title : titles) versions::clear(title);
        for (auto& window : windows) versions::clear(window);
        windows[0].pstuOSD = titles;
        windows[0].nMaxOSD = 2;
        info.pstuWindows = windows;
        info.nMaxWindows = 3;
    }
};

TEST(WindowInfo, AppliesToTheSameScene) {
    const auto application = std::make_unique<Application>();
    CollectionInfo& info = application->info;
    application->windows[1].dwSize = 0; // forgotten
    ConvertWindowSceneToOld(sceneOf(scene), info);
    const WindowInfo& window = application->windows[0];
    EXPECT_EQ(info.emMode, 6);
    EXPECT_EQ(info.nRetWindows, 2);
    EXPECT_EQ(window.stuRect.bottom, 8192);
    // The stream "Auto" is -1 in the record, so a negative number here is a value and no error.
    EXPECT_EQ(window.stuSource.emVideoStream, -1);
    EXPECT_EQ(window.nRetOSD, 1);
    EXPECT_EQ(application->titles[0].emType, 3);
    // 300 is too large for this field and is cut to eight bits: 300 - 256 = 44. The text compared
    // below has 300 again, so the full number must travel beside this one, and 44 must not be
    // taken for a change.
    EXPECT_EQ(application->titles[0].nFont, 44);
    // The window whose dwSize was 0 is filled all the same. -1 stands for a channel that the scene
    // does not name.
    EXPECT_EQ(application->windows[1].stuSource.nUniqueChannel, -1);

    EXPECT_EQ(textOf(ConvertWindowSceneFromOld(info)), normal(scene));

    // An application that moves a window leaves its source alone.
    WindowInfo moved;
    // A window that is merely cleared must give no source at all, and not one full of zeros.
    versions::clear(moved);
    EXPECT_FALSE(ConvertWindowFromOld(moved).source);
}

// A second window 0 would change the first one.
TEST(WindowInfo, WindowsWithoutAnIdTakeAFreeOne) {
    const auto ids = [](const char* windows) {
        const auto application = std::make_unique<Application>();
        // The joined string is a temporary, but it lives until the whole call is done, and so does
        // the text behind c_str().
        ConvertWindowSceneToOld(sceneOf((R"({"Windows": )" + std::string(windows) + "}").c_str()),
                                application->info);
        return std::array{application->windows[0].nWindowID, application->windows[1].nWindowID,
                          application->windows[2].nWindowID};
    };
    // The null still takes up a window in the records. 0 and 2 are in use, so it gets 1.
    EXPECT_EQ(ids(R"([{"WindowID": 0}, null, {"WindowID": 2}])"), (std::array{0, 1, 2}));
    // 0 is free here but is not given out: 1 is in use, so the two windows without an id become 2
    // and 3.
    EXPECT_EQ(ids(R"([{"WindowID": 1}, null, {"Enable": true}])"), (std::array{1, 2, 3}));
}

// What an application changes counts, in whatever field it knows.
TEST(WindowInfo, ChangesAreTakenOver) {
    const auto application = std::make_unique<Application>();
    CollectionInfo& info = application->info;
    ConvertWindowSceneToOld(sceneOf(scene), info);
    // From here on the application edits what it was given. 1002 is the number for the mode
    // "PIP2".
    info.emMode = 1002;
    // This has to win over the 300 that the title came with, or the application could not change
    // the size.
    application->titles[0].nFont = 20;
    application->titles[0].fPitch = 2;
    // 0 is a type of its own, "Text", and does not mean that the old type "Week" should stay.
    application->titles[0].emType = 0;
    std::strcpy(application->titles[0].szContent, "Gate 3");
    std::strcpy(application->titles[0].szPattern, "W");
    // Clearing the flag is enough to take the device away; its details are still in the record but
    // no longer count.
    application->windows[0].stuSource.bDeviceInfo = 0;
    // -1 takes the channel out of the scene, which had 5.
    application->windows[0].stuSource.nUniqueChannel = -1;
    // The second window is still in its buffer, but on the way back this count decides how many
    // are read.
    info.nRetWindows = 1;

    const WindowScene changed = ConvertWindowSceneFromOld(info);
    EXPECT_EQ(changed.szMode, "PIP2");
    ASSERT_EQ(changed.windows.size(), 1u);
    const WindowTitle& title = changed.windows[0].titles.at(0);
    EXPECT_EQ(title.nFont, 20u);
    EXPECT_EQ(title.fPitch, 2);
    EXPECT_EQ(title.szType, "Text");
    EXPECT_EQ(title.szContent, "Gate 3");
    EXPECT_EQ(title.szPattern, "W");
    EXPECT_FALSE(changed.windows[0].source->deviceInfo);
    EXPECT_FALSE(changed.windows[0].source->nUniqueChannel);
}

} // namespace
