/*
 * Reads and writes the settings of intercom stations: buildings, calls, phones, forwarding and
 * lists of stations and shortcuts. Plain tables go through a round trip; the other tests start
 * from records that already hold values and check what a reading keeps, clears or counts. Two
 * lists lie in arrays of the caller, and they treat a missing array and a count above the room
 * differently. Some member names end in a blank, which matters for reading and writing.
 */
#include "support.h"

#include <devcodec/config/intercom.h>

using namespace devcodec;
using namespace devcodec::test;
using testing::ElementsAre;

namespace {

TEST(Intercom, ComesBackAsItWasSent) {
    expectRoundTrips<CFG_BUILDING_INFO>("Building", {R"({"IssueNumber": "01", "SectionNumber": "02",
        "BuildingNumber": "03", "BuildingUnitNumber": "04", "SectionUnitNumber": "05", "UnitFloorNumber": 6,
        "FloorPerRoomNumber": 7, "CreateRoom": true, "SystemType": 2, "EnableSection": false, "BuildingNumBit": 8,
        "TotalRoomNumber": 9, "BuildingName": "Turm S\u00fcd"})"});
    // These numbers travel as text. The zero in front of 0201 must not be lost, and a negative
    // number keeps its sign.
    expectRoundTrips<CFG_BUILDING_EXTERNAL_INFO>("BuildingExternal",
                                                 {R"({"FloorCount": "12", "RoomCount": "34",
        "BeginNumber": ["101", "0201"], "TotalBuildingNumber": "5", "BuildingPerUintNumber": "-6"})"});
    // A real number is accepted in place of the text as well.
    EXPECT_EQ(parse<CFG_BUILDING_EXTERNAL_INFO>("BuildingExternal", R"({"FloorCount": 12})")->nFloorCount,
              12);
    expectRoundTrips<CFG_VTO_CALL_INFO>("VTOCall", {R"({"AreaEnable": true, "AreaNumber": "0571",
        "MiddleNumberCallEnable": false, "VTHMiddleNumberPrefix": "1", "VTHLongNumberPrefix": "2",
        "VTOShortNumber": "3", "VTOMiddleNumberPrefix": "4", "VTOLongNumbrPrefix": "5", "VTSLongNumber": "6",
        "VillaCallVTHNum": "9901"})"});
    expectRoundTrips<CFG_DIAL_RULE_INFO>("DialRule", {R"({"BuildingModeEnable": true, "UnitModeEnable": false,
        "ExtentionModeEnable": true, "Seperator": "#"})"});
    // The second group has no list of numbers and must come back without one, not with an empty
    // list.
    expectRoundTrips<CFG_VT_NOANSWER_FORWARD_INFO>("VTNoAnswerForward", {R"({"Enable": true, "Groups": [
        {"RoomNumber": "101", "ForwardNumbers": ["1", "22"]}, {"RoomNumber": "102"}]})",
                                                                         R"({"Enable": false})"});
    expectRoundTrips<TimeSection>("VTSCallInfo", {R"({"CalledEnable": "1 08:09:10-18:19:20"})"});
    expectRoundTrips<CFG_VT_PHONE_GENERAL_INFO>("VideoTalkPhoneGeneral", {R"({"RingFile": "/r.pcm",
        "RingVolume": 11, "TalkVolume": 12, "DisableRingStartTime": "2024-01-02 22:03:04",
        "DisableRingEndTime": "2025-11-12 06:13:14", "TimeLimit": [
            {"MaxRingingTime": 1, "MaxConnectingTime": 2, "MaxLeaveWordTime": 3},
            {"MaxRingingTime": 4, "MaxConnectingTime": 5, "MaxLeaveWordTime": 6},
            {"MaxRingingTime": 7, "MaxConnectingTime": 8, "MaxLeaveWordTime": 9}],
        "MaxMonitorTime": 13, "MaxRecordTime": 14, "SnapEnable": true, "RingSoundEnable": false,
        "VthRingFile": "/vth.pcm", "VthRingVolume": 15, "LeaveMsgSoundEnable": true, "SilenceEnable": false,
        "MaxMonitorIPCTime": 16, "ReviseTime": 17, "TalkRecordUpload": true, "SnapShotCount": 18,
        "RemoteControl": false, "LeaveMessageEnable": true, "LeaveMessageUpload": false, "LocalVideoEnable": true,
        "PublishInfoOverlayingEnable": false})"});
    // The blank at the end of the first name belongs to it; the table would not compare equal
    // without it.
    expectRoundTrips<CFG_VT_PHONE_BASIC_INFO>("VideoTalkPhoneBasic", {R"({"AlarmOutputEnable ": true,
        "NoAnswerTransferPlatformEnable": false, "EachCallEnable": true, "VTOCallSoundEnable": true,
        "AutoAnswer": {"Enable": false, "InviteNumberList": ["101", "102"]}, "VTOCallSound": "/call.pcm",
        "EnableCall": false})"});
}

// Members that the device doesn't have leave the application's values; only a few settle them.
TEST(Intercom, ReadsOverWhatIsThere) {
    CFG_BUILDING_INFO building = {};
    std::strcpy(building.szIssueNumber, "01");
    // Sets both to 1, so that the zeros checked below can come from nothing but the reading.
    building.bEnableSection = building.emSystemType = 1;
    ASSERT_EQ(CLIENT_ParseData("Building", reply(R"({"SystemType": 3})").c_str(), &building, sizeof building,
                               nullptr),
              1);
    EXPECT_STREQ(building.szIssueNumber, "01");
    // EnableSection is missing from the table and is cleared, while the issue number, missing too,
    // stays.
    EXPECT_EQ(building.bEnableSection, 0);
    // A system type of 3 is not taken over but becomes 0, and a type of 0 is then left out when
    // writing.
    EXPECT_EQ(building.emSystemType, 0);
    EXPECT_FALSE(json::Document::read(pack("Building", &building))["SystemType"].present());
    // A null table is refused here, whereas the call times below accept one.
    EXPECT_EQ(CLIENT_ParseData("Building", reply("null").c_str(), &building, sizeof building, nullptr), 0);

    TimeSection called = {1, 2, 3, 4, 5, 6, 7};
    std::uint32_t returned = 9;
    // Succeeds without touching the record: no bytes are reported and the 7 stays in the last
    // field.
    EXPECT_EQ(CLIENT_ParseData("VTSCallInfo", reply("null").c_str(), &called, sizeof called, &returned), 1);
    EXPECT_EQ(returned, 0U);
    EXPECT_EQ(called.endSecond, 7);
    char text[64];
    // A record one byte too short must be refused before anything is read from it.
    EXPECT_EQ(CLIENT_PacketData("VTSCallInfo", &called, sizeof called - 1, text, sizeof text), 0);
}

TEST(Intercom, SeparatesWithOneCharacter) {
    // Of a longer separator the first character is used.
    EXPECT_EQ(parse<CFG_DIAL_RULE_INFO>("DialRule", R"({"Seperator": "-#"})")->chSeperator, '-');
    EXPECT_EQ(parse<CFG_DIAL_RULE_INFO>("DialRule", R"({"Seperator": "\u00e4"})")->chSeperator, '\0')
        << "half a character is none";
}

// An application learns that there are more rooms than its record holds.
TEST(Intercom, TellsHowManyRoomsForwardCalls) {
    // The first room has ten numbers and the second is null. With the 38 rooms added by the loop
    // that makes 40.
    std::string groups = R"({"RoomNumber": "0", "ForwardNumbers": [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]}, null)";
    for (int i = 2; i < 40; ++i) groups += R"(, {"RoomNumber": ")" + std::to_string(i) + R"("})";
    auto forward = record<CFG_VT_NOANSWER_FORWARD_INFO>();
    // Nonzero bytes everywhere stand for an earlier reading.
    std::memset(forward.get(), 1, sizeof *forward);
    ASSERT_EQ(CLIENT_ParseData("VTNoAnswerForward", reply(R"({"Groups": [)" + groups + "]}").c_str(),
                               forward.get(), sizeof *forward, nullptr),
              1);
    // The count tells all 40 rooms, more than the record holds. Code that walks the array can't
    // use it as a bound unchecked: writing stops at 32.
    EXPECT_EQ(forward->nGroupNum, 40);
    // Unlike the rooms, the numbers are counted as stored, so ten become 8.
    EXPECT_EQ(forward->stuGroups[0].nForwardNumberNum, 8);
    EXPECT_EQ(forward->stuGroups[1].nForwardNumberNum, 0) << "nothing of an earlier reading stays";
    EXPECT_STREQ(forward->stuGroups[31].szRoomNumber, "31");
    EXPECT_EQ(json::Document::read(pack("VTNoAnswerForward", forward.get()))["Groups"].size(), 32);
}

TEST(Intercom, ListsStationsInTheCallersArray) {
    const std::string door = R"({"DevType": "VTO", "DevName": "Haust\u00fcr", "IP": "10.0.0.5", "Port": 5060,
        "UserName": "admin", "PassWord": "s3cret", "DevID": "d1", "ParentID": "r"})";
    CFG_DEV_LIST_ITEM stations[2];
    std::memset(stations, 1, sizeof stations);
    // Room for two stations; the 7 is an old count that a reading has to replace.
    CFG_DEV_LIST list = {stations, 2, 7};
    std::uint32_t returned = 0;
    const auto read = [&](const std::string& table) {
        return CLIENT_ParseData("DevList", reply(table).c_str(), &list, sizeof list, &returned);
    };
    ASSERT_EQ(read("[" + door + ", " + door + ", " + door + "]"), 1);
    EXPECT_EQ(returned, sizeof list);
    // The count is that of the stations sent, three, though two were stored. Writing must keep to
    // the room, so two come back.
    EXPECT_EQ(list.nRetCount, 3U);
    EXPECT_EQ(normal(pack("DevList", &list)), normal("[" + door + ", " + door + "]"));

    // A single object is taken as a list of one.
    ASSERT_EQ(read(R"({"DevID": "only"})"), 1);
    EXPECT_EQ(list.nRetCount, 1U);
    EXPECT_STREQ(stations[0].szDevID, "only");
    // The members it lacks are emptied, so the address of the earlier station is gone.
    EXPECT_STREQ(stations[0].szIP, "");
    EXPECT_EQ(json::Document::read(pack("DevList", &list)).root().size(), 1);

    // Without an array both reading and writing fail, even though the room still says two.
    list.pstuDevList = nullptr;
    EXPECT_EQ(read("[" + door + "]"), 0);
    char text[64];
    EXPECT_EQ(CLIENT_PacketData("DevList", &list, sizeof list, text, sizeof text), 0);
}

TEST(Intercom, ListsShortcutsInTheCallersArray) {
    const std::string table = R"([{"CallNumber": "901", "PositionType": "Hospital"},
                                  {"CallNumber": "902", "PositionType": ""}])";
    CFG_SHORTCUT_CALL_ITEM calls[3];
    std::memset(calls, 1, sizeof calls);
    // Room for three shortcuts, and again an old count of 7 to be replaced.
    CFG_SHORTCUT_CALL_LIST list = {3, {}, calls, 7, {}};
    ASSERT_EQ(CLIENT_ParseData("ShortcutCall", reply(table).c_str(), &list, sizeof list, nullptr), 1);
    EXPECT_EQ(list.nRetCount, 2);
    EXPECT_EQ(calls[0].emPositionType, 3);
    EXPECT_EQ(normal(pack("ShortcutCall", &list)), normal(table));
    const auto write = [&] {
        char text[1024];
        return CLIENT_PacketData("ShortcutCall", &list, sizeof list, text, sizeof text);
    };
    // Five is above the room of three. This list refuses to be written then, where the stations
    // above are cut.
    list.nRetCount = 5;
    EXPECT_EQ(write(), 0) << "more than the array holds";
    list.nRetCount = 2;
    list.nMaxCount = 0;
    EXPECT_EQ(write(), 0) << "the room was forgotten";
    list.nMaxCount = 3;
    // A missing array is no error here: reading succeeds with a count of 0, and an empty list can
    // be written.
    list.pstuShortcutCall = nullptr;
    ASSERT_EQ(CLIENT_ParseData("ShortcutCall", reply(table).c_str(), &list, sizeof list, nullptr), 1);
    EXPECT_EQ(list.nRetCount, 0);
    EXPECT_EQ(write(), 1) << "there is none to write";
}

TEST(Intercom, KnowsNamesWithABlankBehind) {
    // AlarmOutputEnable is known only with the blank, so without it the flag stays 0. The other
    // names are given with the blank too, and that spelling wins over the plain one: false over
    // true gives 0 for EachCallEnable, true over false gives 1 for AutoAnswer.
    const auto basic = parse<CFG_VT_PHONE_BASIC_INFO>("VideoTalkPhoneBasic", R"({"AlarmOutputEnable": true,
        "NoAnswerTransferPlatformEnable ": true, "EachCallEnable ": false, "EachCallEnable": true,
        "AutoAnswer": {"Enable ": true, "Enable": false}})");
    EXPECT_THAT((std::array{basic->bAlarmOutputEnable, basic->bNoAnswerTransferPlatformEnable,
                            basic->bEachCallEnable, basic->bAutoAnswerEnable}),
                ElementsAre(0, 1, 0, 1));
}

} // namespace
