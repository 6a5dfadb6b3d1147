#include "support.h"

#include <devcodec/config/traffic_control.h>

using namespace devcodec::test;

namespace {

TEST(TrafficControl, ComesBackAsItWasSent) {
    expectRoundTrips<WorkStateConfigInfo>("WorkState", {R"({"State": 1, "MatchMode": 2})"});
    expectRoundTrips<LanesStateReportConfigInfo>("LanesStateReport", {R"({"Enable": true, "Period": 2})"});
    expectRoundTrips<AutoStartupDelayConfigInfo>("AutoStartupDelay", {R"({"Enable": true, "Delay": 2})"});
    expectRoundTrips<ECKConfigConfigInfo>(
        "ECKConfig", {R"({"WorkMode": "Export", "StrobeMode": "Auto", "ForceOffline": true,
        "LoopSense": false, "LED": {"Speed": "Fast", "CustomData": "Hello"}})"});
    expectRoundTrips<TrafficIOConfigInfo>(
        "TrafficIO", {R"({"Enable": true, "Lanes": [{"LaneNumber": 1, "CarScheme": 2, "WorkMode": 2,
        "Coils": [{"CoilID": 1, "TriggerMode": 3, "Type": 1, "DelayFlashID": 2, "FlashSerialID": 3, "RedDirection": 7,
        "NextTriggerTime": 4, "DelayTriggerTime": 5, "SnapTriggerMode": 3}]}]})"});
    expectRoundTrips<ParkingSpaceScreenConfigInfo>("ParkingSpaceScreen",
                                                   {R"([{"ipAddr": "a", "port": 1, "authorization": "b",
        "deviceNo": "c", "enable": true}])"});
    expectRoundTrips<ParkingSpaceCellStatusConfigInfo>("ParkingSpaceCellStatus",
                                                       {R"([{"cellNumber": 1, "cellType": 2},
        {"cellNumber": 3, "cellType": 4}])"},
                                                       usedRecords<ParkingSpaceCellStatusConfigInfo>(3));
    expectRoundTrips<GuideScreenConfigInfo>(
        "GuideScreen", {R"({"Text": "P1", "Arrow": [{"Direction": "UpLeft", "Position": "Right",
        "Roll": "Enable"}]})",
                        R"({"Text": "P2"})"});
    expectRoundTrips<TrafficVoiceBroadcastConfigInfo>("TrafficVoiceBroadcast",
                                                      {R"([{"Enable": ["Tips", "Plate"], "NormalCar": "a",
        "TrustCar": "b", "SuspiciousCar": "c"}, {"Enable": null, "NormalCar": "", "TrustCar": "", "SuspiciousCar": ""}])"});
    expectRoundTrips<RainBrushModeConfigInfo>(
        "RainBrushMode", {R"([{"Mode": "Tour", "EnableMode": 1, "Port": 2, "Sensitivity": 3},
        {"Mode": "Unknown", "Sensitivity": 0}])"},
        usedRecords<RainBrushModeConfigInfo>(2));
    const std::string entry = R"({"Enable": true, "DenoiseValue": 5})";
    expectRoundTrips<ThermDenoiseConfigInfo>("ThermDenoise",
                                             {"[" + entry + ", " + entry + ", " + entry + "]"});
}

TEST(TrafficControl, ChannelsOfThermalCamerasAreListsInAList) {
    const std::string channel =
        R"([{"Enable": true, "DenoiseValue": 5}, {"Enable": false, "DenoiseValue": 6}, {"Enable": true, "DenoiseValue": 7}])";
    expectRoundTrips<ThermDenoiseConfigInfo>("ThermDenoise", {"[" + channel + ", " + channel + "]"},
                                             usedRecords<ThermDenoiseConfigInfo>(2));

    std::vector<ThermDenoiseConfigInfo> channels(2);
    const std::string second = reply("[null, " + channel + "]"); // the first has no thermal picture
    const auto size = static_cast<std::uint32_t>(sizeof channels[0]);
    std::uint32_t returned = 0;
    EXPECT_EQ(CLIENT_ParseData("ThermDenoise", second.c_str(), channels.data(), 2 * size, &returned), 1);
    EXPECT_EQ(returned, 2 * size);
    EXPECT_EQ(channels[1].Items[1].DenoiseValue, 6U);
    EXPECT_EQ(CLIENT_ParseData("ThermDenoise", second.c_str(), channels.data(), size, &returned), 0);
}

TEST(TrafficControl, LampsAndStrobesKeepWhatTheyKnow) {
    const auto lamps = parse<ConstantLampConfigInfo>(
        "ConstantLamp", R"([{"Mode": 2, "AutoMode": "ICRCut", "Brightness": 5}, {"Mode": 1.0}])");
    EXPECT_EQ(lamps->Lamps[0].AutoMode, 4);
    EXPECT_EQ(lamps->Lamps[1].Mode, -1);
    const devcodec::json::Document written =
        devcodec::json::Document::read(pack("ConstantLamp", lamps.get()));
    EXPECT_EQ(written.root()[0]["Mode"].i32(), 2);
    EXPECT_TRUE(written.root()[1]["Mode"].isNull());

    const auto strobe = parse<TrafficStrobeConfigInfo>(
        "TrafficStrobe", R"([{"Enable": true, "ControlType": ["order", "AllSnapCar"],
        "AllSnapCar": ["Plate", "plate"]}])");
    const std::string text = pack("TrafficStrobe", strobe.get());
    EXPECT_THAT(text, testing::HasSubstr(R"("ControlType" : [ "Order", "AllSnapCar" ])"));
    EXPECT_THAT(text, testing::HasSubstr(R"("AllSnapCar" : [ "Plate", "" ])"));
}

TEST(TrafficControl, WipersHaveASchedule) {
    const auto brush = parse<RainBrushInfo>(
        "RainBrush", R"({"Enable": true, "SpeedRate": 3, "TimeSchedule": [["1 08:00:00-09:00:00"]],
        "RainBrushCycle": {"Unit": "Day", "RunTime": 5}, "SelfCleanRunTime": 9})");
    EXPECT_EQ(brush->stuTimeSchedule[0][0].beginHour, 8);
    EXPECT_STREQ(brush->szUnit, "Day");
    EXPECT_EQ(brush->nSelfCleanRunTime, 9);
    EXPECT_THAT(pack("RainBrush", brush.get()), testing::HasSubstr(R"("1 08:00:00-09:00:00")"));
}

} // namespace
