/*
 * Checks the records for what a device does on an alarm: bells, phone calls, recordings and
 * snapshots. Tables go through parse and pack and are compared with what was sent; some come as a
 * list or as a single object. The other tests call the C functions directly, to pin down the
 * result, the returned size and the untouched memory when a reply is refused or has more than the
 * caller can hold.
 */
#include "support.h"

#include <devcodec/config/alarm_response.h>

using namespace devcodec;
using namespace devcodec::test;

namespace {

TEST(AlarmResponse, ComesBackAsItWasSent) {
    // The same name takes a list of bells and a single one, so both shapes have to come back as
    // they were.
    expectRoundTrips("AlarmBell",
                     {R"([{"Delay": 30, "Enable": true}, {"Delay": 40, "Enable": false}])",
                      R"({"Delay": 0, "Enable": false})"},
                     usedRecords<CFG_ALARM_BELL_INFO>(3));
    expectRoundTrips<CFG_PHONE_EVENT_NOTIFY_INFO>(
        "PhoneEventNotify",
        {R"({"Enable": true, "Contacts": ["+49 171 1", "110"]})", R"({"Enable": false, "Contacts": []})"});
    expectRoundTrips(
        "IOT_InfraredDetect",
        {R"([{"Enable": [true, false, false, true, true, false, true, false], "DetectRadius": 12},
             {"Enable": [false, true, false, false, false, false, false, true], "DetectRadius": -1}])",
         R"({"Enable": [false, false, false, false, false, false, false, false], "DetectRadius": 0})"},
        usedRecords<CFG_IOT_INFRARED_DETECT_INFO>(3));
    expectRoundTrips("IOT_RecordHandle",
                     {R"([{"Enable": true, "RecordTime": 30}, {"Enable": false, "RecordTime": 0}])",
                      R"({"Enable": false, "RecordTime": 5})"},
                     usedRecords<CFG_IOT_RECORD_HANDLE_INFO>(3));
    expectRoundTrips("IOT_SnapHandle",
                     {R"([{"Enable": true, "SnapNum": 3}, {"Enable": false, "SnapNum": 0}])",
                      R"({"Enable": false, "SnapNum": 5})"},
                     usedRecords<CFG_IOT_SNAP_HANDLE_INFO>(3));
    // Which streams there are is told by the keys alone, so a table with nothing but Extra2 must
    // not gain a Main.
    expectRoundTrips<CFG_EMERGENCY_RECORD_FOR_PULL_INFO>(
        "EmergencyRecordForPull",
        {R"({"Main": {"Enable": true, "MaxTime": 60}, "Extra1": {"Enable": false, "MaxTime": 30}})",
         R"({"Extra2": {"Enable": false, "MaxTime": 0}})"});
}

TEST(AlarmResponse, TellsFailuresFromSuccess) {
    struct Case {
        const char* text;
        std::int32_t result;
        std::uint32_t returned; // of a word that held 100
    };
    const std::string bells = R"([{"Delay": 1}, {"Delay": 2}, {"Delay": 3}, {"Delay": 4}])";
    const std::string many = reply(bells), word = reply(R"("bells")"), none = reply("null");
    const std::string refused = R"({"result": false, "params": {"table": )" + bells + "}}";
    // Only the first case fills records: two of 8 bytes, so 16 is returned. A table that is a
    // string still counts as success but writes nothing, so the word keeps its 100. The other
    // replies fail and leave it alone too.
    for (const Case& c : {Case{many.c_str(), 1, 16}, Case{word.c_str(), 1, 100}, Case{none.c_str(), 0, 100},
                          Case{refused.c_str(), 0, 100}, Case{"{", 0, 100}, Case{"", 0, 100}}) {
        CFG_ALARM_BELL_INFO two[3] = {{7, 7}, {7, 7}, {7, 7}};
        std::uint32_t returned = 100;
        // The size is 4 bytes short of three records, 20 instead of 24. Only whole records are
        // filled, so two of the four bells fit and the third record keeps its 7.
        EXPECT_EQ(CLIENT_ParseData("AlarmBell", c.text, two, sizeof two - 4, &returned), c.result) << c.text;
        EXPECT_EQ(returned, c.returned) << c.text;
        EXPECT_EQ(two[0].nDelay, c.returned == 16 ? 1 : 7) << c.text;
        EXPECT_EQ(two[2].nDelay, 7) << c.text;
    }
}

TEST(EmergencyRecord, NamesItsStreams) {
    std::string streams = R"("Main": {"MaxTime": 1})";
    // With Main this makes ten streams for a record that holds eight. They are taken in the order
    // of their names, not of the text: Extra0 to Extra7 fill the places, Extra8 and Main fall
    // away.
    for (int i = 0; i < 9; ++i) streams += ", \"Extra" + std::to_string(i) + R"(": {"MaxTime": 2})";
    const auto record =
        parse<CFG_EMERGENCY_RECORD_FOR_PULL_INFO>("EmergencyRecordForPull", "{" + streams + "}");
    EXPECT_EQ(record->nStreamNum, 8U);
    EXPECT_STREQ(record->stuStreams[7].szName, "Extra7");
    EXPECT_EQ(parse<CFG_EMERGENCY_RECORD_FOR_PULL_INFO>("EmergencyRecordForPull", "[{}]")->nStreamNum, 0U);

    // A stream is written under its name, so one without a name can't be packed and the call
    // fails.
    record->stuStreams[1].szName[0] = '\0';
    char text[4096];
    EXPECT_EQ(CLIENT_PacketData("EmergencyRecordForPull", record.get(), sizeof *record, text, sizeof text),
              0);
    // Now the nameless stream lies beyond the count and is no longer looked at.
    record->nStreamNum = 1;
    EXPECT_EQ(CLIENT_PacketData("EmergencyRecordForPull", record.get(), sizeof *record, text, sizeof text),
              1);
}

} // namespace
