#include "support.h"

#include <devcodec/config/equipment.h>

using namespace devcodec;
using namespace devcodec::test;

namespace {

TEST(Equipment, ComesBackAsItWasSent) {
    const std::string lamps = R"([{"Correction": 50, "Sensitive": 3, "Mode": "SmartLight",
        "NearLight": [{"Enable": true, "Light": 10, "Angle": 20}, {"Enable": false, "Light": 11, "Angle": 21}],
        "FarLight": [{"Enable": true, "Light": 12, "Angle": 22}]},
        {"Correction": 0, "Sensitive": 0, "Mode": "Manual"}])";
    const std::string plain = R"([{"Correction": 1, "Sensitive": 2, "Mode": ""}])";
    expectRoundTrips("Lighting",
                     {"[" + lamps + ", " + plain + "]", lamps, "[null, " + plain + ", " + lamps + "]", plain,
                      "[null, null]"},
                     usedRecords<CFG_LIGHTING_INFO>(4));
    expectRoundTrips<CFG_AIR_CONDITION_INFO>(
        "AirCondition",
        {R"([{"DeviceID": "d1", "Name": "Büro", "Brand": "b1", "Comm": {"Address": [1, 2, 3]}, "State": "Open",
              "Range": 25, "Mode": "Wind", "WindMode": "Middle"},
             {"DeviceID": "d2", "Name": "Flur", "Brand": "b2", "Comm": {"Address": [4]}, "State": "Close",
              "Range": -5, "Mode": "Auto", "WindMode": "Stop"}])",
         R"([{"DeviceID": "d3", "Name": "", "Brand": "", "State": "Close", "Range": 0, "Mode": "",
              "WindMode": ""}])"});
    expectRoundTrips<CFG_OIL_MASS_INFO>(
        "OilMassInfo", {R"({"TankVolume": 400, "NotifyInterval": 10, "LowOil": 20, "AlarmInterval": 30,
                            "TankHeight": 50, "Enable": true, "AbnormalOilLiter": 60, "AbnormalOilTime": 70,
                            "SpareHeight": 1.5})"});
    expectRoundTrips<CFG_COMM_SUBSCRIBE_INFO>(
        "CommSubscribe", {R"([{"ReadCycle": 100}, {"ReadCycle": -200}])", R"([{"ReadCycle": 0}])"});
}

TEST(Equipment, WordsOfAirConditionersComeInAnyCase) {
    std::string addresses = "1";
    for (int i = 0; i < 20; ++i) addresses += ", 2";
    const auto read = parse<CFG_AIR_CONDITION_INFO>(
        "AirCondition", R"([{"State": "OPEN", "Mode": "hot", "WindMode": "Turbo", "Comm": {"Address": [)" +
                            addresses + "]}}, {}]");
    const CFG_AIR_CONDITION_ITEM& item = read->stuAirCondition[0];
    EXPECT_THAT((std::array{item.emState, item.emMode, item.emWindMode}), testing::ElementsAre(1, 2, 0));
    EXPECT_EQ(item.nAddressNum, 16U);
    EXPECT_EQ(read->nAirConditionNum, 2U);
}

TEST(Equipment, LightsOfOneChannelMayHaveGaps) {
    const auto read = parse<CFG_LIGHTING_INFO>("Lighting", R"([null, {"Mode": "Off"}])");
    EXPECT_EQ(read->nLightingNum, 2U);
    EXPECT_EQ(read->stuLighting[1].emMode, 5);
}

TEST(Equipment, RefusesWhatIsNoReply) {
    const std::string lamps = R"([{"Mode": "Off"}])", params = R"("params": {"table": )" + lamps + "}}";
    for (const char* name : {"Lighting", "AirCondition"}) {
        std::vector<char> output(1 << 16);
        for (const std::string& text :
             {R"({"result": false, )" + params, "{" + params, std::string("{"), std::string(), reply("null")})
            EXPECT_EQ(CLIENT_ParseData(name, text.c_str(), output.data(), 1 << 16, nullptr), 0)
                << name << text;
        EXPECT_EQ(CLIENT_ParseData(name, reply(lamps).c_str(), output.data(), 64, nullptr), 0) << name;
    }
    CFG_LIGHTING_INFO lighting;
    for (const char* table : {"[]", "{}", R"({"a": 1})", "5"})
        EXPECT_EQ(CLIENT_ParseData("Lighting", reply(table).c_str(), &lighting, sizeof lighting, nullptr), 0)
            << table;
}

TEST(TrafficDevices, AreReadFromTheirStatus) {
    const auto status = [](const std::string& devices) {
        return R"({"result": true, "params": {"status": )" + devices + "}}";
    };
    auto read = usedRecords<NET_TRAFFIC_DEVICE_STATUS_INFO>();
    std::uint32_t returned = 0;
    const std::string two =
        status(R"([{"Type": "Signal", "SerialNo": "s1", "Vendor": "v1", "WokingState": 70000,
                                        "LightState": 200}, {"LightState": 258}])");
    ASSERT_EQ(
        CLIENT_ParseData("trafficSnap.getDeviceStatus", two.c_str(), read.data(), sizeof read[0], &returned),
        1);
    EXPECT_EQ(returned, sizeof read[0]);
    EXPECT_EQ(read[0].nNum, 2);
    const NET_TRAFFIC_DEVICE_STATUS& signal = read[0].stuStatus[0];
    EXPECT_STREQ(signal.szType, "Signal");
    EXPECT_STREQ(signal.szSerialNo, "s1");
    EXPECT_STREQ(signal.szVendor, "v1");
    EXPECT_EQ(signal.nWorkingState, 70000);
    EXPECT_EQ(signal.byLightState, 200);
    EXPECT_EQ(read[0].stuStatus[1].byLightState, 0);
    EXPECT_STREQ(read[0].stuStatus[1].szVendor, "");

    EXPECT_EQ(CLIENT_ParseData("trafficSnap.getDeviceStatus", status("null").c_str(), read.data(),
                               sizeof read[0], &returned),
              1);
    EXPECT_EQ(returned, 0U);
}

} // namespace
