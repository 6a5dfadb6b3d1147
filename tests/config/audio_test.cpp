/*
 * Checks audio volumes, the matrix with its silenced channels, the audio linkage and what a device
 * tells about speech. The silence and linkage records point to arrays of the caller, so their room
 * has to be set before reading, and packing then goes by the counts that reading left. The silence
 * test goes on changing one record, which makes the order of its steps matter.
 */
#include "support.h"

#include <devcodec/config/audio.h>

using namespace devcodec::test;

namespace {

TEST(Audio, ComesBackAsItWasSent) {
    expectRoundTrips<CFG_AUDIO_INPUT_INFO>("AudioInput", {R"({"AudioSource": "Mic"})"});
    expectRoundTrips<CFG_AUDIO_INPUT_VOLUME>("AudioInputVolume", {"[10, -5]"});
    expectRoundTrips<CFG_AUDIO_OUTPUT_VOLUME>("AudioOutputVolume", {"[1]"});
    expectRoundTrips<CFG_AUDIO_MIX_VOLUME>("AudioMixVolume", {"[2, 3]"});
    expectRoundTrips<CFG_AUDIO_MATRIX_INFO>(
        "AudioMatrixConfig", {R"([null, [null, {"InputChannel": [1, 2]}, {"InputChannel": null}]])"});
}

TEST(Audio, SilencedChannelsNameTheirOutput) {
    CFG_AUDIO_MATRIX_SILENCE silences[4];
    // Filled with ones so that an output or channel count not set by the read would show up in the
    // written table.
    std::memset(silences, 1, sizeof silences); // of another device
    // The 4 is the room in the array; the read sets the count of entries itself.
    CFG_AUDIO_MATRIX_SILENCE_INFO info = {4, 0, silences};
    const std::string table =
        R"([null, [null, null, null, {"InputChannel": [1]}, null, null, null, {"InputChannel": [2, 3]}]])";
    ASSERT_EQ(CLIENT_ParseData("AudioMatrixSilence", reply(table).c_str(), &info, sizeof info, nullptr), 1);
    EXPECT_EQ(info.nRetSilenceNum, 2);
    // Matrix and output are the places in the two nested lists: the second entry stands in list 1
    // at place 7. The nulls take no room in the array but come back when written.
    EXPECT_EQ(silences[1].nMatrix, 1);
    EXPECT_EQ(silences[1].nOutput, 7);
    EXPECT_EQ(normal(pack("AudioMatrixSilence", &info)), normal(table));
    // Outputs go up to 7, as the table above shows. With 8 the whole packing fails, though the
    // other entry is still good.
    silences[0].nOutput = 8;
    char text[1024];
    EXPECT_EQ(CLIENT_PacketData("AudioMatrixSilence", &info, sizeof info, text, sizeof text), 0);
    // A null output is skipped, but a number where a table is due makes the read fail.
    EXPECT_EQ(CLIENT_ParseData("AudioMatrixSilence", reply("[[5]]").c_str(), &info, sizeof info, nullptr), 0);
    info = {0, 1, silences};
    EXPECT_EQ(CLIENT_PacketData("AudioMatrixSilence", &info, sizeof info, text, sizeof text), 0)
        << "the room was forgotten";
}

TEST(Audio, LinkageHasItsPropertiesInTheCallersArray) {
    CFG_AUDIO_SPIRIT_PROPERTY properties[2] = {};
    CFG_AUDIO_SPIRIT_INFO info = {};
    info.pstuProperty = properties;
    // This number works both ways: 2 goes in as the room, and 1 comes out as the count that
    // packing then uses.
    info.nPropertyNum = 2;
    const std::string table = R"({"Enable": true, "AudioLimit": 1, "DelayTime": 2,
        "Property": [{"Channel": 3, "Priority": 4, "Preset": 5}], "Linkage": {"LowerMatrix": {"Out": [6]}}})";
    ASSERT_EQ(CLIENT_ParseData("AudioSpirit", reply(table).c_str(), &info, sizeof info, nullptr), 1);
    EXPECT_EQ(info.nPropertyNum, 1);
    EXPECT_EQ(normal(pack("AudioSpirit", &info)), normal(table));
}

TEST(TalkCaps, FormatsAndPaths) {
    const auto caps = told<CFG_SPEAK_CAPS>("speak.getCaps", "caps", R"({
        "SupportedAudioFormat": [{"Format": "G.711Mu", "Property": [{"BitRate": 64, "SampleRate": 8000}]}],
        "AudioPlayPath": [{"Path": "/a", "SupportUpload": false, "MaxFileUploadNum": 3},
        {"Path": "/b", "SupportUpload": true, "MaxFileUploadNum": 4}],
        "VoicePlayPlan": {"Support": true, "VoiceTaskNum": 2}, "SupportSiren": true})");
    EXPECT_EQ(caps.stuAudioFormat[0].emFormat, 3);
    EXPECT_EQ(caps.stuAudioFormat[0].stuProperty[0].nSampleRate, 8000);
    // The device sent 3, but a path without upload holds no limit, so the number is dropped.
    EXPECT_EQ(caps.stuAudioPlayPath[0].nMaxFileUploadNum, 0);
    EXPECT_EQ(caps.stuAudioPlayPath[1].nMaxFileUploadNum, 4);
    EXPECT_EQ(caps.nVoiceTaskNum, 2);
    EXPECT_EQ(caps.bSupportSiren, 1);
}

} // namespace
