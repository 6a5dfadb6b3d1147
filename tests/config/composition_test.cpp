/*
 * Reads JSON tables into C records whose nested arrays belong to the caller, then packs the
 * records and compares the text with what was sent. The caller links plans, windows, pictures or
 * input sources to the record and states their room before reading, and packing follows the same
 * pointers. Some records are read twice, which shows whether values of an earlier table survive.
 */
#include "support.h"

#include <devcodec/config/composition.h>

using namespace devcodec::test;

namespace {

TEST(PictureInPicture, PlansWithoutWindowsOrPicturesHideNoOthers) {
    CFG_PICINPIC_SMALLPIC pictures[2] = {};
    CFG_PICINPIC_WINDOW windows[3] = {};
    windows[0].nMaxSmallPic = 2;
    windows[0].pstuSmallPics = pictures;
    // The two records share one array of plans, the second starting at plans + 1, and the plans
    // share the windows: two for the first and windows[2] for the next. The last plan has no
    // windows at all, and only windows[0] has room for small pictures.
    CFG_PICINPIC_PLAN plans[3] = {{0, 2, 0, {}, windows}, {0, 1, 0, {}, windows + 2}, {0, 0, 0, {}, nullptr}};
    CFG_PICINPIC_INFO records[2] = {{1, 7, plans}, {2, 0, plans + 1}};
    const std::string small = R"({"DeviceID": "s", "Channel": 3, "Audio": true, "Position": [1, 2, 3, 4]})";
    const std::string table = R"({"Split4": [{"Enable": true, "DeviceID": "d", "Channel": 1, "SmallPic": [)" +
                              small + R"(]}, {"Enable": false, "DeviceID": "", "Channel": 0}],
        "Extend": [{"PIP1": [{"Enable": true, "DeviceID": "e", "Channel": 5}]}]})";
    std::uint32_t returned = 0;
    // substr(1) drops the opening brace that the new text already brings. The added member takes
    // no plan and is missing from the packed text, which equals the table without it.
    const std::string newer = R"({"Alias": 2, )" + table.substr(1); // that is no plan
    ASSERT_EQ(CLIENT_ParseData("PicInPic", reply(newer).c_str(), records, sizeof records, &returned), 1);
    EXPECT_EQ(returned, sizeof records);
    EXPECT_EQ(records[0].nRetPlan, 1U);
    // "PIP1" stands inside the "Extend" array, one level deeper than "Split4", and still becomes a
    // plan of its own.
    EXPECT_EQ(plans[1].emSplitMode, 1001U);
    EXPECT_EQ(normal(pack("PicInPic", records, 2)), normal(table));
    EXPECT_EQ(
        CLIENT_ParseData("PicInPic", reply("[" + table + "]").c_str(), records, sizeof records, nullptr), 0);
}

TEST(Composition, ComesBackAsItWasSent) {
    for (const char* name : {"ComposeChannel", "ComposeLinkage"})
        expectRoundTrips<CFG_COMPOSE_CHANNEL_INFO>(
            name, {R"({"Split": "PIPn", "ChannelCombination": [1, 2],
            "Window": [{"Channel": 3, "Position": [1, 2, 3, 4], "Type": "t", "StreamType": 1},
            {"Channel": 4, "Position": [5, 6, 7, 8]}], "PlanName": "the plan of the northern gate", "AudioSrc": [5], "AudioType": "a"})",
                   R"({"Split": "Split4", "PlanName": "the plan of the"})", R"({"Split": "Split4"})"});
    // The null in front holds a place: without it the matrices behind would move up by one.
    expectRoundTrips<CFG_LOWER_MATRIX_INFO>(
        "LowerMatrix",
        {R"([null, [{"Name": "n", "Mode": "Split9", "In": [1, 2]}, {"Name": "", "Mode": "Split1",
        "In": null}]])"});
    // A matrix that names no mode is written with "Split1".
    const auto modeless = parse<CFG_LOWER_MATRIX_INFO>("LowerMatrix", R"([[{"Name": "n"}]])");
    EXPECT_THAT(pack("LowerMatrix", modeless.get()), testing::HasSubstr("\"Split1\""));
    expectRoundTrips<CFG_ANALOG_MATRIX_PROTOCOL>("AnalogMatrixProtocol", {R"({"a": {"Protocol": "p"}})"});

    CFG_ANALOG_MATRIX_INPUT_SOURCE sources[2] = {};
    CFG_ANALOG_MATRIX_INFO matrix = {};
    matrix.pstuInputSources = sources;
    matrix.nMaxInputSourceCount = 2;
    const std::string table = R"({"m": {"Name": "n", "Model": "o", "UserName": "u", "PassWord": "p",
        "InputChannelCount": 1, "OutputChannelCount": 2, "Protocol": "q", "CommPort": {"PortIndex": 3,
        "Address": 4, "Attribute": [9600, 8, "None", "1"]}, "InputChannelSource": [{"Name": "s", "ControlID": "c",
        "Active": true, "Format": "VGA"}]}})";
    ASSERT_EQ(CLIENT_ParseData("AnalogMatrix", reply(table).c_str(), &matrix, sizeof matrix, nullptr), 1);
    EXPECT_EQ(matrix.nRetInputSourceCount, 1);
    EXPECT_EQ(normal(pack("AnalogMatrix", &matrix)), normal(table));

    // The table before left 3 in nPortIndex. This one gives only the address, so the member has to
    // be reset to 0 and not just skipped.
    const std::string other = reply(R"({"o": {"CommPort": {"Address": 5}}})");
    ASSERT_EQ(CLIENT_ParseData("AnalogMatrix", other.c_str(), &matrix, sizeof matrix, nullptr), 1);
    EXPECT_EQ(matrix.nPortIndex, 0) << "of the matrix before";
}

} // namespace
