/*
 * Checks the requests for a monitor wall's settings and for the manager that adds, renames,
 * enables and describes walls. Where a setting can be both read and written, what the reading
 * request kept is copied into the writing one, and its JSON is compared with the original.
 * Requests without a required name or wall write nothing, and answers that miss their main value
 * are refused, so a caller can't take a default for something the device said.
 */
#include "protocol/request/wall_manager.h"
#include "protocol/request/wall_settings.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(WallSettings, KeepWhatTheDeviceHas) {
    CReqMonitorWallGetLockStatus status;
    answer(status, R"({"lock": true})");
    EXPECT_TRUE(status.locked);
    // Without "lock" the answer is an error. Reading it as false would tell that the wall is
    // unlocked.
    EXPECT_NE(status.Deserialize(R"({"result": true})"), 0U);
    CReqMonitorWallLock lock;
    lock.channel = 3;
    lock.lock = true;
    expectParams(lock, "monitorWall.lock", R"({"channel": 3, "lock": true})");
    CReqMonitorWallSetVsync vsync;
    vsync.compositeID = "c";
    expectParams(vsync, "monitorWall.setVsync", R"({"channel": 0, "CompositeID": "c"})");

    CReqMonitorWallGetBackgroundColor color;
    answer(color, R"({"screen": [1, 2, 3, 4], "window": [5, 6, 7, 8]})");
    CReqMonitorWallSetBackgroundColor setColor;
    setColor.color = color.color;
    // Only hasScreen is copied, yet window is sent as well, so hasWindow is already on in a new
    // request.
    setColor.hasScreen = color.hasScreen;
    expectParams(setColor, "monitorWall.setBackgroundColor",
                 R"({"channel": 0, "screen": [1, 2, 3, 4], "window": [5, 6, 7, 8]})");
    // Now just the window colour is told. Both flags are copied below, and screen is then left out
    // of what is written, so the zeros it holds are not sent as a colour.
    answer(color, R"({"window": [5, 6, 7, 8]})");
    EXPECT_EQ(color.color.nScreen[0], 0) << "nothing stays of the reply before";
    setColor.hasScreen = color.hasScreen;
    setColor.hasWindow = color.hasWindow;
    expectParams(setColor, R"({"channel": 0, "window": [5, 6, 7, 8]})");
    // A colour that is present but has no components is refused, unlike one that is absent.
    expectRefused(color, R"({"screen": []})");

    // The switches are the words On and Off on the wire and not booleans. One differs from the
    // other two, so a mix-up between them would be seen.
    const std::string info =
        R"({"decodeChannel": "On", "controlID": "Off", "cameraID": "On", "mapping": "m"})";
    CReqMonitorWallGetTVInfo tv;
    answer(tv, R"({"info": )" + info + "}");
    expectRefused(tv, R"({"info": {}})");
    CReqMonitorWallSetTVInfo setTv;
    setTv.info = tv.info;
    expectParams(setTv, "monitorWall.setTvInfo", R"({"channel": 0, "info": )" + info + "}");

    json::Document urls;
    // An empty list returns false, which tells the caller that there is nothing to send. With one
    // pair the return is true and the list is written under Urls.
    EXPECT_FALSE(PacketUrlReplaceList({}, urls.build()));
    EXPECT_TRUE(PacketUrlReplaceList({{"a", "b"}}, urls.build()));
    EXPECT_EQ(json::write(urls.root()), normal(R"({"Urls": [{"OldUrl": "a", "NewUrl": "b"}]})"));
}

TEST(WallManager, NamesWalls) {
    CReqMonitorWallManagerAddMonitorWall add;
    add.wall.szName = "north";
    // The block has no outputs, and they are written as null, not as an empty list.
    add.wall.blocks.emplace_back().szCompositeID = "c1";
    expectParams(add, "monitorWallManager.addMonitorWall", R"({"monitorWall": {"Name": "north",
        "Blocks": [{"CompositeID": "c1", "VideoOutputs": null}]}})");
    answer(add, R"({"channel": 7})");
    EXPECT_EQ(add.channel, 7U);
    expectRefused(add, "{}");

    CReqMonitorWallIntance instance;
    // The default channel is 4294967295, the largest unsigned 32-bit number, and it is written as
    // such, not as -1.
    expectParams(instance, "monitorWall.factory.instance", R"({"channel": 4294967295})");
    EXPECT_EQ(instance.Deserialize(R"({"result": 7})"), 0U);
    EXPECT_EQ(instance.object, 7U);
    // As with other instances, object 0 is no object, so the answer is an error.
    EXPECT_NE(CReqMonitorWallManagerInstance().Deserialize(R"({"result": 0})"), 0U);

    EXPECT_EQ(CReqMonitorWallManagerRemove().Serialize(), "") << "no name is not every name";
    CReqMonitorWallIsNameExist exists;
    EXPECT_EQ(exists.Serialize(), "");
    exists.name = "w";
    answer(exists, R"({"exist": true})");
    EXPECT_TRUE(exists.exist);
    expectRefused(exists, "{}");
    CReqMonitorWallReName rename;
    rename.newName = "v";
    // This request writes the channel and the new name. The wall is given by its channel, not by
    // its old name.
    expectParams(rename, "monitorWallManager.rename", R"({"channel": 0, "newName": "v"})");

    CReqMonitorWallManagerGetEnable enabled;
    // Asking without names is allowed here and sends null, while setting without walls, below,
    // writes nothing.
    expectParams(enabled, "monitorWallManager.getEnable", R"({"names": null})");
    answer(enabled, R"({"names": ["a", "b"], "enable": [true, false]})");
    CReqMonitorWallManagerSetEnable enable;
    EXPECT_EQ(enable.Serialize(), "");
    enable.walls = enabled.walls;
    expectParams(enable, "monitorWallManager.setEnable", R"({"names": ["a", "b"], "enable": [true, false]})");
    // Names and flags are matched by position, so a name without its flag makes the whole answer
    // an error.
    EXPECT_NE(enabled.Deserialize(R"({"result": true, "params": {"names": ["a"], "enable": []}})"), 0U);
}

TEST(WallManager, TellsWhatWallsCanDo) {
    CReqMonitorWallManagerGetCompositeCaps composite;
    composite.channels = {1, 2};
    // A layout with a zero side is no layout, and nothing is written. With 3 and 2 the sides are
    // joined into the text 3x2.
    composite.layout = {3, 0};
    EXPECT_EQ(composite.Serialize(), "");
    composite.layout = {3, 2};
    expectParams(composite, "monitorWallManager.getCompositeCaps",
                 R"({"channels": [1, 2], "layout": "3x2"})");
    answer(composite, R"({"caps": {"MaxFreeWindow": 4, "Modes": ["Split4", "Split9"]}})");
    EXPECT_EQ(composite.caps.nModeNum, 2U);
    // The number is taken from the end of the name: Split9 gives 9.
    EXPECT_EQ(composite.caps.nModes[1], 9);
    expectRefused(composite, "{}");

    CReqMonitorWallManagerGetCaps get;
    answer(get, R"({"caps": {"MonitorWallCount": 2, "OSDCaps": {"TextOSD": {"RollMode": ["T2B", "b2t", " "]},
        "Font": {"AlphaRange": [5, 6]}, "TimeOSD": {"SubtitleCrossScreen": {"Support": true,
        "Mode": ["Vertical"]}}}, "BackgroundCaps": {"Format": ["bmp"], "UploadFilePath": "u"},
        "RedundantCaps": {"Support": true}, "VOCaps": {"WinAlignX": 7, "WinFillCaps": {"FillModes": [1, 2]}},
        "SupportPhysicalCoordinate": true}})");
    const MonitorWallManagerCaps& caps = get.caps;
    EXPECT_EQ(caps.nMonitorWallCount, 2);
    // Case matters again: T2B is 3, while "b2t" is unknown and gives 0. Unknown names are counted
    // and keep their places, so three names give a count of 3.
    EXPECT_EQ(caps.stuOSD.stuTextOSD.nRollModeNum, 3);
    EXPECT_EQ(caps.stuOSD.stuTextOSD.emRollModes[0], 3U);
    EXPECT_EQ(caps.stuOSD.stuTextOSD.emRollModes[1], 0U);
    EXPECT_EQ(caps.stuOSD.stuFont.nAlphaRange[1], 6);
    EXPECT_EQ(caps.stuOSD.stuTimeOSD.emSubtitleModes[0], 2U);
    EXPECT_EQ(caps.stuBackground.emFormats[0], 2U);
    EXPECT_STREQ(caps.stuBackground.szUploadFilePath, "u");
    EXPECT_EQ(caps.bSupportRedundancy, 1U);
    EXPECT_EQ(caps.stuVideoOutput.nWinAlignX, 7U);
    EXPECT_EQ(caps.stuVideoOutput.stuFill.nModes[1], 2);
    EXPECT_EQ(caps.bSupportPhysicalCoordinate, 1U);
    // An answer without caps is refused, while the one above leaves out many members and is still
    // accepted.
    expectRefused(get, "{}");
}

} // namespace
