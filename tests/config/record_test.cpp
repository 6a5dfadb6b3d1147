/*
 * Checks recording plans and the holiday, device group and capability records around them. The
 * plan tests go from a full round trip to partial tables read over a used record, which show what
 * stays and what is cleared. Further tests cover a longer table of time sections in the caller's
 * memory and the numbering of channels. Where a record is read twice, the order of the steps is
 * part of the test, as the second read meets what the first one left.
 */
#include "support.h"

#include <devcodec/config/record.h>

using namespace devcodec;
using namespace devcodec::test;
using testing::ElementsAre;

namespace {

TEST(Record, ComesBackAsItWasSent) {
    const std::string device = deviceFile("config/record.json");
    expectRoundTrip<RecordConfigInfo>("Record", device);

    const auto plan = parse<RecordConfigInfo>("Record", device);
    // Taking the array by reference keeps its length of 6 in the type, so a day with another
    // number of sections wouldn't compile.
    const auto masks = [](const TimeSection(&sections)[6]) {
        std::vector<std::int32_t> all;
        for (const TimeSection& section : sections) all.push_back(section.enable);
        return all;
    };
    // The number in front of a section's times becomes a bit mask, and the bits don't follow the
    // numbers: the tests below show 2 as 0x01 and 1 as 0x04.
    EXPECT_THAT(masks(plan->TimeSection[0]), ElementsAre(0x04, 0x01, 0x02, 0x10, 0x08, 0x20));
    EXPECT_THAT(masks(plan->TimeSection[1]), ElementsAre(0x40, 0x10000, 0x20000, 0x40000, 0x7007F, 0));
    EXPECT_THAT(masks(plan->HolidayTimeSection), ElementsAre(0x01, 0x10, 0x08, 0x20, 0x10000, 0x7007F));
    EXPECT_EQ(plan->BackupLive[1].TimeSection.beginHour, 9);
    EXPECT_EQ(plan->BackupLive[0].BackupRate, 512);
    EXPECT_EQ(plan->PreRecord, 5);
}

TEST(Record, LeavesWhatADeviceDoesNotHave) {
    const auto plan = record<RecordConfigInfo>();
    plan->Stream = -1;
    // Three equal sections with a different number in each field, so that whatever the read leaves
    // alone can be recognised.
    plan->TimeSection[0][0] = {0x01, 1, 2, 3, 4, 5, 6};
    plan->TimeSection[0][1] = plan->TimeSection[0][2] = plan->TimeSection[0][0];
    const std::string text = reply(R"({"TimeSection": [["x", 5, "2 12"]]})");
    ASSERT_EQ(CLIENT_ParseData("Record", text.c_str(), plan.get(), sizeof *plan, nullptr), 1);
    // "x" and 5 can't be read as sections, so the old ones stay. "2 12" breaks off after the hour:
    // the hour becomes 12 and the minute keeps its 2.
    for (int i : {0, 1}) EXPECT_EQ(plan->TimeSection[0][i].enable, 0x01) << i;
    EXPECT_EQ(plan->TimeSection[0][2].beginHour, 12);
    EXPECT_EQ(plan->TimeSection[0][2].beginMinute, 2);

    const auto written = json::Document::read(pack("Record", plan.get()));
    // Seven days are written although the device sent one.
    EXPECT_EQ(written["TimeSection"].size(), 7);
    EXPECT_EQ(written["TimeSection"][0][0].str(), "2 01:02:03-04:05:06");
    // What the device didn't send isn't made up from the record: a Stream of -1 has no value to
    // write.
    for (const char* key : {"Stream", "Format", "BackupLive", "HolidayEnable"})
        EXPECT_TRUE(written[key].isNull()) << key;
}

TEST(Record, KeepsNothingOfAnotherChannel) {
    const auto plan = parse<RecordConfigInfo>("Record", deviceFile("config/record.json"));
    // Unlike an unreadable section, one that the list doesn't have must not keep its old value.
    // The full plan is therefore read over with a table of one section and has to be written like
    // a fresh record.
    const std::string sparse = R"({"TimeSection": [["1 08:00:00-09:00:00"], []]})";
    ASSERT_EQ(CLIENT_ParseData("Record", reply(sparse).c_str(), plan.get(), sizeof *plan, nullptr), 1);
    const auto anew = parse<RecordConfigInfo>("Record", sparse);
    // Stream is taken over from the used plan, so the comparison says nothing about that field.
    anew->Stream = plan->Stream;
    EXPECT_EQ(pack("Record", plan.get()), pack("Record", anew.get()));
}

TEST(Record, FillsTheCallersLongerTable) {
    std::string day, week;
    // Section i starts at hour i, so the hour tells which section landed where. 24 sections on
    // each of 8 days make 192.
    for (int i = 0; i < 24; ++i)
        day += (i ? ", \"1 " : "\"1 ") + std::string(i < 10 ? "0" : "") + std::to_string(i) +
               ":00:00-24:00:00\"";
    for (int i = 0; i < 8; ++i) week += (i ? ", [" : "[") + day + "]";
    const std::string text = reply(R"({"TimeSection": [)" + week + "]}");

    std::vector<TimeSection> sections(200);
    const auto plan = record<RecordConfigInfo>();
    // Pointer and capacity are set again before each read; the result is the number of sections
    // that were filled.
    const auto parsed = [&](std::int32_t capacity) {
        plan->ExtTimeSections = sections.data();
        plan->ExtTimeSectionCapacity = capacity;
        EXPECT_EQ(CLIENT_ParseData("Record", text.c_str(), plan.get(), sizeof *plan, nullptr), 1);
        return plan->ExtTimeSectionCount;
    };
    // The calls fill the same vector, so the look past a capacity of 30 must come before 200 fills
    // that place. The days lie one behind the other: index 29 is section 5 of the second day (24 +
    // 5), and 191 is section 23 of the eighth. A negative capacity counts as no room.
    EXPECT_EQ(parsed(-1), 0);
    EXPECT_EQ(parsed(30), 30);
    EXPECT_EQ(sections[29].beginHour, 5);
    EXPECT_EQ(sections[30].enable, 0) << "past the capacity";
    EXPECT_EQ(parsed(200), 192);
    EXPECT_EQ(sections[191].beginHour, 23);
    EXPECT_EQ(sections[191].enable, 0x04);

    // Until ExtTimeSectionsEnable is set, the record's own table is written, with 6 sections a
    // day. Afterwards the caller's array takes its place, with the eighth day.
    EXPECT_EQ(json::Document::read(pack("Record", plan.get()))["TimeSection"][0].size(), 6);
    plan->ExtTimeSectionsEnable = 1;
    EXPECT_EQ(json::write(json::Document::read(pack("Record", plan.get()))["TimeSection"]),
              normal("[" + week + "]"));
    // The capacity bounds the writer too, though the count is still 192: 25 gives one full day and
    // one section of the next, and 0 leaves the key out.
    plan->ExtTimeSectionCapacity = 25;
    const auto cut = json::Document::read(pack("Record", plan.get()));
    EXPECT_EQ(cut["TimeSection"].size(), 2);
    EXPECT_EQ(cut["TimeSection"][1].size(), 1);
    plan->ExtTimeSectionCapacity = 0;
    EXPECT_EQ(pack("Record", plan.get()).find("TimeSection"), std::string::npos);
}

TEST(Record, NumbersChannelsByTheirPlaceInATable) {
    std::vector<RecordConfigInfo> plans(2);
    const auto parsed = [&](const char* text) {
        std::uint32_t returned = 0;
        // The call reports bytes, so the division gives the number of plans that were filled.
        EXPECT_EQ(CLIENT_ParseData("Record", text, plans.data(), 2 * sizeof plans[0], &returned), 1);
        return returned / sizeof plans[0];
    };
    EXPECT_EQ(
        parsed(
            R"({"result": true, "channel": 5, "params": {"table": [{"PreRecord": 1}, {"PreRecord": 2}]}})"),
        2U);
    // In a list the place is the channel and the reply's 5 doesn't count; a single object takes
    // the 5. A reply without a table succeeds and fills nothing.
    EXPECT_EQ(plans[1].Channel, 1);
    EXPECT_EQ(plans[1].PreRecord, 2);
    EXPECT_EQ(parsed(R"({"result": true, "channel": 5, "params": {"table": {"PreRecord": 3}}})"), 1U);
    EXPECT_EQ(plans[0].Channel, 5);
    EXPECT_EQ(parsed(R"({"result": true})"), 0U);
}

TEST(HolidaySchedule, StandsUnderItsOwnName) {
    // The table stands at the top level, without the result and params of the other replies.
    // 4000000000 needs all 32 bits of an unsigned month.
    const std::string device = R"({"HolidaySchedule": [
        {"En": true, "Chn": 3, "MonthSchedule": [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 4000000000],
         "TimeSectionGroup": ["1 00:00:00-01:00:00", "1 01:00:00-02:00:00", "1 02:00:00-03:00:00",
                              "1 03:00:00-04:00:00", "1 04:00:00-05:00:00", "1 05:00:00-06:00:00"]}]})";
    const auto holiday = record<HolidayScheduleConfigInfo>();
    std::uint32_t returned = 0;
    ASSERT_EQ(CLIENT_ParseData("HolidaySchedule", device.c_str(), holiday.get(), sizeof *holiday, &returned),
              1);
    EXPECT_EQ(returned, sizeof *holiday);
    // Chn counts from 1 in the text and from 0 in the record: 3 becomes 2 and is written as 3
    // again.
    EXPECT_EQ(holiday->Chn, 2);
    EXPECT_EQ(normal(pack("HolidaySchedule", holiday.get())), normal(device));

    EXPECT_EQ(CLIENT_ParseData("HolidaySchedule", "{}", holiday.get(), sizeof *holiday, &returned), 1);
    EXPECT_EQ(returned, 0U);
}

TEST(RecordGroups, KeepThePlaceOfEveryDevice) {
    const auto inputs = record<VideoInDevGroupConfigInfo>();
    // The second device has no Name but still takes its place, so the third one is found at index
    // 2.
    ASSERT_EQ(CLIENT_ParseData("VideoInDevGroup", R"({"VideoInDevGroup": [
        {"VideoInDev": {"Name": "a", "ID": "b", "Type": "c", "TotalChan": 1, "TotalAlarmChan": 2, "IP": "d", "Status": 3}},
        {"VideoInDev": {"Status": 4}}, {"VideoInDev": {"Name": "e"}}]})",
                               inputs.get(), sizeof *inputs, nullptr),
              1);
    EXPECT_EQ(inputs->VideoInDevNum, 2U);
    const VideoInDevInfo& input = inputs->VideoInDev[0];
    // Joined, the strings are checked at once: one that is missing or in the wrong field changes
    // "abcd".
    EXPECT_EQ(std::string(input.Name) + input.ID + input.Type + input.IP, "abcd");
    EXPECT_THAT((std::array{input.TotalChan, input.TotalAlarmChan, input.Status}), ElementsAre(1, 2, 3));
    EXPECT_EQ(inputs->VideoInDev[1].Status, 4);
    EXPECT_STREQ(inputs->VideoInDev[2].Name, "e");

    const auto records = record<DevRecordGroupConfigInfo>();
    ASSERT_EQ(CLIENT_ParseData("DevRecordGroup",
                               R"({"DevRecordGroup": [{"DevRecord": {"DevName": "a", "DevIP": "b",
        "ChanID": "c", "ChanName": "d", "StoragePosition": "e", "Status": 5}}]})",
                               records.get(), sizeof *records, nullptr),
              1);
    EXPECT_EQ(records->DevRecordNum, 1U);
    const DevRecordInfo& device = records->DevRecord[0];
    EXPECT_EQ(std::string(device.DevName) + device.DevIP + device.ChanID + device.ChanName +
                  device.StoragePosition,
              "abcde");
    EXPECT_EQ(device.Status, 5);
}

TEST(RecordManager, TellsWhatItCan) {
    RecordManagerCaps caps{};
    std::uint32_t returned = 0;
    ASSERT_EQ(CLIENT_ParseData("recordManager.getCaps",
                               R"({"result": true, "params": {"caps": {"SupportHoliday": true,
        "SupportExtraRecordMode": false, "MaxPreRecordTime": 3, "MaxRemoteBitrate": 4, "MaxRemoteRawBitrate": 5,
        "MaxStreams": 6, "SupportRecordConfig": true}}})",
                               &caps, sizeof caps, &returned),
              1);
    EXPECT_EQ(returned, sizeof caps);
    // The four numbers differ, so two fields that changed places would show.
    EXPECT_THAT((std::array<std::uint32_t, 4>{caps.MaxPreRecordTime, caps.MaxRemoteBitrate,
                                              caps.MaxRemoteRawBitrate, caps.MaxStreams}),
                ElementsAre(3, 4, 5, 6));
    EXPECT_THAT((std::array{caps.SupportHoliday, caps.SupportExtraRecordMode, caps.SupportRecordConfig}),
                ElementsAre(1, 0, 1));
}

} // namespace
