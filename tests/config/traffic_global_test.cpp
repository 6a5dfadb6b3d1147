#include "support.h"

#include <devcodec/config/traffic_global.h>

using namespace devcodec::test;

namespace {

devcodec::json::Document written(const std::string& table, TrafficGlobalConfig& global) {
    EXPECT_EQ(CLIENT_ParseData("TrafficGlobal", reply(table).c_str(), &global, sizeof global, nullptr), 1);
    return devcodec::json::Document::read(pack("TrafficGlobal", &global));
}

TEST(TrafficGlobal, OnlyWhatTheDeviceHasIsWritten) {
    const auto global = record<TrafficGlobalConfig>();
    const devcodec::json::Document none = written("{}", *global);
    EXPECT_EQ(none.root().size(), 2) << "the codes and the red list always";

    const devcodec::json::Document endless = written(R"({"Calibration": {"PeriodOfValidity": []}})", *global);
    EXPECT_EQ(devcodec::json::write(endless["Calibration"]["PeriodOfValidity"]), "[ null, null ]\n");

    const std::string week = R"([["1 08:00:00-18:00:00"], [], [], [], [], [], []])";
    const std::string table =
        R"({"EnableRedList": true, "Priority": ["a", "b"], "NamingFormat": {"Format": "n"},
        "VideoNamingFormat": {"Format": "v"}, "Calibration": {"Unit": "u", "Certificate": "c",
        "PeriodOfValidity": ["2026-05-06 07:08:09", "2027-05-06 07:08:09"]}, "Address": "a",
        "TransferPolicy": "SequencePriority", "EnableBlackList": true, "IsEnableLightState": {"Enable": true},
        "MixModeConfig": {"LaneDiffEnable": true, "Lane": [{"TrafficJam": 1}], "TrafficGate": 0,
        "StandUpDetection": 1, "TrafficStay": 5}, "SupportModeMaskConfig": {"VehicleOnSchoolBus": -1},
        "ViolationTimeSchedule": {"TrafficNonMotorHoldUmbrella": {"Enable": true, "TimeSchedule": )" +
        week + "}}}";
    const devcodec::json::Document text = written(table, *global);
    const devcodec::json::Document sent = devcodec::json::Document::read(table);
    for (const char* same :
         {"EnableRedList", "Priority", "NamingFormat", "VideoNamingFormat", "Calibration", "Address",
          "TransferPolicy", "EnableBlackList", "IsEnableLightState", "SupportModeMaskConfig"})
        EXPECT_EQ(devcodec::json::write(text[same]), devcodec::json::write(sent[same])) << same;
    EXPECT_EQ(devcodec::json::write(text["MixModeConfig"]),
              normal(R"({"LaneDiffEnable": true, "Lane": [{"TrafficJam": 1}], "TrafficGate": 0,
        "StandUpDetection": 1})"));
    const devcodec::json::Value rule = text["ViolationTimeSchedule"]["TrafficNonMotorHoldUmbrella"];
    EXPECT_EQ(rule["TimeSchedule"][0][0].str(), "1 08:00:00-18:00:00");
}

TEST(TrafficGlobal, ViolationsHaveCodesNamesAndRanges) {
    const auto global = record<TrafficGlobalConfig>();
    const devcodec::json::Document text =
        written(R"({"ViolationCode": {"Retrograde": "1301", "RetrogradeDesc": "d",
        "RetrogradeShowName": "s", "ParkingSpaceParking": "1039", "TrafficBan": "1344", "OverSpeedConfig": [
        {"Code": "a", "Description": "x", "SpeedingPercentage": [10, 20]},
        {"Code": "b", "SpeedingPercentage": [20, 50]}, {"Code": "c", "SpeedingPercentage": [50, -1]}]}})",
                *global);
    const devcodec::json::Value codes = text["ViolationCode"];
    EXPECT_EQ(codes["Retrograde"].str(), "1301");
    EXPECT_EQ(codes["RetrogradeShowName"].str(), "s");
    EXPECT_EQ(codes["ParkingSpaceParking"].str(), "1039");
    EXPECT_EQ(codes["TrafficBan"].str(), "1344");
    EXPECT_EQ(codes["OverSpeedConfig"].size(), 3);
    EXPECT_EQ(codes["UnderSpeedConfig"].size(), 0) << "a range that nobody set";
    EXPECT_NE(devcodec::json::write(codes).find("\"BigCarOverSpeedConfig\" : null"), std::string::npos);
    EXPECT_EQ(devcodec::json::write(codes["OverSpeedConfig"][1]["SpeedingPercentage"]), "[ 20, 50 ]\n");
    EXPECT_EQ(devcodec::json::write(codes["OverSpeedConfig"][2]["SpeedingPercentage"]), "[ 50, -1 ]\n");
}

TEST(TrafficGlobal, EveryViolationKeepsItsCode) {
    const auto global = record<TrafficGlobalConfig>();
    const std::string codes =
        R"({"Retrograde": "1301", "RetrogradeHighway": "1302", "RunRedLight": "1303", "CrossLane": "1304",
        "TurnLeft": "1305", "TurnRight": "1306", "U-Turn": "1307", "Jam": "1308", "Parking": "1309",
        "OverSpeed": "1310", "OverSpeedHighway": "1311", "UnderSpeed": "1312", "OverLine": "1313",
        "OverYellowLine": "1314", "YellowInRoute": "1315", "WrongRoute": "1316",
        "DrivingOnShoulder": "1317", "Passing": "1318", "NoPassing": "1319", "FakePlate": "1320",
        "ParkingSpaceParking": "1321", "ParkingSpaceNoParking": "1322", "WithoutSafeBelt": "1323",
        "DriverSmoking": "1324", "DriverCalling": "1325", "Backing": "1326", "VehicleInBusRoute": "1327",
        "PedestrianRunRedLight": "1328", "TrafficBan": "1329", "ParkingB": "1330", "ParkingC": "1331",
        "ParkingD": "1332", "NonMotorHoldUmbrella": "1333"})";
    const devcodec::json::Document text = written(R"({"ViolationCode": )" + codes + "}", *global);
    const devcodec::json::Document sent = devcodec::json::Document::read(codes);
    sent.root().members([&](std::string_view name, devcodec::json::Value code) {
        EXPECT_EQ(text["ViolationCode"][name].str(), code.str()) << name;
    });
}

TEST(TrafficEquipment, ComesBackAsItWasSent) {
    expectRoundTrips<TrafficTransferOfflineInfo>("TrafficTransferOffline", {R"({"Enable": true, "Type": "MAC",
        "Addresses": ["a"], "ClientID": ["b", "c"], "TransferTimes": [5]})"});
    const std::string lamp =
        R"({"Red": 1, "Yellow": 2, "Blue": 3, "Green": 4, "Purple": 5, "White": 6, "Pink": 200})";
    expectRoundTrips<ParkingSpaceLightStateInfo>(
        "ParkingSpaceLightState",
        {R"({"SpaceFree": )" + lamp + R"(, "SpaceFull": )" + lamp + R"(, "SpaceOverLine": )" + lamp +
         R"(, "SpaceOrder": )" + lamp + R"(, "SpaceSpecial": )" + lamp +
         R"(, "NetworkException": {"NetPortAbort": [)" + lamp + "]}}"});
    // Names that are no colours don't keep the others out.
    const auto lamps = parse<ParkingSpaceLightStateInfo>(
        "ParkingSpaceLightState",
        R"({"SpaceFree": {"A": 1, "B": 1, "C": 1, "D": 1, "E": 1, "F": 1, "G": 1, "H": 1, "green": 7}})");
    EXPECT_EQ(lamps->SpaceFree[3], 7);
}

} // namespace
