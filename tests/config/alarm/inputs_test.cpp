/*
 * Checks how alarm inputs pass between JSON and records: full tables must return unchanged,
 * missing members must stay missing, and words must turn into the expected numbers. The same
 * record type serves "Alarm" and "ExAlarm", but the two names don't accept the same words, so
 * several checks are made under both.
 */
#include "support.h"

#include <devcodec/config/alarm_io.h>

using namespace devcodec;
using namespace devcodec::test;

namespace {

std::string handler() { return json::write(deviceText("event_handler.json").root()); }

TEST(AlarmInputs, ComeBackAsTheyWereSent) {
    expectRoundTrip<AlarmInputInfo>("Alarm", R"({"Enable": true, "Name": "T\u00fcr", "SensorType": "NO",
        "ID": "a1", "Pole": 1, "SenseMethod": "LockTongue", "EnableControl": "DisableAlways", "DisableDelay": 2,
        "DefenceAreaType": "Robbery", "EnableDelay": 3, "Slot": 0, "Level1": 4, "Level2": -1,
        "DoorNotClosedTimeout": 5, "EventHandler": )" +
                                                 handler() + "}");
    expectRoundTrip<AlarmInputInfo>("ExAlarm", R"({"Enable": true, "Name": "b", "SensorType": "NC",
        "ID": "b1", "Pole": 1, "SenseMethod": "DoorMagnetism", "EnableControl": "Normal", "DisableDelay": 2,
        "DefenceAreaType": "PeopleDetect", "EnableDelay": 3, "EventHandler": )" +
                                                   handler() + "}");
    expectRoundTrip<NetAlarmInputInfo>("NetAlarm", R"({"Enable": true, "Name": "c", "SensorType": "NO",
        "EventHandler": )" + handler() + "}");
}

TEST(AlarmInputs, ReadWordsAndMissingMembers) {
    // A missing Level2 reads as -1, yet a device may also send -1, as the table above does.
    // abLevel2 tells the two apart, and the write leaves the member out when it is 0.
    const auto bare = parse<AlarmInputInfo>("Alarm", "{}");
    EXPECT_EQ(bare->emSenseMethod, -1);
    EXPECT_EQ(bare->nSlot, -1);
    EXPECT_EQ(bare->nLevel1, -1);
    EXPECT_EQ(bare->abLevel2, 0);
    EXPECT_EQ(bare->nLevel2, -1);
    EXPECT_EQ(bare->abID, 0);
    const auto written = json::Document::read(pack("Alarm", bare.get()));
    for (const char* none : {"SenseMethod", "DefenceAreaType", "Slot", "Level1", "Level2"})
        EXPECT_TRUE(written[none].isNull()) << none;
    EXPECT_EQ(parse<AlarmInputInfo>("ExAlarm", "{}")->emSenseMethod, -1);

    const auto words = parse<AlarmInputInfo>("Alarm", R"({"SensorType": "nc", "SenseMethod": "gassensor",
        "EnableControl": "disableonce", "ID": ""})");
    EXPECT_EQ(words->emSensorType, 0);
    EXPECT_EQ(words->emSenseMethod, 2);
    EXPECT_EQ(words->emEnableControl, 2);
    // The flag records that ID was sent, even though its text is empty.
    EXPECT_EQ(words->abID, 1);

    // Spelling counts differently by word and by table: under "Alarm", "Delay" gives 2 but "delay"
    // gives 0, while "fire" gives 7 there and 0 under "ExAlarm".
    const auto area = [](const char* name, const char* word) {
        return parse<AlarmInputInfo>(name, std::string(R"({"DefenceAreaType": ")") + word + "\"}")
            ->emDefenceAreaType;
    };
    EXPECT_EQ(area("Alarm", "Delay"), 2);
    EXPECT_EQ(area("Alarm", "delay"), 0);
    EXPECT_EQ(area("Alarm", "fire"), 7);
    EXPECT_EQ(area("ExAlarm", "fire"), 0);
    EXPECT_EQ(area("ExAlarm", "Robbery"), 0);
}

TEST(AlarmInputs, CarryTheChannelOfTheReply) {
    std::vector<AlarmInputInfo> inputs(2);
    std::uint32_t returned = 0;
    // Three inputs arrive and there is room for two: the third is dropped without an error, and
    // both records get the channel 6 that stands beside the table.
    EXPECT_EQ(CLIENT_ParseData("ExAlarm",
                               R"({"params": {"channel": 6, "table": [{"Pole": 1}, {"Pole": 2}, {}]}})",
                               inputs.data(), 2 * sizeof(AlarmInputInfo), &returned),
              1);
    EXPECT_EQ(returned, 2 * sizeof(AlarmInputInfo));
    EXPECT_EQ(inputs[0].nChannel, 6);
    EXPECT_EQ(inputs[1].nChannel, 6);
    EXPECT_EQ(inputs[1].nPole, 2);
    EXPECT_EQ(json::Document::read(pack("ExAlarm", inputs.data(), 2)).root()[1]["Pole"].i32(), 2);

    // A reply without a table fails, but the record doesn't stay as it was: the earlier channel 6
    // is reset to 0.
    EXPECT_EQ(CLIENT_ParseData("Alarm", R"({"params": {"channel": 6}})", inputs.data(),
                               sizeof(AlarmInputInfo), nullptr),
              0);
    EXPECT_EQ(inputs[0].nChannel, 0);
}

} // namespace
