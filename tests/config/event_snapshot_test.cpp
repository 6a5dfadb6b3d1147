/*
 * Reads JSON tables of event snapshot settings into fixed records and writes them back. One test
 * compares whole tables after that round trip; the other reads missing, short and unknown values
 * and checks the fields themselves, where such values show as 0.
 */
#include "support.h"

#include <devcodec/config/event_snapshot.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

TEST(EventSnapshots, ComeBackAsTheyWereSent) {
    expectRoundTrips<SceneSnapShotWithRuleConfig>("SceneSnapShotWithRule",
                                                  {R"([{"PresetID": 3, "SnapShotWithRule": [
                  {"RuleType": "NormalFightDetection", "RepeatInterval": 5,
                   "SnapShotType": ["Far", "", "Near", "Far"], "SingleInterval": [1, 2, 3, 4]},
                  {"RuleType": "PassChange", "RepeatInterval": 6,
                   "SnapShotType": ["Near", "Near", "Near", "Near"], "SingleInterval": [5, 6, 7, -8]}]},
             {"PresetID": 4}])",
                                                   R"([{"PresetID": 5}])"});
    // One table is a list of two entries and the other a single object; with the same two records
    // both must come back in the shape they had.
    expectRoundTrips("TrafficSnapMosaic",
                     {R"([{"Enable": true, "PicCompressRate": 70, "UploadNormalSnap": false},
                          {"Enable": false, "PicCompressRate": -1, "UploadNormalSnap": true}])",
                      R"({"Enable": false, "PicCompressRate": 2, "UploadNormalSnap": false})"},
                     usedRecords<TrafficSnapMosaicConfig>(2));
    expectRoundTrips<FireWarningExtConfig>(
        "FireWarningExt",
        {R"({"VisualOverviewEnable": true, "VisualDetailEnable": false, "ThermoSnapTimes": 9})"});
    // A number serves as a flag here: 5 is stored as 1.
    EXPECT_EQ(
        parse<FireWarningExtConfig>("FireWarningExt", R"({"VisualDetailEnable": 5})")->VisualDetailEnable, 1);
}

TEST(EventSnapshots, OneOddRuleDoesNotDropTheOthers) {
    const auto config = parse<SceneSnapShotWithRuleConfig>(
        "SceneSnapShotWithRule",
        R"([{"SnapShotWithRule": [{"RuleType": "CrossRegionDetection", "SnapShotType": ["Far"], "SingleInterval": 7},
                                  {"RuleType": "Unheard", "RepeatInterval": 2}]}, {"PresetID": 9}])");
    ASSERT_EQ(config->PresetCount, 2);
    EXPECT_EQ(config->Presets[1].PresetID, 9);
    ASSERT_EQ(config->Presets[0].RuleCount, 2);
    const SnapShotRule& odd = config->Presets[0].Rules[0];
    EXPECT_EQ(odd.RuleType, 3U);
    // The single name fills the first place, Far as 2, and the other three stay 0.
    EXPECT_THAT(odd.SnapShotType, ElementsAre(2, 0, 0, 0));
    // A bare 7 where a list belongs is not taken as a first interval; the whole array stays 0.
    EXPECT_THAT(odd.SingleInterval, ElementsAre(0, 0, 0, 0));
    // An unknown name becomes 0, yet the rule keeps its place and its interval of 2.
    EXPECT_EQ(config->Presets[0].Rules[1].RuleType, 0U);
    EXPECT_EQ(config->Presets[0].Rules[1].RepeatInterval, 2);
}

} // namespace
