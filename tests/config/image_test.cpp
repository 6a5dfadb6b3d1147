/*
 * Checks how image settings and camera capabilities pass between JSON and the records of an
 * application. Settings may belong to one channel or to a list of channels, so many tests read
 * both shapes and compare the number of bytes reported as filled with the records used. Exposures
 * differ: they go into an array that the caller owns and points to. Several tests put values into
 * a record first, to show whether a reading clears or keeps them.
 */
#include "support.h"

#include <devcodec/config/image.h>

using namespace devcodec::test;

namespace {

TEST(VideoInputCaps, CountOnlyWhereTheFeatureIsThere) {
    EXPECT_EQ(told<CFG_VIDEOIN_CAPS>("devVideoInput.getCaps", "caps", R"({"FishEye": true})").nFishEye, 1);
    // Details count if their feature says Support true. KillShutLine has no Support, so its 5 is
    // read as 0, and the colour feature has the number 1 there instead of true, so Brightness
    // stays 0. Of the three flicker intervals two are counted.
    const auto caps = told<CFG_VIDEOIN_CAPS_EX>("devVideoInput.getCapsEx", "caps", R"({
        "Defog": {"Support": true}, "KillShutLine": {"MaxKillShutLine": 5},
        "VideoInColor": {"Support": 1, "Brightness": true},
        "LightingControl": {"Support": true, "LinkingDetail": {"FilckerLighting": {"Support": true,
        "FilckerIntevalTime": [1, 2, 3]}, "LightDurationRange": [10, 20], "LightDurationAuto": true}}})");
    EXPECT_EQ(caps.bSupportDefog, 1);
    EXPECT_EQ(caps.nMaxKillShutLine, 0);
    EXPECT_EQ(caps.bSupportBrightness, 0);
    EXPECT_EQ(caps.nFilckerIntevalTimeNum, 2);
    EXPECT_EQ(caps.nLightDurationRange[1], 20U);
    EXPECT_EQ(caps.bLightDurationAuto, 1);
    const auto focus = told<CFG_VIDEOIN_FOCUS_STATUS>(
        "devVideoInput.getFocusStatus", "status",
        R"({"Focus": 0.5, "Status": "AUTOFOCUS", "ResetResult": "Failed", "ZoomMotorSteps": 9})");
    EXPECT_EQ(focus.dbFocus, 0.5);
    EXPECT_EQ(focus.emStatus, 1U);
    EXPECT_EQ(focus.emResetResult, 2);
    EXPECT_EQ(focus.nZoomMotorSteps, 9U);
}

TEST(Exposure, LiesInTheCallersArray) {
    CFG_VIDEOIN_EXPOSURE_INFO exposures[2] = {};
    exposures[1].byGain = 7;
    // The caller states room for two exposures, none returned yet, and hands over its own array.
    CFG_VIDEOIN_EXPOSURE_LIST list = {2, 0, exposures};
    const std::string first = R"({"SlowShutter": true, "Mode": 1, "AntiFlicker": 2, "Compensation": 3,
        "AutoGainMax": 4, "Gain": 5, "SlowAutoExposure": 6, "Speed": 7, "SlowSpeed": 8, "Iris": 9, "Backlight": 10,
        "WideDynamicRange": 11, "WideDynamicRangeMode": 12, "GlareInhibition": 13, "DoubleExposure": 14,
        "RecoveryTime": 15, "Value1": 0.5, "Value2": 40.0, "BacklightRegion": [1, 2, 3, 4], "IrisMin": 16,
        "IrisMax": 17, "GainMin": 18, "GainMax": 19})";
    std::uint32_t returned = 0;
    // Three exposures arrive for two places: the third is dropped, and the reading still succeeds.
    ASSERT_EQ(CLIENT_ParseData("VideoInExposure", reply("[" + first + R"(, {"Speed": 40}, {}])").c_str(),
                               &list, sizeof list, &returned),
              1);
    // The size reported is that of the list structure, without the array it points to.
    EXPECT_EQ(returned, sizeof list);
    EXPECT_EQ(list.nRetExposureNum, 2U);
    EXPECT_EQ(exposures[1].nSpeed, 40);
    // The second exposure names nothing but its speed, so the gain that the caller had put there
    // stays.
    EXPECT_EQ(exposures[1].byGain, 7);
    // Writing goes by this count and not by the room, so now just the first exposure is written.
    list.nRetExposureNum = 1;
    EXPECT_EQ(normal(pack("VideoInExposure", &list)), normal("[" + first + "]"));
    // Three is more than the room of two, and writing must refuse it rather than read past the
    // array.
    list.nRetExposureNum = 3;
    char text[4096];
    EXPECT_EQ(CLIENT_PacketData("VideoInExposure", &list, sizeof list, text, sizeof text), 0);
    // A null table is a valid answer and resets the count to 0, even though it was 3 before.
    EXPECT_EQ(CLIENT_ParseData("VideoInExposure", reply("null").c_str(), &list, sizeof list, &returned), 1);
    EXPECT_EQ(list.nRetExposureNum, 0U);
    // The list has no place for channels, so lists within a list are refused, and so is an object
    // without a list around it.
    for (const char* other : {R"([[{"Mode": 3}], [{"Mode": 4}]])", R"({"Mode": 1})"})
        EXPECT_EQ(CLIENT_ParseData("VideoInExposure", reply(other).c_str(), &list, sizeof list, nullptr), 0);
}

// Settings of a channel are a list; a table has one list, or one for each channel.
TEST(Image, SettingsOfOneChannelOrOfSeveral) {
    const std::string backlights = R"([{"Mode": "Backlight", "BacklightMode": "Region",
        "BacklightRegion": [1, 2, 3, 4], "Name": "day"}, {"Mode": "GlareInhibition", "GlareInhibition": 1,
        "GlareInhibitionMode": "Fpga", "GlareInSensitivity": 2, "GainMinBLC": 3, "GainMaxBLC": 4,
        "ExposureMinBLC": 0.5, "ExposureMaxBLC": 1.5}, {"Mode": "SSA", "IntensityMode": "ManualIntensity",
        "Intensity": 9}])";
    const std::string others =
        R"([{"Mode": "WideDynamic", "WideDynamicRange": 5, "WideDynamicRangeMode": 6}, {"Mode": "Off"}, {"Mode": ""}])";
    // Each of the two tables is the list of one channel, and an empty mode has to survive as well
    // as a named one.
    expectRoundTrips<CFG_VIDEOIN_BACKLIGHT_INFO>("VideoInBacklight", {backlights, others});
    // The same lists inside an outer list are two channels, which takes two records.
    expectRoundTrips<CFG_VIDEOIN_BACKLIGHT_INFO>("VideoInBacklight", {"[" + backlights + ", " + others + "]"},
                                                 usedRecords<CFG_VIDEOIN_BACKLIGHT_INFO>(2));

    const std::string defogs = R"([{"Mode": "Manul", "Intensity": 1, "LightIntensityMode": "Auto",
        "LightIntensityLevel": 2, "CamDefogEnable": 1}])";
    // The null stands for a first channel without settings. It must keep its place, or the
    // settings would move to the wrong channel.
    const std::string channels = "[null, " + defogs + "]";
    auto records = usedRecords<CFG_VIDEOIN_DEFOG_INFO>(2);
    expectRoundTrips<CFG_VIDEOIN_DEFOG_INFO>("VideoInDefog", {defogs});
    expectRoundTrips<CFG_VIDEOIN_DEFOG_INFO>("VideoInDefog", {channels}, records);
    // With room for one record the table of two channels is refused, not cut.
    EXPECT_EQ(
        CLIENT_ParseData("VideoInDefog", reply(channels).c_str(), records.data(), sizeof records[0], nullptr),
        0);

    const std::string colours = R"([{"TimeSection": "1 08:00:00-18:00:00", "Brightness": 1, "Contrast": 2,
        "Saturation": 3, "Hue": 4, "Gamma": 5, "ChromaSuppress": 6, "Style": "Standard"}])";
    auto days = usedRecords<CFG_VIDEO_COLOR_INFO>(2);
    for (CFG_VIDEO_COLOR_INFO& day : days)
        for (CFG_VIDEO_COLOR_SECTION& section : day.stuSection) {
            // A section and the time section inside it have sizes of their own, which are filled
            // in here before the records are used.
            section.dwSize = sizeof section;
            section.stuTimeSection.dwSize = sizeof section.stuTimeSection;
        }
    expectRoundTrips<CFG_VIDEO_COLOR_INFO>("VideoColor", {"[" + colours + ", " + colours + "]"}, days);
    days.resize(1);
    expectRoundTrips<CFG_VIDEO_COLOR_INFO>("VideoColor", {colours}, days);
    std::uint32_t returned = 9;
    // An empty table succeeds but fills nothing, so the 9 put into returned must become 0.
    EXPECT_EQ(CLIENT_ParseData("VideoColor", reply("[]").c_str(), days.data(), sizeof days[0], &returned), 1);
    EXPECT_EQ(returned, 0U);
    // Leaves a hue in the second section. The table read next has one section, so this one lies
    // beyond the new count and must be cleared all the same.
    days[0].stuSection[1].nHue = 7;
    EXPECT_EQ(CLIENT_ParseData("VideoColor", reply(colours).c_str(), days.data(), sizeof days[0], nullptr),
              1);
    EXPECT_EQ(days[0].nSectionNum, 1);
    EXPECT_EQ(days[0].stuSection[1].nHue, 0) << "nothing of another device";
}

TEST(Image, TablesOfWhichOneRecordHoldsAll) {
    expectRoundTrips<CFG_VIDEOIN_METERING_INFO>("VideoInMetering", {R"([{"Mode": "Partial",
        "Regions": [[1, 2, 3, 4], [5, 6, 7, 8]]}, {"Mode": "Average"}])"});
    expectRoundTrips<CFG_VIDEO_IN_BOUNDARY>("VideoInBoundary",
                                            {R"({"Left": 1, "Up": 2, "Right": 3, "Bottom": 4})"});
    expectRoundTrips<CFG_STROBOSCOPIC_LAMP_INFO>("StroboscopicLamp", {R"([{"Mode": 200, "Value": 1, "Pole": 2,
        "PreValue": 3, "DutyCycle": 4, "FrequencyMultiple": 5, "StroboscopicMode": 6, "PreTime": 7,
        "PulseWidth": 8, "DelayTime": 9, "Frequency": 10, "Port": [1, -2]}])"});
    auto lamps = usedRecords<CFG_STROBOSCOPIC_LAMP_INFO>();
    std::uint32_t returned = 9;
    EXPECT_EQ(
        CLIENT_ParseData("StroboscopicLamp", reply("[]").c_str(), lamps.data(), sizeof lamps[0], &returned),
        1);
    // Checks two values at once: the sum is 0 when no bytes are reported and no lamps are counted.
    EXPECT_EQ(returned + lamps[0].nLampNum, 0U);
    const auto moved = parse<CFG_MOVED_DETECT_INFO>(
        "MovedDetect", R"({"Enable": true, "Sensitivity": 3, "EventHandler": {"RecordEnable": true}})", 'x');
    EXPECT_EQ(moved->nSensitivity, 3);
    const devcodec::json::Document written = devcodec::json::Document::read(pack("MovedDetect", moved.get()));
    // The linked action is written from the record, so it must have been kept along with the plain
    // settings.
    EXPECT_TRUE(written["EventHandler"]["RecordEnable"].flag());
    const auto unlinked = parse<CFG_MOVED_DETECT_INFO>("MovedDetect", R"({"Enable": true})", 'x');
    // Without an EventHandler this mark must be 0, not a leftover of the fill.
    EXPECT_EQ(unlinked->stuEventHandler.abRecordEnable, 0);
}

TEST(FishEye, WindowsStandUnderTheirMode) {
    // The windows are grouped by the name of a mode, which need not be the CalibrateMode of the
    // table: that is Normal here, while the windows belong to Panorama and Single.
    const std::string table = R"({"CalibrateMode": "Normal", "Position": {
        "Panorama": [{"WinID": 1, "X": 2, "Y": 3, "HorizontalAngle": 4, "VerticalAngle": 5}],
        "Single": [{"WinID": 6, "X": 7, "Y": 8, "HorizontalAngle": 9, "VerticalAngle": 10}]}})";
    expectRoundTrips<CFG_FISHEYE_INFO>("FishEye", {table});
    auto channels = usedRecords<CFG_FISHEYE_INFO>(2);
    std::uint32_t returned = 0;
    ASSERT_EQ(CLIENT_ParseData("FishEye", reply("[" + table + ", {}]").c_str(), channels.data(),
                               sizeof channels[0] * 2, &returned),
              1);
    // The empty second table still fills a record, so two are reported.
    EXPECT_EQ(returned, 2 * sizeof channels[0]);
    // In the record the windows lie in one row, each with its mode: the one from Single comes
    // second and carries 6.
    EXPECT_EQ(channels[0].stuPosition[1].emCalibrateMode, 6);
}

} // namespace
