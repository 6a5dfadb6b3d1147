/*
 * Checks audio settings that are lists with an entry for each channel, and the audio detection
 * records a caller passes as an array. In the equalizer, suppression and input control records an
 * entry carries the number of its channel, so gaps in the list can be skipped when reading and put
 * back when writing. The detection test reads into the same array again and again, so its later
 * checks rest on values left by the earlier reads.
 */
#include "support.h"

#include <devcodec/config/audio_control.h>

#include <array>

using namespace devcodec;
using namespace devcodec::test;

namespace {

TEST(AudioControl, ComesBackAsItWasSent) {
    // The null in front has to come back, which works only if the entry after it remembers that it
    // is channel 1.
    expectRoundTrips<CFG_AUDIO_OUT_EQUALIZER_INFO>(
        "AudioOutEqualizer",
        {R"([null, {"EqualizerStep": [{"MinFrequency": 20, "MaxFrequency": 200, "Gain": -6},
                                      {"MinFrequency": 200, "MaxFrequency": 2000, "Gain": 3}]}])",
         R"([{"EqualizerStep": [{"MinFrequency": 1, "MaxFrequency": 2, "Gain": 3}]}])"});
    expectRoundTrips<CFG_AUDIO_OUT_SUPPRESSION_INFO>(
        "AudioOutSuppression", {R"([{"AutoFrequencyControl": true, "AutoEchoCancellation": false}, null,
                                    {"AutoFrequencyControl": false, "AutoEchoCancellation": true}])"});
    expectRoundTrips<CFG_AUDIO_IN_CONTROL_INFO>("AudioInControl",
                                                {R"([{"Power": true, "SquishSuppression": false},
                               {"Power": false, "SquishSuppression": true}])",
                                                 R"([null, {"Power": false, "SquishSuppression": false}])"});
}

TEST(AudioControl, HoldsTheChannelsThatHaveSettings) {
    // Twenty empty tables, used first as channels and then as equalizer steps; both counts stop at
    // 16.
    std::string channels = "{}";
    for (int i = 1; i < 20; ++i) channels += ", {}";
    EXPECT_EQ(parse<CFG_AUDIO_OUT_SUPPRESSION_INFO>("AudioOutSuppression", "[" + channels + "]")->nChannelNum,
              16);

    // Channels count from 0. The first has a table where a list of steps is due and is passed
    // over, while the empty one is held with no steps. The record thus begins with channel 1,
    // followed by channel 2 and its 16 steps.
    const auto equalizer = parse<CFG_AUDIO_OUT_EQUALIZER_INFO>(
        "AudioOutEqualizer",
        R"([{"EqualizerStep": {"Gain": 1}}, {}, {"EqualizerStep": [)" + channels + "]}]");
    EXPECT_EQ(equalizer->nChannelNum, 2);
    EXPECT_EQ(equalizer->stuChannels[0].nChannel, 1);
    EXPECT_EQ(equalizer->stuChannels[0].nStepNum, 0);
    EXPECT_EQ(equalizer->stuChannels[1].nChannel, 2);
    EXPECT_EQ(equalizer->stuChannels[1].nStepNum, 16);

    const auto control = record<CFG_AUDIO_IN_CONTROL_INFO>();
    control->nChannelNum = 4;
    // 33 and -1 are no channels that can be written, so both entries are left out. The two
    // untouched entries fall on the same place, index 0, and one table comes out.
    control->stuChannels[0].nChannel = 33;
    control->stuChannels[1].nChannel = -1;
    EXPECT_EQ(normal(pack("AudioInControl", control.get())),
              normal(R"([{"Power": false, "SquishSuppression": false}])"));
    // Now just the two entries without a usable channel count, and the result is null instead of
    // an empty list.
    control->nChannelNum = 2;
    EXPECT_EQ(pack("AudioInControl", control.get()), "null\n");
}

TEST(AudioDetect, ComesBackAsItWasSent) {
    const auto input = [](int number, const char* enable) {
        std::string table = R"({"Enable": ?, "MinVolume": #1, "MaxVolume": #2, "AnomalyDetect": ?,
            "AnomalySensitive": #3, "MutationDetect": ?, "MutationThreold": #4, "IntensityDetect": ?,
            "IntensityDecibelGate": #5})";
        // A question mark becomes the switch and # the number, with the digit behind it left
        // standing: input(1, "true") turns #1 into 11 and #5 into 15, so no two volumes or
        // thresholds are alike.
        for (std::size_t at; (at = table.find_first_of("?#")) != table.npos;)
            table.replace(at, 1, table[at] == '?' ? enable : std::to_string(number));
        return table;
    };
    auto inputs = usedRecords<CFG_AUDIO_DETECT_INFO>(3);
    std::uint32_t returned = 0;
    const auto read = [&](const std::string& table) {
        returned = 0;
        return CLIENT_ParseData("AudioDetect", reply(table).c_str(), inputs.data(),
                                static_cast<std::uint32_t>(3 * sizeof inputs[0]), &returned);
    };
    const auto withLinkage = [](std::string table) {
        // Goes in right behind the opening brace and ends with a comma, so the table must have
        // another setting after it.
        return table.insert(1, R"("EventHandler": {"RecordEnable": true, "RecordLatch": 11}, )");
    };
    const std::string first = input(1, "true"), second = input(2, "false");
    ASSERT_EQ(read("[" + withLinkage(first) + ", " + withLinkage(second) + "]"), 1);
    EXPECT_EQ(returned, 2 * sizeof inputs[0]) << "no more than the device has";
    auto written = json::Document::read(pack("AudioDetect", inputs.data(), 2));
    for (const auto& [i, table] : {std::pair{0, first}, std::pair{1, second}}) {
        // The linkage is checked by its latch alone, then taken out of a copy so that the rest can
        // be compared with the table that never had it.
        EXPECT_EQ(written.root()[i]["EventHandler"]["RecordLatch"].i32(), 11);
        json::Document bare;
        bare.build() = written.root()[i];
        bare.build().remove("EventHandler");
        EXPECT_EQ(json::write(bare.root()), normal(table));
    }

    // A table without a list around it fills one record. 0 is no boolean and "7" is no number, so
    // bEnable stays 1 and nMinVolume stays 11 from the first read; just the 8 is taken.
    ASSERT_EQ(read(R"({"Enable": 0, "MinVolume": "7", "MaxVolume": 8})"), 1);
    EXPECT_EQ(returned, sizeof inputs[0]);
    EXPECT_THAT((std::array{inputs[0].bEnable, inputs[0].nMinVolume, inputs[0].nMaxVolume}),
                testing::ElementsAre(1, 11, 8))
        << "what isn't told stays";
    EXPECT_EQ(inputs[0].stuEventHandler.nRecordLatch, 11);
    EXPECT_EQ(read("null"), 0);
    // Success doesn't mean that a record was filled: a plain number gives 1 with no bytes
    // returned, while null fails.
    EXPECT_EQ(read("5"), 1);
    EXPECT_EQ(returned, 0U);
}

} // namespace
