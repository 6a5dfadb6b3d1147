/*
 * Checks alarm inputs, alarm outputs and keyboard boxes on their way between JSON and records.
 * Besides full round trips, the tests fix which fields a parse resets and which it leaves alone,
 * when a write gives a list instead of an object, and what a reply without a usable table returns.
 * These answers differ by table name even where two names share a record type, so a change for one
 * name should be checked against the others.
 */
#include "support.h"

#include <devcodec/config/alarm_io.h>

using namespace devcodec;
using namespace devcodec::test;

namespace {

// Reading the sample and writing it again gives the linkage as one JSON text that can be joined
// into a table.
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
    // Numbers that weren't sent read as -1, and the ab flags stay 0. The flag matters for Level2,
    // since a device may send -1 itself, as in the test above; the write leaves the member out
    // when it was missing.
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

    // These words match without regard to case, and an empty ID still counts as sent.
    const auto words = parse<AlarmInputInfo>("Alarm", R"({"SensorType": "nc", "SenseMethod": "gassensor",
        "EnableControl": "disableonce", "ID": ""})");
    EXPECT_EQ(words->emSensorType, 0);
    EXPECT_EQ(words->emSenseMethod, 2);
    EXPECT_EQ(words->emEnableControl, 2);
    EXPECT_EQ(words->abID, 1);

    // Area words are less even: "Delay" gives 2 but "delay" gives 0, and "fire" gives 7 under
    // "Alarm" but 0 under "ExAlarm".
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
    // The channel stands once beside the table and is copied to both records. The third input
    // finds no room and is dropped, while the call still succeeds.
    EXPECT_EQ(CLIENT_ParseData("ExAlarm",
                               R"({"params": {"channel": 6, "table": [{"Pole": 1}, {"Pole": 2}, {}]}})",
                               inputs.data(), 2 * sizeof(AlarmInputInfo), &returned),
              1);
    EXPECT_EQ(returned, 2 * sizeof(AlarmInputInfo));
    EXPECT_EQ(inputs[0].nChannel, 6);
    EXPECT_EQ(inputs[1].nChannel, 6);
    EXPECT_EQ(inputs[1].nPole, 2);
    EXPECT_EQ(json::Document::read(pack("ExAlarm", inputs.data(), 2)).root()[1]["Pole"].i32(), 2);

    // Without a table the call returns 0, yet it has already reset the record, so the channel 6
    // from before is gone.
    EXPECT_EQ(CLIENT_ParseData("Alarm", R"({"params": {"channel": 6}})", inputs.data(),
                               sizeof(AlarmInputInfo), nullptr),
              0);
    EXPECT_EQ(inputs[0].nChannel, 0);
}

TEST(AlarmOutputs, ComeBackAsTheyWereSent) {
    expectRoundTrip<AlarmOutputInfo>("AlarmOut", R"({"Name": "a", "Type": "b", "Mode": 1, "PulseDelay": 2,
        "Slot": 3, "Level1": 4, "Level2": 5, "Pole": "High", "TimeSchedule": {"Enable": true}})");
    expectRoundTrip<ExAlarmOutputInfo>("ExAlarmOut", R"({"Name": "a", "Mode": 1})");
    expectRoundTrip<AlarmBoxInfo>("AlarmKeyboard", R"({"Enable": true, "ProtocolName": "p", "Port": 1,
        "Address": 2, "Attribute": [9600, 7, "Even", "1.5"]})");
    expectRoundTrip<AlarmBoxInfo>("ExAlarmBox", R"([{"Enable": false, "ProtocolName": "p", "Port": 1,
        "Address": 2, "Attribute": [115200, 8, "None", "2"]}])");
}

TEST(AlarmOutputs, AreAnArrayInALargerInput) {
    // The zeroed buffer serves all four names, so none of their records may be larger than
    // AlarmInputInfo.
    const std::vector<char> records(sizeof(AlarmInputInfo) + 4);
    char text[8192];
    for (const auto& [name, size] : {std::pair<const char*, std::size_t>{"ExAlarm", sizeof(AlarmInputInfo)},
                                     {"AlarmOut", sizeof(AlarmOutputInfo)},
                                     {"ExAlarmOut", sizeof(ExAlarmOutputInfo)},
                                     {"AlarmKeyboard", sizeof(AlarmBoxInfo)}})
        for (const std::uint32_t more : {0, 4}) {
            // The size alone decides the form: exactly one record gives an object, and four bytes
            // more already give a list, although they don't make a second record.
            ASSERT_EQ(CLIENT_PacketData(name, records.data(), static_cast<std::uint32_t>(size) + more, text,
                                        sizeof text),
                      1);
            EXPECT_EQ(text[0], more ? '[' : '{') << name;
        }
}

TEST(AlarmOutputs, TouchOnlyWhatTheyKnow) {
    AlarmOutputInfo output;
    // Each byte is 7, so an untouched 32-bit field reads 0x07070707. Members of the table that
    // weren't sent are reset, to an empty name, 0 or -1, but the reserved fields and the schedule
    // switch, whose TimeSchedule group is absent, keep their bytes.
    std::memset(&output, 7, sizeof output);
    EXPECT_EQ(
        CLIENT_ParseData("AlarmOut", reply(R"({"Pole": "high"})").c_str(), &output, sizeof output, nullptr),
        1);
    EXPECT_STREQ(output.szName, "");
    EXPECT_EQ(output.nMode, 0);
    EXPECT_EQ(output.nSlot, -1);
    EXPECT_EQ(output.abLevel2, 0);
    EXPECT_EQ(output.nLevel2, -1);
    EXPECT_EQ(output.emPole, 0);
    EXPECT_EQ(output.bTimeScheduleEnable, 0x07070707);
    EXPECT_EQ(output.byReserved2[0], 7);
    EXPECT_EQ(output.nReserved, 0x07070707);

    // The same reply is parsed under two names. "ExAlarmBox" leaves the unsent port at 2, whereas
    // "AlarmKeyboard" resets it to 0.
    AlarmBoxInfo box{
        .bEnable = 1, .szProtocolName = "p", .nPort = 2, .nAddress = 3, .stuAttribute = {0, 1, 2, 3}};
    // Attribute is a list by position: baud rate, data bits, parity, stop bits. The rate 14400
    // doesn't survive the trip; 2400 is written in its place below.
    const std::string odd = reply(R"({"Attribute": [14400, 8, "odd", "2"]})");
    EXPECT_EQ(CLIENT_ParseData("ExAlarmBox", odd.c_str(), &box, sizeof box, nullptr), 1);
    EXPECT_EQ(box.nPort, 2);
    EXPECT_EQ(box.stuAttribute.byBaudRate, 3);
    EXPECT_EQ(box.stuAttribute.byParity, 2);
    EXPECT_EQ(box.stuAttribute.byDataBit, 3);
    EXPECT_EQ(box.stuAttribute.byStopBit, 2);
    EXPECT_EQ(CLIENT_ParseData("AlarmKeyboard", odd.c_str(), &box, sizeof box, nullptr), 1);
    EXPECT_EQ(box.nPort, 0);
    // Parity 3 has no word in this table. It is written as null, which holds the third place so
    // that the stop bits stay fourth.
    box.stuAttribute.byParity = 3; // other serial lines have a word for it
    EXPECT_EQ(json::write(json::Document::read(pack("AlarmKeyboard", &box))["Attribute"]),
              normal(R"([2400, 8, null, "2"])"));
}

TEST(AlarmOutputs, TellWhetherAReplyHeldAny) {
    struct Case {
        const char* name;
        const char* reply;
        std::int32_t result;
        std::uint32_t returned; // of a word that held 5
    };
    const char* noTable = R"({"result": true, "params": {}})";
    const char* refused = R"({"result": false, "params": {"table": {}}})";
    const char* number = R"({"result": true, "params": {"table": 5}})";
    // "AlarmOut" takes a missing table as a failure and leaves the returned size alone; the other
    // three names take it as success with nothing in it and set the size to 0. A refused reply,
    // broken JSON or a table that is a number fails wherever it is tried here.
    const Case cases[] = {
        {"AlarmOut", noTable, 0, 5},     {"AlarmOut", number, 0, 5},       {"AlarmOut", refused, 0, 5},
        {"ExAlarmOut", noTable, 1, 0},   {"ExAlarmOut", number, 0, 5},     {"AlarmKeyboard", noTable, 1, 0},
        {"AlarmKeyboard", number, 0, 5}, {"AlarmKeyboard", refused, 0, 5}, {"AlarmKeyboard", "{", 0, 5},
        {"ExAlarmBox", noTable, 1, 0},   {"ExAlarmBox", "", 0, 5},
    };
    for (const Case& c : cases) {
        AlarmOutputInfo output = {};
        // Starting from 5 tells a size that was set to 0 from one that was never written.
        std::uint32_t returned = 5;
        EXPECT_EQ(CLIENT_ParseData(c.name, c.reply, &output, sizeof output, &returned), c.result)
            << c.name << c.reply;
        EXPECT_EQ(returned, c.returned) << c.name << c.reply;
    }
}

} // namespace
