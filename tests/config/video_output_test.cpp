/*
 * Sends several small tables for video outputs, titles and inputs through parsing and packing and
 * expects the same text back. Beside the round trips it checks what unknown or missing names
 * become and how the list of download speeds uses the caller's array. That list is one structure
 * kept through the whole test, so each step builds on the last.
 */
#include "support.h"

#include <devcodec/config/video_output.h>

using namespace devcodec::test;

namespace {

TEST(VideoOutput, ComesBackAsItWasSent) {
    expectRoundTrips<CFG_VIDEO_OUT_INFO>("VideoOut", {R"({"Margin": [1, 2, 3, 4], "Color": {"Brightness": 5,
        "Contrast": 6, "Saturation": 7, "Hue": 8}, "Mode": {"Width": 1920, "Height": 1080, "BPP": 32,
        "Format": "HDMI", "RefreshRate": 60, "ScanFormat": "INTERLACE"}, "IQIMode": true})"});
    // A format in the wrong case and a missing one end alike: both are stored as -1 and written as
    // "Auto".
    for (const char* table : {R"({"Mode": {"Format": "hdmi"}})", "{}"}) {
        auto unknown = usedRecords<CFG_VIDEO_OUT_INFO>();
        ASSERT_EQ(
            CLIENT_ParseData("VideoOut", reply(table).c_str(), unknown.data(), sizeof unknown[0], nullptr),
            1);
        EXPECT_EQ(unknown[0].emFormat, -1) << table;
        EXPECT_THAT(pack("VideoOut", unknown.data()), testing::HasSubstr("\"Auto\""));
    }
    expectRoundTrips<CFG_CHANNEL_TITLE_INFO>(
        "ChannelTitle", {R"([{"Name": "a", "SerialNo": 1}, {"Name": "b", "SerialNo": 2}])"},
        usedRecords<CFG_CHANNEL_TITLE_INFO>(2));
    expectRoundTrips<CFG_VIDEO_OUTPUT_TITLE>("VideoOutputTitle", {R"({"Name": "a"})", R"({"Name": ""})"});
    expectRoundTrips<CFG_RECORD_MODE_INFO>("RecordMode",
                                           {R"({"Mode": 1, "ModeExtra1": 2, "ModeExtra2": 3})"});
    expectRoundTrips<CFG_VIDEO_IN_INFO>("VideoIn",
                                        {R"({"Type": "t", "ID": "i", "Name": "n", "Manufacturer": "m",
        "Model": "o", "Address": "a", "CivilCode": "c", "Owner": "w", "Parental": true, "Enable": true,
        "RegisterWay": "DigitalDoubleCertificate", "Secrecy": false, "UpperDevice": {"Device": "d",
        "OutputChannel": 1}, "RemoteName": "r", "SignalType": "NORVA", "LineType": "TP17"})"});
    const auto alone = parse<CFG_VIDEO_IN_INFO>("VideoIn", "{}", 'x'); // under no device, whatever was there
    EXPECT_STREQ(alone->szUpperDevice, "");
    EXPECT_EQ(alone->nUpperOutputChannel, 0);
}

TEST(RecordDownloadSpeed, OneOrAList) {
    // The array has three places, but the structure is told of two. The 9 in the third would show
    // a write beyond the stated room.
    std::uint32_t speeds[3] = {0, 0, 9};
    CFG_RECORD_DOWNLOAD_SPEED_INFO info = {sizeof info, 2, speeds, 0, {}};
    const auto read = [&](const char* table) {
        return CLIENT_ParseData("RecordDownloadSpeed", reply(table).c_str(), &info, sizeof info, nullptr);
    };
    ASSERT_EQ(read("[1, 2, 4, 8]"), 1);
    // Counts what was sent, 4, even though just two speeds were stored. Writing is limited to the
    // stated room and gives two.
    EXPECT_EQ(info.nSpeedNum, 4U);
    EXPECT_THAT(speeds, testing::ElementsAre(1, 2, 9));
    EXPECT_EQ(pack("RecordDownloadSpeed", &info), "[ 1, 2 ]\n");
    ASSERT_EQ(read("5"), 1);
    // A single number comes back as a number and not as a list of one.
    EXPECT_EQ(pack("RecordDownloadSpeed", &info), "5\n");
    info.nMaxSpeedNum = 0; // only reading needs the room
    info.nSpeedNum = 3;
    // With a capacity of 0 the count of 3 alone decides. The 5 is from the last read, the 2 from
    // the first, and the 9 was there from the start.
    EXPECT_EQ(pack("RecordDownloadSpeed", &info), "[ 5, 2, 9 ]\n");
    // Gives the room back, so that the refusals below are due to the values: a fraction and a
    // number in quotes.
    info.nMaxSpeedNum = 2;
    EXPECT_EQ(read("1.5"), 0);
    EXPECT_EQ(read("\"5\""), 0);
}

} // namespace
