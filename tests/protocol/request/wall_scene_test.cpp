/*
 * Checks the requests that read, set and follow the scene of a monitor wall and its tours. One
 * scene text serves as answer, as notification and as expected parameters, so the reading side has
 * to keep just what the setting side writes. An attach request stays in use after it is sent: its
 * Deserialize also takes the notifications, and the detach request is built from it. Deserialize
 * returns 0 on success, and a notification it refuses must leave the earlier state alone.
 */
#include "protocol/request/wall_scene.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

// Eight equal days of six periods, with the first period on. The scene below calls this while it
// is being initialised, so it must not come to depend on globals defined further down.
std::string week() {
    const std::string day = R"(["1 08:00:00-18:00:00", "0 00:00:00-00:00:00", "0 00:00:00-00:00:00",
        "0 00:00:00-00:00:00", "0 00:00:00-00:00:00", "0 00:00:00-00:00:00"])";
    std::string days = day;
    for (int i = 1; i < 8; ++i) days += ", " + day;
    return "[" + days + "]";
}

// The block "right" has no outputs and no windows. Its null list has to come back as null, and
// fields that are left out here have to stay out.
const std::string scene = R"({"MonitorWall": {"Name": "lobby", "Desc": "d", "Enable": false, "GridLine": 2,
    "GridColumn": 3, "CoordinateType": 1, "Blocks": [
        {"Name": "left", "CompositeID": "c1", "ControlID": "k1", "BlockType": "LCD", "Line": 1, "Column": 2,
         "Rect": [0, 1, 2, 3], "Delay": 40, "PowerSchedule": )" +
                          week() + R"(, "VideoOutputs": [
            {"Device": "D1", "Channel": 4, "Name": "o", "Virtual": true, "Address": "10.0.0.1",
             "Mode": {"Width": 1920, "Height": 1080}, "PosX": 5, "PosY": 6}]},
        {"Name": "right", "VideoOutputs": null}]},
    "Blocks": {
        "left": {"CompositeScene": {"ControlID": "k1", "Mode": "Split4", "Screen": 1, "Windows": [
            {"WindowID": 1, "Source": {"Enable": true, "Device": "Local", "VideoStream": "Extra1"},
             "WaterMark": {"enable": true, "content": "ours"}}]},
         "DisplayTitle": [{"Type": "Week", "Pattern": "WWWW, in full", "Font": 300}],
         "ScreenBackground": {"Enable": true, "Name": "b.jpg"}},
        "right": {"CompositeScene": {"Mode": "Free2"}}},
    "Type": "Additional"})";

TEST(WallScene, GoesBackAsItCame) {
    CReqMonitorWallGetScene get;
    answer(get, R"({"currentCollectionName": "night", "infos": )" + scene + "}");
    EXPECT_EQ(get.collection, "night");
    ASSERT_EQ(get.scene.screens.size(), 2U);
    EXPECT_EQ(get.scene.screens[0].titles.at(0).nFont, 300U);
    EXPECT_EQ(get.scene.wall->blocks.at(0).outputs.at(0).nPosY, 6);

    CReqMonitorWallSetScene set;
    EXPECT_EQ(set.Serialize(), "") << "nothing is not an empty wall";
    set.object = 5;
    set.scene = get.scene;
    // The whole message is compared, not just its parameters. They hold no channel, because object
    // is set; the next test sets no object and channel 0 is sent.
    expectSent(set, R"({"id": 0, "method": "monitorWall.setScene", "object": 5, "session": 0,
        "params": {"infos": )" +
                        scene + "}}");

    // The request is used a second time, so an answer without a scene must wipe the name and the
    // scene of the first.
    answer(get, "{}");
    EXPECT_TRUE(get.collection.empty() && !get.scene.wall && get.scene.screens.empty());
    CReqMonitorWallGetSceneWindows count;
    answer(count, R"({"infos": )" + scene + "}");
    ASSERT_EQ(count.screens.size(), 2U);
    EXPECT_EQ(count.screens[0].name, "left");
    EXPECT_EQ(count.screens[0].windows, 1U);
    // A screen without windows keeps its entry and counts 0; it is not skipped.
    EXPECT_EQ(count.screens[1].windows, 0U);
}

// Moved to another place, an output would show its picture on another screen.
TEST(WallScene, OutputsKeepTheirPlaces) {
    CReqMonitorWallGetScene get;
    // The null stands for the first output. It is sent back as {}, which keeps D2 in second place.
    // The schedule ["x"] cannot be read and is left out, not sent as an empty one.
    answer(get, R"({"infos": {"MonitorWall": {"Blocks": [
        {"Name": "b", "PowerSchedule": ["x"], "VideoOutputs": [null, {"Device": "D2"}]}]}}})");
    CReqMonitorWallSetScene set;
    set.scene = get.scene;
    expectParams(set, "monitorWall.setScene",
                 R"({"channel": 0, "infos": {"Blocks": null, "MonitorWall": {"Blocks": [
        {"Name": "b", "VideoOutputs": [{}, {"Device": "D2"}]}]}}})");
}

TEST(WallScene, ChangesAreNotified) {
    CReqAttachMonitorWallScene attach;
    attach.session = 0x10;
    attach.id = 3;
    attach.channel = 2;
    // proc comes from the session and the id: 0x10 + 3 = 19.
    expectParams(attach, "monitorWall.attachScene", R"({"channel": 2, "proc": 19})");
    EXPECT_EQ(attach.Deserialize(R"({"result": true})"), 0U);
    // The outer brace stays open, so the texts appended to this end with one brace more than their
    // own.
    const std::string method = R"({"method": "client.notifyMonitorWallScene", "params": )";
    EXPECT_EQ(
        attach.Deserialize(method + R"({"currentCollectionName": "day", "info": {"Blocks": {"a": {}}}}})"),
        0U);
    EXPECT_EQ(attach.collection, "day");
    EXPECT_EQ(attach.scene.screens.at(0).name, "a");
    // Without info there is no scene to take. The name "noon" must not be stored either, so a
    // message has to be checked before it changes anything.
    EXPECT_NE(attach.Deserialize(method + R"({"currentCollectionName": "noon"}})"), 0U);
    EXPECT_EQ(attach.collection, "day");

    CReqDetachMonitorWallScene detach(attach);
    // The new id belongs to the detach message alone. proc still has to name the attachment and
    // stays 19; made from the new id it would be 16 + 9 = 25.
    detach.id = 9;
    expectParams(detach, "monitorWall.detachScene", R"({"channel": 2, "proc": 19})");
}

TEST(WallScene, ToursTellWhatTheyShow) {
    CReqMonitorWallAttachTour tour;
    tour.session = 0x10;
    tour.id = 3;
    expectParams(tour, "monitorWall.attachTour", R"({"channel": 0, "proc": 19})");
    const std::string method = R"({"method": "client.notifyTourStatus", "params": )";
    EXPECT_EQ(tour.Deserialize(method + R"({"info": {"name": "rounds", "status": "Stop", "detail": )" +
                               scene + "}}}"),
              0U);
    EXPECT_EQ(tour.name, "rounds");
    // "Stop" is 2 and "START" below is 1, although the two are written in different case.
    EXPECT_EQ(tour.status, 2U);
    EXPECT_EQ(tour.scene.wall->szName, "lobby");
    EXPECT_NE(tour.Deserialize(method + "{}}"), 0U);
    EXPECT_EQ(tour.name, "rounds");
    // A status replaces the one before as a whole: name and detail are missing here, so both must
    // end up empty.
    EXPECT_EQ(tour.Deserialize(method + R"({"info": {"status": "START"}}})"), 0U);
    EXPECT_EQ(tour.status, 1U);
    EXPECT_TRUE(tour.name.empty() && !tour.scene.wall) << "nothing of the scene before";

    CReqMonitorWallDetachTour detach(tour);
    expectParams(detach, "monitorWall.detachTour", R"({"channel": 0, "proc": 19})");
}

TEST(WallScene, TellsWhetherItIsOnATour) {
    CReqMonitorWallGetStatus get;
    answer(get, R"({"status": "TOUR", "info": {"interval": 30, "name": "t", "group": ["a", "b"]}})");
    EXPECT_EQ(get.status, 1U);
    EXPECT_EQ(get.interval, 30);
    EXPECT_EQ(get.tour, "t");
    EXPECT_THAT(get.collections, ElementsAre("a", "b"));
    // The second answer has no info, so interval, name and group must go back to nothing, or a
    // wall that is off its tour would still seem to be on one.
    answer(get, R"({"status": "Normal"})");
    EXPECT_EQ(get.status, 2U);
    EXPECT_TRUE(get.interval == 0 && get.tour.empty() && get.collections.empty());
}

TEST(WallScene, WindowsTellWhatTheyDo) {
    CReqMonitorWallGetWindowInfo get;
    get.compositeID = "c";
    expectParams(get, "monitorWall.getWindowInfo", R"({"channel": 0, "compositeID": "c"})");
    answer(get, R"({"info": [{"Enable": true, "State": "Tour", "Netflow": 1, "Bitrate": 2, "Frame": 3,
        "RealTimeFrame": 4, "Resolution": "1080P", "Compression": "H.265"},
        {"State": "tour", "Resolution": "none"}]})");
    ASSERT_EQ(get.windows.size(), 2U);
    const WindowStatusInfo& window = get.windows[0];
    EXPECT_EQ(window.bEnable, 1U);
    // The state is matched with its case: "Tour" is 4, but "tour" in the second window gives 0.
    EXPECT_EQ(window.emState, 4U);
    EXPECT_EQ(window.nNetflow, 1U);
    EXPECT_EQ(window.nBitrate, 2U);
    EXPECT_EQ(window.nFrame, 3U);
    EXPECT_EQ(window.nRealTimeFrame, 4U);
    EXPECT_EQ(window.emCompression, 6U);
    // 255 marks a resolution that is not known, as "none" is in the second window.
    EXPECT_NE(window.emResolution, 255U);
    EXPECT_EQ(get.windows[1].emState, 0U);
    EXPECT_EQ(get.windows[1].emResolution, 255U);
    // The limit cuts the list; with its default the first answer gave two windows.
    get.most = 1;
    answer(get, R"({"info": [{}, {}]})");
    EXPECT_EQ(get.windows.size(), 1U);
    // A reply without info is a failure and must not pass for a wall without windows.
    EXPECT_NE(get.Deserialize(R"({"result": true})"), 0U);
}

} // namespace
