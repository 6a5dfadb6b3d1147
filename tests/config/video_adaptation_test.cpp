/*
 * Sends day and night profiles and the smoothing of main and extra streams through parsing and
 * packing, and expects the same text back. The records given to the round trips are used ones, two
 * at a time, and the tables come both as one channel and as a list of two. The remaining checks
 * send fewer or more entries than a record holds and look at what was kept.
 */
#include "support.h"

#include <devcodec/config/video_adaptation.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

const std::string day = R"({"Type": "Mechanism", "Mode": "IO", "Sensitivity": 1, "Delay": 2})";
const std::string night = R"({"Type": "Electron", "Mode": "Photoresistor", "Sensitivity": 3, "Delay": 4})";
const std::string none = R"({"Type": "", "Mode": "", "Sensitivity": 0, "Delay": 0})";

TEST(VideoAdaptation, ComesBackAsItWasSent) {
    const std::string profiles = "[" + day + ", " + night + ", " + none + "]";
    expectRoundTrips("VideoInDayNight", {profiles, "[" + profiles + ", " + profiles + "]"},
                     usedRecords<VideoInDayNightConfig>(2));
    // Builds one channel with `extra` extra streams. The first is fixed and the loop adds extra -
    // 1 more, so 4 gives one and then three. The count must be at least 1: from 0 the decrement
    // would pass zero and the loop would go on.
    const auto streams = [](int extra) {
        std::string text =
            R"({"MainFormat": [{"IPSmooth": 10}], "ExtraFormat": [{"IPSmooth": 20, "AdaptEnable": true})";
        while (--extra) text += R"(, {"IPSmooth": 21, "AdaptEnable": false})";
        return text + "]}";
    };
    expectRoundTrips("NetAutoAdaptEncode", {"[" + streams(4) + ", " + streams(4) + "]", streams(4)},
                     usedRecords<NetAutoAdaptEncodeConfig>(2));
    // Here the number of extra streams may differ between channels: 4, 2 and 1 come back as they
    // are.
    expectRoundTrips("NetAutoAdaptEncodeEX", {"[" + streams(4) + ", " + streams(2) + "]", streams(1)},
                     usedRecords<NetAutoAdaptEncodeExConfig>(2));
    // Six extra streams are sent, but ExtraNum stops at 4.
    const auto read = parse<NetAutoAdaptEncodeExConfig>("NetAutoAdaptEncodeEX", streams(6));
    EXPECT_THAT(
        (std::array{read->MainIPSmooth, read->ExtraNum, read->Extra[0].IPSmooth, read->Extra[0].AdaptEnable}),
        ElementsAre(10, 4, 20, 1));
}

TEST(VideoAdaptation, ReadsAsManyProfilesAsThereAre) {
    struct Case {
        std::string profiles;
        std::array<std::int32_t, 3> delays;
    };
    // Missing profiles leave a delay of 0. Of four profiles the first three are kept, so the last
    // delay is 4 from `night`, and the fourth profile is dropped.
    for (const Case& c : {Case{day + ", " + night, {2, 4, 0}}, Case{night, {4, 0, 0}},
                          Case{day + ", " + day + ", " + night + ", " + day, {2, 2, 4}}}) {
        const auto read = parse<VideoInDayNightConfig>("VideoInDayNight", "[" + c.profiles + "]");
        EXPECT_THAT((std::array{read->Profiles[0].Delay, read->Profiles[1].Delay, read->Profiles[2].Delay}),
                    testing::ElementsAreArray(c.delays))
            << c.profiles;
    }
}

} // namespace
