/*
 * Checks the records that connect a recorder's channels, events and input groups with remote
 * devices. Channels and events are plain arrays, whereas the groups lie in an array that the
 * caller's list record points to, with devices and their video inputs nested inside. Several tests
 * read twice into the same memory, because a login or an event handler of the device before must
 * not turn up in the next one.
 */
#include "protocol/convert/layouts.h"
#include "support.h"

#include <devcodec/config/remote_inputs.h>

using namespace devcodec;
using namespace devcodec::test;

namespace {

TEST(RemoteChannels, ComeBackAsTheyWereSent) {
    const std::string channel = R"({"Enable": true, "Device": "Gerät 1", "Channel": 7})";
    // The null in the middle is a channel without a device and has to keep its place, so that the
    // third channel doesn't move up.
    expectRoundTrips("RemoteChannel",
                     {"[" + channel + R"(, null, {"Enable": false, "Device": "b", "Channel": 0}])", channel},
                     usedRecords<CFG_REMOTE_CHANNEL_INFO>(4));

    // An empty device name makes the channel unused, whatever its Enable and Channel say.
    CFG_REMOTE_CHANNEL_INFO unused{sizeof unused, 1, "", 3};
    EXPECT_EQ(pack("RemoteChannel", &unused), "null\n");
}

TEST(RemoteEvents, ComeBackAsTheyWereSent) {
    std::vector<CFG_REMOTE_EVENT_INFO> events(3);
    // The records have to be cleared in the layout of an event before the first read.
    for (auto& event : events) versions::clear(&event, versions::remoteEvent);
    std::uint32_t returned = 0;
    const auto read = [&](const std::string& table) {
        return CLIENT_ParseData("RemoteEvent", reply(table).c_str(), events.data(),
                                static_cast<std::uint32_t>(events.size() * sizeof events[0]), &returned);
    };
    ASSERT_EQ(read(R"([{"Enable": true, "Device": "d1", "Code": "Tür", "Index": 3, "SensorType": "NO",
                        "EventHandler": {"RecordEnable": true, "RecordLatch": 11, "DB": ["db"]}},
                       {"Enable": false, "Device": "d2", "Code": "AlarmLocal", "Index": 4, "SensorType": "NC"}])"),
              1);
    // Read over the events from above, with different keys in the handler: RecordEnable and
    // RecordLatch were sent the first time and must be gone, while Delay is new.
    ASSERT_EQ(read(R"([{"Enable": true, "Device": "d3", "Code": "VideoMotion", "Index": 5, "SensorType": "NO",
                        "EventHandler": {"MailEnable": true, "Delay": 12}}, {"Device": "d4", "SensorType": "no"}, {}])"),
              1);
    EXPECT_EQ(returned, 3 * sizeof events[0]);
    const auto text = json::Document::read(pack("RemoteEvent", events.data(), 3));
    const json::Value first = text.root()[0];
    EXPECT_TRUE(first["Enable"].flag());
    EXPECT_EQ(first["Device"].str(), "d3");
    EXPECT_EQ(first["Code"].str(), "VideoMotion");
    EXPECT_EQ(first["Index"].i32(), 5);
    EXPECT_EQ(first["SensorType"].str(), "NO");
    EXPECT_EQ(first["EventHandler"]["Delay"].i32(), 12);
    EXPECT_TRUE(first["EventHandler"]["MailEnable"].flag());
    EXPECT_FALSE(first["EventHandler"]["RecordEnable"].flag()) << "of the event before";
    EXPECT_TRUE(first["EventHandler"]["RecordLatch"].isNull()) << "of the event before";
    // "no" in small letters isn't taken as "NO": the event writes "NC", which is also what the
    // first read gave it. The third event had no SensorType in either read and writes none.
    EXPECT_EQ(text.root()[1]["SensorType"].str(), "NC");
    EXPECT_TRUE(text.root()[2]["SensorType"].isNull());

    // A refused table also sets returned back from three records to 0.
    EXPECT_EQ(read("{}"), 0);
    EXPECT_EQ(returned, 0U);
}

struct Groups {
    // The order of the members matters: list takes its pointer from groups, so groups must be made
    // first. A copy of the struct would still point to the groups of the original.
    std::vector<RemoteDeviceConfigVideoInput> videoInputs = usedRecords<RemoteDeviceConfigVideoInput>(2);
    std::vector<CFG_VIDEO_INPUT_GROUP> groups = usedRecords<CFG_VIDEO_INPUT_GROUP>(3);
    CFG_VIDEO_INPUT_GROUP_LIST list = {{}, 3, 0, groups.data()};

    Groups() {
        // The used records hold garbage pointers, so each input gets a null pointer and no room
        // before anything is read. Just the first input of the first group is then given an array.
        for (auto& group : groups)
            for (auto& input : group.stuInputs) {
                input.stuDeviceInfo.pstuVideoInputs = nullptr;
                input.stuDeviceInfo.nMaxVideoInputs = 0;
            }
        groups[0].stuInputs[0].stuDeviceInfo.pstuVideoInputs = videoInputs.data();
        groups[0].stuInputs[0].stuDeviceInfo.nMaxVideoInputs = 2;
    }
    std::int32_t read(const std::string& table) {
        return CLIENT_ParseData("VideoInputGroup", reply(table).c_str(), &list, sizeof list, nullptr);
    }
};

TEST(VideoInputGroups, ComeBackAsTheyWereSent) {
    Groups g;
    const std::string device = deviceFile("config/video_input_groups.json");
    ASSERT_EQ(g.read(device), 1);
    EXPECT_EQ(normal(pack("VideoInputGroup", &g.list)), normal(device));
    EXPECT_EQ(g.list.nRetGroupNum, 2);
    EXPECT_STREQ(g.groups[0].szName, "Büro");
    EXPECT_STREQ(g.videoInputs[0].szName, "Left");
    const CFG_VIDEO_INPUT_GROUP_INPUT& hall = g.groups[1].stuInputs[0];
    EXPECT_EQ(hall.emStream, 4);
    EXPECT_EQ(hall.emConnectingMethod, 2);
    EXPECT_STREQ(hall.szPassWord, "p2");
    // The size of a nested device isn't heeded when writing: 16 bytes would cut off nearly
    // everything, but the text stays the same.
    g.groups[0].stuInputs[0].stuDeviceInfo.dwSize = 16;
    EXPECT_EQ(normal(pack("VideoInputGroup", &g.list)), normal(device)) << "a part has all its fields";

    // A device that is read over another one doesn't get its login.
    ASSERT_EQ(g.read(R"({"a": {"Inputs": [{"Device": "new"}, null]}, "b": {}})"), 1);
    const CFG_VIDEO_INPUT_GROUP_INPUT& input = g.groups[0].stuInputs[0];
    EXPECT_STREQ(input.szDevice, "new");
    EXPECT_STREQ(input.szUserName, "");
    EXPECT_STREQ(input.szPassWord, "");
    EXPECT_STREQ(input.stuDeviceInfo.szPassword, "");
    EXPECT_EQ(input.stuDeviceInfo.pstuVideoInputs, g.videoInputs.data());
    EXPECT_EQ(input.stuDeviceInfo.nRetVideoInputs, 0);
    EXPECT_EQ(g.groups[1].nInputNum, 0);
    EXPECT_STREQ(g.groups[1].szControlID, "");
    EXPECT_EQ(pack("VideoInputGroup", &g.list).find("DeviceInfo"), std::string::npos)
        << "an input that only names its device has no other one beside it";
}

TEST(VideoInputGroups, StayInTheCallersArray) {
    Groups g;
    // Room for one of the two groups. They are sorted by name before the cut, so "A" stays
    // although "B" was sent first, and the record behind it keeps its 'x'.
    g.list.nMaxGroupNum = 1;
    ASSERT_EQ(g.read(R"({"B": {}, "A": {}})"), 1);
    EXPECT_EQ(g.list.nRetGroupNum, 1);
    EXPECT_STREQ(g.groups[0].szName, "A");
    EXPECT_EQ(g.groups[1].szName[0], 'x');
    EXPECT_EQ(g.read("[]"), 0);

    char text[4096];
    const auto write = [&] {
        return CLIENT_PacketData("VideoInputGroup", &g.list, sizeof g.list, text, sizeof text);
    };
    EXPECT_EQ(write(), 1);
    // A count above the room is refused and not cut, since the writer would otherwise have to go
    // past the caller's array.
    g.list.nRetGroupNum = 2;
    EXPECT_EQ(write(), 0) << "more than there is room for";
    // No room, negative room and a missing array are refused in both directions, even for an empty
    // table. The count is set to the room, so it isn't the check from above that refuses.
    for (const auto& [most, groups] : {std::pair{0, g.groups.data()}, {-1, g.groups.data()}, {3, nullptr}}) {
        g.list.nMaxGroupNum = most;
        g.list.pstuGroups = groups;
        g.list.nRetGroupNum = most;
        EXPECT_EQ(write(), 0) << most;
        EXPECT_EQ(g.read("{}"), 0) << most;
    }
}

} // namespace
