#include "support.h"

#include <devcodec/config/radar.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

std::string radar(const std::string& speeds) {
    return R"({"Angle": 45, "Name": "Straße", "Sensitivity": 3, "DetectMode": 2, )" + speeds + "}";
}

TEST(Radars, ComeBackWithTheSpeedsThatCount) {
    const std::string all =
        radar(R"("LowSpeedTrigger": true, "SpeedLimitForSize": true, "SmallCarTriggerSpeed": [10, 11],
                 "SmallCarSpeedLimit": [20, 21], "MediumCarTriggerSpeed": [null, 31],
                 "MediumCarSpeedLimit": [40, 41], "BigCarTriggerSpeed": [null, 51], "BigCarSpeedLimit": [60, 61])");
    expectRoundTrips(
        "VireoRadar",
        {all,
         radar(R"("LowSpeedTrigger": false, "SpeedLimitForSize": false, "SmallCarTriggerSpeed": [null, 11],
                  "SmallCarSpeedLimit": [null, 21])"),
         radar(R"("LowSpeedTrigger": true, "SpeedLimitForSize": false, "SmallCarTriggerSpeed": [10, 11],
                  "SmallCarSpeedLimit": [20, 21])"),
         radar(R"("LowSpeedTrigger": false, "SpeedLimitForSize": true, "SmallCarTriggerSpeed": [null, 11],
                  "SmallCarSpeedLimit": [null, 21], "MediumCarTriggerSpeed": [null, 31],
                  "MediumCarSpeedLimit": [null, 41], "BigCarTriggerSpeed": [null, 51],
                  "BigCarSpeedLimit": [null, 61])")},
        usedRecords<VireoRadarConfig>(2));

    const auto read = parse<VireoRadarConfig>("VireoRadar", all);
    EXPECT_THAT(read->MediumCarSpeedLimit, ElementsAre(40, 41));
    EXPECT_THAT(read->BigCarTriggerSpeed, ElementsAre(0, 51));
    EXPECT_EQ(read->DetectMode, 2);
    EXPECT_EQ(parse<VireoRadarConfig>("VireoRadar", "{}")->DetectMode, -1);
}

TEST(Radars, MeasureSpeedAndDistance) {
    expectRoundTrips<RadarSpeedMeasureConfig>("RadarSpeedMeasure",
                                              {R"({"SpeedMeasureLimit": 60.5, "SpeedUpperLimit": 120.0})"});
    EXPECT_EQ(
        parse<RadarSpeedMeasureConfig>("RadarSpeedMeasure", R"({"SpeedUpperLimit": 120})")->SpeedUpperLimit,
        120);
    expectRoundTrips("LaserDistMeasure",
                     {R"([{"Enable": true, "EncodeBlend": false}, {"Enable": false, "EncodeBlend": true}])",
                      R"({"Enable": false, "EncodeBlend": true})"},
                     usedRecords<LaserDistMeasureConfig>(2));
    EXPECT_EQ(parse<LaserDistMeasureConfig>("LaserDistMeasure", R"({"Enable": true})")->Enable, 1U);
}

} // namespace
