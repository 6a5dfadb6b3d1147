// Rules about what people do, as in a classroom.

#include "config/rule/rules.h"

#include <devcodec/rule/posture.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

// Each of these three texts extends the one before it and leaves the brace open, so a rule takes
// the longest one whose members it has and closes it after its own.
const std::string region = R"({"DetectRegion": [[0, 0], [0, 8191], [8191, 8191]])";
const std::string lasting = region + R"(, "MinDuration": 10, "Sensitivity": 5)";
const std::string people = lasting + R"(, "MinHeight": 60, "MaxHeight": 190)";

// Generic, so that it serves any body with a region of these names, whatever its other fields are.
// The second point is [0, 8191], which tells its two halves apart.
const auto expectRegion = [](const auto& body) {
    EXPECT_EQ(body.nDetectRegionNum, 3U);
    EXPECT_EQ(body.stuDetectRegion[1].ny, 8191);
};

TEST(PostureRules, ComeBackAsTheyWereSent) {
    expectRule<StandUpDetectionRuleInfo>(
        "StandUpDetection",
        region + R"(, "Direction": [[1, 2], [3, 4]], "Region": {"Max": [1, 2, 3, 4], "Min": [5, 6, 7, 8]}})",
        "", [](const auto& body) {
            expectRegion(body);
            EXPECT_EQ(body.nDirectionNum, 2U);
            // "Max" is sent before "Min", so 5 to 8 shows that the limits are found by name and
            // not by their order.
            EXPECT_THAT(body.nRegionMin, ElementsAre(5, 6, 7, 8));
        });
    // No fields are looked at for these four; only their texts are given.
    expectRules({
        {"WalkDetection", people + R"(, "ReportInterval": 30})"},
        {"BackToDetection", people + R"(, "ReportInterval": 30})"},
        {"WalkAroundDetect", lasting + R"(, "ReportInterval": 30})"},
        {"ActivityAnalyse", region + "}"},
    });
    // The mode is left out, sent as 2 and sent as 0, since a mode of 0 has to stay different from
    // none.
    for (const char* mode : {"", R"("CloseUpMode": 2, )", R"("CloseUpMode": 0, )"})
        expectRule<WriteOnTheBoardDetectionRuleInfo>(
            "WriteOnTheBoardDetection",
            people + ", " + mode +
                R"("CloseUpParam": {"Channel": 1, "StreamType": "Extra1", "DesignedRegion": [[1, 2], [3, 4]]}})",
            "", [&](const auto& body) {
                expectRegion(body);
                // The field holds the mode plus one, and 0 when none was sent: "" gives 0, 2 gives
                // 3 and 0 gives 1. The digit is at place 15 of the text, right after the name, the
                // colon and a space; changing the texts in the loop means changing that place.
                EXPECT_EQ(body.nCloseUpMode, *mode ? std::uint32_t(mode[15] - '0') + 1 : 0);
                EXPECT_EQ(body.emStreamType, 2);
                EXPECT_EQ(body.stuDesignedRegion[1].ny, 4);
            });
    // The first region has no points and the second has one, so the checks go to the second: an
    // empty list must not shift or end what follows it.
    expectRule<GenealAttitudeRuleInfo>(
        "GenealAttitude",
        lasting +
            R"(, "ReportInterval": 30, "RateEnable": 1, "AttitudeType": "TouchCulturalRelic", "RegionInfo": [
            {"Enable": true, "RegionId": 1, "RegionType": 2, "RegionDirect": 3, "DetectRegion": []},
            {"Enable": false, "RegionId": 4, "RegionType": 5, "RegionDirect": 6, "DetectRegion": [[1, 2]]}]})",
        "", [](const auto& body) {
            expectRegion(body);
            EXPECT_EQ(body.emAttitudeType, 24);
            EXPECT_EQ(body.nRegionInfoNum, 2);
            EXPECT_EQ(body.stuRegionInfo[1].nRegionDirect, 6U);
            EXPECT_EQ(body.stuRegionInfo[1].stuDetectRegion[0].nx, 1);
        });
}

} // namespace
