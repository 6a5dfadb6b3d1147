#include "protocol/request/split_scene.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(SplitScene, GoesBackAsItCame) {
    const std::string scene = R"({"Mode": "Free2", "Screen": 1, "Windows": [
        {"WindowID": 1, "Lock": true, "Source": {"Enable": false, "Device": "Local", "VideoStream": "Extra1"}},
        {"WindowID": 2, "OSD": [{"Type": "Week"}], "WaterMark": {"enable": true}}]})";
    CReqSplitGetScene get;
    get.object = 3;
    expectSent(get, R"({"id": 0, "method": "split.getScene", "object": 3, "params": null, "session": 0})");
    answer(get, R"({"infos": )" + scene + "}");

    CReqSplitSetAllWindowInfo set;
    EXPECT_EQ(set.Serialize(), "");
    set.compositeID = "Wall";
    set.scene = get.scene;
    expectSent(set, R"({"id": 0, "method": "split.setScene", "session": 0,
        "params": {"compositeID": "Wall", "infos": )" +
                        scene + "}}");

    // Windows may have no other name than their places. A stream that is no word isn't sent back as one.
    answer(get, R"({"infos": {"Windows": [null, {"Source": {"Device": "b", "VideoStream": 1}}]}})");
    set.scene = get.scene;
    expectParams(set, "split.setScene",
                 R"({"compositeID": "Wall", "infos": {"Windows": [{}, {"Source": {"Device": "b"}}]}})");

    answer(get, R"({"infos": {"Windows": {}}})");
    EXPECT_FALSE(get.scene.szMode);
    EXPECT_TRUE(get.scene.windows.empty());
}

TEST(SplitScene, Collections) {
    CReqSplitLoadCollection load;
    EXPECT_EQ(load.Serialize(), "");
    load.channel = 2;
    load.name = "night";
    expectSent(load, R"({"id": 0, "method": "split.loadCollection", "object": 0, "session": 0,
        "params": {"channel": 2, "name": "night"}})");
    CReqSplitSaveCollection save;
    save.name = "day";
    expectSent(save, R"({"id": 0, "method": "split.saveCollection", "session": 0,
        "params": {"channel": 0, "name": "day"}})");
    CReqSplitSetCollectionName rename;
    rename.oldName = "day";
    rename.newName = "noon";
    expectParams(rename, "split.setCollectionName", R"({"channel": 0, "oldName": "day", "newName": "noon"})");

    CReqSplitGetCollectionNames names;
    answer(names, R"({"names": ["x", 5, "y"]})");
    EXPECT_THAT(names.names, ElementsAre("x", "", "y"));
    CReqSplitDeleteCollection remove;
    EXPECT_EQ(remove.Serialize(), "");
    remove.names = {"x", "y"};
    expectParams(remove, "split.deleteCollection", R"({"channel": 0, "names": ["x", "y"]})");
    answer(names, R"({"names": {}})");
    EXPECT_TRUE(names.names.empty());
}

} // namespace
