#include "support.h"
#include "utils/versions.h"

#include <devcodec/config/monitor_wall.h>

using namespace devcodec::test;

namespace {

const std::string wallStart = R"({"Name": "w", "GridLine": 1, "GridColumn": 2, "Enable": true, "Desc": "d",
    "CoordinateType": 1, "Blocks": [{"Line": 1, "Column": 2, "Name": "b", "Rect": [1, 2, 3, 4], "CompositeID": "c",
    "BlockType": "t", "Delay": 5, "VideoOutputs": [{"Device": "e", "Channel": 6, "Name": "o", "Virtual": true,
    "Address": "a", "Mode": {"Width": 7, "Height": 8}, "PosX": 9, "PosY": 10}], "PowerSchedule": )";
std::string wall() {
    const std::string day = R"(["1 08:00:00-18:00:00", "0 00:00:00-00:00:00", "0 00:00:00-00:00:00",
        "0 00:00:00-00:00:00", "0 00:00:00-00:00:00", "0 00:00:00-00:00:00"])";
    return wallStart + "[" + day + ", " + day + ", " + day + ", " + day + ", " + day + ", " + day + ", " +
           day + "]}]}";
}

TEST(MonitorWall, ComesBackAsItWasSent) {
    auto read = record<CFG_MONITORWALL_INFO>();
    read->dwSize = sizeof *read;
    std::uint32_t returned = 0;
    const std::string table = "[" + wall() + "]";
    ASSERT_EQ(CLIENT_ParseData("MonitorWall", reply(table).c_str(), read.get(), sizeof *read, &returned), 1);
    EXPECT_EQ(returned, sizeof *read);
    EXPECT_EQ(read->emCoordinateType, 2);
    EXPECT_EQ(normal(pack("MonitorWall", read.get())), normal(table));

    // The screens of a wall without a schedule aren't switched off.
    const std::string unscheduled = R"([{"Blocks": [{"Name": "b"}]}])";
    ASSERT_EQ(CLIENT_ParseData("MonitorWall", reply(unscheduled).c_str(), read.get(), sizeof *read, nullptr),
              1);
    EXPECT_EQ(pack("MonitorWall", read.get()).find("PowerSchedule"), std::string::npos);

    auto composites = usedRecords<CFG_VIDEO_OUTPUT_COMPOSITE>();
    composites[0].stuRect.dwSize = sizeof composites[0].stuRect;
    expectRoundTrips<CFG_VIDEO_OUTPUT_COMPOSITE>(
        "VideoOutputComposite",
        {R"([{"BlockIndex": 1, "Name": "n", "MonitorWallName": "w", "Rect": [1, 2, 3, 4]}])"}, composites);
    for (const char* device : {R"([{"Name": "a", "Rect": [1, 2, 3, 4]}])", R"([{"Name": "b"}])"})
        ASSERT_EQ(CLIENT_ParseData("VideoOutputComposite", reply(device).c_str(), composites.data(),
                                   sizeof composites[0], nullptr),
                  1);
    EXPECT_EQ(composites[0].stuRect.values[3], 0) << "left by another device";
}

const std::string source = R"({"Enable": true, "Device": "d", "VideoChannel": 1, "VideoStream": "Extra1",
    "AudioChannel": 2, "AudioStream": "Auto"})";

TEST(Sources, WindowsKeepTheirPlaces) {
    auto windows = usedRecords<CFG_DISPLAY_SOURCE_INFO>(2);
    for (auto& record : windows)
        for (auto& window : record.stuSources) window.dwSize = sizeof window;
    const std::string list = "[null, " + source + ", null, " + source + "]";
    std::uint32_t returned = 0;
    ASSERT_EQ(CLIENT_ParseData("DisplaySource", reply("[null, " + list + "]").c_str(), windows.data(),
                               2 * sizeof windows[0], &returned),
              1);
    EXPECT_EQ(returned, 2 * sizeof windows[0]);
    EXPECT_EQ(windows[0].nSourceCount, 0);
    EXPECT_EQ(windows[1].nSourceCount, 2);
    EXPECT_EQ(windows[1].stuSources[1].nWindow, 3);
    EXPECT_EQ(normal(pack("DisplaySource", &windows[1])), normal(list));
    ASSERT_EQ(CLIENT_ParseData("DisplaySource", reply("[null, null]").c_str(), &windows[1], sizeof windows[1],
                               &returned),
              1)
        << "nothing is shown";
    EXPECT_EQ(windows[1].nSourceCount, 0);
    for (const char* other : {"{}", "[]", "[1]"})
        EXPECT_EQ(CLIENT_ParseData("DisplaySource", reply(other).c_str(), windows.data(), sizeof windows[0],
                                   &returned),
                  0)
            << other;
    expectRoundTrips<CFG_RECORD_SOURCE_INFO>("RecordSource", {source, "[" + source + ", " + source + "]"},
                                             usedRecords<CFG_RECORD_SOURCE_INFO>(2));

    CFG_RECORD_SOURCE_INFO room[4] = {};
    room[0].dwSize = sizeof room[0];
    EXPECT_EQ(pack("RecordSource", room, 4), pack("RecordSource", room)) << "the others were never touched";

    constexpr std::uint32_t earlier = offsetof(CFG_RECORD_SOURCE_INFO, emAudioStream);
    alignas(CFG_RECORD_SOURCE_INFO) std::byte records[2][earlier] = {};
    for (auto& record : records) std::memcpy(record, &earlier, sizeof earlier);
    EXPECT_EQ(pack("RecordSource", records, 2).front(), '{') << "the second one is blank";
}

TEST(WallCollections, ComeBackAsTheyWereSent) {
    auto collection = record<CFG_MONITORWALL_COLLECTION>();
    CFG_MONITORWALL_SCENE_WINDOW windows[5] = {}; // room for more than the device has
    CFG_MONITORWALL_SCENE_BLOCK block = {};
    block.pstuWindows = windows;
    block.nMaxWindowCount = 5;
    collection->pstuBlocks = &block;
    collection->nMaxBlockCount = 1;
    CFG_MONITORWALL_COLLECTION_LIST list = {collection.get(), 1, 0};
    const std::string table = R"([{"name": {"ControlID": "i", "Type": "Additional", "MonitorWall": )" +
                              wall() +
                              R"(, "Blocks": {"left": {"CompositeScene": {"ControlID": "s", "Mode": "Split4",
        "Windows": [{"Enable": true, "WindowID": 1, "ControlID": "w", "FreePosition": {"Directable": true,
        "Zorder": 2, "Rect": [1, 2, 3, 4]}, "Source": {"Enable": true, "Device": "d", "ControlID": "c",
        "VideoChannel": 3, "VideoStream": "Extra2", "AudioChannel": 4, "AudioStream": "Main"}},
        {"Enable": false, "WindowID": 2, "ControlID": "", "FreePosition": {"Directable": false, "Zorder": 0,
        "Rect": [0, 0, 0, 0]}}]}}}}}])";
    ASSERT_EQ(CLIENT_ParseData("MonitorWallCollection", reply(table).c_str(), &list, sizeof list, nullptr),
              1);
    EXPECT_EQ(list.nRetCollectionCount, 1);
    EXPECT_EQ(block.nRetWindowCount, 2);
    EXPECT_EQ(normal(pack("MonitorWallCollection", &list)), normal(table));

    const auto windowIds = [&] {
        const devcodec::json::Document text =
            devcodec::json::Document::read(pack("MonitorWallCollection", &list));
        std::vector<std::int32_t> ids;
        for (const devcodec::json::Value window :
             text.root()[0]["name"]["Blocks"]["left"]["CompositeScene"]["Windows"])
            ids.push_back(window["WindowID"].i32());
        return ids;
    };
    windows[3].nWindowID = 9;
    EXPECT_THAT(windowIds(), testing::ElementsAre(1, 2, 0, 9))
        << "a blank one between others keeps its place";
    block.nRetWindowCount = 0;
    EXPECT_THAT(windowIds(), testing::ElementsAre(1, 2, 0, 9)) << "as an application makes them itself";

    ASSERT_EQ(CLIENT_ParseData("MonitorWallCollection", reply("[{}]").c_str(), &list, sizeof list, nullptr),
              1);
    EXPECT_EQ(pack("MonitorWallCollection", &list), "[ null ]\n") << "it was deleted on the device";
}

TEST(WindowCollections, LieInDirectories) {
    std::vector<CFG_MONITOR_COLLECTION_ITEM> items(5);
    items[0].dwSize = sizeof items[0]; // those of the others were forgotten
    CFG_MONITOR_COLLECTION_LIST list = {sizeof list, {}, items.data(), 5, 0};
    const std::string collection =
        R"({"Mode": "Split4", "Windows": [null, {"Enable": true, "Source": )" + source + "}]}";
    const std::string table = R"({"a": {"Directory": true, "b": )" + collection +
                              R"(, "c. Hall": {"Directory": true, "e": )" + collection +
                              "}}, \"d\": " + collection + "}";
    ASSERT_EQ(CLIENT_ParseData("MonitorCollection", reply(table).c_str(), &list, sizeof list, nullptr), 1);
    ASSERT_EQ(list.nRetItemCount, 5);
    EXPECT_STREQ(items[3].szName, "e");
    EXPECT_STREQ(items[3].szPath, "a.c. Hall");
    EXPECT_EQ(items[3].stuWindows[0].nWindow, 1);
    EXPECT_EQ(normal(pack("MonitorCollection", &list)), normal(table));
    std::swap(items[2], items[3]);
    EXPECT_EQ(normal(pack("MonitorCollection", &list)), normal(table)) << "a directory behind its contents";

    const std::string fewer = "{\"d\": " + collection + "}";
    const std::string newer = R"({"Version": 2, )" + fewer.substr(1); // that is no layout
    ASSERT_EQ(CLIENT_ParseData("MonitorCollection", reply(newer).c_str(), &list, sizeof list, nullptr), 1);
    EXPECT_EQ(normal(pack("MonitorCollection", &list)), normal(fewer)) << "the others were deleted";

    for (const char* other : {R"({"Version": 2})", "[1]"})
        EXPECT_EQ(CLIENT_ParseData("MonitorCollection", reply(other).c_str(), &list, sizeof list, nullptr), 0)
            << other;

    std::vector<CFG_MONITOR_COLLECTION_ITEM> room(2);
    room[0].dwSize = sizeof room[0];
    CFG_MONITOR_COLLECTION_LIST added = {sizeof added, {}, room.data(), 2, 0};
    ASSERT_EQ(CLIENT_ParseData("MonitorCollection", reply(fewer).c_str(), &added, sizeof added, nullptr), 1);
    std::strcpy(room[1].szName, "added");
    EXPECT_THAT(pack("MonitorCollection", &added), testing::HasSubstr("added"));

    ASSERT_EQ(CLIENT_ParseData("MonitorCollection", reply(fewer).c_str(), &list, sizeof list, nullptr), 1);
    std::strcpy(items[0].szPath, "new . one");
    EXPECT_EQ(normal(pack("MonitorCollection", &list)),
              normal(R"({"new": {"Directory": true, "one": {"Directory": true, "d": )" + collection + "}}}"))
        << "nobody listed the directories";
}

TEST(Tours, ComeBackAsTheyWereSent) {
    auto tours = usedRecords<CFG_MONITOR_TOUR_INFO>();
    for (auto& mask : tours[0].stuMasks) mask.dwSize = sizeof mask;
    expectRoundTrips<CFG_MONITOR_TOUR_INFO>("MonitorTour", {R"({"Enable": true, "Interval": 5,
        "Mask": {"Split1": null, "Split4": [1, 2], "Split9": [3]}, "Collections": ["a", "b"]})"},
                                            tours);
    expectRoundTrips<CFG_MONITORWALL_COLLECTION_TOUR>(
        "MonitorWallCollectionTour",
        {R"({"Interval": 5, "Group": ["a", "b"]})", R"({"Interval": 6, "Group": null})"});
    const std::string map = R"({"a": {"VideoName": "v", "AdditionalName": "n", "ControlID": "c"}})";
    auto maps = parse<CFG_MONITORWALL_COLLECTION_MAP>("MonitorWallCollectionMap", map);
    EXPECT_EQ(normal(pack("MonitorWallCollectionMap", maps.get())), normal(map));
    const std::string list = "[" + map + ", " + map + "]";
    maps = parse<CFG_MONITORWALL_COLLECTION_MAP>("MonitorWallCollectionMap", list);
    EXPECT_EQ(normal(pack("MonitorWallCollectionMap", maps.get())), normal(list));
}

} // namespace
