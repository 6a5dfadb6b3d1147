/*
 * Takes the settings of alarm equipment, such as speed limits, batteries and fans, from JSON into
 * records and back. Several tables embed an event linkage, which is first passed through the
 * library so that it is already in the form the library writes. Other tests cover what differs
 * between tables: whether one input is an object or a list, whether unsent members keep the
 * caller's values, and how a record's dwSize limits what is filled in.
 */
#include "support.h"

#include <devcodec/config/alarm.h>
#include <devcodec/config/alarm_equipment.h>

using namespace devcodec;
using namespace devcodec::test;

namespace {

// A linkage that comes back as it is.
std::string linkage() {
    // One member goes in, and the complete EventHandler that the library makes of it comes out. A
    // handler typed by hand could lack members that the write adds, and then the comparison of a
    // whole table would fail for reasons that have nothing to do with the table.
    const auto read = parse<AlarmLinkageConfig>("IPConflict", R"({"EventHandler": {"BeepEnable": true}})");
    return json::write(json::Document::read(pack("IPConflict", read.get()))["EventHandler"]);
}

// The members must not be empty, because a comma follows them directly.
std::string withLinkage(const std::string& members) {
    return "{" + members + R"(, "EventHandler": )" + linkage() + "}";
}

TEST(AlarmEquipment, ComesBackAsItWasSent) {
    expectRoundTrips<ScadaDevInfo>(
        "SCADADev", {withLinkage(R"("Enable": true, "DevType": "t", "DevName": "n", "Slot": 1, "Level": 2)")},
        std::vector<ScadaDevInfo>(1));
    expectRoundTrips<HighSpeedInfo>(
        "HighSpeed",
        {withLinkage(
            R"("Enable": true, "SpeedHighLine": 120, "Time": 3, "AlertSpeed": 110, "InstantSpeed": 140)")},
        std::vector<HighSpeedInfo>(1));
    expectRoundTrips<LowSpeedInfo>(
        "LowSpeed", {withLinkage(R"("Enable": true, "SpeedLowLine": 20, "Time": 3, "SpeedMotion": 5)")},
        std::vector<LowSpeedInfo>(1));
    // The second table has neither Mode nor LowSet, and both must stay out of what is written.
    expectRoundTrips<BatteryLowPowerInfo>(
        "BatteryLowPowerAlarm",
        {withLinkage(
             R"("Enable": true, "Mode": 1, "Pressure": 2, "Percent": 3, "LowSet": [10, 20], "NotifyTimes": 4)"),
         withLinkage(R"("Enable": false, "Pressure": 2, "Percent": 3, "NotifyTimes": 4)")},
        std::vector<BatteryLowPowerInfo>(1));
    expectRoundTrips<SensorSamplingInfo>("SensorSampling", {R"({"DetectionPeriod": 5, "StorageItem": 6})"});
    expectRoundTrips<Oil4GFlowInfo>("Oil4GFlow", {R"({"FlowRateMode": 1, "FlowRateMax": 2})"});
    expectRoundTrips<VideoWidget4GFlowInfo>("VideoWidget4GFlow",
                                            {R"({"EncodeBlend": true, "Rect": [1, 2, 3, 4]})"});
    // 4294967295 is the largest unsigned 32-bit number, so a signed field on the way would spoil
    // it.
    expectRoundTrips<XRBNSetInfo>("XRBNSet",
                                  {R"({"MaxGoodsWeight": 4294967295, "MinGoodsWeight": 1, "SelfWeight": 2,
        "StandardWeight": 3, "AlarmWeight": 4, "CheckTime": 5})"});
    expectRoundTrips<TimeSpeedLimitInfo>("TimeSpeedLimit",
                                         {R"([{"Enable": true, "BeginDay": {"Month": 1, "Day": 2},
        "EndDay": {"Month": 3, "Day": 4}, "DaySpeedLimit": 80, "NightSpeedLimit": 60, "DayTime": "1 08:00:00-18:00:00"}])"});
    expectRoundTrips<VoiceAlertInfo>("VoiceAlert", {R"([{"Interval": 5, "Text": "Hello", "Time": "07:30"},
        {"Interval": 0, "Text": "", "Time": "23:59"}])",
                                                    R"([{"Interval": 1, "Text": "x", "Time": "00:00"}])"});
    expectRoundTrips<SnapLinkageInfo>("SnapLinkage", {R"([{"AnalogAlarm": [1, 2]}, {"AnalogAlarm": []}])"},
                                      usedRecords<SnapLinkageInfo>(2));

    // This table has its own envelope: the object stands under its name at the top level, both
    // ways. The usual reply with params and table is therefore refused, although its result is
    // true.
    FetchMoneyOverTimeInfo limit = {30};
    EXPECT_EQ(normal(pack("FetchMoneyOverTime", &limit)),
              normal(R"({"FetchMoneyOverTime": {"TimeLimit": 30}})"));
    EXPECT_EQ(CLIENT_ParseData("FetchMoneyOverTime", R"({"FetchMoneyOverTime": {"TimeLimit": 40}})", &limit,
                               sizeof limit, nullptr),
              1);
    EXPECT_EQ(limit.nTimeLimit, 40);
    for (const char* refused :
         {"{", R"({"result": false})", R"({"result": true, "params": {"table": {"TimeLimit": 50}}})"})
        EXPECT_EQ(CLIENT_ParseData("FetchMoneyOverTime", refused, &limit, sizeof limit, nullptr), 0);
}

TEST(AlarmEquipment, AnalogAlarmsHaveAModeForEachLimit) {
    // Three limits fill the first three places and the fourth becomes 0. The device's mode 101 is
    // held as 5 and must be written as 101 again, and "gassensor" returns in its proper spelling,
    // "GasSensor".
    const auto read =
        parse<AnalogAlarmInfo>("AnalogAlarm", R"({"Enable": true, "Name": "n", "AlarmLimit": [1.5, 2, 3],
        "Mode": 101, "SenseMethod": "gassensor", "Level2": 0})");
    EXPECT_EQ(read->byMode, 5);
    EXPECT_THAT(read->fFirstAlarmLimits, testing::ElementsAre(1.5F, 2, 3, 0));
    EXPECT_EQ(read->emSenseMethod, 2);
    EXPECT_EQ(read->nSlot, -1);
    const std::string written = pack("AnalogAlarm", read.get());
    EXPECT_EQ(written[0], '{') << "one input alone is no list";
    EXPECT_THAT(written, testing::HasSubstr(R"("Mode" : 101)"));
    EXPECT_THAT(written, testing::HasSubstr(R"("SenseMethod" : "GasSensor")"));
    // Level2 was sent as 0, so 0 has to be written and not taken for a missing member.
    EXPECT_THAT(written, testing::HasSubstr(R"("Level2" : 0)"));
    const std::vector<AnalogAlarmInfo> two(2, *read);
    EXPECT_EQ(normal(pack("AnalogAlarm", two.data(), 2)), normal("[" + written + ", " + written + "]"));
    AnalogAlarmInfo& record = *read;
    EXPECT_EQ(CLIENT_ParseData("AnalogAlarm", R"({"result": false})", &record, sizeof record, nullptr), 0);
    EXPECT_EQ(CLIENT_ParseData("AnalogAlarm", "no JSON", &record, sizeof record, nullptr), 0);
}

TEST(AlarmEquipment, WhatADeviceDoesNotSendStaysTheCallers) {
    // The parse doesn't clear these records first: DetectionPeriod changes from 1 to 5, while the
    // 2 in nStorageItem remains. A caller who wants defaults has to set them beforehand.
    SensorSamplingInfo sampling = {1, 2};
    ASSERT_EQ(CLIENT_ParseData("SensorSampling", reply(R"({"DetectionPeriod": 5})").c_str(), &sampling,
                               sizeof sampling, nullptr),
              1);
    EXPECT_EQ(sampling.nDetectionPeriod, 5);
    EXPECT_EQ(sampling.nStorageItem, 2);
    const auto device = parse<ScadaDevInfo>("SCADADev", R"({"DevType": "t"})", 'x');
    EXPECT_STREQ(device->szDevType, "t");
    EXPECT_EQ(device->szDevName[0], 'x');
}

TEST(AlarmEquipment, OneInputMayStandAlone) {
    const std::string input =
        withLinkage(R"("Enable": true, "CheckInterval": 5, "EncodeBlend": true, "Rect": [1, 2, 3, 4])");
    const auto read = parse<PowerFaultInfo>("PowerFault", input);
    // The device sent a bare object, which counts as one channel, but the write puts it in a list,
    // unlike AnalogAlarm with its single input.
    EXPECT_EQ(read->nChannelNum, 1);
    EXPECT_EQ(normal(pack("PowerFault", read.get())), normal("[" + input + "]"));
}

TEST(AlarmEquipment, ABurnerWhoseDiscIsChangedGoesOn) {
    auto burners = record<BurnFullInfo>();
    burners->nChannelNum = 1;
    // Both flags are set, and the change of disc wins: BurnStop is written as false although the
    // record says 1.
    burners->stuChannels[0].bBurnStop = burners->stuChannels[0].bChangeDisk = 1;
    const std::string written = pack("BurnFull", burners.get());
    EXPECT_THAT(written, testing::HasSubstr(R"("BurnStop" : false)"));
    EXPECT_THAT(written, testing::HasSubstr(R"("ChangeDisk" : true)"));
}

TEST(AlarmEquipment, FansAndTemperaturesKeepToTheCallersVersion) {
    // A caller built with a shorter record ends at szName, after 4 + 4 + 128 = 136 bytes. dwSize
    // says so, and the parse must stop there: Normal was sent but has no place in this record.
    struct Older {
        std::uint32_t dwSize;
        std::int32_t bEnable;
        char szName[128];
    } fan = {sizeof(Older), 0, {}};
    std::uint32_t returned = 0;
    ASSERT_EQ(CLIENT_ParseData("FanSpeedAlarm",
                               reply(R"([{"Enable": true, "Name": "CPU", "Normal": [10, 20]}])").c_str(),
                               &fan, sizeof fan, &returned),
              1);
    EXPECT_EQ(returned, sizeof fan);
    EXPECT_STREQ(fan.szName, "CPU");

    auto sensor = record<TemperatureAlarmInfo>();
    // dwSize has to be set before the parse. With the full size the later members, fNormal and
    // nReportInterval, are filled too.
    sensor->dwSize = sizeof *sensor;
    ASSERT_EQ(
        CLIENT_ParseData(
            "TemperatureAlarm",
            reply(R"([{"Enable": true, "Name": "Disk", "Normal": [1.5, 60], "ReportInterval": 7}])").c_str(),
            sensor.get(), sizeof *sensor, &returned),
        1);
    EXPECT_THAT(sensor->fNormal, testing::ElementsAre(1.5F, 60));
    EXPECT_EQ(sensor->nReportInterval, 7U);
}

} // namespace
