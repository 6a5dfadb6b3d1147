/*
 * Sends the tables of alarm panels through the codec and back. The first test hands device texts
 * to a round-trip helper, one record type at a time, often with a second text that switches things
 * off or leaves members out. The second test parses a lamp table, checks the number in the record
 * and packs the same record again, so a fault in reading shows apart from one in writing.
 */
#include "support.h"

#include <devcodec/config/alarm_panel.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

TEST(AlarmPanels, ComeBackAsTheyWereSent) {
    // The second table has no Servers at all, and has to come back without an empty list.
    expectRoundTrips<PSTNPersonServerConfig>(
        "PSTNPersonServer",
        {R"({"Enable": true, "Servers": [{"Name": "Jörg", "Number": "1"}, {"Name": "b", "Number": "2"}]})",
         R"({"Enable": false})"});
    // Here the missing servers are an explicit null, which has to stay a null.
    expectRoundTrips<PSTNTestPlanConfig>("PSTNTestPlan",
                                         {R"({"Enable": true, "Period": -7, "AlarmServer": [3, 4]})",
                                          R"({"Enable": false, "Period": 1, "AlarmServer": null})"});
    expectRoundTrips<ArmLinkConfig>(
        "ArmLink",
        {R"({"EventLink": {"MMSEnable": true, "PSTNAlarmServer": {"NeedReport": true, "Destination": [1, 255]},
                                      "PersonAlarmEnable": false, "AlarmOutChannels": [5, -6], "VoiceEnable": true}})",
         R"({"EventLink": {"MMSEnable": false, "PSTNAlarmServer": {"NeedReport": false},
                                      "PersonAlarmEnable": true, "VoiceEnable": false}})"});
    expectRoundTrips<DefenceArmModeConfig>(
        "DefenceArmMode", {R"({"EnableDefenceArm": true})", R"({"EnableDefenceArm": false})"});
    expectRoundTrips<CabinLedTimeScheduleConfig>("CabinLedTimeSchedule",
                                                 {R"({"Enable": true})", R"({"Enable": false})"});
    expectRoundTrips<SensorModeConfig>("SensorMode",
                                       {R"({"SensorMode": "FourState"})", R"({"SensorMode": ""})"});
    expectRoundTrips<SecurityAlarmsPrivacyConfig>("SecurityAlarmsPrivacy",
                                                  {R"({"Code": "c-ö", "Action": true})"});
}

TEST(AlarmPanels, LampsHaveThreeModes) {
    struct Case {
        const char* table;
        std::int32_t mode;
        const char* written;
    };
    // A mode outside 0 to 2 is held as -1, and so is a missing one. A record with -1 is written as
    // null: 3 goes in, null comes out, and {} doesn't come back as an empty object.
    for (const Case& c :
         {Case{R"({"Mode": 0})", 0, R"({"Mode": 0})"}, Case{R"({"Mode": 2})", 2, R"({"Mode": 2})"},
          Case{R"({"Mode": 3})", -1, "null"}, Case{R"({"Mode": -5})", -1, "null"}, Case{"{}", -1, "null"}}) {
        const auto lamp = parse<AlarmLampConfig>("AlarmLamp", c.table);
        EXPECT_EQ(lamp->Mode, c.mode) << c.table;
        EXPECT_EQ(normal(pack("AlarmLamp", lamp.get())), normal(c.written)) << c.table;
    }
}

} // namespace
