#include "protocol/request/face_board.h"
#include "protocol/request/face_board_status.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

static_assert(versions::isDescribed<FaceBoardFanSpeedResult>());
static_assert(versions::isDescribed<FaceBoardTemperatureResult>());
static_assert(versions::isDescribed<FaceBoardPowerStateResult>());

TEST(FaceBoard, InkScreensGetBackWhatTheyTell) {
    const std::string config = R"({"name": "Welcome", "type": 3, "text": "Hello"})";
    CReqGetFaceBoardInkScreenConfig get;
    answer(get, config);
    EXPECT_STREQ(get.config.szText, "Hello");
    CReqSetFaceBoardInkScreenConfig set;
    set.config = get.config;
    expectParams(set, "faceBoard.setInkScreenConfig", config);
}

TEST(FaceBoard, ReadingsHaveNames) {
    CReqGetFanSpeed fans;
    expectSent(fans,
               R"({"id": 0, "method": "faceBoard.getFanSpeed", "object": 0, "params": null, "session": 0})");
    answer(fans, R"({"speed": {"Power": 1200, "CPU": 2400, "None": null}})");
    ASSERT_EQ(fans.fans.size(), 2u);
    EXPECT_EQ(fans.fans[0].dwSize, sizeof(FaceBoardFanSpeed));
    EXPECT_STREQ(fans.fans[0].szName, "CPU");
    EXPECT_EQ(fans.fans[0].nSpeed, 2400);
    answer(fans, "{}");
    EXPECT_TRUE(fans.fans.empty());

    CReqGetTemperature temperature;
    answer(temperature, R"({"temperature": {"CPU": 36.6}})");
    ASSERT_EQ(temperature.temperatures.size(), 1u);
    EXPECT_FLOAT_EQ(temperature.temperatures[0].fTemperature, 36.6F);
}

TEST(FaceBoard, PowerAndBatteriesAreTold) {
    CReqGetPowerState state;
    answer(
        state,
        R"({"state": {"Power": [{"Switch": "OnFault", "CurrentState": "Normal", "VoltageState": "UnderVoltage"}],
        "Battery": [{"Percent": 80, "Charging": true, "BatExist": "Exist", "State": "Low", "Voltage": 12.5,
            "TemperState": "OverTemper", "batteryHealthy": 99, "ChargingRate": 3, "disChargingRate": 4,
            "batteryLife": 5, "bSolarControllerConnected": true, "Temperature": 21.5}]}})");
    ASSERT_EQ(state.power.size(), 1u);
    EXPECT_EQ(state.power[0].emSwitch, 2u);
    EXPECT_EQ(state.power[0].emVoltageState, 3u);
    ASSERT_EQ(state.batteries.size(), 1u);
    const FaceBoardBatteryItem& battery = state.batteries[0];
    EXPECT_THAT((std::vector{battery.bCharging, battery.emExist, battery.emState, battery.emTemperState,
                             battery.nHealthy, battery.nChargingRate, battery.nDischargingRate, battery.nLife,
                             battery.bSolarControllerConnected}),
                ElementsAre(1, 1, 2, 4, 99, 3, 4, 5, 1));
    EXPECT_EQ(battery.fVoltage, 12.5F);
    EXPECT_EQ(battery.fTemperature, 21.5F);
}

TEST(FaceBoard, ACardWriterSaysWhyItFailed) {
    CReqWriteFaceBoardCardInfo write;
    EXPECT_NE(write.Deserialize(R"({"result": false, "error": {"code": 5, "message": "No card"}})"), 0u);
    EXPECT_EQ(write.errorCode, 5);
    EXPECT_EQ(write.errorMessage, "No card");
    EXPECT_EQ(write.Deserialize(R"({"result": true})"), 0u);
    EXPECT_EQ(write.errorCode, 0);
}

TEST(FaceBoard, StatusOfItsParts) {
    const json::Document sent = json::Document::read(R"({
        "info": {"CPU": [40.5, 41], "Power": [30], "Value": [[1, 2.5], null, [3]]},
        "caps": {"HasBattery": true, "Temperatures": {}, "OSDTemperatureUnit": ["Kelvin", "kelvin"],
            "PtzHeater": {"Support": true, "SupportTypes": ["Auto"], "HeaterTempRange": {"LowRange": [-5, 1]}}}})");
    std::vector<BoardTemperatures> parts;
    ParseBoardTemperatures(sent.root(), parts);
    ASSERT_EQ(parts.size(), 2u);
    EXPECT_EQ(parts[0].part, 2u);
    EXPECT_EQ(parts[1].part, 8u);
    EXPECT_THAT(parts[1].values, ElementsAre(40.5F, 41.F));

    ValueMatrix rows;
    ParseValueMatrix(sent.root(), rows);
    EXPECT_THAT(rows, ElementsAre(ElementsAre(1, 2.5), IsEmpty(), ElementsAre(3)));

    DevicePowerCaps caps;
    ParseDevicePowerCaps(sent.root(), caps);
    EXPECT_TRUE(caps.hasBattery && caps.hasTemperatures && caps.hasOSDTemperatureUnit);
    EXPECT_THAT(caps.units, ElementsAre(2, 0));
    ASSERT_TRUE(caps.heater.has_value());
    EXPECT_THAT(caps.heater->types, ElementsAre("Auto"));
    EXPECT_THAT(caps.heater->lowRange, ElementsAre(-5, 1));
}

} // namespace
