/*
 * Sends sound settings through reading and writing and expects the same text again, with null
 * entries keeping their places in the lists. A last test changes a parsed record by hand to show
 * how a pitch that can't be written is treated.
 */
#include "support.h"

#include <devcodec/config/sound.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

TEST(Sounds, ComeBackAsTheyWereSent) {
    expectRoundTrips<AudioMixChannelConfig>(
        "AudioMixChannel",
        {R"([{"Combination": [3, 1]}, null, {"Combination": [7]}, null])", R"([{"Combination": [2]}])"});
    expectRoundTrips<AudioTouchConfig>(
        "AudioTouch",
        {R"({"Enable": true, "Info": [{"Pitch": -50}, null, {"Pitch": 50}]})", R"({"Enable": false})"});
    expectRoundTrips<CustomAudioConfig>(
        "CustomAudio", {R"({"PlateNotInDB": "/unbekannt-ß.wav"})", R"({"PlateNotInDB": ""})"});
    expectRoundTrips<DoorBellSoundConfig>(
        "DoorBellSound", {R"({"SilenceEnable": true, "RingVolume": 4000000000, "RingFile": "/läuten.wav"})"});
}

TEST(Sounds, TouchesMayHaveNone) {
    const auto touch =
        parse<AudioTouchConfig>("AudioTouch", R"({"Info": [null, {"Pitch": 3}, {"Pitch": 4}]})");
    EXPECT_EQ(touch->InfoNum, 3);
    // The null entry is counted and held as -999, so 3 and 4 stay in places 1 and 2.
    EXPECT_THAT(std::vector(touch->Pitch, touch->Pitch + 3), ElementsAre(-999, 3, 4));
    // One more than the 50 that came back above; it is written as null.
    touch->Pitch[2] = 51;
    EXPECT_EQ(normal(pack("AudioTouch", touch.get())),
              normal(R"({"Enable": false, "Info": [null, {"Pitch": 3}, null]})"));
}

} // namespace
