/*
 * Drives the requests that read and set the outputs of a monitor wall: display modes, power,
 * backlight, signal, picture attributes, schedules and control lines. The parameters a request
 * writes are compared with expected JSON, and made-up answers are fed to the requests that read.
 * Where a pair of requests reads and sets the same thing, the record that was read is handed to
 * the setter, so a value lost on the way would show in its parameters. An empty text from
 * Serialize means that the request refuses to be written.
 */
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
    expectParams(get, "monitorWall.getDisplayMode", R"({"channel": 2, "compositeID": "", "output": 1})");
    // Names are matched with their case: "Highlight" is 1, but "highlight" falls back to 0, the
    // value that "Standard" has too. The empty list in the middle must stay, or the third list
    // would move to the second place.
    answer(get, R"({"Mode": [["Standard", "Saving"], [], ["Highlight", "highlight"]]})");
    EXPECT_THAT(get.modes, ElementsAre(ElementsAre(0, 2), IsEmpty(), ElementsAre(1, 0)));
    // An answer without modes empties what the answer before has filled in.
    answer(get, "{}");
    EXPECT_THAT(get.modes, IsEmpty());
    CReqMonitorWallSetDispMode set;
    set.object = 7;
    set.compositeID = "c";
    set.mode = 1;
    // With an object set, the parameters carry no channel; the getter above has no object and
    // sends one.
    expectParams(set, "monitorWall.setDisplayMode",
                 R"({"compositeID": "c", "output": 0, "Mode": "Highlight"})");
}

TEST(WallOutputs, AreSwitchedAndAdjusted) {
    // An output that nobody has set goes out as -1 here, while the backlight and signal requests
    // below start at 0.
    expectParams(CReqMonitorWallPowerOn(), "monitorWall.powerOn",
                 R"({"channel": 0, "compositeID": "", "output": -1})");
    CReqMonitorWallAutoAdjust adjust;
    adjust.outputs = {1, 2};
    // Outputs alone are not enough: without a compositeID nothing is written.
    EXPECT_EQ(adjust.Serialize(), "");
    adjust.compositeID = "c";
    expectParams(adjust, "monitorWall.autoAdjust",
                 R"({"channel": 0, "compositeID": "c", "outputs": [1, 2]})");
    CReqMonitorWallSetBackLight light;
    light.compositeID = "c";
    light.mode = 3;
    expectParams(light, "monitorWall.setBackLight",
                 R"({"channel": 0, "compositeID": "c", "output": 0, "mode": 3})");
    CReqMonitorWallSwitchDisplaySignal signal;
    signal.signal = 4;
    expectParams(signal, "monitorWall.switchDisplaySignalType",
                 R"({"channel": 0, "compositeID": "", "output": 0, "signal": "HDMI", "index": 0})");
}

TEST(WallOutputs, HavePicturesToAdjust) {
    CReqMonitorWallGetAttrCaps get;
    EXPECT_EQ(get.Serialize(), "");
    get.compositeID = "c";
    expectParams(get, "monitorWall.getAttributeCaps", R"({"channel": 0, "compositeID": "c", "output": 0})");
    answer(get, R"({"attributeCaps": {"Video": ["Contrast", "Denoise", "brightness"], "MENU": []}})");
    // Three names give just two bits, 0x10 and 0x02, so a name that is not recognised adds nothing
    // and does not spoil the others.
    EXPECT_EQ(get.caps.stuTypes[WALL_ATTRIBUTE_VIDEO].dwMask, 0x12U);
    // An empty list still means that the type is supported. It counts as unsupported when the
    // answer leaves it out, as it does DVI.
    EXPECT_EQ(get.caps.stuTypes[WALL_ATTRIBUTE_MENU].bSupport, 1U);
    EXPECT_EQ(get.caps.stuTypes[WALL_ATTRIBUTE_MENU].dwMask, 0U);
    EXPECT_EQ(get.caps.stuTypes[WALL_ATTRIBUTE_DVI].bSupport, 0U);
    expectRefused(get, "{}");

    struct Case {
        std::uint32_t type;
        std::vector<WallAttribute> attributes;
        const char* sent;
    };
    // Of the four VGA attributes just 8 is written: 3 and 0 are no single flags, and 32 belongs to
    // MENU, as the second case shows. The unknown type 7 goes out as "Video", but its attribute is
    // dropped and leaves null.
    for (const Case& c :
         {Case{WALL_ATTRIBUTE_VGA,
               {{8, 30}, {3, 5}, {0, 6}, {32, 7}},
               R"("type": "VGA", "attribute": {"VerPosition": 30})"},
          Case{WALL_ATTRIBUTE_MENU, {{32, 1}}, R"("type": "MENU", "attribute": {"FactoryMenu": 1})"},
          Case{7, {{1, 1}}, R"("type": "Video", "attribute": null)"}}) {
        CReqMonitorWallSetAttribute set;
        EXPECT_EQ(set.Serialize(), "");
        set.compositeID = "c";
        set.output = 2;
        set.type = c.type;
        set.attributes = c.attributes;
        expectParams(set, "monitorWall.setAttribute",
                     std::string(R"({"channel": 0, "compositeID": "c", "output": 2, )") + c.sent + "}");
    }
}

// What is read goes back as it came.
TEST(WallOutputs, KeepTheirSchedulesAndLines) {
    const std::string day = R"(["1 08:00:00-18:00:00", "0 00:00:00-00:00:00", "0 00:00:00-00:00:00",
        "0 00:00:00-00:00:00", "0 00:00:00-00:00:00", "0 00:00:00-00:00:00"])";
    std::string week = day;
    // The first day is there already, so the loop adds seven, which makes eight days of six
    // periods.
    for (int i = 1; i < 8; ++i) week += ", " + day;
    CReqMonitorWallGetPowerSchedule power;
    answer(power, R"({"powerSchedule": [)" + week + "]}");
    CReqMonitorWallSetPowerSchedule setPower;
    setPower.schedule = power.schedule;
    expectParams(setPower, "monitorWall.setPowerSchedule",
                 R"({"channel": 0, "compositeID": "", "powerSchedule": [)" + week + "]}");

    // A schedule that is missing, or has a day that cannot be read, makes the whole answer fail
    // instead of passing for an empty one.
    for (const char* nothing : {"{}", R"({"powerSchedule": ["x", null]})", R"({"powerSchedule": [["x"]]})"})
        expectRefused(power, nothing); // set again, it would switch the screens off

    // The null in ScreenInPorts holds the first place. It has to come back, or the port with the
    // connection would move there.
    const std::string screen = R"({"CommPort": {"PortIndex": 1, "Attribute": [9600, 8, "None", "1"],
        "Protocol": "p", "ScreenCode": ["a", "b"]}, "VideoOutputResolution": ["1920x1080", "1080P"],
        "ScreenInPorts": [null, [{"Type": "HDMI", "Address": "x", "Connection": {"Device": "d",
        "OutputChannel": 2}}]]})";
    CReqMonitorWallGetScreenControlParams get;
    answer(get, R"({"screenParams": )" + screen + "}");
    CReqMonitorWallSetScreenControlParams set;
    set.screen = get.screen;
    expectParams(set, "monitorWall.setScreenControlParams",
                 R"({"channel": 0, "compositeID": "", "screenParams": )" + screen + "}");
    expectRefused(get, R"({"screenParams": {}})"); // set again, it would take the lines away

    // Another line would lose the screens.
    for (const char* line : {R"([230400, 8, "None", "1"])", R"([9600, 9, "None", "1"])",
                             R"([9600, 8, "odd", "1"])", R"([9600, 8, "None", "3"])", "[9600]"}) {
        // One wrong element, or missing ones, drop the whole Attribute and leave PortIndex in
        // place. This request has held a full screen before, so the nulls expected below also show
        // that nothing of it stays.
        answer(get,
               std::string(R"({"screenParams": {"CommPort": {"PortIndex": 1, "Attribute": )") + line + "}}}");
        set.screen = get.screen;
        expectParams(set, R"({"channel": 0, "compositeID": "", "screenParams": {"CommPort": {"PortIndex": 1,
            "ScreenCode": null}, "VideoOutputResolution": null, "ScreenInPorts": null}})");
    }
}

} // namespace
