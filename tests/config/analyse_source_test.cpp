/*
 * Checks the source of a video analysis, which is read twice into one record, first as a file
 * stream and then as a real stream. The video inputs lie in an array of the caller, whose address
 * and room are set before the first read and have to outlast both.
 */
#include "support.h"

#include <devcodec/config/analyse_source.h>

using namespace devcodec::test;

namespace {

TEST(AnalyseSources, ComeBackAsTheyWereSent) {
    RemoteDeviceConfigVideoInput inputs[1] = {};
    VideoAnalyseSourceInfo source = {};
    source.stuDeviceInfo.pstuVideoInputs = inputs;
    source.stuDeviceInfo.nMaxVideoInputs = 1;
    const std::string file = R"({"Enable": true, "Channel": 1, "Stream": "Extra2", "Device": "d",
        "SourceType": "FileStream", "FileStreamInfo": {"FilePath": "/f", "FileStreamType": "Picture"}})";
    ASSERT_EQ(CLIENT_ParseData("VideoAnalyseSource", reply(file).c_str(), &source, sizeof source, nullptr),
              1);
    // The file's table has no DeviceInfo, and reading it must not lose the caller's pointer, as
    // the next read fills the array through it.
    EXPECT_EQ(source.stuDeviceInfo.pstuVideoInputs, inputs);
    EXPECT_EQ(normal(pack("VideoAnalyseSource", &source)), normal(file));
    ASSERT_EQ(CLIENT_ParseData("VideoAnalyseSource",
                               reply(R"({"SourceType": "RealStream", "DeviceInfo": {"Address": "a",
        "VideoInputs": [{"Name": "v"}]}})")
                                   .c_str(),
                               &source, sizeof source, nullptr),
              1);
    EXPECT_STREQ(inputs[0].szName, "v");
    // The record took a file path in the first read, yet a source of type "RealStream" is written
    // without it.
    EXPECT_THAT(pack("VideoAnalyseSource", &source), testing::Not(testing::HasSubstr("FileStreamInfo")));

    const std::string snap = R"({"Enable": true, "Device": "d", "Channel": 1, "LinkVideoChannel": 2})";
    expectRoundTrips<SnapSourceInfo>("SnapSource", {snap, "[" + snap + ", " + snap + "]", "null"});
    expectRoundTrips<VideoAnalyseWholeInfo>("VideoAnalyseWhole", {R"({"VideoChannelType": "Anolog"})"});
}

} // namespace
