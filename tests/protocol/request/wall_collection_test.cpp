/*
 * Checks the requests that save, load, rename and schedule the stored collections of a monitor
 * wall. Schedules are read from a device with one request and moved into another that writes them
 * back, and the JSON must come out the same. The remaining requests are compared by the params
 * they write and by the names and scene they read. Requests that lack what they act on write an
 * empty string instead of a message.
 */
#include "protocol/request/wall_collection.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

// Names longer than 63 bytes, too: cut, they would mean another collection.
TEST(WallCollectionRequests, KeepTheirSchedules) {
    const std::string name(100, 'n');
    // A day is a list of six periods, the first in use and five empty. A schedule is eight such
    // days: the one it starts with and seven more from the loop.
    std::string days = R"(["1 08:00:00-18:00:00")";
    for (int i = 1; i < 6; ++i) days += R"(, "0 00:00:00-00:00:00")";
    days += "]";
    std::string week = days;
    for (int i = 1; i < 8; ++i) week += ", " + days;
    // The same text is the answer to the first request and the expected params of the second, so a
    // lost name, day or period shows up as a difference.
    const std::string info =
        R"({"a": {"schedule": [)" + week + R"(]}, ")" + name + R"(": {"schedule": [)" + week + "]}}";

    CReqMonitorWallCollectionGetSchedule get;
    // With no names given, the request asks for All.
    expectParams(get, "monitorWallCollection.getSchedule", R"({"channel": 0, "name": ["All"]})");
    get.names = {name, "a"};
    get.object = 7;
    // Once an object is set it is sent in place of the channel, and the names replace All in the
    // order they were given.
    expectParams(get, R"({"object": 7, "name": [")" + name + R"(", "a"]})");
    answer(get, R"({"info": )" + info + "}");
    CReqMonitorWallCollectionSetSchedule set;
    // Without schedules there is nothing to set, and no message is written.
    EXPECT_EQ(set.Serialize(), "");
    set.schedules = get.schedules;
    expectParams(set, "monitorWallCollection.setSchedule", R"({"channel": 0, "info": )" + info + "}");

    EXPECT_EQ(get.schedules.at(0).schedule->dwSize, sizeof(PowerSchedule)) << "or no application gets it";

    // A collection whose schedule wasn't told keeps it.
    answer(get, R"({"info": {"a": {}, "b": {"schedule": [)" + week + R"(]}, "c": {"schedule": null}}})");
    // Only b has a schedule. The empty a and the null c are left out of what is written, as
    // sending them could replace the schedules the device holds.
    set.schedules = get.schedules;
    expectParams(set, R"({"channel": 0, "info": {"b": {"schedule": [)" + week + "]}}}");
    answer(get, R"({"info": {"a": {}}})");
    set.schedules = get.schedules;
    // If no collection brought a schedule, the list is as good as empty and no message is written.
    EXPECT_EQ(set.Serialize(), "");
}

TEST(WallCollectionRequests, AreSavedLoadedAndNamed) {
    CReqMonitorWallCollectionInstance instance;
    instance.channel = 2;
    expectParams(instance, "monitorWallCollection.factory.instance", R"({"channel": 2})");
    EXPECT_EQ(instance.Deserialize(R"({"result": 7})"), 0U);
    EXPECT_EQ(instance.object, 7U);

    CReqMonitorWallLoadCollection load;
    load.object = 9;
    load.name = "day";
    expectSent(load, R"({"id": 0, "method": "monitorWall.loadCollection", "object": 9, "session": 0,
        "params": {"name": "day"}})");
    CReqMonitorWallSaveCollection save;
    // A collection can't be saved without a name.
    EXPECT_EQ(save.Serialize(), "");
    save.name = "day";
    expectParams(save, "monitorWall.saveCollection", R"({"channel": 0, "name": "day"})");
    CReqMonitorWallSaveCollectioneEx saveEx;
    saveEx.name = "day";
    saveEx.type = "Additional";
    saveEx.controlID = "k";
    expectParams(saveEx, "monitorWall.saveCollectionEx",
                 R"({"channel": 0, "name": "day", "type": "Additional", "controlID": "k"})");
    CReqMonitorWallSetCollectionName rename;
    rename.oldName = "day";
    rename.newName = "noon";
    expectParams(rename, "monitorWall.setCollectionName",
                 R"({"channel": 0, "oldName": "day", "newName": "noon"})");
    CReqWindowSetCollectionControlID setID;
    setID.name = "noon";
    setID.controlID = "longer than a pointer";
    expectParams(setID, "monitorWall.setCollectionControlID",
                 R"({"channel": 0, "name": "noon", "controlID": "longer than a pointer"})");
    CReqMonitorWallCtrlCollectionTour tour;
    // A tour request that is left as it was made stops the tour: start has to be set to true.
    expectParams(tour, "monitorWall.controlCollectionTour", R"({"channel": 0, "action": "stop"})");
    tour.start = true;
    expectParams(tour, R"({"channel": 0, "action": "start"})");

    CReqMonitorWallGetCollectionNames names;
    answer(names, R"({"names": ["x", "y"], "controlIDs": ["1"]})");
    ASSERT_EQ(names.names.size(), 2U);
    // The two lists are matched by position. With two names and one control ID, the second name
    // gets an empty ID.
    EXPECT_EQ(names.names[0].controlID, "1");
    EXPECT_EQ(names.names[1].controlID, "");
    // Control IDs of the wrong type do not spoil the answer. The names are still read, and x and y
    // of the answer before are gone.
    answer(names, R"({"names": ["z"], "controlIDs": "1"})");
    EXPECT_EQ(names.names.at(0).name, "z");
}

TEST(WallCollectionRequests, AreReadLikeScenes) {
    CReqMonitorWallGetCollection get;
    get.name = "day";
    expectParams(get, "monitorWall.getCollection", R"({"channel": 0, "name": "day"})");
    answer(get, R"({"collection": {"Type": "Video", "MonitorWall": {"Name": "w"}, "Blocks": {"b": {}}}})");
    EXPECT_EQ(get.scene.szType, "Video");
    EXPECT_EQ(get.scene.wall->szName, "w");
    // Blocks is an object here and not a list, so the key "b" becomes the name of the screen.
    EXPECT_EQ(get.scene.screens.at(0).name, "b");
    EXPECT_NE(CReqMonitorWallGetCollectionV1().Deserialize(R"({"result": false})"), 0U);
}

} // namespace
