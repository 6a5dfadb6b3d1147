/*
 * Covers the records of a recorder's storage: disks, arrays, pools, groups, storage points, remote
 * schedules and the status of storage services. Replies come in two shapes, with the table at the
 * root under the configuration's name or wrapped by reply(). Tables may also vary in form, such as
 * plain or wrapped entries, and the tests fix which form is written back. Where members or
 * schedules lie in the caller's arrays, they also fix what happens when the array is too small or
 * missing.
 */
#include "support.h"

#include <devcodec/config/disks.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

// The storage points of one channel as a complete object. Tests use it alone, repeat it in an
// array, or cut off its first brace to put other members in front.
const char* const points =
    R"({"AlarmRecord": {"Local": -1, "RealtimeCompress": "a", "Redundant": "b", "Remote": "c",
    "AutoSync": true, "AutoSyncRange": 5, "LocalForEmergency": true, "CompressBefore": 6}})";

// Reads what stands at the root of a reply, under the configuration's name.
template <class Record>
Record atRoot(const char* name, const std::string& list) {
    Record record = {};
    const std::string text = "{\"" + std::string(name) + "\": " + list + "}";
    // An EXPECT and not an ASSERT, since the latter can't be used in a function that returns a
    // value. After a failure the caller goes on with whatever the record holds.
    EXPECT_EQ(CLIENT_ParseData(name, text.c_str(), &record, sizeof record, nullptr), 1) << name;
    return record;
}

TEST(Disks, LiePlainlyOrWrapped) {
    const std::string disk =
        R"({"Chan": 3, "Capacity": 4, "RemainSpace": 2, "Status": 1, "UsedSatus": 0, "RaidName": "md0",
        "Type": "SATA", "HotBack": 0, "Tank": 1})";
    // The same disk stands in the group twice, once inside a "HardDisk" object and once bare. Both
    // are counted, and both are written bare.
    const auto tanks = atRoot<HardDiskTankConfigInfo>(
        "HardDiskTank", R"([{"Name": "t", "HardDiskGroup": [{"HardDisk": )" + disk + "}, " + disk + "]}]");
    EXPECT_EQ(tanks.Tanks[0].DiskCount, 2);
    EXPECT_EQ(normal(pack("HardDiskTank", &tanks)),
              normal(R"([{"Name": "t", "HardDiskGroup": [)" + disk + ", " + disk + "]}]"));
}

TEST(Disks, ArraysHaveOneStatusOrSeveral) {
    // The first array is wrapped in "Raid" and has a list of statuses; the second is bare and has
    // a single number.
    const auto groups = atRoot<RaidGroupConfigInfo>(
        "RaidGroup",
        R"([{"Raid": {"Name": "a", "Status": [2, 5], "Member": [7, 8], "Capacity": 9,
            "Type": 3, "Tank": 1, "RemainSpace": 6}}, {"Name": "b", "Status": 4}])");
    EXPECT_EQ(groups.GroupCount, 2U);
    EXPECT_EQ(groups.Groups[0].StatusCount, 2);
    EXPECT_EQ(groups.Groups[1].Status, 4);
    // Writing settles on one form, so the second array, read bare with the status 4, comes back
    // inside "Raid" with the list [4]. Disks above go the other way and lose their wrapping.
    const devcodec::json::Document written = devcodec::json::Document::read(pack("RaidGroup", &groups));
    EXPECT_EQ(devcodec::json::write(written["RaidGroup"][0]["Raid"]),
              normal(R"({"Name": "a", "Status": [2, 5], "Member": [7, 8], "Capacity": 9, "Type": 3, "Tank": 1,
                         "RemainSpace": 6})"));
    EXPECT_EQ(devcodec::json::write(written["RaidGroup"][1]["Raid"]["Status"]), "[ 4 ]\n");

    const auto pools = atRoot<StoragePoolGroupConfigInfo>(
        "StoragePoolGroup", R"([{"StoragePool": {"Name": "p", "Member": [7, "sda"], "Used": 1}}])");
    // Members are kept as text, so the number 7 is stored as "7" beside "sda".
    EXPECT_STREQ(pools.Pools[0].Members[0], "7");
    EXPECT_STREQ(pools.Pools[0].Members[1], "sda");
}

TEST(Disks, ARefusalIsNoEmptyRecorder) {
    auto tanks = record<HardDiskTankConfigInfo>();
    EXPECT_EQ(CLIENT_ParseData("HardDiskTank", R"({"result": false})", tanks.get(), sizeof *tanks, nullptr),
              0);
}

TEST(Disks, TablesComeBackAsTheyWereSent) {
    expectRoundTrips<RaidConfigInfo>(
        "Raid", {R"({"md1": {"Level": 5, "Members": ["sda", "sdb"]}, "md0": {"Level": 1}})"},
        usedRecords<RaidConfigInfo>(2));
    auto groups = usedRecords<StorageGroupConfigInfo>();
    // Each channel entry carries a size of its own, apart from that of the record around it, and
    // gets the library's here before the first read.
    for (StorageGroupChannelInfo& channel : groups[0].Channels) channel.dwSize = sizeof channel;
    expectRoundTrips<StorageGroupConfigInfo>("StorageGroup",
                                             {R"([{"Name": "g", "Memo": "m", "FileHoldTime": 5,
        "OverWrite": true, "RecordPathRule": "r", "PicturePathRule": "p", "CustomName": "c", "SubDevices": ["sda"],
        "Channels": [{"MaxPictures": 9, "Path": "x"}]}])"},
                                             groups);
    expectRoundTrips<RecordToGroupConfigInfo>(
        "RecordToGroup", {R"([{"Channel": 1, "Enable": true, "GroupName": "g", "Index": 2},
        {"Channel": 16, "Enable": false, "GroupName": "", "Index": 0}])"},
        usedRecords<RecordToGroupConfigInfo>(3));
    expectRoundTrips<MetaDataServerConfigInfo>(
        "MetaDataServer", {R"({"Enable": true, "Address": "a", "Port": 1, "UserName": "u",
        "Password": "p", "DeviceID": "d"})"});
    expectRoundTrips<SpecialDirectoryDefineConfigInfo>(
        "SpecialDirectoryDefine",
        {R"({"BackgroudImageDirectory": "/a", "WindowIconDirectory": "/b", "EventVoiceDirectory": "/c"})"});
}

TEST(Disks, ADeviceBelongsToOneGroup) {
    std::uint8_t members[2][3];
    StorageDevGroupConfigInfo groups[2] = {};
    // Each group gets its own row of three bytes and is told how much room that is.
    for (int i = 0; i < 2; ++i) {
        groups[i].Members = members[i];
        groups[i].MaxMembers = 3;
    }
    const std::string table =
        R"([{"Name": "a", "Members": [1, 2], "Index": 0}, {"Name": "b", "Members": [3], "Index": 1}])";
    std::uint32_t returned = 0;
    ASSERT_EQ(CLIENT_ParseData("StorageDevGroup", reply(table).c_str(), groups, sizeof groups, &returned), 1);
    // The place after the last member is filled with 0xFF, as 0 could be taken for a device.
    EXPECT_THAT(members[0], testing::ElementsAre(1, 2, 0xFF));
    EXPECT_EQ(normal(pack("StorageDevGroup", groups, 2)), normal(table));
    // Device 2 now stands in both groups, and packing refuses the whole table.
    members[1][0] = 2;
    char text[1024];
    EXPECT_EQ(CLIENT_PacketData("StorageDevGroup", groups, sizeof groups, text, sizeof text), 0);

    // Reading into too small an array succeeds and reports the true number, 2 for a room of 1.
    // Packing such a record fails, so the member that found no room isn't dropped from the group
    // by writing it back.
    groups[0].MaxMembers = 1;
    ASSERT_EQ(CLIENT_ParseData("StorageDevGroup", reply(table).c_str(), groups, sizeof groups, &returned), 1);
    EXPECT_EQ(groups[0].MemberCount, 2U) << "more than there is room for";
    EXPECT_EQ(CLIENT_PacketData("StorageDevGroup", groups, sizeof groups, text, sizeof text), 0);
    // Without an array the "Members" key is left out altogether, which differs from an empty list.
    groups[0].Members = nullptr;
    EXPECT_EQ(normal(pack("StorageDevGroup", groups)), normal(R"([{"Name": "a", "Index": 0}])"))
        << "renamed without an array, a group keeps its members";
    ASSERT_EQ(CLIENT_ParseData("StorageDevGroup", reply(table).c_str(), groups, sizeof groups, &returned), 1);
    EXPECT_EQ(groups[0].MemberCount, 0U) << "of no array";
}

TEST(StoragePoints, OfOneChannelOrOfSeveral) {
    // An unknown kind and a null are put in front of the one real entry. Only that one is stored,
    // in the first place, and only that one is written.
    const auto read = parse<RecordStoragePointConfigInfo>(
        "RecordStoragePoint",
        R"({"Unheard": {"Local": 1}, "ManualRecord": null, )" + std::string(points).substr(1));
    EXPECT_EQ(read->PointCount, 1) << "neither null nor an unknown kind takes an entry";
    EXPECT_EQ(read->Points[0].Kind, 3U);
    EXPECT_EQ(normal(pack("RecordStoragePoint", read.get())), normal(points));

    std::vector<RecordStoragePointConfigInfo> channels(3);
    // The table below has two channels, so this leftover in the third must not reach the packed
    // text.
    channels[2].PointCount = 1; // of another device
    RecordStoragePointList list = {sizeof list, 3, 0, {}, channels.data()};
    const std::string table = "[" + std::string(points) + ", " + points + "]";
    ASSERT_EQ(CLIENT_ParseData("RecordStoragePoint", reply(table).c_str(), &list, sizeof list, nullptr), 1);
    EXPECT_EQ(list.RetListCount, 2);
    EXPECT_EQ(normal(pack("RecordStoragePoint", &list)), normal(table));
    // A size of 0 must not make the entry look empty: it is still written in full.
    channels[0].Points[0].dwSize = 0;
    EXPECT_EQ(normal(pack("RecordStoragePoint", &list)), normal(table)) << "entries without a size";
    // The name is the same as in the first read of this test, where an object was right. Which
    // form is accepted depends on the record that the caller passes.
    EXPECT_EQ(CLIENT_ParseData("RecordStoragePoint", reply(points).c_str(), &list, sizeof list, nullptr), 0)
        << "one channel is no list";
}

TEST(RemoteStorage, SchedulesOfChannelsLieInTheCallersArrays) {
    const std::string day = R"(["6 08:00:00-18:00:00", "0 00:00:00-00:00:00"])";
    // Six equal days; the seventh is added by tableWith(), so that a test can vary the last day
    // alone.
    const std::string days = day + ", " + day + ", " + day + ", " + day + ", " + day + ", " + day;
    const auto tableWith = [&](const std::string& lastDay) {
        return R"([{"Name": "g", "FileLength": 5, "Interval": 6, "Channels": [{"TimeSchedule": [)" + days +
               ", " + lastDay + "]}]}]";
    };
    const std::string table = tableWith(day);
    // Two channels of seven days with two sections each. The 'x' bytes make any section show that
    // the parser leaves unwritten.
    TimeSection weeks[2][7][2];
    std::memset(weeks, 'x', sizeof weeks);
    auto limits = record<RemoteStorageLimitConfigInfo>();
    limits->Groups[0].Channels = weeks;
    limits->Groups[0].MaxChannels = 2;
    // The last day brings one section where there is room for two. The second has to be cleared,
    // because the packed text is compared with a table that has "0 00:00:00-00:00:00" in that
    // place.
    ASSERT_EQ(CLIENT_ParseData("RemoteStorageLimit", reply(tableWith(R"(["6 08:00:00-18:00:00"])")).c_str(),
                               limits.get(), sizeof *limits, nullptr),
              1);
    // The 6 in front of the times is stored as 3 and turned back into 6 on writing.
    EXPECT_EQ(weeks[0][6][0].enable, 3);
    EXPECT_EQ(normal(pack("RemoteStorageLimit", limits.get())), normal(table));
    // Packing goes by the channels that were read and not by the room for them. Only a missing
    // array, as below, makes it fail.
    limits->Groups[0].MaxChannels = 0; // as it is in a record that was never read
    EXPECT_EQ(normal(pack("RemoteStorageLimit", limits.get())), normal(table));
    limits->Groups[0].Channels = nullptr;
    char text[1024];
    EXPECT_EQ(CLIENT_PacketData("RemoteStorageLimit", limits.get(), sizeof *limits, text, sizeof text), 0);
}

TEST(StorageServers, TellHowTheirServicesAre) {
    // Each service has a number of its own, so two members mixed up would show. Six of them lie a
    // level deeper, under "Svr", and several names differ only in a final "d", as with "Svr" and
    // "Svrd".
    const std::string reply = R"({"IpsServer": {"SupportServer": ["a", "b"],
        "Svr": {"CMS": {"Status": 1}, "DMS": {"Status": 2}, "MTS": {"Status": 3}, "SS": {"Status": 4},
                "RMS": {"Status": 5}, "DBR": {"Status": 6}},
        "Svrd": {"Status": 7}, "DataBase": {"Status": 8}, "DataBased": {"Status": 9}, "NtpServer": {"Status": 10},
        "NtpServerd": {"Status": 11}, "VireoII": {"Status": 12}, "VireoIId": {"Status": 13},
        "Samba": {"Status": 14}, "Nfs": {"Status": 15}, "Ftp": {"Status": 16}, "iScsi": {"Status": 17}}})";
    const auto r = record<IpsServerConfigInfo>();
    EXPECT_EQ(CLIENT_ParseData("IpsServer", reply.c_str(), r.get(), sizeof *r, nullptr), 1);
    EXPECT_STREQ(r->SupportServer[1], "b");
    EXPECT_THAT((std::array{r->CMSStatus, r->DMSStatus, r->MTSStatus, r->SSStatus, r->RMSStatus, r->DBRStatus,
                            r->SvrdStatus, r->DataBaseStatus, r->DataBasedStatus, r->NtpServerStatus,
                            r->NtpServerdStatus, r->VireoIIStatus, r->VireoIIdStatus, r->SambaStatus,
                            r->NfsStatus, r->FtpStatus, r->iScsiStatus}),
                ElementsAre(1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17));
}

} // namespace
