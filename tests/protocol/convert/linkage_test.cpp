// The linkage through an alarm that has nothing else, and the schedule that some alarms keep beside it.

#include "protocol/convert/linkage.h"
#include "protocol/convert/members.h"
#include "support.h"

#include <devcodec/config/alarm.h>

using namespace devcodec;
using namespace devcodec::test;
using testing::ElementsAre;

namespace {

std::unique_ptr<EventHandlerInfo> parseHandler(const std::string& handler) {
    return parse<EventHandlerInfo>("UserLockAlarm", R"({"EventHandler": )" + handler + "}");
}

// What is written for a linkage, without the members that always are.
std::string packHandler(const EventHandlerInfo& info) {
    const auto text = json::Document::read(pack("UserLockAlarm", &info));
    json::Document handler;
    handler.build().makeObject();
    text["EventHandler"].members([&](std::string_view name, json::Value member) {
        if (name != "TimeSection" && name != "RecordEnable" && name != "AlarmOutEnable")
            handler.build()[name] = member;
    });
    return json::write(handler.root());
}

TEST(Linkage, ComesBackAsItWasSent) {
    const auto device = deviceText("event_handler.json");
    const auto info = parseHandler(json::write(device.root()));
    EXPECT_EQ(json::write(json::Document::read(pack("UserLockAlarm", info.get()))["EventHandler"]),
              json::write(device.root()));

    EXPECT_EQ(info->nRecordLatch, 11);
    EXPECT_EQ(info->dwRecordChannels[0], 1U << 31 | 1);
    EXPECT_EQ(info->dwRecordChannels[1], 1U);
    EXPECT_EQ(info->dwRecordChannels[15], 1U << 31);
    EXPECT_EQ(info->nPtzLinkNum, 4U);
    EXPECT_EQ(info->stuPtzLink[3].emType, 3);
    EXPECT_THAT(info->stuPtzLink[3].nValues, ElementsAre(10, 11, 12, 13));
    EXPECT_STREQ(info->stuVideoTitle[1].szText, "b");
    EXPECT_THAT(info->stuSnapshotTitle[0].fSize, ElementsAre(1.5F, 2.25F));
    EXPECT_EQ(info->stuMonitorTour[1].nSplit, 1002);
    EXPECT_EQ(info->stuMonitorTour[0].nChannelNum, 3U);
    EXPECT_EQ(info->emMailAttachmentType, 1);
    EXPECT_EQ(info->nScheduleID, -22);
    EXPECT_EQ(info->nPlayTimes, 4000000000U);
    EXPECT_EQ(info->stuLightingLink.emFilckerLightType, 2);
    EXPECT_EQ(info->stuLightingLink.stuWhiteLightTimeSection[7][5].endHour, 0);
    EXPECT_THAT(info->emAccessControls, ElementsAre(1, 0, 5, 0, 0, 0, 0, 0));
    EXPECT_EQ(info->stuTimeSection.bEightRows, 1);
    EXPECT_EQ(info->stuTimeSection.sections[2][1].beginSecond, 2);
}

// No member has another's field or tells that another is there.
TEST(Linkage, WritesOnlyWhatTheDeviceSent) {
    const auto device = deviceText("event_handler.json");
    device.root().members([](std::string_view name, json::Value member) {
        json::Document alone;
        alone.build()[name] = member;
        const std::string text = json::write(alone.root());
        const bool always = name == "TimeSection" || name == "RecordEnable" || name == "AlarmOutEnable";
        EXPECT_EQ(packHandler(*parseHandler(text)), always ? "{  }\n" : text);
    });
}

TEST(Linkage, MakesTheBestOfOddMembers) {
    struct Case {
        const char* sent;
        const char* written;
    };
    const Case cases[] = {
        {R"({"RecordChannels": [0, 511, 512, -1, 3]})", R"({"RecordChannels": [0, 3, 511]})"},
        {R"({"RecordChannels": [], "TourChannels": []})", R"({"RecordChannels": []})"},
        {R"({"TourChannels": 5, "SnapshotTitle": "a", "Voice": 1, "DB": null})", "{}"},
        {R"({"PtzLink": [["preset", 1, 2, 3, 4], [1, 2], ["Zoom", 7, 0, 0, 0]]})",
         R"({"PtzLink": [["Preset", 1, 2, 3, 4], ["None", 0, 0, 0, 0], ["Zoom", 7, 0, 0, 0]]})"},
        {R"({"PtzLink": [["Preset", 8], ["Tour"], [], [null, 1, 2, 3, 4]]})",
         R"({"PtzLink": [["Preset", 8, 0, 0, 0], ["Tour", 0, 0, 0, 0], ["None", 0, 0, 0, 0],
                         ["None", 1, 2, 3, 4]]})"},
        {R"({"RecordChannels": 5, "AlarmOutChannels": {"1": 1}, "ExAlarmOutChannels": "3",
             "SnapshotChannels": true, "AccessControls": "Open"})",
         "{}"},
        {R"({"AccessControls": [null, {"Operation": "open"}, {"Operation": "Close"}]})",
         R"({"AccessControls": [{"Operation": null}, {"Operation": null}, {"Operation": "Close"}]})"},
        {R"({"PSTNAlarmServer": {"Destination": [1, 300]}})",
         R"({"PSTNAlarmServer": {"Destination": [1, 44], "NeedReport": false}})"},
        {R"({"MailDetail": {"AttachmentType": "VIDEO"}})",
         R"({"MailDetail": {"AttachmentType": "video", "MaxSize": 0, "MaxTimeLength": 0}})"},
        {R"({"ScheduleID": 70000})", R"({"ScheduleID": 4464})"},
    };
    for (const Case& c : cases) EXPECT_EQ(packHandler(*parseHandler(c.sent)), normal(c.written)) << c.sent;
}

TEST(Linkage, KeepsNothingOfAnotherDevice) {
    auto alarm = record<AlarmLinkageConfig>();
    const auto read = [&](const char* handler) {
        const std::string table = std::string(R"({"EventHandler": )") + handler + "}";
        ASSERT_EQ(
            CLIENT_ParseData("NetMonitorAbort", reply(table).c_str(), alarm.get(), sizeof *alarm, nullptr),
            1);
    };
    read(R"({"RecordChannels": [1, 2], "Delay": 5,
             "VideoTitle": [{"Text": "old", "Size": [1, 2]}, {"Text": "older"}]})");
    read(R"({"RecordChannels": [3], "VideoTitle": [{"Point": [3, 4]}]})");
    const EventHandlerInfo& info = alarm->stuEventHandler;
    EXPECT_EQ(info.dwRecordChannels[0], 1U << 3);
    EXPECT_EQ(info.nVideoTitleNum, 1U);
    EXPECT_STREQ(info.stuVideoTitle[0].szText, "");
    EXPECT_THAT(info.stuVideoTitle[0].fSize, ElementsAre(0, 0));
    const char* const sparse =
        R"({"MailDetail": {}, "Talkback": {}, "PSTNAlarmServer": {}, "LightingLink": {}})";
    const std::string anew = packHandler(*parseHandler(sparse));
    read(R"({"MailDetail": {"AttachmentType": "video", "MaxSize": 1, "MaxTimeLength": 2},
             "Talkback": {"CallEnable": true}, "PSTNAlarmServer": {"NeedReport": true, "Destination": [3, 4]},
             "LightingLink": {"Enable": true, "FilckerLightType": "WhiteLight", "LightBright": 5,
                              "WhiteLightTimeSection": [["1 00:00:00-24:00:00"]]}})");
    read(sparse);
    EXPECT_EQ(packHandler(info), anew) << "nothing of the first device";

    for (const char* noWeek : {"{}", R"({"TimeSection": null})", R"({"TimeSection": 5})",
                               R"({"TimeSection": {"1": ["1 00:00:00-24:00:00"]}})"}) {
        read(R"({"TimeSection": [["1 00:00:00-24:00:00"]]})");
        EXPECT_EQ(info.stuTimeSection.sections[0][0].endHour, 24);
        read(noWeek);
        EXPECT_EQ(info.stuTimeSection.sections[0][0].endHour, 0) << noWeek;
    }
}

TEST(Linkage, WritesNoFurtherThanItsArraysAndItsWords) {
    auto info = record<EventHandlerInfo>();
    EXPECT_EQ(packHandler(*info), "{  }\n");

    info->abTalkback = 1;
    info->emCaller = info->emCallProtocol = -1;
    EXPECT_EQ(packHandler(*info),
              normal(R"({"Talkback": {"CallEnable": false, "Caller": null, "CallProtocol": null}})"));
    info->abTalkback = 0;

    info->abPtzLink = info->abMonitorTour = info->abDB = 1;
    info->nPtzLinkNum = 3;
    info->stuPtzLink[0].emType = 1;
    info->stuPtzLink[1].emType = 7;
    info->stuPtzLink[2].emType = -1;
    info->nMonitorTourNum = 1;
    info->stuMonitorTour[0].nSplit = -1;
    info->stuMonitorTour[0].nChannelNum = 300;
    info->nDBNum = 300;
    std::memset(info->szDB[63], 'x', sizeof info->szDB[63]);
    auto text = json::Document::read(packHandler(*info));
    EXPECT_EQ(json::write(text["PtzLink"]), "[ [ \"Preset\", 0, 0, 0, 0 ] ]\n");
    EXPECT_TRUE(text["MonitorTour"][0]["Split"].isNull());
    EXPECT_EQ(text["MonitorTour"][0]["Channels"].size(), 256);
    EXPECT_EQ(text["DB"].size(), 64);
    EXPECT_EQ(text["DB"][63].str(), std::string(64, 'x'));

    info->stuPtzLink[2].emType = 2;
    text = json::Document::read(packHandler(*info));
    EXPECT_EQ(json::write(text["PtzLink"]),
              "[ [ \"Preset\", 0, 0, 0, 0 ], null, [ \"Tour\", 0, 0, 0, 0 ] ]\n");
}

TEST(LinkageEx, ComesBackAsItWasSent) {
    std::string day = R"(["1 00:00:01-02:03:04", "0 05:06:07-08:09:10", "0 00:00:00-00:00:00",
                          "1 11:12:13-14:15:16", "3 17:18:19-20:21:22", "1 23:24:25-23:59:59"])";
    std::string week = day;
    for (int i = 1; i < 7; ++i) week += ", " + day;
    const auto device = json::Document::read(R"({"TimeSection": [)" + week + R"(],
        "RecordEnable": true, "RecordChannels": [0, 1023], "RecordLatch": 1,
        "AlarmOutEnable": false, "AlarmOutChannels": [2], "AlarmOutLatch": 3,
        "ExAlarmOutEnable": true, "ExAlarmOutChannels": [4, 5], "PtzLinkEnable": false,
        "PtzLink": [["Preset", 1, 2, 3, 4], null, ["Pattern", -5, 6, 7, 8]],
        "MonitorTour": [{"Enable": true, "Split": "Split3B", "Channels": [9, 10]}],
        "SnapshotEnable": true, "SnapshotChannels": [11], "SnapshotPeriod": 12, "SnapshotTitleEnable": false,
        "SnapshotTitle": [{"Text": "a", "Point": [-1, 2], "Size": [4294967291, 4], "FrontColor": [1, 2, 3, 4],
                           "BackColor": [5, 6, 7, 8]}],
        "VideoTitleEnable": true,
        "VideoTitle": [{"Text": "b", "Point": [1, 2], "Size": [3, 4], "FrontColor": [9, 8, 7, 6],
                        "BackColor": [5, 4, 3, 2]}],
        "TipEnable": true, "MailEnable": false, "MessageEnable": true, "MMSEnable": false, "BeepEnable": true,
        "VoiceEnable": false, "LogEnable": true, "Dejitter": 13, "Delay": 14, "DB": ["c", "d"],
        "JpegSummary": "e"})");
    auto info = record<EventHandlerInfoEx>();
    versions::clear(*info);
    ParseEventHandler(device.root(), *info);
    EXPECT_EQ(info->bRecordChannels[1023], 1);
    EXPECT_EQ(info->stuTimeSection[6][4].stuSection.enable, 3);
    json::Document written;
    PacketEventHandler(written.build(), *info);
    EXPECT_EQ(json::write(written.root()), json::write(device.root()));
}

TEST(AlarmOutLinkage, ComesBackAndIsCutAtItsArray) {
    const auto device = json::Document::read(
        R"({"AlarmBellEnable": true, "AlarmOutChannels": [3, 0], "AlarmOutEnable": false})");
    AlarmOutLinkInfo info{};
    Reader reader(device.root());
    alarmOutLinkage(reader, info);
    json::Document written;
    Writer writer(written.build());
    alarmOutLinkage(writer, std::as_const(info));
    EXPECT_EQ(json::write(written.root()), json::write(device.root()));

    info.nAlarmOutChannelNum = 300;
    alarmOutLinkage(writer, std::as_const(info));
    EXPECT_EQ(written["AlarmOutChannels"].size(), 256);
}

} // namespace
