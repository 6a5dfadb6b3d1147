/*
 * Covers the alarms whose table joins a few members of their own to a linkage under EventHandler.
 * The linkage is read from a device's text file and put into tables built on the spot, which then
 * go through parse and pack. Further tests check that the schedule in the record itself is the one
 * written, and how alarm names differ in the replies they accept and in what a failed call leaves
 * behind.
 */
#include "support.h"

#include <devcodec/config/alarm.h>
#include <devcodec/config/alarm_centre.h>
#include <devcodec/config/alarm_equipment.h>

using namespace devcodec;
using namespace devcodec::test;

namespace {

// A device's table: some members, and a whole linkage.
std::string table(const std::string& members) {
    // The members go right before EventHandler, so they must end with a comma, or be empty.
    return "{" + members + R"("EventHandler": )" + json::write(deviceText("event_handler.json").root()) + "}";
}

TEST(LinkedAlarms, ComeBackAsTheyWereSent) {
    // These names share one record type and differ only in the name passed to the codec, so a name
    // missing from its tables shows up here.
    for (const char* name : {"IPConflict",
                             "MacConflict",
                             "NetAbort",
                             "NetMonitorAbort",
                             "StorageNotExist",
                             "StorageFailure",
                             "PSTNBreakLine",
                             "ParkingCard",
                             "Emergency",
                             "ChassisIntrusion",
                             "DoorNotClosed",
                             "BreakIn",
                             "AntiPassback",
                             "MCSGeneralCapacityLow",
                             "MCSGeneralCapacityResume",
                             "MCSDataNodeOffline",
                             "MCSDataNodeOnline",
                             "MCSDiskOffline",
                             "MCSDiskOnline",
                             "MCSDiskSlow",
                             "MCSDiskBroken",
                             "MCSDiskUnknowError",
                             "MCSMetadataServerAbnormal",
                             "MCSMetadataSlaveOnline",
                             "MCSCatalogServerAbnormal",
                             "MCSCatalogServerOnline"})
        expectRoundTrip<AlarmLinkageConfig>(name, table(R"("Enable": true, )"));

    // These alarms share a record with one more value, but its key depends on the name. The keys
    // are matched as text, so their spelling has to stay as it is here.
    const std::pair<const char*, const char*> valued[] = {{"StorageLowSpace", "LowerLimit"},
                                                          {"GpsNotAligned", "NotifyTimes"},
                                                          {"WireLessNotConnected", "NotifyTimes"},
                                                          {"LoginFailureAlarm", "TryLoginTimes"},
                                                          {"Duress", "DelayLinkTime"},
                                                          {"MaliciousAccessControl", "LimitedTimes"},
                                                          {"RegulatorDetect", "Senstivity"}};
    for (const auto& [name, key] : valued)
        expectRoundTrip<AlarmLinkageValueConfig>(
            name, table(std::string(R"("Enable": true, ")") + key + R"(": 7, )"));

    expectRoundTrip<LossDetectConfig>("LossDetect", table(R"("Enable": true, )"));
    expectRoundTrip<BlindDetectConfig>("BlindDetect", table(R"("Enable": true, "Level": -3, )"));
    expectRoundTrip<UnFocusDetectConfig>("UnFocusDetect", table(R"("Enable": true, "Sensitivity": 4, )"));
    // This alarm is sent as a list, unlike the ones above.
    expectRoundTrip<LocalExtAlarmConfigInfo>(
        "LocalExtAlarm", "[" + table(R"("Enable": true, "SensorType": "NC", "Name": "a", )") + "]");
    expectRoundTrip<RCEmergencyCallInfo>(
        "RCEmergencyCall", table(R"("Enable": true, "Mode": "Keyboard", "AlarmType": "Fire", )"));
    for (const char* name : {"DiskFluxAlarm", "NetFluxAlarm"})
        expectRoundTrip<FluxAlarmInfo>(name, table(R"("Enable": true, "Normal": [1, 2], )"));
}

TEST(LinkedAlarms, TakeTheSchedulePutBesideTheLinkage) {
    const auto loss = parse<LossDetectConfig>("LossDetect", table(""));
    // The schedule in the file is read into the record's own stuTimeSection; here it is the sixth
    // section of the seventh day.
    EXPECT_EQ(loss->stuTimeSection[6][5].endHour, 23);

    // The first number is the one before the blank, then come the hour, minute and second of the
    // start and of the end. Packing has to take this section from the record, not repeat the one
    // that was read.
    loss->stuTimeSection[6][5] = {1, 2, 3, 4, 5, 6, 7};
    const auto text = json::Document::read(pack("LossDetect", loss.get()));
    EXPECT_EQ(text["EventHandler"]["TimeSection"][6][5].str(), "1 02:03:04-05:06:07");
}

// Some take any reply that has a table, some only a good one; some leave a used record as it is.
TEST(LinkedAlarms, DifferInTheRepliesTheyTake) {
    struct Case {
        const char* name;
        const char* reply;
        std::int32_t result;
        std::uint32_t returned; // of a word that held 5
        std::int32_t enable;    // of a record that held 1
    };
    constexpr std::uint32_t size = sizeof(AlarmLinkageConfig);
    const char* refused = R"({"result": false, "params": {"table": {}}})";
    const char* noTable = R"({"result": true, "params": {}})";
    const char* noEnable = R"({"result": true, "params": {"table": {}}})";
    // IPConflict and NetMonitorAbort take a table even from a reply whose result is false; the
    // others turn it down. Without a table all of them fail, but DoorNotClosed and Emergency then
    // set the returned size to 0, while the rest leave the 5. A failed call still clears bEnable
    // for IPConflict, MCSDiskSlow and DoorNotClosed. NetMonitorAbort keeps it even when it
    // succeeds with an empty table, where Emergency sets it to 0.
    const Case cases[] = {
        {"IPConflict", refused, 1, size, 0},   {"IPConflict", noTable, 0, 5, 0},
        {"MCSDiskSlow", refused, 0, 5, 0},     {"MCSDiskSlow", noTable, 0, 5, 0},
        {"DoorNotClosed", refused, 0, 5, 0},   {"DoorNotClosed", noTable, 0, 0, 0},
        {"Emergency", refused, 0, 5, 1},       {"Emergency", noEnable, 1, size, 0},
        {"Emergency", noTable, 0, 0, 1},       {"NetMonitorAbort", refused, 1, size, 1},
        {"NetMonitorAbort", noTable, 0, 5, 1},
    };
    for (const Case& c : cases) {
        // Each case needs a new record and a new word, since what a call leaves behind is what is
        // checked.
        auto alarm = record<AlarmLinkageConfig>();
        alarm->bEnable = 1;
        std::uint32_t returned = 5;
        EXPECT_EQ(CLIENT_ParseData(c.name, c.reply, alarm.get(), size, &returned), c.result)
            << c.name << c.reply;
        EXPECT_EQ(returned, c.returned) << c.name << c.reply;
        EXPECT_EQ(alarm->bEnable, c.enable) << c.name << c.reply;
    }
}

} // namespace
