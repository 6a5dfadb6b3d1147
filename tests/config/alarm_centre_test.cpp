/*
 * Takes alarm panels, mobile links and alarm centres from JSON into records and back, and reads
 * the capabilities of alarm inputs. The tests also fix what happens to earlier contents: a null
 * table succeeds and leaves the record as it was, whereas a centre table without its list fails.
 * Profiles put their channels into an array of the caller's, whose size goes in through the same
 * field that later returns the count.
 */
#include "support.h"

#include <devcodec/config/alarm_centre.h>

using namespace devcodec::test;

namespace {

TEST(AlarmPanels, ComeBackAsTheyWereSent) {
    expectRoundTrips<AlarmSubSystemInfo>(
        "AlarmSubSystem",
        {R"({"Name": "North", "Enable": true, "Zone": [1, 2], "ExZone": [3], "DisableDelay": 5, "EnableDelay": 6,
             "IsPublic": true, "PublicSubSystem": [4], "AlarmOut": [0, 7],
             "EventHandler": {"AlarmOutEnable": true, "AlarmBellEnable": false, "AlarmOutChannels": [2]}})",
         R"({"Name": "South", "Enable": false, "DisableDelay": 0, "EnableDelay": 0, "IsPublic": false,
             "EventHandler": {"AlarmOutEnable": false, "AlarmBellEnable": true, "AlarmOutChannels": [3]}})"});
    expectRoundTrips<AlarmSubSystemInfo>("AlarmSubSystem", {R"([{"Name": "House", "Enable": true,
        "DisableDelay": 1, "EnableDelay": 2, "IsPublic": false, "EventHandler": {"AlarmOutEnable": false, "AlarmBellEnable": true, "AlarmOutChannels": [1]}},
        {"Name": "Garage", "Enable": true, "DisableDelay": 3, "EnableDelay": 4, "IsPublic": false,
        "EventHandler": {"AlarmOutEnable": true, "AlarmBellEnable": true, "AlarmOutChannels": [3]}}])"},
                                         usedRecords<AlarmSubSystemInfo>(2));
    expectRoundTrip<DefenceAreaDelayInfo>("DefenceAreaDelay",
                                          R"({"EnterDelay1": 1, "EnterDelay2": 2, "ExitDelay": 3})");
    expectRoundTrip<AlarmShieldRuleInfo>("AlarmShieldRule",
                                         R"({"HighFrequency": {"MaxCount": 4, "Period": 60}})");
    // The UserCode 3000000000 lies above 2147483647, the largest signed 32-bit number, so it would
    // come back changed if it passed through a signed field.
    expectRoundTrips<KbuserPasswordInfo>(
        "KbuserPassword",
        {R"({"Servers": [{"UserCode": 1, "Password": "12345678"}, {"UserCode": 2, "Password": ""}]})",
         R"({"Servers": [{"UserCode": 3000000000, "Password": "1"}]})"});
}

TEST(AlarmPanels, ProfilesListInputsInTheCallersArrays) {
    const std::string table = R"({"AlarmEnable": true, "ProfileEnable": true, "CurrentProfile": "Whole",
        "Profiles": [{"Name": "Whole", "AlarmInChannels": [4, 5, 6]}, {"Name": "Force"}]})";
    std::int32_t channels[4] = {9, 9, 9, 9};
    CommGlobalInfo global = {};
    // The 4 is the room in channels. After the parse nAlarmInChannelNum holds the 3 that were
    // stored, and the unused fourth place has gone from 9 to 0. The second profile has no array
    // and is sent without channels.
    global.stuProfiles[0] = {0, 4, 0, {}, channels};
    std::uint32_t returned = 0;
    ASSERT_EQ(CLIENT_ParseData("CommGlobal", reply(table).c_str(), &global, sizeof global, &returned), 1);
    EXPECT_THAT(channels, testing::ElementsAre(4, 5, 6, 0));
    EXPECT_EQ(global.stuProfiles[0].nAlarmInChannelNum, 3);
    EXPECT_EQ(normal(pack("CommGlobal", &global)), normal(table));

    ASSERT_EQ(CLIENT_ParseData("CommGlobal", reply("null").c_str(), &global, sizeof global, &returned), 1);
    EXPECT_EQ(normal(pack("CommGlobal", &global)), normal(table))
        << "a device without a table resets nothing";

    // The field now holds the last count, so it must be set again before each parse to give the
    // room. With 2 places for 3 channels the parse still succeeds; the count stays 2, and
    // nAlarmInChannelTotal tells the caller that 3 were sent.
    global.stuProfiles[0].nAlarmInChannelNum = 2; // there is no room for the third
    ASSERT_EQ(CLIENT_ParseData("CommGlobal", reply(table).c_str(), &global, sizeof global, &returned), 1);
    EXPECT_EQ(global.stuProfiles[0].nAlarmInChannelNum, 2);
    EXPECT_EQ(global.stuProfiles[0].nAlarmInChannelTotal, 3);

    // A zeroed record with one profile shows the difference in words: the same 0 is written as an
    // empty string for CurrentProfile and as null for the profile's Name.
    const CommGlobalInfo none = {0, 0, 0, 1, {}};
    EXPECT_EQ(normal(pack("CommGlobal", &none)),
              normal(R"({"AlarmEnable": false, "ProfileEnable": false, "CurrentProfile": "",
        "Profiles": [{"Name": null}]})"));
}

TEST(AlarmPanels, MobileLinksKeepWordsThatTheLibraryLacks) {
    // "6G" is a word without a number here, so it reads as -1, and the write leaves WorkMode out
    // rather than sending a wrong word. 3GFluxTactic isn't written either. Day3GFluxUp keeps
    // 3000000000, which needs more than a signed 32-bit field.
    const auto read = parse<WirelessInfo>(
        "Wireless", R"({"3G": {"APN": "CMNET", "WorkMode": "6G", "AuthMode": "PAP", "3GFluxTactic": 2,
        "Day3GFluxUp": 3000000000}})");
    EXPECT_EQ(read->emAPN, 1);
    EXPECT_EQ(read->emWorkMode, -1);
    const std::string written = pack("Wireless", read.get());
    EXPECT_THAT(written, testing::HasSubstr(R"("AuthMode" : "PAP")"));
    EXPECT_THAT(written, testing::HasSubstr(R"("Day3GFluxUp" : 3000000000)"));
    EXPECT_THAT(written, testing::Not(testing::HasSubstr("WorkMode")));
    EXPECT_THAT(written, testing::Not(testing::HasSubstr("3GFluxTactic")));

    const auto first = parse<WirelessInfo>("Wireless", R"({"3G": {"WorkMode": "CDMA1x"}})");
    const std::string link = pack("Wireless", first.get());
    EXPECT_THAT(link, testing::HasSubstr(R"("WorkMode" : "CDMA1x")"));
    EXPECT_EQ(CLIENT_ParseData("Wireless", reply("null").c_str(), first.get(), sizeof *first, nullptr), 1);
    EXPECT_EQ(pack("Wireless", first.get()), link) << "a device without a table resets nothing";
}

TEST(AlarmCentres, ComeBackAsTheyWereSent) {
    // These members stand without braces so that the same text can serve as the main server and,
    // wrapped again, as its backup.
    const std::string server = R"("Enable": true, "Protocol": "P", "Connection": "TCP", "Address": "10.0.0.1",
        "Port": 80, "UserName": "u", "Password": "p", "ReportWeekDay": 1, "ReportTime": "08:05:00", "MaxBufferSize": 9)";
    // The first entry of MultiServer has no MaxBufferSize and must come back without one, while
    // the second keeps its 3.
    expectRoundTrips<AlarmServerInfo>("AlarmServer",
                                      {"{" + server + R"(, "BackupAlarmServers": [{)" + server + R"(}],
            "MultiServer": [{"Address": "a", "Port": 1}, {"Address": "b", "Port": 2, "MaxBufferSize": 3}]})"},
                                      std::vector<AlarmServerInfo>(1));
    expectRoundTrips<PSTNAlarmServerInfo>("PSTNAlarmServer",
                                          {R"({"Enable": true, "Rule": "TelToIP", "Servers": [
        {"Name": "n", "Number": "110", "Protocol": "CID", "Mode": "DTMF 10/S", "TryCount": 3, "Delay": 4, "Account": "a"}]})",
                                           R"({"Enable": true, "Rule": "None", "Servers": []})"});

    // An empty Servers list is a valid table, as above, but a missing one is refused, and the
    // count of 2 that the caller had set must survive the failure.
    PSTNAlarmServerInfo record = {};
    record.nServerNum = 2;
    EXPECT_EQ(CLIENT_ParseData("PSTNAlarmServer", reply(R"({"Enable": true})").c_str(), &record,
                               sizeof record, nullptr),
              0)
        << "a table without centres";
    EXPECT_EQ(record.nServerNum, 2);
}

TEST(AlarmCaps, TellWhatEachInputSenses) {
    ExAlarmCapsInfo caps = {};
    std::uint32_t returned = 0;
    // Capabilities come under "caps" rather than "table". The lists keep their positions:
    // KZ_AlarmBox is the second protocol, so its flag is at index 1.
    ASSERT_EQ(CLIENT_ParseData("alarm.getExAlarmCaps", R"({"params": {"caps": {"AlarmIn": 8, "AlarmOut": 2,
        "MaxDelay": 300, "DefenceAreaTypes": ["Fullday", "Fire"], "ProtocolList": ["X", "KZ_AlarmBox"],
        "SupportSenseMethod": [["doormagnetism", "unheard"], null, ["OtherSensor"]]}}})",
                               &caps, sizeof caps, &returned),
              1);
    EXPECT_EQ(returned, sizeof caps);
    EXPECT_EQ(caps.nAlarmIn, 8);
    EXPECT_EQ(caps.nMaxDelay, 300);
    EXPECT_EQ(caps.nDefenceAreaTypeNum, 2);
    EXPECT_EQ(caps.emDefenceAreaTypes[0], 3);
    EXPECT_EQ(caps.emDefenceAreaTypes[1], 0);
    EXPECT_EQ(caps.bIsAlarmBoxProtocol[1], 1);
    // A null entry still takes its place with 0 methods, so that index 2 remains the third input.
    // In the same way the unknown word "unheard" is counted and stored as -1 instead of being
    // skipped.
    EXPECT_EQ(caps.nSupportSenseMethodNum, 3);
    EXPECT_EQ(caps.stuSupportSenseMethods[0].nMethodNum, 2);
    EXPECT_EQ(caps.stuSupportSenseMethods[0].emMethods[1], -1);
    EXPECT_EQ(caps.stuSupportSenseMethods[1].nMethodNum, 0);
    EXPECT_EQ(caps.stuSupportSenseMethods[2].emMethods[0], 20);
    EXPECT_EQ(CLIENT_ParseData("alarm.getExAlarmCaps", R"({"result": false})", &caps, sizeof caps, nullptr),
              0);
}

} // namespace
