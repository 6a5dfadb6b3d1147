#include "protocol/request/wall_output.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(WallOutputs, DisplayModesOfEachOutput) {
    CReqMonitorWallGetDispMode get;
    get.channel = 2;
    get.output = 1;
    expectParams(get, R"({"channel": 2, "compositeID": "", "output": 1})");
    answer(get, R"({"Mode": [["Standard", "Saving"], [], ["Highlight", "highlight"]]})");
    EXPECT_THAT(get.modes, ElementsAre(ElementsAre(0, 2), IsEmpty(), ElementsAre(1, 0)));
    answer(get, "{}");
    EXPECT_THAT(get.modes, IsEmpty());
    CReqMonitorWallSetDispMode set;
    set.object = 7;
    set.compositeID = "c";
    set.mode = 1;
    expectParams(set, R"({"compositeID": "c", "output": 0, "Mode": "Highlight"})");
}

TEST(WallOutputs, AreSwitchedAndAdjusted) {
    expectParams(CReqMonitorWallPowerOn(), R"({"channel": 0, "compositeID": "", "output": -1})");
    CReqMonitorWallAutoAdjust adjust;
    adjust.outputs = {1, 2};
    EXPECT_EQ(adjust.Serialize(), "");
    adjust.compositeID = "c";
    expectParams(adjust, R"({"channel": 0, "compositeID": "c", "outputs": [1, 2]})");
    CReqMonitorWallSetBackLight light;
    light.compositeID = "c";
    light.mode = 3;
    expectParams(light, R"({"channel": 0, "compositeID": "c", "output": 0, "mode": 3})");
    CReqMonitorWallSwitchDisplaySignal signal;
    signal.signal = 4;
    expectParams(signal, R"({"channel": 0, "compositeID": "", "output": 0, "signal": "HDMI", "index": 0})");
}

// What is read goes back as it came.
TEST(WallOutputs, KeepTheirSchedulesAndLines) {
    const std::string day = R"(["1 08:00:00-18:00:00", "0 00:00:00-00:00:00", "0 00:00:00-00:00:00",
        "0 00:00:00-00:00:00", "0 00:00:00-00:00:00", "0 00:00:00-00:00:00"])";
    std::string week = day;
    for (int i = 1; i < 8; ++i) week += ", " + day;
    CReqMonitorWallGetPowerSchedule power;
    answer(power, R"({"powerSchedule": [)" + week + "]}");
    CReqMonitorWallSetPowerSchedule setPower;
    setPower.schedule = power.schedule;
    expectParams(setPower, R"({"channel": 0, "compositeID": "", "powerSchedule": [)" + week + "]}");

    const std::string screen = R"({"CommPort": {"PortIndex": 1, "Attribute": [9600, 8, "None", "1"],
        "Protocol": "p", "ScreenCode": ["a", "b"]}, "VideoOutputResolution": ["1920x1080", "1080P"],
        "ScreenInPorts": [null, [{"Type": "HDMI", "Address": "x", "Connection": {"Device": "d",
        "OutputChannel": 2}}]]})";
    CReqMonitorWallGetScreenControlParams get;
    answer(get, R"({"screenParams": )" + screen + "}");
    CReqMonitorWallSetScreenControlParams set;
    set.screen = get.screen;
    expectParams(set, R"({"channel": 0, "compositeID": "", "screenParams": )" + screen + "}");

    // A line of another speed would lose the screens.
    answer(get, R"({"screenParams": {"CommPort": {"PortIndex": 1, "Attribute": [230400, 8, "None", "1"]}}})");
    set.screen = get.screen;
    expectParams(set, R"({"channel": 0, "compositeID": "", "screenParams": {"CommPort": {"PortIndex": 1,
        "ScreenCode": null}, "VideoOutputResolution": null, "ScreenInPorts": null}})");
}

} // namespace
