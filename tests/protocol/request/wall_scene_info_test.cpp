/*
 * Converts a whole wall scene into the fixed records of an application and back, and compares the
 * JSON at both ends. sceneOf reads the text, ConvertWallSceneToOld fills the buffers that hang on
 * the MonitorWallScene, ConvertWallSceneFromOld builds the scene again and textOf writes it. What
 * the application changes in its records in between has to show on the way back.
 */
#include "protocol/convert/wall_scene_info.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

// All that an application's records can hold.
const char* const scene = R"({"MonitorWall": {"Name": "lobby", "Desc": "d", "Enable": false, "GridLine": 2,
    "GridColumn": 3, "CoordinateType": 1, "Blocks": [
        {"Name": "left", "CompositeID": "c1", "ControlID": "k1", "BlockType": "LCD", "Line": 1, "Column": 2,
         "Rect": [0, 1, 2, 3], "Delay": 40, "VideoOutputs": [
            {"Device": "D1", "Channel": 4, "Name": "o", "Virtual": true, "Address": "decoder.example.org",
             "Mode": {"Width": 1920, "Height": 1080}, "PosX": 0, "PosY": 6}]}]},
    "Blocks": {"left": {
        "CompositeScene": {"ControlID": "k1", "Mode": "Split4", "Screen": 1},
        "DisplayTitle": [{"Enable": true, "Type": "Week", "Content": "", "Pattern": "WWWW, in full",
            "FontType": "Song", "Font": 300, "Pitch": 1.5, "TextAlign": "Center", "FrontColor": [1, 2, 3, 4],
            "BackColor": [9, 8, 7, 6], "ForegroundRect": [1, 2, 3, 4], "BackgroundRect": [5, 6, 7, 8],
            "IsRoll": true, "RollMode": "B2T", "RollSpeed": 400}],
        "ScreenBackground": {"Enable": true, "Name": "b.jpg"}}},
    "Type": "Additional"})";

// Owns the buffers that info points into. The pointers are set after the clearing, so they hold
// whatever it does to the records. A copy would still point into the object it was made from.
struct Application {
    BlockVideoOutputInfo outputs[1];
    MonitorWallBlockInfo blocks[2];
    WindowOsdInfo titles[1];
    CompositeSceneInfo screens[2];
    MonitorWallScene info;

    Application() {
        versions::clear(outputs[0]);
        versions::clear(titles[0]);
        for (auto& block : blocks) versions::clear(block);
        for (auto& screen : screens) versions::clear(screen);
        versions::clear(info);
        blocks[0].pstuOutputs = outputs;
        blocks[0].nMaxOutputs = 1;
        info.stuWall.pstuBlocks = blocks;
        info.stuWall.nMaxBlocks = 2;
        screens[0].pstuTitles = titles;
        screens[0].nMaxTitles = 1;
        info.pstuScreens = screens;
        info.nMaxScreens = 2;
    }
};

WallScene sceneOf(const std::string& text) {
    // The document ends with this call, so the record has to own what it returns.
    const json::Document read = json::Document::read(text);
    WallScene record;
    Reader(read.root()).object(self, record, wallScene);
    return record;
}
std::string textOf(const WallScene& record) {
    json::Document sent;
    Writer(sent.build()).object(self, record, wallScene);
    return json::write(sent.root());
}

TEST(WallSceneInfo, AppliesToTheSameScene) {
    Application application;
    MonitorWallScene& info = application.info;
    ConvertWallSceneToOld(sceneOf(scene), info);
    // The sense is turned round: Enable false becomes bDisable 1. CoordinateType 1 becomes 2,
    // which leaves 0 for a scene that names no type.
    EXPECT_EQ(info.stuWall.bDisable, 1);
    EXPECT_EQ(info.stuWall.emCoordinateType, 2);
    EXPECT_EQ(info.stuWall.nRetBlocks, 1);
    EXPECT_STREQ(application.outputs[0].szAddress, "decoder.example.org");
    // This name is the key under which the screen stands in the JSON object Blocks.
    EXPECT_STREQ(application.screens[0].stuScene.szName, "left");
    EXPECT_EQ(info.emType, 2U);
    EXPECT_EQ(textOf(ConvertWallSceneFromOld(info)), normal(scene));

    // Without a coordinate type the position goes too. PosX was 0 and has been sent up to here, so
    // the check below is for the presence of a value and not for its number.
    info.stuWall.emCoordinateType = 0;
    application.blocks[0].bPowerSchedule = 1;
    // The scene came without a schedule, so bPowerSchedule has to tell that there is one now.
    application.blocks[0].stuPowerSchedule[7][5].enable = 1;
    const WallScene changed = ConvertWallSceneFromOld(info);
    EXPECT_FALSE(changed.wall->nCoordinateType || changed.wall->blocks.at(0).outputs.at(0).nPosX);
    EXPECT_EQ(changed.wall->blocks[0].stuPowerSchedule->stuSchedule[7][5].enable, 1);

    // The empty scene must undo the counts and flags of the one before, or its blocks would come
    // back from the buffers, which info still points to.
    ConvertWallSceneToOld({}, info);
    EXPECT_EQ(textOf(ConvertWallSceneFromOld(info)), normal("null"));
}

} // namespace
