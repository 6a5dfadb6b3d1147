/*
 * Parses door and passage tables into the caller's records, packs the records again and compares
 * the result with what was sent. Some tables are larger than the fixed places in a record, so
 * several tests lend arrays to it. The pointers, capacities and switches for those have to be set
 * before the parse, and the same arrays must still be there for the write. Without that room the
 * write is expected to fail rather than send a shortened table.
 */
#include "support.h"

#include <devcodec/config/access.h>

using namespace devcodec::test;

namespace {

// Every member that the device sent comes back; others may stand beside them.
void expectKept(const std::string& written, const std::string& sent) {
    // The comparison runs one way, over the members of the sent table. Each value is compared as
    // rewritten JSON, so spacing doesn't matter, but a nested group must match as a whole: a
    // member added inside FirstEnter would fail, one added beside it would not.
    const devcodec::json::Document out = devcodec::json::Document::read(written),
                                   in = devcodec::json::Document::read(sent);
    ASSERT_TRUE(in.valid()) << sent;
    in.root().members([&](std::string_view name, devcodec::json::Value value) {
        EXPECT_EQ(devcodec::json::write(out[name]), devcodec::json::write(value)) << name;
    });
}

TEST(Doors, KeepTheirSettings) {
    // One day has four sections. OutDoorMethodEnable is true in the second, false in the third and
    // missing from the other two, so that each state has to survive.
    const std::string day =
        R"([{"TimeSection": "08:00:00-18:30:00", "Method": 0}, {"TimeSection": "00:00:00-00:00:00", "Method": 142,
        "OutDoorMethodEnable": true, "OutDoorMethod": 3}, {"TimeSection": "00:00:00-00:00:00", "Method": 1,
        "OutDoorMethodEnable": false}, {"TimeSection": "00:00:00-00:00:00", "Method": 2}])";
    std::string week = day;
    for (int i = 1; i < 7; ++i) week += ", " + day;
    // Many members carry a number of their own, such as 18, 19 and 20 for neighbouring ones, so
    // that two of them swapped on the way would show.
    const std::string table =
        R"({"Name": "Lab", "State": "OpenAlways", "Mode": "SafeRoom", "EnableMode": 1, "SnapshotEnable": true,
        "Method": 0, "UnlockHoldInterval": 250, "HolidayTime": 255, "DuressAlarmEnable": true, "SensorEnable": false,
        "TimeSchedule": [)" +
        week + R"(], "FirstEnter": {"Enable": true, "Status": "KeepOpen", "Time": 3, "HolidayScheduleID": 4},
        "RemoteDetail": {"TimeOut": 5, "TimeOutDoorStatus": "Close"}, "AutoRemoteCheck": {"Enable": true, "Time": 1, "HolidayScheduleID": 2},
        "ProtocolType": 3, "ReadCardState": 1, "SensorType": 0, "CardStoreFormat": 2, "AccessProtocol": "Remote",
        "AccessControlUDP": {"Address": "10.0.0.1", "Port": 99}, "OutDoorMethodEnable": true, "OutDoorMethod": 0,
        "KWJDoors": {"DoorType": 1, "DeviceType": 2, "GuardMode": 3},
        "OpenAlwaysTime": 11, "CloseAlwaysTime": 12, "BreakInAlarmEnable": true,
        "RepeatEnterAlarm": true, "DoorNotClosedAlarmEnable": true, "RemoteCheck": true,
        "CloseCheckSensor": true, "SpecialDaysOpenAlwaysTime": 18, "SpecialDaysCloseAlwaysTime": 19,
        "SpecialDaysAuthenticationTime": 20, "OpenDoorGroupTimeOut": 21,
        "DoorNotClosedReaderAlarmType": 22, "LocalControlEnable": true, "RemoteControlEnable": true,
        "LockTongueEnable": true, "ABLockRoute": 26, "DoorNotClosedReaderAlarmTime": 27,
        "CloseDuration": 28, "UnlockReloadInterval": 29, "EntranceLockChannel": 30, "SnapUploadPos": 31,
        "CustomPasswordEnable": true, "RepeatEnterTime": 33, "CardNoConvert": 34,
        "MaliciousAccessControlEnable": true, "FakeLockedAlarmEnable": true, "HelmetEnable": true,
        "RepeatCardEnterTime": 38})";
    std::vector<AccessControlConfigInfo> doors = usedRecords<AccessControlConfigInfo>(2);
    doors[0].OmitAutoRemoteCheckHolidayScheduleID = doors[0].OmitFirstEnterHolidayScheduleID =
        0; // the caller's
    std::uint32_t returned = 0;
    // The second door is an empty object. It still counts as a record, so returned covers two, and
    // it shows what is written for members that weren't sent.
    ASSERT_EQ(CLIENT_ParseData("AccessControl", reply("[" + table + ", {}]").c_str(), doors.data(),
                               2 * sizeof doors[0], &returned),
              1);
    EXPECT_EQ(returned, 2 * sizeof doors[0]);
    expectKept(pack("AccessControl", doors.data()), table);
    const std::string blank = pack("AccessControl", &doors[1]);
    for (const char* name : {"UnlockHoldInterval", "TimeSchedule", "FirstEnter", "ProtocolType", "KWJDoors"})
        EXPECT_THAT(blank, testing::Not(testing::HasSubstr(name))) << "the device didn't send it";
}

TEST(Doors, NothingOfAnotherDoorIsLeftInAGroup) {
    // The record starts filled with 'x'. Once a group is sent, its missing members become 0:
    // Handicap brings CloseTimeout alone, which clears HandicapUnlockHoldInterval, and the empty
    // SensorDetect clears SensorDelay.
    const auto door = parse<AccessControlConfigInfo>(
        "AccessControl", R"({"Method": 5.0, "Handicap": {"CloseTimeout": 7}, "SensorDetect": {}})", 'x');
    // The record holds the device's number plus one here, so 5 becomes 6. Writing it as 5.0 shows
    // that a whole number with a fraction part is accepted.
    EXPECT_EQ(door->Method, 6);
    EXPECT_EQ(door->HandicapCloseTimeout, 7);
    EXPECT_EQ(door->HandicapUnlockHoldInterval, 0);
    EXPECT_EQ(door->SensorDelay, 0);
}

TEST(Doors, InterlocksLieInTheCallersListToo) {
    const std::string table =
        R"({"ABLock": {"Enable": true, "Doors": [[1, 2], [3, 4, 5, 6, 7, 8, 9, 10, 11]]}, "PublicFloor": [1, 2],
        "AccessProperty": "unidirect", "ProjectPassword": "p", "UnlockRecordType": ["Card", "Face"], "RemoteAuthTimeOut": 7,
        "AccessVoice": {"CurrentVoiceID": 1, "VoiceList": [{"VoiceID": 1, "VoiceName": "a", "FileName": "b", "AsgSetVoiceDirection": 0}]},
        "ICKey": {"Enable": true, "Value": ["x", "y"]}, "Method": 5})";
    auto general = record<AccessControlGeneralConfigInfo>();
    // The second group names nine doors, 3 to 11. ABLockGroups in the record stops at eight, while
    // this list takes all nine, and the write has to draw on the list to give the table back
    // whole.
    ABLockInfoEx doors = {};
    general->pstuABLockInfoEx = &doors;
    ASSERT_EQ(CLIENT_ParseData("AccessControlGeneral", reply(table).c_str(), general.get(), sizeof *general,
                               nullptr),
              1);
    EXPECT_EQ(general->ABLockEnable, 1);
    EXPECT_EQ(general->ABLockGroups[1].DoorCount, 8U);
    EXPECT_EQ(doors.Groups[1].DoorCount, 9U);
    expectKept(pack("AccessControlGeneral", general.get()), table);
    // The record alone now knows eight of the nine doors, so the write returns 0 instead of
    // sending the shorter group.
    general->pstuABLockInfoEx = nullptr;
    char text[4096];
    EXPECT_EQ(CLIENT_PacketData("AccessControlGeneral", general.get(), sizeof *general, text, sizeof text), 0)
        << "the doors would be taken off the device";
}

// Ten sections a day: otherwise doors open at other times after a write-back.
TEST(Passage, ExtendedSchedulesKeepTheirDays) {
    const std::string table =
        R"({"TimeSchedule": [["1 01:00:00-02:00:00"], ["1 03:00:00-04:00:00", "1 05:00:00-06:00:00"],
        ["1 07:00:00-08:00:00"], ["1 07:00:00-08:00:00"], ["1 07:00:00-08:00:00"], ["1 07:00:00-08:00:00"], ["1 07:00:00-08:00:00"]],
        "Enable": true, "Name": "n", "ConsumptionStrategy": ["s"]})";
    // Eighty places make eight days of ten, and the table fills seven days. Section s of day d
    // lies at 10 * d + s, so the second section of day 1 is at 11. Place 12 held 'x' before and
    // must come out disabled.
    TimeSection sections[80];
    std::memset(sections, 'x', sizeof sections);
    auto schedule = record<AccessTimeScheduleConfigInfo>();
    schedule->ExtTimeSections = sections;
    schedule->ExtTimeSectionCapacity = 80;
    schedule->ExtTimeSectionsEnable = schedule->DaySectionCountsEnable = 1;
    ASSERT_EQ(CLIENT_ParseData("AccessTimeSchedule", reply(table).c_str(), schedule.get(), sizeof *schedule,
                               nullptr),
              1);
    EXPECT_EQ(sections[11].beginHour, 5);
    EXPECT_EQ(sections[12].enable, 0);
    EXPECT_EQ(schedule->DaySectionCounts[1], 2U);
    expectKept(pack("AccessTimeSchedule", schedule.get()), table);
}

TEST(Passage, ComesBackAsItWasSent) {
    expectRoundTrips<AccessDoorStatusConfigInfo>(
        "AccessDoorStatus", {R"({"DoorStatus": [[1, 2, 3, 4], [5, 6, 7, 8], [9, 10, 11, 12],
        [13, 14, 15, 16], [17, 18, 19, 20], [21, 22, 23, 24], [25, 26, 27, 28]]})"});
    expectRoundTrips<OpenDoorRouteConfigInfo>(
        "OpenDoorRoute", {R"({"DoorList": [{"Doors": [{"ReaderID": "1"}, {"ReaderID": "2"}], "ResetTime": 3}],
        "TimeSections": 4, "ResetTime": 5, "HolidayScheduleID": 6})"},
        std::vector<OpenDoorRouteConfigInfo>(1));
    expectRoundTrips<AccessWorkModeConfigInfo>("AccessWorkMode",
                                               {R"([{"Mode": "Clean"}, {"Mode": "Unused"}])"},
                                               usedRecords<AccessWorkModeConfigInfo>(3));
    EXPECT_EQ(parse<AccessWorkModeConfigInfo>("AccessWorkMode", "{}", 'x')->Mode, 0);
    expectRoundTrips<AccessControlTextDisplayConfigInfo>(
        "AccessControlTextDisplay", {R"({"OpenSucceed": "y", "OpenFailed": "n", "OpenDoorTipType": 0})"});
    expectRoundTrips<SmartHomeSceneListConfigInfo>("SmartHomeSceneList",
                                                   {R"([{"SceneID": "1", "Name": "Night"}])"});
    expectRoundTrips<AccessOEMSettingsConfigInfo>("AccessOEMSettings",
                                                  {R"({"Corporation": "c", "SuiteNumber": 1, "OEMData": {
        "zoneno": "1", "brno": "2", "eGuardArea": "16", "eGuardType": "2", "corpId": "3", "deviceType": "4", "lstModTime": "5",
        "lstModUser": "6", "goldService": 0}})"});

    // With ClearFlag set, a zeroed record is written as an empty list, so a caller can send no
    // routes on purpose.
    OpenDoorRouteConfigInfo none = {};
    none.ClearFlag = 1;
    EXPECT_EQ(normal(pack("OpenDoorRoute", &none)), normal("[]"));
}

TEST(Passage, GroupsMayLieInTheCallersArrays) {
    const std::string user =
        R"({"UserID": "u", "Method": "Card", "MethodEx": ["Face", "Password"], "CombineMethod": 5})";
    const std::string group = R"({"Count": 2, "Detail": [)" + user + ", " + user + "]}";
    // Five groups are one more than the record itself holds: GroupCount stops at 4, while
    // GroupListCount reaches 5.
    const std::string table =
        R"({"Group": [)" + group + ", " + group + ", " + group + ", " + group + ", " + group + "]}";
    auto groups = record<OpenDoorGroupConfigInfo>();
    std::vector<OpenDoorGroupInfo> list(6);
    // The first group alone gets a user array; the other entries of the list leave UseDetailBuffer
    // at 0. Finding the second user in users[1] shows that the array was filled.
    OpenDoorGroupDetail users[2] = {};
    list[0].UseDetailBuffer = 1;
    list[0].DetailBufferCapacity = 2;
    list[0].DetailBuffer = users;
    groups->GroupList = list.data();
    groups->GroupListCapacity = 6;
    ASSERT_EQ(CLIENT_ParseData("OpenDoorGroup", reply(table).c_str(), groups.get(), sizeof *groups, nullptr),
              1);
    EXPECT_EQ(groups->GroupCount, 4U);
    EXPECT_EQ(groups->GroupListCount, 5U);
    EXPECT_EQ(users[1].CombineMethod, 6);
    EXPECT_EQ(normal(pack("OpenDoorGroup", groups.get())), normal(table));

    // An empty table must reset the count that the five groups left, with room for six and with
    // none, or the old groups would be written again.
    for (const std::uint32_t room : {6U, 0U}) {
        groups->GroupListCapacity = room;
        ASSERT_EQ(CLIENT_ParseData("OpenDoorGroup", reply(R"({"Group": []})").c_str(), groups.get(),
                                   sizeof *groups, nullptr),
                  1);
        EXPECT_EQ(normal(pack("OpenDoorGroup", groups.get())), normal(R"({"Group": []})")) << room;
    }
    // The loop ended with a capacity of 0, so a count of 1 now contradicts it. The 65536 bytes of
    // text leave that as the reason for the refusal, not a short buffer.
    groups->GroupListCount = 1;
    std::vector<char> text(1 << 16);
    EXPECT_EQ(CLIENT_PacketData("OpenDoorGroup", groups.get(), sizeof *groups, text.data(), 1 << 16), 0)
        << "the room was forgotten";
}

} // namespace
